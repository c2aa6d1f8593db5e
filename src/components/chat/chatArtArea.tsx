/*
 * Keeps one shared number, the height at which the chat art ends and the story begins, and draws
 * the story's clipping window and a gradient from it. The provider measures the registered
 * pictures on scroll, on layout and when its inputs change, then publishes the result in an
 * observable. That observable is created once, so a new edge reaches its readers without rendering
 * the provider again. Readers must be below the provider, and they animate the edge when it jumps.
 */
import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { type ScrollEvent, useScrolledBottom, useScrollSubscription } from '@/components/layout/ScrollProvider';
import { createObservable, type Observable } from '@/helpers/flow/observable';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { useAreMessagesHidden, useHasOnlyOpeningMessage } from './ChatContext';
import { useOpaqueChatColour } from './colours';
import { computeArtBottomY, hasScrolledPastNewestText, type VerticalRange } from './computeArtBottomY';
import { useAreEarlierMessagesFaded } from './useAreEarlierMessagesFaded';
import { HEADER_HEIGHT, useReservedArtHeight } from './useReservedArtHeight';

/**
 * The method is optional because a view may lack it. Such a picture adds no range to the
 * measurement.
 */
type Picture = RefObject<(View & { getBoundingClientRect?: () => VerticalRange }) | null>;

interface Meeting {
  edge: Observable<number>;
  pictures: Set<Picture>;
  /** Measures again where the story's pictures are. Must be called when one of them has moved. */
  look: () => void;
}

const MeetingContext = createContext<Meeting | null>(null);

export function ChatArtBottomProvider({ children }: { children: ReactNode }) {
  const covered = useSafeAreaInsets().top + HEADER_HEIGHT;
  const above = useReservedArtHeight();
  const isAtEnd = useScrolledBottom();
  const isWhole = useAreEarlierMessagesFaded();
  const isOpening = useHasOnlyOpeningMessage();
  // `meeting` is created once, so its `look` goes through this ref to reach the latest closure.
  // Without it, `look` would keep the sizes and flags of the first render.
  const newest = useRef(() => {});
  // Held in a ref because scroll events write it and need no render. `metAt` is the previous
  // unrounded result, and while it is 0 `above` is used in its place.
  const place = useRef({ metAt: 0, hasLeft: false, scrolled: 0 });
  const [meeting] = useState<Meeting>(() => ({
    edge: createObservable(above),
    pictures: new Set(),
    look: () => newest.current(),
  }));
  useEffect(() => {
    const { edge, pictures, look } = meeting;
    newest.current = () => {
      // Falling back to an empty array makes flatMap drop pictures that are not mounted or cannot
      // be measured.
      const bands = [...pictures].flatMap(({ current }) => current?.getBoundingClientRect?.() ?? []);
      const { metAt, hasLeft, scrolled } = place.current;
      const met = computeArtBottomY(bands, { usual: above, least: covered, before: metAt || above, isAtEnd });
      place.current.metAt = met;
      // The art moves up with the scroll but stops at the header. With `above` 400 and `covered`
      // 100, scrolling 120 gives 280, and scrolling 350 gives 100.
      const left = Math.max(covered, above - scrolled);
      // Without reserved art, or while earlier messages are faded, the measurement is ignored and
      // `above` is used as it is. The scroll limit counts only after `hasLeft` is set.
      const next = !above || isWhole ? above : Math.round(hasLeft ? Math.min(met, left) : met);
      if (next !== edge.get()) edge.set(next);
    };
    look();
  }, [meeting, above, covered, isAtEnd, isWhole]);
  useScrollSubscription((event: ScrollEvent) => {
    place.current.hasLeft = hasScrolledPastNewestText(event.nativeEvent, isOpening);
    place.current.scrolled = event.nativeEvent.contentOffset?.y ?? 0;
    meeting.look();
  });
  return <MeetingContext value={meeting}>{children}</MeetingContext>;
}

export function useArtBottomY() {
  // Throws outside the provider, whereas MediaThatPushesChatArtAway tolerates a missing one.
  const { edge } = use(MeetingContext)!;
  return useSyncExternalStore(edge.subscribe, edge.get, edge.get);
}

export function MediaThatPushesChatArtAway({ children }: { children: ReactNode }) {
  const meeting = use(MeetingContext);
  const place = useRef<View>(null);
  // Registers the ref and not the view, so a measurement reads whatever view is mounted at that
  // moment.
  useEffect(() => {
    meeting?.pictures.add(place);
    return () => void meeting?.pictures.delete(place);
  }, [meeting]);
  return (
    <View ref={place} collapsable={false} onLayout={meeting?.look}>
      {children}
    </View>
  );
}

/**
 * In pixels. If the lower edge of the art moves further than this at once, the reason is not scrolling, so the movement
 * is animated.
 */
const STEP = 40;
const RETURN_MS = 300;

export function useArtBottomTransitionStyle(edge: number): ViewStyle {
  const [{ at, isLeap }, setLast] = useState({ at: edge, isLeap: false });
  // Setting state during render makes React render again at once, and it ends there because `at`
  // then equals `edge`. A move from 300 to 330 is instant, while one from 300 to 360 takes 300 ms.
  if (at !== edge) setLast({ at: edge, isLeap: Math.abs(edge - at) > STEP });
  return { transitionProperty: ['top', 'transform'], transitionDuration: isLeap ? RETURN_MS : 0 } as ViewStyle;
}

/**
 * The two offsets cancel out: with an edge of 200 the window starts at 200 and the story at -200
 * inside it. The text therefore stays in place while the clipping line moves, provided both views
 * share the same transition.
 */
export function StoryVisibleOnlyBelowArt({ children }: { children: ReactNode }) {
  const edge = useArtBottomY();
  const motion = useArtBottomTransitionStyle(edge);
  return (
    <TransitionView style={[styles.window, motion, { top: edge }]}>
      <TransitionView style={[styles.story, motion, { top: -edge }]}>{children}</TransitionView>
    </TransitionView>
  );
}

export function ArtBottomGradient() {
  const { isSplitCapable } = useLayoutContext();
  const covered = useSafeAreaInsets().top + HEADER_HEIGHT;
  const edge = useArtBottomY();
  const [colour, clear] = [useOpaqueChatColour(), useOpaqueChatColour(0)];
  const motion = useArtBottomTransitionStyle(edge);
  const isHidden = useAreMessagesHidden();
  if (isHidden || (edge <= 0 && !isSplitCapable)) return null;
  // A split-capable layout has a fixed shade below the header. Otherwise the shade follows the
  // edge: for 300 it starts at 286, is opaque from 300 to 306 and is clear again at 322.
  const place = isSplitCapable
    ? [{ top: 0, height: covered + BELOW }, gradientStyle('to bottom', `${colour} ${covered - 10}px`, clear)]
    : [
        { top: edge - ABOVE },
        gradientStyle(
          'to bottom',
          clear,
          `${colour} ${ABOVE}px`,
          `${colour} ${ABOVE + CUT}px`,
          `${clear} ${ABOVE + BELOW}px`,
        ),
      ];
  return <TransitionView style={[styles.shade, motion, place]} />;
}

/**
 * These must stay above `styles`, which adds them up when the module loads.
 */
const ABOVE = 14;
const BELOW = 22;
const CUT = 6;

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', ...webStyle({ overflow: 'clip' }) },
  story: { ...StyleSheet.absoluteFill },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ABOVE + BELOW,
    pointerEvents: 'none',
  },
});
