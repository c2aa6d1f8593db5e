/*
 * Draws a form row that shows a label on the left and the current choice on the right, and opens
 * something when pressed. It keeps no state and does no choosing itself; the parent passes the
 * texts and handles `onPress`. Value, subtext and cost are stacked below one another, and those
 * left out take no space.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { CreditCoins } from '../credit/CreditCoins';
import { PressableElement } from '../PressableElement';
import { FieldLabel } from './FieldLabel';

interface Props {
  label: string;
  description?: string;
  /**
   * An empty string counts as no value. The `Boolean(...)` checks below also keep a bare string
   * from landing directly in a View, where React Native allows no text.
   */
  value?: string;
  subtext?: string;
  cost?: string;
  /**
   * Drawn only together with a non-empty `cost`.
   */
  costIcons?: readonly ('free' | 'paid')[];
  required?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  showCaret?: boolean;
  caret?: 'caret-forward' | 'caret-down' | 'open-outline';
  icon?: ReactNode;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The default spoken label covers simple rows: "Colour" with the value "Red" gives "Colour, Red".
 * With a subtext, cost or description it stays undefined, since that label would leave those out.
 */
export function SelectorField({
  label,
  description,
  value,
  subtext,
  cost,
  costIcons = [],
  required,
  disabled,
  onPress,
  showCaret = true,
  caret = 'caret-forward',
  icon,
  accessibilityLabel = subtext || cost || description ? undefined : value ? `${label}, ${value}` : label,
  style,
  ...rest
}: Props) {
  return (
    <PressableElement
      {...rest}
      label={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.words}>
        {icon}
        <FieldLabel title={label} required={required} tooltip={description} />
      </View>
      <View style={styles.choice}>
        {Boolean(value) && (
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        )}
        {Boolean(subtext) && <Text style={styles.quiet}>{subtext}</Text>}
        {Boolean(cost) && (
          <View style={styles.cost}>
            <CreditCoins coins={costIcons} />
            <Text style={[styles.quiet, styles.shrinks]}>{cost}</Text>
          </View>
        )}
      </View>
      {showCaret && <Ionicons aria-hidden name={caret} size={16} color={palette.whiteAlpha[60]} />}
    </PressableElement>
  );
}

/**
 * `words` takes the free space, while `choice` may fill at most half of the row, so a long value
 * is cut to one line instead of squeezing out the label.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { maxWidth: '50%', flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  value: { ...TEXT_SIZES[16], color: palette.blue[50] },
  quiet: { ...TEXT_STYLES.small, textAlign: 'right' },
  cost: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 3 },
  shrinks: { flexShrink: 1 },
});
