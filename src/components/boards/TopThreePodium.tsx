/*
 * Arranges up to three ranked entries as a podium with the winner in the middle. It decides
 * positions and card width, and the caller's render function draws each card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props<Entry> {
  /** At most three entries, best first. */
  entries: readonly Entry[];
  width: number;
  /** Leaves an empty position for each missing entry. */
  hasGaps?: boolean;
  /**
   * `place` is the rank counted from 1, not the position from the left.
   */
  children: (entry: Entry, cardWidth: number, place: number) => ReactNode;
}

export function TopThreePodium<Entry>({ entries, width, hasGaps = false, children }: Props<Entry>) {
  // The 48 covers the row's padding of 24 and margins of 8 for each of three cards, so a width of
  // 360 gives cards of 104.
  const cardWidth = (width - 48) / 3;
  return (
    <View style={styles.podium}>
      {[1, 0, 2].map(at => {
        const entry = entries[at];
        if (!entry) return hasGaps && <View key={at} style={{ width: cardWidth, marginHorizontal: 4 }} />;
        return <View key={at}>{children(entry, cardWidth, at + 1)}</View>;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  podium: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginBottom: 24,
    paddingHorizontal: 12,
  },
});
