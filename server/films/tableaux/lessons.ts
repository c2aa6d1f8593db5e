/*
 * Draws a classroom from the last row as an SVG string, with a person or an animal writing on the
 * board. The told text sets switches such as asleep, turning or animal, and time becomes the share
 * of the writing that is done. That share moves the chalk's tip, which in turn places the
 * teacher's hand or the tail, so writer and writing stay together. Pieces are joined back to
 * front, so the order of joining decides what covers what.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { beastIn, head, suited } from './beasts';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';
import { backOf, headBehind, headOn, isHer, locks, type One, oneIn } from './pair';
import { whole } from './whole';
import { ANYBODY, KIN, WORN } from './words';

/** A class in front of its blackboard, seen from the last row. */

const PUPILS: readonly (readonly [number, string, string, boolean])[] = [
  [-620, '#3A2A34', '#4A6A9A', false],
  [-310, '#8A4A2E', '#C8505A', true],
  [0, '#2A2430', '#5A8A6A', false],
  [310, '#C8904A', '#7A5A9A', true],
  [620, '#4A3030', '#C88A3E', false],
];
/**
 * The index has to lie within PUPILS: the exclamation mark only quiets the compiler, and unpacking
 * a missing row would throw. Skin cycles through three tones, so pupils 0 and 3 share the first.
 */
const pupil = (i: number): One => {
  const [, hair, coat, isGirl] = PUPILS[i]!;
  return { isMan: !isGirl, skin: ['#E8B490', '#C88A64', '#F0C8A4'][i % 3]!, hair, coat, isLong: isGirl };
};

/** As wide as it is seen while it turns. */
const squeezed = (drawing: string, wide: number) => `<g transform="scale(${wide.toFixed(3)} 1)">${drawing}</g>`;

/** From the nape of a neck to a face, without the shoulders. */
function turnedHead(one: One, part: number, isBlack: boolean) {
  // The width falls from 1 to 0 at the half turn and grows back to 1. At part 0.25 it is 0.5; at
  // 0.45 it would be 0.1, but the floor of 0.24 keeps the head from thinning to a line just as
  // back and face are swapped.
  const wide = Math.max(0.24, Math.abs(1 - 2 * part));
  if (part < 0.5) return squeezed(headBehind(one), wide);
  const eyes = [-34, 34].map(x => disc(x, 2, 17, '#08060C', 16) + disc(x + 4, -4, 3, '#FFFFFF')).join('');
  return squeezed(
    place(headOn(one) + (isBlack ? eyes : ''), { y: -66, scale: 0.84 }) + fill('M-24 0H24V34Q0 50 -24 34Z', one.skin),
    wide,
  );
}

const chalk = (d: string) => line(d, '#F4F6EC', 9, { opacity: 0.92 });
const FISH = 'M0 0Q36 -38 84 0Q36 38 0 0L-26 -20V20Z';
/** One stroke after another. */
const SUMS = (isBeast: boolean) =>
  isBeast
    ? [
        place(chalk(FISH) + disc(60, -6, 5, '#F4F6EC'), { x: -300, y: -300 }),
        place(chalk('M0 -22V22M-22 0H22'), { x: -160, y: -300 }),
        place(chalk(FISH) + disc(60, -6, 5, '#F4F6EC'), { x: -92, y: -300 }),
        place(chalk('M-22 -9H22M-22 9H22'), { x: 52, y: -300 }),
        place(chalk('M-20 -14Q0 -44 20 -14Q20 4 -22 26H22'), { x: 118, y: -300 }),
        place(chalk(FISH) + disc(60, -6, 5, '#F4F6EC'), { x: 186, y: -300 }),
      ]
    : [0, 1, 2, 3, 4].map(i =>
        place(chalk(`M0 0q12 -34 24 0t24 0t22 -6t22 ${i % 2 ? 8 : 2}`), { x: -330 + i * 116, y: -270 + (i % 2) * 4 }),
      );

function blackboard(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isBeast = /\b(?:cats?|kitt(?:y|en)|dogs?|puppy)\b/.test(told);
  const turns = /\b(?:turn\w*|look\w*|star\w*|heads?)\b/.test(told) && /\b(?:heads?|camera|us|me|eyes)\b/.test(told);
  const sleeps = /\b(?:asleep|sleep\w*|snor\w*|nap\w*)\b/.test(told);
  // One word may stand between, as in "eyes turn completely black". This matters only when the
  // class turns round, since turnedHead is where these eyes are painted.
  const isBlack = /\b(?:black|dark|empty|no) eyes?\b|\beyes? (?:is|are|turn|go) (?:\w+ )?(?:black|dark|empty)/.test(
    told,
  );
  const isEerie = turns && !isBeast;
  // In a loop this runs from 0 to 1 and back, 0.5 at time 0.25 and 1 at time 0.5, so the last
  // frame meets the first.
  const t = isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // A loop starts with a full board, because writing that began anew would jump at the seam. In
  // the eerie case the writing ends at 0.42, before the heads start to turn at 0.48.
  const wrote = isLoop ? 1 : done(time, 0.02, isEerie ? 0.42 : 0.8);
  const sums = SUMS(isBeast);
  // Where the tip starts and stops has to agree with the places in SUMS: the last written word
  // starts at -330 + 4 * 116 = 134 and is 92 wide, which ends at 226.
  const [from, to] = isBeast ? [-300, 250] : [-330, 226];
  const writing = wrote > 0 && wrote < 1;
  const tip = { x: mix(from, to, wrote) + (writing ? 14 * sway(time, 14) : 0), y: -270 };
  const gaze = isLoop ? 0.2 * sway(time, 1) : 0;
  const looks = beastIn(told);
  // The animal stays at its desk while its tail follows the tip. A person walks along, 120 to the
  // right of the tip, and the hand's place is divided by 0.62 to undo the scale around it: (-270 -
  // 300) / 0.62, scaled again and moved down by 300, is back at -270. Words for the class are cut
  // out before oneIn, so that "girls" does not shape the teacher.
  const teacher = isBeast
    ? // With a tail one can write and watch the class.
      line(
        `M370 130C${mix(520, 470, wrote)} 90 ${mix(470, 520, wrote)} -150 ${tip.x + 14} ${tip.y + 6}`,
        looks.tone,
        26,
      ) +
      rect(tip.x - 6, tip.y - 16, 13, 30, '#FFFFFF', 5) +
      place(
        suited(/\b(?:she|her|headmistress|mrs|miss)\b/.test(told) ? '#7A3A5A' : '#3E4A6E', '#C8343E') +
          head(looks, {
            gaze: [0.4 * sway(time, 1), 0.5],
            lids: Math.abs((time % 0.4) - 0.2) < 0.016 ? 0 : 0.8,
          }) +
          (/\bglasses\b/.test(told) || !/\bkitten\b/.test(told)
            ? disc(-58, 0, 42, 'none', undefined, { stroke: '#2A2430', strokeWidth: 7 }) +
              disc(58, 0, 42, 'none', undefined, { stroke: '#2A2430', strokeWidth: 7 }) +
              line('M-16 -4Q0 -12 16 -4', '#2A2430', 7)
            : ''),
        { x: 330, y: -96, scale: 0.62 },
      )
    : place(
        whole(
          { ...oneIn(told.replace(/\b(?:students?|class|kids|girls?|boys?)\b/g, '')), isMan: !isHer(told) },
          {
            view: 'behind',
            garb: isHer(told) ? 'dress' : 'suit',
            hands: [[-120 / 0.62, (tip.y - 300) / 0.62], undefined],
            holds: [rect(-5, -22, 11, 30, '#FFFFFF', 4), undefined],
          },
        ),
        { x: tip.x + 120, y: 300, scale: 0.62 },
      );
  const wall = isEerie ? '#5E7478' : '#E8CFA0';
  // A sum appears once the writing is past its middle. With five words the first shows above a
  // share of 0.1 and the last above 0.9, so a share of 1 shows them all.
  const board =
    rect(-470, -410, 940, 400, '#8A5A3A', 8) +
    rect(-448, -388, 896, 356, '#234A40') +
    sums.map((sum, i) => (wrote * sums.length > i + 0.5 ? sum : '')).join('') +
    rect(-448, -26, 896, 16, '#A8744A');
  const row = PUPILS.map(([x], i) => {
    const one = pupil(i);
    const isAwake = !sleeps || i === 2;
    const part = isEerie ? done(t, 0.48, 0.62) : 0;
    const body =
      fill('M-96 10Q-118 -120 -106 -190Q-92 -256 -30 -264H30Q92 -256 106 -190Q118 -120 96 10Z', one.coat) +
      fill('M40 -262Q92 -256 106 -190Q118 -120 96 10H50Q70 -120 40 -262Z', '#120C26', { opacity: 0.22 });
    const nap = 4 * sway(time, 2, i / 5);
    // In the eerie case the locks go in before the body, which covers them, and they use the same
    // width as the second half of turnedHead. Sleepers keep their heads down even then; the middle
    // pupil is the one who stays awake.
    const them = isAwake
      ? isEerie
        ? (part < 0.5 ? '' : place(squeezed(locks(one, 0), Math.max(0.24, 2 * part - 1)), { y: -328, scale: 0.84 })) +
          body +
          place(turnedHead(one, part, isBlack || /\bhorror|\bscary|\bcreepy/.test(told)), { y: -262 })
        : backOf(one, (i === 2 && sleeps ? 3 : 5) * sway(time, 1, i / 5))
      : place(
          fill('M-110 10Q-130 -90 -96 -140Q-60 -176 0 -176Q60 -176 96 -140Q130 -90 110 10Z', one.coat) +
            place(headBehind(one), { x: i % 2 ? -40 : 40, y: -150, turn: i % 2 ? -72 : 72 }) +
            times(3, j => {
              // Each letter rises twice per unit of time, and its opacity is close to 0 at both
              // ends, so the jump back to the start is not seen. Halfway it is at 100, -305 with a
              // scale of 0.95.
              const own = (time * 2 + j / 3 + i / 7) % 1;
              return place(
                line('M-13 -15H13L-13 15H13', isEerie ? '#FFFFFF' : '#5A6A9A', 7, { opacity: Math.sin(own * 3.14) }),
                {
                  x: 70 + 60 * own,
                  y: -230 - 150 * own,
                  scale: 0.6 + 0.7 * own,
                },
              );
            }),
          { y: nap },
        );
    return (
      rect(x - 140, 292, 280, 20, shade('#B8804E', isEerie ? 0.3 : 0)) +
      place(them, { x, y: 480, scale: 0.92 }) +
      rect(x - 84, 390, 168, 200, isEerie ? '#5A4034' : '#9A6440', 14)
    );
  }).join('');
  const dims = isEerie ? done(t, 0.4, 0.6) : 0;
  // The darkness is laid over the room and the teacher but below the row, so the pupils keep their
  // full colours when the light goes.
  const scene =
    rect(-1300, -1300, 2600, 2600, wall) +
    (isEerie ? '' : shine(-700, -260, 620, '#FFF8DC', 0.7)) +
    [-1, 1]
      .map(
        side =>
          rect(side * 690 - 130, -380, 260, 340, '#F4F0E4', 6) +
          rect(side * 690 - 112, -362, 224, 304, isEerie ? '#1E2E46' : '#9AD0F0') +
          line(`M${side * 690} -362V-58M${side * 690 - 112} -210h224`, '#F4F0E4', 10),
      )
      .join('') +
    board +
    rect(-1300, 130, 2600, 1200, isEerie ? '#4A4444' : '#C8986A') +
    rect(-1300, 122, 2600, 12, isEerie ? '#6A6260' : '#E8C090') +
    teacher +
    (isBeast
      ? rect(170, 90, 330, 26, '#A8683E', 6) + rect(186, 112, 298, 240, '#8A5230') + disc(440, 76, 22, '#D8343E', 20)
      : '') +
    dark(0.3 * dims, '#0A1420') +
    row;
  const fit = fits(stage, 480);
  const near = isEerie ? mix(1, 1.14, done(t, 0.56, 1)) : mix(1, isLoop ? 1 : 1.08, t);
  return (
    seen(scene, fit * near, gaze, isEerie ? mix(0, 44, done(t, 0.56, 1)) : 0) + edges(isEerie ? 0.5 + 0.3 * dims : 0.35)
  );
}

export const lessons = {
  blackboard: {
    tells: [
      /\b(?:teach\w*|class\w*|school\w*|headmistress|headmaster|professor|students|pupils|lesson|blackboard|chalkboard)\b/,
      /\b(?:blackboard|chalkboard|whiteboard|board)\b|\bteachers?\b[^.]{0,30}\b(?:cats?|dogs?)\b|\b(?:cats?|dogs?) (?:\w+ ){0,2}(?:teach\w*|professor|headmistress|headmaster)\b|\b(?:students?|class|pupils|kids|children)\b[^.]{0,40}\bturns? (?:\w+ )?(?:heads?|around)\b/,
    ],
    unless:
      /\b(?:ghost|empty|nobody|alone|throws?|paper plane|kiss\w*|love|robot|dragon|fight\w*|letter|note|chit|office|detective|fire|explo\w*|zombies?|crown|surf\w*|skate\w*|chairs? (?:turn|move)\w*|formula|equation|laugh\w*|detention|late|caught|catches|phone)\b/,
    shows: `${ANYBODY} ${WORN} ${KIN} teacher headmistress headmaster professor mrs mr miss class classroom school lesson student pupil blackboard chalkboard whiteboard board chalk tail write draw teach explain maths math sum fish cat kitten dog puppy behind around slowly turn head eye stare look black dark empty same moment camera us me everybody everyone asleep sleep snore nap desk row sit back horror scary creepy except exept only awake funny glasses`,
    draw: blackboard,
  },
} satisfies Record<string, Tableau>;
