/*
 * Centres an icon, a title and, if given, a text and further content for a list with nothing to
 * show. The status role lets screen readers announce it, while the icon is hidden from them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  /**
   * Left out when undefined; an empty string would still take up a line.
   */
  text?: string;
  children?: ReactNode;
}

export const EmptySearchMessage = ({ icon, title, text, children }: Props) => (
  <View role="status" style={styles.hint}>
    <Ionicons aria-hidden name={icon} size={44} color={palette.whiteAlpha[30]} />
    <Text style={styles.title}>{title}</Text>
    {text !== undefined && <Text style={styles.text}>{text}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  hint: { alignItems: 'center', gap: 10 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium', textAlign: 'center' },
  text: { ...TEXT_SIZES[14], color: palette.blueGray[200], textAlign: 'center' },
});
