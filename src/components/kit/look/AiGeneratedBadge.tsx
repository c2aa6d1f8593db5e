/*
 * Draws a small translated label on a translucent dark ground, either in the bottom left corner of
 * its parent or, with `inline`, in the normal flow.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  inline?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * `style` comes last, so callers can override the placement.
 */
export function AiGeneratedBadge({ inline, style }: Props) {
  const { t } = useTranslation();
  return (
    <Text style={[styles.badge, inline ? styles.inline : styles.corner, style]}>{t('gallery.source.generated')}</Text>
  );
}

/**
 * The badge ignores touches, so a press on it reaches what lies beneath.
 */
const styles = StyleSheet.create({
  badge: {
    ...TEXT_SIZES[11],
    alignSelf: 'flex-start',
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    color: palette.whiteAlpha[90],
    backgroundColor: palette.blackAlpha[60],
    pointerEvents: 'none',
  },
  inline: { alignSelf: 'center' },
  corner: { position: 'absolute', left: 10, bottom: 10 },
});
