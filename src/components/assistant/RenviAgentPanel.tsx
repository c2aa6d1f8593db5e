/*
 * Shows the conversation of the surface that is open in the Redux state, as a docked side column
 * in wide desktop windows and as a modal sheet elsewhere. RenviAgentPanel mounts OpenPanel for the
 * surface, OpenPanel reads the session and passes its parts to the header, messages, suggestions
 * and composer, and Frame supplies the surroundings. Closing goes back through the store with
 * closeAgent. While open, the panel also marks the latest settled message as seen, which the
 * assistant's button relies on.
 */
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { Backdrop } from '@/components/kit/modal/Backdrop';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { closeAgent, markAgentSeen } from '@/redux/agentSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { getAgentSurface } from '@/services/agent/surfaces';
import { AgentComposer } from './AgentComposer';
import { AgentHeader } from './AgentHeader';
import { AgentMessages } from './AgentMessages';
import { AgentSuggestions } from './AgentSuggestions';

/**
 * Inclusive limit: a desktop layout 900 wide docks the panel, and one 899 wide gets the sheet.
 */
const MIN_DOCKED_WINDOW_WIDTH_PX = 900;
const DOCKED_WIDTH = 400;

/** The assistant's tasks continue after the panel is closed. */
export function RenviAgentPanel() {
  // One nullable value stands for both facts, so a closed panel gives null and unmounts OpenPanel.
  // The key makes a change of surface mount a fresh panel, so local state from one conversation
  // cannot leak into another.
  const surface = useAppSelector(({ agent }) => (agent.open ? agent.surface : null));
  return surface !== null && <OpenPanel key={surface} surface={surface} />;
}

function OpenPanel({ surface }: { surface: string }) {
  const dispatch = useAppDispatch();
  const session = useAppSelector(({ agent }) => agent.sessions[surface]);
  const last = session?.messages.at(-1);
  // True for a last message that has stopped streaming, failed ones included, and is not yet
  // recorded as seen.
  const isTold = last && last.status !== 'streaming' && last.id !== session?.lastSeenId;
  // Runs after rendering, so a message is marked once the panel has drawn it. The id is a
  // dependency because isTold can stay true while one unseen message replaces another. The effect
  // must stay above the early return, since hooks have to run in the same order on each render.
  useEffect(() => {
    if (isTold) dispatch(markAgentSeen({ surface, messageId: last.id }));
  }, [isTold, last?.id, surface]);

  if (!session) return null;
  const screen = getAgentSurface(surface);
  return (
    <Frame title={screen?.title} onClose={() => dispatch(closeAgent())}>
      <AgentHeader surface={surface} title={screen?.title} session={session} />
      <AgentMessages messages={session.messages} streaming={session.streaming} surface={surface} />
      <AgentSuggestions suggestions={screen?.suggestions} session={session} />
      <AgentComposer surface={surface} streaming={session.streaming} />
    </Frame>
  );
}

interface FrameProps {
  title: string | undefined;
  onClose: () => void;
  children: ReactNode;
}

/**
 * Chooses between the two layouts. The docked form has no backdrop or focus trap, which leaves the
 * page beside it usable; the sheet has both, and a press on the backdrop calls onClose.
 */
function Frame({ title, onClose, children }: FrameProps) {
  const { t } = useTranslation();
  const { isDesktopLayout, windowWidth } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const isDocked = isDesktopLayout && windowWidth >= MIN_DOCKED_WINDOW_WIDTH_PX;
  // Called before the branch to keep the hook order fixed; the flag limits it to the sheet.
  useAndroidHardwareBack(!isDocked, onClose);

  const name = title ?? t('agent.title');
  // The keyboard height replaces the bottom inset instead of adding to it: with a keyboard of 300
  // and an inset of 34 the padding is 300, and with the keyboard closed it is 34.
  const room = { paddingTop: top, paddingBottom: keyboard || bottom };
  if (isDocked) {
    return (
      <TransitionView role="complementary" aria-label={name} style={[styles.panel, styles.docked, room]}>
        {children}
      </TransitionView>
    );
  }
  return (
    <ModalFocusTrap label={name} style={styles.plane}>
      <TransitionView style={styles.scrim}>
        <Backdrop onPress={onClose} style={styles.fill} />
      </TransitionView>
      <TransitionView style={[styles.panel, styles.sheet, room]}>
        <View style={styles.fill}>{children}</View>
      </TransitionView>
    </ModalFocusTrap>
  );
}

/**
 * The docked panel starts shifted by its own width, just outside its resting place, so a change of
 * DOCKED_WIDTH carries over to the animation. The sheet's start of 900 is a fixed distance that
 * does not depend on the window height.
 */
const styles = StyleSheet.create({
  plane: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  fill: { flex: 1 },
  scrim: {
    ...StyleSheet.absoluteFill,
    backgroundColor: palette.blackAlpha[45],
    ...createKeyframeAnimationStyle({ frames: { from: { opacity: 0 }, to: { opacity: 1 } }, duration: 150 }),
  },
  panel: { height: '100%', backgroundColor: palette.navy[800] },
  docked: {
    alignSelf: 'flex-end',
    width: DOCKED_WIDTH,
    borderLeftWidth: 1,
    borderLeftColor: palette.whiteAlpha[12],
    ...createKeyframeAnimationStyle({
      frames: { from: { transform: [{ translateX: DOCKED_WIDTH }] }, to: { transform: [{ translateX: 0 }] } },
      duration: 220,
    }),
  },
  sheet: {
    width: '100%',
    maxWidth: CONSTRAINED_WIDTH,
    ...createKeyframeAnimationStyle({
      frames: { from: { transform: [{ translateY: 900 }] }, to: { transform: [{ translateY: 0 }] } },
      duration: 240,
    }),
  },
});
