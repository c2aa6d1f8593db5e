/**
 * Describes animal heads as data: base colours, an ear shape and optional features that the
 * drawing code turns into SVG shapes. A missing optional field means the feature is left out,
 * except for the nose, where a missing value selects an ordinary one. Several fields also steer
 * the choice of face outline, so a new combination can change more than the part it names. The
 * keys of the table become the permitted animal names.
 */
export interface AnimalHeadKind {
  /**
   * Default body colour; a caller of drawAnimalHead may replace it, while drawAnimalTail must be
   * handed one.
   */
  coat: string;
  /**
   * Also colours the tip of a brush tail, 'low' ears, the lower jaw, the discs around a hooked
   * beak and the spots on a head with nose 'none'.
   */
  muzzle: string;
  /**
   * 'flop' ears are drawn last, over the face. 'lids' replaces the whole head outline with a wide
   * oval and two domes, and 'none' and 'smooth' add no shape.
   */
  ears: 'point' | 'round' | 'long' | 'flop' | 'side' | 'none' | 'lids' | 'tufts' | 'smooth' | 'wide' | 'leaf' | 'low';
  mask?: string;
  /**
   * With a 'long' nose this is a shape down one side of the head; otherwise it is a ring of 16
   * points behind it.
   */
  mane?: string;
  /**
   * With 'jaws' this gives a jagged crest. Otherwise it gives three rows of needles, and any other
   * nose value then also selects the heart-shaped face.
   */
  spines?: string;
  /**
   * 'none' is not the same as leaving this out: it draws no nose and selects the tall spotted
   * head.
   */
  nose?: 'snout' | 'beak' | 'pointed' | 'hook' | 'trunk' | 'jaws' | 'long' | 'none';
  /**
   * Switches the face from a plain oval to the furry outline with a ruff.
   */
  cheeks?: string;
  /**
   * Falls back to the coat in use, so ears without it follow a replaced coat.
   */
  earColour?: string;
  striped?: boolean;
  /**
   * Also selects the smaller 'point' ears and splits the muzzle into two pads.
   */
  whiskers?: boolean;
  horned?: boolean;
  /**
   * When absent, drawAnimalTail returns an empty string.
   */
  tail?: 'brush' | 'long' | 'stub';
  isStout?: boolean;
  hasComb?: boolean;
  hasFace?: boolean;
  horn?: string;
  fin?: boolean;
  arms?: number;
}

/**
 * Using satisfies checks every entry against the interface yet keeps the exact keys, which a plain
 * annotation would widen to string. Entries keep their own narrow types too, so code reading an
 * optional field first treats the entry as AnimalHeadKind.
 */
export const animalHeadKinds = {
  cat: { coat: '#E08A3E', muzzle: '#FFF2E0', ears: 'point', whiskers: true, cheeks: '#F4BE84', tail: 'long' },
  dog: { coat: '#C88A4E', muzzle: '#FFF2E0', ears: 'flop', earColour: '#7A4A2A', tail: 'long' },
  fox: { coat: '#E0702A', muzzle: '#FFF4E4', ears: 'point', cheeks: '#FFF4E4', tail: 'brush' },
  wolf: { coat: '#7E8698', muzzle: '#E4E6EC', ears: 'point', cheeks: '#C8CCD6', tail: 'brush' },
  bear: { coat: '#7A4E30', muzzle: '#C89A6A', ears: 'round', tail: 'stub', isStout: true },
  panda: {
    coat: '#F8F6F2',
    muzzle: '#FFFFFF',
    ears: 'round',
    mask: '#2A2630',
    earColour: '#2A2630',
    tail: 'stub',
    isStout: true,
  },
  raccoon: { coat: '#9A98A4', muzzle: '#F4F2F0', ears: 'round', mask: '#3A3844', tail: 'brush' },
  rabbit: { coat: '#D8C4B0', muzzle: '#FFFFFF', ears: 'long', tail: 'stub' },
  mouse: { coat: '#A8A4B0', muzzle: '#E4E0E8', ears: 'round', earColour: '#F0B8C0', tail: 'long' },
  lion: { coat: '#E8A93A', muzzle: '#FFF0D0', ears: 'round', mane: '#B8602A', tail: 'long' },
  tiger: { coat: '#F0902E', muzzle: '#FFF8F0', ears: 'round', striped: true, cheeks: '#FFF8F0', tail: 'long' },
  koala: { coat: '#9AA0AE', muzzle: '#B8BEC8', ears: 'round', isStout: true },
  pig: { coat: '#F4B0B4', muzzle: '#F09AA4', ears: 'flop', nose: 'snout', tail: 'stub', isStout: true },
  goat: { coat: '#EDE6DA', muzzle: '#D8CCBC', ears: 'flop', horned: true, tail: 'stub' },
  cow: { coat: '#F6F2EA', muzzle: '#F0B8B0', ears: 'flop', horned: true, mask: '#4A3A36', tail: 'long', isStout: true },
  bull: { coat: '#6A4430', muzzle: '#B08A74', ears: 'side', horned: true, nose: 'snout', tail: 'long', isStout: true },
  monkey: { coat: '#8A5A3A', muzzle: '#F0C8A0', ears: 'low', hasFace: true, tail: 'long' },
  frog: { coat: '#6AB84A', muzzle: '#B8E08A', ears: 'lids' },
  owl: { coat: '#8A6448', muzzle: '#F0DCC0', ears: 'tufts', nose: 'hook', isStout: true },
  duck: { coat: '#F8F4E8', muzzle: '#F8F4E8', ears: 'none', nose: 'beak' },
  raven: { coat: '#23222C', muzzle: '#23222C', ears: 'none', nose: 'beak' },
  penguin: { coat: '#2A2E3E', muzzle: '#FFFFFF', ears: 'none', nose: 'beak', mask: '#FFFFFF' },
  otter: { coat: '#8A6444', muzzle: '#E8D0B0', ears: 'round', whiskers: true, tail: 'long' },
  squirrel: { coat: '#A8582A', muzzle: '#FFF0DC', ears: 'tufts', tail: 'brush' },
  hedgehog: { coat: '#E8C8A0', muzzle: '#F4E0C4', ears: 'none', nose: 'pointed', spines: '#6A4A3A', tail: 'stub' },
  hamster: { coat: '#E0A860', muzzle: '#FFF6E8', ears: 'round', whiskers: true, tail: 'stub', isStout: true },
  sloth: { coat: '#B09A7A', muzzle: '#E8D8BC', ears: 'smooth', mask: '#5A4638', isStout: true },
  turtle: { coat: '#7AA85A', muzzle: '#C8DC9A', ears: 'smooth', tail: 'stub', isStout: true },
  dinosaur: {
    coat: '#5AA850',
    muzzle: '#B8DC8A',
    ears: 'none',
    nose: 'jaws',
    spines: '#2E7A4A',
    tail: 'long',
    isStout: true,
  },
  crocodile: { coat: '#5E9E4E', muzzle: '#A8CC7C', ears: 'none', nose: 'jaws', tail: 'long', isStout: true },
  shark: { coat: '#6E8AA2', muzzle: '#F0F4F6', ears: 'none', nose: 'jaws', fin: true, tail: 'stub', isStout: true },
  octopus: { coat: '#C25E86', muzzle: '#E08AA8', ears: 'smooth', nose: 'none', arms: 6 },
  horse: { coat: '#96603A', muzzle: '#C49A76', ears: 'leaf', nose: 'long', mane: '#3E2A22', tail: 'brush' },
  unicorn: {
    coat: '#FBF4FA',
    muzzle: '#F6D6E6',
    ears: 'leaf',
    nose: 'long',
    mane: '#E486C4',
    tail: 'brush',
    horn: '#F6C84A',
  },
  donkey: { coat: '#8E8A90', muzzle: '#E4DED6', ears: 'long', nose: 'long', tail: 'long' },
  giraffe: { coat: '#E8B25A', muzzle: '#F6DCA8', ears: 'side', nose: 'long', horned: true, tail: 'long' },
  hippo: { coat: '#94849C', muzzle: '#B4A0B0', ears: 'round', nose: 'snout', tail: 'stub', isStout: true },
  badger: { coat: '#ECEAE6', muzzle: '#FFFFFF', ears: 'round', mask: '#2E2A34', earColour: '#2E2A34', tail: 'stub' },
  sheep: { coat: '#544A50', muzzle: '#6A5E64', ears: 'side', mane: '#F6F2EA', tail: 'stub', isStout: true },
  pigeon: { coat: '#8892A8', muzzle: '#8892A8', ears: 'none', nose: 'beak', isStout: true },
  parrot: { coat: '#D84A34', muzzle: '#FFF2E0', ears: 'none', nose: 'hook', tail: 'long' },
  chicken: { coat: '#FBF4E6', muzzle: '#FBF4E6', ears: 'none', nose: 'beak', hasComb: true, isStout: true },
  elephant: { coat: '#8E98AE', muzzle: '#9AA4BA', ears: 'wide', nose: 'trunk', tail: 'long', isStout: true },
} satisfies Record<string, AnimalHeadKind>;
