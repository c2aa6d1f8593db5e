/*
 * Decides how each requested panel is staged: view, ground, light, who is visible and how they
 * hold their heads. Requests are handled strictly in order, because counters and sets carry over
 * from one panel to the next: how often a person has led a panel, who has taken off their glasses,
 * and whether the player was already seen from behind. Pictures are matched to known scenes and
 * cast faces by their path; a person without a picture gets a face made from the description.
 */
import { castOutfits } from '../../../art/clothes/outfits';
import { storyPalette } from '../../../art/covers/palettes';
import { type CastOutfitName, findCastFace as sittingAs } from '../../../art/covers/posters';
import { storySettings } from '../../../art/covers/storySettings';
import type { Face } from '../../../art/heads/face';
import { type FaceName, faces } from '../../../art/heads/faces';
import { faceMoods, type MoodName } from '../../../art/heads/moods';
import { playerFaces } from '../../../art/heads/players';
import { dice } from '../../../art/lib/light';
import type { MediaSourceFile } from '../../../kit/mediaFiles';
import { findDrawableThings } from '../../passages/visibleDetails';
import { read } from '../reading';
import { createRandomPerson } from '../reading/faces';
import { hashPrompt } from '../reading/sketch';
import { samplePlayerFaces } from '../samplePlayerFaces';
import type { ComicShot, ShotLighting, ShotPerson } from './shot';

export interface ComicShotRequest {
  place?: MediaSourceFile;
  people: { id: string; picture?: MediaSourceFile; about: string; mood?: string }[];
  speech: string[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  isLoud?: boolean;
  hasPlayer?: boolean;
  told: string;
}

const PLAIN_LIT: ShotLighting = { key: '#FFF0DC', shadow: '#3A2E6A', from: 'right', open: 1 };

/**
 * A person who leads several panels steps through this list. `HEADS` has the same length and uses
 * the same count, so view and head position change together and repeat from the fifth panel on.
 */
const VIEWS: readonly Pick<ComicShot, 'view' | 'ground'>[] = [
  { view: 'middle', ground: 'place' },
  { view: 'close', ground: 'plain' },
  { view: 'over', ground: 'place' },
  { view: 'face', ground: 'plain' },
];
const HEADS: readonly ShotPerson['look'][] = [{}, { tilt: 7 }, { turn: 90 }, { tilt: -9 }];

/**
 * The three groups capture "off" or "without", so any filled group means that the glasses came
 * off. Putting them on matches without filling a group. `matchAll` needs the g flag.
 */
const GLASSES =
  /\b(?:(off|without) (?:his|her|their|the) (?:glasses|spectacles)|(?:his|her|their|the) (?:glasses|spectacles) (off)|(?:glasses|spectacles)\b.{0,80}? (without) them|puts? (?:them|(?:his|her|their|the) (?:glasses|spectacles))(?: back)? on)\b/gi;

/** People keep their side as long as the scene lasts. */
export function chooseComicShots(wishes: readonly ComicShotRequest[], { isFilm: isVideo = false } = {}): ComicShot[] {
  // Order of first appearance. Even positions take one side and odd ones the other, which keeps
  // two people in a dialogue apart.
  const met: string[] = [];
  const times = new Map<string, number>();
  const unglazed = new Set<string>();
  let [hasBack, glimpse] = [false, 0];
  return wishes.map((wish, i): ComicShot => {
    const { place, people, speech, caption = '', isCaptionLast, noise, isLoud, hasPlayer, told: text } = wish;
    for (const { id } of people) if (!met.includes(id)) met.push(id);
    const [first] = people;
    // The last mention in the caption wins. Without a match the list is empty and the earlier
    // state remains; a match gives three entries, possibly all undefined. The change applies to
    // the first person of the panel.
    const [, ...isOff] = [...caption.matchAll(GLASSES)].at(-1) ?? [];
    if (first && isOff.length) isOff.some(Boolean) ? unglazed.add(first.id) : unglazed.delete(first.id);
    const before = wishes[i - 1]?.people[0];
    // In a dialogue, the person who led the previous panel stays visible as the listener. A loud
    // panel leaves the speaker alone, and a panel that already has two people has no space for a
    // third.
    const listener = first && before && speech.length && !isLoud && before.id !== first.id ? [before] : [];
    const scene = place && sceneAt(place.path);
    const { hour, weather } = read(text);
    // Read before it is increased, so the first appearance counts as 0 and gets the first view.
    const time = first ? (times.get(first.id) ?? 0) : 0;
    if (first) times.set(first.id, time + 1);
    const seen = [...people, ...listener].slice(0, 2).map(one => personOf(one, time, unglazed.has(one.id)));
    const common = {
      place: place?.file,
      lit: scene ? daylight(storySettings[scene]!.lit) : PLAIN_LIT,
      palette: scene ? storyPalette(scene) : undefined,
      speech: speech.map(text => ({ text, by: 0 })),
      caption,
      isCaptionLast,
      noise,
      isLoud,
      hour,
      weather,
      isOther: first ? met.indexOf(first.id) % 2 === 1 : i % 2 === 1,
    };
    // The order of these checks is the priority: a loud panel, then two people, then the simple
    // alternation for films, then the cycle of views.
    if (first) {
      if (isLoud) return { ...common, people: seen, view: 'close', ground: 'blaze' };
      if (seen.length > 1) return { ...common, people: seen, view: 'middle', ground: 'place' };
      const own = VIEWS[time % VIEWS.length]!;
      if (isVideo) return { ...common, people: seen, view: time % 2 ? 'close' : 'middle', ground: 'place' };
      return { ...common, ...own, people: own.view === 'over' ? [...seen, PLAYER] : seen };
    }
    // The view from behind is used once. It also counts as a glimpse, so the next empty view of
    // the place starts at 1.
    if (hasPlayer && !hasBack) {
      hasBack = true;
      glimpse++;
      return { ...common, people: [PLAYER], view: 'back', ground: 'place' };
    }
    // The first panel skips this, so that a page opens with its place.
    const [thing] = i && !isVideo ? findDrawableThings(caption) : [];
    if (thing) return { ...common, people: [], thing, view: 'wide', ground: 'plain' };
    return { ...common, people: [], view: 'wide', ground: 'place', glimpse: glimpse++ };
  });
}

const PLAYER: ShotPerson = { isPlayer: true };

/**
 * Accepts the exact name or the name followed by a hyphen, so that "orrin-deep-night" finds
 * "orrin-deep" but "orrin-deeper" does not. Without a scene, the caller uses the plain light and
 * no palette.
 */
const sceneAt = (path: string) => {
  const [, name = ''] = /^(?:scenes|covers|wide)\/([\w-]+)\.webp$/.exec(path) ?? [];
  return Object.keys(storySettings).find(one => one === name || name.startsWith(`${one}-`));
};

function personOf(
  { picture, about, mood = '' }: ComicShotRequest['people'][number],
  time: number,
  isUnglazed: boolean,
): ShotPerson {
  // A picture with an unknown path is shown as it is, without head position or mood, because there
  // is no face to change.
  const known = picture ? knownAt(picture.path) : { face: createFaceFromDescription(about) };
  if (!known) return { picture: picture?.file };
  // The undefined value is deliberate: the key itself says that the glasses are off.
  const look = { ...HEADS[time % HEADS.length], ...(isUnglazed && { glasses: undefined }) };
  return { ...known, look, mood: Object.hasOwn(faceMoods, mood) ? (mood as MoodName) : undefined };
}

/** The same words always give the same face. */
function createFaceFromDescription(about: string): Face {
  // The generator matters only if `read` finds no person in the description.
  const random = dice(hashPrompt(about));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  return read(about).people[0] ?? createRandomPerson(pick, /\b(she|her)\b/i.test(about));
}

function knownAt(path: string): Pick<ShotPerson, 'face' | 'name'> | undefined {
  const [, file = ''] = /^(?:faces|figures)\/([\w/-]+)\.webp$/.exec(path) ?? [];
  const known = (Object.keys(faces) as FaceName[]).find(one => one === file || file.startsWith(`${one}-`));
  if (known) {
    // The rest of the file name may be an outfit: "orrin-deep/ilse-lamp-night" leaves
    // "lamp-night", which is added after a "#" if this person has such an outfit. Other endings
    // are ignored.
    const outfit = file.slice(known.length + 1);
    const name: CastOutfitName = outfit && castOutfits[known]?.[outfit] ? `${known}#${outfit}` : known;
    return { name, face: sittingAs(name) };
  }
  // Not a cast member, so this may be a player's face: "readers/" plus a name, or a group followed
  // by "/player".
  const [group = '', who = ''] = file.split('/');
  const face = group === 'readers' ? samplePlayerFaces[who] : who === 'player' ? playerFaces[group] : undefined;
  return face && { face };
}

/**
 * Moves the key light 60% of the way to a warm white, so "#5A3C78" becomes "#bda8b5". The original
 * colour survives as `tone`. The key must have the form #RRGGBB, because the channels are read at
 * fixed positions.
 */
function daylight(lit: ShotLighting): ShotLighting {
  const white = [255, 240, 222];
  const key = [1, 3, 5].map((at, i) => {
    const own = Number.parseInt(lit.key.slice(at, at + 2), 16);
    return Math.round(own + (white[i]! - own) * 0.6)
      .toString(16)
      .padStart(2, '0');
  });
  return { ...lit, key: `#${key.join('')}`, open: 1, tone: lit.key };
}
