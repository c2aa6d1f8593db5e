import { shade } from '../../../assets/src/lib/colour';
import { beam, place } from '../../../assets/src/lib/svg';
import { drawnOf } from './drawn';
import { line, many, rect } from './kit';
import type { Player, Scene, Shown } from './stage';

/**
 * What is seen from very near by: hands, and the thing that all of it is about. 0, 0 is the middle of the picture, 620 to each side
 * and 440 up and down are seen in all shapes.
 */

const [ZOOM, Y] = [2.1, -150];
/** Everything that is farther away is out of focus; the camera comes a little nearer. */
export const insert = ({ time }: Scene, drawing: string, { zoom = 1, x = 0, y = 0 } = {}): Shown => ({
  drawing: place(drawing, { y: Y, scale: 1 / ZOOM }),
  view: { x: x / ZOOM, y: Y + y / ZOOM, zoom: ZOOM * zoom * (1 + 0.05 * time) },
  isNear: true,
  isAlone: true,
});

const WOODS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:lab|space|ship|hospital|clinic|morgue|bathroom|operating)/, '#C4D0DC'],
  [/\b(?:castle|cellar|dungeon|tavern|hut|attic|crypt|cave)/, '#7E5438'],
  [/\b(?:kitchen|cafe|diner|bakery|restaurant)/, '#D8A878'],
];
/** A table that fills the lower part of the picture; what lies on it stands at some 250. */
export function tabletop({ setting }: Scene, y = 130) {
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
  const { drawing, box } = drawnOf({ ...one.thing!, ...as });
  return place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height) }), {
    scale: Math.min(wide / box.width, high / box.height),
  });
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
