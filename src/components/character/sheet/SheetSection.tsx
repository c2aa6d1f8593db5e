import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';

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
  title: { color: palette.blue[100], fontFamily: 'Poppins-Medium', fontSize: 16, lineHeight: 22 },
});
