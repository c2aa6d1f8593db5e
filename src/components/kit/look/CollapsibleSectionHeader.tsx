/*
 * Draws a pressable row with the given content and a chevron that points up when open. It holds no
 * state: the caller changes `isOpen` in answer to `onPress`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';

export interface CollapsibleSectionHeaderProps {
  label: string;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The chevron is hidden from screen readers, because `expanded` already tells them the state.
 */
export const CollapsibleSectionHeader = ({
  label,
  isOpen,
  onPress,
  children,
  style,
}: CollapsibleSectionHeaderProps) => (
  <PressableElement
    label={label}
    accessibilityState={{ expanded: isOpen }}
    onPress={onPress}
    style={[styles.header, style]}
  >
    {children}
    <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={palette.whiteAlpha[60]} />
  </PressableElement>
);

/**
 * `alignSelf` keeps the pressable area from stretching across the parent.
 */
const styles = StyleSheet.create({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'flex-start' },
});
