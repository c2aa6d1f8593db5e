/*
 * Lets the user write the picture prompt, have it rewritten by the server, and read why a prompt
 * was refused. The text itself belongs to the parent: typing and enhancement both report through
 * onChange. Enhancement goes through the shared AI writer, which receives the question, the
 * request and the handlers for reply and error, and whose busy state locks the field. A refusal
 * appears between field and button, and its suggestion goes to onTake instead of onChange.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useAiFieldWriter } from '@/components/kit/form/useAiFieldWriter';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { showMessage } from '@/services/dialogs';
import { PromptRefusalMessage } from './PromptRefusalMessage';
import { MAX_PICTURE_PROMPT_CHARACTERS } from './pictureForm';
import type { PromptRefusal } from './usePromptRefusal';

interface Props {
  /**
   * Prefix of the translation keys, so title and placeholder fit the kind of screen.
   */
  texts: 'imageGeneration' | 'imageEdit';
  prompt: string;
  onChange: (prompt: string) => void;
  disabled: boolean;
  refusal: PromptRefusal | null;
  /** Generates a picture from the suggested prompt. */
  onTake: (offer: string) => void;
}

export function PromptField({ texts, prompt, onChange, disabled, refusal, onTake }: Props) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { busy, help } = useAiFieldWriter();
  const isEnhancing = busy !== null;
  // Typing is blocked while this runs, so the reply cannot overwrite words entered in the
  // meantime.
  const enhance = () =>
    help('write', {
      question: { message: t('imageGeneration.confirmEnhance'), confirmText: t('common.enhance') },
      // Sends the trimmed prompt, with the timeout meant for long requests in place of the usual
      // one.
      ask: () =>
        api.post<{ enhancedPrompt?: string }>(
          '/tools/image/enhance-prompt',
          { prompt: prompt.trim() },
          { timeoutMs: LONG_REQUEST_TIMEOUT_MS },
        ),
      take({ data }) {
        // A reply without text leaves the user's prompt as it is and shows no success message.
        if (!data?.enhancedPrompt) return;
        onChange(data.enhancedPrompt);
        showMessage(t('imageGeneration.success.promptEnhanced'));
      },
      fail: error => showMessage(t('imageGeneration.error.enhanceFailed', { error: userErrorMessage(error) }), 'error'),
    });
  // The enhance button needs more than spaces: a prompt of three blanks trims to nothing and keeps
  // it disabled.
  return (
    <View style={styles.area}>
      <EditInput
        title={t(`${texts}.prompt`)}
        tooltip={texts === 'imageEdit' ? t('imageEdit.promptTooltip') : undefined}
        required
        value={prompt}
        onChangeText={onChange}
        minHeight={isWideLayout ? 140 : 96}
        inputProps={{
          multiline: true,
          editable: !disabled && !isEnhancing,
          placeholder: t(`${texts}.promptPlaceholder`),
          maxLength: MAX_PICTURE_PROMPT_CHARACTERS,
        }}
        alwaysShowLength
      />
      {refusal && <PromptRefusalMessage refusal={refusal} onTake={onTake} />}
      <PillButton
        quiet
        height={44}
        label={t(isEnhancing ? 'imageGeneration.enhancing' : 'imageGeneration.enhancePrompt')}
        icon={<Ionicons aria-hidden name="color-wand-outline" size={18} color={palette.blue[100]} />}
        busy={isEnhancing}
        disabled={disabled || !prompt.trim()}
        onPress={enhance}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: 12 } });
