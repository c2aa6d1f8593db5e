import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { COLUMN_GROUND } from './colours';

// Larger than the chat itself, and on most windows never shown beside it.
const ChatSettingsModal = lazy(async () => ({
  default: (await import('@/components/chatSettings/host/ChatSettingsModal')).ChatSettingsModal,
}));

/** The settings beside the messages, on windows that have room for both. */
export function DockedSettings({ chatId }: { chatId: string }) {
  const dispatch = useAppDispatch();
  const { isInlineSettingsCapable, windowHeight } = useLayoutContext();
  const isOpen = useAppSelector(({ chat }) => chat.inlineSettingsOpen);
  if (!isInlineSettingsCapable || !isOpen) return null;
  return (
    <View style={[styles.panel, { width: (windowHeight * 9) / 16 }]}>
      <Suspense fallback={null}>
        <ChatSettingsModal _chatId={chatId} inline onInlineClose={() => dispatch(setInlineSettingsOpen(false))} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexShrink: 0,
    height: '100%',
    overflow: 'hidden',
    backgroundColor: COLUMN_GROUND,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: palette.whiteAlpha[8],
  },
});
