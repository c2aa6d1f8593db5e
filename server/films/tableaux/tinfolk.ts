/*
 * Draws one frame of a small robot, alone or with an animal or a person, from the words of the
 * telling and the time. The words first become flags for weather, place, hour, mood and company,
 * and these pick the colours, the pose and the props. In company the story then goes in steps: it
 * comes, sees, gives and is glad. Each step is a number handed on to the drawing of the robot,
 * which knows no time itself. This code keeps nothing from one frame to the next, so the same
 * telling and time lead through the same choices.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { blocks, grass, hills } from './lands';
import { falling, flakes } from './rain';
import { furOf, headOf, kindIn } from './rodents';
import type { Spot } from './spacers';

/** Robots that are no larger than a child, and feel as much. */

interface Tin {
  tone: string;
  light: string;
  deep: string;
  /**
   * For the eyes and the light that lies over the face.
   */
  glow: string;
  /**
   * Adds two brown patches, one on the body and one on the head, and leaves the other colours as
   * they are.
   */
  isRusty: boolean;
}
/**
 * The first row that matches wins, so the one that takes any character has to stay last: it is the
 * colouring for a robot of no told colour.
 */
const TINS: readonly (readonly [RegExp, Omit<Tin, 'isRusty'>])[] = [
  [/\bred\b/, { tone: '#C8483E', light: '#E8786A', deep: '#7E2A2A', glow: '#FFE08A' }],
  [/\bblue\b/, { tone: '#3E7AB0', light: '#6AA8D8', deep: '#24486E', glow: '#9AF4FF' }],
  [/\b(?:yellow|golden?)\b/, { tone: '#E0AE3A', light: '#F8D278', deep: '#8E6A1E', glow: '#8AF0FF' }],
  [/\bgreen\b/, { tone: '#5A9A62', light: '#8AC48C', deep: '#34603E', glow: '#E4FF9A' }],
  [/\bwhite\b/, { tone: '#D4DCE6', light: '#F8FAFE', deep: '#7E8CA0', glow: '#7FE8FF' }],
  [/./, { tone: '#8CA4AE', light: '#C4D6DA', deep: '#4A5E6A', glow: '#8AF4FF' }],
];
export const tinOf = (told: string): Tin => {
  // The colour must stand before the robot with one word between them at most: "red toy robot"
  // gives red, "a red box and a robot" gives nothing, and then `said` is empty.
  const [, said = ''] = /\b(red|blue|yellow|golden?|green|white)\b (?:\w+ )?(?:robot|android)/.exec(told) ?? [];
  // The added space gives the last pattern a character to match when `said` is empty. Without it
  // nothing would be found and the spread of `[1]` would throw.
  return {
    ...TINS.find(([word]) => word.test(`${said} `))![1],
    isRusty: /\b(?:rust\w*|old|broken|abandoned|scrap)\b/.test(told),
  };
};

/**
 * One pose at one moment. What is left out falls back to standing still, looking straight ahead,
 * neither sad nor glad.
 */
interface Ways {
  /** Where its hands are. */
  hands: readonly [Spot, Spot];
  /**
   * Right and down are positive. The eye moves by 9 for each 1 and its white spark by 15 across
   * and 13 down, which makes the eye look round.
   */
  gaze?: Spot;
  /** From -1, sad, to 1. */
  mood?: number;
  /**
   * Degrees by which the head alone turns, about a point 206 above the feet where it meets the
   * body.
   */
  tip?: number;
  /**
   * An angle in radians, not a count of steps; 0 leaves both feet on the ground.
   */
  step?: number;
  sits?: boolean;
  blink?: boolean;
  /** How far the umbrella in its head has opened. */
  cover?: number;
  /**
   * A running clock, not an amount; 0 draws none. Each drop falls by this times 130, begun again
   * at every 90, and the sides are set apart: at 0.01 the left drop has fallen 31.3 and the right
   * one 1.3.
   */
  tears?: number;
}

/** 400 tall with its head, which is the larger half of it. */
export function tinkid(
  { tone, light, deep, glow, isRusty }: Tin,
  { hands, gaze = [0, 0], mood = 0, tip = 0, step = 0, sits = false, blink = false, cover = 0, tears = 0 }: Ways,
) {
  const arm = (i: 0 | 1) => {
    const side = i ? 1 : -1;
    const [x, y] = hands[i];
    // The bend lies halfway between shoulder and hand, then 26 outwards and 30 down, so that the
    // arm hangs in a bow. A right hand at 104, -120 gives a bend at 109, -118.
    const d = `M${side * 62} -176Q${(side * 62 + x) / 2 + side * 26} ${(y - 176) / 2 + 30} ${x} ${y}`;
    return (
      line(d, deep, 25) +
      line(d, light, 9, { strokeDasharray: '4 11' }) +
      disc(x, y, 21, deep) +
      disc(x - 4, y - 4, 13, tone)
    );
  };
  const leg = (side: number) => {
    // The sine has one sign at a time, so at most one foot is up: at a quarter turn the right is
    // 26 high and the left stays down. Sitting legs take no notice of it.
    const up = Math.max(0, side * Math.sin(step)) * 26;
    return sits
      ? line(`M${side * 34} -66L${side * 62} -30`, deep, 24) +
          disc(side * 76, -18, 30, deep, 24) +
          disc(side * 76, -20, 20, tone, 15)
      : line(`M${side * 32} -80V${-24 - up}`, deep, 24) +
          fill(
            `M${side * 34 - 36} ${-up}Q${side * 34 - 34} ${-34 - up} ${side * 34} ${-36 - up}Q${side * 34 + 34} ${-34 - up} ${side * 34 + 36} ${-up}Z`,
            deep,
          );
  };
  // A blink comes before everything, then the closed, glad curve above 0.6. The lid below -0.3 has
  // the colour of the face behind it and so cuts the eye away, 24 lower at the outer corner than
  // at the inner one, which is what makes it look sad.
  const eye = (side: number) =>
    place(
      blink
        ? line('M-22 0H22', glow, 9)
        : mood > 0.6
          ? line('M-24 8Q0 -26 24 8', glow, 13)
          : disc(gaze[0] * 9, gaze[1] * 9, 25, glow, 30) +
            disc(gaze[0] * 15 - 7, gaze[1] * 13 - 9, 8, '#FFFFFF') +
            (mood < -0.3 ? fill(`M-40 -46H40V${-12 + side * 12}L-40 ${-12 - side * 12}Z`, '#122028') : ''),
      { x: side * 46, y: -6 },
    );
  // Sitting lowers body, head and arms together, but not the legs, which have a drawing of their
  // own for it. Hands are given before this shift and sink with the rest.
  const down = sits ? 44 : 0;
  // Later parts cover earlier ones: the left arm goes behind the body, the right one over body and
  // head, since that is the hand that reaches out.
  return (
    leg(-1) +
    leg(1) +
    place(
      arm(0) +
        fill('M-70 -196Q-84 -70 -50 -60H50Q84 -70 70 -196Z', tone) +
        fill('M-70 -196Q-84 -70 -50 -60H-20Q-50 -120 -36 -196Z', light) +
        rect(-30, -158, 74, 52, deep, 12) +
        times(3, i => disc(-12 + i * 20, -132, 7, ['#FF6A5A', '#FFD25A', '#7CE0A0'][i]!)) +
        (isRusty ? fill('M34 -90Q70 -110 66 -66L40 -60Z', '#B8622E') : '') +
        place(
          (cover > 0.02
            ? line('M0 -150V-250', '#5A4A5A', 9) +
              `<g transform="translate(0 -240) scale(${Math.max(0.08, cover)} ${mix(1.5, 1, cover)})">${fill('M-250 60Q-230 -90 0 -96Q230 -90 250 60Q205 26 166 60Q125 26 84 60Q42 26 0 60Q-42 26 -84 60Q-125 26 -166 60Q-205 26 -250 60Z', '#E8503E')}${fill('M-84 60Q-74 -50 0 -96Q74 -50 84 60Q42 26 0 60Q-42 26 -84 60Z', '#FFB84A')}</g>`
            : line('M0 -150V-186', deep, 8) + disc(0, -194, 13, '#FF6A5A') + shine(0, -194, 50, '#FF6A5A', 0.6)) +
            rect(-124, -74, 30, 74, deep, 13) +
            rect(94, -74, 30, 74, deep, 13) +
            fill('M-106 -20V-90Q-104 -154 0 -156Q104 -154 106 -90V-20Q104 22 0 24Q-104 22 -106 -20Z', tone) +
            fill('M-106 -20V-90Q-104 -154 -20 -156Q-76 -110 -70 12Q-104 8 -106 -20Z', light) +
            (isRusty ? fill('M60 -146Q106 -130 106 -84Q70 -96 60 -146Z', '#B8622E') : '') +
            rect(-86, -108, 172, 96, '#122028', 40) +
            place(eye(-1) + eye(1), { y: -54 }) +
            shine(0, -58, 170, glow, 0.35) +
            (tears > 0
              ? [-1, 1].map(s => disc(s * 50, -24 + ((tears * 130 + s * 30 + 60) % 90), 9, '#AEE8FF', 13)).join('')
              : '') +
            line(mood > 0.3 ? 'M-20 2Q0 18 20 2' : mood < -0.3 ? 'M-18 12Q0 -2 18 12' : 'M-14 6H14', deep, 7),
          { y: -206, turn: tip },
        ) +
        arm(1),
      { y: down },
    )
  );
}

/** An animal that sits and looks up, 190 tall. */
function sitting(told: string, glad: number, time: number) {
  const kind = kindIn(told);
  const fur = furOf(told, kind);
  // The head looks up and to the left, where the robot stops. It nods only as far as `glad` has
  // got, and shuts its eyes above 0.6.
  return (
    line(`M60 -20Q130 -10 ${124 + 8 * sway(time, 2)} -90`, fur[0], 24) +
    fill('M-64 0Q-80 -120 0 -136Q80 -120 64 0Z', fur[0]) +
    disc(0, -46, 36, fur[1], 44) +
    [-26, 26].map(x => disc(x, -4, 22, fur[1], 13)).join('') +
    place(headOf(kind, fur, { gaze: [-0.9, -0.6], shut: glad > 0.6 }), {
      y: -104,
      scale: 0.5,
      turn: -5 + 4 * glad * sway(time, 3),
    })
  );
}

/**
 * The scene fades each heart by 1 - rise / 240 and starts the rise again at 220, so at full
 * gladness a heart is down to about 0.08 when it jumps back to the bottom.
 */
const heart = (x: number, y: number, size: number, opacity: number) =>
  place(fill('M0 30Q-46 -6 -30 -30Q-12 -44 0 -20Q12 -44 30 -30Q46 -6 0 30Z', '#FF6A84', { opacity }), {
    x,
    y,
    scale: size,
  });

/**
 * These patterns are tested again for each frame. They must stay without the `g` flag, which would
 * make `test` go on from where the last match ended.
 */
const PET = /\b(?:kittens?|cats?|kitty|puppy|puppies|dogs?|mouse|bunny|rabbit|hamster)\b/;
/**
 * Grown people count too. The scene asks for the friend, and `players` supplies one, by this same
 * pattern; if the two differed, the scene could ask for somebody who is not there.
 */
const CHILD = /\b(?:girl|boy|child|kid|daughter|son|woman|man|lady|grandma|old man)\b/;
const FLOWER = /\b(?:flowers?|rose|tulip|daisy|bouquet|sunflower)\b/;

/** It has one umbrella, and it is built in. */
function littlerobot(time: number, stage: Stage) {
  const { told } = stage;
  // The story and the tears go by `t`; sways, blinks and weather go by `time`.
  const t = turned(time, stage);
  const tin = tinOf(told);
  // Rain and snow can both be told. The sky and what falls then follow the rain, and the ground
  // follows the snow.
  const isRaining = /\brain\w*|\bstorm|\bwet\b/.test(told);
  const isSnowing = /\bsnow\w*|\bwinter|\bchristmas/.test(told);
  // Rain brings the city with it unless open land is told: "a robot in the rain" gets houses and a
  // lamp, "in the rain in a garden" gets hills. A told street wins over both.
  const inCity =
    /\b(?:city|street|alley|town|bench|road|station)\b/.test(told) ||
    (isRaining && !/\b(?:forest|field|meadow|garden)\b/.test(told));
  // Night is what comes when no hour is told, and rain overrules a told day.
  const isDay = /\b(?:day|sunny|morning|meadow|garden|spring|summer)\b/.test(told) && !isRaining;
  const isSad = /\b(?:cr(?:y|ies|ying)|sad\w*|lonely|alone|tears?|lost|abandoned|broken|weep\w*)\b/.test(told);
  const [pet, child, flower] = [PET.test(told), CHILD.test(told), FLOWER.test(told)];
  const isBench = /\bbench\b/.test(told);
  const isAlone = !pet && !child;
  // With a flower it stands, even when nobody is there to take it.
  const sits = isAlone && !flower;
  const came = isAlone ? 1 : done(t, 0, 0.34);
  // Each step begins no sooner than the one before has ended, and the first begins at 0.34, when
  // the robot has come to a stop. Moving one time means moving its neighbours.
  const [sees, gives, glad] = [done(t, 0.34, 0.46), done(t, 0.46, 0.62), done(t, 0.66, 0.8)];
  // A shooting star, for one who sits under a clear night sky. Halfway through its flight the
  // robot turns glad, unless it is sad, and the streak is left out at both 0 and 1.
  const star = sits && !isRaining && !isSnowing && !isDay ? done(t, 0.4, 0.62) : 0;
  const [top, mid, low] = isDay
    ? ['#5AA8D8', '#A8D8E8', '#F4F4DC']
    : isRaining
      ? ['#141C34', '#2A3A5C', '#54688A']
      : isSnowing
        ? ['#26345E', '#5A6E9E', '#C4CCE4']
        : ['#0A0E2E', '#24306A', '#6A5A94'];
  const ground = isSnowing
    ? ['#C4D0E8', '#E8EEF8']
    : inCity
      ? ['#2A3048', '#363E5A']
      : isDay
        ? ['#6AA85A', '#54904A']
        : ['#1E3A44', '#16303A'];
  const mood = isAlone ? (isSad ? -0.8 : star > 0.5 ? 1 : 0) : glad > 0.5 ? 1 : 0;
  const x = isAlone ? 0 : mix(-560, -150, came);
  // Measured from the robot's own feet. An animal is reached for lower down, a flower is held up
  // and out, and the animal wins if both are told. Alone, the hand stays at rest.
  const hand: Spot = pet
    ? [mix(100, 176, gives), mix(-120, -96, gives)]
    : flower && !isAlone
      ? [mix(104, 196, gives), mix(-130, -176, gives)]
      : [104, -120];
  // It is set at the hand and drawn inside the robot's own group, so it moves and grows with the
  // robot. The six petals are one disc turned by 60 degrees each time.
  const bloom = place(
    line('M0 0V-84', '#4E9A4A', 8) +
      times(6, i => place(disc(0, -19, 12, '#FF6A84', 17), { y: -92, turn: i * 60 })) +
      disc(0, -92, 12, '#FFD86A'),
    { x: hand[0], y: hand[1] - 6 },
  );
  // The lamp stands there by day as well; only its glow and its beam go to 0.
  const backdrop = inCity
    ? blocks(250, {
        wide: 172,
        high: 300,
        more: 260,
        panes: [3, 4],
        lit: '#D8A868',
        ...(isDay ? { tones: ['#A8B4C4'], dark: '#9AA8BA' } : { tones: ['#1C2440', '#222C4A'], dark: '#1A2038' }),
        every: 4,
      }) +
      rect(404, -330, 15, 620, '#141A2E') +
      line('M412 -324Q412 -376 350 -376', '#141A2E', 13) +
      disc(340, -366, 24, '#FFF0C0') +
      shine(330, -340, 420, '#FFD890', isDay ? 0 : 0.7) +
      fill('M330 -350L130 330H560Z', '#FFE0A0', { opacity: isDay ? 0 : 0.13 })
    : hills(190, isDay ? '#8AB8A0' : '#1E2E54', 3) + hills(250, ground[0]!, 1);
  // The seat's top is 62 above the foot. The scene sets the bench at 384, which puts the seat at
  // 322, and a sitting robot at 326 instead of 388: change one and the others must follow.
  const bench = isBench
    ? times(3, i => rect(-260, -118 + i * 24 - 84, 520, 17, '#8A5A3A', 6)) +
      rect(-270, -62, 540, 22, '#A8703E', 7) +
      [-220, 220].map(bx => rect(bx - 9, -190, 18, 190, '#3A3040', 5)).join('')
    : '';
  // Painted from back to front, so the order is the depth: the box comes after the animal to hide
  // its lower half, and the weather comes last. The lights on the wet street are spread by a
  // remainder, not by chance, and so keep their places in every frame.
  const scene =
    sky([top!, mid!, low!], -450, 260) +
    (isDay || isRaining
      ? ''
      : starlight(130, 120, { time }) +
        (inCity
          ? ''
          : shine(360, -210, 420, '#DCE4FF', 0.5) +
            disc(360, -210, 84, '#F4F0DC') +
            disc(334, -226, 17, '#DAD4C0') +
            disc(386, -184, 24, '#DAD4C0'))) +
    (star > 0 && star < 1
      ? line(`M${mix(-500, 420, star)} ${mix(-390, -180, star)}l-150 -38`, '#FFFFFF', 8) +
        shine(mix(-500, 420, star), mix(-390, -180, star), 110, '#FFFFFF', 0.9)
      : '') +
    (isDay ? shine(-420, -280, 460, '#FFF8D8', 0.8) : '') +
    backdrop +
    rect(-1300, 290, 2600, 1300, ground[1]!) +
    (isRaining
      ? times(9, i =>
          rect(-760 + ((i * 331) % 1500), 318 + i * 15, 130 + (i % 3) * 50, 7, i % 2 ? '#FFC878' : '#8AA8D8', 4, {
            opacity: 0.35 + 0.1 * sway(time, 4, i / 5),
          }),
        )
      : '') +
    (isBench ? place(bench, { x: 0, y: 384 }) : '') +
    disc(x, 388, 120, '#060A14', 14, { opacity: 0.4 }) +
    // In the box that was all that it had.
    (pet
      ? disc(190, 390, 130, '#060A14', 13, { opacity: 0.4 }) +
        place(sitting(told, glad, time), { x: 190, y: 372 - 6 * glad * Math.abs(sway(time, 4)), scale: 0.98 }) +
        (isRaining
          ? fill('M84 300H296L284 392H96Z', '#B8864E') +
            fill('M84 300L60 330L92 344ZM296 300L322 330L288 344Z', '#D8A668')
          : '')
      : '') +
    (child
      ? stage.player('friend', { x: 216, y: 388, high: 560, look: glad > 0.3 ? 'glad' : 'waits', flip: true })
      : '') +
    place(
      tinkid(tin, {
        hands: [[isSad && isAlone ? -50 : -104, isSad && isAlone ? -96 : -120 + 6 * sway(time, 2)], hand],
        gaze: isAlone ? (isSad ? [0, 0.8] : [0.3 + 0.5 * star, -0.8]) : [0.8, pet ? 0.6 : -0.5],
        mood,
        tip: isAlone ? (isSad ? 9 : -7) : mix(0, pet ? 13 : -7, sees),
        step: came < 1 ? t * 66 : 0,
        sits,
        blink: [0.3, 0.52, 0.9].some(at => Math.abs(time - at) < 0.014),
        cover: isRaining && !isSad ? (isAlone ? done(t, 0.3, 0.44) : gives) : 0,
        tears: isSad ? t * 4 + 0.01 : 0,
      }) + (flower ? bloom : ''),
      { x, y: isBench && sits ? 326 : 388, scale: child ? 0.86 : 1.02 },
    ) +
    (glad > 0 && !isAlone
      ? times(4, i =>
          heart(
            30 + i * 44,
            30 - ((glad * 130 + i * 60) % 220),
            0.5 + (i % 2) * 0.25,
            Math.min(1, glad * 2) * (1 - ((glad * 130 + i * 60) % 220) / 240),
          ),
        )
      : '') +
    (isRaining
      ? falling(150, 5, time, { long: 58 })
      : isSnowing
        ? flakes(time, 120)
        : inCity
          ? ''
          : grass(440, 100, 60, isDay ? '#3A7A3A' : '#0E2630', time));
  // The view closes in after 0.2, and drifts to the right only in company, where the other one
  // stands. The edges are added outside it and do not grow with the picture.
  return (
    seen(
      scene,
      fits(stage, 500) * mix(1.04, 1.2, done(t, 0.2, 1)),
      isAlone ? 0 : mix(0, 30, t),
      mix(10, 60, done(t, 0.2, 1)),
    ) + edges(0.5)
  );
}

const ROBOT = /\b(?:robots?|droid|android)\b/;

/**
 * `satisfies` checks each entry as a tableau but keeps the exact keys and types for whoever
 * imports them.
 */
export const tinfolk = {
  littlerobot: {
    tells: [
      ROBOT,
      /\b(?:little|small|cute|tiny|lonely|alone|sad|cr(?:y|ies|ying)|friends?|kitten|cat|puppy|dog|flower|rose|bench|stars|lost|abandoned|broken|baby)\b/,
    ],
    unless:
      /\b(?:giant|huge|big|war|fight\w*|vs|versus|army|spaceship|city burns|kitchen|cook\w*|lab|workshop|waters?|planting|plants|grow\w*|piano|dances?|dancing|robot (?:dog|cat)|robotic (?:dog|cat)|pods?|ship|mars|knee|wrench|shoulder|palm|metal hand|eyes? (?:glow|open)|dinosaur|toaster|train|walks? (?:away|with|hand)|reads?|mirror|hand in hand|corridor|door|butterfly|school)\b/,
    shows:
      'robot droid android little small cute tiny lonely alone sad cry tear weep friend kitten kitty cat puppy dog mouse bunny rabbit hamster flower rose tulip daisy bouquet sunflower bench star sky night rain rainy snow snowy winter street city alley town lamp umbrella find meet give offer hold share protect shelter sit look watch up shoot wish girl boy child kid woman man old rust rusty lost abandoned broken box cardboard wet love heart happy under evening road hill field meadow garden forest',
    // The names `friend`, `waits` and `glad` are the ones that the scene asks for and must change
    // together with it. The first match wins whatever the order in the text, so a boy and a girl
    // give the girl; what is left for the last case is a man.
    players: (told): Readonly<Record<string, Player>> =>
      CHILD.test(told)
        ? {
            friend: {
              told: /\b(?:girl|daughter)\b/.test(told)
                ? 'a girl with brown hair in a yellow dress'
                : /\b(?:boy|child|kid|son)\b/.test(told)
                  ? 'a boy in a blue shirt'
                  : /\b(?:woman|lady)\b/.test(told)
                    ? 'a woman with brown hair in a red dress'
                    : /\bgrandma\b/.test(told)
                      ? 'an old woman with white hair'
                      : 'an old man with white hair in a brown jumper',
              size: 0.7,
              looks: { waits: { pose: 'stand', feel: 'surprise' }, glad: { pose: 'clap', feel: 'smile' } },
            },
          }
        : {},
    draw: littlerobot,
  },
} satisfies Record<string, Tableau>;
