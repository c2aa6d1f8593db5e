import { place } from '../../../../assets/src/lib/svg';
import { drawnOf } from '../drawn';
import { dressed } from '../dressing';
import { mix, type Point } from '../kit';
import { type Player, playerOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';

/** What somebody puts on and takes off: it is a thing in their hands, and then part of them. */

/** Where on them it is, and how large: across, down, and wide in parts of a head. */
const PLACES: Record<string, readonly [x: number, y: number, wide: number]> = {
  mask: [4, 2, 1.05],
  gasmask: [4, 26, 1],
  goggles: [4, 0, 1.05],
  spectacles: [4, 0, 1],
  headphones: [0, 10, 1.25],
  scarf: [0, 96, 1.1],
  necklace: [0, 130, 0.8],
  medal: [0, 150, 0.5],
  coat: [0, 250, 1.9],
  shirt: [0, 200, 1.6],
  gown: [0, 300, 1.8],
  helmet: [0, -20, 1.35],
  crown: [0, -92, 1.05],
  tophat: [0, -118, 1.25],
  witchhat: [0, -110, 1.7],
  diadem: [0, -80, 1],
};
const HEAD = 118;

function drawnAt(what: Player, [x, y]: Point, high: number, turn = 0) {
  const { drawing, box } = drawnOf(what.thing!);
  const scale = ((PLACES[what.name]?.[2] ?? 1.2) * HEAD * high) / box.width;
  return place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height / 2) }), { x, y, scale, turn });
}

/** With both hands up to the head, or down from it. */
const changing =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, what, to, from } = scene;
    const one = by[0]!;
    const thing = what!;
    const part = isOn ? from(0.12, 0.6) : 1 - from(0.25, 0.75);
    const isWorn = part >= 0.995;
    const away = isOn ? from(0.68, 0.9) : 0;
    const self = playerOf(dressed(one, thing.name, false));
    const [dx, dy] = PLACES[thing.name] ?? [0, -96];
    const { head } = one.act();
    const low: Point = [70 * one.high, head[1] + 190 * one.high];
    const high: Point = [head[0] + dx * one.high, head[1] + dy * one.high];
    const at: Point = [mix(low[0], high[0], part), mix(low[1], high[1], part)];
    const half = ((PLACES[thing.name]?.[2] ?? 1.2) * HEAD * one.high) / 2;
    const reach = isWorn ? 1 - away : 1;
    const isIdle = isWorn && reach < 0.05;
    // Somebody else puts it on their head.
    const other = isOn && to[0]?.isPerson && to[0] !== one ? to[0] : undefined;
    const hands: readonly [Point | undefined, Point | undefined] = isIdle
      ? [undefined, undefined]
      : [
          [at[0] + half * 0.9, mix(low[1] + 60, at[1] + 14, reach)],
          [at[0] - half * 0.9, mix(low[1] + 60, at[1] + 14, reach)],
        ];
    const x = other ? 105 : 0;
    const others = other
      ? other.draw({
          x: -125 * other.high,
          hands: isIdle
            ? undefined
            : [
                [at[0] + x - half, at[1] + 10],
                [at[0] + x - half, at[1] + 20],
              ],
          pose: { gaze: 0.8, face: 'glad', lean: 6 },
        })
      : '';
    return {
      drawing:
        self.draw({
          x,
          hands: other ? undefined : hands,
          pose: {
            face: isOn && isWorn ? (thing.name === 'mask' ? 'sly' : 'proud') : 'calm',
            nod: isWorn ? -3 : 4,
            gaze: other ? -0.5 : 0.1,
          },
        }) +
        drawnAt(thing, [at[0] + x, at[1]], one.high, (1 - part) * 8) +
        others,
      view: {
        x: other ? 10 : 0,
        y: head[1] + (other ? 120 : 90) * one.high,
        zoom: mix(other ? 1.5 : 1.9, other ? 1.7 : 2.3, from(0, 1)) / Math.max(0.6, one.high),
      },
      isNear: !other,
      isAlone: true,
    };
  };

const isWearable = ({ by, what }: Scene) => by[0]?.isPerson === true && what?.thing !== undefined && what.high < 0.9;

export const wearing: Deeds = {
  don: [{ when: isWearable, play: changing(true) }],
  doff: [{ when: isWearable, play: changing(false) }],
};
