/*
 * Places the tutorial's dialogue over a screen, in space that leaves the highlighted control and
 * the story's last lines free. The current step comes from useTutorialProgress; target positions
 * come from the store in window coordinates and are converted to the overlay's own coordinates
 * before a space is chosen. A question step takes another path: it waits until the list has
 * scrolled far enough to leave a whole space above the composer. The dialogue's answers return
 * here, where they advance or end the tutorial.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bottomButtonsHeight } from '@/components/layout/bottomButtonsHeight';
import type { TutorialStep } from '@/constants/chatTutorial';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { nextTutorialStep } from '@/redux/tutorialSlice';
import { endChatTutorial } from '@/services/chat/endChatTutorial';
import { TutorialDialogue } from './TutorialDialogue';
import {
  clipHighlightToOverlay,
  findDialogueSpaceBesideHighlight,
  findLastStoryLinesArea,
  findTutorialHighlightArea,
  findTutorialQuestionSpace,
  isTutorialStepWithUserAction,
} from './tutorialRules';
import { useTutorialProgress } from './useTutorialProgress';

interface ChatTutorialOverlayProps {
  screen: TutorialStep['screen'];
  popoverOpen?: boolean;
  onClosePopover?: () => void;
  /** Height of the header in pixels; the highlight never covers it. */
  holeTopInset?: number;
  onFinish?: () => void;
  /** Scrolls the list to its end, where it reserves space for the tutorial's question. */
  onNeedsRoom?: () => void;
  dialogLeft?: number;
  dialogRight?: number;
}

const SCROLL_TO_END_MS = 600;

export function ChatTutorialOverlay({ screen, popoverOpen = false, ...props }: ChatTutorialOverlayProps) {
  const step = useTutorialProgress({ screen, popoverOpen });
  // Guide is mounted only while this screen has a step to show, so its refs and timers start
  // afresh after each interruption.
  return step && <Guide step={step} {...props} />;
}

type GuideProps = Omit<ChatTutorialOverlayProps, 'screen' | 'popoverOpen'> & { step: TutorialStep };

function Guide({
  step,
  onClosePopover,
  onFinish,
  holeTopInset,
  onNeedsRoom,
  dialogLeft = 12,
  dialogRight = 12,
}: GuideProps) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const [layer, place, measure] = useOverlayPosition();
  // The selectors build a new object on each call, so they are compared by content; otherwise
  // every store update would render the overlay again.
  const area = useAppSelector(({ tutorial }) => findTutorialHighlightArea(step, tutorial.targets), isSameArea);
  const box = area && clipHighlightToOverlay(area, place, holeTopInset);
  const end = useAppSelector(
    ({ tutorial }) => (step.screen === 'chat' ? findLastStoryLinesArea(tutorial.targets, place) : null),
    isSameArea,
  );
  const isQuestion = step.advance === 'choice';
  const composerHeight = useSyncExternalStore(
    bottomButtonsHeight.subscribe,
    bottomButtonsHeight.get,
    bottomButtonsHeight.get,
  );
  const asked = useAppSelector(
    ({ tutorial }) => (isQuestion ? findTutorialQuestionSpace(tutorial.targets, place, composerHeight) : null),
    isSameArea,
  );
  // Undefined when the step is no question or no space was found, as when the user has scrolled
  // up. Only false, a space that is too small, starts the scrolling below.
  const isWhole = asked?.isWhole;
  // Becomes true once the question has had its whole space for 1200 ms without a break. A shorter
  // moment does not count, because the list may still be moving.
  const wasSeen = useRef(false);
  // Reads the latest onNeedsRoom without being a dependency, so a new callback from the parent
  // does not restart the interval.
  const findRoom = useEffectEvent(() => onNeedsRoom?.());
  useEffect(() => {
    if (isWhole) {
      const seen = setTimeout(() => {
        wasSeen.current = true;
      }, 2 * SCROLL_TO_END_MS);
      return () => clearTimeout(seen);
    }
    // Users who have seen the question and scrolled up are not interrupted.
    if (isWhole !== false || wasSeen.current) return;
    findRoom();
    // Searches for space again at intervals, because the list may still change its height and stop too early.
    const again = setInterval(findRoom, SCROLL_TO_END_MS);
    return () => clearInterval(again);
  }, [isWhole]);
  // Lower limit for the dialogue in overlay coordinates. With a height of 800 and a bottom inset
  // of 34 it is 800 - 34 - 8 = 758; without an inset, 10 is used and it is 782.
  const lowest = place.height - Math.max(insets.bottom, 10) - 8;
  // A question is not drawn at all until its space is whole, whereas other steps take the largest
  // space there is.
  const room = isQuestion ? isWhole && asked : findDialogueSpaceBesideHighlight(box, end, [insets.top + 8, lowest]);

  const goOn = () => {
    if (step.onAdvance === 'closePopover') onClosePopover?.();
    dispatch(nextTutorialStep());
  };
  // Serves skipping, refusing and finishing alike; onFinish runs only if the tutorial is left from
  // its last kind of step, "finish".
  const leave = () => {
    endChatTutorial();
    if (step.advance === 'finish') onFinish?.();
  };
  return (
    <View
      ref={layer}
      onLayout={measure}
      aria-live={isTutorialStepWithUserAction(step) || isQuestion ? 'polite' : 'off'}
      style={styles.layer}
    >
      {room && (
        <TutorialDialogue
          key={step.id}
          step={step}
          room={room.height}
          style={[
            styles.dialogue,
            { left: dialogLeft, right: dialogRight, top: room.y, height: room.height },
            !step.targets && styles.below,
          ]}
          onNext={goOn}
          onEnd={leave}
        />
      )}
    </View>
  );
}

/**
 * Works because both areas come from the same selector and therefore list their keys in the same
 * order.
 */
const isSameArea = <Area extends object | null>(a: Area, b: Area) => JSON.stringify(a) === JSON.stringify(b);

/**
 * Until the first measurement the overlay is assumed to fill the window from 0, 0. The size comes
 * from the same measurement as the position, so both describe the same moment.
 */
function useOverlayPosition() {
  const ref = useRef<View>(null);
  const { width, height } = useWindowDimensions();
  const [measured, setMeasured] = useState<{ x: number; y: number; width: number; height: number } | null>(null);
  const measure = () =>
    ref.current?.measureInWindow((...sides) => {
      const [x, y, width, height] = sides;
      if (sides.every(Number.isFinite)) setMeasured({ x, y, width, height });
    });
  return [ref, measured ?? { x: 0, y: 0, width, height }, measure] as const;
}

/**
 * The layer covers the screen but takes no touches itself, so the controls beneath stay usable.
 * Steps without targets use `below`, which moves the dialogue to the bottom of its space.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 990, pointerEvents: 'box-none' },
  dialogue: { position: 'absolute', maxWidth: 560 },
  below: { justifyContent: 'flex-end', paddingBottom: 10 },
});
