/*
 * Floats round buttons over the message list: a pair that scrolls to the start or the end of the
 * loaded rows, and one that loads the newest page. Scroll events decide whether the reader is far
 * from the end and restart a timer that dims the pair. The chat state decides the rest: the jump
 * button appears only while the newest messages are not loaded, and nothing is drawn while the
 * messages are not set to show.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useChat, useChatState } from './ChatContext';
import type { MessageListHandle } from './useLoadChatScreen';

/**
 * Distance from the end, in pixels, beyond which the pair appears. With content of 2000 and a
 * window of 800, an offset of 850 leaves 350 and shows it, while 950 leaves 250 and does not.
 */
const FAR = 300;
/** The buttons hide after this time without scrolling, because they cover text. */
const REST_MS = 1500;

export function FloatingScrollNavigator({ list }: { list: RefObject<MessageListHandle | null> }) {
  const { t } = useTranslation();
  const { jumpToNewestPage } = useChat();
  const hasNewest = useChatState(state => state.hasNewest);
  const isShown = useChatState(state => state.visibility === 'show');
  const [isFar, setIsFar] = useState(false);
  const [isResting, setResting] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  useScrollSubscription(({ nativeEvent: { contentSize, layoutMeasurement, contentOffset } }) => {
    if (!contentSize || !layoutMeasurement || !contentOffset) return;
    setIsFar(contentSize.height - layoutMeasurement.height - contentOffset.y > FAR);
    // Each scroll event restores full opacity and replaces the timer, so the time counts from the
    // last event and not from the first.
    setResting(false);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setResting(true), REST_MS);
  });

  // The hooks above still run while nothing is drawn, so the distance is up to date when the
  // buttons return.
  if (!isShown) return null;
  return (
    <>
      <Group isShown={isFar || !hasNewest} style={[styles.pair, isResting && styles.resting]}>
        <Round label={t('chat.toOldest')} onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}>
          <Ionicons name="arrow-up" size={20} color={palette.white} />
        </Round>
        <Round label={t('chat.toEnd')} onPress={() => list.current?.scrollToEnd({ animated: true })}>
          <Ionicons name="arrow-down" size={20} color={palette.white} />
        </Round>
      </Group>
      <Group isShown={!hasNewest} style={styles.jump}>
        <Round label={t('chat.toNewest')} onPress={jumpToNewestPage}>
          <MaterialCommunityIcons name="chevron-double-down" size={20} color={palette.white} />
        </Round>
      </Group>
    </>
  );
}

/**
 * Hidden groups stay mounted, because the fade and slide need an element to play on. The away
 * style comes last so that its opacity of 0 wins over the 0.3 of a resting pair.
 */
function Group({ isShown, style, children }: { isShown: boolean; style: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <TransitionView
      aria-hidden={!isShown}
      style={[styles.group, isShown && styles.shown, style, !isShown && styles.away]}
    >
      {children}
    </TransitionView>
  );
}

/**
 * The icon takes no pointer events, so a touch on it lands on the button. The hit slop of 5 on
 * each side fills the gap of 10 between two buttons without overlap.
 */
function Round({ label, onPress, children }: { label: string; onPress: () => void; children: ReactNode }) {
  return (
    <PressableElement label={label} onPress={onPress} hitSlop={5} style={styles.round}>
      <View pointerEvents="none">{children}</View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  group: {
    position: 'absolute',
    right: 20,
    zIndex: 100,
    gap: 10,
    transitionProperty: ['opacity', 'transform', 'visibility'],
    transitionDuration: 300,
  } as ViewStyle,
  shown: { opacity: 1, transform: [{ translateX: 0 }] },
  away: { opacity: 0, transform: [{ translateX: 50 }], pointerEvents: 'none', ...webStyle({ visibility: 'hidden' }) },
  pair: { bottom: 120 },
  resting: { opacity: 0.3 },
  jump: { bottom: 20 },
  round: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: '#423f3e',
  },
});
