/*
 * Describes an icon as a pair of set and glyph name.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type MaterialIcons from '@expo/vector-icons/MaterialIcons';

interface Sets {
  ion: typeof Ionicons;
  material: typeof MaterialIcons;
  community: typeof MaterialCommunityIcons;
}

/**
 * Indexing by `keyof Sets` gives a union of pairs, so `ion` accepts only glyph names from
 * Ionicons.
 */
export type Glyph = { [Name in keyof Sets]: readonly [Name, keyof Sets[Name]['glyphMap']] }[keyof Sets];
