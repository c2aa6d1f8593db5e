/*
 * Draws somebody who swings on a rope over a canyon while it tears strand by strand. One swing
 * angle gives the lower end of the rope, and hands, body, strands and camera all take their place
 * from that end, so they move as one. A second value, tears, runs from whole to nearly torn and
 * sets how many strands have gone, how far the rope has stretched, how many fibres fall and how
 * much the picture shakes.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { skyFor } from '../sky/heaven';
import { framedAs, frameOf, haze, tallAs } from './frame';

/** Over the canyon on one rope; and it has fewer threads than before. */
export function frayed(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky } = skyFor(scene);
  const one = by[0] ?? extra('an explorer with a hat');
  const isGreen = /\b(?:jungle|forest|gorge|ravine|river|waterfall)\b/i.test(told);
  const [rock, dark, pale] = isGreen ? ['#6A7A5A', '#3E5240', '#8AA06A'] : ['#C8704A', '#8A4434', '#E8A070'];
  const tears = from(0.3, 0.84);
  const sees = from(0.36, 0.44);
  const top = [wide * 0.06, -high * 1.06] as const;
  // It swings more slowly, as if that helped.
  const swing = mix(26, 10, from(0.2, 0.7)) * Math.sin(now * 1.9 + 0.6);
  const long = high * (isTall ? 0.98 : 0.9) + 26 * tears;
  const a = (swing * Math.PI) / 180;
  // For a positive angle the end goes to the left, as with an SVG rotation about the upper point.
  // At angle 0 it hangs straight below, at the distance long.
  const end = [top[0] - Math.sin(a) * long, top[1] + Math.cos(a) * long] as const;
  const tall = high * (isTall ? 0.92 : 1.06);
  const scale = tallAs(one, tall);
  const at = (part: number) => [mix(top[0], end[0], part), mix(top[1], end[1], part)] as const;
  const cutAt = 0.46;
  // The place where strands part, a little above the middle of the rope. It is worked out afresh
  // from the swinging end, so the torn tips and the falling fibres follow the rope.
  const [kx, ky] = at(cutAt);
  const hang = one.draw({
    x: end[0] + 10,
    y: end[1] + tall * 0.66,
    scale,
    isAloft: true,
    turn: -swing * 0.5,
    hands: [
      [end[0] + 8, end[1] - tall * 0.02],
      [end[0] - 6, end[1] + tall * 0.05],
    ],
    pose: {
      isAloft: false,
      face: sees > 0.4 ? 'scream' : 'cheer',
      nod: -16 * sees,
      gaze: 0.3,
      legs: [
        [34 + 26 * Math.sin(now * (sees > 0.4 ? 11 : 3)), -20],
        [-20 - 26 * Math.sin(now * (sees > 0.4 ? 11 : 3)), -50],
      ],
      wind: 0.5,
      wave: now,
    },
  });
  const strands = times(5, i => {
    // Strand i starts to go once tears passes i / 5.6. At 0.5 the values are 2.8, 1.8, 0.8 and
    // -0.2: two have curled back fully, the third is doing so and the fourth is whole. The last
    // one never parts, or nothing would hold the climber.
    const gone = tears * 5.6 - i;
    const off = (i - 2) * 7;
    if (gone <= 0 || i === 4)
      return line(
        `M${top[0] + off * 0.6} ${top[1]}L${end[0] + off * 0.6} ${end[1] + tall * 0.1}`,
        i % 2 ? '#E0B46A' : '#C8924A',
        8,
      );
    // Must stay above zero, because the path below writes its own minus sign before it, and a
    // second one would break the path. The early return for strands still whole sees to that.
    const curl = Math.min(1, gone) * (40 + i * 12);
    const way = i % 2 ? 1 : -1;
    return (
      line(
        `M${top[0] + off * 0.6} ${top[1]}L${kx + off} ${ky - 40}q${way * curl * 0.4} 26 ${way * curl} -${curl * 0.3}`,
        '#C8924A',
        8,
      ) +
      line(
        `M${end[0] + off * 0.6} ${end[1] + tall * 0.1}L${kx + off} ${ky + 40}q${-way * curl * 0.4} -30 ${-way * curl} ${curl * 0.3}`,
        '#E0B46A',
        8,
      )
    );
  });
  // The outline mirrors by multiplying x with side. The ledge on top can't do so, since a
  // rectangle needs a positive width, and therefore picks its left edge for each side.
  const cliff = (side: number) =>
    fill(
      `M${side * wide * 1.5} ${-high * 0.34}H${side * wide * (isTall ? 0.72 : 0.66)}L${side * wide * 0.62} ${-high * 0.2}L${side * wide * 0.76} ${high * 0.2}L${side * wide * 0.6} ${high * 0.6}L${side * wide * 0.74} ${high * 1.4}H${side * wide * 1.5}Z`,
      rock,
    ) +
    fill(
      `M${side * wide * 0.62} ${-high * 0.2}L${side * wide * 0.76} ${high * 0.2}L${side * wide * 0.6} ${high * 0.6}L${side * wide * 0.74} ${high * 1.4}H${side * wide * 0.9}L${side * wide * 0.8} ${high * 0.5}L${side * wide * 0.92} ${high * 0.1}L${side * wide * 0.78} ${-high * 0.2}Z`,
      dark,
    ) +
    rect(side > 0 ? wide * 0.68 : -wide * 1.5, -high * 0.38, wide * 0.82, 36, pale, 8);
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, high * 0.5)) +
    disc(-wide * 0.4, -high * 0.6, 80, '#FFF8DC') +
    fill(
      `M${-wide * 1.3} ${high * 0.3}L${-wide * 0.7} ${-high * 0.1}H${-wide * 0.4}L${-wide * 0.3} ${high * 0.24}H${wide * 0.2}L${wide * 0.3} ${-high * 0.16}H${wide * 0.6}L${wide * 1.3} ${high * 0.3}V${high * 1.3}H${-wide * 1.3}Z`,
      pale,
      { opacity: 0.6 },
    ) +
    haze(0, high * 0.4, wide * 1.2, high * 0.2, '#FFF4E0', 0.7) +
    fill(
      `M${-wide * 0.5} ${high * 1.3}Q${-wide * 0.1} ${high * 0.8} ${wide * 0.1} ${high * 0.62}Q${wide * 0.1} ${high * 0.9} ${wide * 0.4} ${high * 1.3}Z`,
      '#4AA0C0',
    ) +
    cliff(-1) +
    cliff(1) +
    strands +
    hang +
    many(tears > 0 ? 14 : 0, 6, ({ between }, i) => {
      const own = (now * between(0.5, 1) + between(0, 1)) % 1;
      return line(
        `M${kx + between(-40, 40)} ${ky + own * 330}l${between(-9, 9)} ${between(8, 18)}`,
        i % 2 ? '#E0B46A' : '#C8924A',
        5,
        { opacity: (1 - own) * Math.min(1, tears * 5) },
      );
    }) +
    many(5, 4, ({ between }, i) =>
      place(fill('M-30 -6Q-14 -20 0 0Q14 -20 30 -6Q14 -10 0 6Q-14 -10 -30 -6Z', dark), {
        x: between(-0.6, 0.6) * wide + now * 30,
        y: between(0.2, 0.7) * high + 12 * Math.sin(now * 3 + i),
        scale: 0.8,
      }),
    );
  // The camera goes along with half of the swing, so the climber still visibly moves across the
  // picture.
  return framedAs(frame, drawing, { push: 0.12, at: [end[0] * 0.5, -high * 0.2], shake: 3 * tears });
}
