/*
 * Draws the chat settings as a column beside the messages when the layout has room for it and the
 * store says that they are open. Closing only clears the flag in the store; the next render then
 * hides or unmounts the panel. The context hands the panel's content a function that raises or
 * lowers a count of unsaved changes, and the panel unmounts only at a count of 0.
 */
import { Suspense, useDeferredValue, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnsavedChangesCounterContext } from '@/components/kit/form/UnsavedChangesCounterContext';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { MESSAGE_COLUMN_BACKGROUND_COLOUR } from './colours';

// Loaded on demand: its code is larger than the chat's, and most windows are too small to show it.
const ChatSettingsModal = lazyComponent(
  async () => (await import('@/components/chatSettings/host/ChatSettingsModal')).ChatSettingsModal,
);

export function DockedChatSettings({ chatId }: { chatId: string }) {
  const dispatch = useAppDispatch();
  const { isInlineSettingsCapable, windowHeight } = useLayoutContext();
  const isOpen = useAppSelector(({ chat }) => chat.inlineSettingsOpen);
  const [unsaved, hold] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const isWanted = isInlineSettingsCapable && isOpen;
  // Stays false for the first render after opening, then turns true in a background render, so
  // mounting the large panel does not block the chat. On closing, isWanted alone hides the panel
  // at once.
  const isDrawn = useDeferredValue(isWanted, false);
  const isShown = isWanted && isDrawn;
  // With unsaved changes the panel stays mounted, so that they are not lost.
  if (!isShown && !unsaved) return null;
  // The width follows the window's height: 800 pixels high gives 450 wide.
  return (
    <Suspense fallback={null}>
      <View style={[styles.panel, { width: (windowHeight * 9) / 16 }, !isShown && styles.away]}>
        <UnsavedChangesCounterContext value={hold}>
          <ChatSettingsModal _chatId={chatId} inline onInlineClose={() => dispatch(setInlineSettingsOpen(false))} />
        </UnsavedChangesCounterContext>
      </View>
    </Suspense>
  );
}

const styles = StyleSheet.create({
  away: { display: 'none' },
  panel: {
    flexShrink: 0,
    height: '100%',
    overflow: 'hidden',
    backgroundColor: MESSAGE_COLUMN_BACKGROUND_COLOUR,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: palette.whiteAlpha[8],
  },
});
