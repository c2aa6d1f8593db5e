/*
 * Supplies the row used by the preference lists, with a picture, a label of up to two lines and an
 * action pill, plus an icon tile that can serve as the picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';

interface RowProps {
  picture: ReactNode;
  label: string;
  action: string;
  icon: Glyph;
  onPress: () => void;
}

/**
 * The spoken text joins action and label, since many rows share the same action: "Unhide" and
 * "#travel" give "Unhide: #travel".
 */
export const PreferenceRow = ({ picture, label, action, icon, onPress }: RowProps) => (
  <View style={styles.row}>
    {picture}
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
    <ActionPill label={action} spoken={`${action}: ${label}`} icon={icon} onPress={onPress} />
  </View>
);

export const PreferenceIconTile = ({ icon }: { icon: Glyph }) => (
  <View style={styles.tile}>
    <GlyphIcon glyph={icon} size={20} color={palette.whiteAlpha[60]} />
  </View>
);

/**
 * The tile's 40 by 54 size gives icons a portrait shape in the picture slot.
 */
const styles = StyleSheet.create({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
  tile: {
    width: 40,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[8],
  },
});
