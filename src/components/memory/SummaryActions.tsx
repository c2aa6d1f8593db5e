/*
 * Draws a row of equally wide icon buttons and locks the whole row while an action is at work. The
 * bar keeps no state: the parent passes busy, which is null or the key of the running action, and
 * the button with that key shows a spinner in place of its icon.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export interface SummaryAction {
  /**
   * Doubles as the React key and as the value compared with busy, so it must be unique within one
   * bar.
   */
  key: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

export const SummaryActions = ({ actions, busy }: { actions: readonly SummaryAction[]; busy: string | null }) => (
  <View style={styles.bar}>
    {actions.map(({ key, icon, label, color = palette.blue[100], disabled, onPress }) => {
      // A busy value that matches none of the keys still locks the bar: every button dims and none
      // spins. The matching button is disabled too, but keeps full opacity.
      const isOff = disabled || busy !== null;
      return (
        <PressableElement
          key={key}
          disabled={isOff}
          accessibilityState={{ busy: busy === key }}
          onPress={onPress}
          style={[styles.action, isOff && busy !== key && styles.off]}
        >
          {busy === key ? (
            <Spinner color={color} style={styles.spinner} />
          ) : (
            <Ionicons aria-hidden name={icon} size={22} color={color} />
          )}
          <Text numberOfLines={1} style={[styles.label, { color }]}>
            {label}
          </Text>
        </PressableElement>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.whiteAlpha[20],
  },
  action: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', gap: 4, borderRadius: 12 },
  off: { opacity: 0.35 },
  spinner: { height: 22 },
  label: { ...TEXT_SIZES[12], fontFamily: 'Roboto-Medium' },
});
