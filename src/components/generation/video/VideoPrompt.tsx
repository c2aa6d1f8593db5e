/*
 * Edits the prompt of a video and can have one written from a picture. The text belongs to the
 * parent and is changed through onChange, whether it was typed or generated. For generating, the
 * writer hook is given a question, the request and one handler each for success and failure, and
 * its busy value locks the input. A refusal of the prompt is shown below the input together with
 * its suggestion.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useAiFieldWriter } from '@/components/kit/form/useAiFieldWriter';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { MAX_VIDEO_PROMPT_CHARACTERS } from '@/helpers/media/videoRules';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import { PromptRefusalMessage } from '../PromptRefusalMessage';
import type { PromptRefusal } from '../usePromptRefusal';

interface Props {
  prompt: string;
  onChange: (prompt: string) => void;
  disabled: boolean;
  /** Picture from which a prompt can be generated; missing if the video needs a prompt by the user. */
  frame?: MediaRecord | null;
  onBusy: (isBusy: boolean) => void;
  refusal: PromptRefusal | null;
  /** Generates a video from the suggested prompt. */
  onTake: (offer: string) => void;
}

export function VideoPrompt({ prompt, onChange, disabled, frame, onBusy, refusal, onTake }: Props) {
  const { t } = useTranslation();
  // Busy is null while nothing is being written. The parent's callback goes to the hook.
  const { busy, help } = useAiFieldWriter(onBusy);
  const isWriting = busy !== null;

  // Takes the address as an argument because the button has already checked that the frame has
  // one.
  const write = (imageUrl: string) =>
    help('write', {
      question: { message: t('videoGeneration.confirmGenerate'), confirmText: t('common.generate') },
      ask() {
        showMessage(t('videoGeneration.info.analyzingFrame'), 'info');
        return api.post('tools/video/analyze-frame', { imageUrl, frameType: 'loop frame' }, LONG_CALL);
      },
      // An answer without a prompt, or with an empty one, is treated as a failure: the error
      // message appears and the present text is kept.
      take(answer) {
        const { generatedPrompt } = answer as { generatedPrompt?: string };
        if (!generatedPrompt) return showMessage(t('videoGeneration.error.generateFailed'), 'error');
        onChange(generatedPrompt);
        showMessage(t('videoGeneration.success.promptGenerated'));
      },
      fail: error => showMessage(userErrorMessage(error) || t('videoGeneration.error.generateFailed'), 'error'),
    });
  // An undefined frame hides the button, while null shows it disabled until a picture is there.
  // Any text apart from spaces also disables it, so generating cannot replace what the user wrote.
  // The input is locked during writing for the same reason, as the answer overwrites the whole
  // text.
  return (
    <View style={styles.area}>
      {frame !== undefined && (
        <PillButton
          quiet
          height={44}
          label={t(isWriting ? 'videoGeneration.generatingPrompt' : 'videoGeneration.generatePromptForImage')}
          icon={<Ionicons aria-hidden name="color-wand-outline" size={18} color={palette.blue[100]} />}
          busy={isWriting}
          disabled={disabled || !frame?.url || Boolean(prompt.trim())}
          onPress={() => frame?.url && write(frame.url)}
        />
      )}
      <EditInput
        title={t('videoGeneration.prompt.title')}
        required
        value={prompt}
        onChangeText={onChange}
        minHeight={140}
        inputProps={{
          multiline: true,
          editable: !disabled && !isWriting,
          placeholder: t('videoGeneration.prompt.placeholder'),
          maxLength: MAX_VIDEO_PROMPT_CHARACTERS,
        }}
        alwaysShowLength
      />
      {refusal && <PromptRefusalMessage refusal={refusal} onTake={onTake} />}
    </View>
  );
}

/**
 * Stands below its use, which works because the request is only made after the module has been
 * loaded.
 */
const LONG_CALL = { timeoutMs: LONG_REQUEST_TIMEOUT_MS };

const styles = StyleSheet.create({ area: { gap: 16 } });
