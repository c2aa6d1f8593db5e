/*
 * Renders the stop button and turns presses into calls that end or discard the reply. A press
 * records which reply is newest, registers a listener for the end of the touch and may start the
 * hold tracker. From there either the tracker fires `onHeld` or the release arrives in `tap`, and
 * both lead to `stop`. The tracker also publishes when the hold began, from which `HoldRing` draws
 * its progress. The press state is shared through `stopButtonPress`, so it has to be cleared on
 * release and on unmount.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { type PointerEvent, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { useEscapeKey } from '@/components/kit/keyboard/useEscapeKey';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { HELP_TOKENS_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { capturePointerProps } from '@/helpers/device/touch/capturePointer';
import { createTouchTapProps } from '@/helpers/device/touch/fingerTap';
import { playSuccessHaptic } from '@/helpers/device/touch/haptics';
import { webStyle } from '@/helpers/look/webStyle';
import { isHonorMode } from '@/helpers/story/honorMode';
import { setStopChargeWarningAccepted } from '@/redux/settingSlice';
import { store, useAppSelector } from '@/redux/store';
import { createLongPressTracker, LONG_PRESS_MS } from '@/services/chat/turn/longPress';
import { askConfirmation } from '@/services/dialogs';
import { openLink } from '@/services/openLink';
import { clearStopHoldEndListener, isStopButtonPressed, setStopHoldEndListener } from './stopButtonPress';

const SIZE = 40;
const STROKE = 3;
/**
 * The stroke is centred on the circle's path, so the radius leaves half a stroke of space: (40 -
 * 3) / 2 = 18.5, and 18.5 + 1.5 reaches exactly the edge at 20.
 */
const RADIUS = (SIZE - STROKE) / 2;
const ROUND = 2 * Math.PI * RADIUS;
/**
 * Distance the finger may move between press and release for the press to still count as a tap;
 * also used as the button's press retention offset.
 */
const DRIFT = 60;

/** Stop button: a tap ends the reply and keeps its text; holding it for a second deletes the reply. */
export function StopReplyButton() {
  const { t } = useTranslation();
  const { stopStream, sendMessage, deleteSelectedMessageChoice } = useChat();
  const isPending = useChatState(state => state.stopPending);
  const isHonor = useAppSelector(({ chat }) => isHonorMode(chat.chatInfo));
  const discardsAtOnce = useAppSelector(({ setting }) => setting.chat.stopDirectDiscard);

  async function stop(discard: boolean) {
    // The charge warning is shown until it has been accepted once. Declining returns before
    // `stopStream`, so the reply simply goes on.
    const isAsked = !store.getState().setting.chat.stopChargeWarningAccepted;
    if (isAsked) {
      const isMeant = await askConfirmation({
        message: t('chatInput.stopChargeConfirmMessage'),
        confirmText: t(discard ? 'chatInput.stopDiscardConfirmButton' : 'chatInput.stopConfirmButton'),
        infoText: t('chatInput.stopChargeConfirmInfo'),
        onInfoPress: () => openLink(HELP_TOKENS_URL),
      });
      if (!isMeant) return;
      store.dispatch(setStopChargeWarningAccepted(true));
    }
    // Compared after the dialog, since the reply may finish while the player is deciding. With ''
    // at the press and 'm7 1' now, or 'm7 1' then and 'm7 2' now, a new version has been
    // completed, and there is no longer a running reply to discard.
    const isTold = getNewestReplyKey() && getNewestReplyKey() !== before.current;
    stopStream(discard && !isTold ? { discard } : undefined);
    if (!discard || !isTold) return;
    // If the reply was completed while the button was held, it is deleted like any other message, after a confirmation.
    if (isAsked) void deleteSelectedMessageChoice(store.getState().chat.latestMessage!);
    else void sendMessage(null, 'erase');
  }

  // The initializer runs once, so one tracker lasts for the component's lifetime and keeps calling
  // the `stop` of the first render. That is why `stop` reads settings from the store and the key
  // from a ref: values taken from the render would be stale there.
  const [hold] = useState(() =>
    createLongPressTracker({
      onHeld() {
        playSuccessHaptic();
        void stop(true);
      },
    }),
  );
  useEffect(
    () => () => {
      // Without this, a button unmounted during a press would leave the hold running and the
      // shared state reporting a pressed button.
      hold.release();
      clearStopHoldEndListener();
    },
    [hold],
  );

  const before = useRef('');
  // Reached from the pointer event and from `onPressIn`, which skips it if the press is already
  // registered, so one press doesn't start two holds.
  const pressIn = () => {
    before.current = getNewestReplyKey();
    setStopHoldEndListener(() => {
      hold.release();
      // Clearing waits for a later task, so the button still counts as pressed, and keeps its
      // place in the bar, while the rest of this release is handled.
      setTimeout(clearStopHoldEndListener);
    });
    // No hold is needed when a tap discards anyway, and in honor mode neither a tap nor a hold may
    // discard.
    if (!isPending && !discardsAtOnce && !isHonor) hold.begin();
  };
  const from = useRef({ x: 0, y: 0 });
  const hasStrayed = useRef(false);
  const tap = () => {
    clearStopHoldEndListener();
    // The flag is reset as it is read, so one strayed press can't block the next tap or the Escape
    // key.
    const isMeant = !hasStrayed.current;
    hasStrayed.current = false;
    if (hold.endInTap() && isMeant && !isPending) void stop(discardsAtOnce && !isHonor);
  };
  useEscapeKey(!isPending, tap);
  /** A growing reply can move the button away from under the finger, so only the finger's own movement counts. */
  const lift = ({ nativeEvent: { clientX, clientY } }: PointerEvent) => {
    // Straight-line distance from the press: a move of 30 by 40 gives 50 and still counts as a
    // tap, 40 by 50 gives about 64 and doesn't.
    hasStrayed.current = Math.hypot(clientX - from.current.x, clientY - from.current.y) > DRIFT;
  };

  return (
    <PressableElement
      label={t('chatInput.stopGenerating')}
      accessibilityHint={t(discardsAtOnce ? 'chatInput.stopDirectDiscardHint' : 'chatInput.stopHoldHint')}
      accessibilityState={{ disabled: isPending, busy: isPending }}
      disabled={isPending}
      pressRetentionOffset={DRIFT}
      onPressIn={() => isStopButtonPressed() || pressIn()}
      // Uses pointer events, because React Native Web cancels a press when something scrolls, and the list scrolls to
      // its end at this moment.
      onPointerDown={event => {
        capturePointerProps.onPointerDown?.(event);
        const { button, clientX, clientY } = event.nativeEvent;
        from.current = { x: clientX, y: clientY };
        if (button === 0) pressIn();
      }}
      onPointerUp={lift}
      {...createTouchTapProps(tap)}
      onPress={tap}
      style={styles.area}
    >
      <View style={[styles.disc, isPending && styles.pending]}>
        {isPending ? <Spinner color={palette.black} /> : <FontAwesome name="stop" size={15} color={palette.black} />}
      </View>
      <HoldRing since={useSyncExternalStore(hold.since.subscribe, hold.since.get, hold.since.get)} />
    </PressableElement>
  );
}

/** Returns an empty text while the first version of the reply is streaming. */
function getNewestReplyKey() {
  const { latestMessage } = store.getState().chat;
  // Becomes false without an assistant message and 0 without choices; both lead to the empty key.
  const versions = latestMessage?.role === 'assistant' && latestMessage.choices.length;
  return versions ? `${latestMessage._id} ${versions}` : '';
}

/**
 * The first dash grows from 0 to the full circumference `ROUND`, so half the progress draws half
 * the ring. The rotation by -90 degrees moves the start from the right side to the top.
 */
function HoldRing({ since }: { since: number | null }) {
  const progress = useProgress(since);
  if (since === null) return null;
  return (
    <Svg width={SIZE} height={SIZE} style={styles.ring}>
      <Circle
        cx={SIZE / 2}
        cy={SIZE / 2}
        r={RADIUS}
        fill="none"
        stroke="#E5484D"
        strokeWidth={STROKE}
        strokeLinecap="round"
        strokeDasharray={`${progress * ROUND} ${ROUND}`}
        transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
      />
    </Svg>
  );
}

function useProgress(since: number | null) {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    if (since === null) return setProgress(0);
    let frame = 0;
    const look = () => {
      // Progress comes from the clock and not from counted frames, so dropped frames don't slow
      // the ring. It stops at 1, though the loop runs on until `since` changes or the ring
      // unmounts.
      setProgress(Math.min(1, (Date.now() - since) / LONG_PRESS_MS));
      frame = requestAnimationFrame(look);
    };
    look();
    return () => cancelAnimationFrame(frame);
  }, [since]);
  return progress;
}

const styles = StyleSheet.create({
  area: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    ...webStyle({ touchAction: 'none', userSelect: 'none' }),
  },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: palette.white,
  },
  pending: { backgroundColor: palette.whiteAlpha[60] },
  ring: { position: 'absolute', top: 12, left: 12, pointerEvents: 'none' },
});
