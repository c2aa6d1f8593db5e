/*
 * Draws two scenes in which a touch or a pull changes what is seen: mushrooms that light up in a
 * chain, and a hood that comes off a face. In both, a chain of overlapping progress values between
 * 0 and 1 sets the order of events, and the pieces are then joined from back to front into one SVG
 * string. The story follows the time that turned gives back, while swaying, drifting and the
 * camera follow the plain time. Helpers draw their figures around their own origin and know
 * nothing of the scene; the scene places them and hands them the progress and colours they need.
 */
import { place } from '../../../assets/src/lib/svg';
import { bust } from './bust';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass } from './lands';

/** A touch, and something shows what it is: mushrooms that wake one after the other, and a face under a mask. */

const HAIRS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:white|silver|gr[ae]y|platinum)\b(?: \w+)?(?: \w+)? hair/, '#F0ECF4'],
  [/\b(?:red|ginger|copper)\b(?: \w+)?(?: \w+)? hair|\bredhead\b/, '#D2562A'],
  [/\b(?:blond|blonde|golden|yellow)\b/, '#F0C45A'],
  [/\bpink\b(?: \w+)?(?: \w+)? hair/, '#F08AB4'],
  [/\bblue\b(?: \w+)?(?: \w+)? hair/, '#4E86D8'],
  [/\bpurple\b(?: \w+)?(?: \w+)? hair/, '#8A5AC0'],
  [/\bbrown\b(?: \w+)?(?: \w+)? hair/, '#7A4A30'],
];
/**
 * The order of the rows decides, not the order of the words in the text. Up to two words may stand
 * between colour and "hair", as in "white long wavy hair". The caller supplies the colour for a
 * text that names none.
 */
const hairOf = (told: string, usual: string) => HAIRS.find(([word]) => word.test(told))?.[1] ?? usual;

const GLOWS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:red|orange|fire)\b/, '#FF8A5A'],
  [/\bgreen\b/, '#7AFFA0'],
  [/\b(?:purple|violet|pink)\b/, '#E08AFF'],
];

/** On their knees, with a hand that reaches to the right: the ground is at 0. */
function kneeling(told: string, reach: number, glow: string, lit: number) {
  const isSuited = /\b(?:hazmat|suit|scientist|astronaut|biologist|researcher)\b/.test(told);
  const isMale = /\b(?:boy|man|he|his|him|wizard|prince)\b/.test(told);
  // The first test that holds wins: white clothing, then orange anywhere in the text, then the
  // yellow of a protective suit, then red, and last a colour by sex. A "scientist in a white suit"
  // is thus white and not yellow.
  const coat = /\bwhite\b(?: \w+)? (?:suit|hazmat|coat|dress)/.test(told)
    ? '#E4E8EE'
    : /\borange\b/.test(told)
      ? '#E87A32'
      : isSuited
        ? '#F0C232'
        : /\bred\b/.test(told)
          ? '#C83E46'
          : isMale
            ? '#3E6A9A'
            : '#B8484E';
  const shade = '#140E28';
  // With reach going from 0 to 1 the hand moves from 110, -110 to 214, -196. After placing and
  // scaling in mushrooms, the tip of the hand ends near x = 127, y = 156, right at the rim of the
  // front mushroom's cap. Change these numbers or either placement and the touch misses.
  const [hand, elbow] = [
    [mix(110, 214, reach), mix(-110, -196, reach)],
    [mix(70, 110, reach), mix(-190, -212, reach)],
  ] as const;
  const hair = hairOf(told, isMale ? '#3A2A2E' : '#6A3A2E');
  // Drawn around its own middle and only later moved onto the neck and tilted. In the suit, the
  // last shape lays the mushroom's light over the visor, from 0.06 up to 0.26 as lit rises, so the
  // glass answers the glow.
  const head = isSuited
    ? disc(0, 0, 82, coat, 88) +
      fill('M8 -58Q82 -62 84 4Q80 54 16 52Q-6 0 8 -58Z', '#22324A') +
      fill('M18 -40Q66 -46 70 2Q64 40 24 42Q6 0 18 -40Z', '#E8B08A') +
      line('M50 24q8 3 13 -2', '#9A4A40', 5) +
      disc(48, -4, 5, shade, 8) +
      fill('M22 -46Q64 -48 72 -14Q44 -34 22 -46Z', '#FFFFFF', { opacity: 0.5 }) +
      fill('M8 -58Q82 -62 84 4Q80 54 16 52Q-6 0 8 -58Z', glow, { opacity: 0.06 + 0.2 * lit })
    : (isMale ? '' : fill('M-60 -30Q-96 90 -70 170Q-20 180 -4 120L10 0Z', hair)) +
      disc(6, 0, 62, '#E8B08A', 68) +
      fill('M62 -10Q76 8 76 14Q72 20 60 20Z', '#E8B08A') +
      disc(44, -6, 6, shade, 9) +
      line('M36 36q11 7 20 0', '#9A4A40', 6) +
      fill('M-62 30Q-86 -84 4 -84Q64 -82 66 -30Q30 -20 6 -44Q0 0 -22 44Z', hair);
  // The far leg is laid down first and darkened with a half-clear copy of itself, then the near
  // leg goes over it. The arm comes last, above a dark copy set 6 lower that serves as its shadow
  // on the body.
  return (
    disc(0, 4, 190, '#000000', 16, { opacity: 0.4 }) +
    line('M-70 -120L40 -34L-130 -26', coat, 78) +
    line('M-70 -120L40 -34L-130 -26', shade, 78, { opacity: 0.3 }) +
    line('M-50 -128L74 -138L84 -30', coat, 72) +
    line('M78 -22h48', isSuited ? '#2A2A3A' : '#4A2E30', 42) +
    (isSuited ? rect(-150, -330, 80, 170, '#5A6474', 26) + rect(-136, -316, 20, 140, '#8A96A6', 10) : '') +
    fill('M-112 -90Q-130 -290 -40 -322Q50 -330 56 -250Q50 -150 10 -94Z', coat) +
    fill('M-112 -90Q-130 -290 -60 -314Q-90 -190 -40 -92Z', shade, { opacity: 0.22 }) +
    line('M52 -240Q46 -160 12 -100', glow, 8, { opacity: 0.7 * lit }) +
    place(head, { x: 14, y: -384, turn: 12 }) +
    line(`M4 -270L${elbow[0]} ${elbow[1]}L${hand[0]} ${hand[1]}`, shade, 62, { opacity: 0.25 }) +
    line(`M4 -276L${elbow[0]} ${elbow[1]}L${hand[0]} ${hand[1]}`, coat, 50) +
    disc(hand[0] + 22, hand[1] + 2, 25, isSuited ? '#2A2A3A' : '#E8B08A', 19)
  );
}

/** Its cap is 200 wide, and 190 above the ground. */
function mushroom(glow: string, lit: number, isSpotted: boolean) {
  const stalk = 'M-22 0Q-12 -80 -24 -150H24Q12 -80 22 0Z';
  const cap = 'M-104 -136Q-92 -232 0 -236Q92 -232 104 -136Q50 -112 0 -112Q-50 -112 -104 -136Z';
  // Light is laid over a dark mushroom, not mixed into its colour: at lit 0 only the dull stalk
  // and cap remain, at 1 the cap is fully the glow colour. The halo goes first so that it stays
  // behind the shape.
  return (
    shine(0, -160, 330, glow, 0.85 * lit) +
    fill(stalk, '#4A5280') +
    fill(stalk, '#F4FFF8', { opacity: 0.85 * lit }) +
    fill(cap, '#343A6A') +
    fill(cap, glow, { opacity: lit }) +
    fill('M-84 -150Q-70 -214 -10 -222Q-50 -196 -54 -146Z', '#FFFFFF', { opacity: 0.12 + 0.5 * lit }) +
    (isSpotted
      ? disc(30, -196, 15, '#FFFFFF', 11, { opacity: 0.2 + 0.7 * lit }) +
        disc(62, -156, 11, '#FFFFFF', 9, { opacity: 0.2 + 0.7 * lit })
      : '') +
    times(7, i => line(`M${-66 + i * 22} -124L${-18 + i * 6} -146`, '#1C2248', 3, { opacity: 0.5 }))
  );
}

/**
 * With a touch in the text, a kneeling figure sets off the front mushroom and the others follow.
 * Without one there is no figure, the front mushroom moves nearer to the middle and the wave
 * starts by itself.
 */
function mushrooms(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isTouched = /\b(?:touch\w*|kneel\w*|reach\w*|finger|hand|pok\w*|taps?)\b/.test(told);
  // Colours of hair and clothes are cut out before the glow is chosen. For "a girl in a red coat
  // touches a green mushroom" the red row would otherwise win, as it stands first; with the coat
  // gone, green is found. No colour at all gives a pale cyan.
  const glow =
    GLOWS.find(([word]) =>
      word.test(told.replace(/\b(?:red|pink|purple|green|orange)(?: \w+)? (?:hair|coat|dress|suit|hazmat)\b/g, '')),
    )?.[1] ?? '#6AF0E8';
  const reach = isTouched ? done(t, 0.08, 0.28) : 0;
  // Starts at 0.35, so the mushroom to be touched already glimmers. It brightens from 0.27, just
  // before the arm is fully stretched at 0.28, and is done at 0.36, the moment from which the
  // others are timed.
  const first = mix(0.35, 1, done(t, 0.27, 0.36));
  // From the one that is touched into the distance, row by row.
  const spots: readonly (readonly [number, number, number])[] = [
    [330, 306, 0.72],
    [-30, 262, 0.6],
    [480, 240, 0.56],
    [140, 214, 0.5],
    [-250, 206, 0.46],
    [330, 186, 0.42],
    [20, 172, 0.37],
    [-420, 176, 0.36],
    [560, 170, 0.34],
    [200, 152, 0.3],
    [-140, 148, 0.28],
    [410, 140, 0.25],
    [70, 132, 0.22],
    [-300, 134, 0.22],
    [270, 122, 0.18],
    [-40, 120, 0.17],
    [150, 112, 0.14],
    [-180, 112, 0.14],
    [60, 106, 0.1],
  ];
  // Each mushroom starts a little after the one before it, and neighbours overlap. In a touched
  // scene i = 1 runs from 0.386 to 0.456 and the last, i = 18, from 0.828 to 0.898. More spots
  // would push the end later, past the 0.9 at which the light on the ground is full.
  const wakes = (i: number) =>
    isTouched ? done(t, 0.36 + i * 0.026, 0.43 + i * 0.026) : done(t, 0.06 + i * 0.04, 0.18 + i * 0.04);
  const all = done(t, 0.4, 0.9);
  const beat = 0.94 + 0.06 * sway(time, 2);
  // The spots are listed from near to far, so they are reversed to let nearer ones cover farther
  // ones. Spot 0 is skipped there because the front mushroom is drawn separately, larger and after
  // the dark trunks; its entry keeps the others' index and so their timing.
  const scene =
    sky(['#060A1E', '#0E1838', '#1C3050'], -450, 200) +
    shine(80, 90, 620, glow, 0.12 + 0.4 * all) +
    times(15, i => rect(-960 + i * 134 + (i % 3) * 22, -700, 22 + (i % 4) * 9, 830, i % 2 ? '#122040' : '#182A4C')) +
    fill('M-1300 120Q-400 84 100 100T1300 124V1300H-1300Z', '#10203A') +
    shine(60, 160, 560, glow, 0.25 * all) +
    spots
      .map(([x, y, size], i) =>
        i ? place(mushroom(glow, wakes(i) * beat, i % 2 === 0), { x, y, scale: size * 1.12 }) : '',
      )
      .reverse()
      .join('') +
    times(5, i =>
      fill(
        `M${[-860, -640, 660, 800, -520][i]! - 60} 420Q${[-860, -640, 660, 800, -520][i]! - 20} 200 ${[-860, -640, 660, 800, -520][i]! - 34} -700h${80 - i * 6}Q${[-860, -640, 660, 800, -520][i]! + 20} 200 ${[-860, -640, 660, 800, -520][i]! + 90} 420Z`,
        '#080E22',
      ),
    ) +
    fill('M-1300 330Q-400 290 100 312T1300 330V1300H-1300Z', '#0A162A') +
    place(mushroom(glow, (isTouched ? first : wakes(0)) * beat, true), {
      x: isTouched ? 250 : 120,
      y: 356,
      scale: 1.25,
    }) +
    (isTouched ? place(kneeling(told, reach, glow, first), { x: -150, y: 362, scale: 1.06 }) : '') +
    grass(430, 90, 64, '#060E1E', time, 8) +
    many(60, 5, ({ between, next }, i) => {
      // Sparks rise from 340 to -220 and begin again at the bottom. The sine hides that jump, as
      // it is 0 at both ends, and because time is added once, time 1 matches time 0. They stay
      // faint until the mushrooms have woken.
      const own = (next() + time) % 1;
      return disc(between(-700, 700) + 20 * sway(time, 1, i / 7), 340 - 560 * own, between(2, 5), glow, undefined, {
        opacity: Math.sin(own * Math.PI) * (0.15 + 0.85 * all),
      });
    });
  // Starts close and to the right, near the touch, and draws back from 0.3 on so that the
  // spreading light comes into view. A loop holds still instead.
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1.16, 1, done(time, 0.3, 1)), stage.isLoop ? 0 : mix(50, 0, time), 6) +
    edges(0.5)
  );
}

/** One pull, and the hair falls out of it. */
function unmasks(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = /\b(?:girl|woman|she|her|lady|princess|queen|sister|daughter|female|mother|wife)\b/.test(told);
  const isYoung = !/\bold\b/.test(told);
  const hair = hairOf(told, isYoung ? '#2E2432' : '#E0DCE4');
  // The hand has taken hold by 0.24, so the pull from 0.26 never starts without it. Long hair
  // starts to fall at 0.42, with the hood nearly off, and the smile waits until 0.68. A man's hair
  // stays as it is, since falls is then 0 throughout.
  const pull = done(t, 0.26, 0.52);
  const falls = isWoman ? done(t, 0.42, 0.66) : 0;
  const smiles = done(t, 0.68, 0.82);
  // Two short blinks around 0.12 and 0.62, each 0.036 long. At t = 0.61 the distance to the second
  // is 0.01, so the lids are down.
  const shut = [0.12, 0.62].some(one => Math.abs(t - one) < 0.018);
  const skin = '#F0C0A0';
  const cloth = /\bred (?:\w+ )?(?:ninja|mask)/.test(told) ? '#A82E3A' : '#2A2C48';
  const long = (side: number) =>
    place(
      fill(
        `M0 -190Q96 -190 118 -90Q${150 + 12 * sway(time, 1)} 130 ${128 + 18 * sway(time, 1, 0.15)} 380Q70 430 40 360L20 0Z`,
        hair,
      ) +
        line(`M96 -90Q${116 + 8 * sway(time, 1)} 130 ${94 + 10 * sway(time, 1)} 350`, '#2A2040', 5, { opacity: 0.18 }),
      { flip: side < 0 },
    );
  // The two shifts around the scale hold the line y = -150 in place, so the hair grows downward
  // from the head and not from the origin. With falls at 0.5 the scale is 0.625, and a tip at 380
  // is drawn at 530 * 0.625 - 150, about 181.
  const fallen =
    falls > 0.01
      ? `<g transform="translate(0 -150) scale(1 ${0.25 + 0.75 * falls}) translate(0 150)">${long(-1)}${long(1)}</g>`
      : '';
  // The strands in front of the shoulders. They are joined after the person, while the long hair
  // above goes before, and so the head sits between the two layers.
  const lock = (side: number) =>
    place(
      fill(
        `M84 -150Q118 -90 104 20Q${176 + 8 * sway(time, 1)} 180 ${134 + 12 * sway(time, 1, 0.1)} 400Q84 350 78 220Q70 90 92 10Q96 -80 78 -140Z`,
        hair,
      ) + line(`M104 40Q${140 + 6 * sway(time, 1)} 180 ${118 + 8 * sway(time, 1)} 340`, '#2A2040', 5, { opacity: 0.2 }),
      { flip: side < 0 },
    );
  const locks =
    falls > 0.01
      ? `<g transform="translate(0 -150) scale(1 ${0.3 + 0.7 * falls}) translate(0 150)">${lock(-1)}${lock(1)}</g>`
      : '';
  const hole = 'M-92 -152Q0 -176 92 -152Q100 -120 88 -88Q0 -70 -88 -88Q-100 -120 -92 -152Z';
  // The eye slit is part of the same path as the hood, and the even-odd rule around it leaves it
  // open, so the eyes of the person drawn underneath show through before the pull.
  const hood = `M-134 60Q-150 -262 0 -268Q150 -262 134 60Q60 96 0 96Q-60 96 -134 60Z${hole}`;
  const dropped = done(t, 0.5, 0.7);
  // First up and a little aside with the pull, then away to the right and down. The square makes
  // the drop gather speed like a fall: with pull at 1 and dropped at 0.5 the hood is at 280,
  // -62.5, and at the end at 490, 800.
  const [x, y] = [70 * pull + 420 * dropped, -350 * pull + 1150 * dropped ** 2];
  const mask =
    `<g fill-rule="evenodd">${fill(hood, cloth)}</g>` +
    line('M-84 -60Q0 -38 84 -60M-96 -10Q0 26 96 -10M-80 44Q0 72 80 44', '#0E0E22', 6, { opacity: 0.4 }) +
    fill('M-134 -180Q0 -226 134 -180V-206Q0 -254 -134 -206Z', '#C83A46');
  const grip = done(t, 0.1, 0.24);
  // The hand goes from its rest at 330, 420 to the hood at 60, -230. Adding the hood's own offset
  // keeps the two together through the pull and the drop.
  const [hx, hy] = [mix(330, 60, grip) + x, mix(420, -230, grip) + y];
  // The shoulder end is fixed and the bend is worked out from the hand, pushed further outward as
  // the grip closes, so the arm follows wherever the hand goes.
  const arm =
    line(`M216 330Q${(216 + hx) / 2 + 170 * grip} ${(330 + hy) / 2 + 60} ${hx + 24} ${hy + 30}`, cloth, 92) +
    line(`M${hx + 38} ${hy + 66}L${hx + 24} ${hy + 34}`, '#C83A46', 84) +
    disc(hx, hy, 46, skin, 42) +
    times(4, i => line(`M${hx - 34 + i * 20} ${hy - 12}l-8 34`, '#C88A70', 5));
  const person = bust({
    skin,
    hair,
    coat: cloth,
    isWoman,
    gaze: [mix(0, 0.3, smiles), 0],
    lids: shut ? 0.1 : 1,
    mouth: mix(-0.1, 0.9, smiles),
  });
  const scene =
    sky(['#141A42', '#3A2E66', '#B8566A'], -450, 330) +
    disc(-250, -130, 210, '#FFE6BC') +
    shine(-250, -130, 560, '#FFD0A0', 0.5) +
    // Roofs of a temple, and bamboo.
    fill('M-1200 250Q-900 230 -760 130H-300Q-180 230 60 250V290H-1200Z', '#1C1C42') +
    rect(-700, 280, 380, 400, '#24244E') +
    fill('M240 330Q420 310 520 220H860Q960 310 1200 330V800H240Z', '#16163A') +
    times(4, i => rect([-640, 470, 590, 720][i]!, -700, 22, 1500, i % 2 ? '#1E3A4A' : '#264A54')) +
    many(24, 8, ({ between, next }, i) => {
      // Petals drift to the right and come in again at the left. The offset of i / 24 spreads
      // their starts: own 0.75 for i = 12 gives 1.25, so 0.25, which is x = -430.
      const own = (next() + time) % 1;
      return place(fill('M-11 0Q0 -12 13 0Q0 10 -11 0Z', '#FFB4C4'), {
        x: -860 + 1720 * ((own + i / 24) % 1),
        y: between(-400, 300) + 120 * own,
        turn: 360 * own + i * 40,
        scale: between(0.8, 1.6),
      });
    }) +
    place(fallen + person + locks + place(mask, { x, y, turn: 14 * pull + 30 * dropped }) + arm, {
      x: 0,
      y: 90,
      scale: 1.16,
    });
  return seen(scene, stage.isLoop ? 1 : mix(0.98, 1.12, time), 0, 0) + edges(0.45);
}

/**
 * The patterns of unmasks ask for a masked fighter, a face covering and a removal, which are the
 * three things its draw function takes for granted and shows whatever else the text says.
 */
export const unveils = {
  mushrooms: {
    tells: [
      /\b(?:mushrooms?|toadstools?|fungi|fungus)\b/,
      /\b(?:glow\w*|light\w*|shin\w*|lit|luminous|biolumin\w*|neon|touch\w*)\b/,
    ],
    unless:
      /\b(?:house|eats?|cook\w*|soup|fairy|fairies|cat|dog|fox|frog|snail|dragon|two|couple|danc\w*|sleep\w*|robot|rabbit|explo\w*|zombies?)\b/,
    shows:
      'mushroom toadstool fungus fungi glow light shine lit luminous bioluminescent neon touch kneel reach finger hand poke tap forest wood tree night dark scientist biologist researcher hazmat suit astronaut girl boy man woman child kid explorer spore float rise wake pulse one after other another away distance path all ground dress coat hair magic grass moss loop row spread wave crouch bend cap',
    draw: mushrooms,
  },
  unmasks: {
    tells: [
      /\b(?:ninja|samurai|assassin|masked|thief|bandit|swordsman|warrior|shinobi|fighter)\b/,
      /\b(?:mask|hood|balaclava|unmask\w*)\b/,
      /\b(?:takes?|off|pulls?|removes?|unmask\w*|reveal\w*|lifts?|drops?)\b/,
    ],
    unless:
      /\b(?:two|king|horse|robot|kiss\w*|monster|cat|dog|kills?|dead|dies|bank|police|skeleton|robbers?|skull|scar\w*|demon)\b/,
    shows:
      'ninja samurai assassin thief bandit swordsman warrior shinobi fighter mask hood balaclava unmask take off pull remove reveal lift drop girl woman man boy lady princess hair face smile fall night moon temple roof petal long turn out underneath under who real identity eye surprise bamboo',
    draw: unmasks,
  },
} satisfies Record<string, Tableau>;
