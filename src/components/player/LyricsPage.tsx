/*
 * Shows a song's lyrics as a full page over the player, with the title and artist on top and a
 * play button floating over the text. The page, its scroll view and the close button share one
 * `slide` object, so dragging and pressing close work on the same state. `Lyrics` turns the lines
 * into text and is also exported for layouts that show the words without this page.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { LeanTrack } from '@/types/player';
import { PlayButton } from './controls';
import { isLyricsSectionTitle } from './lyrics';
import { SwipeDownScrollView, SwipeDownToClosePage } from './SwipeDownToClosePage';
import { useSlideDownToClose } from './useSlideDownToClose';

interface Props {
  track: LeanTrack;
  /**
   * An empty string stands for a blank line and is drawn as a gap.
   */
  lines: readonly string[];
  onClose: () => void;
}

export function LyricsPage({ track, lines, onClose }: Props) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // The parent's `onClose` is handed over as `onAway`, so the close button asks the slide to leave
  // and doesn't call `onClose` itself.
  const slide = useSlideDownToClose({ closeMs: 200, onAway: onClose });
  useAndroidHardwareBack(true, onClose);
  return (
    <SwipeDownToClosePage slide={slide} style={[styles.page, { paddingTop: top }]}>
      <ModalFocusTrap label={t('music.lyrics')} style={styles.scope}>
        <View style={styles.header}>
          <IconButton icon="chevron-down" label={t('common.close')} onPress={slide.leave} />
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.title}>
              {track.title || t('music.untitled')}
            </Text>
            {track.artistName && (
              <Text numberOfLines={1} style={styles.artist}>
                {track.artistName}
              </Text>
            )}
          </View>
          <View style={styles.balance} />
        </View>
        <SwipeDownScrollView
          slide={slide}
          tabIndex={0}
          contentContainerStyle={[styles.lines, { paddingBottom: 120 + bottom }]}
        >
          <Lyrics lines={lines} />
        </SwipeDownScrollView>
        <PlayButton size={26} color={palette.navy[950]} style={[styles.play, { bottom: 24 + bottom }]} />
      </ModalFocusTrap>
    </SwipeDownToClosePage>
  );
}

/**
 * Returns a bare array, so the caller's container sets width and padding. Blank lines are sorted
 * out before the title test. A section title loses its first and last character, so "[Chorus]"
 * would become "Chorus". Keys are indexes because a refrain can repeat the same text.
 */
export const Lyrics = ({ lines }: Pick<Props, 'lines'>) =>
  lines.map((line, i) =>
    !line ? (
      <View key={i} style={styles.gap} />
    ) : isLyricsSectionTitle(line) ? (
      <Text key={i} style={styles.tag}>
        {line.slice(1, -1)}
      </Text>
    ) : (
      <Text key={i} style={styles.line}>
        {line}
      </Text>
    ),
  );

/**
 * The play button is 60 high and starts 24 above the safe area, so it ends at 84. The scroll
 * view's bottom padding of 120 therefore leaves 36 pixels between the last line and the button.
 * `balance` takes up room opposite the close button to keep the names near the middle.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: palette.navy[825] },
  scope: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', padding: 8 },
  names: { flex: 1, minWidth: 0, alignItems: 'center' },
  title: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Bold' },
  artist: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  balance: { width: 44 },
  lines: { width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: 24, paddingTop: 12 },
  gap: { height: 22 },
  tag: {
    ...TEXT_SIZES[12],
    marginTop: 18,
    marginBottom: 6,
    color: palette.whiteAlpha[60],
    fontFamily: 'Poppins-Medium',
    letterSpacing: 1.5,
    textTransform: 'uppercase',
  },
  line: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
  play: {
    position: 'absolute',
    alignSelf: 'center',
    width: 60,
    height: 60,
    borderRadius: 99,
    backgroundColor: palette.white,
  },
});
