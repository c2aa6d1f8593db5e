/*
 * Lays out one two-factor method as a card: icon, title and hint beside a status badge, with the
 * method's own controls below. It holds no state, so the caller decides the texts, whether the
 * badge looks active and which controls appear.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /**
   * Taken from the Ionicons component itself, so a glyph name that the set lacks fails type
   * checking.
   */
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  /**
   * Free text, which lets a caller show a word or a number.
   */
  badge: string;
  /**
   * Changes the badge's colours alone; the badge text has to be chosen to match it.
   */
  isOn: boolean;
  hint: string;
  children: ReactNode;
}

export const TwoFactorMethodCard = ({ icon, title, badge, isOn, hint, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Ionicons aria-hidden name={icon} size={24} color={palette.blue[100]} />
      <View style={styles.words}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.hint}>{hint}</Text>
      </View>
      <Text style={[styles.badge, isOn && styles.on]}>{badge}</Text>
    </View>
    {children}
  </View>
);

/**
 * `on` is applied after `badge` and overrides its two colours. `words` takes the free width, which
 * keeps the badge at the right edge beside long hints.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
  hint: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  badge: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    minWidth: 32,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[10],
    color: palette.blueGray[200],
    fontWeight: 'bold',
    textAlign: 'center',
  },
  on: { backgroundColor: palette.green[475], color: palette.black },
});
