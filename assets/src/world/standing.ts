import type { ArmsOf, AttitudeName } from './attitudes';
import { type Bearing, bearingOf, playerBearing } from './bearings';
import { type PoseName, posed } from './body';
import { compose } from './compose';
import { covers } from './covers';
import { type FaceName, faces } from './faces';
import { homeOf } from './figures';
import { about } from './keepsakes/about';
import { light } from './light';
import type { Mood } from './moods';
import type { Build, Face, Wear } from './people';
import { measured, person } from './person';
import { places } from './places';
import { playerFaces } from './players';
import { type Press, pressed, pressOnto } from './pressing';
import { skullOf } from './stature';

/** Where the crown of somebody who is fully grown stands in the frame, and how tall they are, in its widths. */
const [CROWN, TALL, HEAD] = [0.19, 1.76, 1];
const FLOOR = CROWN + TALL * HEAD;
/** Faces are read from far away: heads are somewhat larger than in life. */
const SKULL = 1.16;

const HIGH: Wear[] = ['horns', 'crown', 'tophat', 'tricorn', 'cloud', 'cap'];

/** How far somebody steps aside, so that the hand that they hold out stays in the frame. */
const aside: Partial<Record<PoseName, number>> = {
  reach: 0.14,
  offer: 0.16,
  carry: 0.14,
  guard: 0.08,
  stoop: 0.08,
  wave: 0.06,
};

/** The same, for whoever holds something: as far as it needs. */
function asideOf({ pose, grasps }: Bearing, size: number, build: Build = 'slim') {
  if (!grasps) return aside[pose] ?? 0;
  const [neck] = measured(build).neckOf(posed(pose, undefined));
  const far = Math.max(...grasps.map(({ at, span }) => neck + at[0] + Math.max(40, span.right)));
  return Math.min(0.24, Math.max(0, (far * size) / 1000 - 0.44));
}

/** How high somebody reaches, and what they hold, above where they stand; and at least so much is free above it. */
const topOf = ({ pose, grasps = [] }: Bearing, face: Face) => {
  const [, neck] = measured(face.build ?? 'slim').neckOf(posed(pose, undefined));
  const head = skullOf(face);
  const crown = head.size * SKULL * 880 - head.y;
  return (-neck + Math.max(crown, ...grasps.map(({ at, span }) => -at[1] - span.top))) / 1000;
};
const FREE = 0.03;

/** What feelings do to more than a face. */
const moved: Partial<Record<Mood, AttitudeName>> = {
  laugh: 'laughing',
  smirk: 'farHip',
  thinking: 'pondering',
  surprise: 'startled',
  worry: 'wringing',
  anger: 'bristling',
  sorrow: 'drooping',
  wink: 'hipshot',
};

/** Somebody of the cast as they stand before you, looking to one side. */
export function posture(name: FaceName, mood?: Mood) {
  const { tall = 1, flip, ...bearing } = bearingOf(name);
  const { wear = [], gloves, ...held } = about[name] ?? {};
  const own = faces[name];
  const usual = bearing.attitude ?? 'relaxed';
  const attitude = (mood && moved[mood]) ?? usual;
  // What is under an arm stays there.
  const armsOf = (['farArmpit', 'armpit'] as const).map(under =>
    held.worn?.some(({ at }) => at === under) ? usual : attitude,
  ) as unknown as ArmsOf;
  const face: Face = {
    ...own,
    ...(mood && { mouth: mood }),
    ...(wear.length && { wear: [...(own.wear ?? []), ...wear] }),
    ...(gloves && { gloves }),
  };
  const isChild = face.build === 'child';
  // Whoever is small stands nearer, so that the face can be read.
  const size = TALL * tall * (isChild ? 1.1 : 1);
  const isTiny = tall < 0.7;
  // And whoever is tall, a little, or wears something high.
  const near = Math.max(0, tall - 1) * 1.1 + (face.wear?.some(one => HIGH.includes(one)) ? 0.07 : 0);
  const foot = isTiny
    ? 1.6
    : Math.max(FLOOR + (isChild ? -0.12 : near), topOf({ ...bearing, ...held }, face) * size + FREE);
  const x = 0.5 - asideOf({ ...bearing, ...held }, size, face.build) * (flip ? -1 : 1);
  // Whoever is seen down to the feet throws a shadow where they stand.
  const ground = isTiny
    ? `<ellipse cx="${x * 1000}" cy="${foot * 1000 - 2}" rx="${size * 130}" ry="${size * 17}" fill="#06040C" fill-opacity="0.5"/>`
    : '';
  const drawing = `${ground}<g transform="translate(${x * 1000} ${foot * 1000}) scale(${flip ? -size : size} ${size})">${person(face, { ...bearing, ...held, attitude, armsOf, skull: SKULL, isPosing: true })}</g>`;
  return { drawing, flip };
}

/** The same, cut out, as the places of their story are printed. */
export function figure(name: FaceName, width: number, height: number, mood?: Mood) {
  const story = homeOf(name);
  const { drawing, flip } = posture(name, mood);
  return pressed(drawing, width, height, printOf(story, flip));
}

/** How people are printed who stand in the places of a story. */
const printOf = (story: string, flip?: boolean): Press => ({
  manner: places[story]!.manner,
  looksLeft: flip,
  key: covers[story]!.lit.key,
});

/** Whom a story suggests to play, to the waist. */
export function playerPosture(story: string) {
  const { tall = 1, flip, ...bearing } = playerBearing(story);
  const size = 2.1 * tall;
  const x = 0.5 - asideOf(bearing, size, playerFaces[story]!.build) * (flip ? -0.9 : 0.9);
  const foot = 0.27 + HEAD * 2.1 + (tall - 1);
  const drawing = `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${flip ? -size : size} ${size})">${person(playerFaces[story]!, { ...bearing, skull: SKULL })}</g>`;
  return { drawing, flip };
}

/** The same in the middle of the story. */
export async function player(story: string, width: number, height: number) {
  const cover = covers[story]!;
  const { drawing, flip } = playerPosture(story);
  const canvas = compose(cover, width, height, { people: false });
  canvas.paint(null, light(cover.lit.shadow, 0.25), 0.35);
  pressOnto(canvas, drawing, { ...printOf(story, flip), sinking: 0.2 });
  return canvas.develop({ grain: 0.006 });
}
