/*
 * Draws one statement of a disclaimer as an icon beside its text, in the icon colour the caller
 * picks; the text takes the width that is left, so long ones wrap.
 */
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { StyledText } from '@/components/kit/StyledText';
import type { Glyph } from '@/types/glyph';

interface Props {
  icon: Glyph;
  color: string;
  text: string;
}

export const DisclaimerStatement = ({ icon, color, text }: Props) => (
  <View style={styles.row}>
    <GlyphIcon glyph={icon} size={22} color={color} />
    <StyledText style={styles.text}>{text}</StyledText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
