/*
 * Shows the position in a song and lets the user seek by dragging. It converts between the seconds
 * of the player and the fractions from 0 to 1 of the seek bar.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SeekBar } from '@/components/kit/SeekBar';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatPlaybackTime } from '@/helpers/text/format';

interface Props {
  /** In seconds. */
  status: { currentTime: number; duration: number };
  /** Used until the player knows the duration. */
  fallbackDuration: number;
  onSeek: (seconds: number) => void;
}

export function MusicGenProgressBar({ status: { currentTime, duration: known }, fallbackDuration, onSeek }: Props) {
  const { t } = useTranslation();
  // Unless this is null, the time text follows the drag instead of the player. A drag to 0 is
  // valid, so it's read with ?? and not ||.
  const [dragged, setDragged] = useState<number | null>(null);
  const duration = known > 0 ? known : fallbackDuration;
  // With 30 seconds played, no known duration and a fallback of 120, this is 30 / 120 = 0.25. The
  // cap is needed when the fallback is shorter than the time played. If both durations are 0,
  // progress stays 0 and seeking is ignored.
  const progress = duration ? Math.min(1, currentTime / duration) : 0;
  return (
    <View style={styles.row}>
      <SeekBar
        label={t('music.music')}
        colour={palette.pink[250]}
        progress={progress}
        onDrag={setDragged}
        onSeek={fraction => duration && onSeek(fraction * duration)}
        style={styles.bar}
      />
      <Text style={styles.time}>
        {formatPlaybackTime((dragged ?? progress) * duration)} / {formatPlaybackTime(duration)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flex: 1 },
  time: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60], fontVariant: ['tabular-nums'] },
});
