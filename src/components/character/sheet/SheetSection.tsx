/*
 * Stacks a group of sheet fields under an optional heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * The heading is left out only when title is undefined; an empty string still renders a header
 * element. The header role lets screen readers announce it as a heading.
 */
export const SheetSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {title !== undefined && (
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { ...TEXT_SIZES[16], color: palette.blue[100], fontFamily: 'Poppins-Medium' },
});
