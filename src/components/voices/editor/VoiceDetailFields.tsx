/*
 * Shows the fields that describe a voice when it is saved, such as cover, name, gender and
 * visibility, plus the recording, languages and script of a cloned voice. All values come from
 * `form`, and edits go up through `onChange` as partial forms. Two small helpers, `field` and
 * `choice`, build the props that inputs of the same kind share. The saved `voice` is only read, to
 * find out which audio exists already.
 */
import { useTranslation } from 'react-i18next';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { EditInput } from '@/components/kit/form/EditInput';
import { CoverField } from '@/components/music/editor/CoverField';
import { VOICE_AGE_GROUP_EDIT_OPTIONS, VOICE_GENDER_EDIT_OPTIONS, VOICE_VISIBILITY_OPTIONS } from '@/constants/voices';
import type { VoiceCreationMode } from '@/services/voices/voiceForm';
import type { TtsVoice, VoiceForm } from '@/types/voice';
import { LanguageField } from './LanguageField';
import { RecordingField } from './RecordingField';
import type { EditorSamplePlayer } from './useVoiceSamplePlayer';
import { VoicePreviewTextField } from './VoicePreviewTextField';

interface Props {
  mode: VoiceCreationMode;
  form: VoiceForm;
  /** The voice as saved on the server. */
  voice?: TtsVoice;
  onChange: (change: Partial<VoiceForm>) => void;
  sound: EditorSamplePlayer;
  disabled: boolean;
}

export function VoiceDetailFields({ mode, form, voice, onChange, sound, disabled }: Props) {
  const { t } = useTranslation();
  // Designed voices get their languages and preview text from the design fields, so those inputs
  // appear here for clones only.
  const isCloned = mode === 'clone';
  // Returns the props that tie a text input to one form field. Typing "Ann" into the name input
  // calls `onChange({ name: 'Ann' })`.
  const field = <Name extends 'name' | 'description'>(name: Name) => ({
    value: form[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  // Does the same for a choice field and translates the option labels. The keys are typed as plain
  // strings, so an option list passed here has to contain only values that the form field accepts.
  const choice = <Name extends 'gender' | 'ageGroup' | 'visibility'>(
    name: Name,
    options: readonly { key: string; translationKey: string }[],
  ) => ({
    options: options.map(({ key, translationKey }) => ({ key, label: t(translationKey) })),
    selected: form[name],
    onSelect: (key: string) => onChange({ [name]: key }),
    disabled,
  });
  // A picked cover file is shown in place of the stored picture, so choosing a picture by URL has
  // to set `cover` to null, or the file would still hide it. Picked files may name their
  // properties in two ways, hence the fallbacks for name, type and size. The script field needs
  // audio to describe: a new recording, stored references or a voice of type `fixed`. It gets an
  // empty `designPrompt`, so that a description left in the form doesn't influence the generated
  // script.
  return (
    <>
      {isCloned && (
        <LanguageField
          codes={form.supportedLanguageCodes}
          onChange={codes => onChange({ supportedLanguageCodes: codes })}
          disabled={disabled}
        />
      )}
      <CoverField
        title={t('voiceEdit.cover')}
        required
        picture={form.cover?.uri ?? form.imageUrl}
        onPick={({ uri = '', name, fileName, type, mimeType, size, fileSize }) =>
          onChange({
            cover: {
              uri,
              name: name ?? fileName ?? 'cover.jpg',
              type: type ?? mimeType ?? 'image/jpeg',
              size: size ?? fileSize ?? undefined,
            },
          })
        }
        onChoose={url => onChange({ cover: null, imageUrl: url || null })}
      />
      {isCloned && (
        <RecordingField
          picked={form.recording}
          storedUrl={voice?.references?.voiceUrl}
          onChange={recording => onChange({ recording })}
          sound={sound}
          disabled={disabled}
        />
      )}
      <EditInput
        title={t('voiceEdit.name')}
        required
        {...field('name')}
        inputProps={{ placeholder: t('voiceEdit.namePlaceholder'), maxLength: 100, editable: !disabled }}
      />
      <ChoiceField
        label={t('voiceEdit.gender')}
        description={t('voiceEdit.genderTooltip')}
        required
        {...choice('gender', VOICE_GENDER_EDIT_OPTIONS)}
      />
      <ChoiceField
        label={t('voiceEdit.ageGroup')}
        description={t('voiceEdit.ageGroupTooltip')}
        required
        {...choice('ageGroup', VOICE_AGE_GROUP_EDIT_OPTIONS)}
      />
      <EditInput
        title={t('voiceEdit.description')}
        tooltip={t('voiceEdit.descriptionTooltip')}
        {...field('description')}
        inputProps={{
          multiline: true,
          placeholder: t('voiceEdit.descriptionPlaceholder'),
          maxLength: 1000,
          editable: !disabled,
        }}
      />
      {form.visibility !== 'hidden' && (
        <ChoiceField
          label={t('voiceEdit.visibility')}
          description={t('voiceEdit.visibilityTooltip')}
          {...choice('visibility', VOICE_VISIBILITY_OPTIONS)}
        />
      )}
      {isCloned && (form.recording || voice?.references || voice?.type === 'fixed') && (
        <VoicePreviewTextField
          text={form.script}
          onChange={script => onChange({ script })}
          tooltip={t('voiceEdit.sampleVoiceScriptTooltip')}
          form={{ ...form, designPrompt: '' }}
          disabled={disabled}
        />
      )}
    </>
  );
}
