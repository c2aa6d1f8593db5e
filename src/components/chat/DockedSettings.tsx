import { Suspense, useDeferredValue, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnsavedScope } from '@/components/kit/form/unsavedScope';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { COLUMN_GROUND } from './colours';

// Larger than the chat itself, and on most windows never shown beside it.
const ChatSettingsModal = lazyComponent(
  async () => (await import('@/components/chatSettings/host/ChatSettingsModal')).ChatSettingsModal,
);

/** The settings beside the messages, on windows that have room for both. */
export function DockedSettings({ chatId }: { chatId: string }) {
  const dispatch = useAppDispatch();
  const { isInlineSettingsCapable, windowHeight } = useLayoutContext();
  const isOpen = useAppSelector(({ chat }) => chat.inlineSettingsOpen);
  const [unsaved, hold] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const isWanted = isInlineSettingsCapable && isOpen;
  // Drawn in small steps: the story beside it goes on meanwhile.
  const isDrawn = useDeferredValue(isWanted, false);
  const isShown = isWanted && isDrawn;
  // What somebody has typed there and not saved waits for them.
  if (!isShown && !unsaved) return null;
  return (
    // Until its code has come, the story has the room: an empty panel would be the first thing that people see.
    <Suspense fallback={null}>
      <View style={[styles.panel, { width: (windowHeight * 9) / 16 }, !isShown && styles.away]}>
        <UnsavedScope value={hold}>
          <ChatSettingsModal _chatId={chatId} inline onInlineClose={() => dispatch(setInlineSettingsOpen(false))} />
        </UnsavedScope>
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
    backgroundColor: COLUMN_GROUND,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: palette.whiteAlpha[8],
  },
});
