/*
 * Draws four fantasy scenes as SVG markup: a ruler on a throne, wings unfolding, a magical change
 * of clothes, and a fight with a giant. Word patterns over stage.told choose colours, figure and
 * setting, and roleIn turns what is left of the sentence into a character for actor or performed
 * to pose. Time becomes t, which a looping stage bends so that the last frame meets the first, and
 * progress values cut from t drive the motion. Layers are joined back to front and then framed by
 * seen and edges. The exported table at the end links the drawings to their trigger words.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { actor, type Beat, type Face, flame, type Pose, performed, sword, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { blast } from './quests';
import { flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** Thrones, wings, ribbons and giants: where heroes are made, and what they meet there. */

export const isShe = (told: string) =>
  /\b(?:she|her|girl|woman|queen|princess|witch|lady|heroine|sorceress|empress|sister)\b/.test(told);
/**
 * Black and dark share a violet, since a glow has to be brighter than what lies behind it to be
 * seen.
 */
export const LIGHTS = table<Readonly<Record<string, string>>>({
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
/**
 * The colour counts only when a word for light follows it, with at most one word between. In "a
 * red dragon with green eyes" red is passed over and green is taken. If nothing fits, the lookup
 * finds no colour and the caller's usual one is returned.
 */
export const glowIn = (told: string, usual: string) =>
  LIGHTS[
    /\b(red|blue|green|purple|pink|golden|gold|white|dark)(?: \w+)? (?:light|magic|glow|energy|fire|flames?|eyes|mist|smoke|aura|stars?|ribbons?)\b/.exec(
      told,
    )?.[1] ?? ''
  ] ?? usual;

/**
 * With none of these words in the sentence the seat is drawn empty. "An empty ice throne" is such
 * a case, and gets a cushion where the ruler would sit.
 */
const SEATED =
  /\b(?:kings?|queens?|princes?|princess|villain\w*|emperor|empress|lord|demon|vampire|he|she|man|woman|girl|boy|ruler|lich)\b/;

/** Whoever sits there has waited for you. */
function throne(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop t goes from 0 up to 1 at half time and back to 0, so the ruler wakes and sinks back
  // again, and the ends join. At time 0.25 it is 0.5.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isEvil = /\b(?:evil|dark|villain\w*|demon|vampire|black|shadow|bad|cruel|wicked|lich|undead)\b/.test(told);
  // Ice is tested before evil wherever a colour is chosen. An evil ice queen therefore sits in a
  // blue hall, but isEvil still gives her the smirk and the glowing eyes.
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
  // The head is up by 0.42, well before the smile begins at 0.6. The choice of face relies on that
  // gap, because it tests the smile before it asks whether the eyes are open yet.
  const [looks, smiles] = [done(t, 0.26, 0.42), done(t, 0.6, 0.72)];
  const laughs = /\blaugh\w*/.test(told) && smiles > 0.5;
  // The order decides. A laugh beats the smirk, both wait for the smile to pass 0.5, and until
  // looks reaches 0.5 the eyes stay shut.
  const face: Face = laughs
    ? 'laugh'
    : smiles > 0.5 && isEvil
      ? 'smirk'
      : looks < 0.5
        ? 'shut'
        : /\bsad|\blonely|\btired|\bbored/.test(told)
          ? 'angry'
          : 'calm';
  const isEmpty = !SEATED.test(told);
  const seat = { x: 0, y: 180 };
  const legs: Pose['legs'] = [
    [38, 4],
    [-30, -4],
  ];
  // The second arm jumps from 170 to -20 as looks passes 0.5, the moment the eyes open. A laugh
  // shakes the nod and the lean with the same sway, so head and body keep one rhythm.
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
  // One armrest is drawn and mirrored for the other side. They are kept apart from the back of the
  // throne because they go over the sitter, while the back goes under.
  const armrest = (side: number) =>
    place(rect(104, 60, 64, 190, stone, 8) + rect(92, 40, 88, 34, deep, 8), { flip: side < 0 });
  // Three pillars on either side, at 330, 530 and 730 from the middle. The flames take their phase
  // from both i and side, so that they don't flicker as one. An icy hall gets no torches. The
  // closing join matters: an array put straight into the string would bring commas with it.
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
  // The order of the layers seats the ruler: carpet and steps, then the back, the figure, and the
  // armrests over it. Moving the figure further down the list would put it in front of the arms of
  // the throne.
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
    (isEmpty
      ? fill('M-96 196Q0 172 96 196V236H-96Z', isIcy ? '#DCEBFA' : '#C8344A')
      : place(sits, { ...seat, scale: 1.22 })) +
    armrest(-1) +
    armrest(1) +
    (looks > 0 && isEvil ? [-1, 1].map(side => shine(side * 22 + 2, -46, 34, glow, 0.8 * looks)).join('') : '') +
    (/\bsnow/.test(told) ? flakes(time) : '') +
    many(40, 5, ({ between, next }) => {
      // Adding time and keeping the fraction takes a mote through exactly one round per film, so a
      // loop closes. Snow falls from -460 to 480, embers rise from 440 to -460. The sine brings
      // the opacity to almost 0 at both ends, which hides the jump back to the start.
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
  // A loop keeps a fixed zoom of 1.04. The slow push from 1 to 1.3 would snap back at each
  // restart.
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
  // Demons count as dark even when the sentence names no dark colour. This flag sets the clothes,
  // the sky and the smirk, while the shape of the wings depends on isDemon and isFairy.
  const isDark = isDemon || /\b(?:fallen|black|dark)\b/.test(told);
  const she = isShe(told) || isFairy;
  // The word in front of "wings" is cut out first, so that it colours the wings and not the
  // person. "Girl with red wings" reaches roleIn as "girl with".
  const role = roleIn(told.replace(/\b\w+ wings?\b/g, ''), {
    isHer: she,
    isLong: she,
    coat: isDark ? '#3A2A4E' : '#F4F2FA',
    hair: isDark ? '#2A2030' : '#E8C06A',
    legs: isDark ? '#241E34' : '#D8D4E4',
  });
  // A colour named for the wings beats the colour of the kind. A demon with purple wings keeps the
  // leathery shape but gets #B86AFF in place of the dark red.
  const tone =
    LIGHTS[/\b(red|blue|purple|pink|golden|green) (?:\w+ )?wings?\b/.exec(told)?.[1] ?? ''] ??
    (isDemon ? '#8A2438' : isFairy ? '#8AE0F0' : isDark ? '#2E2840' : '#FFFFFF');
  const dim = shade(tone, 0.16);
  const open = done(t, 0.24, 0.54);
  // Multiplying by open keeps folded wings still. They start to beat only as they spread.
  const beat = sway(time, 2) * 5 * open;
  // The rise begins at 0.56, just after the wings are fully open at 0.54, so nobody leaves the
  // ground on folded wings.
  const rises = done(t, 0.56, 0.96);
  // One wing is drawn around its root and flipped for the other side. The feathered kind has rows
  // of 9, 8 and 7, each row shorter than the last. Folded, the first row lies between 150 and 126
  // degrees, a narrow bundle. Open, it fans from 30 to 134, so the first feather swings 120
  // degrees and the last only 8.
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
  // The height of the feet, from 390 on the rock up to 300, plus a small bob. Wings, glow and
  // figure are all placed from it, and the wing roots sit 274 * size above it, so a change to the
  // size keeps them on the back.
  const y = 390 - 90 * rises + 8 * sway(time, 1);
  const size = 1.05;
  const glow = isDark ? '#B05AE8' : '#FFF2C0';
  // Wings come before the figure and so lie behind it. The shadow stays on the rock at 396 and
  // shrinks from 90 to 45 as the figure rises, which is what shows the height.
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
      // Fairies get sparks that climb, the others get feathers that drift down. The factor open in
      // the opacity keeps the air empty until the wings unfold.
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
  // The figure is a girl unless the sentence says otherwise, the reverse of isShe, which needs a
  // word for her.
  const she = !/\b(?:boy|he|his|man)\b/.test(told);
  const glow = glowIn(told, '#FF8AC8');
  const before = roleIn(told, { isHer: she, coat: '#5A6A94', legs: '#3A3E5E' });
  // Spreading before keeps whatever isn't listed here, so it is the same person in new clothes.
  // The const on the hairdo keeps its literal type, which would otherwise widen to string.
  const after = {
    ...before,
    coat: shade(glow, 0.08),
    isLong: she,
    legs: '#FFF4F8',
    shoes: shade(glow, 0.25),
    hairdo: she ? ('ponytail' as const) : before.hairdo,
  };
  // The spin is a plain clamped ratio and so turns at an even speed from 0.2 to 0.68. The burst
  // overlaps its end, starting at 0.66.
  const [lifts, spins, bursts] = [done(t, 0.1, 0.26), Math.max(0, Math.min(1, (t - 0.2) / 0.48)), done(t, 0.66, 0.72)];
  // The clothes change in a single frame. The white flash added at the end is at its height from
  // 0.68 to 0.70, so 0.69 falls behind it. Move one of these times and the others have to follow,
  // or the swap shows.
  const isNew = t > 0.69;
  // The cosine of three full turns starts and ends at 1, so the figure faces front again when the
  // swap comes. Negative values mirror it, which stands for the back half of a turn.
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
  // A ribbon is a spiral of 31 points that climbs 540 units while circling the body, and the sine
  // in y tilts the rings. Time shifts the angle, so it seems to run upwards. It fades in as the
  // arms lift and out with the burst.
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
  // Two ribbons go behind the figure and two in front, which makes them wrap around it. The group
  // is written out by hand because its width and height scale differently: the width follows the
  // turn, held to at least 0.12 near the edge-on moment, since a width of 0 would make the figure
  // vanish. The wand has its own fixed place by the raised hand, so a new pose for that arm needs
  // new numbers there.
  const scene =
    rect(-1300, -1300, 2600, 2600, shade(glow, 0.55)) +
    times(18, i =>
      place(fill('M0 0L-110 -1500H110Z', i % 2 ? glow : shade(glow, 0.28), { opacity: 0.2 + 0.45 * lifts }), {
        turn: i * 20 + time * 80,
      }),
    ) +
    shine(0, -20, 900, '#FFFFFF', 0.2 + 0.5 * lifts) +
    many(26, 5, ({ between, next }, i) => {
      // Twice the time is still a whole number of rounds, so the stars close their loop. They fly
      // out from the middle and grow with the distance. The fallback of 0.01 steps in when the
      // scale comes out as 0.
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
  // The flash covers the whole view after the zoom. It climbs from 0.63 to 0.68 and clears between
  // 0.70 and 0.80, by which time the new clothes are in place.
  return (
    seen(scene, mix(1, 1.08, t), 0, 0) +
    dark(0.95 * done(t, 0.63, 0.68) * (1 - done(t, 0.7, 0.8)), '#FFFFFF') +
    edges(0.3)
  );
}

/**
 * Skin, shaded side and eyes for the foes. The order is a rule: the first name found in the
 * sentence wins, so "giant" stands last because it is often just a word for size. "A giant troll"
 * becomes a troll. A new foe also needs its name in the pattern that trims the hero's sentence and
 * in the tells of giantfoe.
 */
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
  // A loop stays around 0.42, give or take 0.03. The foe is up by 0.32 and strikes at 0.46, so the
  // loop holds the moment before the blow.
  const t = stage.isLoop ? 0.42 + 0.03 * sway(time) : time;
  // Everything from the foe's name onwards is cut, so that its looks don't dress the hero. "A girl
  // fights a golem with blue eyes" leaves "a girl fights a".
  const hero = roleIn(told.replace(/\b(?:golem|troll|demon|ogre|cyclops|boss|minotaur|giant)\b.*/, ''), {
    coat: '#3A7AC0',
    cloak: '#C8343E',
    legs: '#2E3450',
  });
  const [up, strikes] = [done(t, 0.04, 0.32), done(t, 0.46, 0.54)];
  // The shock jumps to full just after 0.53, as the fist lands, and dies away by 0.72. Ring,
  // rubble and shaking all run on it, with 1 - struck as their age.
  const struck = t > 0.53 ? 1 - done(t, 0.53, 0.72) : 0;
  const [leap, wins] = [done(t, 0.6, 0.78), stage.isLoop ? 0 : done(t, 0.8, 0.98)];
  const hit = t > 0.78 && !stage.isLoop ? 1 - done(t, 0.78, 0.9) : 0;
  // The foe climbs from 560 to 120 and ducks by 60 with the blow, which the hero's leap undoes. In
  // defeat it sinks by 330, to 450, and tips over by 14 degrees.
  const body = { x: 210, y: mix(560, 120, up) + 60 * strikes * (1 - leap) + 330 * wins, turn: 14 * wins };
  const horns = /demon|minotaur|boss/.test(kind)
    ? fill('M-92 -90Q-200 -120 -190 -250Q-130 -170 -50 -140ZM92 -90Q200 -120 190 -250Q130 -170 50 -140Z', '#F0E4CC')
    : '';
  const isRock = kind === 'golem';
  // The head is drawn around its own middle, so the foe can tilt it for the strike and for the
  // hit. The eyes grow with up and so light as it rises, and the added 1 keeps their height above
  // 0. The mouth opens downwards as the blow falls.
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
  // The arm is two strokes, 110 wide in the shade colour and 88 in the skin colour, which leaves a
  // dark rim of 11 on both sides. The x and y say where the fist ends up, measured from the foe.
  const fist = (side: number, x: number, y: number) =>
    line(`M${side * 250} -60Q${side * 400} ${mix(20, -60, strikes)} ${x} ${y}`, dim, 110) +
    line(`M${side * 250} -66Q${side * 390} ${mix(10, -70, strikes)} ${x} ${y}`, skin, 88) +
    disc(x, y + 20, 90, skin, 80) +
    times(3, i => line(`M${x - 40 + i * 38} ${y + 10}v52`, dim, 9));
  const raised = done(t, 0.34, 0.44) * (1 - strikes);
  // The inner mix lifts the left fist from y = 200 to -330 and the outer one brings it down to
  // 190. At full strike the outer one decides alone, so it doesn't matter that raised is back at 0
  // by then. The fist lands at about 210 - 430 * 0.94 = -194, close to the -200 where the ring and
  // the rubble start.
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
  // The hero's times are set against the foe's. He is back at x = -560 by 0.52, just before the
  // fist lands at 0.53, and in the air by the head at 0.78, when hit begins. The last beat lies
  // past the end and repeats the one at 0.94, so the winning pose holds. Shift a blow and its beat
  // has to shift too.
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
  // Narrow stages shrink the scene, but only by three quarters of what would be needed. A width of
  // 608 gives a fit of 0.8 and a scale of 0.85. Wide ones stop at 1.
  const fit = Math.min(1, stage.wide / 760);
  // The foe stands between two layers of ground. The front one is painted over its lower body,
  // which makes it rise out of the floor and sink back into it without a cut edge.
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
          // The age of the rubble, from 0 to 1. The product 4 * own * (1 - own) is 0 at both ends
          // and 1 halfway, so the stones fly up in an arc and come back to y = 420.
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
  // Below 0.2 the shaking stops outright. Above it the swing shrinks with the shock, from 13 down
  // to 2.6. The edges are added outside the shaken group and stay still.
  const shake = struck > 0.2 ? 13 * sway(time, 31) * struck : 0;
  return place(seen(place(scene, { scale: mix(1, fit, 0.75), y: 20 }), 1.02), { x: shake, y: shake }) + edges(0.55);
}

/**
 * Words for people that all the scenes below share, put in front of their own lists. An addition
 * here reaches all of them.
 */
export const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus oc hero heroine young old elf witch wizard mage knight warrior evil dark villain`;

/**
 * The tells and the drawings have to agree. Throne accepts "empty", which SEATED leaves out, and
 * that is how the scene without a ruler comes about. The foes named in giantfoe are the keys of
 * FOES, so a name added only here would be drawn as a golem.
 */
export const realms = {
  throne: {
    tells: [
      /\bthrone\b/,
      /\b(?:king|queen|prince|princess|villain\w*|emperor|empress|lord|demon|vampire|he|she|man|woman|girl|boy|ruler|lich|empty|snow\w*|ice)\b/,
    ],
    unless:
      /\b(?:melts?|thaw\w*|crown melts|steals?|thief|kneels?|kill\w*|fight\w*|dragon|cat|dog|dance\w*|kiss\w*|two|child|spring flowers|sleep\w*|asleep|walks?|runs?|game of)\b/,
    shows: `${FOLK} throne iceblue snow snowflake fall flake made empty nobody room sit emperor empress lord demon vampire ruler lich look up stare smile smirk laugh bored alone hall castle palace ice gold golden stone black red cloak cape eye open lean power torch candle slowly camera`,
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
} satisfies Record<string, Tableau>;
