/*
 * Provides two display pieces: a heading with a glyph, a title and optional trailing content, and
 * a coloured pill that shows a function mode. Neither holds state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';

/**
 * The title takes all the spare width, which pushes any children to the right-hand end of the row.
 */
export const TabHeader = ({ glyph, title, children }: { glyph: Glyph; title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <GlyphIcon glyph={glyph} size={20} color={palette.blue[100]} />
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * The mode decides only the colours; the text is shown as the caller passes it. A missing or
 * unlisted mode, such as `default-off`, gets the neutral white tones.
 */
export const FunctionModeLabel = ({ mode, label }: { mode?: string | null; label: string }) => {
  const [color, ground] = MODE_LOOKS[mode ?? ''] ?? [palette.whiteAlpha[80], palette.whiteAlpha[6]];
  return <Text style={[styles.pill, { color, backgroundColor: ground }]}>{label}</Text>;
};

/**
 * Each pair holds the text colour first and the background second, the order in which
 * `FunctionModeLabel` unpacks them.
 */
const MODE_LOOKS: Record<string, [string, string]> = table({
  required: [palette.pink[250], palette.pinkAlpha[15]],
  'default-on': ['#4ade80', 'rgba(74,222,128,0.1)'],
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[15], flex: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  pill: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 9,
    paddingVertical: 3,
    borderRadius: 8,
    fontFamily: 'Roboto-Medium',
  },
});
