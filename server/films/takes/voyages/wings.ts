/*
 * Draws a plane and a rocket in two layers, so that whoever is aboard can appear between them.
 * Both depend on nothing but the look they are given: the plane takes `now` for its propeller,
 * while the rocket burns as soon as `up` is above 0 and takes `now` for its flames and smoke.
 */
import { light, shade } from '../../../../art/lib/colour';
import { disc, fill, flame, line, place, rect } from '../kit';
import { smoke } from '../ways';
import type { Hull, Look } from './hull';

/** A small plane with an open cockpit, and a rocket with a round window. */

const plane = ({ half, tone, now, colour = '#D8402E' }: Look): Hull => {
  const [own, dark, edge] = [tone(colour), tone(shade(colour, 0.3)), tone(light(colour, 0.35))];
  // The plane's heights all hang on this number, from the upper wing at `rim - 352` to the wheel
  // at `rim + 232`, so changing it moves the plane as a whole.
  const rim = -150;
  // The propeller is a narrow disc whose height swings between 0 and 190 with the sine of `now`,
  // which passes for turning.
  return {
    behind:
      fill(`M${-half * 0.34} ${rim - 40}H${half * 0.5}L${half * 0.42} ${rim - 76}H${-half * 0.28}Z`, dark) +
      line(
        `M${-half * 0.2} ${rim - 320}L${-half * 0.1} ${rim}M${half * 0.34} ${rim - 320}L${half * 0.26} ${rim}`,
        tone('#5E4230'),
        13,
      ) +
      rect(-half * 0.4, rim - 352, half * 0.96, 34, own, 15) +
      rect(-half * 0.4, rim - 352, half * 0.96, 11, edge, 5),
    before:
      fill(
        `M${-half} ${rim + 20}L${-half * 1.1} ${rim - 190}H${-half * 0.92}L${-half * 0.66} ${rim}H${half * 0.6}Q${half * 0.9} ${rim} ${half * 0.94} ${rim + 84}Q${half * 0.9} ${rim + 170} ${half * 0.6} ${rim + 170}Q${-half * 0.3} ${rim + 170} ${-half} ${rim + 56}Z`,
        own,
      ) +
      line(`M${-half * 0.84} ${rim + 62}Q0 ${rim + 112} ${half * 0.84} ${rim + 84}`, edge, 15) +
      fill(`M${-half * 0.44} ${rim + 118}H${half * 0.5}L${half * 0.4} ${rim + 154}H${-half * 0.34}Z`, dark) +
      line(`M${half * 0.2} ${rim + 160}L${half * 0.3} ${rim + 220}`, tone('#5E4230'), 14) +
      disc(half * 0.31, rim + 232, 40, tone('#24222C')) +
      disc(half * 0.31, rim + 232, 16, tone('#C8CCD6')) +
      rect(half * 0.92, rim + 62, 46, 40, tone('#3A3844'), 13) +
      disc(half * 1.03, rim + 82, 16, tone('#F4EEE0'), 190 * Math.abs(Math.sin(now * 31)), { opacity: 0.6 }),
    rim,
    floor: rim + 40,
    isSeated: true,
    ground: 'air',
    room: [-0.36, 0.22],
  };
};

const rocket = ({ half, tone, now, up = 0, colour = '#E0402E' }: Look): Hull => {
  const wide = half * 0.6;
  const [own, hull] = [tone(colour), tone('#F2F2F8')];
  const burns = up > 0;
  // The negative `rise` sends the smoke down instead of up. Its source sinks as `up` grows, to y
  // 540 at most, and `ahead` keeps the two plumes from puffing in step.
  const smokes = (drift: number, ahead: number) =>
    smoke(0, 40 + Math.min(up, 500), now * 0.5 + ahead, { colour: '#EDE4DA', size: 190, drift, rise: -60, count: 9 });
  // A circle of radius 128, drawn as one arc. It ends at 0.1 and not at 0, because SVG leaves out
  // an arc whose two ends are the same point. In the hull's path `evenodd` makes it a hole; later
  // it is the window's frame.
  const eye = 'M0 -690A128 128 0 1 0 0.1 -690';
  return {
    behind:
      rect(-wide * 0.8, -720, wide * 1.6, 400, tone('#3A4E6A')) +
      (burns
        ? place(flame(now * 1.2), { y: -60, scale: -1.5 }) +
          [-0.5, 0.5].map(x => place(flame(now * 1.2, x), { x: x * wide, y: -50, scale: -1.05 })).join('') +
          smokes(-340, 0) +
          smokes(340, 0.3)
        : ''),
    before:
      fill(
        `M${-wide * 0.8} -330L${-wide * 1.6} -90V40L${-wide * 0.7} -60ZM${wide * 0.8} -330L${wide * 1.6} -90V40L${wide * 0.7} -60Z`,
        own,
      ) +
      fill(
        `M0 -1180Q${wide * 1.25} -900 ${wide} -420L${wide * 0.7} -60H${-wide * 0.7}L${-wide} -420Q${-wide * 1.25} -900 0 -1180Z${eye}Z`,
        hull,
        {
          fillRule: 'evenodd',
        },
      ) +
      fill(`M0 -1180Q${wide * 0.6} -1040 ${wide * 0.83} -900H${-wide * 0.83}Q${-wide * 0.6} -1040 0 -1180Z`, own) +
      line(eye, tone('#8A94A8'), 24) +
      rect(-wide * 0.98, -330, wide * 1.96, 26, own) +
      rect(-wide * 0.5, -70, wide, 40, tone('#4A4E5E'), 8),
    rim: -560,
    // Their face is behind the round window.
    floor: -104,
    isSeated: false,
    ground: 'land',
    room: [0, 0],
  };
};

export const wings = { plane, rocket };
