import { Suspense, useDeferredValue, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnsavedScope } from '@/components/kit/form/unsavedScope';
import { lazyPart } from '@/components/kit/lazyPart';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { setAlwaysShowSettings } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { COLUMN_GROUND } from './colours';

// Larger than the chat itself, and on most windows never shown beside it.
const ChatSettingsModal = lazyPart(
  async () => (await import('@/components/chatSettings/host/ChatSettingsModal')).ChatSettingsModal,
);

/** The settings beside the messages, on windows that have room for both. */
export function DockedSettings({ chatId }: { chatId: string }) {
  const { isInlineSettingsCapable, windowHeight } = useLayoutContext();
  const isOpen = useAppSelector(({ chat }) => chat.inlineSettingsOpen);
  const [unsaved, hold] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const isWanted = isInlineSettingsCapable && isOpen;
  // Drawn in small steps: the story beside it goes on meanwhile.
  const isDrawn = useDeferredValue(isWanted, false);
  const isShown = isWanted && isDrawn;
  const [isHere, setHere] = useState(false);
  const { close, stay } = useClosing(isShown && isHere);
  const moves = useRef(0);
  // What somebody has typed there and not saved waits for them.
  if (!isShown && !unsaved) return null;
  return (
    // Until its code has come, the story has the room: an empty panel would be the first thing that people see.
    <Suspense fallback={null}>
      <View
        // A pointer that lies there, or passes by, asks for nothing.
        onPointerMove={() => {
          moves.current += 1;
          if (moves.current > REACHING) stay();
        }}
        onPointerDown={stay}
        onFocus={stay}
        onLayout={() => setHere(true)}
        style={[styles.panel, { width: (windowHeight * 9) / 16 }, !isShown && styles.away]}
      >
        <UnsavedScope value={hold}>
          <ChatSettingsModal _chatId={chatId} inline onInlineClose={close} />
        </UnsavedScope>
      </View>
    </Suspense>
  );
}

/** So many steps of a pointer are a hand that looks for something. */
const REACHING = 12;

/** Long enough to see that they are there, and where they go. */
const VISIT_MS = 3000;

/**
 * Settings that nobody has asked for show themselves and leave the room to the story, unless somebody reaches for them.
 * Whoever has seen them go, or has closed them, finds them closed from then on.
 */
function useClosing(isShown: boolean) {
  const dispatch = useAppDispatch();
  const isUndecided = useAppSelector(({ setting }) => (setting.chat?.alwaysShowSettings ?? null) === null);
  const [isUsed, setUsed] = useState(false);
  const close = () => {
    dispatch(setInlineSettingsOpen(false));
    if (isUndecided) dispatch(setAlwaysShowSettings(false));
  };
  const leave = useEffectEvent(close);
  const isVisiting = isShown && isUndecided && !isUsed;
  useEffect(() => {
    if (!isVisiting) return;
    const timer = setTimeout(() => leave(), VISIT_MS);
    return () => clearTimeout(timer);
  }, [isVisiting]);
  return { close, stay: () => setUsed(true) };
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
