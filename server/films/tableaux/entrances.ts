/*
 * Turns a moment and a told text into SVG for three scenes: an entrance that makes the guests
 * stare, a knighting, and a shoe lost on the stairs. The draw functions read people and clothes
 * out of the text, set their beats as progress values over time, and build poses and places from
 * them. Props are placed in scene coordinates, and reach takes such a point to give a figure its
 * hand, so hand and prop have to follow the same numbers. When the stage loops, the story is held
 * at one chosen moment, and the raw time handed to sway and other helpers keeps the picture alive.
 * Layers are joined back to front before seen and edges finish the frame.
 */
import { place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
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
import { isHer, type One, oneIn, pairIn } from './pair';
import { hall } from './romance';
import { guests } from './waltz';
import { company, crownOf, headOf, type Place, type Pose, reach, standing, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** How people come into a hall, how they leave it, and what they become there. */

const LOOKERS: readonly One[] = (
  [
    ['#D89E78', '#3A2A34', '#2E4A7A'],
    ['#F0C8A8', '#B8743A', '#7A4A8A'],
    ['#8A5A40', '#221C2C', '#3E6A5A'],
    ['#E8B490', '#6E3A2A', '#8A5A3E'],
    ['#C88A62', '#2A2030', '#4A5A9A'],
    ['#F0D0B4', '#E0B860', '#3E7A8A'],
  ] as const
).map(([skin, hair, coat], i) => ({ skin, hair, coat, isMan: i % 2 === 0, isLong: i % 2 === 1 }));

/** First they talk to each other. */
function headsTurn(time: number, stage: Stage) {
  // Splitting the word leaves villain for the test of evil below and adds woman for the helpers
  // that read the text.
  const told = stage.told.replace(/\bvillainess\b/g, 'villain woman');
  const named = oneIn(told);
  const isWoman = isHer(told);
  const isEvil = /\b(?:villain\w*|evil|wicked|queen|mafia|dangerous)\b/.test(told);
  const isCasino = /\b(?:casino|club|bar)\b/.test(told);
  const stepsBack = /\b(?:steps? back|steps? aside|move aside|make way)\b/.test(told);
  // The colour from the text counts only when it belongs to a garment, with at most one word
  // between: "a red silk dress" keeps it, while "red hair" alone leaves the dark coat for the
  // wicked or the red one for the rest.
  const one: One = {
    ...named,
    isMan: !isWoman,
    isLong: isWoman && named.isLong,
    coat: /\b(?:red|blue|green|white|black|golden|silver|pink|purple|yellow) (?:\w+ )?(?:dress|gown|suit|coat)\b/.test(
      told,
    )
      ? named.coat
      : isEvil
        ? '#2E1E34'
        : '#C8323E',
  };
  // Held at 0.55, a loop has the doors open, the heads turned and the newcomer halfway along. What
  // still moves takes time instead of t.
  const t = stage.isLoop ? 0.55 : time;
  const [opens, comes, looks] = [done(t, 0.04, 0.2), done(t, 0.12, 0.9), done(t, 0.24, 0.34)];
  // Coming nearer is y and scale growing together, from 196 and 0.34 to 430 and 0.74, so change
  // them as a pair. The bob of 5 ends when comes reaches 1, or the figure would go on hopping on
  // the spot.
  const at: Place = {
    x: 0,
    y: mix(196, 430, comes) - 5 * Math.abs(Math.sin(t * 30)) * (comes < 1 ? 1 : 0),
    scale: mix(0.34, 0.74, comes),
  };
  const pose: Pose = {
    view: 'front',
    garb: isWoman ? 'gown' : 'suit',
    isGlad: true,
    brow: isEvil ? 0.8 : 0,
    swing: comes < 1 && !stage.isLoop ? 0.8 * Math.sin(t * 30) : 0.4 * sway(time, 1),
    hands: isWoman
      ? [
          [-150, -520],
          [146, -500],
        ]
      : undefined,
  };
  const crowd = [-640, -470, -300, 300, 470, 640]
    .map((x, i) => {
      // While they talk, 0 and 1 are turned to each other, 4 and 5 likewise, and 2 and 3 across
      // the carpet. The test differs by side because the six run on from left to right. Once looks
      // passes 0.5 the side alone decides, and all face the middle.
      const side = Math.sign(x);
      // Two and two, until the doors open.
      const isFacing = looks < 0.5 && i % 2 === (side < 0 ? 0 : 1);
      return standing(
        LOOKERS[i]!,
        {
          garb: LOOKERS[i]!.isMan ? 'suit' : 'gown',
          gape: looks > 0.5 ? 0.7 * ((i % 3) / 2) : 0.3 * Math.max(0, sway(time, 3, i / 3)),
          isGlad: looks < 0.5,
          nod: looks > 0.5 ? -2 : 3 * sway(time, 2, i / 5),
          brow: looks > 0.5 && isEvil ? -0.8 : 0,
        },
        {
          x: x + side * (stepsBack ? 70 * looks : 0),
          y: 446 - (i % 3) * 22,
          scale: 0.7,
          flip: looks > 0.5 ? side > 0 : side < 0 ? !isFacing : isFacing,
        },
      );
    })
    .join('');
  const entering = standing(one, pose, at);
  // The newcomer appears when the doors are past 0.3. Until comes reaches 0.6 the crowd is drawn
  // over them, as they are further back; after that they are drawn over the crowd. The door leaves
  // narrow from 144 to about 20 and don't vanish, since 0.86 is taken off and not 1.
  const scene =
    hall(0.25, false, false, 0) +
    (isCasino
      ? rect(-1300, -1300, 2600, 1550, '#5A1430', 0, { opacity: 0.45 }) +
        many(30, 4, ({ between }, i) =>
          disc(between(-850, 850), between(-400, 120), between(6, 16), ['#FFE08A', '#FF8AA8'][i % 2]!, undefined, {
            opacity: 0.4 + 0.4 * sway(time, 2, i / 7),
          }),
        )
      : '') +
    fill('M-170 200V-190Q-170 -300 0 -310Q170 -300 170 -190V200Z', '#4A2430') +
    fill('M-144 200V-184Q-144 -276 0 -286Q144 -276 144 -184V200Z', '#FFF2D0') +
    shine(0, -40, 480, '#FFF6DC', 0.85 * opens) +
    [-1, 1]
      .map(side =>
        place(
          fill(`M0 200V-210Q0 -262 ${-144 * (1 - 0.86 * opens)} -286V200Z`, '#8A4A3A') +
            rect(-110 * (1 - 0.86 * opens), -150, 80 * (1 - 0.86 * opens), 130, '#A8604A', 4) +
            disc(-130 * (1 - 0.86 * opens), 40, 9, '#F0C86A'),
          { x: side * 144, flip: side < 0 },
        ),
      )
      .join('') +
    fill('M-130 200H130L420 900H-420Z', '#B8323E') +
    fill('M-108 200H108L370 900H-370Z', '#D04A52') +
    (isCasino
      ? [-1, 1]
          .map(side =>
            place(
              disc(0, 0, 210, '#6A3A2A', 60) +
                disc(0, -8, 190, '#2E7A5A', 48) +
                disc(0, -10, 70, '#8A4A2E', 19) +
                times(9, i =>
                  disc(-120 + i * 30, -10 + 22 * Math.sin(i), 12, ['#F0D070', '#E8404A', '#FFFFFF'][i % 3]!, 7),
                ),
              { x: side * 720, y: 420 },
            ),
          )
          .join('')
      : '') +
    rect(-1300, -1300, 2600, 2600, '#2A1024', 0, { opacity: 0.16 }) +
    shine(0, at.y - 300 * (at.scale ?? 1), 420, '#FFF0D8', 0.5) +
    (opens > 0.3 ? (comes < 0.6 ? entering + crowd : crowd + entering) : crowd);
  return seen(scene, mix(1, 1.12, comes), 0, mix(0, 0, comes)) + edges(0.55);
}

const banner = (x: number, tone: string, time: number, i: number) =>
  place(
    line('M-70 0H70', '#E8C060', 10) +
      fill(
        `M-60 0H60L${56 + 5 * sway(time, 1, i / 4)} 230L${5 * sway(time, 1, i / 4)} 190L${-60 + 5 * sway(time, 1, i / 4)} 230Z`,
        tone,
      ) +
      fill('M0 60L14 90L46 94L22 116L28 148L0 132L-28 148L-22 116L-46 94L-14 90Z', '#F4D47A'),
    { x, y: -410 },
  );

/** One shoulder, and the other; and from now on he has to be brave. */
function knighting(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told.replace(/\bknights?\b/g, 'warrior'));
  const isKing = /\bking\b/.test(told) && !/\bqueen\b/.test(told);
  const isGirl = /\b(?:girl|woman|she|her) (?:\w+ ){0,3}(?:kneels?|kneeling|is knighted|becomes a knight)/.test(told);
  // The crown is off here because goldCrown is laid over the figures further down; left on, there
  // could be two.
  const ruler: One = {
    ...(isKing ? man : woman),
    crown: false,
    hair: isKing ? '#B0A8A8' : woman.hair,
    coat: isKing ? '#8A2E48' : /\bdress|gown/.test(told) ? woman.coat : '#7A3E8A',
  };
  const knight: One = {
    ...(isGirl ? woman : man),
    crown: false,
    coat: '#9AA6BC',
    hair: /\bhair/.test(told) ? man.hair : '#5A3A2E',
  };
  // The loop rests with the knight already kneeling and the sword on its way to the first
  // shoulder. Banners and guests go on moving with time.
  const t = stage.isLoop ? 0.36 : time;
  const [kneels, first, over, second, up] = [
    done(t, 0.02, 0.18),
    done(t, 0.24, 0.4),
    done(t, 0.5, 0.64),
    done(t, 0.62, 0.7),
    done(t, 0.82, 0.94),
  ];
  const his: Place = { x: -140, y: 424, scale: 0.78 };
  const hers: Place = { x: 190, y: 384, scale: 0.7, flip: true };
  // Kneeling lowers the hips by 200 and spreads the feet to 108 and -150. The nod of 20 fades as
  // up grows and ends at -6, so the head lifts for the smile.
  const pose: Pose = {
    garb: 'casual',
    legs: '#7E8AA2',
    hips: [0, 200 * kneels],
    feet: [
      [mix(22, 108, kneels), 0],
      [mix(-14, -150, kneels), 0],
    ],
    nod: mix(0, 20, kneels) * (1 - up) - 6 * up,
    shut: kneels > 0.5 && up < 0.4 ? 1 : 0,
    isGlad: up > 0.4,
    hands: [mix2([42, -476], [110, -380], kneels), mix2([16, -476], [70, -360], kneels)],
  };
  const [hx, hy] = headOf(pose);
  // Takes the shoulder from the head, 16 to the side and 128 below, and turns it from the figure's
  // own units into the scene's. It holds for a figure that isn't flipped and has a scale, as his
  // does. The sword aims at this point, so it follows him down.
  const [sx, sy] = [his.x + his.scale! * (hx - 16), his.y + his.scale! * (hy + 128)];
  // Carries the blade over the head: 0 at both shoulders and 310 halfway, where over is 0.5. The
  // hand rises by 0.55 of that, so the point goes higher than the grip.
  const lift = 310 * Math.sin(over * 3.14);
  const grip: Point = [mix(110, sx + 236, first) - 30 * up, mix(-60, sy - 16, first) - lift * 0.55 - 20 * up];
  const tip: Point = [
    mix(10, sx - 20 + 40 * over, first) + 190 * up,
    mix(-330, sy - 6, first) - lift - 250 * up + 4 * second,
  ];
  // The sword is drawn along the x axis from the grip, so tip gives it a direction and not a
  // length. At the first touch tip lies 256 to the left and 10 below, which is about 178 degrees,
  // while the blade is drawn 300 long.
  const turn = (Math.atan2(tip[1] - grip[1], tip[0] - grip[0]) * 180) / Math.PI;
  const sword =
    fill('M20 -9H270L300 0L270 9H20Z', '#E8EEF8') +
    fill('M20 0H300L270 9H20Z', '#A8B6CC') +
    rect(6, -34, 15, 68, '#E8B84A', 5) +
    rect(-44, -9, 52, 18, '#6A3A30', 6) +
    disc(-48, 0, 13, '#E8B84A');
  const steel = (x: number, y: number, r: number) =>
    disc(x, y, r, '#C4CEDE') + disc(x - r * 0.2, y - r * 0.25, r * 0.5, '#EEF2F8', r * 0.4, { opacity: 0.8 });
  // crownOf has to get the same nod and lean as the ruler's pose, 8 and 5 * first, or the crown
  // would slip off the head. Her hand comes from reach with the same grip that places the sword.
  // The first gleam shows between the touch and the lift, and the second fades as up grows.
  const scene =
    hall(0.25, /\b(?:ice|icy|winter|frozen)\b/.test(told), false, 0) +
    [-560, -280, 0, 280, 560].map((x, i) => banner(x, ['#A8323E', '#2E4A8A'][i % 2]!, time, i)).join('') +
    guests(time, { y: 292, scale: 0.46 }) +
    rect(-1300, -1300, 2600, 2600, '#2A1434', 0, { opacity: 0.18 }) +
    shine(0, -80, 560, '#FFE9B8', 0.55) +
    fill('M90 382H520L560 430H60Z', '#C83E4A') +
    rect(60, 428, 500, 30, '#8E2434') +
    company(
      [
        [knight, pose, his],
        [
          ruler,
          {
            garb: isKing ? 'robe' : 'gown',
            isGlad: true,
            nod: 8,
            lean: 5 * first,
            hands: [[60, -600], reach(hers, grip)],
          },
          hers,
        ],
      ],
      place(steel(0, 0, 34), { x: sx + 6, y: sy + 14 }) +
        place(goldCrown, { ...crownOf({ nod: 8, lean: 5 * first }, hers), scale: 0.62 }) +
        place(sword, { x: grip[0], y: grip[1], turn }),
    ) +
    (first > 0.96 && over < 0.04 ? shine(sx, sy, 130, '#FFF4C8', 0.8) : '') +
    (second > 0.6 ? shine(sx + 30, sy, 150, '#FFF4C8', 0.8 * (1 - up)) : '');
  return (
    seen(
      scene,
      mix(1, 1.3, done(t, 0.1, 0.6)) - 0.1 * up,
      mix(0, -30, done(t, 0.1, 0.6)),
      mix(0, -30, done(t, 0.1, 0.6)),
    ) + edges(0.5)
  );
}
/**
 * Standing below its user is fine, because knighting runs after the module has loaded; called
 * during loading, it would throw.
 */
const mix2 = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [mix(ax, bx, part), mix(ay, by, part)];

/** It is five to twelve, and then it isn't. */
function slipper(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const gown = {
    ...she,
    crown: false,
    coat: /\b(?:dress|gown)\b/.test(told) && she.coat !== '#B83A4A' ? she.coat : '#A8D4F4',
  };
  const t = stage.isLoop ? 0.3 : time;
  // runs starts before 0, so she is already on her way in the first frame. He sets out at 0.52,
  // well after the shoe is lost.
  const [runs, lost, comes, lifts] = [
    done(t, -0.1, 0.6) ** 1.1,
    done(t, 0.26, 0.34),
    done(t, 0.52, 0.78),
    done(t, 0.8, 0.94),
  ];
  // Stairs going down to the right, 90 wide and 27 deep: x = -20 rounds to step 0 and gives 214, x
  // = 100 rounds to step 1 and gives 241. Figures, shoe, treads and posts all take their height
  // from here, while the rail repeats 214 and 0.3 by hand.
  const step = (x: number) => 214 + 0.3 * Math.round(x / 90) * 90;
  const hersX = mix(-620, 980, runs);
  const hers: Place = { x: hersX, y: step(hersX) - 12 * Math.abs(Math.sin(t * 40)), scale: 0.53 };
  // Where the shoe comes to rest and where his hand goes. He stops at -130, 110 short of it. From
  // 0.9 to 1 the hand rises by 60 and the shoe by 70, so these two windows must stay the same.
  const shoeAt: Point = [-20, step(-20)];
  const hisX = mix(-900, -130, comes);
  const his: Place = { x: hisX, y: step(hisX), scale: 0.55 };
  const glass =
    fill('M-34 0Q-42 -34 -22 -38Q0 -10 26 -10Q46 -8 46 0ZM-34 0V22H-26L-24 0Z', '#D4F0FF') +
    line('M-28 -30Q-6 -4 30 -5', '#FFFFFF', 5) +
    shine(0, -10, 70, '#E8FAFF', 0.7 + 0.3 * sway(time, 3));
  // The hands of the clock turn from -30 and -3 degrees to 0 between 0.1 and 0.2. Thirty degrees
  // is five minutes for the long hand, and the short one moves about a tenth of that. The shoe
  // turns from 160 to 360 as it falls and so lands upright.
  const scene =
    sky(['#0E1440', '#2E3A7E', '#7E6AA8'], -450, 250) +
    starlight(110, 100, { time }) +
    disc(430, -300, 74, '#FFF6D8') +
    shine(430, -300, 340, '#E8E4FF', 0.6) +
    // A clock that means it.
    rect(-470, -480, 220, 620, '#4A4E86') +
    disc(-360, -300, 92, '#F8ECC8') +
    disc(-360, -300, 78, '#FFFBEA') +
    times(12, i => place(line('M0 -68V-58', '#3A3460', 6), { x: -360, y: -300, turn: i * 30 })) +
    place(line('M0 8V-40', '#3A3460', 9), { x: -360, y: -300, turn: -3 + 3 * done(t, 0.1, 0.2) }) +
    place(line('M0 10V-60', '#3A3460', 6), { x: -360, y: -300, turn: -30 + 30 * done(t, 0.1, 0.2) }) +
    rect(-1300, -200, 800, 900, '#5A5E98') +
    times(4, i => fill(`M${-1180 + i * 170} 60V-60Q${-1130 + i * 170} -130 ${-1080 + i * 170} -60V60Z`, '#FFDFA0')) +
    shine(-700, -40, 420, '#FFDFA0', 0.6) +
    times(27, i => {
      // Slabs are 92 wide but 90 apart, so they overlap by 2 and no sky shows between them.
      const x = -1260 + i * 90;
      return rect(x, step(x + 45), 92, 1300, i % 2 ? '#A8A4CC' : '#B4B0D6') + rect(x, step(x + 45), 92, 12, '#DCD8F0');
    }) +
    times(27, i => rect(-1236 + i * 90, step(-1216 + i * 90) - 116, 14, 118, '#8A86B8')) +
    line(`M-1300 ${214 - 0.3 * 1300 - 116}L1300 ${214 + 0.3 * 1300 - 116}`, '#C4C0E0', 17) +
    (t > 0.52
      ? standing(
          he,
          {
            garb: 'suit',
            feet:
              comes < 1
                ? strides(t * 9, 90)
                : [
                    [80, 28],
                    [-60, 0],
                  ],
            lean: mix(6, 34, lifts),
            hips: [0, 110 * lifts],
            gape: comes > 0.8 && lifts < 0.4 ? 0.5 : 0,
            isGlad: lifts > 0.5,
            hands:
              lifts > 0 ? [undefined, reach(his, [shoeAt[0] - 20, shoeAt[1] - 10 - 60 * done(t, 0.9, 1)])] : undefined,
          },
          his,
        )
      : '') +
    (lost > 0
      ? place(glass, {
          x: shoeAt[0],
          y: shoeAt[1] - 44 * Math.sin(lost * 3.14) - 70 * done(t, 0.9, 1),
          turn: 200 * lost + 160,
          scale: 1.2,
        })
      : '') +
    (runs < 0.98
      ? standing(
          gown,
          {
            garb: 'gown',
            lean: 13,
            gape: 0.4,
            brow: -0.7,
            swing: 1.6 * Math.sin(t * 40),
            nod: t > 0.3 && t < 0.42 ? -8 : 0,
            hands: [
              [150, -560],
              [-120, -560],
            ],
          },
          hers,
        )
      : '');
  // The camera closes in on the shoe after it has landed and before he reaches it.
  const near = done(t, 0.36, 0.62);
  return seen(scene, mix(1, 1.22, near), mix(-30, -40, near), mix(0, 30, near)) + edges(0.5);
}

const WHO = `${ANYBODY} villain villainess mafia boss duchess countess knight warrior squire everybody everyone`;
const LOOK = `${WORN} hall palace castle throne ballroom ball`;

/**
 * The word cinderella stands in all three patterns of slipper, so it matches each of them by
 * itself. satisfies checks the shape of the table and still keeps its exact keys.
 */
export const entrances = {
  headsturn: {
    tells: [
      /\b(?:every(?:one|body)|every head|all heads|heads|people|guests|crowd|room)\b/,
      /\b(?:turn\w*|star(?:es?|ing)|steps? back|steps? aside|whisper\w*|looks?|silent|silence|gasps?)\b/,
      /\b(?:walks? in\w*|enter\w*|comes? in\w*|arriv\w*|steps? in\w*|walks? through|opens?)\b/,
    ],
    unless:
      /\b(?:stairs|staircase|saloon|cowboy|class\w*|school|office|pigeon|cat|dog|robot|alien|bonfire|train|meeting|fight\w*|gun|danc\w*|cafeteria|church|elevator|detective|cane|coffin|dragon|horse)\b/,
    shows: `${WHO} ${LOOK} casino club bar party gala restaurant door open walk enter come in arrive step through turn head stare look whisper silent silence gasp back aside red carpet late slow make way stop talk confident`,
    draw: headsTurn,
  },
  knighting: {
    tells: [
      /\b(?:knight\w*|warrior|squire|soldier|hero)\b/,
      /\b(?:kneel\w*|knighted|knights (?:a|the|him|her|his)|dub\w*|becomes? a knight|on (?:his|her) knees?)\b/,
      /\b(?:queen|king|sword|shoulders?|princess)\b/,
    ],
    unless:
      /\b(?:grave|dies|dead|dragon|battle|enem\w*|kills?|behead\w*|stone|ghost|lake|proposes?|ring|robot|defeated|ruin\w*|rain)\b/,
    shows: `${WHO} ${LOOK} kneel knight dub lay put touch tap sword blade shoulder queen before in front become ceremony banner move draught armour armor tired proud rise stand bow young`,
    draw: knighting,
  },
  slipper: {
    tells: [
      /\b(?:shoe|slipper|heel|cinderella)\b/,
      /\b(?:los(?:es?|ing|t)|leaves?|leaving|falls? off|cinderella|behind|drops?|only one)\b/,
      /\b(?:stairs?|steps|castle|palace|ball|midnight|princess|cinderella|runs?|running)\b/,
    ],
    unless:
      /\b(?:snow|mud|dog|cat|football|beach|robot|train|bus|detective|crime|body|river|horse|crocodile|baby|joseon|korea\w*)\b/,
    shows: `${WHO} ${LOOK} cinderella shoe slipper heel glass lose leave behind drop fall run away stair staircase step midnight clock strike twelve night old down prince find pick up hurry ballgown off`,
    draw: slipper,
  },
} satisfies Record<string, Tableau>;
