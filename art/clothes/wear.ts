import type { HeaddressName } from '../heads/headdresses';
import type { BadgeName } from './badges';

export type GarmentName =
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
  | 'trench'
  | 'tunic'
  | 'rags'
  | 'space'
  | 'dungarees'
  | 'jacket'
  | 'waistcoat'
  | 'gown'
  | 'tights'
  | 'bare';

export type AccessoryName =
  | HeaddressName
  | BadgeName
  | 'hood'
  | 'headscarf'
  | 'horns'
  | 'crown'
  | 'cap'
  | 'pointedHat'
  | 'ears'
  | 'halo'
  | 'scarf'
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
  | 'skirt'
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
  | 'coif'
  | 'collar'
  | 'snakes'
  | 'visor'
  | 'galea'
  | 'feather'
  | 'turban'
  | 'tattoo';

export interface ClothesCut {
  /** How far clothes reach down the legs; 0.5 is the knee. */
  hem?: number;
  spread?: number;
  /**
   * Thickness of an arm in its sleeve, in thousandths of a person's height: at the shoulder, the elbow and the wrist.
   */
  sleeve: readonly [number, number, number];
  arms?: 'skin' | 'trim';
  cuff?: 'dark' | 'none';
  legs?: 'skin' | 'same' | 'tights' | 'torn';
  shoe: 'trainer' | 'boot' | 'slipper' | 'bare';
  /** Thickness of a leg in its trousers, in thousandths of a person's height: at the hip, the knee and the ankle. */
  leg?: readonly [number, number, number];
  isLoose?: boolean;
  turned?: number;
  neckline?: Neckline;
}

export type Neckline = 'round' | 'vee' | 'boat' | 'roll' | 'shirt' | 'stand' | 'tie';

export interface Footwear {
  kind: 'shoe' | 'boot' | 'wellington' | 'heel' | 'slipper' | 'trainer';
  colour: string;
}

export type ClothesPatternName = 'stripes' | 'checks' | 'dots';

export type FabricName = 'leather' | 'velvet' | 'silk';

export type ClothingPieceName =
  | 'epaulettes'
  | 'puffs'
  | 'capelet'
  | 'cape'
  | 'poncho'
  | 'draped'
  | 'ruff'
  | 'leaves'
  | 'crescent'
  | 'standing'
  | 'furcollar'
  | 'muffler'
  | 'wound'
  | 'tails';

export type ClothingPieceColours = Partial<Record<ClothingPieceName, string>>;
