/*
 * Draws a bar for each stat that `createStatBars` returns, with the latest change marked on it.
 * `Bar` turns the old and the new value into percentages through `share` and lays two strips side
 * by side, one for the common part and one for the difference.
 */
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createStatBars, getStatChangeColor, type StatBar } from '@/services/message/results/statChanges';
import type { StatSchema } from '@/types/functions';
import type { StatChange } from '@/types/message';

/**
 * The name serves as the key, so it must not occur twice in one list of bars.
 */
export const StatBars = ({ changes, schema }: { changes: readonly StatChange[]; schema: StatSchema | null }) =>
  createStatBars(changes, schema).map(bar => <Bar key={bar.name} bar={bar} />);

function Bar({ bar: { name, current, prev, max, color, unit } }: { bar: StatBar }) {
  const [now, before] = [share(current, max), share(prev, max)];
  // The first strip ends at the smaller share, and the second covers the rest up to the larger
  // one. Going from 50 to 30 of 80 gives 62.5 and 37.5: the first strip is 37.5% wide, the second
  // starts there, is 25% wide and takes the colour for a loss.
  const from = Math.min(now, before);
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name.toUpperCase()}</Text>
      <View style={styles.track}>
        <View
          {...highContrastFillProps}
          style={[styles.fill, { left: 0, width: `${from}%`, backgroundColor: color }]}
        />
        {now !== before && (
          <View
            {...highContrastFillProps}
            style={[
              styles.fill,
              {
                left: `${from}%`,
                width: `${Math.max(now, before) - from}%`,
                backgroundColor: getStatChangeColor(color, now < before),
              },
            ]}
          />
        )}
      </View>
      <Text style={styles.amount}>
        {current}/{max}
        {unit}
      </Text>
    </View>
  );
}

/**
 * Limited to 0 to 100, so 90 of 80 fills the track and -5 leaves it empty, while the text beside
 * it keeps the real numbers. Two values above `max` both give 100, and then no second strip is
 * drawn.
 */
const share = (value: number, max: number) => Math.min(100, Math.max(0, (value / max) * 100));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 2 },
  name: { ...TEXT_SIZES[10], minWidth: 30, color: palette.whiteAlpha[60], fontWeight: 'bold', letterSpacing: 0.5 },
  track: { flex: 1, height: 5, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.blackAlpha[50] },
  fill: { position: 'absolute', top: 0, bottom: 0 },
  amount: { ...TEXT_SIZES[11], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
});
