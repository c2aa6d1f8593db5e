/*
 * Draws a small chip with an optional icon and text and a cross at its end; the whole chip is one
 * button, not just the cross.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { darkenForWhiteText } from './look/readableColours';
import { PressableElement } from './PressableElement';

interface Props {
  /**
   * A chip without text needs a `label`, because the default label inserts this text.
   */
  text?: string;
  icon?: ReactNode;
  /**
   * Used as given for the border, but darkened for the background, because the text and the cross
   * are white.
   */
  color?: string;
  /** What a press does, for screen readers; by default it removes the filter `text`. */
  label?: string;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The chip is at least 32 pixels high; with 6 more above and below, the touch area reaches 44
 * without making the row higher.
 */
export function FilterChip({ text, icon, color, label, disabled, onPress, style }: Props) {
  const { t } = useTranslation();
  return (
    <PressableElement
      label={label ?? t('common.removeFilter', { name: text })}
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 6 }}
      style={[
        styles.chip,
        color !== undefined && { borderColor: color, backgroundColor: darkenForWhiteText(color) },
        style,
      ]}
    >
      {icon}
      {text !== undefined && (
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      )}
      <Ionicons name="close" size={14} color={palette.white} />
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 11,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.blueAlpha[30],
    backgroundColor: palette.blueAlpha[15],
  },
  text: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
});
