import type { Build } from '../bodies/pose';
import type { Cut, Dress, Fabric, Footwear, Pattern, Pieces, Wear } from '../clothes/wear';
import type { BeastName } from '../creatures/beasts';
import type { Mien } from './miens';
import type { Stir } from './moving';
import type { Look } from './visage/look';

/** A face: the numbers choose among the drawn parts of the portrait kit. */
export interface Face {
  /** Slim, unless it says otherwise. */
  build?: Build;
  hair: number;
  hairColour: string;
  skin: string;
  eyes: number;
  brows?: number;
  /** What the face does just now, whatever is felt: how far a mouth is open that speaks, and eyes that blink. */
  miming?: Partial<Mien>;
  /** How they are at a moment of a film, which whoever films them says there. */
  stir?: Stir;
  /** "happy01" to "happy18", "sad01" to "sad09"; a lively face knows the names of feelings, too. */
  mouth?: string;
  /** Only described: their look comes from the numbers, and they stand in their own way. */
  isLively?: boolean;
  /** Which of several they are: no two of a picture stand alike. */
  among?: number;
  iris?: string;
  /** Of the far eye, where it is another. */
  otherIris?: string;
  lashes?: boolean;
  /** Has the body of a woman, or not, whatever the lashes are like. */
  isShe?: boolean;
  /** What of the body is theirs alone, as long as they are built like that. */
  figure?: { build: Build; body: Partial<Physique>; dress?: Dress; cut?: Partial<Cut>; pieces?: Pieces };
  isBarefoot?: boolean;
  teeth?: 'gap' | 'gold' | 'fangs' | 'tusks' | 'braces';
  head?: number;
  nose?: number;
  beard?: 1 | 2;
  glasses?: 1 | 2 | 3 | 4 | 5;
  freckles?: boolean;
  earrings?: 1 | 2 | 3;
  /** A head of steel with two lamps instead of a face. */
  machine?: boolean;
  /** An animal in clothes; `skin` is its coat. */
  beast?: BeastName;
  /** A sheet with eyes. */
  isGhost?: boolean;
  /** The ghost of somebody: one sees who that was. */
  isSpectral?: boolean;
  /** The colour of a fish's tail, instead of legs. */
  fin?: string;
  /** Smoke in this colour, instead of legs, which rises from a lamp. */
  wisp?: string;
  lipstick?: string;
  /** A red nose, and white around eyes and mouth. */
  isClown?: boolean;
  hasNoBrows?: boolean;
  /** White, unless it says otherwise. */
  wingColour?: string;
  /** Like those of a bat or of a dragonfly, and not of a bird. */
  wingKind?: WingKind;
  /** Bumps on the skin. */
  warts?: boolean;
  /** Hollows around the eyes, which look at nobody. */
  isDead?: boolean;
  /** One eye, in the middle. */
  isCyclops?: boolean;
  /** Nothing but bones. */
  isBones?: boolean;
  /** In clothes. */
  isClad?: boolean;
  /** A head with a snout and scales; `hairColour` is the crest. */
  dragon?: boolean;
  dress: Dress;
  colour: string;
  trim?: string;
  /** What it is made of, where it is not wool or linen. */
  fabric?: Fabric;
  pattern?: Pattern;
  /** A leg of wood, and a hook instead of a hand. */
  isPegged?: boolean;
  /** Steel that nobody has oiled for years. */
  isRusty?: boolean;
  /** Clothes with holes, and patches on some of them. */
  isTorn?: boolean;
  gloves?: string;
  /** Fat, whatever else is said of how they are built. */
  isPlump?: boolean;
  /** The colour of the apron, where it is not white. */
  apron?: string;
  /** Hewn from this stone, or cast in this metal. */
  hewn?: string;
  /** Worn over everything else, in this colour; and the one of the feathers on a helmet. */
  cape?: string;
  plume?: string;
  footwear?: Footwear;
  /** The colour of what lies round the shoulders. */
  shawl?: string;
  /** Their own left or right, where the scar or the patch is. */
  markSide?: 'left' | 'right';
  /** The scar runs over the eye. */
  isScarHigh?: boolean;
  hasHook?: boolean;
  wear?: Wear[];
  /** What makes the face theirs; without it, the numbers above choose. */
  look?: Partial<Look>;
}

/** How a body is made, in thousandths of somebody who is fully grown; what is wide is measured from its middle. */
export interface Physique {
  /** Where the arms begin, and how far the shoulders fall from the neck to there. */
  shoulders: number;
  fall: number;
  ribs: number;
  /** How far the breast and the belly stand out in front, and the back and the seat behind. */
  bust: number;
  belly: number;
  back: number;
  rump: number;
  waist: number;
  hips: number;
  /** How thick arms and legs are; 1 is what most have. */
  arm: number;
  leg: number;
  /** How large the hands are; 1 is what most have. */
  hand: number;
  /** How much longer the neck is, and the legs. */
  nape: number;
  legs: number;
  /** How large the head is; 1 is what most have. */
  skull?: number;
  /** How far the neck is before the hips, and how far it has sunk between the shoulders. */
  lean?: number;
  sunk?: number;
  /** How much higher the shoulder behind is than the one in front: a back that is round. */
  hunch?: number;
}

export type WingKind = 'leather' | 'gauze' | 'butterfly';
