/*
 * Draws two people shouting by turns, then one of five endings picked from the words of the beat.
 * The clock decides whose turn it is to shout, while two ramps end the noise and bring in the
 * ending. A hug has a drawing of its own and returns early; the other endings pose each person
 * separately and hand back the head and loudness, from which the scribbled shouts and the frame
 * are worked out.
 */
import type { MienName } from '../../../people/miens';
import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { fill, line, mix, place, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { clockOf, going, isUpright } from '../kit';
import { near } from './furnishings';

/** Loud, louder, and then: somebody goes, somebody cries, or both have to laugh. */

type End = 'hugs' | 'laughs' | 'leaves' | 'cries' | 'sulks';
/**
 * The first match wins, so the order is a ranking: "she cries, then they hug" ends in hugs, not in
 * cries. Words that fit none of the lists give sulks.
 */
const endOf = (told: string): End =>
  /\b(?:hug\w*|kiss\w*|make up|makes? peace|sorry|apolog\w*|forgiv\w*|embrac\w*)\b/i.test(told)
    ? 'hugs'
    : /\b(?:laugh\w*|giggl\w*)\b/i.test(told)
      ? 'laughs'
      : /\b(?:leaves?|leaving|walks? (?:out|away|off)|goes|slams?|storms? (?:out|off)|break(?:s|ing)? up|packs?)\b/i.test(
            told,
          )
        ? 'leaves'
        : /\b(?:cr(?:y|ies|ying)|tears?)\b/i.test(told)
          ? 'cries'
          : 'sulks';

/** What they say isn't to be written down. */
const words = (clock: number, x: number, y: number, loud: number, way: number) =>
  loud <= 0.1
    ? ''
    : place(
        fill(
          'M-92 -8L-120 -52L-70 -62L-58 -112L-14 -82L26 -122L48 -78L104 -86L86 -38L122 -4L70 16L-40 20Z',
          '#FFFFFF',
        ) + line('M-70 -24l16 -26l14 26l16 -26l14 26l12 -22M28 -66v30M28 -18v1M54 -70v30M54 -22v1', '#D8343C', 10),
        {
          x: x + way * 74,
          y: y - 60,
          scale: loud * (0.86 + 0.08 * Math.sin(clock * 17)),
          turn: 5 * Math.sin(clock * 13),
        },
      );

export function quarrelling(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Place in this pair decides the part played: the first stands on the left, shouts first and is
  // the one who leaves, the second is the one who cries.
  const two = [...by, ...to].slice(0, 2) as unknown as readonly [Player, Player];
  const end = endOf(told);
  const [stops, after] = [from(0.56, 0.62), from(0.64, 0.78)];
  // Flips between 0 and 1 about every 0.87 of the clock, and only the one whose index it equals is
  // loud.
  const turn = Math.floor(clock * 1.15) % 2;
  const wide = isUpright(scene) ? 262 : 390;
  const x = isUpright(scene) ? 132 : 175;
  // Until after passes 0.4 the pair goes through the code below with sorrowful faces, so the hug
  // takes over from two people who have already stopped shouting.
  if (end === 'hugs' && after > 0.4) {
    const rock = 2.4 * Math.sin(clock * 2.4);
    const [a, b] = holding(two, (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend);
      const put: Put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 3 + (flip ? -rock : rock),
          nod: 8,
          gaze: 0.7,
          face: flip ? 'crying' : 'tender',
          wept: clock - 3,
        },
      };
      // x comes last because withHeadAt needs the finished height and pose to find where the body
      // must stand for the head to land cheek to cheek.
      return { ...put, x: withHeadAt(who, (flip ? 1 : -1) * cheekOf(who), put) };
    });
    return near(scene, entwined(a, b), {
      left: -wide,
      right: wide,
      top: Math.min(a.head[1], b.head[1]) - 210,
      low: Math.min(60, a.head[1] + 440),
    });
  }
  const seen = two.map((one, i) => {
    const way = i ? -1 : 1;
    // Once the shouting stops they move 10 nearer each other, from 175 to 165 off the middle in a
    // wide picture. Those who sulk or leave keep their distance.
    const px = -way * (x - (end === 'sulks' || end === 'leaves' ? 0 : 10 * stops));
    const loud = turn === i && stops < 0.3 ? 1 : 0;
    const goes = end === 'leaves' && i === 0 ? after : 0;
    const top = 30 - one.tall;
    const face: MienName =
      stops < 0.4
        ? loud
          ? 'shout'
          : 'furious'
        : end === 'laughs'
          ? 'laugh'
          : end === 'leaves'
            ? i
              ? 'crying'
              : 'stern'
            : end === 'cries'
              ? i
                ? 'sobbing'
                : 'guilty'
              : end === 'hugs'
                ? 'sorrow'
                : 'bored';
    // Walks off to the left by 620, from -175 to -795 in a wide picture, well past the edge at
    // -390. The head reported stays where they stood, and loud is 0 so that no shout hangs there.
    if (goes > 0.02)
      return {
        drawing: going(one, { x: px - 620 * goes, y: 30, flip: true }, clock * 330, false, { face }).drawing,
        head: [px, top] as const,
        loud: 0,
        way,
      };
    // Sulking moves each of them 16 outwards, folds the arms past 0.3 and turns the backs on each
    // other past 0.5. It stays 0 for the other endings, which leaves those poses untouched.
    const sulk = end === 'sulks' ? after : 0;
    const shown = one.act({
      x: px - way * 16 * sulk,
      y: 30,
      flip: sulk > 0.5 ? i === 0 : i === 1,
      hands:
        !one.isPerson || sulk > 0.3
          ? undefined
          : loud
            ? [
                [px + way * (116 + 14 * Math.sin(clock * 15)), top + 150],
                [px - way * 30, top + 170],
              ]
            : stops > 0.5 && (face === 'sobbing' || face === 'crying')
              ? [
                  [px + 24, top + 84],
                  [px - 24, top + 86],
                ]
              : undefined,
      pose: {
        face,
        gaze: 0.9,
        lean: loud
          ? 9 + 2 * Math.sin(clock * 15)
          : stops < 0.4
            ? -3
            : end === 'laughs'
              ? 5 * Math.sin(clock * 8 + i)
              : 0,
        nod: stops > 0.5 && end !== 'laughs' ? 9 : 0,
        wept: Math.max(0, clock - 3),
        ...(sulk > 0.3 && {
          arms: [
            [24, -74],
            [-24, 74],
          ] as const,
        }),
      },
    });
    return { drawing: shown.drawing, head: shown.head, loud, way };
  });
  // Up is negative here, so the smallest y is the highest head. Both the angry strokes and the
  // frame hang from it.
  const top = Math.min(...seen.map(({ head }) => head[1]));
  return near(
    scene,
    seen.map(({ drawing }) => drawing).join('') +
      seen.map(({ head, loud, way }) => words(clock, head[0], head[1], loud, way)).join('') +
      (stops < 0.3
        ? times(5, i =>
            line(`M${-30 + i * 15} ${top - 40 - 10 * Math.sin(clock * 9 + i)}v-34`, '#FF7A5A', 7, { opacity: 0.5 }),
          )
        : ''),
    { left: -wide, right: wide, top: top - 230, low: mix(top + 460, top + 480, after) },
  );
}
