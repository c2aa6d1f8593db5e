/*
 * Somebody runs in, loses a shoe, looks back and runs on, and the picture then closes in on what
 * was left. The told sentence chooses the shoe and whether a train waits; the steps of the scene
 * move runner, shoe, doors and camera. The moment of the loss and the place of the door are shared
 * by several pieces, so that she, the shoe and the train agree. Once aboard, the runner is drawn
 * as part of the train and leaves with it.
 */
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, seenAs } from '../kit';

/** Whoever runs so fast leaves something behind, and that is what the story is about. */

const glass =
  fill(
    'M-92 30C-100 -6 -84 -66 -58 -70C-30 -74 -12 -20 30 -2C64 10 96 10 98 30C98 40 80 42 40 42L-36 18L-52 42H-74Z',
    '#BFEAFF',
    { opacity: 0.85 },
  ) +
  fill('M-80 10C-84 -20 -74 -56 -58 -58C-40 -56 -20 -10 20 8C-10 10 -50 4 -80 10Z', '#FFFFFF', { opacity: 0.6 }) +
  line('M-92 30C-100 -6 -84 -66 -58 -70C-30 -74 -12 -20 30 -2C64 10 96 10 98 30', '#FFFFFF', 6);
/**
 * Its sole ends at 46, close to the 42 where the glass one stands, so both can be put down at the
 * same spot.
 */
const sneaker =
  fill('M-92 26C-100 -10 -92 -66 -80 -74L-30 -70C-22 -44 10 -30 50 -16C84 -6 98 4 98 26Z', '#E8404E') +
  rect(-96, 22, 196, 24, '#FFFFFF', 11) +
  fill('M56 -13C84 -4 98 6 98 24H60Z', '#FFFFFF') +
  times(4, i => line(`M${-32 + i * 20} ${-56 + i * 12}l20 -12`, '#FFFFFF', 7)) +
  line('M-84 -20q30 16 60 0', '#FFFFFF', 9);

export function shoeless(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  // Whole words count: "trainers" brings no train.
  const hasTrain = /\b(?:subway|metro|tube|train|tram|bus)\b/i.test(told);
  // Glass is what remains when no other footwear is named. A boot is drawn from the given thing;
  // sneakers, or a missing thing, give the sneaker above.
  const isGlass = !/\b(?:sneakers?|trainers?|boots?|flip[- ]?flops?|crocs?|sandals?)\b/i.test(told);
  const shoe = isGlass
    ? glass
    : /\b(?:sneakers?|trainers?)\b/i.test(told) || !what
      ? sneaker
      : what.draw({ y: 42, scale: seenAs(what, 120, 180), isAloft: true });
  const size = (isUp ? 1.2 : 1) * (520 / one.tall);
  // The end of her first run, the start of the shoe's flight and its first showing all hang on
  // this 0.3.
  const [lost, x0] = [0.3, isUp ? -40 : -60];
  // She comes from the left, stumbles, looks back for a moment, and runs on.
  const [comes, looks, runs] = [from(0, lost), from(0.34, 0.4) * (1 - from(0.48, 0.52)), from(0.5, 0.68)];
  const door = isUp ? 250 : 420;
  // The inner mix brings her to 70, the outer one takes her on. Upright that is -760, 70, and then
  // 250 at the door, or 820 where there is no train.
  const x = mix(mix(isUp ? -760 : -1100, 70, comes), hasTrain ? door : isUp ? 820 : 1200, runs);
  const isIn = hasTrain && runs >= 1;
  // Squared, so the train starts slowly: halfway through the step it has gone a quarter of its
  // 2600, which is 650.
  const leaves = hasTrain ? from(0.72, 1) ** 2 : 0;
  const hop = looks > 0.2 ? 12 * Math.abs(Math.sin(clock * 9)) : 0;
  // There is one of her at a time: when the run to the train is complete this becomes empty, and
  // the train draws her under the same condition. While she looks back she is turned round and
  // hops on the spot.
  const runner = isIn
    ? ''
    : looks > 0.2
      ? one.draw({
          x,
          y: 20 - hop,
          scale: size,
          flip: true,
          pose: {
            face: 'shocked',
            gaze: 0.9,
            nod: 12,
            lean: -4,
            legs: [
              [10, 4],
              [34, -46],
            ],
            arms: [
              [60, 120],
              [-60, -110],
            ],
            wind: -0.4,
            wave: clock,
          },
        })
      : going(
          one,
          { x, y: 20 - (hasTrain ? 40 * runs : 0), scale: size * (hasTrain ? mix(1, 0.9, runs) : 1) },
          (comes + runs) * 1500,
          true,
          { face: runs > 0 ? 'worry' : 'squeeze', wind: 0.9 },
        ).drawing;
  const flight = from(lost, lost + 0.12);
  // Half a sine makes the arc: 120 up in mid-flight, and 0 at both ends. The turning is set to 0
  // on landing, so the shoe lies flat.
  const bounce = 120 * Math.sin(Math.PI * flight);
  const shoeAt = {
    x: mix(50, x0, flight),
    y: 40 - bounce,
    turn: flight < 1 ? -330 * flight : 0,
    scale: isUp ? 0.62 : 0.7,
  };
  const shift = leaves * 2600;
  // The doors begin to close when she is in, at 0.68, and are shut at 0.72, just as the train
  // starts to move.
  const shut = hasTrain ? from(0.68, 0.72) : 0;
  // All inside the first place moves off together, with her in it; the yellow edge is added
  // outside and stays. A window too near the door is left out: with the door at 420, the sixth has
  // its middle at 420 as well. The door leaves come after her, so they close in front of her, and
  // at 60 to either side they meet in the middle.
  const train = hasTrain
    ? place(
        rect(-1500, -470, 3300, 430, '#C8D2E0', 30) +
          rect(-1500, -170, 3300, 40, '#E8404E') +
          times(9, i =>
            Math.abs(-1330 + i * 350 - door) < 160 ? '' : rect(-1450 + i * 350, -410, 240, 170, '#FFF0C0', 16),
          ) +
          rect(door - 120, -430, 240, 390, '#FFF0C0', 10) +
          (runs >= 1
            ? one.draw({
                x: door,
                y: -44,
                scale: size * 0.74,
                flip: true,
                pose: {
                  face: 'worry',
                  gaze: 0.9,
                  arms: [
                    [150, 160],
                    [-20, -10],
                  ],
                },
              })
            : '') +
          [-1, 1]
            .map(
              side =>
                rect(door + side * mix(182, 60, shut) - 60, -430, 120, 390, '#9AA8BC', 6) +
                rect(door + side * mix(182, 60, shut) - 38, -390, 76, 190, '#FFF0C0', 8, { opacity: 0.75 }),
            )
            .join('') +
          rect(-1500, -44, 3300, 30, '#5A6478'),
        { x: shift },
      ) + rect(-2000, -18, 4000, 20, '#F2D24A')
    : '';
  const near = from(0.66, 0.84);
  const glint = from(0.72, 0.8);
  const strikes =
    isGlass && !hasTrain
      ? times(3, i => {
          // Three rings a third of a round apart widen from 60 to 360 and are faded out when they
          // begin again. They wait for the camera, since its approach is a factor in their
          // opacity.
          const own = (clock * 0.5 + i / 3) % 1;
          return `<circle cx="${shoeAt.x}" cy="10" r="${(60 + 300 * own).toFixed(0)}" fill="none" stroke="#FFF2C0" stroke-width="5" opacity="${(0.4 * near * (1 - own)).toFixed(2)}"/>`;
        })
      : '';
  const wideView = { x: isUp ? 60 : 80, y: isUp ? -330 : -280, zoom: isUp ? 1.16 : 1.05 };
  // The shoe comes before the runner, so she passes in front of it. The view slides from the wide
  // one to the shoe by the same step that brings up the rings.
  return {
    drawing:
      train +
      disc(shoeAt.x, 66, 70 * shoeAt.scale * 1.4, '#14102A', 12, { opacity: 0.3 * flight }) +
      (scene.time > lost ? place(shoe, shoeAt) : '') +
      runner +
      strikes,
    glow:
      shine(shoeAt.x, 30, 190, isGlass ? '#CFF0FF' : '#FFE6C0', 0.7 * glint) +
      times(3, i => {
        // The lower half of the sine is cut to 0, and shifts of 2.1, about a third of a round, let
        // the stars take turns. The value is both size and opacity.
        const on = glint * Math.max(0, Math.sin(clock * 3 + i * 2.1));
        return place(fill('M0 -34L7 -7L34 0L7 7L0 34L-7 7L-34 0L-7 -7Z', '#FFFFFF', { opacity: on }), {
          x: shoeAt.x - 40 + i * 42,
          y: 10 - (i % 2) * 30,
          scale: on,
        });
      }),
    view: {
      x: mix(wideView.x, shoeAt.x + 20, near),
      y: mix(wideView.y, isUp ? -130 : -90, near),
      zoom: mix(wideView.zoom, isUp ? 2.5 : 2.3, near),
      isExact: true,
    },
    isAlone: true,
  };
}
