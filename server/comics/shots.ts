import { covers } from '../../assets/src/world/covers';
import { type FaceName, faces } from '../../assets/src/world/faces';
import { manners } from '../../assets/src/world/gestures';
import { dice } from '../../assets/src/world/light';
import { moods } from '../../assets/src/world/moods';
import type { Face } from '../../assets/src/world/people';
import { playerFaces } from '../../assets/src/world/players';
import { readerFaces } from '../../assets/src/world/readers';
import { anybody, hashOf, read } from '../drawing/reading';
import type { Source } from '../media/files';
import type { Person, Shot, ShotLit } from './panel';

/** What one picture of a reply is to show, as the server knows it. */
export interface Wish {
  place?: Source;
  /** Without a picture they are drawn as they are described. */
  people: { id: string; picture?: Source; about: string; mood?: string }[];
  speech: string[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  isLoud?: boolean;
  hasPlayer?: boolean;
  /** What it is like there just now, in words. */
  told: string;
}

const PLAIN_LIT: ShotLit = { key: '#FFF0DC', shadow: '#3A2E6A', from: 'right', open: 1 };

/** Finds a view for each wish. Whoever stands on the left stays there, as long as the scene lasts. */
export function shotsOf(wishes: readonly Wish[]): Shot[] {
  const seen: string[] = [];
  return wishes.map(({ place, people, speech, caption, isCaptionLast, noise, isLoud, hasPlayer, told }, i): Shot => {
    for (const { id } of people) if (!seen.includes(id)) seen.push(id);
    const [first] = people;
    const before = wishes[i - 1]?.people[0];
    // Whoever is spoken to is there as well, the first time that somebody else answers.
    const listener = first && before && speech.length && !isLoud && before.id !== first.id ? [before] : [];
    const scene = place && sceneAt(place.path);
    const { hour, weather } = read(told);
    return {
      place: place?.file,
      scene: place?.path === `scenes/${scene}.webp` ? scene : undefined,
      lit: scene ? daylight(covers[scene]!.lit) : PLAIN_LIT,
      people: [...people, ...listener].slice(0, 2).map(personOf),
      speech: speech.map(text => ({ text, by: 0 })),
      caption,
      isCaptionLast,
      noise,
      view: !first ? 'wide' : isLoud || (!listener.length && i % 2) ? 'close' : 'middle',
      isLoud,
      hasPlayer,
      hour,
      weather,
      isOther: first && seen.indexOf(first.id) % 2 === 1,
    };
  });
}

const sceneAt = (path: string) => {
  const [, name = ''] = /^(?:scenes|covers|wide)\/([\w-]+)\.webp$/.exec(path) ?? [];
  return Object.keys(covers).find(one => one === name || name.startsWith(`${one}-`));
};

function personOf({ picture, about, mood = '' }: Wish['people'][number]): Person {
  const face = picture ? faceAt(picture.path) : faceOf(about);
  if (!face) return { picture: picture?.file };
  if (!Object.hasOwn(moods, mood)) return { face };
  const now = mood as keyof typeof moods;
  return { face: { ...face, ...moods[now] }, hand: manners[now] };
}

/** Somebody as they are described: the same words are always the same face. */
function faceOf(about: string): Face {
  const random = dice(hashOf(about));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  return read(about).people[0] ?? anybody(pick, /\b(she|her)\b/i.test(about));
}

/** Somebody of the sample world, whose picture can be drawn anew. */
function faceAt(path: string): Face | undefined {
  const [, name = ''] = /^(?:faces|figures)\/([\w/-]+)\.webp$/.exec(path) ?? [];
  const known = Object.keys(faces).find(one => one === name || name.startsWith(`${one}-`));
  if (known) return faces[known as FaceName];
  const [group = '', who = ''] = name.split('/');
  return group === 'readers' ? readerFaces[who] : who === 'player' ? playerFaces[group] : undefined;
}

/** The light of a cover, white enough for the colours of skin and cloth. */
function daylight(lit: ShotLit): ShotLit {
  const white = [255, 240, 222];
  const key = [1, 3, 5].map((at, i) => {
    const own = Number.parseInt(lit.key.slice(at, at + 2), 16);
    return Math.round(own + (white[i]! - own) * 0.6)
      .toString(16)
      .padStart(2, '0');
  });
  return { ...lit, key: `#${key.join('')}`, open: 1, tone: lit.key };
}
