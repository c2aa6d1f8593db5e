/*
 * Draws a pressable header with an optional icon and, when open, the content below it. It holds no
 * state of its own: the parent passes the open flag and changes it when the header is pressed,
 * which lets a parent keep just one section of a group open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';

/**
 * Pressing the header only calls onToggle, so nothing moves until the parent passes a new value
 * for open.
 */
interface Props {
  title: string;
  icon?: Glyph;
  open: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/**
 * Closed content is unmounted, not hidden, so any state inside the children is lost on closing.
 * State that must survive belongs in the parent. The hint and the expanded state both follow the
 * open flag, so a screen reader hears what a press will do.
 */
export function CollapsibleHelpSection({ title, icon, open, onToggle, children }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <PressableElement
        label={title}
        accessibilityHint={t(open ? 'common.collapseSection' : 'common.expandSection')}
        accessibilityState={{ expanded: open }}
        onPress={onToggle}
        style={styles.head}
      >
        {icon && (
          <View style={styles.badge}>
            <GlyphIcon glyph={icon} size={20} color={palette.white} />
          </View>
        )}
        <Text style={styles.title}>{title}</Text>
        <Ionicons aria-hidden name={open ? 'chevron-up' : 'chevron-down'} size={18} color={palette.whiteAlpha[70]} />
      </PressableElement>
      {open && <View style={styles.body}>{children}</View>}
    </View>
  );
}

/**
 * The badge's 36 plus 16 of vertical padding makes 52, which is under the minimum of 56, so adding
 * an icon does not make a header taller.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  title: { ...TEXT_SIZES[16], flex: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  body: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
