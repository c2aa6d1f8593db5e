/*
 * Frames a music page with navigation and player controls. Desktop layouts put a rail beside the
 * page, other layouts a now-playing bar and tabs below it. Pressing either player bar sets a flag
 * in the store, and that flag opens the full player here.
 */
import { useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FixedBarEdgeGradient } from '@/components/kit/look/FixedBarEdgeGradient';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DesktopPlayerBar } from '@/components/player/DesktopPlayerBar';
import NowPlayingBar from '@/components/player/NowPlayingBar';
import { NowPlayingModal } from '@/components/player/NowPlayingModal';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { setPlayerExpanded } from '@/redux/playerSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { MusicBottomNav } from './MusicBottomNav';
import { MusicRail } from './MusicRail';
import type { MusicHubNavigationProps } from './musicHubSections';

interface Props extends MusicHubNavigationProps {
  /** The page has its own player in wide windows as well. `picture` is used for songs without a cover. */
  docked?: { picture?: string | null };
  children: ReactNode;
}

/**
 * `nav` gathers the remaining props and passes them unchanged to the rail or the bottom tabs, so
 * both highlight and select sections alike.
 */
export function MusicPageLayout({ docked, children, ...nav }: Props) {
  const dispatch = useAppDispatch();
  // The expanded flag is shared by all mounted layouts. Without the focus check, a page still
  // mounted behind the current one would open the full player as well.
  const isFocused = useIsFocused();
  const { isDesktopLayout } = useLayoutContext();
  const isExpanded = useAppSelector(({ player }) => player.playerExpanded);
  const expand = () => dispatch(setPlayerExpanded(true));
  return (
    <View style={[styles.frame, isDesktopLayout && styles.wide]}>
      {isDesktopLayout && <MusicRail {...nav} />}
      <View style={styles.page}>{children}</View>
      {isDesktopLayout ? (
        docked && <DesktopPlayerBar onPressInfo={expand} fallbackImageUrl={docked.picture ?? undefined} />
      ) : (
        <>
          <View style={styles.playing}>
            <FixedBarEdgeGradient side="above" />
            <NowPlayingBar onPress={expand} />
          </View>
          <MusicBottomNav {...nav} />
        </>
      )}
      <NowPlayingModal visible={isExpanded && isFocused} onClose={() => dispatch(setPlayerExpanded(false))} />
    </View>
  );
}

/**
 * `wide` turns the column into a row, which places the rail beside the page. The `zIndex` keeps
 * the now-playing bar and its edge gradient above the page content.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.navy[950], ...gradientStyle('to bottom', ...gradients.navyToDeepBlue) },
  wide: { flexDirection: 'row' },
  page: { flex: 1, minWidth: 0 },
  playing: { zIndex: 1, paddingHorizontal: 8 },
});
