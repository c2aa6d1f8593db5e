/*
 * Draws the outline icon of a die.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

const SHAPES = ['d4', 'd6', 'd8', 'd10', 'd12', 'd20'] as const;
type Shape = (typeof SHAPES)[number];

interface Props {
  die?: string;
  size: number;
  color: string;
}

export function DieIcon({ die, size, color }: Props) {
  // A missing or unlisted die, such as "d100", falls back to the d20 icon.
  const shape = SHAPES.includes(die as Shape) ? (die as Shape) : 'd20';
  return <MaterialCommunityIcons name={`dice-${shape}-outline`} size={size} color={color} />;
}
