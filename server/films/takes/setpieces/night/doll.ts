/*
 * Draws a doll in a rocking chair that turns its head once the lamp has gone out. The events
 * depend on their order: the lamp flickers and dies, the head turns, the chair comes to rest, and
 * then lightning, red eyes and a close view arrive together. A person, if the scene has one,
 * stands by the lamp and takes fright. Nearly everything is worked out from the scene's time
 * before the layers are joined.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { dollWith } from '../../things/doll';
import { composed, squareOf } from './square';

/** A doll in a rocking chair, and nobody has touched it: the light goes, and it has turned its head. */

const [WOOD, DARK] = ['#6E4430', '#4A2C26'];

/**
 * The chair is in two halves so that the doll can be drawn between them, behind the armrests and
 * in front of the slats.
 */
const chairBack =
  line('M-118 90L-96 -268M118 90L96 -268', DARK, 20) +
  times(5, i => line(`M${-62 + i * 31} 70L${-54 + i * 27} -240`, WOOD, 10)) +
  fill('M-116 -236Q0 -330 116 -236L106 -190Q0 -270 -106 -190Z', WOOD) +
  rect(-136, 64, 272, 26, WOOD, 10);
const chairFront =
  line('M-134 -40H-60M134 -40H60', WOOD, 18) +
  line('M-122 -36L-112 80M122 -36L112 80M-104 88L-128 176M104 88L128 176', DARK, 16) +
  fill('M-216 158Q0 236 216 158L212 176Q0 258 -212 176Z', DARK);

export function haunted(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const { time } = scene;
  // The first person among by and then to is taken. There may be none, and the picture then simply
  // lacks one.
  const someone = [...scene.by, ...scene.to].find(one => one.isPerson);
  const goes = from(0.3, 0.33);
  // It dies with a flicker, like any bulb.
  const flicker = time > 0.2 && time < 0.3 ? 0.45 + 0.5 * Math.sign(Math.sin(now * 47)) * Math.sin(now * 31) : 1;
  // The flicker can dip to -0.05, so it is cut off at 0 before it serves as a brightness. From 0.3
  // on it is 1 again, and goes alone puts the light out by 0.33.
  const lit = Math.max(0, flicker) * (1 - goes);
  const turns = from(0.4, 0.6);
  const stares = from(0.68, 0.74);
  // A sharp peak at 0.71 that reaches 0 about 0.03 to either side, the same stretch in which
  // stares grows. At time 0.7 it is 0.66.
  const flash = Math.max(0, 1 - Math.abs(time - 0.71) * 34);
  // Rocking has faded out by 0.68, just when the stare begins. The red eyes depend on that.
  const rock = 3.4 * Math.sin(now * 1.9) * (1 - from(0.58, 0.68));
  const near = mix(1.12, 2.05, from(0.64, 0.73)) + 0.16 * from(0.74, 1);
  const wall =
    rect(-1400, -1400, 2800, 1640, beam(['#2A2440', '#4A3A58', '#3A2C48'], 0, -700, 0, 240)) +
    times(24, i => rect(-1380 + i * 118, -1400, 34, 1640, '#5A466A', 0, { opacity: 0.4 })) +
    many(14, 8, ({ between }) => {
      const [x, y] = [between(-700, 700), between(-520, -40)];
      return line(`M${x} ${y}l${between(-30, 30)} 40l${between(-20, 30)} 34l-14 40`, '#1E1830', 4, { opacity: 0.6 });
    }) +
    rect(-1400, 200, 2800, 44, '#2A1E34') +
    rect(-1400, 240, 2800, 1400, beam(['#4A3440', '#1E1420'], 0, 240, 0, 760)) +
    times(15, i => line(`M${-1000 + i * 143} 244L${-2300 + i * 330} 1400`, '#2A1A26', 6));
  const window = place(
    rect(-116, -186, 232, 340, '#1E1628', 8) +
      rect(-100, -170, 200, 308, beam(flash > 0.1 ? ['#E8F0FF', '#9AB0E8'] : ['#101A4E', '#3A4E96'], 0, -170, 0, 138)) +
      (flash > 0.1 ? '' : starlight(10, 60, { time, top: -160, wide: 92 })) +
      disc(38, -96, 34, '#F4F0D8') +
      line(
        `M-100 ${60 + 4 * Math.sin(now)}Q-20 ${10 + 9 * Math.sin(now * 1.3)} 60 -40M-40 34L-20 -60M10 0L70 20`,
        '#0A0818',
        8,
      ) +
      rect(-5, -170, 10, 308, '#1E1628') +
      rect(-100, -20, 200, 10, '#1E1628') +
      [-1, 1]
        .map(side =>
          fill(
            `M${side * 136} -210H${side * 60}Q${side * (76 + 10 * Math.sin(now * 1.1))} 0 ${side * (104 + 16 * Math.sin(now * 1.4))} 190H${side * 140}Z`,
            '#5A2A44',
          ),
        )
        .join(''),
    { x: -300, y: -190 },
  );
  const lamp =
    rect(136, 92, 200, 22, DARK, 6) +
    rect(156, 110, 18, 190, DARK) +
    rect(300, 110, 18, 190, DARK) +
    rect(216, 20, 20, 74, '#B8924A', 6) +
    fill('M166 26L192 -76H260L286 26Z', lit > 0.2 ? '#FFE2A0' : '#5A4A5E');
  const who = someone?.act({
    x: 352,
    y: 330,
    scale: 0.92,
    flip: true,
    hands: [[262, mix(-20, 30, from(0.2, 0.3))], undefined],
    pose: {
      face: turns > 0.5 ? 'fear' : 'calm',
      gaze: 0.9,
      lean: mix(4, -9, turns),
    },
  });
  const doll = place(dollWith({ turn: mix(-84, 0, turns), smile: from(0.74, 0.84), glow: stares }), {
    x: 0,
    y: 92,
    scale: 3.5,
    turn: 1.4 * stares * Math.sin(now * 9),
  });
  // Back, doll and front turn as one group, so the doll cannot slip out of the chair as it rocks.
  const seat = place(chairBack + doll + chairFront, { x: -60, y: 180, turn: rock });
  // These glows sit at fixed points of the picture, not in the rocking group. They match the
  // doll's face only because rock is 0 before stares rises.
  const eyes = [-1, 1].map(side => shine(-60 + side * 28, -16, 34, '#FF3A2A', 0.7 * stares)).join('');
  const ray = fill('M-360 -300L-170 -300L160 330H-220Z', '#9AB4F4', {
    opacity: 0.1 + 0.05 * (1 - lit) - 0.08 * stares + 0.4 * flash,
  });
  // The dark sheet covers all that comes before it, so the eyes are added after it and keep their
  // full strength. A flash thins the sheet, and the lower limit of 0 keeps its opacity from going
  // negative.
  const drawing =
    wall +
    window +
    disc(-50, 356, 250, '#0E0814', 34, { opacity: 0.6 }) +
    seat +
    ray +
    lamp +
    (who?.drawing ?? '') +
    rect(-1600, -1600, 3200, 3200, '#070414', 0, { opacity: Math.max(0, 0.3 * (1 - lit) - 0.3 * flash) }) +
    eyes;
  // Words such as "really" or "very" give a longer shake that follows the stare and dies away by
  // 0.96. Otherwise only the lightning shakes the picture.
  return composed(square, drawing, {
    push: 0.05,
    near,
    at: [-60, 20],
    up: 20,
    shake: /\breally\b|\bvery\b|\bso\b/i.test(told) ? 5 * stares * (1 - from(0.86, 0.96)) : 3 * flash,
    glow: shine(226, -20, 520, '#FFC878', 0.75 * lit) + shine(0, -60, 420, '#8AA4F0', 0.08 * (1 - lit) + 0.5 * flash),
  });
}
