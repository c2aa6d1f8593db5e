/*
 * Builds settings lists from pressable rows and a framed group around them. A row is a button by
 * default and becomes a switch when `onValueChange` is given. Rows keep no state: a switch reports
 * the opposite of its `value`, and its drawing moves once the parent passes the new one back. The
 * group adds the heading, the frame and the lines between rows.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Children, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import type { Glyph } from '@/types/glyph';
import { GlyphIcon } from '../Glyph';
import { PressableElement } from '../PressableElement';
import { Spinner } from '../Spinner';
import { SwitchIcon } from './Switch';

interface Props {
  label: string;
  icon?: Glyph;
  image?: ReactNode;
  /**
   * A boolean sets the switch, and a string is shown before the trailing icon. A switch without a
   * value counts as off.
   */
  value?: string | boolean;
  /**
   * Not used when `onValueChange` is given, because the press then flips the switch.
   */
  onPress?: () => void;
  /** Turns the row into a switch. */
  onValueChange?: (value: boolean) => void;
  /**
   * Appears on button rows only; a switch or a spinner takes its place.
   */
  accessory?: ReactNode;
  isLoading?: boolean;
  disabled?: boolean;
  destructive?: boolean;
  trailing?: 'chevron-forward' | 'open-outline' | 'link' | 'unlink';
}

export function SettingRow({
  label,
  icon,
  image,
  value,
  onPress,
  onValueChange,
  accessory,
  isLoading = false,
  disabled = false,
  destructive = false,
  trailing = 'chevron-forward',
}: Props) {
  const isOn = value === true;
  // Applies to the icon, the label and, on destructive rows, the trailing icon. An `image` keeps
  // its own colours.
  const color = destructive ? palette.red[275] : palette.white;
  const text = typeof value === 'string' ? value : undefined;
  // Loading blocks presses and puts a spinner at the end of the row, but only `disabled` dims it.
  return (
    <PressableElement
      // If the row shows a value, screen readers read its texts instead of a label.
      label={text ? undefined : label}
      accessibilityRole={onValueChange ? 'switch' : 'button'}
      accessibilityState={{ disabled, busy: isLoading, ...(onValueChange && { checked: isOn }) }}
      disabled={disabled || isLoading}
      onPress={onValueChange ? () => onValueChange(!isOn) : onPress}
      style={[styles.row, disabled && styles.off]}
    >
      {image ?? (icon && <GlyphIcon glyph={icon} size={22} color={color} />)}
      <Text style={[styles.label, { color }]}>{label}</Text>
      {isLoading ? (
        <Spinner color={palette.blue[100]} />
      ) : onValueChange ? (
        <SwitchIcon value={isOn} />
      ) : (
        <View style={styles.end}>
          {accessory}
          {text !== undefined && (
            <Text numberOfLines={1} style={styles.value}>
              {text}
            </Text>
          )}
          <Ionicons aria-hidden name={trailing} size={18} color={destructive ? color : palette.whiteAlpha[60]} />
        </View>
      )}
    </PressableElement>
  );
}

/**
 * `Children.toArray` drops null, undefined and booleans, so a row left out by a condition leaves
 * no stray line: from a row, `false` and a row, two remain with one line between them. A Fragment
 * counts as a single child, so rows wrapped in one get no lines between them.
 */
export function SettingGroup({
  title,
  children,
  style,
}: {
  title?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.group, style]}>
      {title !== undefined && (
        <Text accessibilityRole="header" style={styles.heading}>
          {title}
        </Text>
      )}
      <View style={styles.rows}>
        {Children.toArray(children).map((row, i) => (
          <Fragment key={i}>
            {i > 0 && <View style={styles.line} />}
            {row}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The row's radius is the group's 16 less its border of 1, so the corners run parallel. The group
 * clips its content, and the negative outline offset keeps the outline inside the row where it
 * isn't cut off.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16 - 1,
    ...webStyle({ outlineOffset: -3 }),
  },
  off: { opacity: 0.5 },
  label: { ...TEXT_SIZES[16], flexGrow: 1, flexShrink: 1 },
  end: { maxWidth: '65%', flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.whiteAlpha[70] },
  group: { gap: 8 },
  heading: { ...TEXT_SIZES[14], marginLeft: 16, color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  rows: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[4],
  },
  line: { height: 1, marginLeft: 16, backgroundColor: palette.whiteAlpha[8] },
});
