import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

const SETS = { ion: Ionicons, material: MaterialIcons, community: MaterialCommunityIcons };

type Sets = typeof SETS;
/** An icon of any of the sets, as a value that a table can hold. */
export type Glyph = { [Name in keyof Sets]: readonly [Name, keyof Sets[Name]['glyphMap']] }[keyof Sets];

export function GlyphIcon({ glyph: [set, name], size, color }: { glyph: Glyph; size: number; color: string }) {
  const Icon = SETS[set] as typeof Ionicons;
  return <Icon name={name as 'heart'} size={size} color={color} />;
}

/** A colour on its own, where other rows have an icon. */
export const Dot = ({ color, size = 12 }: { color: string; size?: number }) => (
  <View style={[styles.dot, { width: size, height: size, backgroundColor: color }]} />
);

const styles = StyleSheet.create({ dot: { borderRadius: 99 } });
