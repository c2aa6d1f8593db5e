import type { Build } from '../../bodies/pose';
import { sittings } from '../../bodies/sittings';
import { facing } from '../../bodies/stirring';
import type { Face } from '../../heads/face';
import { feelingOf } from '../../heads/feelings';
import { type Mood, moods } from '../../heads/moods';
import type { Moved } from '../../heads/moving';
import type { Look } from '../../heads/visage/look';
import { pressed } from '../../lib/pressing';
import { repainted } from '../palettes';
import { faceOf, personOf, posterOf, type SitterName } from '.';
import { type Bearing, type Feelings, feelingsOf } from './bearings';
import { bust, clothsOf, raisedBy, SHOULDERS } from './bust';
import type { ClothName } from './cloths';
import { HEM, type Worn } from './cut';
import { upright } from './heads';
import type { Poster } from './poster';
import { raised } from './seat';
import { reachOf, sleeved } from './sleeves';
import type { Stance } from './stance';
import { stanceOf } from './stances';

/** Head size by build, so that small people stand lower; 1 is half the picture's width. */
const NEAR: Record<Build, number> = {
  slim: 0.7,
  strong: 0.7,
  stout: 0.64,
  old: 0.62,
  child: 0.54,
  thin: 0.73,
  dwarf: 0.56,
  small: 0.5,
  imp: 0.46,
  hulk: 0.64,
};

const LARGE = 1.14;

/** Maximum distance between a person's outline and the middle of the picture. */
const ROOM = 488;

const LASTING: Record<string, Mood> = {
  calm: 'calm',
  smile: 'smile',
  smirk: 'smirk',
  thinking: 'thinking',
  laugh: 'smile',
  grin: 'smile',
  wink: 'smirk',
  asleep: 'calm',
};

const FLEETING: readonly string[] = ['surprise', 'laugh'];

interface Posed {
  mood?: Mood;
  changed?: Partial<Face>;
  look?: Partial<Look>;
  isStill?: boolean;
  now?: Moved;
}

function halfOf(own: Face, name: SitterName | undefined, { mood, changed, look: turned, isStill, now }: Posed) {
  const person = name && personOf(name);
  const poster: Partial<Poster> = name ? posterOf(name) : {};
  const { tall = 1, ...stance }: Stance = person ? stanceOf(person) : {};
  const usual = poster.mood ?? (person && sittings[person][1]) ?? '';
  const lasting = LASTING[usual] ?? (FLEETING.includes(feelingOf(own)) ? 'smile' : undefined);
  const felt = changed?.mouth ? undefined : (mood ?? (person && lasting));
  const look = { ...own.look, ...poster.look, ...stance.look, ...turned };
  const feelings: Partial<Feelings> = stance.arms?.includes('none') ? {} : feelingsOf(person, own);
  const moved: Bearing = (mood && feelings[mood]) ?? stance;
  const still: Bearing = isStill ? { ...moved, arms: undefined, acts: undefined, pose: undefined } : moved;
  const bearing: Bearing = now?.act
    ? { ...still, pose: undefined, acts: [now.isBoth ? now.act : undefined, now.act] }
    : still;
  const bent = { ...look, tilt: (look.tilt ?? 0) + (bearing.tilt ?? 0) };
  const face = upright({ ...own, ...(felt && moods[felt]), look: bent });
  const isChanged = name && own.dress !== faceOf(name).dress;
  const cloth = dressOf(own, isChanged ? undefined : (name === person && stance.cloth) || poster.cloth);
  return { person, stance, tall, feelings, bearing, face, cloth };
}

function drawn({ person, stance, bearing, face, cloth }: ReturnType<typeof halfOf>, room: number, now?: Moved) {
  const painted = (drawing?: string) => drawing && person && repainted(drawing, person, face.colour);
  const { holds, pendant, perched } = stance;
  const stood = bearing === stance ? stance : { ...stance, pose: undefined, acts: undefined, ...bearing };
  const has = { ...stood, holds: painted(holds), pendant: painted(pendant), perched: painted(perched) };
  const sleeves = sleeved(face, cloth, has, { room: [room, room], large: LARGE });
  const lower = now?.act
    ? { ...sleeves, before: (worn: Worn) => raised(sleeves.before(worn), { ...now, acts: bearing.acts }) }
    : sleeves;
  return bust(face, { cloth }, { atop: stance.atop, lower, shoulders: bearing.shoulders, large: LARGE });
}

export function figure(
  name: SitterName,
  width: number,
  height: number,
  { mood, changed, isLeft }: { mood?: Mood; changed?: Partial<Face>; isLeft?: boolean } = {},
) {
  const looksLeft = isLeft ?? posterOf(name).isLeft;
  const half = halfOf({ ...faceOf(name), ...changed }, name, { mood, changed });
  const { stance, tall, feelings, bearing, face, cloth } = half;
  const build = face.build ?? 'slim';
  const [broad] = SHOULDERS[build];
  const ways = [stance, ...Object.values(feelings)];
  const reaches = ways.map(way => reachOf(broad + (way.shoulders?.[0] ?? 0), cloth, way));
  const [far, near] = [0, 1].map(side => Math.max(...reaches.map(reach => reach[side]!))) as [number, number];
  const size = Math.min(NEAR[build] * tall, (2 * ROOM) / (far + near));
  const aside = Math.max(0, far * size - ROOM) - Math.max(0, near * size - ROOM);
  const x = 500 + (looksLeft ? -aside : aside);
  const foot = (height / width) * 1000;
  const place = `translate(${x} ${foot + 10}) scale(${looksLeft ? -size : size} ${size}) skewX(${bearing.lean ?? 0}) translate(-500 ${raisedBy(face) - HEM})`;
  const room = (ROOM - Math.abs(aside)) / size - Math.abs(bearing.lean ?? 0) * 15;
  return pressed(`<g transform="${place}">${drawn(half, room)}</g>`, width, height, { looksLeft });
}

export interface Seen extends Posed {
  face: Face;
  name?: SitterName;
  /** Centre and width of the face, in thousandths of the picture's width. */
  at: readonly [x: number, y: number, wide: number];
  looksLeft?: boolean;
}

/** Width and centre of a face, in head coordinates. */
const [FACE, FACE_X, FACE_Y] = [520, 500, 480];

export function halfAt({ face: { stir, ...still }, name, at, looksLeft, ...posed }: Seen) {
  const now = stir?.now;
  const face = now ? facing(still, now) : still;
  const half = halfOf({ ...face, ...posed.changed }, name, { ...posed, ...(now && { now, look: face.look }) });
  const [x, y, wide] = now ? goneTo(at, now, looksLeft) : at;
  const size = wide / FACE / LARGE;
  if (stir) stir.face = { at: [x, y], wide, isLeft: Boolean(looksLeft) };
  const lean = (half.bearing.lean ?? 0) + (now?.lean ?? 0) * 0.5;
  const place = `translate(${x} ${y}) scale(${looksLeft ? -size : size} ${size}) skewX(${lean}) translate(${-FACE_X} ${-FACE_Y})`;
  return `<g transform="${place}" opacity="${now?.opacity ?? 1}">${drawn(half, now?.act ? Math.min(FREE, (ROOM - Math.abs(x - 500)) / size) : FREE, now)}</g>`;
}

export const PORTRAIT = 720;
const goneTo = ([x, y, wide]: Seen['at'], { across = 0, up = 0, near = 1 }: Moved, looksLeft = false) => {
  const unit = Math.max(wide / PORTRAIT, Math.abs(across) / 1250);
  return [x + (looksLeft ? -1 : 1) * across * unit, y - up * (wide / PORTRAIT), wide * near] as const;
};

const FREE = 760;

const dressOf = (face: Face, cloth?: readonly ClothName[]) =>
  cloth?.[0] === 'muffler' ? [...clothsOf({ ...face, wear: [] }, {}), ...cloth] : clothsOf(face, { cloth });
