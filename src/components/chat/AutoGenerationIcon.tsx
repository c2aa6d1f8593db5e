/*
 * Draws an option's icon from the Ionicons set, or from the community set for any other library
 * value.
 */
import { GlyphIcon } from '@/components/kit/Glyph';
import type { AUTO_GEN_OPTIONS } from '@/constants/autoGenModes';

interface Props {
  option: (typeof AUTO_GEN_OPTIONS)[number];
  size: number;
  color: string;
}

export const AutoGenerationIcon = ({ option, ...look }: Props) => (
  <GlyphIcon {...look} glyph={option.iconLib === 'ionicons' ? ['ion', option.icon] : ['community', option.icon]} />
);
