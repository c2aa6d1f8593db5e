import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { actor, type Beat, type Face, flame, headOf, maneOf, type Pose, performed, sword, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { blast } from './quests';
import { ANYBODY, KIN, WORN } from './words';
import { flier } from './wyrm';

/** Thrones, taverns, dice and wings: where heroes are made, and what they meet there. */

const isShe = (told: string) =>
  /\b(?:she|her|girl|woman|queen|princess|witch|lady|heroine|sorceress|empress|sister)\b/.test(told);
const LIGHTS = table<Readonly<Record<string, string>>>({
  red: '#FF4A4A',
  blue: '#5AB8FF',
  green: '#6AF08A',
  purple: '#B86AFF',
  pink: '#FF8AC8',
  golden: '#FFD04A',
  gold: '#FFD04A',
  white: '#FFFFFF',
  black: '#7A5AC0',
  dark: '#7A5AC0',
});
const glowIn = (told: string, usual: string) =>
  LIGHTS[
    /\b(red|blue|green|purple|pink|golden|gold|white|dark)(?: \w+)? (?:light|magic|glow|energy|fire|flames?|eyes|mist|smoke|aura|stars?|ribbons?)\b/.exec(
      told,
    )?.[1] ?? ''
  ] ?? usual;

/** Whoever sits there has waited for you. */
function throne(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isEvil = /\b(?:evil|dark|villain\w*|demon|vampire|black|shadow|bad|cruel|wicked|lich|undead)\b/.test(told);
  const isIcy = /\b(?:ice|snow|winter|frozen|frost)\b/.test(told);
  const she = isShe(told);
  // Whoever sits there wears a crown, and the evil ones don't wear pink.
  const role = roleIn(told.replace(/\b(?:king|queen|prince|princess)\b/g, ''), {
    isHer: she,
    hat: 'crown',
    isLong: true,
    coat: isIcy ? '#7AA8DC' : isEvil ? '#3A2A4E' : '#A02E44',
    cloak: isIcy ? '#DCEBFA' : isEvil ? '#7A1E34' : '#C8344A',
  });
  const glow = glowIn(told, isIcy ? '#8AD8FF' : isEvil ? '#FF5A4A' : '#FFC86A');
  const [stone, deep] = isIcy ? ['#A8D0F0', '#6A9ACC'] : isEvil ? ['#3A3250', '#241E38'] : ['#C89A4A', '#8A6430'];
  const [looks, smiles] = [done(t, 0.26, 0.42), done(t, 0.6, 0.72)];
  const laughs = /\blaugh\w*/.test(told) && smiles > 0.5;
  const face: Face = laughs
    ? 'laugh'
    : smiles > 0.5 && isEvil
      ? 'smirk'
      : looks < 0.5
        ? 'shut'
        : /\bsad|\blonely|\btired|\bbored/.test(told)
          ? 'angry'
          : 'calm';
  const seat = { x: 0, y: 180 };
  const legs: Pose['legs'] = [
    [38, 4],
    [-30, -4],
  ];
  const sits = actor(role, {
    isAloft: true,
    legs,
    arms: [
      [64, 20],
      [-70, looks > 0.5 || laughs ? -20 : 170],
    ],
    face,
    nod: mix(14, -2, looks) - (laughs ? 7 * Math.abs(sway(time, 6)) : 0),
    lean: laughs ? -3 * Math.abs(sway(time, 6)) : mix(-5, 0, looks),
    wind: 0.05,
    wave: time,
  }).drawing;
  const back =
    fill(
      'M-170 250V-250L-210 -340L-130 -300L-90 -420L-40 -330L0 -480L40 -330L90 -420L130 -300L210 -340L170 -250V250Z',
      stone,
    ) +
    fill('M90 250V-420L130 -300L210 -340L170 -250V250Z', deep) +
    fill('M-120 230V-220Q0 -330 120 -220V230Z', isIcy ? '#4A7AB8' : isEvil ? '#5A1A2E' : '#A02E44') +
    disc(0, -360, 24, glow) +
    shine(0, -360, 130, glow, 0.7 + 0.2 * sway(time, 2));
  const armrest = (side: number) =>
    place(rect(104, 60, 64, 190, stone, 8) + rect(92, 40, 88, 34, deep, 8), { flip: side < 0 });
  const pillars = [-1, 1]
    .map(side =>
      times(3, i =>
        place(
          rect(-44, -900, 88, 1130, i % 2 ? deep : shade(deep, 0.2)) +
            rect(-60, 200, 120, 40, deep, 6) +
            (isIcy
              ? ''
              : rect(-8, -30, 16, 90, '#5A4234') +
                place(flame(time, i * 0.3 + side), { y: -26, scale: 0.42 }) +
                shine(0, -70, 230, '#FFB04A', 0.55)),
          { x: side * (330 + i * 200) },
        ),
      ),
    )
    .join('');
  const scene =
    rect(-1300, -1300, 2600, 2600, isIcy ? '#2E5488' : isEvil ? '#17122A' : '#4A2E3E') +
    times(5, i =>
      fill(
        `M${-640 + i * 270} 160V-230Q${-540 + i * 270} -420 ${-440 + i * 270} -230V160Z`,
        isIcy ? '#6A9ED0' : isEvil ? '#2E1E3E' : '#7A4A54',
      ),
    ) +
    pillars +
    shine(0, -60, 700, glow, 0.35 + 0.2 * looks) +
    fill('M-1300 240H1300V1300H-1300Z', isIcy ? '#4A78B0' : isEvil ? '#241C38' : '#5E3C48') +
    fill('M-170 240H170L520 1300H-520Z', isIcy ? '#DCEBFA' : '#8A2438') +
    times(3, i => rect(-260 - i * 60, 330 + i * 44, 520 + i * 120, 46, shade(stone, 0.1 * i), 4)) +
    place(back, { x: 0, y: 90 }) +
    place(sits, { ...seat, scale: 1.22 }) +
    armrest(-1) +
    armrest(1) +
    (looks > 0 && isEvil ? [-1, 1].map(side => shine(side * 22 + 2, -46, 34, glow, 0.8 * looks)).join('') : '') +
    many(40, 5, ({ between, next }) => {
      const own = (next() + time) % 1;
      return disc(
        between(-700, 700),
        isIcy ? -460 + 940 * own : 440 - 900 * own,
        between(3, 7),
        isIcy ? '#FFFFFF' : glow,
        undefined,
        { opacity: 0.7 * Math.sin(own * 3.14) },
      );
    });
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.3, stage.isLoop ? 0 : time), 0, mix(10, -10, stage.isLoop ? 0 : time)) +
    edges(0.6)
  );
}

/** They had been folded for a long time. */
function wingsopen(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isDemon = /\b(?:demon|devil|bat wings|dragon wings|succubus|leathery)\b/.test(told);
  const isFairy = /\b(?:fairy|faerie|pixie|butterfly)\b/.test(told);
  const isDark = isDemon || /\b(?:fallen|black|dark)\b/.test(told);
  const she = isShe(told) || isFairy;
  const role = roleIn(told.replace(/\b\w+ wings?\b/g, ''), {
    isHer: she,
    isLong: she,
    coat: isDark ? '#3A2A4E' : '#F4F2FA',
    hair: isDark ? '#2A2030' : '#E8C06A',
    legs: isDark ? '#241E34' : '#D8D4E4',
  });
  const tone =
    LIGHTS[/\b(red|blue|purple|pink|golden|green) (?:\w+ )?wings?\b/.exec(told)?.[1] ?? ''] ??
    (isDemon ? '#8A2438' : isFairy ? '#8AE0F0' : isDark ? '#2E2840' : '#FFFFFF');
  const dim = shade(tone, 0.16);
  const open = done(t, 0.24, 0.54);
  const beat = sway(time, 2) * 5 * open;
  const rises = done(t, 0.56, 0.96);
  const wing = (side: number) =>
    place(
      isDemon
        ? place(
            fill('M0 0L110 -230L360 -330Q330 -190 400 -90Q300 -100 290 20Q210 -20 170 100Q120 30 0 60Z', tone) +
              line('M0 20L110 -230L360 -330M110 -230L400 -90M110 -230L290 20M110 -230L170 100', shade(tone, 0.35), 12),
            {
              turn: mix(74, 0, open) + beat,
              scale: mix(0.5, 1.1, open),
            },
          )
        : isFairy
          ? place(
              fill('M0 0Q60 -300 260 -330Q390 -300 330 -150Q250 -20 0 0Z', tone, { opacity: 0.7 }) +
                fill('M0 10Q170 0 250 110Q260 210 170 210Q60 170 0 10Z', tone, { opacity: 0.6 }) +
                line('M0 0Q130 -130 270 -270M0 0Q160 -70 310 -170M0 10Q110 70 190 160', '#FFFFFF', 6, { opacity: 0.7 }),
              { turn: mix(64, 0, open) + beat * 2, scale: mix(0.3, 1.1, open) },
            )
          : times(3, row =>
              times(9 - row, i =>
                place(fill('M-30 0Q-54 -170 0 -330Q54 -170 30 0Z', (i + row) % 2 ? tone : dim), {
                  x: 20 + i * 7,
                  y: -i * 6,
                  turn: mix(150 - i * 3, 30 + i * 13, open) + beat,
                  scale: (1.28 - row * 0.3) * (0.86 + 0.03 * (8 - Math.abs(i - 5))),
                }),
              ),
            ),
      { x: side * 22, flip: side < 0 },
    );
  const y = 390 - 90 * rises + 8 * sway(time, 1);
  const size = 1.05;
  const glow = isDark ? '#B05AE8' : '#FFF2C0';
  const scene =
    sky(isDark ? ['#120E24', '#3A1E44', '#8A3A50'] : ['#5A8AD0', '#B8D4F0', '#FFEFD0'], -450, 300) +
    (isDark
      ? disc(0, -120, 260, '#F0D0C0') + shine(0, -120, 700, '#FFB0A0', 0.4)
      : shine(0, -160, 900, '#FFFBE0', 0.95) +
        times(9, i =>
          place(fill('M0 0L-50 -900H50Z', '#FFFFFF', { opacity: 0.2 * open }), { y: 60, turn: -80 + i * 20 }),
        )) +
    times(8, i =>
      disc(-900 + i * 260 + 40 * sway(time, 1, i / 8), 330 + (i % 2) * 60, 260, isDark ? '#3A2446' : '#FFFFFF', 74, {
        opacity: 0.7,
      }),
    ) +
    fill('M-260 1300L-200 440L-90 392H110L210 450L270 1300Z', isDark ? '#1E1830' : '#B8A8B8') +
    shine(0, y - 240 * size, 620, glow, 0.3 + 0.5 * open) +
    place(wing(-1) + wing(1), { y: y - 274 * size, scale: size }) +
    under(0, 396, 90 * (1 - rises * 0.5), 0.3) +
    place(
      actor(role, {
        arms: [
          [mix(18, 84, open), mix(10, 96, open)],
          [mix(-18, -84, open), mix(-10, -96, open)],
        ],
        legs: [
          [mix(6, 12, rises), mix(3, -14, rises)],
          [mix(-6, -2, rises), mix(-3, -24, rises)],
        ],
        face: open < 0.3 ? 'shut' : isDark ? 'smirk' : 'glad',
        nod: mix(14, -6, open),
        wind: 0.14 * open,
        wave: time * 3,
      }).drawing,
      { y, scale: size },
    ) +
    many(34, 6, ({ between, next }) => {
      const own = (next() + time) % 1;
      return isFairy
        ? shine(between(-600, 600), 430 - 860 * own, 20, tone, open * Math.sin(own * 3.14))
        : place(
            fill('M-6 0Q-14 -40 0 -80Q14 -40 6 0Z', isDemon ? '#FF8A4A' : tone, {
              opacity: open * Math.sin(own * 3.14),
            }),
            {
              x: between(-700, 700) + 50 * Math.sin(own * 9),
              y: -460 + 920 * own,
              turn: 200 * own,
              scale: between(0.4, 0.8),
            },
          );
    });
  return seen(scene, mix(1.16, 0.98, open), 0, mix(20, -10, open)) + edges(0.45);
}

/** First the ribbons, then the boots. */
function magicalgirl(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const she = !/\b(?:boy|he|his|man)\b/.test(told);
  const glow = glowIn(told, '#FF8AC8');
  const before = roleIn(told, { isHer: she, coat: '#5A6A94', legs: '#3A3E5E' });
  const after = {
    ...before,
    coat: shade(glow, 0.08),
    isLong: she,
    legs: '#FFF4F8',
    shoes: shade(glow, 0.25),
    hairdo: she ? ('ponytail' as const) : before.hairdo,
  };
  const [lifts, spins, bursts] = [done(t, 0.1, 0.26), Math.max(0, Math.min(1, (t - 0.2) / 0.48)), done(t, 0.66, 0.72)];
  const isNew = t > 0.69;
  const turn = Math.cos(spins * 6.283 * 3);
  const ground = 400;
  const pose: Pose = isNew
    ? {
        arms: [
          [130, 165],
          [-60, 40],
        ],
        legs: [
          [30, -40],
          [-6, -3],
        ],
        face: t > 0.84 ? 'cheer' : 'glad',
        wind: 0.2,
        wave: time * 3,
      }
    : {
        arms: [
          [mix(16, 150, lifts), mix(8, 170, lifts)],
          [mix(-16, -150, lifts), mix(-8, -170, lifts)],
        ],
        legs: [
          [6, mix(3, -10, lifts)],
          [-6, mix(-3, 10, lifts)],
        ],
        face: lifts > 0.3 ? 'shut' : 'calm',
        wind: 0.2,
        wave: time * 4,
      };
  const one = actor(isNew ? after : before, pose).drawing;
  const ribbon = (i: number) => {
    const at = (k: number) => {
      const a = k * 0.33 + i * 2.1 + time * 19;
      return `${(Math.cos(a) * (210 - 30 * Math.sin(k * 0.3))).toFixed(0)} ${(210 - k * 18 + 34 * Math.sin(a)).toFixed(0)}`;
    };
    return line(
      `M${at(0)}${Array.from({ length: 30 }, (_, k) => `L${at(k + 1)}`).join('')}`,
      i % 2 ? '#FFFFFF' : glow,
      17,
      { opacity: 0.85 * lifts * (1 - bursts) },
    );
  };
  const star = 'M0 -40L11 -13L40 -11L17 7L25 35L0 19L-25 35L-17 7L-40 -11L-11 -13Z';
  const scene =
    rect(-1300, -1300, 2600, 2600, shade(glow, 0.55)) +
    times(18, i =>
      place(fill('M0 0L-110 -1500H110Z', i % 2 ? glow : shade(glow, 0.28), { opacity: 0.2 + 0.45 * lifts }), {
        turn: i * 20 + time * 80,
      }),
    ) +
    shine(0, -20, 900, '#FFFFFF', 0.2 + 0.5 * lifts) +
    many(26, 5, ({ between, next }, i) => {
      const own = (next() + time * 2) % 1;
      const a = between(0, 6.28);
      return place(
        fill(
          i % 3 ? star : 'M0 26C-44 -6 -34 -42 -8 -34Q-2 -31 0 -22Q2 -31 8 -34C34 -42 44 -6 0 26Z',
          ['#FFFFFF', '#FFE98A', glow][i % 3]!,
        ),
        {
          x: 760 * own * Math.cos(a),
          y: 620 * own * Math.sin(a),
          turn: own * 200,
          scale: between(0.4, 1.1) * own * lifts || 0.01,
        },
      );
    }) +
    times(2, i => ribbon(i)) +
    disc(0, ground + 6, 150, '#FFFFFF', 20, { opacity: 0.4 }) +
    `<g transform="translate(0 ${ground - 50 * lifts}) scale(${isNew ? 1.28 : (1.28 * (Math.abs(turn) < 0.12 ? 0.12 : turn)).toFixed(3)} 1.28)">${one}</g>` +
    (isNew
      ? place(rect(-7, 0, 14, 150, '#FFFFFF', 6) + fill(star, '#FFE05A') + shine(0, 0, 120, '#FFF4B0', 0.8), {
          x: 132,
          y: ground - 470,
          turn: 14,
          scale: 1,
        })
      : '') +
    ribbon(2) +
    ribbon(3) +
    (bursts > 0
      ? disc(0, 0, 700 * done(t, 0.66, 0.9), 'none', undefined, {
          stroke: '#FFFFFF',
          strokeWidth: 26,
          opacity: 1 - done(t, 0.7, 0.9),
        })
      : '');
  return (
    seen(scene, mix(1, 1.08, t), 0, 0) +
    dark(0.95 * done(t, 0.63, 0.68) * (1 - done(t, 0.7, 0.8)), '#FFFFFF') +
    edges(0.3)
  );
}

const FOES = table<Readonly<Record<string, readonly [string, string, string]>>>({
  golem: ['#8A8494', '#5E586C', '#6AE0FF'],
  troll: ['#7A9A6A', '#566E4C', '#FFD24A'],
  demon: ['#A83240', '#6E1E30', '#FFD24A'],
  ogre: ['#A8A05A', '#766E3A', '#FF6A4A'],
  cyclops: ['#C88A6A', '#94604A', '#FFFFFF'],
  minotaur: ['#8A5A40', '#5E3A2A', '#FF5A3A'],
  boss: ['#5A4A80', '#3A2E5A', '#FF5A4A'],
  giant: ['#C89A78', '#946C52', '#FFFFFF'],
});

/** It gets up, and the ceiling isn't high enough. */
function giantfoe(time: number, stage: Stage) {
  const { told } = stage;
  const kind = Object.keys(FOES).find(one => told.includes(one)) ?? 'golem';
  const [skin, dim, eyes] = FOES[kind]!;
  const t = stage.isLoop ? 0.42 + 0.03 * sway(time) : time;
  const hero = roleIn(told.replace(/\b(?:golem|troll|demon|ogre|cyclops|boss|minotaur|giant)\b.*/, ''), {
    coat: '#3A7AC0',
    cloak: '#C8343E',
    legs: '#2E3450',
  });
  const [up, strikes] = [done(t, 0.04, 0.32), done(t, 0.46, 0.54)];
  const struck = t > 0.53 ? 1 - done(t, 0.53, 0.72) : 0;
  const [leap, wins] = [done(t, 0.6, 0.78), stage.isLoop ? 0 : done(t, 0.8, 0.98)];
  const hit = t > 0.78 && !stage.isLoop ? 1 - done(t, 0.78, 0.9) : 0;
  const body = { x: 210, y: mix(560, 120, up) + 60 * strikes * (1 - leap) + 330 * wins, turn: 14 * wins };
  const horns = /demon|minotaur|boss/.test(kind)
    ? fill('M-92 -90Q-200 -120 -190 -250Q-130 -170 -50 -140ZM92 -90Q200 -120 190 -250Q130 -170 50 -140Z', '#F0E4CC')
    : '';
  const isRock = kind === 'golem';
  const face =
    horns +
    fill(
      isRock
        ? 'M-130 -130L-60 -170L70 -160L136 -110L130 60L60 110L-70 104L-134 50Z'
        : 'M-124 -60Q-124 -170 0 -170Q124 -170 124 -60Q134 60 70 100Q0 126 -70 100Q-134 60 -124 -60Z',
      skin,
    ) +
    fill(
      isRock
        ? 'M70 -160L136 -110L130 60L60 110L40 -20Z'
        : 'M40 -166Q124 -160 124 -60Q134 60 70 100Q50 110 30 114Q90 -30 40 -166Z',
      dim,
    ) +
    (kind === 'cyclops'
      ? disc(0, -40, 50, '#FFFFFF', 44) + disc(-14, -30, 22, '#3A2430', 26) + line('M-70 -104Q0 -76 70 -104', dim, 22)
      : [-1, 1]
          .map(
            side =>
              shine(side * 54, -36, 90, eyes, 0.7 * up) +
              disc(side * 54, -36, 24, eyes, 17 * up + 1) +
              disc(side * 54 - 6, -33, 7, '#1E1426', 10 * up + 1) +
              line(`M${side * 16} -62L${side * 96} -88`, dim, 18),
          )
          .join('')) +
    fill(
      `M-66 44Q0 26 66 44Q70 ${70 + 44 * strikes} 0 ${72 + 50 * strikes}Q-70 ${70 + 44 * strikes} -66 44Z`,
      '#4A1424',
    ) +
    fill('M-50 70L-38 24L-24 66ZM50 70L38 24L24 66Z', '#FFF8E4');
  const fist = (side: number, x: number, y: number) =>
    line(`M${side * 250} -60Q${side * 400} ${mix(20, -60, strikes)} ${x} ${y}`, dim, 110) +
    line(`M${side * 250} -66Q${side * 390} ${mix(10, -70, strikes)} ${x} ${y}`, skin, 88) +
    disc(x, y + 20, 90, skin, 80) +
    times(3, i => line(`M${x - 40 + i * 38} ${y + 10}v52`, dim, 9));
  const raised = done(t, 0.34, 0.44) * (1 - strikes);
  const foe =
    fill('M-300 900Q-330 0 -210 -90Q0 -170 210 -90Q330 0 300 900Z', skin) +
    fill('M60 -130Q150 -120 210 -90Q330 0 300 900H110Q190 200 60 -130Z', dim) +
    (isRock
      ? line('M-160 60L-90 130L-120 230M80 90L140 180L90 280', eyes, 12, { opacity: 0.8 * up })
      : rect(-300, 240, 600, 50, '#4A3430')) +
    fist(1, 390, 220) +
    place(face, { x: -20, y: -190 + 40 * strikes, turn: -6 * strikes + 26 * hit }) +
    fist(-1, mix(mix(-380, -330, raised), -430, strikes), mix(mix(200, -330, raised), 190, strikes));
  const ground = 410;
  const beats: Beat[] = [
    {
      at: 0,
      x: -420,
      y: ground,
      arms: [
        [40, 80],
        [-30, 20],
      ],
      held: [0, 24],
      face: 'calm',
      gaze: 0.9,
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
    {
      at: 0.36,
      x: -420,
      y: ground,
      arms: [
        [60, 100],
        [-30, 20],
      ],
      held: [0, 24],
      face: 'fear',
      gaze: 0.9,
      lean: -6,
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
    {
      at: 0.52,
      x: -560,
      y: ground - 70,
      arms: [
        [60, 100],
        [-60, -20],
      ],
      held: [0, -40],
      face: 'shout',
      gaze: 0.9,
      lean: 20,
      legs: [
        [70, -30],
        [-30, -90],
      ],
    },
    {
      at: 0.6,
      x: -470,
      y: ground,
      arms: [
        [60, 100],
        [-60, -20],
      ],
      held: [0, -60],
      face: 'angry',
      gaze: 0.9,
      lean: 20,
      legs: [
        [76, -20],
        [-20, -90],
      ],
    },
    {
      at: 0.78,
      x: -60,
      y: -10,
      arms: [
        [40, 70],
        [120, 120],
      ],
      held: [0, 60],
      face: 'shout',
      gaze: 0.9,
      lean: 10,
      legs: [
        [60, -20],
        [-30, -90],
      ],
    },
    {
      at: 0.94,
      x: -280,
      y: ground,
      arms: [
        [40, 70],
        [208, 178],
      ],
      held: [0, 4],
      face: 'cheer',
      gaze: 0.6,
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
    {
      at: 1.2,
      x: -280,
      y: ground,
      arms: [
        [40, 70],
        [208, 178],
      ],
      held: [0, 4],
      face: 'cheer',
      gaze: 0.6,
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
  ];
  const one = performed(hero, beats, t, { items: [undefined, sword()], wind: 0.4, wave: time * 5, scale: 0.86 });
  const isCave = !/\b(?:field|forest|village|outside|mountain|day)\b/.test(told);
  const fit = Math.min(1, stage.wide / 760);
  const scene =
    sky(isCave ? ['#141024', '#2E2444', '#5E3E5A'] : ['#5A88B8', '#B8D0D8', '#F4E4C4'], -450, 300) +
    (isCave
      ? times(
          7,
          i => rect(-980 + i * 330, -900, 90, 1200, '#1E1834') + rect(-1000 + i * 330, 220, 130, 50, '#2A2244'),
        ) +
        times(
          4,
          i =>
            place(flame(time, i * 0.3), { x: -770 + i * 330 * 2, y: 10, scale: 0.4 }) +
            shine(-770 + i * 660, -20, 260, '#FFB04A', 0.5),
        )
      : times(8, i =>
          fill(
            `M${-1240 + i * 330} 290L${-1050 + i * 330} ${-20 - ((i * 91) % 170)}L${-840 + i * 330} 290Z`,
            '#8AA8A8',
          ),
        )) +
    fill('M-1300 270H1300V1300H-1300Z', isCave ? '#2A2240' : '#7E9A60') +
    place(foe, { ...body, scale: 0.94 }) +
    fill('M-1300 430Q0 390 1300 430V1300H-1300Z', isCave ? '#1E1832' : '#64804A') +
    under(-420, ground + 4, 100) +
    (struck > 0
      ? disc(-200, 420, 560 * (1 - struck), 'none', 90 * (1 - struck), {
          stroke: '#FFFFFF',
          strokeWidth: 11,
          opacity: struck,
        }) +
        many(24, 6, ({ between }, i) => {
          const own = 1 - struck;
          return place(fill('M-22 -14L8 -24L26 4L6 22L-20 14Z', i % 2 ? dim : skin), {
            x: -200 + between(-1, 1) * 620 * own,
            y: 420 - between(200, 560) * 4 * own * (1 - own),
            turn: 500 * own,
            scale: between(0.5, 1.5),
          });
        })
      : '') +
    one.drawing +
    (/\bexplo\w*/.test(told) ? blast(done(t, 0.84, 1), 210 * fit, 160, 420) : '') +
    clash(one.near.x + 130, one.near.y - 30, hit, 5);
  const shake = struck > 0.2 ? 13 * sway(time, 31) * struck : 0;
  return place(seen(place(scene, { scale: mix(1, fit, 0.75), y: 20 }), 1.02), { x: shake, y: shake }) + edges(0.55);
}

/** The first round is on whoever slew the dragon. */
function tavern(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const cheers = done(t, 0.2, 0.36);
  const clinks = t > 0.36 ? 1 - done(t, 0.36, 0.5) : 0;
  const drinks = done(t, 0.56, 0.66) * (1 - done(t, 0.86, 0.94));
  const mug =
    rect(-26, -60, 52, 66, '#A8683E', 6) +
    line('M26 -46q30 2 26 22q-4 18 -26 18', '#A8683E', 10) +
    rect(-28, -48, 56, 8, '#6E4028') +
    rect(-28, -14, 56, 8, '#6E4028') +
    times(4, i => disc(-20 + i * 13, -62, 12, '#FFF8E4'));
  const PERSON =
    /\b(?:dwarf|elf|orc|wizard|witch|knight|pirate|bard|viking|princess|rogue|ranger|barbarian|paladin|monk|goblin|hobbit|samurai|ninja)\b/;
  const listed = told.split(/[,:;.]|\band\b/).filter(part => PERSON.test(part));
  const band = (
    listed.length > 1
      ? listed
      : [
          'a dwarf with a red beard',
          'an elf woman with long blonde hair in a green tunic',
          'a knight in armour',
          'a wizard with a white beard in a blue robe',
        ]
  ).slice(0, 4);
  const spread = Math.min(230, (Math.min(stage.wide, 700) * 1.7) / band.length);
  const people = band
    .map((one, i) => {
      const role = roleIn(one);
      const x = (i - (band.length - 1) / 2) * spread;
      const inward = x > 0 ? -1 : 1;
      const arms: Pose['arms'] = [
        [26, 60],
        [
          mix(-30, inward > 0 ? 120 : -150, cheers),
          mix(60, inward > 0 ? 160 : 170, cheers) - drinks * (inward > 0 ? -10 : 20),
        ],
      ];
      const laughs = Math.abs(sway(time, 5, i / 4));
      return place(
        place(
          actor(role, {
            arms,
            holds: [undefined, { drawing: mug, turn: mix(0, -40 * drinks, drinks) }],
            face: drinks > 0.5 ? 'shut' : cheers > 0.5 ? 'cheer' : 'glad',
            nod: -12 * drinks - 5 * laughs * (1 - drinks),
            gaze: 0.5,
          }).drawing,
          { flip: inward < 0 },
        ),
        { x, y: 560 - 8 * laughs, scale: /\b(?:dwarf|hobbit|goblin)\b/.test(one) ? 1.16 : 1.26 },
      );
    })
    .join('');
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5E3A2A') +
    times(14, i => line(`M${-1300 + i * 200} -900V300`, '#4A2C20', 8)) +
    rect(-1300, -330, 2600, 44, '#3E2418') +
    times(5, i => rect(-900 + i * 430, -290, 36, 640, '#3E2418')) +
    times(2, i =>
      place(
        rect(-110, -120, 220, 190, '#2A3A5E', 6) +
          line('M-110 -120H110V70H-110ZM0 -120V70M-110 -25H110', '#3E2418', 13) +
          disc(50, -70, 20, '#FFF6D8'),
        { x: -560 + i * 1120, y: -40 },
      ),
    ) +
    times(
      3,
      i =>
        line(`M${-330 + i * 330} -300V-210`, '#2A1810', 6) +
        rect(-356 + i * 330, -214, 52, 60, '#FFD070', 10) +
        shine(-330 + i * 330, -184, 330, '#FFB85A', 0.65 + 0.08 * sway(time, 3, i / 3)),
    ) +
    times(6, i =>
      place(disc(0, 0, 56, '#8A5A36') + disc(0, 0, 44, '#A8744A') + line('M-56 0H56M0 -56V56', '#6E4428', 7), {
        x: -200 + (i % 3) * 130 - 60,
        y: 10 - Math.floor(i / 3) * 116,
      }),
    ) +
    people +
    (clinks > 0
      ? many(30, 7, ({ between }) => {
          const own = 1 - clinks;
          return disc(
            between(-1, 1) * 420 * own,
            -60 - between(80, 260) * 4 * own * (1 - own) + 120 * own,
            between(5, 14),
            '#FFF4D0',
            undefined,
            { opacity: clinks },
          );
        })
      : '') +
    fill('M-1300 300H1300V1300H-1300Z', '#8A5636') +
    rect(-1300, 290, 2600, 30, '#A86C46') +
    times(5, i => line(`M-1300 ${350 + i * 40}H1300`, '#74462C', 5)) +
    place(
      disc(0, 0, 130, '#E8DCC8', 22) +
        fill('M-90 -6Q-80 -90 0 -96Q80 -90 90 -6Z', '#C87A3E') +
        line('M60 -40L120 -76M116 -84L130 -66', '#F4E8D0', 15),
      { x: -40, y: 360 },
    ) +
    place(
      rect(-13, -70, 26, 70, '#F8F0DC', 4) +
        place(flame(time, 0.4), { y: -66, scale: 0.24 }) +
        shine(0, -90, 160, '#FFD890', 0.8),
      { x: 260, y: 350 },
    );
  return (
    seen(scene, stage.isLoop ? 1.02 : mix(1, 1.12, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.5)
  );
}

const FACE = 'M0 -200L174 -100V100L0 200L-174 100V-100Z';
/** Everybody at the table holds their breath. */
function dice(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const said =
    /\b(?:a |on |is a )?(?:natural |nat )?(20|twenty|1|one|[2-9]|1\d)\b(?!-| ?sided)/.exec(
      told.replace(/\bd ?20\b|\b20-? ?sided|\btwenty-? ?sided|\bone\b(?= of)/g, ''),
    )?.[1] ?? '20';
  const number = said === 'one' ? '1' : said === 'twenty' ? '20' : said;
  const isGood = Number(number) > 14;
  const rolls = Math.min(1, t / 0.62);
  const slows = 1 - (1 - rolls) ** 3;
  const tone = {
    red: '#C8323E',
    blue: '#3A68C8',
    green: '#2E9A62',
    purple: '#7A4EC0',
    black: '#3A344A',
    golden: '#D89A2E',
    pink: '#D85A94',
  }[/\b(red|blue|green|purple|black|golden|pink) (?:\w+ )?(?:dice|die|d20)/.exec(told)?.[1] ?? 'purple']!;
  const x = mix(-1050, 0, slows);
  const hop = 260 * Math.abs(Math.sin(slows * 3.14 * 3)) * (1 - slows);
  const turn = mix(-1100, 0, slows);
  const shows = done(t, 0.6, 0.66);
  const wow = done(t, 0.66, 0.76);
  const digits = (value: string, size: number, ink: string) =>
    `<text x="0" y="${size * 0.36}" font-size="${size}" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="${ink}">${value}</text>`;
  const flicker = shows > 0 ? number : String(1 + ((Math.floor(time * 46) * 7) % 20));
  const die =
    fill(FACE, shade(tone, 0.3)) +
    fill('M0 -200L174 -100L112 70H-112L-174 -100Z', tone) +
    fill('M0 -200L-174 -100L-112 70L0 -130Z', shade(tone, 0.14)) +
    fill('M0 -130L112 70H-112Z', tone) +
    fill('M0 -130L112 70H-112Z', '#FFFFFF', { opacity: 0.22 }) +
    line(
      'M0 -200L174 -100V100L0 200L-174 100V-100ZM0 -130L112 70H-112ZM0 -200V-130M174 -100L112 70M-174 -100L-112 70M0 200L112 70M0 200L-112 70M0 -130L174 -100M0 -130L-174 -100M112 70L174 100M-112 70L-174 100',
      '#FFFFFF',
      6,
      { opacity: 0.55 },
    ) +
    place(digits(flicker, 104, '#FFFFFF'), { y: 14 });
  const people = [
    'boy with black hair and glasses in a red shirt',
    'girl with pink hair in a black shirt',
    'man with a brown beard in a green shirt',
  ]
    .map((one, i) => {
      const role = roleIn(one);
      const face: Face = wow < 0.4 ? (t > 0.3 ? 'fear' : 'glad') : isGood ? 'cheer' : 'squeeze';
      return place(
        actor(role, {
          arms:
            wow > 0.4
              ? isGood
                ? [
                    [150, 172],
                    [-150, -172],
                  ]
                : [
                    [60, 160],
                    [-60, -160],
                  ]
              : [
                  [30, 100],
                  [-30, -100],
                ],
          face,
          gaze: mix(-0.6, 0, rolls) * (1 - i * 0.2),
          nod: 8,
        }).drawing,
        { x: -330 + i * 330, y: 330 - 22 * wow * Math.abs(sway(time, 5, i / 3)), scale: 1.06 },
      );
    })
    .join('');
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2440') +
    times(
      4,
      row =>
        rect(-1300, -400 + row * 150, 2600, 14, '#1E1730') +
        times(40, i =>
          rect(
            -1280 + i * 64,
            -490 + row * 150 + ((i * 7) % 5) * 8,
            46,
            90 - ((i * 7) % 5) * 8,
            ['#A8443E', '#3E7A6A', '#D8A84A', '#5A5A94'][(i * 3 + row) % 4]!,
            3,
          ),
        ),
    ) +
    rect(-1300, -1300, 2600, 2600, '#1A1428', 0, { opacity: 0.5 }) +
    shine(0, -260, 700, '#FFC878', 0.5) +
    people +
    fill('M-1300 150Q0 100 1300 150V1300H-1300Z', '#7A4A30') +
    fill('M-1300 150Q0 100 1300 150V176Q0 126 -1300 176Z', '#9A6240') +
    place(
      fill('M-190 40L-150 -70L130 -80L190 30Z', '#F0DCB0') +
        line('M-120 -40L-60 -10L20 -50L90 0M-20 -60L-30 20', '#A8643A', 6) +
        disc(70, -40, 12, '#C8323E'),
      { x: -470, y: 250, turn: -6 },
    ) +
    times(3, i =>
      place(fill('M-26 0L0 -52L26 0Z', ['#E0A83A', '#3E9A6A', '#C8505E'][i]!), {
        x: 420 + i * 74,
        y: 250 + (i % 2) * 40,
      }),
    ) +
    disc(x, 400, mix(130, 210, 1 - hop / 260), '#1A0E14', 24, { opacity: 0.4 }) +
    (wow > 0 ? shine(0, 250, 620, isGood ? '#FFE27A' : '#FF5A4A', 0.8 * wow) : '') +
    place(die, { x, y: 240 - hop, turn, scale: 0.94 + 0.1 * wow }) +
    (wow > 0 && isGood
      ? many(50, 6, ({ between }, i) => {
          const own = Math.min(1, (t - 0.66) / 0.34);
          return place(rect(-9, -5, 18, 10, ['#FFD24A', '#FF6A8A', '#6AD0FF', '#8AF08A'][i % 4]!, 2), {
            x: between(-1, 1) * 800 * own,
            y: 200 - between(300, 900) * own + 700 * own * own,
            turn: 900 * own + i * 40,
            scale: between(0.8, 1.6),
          });
        })
      : '');
  return seen(scene, mix(1, 1.12, done(t, 0.5, 0.7)), 0, mix(0, 50, done(t, 0.5, 0.7))) + edges(0.5);
}

/** What he needs is already down there. */
function necromancer(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const glow = glowIn(told, '#6AF0A0');
  const she = isShe(told);
  const role = roleIn(told, {
    isHer: she,
    coat: '#2E2444',
    isLong: true,
    cowl: 'hood',
    skin: '#D8CCD0',
    hair: '#D8DCE8',
  });
  const [lifts, rises] = [done(t, 0.14, 0.32), done(t, 0.32, 0.74)];
  const bone = (i: number) => {
    const own = Math.max(0, Math.min(1, rises * 1.6 - i * 0.1));
    const [x, y, size] = [
      [-430, -230, 250, 440, -600, 610][i]!,
      [400, 350, 350, 404, 350, 350][i]!,
      [0.92, 0.7, 0.7, 0.94, 0.72, 0.72][i]!,
    ];
    const [tone, dim] = ['#ECE8DA', '#A8A494'];
    const reach = 24 * sway(time, 2, i / 6);
    const body =
      times(4, k =>
        line(
          `M${-44 + k * 3} ${-190 + k * 26}Q0 ${-166 + k * 26} ${44 - k * 3} ${-190 + k * 26}`,
          k % 2 ? dim : tone,
          13,
        ),
      ) +
      line('M0 -216V-50M-30 -50H30M-16 -40V40M16 -40V40', tone, 16) +
      line(`M-46 -196L${-100} ${-230 + reach}L${-80} ${-320 + reach}`, dim, 15) +
      line(`M46 -196L${100} ${-230 - reach}L${84} ${-320 - reach}`, tone, 15) +
      disc(0, -260, 50, tone, 52) +
      rect(-28, -228, 56, 36, tone, 9) +
      disc(-20, -262, 15, '#1A1426') +
      disc(20, -262, 15, '#1A1426') +
      disc(-20, -262, 7, glow) +
      disc(20, -262, 7, glow) +
      line('M-18 -210H18', '#4A4444', 5);
    return (
      place(own > 0.02 ? body : '', { x, y: y + mix(360, 40, own) * size, scale: size }) +
      fill(
        `M${x - 130 * size} ${y + 44 * size}Q${x} ${y + (10 - 40 * own) * size} ${x + 130 * size} ${y + 44 * size}V1300H${x - 130 * size}Z`,
        '#1C2434',
      ) +
      shine(x, y + 20, 170 * size, glow, 0.55 * own)
    );
  };
  const stone = (x: number, y: number, size: number) =>
    place(
      fill('M-60 0V-120Q-60 -180 0 -184Q60 -180 60 -120V0Z', '#4A5474') +
        fill('M30 -172Q60 -160 60 -120V0H40Z', '#38405C') +
        line('M0 -140V-80M-22 -118H22', '#2E3652', 9),
      { x, y, scale: size },
    );
  const scene =
    sky(['#0A0E20', '#1E2A44', '#3E5A5E'], -450, 240) +
    disc(330, -280, 90, '#E8F4D8') +
    shine(330, -280, 400, '#D0FFD8', 0.5) +
    line('M-620 260Q-570 -40 -640 -250M-600 -20Q-500 -130 -420 -140M-620 -110Q-720 -200 -800 -210', '#0E1424', 30) +
    fill('M-1300 240Q0 190 1300 240V1300H-1300Z', '#26324A') +
    times(7, i => stone(-760 + i * 250, 262 + (i % 2) * 20, 0.6)) +
    [4, 5, 1, 2].map(bone).join('') +
    fill('M-1300 440Q0 390 1300 440V1300H-1300Z', '#1C2434') +
    shine(0, 60, 620, glow, 0.2 + 0.6 * lifts) +
    disc(0, 418, 330 * lifts, 'none', 44 * lifts, { stroke: glow, strokeWidth: 9, opacity: 0.8 }) +
    under(0, 418, 130) +
    place(
      actor(role, {
        arms: [
          [mix(20, 118, lifts), mix(10, 156, lifts) + 5 * sway(time, 3)],
          [mix(-20, -118, lifts), mix(-10, -156, lifts) - 5 * sway(time, 3)],
        ],
        face: t > 0.7 ? 'smirk' : lifts > 0.4 ? 'shout' : 'shut',
        wind: 0.3 * lifts,
        wave: time * 4,
      }).drawing,
      { y: 416, scale: 1.14 },
    ) +
    [-1, 1].map(side => shine(side * 112, 34, 110, glow, lifts)).join('') +
    [0, 3].map(bone).join('') +
    many(50, 7, ({ between, next }) => {
      const own = (next() + time * 2) % 1;
      return disc(between(-700, 700), 430 - 700 * own, between(4, 9), glow, undefined, {
        opacity: lifts * Math.sin(own * 3.14),
      });
    });
  return seen(scene, mix(1.06, 1, rises), 0, 10) + edges(0.6);
}

/** It shows everything, but never in time. */
function crystalball(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const she = !/\b(?:wizard|man|he|his)\b/.test(told);
  const glow = glowIn(told, '#9A7AFF');
  const role = roleIn(she ? `witch ${told}` : `wizard ${told}`, { isHer: she, scarf: '#D8A84A' });
  const [wakes, sees] = [done(t, 0.12, 0.34), done(t, 0.4, 0.56)];
  const shocked = t > 0.66;
  const hand = (side: number) => {
    const [x, y] = [side * (196 + 12 * sway(time, 2, side / 4)), 190 - 20 * wakes + 14 * sway(time, 2, side / 3)];
    return (
      line(`M${side * 190} 330Q${side * 330} 330 ${x + side * 24} ${y + 40}`, role.coat, 70) +
      disc(x, y, 34, role.skin) +
      times(4, i => line(`M${x} ${y}L${x - side * (44 + (i % 2) * 10)} ${y - 40 + i * 22}`, role.skin, 15))
    );
  };
  const vision = /\bdragon\b/.test(told)
    ? place(flier({ tone: '#1E1638', belly: '#3A2A66', horn: '#3A2A66' }, sway(time, 4), {}), {
        x: 0,
        y: 16,
        scale: 0.19,
      })
    : /\bskull|\bdeath|\bdead/.test(told)
      ? disc(0, -10, 50, '#FFFFFF', 48) +
        rect(-26, 24, 52, 34, '#FFFFFF', 6) +
        disc(-18, -8, 13, '#1E1638') +
        disc(18, -8, 13, '#1E1638')
      : /\bcastle|\bcity|\btower/.test(told)
        ? fill('M-80 60V-10H-50V-50H-20V-10H0V-80L20 -110L40 -80V60H80V-30H60V60Z', '#1E1638')
        : /\bheart|\blove/.test(told)
          ? fill('M0 60Q-90 0 -60 -50Q-24 -80 0 -34Q24 -80 60 -50Q90 0 0 60Z', '#FF6A94')
          : disc(0, 0, 64, '#FFFFFF', 40) + disc(0, 0, 32, glow) + disc(0, 0, 14, '#1E1638', 30);
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1A40') +
    times(13, i =>
      fill(
        `M${-1300 + i * 210} -1300Q${-1240 + i * 210} -300 ${-1320 + i * 216} 500H${-1200 + i * 216}Q${-1140 + i * 210} -300 ${-1190 + i * 210} -1300Z`,
        i % 2 ? '#4A2458' : '#3A1C4A',
      ),
    ) +
    starlight(40, 100, { time }) +
    times(6, i =>
      place(
        rect(-13, -90 + (i % 3) * 20, 26, 100, '#F4E8D0', 4) +
          place(flame(time, i * 0.3), { y: -86 + (i % 3) * 20, scale: 0.24 }) +
          shine(0, -110, 130, '#FFC878', 0.7),
        { x: [-640, -540, -440, 440, 540, 640][i]!, y: 290 },
      ),
    ) +
    shine(0, 180, 760, glow, 0.25 + 0.6 * wakes) +
    place(
      maneOf(role) +
        fill('M-50 110Q-200 140 -230 300L-280 900H280L230 300Q200 140 50 110Z', role.coat) +
        rect(-26, 70, 52, 70, shade(role.skin, 0.12), 14) +
        headOf(role, {
          face: shocked ? 'fear' : sees > 0.4 ? 'glad' : wakes > 0.4 ? 'calm' : 'shut',
          nod: 5 * sway(time, 1) * (1 - sees),
        }) +
        line('M-60 132Q0 170 60 132', '#E8B84A', 13),
      { y: -100 - (shocked ? 12 : 0), scale: 1.02 },
    ) +
    fill('M-1300 290Q0 250 1300 290V1300H-1300Z', '#6A2A4A') +
    times(15, i => disc(-980 + i * 140, 292 - Math.abs(i - 7) * -2, 15, '#E8B84A')) +
    fill('M-100 340L-76 270H76L100 340Z', '#C8923A') +
    disc(0, 180, 150, '#1E1644') +
    shine(0, 180, 210, glow, 0.9 * wakes) +
    times(5, i =>
      disc(50 * Math.cos(time * 12.566 + i * 1.26), 180 + 50 * Math.sin(time * 12.566 + i * 1.26), 64, glow, 46, {
        opacity: 0.35 * wakes * (1 - 0.6 * sees),
      }),
    ) +
    (sees > 0
      ? `<g opacity="${sees.toFixed(2)}">${place(vision, { y: 182, scale: 0.6 + 0.5 * sees, turn: 3 * sway(time, 2) })}</g>`
      : '') +
    disc(0, 180, 150, 'none', undefined, { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.6 }) +
    line('M-96 110Q-70 70 -24 56', '#FFFFFF', 13, { opacity: 0.8 }) +
    hand(-1) +
    hand(1);
  return seen(scene, mix(1, 1.1, t), 0, mix(-10, 0, t)) + edges(0.55);
}

const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus oc hero heroine young old elf witch wizard mage knight warrior evil dark villain`;

export const realms = {
  throne: {
    tells: [
      /\bthrone\b/,
      /\b(?:king|queen|prince|princess|villain\w*|emperor|empress|lord|demon|vampire|he|she|man|woman|girl|boy|ruler|lich)\b/,
    ],
    unless:
      /\b(?:melts?|thaw\w*|crown melts|steals?|thief|kneels?|kill\w*|fight\w*|dragon|cat|dog|empty|dance\w*|kiss\w*|two|child|spring flowers|sleep\w*|asleep|walks?|runs?|game of)\b/,
    shows: `${FOLK} throne sit emperor empress lord demon vampire ruler lich look up stare smile smirk laugh bored alone hall castle palace ice gold golden stone black red cloak cape eye open lean power torch candle slowly camera`,
    draw: throne,
  },
  wingsopen: {
    tells: [
      /\bwings?\b/,
      /\b(?:angel|demon|devil|fairy|faerie|girl|boy|woman|man|she|he|oc|valkyrie|fallen|pixie|princess)\b/,
      /\b(?:open\w*|spread\w*|unfold\w*|grow\w*|gets?|appear\w*|come out|unfurl\w*|with|has|have|stretch\w*)\b/,
    ],
    unless:
      /\b(?:flying (?:over|through)|wolf|dragons?|cat|horse|bird|birds|butterfly lands|plane|fight\w*|robot|two|chicken|dog|phoenix|unicorn|bat|moth|cut\w*|broken|eagle|owl|car|ship)\b/,
    shows: `${FOLK} angel demon devil fairy faerie pixie valkyrie fallen wing open spread unfold unfurl grow get appear come out stretch back white black golden feather fly rise up light heaven cloud sky cliff glow big huge beautiful first time`,
    draw: wingsopen,
  },
  magicalgirl: {
    tells: [
      /\b(?:magical girl|transformation|transform\w*)\b/,
      /\b(?:magical girl|anime|sailor|ribbons?|outfit|costume|heroine|superhero\w*|sparkl\w*|wand)\b/,
    ],
    unless: /\b(?:werewolf|robot|wolf|dragon|frog|car|monster|fight\w*|cat|vampire|bat|butterfly|lizard|hulk)\b/,
    shows: `${FOLK} magical get everywhere transform transformation turn into become anime sailor ribbon outfit costume superhero superheroine sparkle wand star heart pink light spin twirl pose schoolgirl moon magic glow change`,
    draw: magicalgirl,
  },
  giantfoe: {
    tells: [
      /\b(?:golem|troll|ogre|cyclops|minotaur|demon|final boss|boss|giant)\b/,
      /\b(?:fight\w*|battl\w*|fac(?:e|es|ing)|vs\.?|versus|against|defeat\w*|slay\w*|kill\w*|attack\w*|boss fight)\b/,
      /\b(?:knight|hero|heroine|warrior|girl|boy|man|woman|samurai|he|she|me|i|oc|adventurer|party|prince|princess|player|paladin|final)\b/,
    ],
    unless:
      /\b(?:dragons?|fox|wolf|bear|tiger|robots?|army|armies|wizard|mage|cats?|dogs?|office|bridge|spider|snake|squid|octopus|zombies|city|kaiju|bread|bakery|croissants?|horns)\b/,
    shows: `${FOLK} golem troll ogre cyclops minotaur demon final boss giant ninja lightning run up cut arm head off explode stone rock fight battle face defeat slay kill attack dungeon cave temple sword big huge enormous small little epic samurai adventurer paladin player win jump forest field hit last monster`,
    draw: giantfoe,
  },
  tavern: {
    tells: [
      /\b(?:tavern|inn|mead hall|medieval pub)\b/,
      /\b(?:drink\w*|toast\w*|cheer\w*|celebrat\w*|beer|ale|mead|party|adventurers|friends|laugh\w*|sit\w*|mugs?|heroes)\b/,
    ],
    unless:
      /\b(?:fight\w*|brawl|dragon|cat|dog|alone|stranger|hooded|sings?|bard plays|enters?|walks? in|empty|kiss\w*|murder)\b/,
    shows: `${FOLK} tavern inn mead hall medieval pub drink toast cheer celebrate beer ale party adventurer laugh sit mug dwarf elf orc bard viking rogue ranger barbarian paladin monk goblin hobbit table cozy cosy candle warm night together raise clink after adventure group fantasy beard`,
    draw: tavern,
  },
  dice: {
    tells: [/\b(?:dice|d ?20|die|nat(?:ural)? (?:20|1))\b/, /\b(?:roll\w*|lands?|natural|nat|throw\w*|d ?20|shows?)\b/],
    unless: /\b(?:dies|to die|dying|casino|poker|cat|dragon|hero|he will|card)\b/,
    shows: `${FOLK} dice die d20 roll land natural nat twenty one throw show table player dnd d&d rpg friend cheer celebrate group game dungeon slow motion everybody everyone hold breath number critical hit fail sided red blue green purple party groan lose win`,
    draw: dice,
  },
  necromancer: {
    tells: [
      /\b(?:necromancer|lich|sorcer\w+|witch|wizard|mage)\b/,
      /\b(?:skeletons?|dead|undead|zombies|graves?|bones)\b/,
      /\b(?:rais\w*|ris\w*|summon\w*|wak\w*|conjur\w*|call\w*|command\w*|come)\b/,
    ],
    unless: /\b(?:dragon|dog|cat|fight\w*|knight|army of knights|girl dies|kiss\w*|potion)\b/,
    shows: `${FOLK} necromancer lich sorcerer sorceress skeleton dead undead zombie grave graveyard cemetery bone raise rise summon wake conjure call command come out army green purple blue glow light magic hood cloak night moon ground earth from hand arm`,
    draw: necromancer,
  },
  crystalball: {
    tells: [
      /\b(?:crystal ball|fortune[- ]?teller|glass ball|magic ball|orb)\b/,
      /\b(?:witch|fortune|wizard|woman|lady|she|he|man|sees?|looks?|glow\w*|seer|oracle|gypsy|future)\b/,
    ],
    unless: /\b(?:breaks?|steals?|stone|cat|two|customer|client|throws?|floating|disciple|touch\w*)\b/,
    shows: `${FOLK} crystal glass magic ball orb fortune teller seer oracle see look into tell future glow light mist smoke appear candle dark tent hand move over vision eye dragon castle city tower skull death heart love table purple scarf shock surprised`,
    draw: crystalball,
  },
} satisfies Record<string, Tableau>;
