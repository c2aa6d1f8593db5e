/*
 * Draws seven short romantic scenes as strings of SVG shapes and exports them in one table, each
 * beside the patterns and words that go with it. The told text supplies the figures and details
 * such as season, light or rain. All but the running couple turn time into a story clock t, cut
 * into overlapping beats with done, and give a looping stage a fixed or barely moving t instead.
 * Poses and places are worked out before painting, because crowns, hands and props are positioned
 * from them. After that the order of the shapes decides what covers what.
 */
import { box } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import { groundOf, PLACE_WORDS, street } from './grounds';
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
import { facing, isHer, type One, oneIn, pairIn, plain } from './pair';
import { falling } from './rain';
import { hall } from './romance';
import { heart, hearts } from './things';
import { guests } from './waltz';
import { company, crownOf, type Place, type Pose, reach, standing, strides, whole } from './whole';
import { ANYBODY, WORN } from './words';

/** How it is told later, when it has become a little better each time. */

const SITS = [
  [290, -10],
  [250, -4],
] as const;

/** She has voted for somebody else. */
function promQueen(time: number, stage: Stage) {
  const { told } = stage;
  const one = pairIn(told)[1];
  // A loop shows the end of the story, with the crown on and the hands clapping, while lights and
  // confetti go on moving with the raw time.
  const t = stage.isLoop ? 1 : time;
  // The crown has to be down, at 0.46, before the clapping starts at 0.48. The same 0.48 starts
  // the confetti further on, so the two numbers belong together.
  const [comes, claps] = [done(t, 0.12, 0.46), done(t, 0.48, 0.56)];
  const at: Place = { x: 0, y: 380, scale: 0.74 };
  // Her eyes look up while the crown descends and level out as claps grows. Past 0.2 she smiles,
  // opens her mouth wider and brings both hands to her face; before that the hands are left to the
  // default pose.
  const pose: Pose = {
    view: 'front',
    garb: 'gown',
    isGlad: claps > 0.2,
    gape: claps > 0.2 ? 0.6 : 0.2,
    brow: -0.7,
    gaze: [0, -0.9 * (1 - claps)],
    swing: 0.3 * sway(time, 1),
    hands:
      claps > 0.2
        ? [
            [-30, -690],
            [30, -690],
          ]
        : undefined,
  };
  // The head is located from the very pose and place she is drawn with, so a change to either
  // carries the crown along. The crown then comes down from y -560 to 14 above that point.
  const head = crownOf(pose, at);
  const c: Point = [head.x + 8, mix(-560, head.y - 14, comes)];
  // The two arms from above hang on the crown's own y, so they lower it with them, then pull up by
  // as much as 500 while claps grows. They are dropped once the crown is on and claps reaches 0.4.
  // The sash repeats the figure's 0.74 twice by hand, so a new scale for her must be copied there.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E1650') +
    times(26, i => rect(-1300 + i * 100, -1300, 54, 1600, '#4A2478')) +
    times(5, i =>
      place(fill('M-10 0H10L150 1200H-150Z', ['#FF8AC8', '#8AC8FF', '#FFE08A'][i % 3]!, { opacity: 0.16 }), {
        x: -560 + i * 280,
        y: -480,
        turn: 24 - i * 12 + 7 * sway(time, 1, i / 5),
      }),
    ) +
    times(
      19,
      i =>
        disc(-900 + i * 100, -380 + 46 * Math.sin(i * 1.05), 12, '#FFE9A0') +
        shine(-900 + i * 100, -380 + 46 * Math.sin(i * 1.05), 70, '#FFE08A', 0.6),
    ) +
    guests(time, { y: 300, scale: 0.5, gape: 0.4 * claps }) +
    rect(-1300, 320, 2600, 1300, '#6A3A5E') +
    rect(-1300, 312, 2600, 16, '#E8B85A') +
    shine(0, -60, 520, '#FFF4D8', 0.6 + 0.3 * claps) +
    disc(0, 386, 330, '#FFE9C8', 40, { opacity: 0.35 }) +
    standing(one, pose, at) +
    place(line('M-74 -262L60 -130', '#FFFFFF', 42) + line('M-74 -262L60 -130', '#F08AA8', 5), {
      x: at.x,
      y: at.y - 500 * 0.74,
      scale: 0.74,
    }) +
    place(goldCrown, { x: c[0], y: c[1], scale: head.scale * 1.05 }) +
    (comes < 1 || claps < 0.4
      ? [-1, 1]
          .map(
            side =>
              line(
                `M${side * 330} -900Q${side * 250} ${c[1] - 260} ${side * 66} ${c[1] - 14 - 500 * claps}`,
                '#3A4A7A',
                52,
              ) + disc(side * 58, c[1] - 8 - 500 * claps, 25, '#E8B490', 20),
          )
          .join('')
      : '') +
    many(claps > 0 ? 80 : 0, 7, ({ between, pick, next }, i) => {
      // Outside a loop each piece falls once and stays where it stops. The quickest lands at about
      // 0.93; the slowest has covered only 0.71 of the way when the scene ends, so some confetti
      // is still in the air.
      const own = stage.isLoop ? (next() + time) % 1 : Math.min(1, (t - 0.48) * 1.7 * between(0.8, 1.3));
      return place(rect(-9, -5, 18, 10, pick(['#FFD04A', '#FF8AC8', '#8AC8FF', '#FFFFFF'])), {
        x: between(-780, 780) + 40 * Math.sin(own * 9 + i),
        y: -500 + 960 * own,
        turn: 700 * own + i * 30,
      });
    });
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.22, done(t, 0.2, 0.8)), 0, mix(0, -70, done(t, 0.2, 0.8))) + edges(0.5)
  );
}

/** She has won three tournaments, and has not said so. */
function teachesBow(time: number, stage: Stage) {
  const [man, woman] = pairIn(stage.told);
  // At 0.3 a loop stops with the bow partly drawn, before the shot, so no arrow has to fly back.
  const t = stage.isLoop ? 0.3 : time;
  // The draw is complete at 0.5 and the release begins at 0.58. That gap matters: the arrow's
  // flight starts from the position of a fully drawn string.
  const [draws, flies] = [done(t, 0.14, 0.5), done(t, 0.58, 0.64)];
  const looks = done(t, 0.72, 0.82);
  const hers: Place = { x: -190, y: 426, scale: 0.77 };
  const his: Place = { x: -290, y: 426, scale: 0.83 };
  // Grip and pull are points in the scene, not in either body. Both figures get them through reach
  // with their own place, so four hands stay on one bow although the two differ in scale and
  // position.
  const grip: Point = [20, -170];
  // The string hand goes back from -20 to -140 as the bow is drawn, and the factor 1 - flies
  // brings it forward again on release.
  const pull: Point = [mix(-20, -140, draws * (1 - flies)), -174];
  // The string runs between the two tips by way of the pulling hand. Once the arrow is away its
  // middle goes straight to the line of the tips, at x -30, without waiting for the hand.
  const bow =
    line(
      `M${grip[0] - 50} ${grip[1] - 200}Q${grip[0] + 70} ${grip[1]} ${grip[0] - 50} ${grip[1] + 200}`,
      '#8A4E2E',
      15,
    ) +
    line(
      `M${grip[0] - 50} ${grip[1] - 200}L${flies > 0 ? grip[0] - 50 : pull[0]} ${grip[1]}L${grip[0] - 50} ${grip[1] + 200}`,
      '#F4ECD8',
      4,
    );
  // The point is near the origin and the feathers about 196 behind it. Placing the arrow 200 ahead
  // of the pulling hand therefore rests its tail on the string.
  const arrow =
    line('M-190 0H0', '#C89A5E', 8) +
    fill('M-6 -11L28 0L-6 11Z', '#C0CADC') +
    fill('M-196 -16L-160 0L-196 16Z', '#E8405A');
  // At full draw the arrow is at -140 + 200 = 60, which is where its flight begins, so it leaves
  // without a jump. It stops at 548, its tip in the target's middle at 560, and trembles until
  // about 0.77. The rings are drawn from largest to smallest, each narrowed to 0.62 to look turned
  // aside. He is listed before her in the company, as the one standing behind.
  const scene =
    groundOf(time, `park ${stage.told}`) +
    line('M470 420L520 -10M650 420L600 -10', '#8A5E3E', 17) +
    [150, 118, 84, 50, 20]
      .map((r, i) => disc(560, -60, r * 0.62, ['#FFFFFF', '#2A3450', '#4A9AE0', '#E8405A', '#F4C84A'][i]!, r))
      .join('') +
    shine(-120, -120, 420, '#FFF0C8', 0.4) +
    company(
      [
        [
          plain(man),
          {
            isGlad: true,
            lean: 5,
            nod: 4,
            gaze: [0.4 * (1 - looks), 0.5 * looks],
            feet: [
              [60, 0],
              [-50, 0],
            ],
            hands: [reach(his, [grip[0] - 24, grip[1] + 14]), reach(his, [pull[0] - 12, pull[1] + 12])],
          },
          his,
        ],
        [
          woman,
          {
            garb: 'casual',
            isGlad: flies > 0.5,
            shut: draws > 0.4 && flies < 0.1 ? 0.35 : 0,
            gape: looks * 0.4,
            feet: [
              [70, 0],
              [-50, 0],
            ],
            hands: [reach(hers, grip), reach(hers, pull)],
          },
          hers,
        ],
      ],
      '',
    ) +
    bow +
    place(arrow, {
      x: flies > 0 ? mix(60, 548, flies) : pull[0] + 200,
      y: mix(-172, -62, flies) + (flies >= 1 ? 3 * Math.sin(time * 90) * Math.max(0, 1 - (t - 0.64) * 8) : 0),
    }) +
    (flies >= 1 && t < 0.76
      ? times(8, i => place(line('M60 0H100', '#FFFFFF', 9), { x: 560, y: -60, turn: i * 45 }))
      : '') +
    hearts(time, -230, -330, looks);
  // On a stage narrower than 600 the picture is also shifted by 60, as the archers and the target
  // lie far apart.
  return seen(scene, fits(stage, 620) * mix(1, 1.06, t), stage.wide < 600 ? 60 : 0, 0) + edges(0.4);
}

/** The word was "fine". */
function diaryTear(time: number, stage: Stage) {
  const { told } = stage;
  const one: One = { ...oneIn(told), isMan: !isHer(told) };
  // At 0.9 the page is full, the tear has fallen and the blot has just reached its full size, so a
  // loop has nothing left to undo.
  const t = stage.isLoop ? 0.9 : time;
  // The whole part counts finished lines and the rest is the share of the current one. At 2.5 two
  // lines are complete, and the pen is halfway along the third, at x -10 and y 2.
  const written = done(t, 0, 0.6) * 5;
  // Without the cap, the finished value of 5 would send the pen to a sixth line that does not
  // exist.
  const row = Math.min(4, Math.floor(written));
  // When all is written the pen goes back to 0.8 of the last line, x 134, instead of resting at
  // its very end.
  const [x, y] = [mix(-250, 230, written >= 5 ? 0.8 : written - row), -150 + row * 76];
  // Squaring makes the tear start slowly and speed up like a falling thing. It lands at 0.72, the
  // moment the blot begins to spread, and is hidden soon after.
  const falls = done(t, 0.62, 0.72) ** 2;
  const blots = done(t, 0.72, 0.9);
  // Makes one line of mock handwriting from points 12 apart. Every seventh point drops to the
  // baseline and every ninth, from the first, may rise twice as high. The shape depends only on
  // the line and the point, so what is already written stays still while more is added.
  const script = (i: number, part: number) => {
    // A full line has 40 points and ends at x 218, close to the pen's own end at 230. Fewer than
    // two points cannot make a stroke, so nothing is drawn.
    const count = Math.floor(part * 40);
    return count < 2
      ? ''
      : line(
          `M${Array.from({ length: count }, (_, k) => `${-250 + k * 12} ${(-150 + i * 76 - (k % 7 === 6 ? 0 : 13 * Math.abs(Math.sin(k * 1.7 + i))) * (k % 9 ? 1 : 2)).toFixed(1)}`).join('L')}`,
          '#3A4A8A',
          6,
        );
  };
  // The hand trembles only while t is below 0.6, then slides 130 aside and 70 down as the tear
  // falls, which uncovers the spot. Ink and blot lie inside the group that is turned by -5, so
  // they tilt with the paper; tear and hand are placed outside it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#6A4232') +
    times(9, i => line(`M-1300 ${-700 + i * 190}Q0 ${-660 + i * 190} 1300 ${-710 + i * 190}`, '#5A3628', 9)) +
    shine(-330, -300, 900, '#FFD08A', 0.85) +
    place(
      rect(-372, -330, 760, 690, '#120C26', 18, { opacity: 0.3 }) +
        rect(-380, -350, 760, 690, '#C85A7A', 18) +
        rect(-350, -330, 716, 650, '#FFF8E8', 8) +
        times(8, i => line(`M-320 ${-214 + i * 76}H336`, '#C4D4E8', 4)) +
        line('M-286 -330V320', '#F0A0A8', 5) +
        times(12, i => disc(-352, -300 + i * 54, 11, '#8A8494')) +
        times(5, i => script(i, Math.max(0, Math.min(1, written - i)))) +
        // What a tear does to ink.
        (blots > 0
          ? disc(60, 78, 62 * blots, '#8AA0D0', 50 * blots, { opacity: 0.5 }) +
            disc(52, 74, 40 * blots, '#5A70B0', 30 * blots, { opacity: 0.45 }) +
            disc(60, 78, 64 * blots, 'none', 52 * blots, { stroke: '#6A80B8', strokeWidth: 3, opacity: 0.6 })
          : '') +
        place(heart, { x: 300, y: -286, scale: 0.7 }),
      { turn: -5 },
    ) +
    (falls > 0 && blots < 0.05
      ? place(fill('M0 -40Q34 10 0 30Q-34 10 0 -40Z', '#BCE4FF') + disc(-6, 8, 6, '#FFFFFF'), {
          x: 60,
          y: mix(-560, 66, falls),
          scale: 1.1,
        })
      : '') +
    place(
      line('M0 0L120 -150', '#E8B84A', 26) +
        line('M0 0L26 -32', '#2A2440', 14) +
        line('M1020 1164L170 110', one.coat, 130) +
        fill('M60 -20Q120 -60 190 20L240 120Q180 190 110 150Q40 90 60 -20Z', one.skin) +
        line('M130 40Q70 0 36 -26M150 90Q80 60 46 10', one.skin, 36) +
        line('M120 56Q80 30 56 8', '#120C26', 4, { opacity: 0.2 }),
      {
        x: x + 6 + 130 * done(t, 0.62, 0.7),
        y: y - 10 + 4 * Math.sin(time * 150) * Number(t < 0.6) + 70 * done(t, 0.62, 0.7),
      },
    ) +
    place(
      disc(0, 0, 90, '#E8D8C8') +
        disc(0, 0, 74, '#7A4A2E') +
        disc(-20, -20, 20, '#FFFFFF', undefined, { opacity: 0.2 }),
      { x: -560, y: 200 },
    );
  return seen(scene, fits(stage, 440) * mix(1, 1.22, t), mix(0, 20, t), mix(0, 40, t)) + edges(0.6);
}

/** The marble is cold, and he is in no hurry. */
function kingKneels(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isIcy = /\b(?:ice|icy|winter|frozen|white hair)\b/.test(told);
  // The coat follows the season words, blue for ice and red otherwise, and so does the carpet
  // below. Change the two together.
  const king: One = { ...plain(man), coat: isIcy ? '#6A8CC4' : '#8A2440' };
  const t = stage.isLoop ? 1 : time;
  // The court gasps from 0.3, while he is still going down, and he looks up only at 0.66. That
  // leaves a pause in which he kneels with his head bowed and his eyes shut.
  const [kneels, gasps, looks] = [done(t, 0.16, 0.46), done(t, 0.3, 0.4), done(t, 0.66, 0.76)];
  const his: Place = { x: -170, y: 424, scale: 0.83 };
  const hers: Place = { x: 190, y: 424, scale: 0.76, flip: true };
  // Kneeling lowers the hips by 216 and spreads the feet to 108 and -150. The hand on the chest
  // adds the same 216, so it sinks with the body. The nod goes from 22, bowed, to -12 once he
  // looks up.
  const pose: Pose = {
    garb: 'robe',
    hips: [0, 216 * kneels],
    feet: [
      [mix(22, 108, kneels), 0],
      [mix(-14, -150, kneels), 0],
    ],
    nod: 22 * kneels * (1 - looks) - 12 * looks,
    shut: kneels > 0.6 && looks < 0.3 ? 1 : 0,
    isGlad: looks > 0.5,
    hands: [undefined, kneels > 0.3 ? [40, -460 + 216 * kneels - 40] : undefined],
  };
  // This has to follow the finished pose, since the crown is placed from the lowered head. It also
  // takes on the nod, and so turns from 16 at the deepest bow to -18 when he raises his face.
  const crown = crownOf(pose, his);
  // Her own coat colour is kept only when the text names a dress or gown; otherwise she wears a
  // dull brown beside the king's colours. The hearts wait for his look, not for the kneeling.
  const scene =
    hall(0.25, isIcy, false, 0) +
    guests(time, { y: 290, scale: 0.52, gape: gasps * (1 - 0.5 * looks) }) +
    fill('M-170 330H170L420 900H-420Z', isIcy ? '#4A6AA8' : '#A82E4A') +
    shine(20, 20, 520, '#FFF0C8', 0.6) +
    standing(
      { ...woman, coat: /\b(?:dress|gown)\b/.test(told) ? woman.coat : '#9A8468' },
      {
        gape: gasps * (1 - looks) * 0.7,
        brow: -gasps,
        isGlad: looks > 0.4,
        gaze: [0.2, kneels],
        nod: 13 * kneels,
        hands: [undefined, gasps > 0 ? [mix(20, 60, gasps), mix(-480, -800 + 90 * looks, gasps)] : undefined],
      },
      hers,
    ) +
    standing(king, pose, his) +
    place(goldCrown, { x: crown.x, y: crown.y, scale: crown.scale, turn: -6 + (pose.nod ?? 0) }) +
    many(24, 6, ({ between, next }) => {
      // The sine makes each mote invisible at both ends of its rise, so nobody sees it jump from
      // the top back to the floor.
      const own = (next() + time) % 1;
      return disc(between(-420, 420), 420 - 800 * own, between(2, 6), '#FFE9B0', undefined, {
        opacity: Math.sin(own * Math.PI),
      });
    }) +
    hearts(time, 60, -170, looks);
  return seen(scene, fits(stage, 440) * mix(1, 1.14, done(t, 0.2, 0.8)), 0, mix(0, 10, t)) + edges(0.5);
}

/** The photographer has given up. */
function brideRuns(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Any of these words takes away the wet street altogether: the lamps, the splashes and the
  // falling rain all go, and the ground comes from the text instead.
  const isDry = /\b(?:sun|sunny|beach|summer|sunset)\b/.test(told);
  // Five lamps 480 apart make a round of 2400. A loop moves exactly that far, so the street ends
  // as it began; a single showing may run a little further.
  const gone = time * (stage.isLoop ? 2400 : 2600);
  // Eight whole steps fit into the scene, so a loop ends on the same foot. The splashes further
  // down use the same rate of 8.
  const step = time * 8;
  const his: Place = { x: 150, y: 424 - 26 * Math.abs(Math.sin(step * Math.PI * 2)), scale: 0.79 };
  // Her bounce is shifted by 0.3 against his, which keeps the pair from rising and landing like
  // one body.
  const hers: Place = { x: -110, y: 424 - 26 * Math.abs(Math.sin((step + 0.3) * Math.PI * 2)), scale: 0.75 };
  // The joined hands are one point in the scene, midway between the two at x 20. Each figure
  // reaches for it from its own place, so the hold survives their different bounces.
  const held: Point = [20, 60 + 16 * sway(time, 8)];
  // Lamps travel left from x 1000 and the remainder brings each one round again. The last starts
  // at -920; after 480 more it is back at 1000.
  const lamps = times(5, i => {
    const x = 1000 - ((i * 480 + gone) % 2400);
    return (
      line(`M${x} 330V-250`, '#0E1230', 15) +
      disc(x, -260, 30, '#FFF0C0') +
      shine(x, -260, 300, '#FFD890', 0.7) +
      disc(x, 350, 130, '#FFD890', 14, { opacity: 0.25 })
    );
  });
  // The veil comes before the couple so that it streams behind them. Its height uses 0.75, her own
  // scale, written out by hand, so it must be changed along with her place.
  const scene =
    (isDry ? groundOf(time, told) : street(told) + lamps) +
    place(
      fill(
        `M-20 0Q-170 ${-30 + 30 * sway(time, 4)} -330 ${40 + 40 * sway(time, 4, 0.2)}Q-380 ${120 + 30 * sway(time, 4, 0.3)} -420 ${90 + 40 * sway(time, 4, 0.4)}Q-330 230 -200 190Q-80 150 -10 60Z`,
        '#FFFFFF',
        { opacity: 0.6 },
      ),
      { x: hers.x + 96, y: hers.y - 0.75 * 934 },
    ) +
    company([
      [
        { ...woman, coat: '#FAF6FC' },
        {
          garb: 'gown',
          lean: 12,
          isGlad: true,
          gape: 0.6 + 0.3 * sway(time, 5),
          shut: sway(time, 3) > 0 ? 1 : 0,
          nod: 6 * sway(time, 4),
          swing: -1.6 + 0.6 * sway(time, 8),
          hands: [reach(hers, held), [150, -470]],
        },
        hers,
      ],
      [
        { ...plain(man), coat: '#2A3058' },
        {
          garb: 'suit',
          lean: 13,
          isGlad: true,
          gape: 0.5 + 0.3 * sway(time, 5, 0.3),
          nod: -5 * sway(time, 4),
          feet: strides(step, 150),
          hands: [[230, -690], reach(his, held)],
        },
        his,
      ],
    ]) +
    (isDry
      ? ''
      : many(40, 6, ({ between, next }) => {
          const own = (next() + time * 8) % 1;
          return disc(
            between(-230, 230) - 130 * own,
            430 - 130 * Math.sin(own * Math.PI),
            between(4, 12),
            '#DCECFF',
            undefined,
            { opacity: 1 - own },
          );
        }) + falling(190, 4, time, { long: 64, slant: -0.4 })) +
    hearts(time, 40, -330, 0.8);
  // The zoom is constant, and only a small shake in time with the running moves the picture.
  return seen(scene, 1.03, 0, 4 * sway(time, 8)) + edges(0.45);
}

/** There are stairs. She has told him, too late. */
function climbsTower(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Decides what he climbs: a braid in her own hair colour, or a white rope hung with coloured
  // knots.
  const isHair = /\b(?:hair|rapunzel|braid)\b/.test(told);
  const isDay = /\b(?:day|sunny|morning)\b/.test(told);
  // In a loop the clock only hovers between about 0.28 and 0.32, so he hangs partway up and never
  // reaches the flower.
  const t = stage.isLoop ? 0.3 + 0.02 * sway(time, 1) : time;
  // The climb is timed from before the start, so he is already on his way up at time 0. It ends at
  // 0.74, just ahead of the flower at 0.76.
  const climbs = done(t, -0.1, 0.74);
  const gives = done(t, 0.76, 0.86);
  const at: Place = { x: 0, y: mix(900, 530, climbs), scale: 0.5 };
  // Counts the pulls on the rope, nine over the whole scene. In a loop it stays 0, which holds
  // hands and feet still while he sways.
  const pull = t * (stage.isLoop ? 0 : 9);
  // Each hand travels between -900 and -1010. Called with 0 and 0.5, the two take turns: at a pull
  // of 0.5 the first is at the top and the second at the bottom.
  const reachUp = (ahead: number) => -900 - 110 * Math.abs(Math.sin((pull + ahead) * Math.PI));
  // She is clipped at the lower edge of the window, and the sill painted afterwards covers the
  // cut. The rope goes on before the climber so that he hangs in front of it. Once gives passes
  // 0.05 his second hand leaves the rope and moves outwards with a red flower.
  const scene =
    sky(isDay ? ['#5AB0E8', '#C8E8F4'] : ['#0E1238', '#2E3A78', '#7A5A94'], -450, 330) +
    (isDay ? '' : starlight(130, 200, { seed: 4, time })) +
    shine(-430, -240, 420, '#FFF4D0', 0.7) +
    disc(-430, -240, 84, '#FFF6DC') +
    fill('M-1300 330Q-700 230 -200 340Q300 250 1300 330V1300H-1300Z', isDay ? '#5E9A5E' : '#1E2A50') +
    rect(-210, -260, 420, 1400, '#8A8498') +
    rect(90, -260, 120, 1400, '#120C26', 0, { opacity: 0.2 }) +
    times(15, r =>
      times(4, c =>
        rect(-200 + c * 104 - (r % 2) * 40, -150 + r * 74, 92, 62, (r * 3 + c) % 4 ? '#9A94A8' : '#A8A2B4', 8, {
          opacity: 0.7,
        }),
      ),
    ) +
    fill('M-270 -250L0 -640L270 -250Z', '#B83A5A') +
    rect(-250, -266, 500, 36, '#6A6478', 6) +
    fill('M-92 30V-110Q-92 -196 0 -200Q92 -196 92 -110V30Z', '#FFD88A') +
    shine(0, -90, 260, '#FFE0A0', 0.7) +
    group(
      { clip: box(-150, -300, 300, 320) },
      place(facing(woman, { isGlad: true, gaze: [0, 1 - gives * 0.5], nod: 4 * sway(time, 1), gape: gives * 0.3 }), {
        x: 0,
        y: mix(-92, -80, gives),
        scale: 0.46,
      }),
    ) +
    rect(-112, 14, 224, 26, '#6A6478', 6) +
    (isHair
      ? line(`M20 0Q${30 + 6 * sway(time, 2)} 200 0 900`, woman.hair, 34) +
        times(17, i => line(`M${4 - 12} ${40 + i * 50}l24 22`, '#120C26', 5, { opacity: 0.3 }))
      : line(`M20 20Q${16 + 8 * sway(time, 2)} 300 4 1000`, '#E8DCC8', 15) +
        times(13, i => disc(14, 70 + i * 74, 15, ['#FFFFFF', '#F0A0B8', '#A0C8F0'][i % 3]!, 18))) +
    times(16, i => disc((i % 2 ? 1 : -1) * (170 + ((i * 37) % 50)), 130 + i * 50, 44, isDay ? '#4E8A4E' : '#2E4E5A')) +
    place(
      whole(
        { ...plain(man), coat: '#3A6AB0' },
        {
          view: 'behind',
          hands: [[-14, reachUp(0)], gives > 0.05 ? [mix(20, 96, gives), -1010] : [18, reachUp(0.5)]],
          feet: [
            [-80, -60 - 60 * Math.abs(Math.sin(pull * Math.PI))],
            [80, -60 - 60 * Math.abs(Math.cos(pull * Math.PI))],
          ],
          isHiding: true,
          holds: [
            undefined,
            gives > 0.05
              ? line('M0 40Q8 0 0 -40', '#4E9A5A', 9) + disc(0, -56, 26, '#E83A50') + disc(0, -58, 11, '#A81E34')
              : undefined,
          ],
        },
      ),
      { ...at, turn: 3 * sway(time, 3) },
    ) +
    hearts(time, 130, -170, gives);
  return seen(scene, 1, 0, mix(50, 0, t)) + edges(0.5);
}

/** He will say that he was looking for his kite. */
function treeFall(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const t = stage.isLoop ? 0.9 : time;
  // The fall is squared so that it gathers speed, and sits turns true exactly as it ends at 0.46.
  // The laughter waits until 0.68, which leaves time for the shock.
  const [drops, sits, laughs] = [done(t, 0.3, 0.46) ** 2, t > 0.46, done(t, 0.68, 0.78)];
  const hers: Place = { x: 130, y: 424, scale: 0.74, flip: true };

  // The leaves shake from 0.12, before anybody is seen, and stop at 0.32, just after he starts to
  // fall. Neighbouring clumps move in opposite directions.
  const rustle = t < 0.32 ? 9 * Math.sin(time * 120) * done(t, 0.12, 0.2) : 0;
  const leaf = ['#5EAA5A', '#7AC06A', '#4E9A5E'];
  const book =
    fill('M-60 14Q-30 -8 0 8Q30 -8 60 14L54 -46Q28 -64 0 -50Q-28 -64 -54 -46Z', '#C8485A') +
    fill('M-52 8Q-28 -10 0 4Q28 -10 52 8L48 -42Q26 -58 0 -46Q-26 -58 -48 -42Z', '#FFF8E8');
  // Until he falls he is not drawn at all. While falling he is painted before the leaves, so he
  // drops out from behind them. Once he sits, a second drawing takes over at the same place and
  // scale and with the same hips and feet, so the change does not jump. Her mouth takes the larger
  // of shock and laugh: 0.8 at first, 0.4 halfway, 0.7 at the end. The book leaves her hand at the
  // landing and hops 60 up before lying overturned.
  const scene =
    groundOf(time, 'park day') +
    line('M230 440Q210 100 250 -300M240 60Q120 -60 -40 -150M246 -40Q400 -140 520 -170', '#7A5240', 92) +
    (sits || drops <= 0
      ? ''
      : standing(
          plain(man),
          {
            hips: [-30, 432],
            feet: SITS,
            lean: -14,
            gape: 1,
            brow: -1,
            hands: [
              [150, -600],
              [-190, -600],
            ],
          },
          { x: -290, y: mix(-330, 424, drops), scale: 0.78, turn: -24 * (1 - drops), isAloft: true },
        )) +
    times(22, i =>
      disc(-230 + ((i * 137) % 900) + rustle * (i % 2 ? 1 : -1), -330 + ((i * 71) % 190), 130, leaf[i % 3]!),
    ) +
    standing(
      woman,
      {
        garb: 'casual',
        hips: [0, 432],
        feet: SITS,
        lean: -8 - 8 * Number(sits) * (1 - laughs),
        nod: sits ? -4 : 14,
        gaze: [0.2, sits ? 0 : 1],
        gape: sits ? Math.max(0.8 * (1 - laughs), 0.7 * laughs) : 0,
        isGlad: laughs > 0.2 || !sits,
        brow: sits ? -1 + laughs : 0,
        shut: laughs > 0.6 ? 1 : 0,
        hands: sits
          ? [
              [130, -330],
              [120, -300],
            ]
          : [
              [170, -190],
              [150, -180],
            ],
        holds: sits ? undefined : [undefined, book],
      },
      hers,
    ) +
    (sits
      ? place(book, { x: mix(0, -10, laughs), y: 420 - 60 * Math.sin(done(t, 0.46, 0.6) * Math.PI), turn: 170 })
      : '') +
    (sits
      ? standing(
          plain(man),
          {
            hips: [-30, 432],
            feet: SITS,
            lean: -14,
            isGlad: t > 0.58,
            gape: laughs * 0.6,
            brow: -0.6,
            hands: [t > 0.6 ? [150, -420 + 20 * sway(time, 6)] : [60, -260], [-190, -20]],
          },
          { x: -290, y: 424, scale: 0.78 },
        ) +
        times(5, i =>
          place(disc(0, 0, 17, leaf[i % 3]!, 9), {
            x: -440 + i * 19,
            y: -14 - 12 * Math.sin((i / 4) * 3),
            turn: i * 40,
          }),
        )
      : '') +
    many(t > 0.3 ? 44 : 10, 5, ({ between, next, pick }, i) => {
      // More leaves come down once he falls, 44 instead of 10. Each sinks 700 while swinging from
      // side to side, then starts again at the top.
      const own = (next() + time * 1.4) % 1;
      return place(disc(0, 0, 15, pick(leaf), 8), {
        x: between(-560, 300) + 50 * Math.sin(own * 8 + i),
        y: -260 + 700 * own,
        turn: 500 * own + i * 30,
      });
    }) +
    hearts(time, -60, 60, laughs);
  return seen(scene, fits(stage, 460) * mix(1, 1.1, t), 0, mix(0, 30, t)) + edges(0.4);
}

const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * The drawings have fixed roles, and the unless patterns guard them. The climber is the man and
 * the woman is at the window, so "she climbs" and "princess climbs" are ruled out; in the last
 * scene the man falls and the tree stands, so "tree falls" is too. "A boy falls from a tree beside
 * a girl" meets all four patterns of that entry.
 */
export const tales = {
  promqueen: {
    tells: [
      /\b(?:prom queen|beauty queen|homecoming queen|miss \w+)\b/,
      /\b(?:crown\w*|claps?|wins?|stage|everybody|everyone|applau\w*|announc\w*)\b/,
    ],
    unless: /\b(?:blood|bucket|zombie|dog|cat|cr(?:y|ies|ying) in|ghost|carrie|fight\w*|steals?|robot|fire)\b/,
    shows: `${LOOK} prom queen beauty homecoming crown get put on clap applaud applause win stage everybody everyone cheer announce confetti surprise cannot believe it sash tear happy`,
    draw: promQueen,
  },
  teachesbow: {
    tells: [
      /\b(?:archery|bow and arrow|bow|arrow)\b/,
      /\b(?:teach\w*|shows? (?:her|him)|behind (?:her|him)|helps?|learn\w*)\b/,
    ],
    unless:
      /\b(?:violin|cello|child|kid|father|mother|elf army|war|battle|robot|apple|horse|dragon|cupid|rain ?bow|tie)\b/,
    shows: `${LOOK} archery bow arrow teach show how help learn shoot aim target stand behind hold close forest breath hit touch whisper`,
    draw: teachesBow,
  },
  diarytear: {
    tells: [/\b(?:diary|journal|letter|notebook)\b/, /\b(?:writ(?:e|es|ing))\b/, /\b(?:tears?|cr(?:y|ies|ying))\b/],
    unless: /\b(?:burn\w*|soldier|ghost|typewriter|phone|ship|dragon|robot|candle|quill|dog|cat|reads?|war)\b/,
    shows: `${LOOK} diary journal letter notebook write page tear drop fall cry ink run smear word night desk lamp alone sad last goodbye to him her`,
    draw: diaryTear,
  },
  kingkneels: {
    tells: [
      /\b(?:king|emperor|prince|duke)\b/,
      /\bkneel\w*|\bon (?:his|one) knees?\b|\bbows? (?:down )?(?:to|before|in front of) (?:her|the girl|a girl)\b/,
      /\b(?:girl|her|she|woman|slave|servant|thief|maid|princess|queen)\b/,
    ],
    unless:
      /\b(?:ring|propos\w*|sword|grave|dragon|knights?|battle|cr(?:y|ies|ying)|dead|dies|dog|marry|crown to|gives?|army|child|execut\w*|chains?)\b/,
    shows: `${LOOK} king emperor prince duke kneel bow down knee before front slave servant thief maid who was be everybody everyone court gasp shock whole hall`,
    draw: kingKneels,
  },
  brideruns: {
    tells: [/\bbride\b/, /\b(?:groom|husband|together|they|couple)\b/, /\b(?:run\w*|danc\w* in the rain)\b/],
    unless:
      /\b(?:away from|chas\w*|zombie|church|altar|runaway|dog|cat|horse|train|police|cr(?:y|ies|ying)|late|another|leaves|escape\w*|scream\w*)\b/,
    shows: `${LOOK} bride groom run rain laugh happy together hand hold wedding wet street just married puddle splash veil barefoot`,
    draw: brideRuns,
  },
  climbstower: {
    tells: [/\bclimb\w*\b/, /\btower\b/, /\b(?:princess|rapunzel|girl|her|prince|hair|window)\b/],
    unless:
      /\b(?:dragon|spider\w*|thief|king kong|gorilla|soldiers?|robot|knight fights|ice|falls?|castle wall|radio|clock|eiffel|she climbs|princess climbs|cat|climbs down)\b/,
    shows: `${LOOK} prince climb up tower see princess rapunzel hair braid rope sheet window high top rose flower give knight wait kiss visit long golden`,
    draw: climbsTower,
  },
  treefall: {
    tells: [/\btree\b/, /\bfalls?\b/, /\b(?:boy|man|he|prince|guy)\b/, /\b(?:girl|she|her|woman|princess)\b/],
    unless:
      /\b(?:leaves fall|leaf|apple|snow|lightning|christmas|axe|cat|dog|monkey|squirrel|tree falls|storm|robot|love|asleep|coconut|car|petals?|blossoms?|dies|dead|bear|swing)\b/,
    shows: `${LOOK} tree fall out down from branch read book under sit front next in land grass surprise laugh right`,
    draw: treeFall,
  },
} satisfies Record<string, Tableau>;
