/*
 * Chooses which form of the music player is on screen and connects it to navigation, settings and
 * stopping. usePlayerLayout names the form and tells whether the player is tucked away at the
 * edge; in that case a handle appears and the floating forms wait until it is opened. The docked
 * bar stands outside this rule. Presses read the store at that moment, so this component does not
 * re-render for playback changes it does not show.
 */
import { type Href, router, usePathname } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { setMusicBarDesktopPosition, setMusicBarMinimized } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { unloadStoryMusicAwareStop } from '@/services/sound/storyMusic';
import { CollapsedPlayerHandle } from './CollapsedPlayerHandle';
import { DesktopPlayerBar } from './DesktopPlayerBar';
import { DraggableRoundButton } from './DraggableRoundButton';
import { FloatingMusicButton } from './FloatingMusicButton';
import { FloatingPlayerBar } from './FloatingPlayerBar';
import { FloatingTrackTitle } from './FloatingTrackTitle';
import { FLOATING_EDGE_MARGIN, playerBarPositionRules } from './floatingPosition';
import { NowPlayingModal } from './NowPlayingModal';
import { createPlayingMusicHref, findPageOfPlayingMusic } from './playingPageLink';
import { useDraggablePosition } from './useDraggablePosition';
import { useFloatingElementArea } from './useFloatingElementArea';
import { useIsPlayerOpened } from './useIsPlayerOpened';
import { usePlayerLayout } from './usePlayerLayout';

/** Prevents a double tap from opening the page twice. */
const PAUSE_MS = 800;

export function GlobalMusicPlayer() {
  const { t } = useTranslation();
  const path = usePathname();
  const { surface, isAtEdge } = usePlayerLayout();
  const { isOut, toggle, whileTouched } = useIsPlayerOpened(path);
  // Away from the edge the floating forms always show; at the edge they follow the handle.
  const isShown = !isAtEdge || isOut;
  const [isOpen, setOpen] = useState(false);
  // A ref, as the time of the last navigation must survive renders without causing one.
  const lastMove = useRef(0);

  // Goes to the page the music belongs to. Nothing happens if no page is found or it is already
  // open. After a navigation at 0 ms, a press at 500 ms is dropped and one at 900 ms goes through.
  function openPlaying(fromBall: boolean) {
    const { context } = selectPlayer(store.getState());
    const place = findPageOfPlayingMusic(context, selectCurrentTrack(store.getState()));
    if (!place) return;

    if (place.path === path || Date.now() - lastMove.current < PAUSE_MS) return;
    // Set only when navigation really happens, so ignored presses do not extend the pause.
    lastMove.current = Date.now();
    // From a floating form the address also carries from=bubble, added after the page's own query
    // so that it wins over an equal name.
    router.navigate(
      createPlayingMusicHref(fromBall ? { ...place, query: { ...place.query, from: 'bubble' } } : place) as Href,
    );
  }

  // Shared by the round button and both floating bars; the docked bar has its own opener because
  // radio opens the modal there instead of a page.
  const acts = {
    onOpen: () => openPlaying(true),
    onClose: () => unloadStoryMusicAwareStop(path),
  };
  return (
    <>
      {surface === 'dockedBar' && (
        <DesktopPlayerBar
          onPressInfo={() =>
            selectPlayer(store.getState()).context?.type === 'radio' ? setOpen(true) : openPlaying(false)
          }
        />
      )}
      {isAtEdge && <CollapsedPlayerHandle isOut={isOut} onPress={toggle} />}
      <View {...whileTouched} style={styles.window}>
        {isShown && surface === 'ball' && (
          <DraggableRoundButton>
            {isAtEdge && <FloatingTrackTitle />}
            <FloatingMusicButton label={t('music.player.openPlaying')} onPress={acts.onOpen} onClose={acts.onClose} />
          </DraggableRoundButton>
        )}
        {isShown && (surface === 'floatingBar' || surface === 'foldedBar') && (
          <Floating isFolded={surface === 'foldedBar'} {...acts} />
        )}
      </View>
      <NowPlayingModal visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

interface FloatingProps {
  isFolded: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/**
 * Serves the open and the folded bar with one draggable wrapper. As both forms use the same
 * element in the tree, folding keeps it mounted and its drag position with it.
 */
function Floating({ isFolded, onOpen, onClose }: FloatingProps) {
  const { t } = useTranslation();
  const room = useFloatingElementArea();
  // measure gets the size on each layout, which changes between the wide card and the round
  // button. The start of 0, 0 is the lower left corner, as the wrapper is anchored by left and
  // bottom.
  const { handlers, transform, measure } = useDraggablePosition({
    dock: playerBarPositionRules,
    room,
    start: store.getState().setting.musicBarDesktopPosition ?? { x: 0, y: 0 },
    onRest: place => store.dispatch(setMusicBarDesktopPosition(place)),
  });
  // Goes to the settings rather than local state; the pressed form changes once the isFolded prop
  // follows.
  const fold = (isOn: boolean) => store.dispatch(setMusicBarMinimized(isOn));
  return (
    <Animated.View
      {...handlers}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
      style={[styles.bar, { left: room.left + FLOATING_EDGE_MARGIN, transform }]}
    >
      {isFolded ? (
        <FloatingMusicButton label={t('music.player.expand')} onPress={() => fold(false)} onClose={onClose} />
      ) : (
        <FloatingPlayerBar onOpen={onOpen} onFold={() => fold(true)} onClose={onClose} />
      )}
    </Animated.View>
  );
}

/**
 * The window layer covers the whole screen, so box-none is essential: without it the page below
 * would get no touches.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  bar: { position: 'absolute', bottom: FLOATING_EDGE_MARGIN },
});
