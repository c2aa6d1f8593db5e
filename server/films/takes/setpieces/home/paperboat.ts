/*
 * Shows a sheet of paper become a boat, be set on a stream and sail off while its maker waves. The
 * stages follow each other by their time ranges: fold, set down, sail, wave. One position is used
 * for the sheet, the boat and the ripples, and the hands follow the same path as far as the water.
 */
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown } from '../kit';
import { named } from '../props';
import { page } from './lettered';

/** Folded, let go, and on its way. */
export function paperboat(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isTall = isUpright(scene);
  const folds = from(0.1, 0.3);
  const sets = from(0.34, 0.5);
  const sails = from(0.52, 1);
  const waves = from(0.72, 0.8);
  const x = isTall ? -150 : -230;
  const shore = 40;
  const boat = named('paper boat')!;
  const chest: Point = [x + 96, -236];
  const water: Point = [x + 214, shore + 44];
  // Two moves in one: the inner mix goes from chest to water, the outer one from there downstream.
  // It works because setting down ends at 0.5 and sailing starts at 0.52. In the wide picture x
  // goes from -134 to -16 and then to 330. The bobbing is multiplied by sets, so there is none in
  // the hands.
  const at: Point = [
    mix(mix(chest[0], water[0], sets), isTall ? 150 : 330, sails),
    mix(mix(chest[1], water[1], sets), shore + 96, sails) + 5 * Math.sin(clock * 3) * sets,
  ];
  const size = one.isPerson ? Math.max(1, 0.8 / one.high) : seenAs(one, 300, 460);
  const seen = one.draw({
    x,
    y: shore,
    scale: size,
    hands: one.isPerson
      ? waves > 0.2
        ? [
            [x + 120, -430 + 20 * Math.sin(clock * 9)],
            [x + 60, -150],
          ]
        : [
            [mix(chest[0], water[0], sets) + 30, mix(chest[1], water[1] - 30, sets)],
            [mix(chest[0], water[0], sets) - 34, mix(chest[1], water[1] - 30, sets) + 6],
          ]
      : undefined,
    pose: {
      legs: postures.kneel(0, 1).legs,
      lean: mix(6, 34, sets * (1 - waves)),
      nod: mix(14, 4, waves),
      gaze: 0.9,
      face: /\b(?:sad\w*|cr(?:y|ies|ying)|miss\w*|goodbye)\b/i.test(told) ? 'moved' : waves > 0.3 ? 'tender' : 'glad',
      wept: /\b(?:sad\w*|cr(?:y|ies|ying))\b/i.test(told) ? waves * 3 : 0,
      wind: 0.15,
      wave: clock,
    },
  });
  // The folding itself isn't drawn: halfway through, the flat page is exchanged for the finished
  // boat at the same place.
  const paper =
    folds < 0.5
      ? place(page(0, false), { x: at[0], y: at[1] - 20, scale: 0.72, turn: -6 })
      : place(
          propOf(boat.thing!, 104) + (/\bletter\b/i.test(told) ? line('M-20 -22H30M-14 -10H22', '#8A86A0', 4) : ''),
          {
            x: at[0],
            y: at[1] + 20,
            turn: 4 * Math.sin(clock * 2.4) * sets,
            scale: 1 + 0.1 * sails,
          },
        );
  // The remainder brings each streak back to -700 when it reaches 700, so the water keeps flowing
  // to the right.
  const stream =
    rect(-3000, shore + 26, 6000, 1400, '#3E8EB0') +
    fill(
      `M-3000 ${shore + 40}V${shore - 6}Q${x - 200} ${shore - 20} ${x + 110} ${shore + 6}Q${x + 150} ${shore + 30} ${x + 130} ${shore + 60}Q-1200 ${shore + 110} -3000 ${shore + 90}Z`,
      '#6E9A4E',
    ) +
    times(20, i =>
      line(
        `M${-700 + ((i * 173 + clock * 90) % 1400)} ${shore + 60 + (i % 6) * 34}q30 ${i % 2 ? 9 : -9} ${60 + (i % 3) * 26} 0`,
        '#A8DCEC',
        6,
        {
          opacity: 0.6,
        },
      ),
    );
  // Rings a third of a round apart, growing as they fade.
  const ripples = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return disc(at[0], at[1] + 22, 60 + 90 * own, 'none', 10 + 14 * own, {
      stroke: '#E8F8FF',
      strokeWidth: 5,
      opacity: sets * (1 - own),
    });
  });
  return shown(
    scene,
    stream + seen + (sets > 0.5 ? ripples : '') + paper,
    {
      left: isTall ? -282 : -460,
      right: isTall ? 262 : 500,
      top: -560,
      low: 230,
    },
    { hasGround: true },
  );
}
