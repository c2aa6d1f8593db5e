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
import { artEdge, type Band, hasReadOn } from './artEdge';
import { HEADER_HEIGHT, useArtPlace } from './artPlace';
import { useIsOpening, useMessagesHidden } from './ChatContext';
import { useSolidColour } from './colours';
import { useStepsBack } from './useStepsBack';

type Picture = RefObject<(View & { getBoundingClientRect?: () => Band }) | null>;

interface Meeting {
  edge: Observable<number>;
  pictures: Set<Picture>;
  /** Something has moved. */
  look: () => void;
}

const MeetingContext = createContext<Meeting | null>(null);

/** Around the art and the story that runs below it: both have to know where the one ends and the other begins. */
export function ArtAbove({ children }: { children: ReactNode }) {
  const covered = useSafeAreaInsets().top + HEADER_HEIGHT;
  const above = useArtPlace();
  const isAtEnd = useScrolledBottom();
  const isWhole = useStepsBack();
  const isOpening = useIsOpening();
  const newest = useRef(() => {});
  const place = useRef({ metAt: 0, hasLeft: false, scrolled: 0 });
  const [meeting] = useState<Meeting>(() => ({
    edge: createObservable(above),
    pictures: new Set(),
    look: () => newest.current(),
  }));
  useEffect(() => {
    const { edge, pictures, look } = meeting;
    newest.current = () => {
      const bands = [...pictures].flatMap(({ current }) => current?.getBoundingClientRect?.() ?? []);
      const { metAt, hasLeft, scrolled } = place.current;
      const met = artEdge(bands, { usual: above, least: covered, before: metAt || above, isAtEnd });
      place.current.metAt = met;
      // The first line of all takes the art along as it goes up.
      const left = Math.max(covered, above - scrolled);
      const next = !above || isWhole ? above : Math.round(hasLeft ? Math.min(met, left) : met);
      if (next !== edge.get()) edge.set(next);
    };
    look();
  }, [meeting, above, covered, isAtEnd, isWhole]);
  useScrollSubscription((event: ScrollEvent) => {
    place.current.hasLeft = hasReadOn(event.nativeEvent, isOpening);
    place.current.scrolled = event.nativeEvent.contentOffset?.y ?? 0;
    meeting.look();
  });
  return <MeetingContext value={meeting}>{children}</MeetingContext>;
}

/** Down to where the art stands free, now. */
export function useArtEdge() {
  const { edge } = use(MeetingContext)!;
  return useSyncExternalStore(edge.subscribe, edge.get, edge.get);
}

/** A picture or film of the story: the art above makes way for it. */
export function MeetsArt({ children }: { children: ReactNode }) {
  const meeting = use(MeetingContext);
  const place = useRef<View>(null);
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

/** What moves further in one step doesn't follow a finger, and takes its time. */
const STEP = 40;
const RETURN_MS = 300;

/** The time in which whatever ends at the art's edge follows it there. */
export function useEdgeMotion(edge: number): ViewStyle {
  const [{ at, isLeap }, setLast] = useState({ at: edge, isLeap: false });
  if (at !== edge) setLast({ at: edge, isLeap: Math.abs(edge - at) > STEP });
  return { transitionProperty: ['top', 'transform'], transitionDuration: isLeap ? RETURN_MS : 0 } as ViewStyle;
}

/** Cuts the story off where the art ends: no line runs over a face. */
export function BelowArt({ children }: { children: ReactNode }) {
  const edge = useArtEdge();
  const motion = useEdgeMotion(edge);
  return (
    <TransitionView style={[styles.window, motion, { top: edge }]}>
      <TransitionView style={[styles.story, motion, { top: -edge }]}>{children}</TransitionView>
    </TransitionView>
  );
}

/** Over the edge where the art ends: it goes over into the ground of the words, and lines that leave go out on their way. */
export function ArtShade() {
  const { isSplitCapable } = useLayoutContext();
  const covered = useSafeAreaInsets().top + HEADER_HEIGHT;
  const edge = useArtEdge();
  const [colour, clear] = [useSolidColour(), useSolidColour(0)];
  const motion = useEdgeMotion(edge);
  const isHidden = useMessagesHidden();
  if (isHidden || (edge <= 0 && !isSplitCapable)) return null;
  // Beside the art, the lines leave under the header.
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

/** A soft edge and no more: in a longer dusk, snow and tablecloths would be a grey stripe. */
const ABOVE = 14;
const BELOW = 22;
/** Of a line that is half gone, nobody sees where it is cut. */
const CUT = 6;

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', ...webStyle({ overflow: 'clip' }) },
  // As high as the whole column, however much of it shows.
  story: { ...StyleSheet.absoluteFill },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ABOVE + BELOW,
    pointerEvents: 'none',
  },
});
