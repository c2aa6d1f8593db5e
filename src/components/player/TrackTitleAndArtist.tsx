/*
 * Renders the title of a track, its album if it has one, and a line of facts, each cut to a single
 * line. The block takes no touches itself, so they go to whatever lies beneath.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { LeanTrack } from '@/types/player';

interface Props {
  track: LeanTrack;
  /** Marks AI-generated songs. */
  showsOrigin?: boolean;
}

export function TrackTitleAndArtist({ track, showsOrigin }: Props) {
  const { t } = useTranslation();
  const { title, albumTitle, artistName, playCount, aiGenerated } = track;
  // Falsy entries are filtered out before joining, so a missing artist leaves no stray dot. The
  // play count is a non-empty string even at 0 and therefore always shows.
  const facts = [
    artistName,
    `▶ ${formatNumber(playCount ?? 0)}`,
    showsOrigin && aiGenerated && t('gallery.source.generated'),
  ];
  return (
    <View pointerEvents="none" style={styles.words}>
      <Text numberOfLines={1} style={styles.title}>
        {title || t('music.untitled')}
      </Text>
      {albumTitle && (
        <Text numberOfLines={1} style={styles.line}>
          {albumTitle}
        </Text>
      )}
      <Text numberOfLines={1} style={styles.line}>
        {facts.filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

/**
 * In a row, minWidth 0 lets the block become narrower than its text, so long titles are shortened.
 */
const styles = StyleSheet.create({
  words: { flex: 1, minWidth: 0, gap: 1 },
  title: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Poppins-Medium' },
  line: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
});
