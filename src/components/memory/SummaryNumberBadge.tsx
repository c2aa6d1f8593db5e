/*
 * Draws the round badge at the head of a summary row, with the given content or a library icon
 * inside.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * Just undefined brings up the icon; a child of 0 or null still takes the text branch. isArc
 * changes colours alone, so an arc badge can carry a number too.
 */
export const SummaryNumberBadge = ({ isArc = false, children }: { isArc?: boolean; children?: ReactNode }) => (
  <View style={[styles.badge, isArc && styles.arc]}>
    {children === undefined ? (
      <Ionicons aria-hidden name="library" size={16} color={palette.goldenrod} />
    ) : (
      <Text style={[styles.number, isArc && styles.arcNumber]}>{children}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: 'rgba(206,176,246,0.2)',
  },
  arc: { backgroundColor: 'rgba(255,191,105,0.2)' },
  number: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Bold' },
  arcNumber: { color: palette.goldenrod },
});
