/*
 * Supplies the building blocks from which the details of a ledger entry are put together: a framed
 * summary box with amounts and badges, titled sections with rows, and a closing note. The
 * components keep no state and draw only what their props give them. Sections place the dividers
 * between their children themselves, so rows need not know their position.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { StyledText } from '@/components/kit/StyledText';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';

/**
 * React Native has no gradient borders, so the gradient lies behind the content and its padding of
 * 1.5 leaves a thin edge visible around the inner view, which has its own background.
 */
export const EntrySummaryBox = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={gradients.blueGlow} style={styles.frame}>
    <View style={styles.summary}>{children}</View>
  </LinearGradient>
);

interface FigureProps {
  unit: string;
  value: string;
  color?: string;
}

/**
 * The digits have equal widths, so amounts of the same length take up the same space.
 */
export const EntryAmount = ({ unit, value, color = palette.white }: FigureProps) => (
  <View style={styles.figure}>
    <StyledText size="note">{unit}</StyledText>
    <Text style={[styles.value, { color }]}>{value}</Text>
  </View>
);

/**
 * The colour applies to the icon and the text alike; without an icon the text stands alone.
 */
export const EntryBadge = ({ text, icon, color = palette.white }: { text: string; icon?: Glyph; color?: string }) => (
  <View style={styles.badge}>
    {icon && <GlyphIcon glyph={icon} size={16} color={color} />}
    <Text style={[styles.badgeText, { color }]}>{text}</Text>
  </View>
);

interface SectionProps {
  icon: Glyph;
  title: string;
  /**
   * Compared with undefined below, so a count of 0 is still shown.
   */
  count?: number;
  children: ReactNode;
}

/**
 * Children.toArray drops null, undefined and false, so a row left out by a condition gets neither
 * a wrapper nor a divider. With three rows of which the first is absent, the second becomes index
 * 0 and has no line above it. A fragment would count as one child, so pass rows directly.
 */
export const EntryDetailSection = ({ icon, title, count, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <GlyphIcon glyph={icon} size={18} color={palette.blue[100]} />
      <StyledText size="label" accessibilityRole="header">
        {title}
      </StyledText>
      {count !== undefined && <Text style={styles.count}>{count}</Text>}
    </View>
    <View style={styles.box}>
      {Children.toArray(children).map((child, i) => (
        <View key={i} style={i > 0 && styles.divided}>
          {child}
        </View>
      ))}
    </View>
  </View>
);

interface RowProps {
  caption: string;
  value?: string;
  /**
   * Takes the place of the value, for content that needs its own layout.
   */
  children?: ReactNode;
}

/**
 * The value is used only if the children are null or undefined. A child of false would hide the
 * value and draw nothing, so do not pass a bare condition as the child.
 */
export const EntryDetailRow = ({ caption, value, children }: RowProps) => (
  <View style={styles.row}>
    <StyledText size="small">{caption}</StyledText>
    {children ?? (
      <StyledText size="label" selectable>
        {value}
      </StyledText>
    )}
  </View>
);

/**
 * The colour marks the border and the icon; the text keeps its normal colour.
 */
export const EntryInfoNote = ({ text, color = palette.blue[100] }: { text: string; color?: string }) => (
  <View style={[styles.info, { borderColor: color }]}>
    <GlyphIcon glyph={['ion', 'information-circle-outline']} size={20} color={color} />
    <StyledText size="note" style={styles.infoText}>
      {text}
    </StyledText>
  </View>
);

/**
 * The count needs the hidden overflow because iOS does not otherwise clip the background of a Text
 * to its rounded corners. The flex of the note text makes it wrap beside the icon instead of
 * running out of the box.
 */
const styles = StyleSheet.create({
  frame: { padding: 1.5, borderRadius: 20 },
  summary: {
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 22,
    borderRadius: 20,
    backgroundColor: palette.navy[750],
  },
  figure: { alignItems: 'center', gap: 2 },
  value: { ...TEXT_SIZES[28], fontFamily: 'Poppins-Bold', fontVariant: ['tabular-nums'] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  badgeText: { ...TEXT_SIZES[13], flexShrink: 1, fontFamily: 'Roboto-Medium' },
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: {
    ...TEXT_SIZES[12],
    minWidth: 24,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 99,
    overflow: 'hidden',
    backgroundColor: palette.whiteAlpha[12],
    color: palette.white,
    textAlign: 'center',
  },
  box: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: palette.whiteAlpha[6] },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.whiteAlpha[12] },
  row: { gap: 4, paddingVertical: 12 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: palette.whiteAlpha[6],
  },
  infoText: { flex: 1 },
});
