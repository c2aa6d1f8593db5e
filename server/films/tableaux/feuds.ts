/*
 * Draws two fight scenes as SVG strings and exports them with the word patterns that describe
 * them. Each scene function reads the told text for colours, rivals or setting, then turns one
 * time value into overlapping ramps that drive every pose. The pieces are joined into one string
 * from back to front, so the order of concatenation decides what covers what. A looping stage
 * holds the pose time at or near one moment, while the raw time goes on moving sways and
 * particles. Apart from constant tables the scenes share no state, so each frame depends on its
 * time and stage.
 */
import { shade } from '../../../assets/src/lib/colour';
import { flow, type Spine, stroke } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { type Beat, performed, sword, under } from './actor';
import { roleIn } from './casting';
import {
  dark,
  disc,
  done,
  edges,
  fading,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { ANYBODY, KIN, WORN } from './words';
import { type Scales, wyrmBody, wyrmHead } from './wyrm';

/** Two who are as strong as each other, and a snake as long as a street. */

interface Element {
  scales: Scales;
  /** What comes out of its mouth, from the outside in. */
  blast: readonly [string, string, string];
}
/**
 * The keys must include every kind named in KINDS, because dragonfeud looks them up with a
 * non-null assertion. In each blast the middle colour is also used for the glow behind the dragon,
 * the sparks at the meeting point and half of the embers.
 */
const ELEMENTS = table<Readonly<Record<string, Element>>>({
  fire: { scales: { tone: '#D8483E', belly: '#FFD08A', horn: '#5A2430' }, blast: ['#E0481E', '#FF9A2E', '#FFF0A8'] },
  ice: { scales: { tone: '#7CBCE8', belly: '#EAF6FF', horn: '#FFFFFF' }, blast: ['#4A9AE0', '#A8E0FF', '#FFFFFF'] },
  water: { scales: { tone: '#2E78B8', belly: '#B8ECE8', horn: '#E0F8F4' }, blast: ['#1E5EA8', '#4AB4E8', '#D8F6FF'] },
  lightning: {
    scales: { tone: '#E0B43A', belly: '#FFF6C8', horn: '#5A4A8A' },
    blast: ['#8A6AF0', '#FFE04A', '#FFFFFF'],
  },
  shadow: { scales: { tone: '#4A4268', belly: '#9A86C0', horn: '#D8C8F0' }, blast: ['#3A1E6A', '#8A4AD8', '#E0B8FF'] },
  earth: { scales: { tone: '#5E9A56', belly: '#E8E0A8', horn: '#F6E8C8' }, blast: ['#3E7A2E', '#8AD04A', '#F0FFB8'] },
  light: { scales: { tone: '#F0ECE0', belly: '#FFF4D0', horn: '#E8B84A' }, blast: ['#F0B83A', '#FFE890', '#FFFFFF'] },
});
/**
 * Several words lead to one kind, so "red" and "lava" both give fire. The patterns are anchored
 * and no word stands in two rows, so the order of rows does not affect the result.
 */
const KINDS: readonly (readonly [RegExp, string])[] = [
  [/^(?:fire|flame|red|lava|orange)$/, 'fire'],
  [/^(?:ice|icy|frost|blue)$/, 'ice'],
  [/^water$/, 'water'],
  [/^(?:lightning|thunder|electric|gold|golden|yellow)$/, 'lightning'],
  [/^(?:shadow|dark|black|purple|evil)$/, 'shadow'],
  [/^(?:earth|green|poison)$/, 'earth'],
  [/^(?:light|white|silver|good)$/, 'light'],
];
/**
 * A colour counts when a dragon, a rival word or the end of a phrase follows, with room for one
 * word between. "A red dragon under a black sky" gives red but not black. The g flag is required,
 * since matchAll throws without it. Each word added here needs a place in KINDS too.
 */
const ELEMENT =
  /\b(fire|flame|red|lava|orange|ice|icy|frost|blue|water|lightning|thunder|electric|gold|golden|yellow|shadow|dark|black|purple|evil|earth|green|poison|light|white|silver|good)\b(?= (?:\w+ )?(?:dragon|wyvern|one\b|and|vs|versus|against)|[,.]|$)/g;

/**
 * Throws on a word that no row of KINDS knows, so callers pass words matched by ELEMENT or test
 * them against KINDS first.
 */
const kindOf = (word: string) => KINDS.find(([one]) => one.test(word))![1];
/** The one on the left first. */
function rivalsIn(told: string): readonly [string, string] {
  // Duplicates are removed by kind and not by word, so "red dragon vs fire dragon" leaves one
  // fire, and the second place falls back to ice. A lone ice dragon gets fire as its rival, and a
  // text without elements gives fire and ice. A third kind is dropped.
  const [one = 'fire', other] = [...new Set([...told.matchAll(ELEMENT)].map(([word]) => kindOf(word)))];
  return [one, other ?? (one === 'ice' ? 'fire' : 'ice')];
}

/** To the right, from 0 to `far`. */
const blasted = (from: number, y: number, far: number, time: number, strength: number, { blast }: Element) =>
  strength <= 0.02
    ? ''
    : blast
        .map((tone, layer) =>
          many(34 - layer * 6, 5 + layer, ({ between, next }) => {
            // Where this puff is on its way from mouth to tip. Adding time times a whole number
            // and taking the remainder sends it round again, and puts it back at its starting
            // place when time reaches 1.
            const own = (next() + time * 6) % 1;
            // Puffs grow as they travel, to 96 in the outer layer but 56 in the innermost. Inner
            // layers also have fewer puffs and spread less, and they are painted last, so the
            // bright core stays visible inside the darker edge.
            const size = mix(24, 96 - layer * 20, own);
            return disc(
              mix(from, from + far * strength, own),
              y + between(-1, 1) * (34 - layer * 9) * own,
              size,
              tone,
              undefined,
              {
                opacity: 0.9,
              },
            );
          }),
        )
        .join('');

/**
 * Each lava stream is drawn twice along the same path, wide and dark first, then narrow and
 * bright, which gives it a hot middle. The two copies of a path must be changed together.
 */
const volcano = (time: number) =>
  fill('M-620 300Q-250 120 -120 -130H120Q250 120 620 300Z', '#3A2034') +
  fill('M120 -130Q250 120 620 300H120Q60 60 40 -130Z', '#24142A') +
  disc(0, -130, 120, '#FF8A2E', 17) +
  disc(0, -130, 96, '#FFE08A', 10) +
  line('M-60 -124Q-90 0 -170 80Q-190 150 -300 300', '#FF7A2A', 26) +
  line('M-60 -124Q-90 0 -170 80Q-190 150 -300 300', '#FFD86A', 9) +
  line('M50 -124Q40 20 110 110Q110 200 190 300', '#FF7A2A', 20) +
  line('M50 -124Q40 20 110 110Q110 200 190 300', '#FFD86A', 7) +
  shine(0, -150, 420, '#FF7A2A', 0.75 + 0.1 * sway(time, 3)) +
  many(26, 17, ({ between, next }) => {
    const own = (next() + time * 2) % 1;
    // Sparks leave the crater at y -140 and fan out sideways as they age. The squared term pulls
    // them down again: the top is near y -325 at an age of about 0.6, and they end at -240.
    return disc(between(-260, 260) * own, -140 - 620 * own + 520 * own * own, between(5, 13), '#FFC05A');
  });

/** Their breath meets half way, until one of them has no more; or until neither sees the other. */
function dragonfeud(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const names = rivalsIn(told);
  // Index 0 is the dragon on the left and 1 the one on the right. The same numbering is used by
  // wins, dragon(i) and the colour choices further down.
  const two = names.map(name => ELEMENTS[name]!) as [Element, Element];
  // Takes the word just before "dragon" or "one", so "the blue dragon wins" gives blue. It may be
  // any word at all, which is why the next step tests it against KINDS before calling kindOf.
  const winner = /\b(\w+) (?:dragon|one) (?:wins?|is stronger|defeats|beats|kills)\b/.exec(told)?.[1];
  // 0 means the left one wins, 1 the right one, and -1 a draw. A winner whose kind is not one of
  // the two rivals also ends as -1, through indexOf.
  const wins = winner && KINDS.some(([one]) => one.test(winner)) ? names.indexOf(kindOf(winner)) : -1;
  // In a loop the pose stays at 0.55, when both breaths are at full strength and before anyone
  // falls. Movement then comes from the raw time alone.
  const t = isLoop ? 0.55 : time;
  // How hard both breathe: it builds from 0.24 to 0.36 and dies away from 0.8 to 0.86. It also
  // drives the jaws, the glow, the zoom and the shaking.
  const strength = done(t, 0.24, 0.36) * (1 - done(t, 0.8, 0.86));
  // The meeting point moves towards the loser: up to 210 to the right if the left dragon wins, 210
  // to the left if the right one does, and nowhere in a draw.
  const push = wins < 0 ? 0 : (wins ? -1 : 1) * 210 * done(t, 0.52, 0.78);
  const meets = push + 26 * sway(time, 3) * strength;
  const burst = isLoop ? 0 : done(t, 0.72, 0.82) * (1 - done(t, 0.9, 1));
  // Both dragons are worked out as if standing on the left and looking right; the second is
  // mirrored at the end. Inside this function a larger x therefore means nearer the rival, for
  // either of them.
  const dragon = (i: 0 | 1) => {
    const side = i ? -1 : 1;
    // Falling belongs to the loser and triumph to the winner, so in a draw both stay 0 and the
    // throw back and the roar take their place.
    const falls = wins >= 0 && wins !== i ? done(t, 0.78, 0.96) : 0;
    const triumph = (wins === i ? 1 : 0) * done(t, 0.86, 0.96);
    const rears = done(t, 0.04, 0.2) * (1 - done(t, 0.22, 0.3));
    // What bursts between them throws both back, and neither gives in.
    const thrown = wins < 0 && !isLoop ? done(t, 0.73, 0.78) * (1 - done(t, 0.84, 0.94)) : 0;
    const roars = wins < 0 && !isLoop ? done(t, 0.88, 0.95) : 0;
    // Rearing moves the head back and up before the breath, while full strength leans it 26
    // forward. The different sway phases keep the two from moving in step.
    const [x, y] = [
      -470 - 60 * rears - 110 * thrown + 26 * strength - 90 * falls + 6 * sway(time, 2, i / 3),
      -70 - 80 * rears + 260 * falls - 90 * triumph + 8 * sway(time, 1, i / 2),
    ];
    // The widest of the four wins instead of their sum, so overlapping moves cannot open the mouth
    // beyond 0.95.
    const jaws = Math.max(0.95 * strength, 0.9 * triumph, 0.25 * rears, 0.8 * roars);
    // The lower points of the body are fixed and the upper ones follow the head. The point between
    // is blended 40 per cent towards a fixed place, so the neck bends gradually and does not break
    // where the two parts meet.
    const drawing =
      wyrmBody(
        [
          [-760, 1300, 380],
          [-770, 700, 330],
          [-790, 380, 280],
          [-770, 130, 220],
          [mix(x - 230, -740, 0.4), mix(y, 10, 0.4), 176],
          [x - 110, y + 6, 142],
          [x - 24, y, 118],
        ],
        two[i].scales,
      ) +
      place(
        wyrmHead(two[i].scales, { jaws, look: falls > 0.3 || thrown > 0.4 ? 'squeeze' : 'angry', gaze: [0.9, 0.1] }),
        {
          x,
          y,
          turn: -12 * rears - 22 * thrown - 14 * roars + 30 * falls - 26 * triumph,
          scale: 1.15,
        },
      );
    const mouth = x + 70;
    // In the mirrored frame the meeting point is side * meets. At full strength, leaving out sway,
    // the mouth is at -374, so each breath is 374 long in an even fight; a push of 210 makes them
    // 584 and 164. The minimum of 40 keeps the length positive. Body and breath are returned apart
    // so that both breaths can be painted over both bodies.
    return {
      drawing: place(drawing, { flip: i === 1 }),
      blast: place(blasted(mouth, -18, Math.max(40, side * meets - mouth), time, strength, two[i]), { flip: i === 1 }),
    };
  };
  const [left, right] = [dragon(0), dragon(1)];
  // The volcano is drawn for "lava" too, so a lava dragon brings one along.
  const isHigh = /\bvolcano|\blava|\beruption/.test(told);
  const fit = fits(stage, 700);
  const scene =
    rect(-2400, -3000, 4800, 2000, '#160E2C') +
    sky(['#160E2C', '#4A1E48', '#B8503E', '#FFB060'], -450, 300) +
    starlight(50, -200, { time }) +
    shine(-620, -60, 620, two[0].blast[1], 0.3 + 0.3 * strength) +
    shine(620, -60, 620, two[1].blast[1], 0.3 + 0.3 * strength) +
    times(9, i =>
      fill(`M${-1340 + i * 310} 420L${-1150 + i * 310} ${60 - ((i * 97) % 170)}L${-960 + i * 310} 420Z`, '#3A1C3C'),
    ) +
    (isHigh ? place(volcano(time), { y: 60, scale: 0.95 }) : '') +
    fill('M-1300 330Q-500 270 0 320T1300 310V1300H-1300Z', '#1E1228') +
    left.drawing +
    right.drawing +
    left.blast +
    right.blast +
    (strength > 0.05
      ? shine(meets, -18, 380, '#FFFFFF', 0.9 * strength) +
        many(24, 31, ({ between, next }, i) => {
          // Sparks fly out from the meeting point and shrink to nothing on the way, so no spark is
          // seen jumping back when its age wraps. Their colours alternate between the two dragons.
          const own = (next() + time * 5) % 1;
          const a = between(0, 6.28);
          return disc(
            meets + 240 * own * Math.cos(a),
            -18 + 300 * own * Math.sin(a),
            22 * (1 - own),
            two[i % 2]!.blast[1],
          );
        }) +
        disc(meets, -18, 74 + 14 * sway(time, 9), '#FFFFFF', undefined, { opacity: strength })
      : '') +
    (burst > 0.02
      ? many(30, 3, ({ between }) => {
          // The smoke goes on spreading until 0.92, while its opacity already fades from 0.9, so
          // it is still drifting as it thins out.
          const a = between(0, 6.28);
          const far = between(40, 420) * done(t, 0.72, 0.92);
          return disc(
            meets + far * Math.cos(a),
            -30 + far * 0.8 * Math.sin(a),
            between(60, 130),
            '#F4F0FA',
            undefined,
            {
              opacity: 0.6 * burst,
            },
          );
        })
      : '') +
    many(50, 7, ({ between, next }, i) => {
      // Embers rise from y 430 to -450. The sine makes them transparent at both ends, which hides
      // the jump back to the bottom. Each takes its colour from the dragon on its half of the
      // picture.
      const own = (next() + time * 2) % 1;
      const x = between(-850, 850);
      return disc(x, 430 - 880 * own, between(3, 8), two[x > 0 ? 1 : 0].blast[1 + (i % 2)]!, undefined, {
        opacity: Math.sin(own * 3.14),
      });
    });
  // The shaking begins once the breath is past half strength. It moves the scene but not the white
  // flash or the edges, which are added outside place. A stage higher than 450 also shifts the
  // scene down, by 105 for a height of 800.
  const shake = strength > 0.5 ? 5 * sway(time, 37) : 0;
  return (
    place(seen(scene, fit * mix(1, 1.06, strength)), {
      x: shake,
      y: shake * 0.6 + 0.3 * Math.max(0, stage.high - 450),
    }) +
    dark(0.8 * (isLoop ? 0 : done(t, 0.72, 0.75) * (1 - done(t, 0.75, 0.84))), '#FFFFFF') +
    edges(0.45)
  );
}

/**
 * Colours the text can give the snake. Green must stay, because giantsnake falls back to it when
 * no listed colour describes the snake.
 */
const SNAKES = table<Readonly<Record<string, string>>>({
  white: '#DCE4EC',
  black: '#4A4660',
  purple: '#8A5AB8',
  red: '#C8483E',
  blue: '#3E78B8',
  golden: '#D8A83A',
  green: '#4A9A56',
});

/** It looks to the right; 0, 0 is where its jaws meet, and it is 420 long. */
function snakeHead(tone: string, jaws: number, isOut: boolean, time: number) {
  const dim = shade(tone, 0.24);
  // The lower jaw turns down by 34 and the skull up by 20, so a full bite opens 54 degrees. The
  // tongue lies between them, and the upper fangs come before the skull so that it covers their
  // roots. They appear above 0.15, so a closed mouth shows none sticking out.
  return (
    place(
      fill('M-110 6Q20 60 250 26Q268 50 240 66Q80 112 -100 70Z', dim) +
        fill('M-60 20Q60 58 238 30Q180 64 60 66Z', '#A83A50') +
        [190, 214].map(x => fill(`M${x} 36l8 -34l12 30Z`, '#FFFDF0')).join(''),
      { turn: 34 * jaws },
    ) +
    (jaws > 0.2
      ? line(
          `M40 34Q160 ${40 + 12 * sway(time, 8)} 262 ${36 + 26 * sway(time, 8)}l46 -22M262 ${36 + 26 * sway(time, 8)}l50 12`,
          '#E8305A',
          10,
        )
      : '') +
    place(
      (jaws > 0.15
        ? [168, 214].map(x => fill(`M${x} 8Q${x + 6} 60 ${x - 12} 92Q${x + 34} 50 ${x + 30} 6Z`, '#FFFDF0'))
        : []
      ).join('') +
        fill(
          'M-150 40Q-170 -90 -40 -110Q90 -128 160 -76Q264 -46 270 -6Q268 22 220 22Q60 26 -20 30Q-90 70 -150 40Z',
          tone,
        ) +
        fill('M-150 40Q-170 -90 -40 -110Q0 -118 40 -112Q-90 -70 -74 52Q-110 60 -150 40Z', dim, { opacity: 0.5 }) +
        many(14, 8, ({ between }) => disc(between(-90, 60), between(-90, -66), 11, dim, 7, { opacity: 0.6 })) +
        disc(232, -22, 8, '#1A1424', 5) +
        (isOut
          ? line('M50 -66L106 -30M106 -66L50 -30', '#1A1424', 11)
          : fill('M40 -44Q74 -92 126 -50Q86 -14 40 -44Z', '#FFE04A') +
            fill('M82 -74Q98 -50 84 -28Q70 -50 82 -74Z', '#1A1424') +
            line('M26 -66Q74 -106 142 -58', dim, 17)),
      { turn: -20 * jaws },
    )
  );
}
/**
 * The third number of a spine point is its width. Every third ring carries a spot sized from the
 * local width, so the pattern shrinks with the body.
 */
const trunkOf = (spine: Spine, tone: string) => {
  const rings = flow(spine, 5);
  return (
    fill(stroke(spine), tone) +
    rings
      .map(([x, y, wide], i) => (i % 3 ? '' : disc(x, y, wide * 0.3, shade(tone, 0.22), wide * 0.2, { opacity: 0.65 })))
      .join('')
  );
};

const bolt = (time: number, colour: string) =>
  sword('#F4FBFF', 210, '#3A3A6A') +
  times(4, i => {
    // The sparks sit on alternate sides of the blade, and their reach flickers quickly with a
    // different phase for each. The absolute value keeps a spark from crossing to the other side.
    const [x, side] = [(i % 2 ? 1 : -1) * (16 + 14 * Math.abs(sway(time, 17, i / 4))), i % 2 ? 1 : -1];
    return line(`M0 ${-40 - i * 34}l${x} -22l${-side * 10} -12l${x * 0.8} -24`, colour, 6);
  });

/** It comes down from above, and he goes up. */
function giantsnake(time: number, stage: Stage) {
  const { told } = stage;
  // The colour must stand before the snake word with at most one word between, so in "a boy in red
  // fights a black giant snake" the snake is black.
  const tone =
    SNAKES[
      /\b(white|black|purple|red|blue|golden|green)\b(?= (?:\w+ )?(?:snake|serpent|cobra|python|basilisk))/.exec(
        told,
      )?.[1] ?? ''
    ] ?? SNAKES.green!;
  // Fire is tested first, so a text with both fire and red lightning glows orange. This one colour
  // is used for the blade, the light around it and the strike.
  const glow = /\b(?:fire|flam\w*|burning)\b/.test(told)
    ? '#FF9A2E'
    : /\b(red|purple)\b(?= (?:lightning|energy|light))/.test(told)
      ? '#FF6A9A'
      : '#7AE0FF';
  // The loop rocks gently around 0.24, when the snake has risen and opened its mouth but has not
  // yet lunged at 0.34.
  const t = stage.isLoop ? 0.24 + 0.02 * sway(time) : time;
  const isFox = /\bfox\b/.test(told);
  // The snake and the word before it are cut out before casting, so that the black of "black
  // snake" is not read as something the hero has or wears.
  const hero = roleIn(told.replace(/\b\w+ (?:snake|serpent|cobra|python)\b/g, ''), {
    hairdo: 'spiky',
    coat: isFox ? '#E8762E' : '#35365E',
    legs: '#2A2A4C',
    scarf: '#E0463E',
    ...(isFox && { hair: '#8A4A2E' }),
  });
  // These ramps and the times in beats tell one story: the hero leaps as the snake lunges, hangs
  // above it by 0.54 and strikes around 0.64. Moving a time here means moving the matching beat as
  // well.
  const [rises, lunges, hit] = [done(t, 0, 0.22), done(t, 0.34, 0.46), done(t, 0.62, 0.66)];
  const falls = done(t, 0.68, 0.86);
  const back = done(t, 0.5, 0.62);
  const ground = 370;
  const from = { x: 250, y: mix(60, -230, rises) };
  const down = { x: -170, y: 200 };
  const rest = { x: mix(down.x, 20, back), y: mix(down.y, -30, back) };
  // The moves are nested so that each starts where the last one ended. The head lunges from (250,
  // -230) to (-170, 200), draws back to (20, -30) and drops to (40, 318). Squaring falls makes the
  // drop start slowly and speed up, and the sway fades out with the lunge.
  const head = {
    x: mix(mix(from.x, rest.x, lunges), 40, falls) + 12 * sway(time, 2) * (1 - lunges),
    y: mix(mix(from.y, rest.y, lunges), 318, falls * falls),
  };
  // Half open as a threat, wide from the lunge on, and shut by the hit, whose factor brings it to
  // 0 whatever the other ramps say.
  const jaws = Math.max(0.55 * done(t, 0.14, 0.24), lunges) * (1 - hit);
  // The hero's poses in order of time: ready, crouch, leap, high point, strike, landing, rest.
  // Calling map on the literal loses the Beat context, so the pairs are inferred as plain number
  // arrays and need the cast. The compiler therefore does not check the fields here against Beat.
  const beats: Beat[] = [
    {
      at: 0,
      x: -430,
      y: ground,
      arms: [
        [30, 40],
        [-30, 20],
      ],
      legs: [
        [30, 6],
        [-28, -14],
      ],
      lean: 6,
      face: 'angry',
      gaze: 0.8,
      held: [0, 60],
    },
    {
      at: 0.32,
      x: -430,
      y: ground,
      arms: [
        [30, 40],
        [-60, -30],
      ],
      legs: [
        [46, 0],
        [-36, -30],
      ],
      lean: 16,
      face: 'angry',
      gaze: 0.8,
      held: [0, 80],
    },
    {
      at: 0.42,
      x: -360,
      y: 40,
      arms: [
        [50, 60],
        [-130, -150],
      ],
      legs: [
        [70, -30],
        [10, -60],
      ],
      lean: 10,
      face: 'shout',
      gaze: 0.8,
      held: [0, -10],
    },
    {
      at: 0.54,
      x: -150,
      y: -90,
      arms: [
        [140, 160],
        [190, 200],
      ],
      legs: [
        [60, -50],
        [0, -70],
      ],
      lean: -8,
      face: 'shout',
      gaze: 0.8,
      held: [0, 10],
    },
    {
      at: 0.64,
      x: -60,
      y: -60,
      arms: [
        [60, 50],
        [70, 50],
      ],
      legs: [
        [50, -20],
        [-10, -60],
      ],
      lean: 24,
      face: 'shout',
      gaze: 0.8,
      held: [0, 130],
    },
    {
      at: 0.84,
      x: -390,
      y: ground,
      arms: [
        [20, 40],
        [-30, -10],
      ],
      legs: [
        [60, -30],
        [-30, -70],
      ],
      lean: 14,
      face: 'angry',
      gaze: 0.8,
      held: [0, 100],
    },
    {
      at: 0.95,
      x: -400,
      y: ground,
      arms: [
        [20, 20],
        [-20, 0],
      ],
      legs: [
        [14, 4],
        [-14, -6],
      ],
      face: 'smirk',
      gaze: 0.8,
      held: [0, 150],
    },
  ].map(beat => beat as unknown as Beat);
  // The sword is the second item, matching the second number of held in the beats. Poses follow t,
  // while the wave runs on the raw time and so keeps moving in a loop.
  const one = performed(hero, beats, t, {
    items: [undefined, bolt(time, glow)],
    wind: 0.6,
    wave: time * 5,
    scale: 0.9,
  });
  // The lower points stay put and the last three follow the head. The last point is 160 wide, and
  // the disc of radius 80 painted there rounds off the end of the neck behind the skull. Change
  // the two together.
  const neck: Spine = [
    [1000, 1700, 270],
    [760, 760, 260],
    [620, 400, 250],
    [500, 130, 224],
    [mix(520, 400, lunges), mix(mix(head.y + 90, 10, lunges), 260, falls), 204],
    [mix(head.x + 190, 420, 0.25), mix(head.y - 30, 40, 0.2), 180],
    [head.x + 90, head.y - 10, 160],
  ];
  // The lightning is at its full from 0.63 to 0.66 and gone by 0.76. It also lights the whole
  // picture for a moment at the end of the function.
  const strikes = (1 - done(t, 0.66, 0.76)) * done(t, 0.61, 0.63) * (stage.isLoop ? 0 : 1);
  // Forest is the default; naming a city, roof, street, desert or temple swaps the tall trunks for
  // a row of lower blocks.
  const isForest = !/\b(?:city|roof\w*|street|desert|temple)\b/.test(told);
  const fit = fits(stage, 640);
  // The coils are painted before the neck and head, and the hero after them all. A fox's tail goes
  // behind his body and the ears in front. His shadow is kept at -150 or further left even when
  // the leap carries him beyond that.
  const scene =
    rect(-2400, -3000, 4800, 2000, '#0C1638') +
    sky(['#0C1638', '#1E3A5E', '#4A7A86'], -450, 300) +
    disc(-260, -250, 110, '#F4F6E0') +
    shine(-260, -250, 520, '#E8F4E0', 0.6) +
    (isForest
      ? times(13, i =>
          rect(-1040 + i * 170 + ((i * 53) % 60), -1500, 46 + (i % 3) * 16, 1900, i % 2 ? '#142A48' : '#1A3450'),
        )
      : times(13, i => rect(-1040 + i * 170, -40 - ((i * 83) % 190), 160, 600, i % 2 ? '#142444' : '#1A2C50'))) +
    fill('M-1300 330Q0 300 1300 330V1300H-1300Z', '#1C3A3E') +
    fill('M-1300 410Q0 380 1300 410V1300H-1300Z', '#12282E') +
    // Most of it lies behind it.
    trunkOf(
      [
        [1000, 300, 60],
        [860, 210, 130],
        [640, 250, 200],
        [420, 320, 220],
        [330, 370, 220],
      ],
      shade(tone, 0.2),
    ) +
    disc(330, 372, 110, shade(tone, 0.2)) +
    trunkOf(
      [
        [330, 1900, 230],
        [300, 1000, 230],
        [270, 560, 230],
        [330, 400, 220],
        [480, 370, 220],
        [700, 480, 250],
      ],
      shade(tone, 0.08),
    ) +
    trunkOf(neck, tone) +
    disc(head.x + 90, head.y - 10, 80, tone) +
    place(snakeHead(tone, jaws, hit > 0.5, time), {
      ...head,
      flip: true,
      turn: mix(mix(0, -24, lunges * (1 - back)), 4, falls),
      scale: 0.95,
    }) +
    under(Math.min(-150, one.head.x), ground + 6, 100) +
    shine(one.near.x, one.near.y, 260, glow, 0.55) +
    (isFox
      ? place(
          fill('M0 0Q-60 20 -130 -20Q-190 -70 -170 -140Q-110 -120 -70 -90Q-30 -50 0 -30Z', '#E8762E') +
            fill('M-130 -20Q-190 -70 -170 -140Q-130 -128 -112 -116Q-140 -80 -130 -20Z', '#FFF0DC'),
          {
            x: one.head.x - 16,
            y: one.head.y + 170,
            turn: 8 * sway(time, 3),
          },
        )
      : '') +
    one.drawing +
    (isFox
      ? [-1, 1]
          .map(side =>
            place(fill('M10 -26L46 -84L58 -16Z', '#E8762E') + fill('M24 -34L44 -66L50 -26Z', '#FFF0DC'), {
              x: one.head.x,
              y: one.head.y - 14,
              flip: side < 0,
            }),
          )
          .join('')
      : '') +
    (strikes > 0.02
      ? shine(head.x - 20, head.y - 90, 620, glow, strikes) +
        line(
          `M${head.x + 60} -1500L${head.x - 40} -520L${head.x + 50} -480L${head.x - 30} ${head.y - 90}`,
          '#FFFFFF',
          24,
          {
            opacity: strikes,
          },
        ) +
        times(7, i => {
          const a = (i / 7) * 6.28;
          // Sine and cosine change places in the middle piece, which puts a kink in each ray. The
          // first one goes 130 right, 40 down and 100 right again.
          return line(
            `M${head.x} ${head.y - 90}l${130 * Math.cos(a)} ${110 * Math.sin(a)}l${30 * Math.sin(a)} ${40 * Math.cos(a)}l${100 * Math.cos(a)} ${90 * Math.sin(a)}`,
            glow,
            10,
            { opacity: strikes },
          );
        })
      : '') +
    many(24, 4, ({ between }) => {
      const own = done(t, 0.82, 1);
      // Without this test the dust would lie at its full 0.45 opacity from the first frame, since
      // it is strongest when its age is 0.
      return own <= 0 || own >= 1
        ? ''
        : disc(between(-260, 420), 400 - between(20, 130) * own, between(24, 60), '#5A7C84', undefined, {
            opacity: 0.45 * (1 - own),
          });
    });
  const low = 0.3 * Math.max(0, stage.high - 450);
  // A short tremor around the moment the head reaches the ground at 0.86. It runs on t, so the
  // loop, which stays near 0.24, has none.
  const shake = t > 0.84 && t < 0.92 ? 9 * Math.sin(t * 300) : 0;
  return place(seen(scene, fit), { y: shake + low }) + dark(0.22 * strikes, '#E8FBFF') + edges(0.5);
}

const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus against epic fight battle duel clash attack oc character hero heroine warrior big huge giant gigantic enormous`;

/**
 * The third pattern of dragonfeud asks for two dragons, as in "red dragon vs blue dragon", and its
 * unless list names riders, people and other company. The snake's list names "dragon" in turn.
 * Using satisfies checks the entries against Tableau and still keeps both key names in the
 * exported type.
 */
export const feuds = {
  dragonfeud: {
    tells: [
      /\bdragons?\b/,
      /\b(?:vs\.?|versus|against|fight\w*|battl\w*|clash\w*|duel\w*|attack\w*)\b/,
      /\btwo (?:\w+ )?dragons\b|\bdragons?\b[^.]{0,60}\b(?:dragon|wyvern)\b|\bdragons (?:\w+ ){0,2}(?:fight|battle|clash|duel)|\b(?:fire|red|black|blue|white|ice)\b (?:vs\.?|versus|against|and) \b(?:ice|blue|white|red|fire|water|black)\b dragons?\b/,
    ],
    unless:
      /\b(?:rid(?:e|es|ing|ers?)|girl|boy|man|woman|he|she|i|me|knight|wizard|mage|goose|castle|city|village|cake|egg|baby|cute|arm(?:y|ies)|cat|robot|elephant|three|dance|kiss)\b/,
    shows:
      'dragon wyvern fire flame ice icy frost water lightning thunder shadow dark light lava volcano eruption erupt mountain sky sunset two other vs versus against epic fight battle duel clash attack big huge giant breathe breath spit blow beam blast meet explode explosion roar win winner lose defeat beat strong smoke steam burst element air over above trailer red blue black white green golden',
    draw: fading(dragonfeud),
  },
  giantsnake: {
    tells: [
      /\b(?:snake|serpent|cobra|python|basilisk|anaconda)\b/,
      /\b(?:vs\.?|versus|against|fight\w*|battl\w*|attack\w*|defeat\w*|kill\w*|slay\w*|fac(?:e|es|ing))\b/,
      /\b(?:ninjas?|samurai|warrior|hero|heroine|boy|girl|man|woman|kid|knight|person|character|he|she|oc|me|i|kunoichi|shinobi|fox)\b/,
    ],
    unless:
      /\b(?:two (?:snakes|ninjas|boys|girls)|small|little snake|garden|mongoose|eagle|cat|dog|dragon|robot|rid(?:e|es|ing)|hugs?|hugging|charm\w*|flute|sea|ship|plane|car|spider)\b/,
    shows: `${FOLK} ninja samurai kunoichi shinobi knight fox snake serpent cobra python basilisk anaconda monster lightning thunder electric fire sword katana blade forest wood jungle tree night moon jump leap strike hit cut defeat kill slay win face mouth fang tongue fall down land big boss energy`,
    draw: fading(giantsnake),
  },
} satisfies Record<string, Tableau>;
