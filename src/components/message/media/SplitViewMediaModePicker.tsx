/*
 * Offers a row of radio buttons for the display mode of one message's media. The chosen mode lives
 * in the redux store under the message id and not in this component: a press dispatches it, and
 * the selector brings it back to mark the current button. Until something is stored, the usual
 * mode of the choice counts as current.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { setSplitDisplayMode } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { listMediaDisplayModes, type MediaDisplayMode } from '@/services/message/media/replyMedia';
import type { Message, MessageChoice } from '@/types/message';

/**
 * The values are translation keys. The Record type makes the compiler demand a label for each mode
 * that is added.
 */
const LABELS: Readonly<Record<MediaDisplayMode, string>> = {
  default: 'chat.default',
  lightnovel: 'chat.lightNovel',
  manga: 'chat.manga',
  video: 'chat.video',
};

export function SplitViewMediaModePicker({
  message: { _id: messageId },
  choice,
}: {
  message: Message;
  choice: MessageChoice;
}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isSplitCapable } = useLayoutContext();
  const chosen = useAppSelector(({ chat }) => chat.splitDisplayModes[messageId]);
  const { modes, usual } = listMediaDisplayModes(choice);
  // With fewer than two modes there is nothing to choose. This return has to stay below the hooks,
  // which must run in the same order on each render.
  if (!isSplitCapable || modes.length < 2) return null;
  return (
    <View role="radiogroup" aria-label={t('chat.default')} style={styles.row}>
      {modes.map(mode => {
        // With 'manga' stored and 'default' as the usual mode, manga is checked; with nothing
        // stored, default is.
        const isCurrent = mode === (chosen ?? usual);
        return (
          <PressableElement
            key={mode}
            accessibilityRole="radio"
            accessibilityState={{ checked: isCurrent }}
            hitSlop={6}
            onPress={() => dispatch(setSplitDisplayMode({ messageId, mode }))}
            style={[styles.mode, isCurrent && styles.current]}
          >
            <StyledText size="note" style={isCurrent && styles.currentLabel}>
              {t(LABELS[mode])}
            </StyledText>
          </PressableElement>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    marginBottom: 10,
    padding: 3,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  mode: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 99 },
  current: { backgroundColor: palette.whiteAlpha[20] },
  currentLabel: { color: palette.white, fontWeight: 'bold' },
});
