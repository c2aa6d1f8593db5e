/*
 * Lays out a titled section: a header row with icon, title, subtitle and an optional action, and
 * the given children below it. It holds no state.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

interface Props {
  icon: keyof typeof Ionicons.glyphMap;
  title: string;
  subtitle: string;
  /**
   * Placed at the end of the header row; without it the words take up the free width.
   */
  action?: ReactNode;
  children: ReactNode;
}

export const StatsSection = ({ icon, title, subtitle, action, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Ionicons aria-hidden name={icon} size={22} color={palette.pink[250]} />
      <View style={styles.words}>
        <StyledText size="title" accessibilityRole="header">
          {title}
        </StyledText>
        <StyledText size="note">{subtitle}</StyledText>
      </View>
      {action}
    </View>
    {children}
  </View>
);

/**
 * `flex: 1` on the words makes them fill the row and wrap inside it, which pushes the action to
 * the far edge. The minimum height applies with or without an action.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, alignItems: 'flex-start' },
});
