/*
 * Shows the text that a voice speaks in its sample, with a button that has a script written on the
 * server. The button sends the voice's properties from `form`, and the answer goes through the
 * same `onChange` as typing. `useAiFieldWriter` runs the steps: question, request, then result or
 * error.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useAiFieldWriter } from '@/components/kit/form/useAiFieldWriter';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { MAX_VOICE_SCRIPT_CHARACTERS } from '@/constants/voices';
import { announceToScreenReader } from '@/helpers/device/announce';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { showMessage } from '@/services/dialogs';
import type { VoiceForm } from '@/types/voice';

interface Props {
  text: string;
  onChange: (text: string) => void;
  tooltip: string;
  required?: boolean;
  /** Used to generate a script that fits the voice. */
  form: VoiceForm;
  disabled: boolean;
}

export function VoicePreviewTextField({ text, onChange, tooltip, required, form, disabled }: Props) {
  const { t } = useTranslation();
  const { busy, help } = useAiFieldWriter();
  // The input is locked during the request, because the answer replaces the whole text and would
  // overwrite anything typed meanwhile.
  const isWriting = busy !== null;
  // The question is only passed if there is text that would be replaced; spaces alone don't count.
  const write = () =>
    help('write', {
      question: text.trim() && { message: t('voiceEdit.confirmScript'), confirmText: t('common.generate') },
      ask() {
        // The request calls the design prompt `voiceDescription`; `description` is the separate
        // text from the details.
        const { name, description, designPrompt: voiceDescription, gender, ageGroup, supportedLanguageCodes } = form;
        // Without selected languages, the script is requested in English.
        const wish = {
          name,
          description,
          voiceDescription,
          gender,
          ageGroup,
          supportedLanguageCodes: supportedLanguageCodes.length ? supportedLanguageCodes : ['en'],
        };
        return api.post('tools/tts/voices/generate/sample/script', wish, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
      },
      take({ data }) {
        // An answer without a script leaves the current text as it is.
        if (!data?.script) return;
        onChange(data.script);
        // The new text appears away from the pressed button, so screen reader users wouldn't
        // notice it otherwise.
        announceToScreenReader(data.script);
      },
      fail: error => showMessage(userErrorMessage(error), 'error'),
    });
  return (
    <View style={styles.area}>
      <EditInput
        title={t('voiceEdit.sampleVoiceScript')}
        tooltip={tooltip}
        required={required}
        value={text}
        onChangeText={onChange}
        minHeight={90}
        inputProps={{
          multiline: true,
          editable: !disabled && !isWriting,
          placeholder: t('voiceEdit.sampleVoiceScriptPlaceholder'),
          maxLength: MAX_VOICE_SCRIPT_CHARACTERS,
        }}
      />
      <PillButton
        quiet
        height={44}
        label={t('voiceEdit.generateScript')}
        icon={<Ionicons aria-hidden name="color-wand-outline" size={18} color={palette.blue[100]} />}
        busy={isWriting}
        disabled={disabled}
        onPress={write}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: 12 } });
