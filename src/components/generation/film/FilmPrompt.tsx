/*
 * Shows the field for a film's description and, where a frame is passed, a button that has the
 * description written from that picture. The text belongs to the caller: typing and the server's
 * answer both go up through `onChange`. The field is locked while words are being written, so an
 * answer cannot overwrite something typed in the meantime. A refusal appears below the field.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useHelpingHand } from '@/components/kit/form/useHelpingHand';
import { PillButton } from '@/components/kit/PillButton';
import { Words } from '@/components/kit/Words';
import { palette } from '@/constants/palette';
import { FILM_PROMPT_LIMIT } from '@/helpers/media/filmRules';
import { api } from '@/helpers/net/api';
import { LONG_PATIENCE_MS } from '@/helpers/net/transport';
import { whatFailed } from '@/helpers/net/whatFailed';
import { say } from '@/services/ask';
import type { MediaRecord } from '@/types/media';
import { RefusedWish } from '../RefusedWish';
import type { Refusal } from '../useRefusal';

interface Props {
  prompt: string;
  onChange: (prompt: string) => void;
  disabled: boolean;
  /** The picture that words can be found for; left out where a film needs words of its own. */
  frame?: MediaRecord | null;
  /** Told while words are being found. */
  onBusy: (isBusy: boolean) => void;
  /** Why there is no film of these words. */
  refusal: Refusal | null;
  /** Asks for a film of other words. */
  onTake: (offer: string) => void;
}

/** What a film should show. For a loop, its picture can say it. */
export function FilmPrompt({ prompt, onChange, disabled, frame, onBusy, refusal, onTake }: Props) {
  const { t } = useTranslation();
  const { busy, help } = useHelpingHand(onBusy);
  // `write` is the one action started here, so any `busy` other than null means that it is
  // running.
  const isWriting = busy !== null;

  // The button calls this only with a picture that has a URL and while the prompt is blank, so the
  // user's own words are not replaced. A prompt of spaces counts as blank.
  const write = (imageUrl: string) =>
    help('write', {
      question: { message: t('videoGeneration.confirmGenerate'), confirmText: t('common.generate') },
      ask() {
        say(t('videoGeneration.info.analyzingFrame'), 'info');
        // `PATIENT` is declared further down, which works because `ask` runs long after the module
        // has been evaluated.
        return api.post('tools/video/analyze-frame', { imageUrl, frameType: 'loop frame' }, PATIENT);
      },
      take(answer) {
        const { generatedPrompt } = answer as { generatedPrompt?: string };
        // An answer without words counts as a failure and leaves the prompt as it was.
        if (!generatedPrompt) return say(t('videoGeneration.error.generateFailed'), 'error');
        onChange(generatedPrompt);
        say(t('videoGeneration.success.promptGenerated'));
      },
      // The general message steps in when `whatFailed` has no text for the error.
      fail: error => say(whatFailed(error) || t('videoGeneration.error.generateFailed'), 'error'),
    });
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
          maxLength: FILM_PROMPT_LIMIT,
        }}
        foot={
          <Words size="small">
            {prompt.length} / {FILM_PROMPT_LIMIT}
          </Words>
        }
      />
      {refusal && <RefusedWish refusal={refusal} onTake={onTake} />}
    </View>
  );
}

const PATIENT = { patience: LONG_PATIENCE_MS };

const styles = StyleSheet.create({ area: { gap: 16 } });
