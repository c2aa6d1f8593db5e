/*
 * Draws an icon from one of three icon sets, chosen by the first part of a glyph and hidden from
 * screen readers, and also offers a plain coloured dot.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import type { Glyph } from '@/types/glyph';

/**
 * The keys are the set names used in a Glyph.
 */
const SETS = { ion: Ionicons, material: MaterialIcons, community: MaterialCommunityIcons };

export function GlyphIcon({ glyph: [set, name], size, color }: { glyph: Glyph; size: number; color: string }) {
  // The casts only satisfy the compiler; the set and name are used as given.
  const Icon = SETS[set] as typeof Ionicons;
  return <Icon aria-hidden name={name as 'heart'} size={size} color={color} />;
}

export const ColouredDot = ({ color, size = 12 }: { color: string; size?: number }) => (
  <View style={[styles.dot, { width: size, height: size, backgroundColor: color }]} />
);

const styles = StyleSheet.create({ dot: { borderRadius: 99 } });
