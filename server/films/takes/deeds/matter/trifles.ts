import { shade } from '../../../../../assets/src/lib/colour';
import { group } from '../../../../../assets/src/lib/svg';
import { handWith } from '../../hands';
import { handOf, insert, tabletop } from '../../insert';
import { disc, fill, flame, line, many, mix, place, rect, shine, starlight, times, under } from '../../kit';
import type { Player, Scene, Shown, Staging } from '../../stage';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';
import { together } from '../animals/fond';
import { atWindow } from '../animals/resting';
import { dressed } from '../animals/wearing';
import { living } from './alive';
import { turning } from './motions';
import { eye } from './still';

/** Small things that are done so near that one sees nothing else, and that other stagings would take for something else. */

const says = ({ beat }: Scene, word: RegExp) => word.test(beat.told ?? '');
const thingsIn = ({ what, to, by }: Scene) =>
  [what, ...to, ...by].filter((one): one is Player => !!one && !one.isPerson);
const somebody = ({ by, others, to }: Scene): Partial<Player> =>
  [...by, ...to, ...others].find(one => one.isPerson) ?? {};

const PAPER =
  /^(?:letter|logbook|tome|closedbook|chart|photoprint|newspaper|money|envelope|ticket|wanted|passport|flat-.*(?:notebook|ledger|notepad).*|blueprint|cards|scroll|photo\w*)$/;

/** Held by its corner until there is only that. */
function burnt(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const sheet = thingsIn(scene).find(one => PAPER.test(one.name))!;
  const part = from(0.08, 0.95);
  const scale = Math.min(430 / sheet.tall, 480 / sheet.wide);
  const [wide, high] = [sheet.wide * scale, sheet.tall * scale];
  const edge = mix(30, -high * 0.66, part);
  const at = (i: number) => edge + 20 * Math.sin(i * 2.1 + now * 3) + 0.5 * (i - 4) ** 2;
  const crest = times(9, i => `L${-wide / 2 + (i * wide) / 8} ${at(i).toFixed(1)}`);
  const back = times(9, i => `L${wide / 2 - (i * wide) / 8} ${at(8 - i).toFixed(1)}`);
  const paper =
    group(
      { clip: `M${-wide} ${-high * 1.3}H${wide}V${edge}${back}L${-wide} ${edge}Z` },
      sheet.draw({ isAloft: true, scale }),
    ) +
    line(`M${-wide / 2} ${at(0)}${crest}`, '#1C1012', 26) +
    line(`M${-wide / 2} ${at(0) + 9}${crest}`, '#FF7A2E', 11) +
    times(6, i =>
      place(flame(now + i * 0.23), {
        x: -wide * 0.42 + i * wide * 0.17,
        y: at(i * 1.6) + 34,
        scale: 0.62 + 0.22 * Math.sin(i * 2.3 + now * 5),
      }),
    );
  return {
    ...insert(
      scene,
      rect(-2400, -2400, 4800, 4800, '#0A0614', 0, { opacity: 0.42 }) +
        place(
          place(paper, { y: high - 20 }) +
            place(handWith(handOf(somebody(scene)), 'pinch'), { x: wide * 0.16, y: 14, turn: 74 }),
          { x: -30, y: -high * 0.5 - 40, turn: 3 * Math.sin(now * 1.6) },
        ) +
        many(22, 5, ({ between }) => {
          const own = (now * 0.5 + between(0, 1)) % 1;
          return fill('M0 0l12 -7l7 12Z', own < 0.4 ? '#FF9A3A' : '#2A2024', {
            opacity: 1 - own,
            transform: `translate(${between(-0.5, 0.5) * wide + 40 * Math.sin(own * 9)} ${high * 0.5 + edge - own * 620}) rotate(${own * 300})`,
          });
        }),
    ),
    glow: place(shine(0, high * 0.5 + edge, 620 * (0.93 + 0.07 * Math.sin(now * 11)), '#FF8A2E', 0.8), {
      y: -150,
      scale: 1 / 2.4,
    }),
  };
}

const POTS =
  /^(?:cauldron|pot|bowl|cup|mug|teacup|bucket|glass|flat-(?:pot-of-food|shallow-pan-of-food|curry-rice|teacup-without-handle))$/;
const SOUPS = [
  [/\bpotion|brew|witch|magic|poison/, '#5AC86A'],
  [/\b(?:coffee|chocolate|cocoa)\b/, '#6A3E26'],
  [/\btea\b/, '#B8702E'],
  [/\bpaint\b/, '#4A8AD0'],
] as const;
/** Round and round, and it steams. */
function stirred(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const told = `${scene.beat.told} ${scene.what?.told}`;
  const tone = /\bsoup|stew\b/.test(told) ? '#D88A3E' : (SOUPS.find(([word]) => word.test(told))?.[1] ?? '#D88A3E');
  const isCup = /\b(?:cup|mug|tea|coffee|cocoa|chocolate|glass)\b/.test(told);
  const isMagic = /\b(?:witch|wizard|potion|cauldron|brew)/.test(told);
  const iron = isCup ? '#E8E0D4' : isMagic ? '#3A3644' : '#A8483A';
  const [wide, high] = isCup ? [250, 250] : [420, 330];
  const a = now * 3.4;
  const [x, y] = [Math.cos(a) * wide * 0.5, Math.sin(a) * wide * 0.1];
  const rim = 40;
  const body =
    (isCup
      ? line(
          `M${wide * 0.86} ${rim + 50}C${wide * 1.5} ${rim + 40} ${wide * 1.4} ${rim + 190} ${wide * 0.7} ${rim + 170}`,
          iron,
          34,
        )
      : [-1, 1]
          .map(way => line(`M${way * wide * 0.96} ${rim + 60}h${way * 70}v40h${-way * 64}`, shade(iron, 0.24), 22))
          .join('')) +
    fill(
      isCup
        ? `M${-wide} ${rim}H${wide}Q${wide * 0.9} ${rim + high} ${wide * 0.4} ${rim + high}H${-wide * 0.4}Q${-wide * 0.9} ${rim + high} ${-wide} ${rim}Z`
        : `M${-wide} ${rim}H${wide}L${wide * 0.94} ${rim + high}Q0 ${rim + high + 70} ${-wide * 0.94} ${rim + high}Z`,
      iron,
    ) +
    fill(`M${wide * 0.5} ${rim}H${wide}L${wide * 0.8} ${rim + high * 0.9}H${wide * 0.4}Z`, '#000000', {
      opacity: 0.13,
    });
  const lap = times(3, i => {
    const r = 0.3 + i * 0.22;
    return `<ellipse cx="0" cy="${rim}" rx="${wide * r}" ry="${wide * r * 0.2}" fill="none" stroke="${shade(tone, -0.3)}" stroke-width="7" stroke-linecap="round" stroke-dasharray="${wide * r * 1.6} ${wide * r * 3}" stroke-dashoffset="${(-a * wide * r * 0.72).toFixed(0)}" opacity="0.8"/>`;
  });
  const spoon = line(`M${x} ${y + rim}L${x * 0.7 + 130} ${y - 270}`, isCup ? '#C8CED8' : '#B07C4A', isCup ? 15 : 26);
  return {
    ...insert(
      scene,
      tabletop(scene, 210) +
        under(0, rim + high + 6, wide * 0.9) +
        body +
        disc(0, rim, wide, shade(iron, 0.2), wide * 0.23) +
        disc(0, rim + 5, wide * 0.93, tone, wide * 0.2) +
        lap +
        (isCup
          ? ''
          : many(6, 4, ({ between }, i) => {
              const b = a * 0.6 + i * 1.05;
              const r = between(0.35, 0.75) * wide;
              return disc(
                Math.cos(b) * r,
                rim + Math.sin(b) * r * 0.19,
                26,
                ['#F2A03A', '#8ABF4A', '#F4E2B8'][i % 3]!,
                11,
              );
            })) +
        disc(x, y + rim, isCup ? 15 : 24, shade(tone, 0.2), 8) +
        spoon +
        place(handWith(handOf(somebody(scene)), 'fist'), { x: x * 0.7 + 122, y: y - 246, turn: 12 }) +
        many(12, 8, ({ between }, i) => {
          const own = (now * 0.32 + i / 12) % 1;
          return disc(
            between(-0.6, 0.6) * wide + 50 * Math.sin(own * 5 + i),
            rim - 30 - own * 520,
            30 + 70 * own,
            '#FFFFFF',
            undefined,
            {
              opacity: 0.2 * Math.sin(own * Math.PI),
            },
          );
        }),
      { zoom: 0.94 },
    ),
    glow: isMagic ? place(shine(0, rim, 560, tone, 0.5), { y: -150, scale: 1 / 2.4 }) : '',
  };
}

/** To the left, to the right, a click, and it isn't shut any more. */
function dialled(scene: Scene): Shown {
  const { from } = scene;
  const turn = 140 * from(0.06, 0.3) - 230 * from(0.34, 0.56) + 120 * from(0.6, 0.74);
  const open = from(0.8, 1);
  const ticks = times(40, i => place(rect(-2.5, -172, 5, i % 5 ? 16 : 32, '#F4F0E4'), { turn: i * 9 }));
  const dial =
    disc(0, 0, 186, '#23262E') +
    ticks +
    disc(0, 0, 116, '#8E97A4') +
    times(18, i => place(rect(-7, -120, 14, 26, '#6E7684', 4), { turn: i * 20 })) +
    disc(0, 0, 92, '#B4BCC8') +
    rect(-8, -88, 16, 60, '#23262E', 5);
  const bolts = [-620, 620].map(x => times(4, i => disc(x, -360 + i * 240, 24, '#4E5664'))).join('');
  return insert(
    scene,
    rect(-2400, -1400, 4800, 2800, '#5E6674') +
      rect(-760, -480, 1520, 960, '#6E7786', 30) +
      bolts +
      fill('M-12 -232H12L0 -200Z', '#E8503E') +
      place(dial, { turn }) +
      (open > 0 ? rect(700 - 20 * open, -900, 900, 1800, '#0A0A12') + shine(720, 0, 420 * open, '#FFD88A', 0.8) : '') +
      place(place(handWith(handOf(somebody(scene)), 'pinch'), { turn: 12 }), {
        x: 96 + 14 * Math.sin((turn * Math.PI) / 180),
        y: 40 + 260 * open,
        turn: turn * 0.12,
      }),
    { x: 60 * open },
  );
}

/** The lid moves, and a hand looks for something. */
function risen(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const part = from(0.12, 0.5);
  const hand = from(0.46, 0.66);
  const isEmpty = says(scene, /\bempty\b/);
  const feel = from(0.66, 0.74) * 46 * Math.sin(now * 3.4);
  const shake = part > 0 && part < 1 ? 2.5 * Math.sin(now * 60) : 0;
  const wood = '#4A2C28';
  return {
    drawing:
      under(0, 8, 420) +
      fill('M-400 -150H400L372 0H-372Z', '#0E0A14') +
      (isEmpty || hand <= 0
        ? ''
        : group(
            { clip: 'M-900 -900H900V-140H-900Z' },
            place(
              line('M0 190C6 120 -4 60 0 0', '#1C1824', 46) +
                fill('M-27 40H27V66H-27Z', '#F4F0EA') +
                fill(
                  'M-22 42C-30 10 -34 -14 -30 -34L-40 -64Q-36 -76 -28 -66L-18 -40L-20 -88Q-12 -100 -6 -88L-3 -42L4 -92Q14 -102 18 -88L13 -40L26 -76Q36 -84 38 -70L26 -20C38 -30 52 -34 54 -24C44 -6 30 20 22 42Z',
                  '#D4DCD8',
                ),
              { x: -130 + feel, y: mix(40, -196, hand), turn: feel * 0.3 + 30 * from(0.7, 0.8), scale: 1.15 },
            ),
          )) +
      fill('M-410 -150H410L378 0H-378Z', wood) +
      fill('M-410 -150H410L406 -128H-406Z', shade(wood, -0.2)) +
      line('M-300 -76H-180M180 -76H300', '#C8A04A', 11) +
      place(
        fill('M-424 -30L-392 -64H392L424 -30V0H-424Z', shade(wood, -0.1)) +
          fill('M-424 -30H424V0H-424Z', shade(wood, 0.14)) +
          rect(-60, -54, 120, 12, '#C8A04A', 4),
        { x: 330 * part + shake, y: -150 + 20 * part ** 3, turn: 7 * part ** 2 },
      ) +
      many(16, 6, ({ between }) => {
        const own = (now * 0.3 + between(0, 1)) % 1;
        return disc(between(-420, 300) + 60 * own, -150 - 130 * own, between(26, 60), '#C8D4E4', between(9, 20), {
          opacity: 0.2 * part * (1 - own),
        });
      }),
    glow: shine(-140, -170, 360 * part, '#9AD0C8', 0.4),
    view: { x: 0, y: -180, zoom: mix(1.45, 1.7, time), isExact: true },
    isAlone: true,
  };
}

/** No taller than a thumb, on somebody's open hand. */
function onPalm(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const now = time * seconds;
  const one = thingsIn(scene)[0]!;
  const part = beat.deed === 'appear' || beat.deed === 'become' ? from(0.2, 0.6) : 1;
  const scale = Math.min(330 / one.tall, 430 / one.wide);
  const isSand = /\bsand|dust\b/.test(`${beat.told} ${scene.setting}`);
  const phase = (now * 1.7) % 1;
  const drawn = one.draw({
    scale,
    isAloft: true,
    y: isBeast(one) ? -16 * Math.abs(Math.sin(now * 5.4)) : 0,
    as: { gait: /\b(?:gallop|run)/.test(`${one.told} ${beat.told}`) ? 'run' : 'walk', phase } as Partial<
      Player['thing']
    >,
    opacity: part,
  });
  return {
    ...insert(
      scene,
      place(handWith(handOf(somebody(scene)), 'flat'), { y: 190, scale: 1.5 }) +
        place(
          (isSand ? fill(`M${-170 + 60 * part} 10Q0 ${mix(-110, -14, part)} ${170 - 60 * part} 10Z`, '#E8BC72') : '') +
            drawn +
            many(30, 5, ({ between }) => {
              const own = (now * 0.8 + between(0, 1)) % 1;
              const a = between(0, 6.28) + now * 2;
              const r = 190 * (1 - 0.5 * own);
              return disc(
                Math.cos(a) * r,
                -own * 330 + Math.sin(a) * r * 0.2,
                between(4, 9),
                isSand ? '#F4D08A' : '#FFFFFF',
                undefined,
                {
                  opacity: Math.sin(own * Math.PI) * (part < 1 ? 1 : 0.5),
                },
              );
            }),
          { y: 120 },
        ),
    ),
    glow: place(shine(0, 0, 520, isSand ? '#FFC86A' : '#CFE2FF', 0.25 + 0.4 * Math.sin(part * Math.PI)), {
      y: -150,
      scale: 1 / 2.4,
    }),
  };
}

/** In the dark, one beside the other; and then one of them looks at us. */
function awake(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  const on = from(0.42, 0.47) * (time > 0.47 && time < 0.56 ? (Math.sin(now * 50) > -0.2 ? 1 : 0.3) : 1);
  const gap = one.wide * 1.25;
  const row = times(7, i => {
    const x = (i - 3) * gap;
    return i === 3
      ? ''
      : one.draw({
          x,
          y: -18,
          pose: {
            face: 'shut',
            arms: [
              [4, 2],
              [-4, -2],
            ],
          },
        });
  });
  const middle = one.act({
    pose: {
      face: on > 0.5 ? 'calm' : 'shut',
      arms: [
        [4, 2],
        [-4, -2],
      ],
    },
  });
  const [hx, hy] = middle.head;
  return {
    drawing: `${row}${middle.drawing}${rect(-3000, -3000, 6000, 6000, '#04060E', 0, { opacity: mix(0.74, 0.56, on) })}`,
    glow:
      shine(hx, hy, 210 * on, '#6AE0FF', 0.75) +
      [-1, 1].map(way => shine(hx + way * 15 * one.high, hy, 34 * on, '#E8FCFF', 1)).join(''),
    view: { x: hx * 0.6, y: mix(-300, hy + 40, from(0.3, 1)), zoom: mix(1.25, 2.3, from(0.3, 1)), isExact: true },
    isAlone: true,
  };
}

/** Which one was it? The seconds go on until it is done. */
function defused(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const tones = { red: '#D8342E', blue: '#2E7AD8', green: '#3EA85A', yellow: '#EFC03A' } as const;
  const names = Object.keys(tones) as (keyof typeof tones)[];
  const chosen = names.find(name => told.includes(name)) ?? 'red';
  const cut = from(0.6, 0.64);
  const left = Math.max(1, 9 - Math.floor(Math.min(0.6, time) * seconds * 1.6));
  const at = names.indexOf(chosen);
  const wires = names
    .map((name, i) => {
      const y = -10 + i * 74;
      const own = i === at ? cut : 0;
      return own > 0
        ? line(`M-560 ${y + 20}C-300 ${y - 40} -160 ${y + 20} ${-60 - 40 * own} ${y + 44 * own}`, tones[name], 22) +
            line(`M560 ${y - 10}C300 ${y + 40} 160 ${y - 20} ${60 + 40 * own} ${y - 50 * own}`, tones[name], 22)
        : line(`M-560 ${y + 20}C-300 ${y - 40} -160 ${y + 20} 0 ${y}S300 ${y + 40} 560 ${y - 10}`, tones[name], 22);
    })
    .join('');
  const bite = 15 * (1 - from(0.5, 0.62)) + 3;
  const shake = time < 0.55 ? 4 * Math.sin(now * 23) : 0;
  const jaw = (way: number) =>
    place(
      fill('M-9 -96Q-2 -110 7 -92L13 0L4 66H-12Z', '#A8B2C0') + line('M-2 60C10 130 20 170 14 260', '#C8403A', 26),
      {
        turn: way * bite,
        flip: way < 0,
      },
    );
  return {
    ...insert(
      scene,
      tabletop(scene, 120) +
        rect(-620, -270, 1240, 600, '#3A3E4A', 26) +
        rect(-590, -60, 1180, 360, '#23262E', 16) +
        rect(-190, -240, 380, 150, '#12080A', 14) +
        `<text x="0" y="-122" text-anchor="middle" font-family="monospace" font-weight="700" font-size="124" fill="${cut > 0.5 ? '#5AE07A' : '#FF4A3A'}" opacity="${cut < 0.5 && now % 0.62 > 0.5 ? 0.5 : 1}">00:0${left}</text>` +
        wires +
        place(jaw(-1) + jaw(1) + place(handWith(handOf(somebody(scene)), 'fist'), { y: 190 }), {
          x: mix(300, 30, from(0.05, 0.4)) + shake + 200 * from(0.74, 1),
          y: -10 + at * 74 + 60 + 90 * from(0.74, 1),
          turn: -26,
        }),
      { zoom: 0.96 },
    ),
    glow: place(shine(0, -165, 420, cut > 0.5 ? '#5AE07A' : '#FF4A3A', 0.4), { y: -150, scale: 1 / 2.4 }),
  };
}

/** Out of the sky, and as large as a house: it puts something there, or takes it away. */
function handed(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const one = thingsIn(scene)[0];
  const isTaking = says(scene, /\b(?:takes?|grabs?|picks?|lifts?|snatches)\b/);
  const [down, up] = [from(0.05, 0.45), from(0.62, 0.98)];
  const scale = one ? Math.min(2.2, 300 / one.tall, 420 / one.wide) : 1;
  const tall = one ? one.tall * scale : 120;
  const y = mix(-1000, 0, down) - 1000 * up;
  const isHeld = isTaking ? time > 0.55 : time < 0.56;
  const shake = time > 0.44 && time < 0.5 ? 5 * Math.sin(time * seconds * 70) : 0;
  return {
    drawing:
      disc(0, 6, 190 * (0.4 + 0.6 * Math.max(0, 1 + y / 1000)), '#100C1C', 20, { opacity: 0.3 }) +
      (one
        ? one.draw({ y: isHeld ? y : 0, scale, isAloft: isHeld, opacity: !isHeld && isTaking && up > 0 ? 0 : 1 })
        : '') +
      place(place(handWith(handOf(somebody(scene)), 'pinch'), { turn: -62 }), {
        x: 14,
        y: y - tall * 0.86,
        scale: 1.35,
      }),
    view: { x: 0, y: -330 + shake, zoom: mix(1.02, 1.14, time), isExact: true },
    isAlone: true,
  };
}

/** More of them than anybody could count, and again in the water. */
function starry(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const isWater =
    scene.ground === 'water' ||
    /\b(?:water|lake|sea|river|pond|pool|oasis)\b/.test(`${scene.beat.told} ${scene.setting}`);
  const [all, level] = [starlight(170, -170, { top: -1000, wide: 1100, time: now * 0.3 }), -60];
  return {
    drawing: rect(-3000, -3000, 6000, 6000, '#060A22', 0, { opacity: 0.42 }),
    glow:
      all +
      many(9, 4, ({ between }) => shine(between(-900, 900), between(-900, -380), between(18, 42), '#CFE2FF', 0.9)) +
      (isWater
        ? `<g transform="translate(${(5 * Math.sin(now * 1.4)).toFixed(1)} ${level}) scale(1 -0.42) translate(0 170)" opacity="0.75">${all}</g>`
        : ''),
    view: { x: 0, y: -380, zoom: mix(1, 1.08, scene.time), isExact: true },
    isAlone: true,
  };
}

/** A wall of them, and none shows the same time. */
function clocks(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const told = scene.beat.told ?? '';
  const isBack = /\bback/.test(told);
  const isFast = isBack || /\b(?:fast|spin|rac|wild)/.test(told);
  const stops = /\b(?:stop|stand still|freeze)/.test(told);
  const gone = isFast ? (isBack ? -1 : 1) * now ** 1.4 * 260 : (stops ? Math.min(now, 1.6) : now) * 6;
  const tones = ['#6E4A34', '#B8863A', '#3E5A6A', '#8A3E3A', '#4E6A4A', '#D8B87A', '#5A4668'];
  const all = many(15, 12, ({ between }, i) => {
    const [column, line1] = [i % 5, Math.floor(i / 5)];
    const [x, y] = [(column - 2) * 262 + between(-22, 22), (line1 - 1) * 258 + between(-18, 18)];
    const r = between(78, 118);
    const start = between(0, 360);
    const isSquare = i % 4 === 2;
    const hand = (long: number, wide: number, turn: number) =>
      place(fill(`M${-wide} 8L0 ${-long * r}L${wide} 8Z`, '#1E1A26'), { turn });
    const tone = tones[i % 7]!;
    return place(
      (i % 5 === 1
        ? place(line(`M0 ${r}V${r + 74}`, '#C8A04A', 5) + disc(0, r + 78, 19, '#E8C05A'), {
            turn: 9 * Math.sin(now * 4 + i),
          })
        : '') +
        (isSquare ? rect(-r, -r, r * 2, r * 2, tone, 16) : disc(0, 0, r, tone)) +
        disc(0, 0, r * 0.82, i % 3 ? '#F8F0DC' : '#E8E4D8') +
        times(12, k => place(rect(-2, -r * 0.76, 4, r * 0.13, '#2A2430'), { turn: k * 30 })) +
        hand(0.44, 5, start + gone / 12) +
        hand(0.66, 3.6, start * 3 + gone) +
        disc(0, 0, 6, '#C8342E'),
      { x, y },
    );
  });
  const keeper = scene.others.find(one => one.isPerson);
  return {
    drawing: place(all, { y: -360 }) + (keeper ? keeper.draw({ y: 80, pose: { isBehind: true, nod: -8 } }) : ''),
    view: { x: 0, y: -360, zoom: mix(1.06, 1.2, scene.time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

const areClocks = ({ by, to }: Scene) =>
  by.length + to.length > 1 && [...by, ...to].every(one => /clock|watch/.test(one.name) && !one.isPerson);
const isBurnt = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  says(scene, /\b(?:burn(?:s|ing|t|ed)?|sets? fire|on fire)\b/) &&
  thingsIn(scene).some(one => PAPER.test(one.name));
const isStirred = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  says(scene, /\bstir(?:s|red|ring)?\b/) &&
  thingsIn(scene).some(one => POTS.test(one.name) || /\b(?:soup|stew|tea|coffee|potion|pot)\b/.test(one.noun));
const isCracked = (scene: Scene) =>
  says(scene, /\b(?:crack\w*|dial\w*|combination)\b/) &&
  thingsIn(scene).some(one => one.name === 'safe' || /\b(?:safe|vault)\b/.test(one.noun));
const isCoffin = (scene: Scene) => thingsIn(scene).some(one => one.name === 'coffin');
const isTiny = (scene: Scene) => {
  const all = thingsIn(scene);
  return (
    all.length === 1 &&
    /\b(?:tiny|miniature|little|thumb-sized)\b/.test(all[0]!.told) &&
    says(scene, /\b(?:hands?|palms?|the sand|dust)\b/)
  );
};
const isSleeper = ({ by }: Scene) =>
  by.length === 1 &&
  /\b(?:robot|android|statue|armou?r|golem|cyborg|droid|mannequin)\b/.test(`${by[0]!.noun} ${by[0]!.told}`) &&
  by[0]!.isPerson;
const areStars = ({ by }: Scene) =>
  by.length > 0 && by.every(one => /^stars?$/.test(one.noun)) && (by.length > 1 || by[0]!.part.isCrowd === true);

/** "Takes him out again", "sets down one more little tree": nobody pulls at what they have in one hand. */
const isLight = (scene: Scene) => {
  const one = thingsIn(scene)[0];
  return (
    scene.by[0]?.isPerson === true &&
    ![...scene.to, scene.what].some(each => each?.isPerson) &&
    !!one &&
    (!isBeast(one) || one.name === 'teddybear') &&
    (one.high < 0.75 || says(scene, /\b(?:sets?|puts?|lays?) (?:it |him |her |them )?down\b/)) &&
    !isGiantHand(scene) &&
    says(scene, /\b(?:takes?|took|lifts?|picks?|sets?|puts?|lays?|gets?|fishes|removes?)\b/) &&
    !says(scene, /\b(?:pull|drag|tow|haul|lead|tug)\w*\b/)
  );
};
const lifted =
  (staging: (scene: Scene) => Staging | undefined) =>
  (scene: Scene): Shown | string => {
    const one = thingsIn(scene)[0]!;
    const isDown = says(scene, /\b(?:sets?|puts?|lays?)\b/);
    const own: Scene = {
      ...scene,
      to: [],
      what: one,
      beat: { ...scene.beat, deed: isDown ? 'place' : 'take', to: [], what: scene.players.indexOf(one) },
    };
    const taking: Scene = { ...own, beat: { ...own.beat, deed: 'take' } };
    return (staging(own) ?? staging(taking))!.play(own);
  };
/** As it would be played if they had said it so. */
export const asTaken = (staging: (scene: Scene) => Staging | undefined): Staging => ({
  when: isLight,
  play: lifted(staging),
});

const isWire = (scene: Scene) => says(scene, /\b(?:cut\w*|snip\w*|clip\w*)\b.*\bwires?\b/);
/** The director's word for whatever has no deed of its own is "look": what is told of it says more. */
const isPutOn = (scene: Scene) =>
  scene.by.length === 1 &&
  !scene.by[0]!.isPerson &&
  scene.to.length === 1 &&
  !scene.to[0]!.isPerson &&
  says(scene, /\b(?:puts? on|wears?|wearing|tries on)\b/);
const isShared = ({ by, to, beat }: Scene) =>
  by.length > 1 && by.every(isBeast) && to.length === 1 && /\bshar(?:es?|ing)\b/.test(beat.told ?? '');
const isTurned = (scene: Scene) =>
  scene.by.length === 1 &&
  !scene.by[0]!.isPerson &&
  !isBeast(scene.by[0]!) &&
  says(scene, /\bturn\w* (?:its|her|his) head\b/);
const isOnSill = (scene: Scene) =>
  scene.by.length === 1 &&
  isBeast(scene.by[0]!) &&
  scene.by[0]!.high < 0.8 &&
  !scene.to.length &&
  says(scene, /\b(?:window\w*|sill)\b/);
const isEye = ({ beat, by }: Scene) => beat.pose === 'eye' && by.length > 0 && beat.deed !== 'wake';
const eyes = [{ when: isEye, play: eye }];
const isGiantHand = (scene: Scene) => says(scene, /\b(?:huge|giant|gigantic|enormous|massive) (?:\w+ )?hand\b/);
const giants = [{ when: isGiantHand, play: handed }];
const alight = [{ when: isBurnt, play: burnt }];
const stirs = [{ when: isStirred, play: stirred }];
const cracks = [{ when: isCracked, play: dialled }];
const held = [{ when: isTiny, play: onPalm }];
const ticks = [{ when: areClocks, play: clocks }];
const sky = [{ when: areStars, play: starry }];
export const trifles: Deeds = {
  haul: giants,
  take: giants,
  drop: giants,
  arrive: giants,
  wield: [...giants, ...alight, ...stirs],
  burn: alight,
  kindle: alight,
  place: [...giants, ...alight],
  pour: stirs,
  turn: [...stirs, ...cracks, ...ticks],
  tick: ticks,
  go: ticks,
  shake: ticks,
  work: [{ when: isWire, play: defused }, ...stirs, ...cracks, ...alight],
  break: cracks,
  split: cracks,
  open: [{ when: isCoffin, play: risen }, ...cracks],
  appear: [...giants, ...held],
  become: held,
  dance: held,
  wake: [{ when: isSleeper, play: awake }],
  stay: [...eyes, ...sky, ...held],
  glow: sky,
  flicker: sky,
  look: [
    ...eyes,
    { when: scene => isPutOn(scene) && isBeast(scene.by[0]!), play: dressed },
    { when: isPutOn, play: scene => living({ ...scene, beat: { ...scene.beat, deed: 'don' } }) },
    { when: isOnSill, play: scene => atWindow(scene, scene.by[0]!) },
    { when: isShared, play: together },
    { when: isTurned, play: turning },
    ...sky,
  ],
};
