/*
 * Two scenes about a letter or photo, both drawn with page, whose part argument says how much of
 * the sheet has charred from the bottom up. burning destroys it, over a candle or in a fireplace,
 * and lettered shows a reader whose face, posture and grip change with the news. Both match words
 * in the beat's text to pick a variant, turn the scene's ramps into positions, and pass the
 * layered drawing to near with a frame and a glow.
 */
import type { MienName } from '../../../people/miens';
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures, towards } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { casement, near } from './furnishings';

/** A letter, and what it does to whoever reads it: pressed to their heart, read on the stairs, or burned. */

export const page = (part: number, isPhoto: boolean) =>
  rect(-64, -84, 128, 168, '#FFFBEE', 4) +
  (isPhoto
    ? rect(-52, -72, 104, 116, '#B8D4DC', 3) +
      disc(-18, -18, 17, '#E0A882') +
      disc(20, -20, 17, '#8A5A44') +
      fill('M-44 44Q-18 -2 6 44ZM-6 44Q20 -4 46 44Z', '#D8584A')
    : times(6, i => line(`M-46 ${-58 + i * 22}H${i === 5 ? 4 : 46 - ((i * 13) % 20)}`, '#6A6478', 5)) +
      line('M8 62q10 -16 18 0t18 -4', '#C8344A', 5)) +
  (part > 0
    ? fill(
        `M-70 ${90 - 190 * part}Q-30 ${70 - 190 * part} 0 ${92 - 190 * part}Q34 ${66 - 190 * part} 70 ${88 - 190 * part}V92H-70Z`,
        '#2A2028',
      )
    : '');

/** "Laughs, then starts to cry": what comes last stays. */
function lastIn(told: string): MienName | undefined {
  // search gives -1 for a missing word, and without both words there is no change of mood to show.
  // In "Laughs, then starts to cry" the laugh is at 0 and the cry at 23, so crying is last.
  const laughs = told.search(/\b(?:laugh\w*|smil\w*|giggl\w*)\b/i);
  const cries = told.search(/\b(?:cr(?:y|ies|ying)|weep\w*|sobs?|sobbing|tears)\b/i);
  return laughs < 0 || cries < 0 ? undefined : cries > laughs ? 'crying' : 'laugh';
}
/**
 * The first match wins, so the order is a ranking: "gasps and weeps" is shocked, not crying. "Love
 * letter" has to come before the test for sad words, and a text that matches nothing gives tender.
 */
const feltIn = (told: string): MienName =>
  /\b(?:laugh\w*|giggl\w*|joy\w*|cheer\w*|jumps?)\b/i.test(told)
    ? 'laugh'
    : /\b(?:smil\w*|happy|love letter|grin\w*|blush\w*)\b/i.test(told)
      ? 'love'
      : /\b(?:shock\w*|gasp\w*|pale|drops?|horror|faints?)\b/i.test(told)
        ? 'shocked'
        : /\b(?:cr(?:y|ies|ying)|tears?|weep\w*|sob\w*|sad\w*|heart|miss\w*|war|dead|died)\b/i.test(told)
          ? 'crying'
          : 'tender';

/** On its grate, and higher with each letter. */
function hearthfire(clock: number, part: number) {
  // Odd rows of bricks shift by 40, nearly half their pitch of 84, so the joints do not line up.
  // part is the share of letters already thrown in, and it takes the flames from 0.8 to 1.3 times
  // their own size; the middle one ends at 1.4 * 1.3 = 1.82.
  return (
    rect(-210, -520, 420, 540, '#8A5040', 6) +
    times(9, row =>
      times(5, i =>
        rect(-204 + i * 84 - (row % 2) * 40, -514 + row * 58, 78, 52, row % 3 === i % 3 ? '#9A5E4A' : '#A4664E', 4),
      ),
    ) +
    rect(-246, -560, 492, 50, '#5A3A2C', 8) +
    fill('M-140 10V-290Q0 -390 140 -290V10Z', '#180C10') +
    line('M-100 -8L90 -30M-90 -34L100 -6', '#5A3A28', 30) +
    times(5, i =>
      place(flame(clock * 0.8, i * 0.21), {
        x: -80 + i * 40,
        y: -14,
        scale: (0.8 + 0.3 * ((i * 7) % 3)) * (0.8 + 0.5 * part),
      }),
    ) +
    rect(-170, 6, 340, 20, '#5A3A2C', 6)
  );
}

/**
 * Needs somebody in by. The candle variant returns early with a single sheet held over the flame;
 * otherwise one or three sheets are thrown into the hearth in turn, and both the fire and the
 * tears follow how many have gone.
 */
export function burning(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // A fireplace, hearth or stove in the text outranks a candle, so "in the fireplace, by candle
  // light" plays at the hearth.
  const isCandle = /\bcandle\b/i.test(told) && !/\bfire ?place|hearth|stove\b/i.test(told);
  const isPhoto = /\bphoto\w*|\bpicture\b/i.test(told);
  const fire = isUpright(scene) ? 110 : 200;
  const x = isUpright(scene) ? -142 : -170;
  // A plural, or a diary, stands for three sheets however many are meant, because the throws below
  // are timed for three at most.
  const count = /\bletters|notes|photos|pictures|papers|diar\w*\b/i.test(told) ? 3 : 1;
  if (isCandle) {
    const burns = from(0.3, 0.84);
    const hand: Point = [56, -470];
    const listens = /\b(?:footsteps?|comes?|coming|door|knock\w*)\b/i.test(told) ? from(0.6, 0.68) : 0;
    const seen = one.draw({
      x: -118,
      y: 30,
      hands: [hand, [-50, -226]],
      pose: {
        face: listens > 0.4 ? 'fear' : 'stern',
        gaze: listens > 0.4 ? -0.9 : 0.9,
        nod: listens > 0.4 ? 0 : 9,
        lean: 3,
      },
    });
    // The sheet keeps its size until four fifths are burnt; from there (burns - 0.8) * 5 runs from
    // 0 to 1 and halves the scale from 0.76 to 0.38.
    const sheet = place(page(burns, isPhoto), {
      x: hand[0] + 12,
      y: hand[1] + 66,
      scale: 0.76 * (1 - 0.5 * Math.max(0, burns - 0.8) * 5),
      turn: 8,
    });
    // Follows the charred edge that page draws at 90 - 190 * part, scaled by 0.76, so the flames
    // sit on it. Halfway through, that is -470 + 66 - 3.8 = -407.8. A change to that formula in
    // page has to be repeated here.
    const edge = hand[1] + 66 + (90 - 190 * burns) * 0.76;
    return near(
      scene,
      rect(-3000, -3000, 6000, 6000, '#0C0A1E', 0, { opacity: 0.45 }) +
        seen +
        rect(-260, -216, 520, 300, '#6A4430', 8) +
        rect(-280, -232, 560, 30, '#8A5C40', 8) +
        sheet +
        (burns > 0 && burns < 1
          ? times(3, i => place(flame(clock, i * 0.3), { x: hand[0] - 24 + i * 32, y: edge + 12, scale: 0.5 }))
          : '') +
        place(
          rect(-15, -46, 30, 46, '#FFF2DC', 5) +
            place(flame(clock * 0.7), { y: -46, scale: 0.42 }) +
            disc(0, 0, 46, '#C8A04A', 10),
          { x: hand[0] + 12, y: -232 },
        ),
      { left: isUpright(scene) ? -230 : -380, right: isUpright(scene) ? 230 : 380, top: -610, low: -40 },
      { glow: shine(hand[0], -330, 330, '#FFB04A', 0.5 + 0.06 * Math.sin(clock * 11)) },
    );
  }
  // The throws run 0.14 to 0.28, 0.38 to 0.52 and 0.62 to 0.76, with a pause between them for
  // taking up the next sheet.
  const throws = (i: number) => from(0.14 + i * 0.24, 0.28 + i * 0.24);
  // The first sheet not yet fully thrown, or undefined once none is left. Index 0 is a valid
  // answer, so later tests compare with undefined and not for truth.
  const now = count > 1 ? [0, 1, 2].find(i => throws(i) < 1) : throws(0) < 1 ? 0 : undefined;
  const part = now === undefined ? 1 : throws(now);
  // The hand travels from the body to the fire along an arc; the sine lifts it by 40 halfway, to
  // -215, and by nothing at either end.
  const reach: Point = [mix(x + 100, fire - 80, part), mix(-220, -130, part) - 40 * Math.sin(part * Math.PI)];
  const gone = [0, 1, 2].slice(0, count).reduce((sum, i) => sum + (throws(i) >= 1 ? 1 : 0), 0) / count;
  const cries = /\bcr(?:y|ies|ying)|tears?|sad\w*|weep\w*\b/i.test(told) || gone >= 1;
  const kneels = one.act({
    x,
    y: 40,
    hands:
      now === undefined
        ? [
            [x + 66, -190],
            [x + 44, -184],
          ]
        : [reach, [x + 60, -196]],
    pose: {
      legs: postures.kneel(0, 1).legs,
      lean: 7,
      nod: 8,
      gaze: 0.9,
      face: cries ? 'crying' : 'sorrow',
      wept: Math.max(0, scene.time - 0.5) * 5,
    },
  });
  const letters =
    (now === undefined
      ? ''
      : place(page(0, isPhoto), { x: reach[0] + 16, y: reach[1], scale: 0.62, turn: mix(-6, 50, part) })) +
    times(count, i => {
      const done = throws(i);
      // Burning starts at the moment throws(i) ends, so the 0.28 and 0.24 here must stay equal to
      // those above. The factor 5 makes it last 0.2: the first sheet burns from 0.28 to 0.48 and
      // is then no longer drawn.
      const burns = Math.min(1, Math.max(0, (scene.time - (0.28 + i * 0.24)) * 5));
      return done < 1 || burns >= 1
        ? ''
        : place(page(burns, isPhoto), {
            x: fire - 30 + i * 26,
            y: -52,
            scale: 0.56 * (1 - 0.4 * burns),
            turn: -70 + i * 24,
          });
    });
  // Three sheets lie here at first and two after the first throw. After the second, gone is 0.67
  // and the pile is no longer drawn, string and all.
  const stack =
    count > 1 && gone < 0.66
      ? place(
          times(3 - Math.round(gone * 3), i => rect(-50, -14 - i * 12, 100, 12, i % 2 ? '#FFFBEE' : '#F0E2C4', 2)) +
            line('M0 -50V0', '#C8344A', 6),
          { x: x - 20, y: 60 },
        )
      : '';
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, '#120A18', 0, { opacity: 0.4 }) +
      place(hearthfire(clock, gone), { x: fire, y: 20 }) +
      kneels.drawing +
      letters +
      stack,
    { left: isUpright(scene) ? -290 : -430, right: isUpright(scene) ? 300 : 450, top: -640, low: 100 },
    { glow: shine(fire, -110, 520, '#FF9A3A', 0.5 + 0.07 * Math.sin(clock * 10)) },
  );
}

/**
 * Reads until about 0.4, then lets the feeling show; after that the reader sits down, presses the
 * page to their chest or drops it. The reader is drawn first because the frame needs the head and
 * the paper goes between the layers.
 */
export function lettered(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const last = lastIn(told);
  const isLast = last !== undefined && from(0.62, 0.68) > 0.5;
  // Until the last feeling takes over, the earlier one must show. For "cries, then laughs" feltIn
  // would answer laugh at once, so crying is set by hand; for the reverse order feltIn already
  // finds the laugh or smile.
  const felt = isLast ? last : last === 'laugh' ? 'crying' : feltIn(told);
  const isPhoto = /\bphoto\w*|\bpicture\b/i.test(told) && !/\bletter\b/i.test(told);
  const sits = /\b(?:stairs?|steps|sits? down|sinks? down)\b/i.test(told) ? from(0.44, 0.62) : 0;
  const isStairs = /\bstairs?|steps\b/i.test(told);
  const moved = from(0.4, 0.5);
  // Somebody who sits down keeps the page before them, since pressing it to the heart belongs to
  // the standing pose.
  const press = sits ? 0 : from(0.56, 0.68);
  const drop = felt === 'shocked' ? from(0.62, 0.8) : 0;
  const isSitting = sits > 0 || /\b(?:sits? down|sinks? down|stairs?)\b/i.test(told);
  // From where they stand down to a step, or to what is behind them.
  const hip = isSitting ? mix(30 - 0.48 * one.tall, isStairs ? -112 : -150, sits) : 30;
  // Standing, y is the ground under the feet; sitting, it is the hip, with about half the body
  // above. For somebody 400 tall the top is -370 standing and -362 at the start of sitting, so the
  // change hardly shows.
  const top = isSitting ? hip - 0.5 * one.tall : 30 - one.tall;
  const chest: Point = [mix(78, 18, press), top + one.tall * 0.4];
  const seen = one.act({
    x: 0,
    y: hip,
    isAloft: isSitting,
    hands: [
      [chest[0] + 34, chest[1] + 20],
      [chest[0] - 34, chest[1] + 26],
    ],
    pose: {
      ...(isSitting && {
        isAloft: true,
        legs: towards(
          [
            [7, 3],
            [-7, -3],
          ],
          [
            [62, -14],
            [50, -20],
          ],
          sits,
        ),
      }),
      face: moved > 0.5 ? felt : 'calm',
      // Line by line, until they know it.
      eyes: moved < 0.4 ? [0.5 + 0.4 * Math.sin(clock * 4), 0.8] : undefined,
      gaze: 0.5,
      nod: press > 0.5 ? -7 + 2 * Math.sin(clock * 3) : 14 - 4 * moved,
      lean: press > 0.5 ? 2 * Math.sin(clock * 2.2) : 2,
      wept: felt === 'crying' ? Math.max(0, scene.time - (isLast ? 0.6 : 0.42)) * 6 : 0,
    },
  });
  // Squaring drop makes the page fall faster and faster: halfway through the ramp it has covered
  // 105 of the 420.
  const paper = place(page(0, isPhoto), {
    x: chest[0],
    y: chest[1] - 20 + 420 * drop * drop,
    scale: mix(0.66, 0.52, press),
    turn: -5 + 8 * press + 60 * drop,
  });
  // The paper goes between body and before, which lays it over the chest and under whatever the
  // front layer holds. This relies on act returning layers.
  const [behind, body, before] = seen.layers!();
  const steps = isStairs
    ? times(
        6,
        i =>
          rect(-700, 60 - i * 74, 1400, 80, i % 2 ? '#A87A54' : '#B88A60') +
          rect(-700, 52 - i * 74, 1400, 14, '#E8CCA0', 4),
      )
    : '';
  // y grows downwards, so 90 takes in the ground or the steps, while -130 cuts a standing reader
  // off above the feet and keeps the page large.
  const low = sits > 0 || isStairs ? 90 : -130;
  const wide = isUpright(scene) ? (isStairs ? 240 : 180) : 330;
  return near(
    scene,
    (/\bwindow\b/i.test(told) ? casement(isUpright(scene) ? 150 : 260, -380, scene.isNight) : '') +
      steps +
      behind! +
      body! +
      paper +
      before!,
    { left: -wide + 20, right: wide + 20, top: Math.min(-620, seen.head[1] - 130), low },
    { glow: shine(170, -560, 420, '#FFF0C0', 0.3) },
  );
}
