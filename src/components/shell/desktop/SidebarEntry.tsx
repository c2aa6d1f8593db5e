/*
 * Draws one row of the sidebar: an icon, a label unless the sidebar is collapsed, and a badge for
 * unread items. The caller supplies the icon as children and decides what is active; the row keeps
 * no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { NotificationBadge } from '@/components/notification/NotificationBadge';
import { palette } from '@/constants/palette';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { NavigationButton } from '../NavigationButton';

interface Props {
  label: string;
  /**
   * Defaults to `label`, and still names the button when the collapsed row shows no text.
   */
  accessibilityLabel?: string;
  active: boolean;
  /** The active entry's label has the edition's gradient; otherwise it is white. */
  painted?: boolean;
  collapsed: boolean;
  /**
   * Left out for a row that leads to no page.
   */
  href?: string;
  onPress: () => void;
  unread?: number;
  children: ReactNode;
}

export function SidebarEntry({
  label,
  accessibilityLabel = label,
  active,
  painted,
  collapsed,
  href,
  onPress,
  unread,
  children,
}: Props) {
  // Computed from the visible label, not the accessibility label, and used by both kinds of text,
  // so the size doesn't change when the row becomes active.
  const fontSize = fontSizeToFitLine(label, 17, 15);
  return (
    <View>
      <NavigationButton
        label={accessibilityLabel}
        active={active}
        href={href}
        onPress={onPress}
        style={[styles.entry, collapsed && styles.collapsed]}
      >
        <View style={styles.icon}>{children}</View>
        {!collapsed &&
          (active && painted ? (
            <LinearGradientText text={label} fontSize={fontSize} fontFamily="Poppins-Medium" fontWeight="500" />
          ) : (
            <Text numberOfLines={1} style={[styles.label, { fontSize }, active && styles.activeLabel]}>
              {label}
            </Text>
          ))}
      </NavigationButton>
      <NotificationBadge count={unread} style={styles.badge} />
    </View>
  );
}

/**
 * The icon takes the pixels from 12 to 36 of an expanded row, so a badge starting at 26 overlaps
 * its right part. `collapsed` comes after `entry` in the style list and must stay there to remove
 * the padding.
 */
const styles = StyleSheet.create({
  entry: { height: 46, gap: 14, paddingHorizontal: 12 },
  collapsed: { justifyContent: 'center', paddingHorizontal: 0 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  badge: { top: 6, left: 26, right: 'auto' },
  label: { flexShrink: 1, color: palette.whiteAlpha[60], fontFamily: 'Poppins-Medium' },
  activeLabel: { color: palette.white },
});
