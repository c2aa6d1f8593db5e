/*
 * Shows one figure with its caption and, if given, today's increase. A placeholder stands in for
 * the figure until its value arrives, and the window's width picks the size of both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SMALL_SCREEN_BREAKPOINT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /** Undefined while loading. */
  value: string | undefined;
  /** Today's increase of `value`. */
  today?: string;
  /**
   * Shown from the start, so the user can tell what is still loading.
   */
  caption: string;
}

export function CreatorStatTile({ value, today, caption }: Props) {
  // The placeholder's height follows the same switch as the text, 34 or 40, so the tile hardly
  // moves when the value replaces it.
  const isSmall = useLayoutContext().windowWidth < SMALL_SCREEN_BREAKPOINT;
  return (
    <View style={styles.figure}>
      {value === undefined ? (
        <Skeleton width="80%" height={isSmall ? 34 : 40} borderRadius={8} />
      ) : (
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, isSmall ? styles.small : styles.large]}>
          {value}
        </Text>
      )}
      {today !== undefined && <Text style={styles.today}>{today}</Text>}
      <StyledText size="note" style={styles.caption}>
        {caption}
      </StyledText>
    </View>
  );
}

/**
 * `maxWidth` holds a long value within its tile. Together with the single line and
 * `adjustsFontSizeToFit` this makes the text shrink instead of spreading over the neighbouring
 * tile.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, alignItems: 'center', gap: 8 },
  value: { maxWidth: '100%', color: palette.white, fontFamily: 'Poppins-Bold' },
  small: TEXT_SIZES[24],
  large: TEXT_SIZES[28],
  today: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 8,
    color: palette.blue[100],
    backgroundColor: palette.blueAlpha[15],
    fontFamily: 'Roboto-Medium',
  },
  caption: { textAlign: 'center' },
});
