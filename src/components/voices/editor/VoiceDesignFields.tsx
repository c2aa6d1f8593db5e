/*
 * Shows the inputs for designing a voice from a written description: its languages, the
 * description, a preview text and the number of previews. It keeps no state of its own. Values are
 * read from `form`, and an edit goes up through `onChange` as a partial form with just the changed
 * fields, except for the description, whose change is worked out by `applyVoiceDescription` from
 * the whole form.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import { MAX_VOICE_DESCRIPTION_CHARACTERS, MIN_VOICE_DESCRIPTION_CHARACTERS } from '@/constants/voices';
import { applyVoiceDescription, MAX_VOICE_PREVIEWS } from '@/services/voices/voiceForm';
import type { VoiceForm } from '@/types/voice';
import { LanguageField } from './LanguageField';
import { VoicePreviewTextField } from './VoicePreviewTextField';

interface Props {
  form: VoiceForm;
  onChange: (change: Partial<VoiceForm>) => void;
  disabled: boolean;
}

export function VoiceDesignFields({ form, onChange, disabled }: Props) {
  const { t } = useTranslation();
  const { designPrompt, previewText, numberOfSamples, supportedLanguageCodes } = form;
  // `slice` in the handler below counts in the same units as this length, so text that was cut to
  // the maximum shows a full counter, not one above it.
  const { length } = designPrompt;
  // An empty description doesn't count as short, so the red hint first appears once something is
  // typed. If the minimum were 30, a text of 12 characters would show that 18 more are needed.
  const isShort = length > 0 && length < MIN_VOICE_DESCRIPTION_CHARACTERS;
  return (
    <>
      <LanguageField
        codes={supportedLanguageCodes}
        onChange={codes => onChange({ supportedLanguageCodes: codes })}
        disabled={disabled}
      />
      <EditInput
        title={t('voiceEdit.designPrompt')}
        tooltip={t('voiceEdit.designPromptTooltip')}
        required
        value={designPrompt}
        onChangeText={text => onChange(applyVoiceDescription(form, text.slice(0, MAX_VOICE_DESCRIPTION_CHARACTERS)))}
        minHeight={90}
        inputProps={{
          multiline: true,
          editable: !disabled,
          placeholder: t('voiceEdit.designPromptPlaceholder'),
        }}
        foot={
          <Text style={[styles.count, isShort && styles.short]}>
            {isShort && `${MIN_VOICE_DESCRIPTION_CHARACTERS - length} ${t('voiceEdit.moreNeeded')} · `}
            {length}/{MAX_VOICE_DESCRIPTION_CHARACTERS}
          </Text>
        }
      />
      <VoicePreviewTextField
        text={previewText}
        onChange={text => onChange({ previewText: text })}
        tooltip={t('voiceEdit.previewTextTooltip')}
        required
        form={form}
        disabled={disabled}
      />
      <NumberStepper
        title={t('voiceEdit.numberOfPreviews')}
        tooltip={t('voiceEdit.numberOfPreviewsTooltip')}
        value={numberOfSamples}
        min={1}
        max={MAX_VOICE_PREVIEWS}
        onChange={count => onChange({ numberOfSamples: count })}
        disabled={disabled}
      />
    </>
  );
}

const styles = StyleSheet.create({
  count: { ...TEXT_STYLES.small, fontVariant: ['tabular-nums'] },
  short: { color: palette.red[275] },
});
