import { type Href, router, usePathname, useSegments } from 'expo-router';
import { useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { foot } from '@/components/layout/foot';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { stage } from '@/components/layout/stage';
import { SITE } from '@/config/platform';
import { hasScreen } from '@/constants/screens';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { setMusicBallPosition, setMusicBarDesktopPosition, setMusicBarMinimized } from '@/redux/settingSlice';
import { store, useAppSelector } from '@/redux/store';
import { unloadStoryMusicAwareStop } from '@/services/storyMusic';
import { DesktopPlayerBar } from './DesktopPlayerBar';
import { FloatingBar } from './FloatingBar';
import { IdleBall, MusicBall } from './MusicBall';
import { NowPlayingModal } from './NowPlayingModal';
import { BALL, ballDock, barDock, type Room } from './place';
import { hrefOf, playingPlace } from './playingPlace';
import { type Surface, surfaceFor } from './surface';
import { useDragged } from './useDragged';

/** Two taps in a row open one page. */
const PAUSE_MS = 800;
/** What phones have in their tabs, and wide windows at the end of their sidebar. */
const TABS_FOOT = { phone: 90, wide: 44 };

/** The player that goes along to every page. */
export function GlobalMusicPlayer() {
  const path = usePathname();
  const { isDesktopLayout } = useLayoutContext();
  const hasTrack = useAppSelector(state => selectCurrentTrack(state) !== null);
  const isDisabled = useAppSelector(({ setting }) => setting.musicBallDisabled);
  const isFolded = useAppSelector(({ setting }) => setting.musicBarMinimized);
  const isStageTaken = useSyncExternalStore(stage.subscribe, stage.get) > 0;
  const [isOpen, setOpen] = useState(false);
  const lastMove = useRef(0);

  function go(href: string) {
    if (Date.now() - lastMove.current < PAUSE_MS) return;
    lastMove.current = Date.now();
    router.navigate(href as Href);
  }
  function openPlaying(fromBall: boolean) {
    const { context } = selectPlayer(store.getState());
    const place = playingPlace(context, selectCurrentTrack(store.getState()));
    if (!place) return;
    if (!hasScreen(place.route)) return setOpen(true);
    if (place.path === path) return;
    go(hrefOf(fromBall ? { ...place, query: { ...place.query, from: 'bubble' } } : place));
  }

  const shown = surfaceFor({
    path,
    isDesktop: isDesktopLayout,
    hasTrack,
    isBallOff: isDisabled || !SITE.music || !hasScreen('music/index'),
    isFolded,
  });
  const surface = isStageTaken ? 'none' : shown;
  const acts = {
    onOpen: () => openPlaying(true),
    onMusic: () => path !== '/music' && go('/music'),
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
      {(surface === 'ball' || surface === 'idleBall') && <Ball surface={surface} {...acts} />}
      {(surface === 'floatingBar' || surface === 'foldedBar') && <Floating surface={surface} {...acts} />}
      <NowPlayingModal visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

interface FloatingProps {
  surface: Surface;
  onOpen: () => void;
  onMusic: () => void;
  onClose: () => void;
}

function Ball({ surface, onOpen, onMusic, onClose }: FloatingProps) {
  const { t } = useTranslation();
  const room = useRoom();
  const { handlers, transform } = useDragged({
    dock: ballDock,
    room,
    start: store.getState().setting.musicBallPosition ?? { x: -room.width, y: 0 },
    onRest: place => store.dispatch(setMusicBallPosition(place)),
  });
  return (
    <Animated.View {...handlers} style={[styles.ball, { bottom: 98 + room.bottom, transform }]}>
      {surface === 'idleBall' ? (
        <IdleBall label={t('common.music')} onPress={onMusic} />
      ) : (
        <MusicBall label={t('music.player.openPlaying')} onPress={onOpen} onClose={onClose} />
      )}
    </Animated.View>
  );
}

function Floating({ surface, onOpen, onClose }: FloatingProps) {
  const { t } = useTranslation();
  const { handlers, transform, measure } = useDragged({
    dock: barDock,
    room: useRoom(),
    start: store.getState().setting.musicBarDesktopPosition ?? { x: 0, y: 0 },
    onRest: place => store.dispatch(setMusicBarDesktopPosition(place)),
  });
  const fold = (isFolded: boolean) => store.dispatch(setMusicBarMinimized(isFolded));
  return (
    <Animated.View
      {...handlers}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
      style={[styles.bar, { transform }]}
    >
      {surface === 'foldedBar' ? (
        <MusicBall label={t('music.player.expand')} onPress={() => fold(false)} onClose={onClose} />
      ) : (
        <FloatingBar onOpen={onOpen} onFold={() => fold(true)} onClose={onClose} />
      )}
    </Animated.View>
  );
}

function useRoom(): Room {
  const { windowWidth: width, windowHeight: height, isDesktopLayout } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const isTab = useSegments()[0] === '(tabs)';
  const taken = useSyncExternalStore(foot.subscribe, foot.get);
  const tabs = isTab ? (isDesktopLayout ? TABS_FOOT.wide : TABS_FOOT.phone + bottom) : 0;
  return { width, height, top, bottom, foot: Math.max(taken, tabs) };
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', right: 16, width: BALL, height: BALL },
  bar: { position: 'absolute', left: 16, bottom: 16 },
});
