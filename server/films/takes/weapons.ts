/*
 * Draws what a hand can fight with as strings of SVG, and works out which weapon somebody holds in
 * a scene. weaponIn settles a name and perhaps a colour from the beat and the players; weapon
 * takes such a pair and looks the name up, first as it is, then by its likeness, and leaves the
 * rest to held. Firearms are kept apart in GUNS, since they lie along the arm instead of standing
 * upright and need a point where the shot leaves. Nothing here keeps state between calls.
 */
import { light, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import type { ThingName } from '../../../art/things/drawn';
import { table } from '../../../kit/table';
import { katana, sword } from '../people/actor';
import { held } from './holding';
import { disc, fill, line, rect, shine, times } from './kit';
import type { Player, Scene } from './stage';

/** What people fight with, as a hand has it: upright on 0, 0, and as long as it has to be to be seen. */

const [STEEL, WOOD, GOLD] = ['#E4ECF4', '#8A5A34', '#E0AE3E'];
/**
 * The hand is at 0 and up is negative: shaft(150, 40) runs from -150 to 40, so it is 190 long. The
 * second strip shades the right half.
 */
const shaft = (up: number, down: number, tone = WOOD, wide = 11) =>
  rect(-wide / 2, -up, wide, up + down, tone, wide / 2) + rect(0, -up, wide / 2, up + down, shade(tone, 0.2), wide / 4);

/**
 * Without a colour the entry falls back on its own; entries that take no parameter, like branch,
 * look the same whatever colour is asked for.
 */
type Drawn = (colour?: string) => string;
const glowing: Drawn = (colour = '#5AD8FF') =>
  shine(0, -120, 130, colour, 0.55) +
  rect(-9, -232, 18, 216, colour, 9) +
  rect(-4, -226, 8, 206, '#FFFFFF', 4) +
  rect(-7, -18, 14, 48, '#4A5464', 4);

const WEAPONS = table<Partial<Record<string, Drawn>>>({
  sword: colour => sword(colour ?? STEEL, 176),
  katana: colour => katana(colour),
  lightsword: glowing,
  glowstick: glowing,
  knife: (colour = STEEL) =>
    fill('M-7 -14H8V-74Q6 -92 -7 -104Z', colour) +
    fill('M2 -14H8V-74Q7 -82 2 -92Z', shade(colour, 0.22)) +
    rect(-7, -16, 14, 42, '#4A3226', 5),
  axe: (colour = STEEL) =>
    shaft(150, 40) +
    fill('M-4 -152H10Q56 -170 66 -128Q64 -92 10 -104H-4Z', colour) +
    fill('M54 -156Q68 -140 66 -128Q64 -104 52 -98Q60 -126 54 -156Z', light(colour, 0.5)),
  spear: (colour = STEEL) => shaft(180, 110) + fill('M-15 -178L0 -236L15 -178L0 -166Z', colour),
  branch: () => shaft(170, 30, WOOD, 13) + line('M0 -96L26 -122', WOOD, 8),
  // The shaft ends at -170 and the prongs meet at -166, so the two overlap and no gap shows.
  trident: (colour = GOLD) =>
    shaft(170, 110, shade(colour, 0.2)) + line('M-26 -230V-190Q-26 -166 0 -166T26 -190V-230M0 -166V-240', colour, 10),
  warclub: () => shaft(70, 30) + fill('M-10 -60L-26 -150Q0 -176 26 -150L10 -60Z', shade(WOOD, 0.1)),
  baseballbat: (colour = '#C8935A') =>
    fill('M-6 26L-14 -130Q-14 -152 0 -152T14 -130L6 26Z', colour) + disc(0, 28, 10, shade(colour, 0.2), 6),
  hammer: (colour = '#8792A4') =>
    shaft(120, 34) + rect(-38, -146, 76, 40, colour, 8) + rect(4, -146, 34, 40, shade(colour, 0.2), 8),
  fryingpan: () => rect(-6, -62, 12, 92, '#2E3440', 6) + disc(0, -104, 52, '#2E3440') + disc(0, -104, 42, '#4A5464'),
  pillow: (colour = '#F4F0FA') =>
    fill('M-52 -10Q-66 -74 -54 -140Q0 -128 54 -140Q66 -74 52 -10Q0 -20 -52 -10Z', colour) +
    fill('M22 -134Q40 -136 54 -140Q66 -74 52 -10Q36 -14 20 -16Q40 -70 22 -134Z', shade(colour, 0.14)),
  magicwand: () => shaft(96, 24, '#4A2E5A', 9) + shine(0, -98, 40, '#FFF0A0', 0.8) + disc(0, -98, 8, '#FFF6C8'),
  staff: () =>
    shaft(170, 130, '#6A4428', 12) +
    shine(0, -188, 54, '#8AE0FF', 0.8) +
    disc(0, -188, 19, '#8AE0FF') +
    disc(-6, -194, 6, '#FFFFFF'),
  umbrella: (colour = '#C8343E') => shaft(40, 70, '#3A2A30', 8) + fill('M-16 -20L0 -170L16 -20Z', colour),
  // Each cut lies 31 above the one before it and rises by 18 from left to right.
  baguette: (colour = '#D8924A') =>
    fill('M-13 24Q-19 -60 -13 -150Q0 -186 13 -150Q19 -60 13 24Q0 44 -13 24Z', colour) +
    fill('M2 38Q14 36 13 24Q19 -60 13 -150Q9 -164 4 -168Q12 -60 2 38Z', shade(colour, 0.18)) +
    times(5, i => line(`M-9 ${-4 - i * 31}L9 ${-22 - i * 31}`, '#F6DCA4', 8)),
  // Drawn standing on 0 and then moved down by 34, so that the hand is around its body and not
  // under its base.
  bottle: (colour = '#3E8A5A') =>
    place(fill('M-17 0V-56Q-17 -72 -7 -80V-112H7V-80Q17 -72 17 -56V0Z', colour), { y: 34 }),
  torch: () =>
    shaft(70, 36) +
    fill('M-22 -70Q-34 -120 0 -166Q34 -120 22 -70Z', '#FF8A2E') +
    fill('M-11 -72Q-16 -100 0 -126Q16 -100 11 -72Z', '#FFE07A'),
});
/**
 * Each value has to be a key of WEAPONS. The type is a plain string, so the compiler won't notice
 * a misspelt one: isWeapon would still say yes, while weapon would go on to held.
 */
const LIKE = table<Partial<Record<string, string>>>({
  pan: 'fryingpan',
  wok: 'fryingpan',
  dagger: 'knife',
  machete: 'knife',
  cutlass: 'sword',
  scythe: 'axe',
  pickaxe: 'axe',
  cane: 'branch',
  stick: 'branch',
  broom: 'branch',
  hockeystick: 'baseballbat',
});

/** Whatever it is, it's in a hand, and points up from it. */
export function weapon(name: string, colour?: string) {
  // A wok isn't in WEAPONS itself, so it is found as a fryingpan, in whatever colour was given for
  // the wok.
  const drawn = WEAPONS[name] ?? WEAPONS[LIKE[name] ?? ''];
  return drawn ? drawn(colour) : held({ name: name as ThingName }, { size: 1.4 }).drawing;
}
export const isWeapon = (name = '') => name in WEAPONS || name in LIKE;

/** Along an arm that is stretched out, from the hand at 0, 0 to the right; `muzzle` is where it ends. */
const GUN =
  fill('M-12 -26H86V-6H26L22 10H-2Z', '#3A3F4A') +
  fill('M-14 -10H10L2 34H-20Z', '#5A3A28') +
  rect(-12, -26, 98, 7, '#5A6272', 3);
const RIFLE =
  rect(-10, -22, 172, 11, '#3A3F4A', 4) +
  fill('M-74 -26L-10 -24H52V-6H-6L-70 22Z', '#7A4A2A') +
  rect(20, -34, 44, 8, '#2A2E38', 4);
const RAYGUN =
  fill('M-16 -34H40L52 -26V-10L40 -2H-16Z', '#C8D2E0') +
  rect(48, -22, 38, 8, '#5AE0C8', 4) +
  times(3, i => rect(50 + i * 11, -30, 5, 24, '#8A96AA', 2)) +
  fill('M-12 -6H10L4 34H-18Z', '#4A5464');
const CANNON =
  fill('M-60 -40H110V-4H-60Z', '#5A6474') +
  rect(96, -46, 20, 48, '#3A4250', 4) +
  fill('M-10 -6H10L4 34H-18Z', '#2E3440');
/**
 * Each muzzle is a little beyond the drawn end: the rifle's barrel stops at -10 + 172 = 162, and
 * its muzzle is at 166. Change both together.
 */
export const GUNS = {
  gun: { drawing: GUN, muzzle: 92 },
  rifle: { drawing: RIFLE, muzzle: 166 },
  raygun: { drawing: RAYGUN, muzzle: 90 },
  cannon: { drawing: CANNON, muzzle: 118 },
};

/** What they have in their hand for it: as it is told, or as people like them have. */
export function weaponIn({ beat, players, what }: Pick<Scene, 'beat' | 'players' | 'what'>, usual = '') {
  // A tool that is told goes first, then the thing the act is about, then the usual one. A person
  // in that place is whom it is done to, and no weapon.
  const named = beat.tool ?? (what && !what.isPerson ? what.name : undefined) ?? usual;
  // If a player has that name, the weapon gets that one's colour; of several, the first counts.
  // Otherwise the colour stays undefined, and the drawing's own default applies.
  const given: Player | undefined = players.find(one => one.name === named);
  return { name: named, colour: given?.thing?.colour };
}
