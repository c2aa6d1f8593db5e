import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import type { Glyph } from '@/types/glyph';

interface RowProps {
  picture: ReactNode;
  label: string;
  action: string;
  icon: Glyph;
  onPress: () => void;
}

/** Something that is kept away, with the way back for it. */
export const PreferenceRow = ({ picture, label, action, icon, onPress }: RowProps) => (
  <View style={styles.row}>
    {picture}
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
    <ActionPill label={action} spoken={`${action}: ${label}`} icon={icon} onPress={onPress} />
  </View>
);

interface PillProps {
  label: string;
  /** Where the label alone would not tell one pill from the next. */
  spoken?: string;
  icon: Glyph;
  disabled?: boolean;
  onPress: () => void;
}

export const ActionPill = ({ label, spoken, icon, disabled = false, onPress }: PillProps) => (
  <Press label={spoken} disabled={disabled} onPress={onPress} style={[styles.pill, disabled && styles.off]}>
    <GlyphIcon glyph={icon} size={16} color={palette.white} />
    <Text style={styles.action}>{label}</Text>
  </Press>
);

/** The ground of a picture that is missing. */
export const PlainTile = ({ icon }: { icon: Glyph }) => (
  <View style={styles.tile}>
    <GlyphIcon glyph={icon} size={20} color={palette.whiteAlpha[60]} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { flex: 1, color: palette.white, fontSize: 15.5, lineHeight: 21 },
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.blue[100],
  },
  off: { opacity: 0.5 },
  action: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 14 },
  tile: {
    width: 40,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[8],
  },
});
