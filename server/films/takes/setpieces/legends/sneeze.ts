/*
 * A dragon draws its breath and sneezes, and the told sentence decides what comes of it: a blaze
 * on whatever stands before it, candles lit on that thing, or a mere puff. Breath, burst and end
 * are three steps from which head, eyelids and jaw are mixed, for a grown dragon or a young one.
 * The mouth is found from the way that body was placed, and jet or puffs start there. Burning,
 * lighting and failing exclude one another, so they are settled before the thing is drawn.
 */
import { disc, flame, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { dragonAt, isYoung, type Mood, scalesOf, snorts } from './dragon';
import { hatchling } from './hatchling';

/** It draws its breath, and … that was more than it meant to; or less. */
export function sneezing(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // A word of disappointment has to come before the poor result within one sentence: "only a puff
  // of smoke" fails, while a full stop between the two keeps them apart.
  const fails =
    /\b(?:only|just|but|nothing|no fire|instead)\b[^.]*\b(?:smoke|puff|bubbles?|steam|sparks?|cough\w*|hiccups?|nothing|comes? out|confetti|flowers?)\b/i.test(
      told,
    );
  const [draws, out] = [from(0.08, 0.42), from(0.42, 0.47)];
  const ends = from(0.58, 0.66);
  // The burst is on from 0.42 and has died away by 0.66.
  const blow = out * (1 - ends);
  const k = isUp ? 0.94 : 0.98;
  const x = isUp ? 400 : 370;
  // Full of breath the head is back at -190, -380; the burst throws it to -300, -320. The breath
  // stays at 1 meanwhile, so both parts add up.
  const head: Point = [-250 + 60 * draws - 110 * blow, -330 - 50 * draws + 60 * blow + 40 * ends];
  const mood: Mood = {
    lid: Math.max(draws * 0.8 * (1 - out), blow * 0.9),
    jaw: Math.max(0.25 * draws, 0.9 * blow) * (1 - ends) + 0.05 * ends,
    gaze: ends > 0.5 ? -1 : -0.4,
  };
  // A young one has another body and another mouth. The place and scale chosen here serve both, so
  // that the puff comes from its snout.
  const small = isYoung(by[0]!);
  const [bx, size] = small ? [isUp ? 170 : 220, 1.3] : [x, k];
  const body = small
    ? place(
        hatchling(scalesOf(by[0]!.thing), clock, mood, {
          turn: 20 * draws * (1 - out) - 12 * blow,
          lift: draws * (1 - out),
        }),
        {
          x: bx + 30 * blow,
          y: 20,
          scale: size,
        },
      )
    : place(dragonAt(by[0]!, clock, head, mood, 16 * draws * (1 - out) - 8 * blow), { x, y: 40, scale: k });
  // The grown dragon's head is turned into the picture's measure with the same x, 40 and scale
  // that placed it above.
  const mouth: Point = small ? [bx - 200 * size, -270 * size] : [x + (head[0] - 350) * k, 40 + (head[1] + 56) * k];
  const gx = isUp ? -270 : -450;
  const goal = what ?? undefined;
  // "And lights all the candles on the cake": nothing else burns.
  const isKind =
    goal?.name !== 'candle' &&
    /\blights?\b/i.test(told) &&
    /\bcandles?\b/i.test(told) &&
    !/\b(?:burn\w*|fire)\b/i.test(told);
  // A failed sneeze or a kindly one sets nothing on fire; both the flames and the burnt look
  // depend on this number.
  const burns = fails || isKind ? 0 : from(0.48, 0.6);
  const lit = isKind ? from(0.48, 0.56) : 0;
  // Small things are enlarged and tall ones cut down: upright, 200 becomes 310 and 900 becomes
  // 420. The width has its say in the scale below, where nothing gets wider than 460.
  const high = goal ? Math.min(isUp ? 420 : 480, Math.max(isUp ? 310 : 280, goal.tall)) : 0;
  // What is small has soon burnt; and there it stands, black.
  const out2 = goal && goal.tall < 300 ? from(0.74, 0.86) : 0;
  const scale = goal ? Math.min(high / goal.tall, 460 / goal.wide) : 1;
  // A candle that has a flame already is nothing to try for.
  const isWick = fails && goal?.name === 'candle';
  // The plain candle is drawn by hand, with a bare wick. Other things burn in their own drawing
  // too, and those under 300 turn black once well alight; their flames shrink to 15 hundredths as
  // the fire goes out.
  const thing = isWick
    ? rect(gx - 44, -190, 88, 240, '#FFF4DC', 12) +
      rect(gx - 80, 30, 160, 30, '#C8963A', 12) +
      line(`M${gx} -190v-34`, '#3A3040', 9)
    : goal
      ? goal.draw({
          x: gx,
          y: 50,
          scale,
          as: {
            isBurning: burns > 0.4 && out2 < 0.3,
            ...(burns > 0.8 && goal.tall < 300 && { colour: '#2E2628' }),
          },
        }) +
        times(6, i =>
          place(flame((clock * 1.3 + i * 0.21) % 1), {
            x: gx + (i - 2.5) * ((goal.wide * scale) / 6),
            y: 40 - ((i * 0.37) % 1) * goal.tall * scale * 0.8,
            scale: Math.max(0.01, burns * (1 - 0.85 * out2) * (1 + 0.5 * Math.sin(i * 2))),
          }),
        )
      : '';
  const wicks = isKind
    ? times(5, i => {
        // Steps of a seventh of the width keep the five candles clear of the edges. The outer ones
        // stand 8 and 16 lower than the middle one, following the rim.
        const [x1, y1] = [gx + (i - 2) * ((goal!.wide * scale) / 7), 56 - goal!.tall * scale + 8 * Math.abs(i - 2)];
        return (
          rect(x1 - 6, y1 - 54, 12, 60, i % 2 ? '#5AB4F0' : '#FFD34A', 4) +
          (lit > 0 ? place(flame((clock * 1.3 + i * 0.21) % 1), { x: x1, y: y1 - 52, scale: 0.3 * lit }) : '')
        );
      })
    : '';
  // The fire goes for the middle of the thing, or for a point ahead if there is none.
  const aim: Point = [goal ? gx + 40 : gx - 200, goal ? 40 - goal.tall * scale * 0.5 : -60];
  const jet = fails
    ? ''
    : many(22, 7, ({ between }, i) => {
        // A ball travels from mouth to goal, and scatters and swells from 16 to 78 on the way. The
        // burst is a factor in its size, so the jet ends with it.
        const own = (clock * 2.4 + i / 22) % 1;
        const [px, py] = [mix(mouth[0], aim[0], own), mix(mouth[1], aim[1], own)];
        return disc(
          px + between(-1, 1) * 50 * own,
          py + between(-1, 1) * 60 * own,
          (16 + 62 * own) * blow,
          ['#FF6A2A', '#FFB23E', '#FFE27A'][i % 3]!,
        );
      });
  const puffs = fails
    ? many(15, 7, ({ between }, i) => {
        // This follows the scene and not the running clock, so the puff comes once and does not
        // repeat. It starts at 0.42 with the burst; the first cloud is done near 0.9, and the last
        // of the fifteen about 0.08 later.
        const own = Math.min(1, Math.max(0, (scene.time - 0.42) * 2.1 - i * 0.012));
        return own <= 0
          ? ''
          : disc(
              mouth[0] - 260 * own * between(0.3, 1.1),
              mouth[1] - 120 * own ** 1.6 + between(-1, 1) * 80 * own,
              (24 + 70 * own) * (1 - own * 0.35),
              i % 3 ? '#C8C4D0' : '#F0EEF4',
              undefined,
              { opacity: 0.92 * (1 - own ** 4 * 0.7) },
            );
      })
    : ends > 0
      ? snorts(clock, [mouth[0], mouth[1] - 50], 1, '#8A8494')
      : '';
  const people = to.slice(0, 2).map((one, i) =>
    one.draw({
      x: (isUp ? -330 : -640) + i * 140 - 40 * blow,
      y: 70,
      scale: Math.min(0.9, 440 / one.tall),
      pose: {
        gaze: 0.9,
        face: out > 0.3 ? (fails ? 'laugh' : 'shocked') : 'calm',
        lean: -10 * out * (fails ? 0.4 : 1),
        wind: -0.8 * blow,
        wave: clock,
      },
    }),
  );
  // The body covers the start of the jet, so the fire seems to come out of it, while the smoke
  // drifts in front.
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#2A0E1E', 0, { opacity: 0.25 * burns }) +
      thing +
      wicks +
      people.join('') +
      jet +
      body +
      puffs,
    isUp ? { left: -470, right: 400, top: -660, low: 120 } : { left: -740, right: 720, top: -640, low: 110 },
    { glow: fails ? undefined : shine(aim[0], aim[1], 620 * Math.max(blow, burns * 0.7), '#FF8A3A', 0.7) },
  );
}
