import { shade } from '../../../art/lib/colour';
import { box } from '../../../art/lib/path';
import { beam, group, place } from '../../../art/lib/svg';
import type { Thing, ThingName } from '../../../art/things/drawn';
import { writingIn } from '../written';
import { drawnOf } from './drawn';
import { type Grip, type Hand, handWith } from './hands';
import { gripOf, heldAt } from './holding';
import { line, many, rect } from './kit';
import type { Player, Scene, Shown } from './stage';

/**
 * What is seen from very near by: hands, and the thing that all of it is about. 0, 0 is the middle of the picture, 620 to each side
 * and 440 up and down are seen in all shapes.
 */

const [ZOOM, Y] = [2.4, -150];
/** Everything that is farther away is out of focus; the camera comes a little nearer. */
export const insert = ({ time }: Scene, drawing: string, { zoom = 1, x = 0, y = 0 } = {}): Shown => ({
  drawing: place(drawing, { y: Y, scale: 1 / ZOOM }),
  view: { x: x / ZOOM, y: Y + y / ZOOM, zoom: ZOOM * zoom * (1 + 0.05 * time) },
  isNear: true,
  isDetail: true,
  isAlone: true,
});

const WOODS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:lab|space|ship|hospital|clinic|morgue|bathroom|operating)/, '#C4D0DC'],
  [/\b(?:castle|cellar|dungeon|tavern|hut|attic|crypt|cave)/, '#7E5438'],
  [/\b(?:kitchen|cafe|diner|bakery|restaurant)/, '#D8A878'],
];
/** A table that fills the lower part of the picture; what lies on it stands at some 250. Outside, there is the ground. */
export function tabletop({ setting, isIndoors }: Scene, y = 130) {
  if (!isIndoors) return '';
  const wood = WOODS.find(([told]) => told.test(setting))?.[1] ?? '#B07C50';
  return (
    rect(-1400, y, 2800, 1500, beam([wood, shade(wood, 0.22)], 0, y, 0, y + 700)) +
    rect(-1400, y, 2800, 14, shade(wood, -0.2)) +
    many(9, 7, ({ between }) => {
      const [x, at] = [between(-900, 700), y + between(50, 420)];
      return line(`M${x} ${at}q${between(60, 120)} ${between(-8, 8)} ${between(160, 300)} 0`, shade(wood, 0.16), 5);
    })
  );
}

/** It stands on 0, 0, and is so large that it's seen well: no larger than that room. */
export function large(one: Pick<Player, 'thing'>, wide = 520, high = 420, as = {}) {
  const thing = { ...one.thing!, ...as };
  const { box } = drawnOf(thing);
  return standing(thing, Math.min(wide / box.width, high / box.height));
}
function standing(thing: Thing, scale: number) {
  const { drawing, box } = drawnOf(thing);
  return place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height) }), { scale });
}

/** A part of a take as a take of its own: its time goes from 0 to 1 again. */
export function during(scene: Scene, start: number, end: number): Scene {
  const time = Math.min(1, Math.max(0, (scene.time - start) / (end - start)));
  const seconds = scene.seconds * (end - start);
  return { ...scene, time, seconds, from: (a, b) => soft((time - a) / (b - a)) };
}
const soft = (part: number) => {
  const own = Math.min(1, Math.max(0, part));
  return own * own * (3 - 2 * own);
};

type Play = (scene: Scene) => Shown | string;
/**
 * First somebody at it, then the same from near by. Where there is no time for both, the second is enough if one knows them by
 * then.
 */
export const twice =
  (first: Play, second: Play, cut = 0.42): Play =>
  scene => {
    const isKnown = scene.before.some(({ by }) => by.some(id => scene.beat.by.includes(id)));
    if (scene.seconds < 1.6) return (isKnown ? second : first)(scene);
    return scene.time < cut ? first(during(scene, 0, cut)) : second(during(scene, cut, 1));
  };

export const handOf = ({ look }: Partial<Pick<Player, 'look'>>): Hand => look ?? { skin: '#EDB892', coat: '#5A5A78' };

const TINY = /^(?:ring|pearl|pill|tooth|bullet|shirtbutton|coin|pebble|key|earring|gem|diamond)$/;
interface Hold {
  size?: number;
  /** How the thing is turned in the hand, in degrees. */
  tilt?: number;
  grip?: Grip;
}
/** How large a thing is in a hand, and how far its foot is from there. */
export function holdOf(thing: Thing, { size = 1, grip = gripOf(thing.name) }: Hold = {}) {
  const { box } = drawnOf(thing);
  const [wide, high] = grip === 'fist' ? [560, 560] : grip === 'pinch' ? [430, 340] : [420, 330];
  const scale = size * (TINY.test(thing.name) ? 0.6 : 1) * Math.min(wide / box.width, high / box.height);
  const foot: readonly [number, number] =
    grip === 'fist'
      ? [0, box.height * heldAt(thing.name) * scale]
      : grip === 'pinch'
        ? [-box.width * 0.32 * scale, box.height * 0.3 * scale]
        : [-30, 6];
  return { grip, scale, foot };
}

/** Somebody's hand with a thing in it, as it is seen from near by: the hand is on 0, 0, or below the thing. */
export function inHand(one: Partial<Pick<Player, 'look'>>, thing: Thing, hold: Hold = {}) {
  const { grip, scale, foot } = holdOf(thing, hold);
  return handWith(
    handOf(one),
    grip,
    place(place(standing(thing, scale), { x: foot[0], y: foot[1] }), { turn: hold.tilt ?? 0 }),
  );
}

/** Whatever one writes with, between finger and thumb: its point is on 0, 0. */
export function penIn(one: Partial<Pick<Player, 'look'>>, name: string, size = 1) {
  const { drawing, box } = drawnOf({ name: name as ThingName });
  const scale = (size * 250) / Math.max(box.width, box.height);
  // They are drawn with their point at the left, below.
  const [x, y] = [box.width * 0.4 * scale, -box.height * 0.4 * scale];
  const pen = place(drawing, { x: -box.x * scale - x, y: -(box.y + box.height) * scale - y, scale });
  return place(handWith(handOf(one), 'pinch', pen), { x, y });
}

/** Only that part of a drawing. */
export const only = (drawing: string, x: number, y: number, wide: number, high: number) =>
  group({ clip: box(x, y, Math.max(1, wide), Math.max(1, high)) }, drawing);

/** What is to be read there, if the wish tells of something written. */
export const textIn = ({ players }: Pick<Scene, 'players'>) =>
  players.find(({ thing }) => thing && writingIn(thing.name))?.thing?.name;
