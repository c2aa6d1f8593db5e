/*
 * Holds the palettes of the stories and moves clothes and things towards them. A character's name
 * leads to a story and its palette, from which the nearest colour is chosen. Clothes take that
 * colour outright, while things only blend with it. Both avoid colours that would make
 * neighbouring parts run together.
 */
import { OUTLINE_COLOUR } from '../bodies/limbs';
import type { Face } from '../heads/face';
import { colourDifference, mix, parseHexColour } from '../lib/colour';
import { storyOfCastMember } from '../places/castStories';

/** Main colours of each story's cover, the most frequent first. */
const PALETTES: Record<string, string> = {
  amayadori: '#0F2648 #3E6E96 #F2AE62 #FFD98A #B8686A #FFF6D0',
  'borrowed-winters': '#17408A #DDF0FF #8CC0EE #4A86CC #DC1630 #FFD25A',
  'broken-sky': '#EFE4CC #A8256E #8FB0B8 #3E8A4E #D8C6A2 #1C1E24',
  'fallow-road': '#2EB84A #0E7A3A #F2F6EA #E8302E #08140E #2E4A3E',
  ferrywoman: '#12505A #F0803C #BFE6D8 #16202E #2A7E80 #FFD9A0',
  'flat-nine': '#3E7052 #10261C #7AD02A #D0282C #B08A3E #E6DFC4',
  'four-miles': '#FFC21A #105A68 #E4281C #FFF8E6 #0E2A3A',
  'hollin-moor': '#4A1A5A #4A1AA8 #F0D6E8 #A8862E #FFFBFF #FFE9A8',
  'house-count': '#D9A420 #6B2A3A #1E1424 #F4EBD8 #D4202A',
  interpreter: '#EDE6D8 #E2301C #141414',
  'kestrel-bridge': '#DE3A1E #1C1822 #FFC53A #FFF1D6 #D79A55',
  'last-horse': '#F1E6CF #0F2430 #E0401F',
  'last-season': '#C4162E #E8D9B8 #3A1018 #FFF6E0 #8A0A20 #F2B632',
  lindenau: '#B0507A #E8885A #5A3A8A #EFE3C8 #3A2450 #FFC24A',
  luciernaga: '#2E1A6E #F2A02E #E8402E #F8E08A #0E2A4A #8A1E3A',
  'map-draws-back': '#BCD8C2 #F3DFB0 #5FA39A #C8241A #2E1B12 #7A9A5A',
  'milk-round': '#7A1F4A #FFC94A #3A0C2A #FFF8EC',
  'ninth-log': '#1D4A5E #FFD23E #10263A #F3E6C6 #C4492A #3E5A8A',
  'no-such-monday': '#EEDDB8 #B8281C #CDB482 #1E1A18',
  'old-iron': '#F5A77E #FDF6EC #54687A #D42A34 #26323F #7A90A2',
  'orrin-deep': '#1D1548 #F2962E #8A3A62 #4A2A6E #D0603E #FFF6D0',
  'plum-third': '#7B2450 #F7F1E4 #2E6A70 #F2B632 #4A1032 #A85A3A',
  'quiet-between': '#4A2F9A #F08A7A #B4E04A #3FA34A #14532E #FFFDF4',
  'quiet-fist': '#8A1826 #F2703A #FFD07A #5A0C18 #E8A04A #FFF0B8',
  'room-zero': '#E6E5E2 #3A4460 #12151F #C8102E #B8B6B2',
  'saffron-clerk': '#D78D1B #2C234F #B3261E #DFCAA9 #2E6D69',
  'school-of-losing': '#D6223E #D8D2EA #F2B83A #6E0A22 #E2EAF4 #9FB0CC',
  'second-shadow': '#0F5A44 #A81A2C #8FB4D8 #FFFAEC #D9A42A #1F5FA8',
  'second-violin': '#C2571A #7A2A0C #E8C088 #E88A34 #1A0A08 #F2DFC0',
  'seven-minutes': '#FFC642 #1A2268 #E88A2A #0E1446 #4A5AC8 #FFF3C4',
  'small-sun': '#15375C #FFB52E #BFE6F4 #D8352C #37A37E #FFF7E8',
  'snow-line': '#A9BCDC #17345E #E2ECF8 #C8202E #FFD25A #5E7CA8',
  'storm-called-mildred': '#FFD24A #5F7FB4 #1F2C4C #B8652A #E0402E #FFFDF4',
  'tamarind-house': '#1C56A8 #9AC4FF #FF5A3C #0E2E6A #FFD84A #EAF4FF',
  'thorn-ambassador': '#F0E4C4 #7AB04A #E2365A #7A4A22 #4E8A3E',
  tideglass: '#0E4256 #8FDCDC #18A8A8 #06202E #DFF8F6',
  'upper-marl': '#0F6B5C #C8372E #E0B06A #FFF9EC #17131A',
  'used-dragon': '#FF9A3D #3F9E5A #F6E3A8 #9A5A34 #FFD23F #4A2A20',
  'velvet-knives': '#E9DCC6 #5E1430 #4A2A80 #A8304E #1E5A48 #1F4A9A #F2B632 #1C1420',
  'villain-probation': '#FF8FB4 #17131F #FFF7F2 #E09A4A #E0182E #8A7FB0',
  'wrong-window': '#1B2148 #FFCF5C #2F8F83 #E2443A #F4E9C8 #39427F',
};

/**
 * The story must have a palette, otherwise `split` fails on undefined.
 */
export const storyPalette = (name: string) => PALETTES[storyOfCastMember(name)]!.split(' ');

/**
 * The seed must be a whole number from 0 up. It wraps around, so a seed equal to the number of
 * palettes gives the first one again.
 */
export const pickStoryPalette = (seed: number) => {
  const all = Object.values(PALETTES);
  return all[seed % all.length]!.split(' ');
};

/** Black and white differ by 1. */
const MIN_COLOUR_DIFFERENCE = 0.14;

/**
 * Colours too close to one of `others` are left out, unless that would leave none: then the whole
 * palette competes again. On a tie the earlier colour wins, which is the more frequent on the
 * cover.
 */
function nearest(colour: string, among: readonly string[], others: readonly string[] = []): string {
  const free = among.filter(one => others.every(other => colourDifference(one, other) > MIN_COLOUR_DIFFERENCE));
  return (free.length ? free : among).reduce((best, one) =>
    colourDifference(one, colour) < colourDifference(best, colour) ? one : best,
  );
}

/**
 * Characters whose clothes keep their own colours.
 */
const TOLD = new Set([
  'ferrywoman/finn',
  'house-count/corin',
  'kestrel-bridge/dax#ambulance',
  'second-shadow/orsolya#fourth-war',
  'snow-line/finlay',
  'snow-line/odile',
  'used-dragon/grimsby',
]);

export function recolourClothesForStory<Worn extends Partial<Face>>(name: string, face: Worn, skin = face.skin): Worn {
  if (TOLD.has(name)) return face;
  const palette = storyPalette(name);
  // Keeps only neighbours that already differed clearly from the original colour. If a coat
  // differs from the skin by 0.3, its new colour must stay more than 0.14 away from the skin; if
  // by only 0.1, the skin sets no limit.
  const beside = (own: string, others: readonly (string | undefined)[]) =>
    others.flatMap(one => (one && colourDifference(one, own) > MIN_COLOUR_DIFFERENCE ? one : []));
  const colour = face.colour && nearest(face.colour, palette, beside(face.colour, [skin]));
  // The trim is chosen after the main colour because it must also differ from the new one, however
  // alike the two were before.
  const trim = face.trim && nearest(face.trim, palette, [...beside(face.trim, [skin]), ...(colour ? [colour] : [])]);
  // Absent colours add no key, so a partial face doesn't gain undefined values that could
  // overwrite others when spread.
  return { ...face, ...(colour && { colour }), ...(trim && { trim }) };
}

/**
 * The darkest channel decides: #F4EBD8 has 216 there and counts as white, #F3DFB0 has 176 and
 * doesn't.
 */
const isWhite = (colour: string) => Math.min(...parseHexColour(colour)) > 210;

/** The thing keeps some of its own colour, so that it stays recognizable. */
export const recolourThingForStory = (drawing: string, name: string, cloth: string): string => {
  const palette = storyPalette(name);
  // Outlines stay as they are, but only if written exactly like the constant, as the comparison
  // minds capitals. White parts may come near the cloth's colour; the others avoid it where the
  // palette allows.
  return drawing.replaceAll(/#[\da-f]{6}/gi, own =>
    own === OUTLINE_COLOUR ? own : mix(own, nearest(own, palette, isWhite(own) ? [] : [cloth]), 0.7),
  );
};
