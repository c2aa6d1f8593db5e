/*
 * Shows a centred message inside a dialog, made of a large icon, a heading and a text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /**
   * Derived from the icon component's own props, so the compiler rejects a glyph name that
   * Ionicons doesn't accept.
   */
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  text: string;
}

/**
 * The icon is hidden from screen readers, which are given the title as a heading instead.
 */
export const DialogNotice = ({ icon, title, text }: Props) => (
  <View style={styles.notice}>
    <Ionicons aria-hidden name={icon} size={40} color={palette.blue[100]} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
});
