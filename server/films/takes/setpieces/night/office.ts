/*
 * Draws a detective in one of two night scenes. The told text decides whether sleuthing hands over
 * to board, where red strings spread between photographs until one is ringed, or builds the desk
 * scene itself. At the desk, words about drink or rain and the presence of somebody in scene.to
 * switch on the glass, the raindrops and the visitor. Both scenes get their detective from
 * sleuthOf and use the same study as backdrop.
 */
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { curl } from '../adventure/frame';
import { extra, going } from '../kit';
import { composed, squareOf } from './square';
import { study } from './study';

/** A detective at work: at the desk at night, before a wall of photographs, or when somebody comes in who needs help. */

const snapshot = (i: number) =>
  place(
    rect(-42, -54, 84, 108, '#FFFDF4', 3) +
      rect(-34, -46, 68, 74, ['#8AA8B8', '#B8A88A', '#A88A9A', '#8AA88E'][i % 4]!) +
      (i % 3 === 1
        ? fill('M-34 28L-10 -16L8 10L18 -4L34 28Z', '#4A5A5E')
        : disc(0, -12, 15, ['#F0C8A0', '#8A5A3E', '#D8A878'][i % 3]!, 18) +
          fill('M-26 28Q-22 4 0 3Q22 4 26 28Z', ['#A83A4A', '#3A4A6A', '#5A4A3A'][i % 3]!)) +
      disc(0, -52, 7, '#E8302E'),
    { turn: ((i * 37) % 17) - 8 },
  );

/** An office may be all that is told of them. */
const sleuthOf = ({ by }: Scene) => by[0] ?? extra('a detective');

/** "A detective looks at a wall of photographs with red string." */
function board(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = sleuthOf(scene);
  // The strings refer to places in this list, so it can't be reordered alone. Pin 4 is the hub:
  // five of the eight strings end there, and the ring is drawn round its point, 90 and -160.
  const pins: readonly Point[] = [
    [-130, -310],
    [40, -350],
    [220, -300],
    [-90, -130],
    [90, -160],
    [270, -120],
    [-10, 30],
    [180, 40],
  ];
  const strings: readonly (readonly [number, number])[] = [
    [0, 1],
    [1, 4],
    [2, 4],
    [3, 4],
    [5, 4],
    [6, 4],
    [7, 5],
    [0, 3],
  ];
  const drawn = strings
    .map(([a, b], i) => {
      // A string starts 0.07 after the one before and needs 0.08, so neighbours overlap briefly.
      // The last runs from 0.59 to 0.67 and is done before knows starts at 0.72. Taking 52 off y
      // lifts the ends from a photograph's middle to about its red pin.
      const part = from(0.1 + i * 0.07, 0.18 + i * 0.07);
      const [p, q] = [pins[a]!, pins[b]!];
      return part <= 0
        ? ''
        : line(`M${p[0]} ${p[1] - 52}L${mix(p[0], q[0], part)} ${mix(p[1], q[1], part) - 52}`, '#E8302E', 6);
    })
    .join('');
  // One value drives the discovery: the hand goes up to the photographs, the ring grows, the face
  // turns to shock above 0.4 and near rises to 1.16.
  const knows = from(0.72, 0.8);
  const x = -270;
  const person = one.draw({
    x,
    y: 400,
    scale: one.isPerson ? 1.26 : Math.min(3, 460 / one.tall),
    hands: one.isPerson
      ? knows > 0.2
        ? [[mix(x + 100, 20, knows), mix(0, -150, knows)], undefined]
        : [
            [x + 66, -60],
            [x + 30, 60],
          ]
      : undefined,
    pose: {
      face: knows > 0.4 ? 'shocked' : 'thinking',
      gaze: 0.95,
      nod: -8 + 4 * Math.sin(now * 1.3),
      lean: 3 * Math.sin(now * 0.9) + 5 * knows,
    },
  });
  const light = fill('M-560 -700H-400L420 360H-160Z', '#FFE8A8', { opacity: 0.12 });
  return composed(
    square,
    study(now) +
      rect(-250, -440, 620, 570, '#6E4430', 8) +
      rect(-232, -422, 584, 534, '#C8965E') +
      many(60, 5, ({ between }) => disc(between(-226, 346), between(-416, 106), between(2, 5), '#A87844')) +
      pins.map(([px, py], i) => place(snapshot(i), { x: px, y: py })).join('') +
      drawn +
      (knows > 0
        ? `<ellipse cx="90" cy="-160" rx="${(74 * knows).toFixed(0)}" ry="${(86 * knows).toFixed(0)}" fill="none" stroke="#E8302E" stroke-width="9"/>`
        : '') +
      light +
      person,
    { push: 0.06, near: 1 + 0.16 * knows, at: [30, -120], up: 20, glow: shine(60, -160, 460, '#FFE0A0', 0.35) },
  );
}

/**
 * Plays at the desk unless the text speaks of strings, a board or photographs on a wall. That test
 * comes first, so board also wins when a drink, rain or a visitor is told of, and it draws none of
 * these.
 */
export function sleuthing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  if (/\b(?:string|thread|board|wall (?:of|full|with)|photos? on (?:the|a|his|her) wall)\b/i.test(told))
    return board(scene);
  const one = sleuthOf(scene);
  const guest = scene.to[0];
  const isWet = /\b(?:rain\w*|storm\w*)\b/i.test(`${told} ${scene.where?.weather ?? ''}`);
  const drinks = /\b(?:whisk(?:e)?y|drinks?|bourbon|coffee|glass)\b/i.test(told);
  const [comes, looks] = [from(0.12, 0.5), from(0.36, 0.46)];
  const lampAt: Point = [-96, 44];
  // Negative halves of the sine are cut to 0, so the glass rests at the desk between sips, and
  // squaring softens the start. The first full sip comes at now about 1.45, where 1.5 times now
  // less 0.6 is a quarter turn. Hand and tumbler both follow this value and so stay together.
  const sip = drinks ? Math.max(0, Math.sin(now * 1.5 - 0.6)) ** 2 : 0;
  const [x, y] = [120, 392];
  const tall = one.tall * 1.18;
  const glass: Point = [mix(x - 74, x - 18, sip), mix(64, y - tall * 0.82, sip)];
  const seated = one.act({
    x,
    y,
    scale: one.isPerson ? 1.18 : Math.min(3, 420 / one.tall),
    isAloft: true,
    flip: true,
    hands: one.isPerson ? [drinks ? glass : [x - 60, 88], [x + 50, 90]] : undefined,
    pose: {
      face: guest && looks > 0.4 ? 'surprise' : 'thinking',
      gaze: 0.9,
      nod: guest && looks > 0.4 ? -3 : mix(9, -8, sip),
      lean: 2 * Math.sin(now),
    },
  });
  const tumbler = drinks
    ? place(rect(-17, -20, 34, 40, '#F4E8C8', 5, { opacity: 0.6 }) + rect(-15, -2, 30, 20, '#D8802E', 4), {
        x: glass[0],
        y: glass[1] - 8,
        turn: -46 * sip,
      })
    : '';
  const desk =
    rect(-190, 92, 640, 30, '#8A5A3E', 8) +
    rect(-166, 120, 592, 290, '#5E3A2C') +
    rect(-142, 144, 170, 84, '#7E5038', 6) +
    rect(238, 144, 170, 84, '#7E5038', 6) +
    rect(200, 72, 150, 22, '#F0E8D4', 3) +
    place(rect(-60, -9, 120, 18, '#FFFDF4', 2), { x: 20, y: 88, turn: -4 });
  const lamp =
    rect(lampAt[0] - 34, 80, 68, 14, '#C8A24A', 6) +
    line(`M${lampAt[0]} 82Q${lampAt[0] - 10} 20 ${lampAt[0] + 6} -2`, '#C8A24A', 9) +
    fill(
      `M${lampAt[0] - 66} 16Q${lampAt[0] - 56} -36 ${lampAt[0] + 6} -38Q${lampAt[0] + 68} -36 ${lampAt[0] + 78} 16Z`,
      '#2E8A5E',
    ) +
    rect(lampAt[0] - 60, 14, 132, 10, '#FFF4C8', 5);
  const rain = isWet
    ? many(46, 7, ({ between }) => {
        // This is a drop's share of its fall, which then begins again at 0: speed 1.5 and start
        // 0.25 give 0.75 at now 1, so y is -131.
        const own = (now * between(1.4, 2) + between(0, 1)) % 1;
        return line(`M${between(-176, 156)} ${-356 + own * 300}l-5 26`, '#C8D8F4', 3, { opacity: 0.6 });
      })
    : '';
  const gx = mix(-640, -300, comes);
  // Walking and standing use the same gx, height and scale, so the switch when comes reaches 1
  // causes no jump. The detective's looks starts at 0.36, while the visitor is still on the way.
  const visitor = guest
    ? comes < 1
      ? going(guest, { x: gx, y: 400, scale: 1.22 }, now * 250, false, { face: 'tender', gaze: 0.9 }).drawing
      : guest.draw({
          x: gx,
          y: 400,
          scale: 1.22,
          hands: [[gx + 90, 40], undefined],
          pose: { face: 'worry', gaze: 0.95, lean: 3 * Math.sin(now) },
        })
    : '';
  const smoke = curl(x - 96, 60, now, drinks || guest ? 0.6 : 1, 1);
  // Order makes depth: the desk covers the lower part of the seated figure, and the tumbler comes
  // after the desk to stay in front of it. A visitor stands far out at x -300, and near is lower
  // then, 1.04 instead of 1.36.
  return composed(
    square,
    study(now) +
      rain +
      place(
        fill('M-108 300V-96Q-108 -216 0 -224Q108 -216 108 -96V300Z', '#7A3430') +
          line('M-94 -90Q-94 -202 0 -210Q94 -202 94 -90', '#9A4A42', 7),
        { x, y: 20 },
      ) +
      seated.drawing +
      desk +
      lamp +
      tumbler +
      smoke +
      fill(`M${lampAt[0] - 60} 22H${lampAt[0] + 72}L300 520H-460Z`, '#FFE8A8', { opacity: 0.07 }) +
      times(7, i =>
        fill(`M-180 ${-250 + i * 50}L520 ${40 + i * 74}v26L-180 ${-232 + i * 50}Z`, '#FFD8A0', { opacity: 0.05 }),
      ) +
      visitor,
    { push: 0.08, near: guest ? 1.04 : 1.36, at: [50, 10], up: 20, glow: shine(lampAt[0], 30, 470, '#FFD890', 0.6) },
  );
}
