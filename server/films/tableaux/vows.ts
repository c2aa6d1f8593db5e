/*
 * Draws three quiet scenes for two people as strings of SVG: a proposal, a jacket handed over, and
 * a late hour in the kitchen. Each function takes the pair from the told text, looks there for
 * places and props, and layers the figures over a background, with arms and objects after the
 * bodies they belong to. In the first two, the steps of the story come from overlapping or
 * successive windows of time, and a loop shows the story already finished with just the small
 * movements going on. The table at the end ties each drawing to its patterns and words.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, backOf, facing, pairIn, profile } from './pair';
import { falling } from './rain';
import { kitchen, outside } from './romance';
import { cup, steam } from './things';
import { ANYBODY, WET, WORN } from './words';

/** A ring, a jacket, and two who are still up. */

const heart = fill('M0 30Q-46 -6 -30 -30Q-12 -44 0 -20Q12 -44 30 -30Q46 -6 0 30Z', '#F0506A');

function proposes(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isBeach = /\b(?:beach|sea|ocean|lake|shore)\b/.test(told);
  // A loop stays at the end of the story, with the knee down, the box open and the answer given.
  // Swaying and hearts use time itself and go on moving.
  const t = stage.isLoop ? 1 : time;
  // The windows follow one another with pauses between. The box is shown once kneels passes 0.8,
  // which is before the lid starts to open at 0.34.
  const [kneels, opens, yes] = [done(t, 0.04, 0.26), done(t, 0.34, 0.46), done(t, 0.6, 0.74)];
  const isSnow = /\bsnow\w*/.test(told);
  // Away from the beach the street gets a copy of the stage with "sunset" added to its text, so
  // the caller's stage is not changed. Snow matters only in that branch, where it whitens the
  // ground.
  const place1 = isBeach
    ? sky(['#5A4A98', '#E87A82', '#FFC478', '#FFE9B0'], -450, 130) +
      disc(60, 90, 110, '#FFF4CC') +
      shine(60, 90, 620, '#FFE0A0', 0.8) +
      rect(-1300, 130, 2600, 900, '#6A6AA8') +
      times(8, i =>
        rect(-60 - i * 26, 148 + i * 18, 240 + i * 52 + 20 * sway(time, 1, i / 6), 7, '#FFDFA0', 4, { opacity: 0.7 }),
      ) +
      fill('M-1300 330Q-400 280 200 310T1300 290V1300H-1300Z', '#E8BE8A')
    : outside(time, { ...stage, told: `${told} sunset` }) + rect(-1300, 330, 2600, 900, isSnow ? '#E8ECF8' : '#5E3C5E');
  const leg = '#2A2A40';
  // Each leg is a line through hip, knee and foot, mixed from standing to kneeling. At the end the
  // rear knee is at (-50, 640) with its foot stretched back to (-230, 660), and the front knee is
  // up at (150, 440). The clip cuts the upper body off at 450 so that it does not hang over the
  // legs. The arm is added outside the clip and stays whole.
  const man =
    // One knee is on the ground, and the other holds his elbow.
    line(
      `M-40 430L${mix(-40, -50, kneels)} ${mix(650, 640, kneels)}L${mix(-40, -230, kneels)} ${mix(880, 660, kneels)}`,
      leg,
      92,
    ) +
    line(
      `M-20 430L${mix(-10, 150, kneels)} ${mix(650, 440, kneels)}L${mix(0, 150, kneels)} ${mix(880, 650, kneels)}`,
      '#34344E',
      92,
    ) +
    rect(mix(-46, 104, kneels), mix(880, 650, kneels), 150, 44, '#1E1826', 20) +
    `<g clip-path="${clipTo('M-500 -400H500V450H-500Z')}">${profile(he, { isGlad: true, nod: -14 * kneels })}</g>` +
    arm(
      `M-50 230Q20 390 ${mix(60, 190, kneels)} ${mix(400, 236, kneels)}`,
      mix(66, 216, kneels),
      mix(420, 222, kneels),
      he,
    );
  // The lid's edge moves from -10 to -50 as it opens, and past 0.3 it shows its pale inside. The
  // ring waits until 0.4, so it is not seen above a closed lid.
  const box =
    rect(-34, -4, 68, 34, '#A82440', 6) +
    fill(`M-34 0H34L${34 + 6 * opens} ${-10 - 40 * opens}H${-34 - 6 * opens}Z`, opens > 0.3 ? '#F8E8E0' : '#C83450') +
    (opens > 0.4
      ? shine(0, -30, 120 + 20 * sway(time, 4), '#FFF0C0', 0.6) +
        disc(0, -14, 15, 'none', 15, { stroke: '#E0A020', strokeWidth: 7 }) +
        fill('M-13 -34L0 -52L13 -34L0 -22Z', '#58B8F0') +
        fill('M-13 -34L0 -52V-22Z', '#A8E4FF')
      : '');
  // His y changes along with his legs to keep him on the ground: standing, the foot is at 880 *
  // 0.62 - 166, about 380, and kneeling at 650 * 0.62 - 14, about 389. Change one of these and the
  // other must follow. Her arm first rises to her face as the box opens, then at yes = 0.5 is
  // swapped for one held out towards him.
  const scene =
    place1 +
    disc(-170, 404, 190, '#150E28', 16, { opacity: 0.3 }) +
    disc(200, 404, 130, '#150E28', 16, { opacity: 0.3 }) +
    place(profile(she, { isGlad: opens > 0.5, nod: 13 + 5 * yes * sway(time, 4) }), {
      x: 200,
      y: -148 + 4 * yes * Math.abs(sway(time, 4)),
      scale: 0.62,
      flip: true,
    }) +
    place(man, { x: -190, y: mix(-166, -14, kneels), scale: 0.62 }) +
    place(
      yes < 0.5
        ? arm(
            `M230 0L${mix(190, 200, opens)} 80L${mix(190, 146, opens)} ${mix(120, -86, opens)}`,
            mix(186, 142, opens),
            mix(136, -104, opens),
            she,
            32,
          )
        : arm('M230 0Q190 100 60 92', 44, 92, she, 32),
      { y: 0 },
    ) +
    (kneels > 0.8 ? place(box, { x: -28, y: 106, scale: 1.25 }) : '') +
    (yes > 0.3
      ? times(7, i => {
          // Three rounds per film, spread by i / 7. The size is a sine that is about 0 at both
          // ends of the climb, so a heart can go back to the bottom unseen.
          const own = (time * 3 + i / 7) % 1;
          return place(heart, {
            x: -50 + (i - 3) * 26 + 20 * Math.sin(own * 7 + i),
            y: -80 - 260 * own,
            scale: 0.9 * Math.sin(own * 3.14),
          });
        })
      : '') +
    (WET.test(told) ? falling(130, 4, time, { long: 60 }) : '');
  return seen(scene, mix(1.1, 1.5, done(t, 0.16, 0.6)), 0, mix(0, -10, t)) + edges(0.5);
}

/** Behind it there is light yet in some of the classrooms. */
const schoolGate = (time: number) =>
  sky(['#3A4A74', '#6A7A9C', '#9AA4B8'], -450, 200) +
  rect(-760, -330, 1520, 700, '#7E6A74') +
  rect(-790, -360, 1580, 40, '#54485E') +
  times(24, i =>
    rect(-710 + (i % 8) * 184, -280 + Math.floor(i / 8) * 150, 130, 96, (i * 7) % 5 < 2 ? '#FFE09A' : '#44547E', 4),
  ) +
  disc(0, -380, 50, '#F4ECD8') +
  line('M0 -380V-414M0 -380L22 -370', '#3A3450', 7) +
  rect(-1300, 230, 2600, 1000, '#4A5270') +
  times(7, i =>
    disc(-720 + i * 240, 290 + (i % 3) * 40, 100, '#9AAACC', 10, { opacity: 0.3 + 0.1 * sway(time, 2, i / 7) }),
  ) +
  times(9, i => line(`M${-1000 + i * 60} -90V330M${520 + i * 60} -90V330`, '#262A44', 12)) +
  line('M-1000 -60H-500M-1000 290H-500M500 -60H1000M500 290H1000', '#262A44', 14) +
  [-470, 470].map(x => rect(x - 50, -170, 100, 540, '#A8766A') + rect(x - 64, -196, 128, 34, '#D8C4B0', 6)).join('');

/** It is warm yet from whoever wore it. */
function jacket(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = stage.isLoop ? 1 : time;
  // The jacket begins its way across at 0.32, slightly before it is fully off at 0.34, so the two
  // movements run into one.
  const [off, over] = [done(t, 0.16, 0.34), done(t, 0.32, 0.6)];
  // Her shivering is at most 5 wide and dies down as the jacket reaches her.
  const cold = (1 - over) * 5 * sway(time, 14);
  // A bus stop brings rain even if the text has no word for it.
  const isWet = WET.test(told) || /\bbus stop\b/.test(told);
  // Drawn apart from both people, in his colour, so that it can travel from his shoulders to hers.
  // The second shape darkens the lapels.
  const coat =
    fill('M-60 128Q-176 150 -190 270L-204 560H-70L-30 170ZM60 128Q176 150 190 270L204 560H70L30 170Z', he.coat) +
    fill('M-60 128L-24 176L-70 300L-92 180ZM60 128L24 176L70 300L92 180Z', '#150E28', { opacity: 0.25 });
  // Whoever says nothing has gone before she can thank him.
  const away = /\b(?:leaves?|leaving|(?:walks?|goes|runs?) (?:away|off|home))\b/.test(told) ? done(t, 0.7, 1) : 0;
  // Starts and ends at the very places where the two stand, (-170, -20) and (170, 24), so it sits
  // right on both. The sine lifts it by up to 95 on the way: halfway across it is at (0, -93). If
  // a figure is moved, move these numbers too.
  const worn = { x: mix(-170, 170, over), y: mix(-20, 24, over) - 190 * Math.sin(over * Math.PI) * 0.5 };
  const isGate = /\b(?:school|gates?)\b/.test(told);
  // The test off > 0.1 is used twice, for his pale shirt and for the loose jacket, and must stay
  // the same in both. Otherwise the jacket would be there twice, or not at all, for a moment. If
  // he leaves, his front view gives way to his back and his helping arm is dropped, while the
  // jacket remains with her. Her folded arms go once over reaches 0.3.
  const scene =
    (isGate ? schoolGate(time) : outside(time, stage)) +
    (/\bbus stop\b/.test(told)
      ? rect(-560, -380, 1120, 700, '#A8D0F0', 0, { opacity: 0.16 }) +
        rect(-600, -410, 1200, 34, '#2A3054') +
        [-570, 0, 570].map(x => rect(x - 9, -390, 18, 1200, '#2A3054')).join('') +
        rect(430, -330, 110, 110, '#3A78C8', 10) +
        rect(450, -306, 70, 48, '#FFFFFF', 8) +
        disc(468, -250, 9, '#FFFFFF') +
        disc(502, -250, 9, '#FFFFFF')
      : '') +
    (away > 0
      ? place(backOf({ ...he, coat: '#C4CADC' }, 2 * sway(time, 6), true), {
          x: mix(-170, -480, away),
          y: 350 - 8 * Math.abs(sway(time, 6)),
          scale: mix(1.3, 1.1, away),
        })
      : place(facing(off > 0.1 ? { ...he, coat: '#C4CADC' } : he, { isGlad: true, nod: 6 * over }), {
          x: -170,
          y: -20,
        })) +
    place(facing(she, { isGlad: over > 0.6, shut: over > 0.9 && time < 0.82 ? 1 : 0, nod: -9 * over }), {
      x: 170 + cold,
      y: 24,
    }) +
    (off > 0.1 ? place(coat, worn) : '') +
    (over > 0 && away === 0
      ? arm(`M-30 200Q40 250 ${mix(-60, 60, over)} 180`, mix(-40, 84, over), 176, { ...he, coat: '#C4CADC' }, 50)
      : '') +
    (over < 0.3 ? arm('M290 250Q240 360 130 300', 112, 296, she, 46) : '') +
    (isWet ? falling(130, 4, time, { long: 60 }) : '');
  return seen(scene, mix(1.04, 1.24, over), 0, 10) + edges(0.5);
}

/** Two who should have gone to bed long ago. */
function late(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isFloor = /\bfloor\b/.test(told);
  const eats = /\b(?:eat\w*|pot|leftovers?|noodles|cake|pizza|ice cream|biryani|soup)\b/.test(told);
  // Without its sign the swing gives two bounces per round, and 0 if nobody laughs, which leaves
  // the heads at rest.
  const laughs = /\b(?:laugh\w*|giggl\w*)\b/.test(told) ? Math.abs(sway(time, 4)) : 0;
  // The negative half of the swing is cut to 0, so a spoon rests in the pot for half of the time.
  // The two eaters are half a round apart and take turns.
  const bite = (ahead: number) => Math.max(0, sway(time, 2, ahead));
  // The side is given by way, -1 for the left and 1 for the right. For him, with x = -200, the
  // base of the hand's path runs from (-60, 236) at the pot to (-250, 110) at the mouth. Arm, hand
  // and spoon repeat the same mix and have to be changed together. The spoon's tip points down
  // into the pot and turns up on the way.
  const spoon = (x: number, one: typeof he, up: number, way: number) =>
    arm(
      `M${x - way * 60} 250Q${x} 330 ${mix(way * 60, x + way * 50, up) - way * 26} ${mix(236, 110, up) + 20}`,
      mix(way * 60, x + way * 50, up) - way * 10,
      mix(236, 110, up),
      one,
      44,
    ) +
    line(
      `M${mix(way * 60, x + way * 50, up) - way * 10} ${mix(226, 100, up)}l${mix(-way * 24, -way * 34, up)} ${mix(40, -34, up)}`,
      '#E4E8F4',
      9,
    );
  // The same outline is laid down twice, first in the colour of the clothes and then as a dark
  // veil, which sets the knees apart from the body behind. The two paths must stay identical.
  const knees = (one: typeof he, x: number) =>
    fill(
      `M${x - 110} 460Q${x - 104} 250 ${x - 54} 250Q${x - 4} 250 ${x} 460ZM${x} 460Q${x + 4} 250 ${x + 54} 250Q${x + 104} 250 ${x + 110} 460Z`,
      one.coat,
    ) +
    fill(
      `M${x - 110} 460Q${x - 104} 250 ${x - 54} 250Q${x - 4} 250 ${x} 460ZM${x} 460Q${x + 4} 250 ${x + 54} 250Q${x + 104} 250 ${x + 110} 460Z`,
      '#150E28',
      { opacity: 0.32 },
    );
  // The kitchen gets a text without "pot" and "soup", as the meal is drawn here, between the two.
  // On the floor the room is raised by 250 to make space for cupboards behind them. Knees or table
  // come after the figures and hide where they end, and the food comes last, on top. The second
  // cup's steam is shifted by 0.3 and wrapped to stay below 1, so the two do not rise in step.
  const scene =
    place(kitchen(time, { ...stage, told: told.replace(/\b(?:pot|soup)\b/g, '') }), { y: isFloor ? -250 : 0 }) +
    (isFloor
      ? times(5, i => rect(-860 + i * 350, -20, 334, 330, '#64587E', 6) + disc(-560 + i * 350, 60, 9, '#E0B87A')) +
        rect(-1300, 310, 2600, 900, '#8A6070')
      : '') +
    place(facing(he, { isGlad: true, nod: 5 + 2 * sway(time, 1) }), { x: -200, y: -60 + 4 * laughs, scale: 0.96 }) +
    place(facing(she, { isGlad: true, nod: -6 - 5 * laughs, shut: laughs > 0.4 ? 1 : 0 }), {
      x: 200,
      y: -36 - 8 * laughs,
      scale: 0.96,
    }) +
    (/\b(?:wedding|fancy|party|ball)\b/.test(told)
      ? place(
          fill('M-38 134L0 300L38 134Q0 176 -38 134Z', '#F4F0F4') +
            fill('M0 166L-34 146V188ZM0 166L34 146V188Z', '#C83A4A'),
          { x: -200, y: -60, scale: 0.96 },
        ) +
        place(
          line('M-42 138Q0 216 42 138', '#F2C04A', 11) +
            disc(0, 186, 13, '#F2C04A') +
            disc(-90, 30, 8, '#F2C04A', 14) +
            disc(90, 30, 8, '#F2C04A', 14),
          { x: 200, y: -36, scale: 0.96 },
        )
      : '') +
    (isFloor
      ? knees(he, -270) + knees(she, 270)
      : rect(-1300, 260, 2600, 900, '#A86E4A') + rect(-1300, 260, 2600, 16, '#C88E62')) +
    (eats
      ? place(
          disc(0, 0, 118, '#7A2A30', 26) +
            disc(0, -2, 102, '#F0B860', 19) +
            times(9, i => disc(-80 + i * 20, -8 + (i % 3) * 7, 15, ['#F8D890', '#D87A3A', '#FFF0C8'][i % 3]!, 9)) +
            fill('M-118 0Q0 52 118 0L106 104Q0 134 -106 104Z', '#C8464A') +
            line('M-118 24h-30M118 24h30', '#7A2A30', 17),
          { y: 272 },
        ) +
        spoon(-200, he, bite(0), -1) +
        spoon(200, she, bite(0.5), 1)
      : place(cup('tea'), { x: -170, y: 372, scale: 0.9 }) +
        place(steam(time), { x: -170, y: 290, scale: 0.62 }) +
        place(cup('tea'), { x: 190, y: 372, scale: 0.9 }) +
        place(steam((time + 0.3) % 1), { x: 190, y: 290, scale: 0.62 }));
  // A loop keeps one fixed zoom, since a slow approach would jump back at each new round.
  return seen(scene, stage.isLoop ? 1.08 : mix(1, 1.2, time), 0, 20) + edges(0.55);
}

const WHO = `${ANYBODY} sister brother`;
const LOOK = `${WORN} life night evening light`;

/**
 * In the first entry "propose" and "marry" stand in both patterns, so one such word satisfies the
 * two of them, while "kneels" fits only the first and needs a ring, or one of those words, for the
 * second. The other entries split the matter in three: garment, gesture and reason for the jacket,
 * and room, hour and company for the kitchen.
 */
export const vows = {
  proposes: {
    tells: [/\b(?:propos(?:es?|ing|al)|kneels?|kneeling|one knee|marry)\b/, /\b(?:ring|propos(?:es?|ing|al)|marry)\b/],
    unless:
      /\b(?:plan|business|robot|knight|king|queen|dragon|runs? away|says? no|refus\w*|train|plane|stadium|boat|dog|cat|restaurant|eats?|swallow\w*|drops?|falls?|mountain|two (?:men|women))\b/,
    shows: `${WHO} ${LOOK} propose proposal marriage marry kneel knee ring box open small little say yes beach sea ocean shore sunset city street rain snow front cry happy hold put finger down`,
    draw: proposes,
  },
  jacket: {
    tells: [
      /\b(?:jacket|coat|hoodie|jumper|sweater)\b/,
      /\b(?:gives?|giving|puts?|putting|lays?|lends?|wraps?|drapes?)\b/,
      /\b(?:shoulders?|cold|rain\w*|shiver\w*|freez\w*|bus stop)\b/,
    ],
    unless:
      /\b(?:dog|cat|robot|dragon|mother|child|kid|boat|station|train|scarecrow|horse|snowman|king|beach|old (?:man|woman|lady))\b/,
    shows: `${WHO} ${LOOK} jacket coat hoodie give put lay lend wrap drape around over cold rain shiver freeze school gate leave walk away off home bus stop street city wait because own`,
    draw: jacket,
  },
  late: {
    tells: [
      /\bkitchen\b/,
      /\b(?:night|midnight|late|\d ?am|evening)\b/,
      /\b(?:two|couple|together|they|and (?:a )?(?:girl|boy|woman|man|wife|husband))\b/,
    ],
    unless:
      /\b(?:danc\w*|kiss\w*|fight\w*|argu\w*|burglar|ghost|cook\w*|bak\w*|dough|cat|dog|monster|child|kid|hug\w*|cry\w*|knife|phone|alone|plates?|wash\w*)\b/,
    shows: `${WHO} ${LOOK} kitchen midnight late floor table sit drink eat talk laugh giggle tea cup soup pot leftover noodle biryani wedding fancy clothes spoon straight share together quiet silent still title come wrong shaadi say`,
    draw: late,
  },
} satisfies Record<string, Tableau>;
