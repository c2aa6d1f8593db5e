import { feelingOf } from '../feelings';
import { type Mood, moods } from '../moods';
import { repainted } from '../palettes';
import type { Build, Face } from '../people';
import { pressed } from '../pressing';
import { sittings } from '../sittings';
import { faceOf, personOf, posterOf, type SitterName } from '.';
import { type Feelings, feelingsOf } from './bearings';
import { bust, clothsOf, raisedBy, SHOULDERS } from './bust';
import type { ClothName } from './cloths';
import { HEM } from './cut';
import { upright } from './heads';
import { reachOf, sleeved } from './sleeves';
import { stanceOf } from './stances';

/** How large heads are, so that whoever is small stands lower: at 1, half as wide as the picture. */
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

/** Whoever stands farther away is known by a larger head. */
const LARGE = 1.14;

/** How far anybody may reach from the middle of the picture. */
const ROOM = 488;

/** What lasts of the moods that people have in their portraits. */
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

/** Nobody is surprised or laughs at every moment. */
const FLEETING: readonly string[] = ['surprise', 'laugh'];

/** Somebody of the cast as they stand beside the chat: as in their portrait, down to the waist, and cut out. */
export function figure(
  name: SitterName,
  width: number,
  height: number,
  { mood, changed, isLeft }: { mood?: Mood; changed?: Partial<Face>; isLeft?: boolean } = {},
) {
  const person = personOf(name);
  const poster = { ...posterOf(name), ...(isLeft !== undefined && { isLeft }) };
  const { tall = 1, ...stance } = stanceOf(person);
  const own = { ...faceOf(name), ...changed };
  const usual = poster.mood ?? sittings[person][1];
  const lasting = LASTING[usual] ?? (FLEETING.includes(feelingOf(own)) ? 'smile' : undefined);
  const felt = changed?.mouth ? undefined : (mood ?? lasting);
  const look = { ...own.look, ...poster.look, ...stance.look };
  // Whoever has one arm has no other ways to stand.
  const feelings: Partial<Feelings> = stance.arms?.includes('none') ? {} : feelingsOf(person, own);
  const bearing = (mood && feelings[mood]) ?? stance;
  const bent = { ...look, tilt: (look.tilt ?? 0) + (bearing.tilt ?? 0) };
  const face = upright({ ...own, ...(felt && moods[felt]), look: bent });
  const cloth = dressOf(own, (name === person && stance.cloth) || poster.cloth);
  // Nobody grows or shrinks with what they feel.
  const [half] = SHOULDERS[own.build ?? 'slim'];
  const ways = [stance, ...Object.values(feelings)];
  const reaches = ways.map(way => reachOf(half + (way.shoulders?.[0] ?? 0), cloth, way));
  const [far, near] = [0, 1].map(side => Math.max(...reaches.map(reach => reach[side]!))) as [number, number];
  const size = Math.min(NEAR[own.build ?? 'slim'] * tall, (2 * ROOM) / (far + near));
  // An elbow that would be cut off moves all of them aside.
  const aside = Math.max(0, far * size - ROOM) - Math.max(0, near * size - ROOM);
  const x = 500 + (poster.isLeft ? -aside : aside);
  const foot = (height / width) * 1000;
  const place = `translate(${x} ${foot + 10}) scale(${poster.isLeft ? -size : size} ${size}) skewX(${bearing.lean ?? 0}) translate(-500 ${raisedBy(face) - HEM})`;
  const painted = (drawing?: string) => drawing && repainted(drawing, person, face.colour);
  const { holds, pendant, perched } = stance;
  const stood = bearing === stance ? stance : { ...stance, pose: undefined, acts: undefined, ...bearing };
  const has = { ...stood, holds: painted(holds), pendant: painted(pendant), perched: painted(perched) };
  // Whoever leans comes nearer to the edge.
  const room = (ROOM - Math.abs(aside)) / size - Math.abs(bearing.lean ?? 0) * 15;
  const lower = sleeved(face, cloth, has, { room: [room, room], large: LARGE });
  const drawing = bust(face, { cloth }, { atop: stance.atop, lower, shoulders: bearing.shoulders, large: LARGE });
  return pressed(`<g transform="${place}">${drawing}</g>`, width, height, { looksLeft: poster.isLeft });
}

/** A portrait may show nothing below a scarf. */
const dressOf = (face: Face, cloth?: readonly ClothName[]) =>
  cloth?.[0] === 'muffler' ? [...clothsOf({ ...face, wear: [] }, {}), ...cloth] : clothsOf(face, { cloth });
