/*
 * Draws a detective who kneels in a street at night and picks something up, a red shoe unless the
 * scene names another thing. Kneeling, reaching and lifting follow one another, and the find's
 * position is worked out once and shared by the hand, the object and its glow. Rain is the default
 * and is left out when the told text speaks of snow, sun, dryness or a desert.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { cone } from '../adventure/frame';
import { composed, squareOf } from './square';

/** What lies in the rain. */

const heel =
  fill(
    'M-70 0Q-84 -10 -60 -22Q-20 -30 12 -74Q22 -92 44 -92Q58 -88 56 -70Q58 -40 62 0H50Q44 -34 38 -44Q16 -20 -8 -4Q-30 2 -70 0Z',
    '#D8202E',
  ) + fill('M-60 -16Q-20 -26 14 -70Q-14 -24 -58 -10Z', '#FF8A8A');

/** "A detective kneels down in the rain and picks up a single red shoe." */
export function clue(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const thing = scene.what?.thing;
  // With no thing at all the shoe is drawn, and the test stops there, so the name is read only
  // when scene.what exists.
  const isShoe = !thing || /shoe|heel|slipper|sandal/.test(scene.what!.name);
  const [kneels, lifts] = [from(0.1, 0.3), from(0.42, 0.66)];
  const isWet = !/\b(?:snow|sun|dry|desert)\b/i.test(told);
  const x = -96;
  const lies: Point = [116, 344];
  const at: Point = [mix(lies[0], 82, lifts), mix(lies[1], -6, lifts)];
  // The hand arrives at 0.4 and the lift starts at 0.42, so the find does not move before it is
  // touched.
  const takes = from(0.3, 0.4);
  const kneeling = postures.kneel(now, kneels);
  // The hand gets a target once kneels passes 0.5, and the pose drops its own arms at that same
  // point, so the two do not compete. The lean grows from 3 to 19 and returns to 3 with the lift.
  const person = one.act({
    x,
    y: 360,
    scale: one.isPerson ? 1.42 : Math.min(3, 480 / one.tall),
    hands:
      one.isPerson && kneels > 0.5 ? [[mix(x + 130, at[0], takes), mix(160, at[1] - 6, takes)], undefined] : undefined,
    pose: {
      ...kneeling,
      arms: kneels > 0.5 ? undefined : kneeling.arms,
      lean: mix(0, 16, kneels) * (1 - lifts) + 3,
      nod: mix(10, 0, lifts),
      gaze: 0.9,
      face: lifts > 0.5 ? 'thinking' : 'stern',
      wind: 0.15,
      wave: now,
    },
  });
  const street =
    rect(-1400, -1400, 2800, 1700, beam(['#0E1530', '#2A3A66', '#4A5A86'], 0, -800, 0, 240)) +
    many(14, 5, ({ between }, i) => {
      // Windows may run past the foot of a low house: at height 340 the last row ends at y 252.
      // The street, painted afterwards from y 228, covers that.
      const [hx, up] = [-1000 + i * 150, between(340, 640)];
      return (
        rect(hx, 230 - up, 146, up, i % 2 ? '#1A2444' : '#202C50') +
        times(10, n =>
          rect(hx + 22 + (n % 2) * 64, 262 - up + Math.floor(n / 2) * 72, 30, 42, '#F4C870', 3, {
            opacity: between(0, 1) > 0.7 ? 0.85 : 0.07,
          }),
        )
      );
    }) +
    rect(-1400, 228, 2800, 1300, beam(['#34426A', '#141B34'], 0, 228, 0, 700)) +
    line('M-1400 286H1400', '#56668E', 8) +
    times(9, i => disc(-700 + i * 190, 330 + (i % 3) * 64, 92, '#6A80B4', 13, { opacity: 0.35 }));
  const lamp =
    rect(268, -380, 16, 650, '#0C1224', 6) +
    rect(250, 244, 52, 30, '#0C1224', 6) +
    line('M276 -374Q276 -430 206 -430', '#0C1224', 14) +
    fill('M166 -392L180 -434H232L246 -392Z', '#0C1224') +
    rect(176, -394, 60, 12, '#FFF2C0', 6);
  const rain = isWet
    ? many(90, 9, ({ between }) => {
        const [rx, own] = [between(-820, 880), (now * between(1.6, 2.2) + between(0, 1)) % 1];
        return line(`M${rx - own * 60} ${-820 + own * 1500}l-6 ${between(40, 66)}`, '#BFD4F4', 3.4, { opacity: 0.5 });
      }) +
      many(26, 11, ({ between }) => {
        // Every splash widens from 6 to 32 and fades to nothing, so its restart does not show.
        const own = (now * 1.9 + between(0, 1)) % 1;
        return disc(between(-460, 460), between(300, 560), 6 + 26 * own, 'none', 2 + 6 * own, {
          stroke: '#BFD4F4',
          strokeWidth: 3,
          opacity: 0.7 * (1 - own),
        });
      })
    : '';
  const found = place(isShoe ? heel : propOf(thing!, 100), {
    x: at[0],
    y: at[1] + (lifts > 0 ? 24 : 0),
    scale: 1.16,
    turn: -12 * lifts,
  });
  return composed(square, street + lamp + cone(206, -390, 400, 330, '#FFE6A8', 0.2) + person.drawing + found + rain, {
    push: 0.06,
    near: 1 + 0.3 * from(0.56, 0.8),
    at: [20, 0],
    up: 20,
    glow: shine(206, -390, 300, '#FFE6A8', 0.7) + shine(at[0], at[1] - 30, 170, '#FF8A7A', 0.3 + 0.25 * lifts),
  });
}
