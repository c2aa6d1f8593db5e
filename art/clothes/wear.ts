import type { HeaddressName } from '../heads/headdresses';
import type { BadgeName } from './badges';

export type Dress =
  | 'coat'
  | 'cloak'
  | 'armour'
  | 'robe'
  | 'suit'
  | 'jumper'
  | 'uniform'
  | 'dress'
  | 'hoodie'
  | 'fur'
  /** To the calves, with two rows of buttons. */
  | 'trench'
  /** Laced and belted, over tights. */
  | 'tunic'
  | 'rags'
  | 'space'
  | 'dungarees'
  /** Open, to the hips: of leather, or knitted. */
  | 'jacket'
  /** Over a shirt that has the colour of the trim. */
  | 'waistcoat'
  /** To the ground, with sleeves. */
  | 'gown'
  /** Close to the skin from neck to foot, as heroes wear it. */
  | 'tights'
  /** Nothing above the belt. */
  | 'bare';

export type Wear =
  | HeaddressName
  | BadgeName
  | 'hood'
  /** Around head and neck, the face free. */
  | 'headscarf'
  | 'horns'
  | 'crown'
  | 'cap'
  | 'pointedHat'
  | 'ears'
  | 'halo'
  | 'scarf'
  /** Round the shoulders: a blanket, a towel. */
  | 'shawl'
  | 'headphones'
  | 'flower'
  | 'mask'
  | 'helmet'
  | 'glassHelmet'
  | 'eyepatch'
  | 'scar'
  | 'bandage'
  | 'wings'
  | 'apron'
  | 'cloud'
  /** Pleated, to the knee, with white stockings. */
  | 'skirt'
  /** Flowers in a shoulder that has no arm. */
  | 'flowerbed'
  | 'cook'
  | 'tricorn'
  | 'brimmed'
  | 'nurse'
  | 'tophat'
  | 'beanie'
  | 'braids'
  | 'goggles'
  | 'veil'
  /** White linen around the face of a nun. */
  | 'coif'
  /** High and stiff, behind the head. */
  | 'collar'
  /** Where others have hair. */
  | 'snakes'
  /** A helmet that hides the face, and one of the old Romans. */
  | 'visor'
  | 'galea'
  /** On a hat. */
  | 'feather'
  | 'turban'
  /** On the chest, where one sees it, or else on the neck. */
  | 'tattoo';

/** How clothes are cut: what of somebody they cover, and how wide they are. */
export interface Cut {
  /** How far down the legs they reach: 0.5 is the knee. */
  hem?: number;
  /** How far they spread there. */
  spread?: number;
  /** How thick an arm is in its sleeve: at the shoulder, the elbow and the wrist. */
  sleeve: readonly [number, number, number];
  /** Whose colour the arms have. */
  arms?: 'skin' | 'trim';
  cuff?: 'dark' | 'none';
  legs?: 'skin' | 'same' | 'tights' | 'torn';
  shoe: 'trainer' | 'boot' | 'slipper' | 'bare';
  /** How thick a leg is in its trousers: at the hip, the knee and the ankle. */
  leg?: readonly [number, number, number];
  /** It hangs from the shoulders, without a belt. */
  isLoose?: boolean;
  /** How far cuffs are turned back. */
  turned?: number;
  neckline?: Neckline;
}

/** What is around the neck of jumpers and uniforms, where it is not a plain collar. */
export type Neckline = 'round' | 'vee' | 'boat' | 'roll' | 'shirt' | 'stand' | 'tie';

/** What is on somebody's feet, where that was said. */
export interface Footwear {
  kind: 'shoe' | 'boot' | 'wellington' | 'heel' | 'slipper' | 'trainer';
  colour: string;
}

/** What is woven into clothes. */
export type Pattern = 'stripes' | 'checks' | 'dots';

/** What clothes are made of, where one can see it. */
export type Fabric = 'leather' | 'velvet' | 'silk';

/** What stands off from a body, so that somebody is known by their outline alone. */
export type PieceName =
  /** Boards on the shoulders, with their fringe. */
  | 'epaulettes'
  /** Sleeves that are gathered over the shoulder. */
  | 'puffs'
  /** Over the shoulders and the upper arms, to the elbows, and to the hips. */
  | 'capelet'
  | 'cape'
  | 'poncho'
  /** A coat that only lies on the shoulders. */
  | 'draped'
  /** White pleats around the neck. */
  | 'ruff'
  /** Leaves that have grown on the shoulders. */
  | 'leaves'
  /** The new moon, behind the head. */
  | 'crescent'
  /** A collar that stands up behind the cheeks. */
  | 'standing'
  | 'furcollar'
  /** A thick scarf, whose end the wind has, and one whose ends hang. */
  | 'muffler'
  | 'wound'
  /** What hangs out behind the hips. */
  | 'tails';

/** Each with its colour; without one, with that of the clothes. */
export type Pieces = Partial<Record<PieceName, string>>;
