/*
 * Shows what becomes of one person after a blow in the take before. culpritOf searches that take
 * for the other person, and ends lets the scene play only if there is one. felled then chooses
 * between a plunge from a height, a fall into water and sinking to the ground, and the culprit is
 * in the picture each time. Positions come from the time of the scene, so a frame needs none
 * before it.
 */
import { beam } from '../../../../art/lib/svg';
import { disc, fill, many, mix, type Point, rect } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import { isWeapon, weapon, weaponIn } from '../weapons';

/** What becomes of whoever was hit, shot or pushed. */

const BLOWS = /^(?:strike|shoot|fight|push|cast|hug|place)$/;
/** Who did it in the take before. */
const culpritOf = ({ before, players, by }: Scene): Player | undefined => {
  const last = before.at(-1);
  const [victim] = by;
  if (!last || !BLOWS.test(last.deed) || !victim) return undefined;
  // Those who did it are searched before those it was done to, and whoever is first and not the
  // victim is taken. If A fights B and then A falls, A is skipped and B is found in to. An id
  // without a player ends the search with undefined, and then there is no culprit.
  const one = [...last.by, ...(last.to ?? [])].map(id => players[id]).find(id => id !== victim);
  return one?.isPerson && victim.isPerson ? one : undefined;
};

/**
 * Draws nothing at 0 or below and from 1 on, so callers can pass a plain share of time. In between
 * the ring widens to 170 * size while it fades.
 */
export const splashed = (x: number, y: number, part: number, size = 1) =>
  part <= 0 || part >= 1
    ? ''
    : disc(x, y, 170 * size * part, 'none', 26 * size * part, {
        stroke: '#EAF8FF',
        strokeWidth: 9,
        opacity: 1 - part,
      }) +
      many(26, 7, ({ between }) => {
        // Half a sine wave: a drop with 300 is 300 up at part 0.5 and about 93 at 0.9, so it rises
        // and falls back while it drifts outwards.
        const up = between(160, 460) * size * Math.sin(Math.PI * part);
        return disc(x + between(-210, 210) * size * part, y - up, between(7, 22) * size, '#DDF2FF', undefined, {
          opacity: 1 - part * 0.6,
        });
      });

/** Deep below whoever pushed them. */
function plunging(scene: Scene, one: Player, other: Player): Shown {
  const { from, time, isNight, setting } = scene;
  const down = from(0, 1);
  const air = isNight
    ? ['#141C3A', '#3A4A78']
    : /\b(?:sunset|dusk|evening|dawn)\b/.test(setting)
      ? ['#6A4A88', '#F0A070']
      : ['#6AA8D8', '#D8ECF6'];
  // The order makes the depth: sky and streaks, then the culprit, then the rock over their feet,
  // and last the one who falls, who grows from 0.6 to 0.95 on the way towards us.
  return {
    drawing:
      rect(-1600, -1200, 3200, 2400, beam(air, 0, -900, 0, 300)) +
      many(12, 4, ({ between }) => {
        const [x, y] = [between(-800, 800), between(-900, 900)];
        // Streaks rushing up make the fall fast. The remainder brings them round again and keeps
        // its sign: y = 100 gives -1200 + 300 = -900 at time 0.5, and -180 + 300 = 120 at time
        // 0.8.
        return rect(x, ((y - time * 2600) % 1800) + 300, 5, between(90, 240), '#FFFFFF', 3, { opacity: 0.4 });
      }) +
      other.draw({
        x: -250,
        y: -395,
        scale: 0.56,
        isAloft: true,
        pose: { gaze: 0.9, nod: 22, lean: 12, face: 'stern' },
      }) +
      fill('M-1600 -400H-170V-372L-200 -320L-330 -250V900H-1600Z', '#6E687C') +
      fill('M-1600 -400H-170V-372H-1600Z', '#8E889C') +
      one.draw({
        x: mix(-70, 130, down),
        y: mix(-430, 20, down),
        flip: true,
        isAloft: true,
        turn: mix(20, 100, down),
        scale: mix(0.6, 0.95, down),
        pose: {
          face: 'scream',
          wind: 0.9,
          wave: time * 4,
          arms: [
            [150, 165],
            [-140, -160 + 20 * Math.sin(time * 30)],
          ],
          legs: [
            [50, 70],
            [-40, 10],
          ],
        },
      }),
    view: { x: 0, y: -290, zoom: 1 },
    isWhole: true,
    isAlone: true,
  };
}

/** They sink down, or are gone in the water, and the other stands there. */
function felled(scene: Scene): Shown {
  const { by, from, beat, ground } = scene;
  const one = by[0]!;
  // Never undefined here, because the test in ends has asked culpritOf already.
  const other = culpritOf(scene)!;
  // The weapon belongs to the blow, so the tool of the take before is put into this beat for the
  // lookup.
  const tool = weaponIn({ ...scene, beat: { ...beat, tool: scene.before.at(-1)?.tool } });
  const isWet = beat.way === 'water';
  // Water goes first: with that way even a fall from a cliff ends in the pool below.
  if (!isWet && (beat.way === 'off' || /^(?:cliff|roof|balcony|gorge)$/.test(ground)))
    return plunging(scene, one, other);
  const x = -210;
  const stands = other.draw({
    x,
    hands: isWeapon(tool.name) ? [undefined, [x + 40 * other.high, -other.tall * 0.42]] : undefined,
    holds: [undefined, isWeapon(tool.name) ? { drawing: weapon(tool.name, tool.colour), turn: 128 } : undefined],
    pose: { gaze: 0.9, nod: 8 * from(0.4, 0.7), face: isWet ? 'grin' : 'stern' },
  });
  // They sway first and drop after, with a small overlap. The square makes the drop start slowly
  // and speed up: half of its time gives only 0.25 of the way.
  const [sway, down] = [from(0, 0.3), from(0.28, 0.58) ** 2];
  const spread: readonly [Point, Point] = [
    [mix(60, 150, sway), mix(90, 170, sway)],
    [-mix(40, 140, sway), -mix(50, 168, sway)],
  ];
  if (isWet) {
    const start = 60;
    const goal: Point = [330, 60];
    // A hop over the edge. Halfway across, x is 195 and the sine lifts them by the full 90; by the
    // end the sine is 0 again and down alone decides the height.
    const at: Point = [
      mix(start, goal[0], from(0.05, 0.5)),
      mix(0, goal[1], down) - 90 * Math.sin(Math.PI * from(0.05, 0.5)),
    ];
    // Swaps the falling figure for the one in the water. The splash has begun by then and draws
    // the eye from the jump between the two.
    const isIn = down > 0.96;
    const pool = (y: number) =>
      fill(`M90 ${y + 60}Q160 ${y - 6} 330 ${y}T900 ${y - 8}H1700V900H60Q40 ${y + 130} 90 ${y + 60}Z`, '#3E92C4');
    // Once they are in, a second pool is laid over the body, so that only what is above its edge
    // can be seen. The splash goes over everything.
    return {
      drawing:
        stands +
        pool(30) +
        (isIn
          ? one.draw({
              x: goal[0],
              y: mix(240, 210, from(0.7, 0.9)),
              isAloft: true,
              pose: { face: 'pain', arms: spread },
            }) + pool(72)
          : one.draw({
              x: at[0],
              y: at[1],
              flip: true,
              isAloft: true,
              turn: mix(0, 70, from(0.05, 0.6)),
              pose: {
                face: 'scream',
                arms: spread,
                legs: [
                  [40, 60],
                  [-30, 10],
                ],
                wind: 0.4,
              },
            })) +
        splashed(goal[0], 70, from(0.5, 0.95), 1.1),
      isAlone: true,
      view: { x: 40, y: -230, zoom: 1.08 },
    };
  }
  // As down goes to 1 the body turns by 86 and the swing of the legs fades with 1 - down, so they
  // lie still at the end. The eyes shut from 0.6 on, before the body is quite down.
  return {
    drawing:
      stands +
      one.draw({
        x: mix(70, 20, down),
        y: -34 * down,
        flip: true,
        turn: 86 * down,
        isAloft: down > 0,
        pose: {
          face: down > 0.6 ? 'shut' : 'pain',
          legs: [
            [mix(12, 8, down) + 40 * sway * (1 - down), mix(4, 4, down) - 40 * sway * (1 - down)],
            [-mix(12, 4, down) + 30 * sway * (1 - down), -mix(10, 6, down) - 50 * sway * (1 - down)],
          ],
          arms: [
            [mix(30, 14, down), mix(-30, 20, down)],
            [mix(-20, 30, down), mix(60, 50, down)],
          ],
          lean: -8 * sway,
        },
      }),
    isAlone: true,
    view: { x: 0, y: -240, zoom: mix(1.2, 1.3, from(0, 1)) },
  };
}

/**
 * Both parts of the test are needed: felled takes by[0] as the only victim and relies on a
 * culprit.
 */
export const ends = {
  fall: [{ when: (scene: Scene) => scene.by.length === 1 && culpritOf(scene) !== undefined, play: felled }],
} satisfies import('.').Deeds;
