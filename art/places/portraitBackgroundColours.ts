/*
 * Picks background colours for a portrait from a palette so that they stand apart from the face,
 * clothes and held things. The cast version also replays the choices of earlier relatives, so that
 * grounds within a family differ where the palette allows.
 */
import { findClothesCut } from '../clothes/cuts';
import { keepsakesByCastMember } from '../covers/keepsakes';
import { recolourThingForStory, storyPalette } from '../covers/palettes';
import type { Face } from '../heads/face';
import { type FaceName, faces } from '../heads/faces';
import { colourDifference, mix, parseHexColour } from '../lib/colour';
import { storyOfCastMember } from './castStories';
import type { PortraitBackgroundColours } from './portraitBackgrounds';

const SEEN = 0.24;

const isBright = (colour: string) => parseHexColour(colour).reduce((sum, one) => sum + one) > 380;

const clear = (colour: string, others: readonly string[]) =>
  Math.min(1, ...others.map(other => colourDifference(colour, other)));

/**
 * Takes the first colour that is clear enough, so palette order is preference; failing that, the
 * one with the widest gap. An empty list makes reduce throw.
 */
const pick = (among: readonly string[], others: readonly string[]) =>
  among.find(one => clear(one, others) > SEEN) ??
  among.reduce((best, one) => (clear(one, others) > clear(best, others) ? one : best));

export function chooseBackgroundColours(
  palette: readonly string[],
  face?: Face,
  { taken = [], held = [] }: { taken?: readonly string[]; held?: readonly string[] } = {},
): PortraitBackgroundColours {
  const skin = face ? [face.skin] : [];
  const head = face ? [face.skin, face.hairColour] : [];
  const worn = face
    ? [...head, face.colour, ...(findClothesCut(face).arms === 'trim' && face.trim ? [face.trim] : []), ...held]
    : [];
  const free = pick(
    palette.filter(one => !taken.includes(one)),
    worn,
  );
  // If the untaken colours all sit too close to what is worn, a colour a relative already has is
  // allowed again.
  const ground = clear(free, worn) > SEEN * 0.9 ? free : pick(palette, worn);
  const others = palette.filter(one => one !== ground);
  return {
    ground,
    tone: mix(ground, isBright(ground) ? '#6A3A4A' : '#FFFFFF', 0.1),
    mark: pick(others, [...worn, ground]),
    near: pick(others, [...skin, ground]),
  };
}

export function chooseCastBackgroundColours(name: FaceName): PortraitBackgroundColours {
  const isCreator = (one: string) => one.startsWith('creators/');
  const kin = (Object.keys(faces) as FaceName[]).filter(
    one => storyOfCastMember(one) === storyOfCastMember(name) && isCreator(one) === isCreator(name),
  );
  const taken: string[] = [];
  const toneOf = (one: FaceName) =>
    chooseBackgroundColours(storyPalette(one), faces[one], { taken, held: heldBy(one) });
  // Each push changes the list toneOf reads, so order in faces decides who chooses first, and
  // reordering its keys can recolour portraits.
  for (const one of kin.slice(0, kin.indexOf(name))) taken.push(toneOf(one).ground);
  return toneOf(name);
}

const heldBy = (name: FaceName) =>
  (keepsakesByCastMember[name]?.grasps ?? []).flatMap(({ drawing }) => {
    // Takes the first six-digit fill other than 0A0613; a drawing without one adds no colour.
    const [, colour] = / fill="(#(?!0A0613)\w{6})"/.exec(drawing) ?? [];
    return colour ? [recolourThingForStory(colour, name, faces[name].colour)] : [];
  });
