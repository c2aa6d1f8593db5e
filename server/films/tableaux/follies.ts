/*
 * Turns a told sentence and a moment in time into an SVG string that shows people in a small
 * mishap or a moment of weakness. A drawing function reads the sentence with regular expressions
 * to settle who takes which part, then cuts the time from 0 to 1 into windows whose progress
 * drives poses, places and the camera. The scene is one long concatenation, and what comes later
 * in it is painted over what came before, so the order of the terms is the order of depth. Nothing
 * is kept between two frames. The table at the end ties the words that call for a scene to the
 * function that draws it.
 */
import { place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import { wing } from './emblems';
import { groundOf, PLACE_WORDS } from './grounds';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  type Point,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
} from './kit';
import { arm, backOf, facing, isHer, type One, oneIn, pairIn, plain, profile } from './pair';
import { falling, flakes } from './rain';
import { hall } from './romance';
import { heart, hearts } from './things';
import { guests } from './waltz';
import { crownOf, type Place, type Pose, reach, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** What people do who have been told not to. */

const blush = (part: number) =>
  disc(-50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 * part }) + disc(50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 * part });

/** The nurses have stopped telling him when visiting hours are. */
function bedside(time: number, stage: Stage) {
  const { told } = stage;
  // The patterns here are in lower case without the i flag, so a capitalised "She" in the text
  // would not match them.
  const [man, woman] = pairIn(told);
  // The woman lies in the bed unless the text says that he does. "She waits until he wakes" makes
  // him the patient, for "he wakes" is found and no "she wakes". Of "he sits by her bed until she
  // wakes" neither half holds. The word boundary before "he" keeps the end of "she" from counting.
  const isHis =
    /\b(?:he|boy|man) (?:\w+ ){0,2}(?:wakes?|is in a coma|lies)\b/.test(told) && !/\bshe (?:\w+ )?wakes?/.test(told);
  // From here on the parts matter and not the sexes: ill wakes and strokes, guest sleeps on the
  // blanket and stirs.
  const [ill, guest] = isHis ? [plain(man), woman] : [woman, plain(man)];
  // A loop stands still at 0.1, before the first window opens at 0.22, so nobody wakes in it.
  // Breath and pulse go by time itself and keep moving.
  const t = stage.isLoop ? 0.1 : time;
  // The windows do not overlap: eyes open by 0.36, the look is over by 0.5, the hand moves from
  // 0.56 to 0.7, and only at 0.82 does the guest stir. Moving one of them into another would make
  // somebody react before there is a reason.
  const [wakes, looks, strokes] = [done(t, 0.22, 0.36), done(t, 0.4, 0.5), done(t, 0.56, 0.7)];
  const stirs = done(t, 0.82, 0.9);
  // One value lifts the blanket, the guest's shoulders and head, and the resting hands. Whatever
  // lies on the blanket has to add it too, or it would come loose from it as the chest rises.
  const breath = 5 * sway(time, 2);
  // Sixty points, 4 apart, run from x 430 to 666, which is just the right edge of the screen drawn
  // at 424 with a width of 242. More points, or wider ones, would leave the monitor.
  const pulse = Array.from({ length: 60 }, (_, i) => {
    // The 9 keeps the left side of the remainder above zero, as % in JavaScript takes the sign of
    // what is divided: at time 1 and i 0 it is still 6. A beat comes every 0.34, or some 20
    // points, and every 0.25, or 15 points, once the eyes are more than half open, so the heart
    // goes faster.
    const own = (i / 60 - time * (stage.isLoop ? 2 : 3) + 9) % (wakes > 0.5 ? 0.25 : 0.34);
    // The line lies at -176. The first 0.03 of a beat jumps up to -236 and the next 0.03 dips to
    // -142, which takes a point or two each, as neighbours are a sixtieth apart.
    return `${430 + i * 4} ${-176 - (own < 0.03 ? 60 : own < 0.06 ? -34 : 0)}`;
  }).join('L');
  // The guest's body comes before the bed and their head after the blanket, so that they seem to
  // sit behind the one and lean on the other. Both heads are drawn with the coat "none", because
  // the shoulders are shapes of their own here. When strokes passes 0.02, the hand under the
  // guest's is swapped for the one on its way to their hair.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#C4DCE0') +
    rect(-1300, 40, 2600, 20, '#E4F0F0') +
    rect(-230, -400, 430, 300, '#FFFFFF', 6) +
    rect(-214, -384, 398, 268, '#FFD8A0') +
    disc(60, -190, 46, '#FFF4D0') +
    shine(60, -190, 420, '#FFE8B0', 0.8) +
    line('M-15 -384V-116', '#FFFFFF', 12) +
    rect(410, -260, 270, 190, '#3A4A5E', 14) +
    rect(424, -246, 242, 150, '#12242E', 8) +
    line(`M${pulse}`, '#6AF0A0', 5) +
    rect(530, -70, 22, 500, '#8A9AA8') +
    line('M-560 420V-330M-590 -330H-530', '#9AAAB8', 11) +
    fill('M-586 -310H-534V-210Q-560 -180 -586 -210Z', '#D4F0FA', { opacity: 0.9 }) +
    line('M-560 -190Q-540 60 -330 190', '#D4F0FA', 5) +
    // Whoever waits has fallen asleep on the blanket.
    fill(`M60 260Q60 ${60 + breath} 190 ${40 + breath}Q340 ${60 + breath} 350 300Z`, guest.coat) +
    rect(-560, 30, 60, 400, '#E4ECF0', 20) +
    rect(-520, 210, 1080, 70, '#F4F8FA', 20) +
    fill('M-500 210Q-520 90 -400 100Q-250 90 -230 160Q-220 220 -260 226H-480Z', '#FFFFFF') +
    place(
      facing(
        { ...ill, coat: 'none' },
        { shut: 1 - wakes, gaze: [0.9 * looks, 0.5 * looks], isGlad: looks > 0.5, brow: -0.4, nod: 10 * looks },
      ),
      { x: -350, y: 106, turn: mix(-72, -48, looks), scale: 0.84 },
    ) +
    fill(
      `M-270 ${196 + breath}Q-160 ${120 + breath} 40 ${160 + breath}Q300 190 560 210L580 420H-300Q-310 280 -270 ${196 + breath}Z`,
      '#7AB4CC',
    ) +
    fill(
      `M-276 ${200 + breath}Q-160 ${124 + breath} -90 ${140 + breath}L-110 ${210 + breath}Q-200 210 -286 250Z`,
      '#F4FAFC',
    ) +
    place(facing({ ...guest, coat: 'none' }, { shut: 1 - 0.9 * stirs, isGlad: true }), {
      x: 96,
      y: 96 + breath - 26 * stirs,
      turn: mix(-62, -44, stirs),
      scale: 0.86,
    }) +
    line(`M330 250Q180 ${230 + breath} 10 ${214 + breath}`, guest.coat, 62) +
    disc(-20, 210 + breath, 27, guest.skin, 20) +
    // Her hand is in his, until it is in his hair.
    (strokes > 0.02
      ? line(
          `M-220 ${180 + breath}Q-120 ${60 - 60 * strokes} ${mix(-50, 46, strokes)} ${mix(200, 20, strokes)}`,
          ill.skin,
          40,
        ) + disc(mix(-50, 62, strokes) + 16 * Math.sin(time * 26) * strokes, mix(200, 24, strokes), 29, ill.skin, 20)
      : line(`M-230 ${196 + breath}Q-130 ${190 + breath} -56 ${206 + breath}`, ill.skin, 40) +
        disc(-42, 204 + breath, 27, ill.skin, 18)) +
    rect(-560, 400, 1140, 30, '#A8B8C4', 10) +
    rect(-1300, 430, 2600, 900, '#9AB4BC') +
    hearts(time, 20, -40, stirs);
  // In a loop t is 0.1, where the zoom has not begun, so the view stands still.
  return seen(scene, fits(stage, 500) * mix(1, 1.24, done(t, 0.1, 0.9)), mix(0, -90, t), mix(0, 20, t)) + edges(0.4);
}

/** He had said that he could. */
function skateFall(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // The cosine takes a loop from 0 up to 0.3 at half time and back to 0, so its last frame meets
  // its first. It stays under 0.5, where the fall would begin.
  const t = stage.isLoop ? 0.3 * (0.5 - 0.5 * Math.cos(time * 6.283)) : time;
  // Without a word of falling, learning or teaching this is 0 from start to end, and all that is
  // mixed by it keeps its upright value. They laugh at 0.7 in both cases.
  const falls = /\b(?:falls?|fell|slip\w*|trip\w*|clumsy|learn\w*|teach\w*|teaches)\b/.test(told)
    ? done(t, 0.5, 0.62)
    : 0;
  const laughs = done(t, 0.7, 0.78);
  // The wobble grows from 0.14 to 0.4 and dies as they go down. If there is no fall, it drops to
  // 0.3 of itself at half time, as if they had found their balance.
  const shake = Math.sin(time * 40) * done(t, 0.14, 0.4) * (1 - falls) * (falls || t < 0.5 ? 1 : 0.3);
  // Both skaters, the joined hands, the impact lines and the hearts add this one offset, so the
  // group travels as a whole.
  const glide = mix(-90, 60, done(t, 0, 0.6));
  // The blades take the foot positions and the place of their skater, so they are scaled and
  // flipped along with the feet. They go into the string before the person, who covers their upper
  // edge.
  const skate = (at: Place, feet: readonly [Point, Point]) =>
    place(feet.map(([x, y]) => rect(x - 34, y + 4, 92, 9, '#DCE8F4', 4)).join(''), at);
  // The side is 1 for the first and -1 for the second, which makes them lean and slide in opposite
  // ways. In a fall the hips go 432 down while the feet shoot forward to 290 and 250, which sets
  // them on the ice. They look glad before it only if falls is 0, and otherwise once the laugh is
  // past 0.3.
  const pose = (side: number): Pose => ({
    isGlad: laughs > 0.3 || falls === 0,
    gape: Math.max(0.9 * falls * (1 - laughs), laughs * 0.8, Math.abs(shake) * 0.3),
    shut: laughs > 0.5 ? 1 : 0,
    lean: mix(9 * shake * side, -16, falls),
    brow: -Math.abs(shake),
    hips: [mix(0, -30, falls), 432 * falls],
    swing: shake,
    feet: [
      [mix(30 + 40 * shake * side, 290, falls), mix(0, -14 - 40 * laughs * Math.abs(sway(time, 4)), falls)],
      [mix(-30 - 40 * shake * side, 250, falls), mix(0, -4, falls)],
    ],
  });
  // The fall pushes them apart: 340 between them while they stand, 500 when they sit.
  const places: readonly [Place, Place] = [
    { x: -190 + glide - 70 * falls, y: 400, scale: 0.76 },
    { x: 150 + glide + 90 * falls, y: 400, scale: 0.72, flip: true },
  ];
  // Halfway between the two, as -20 is the middle of -190 and 150. It is a point of the picture,
  // not of either person.
  const joined: Point = [-20 + glide, 60 + 24 * shake];
  // The place is asked for with words of its own instead of the told ones; only the time of day is
  // taken from the text, and without a word for it, it is night.
  const scene =
    groundOf(time, `park snow ${/\b(?:day|morning|sunny)\b/.test(told) ? '' : 'night'}`) +
    times(
      15,
      i =>
        disc(-840 + i * 120, -290 + 50 * Math.sin(i * 1.1), 11, ['#FFE08A', '#FF9AB0', '#9AE0FF'][i % 3]!) +
        shine(-840 + i * 120, -290 + 50 * Math.sin(i * 1.1), 70, '#FFE08A', 0.5 + 0.2 * sway(time, 3, i / 4)),
    ) +
    disc(0, 420, 900, '#BCD8F0', 150) +
    disc(0, 420, 900, '#E8F4FF', 150, { opacity: 0.4 }) +
    times(9, i =>
      line(`M${-640 + i * 150} ${350 + ((i * 47) % 110)}q60 ${i % 2 ? 20 : -20} 130 0`, '#FFFFFF', 5, { opacity: 0.8 }),
    ) +
    ([plain(man), woman] as const)
      .map((one, i) => {
        // The pose sets feet in all cases, though its type leaves them optional, and that is what
        // the exclamation mark below relies on.
        const own = pose(i ? -1 : 1);
        const at = places[i]!;
        // The shared point is turned into the measure of each skater, who differ in scale and
        // direction. Both hands of both go there, until the fall passes 0.1 and they let go.
        const held = reach(at, joined);
        return (
          skate(at, own.feet!) +
          standing(
            one,
            {
              ...own,
              garb: 'casual',
              hands:
                falls > 0.1
                  ? [
                      [130 * (1 - laughs) + 60, mix(-640, -300, falls)],
                      [mix(60, -190, falls), mix(-640, -30, falls)],
                    ]
                  : [held, held],
            },
            at,
          )
        );
      })
      .join('') +
    (falls > 0 && laughs < 0.6
      ? times(7, i =>
          place(line('M0 -150V-210', '#FFFFFF', 10, { opacity: 1 - laughs }), { x: glide, y: 400, turn: -75 + i * 25 }),
        )
      : '') +
    hearts(time, glide, 20, laughs) +
    flakes(time, 120);
  return seen(scene, fits(stage, 470) * mix(1, 1.12, t), 0, mix(0, 30, falls)) + edges(0.45);
}

/** The frog had had other plans. */
function frogKiss(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isFairy = /\bfairy\b/.test(told);
  // A loop swings between 0.03 and 0.27, so she bends towards the frog and back without reaching
  // 0.36, where the kiss begins.
  const t = stage.isLoop ? 0.15 + 0.12 * sway(time, 1) : time;
  // The bend is a rise times a fall: down to the frog by 0.36, held there, and up again from 0.52
  // to 0.62. The kiss stays at 1 once given, so whatever should end with it also has to ask how
  // far the turning is.
  const [bends, kiss, turns] = [
    done(t, 0.1, 0.36) * (1 - done(t, 0.52, 0.62)),
    done(t, 0.36, 0.42),
    done(t, 0.48, 0.6),
  ];
  // These places serve twice, for drawing the two and for bringing their hands to the same point,
  // 60, 60, of the picture. Her wings hang on hers.x as well.
  const hers: Place = { x: -170, y: 424, scale: 0.76 };
  const his: Place = { x: 190, y: 424, scale: 0.8, flip: true };
  const prince: One = { ...plain(man), coat: '#3E8A4E' };
  // Kept in a constant because crownOf needs the same pose that he is drawn with; a change made in
  // one of them only would leave the crown beside his head.
  const pose: Pose = { isGlad: true, hands: [reach(his, [60, 60]), [20, -420]] };
  const crown = crownOf(pose, his);
  // Drawn around 0, 0 at its belly line, so that it shrinks towards the stone and not into the
  // air. Past half of the kiss its eyes are squeezed from 14 high to 3.
  const frog =
    fill('M-74 0Q-100 -60 -50 -80Q0 -120 50 -80Q100 -60 74 0Z', '#5EB44E') +
    fill('M-50 0Q-40 -50 0 -52Q40 -50 50 0Z', '#C4E89A') +
    disc(-60, 0, 34, '#4A9A3E', 13) +
    disc(60, 0, 34, '#4A9A3E', 13) +
    [-1, 1]
      .map(
        side =>
          disc(side * 34, -102, 23, '#5EB44E') +
          disc(side * 34, -104, 14, '#FFFFFF', kiss > 0.5 ? 3 : 14) +
          disc(side * 34 - 5, -104, 7, '#1A2A1E', kiss > 0.5 ? 2 : 8),
      )
      .join('') +
    line('M-40 -62Q0 -40 40 -62', '#2E6A2E', 6) +
    place(goldCrown, { x: 0, y: -116, scale: 0.4 });
  // The frog shrinks until turns is 1, while the prince is there in full size from 0.4 on. For
  // that while both are in the picture, and the burst of sparks painted over them hides the
  // exchange. The fairy's wings come before her body and so lie behind it.
  const scene =
    groundOf(time, `park ${told}`) +
    disc(330, 400, 420, '#4AA0B8', 90) +
    disc(330, 390, 400, '#7AC8D8', 76) +
    times(4, i => disc(200 + i * 130, 370 + (i % 2) * 46, 54, '#4E9A4E', 15)) +
    (turns < 1
      ? disc(160, 300, 80, '#7A828E', 40) +
        rect(90, 300, 140, 100, '#6A727E', 30) +
        place(frog, { x: 160, y: 276 - 9 * Math.abs(sway(time, 5)) * (1 - bends), scale: 0.9 * (1 - turns) })
      : '') +
    (isFairy
      ? [-1, 1]
          .map(side =>
            place(
              fill('M0 0Q-150 -190 -230 -90Q-250 10 0 20Q-190 40 -170 120Q-110 170 0 40Z', '#D8F0FF', {
                opacity: 0.75,
              }),
              { x: hers.x - 30, y: 20, turn: 9 * Math.sin(time * 90) * side - 10 * side },
            ),
          )
          .join('')
      : '') +
    standing(
      { ...woman, coat: /\bdress|\bgown/.test(told) ? woman.coat : '#E87AA4' },
      {
        garb: 'gown',
        lean: 58 * bends,
        nod: -10 * bends,
        shut: kiss > 0.1 && turns < 0.3 ? 1 : 0,
        gape: turns > 0.5 && t < 0.78 ? 0.7 : 0,
        isGlad: true,
        hips: [-40 * bends, 70 * bends],
        hands:
          turns > 0.6
            ? [reach(hers, [60, 60]), undefined]
            : [
                [120, -620],
                [110, -600],
              ],
      },
      hers,
    ) +
    (turns > 0.4
      ? standing(prince, { ...pose, garb: 'casual' }, his) +
        place(goldCrown, { x: crown.x, y: crown.y, scale: crown.scale, flip: true, turn: 6 })
      : '') +
    (kiss > 0.3 && turns < 0.5 ? place(heart, { x: 120, y: 130, scale: 1.4 * kiss }) : '') +
    many(turns > 0 ? 34 : 0, 6, ({ between, pick }, i) => {
      // The sparks start together at 190, 130 and end up scattered. At 1 their radius and opacity
      // are both 0, so nothing needs to clear them away. Which random values are asked for hangs
      // on i alone and not on time.
      const own = done(t, 0.48, 0.84);
      return (
        disc(
          190 + between(-260, 260) * own,
          130 + between(-330, 260) * own,
          between(30, 90) * (1 - own),
          pick(['#E4FFD8', '#FFFFFF', '#FFF0B8']),
          undefined,
          { opacity: 0.9 * (1 - own) },
        ) +
        (i % 2
          ? place(line('M0 -16V16M-16 0H16', '#FFE08A', 6), {
              x: 190 + between(-330, 330) * own,
              y: 100 + between(-360, 260) * own,
              scale: 1 - own,
            })
          : '')
      );
    }) +
    hearts(time, 10, -250, done(t, 0.8, 0.9));
  return seen(scene, fits(stage, 470) * mix(1, 1.1, t), 0, 0) + edges(0.4);
}

/** She had only wanted to get to the cake. */
function bouquetCatch(time: number, stage: Stage) {
  const [man, woman] = pairIn(stage.told);
  const he: One = { ...plain(man), coat: '#2E3A66' };
  // A loop shows the end of the story: the bouquet is caught, they look at each other, and only
  // what goes by time still sways.
  const t = stage.isLoop ? 1 : time;
  // The catch is a yes or no and not a progress. Bouquet, arms, her face and the guests' mouths
  // all switch on it in the same frame, shortly before the flight would be over at 0.42.
  const [flies, holds, looks, gulps] = [done(t, 0.02, 0.42), t > 0.4, done(t, 0.54, 0.62), done(t, 0.66, 0.74)];
  const hers: Place = { x: -70, y: 428, scale: 0.76 };
  const his: Place = { x: 290, y: 428, scale: 0.78 };
  // The throw is a straight way from -760, -200 to -70, -330 with a sine arch on top. Halfway the
  // line is at -265 and the arch adds its full 200, so the flowers are at -465. At both ends the
  // arch is 0.
  const at: Point = holds
    ? [-70, 40]
    : [mix(-760, -70, flies), mix(-200, -330, flies) - 200 * Math.sin(flies * Math.PI)];
  // Nine blossoms in rows of three: the remainder of i gives the column and the colour, the whole
  // part of i / 3 gives the row. The bunch is drawn around its own 0, 0, since it spins by 620
  // degrees in flight.
  const flowers =
    line('M-14 50L-8 0M0 54V0M14 50L8 0', '#4E8A4E', 9) +
    times(
      9,
      i =>
        disc(-44 + (i % 3) * 44, -60 + Math.floor(i / 3) * 30, 27, ['#FFFFFF', '#FFB8CC', '#F88AA8'][i % 3]!) +
        disc(-44 + (i % 3) * 44, -60 + Math.floor(i / 3) * 30, 9, '#F0D08A'),
    ) +
    fill('M-20 16H20L34 60L0 40L-34 60Z', '#FFFFFF');
  // His blush is laid on from outside, at 428 - 0.78 * 904, about -277, where 428 and 0.78 repeat
  // his place. Whoever moves or scales him has to change these too, or the red stays behind in the
  // air. The flowers come after her and lie over her hands.
  const scene =
    hall(0.25, false, false, 0) +
    rect(-1300, -1300, 2600, 2600, '#FFF4E8', 0, { opacity: 0.16 }) +
    guests(time, { y: 300, scale: 0.54, gape: holds ? 0.8 : 0.3 }) +
    shine(-70, 0, 460, '#FFF0D0', 0.5 * Number(holds)) +
    standing(
      he,
      {
        view: 'front',
        garb: 'suit',
        gaze: [-looks, 0.2 * gulps],
        brow: -gulps,
        gape: looks * (1 - gulps) * 0.8,
        hands: gulps > 0 ? [undefined, [mix(110, 34, gulps), mix(-470, -760, gulps) + 12 * sway(time, 6)]] : undefined,
      },
      his,
    ) +
    place(blush(gulps), { x: his.x, y: 428 - 0.78 * 904, scale: 0.58 }) +
    standing(
      woman,
      {
        view: 'front',
        garb: 'gown',
        gape: holds ? (1 - looks) * 0.9 : 0.3,
        isGlad: looks > 0.2,
        gaze: [looks, holds ? 0.6 * (1 - looks) : -0.8],
        nod: 7 * looks,
        hands: holds
          ? [
              [-24, -560],
              [24, -560],
            ]
          : [
              [-140, mix(-700, -960, flies)],
              [140, mix(-700, -960, flies)],
            ],
      },
      hers,
    ) +
    place(flowers, { x: at[0], y: at[1] - 50, turn: holds ? 4 * sway(time, 1) : 620 * flies, scale: 1.05 }) +
    many(30, 5, ({ between, next, pick }, i) => {
      // A random start for each petal plus the time, wrapped at 1, spreads them over the whole
      // fall from -490 to 510. A full unit of time brings every petal back to where it began.
      const own = (next() + time) % 1;
      return place(disc(0, 0, 11, pick(['#FFFFFF', '#FFB8CC']), 6), {
        x: between(-800, 800) + 40 * Math.sin(own * 8 + i),
        y: -490 + 1000 * own,
        turn: 600 * own,
      });
    }) +
    hearts(time, 110, -250, looks);
  return (
    seen(scene, fits(stage, 440) * mix(1, 1.2, done(t, 0.4, 0.8)), mix(0, 90, done(t, 0.4, 0.8)), mix(0, -50, t)) +
    edges(0.4)
  );
}

/** Nobody will be able to explain it to anybody. */
function laughing(time: number, stage: Stage) {
  const { told } = stage;
  // Without the word "two" the pair is put in front, so "best friends laugh" is read as "two girls
  // best friends laugh". "Two boys" stays as it was told.
  const [first, second] = pairIn(/\btwo\b/.test(told) ? told : `two girls ${told}`);
  // The second one has coat, hair and curls of her own, whatever pairIn found, so that the two can
  // be told apart.
  const folk: readonly One[] = [plain(first), { ...plain(second), coat: '#F0BE3A', hair: '#8A4A2E', isCurly: true }];
  // At 0.6 the laugh has long been at its full strength, which it reaches at 0.4, so a loop begins
  // in the middle of it.
  const t = stage.isLoop ? 0.6 : time;
  const grows = done(t, 0.04, 0.4);
  // The text chooses the place only if it names one of these; otherwise they are in a room by day.
  const scene =
    groundOf(time, /\b(?:school|class\w*|park|beach|street|kitchen|room|night)\b/.test(told) ? told : 'room day') +
    shine(0, -40, 620, '#FFF0D0', 0.5) +
    folk
      .map((one, i) => {
        const side = i ? 1 : -1;
        // The absolute value makes every half wave a bounce of its own, so 8 or 11 half waves fit
        // into one unit of time and the motion closes. The 0.7 keeps the two from bouncing as one.
        const bob = Math.abs(Math.sin(time * Math.PI * (stage.isLoop ? 8 : 11) + i * 0.7)) * grows;
        // As the laugh grows, the heads come from 210 to 128 off the middle and tip over. Eyes
        // close at 0.4, tears follow at 0.6.
        return place(
          facing(one, {
            isGlad: true,
            gape: 0.3 + 0.7 * grows,
            shut: grows > 0.4 ? 1 : 0,
            nod: side * -12 * grows + 7 * Math.sin(time * 22 + i),
            brow: -0.4 * grows,
            gaze: [-side, 0],
          }) +
            blush(grows) +
            (grows > 0.6
              ? times(4, k => {
                  // Four tears, each a quarter behind the last, leave the eyes by turns to the
                  // left and the right. They first go up: from 10 to -22.5 at half of their way,
                  // then down to 120, where they have faded.
                  const own = (time * 4 + k / 4) % 1;
                  return disc(
                    (k % 2 ? 1 : -1) * (60 + 110 * own),
                    10 - 60 * Math.sin(own * Math.PI) + 110 * own * own,
                    8,
                    '#BCE8FF',
                    11,
                    { opacity: 1 - own },
                  );
                })
              : ''),
          { x: side * mix(210, 128, grows), y: 10 + 40 * bob + 20 * grows, turn: side * -10 * grows, scale: 1.1 },
        );
      })
      .join('') +
    // One of them holds on to the other, and the other to the table.
    arm(
      `M-290 330Q-160 ${mix(520, 380, grows)} ${mix(-160, 30, grows)} ${mix(420, 260, grows)}`,
      mix(-150, 52, grows),
      mix(410, 246, grows),
      folk[0]!,
      62,
    ) +
    rect(-1300, 380, 2600, 900, '#B87A54') +
    rect(-1300, 372, 2600, 14, '#DCA078') +
    disc(260, 380 - 60 * Math.max(0, Math.sin(time * 34)) * grows, 34, folk[1]!.skin, 24) +
    times(9, i =>
      place(line('M0 -330V-386', '#FFFFFF', 9, { opacity: 0.7 * grows * Math.abs(sway(time, 5, i / 3)) }), {
        y: 20,
        turn: -72 + i * 18,
      }),
    );
  return seen(scene, fits(stage, 420) * mix(1, 1.1, t), 0, mix(0, 20, t)) + edges(0.35);
}

/** She has been paid in advance. */
function dropsKnife(time: number, stage: Stage) {
  const { told } = stage;
  // If the text is about a woman, "assassin" becomes "girl" before the pair is read, so that the
  // killer is found as one of the two. Otherwise the word is replaced by itself and nothing
  // changes.
  const [man, woman] = pairIn(told.replace(/\bassassin\b/g, isHer(told) ? 'girl' : 'assassin'));
  // The killer is the woman unless he lowers the weapon and she does not. "He slowly lowers the
  // knife" makes it him; with "she can't" anywhere before or after, it is her again.
  const isHis =
    /\b(?:he|boy|man) (?:\w+ ){0,5}(?:drops?|lowers?)\b/.test(told) &&
    !/\bshe (?:\w+ ){0,5}(?:drops?|lowers?|can'?t|cannot)/.test(told);
  const [killer, victim] = isHis ? [man, woman] : [woman, man];
  // At 0.3 the weapon is up and the hand has begun to shake, so a loop holds the moment of doubt
  // and does not reach the drop at 0.56.
  const t = stage.isLoop ? 0.3 : time;
  // The shaking fades in the first 0.04 of the drop, and the tears start before the weapon is
  // down.
  const [raises, shakes, drops, weeps] = [
    done(t, 0.06, 0.24),
    done(t, 0.26, 0.4) * (1 - done(t, 0.56, 0.6)),
    done(t, 0.56, 0.72),
    done(t, 0.62, 0.74),
  ];
  const isSword = /\bsword\b/.test(told);
  const shake = 9 * Math.sin(time * 120) * shakes;
  // Raised, the hand is at 10, 150, and the knife is drawn 14 above it, at 136. The fall starts
  // from the same 136, so the knife does not jump in height when it leaves the hand. Changing one
  // of these numbers means changing the other.
  const hand: Point = [mix(60, 10, raises) + shake, mix(360, 150, raises) + 130 * drops];
  // The blade points to the left from a grip at 0, 0, so that any length turns around the hand.
  const long = isSword ? 300 : 130;
  const knife =
    fill(`M0 -13L${-long} -4L${-long - 26} 6L0 13Z`, '#E4ECF8') +
    fill(`M0 0L${-long} 2L${-long - 26} 6L0 13Z`, '#9AAAC4') +
    rect(-4, -32, 15, 64, '#D8A84A', 5) +
    rect(8, -11, 66, 22, '#4A2436', 8);
  // Until drops reaches 0.05 the knife follows the hand; after that it falls by the square, which
  // makes it gather speed: at half of the drop it has gone only a quarter of the way, to 262. The
  // hood is in two parts, one behind the killer's face and one over it.
  const scene =
    hall(0.25, /\b(?:ice|winter|frozen)\b/.test(told), false, 0) +
    rect(-1300, -1300, 2600, 2600, '#0E1030', 0, { opacity: 0.5 }) +
    shine(-20, -80, 560, '#A8BCFF', 0.6) +
    place(profile(plain(victim), { gaze: [0.6, 0.1], brow: mix(-0.2, -0.6, drops), isGlad: drops > 0.6, nod: 3 }), {
      x: -230,
      y: -24,
    }) +
    place(
      fill(
        'M40 -110Q-20 -170 -90 -130Q-150 -60 -120 60Q-150 130 -130 200L-40 190Q-70 60 -50 -30Q-10 -80 60 -80Z',
        '#241E3A',
      ) +
        profile(
          { ...plain(killer), coat: '#2A2440' },
          { brow: mix(1, -1, Math.max(shakes, weeps)), gape: shakes * 0.4, shut: weeps > 0.7 ? 1 : 0, nod: 14 * weeps },
        ) +
        fill(
          'M46 -112Q-20 -160 -90 -126Q-146 -60 -120 60Q-150 150 -130 220L-96 210Q-110 60 -84 -30Q-40 -96 56 -84Z',
          '#241E3A',
        ) +
        (weeps > 0
          ? times(2, i => disc(72, mix(4, 110, (time * 2 + i / 2) % 1), 7, '#DCF0FF', 11, { opacity: weeps }))
          : ''),
      { x: 230, y: 10, flip: true },
    ) +
    (drops < 0.05
      ? place(knife, { x: hand[0] - 10, y: hand[1] - 14, turn: mix(40, 8, raises) + shake * 0.4 })
      : place(knife, { x: -20 - 60 * drops, y: mix(136, 640, drops * drops), turn: 260 * drops })) +
    arm(
      `M280 250Q170 430 ${hand[0] + 60} ${hand[1] + 40}`,
      hand[0] + 30,
      hand[1] + 8,
      { ...killer, coat: '#2A2440' },
      52,
    ) +
    // He had known it, and has not called anybody.
    (weeps > 0.1
      ? arm(
          `M-280 240Q-140 430 ${mix(-60, 30, weeps)} ${mix(400, 300, weeps)}`,
          mix(-40, 54, weeps),
          mix(390, 286, weeps),
          victim,
          56,
        )
      : '') +
    times(4, i => rect(-700 + i * 420, -900, 130, 1900, '#BCCCFF', 0, { opacity: 0.07 }));
  return seen(scene, mix(1.04, 1.3, done(t, 0.1, 0.8)), 0, mix(0, 20, t)) + edges(0.6);
}

/** It is called Tuesday's Regret, and is very red. */
function lipstick(time: number, stage: Stage) {
  const { told } = stage;
  // Whoever the text names, the person at the mirror is a woman with long hair. Her coat is kept
  // only if clothes are mentioned.
  const one: One = {
    ...oneIn(told),
    isMan: false,
    isLong: true,
    coat: /\b(?:dress|jacket|suit)\b/.test(told) ? oneIn(told).coat : '#1E1828',
  };
  // A loop plays the scene up to its end at half time and then backwards, so it comes back to
  // where it began.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The lipstick is out of the way at 0.72, and just then the smile begins. The smile replaces the
  // painted lips with a curved line, so an earlier one would do so under the lipstick.
  const [lifts, draws, ends, smirks] = [
    done(t, 0.04, 0.2),
    done(t, 0.22, 0.58),
    done(t, 0.6, 0.72),
    done(t, 0.72, 0.8),
  ];
  // One eye shuts by 0.88, stays shut, and opens again from 0.94: a rise times a fall. Past 0.4 a
  // disc of skin covers the eye and a line stands for the lid.
  const wink = done(t, 0.84, 0.88) * (1 - done(t, 0.94, 0.98));
  // Measured in the face, not in the picture. It waits at -24, 62, crosses to 26, which is about
  // the width of the mouth, and leaves to -164, 392.
  const tip: Point = [
    mix(mix(-60, -24, lifts), 26, draws) - 190 * ends,
    mix(330, 62 + 6 * Math.sin(draws * Math.PI), lifts) + 330 * ends,
  ];
  const red = '#D81E3A';
  // The face is drawn at 1.4 its size and 60 higher, so lipstick and hand repeat the same sum: x
  // -24 becomes about -34, and y 62 becomes -60 + 86.8 before their own offsets. The paint on the
  // lips turns by the same -6 degrees as the nod, or it would slide off the mouth.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E2A44') +
    rect(-360, -430, 720, 760, '#E8C88A', 34) +
    rect(-328, -398, 656, 700, '#5A4468', 18) +
    shine(0, -60, 560, '#FFE0CC', 0.7) +
    [-1, 1]
      .map(side =>
        times(
          5,
          i => disc(side * 344, -350 + i * 150, 20, '#FFFBE8') + shine(side * 344, -350 + i * 150, 140, '#FFF0C0', 0.8),
        ),
      )
      .join('') +
    place(
      facing(one, {
        brow: mix(0.2, 0.9, smirks),
        gaze: [0, 0.2 * draws * (1 - ends)],
        isGlad: smirks > 0.4,
        nod: mix(0, -6, smirks),
        shut: 0.12 + 0.2 * smirks,
      }) +
        place(
          (smirks > 0.4
            ? line('M-24 56Q0 78 24 56', red, 15)
            : draws > 0
              ? fill(`M-26 62Q-12 50 0 57Q12 50 26 62Q0 ${82} -26 62Z`, red, { opacity: draws })
              : '') +
            (wink > 0.4 ? disc(34, 2, 19, one.skin, 20) + line('M18 4Q34 14 50 2', '#2A1E2C', 7) : '') +
            [-1, 1].map(side => disc(side * 88, 44, 9, '#F0D06A', 13)).join(''),
          { turn: mix(0, -6, smirks) },
        ),
      { y: -60, scale: 1.4 },
    ) +
    place(
      fill('M-13 0L-13 -34Q0 -54 13 -44V0Z', red) +
        rect(-16, 0, 32, 34, '#F0D06A', 3) +
        rect(-20, 34, 40, 62, '#1E1828', 5),
      { x: tip[0] * 1.4, y: -60 + tip[1] * 1.4 + 40, turn: -14, scale: 1.2 },
    ) +
    arm(
      `M-330 480Q-270 360 ${tip[0] * 1.4 - 50} ${tip[1] * 1.4 + 140}`,
      tip[0] * 1.4 - 14,
      tip[1] * 1.4 + 96,
      one,
      66,
    ) +
    rect(-1300, 392, 2600, 900, '#6A3E54') +
    rect(-1300, 384, 2600, 14, '#A86A84') +
    times(5, i =>
      rect(
        190 + i * 54,
        330 - (i % 3) * 24,
        36,
        66 + (i % 3) * 24,
        ['#F0B8C8', '#E8C88A', '#8AB4D0', '#D87A94', '#FFFFFF'][i]!,
        8,
      ),
    );
  return seen(scene, mix(1, 1.3, done(t, 0.1, 0.9)), 0, mix(0, -30, t)) + edges(0.5);
}

/** He will grow into it, everybody says, and looks at the head. */
function bigCrown(time: number, stage: Stage) {
  const { told } = stage;
  const isGirl = /\b(?:girl|princess|daughter|she|her)\b/.test(told);
  // The text decides only how long the hair is; the colours are fixed.
  const one: One = { skin: '#F0C4A4', hair: '#C87A3A', coat: '#5A6AC8', isMan: false, isLong: isGirl };
  const t = stage.isLoop ? time : time;
  const falls = (from: number) => done(t, from, from + 0.06);
  // The crown drops at 0.2, is lifted from 0.4 to 0.5, and drops for good at 0.62. In a loop the
  // last factor lifts it again from 0.84 to 0.92, so it is up at both ends; otherwise it is
  // multiplied by 0 and leaves the crown down.
  const down = Math.max(
    falls(0.2) * (1 - done(t, 0.4, 0.5)),
    falls(0.62) * (1 - done(t, 0.84, 0.92) * Number(stage.isLoop)),
  );
  // Outside a loop the child lifts the rim at the end to look out. This takes 44 off, so the crown
  // goes from 14 to -30 and not back to the top.
  const peeks = stage.isLoop ? 0 : done(t, 0.82, 0.9);
  // The hands start at 0.34, before the crown rises at 0.4, and let go only at 0.5, when it is up.
  // Otherwise it would move by itself.
  const push = done(t, 0.34, 0.42) * (1 - done(t, 0.5, 0.58));
  // The height of the crown in the measure of the face: -128 on top of the head, 14 over the eyes.
  // Crown and hands both take it, with the face's own 70 and 1.04.
  const y = mix(-128, 14, down) - 44 * peeks;
  // Face, crown, hands and cloak are painted in this order, so the crown covers the eyes, the
  // fingers hold its rim and the arms come out from under the cloak. The lines of the impact need
  // the crown down and a remainder over 0.2, which ends them at 0.4 and 0.8, before the crown is
  // moved again.
  const scene =
    sky(['#3A1E4E', '#7A3A62'], -450, 450) +
    [-1, 1]
      .map(side =>
        fill(`M${side * 900} -900H${side * 420}Q${side * 500} 0 ${side * 380} 460H${side * 900}Z`, '#A82E4A'),
      )
      .join('') +
    shine(0, -60, 620, '#FFE0A8', 0.6) +
    // The throne was made for somebody else, too.
    fill(
      'M-330 900V-260Q-330 -360 -230 -390L-190 -470L-110 -410L0 -540L110 -410L190 -470L230 -390Q330 -360 330 -260V900Z',
      '#D8A23E',
    ) +
    fill('M-270 900V-230Q-270 -330 0 -340Q270 -330 270 -230V900Z', '#B8304E') +
    times(12, i => disc(-195 + (i % 4) * 130, -230 + Math.floor(i / 4) * 150, 12, '#E8B85A')) +
    place(
      facing(one, {
        isGlad: true,
        gape: 0.35 + 0.4 * peeks,
        gaze: [0, down > 0.2 ? 0 : -0.9],
        nod: 4 * sway(time, 2),
        shut: down > 0.05 && down < 0.3 ? 1 : 0,
      }) +
        disc(0, 61, 7, '#6A1E2E', 6) +
        times(6, i => disc((i < 3 ? -1 : 1) * (40 + (i % 3) * 12), 26 + (i % 2) * 9, 3.5, '#C87A4E')) +
        fill('M-60 140Q0 190 60 140L96 170Q0 250 -96 170Z', '#FFFFFF') +
        times(5, i => disc(-64 + i * 32, 176 + 20 * Math.sin((i / 4) * Math.PI), 6, '#1E1828')),
      { y: 70, scale: 1.04 },
    ) +
    place(goldCrown, { x: 4, y: 70 + y * 1.04 + 26, scale: 1.42, turn: mix(-5, 6, down) + 3 * sway(time, 2) }) +
    [-1, 1]
      .map(side => {
        // The greater of the two serves both lifts with the same arms. Under 0.02 they are left
        // out altogether.
        const up = Math.max(push, peeks);
        const hand: Point = [side * mix(190, 128, up), mix(470, 70 + y * 1.04 + 20, up)];
        return up < 0.02
          ? ''
          : arm(
              `M${side * 150} 330Q${side * 290} ${mix(470, 250, up)} ${hand[0] + side * 10} ${hand[1] + 40}`,
              hand[0],
              hand[1] + 8,
              one,
              56,
            );
      })
      .join('') +
    (down > 0.9 && t % 0.4 > 0.2
      ? times(6, i => place(line('M0 -210V-250', '#FFF4C0', 9), { y: 60, turn: -75 + i * 30 }))
      : '') +
    fill('M-400 460Q-330 350 -200 360Q0 400 200 360Q330 350 400 460V1300H-400Z', '#C8304E') +
    line('M-330 396Q-200 350 0 384Q200 350 330 396', '#FFFFFF', 40) +
    times(9, i => disc(-290 + i * 72, 384 - 12 * Math.cos((i - 4) * 0.8), 7, '#1E1828'));
  return seen(scene, stage.isLoop ? 1.03 : mix(1, 1.14, t), 0, mix(0, -10, t)) + edges(0.45);
}

/** From up here the lights look like where he is from. */
function fallenAngel(time: number, stage: Stage) {
  const { told } = stage;
  // One question decides both build and hair, so the two cannot disagree. The pale coat comes last
  // in the object and replaces whatever was found.
  const one: One = { ...plain(oneIn(told)), isMan: !isHer(told), isLong: isHer(told), coat: '#D8D4E4' };
  // Dark wings are not only another colour: they also bring the glowing embers further down.
  const isDark = /\b(?:black|burn\w*|dark|broken)\b/.test(told);
  const tones = isDark ? ['#3A3448', '#22202E'] : ['#F0EEF8', '#C4C8DC'];
  // One wing is made and used twice, the second time flipped, so both beat in the same moment.
  const feathers = wing(time, tones, false);
  const isWet = /\brain/.test(told);
  // From the sky forward: moon, houses, ledge, wings, and then the back of the person, which
  // covers the roots of the wings.
  const scene =
    sky(['#0C1030', '#2E2A66', '#8A4A7E'], -450, 260) +
    starlight(110, 60, { seed: 5, time }) +
    shine(0, -210, 620, '#E8ECFF', 0.7) +
    disc(0, -210, 170, '#F4F2E4') +
    times(17, i => {
      // Between 130 and 359 high, from i alone: the fourth house has 267 % 230 = 37 and so 167. As
      // no chance is in it, the skyline is the same in every frame.
      const high = 130 + ((i * 89) % 230);
      // Eight windows in rows of three, the last row with two. One is dark where the sum divides
      // by 4: in the first house these are k 0 and k 4.
      return (
        rect(-960 + i * 116, 330 - high, 108, 900, i % 2 ? '#1A1C46' : '#22244E') +
        times(8, k =>
          rect(-944 + i * 116 + (k % 3) * 30, 350 - high + Math.floor(k / 3) * 44, 17, 24, '#FFD080', 2, {
            opacity: (i * 7 + k * 5) % 4 ? 0.7 : 0.1,
          }),
        )
      );
    }) +
    rect(-1300, 258, 2600, 1300, '#14122E') +
    rect(-1300, 246, 2600, 26, '#3A3660') +
    place(feathers + place(feathers, { flip: true }), { x: 0, y: 90, scale: 0.98, turn: 0 }) +
    (isDark
      ? many(46, 4, ({ between, next }, i) => {
          // The angle reaches further up than down, since a negative sine is upwards here, and the
          // distance of at least 140 keeps the embers off the body. Odd and even ones go to the
          // two sides.
          const a = between(-1.15, 0.5);
          const far = between(140, 390);
          return disc(
            (i % 2 ? 1 : -1) * far * Math.cos(a),
            90 + far * Math.sin(a),
            between(3, 8),
            '#FF8A3A',
            undefined,
            { opacity: 0.5 + 0.5 * sway(time, 3, next()) },
          );
        })
      : '') +
    place(backOf(one, mix(8, -6, 0.5 + 0.5 * sway(time, 1))), { x: 0, y: 256, scale: 0.92 }) +
    many(22, 7, ({ between, next }, i) => {
      // The size follows a half sine, so a feather is 0 at both ends of its way and full halfway,
      // at y 290. That hides the jump from the bottom back to the top.
      const own = (next() + time) % 1;
      return place(fill('M0 -30Q18 0 0 30Q-14 0 0 -30Z', tones[i % 2]!), {
        x: between(-420, 420) + 60 * Math.sin(own * 7 + i),
        y: 60 + 460 * own,
        turn: 260 * own + i * 40,
        scale: Math.sin(own * Math.PI),
      });
    }) +
    (isWet ? falling(170, 4, time, { long: 60 }) : '');
  return seen(scene, fits(stage, 420) * (stage.isLoop ? 1.03 : mix(1.16, 1, time)), 0, mix(-20, 0, time)) + edges(0.6);
}

/**
 * All nine entries begin their list with these words, so one added here counts for each of them.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * With "satisfies" each entry is checked against Tableau while the keys keep their exact names.
 * The patterns here and those inside the drawing functions read the same text and should be
 * changed together: "a couple skating together" fits all three of skatefall's patterns without a
 * word that makes skateFall fall, and so needs its upright version.
 */
export const follies = {
  bedside: {
    tells: [
      /\b(?:hospital|coma|sick ?bed|next to her bed|next to his bed|by (?:her|his) bed(?:side)?)\b/,
      /\b(?:wakes?|asleep|sleep\w*|holds?|holding|waits?|sits?)\b/,
      /\b(?:he|she|him|her|boyfriend|girlfriend|husband|wife)\b/,
    ],
    unless:
      /\b(?:dog|cat|child|kid|baby|grand\w*|doctor|ghost|zombie|robot|mother|father|dies|dead|runs?|corridor|empty)\b/,
    shows: `${LOOK} hospital coma bed bedside wake up asleep sleep fall hold wait sit next side finally slowly open day week sick injured accident chair`,
    draw: bedside,
  },
  skatefall: {
    tells: [
      /\b(?:ice[- ]skat\w*|skat(?:e|es|ing)|ice rink|rink)\b/,
      /\b(?:two|couple|they|he|she|together|both|boy|girl)\b/,
      /\b(?:falls?|teach\w*|learn\w*|together|couple|both|holds?|holding|first date|two|slip\w*)\b/,
    ],
    unless:
      /\b(?:skate ?boards?|penguins?|dog|cat|hockey|alone|competition|jump\w*|bear|robot|breaks?|cracks?|roller|mother|father|child|kids?|thin ice|champion|olympic|pirouette)\b/,
    shows: `${LOOK} ice skate skating rink frozen lake pond fall slip teach learn show how hold together both laugh first date clumsy wobble winter christmas`,
    draw: skateFall,
  },
  frogkiss: {
    tells: [/\bfrog\b/, /\bkiss\w*/],
    unless:
      /\b(?:into (?:a|another) (?:\w+ )?frog|frog too|two frogs|toad|witch|cat|dog|robot|eats?|boy kisses|lizard|dragon)\b/,
    shows: `${LOOK} frog kiss fairy princess turn into become prince pond lake lily magic poof stone gold golden suddenly handsome then`,
    draw: frogKiss,
  },
  bouquetcatch: {
    tells: [/\bbouquet\b/, /\b(?:catch\w*|caught)\b/],
    unless: /\b(?:dog|cat|grand\w*|robot|zombie|fight\w*|explo\w*|goal\w*|tree|monkey|gives?)\b/,
    shows: `${LOOK} bouquet catch wedding bride throw flower look him her blush boyfriend everybody guest laugh nervous accident accidentally best`,
    draw: bouquetCatch,
  },
  bellylaugh: {
    tells: [/\blaugh\w*\b/, /\b(?:best friends?|besties|two friends|two girls|two boys|friends|sisters|twins)\b/],
    unless:
      /\b(?:fall\w*|run\w*|danc\w*|snow\w*|food|rain\w*|paint\w*|kiss\w*|car|fight\w*|evil|throw\w*|push\w*|joke on|campfire|old|three|four|group|graduat\w*|drink\w*|swing\w*|at (?:her|him)|cinema|selfie|photo\w*|beach|bikes?|sad)\b/,
    shows: `${LOOK} laugh laughter best friend bestie sister twin so hard breathe cry tear table together about nothing cannot stop until funny joke happy loud can`,
    draw: laughing,
  },
  dropsknife: {
    tells: [
      /\b(?:knife|dagger|blade|sword)\b/,
      /\b(?:can'?t (?:do|kill)|cannot (?:do|kill)|can not (?:do|kill)|drops?|lowers?|hesitat\w*|couldn'?t)\b/,
      /\b(?:assassin|kill\w*|prince|king|princess|queen|him|her)\b/,
    ],
    unless:
      /\b(?:sleep\w*|asleep|kitchen|chef|robot|zombie|dog|cat|dragon|duel|battle|knight|samurai|ninja|fights?|stone|bleed\w*|dies|throws?|lake|kneels?)\b/,
    shows: `${LOOK} assassin killer send sent kill knife dagger blade sword drop lower hesitate cannot cry tear shake tremble fall floor do it instead enemy but can be`,
    draw: dropsKnife,
  },
  lipstick: {
    tells: [/\blipstick\b/],
    unless:
      /\b(?:wall|writes?|clown|joker|man|boy|he|dog|cat|child|kid|robot|collar|kiss\w*|smear\w*|spy|bullet|laser|grand\w*)\b/,
    shows: `${LOOK} lipstick put on red mirror lip make makeup get ready revenge party date smirk wink bathroom dressing confident dark slow close up apply`,
    draw: lipstick,
  },
  bigcrown: {
    tells: [
      /\bcrown\b/,
      /\b(?:little|small|tiny|child|kid|young|baby|too (?:big|large))\b/,
      /\b(?:too (?:big|large)|over (?:his|her) eyes|tries|falls? over|slips?|slides?)\b/,
    ],
    unless: /\b(?:thief|steals?|dog|cat|frog|mouse|lion|gives?|dies|dead|old|battle|melt\w*|ice|paper|flower)\b/,
    shows: `${LOOK} crown little small tiny child kid young son daughter father mother dad his her too big large try put wear fall slip slide over eye throne laugh push up cute`,
    draw: bigCrown,
  },
  fallenangel: {
    tells: [
      /\bangel\b/,
      /\b(?:fallen|sits?|sitting|alone|broken|burn\w*|black wings|roof\w*)\b/,
      /\b(?:wings?|roof\w*|city|edge|sits?|sitting)\b/,
    ],
    unless:
      /\b(?:demon|devil|christmas|baby|fight\w*|falls from|falling from|cupid|statue|grave\w*|choir|harp|tree|child|dog|cat|kiss\w*|two|snow angel)\b/,
    shows: `${LOOK} angel fallen sit alone broken burn burned burnt black white wing feather rooftop roof edge skyscraper building moon look down over sad lonely fall ash`,
    draw: fallenAngel,
  },
} satisfies Record<string, Tableau>;
