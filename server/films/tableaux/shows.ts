/*
 * Turns a moment in time and a told description into one frame of SVG: a circus at night, a
 * tightrope walker peeling an orange, or a theatre stage. The table at the end ties word patterns
 * and vocabulary to a drawing function, and some of those functions search stage.told again to
 * choose details. Shapes are joined as strings, so whatever comes later in a sum lies on top. The
 * theatre scenes share their cloth, boards, arch and audience. Figures come from stage.player by
 * name, so names and looks must match those declared in the table.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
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
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** A circus that comes by night, and an old theatre. */

const [RED, DEEP, CREAM, GOLD] = ['#C8303A', '#8E1E2C', '#FBEBCB', '#F2C25A'];

/**
 * Stands on y 0 and is centred on x 0, so a caller can scale it up from the ground. Breath moves
 * width and height together: at 0 the eaves span 860 with the top at -470, at 1 they span 884 with
 * the top at -484.
 */
const tent = (breath: number) => {
  const stripes = 9;
  const [half, eave, top] = [430 + 12 * breath, -190, -470 - 14 * breath];
  const at = (i: number) => -half + (i * 2 * half) / stripes;
  return (
    times(stripes, i => {
      // Both edges come from the same formula, so neighbouring stripes meet without a gap. The
      // scallop under the eaves is red on a cream stripe and gold on a red one, which keeps it
      // visible. Nine is odd, so both outer stripes are red.
      const [a, b] = [at(i), at(i + 1)];
      const tone = i % 2 ? CREAM : RED;
      return (
        fill(`M${a} ${eave}Q${a * 0.42} ${eave - 130} 0 ${top}Q${b * 0.42} ${eave - 130} ${b} ${eave}Z`, tone) +
        fill(`M${a} ${eave}L${a * 0.94} 0H${b * 0.94}L${b} ${eave}Z`, tone) +
        fill(`M${a} ${eave - 4}H${b}V${eave + 22}Q${(a + b) / 2} ${eave + 62} ${a} ${eave + 22}Z`, i % 2 ? RED : GOLD)
      );
    }) +
    fill(
      `M${half * 0.3} ${eave}Q${half * 0.2} ${eave - 130} 0 ${top}Q${half * 0.42} ${eave - 130} ${half} ${eave}L${half * 0.94} 0H${half * 0.3}Z`,
      '#3A0E22',
      { opacity: 0.3 },
    ) +
    fill('M-74 0Q-70 -150 0 -186Q70 -150 74 0Z', '#FFE7A0') +
    fill('M-74 0Q-70 -150 0 -186Q-34 -90 -44 0ZM74 0Q70 -150 0 -186Q34 -90 44 0Z', DEEP) +
    line(`M0 ${top}V${top - 70}`, '#3A2A3A', 7)
  );
};

/** Grown out of the grass between two goals, and full of small lights that go out one by one. */
function circus(time: number, stage: Stage) {
  const { told } = stage;
  // Up to two words may stand between the verb and its ending, so "go slowly out" matches, and
  // "one by one" is enough without a verb. If nothing matches, left stays 1 and no light is put
  // out.
  const goOut =
    /\b(?:go|goes|going|turn|turns|turning|switch\w*) (?:\w+ ){0,2}(?:out|off|dark)\b|\bone (?:by one|after)/.test(
      told,
    );
  const comesUp = /\b(?:appears?|appearing|grows?|lands?|rises?|pops? up)\b/.test(told);
  const t = turned(time, stage);
  const breath = sway(time, 2);
  const up = comesUp ? done(time, 0.15, 0.6) : 1;
  // The share of light that remains. Fireflies, the glow on the tent, the doorway and the dark
  // layer all depend on it, so they fade together.
  const left = goOut ? 1 - done(t, 0.08, 0.94) : 1;
  const fireflies = many(150, 7, ({ between, next }, i) => {
    const isAbove = i % 3 > 0;
    const [px, py] = [between(-840, 840), isAbove ? between(-430, 40) : between(120, 420)];
    // Each has its own moment.
    const own = goOut ? Math.min(1, Math.max(0, (left - next() * 0.94) * 22)) : 1;
    // A fly fades while left passes its own threshold. A draw of 0.5 puts that at 0.47, so the fly
    // starts to dim at about 0.515 and is out at 0.47. The 0.94 leaves room for the fade, so draws
    // up to 1 still start fully lit.
    const glow = own * (0.6 + 0.4 * sway(time, 2, i * 0.37));
    const [x, y] = [px + 24 * sway(time, 1, i * 0.21), py + 16 * sway(time, 2, i * 0.13)];
    return glow < 0.03 ? '' : shine(x, y, 34, '#C8FF6A', glow) + disc(x, y, 5, '#F6FFC8', 5, { opacity: glow });
  });
  // The fireflies come after the dark layer, which would otherwise dull them. The tent's vertical
  // scale is kept at 0.001 or more, so at the start of its rise it is flat but not scaled to zero.
  const scene =
    sky(['#070A22', '#141A48', '#2C2E68'], -450, 160) +
    starlight(70, 120) +
    times(
      11,
      i =>
        rect(-960 + i * 180, 70 - ((i * 37) % 50), 130, 200, '#0E1434') +
        ((i * 7) % 3 ? '' : rect(-930 + i * 180, 96, 16, 22, '#FFC860')),
    ) +
    rect(-1300, 160, 2600, 1200, '#173A2E') +
    times(7, i =>
      fill(`M${-1400 + i * 400} 160H${-1200 + i * 400}L${-1900 + i * 620} 900H${-2240 + i * 620}Z`, '#1C4636'),
    ) +
    line('M-1300 250H1300', '#C8DCC8', 7, { opacity: 0.6 }) +
    [-1, 1].map(side => line(`M${side * 720} 236V90H${side * 560}V216`, '#E4ECE8', 9)).join('') +
    shine(0, 150, 760, '#FFB45A', 0.5 * (0.25 + 0.75 * left) * up) +
    disc(0, 262, 470 * up, '#0A1E1A', 26, { opacity: 0.6 }) +
    place(
      `<g transform="scale(${mix(0.7, 1, up) * (1 + 0.012 * breath)} ${Math.max(0.001, up) * (1 + 0.02 * breath)})">${tent(breath)}</g>`,
      { y: 262 },
    ) +
    shine(0, 190, 210, '#FFE090', (0.4 + 0.1 * breath) * (0.2 + 0.8 * left) * up) +
    (goOut ? dark(0.5 * (1 - left), '#04061A') : '') +
    fireflies;
  // In a loop the zoom follows the breath, because one that grew with time would jump back at the
  // restart.
  return seen(scene, mix(1.04, 1.16, stage.isLoop ? 0.5 + 0.1 * breath : time), 0, 30) + edges(0.6);
}

/** Seen from below, where the peel comes down. */
function orange(time: number, stage: Stage) {
  const t = turned(time, stage);
  const peel = done(t, 0.05, 0.86);
  // The centre of the fruit. The peel and the hand are placed from it too, but the walker is not
  // and has to be moved separately.
  const [x, y] = [128, -58];
  // Builds the peel from points, 14 to a turn, each 5.1 lower than the last before the wobble of
  // the turn. It grows by adding points at the lower end: 44 at peel 0.5 and 87 at peel 1.
  const coil = () => {
    const turns = 6.2 * peel;
    const steps = Math.ceil(turns * 14);
    // A line needs two points, so nothing is drawn until the peel has begun.
    if (steps < 2) return '';
    const at = Array.from({ length: steps }, (_, i) => {
      const a = (i / 14) * Math.PI * 2;
      const wide = 30 + 5 * Math.sin(i / 20);
      // The sway is weighted by i / 80, so the peel stays fixed at the orange and swings most at
      // its free end.
      return `${(x + wide * Math.sin(a) + 8 * sway(time, 2) * (i / 80)).toFixed(1)} ${(y + 24 + i * 5.1 + 9 * Math.cos(a)).toFixed(1)}`;
    });
    return line(`M${at.join('L')}`, '#C8641A', 17) + line(`M${at.join('L')}`, '#FF9A3A', 11);
  };
  // Comes up from y 560 to 306 under the peel, and is in place at 0.8, shortly before the peel is
  // finished at 0.86.
  const hand = (up: number) =>
    place(
      fill(
        'M-130 300Q-110 120 -96 70Q-92 20 -70 -30Q-58 -50 -48 -32L-52 18Q-40 -52 -26 -70Q-10 -80 -6 -58L-12 14Q6 -50 20 -60Q36 -62 34 -42L20 24Q40 -22 56 -26Q70 -24 64 -6L44 60Q80 40 96 44Q108 54 90 70Q50 110 40 140Q60 220 70 300Z',
        '#E0A67E',
      ) + fill('M-96 70Q-30 110 40 140Q60 220 70 300H10Q0 180 -96 70Z', '#B87A58'),
      { x: x + 30, y: mix(560, 306, up), scale: 1.05 },
    );
  const scene =
    sky(['#1A0E34', '#34184E', '#5A2A5A']) +
    times(18, i =>
      fill(`M0 -420L${-1500 + i * 170} 620H${-1420 + i * 170}Z`, i % 2 ? '#7A2440' : '#E8C8A0', { opacity: 0.34 }),
    ) +
    many(46, 5, ({ between }, i) => {
      const [px, py] = [between(-850, 850), between(-430, -60)];
      return shine(px, py, 26, '#C8FF6A', 0.5 + 0.4 * sway(time, 2, i * 0.3));
    }) +
    shine(0, -60, 560, '#FFE2A0', 0.55) +
    line('M-1200 -2Q0 34 1200 -2', '#F4E2C0', 9) +
    stage.player('walker', { x: 0, y: 196 + 4 * sway(time, 1), high: 480, look: 'peel' }) +
    place(disc(0, 0, 27, '#FF9A3A') + disc(-7, -8, 12, '#FFC07A'), { x, y }) +
    coil() +
    hand(done(t, 0.5, 0.8));
  return seen(scene, 1.4, 70, 40) + edges(0.6);
}

/**
 * Hangs from x 0 to the right, centred on y 0, with a dark and a light strip every 74. The number
 * of repeats is rounded up: a width of 820 gets 12, and the last light strip ends at 872.
 */
const folds = (width: number, tone: string, shade: string, light: string) =>
  rect(0, -620, width, 1240, tone) +
  times(Math.ceil(width / 74), i => rect(i * 74, -620, 30, 1240, shade) + rect(i * 74 + 46, -620, 12, 1240, light));

/**
 * Has to be drawn after the curtains, whose upper ends it hides. The scallops begin 2 above the
 * lower edge of the red field, so no seam shows.
 */
const arch = () =>
  rect(-1300, -1300, 2600, 910, DEEP) +
  times(15, i => fill(`M${-1040 + i * 140} -392h140q-10 74 -70 78q-60 -4 -70 -78Z`, i % 2 ? '#B02A36' : '#A02430')) +
  times(15, i => line(`M${-1036 + i * 140} -384q10 64 66 66q56 -2 66 -66`, GOLD, 7)) +
  rect(-1300, -410, 2600, 22, GOLD);

const audience = (time: number, claps: boolean) =>
  times(19, i => {
    const x = -900 + i * 100;
    const bob = claps ? 10 * Math.abs(sway(time, 7, i / 5)) : 2 * sway(time, 1, i / 4);
    // Both hands use the same sway with opposite signs, so they meet: at -1 both tips are at x 0,
    // at 1 they are at -16 and 16.
    return place(
      disc(0, -70, 38, '#0E0710') +
        fill('M-70 90Q-66 -24 0 -28Q66 -24 70 90Z', '#0E0710') +
        (claps
          ? line(
              `M-42 20L${-8 - 8 * sway(time, 9, i / 3)} -96M42 20L${8 + 8 * sway(time, 9, i / 3)} -96`,
              '#0E0710',
              18,
            )
          : ''),
      { x, y: 430 - bob + (i % 2) * 14 },
    );
  });

const boards = (tone: string, shade: string) =>
  rect(-1300, 220, 2600, 1000, tone) + times(17, i => line(`M${-800 + i * 100} 220L${-1700 + i * 212} 900`, shade, 5));

/** It opens, it comes down, and somebody takes their bow. */
function curtain(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Gives the direction of the curtain. It also counts when no curtain is told, since the audience
  // is left out if something falls and nobody claps.
  const falls = /\b(?:clos\w*|comes? down|coming down|falls?|falling|drops?|lowers?|last bow)\b/.test(told);
  // Words for up and down choose one cloth that is raised or lowered. Others give two halves that
  // part sideways: "the curtain falls" is hung, "the curtain closes" is not.
  const isHung = /\b(?:up|down|rises?|rais\w*|lowers?|falls?|drops?)\b/.test(told);
  // Without a curtain that moves, the play has begun.
  const open = !/\bcurtain/.test(told) ? 1 : falls ? 1 - done(t, 0.3, 0.95) : done(t, 0.12, 0.7);
  // The word "empty" outweighs any person named, and the lamp then stands where the actor would.
  const hasActor =
    !/\bempty\b/.test(told) &&
    /\b(?:act(?:or|ress)|woman|man|lady|lear|king|queen|singer|girl|boy|dancer|she|he)\b/.test(told);
  const bows = /\bbows?\b|\bbowing\b/.test(told);
  const claps = /\b(?:clap\w*|applau\w*|cheer\w*|audience|people)\b/.test(told);
  const roses = /\broses?|\bflowers?/.test(told);
  // Rises between 0.12 and 0.24 and goes back between 0.5 and 0.62. It is only compared with 0.4,
  // so it switches the look and does not blend the two.
  const bend = bows ? done(t, 0.12, 0.24) - done(t, 0.5, 0.62) : 0;
  const half = folds(820, RED, '#A8242E', '#DC4A4E');
  // Hung, the hem ends at y 340 when closed, below the actor's feet at 322, and at -300 when open.
  // The halves are fixed at 960 on either side: 820 scaled by 1.18 reaches about 8 past the
  // middle, so no slit stays open, and 0.3 draws them back to 714.
  const cloth = isHung
    ? place(place(folds(2400, RED, '#A8242E', '#DC4A4E'), { x: -1200 }) + rect(-1200, 596, 2400, 34, GOLD), {
        y: -290 - 640 * open,
      })
    : [-1, 1]
        .map(side =>
          place(`<g transform="scale(${mix(1.18, 0.3, open)} 1)">${place(half, { x: -820 })}</g>`, {
            x: side * 960,
            flip: side < 0,
          }),
        )
        .join('');
  // Actor and roses come before the cloth so that it can cover them, and the arch and audience
  // come after it because they are nearer.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1420') +
    shine(0, -140, 760, '#C87A4A', 0.4) +
    boards('#7A4A30', '#5E3622') +
    fill('M-90 -460L90 -460L330 330H-330Z', '#FFEFC0', { opacity: 0.2 * open }) +
    disc(0, 318, 340, '#FFEFC0', 56, { opacity: 0.42 * open }) +
    (hasActor
      ? stage.player('actor', { x: 0, y: 322, high: 520, look: bend > 0.4 ? 'bow' : 'stand' })
      : place(
          rect(-8, -210, 16, 210, '#1E1A22') +
            rect(-60, -10, 120, 14, '#1E1A22') +
            line('M-26 -262Q0 -300 26 -262L14 -214H-14Z', '#8A8A94', 4) +
            shine(0, -244, 120, '#FFE9A0', 0.8) +
            disc(0, -246, 19, '#FFF6D0'),
          { y: 318 },
        )) +
    (roses
      ? many(14, 6, ({ between }, i) => {
          // Rose i starts at 0.2 + 0.035 i and flies for 0.25, so the last of the 14 lands at
          // 0.905.
          const own = Math.min(1, Math.max(0, (t - 0.2 - i * 0.035) * 4));
          if (own <= 0) return '';
          // Drawn after the early return without harm to the order: roses start in the order of i,
          // so all earlier ones have already made their draw.
          const tx = between(-330, 330);
          return place(line('M0 0L40 26', '#3E8A4E', 7) + disc(0, 0, 17, '#E2304A') + disc(-3, -3, 8, '#A81E34'), {
            x: mix(tx * 2, tx, own),
            y: mix(520, 336 + (i % 4) * 14, own) - 500 * own * (1 - own),
            turn: 400 * own + i * 40,
          });
        })
      : '') +
    cloth +
    arch() +
    (claps || !falls ? audience(time, claps || bows) : '');
  return seen(scene, mix(1, 1.1, done(time, 0, 1)), 0, 10) + edges(0.6);
}

/** She has stopped, and only somebody below the boards knows that it isn't acting. */
function forgotten(time: number, stage: Stage) {
  const t = turned(time, stage);
  const low = done(t, 0.46, 0.7);
  const near = done(t, 0.05, 0.95);
  const whisper = done(t, 0.6, 0.8);
  // These names must exist as looks of the actor in the table. She turns to the box at 0.5, and
  // its light grows from 0.6.
  const look = t < 0.2 ? 'plays' : t < 0.5 ? 'lost' : 'looks';
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E0E18') +
    place(folds(2600, '#8E1E2C', '#74182A', '#A83040'), { x: -1300, y: -330 }) +
    boards('#6A4030', '#50301F') +
    fill('M-120 -1000L120 -1000L300 340H-300Z', '#FFF0C8', { opacity: 0.26 }) +
    disc(0, 326, 310, '#FFF0C8', 46, { opacity: 0.5 }) +
    stage.player('actor', { x: -20, y: 330, high: 640, look }) +
    // The prompter's box: a hood, a torch and an open book.
    place(
      shine(0, -20, 300, '#FFD070', 0.4 + 0.4 * whisper) +
        fill('M-130 60Q-130 -84 0 -88Q130 -84 130 60Z', '#3A2418') +
        fill('M-106 60Q-104 -60 0 -64Q104 -60 106 60Z', '#FFC860', { opacity: 0.35 + 0.4 * whisper }) +
        disc(0, 8, 34, '#20121A') +
        fill('M-58 70Q-50 36 0 36Q50 36 58 70Z', '#20121A') +
        fill('M-60 52L0 62L60 52V74L0 84L-60 74Z', CREAM),
      { x: 290, y: 350 },
    ) +
    dark(0.12 * low);
  return seen(scene, mix(1, 1.26, near), mix(0, 90, near), mix(0, 60, near)) + edges(0.72);
}

/** Blow, winds: it is paper, and four hundred people are cold. */
function tempest(time: number, stage: Stage) {
  // A flash lasts 0.018 to either side of its moment. Those at 0.16 and 0.2 leave a gap of 0.004,
  // which makes them flicker as a pair.
  const flash = [0.16, 0.2, 0.46, 0.5, 0.78].some(one => Math.abs(time - one) < 0.018) ? 1 : 0;
  const cloud = (x: number, y: number, i: number) =>
    place(
      line('M0 0V-700', '#8A6A4A', 5) +
        fill(
          'M-190 40Q-230 -30 -150 -50Q-130 -120 -40 -100Q20 -160 90 -100Q180 -110 180 -40Q230 10 170 40Z',
          i % 2 ? '#3E4A66' : '#52607E',
        ) +
        line('M-150 20Q-60 0 0 18T150 14', '#7A88A4', 7),
      { x: x + 26 * sway(time, 2, i / 3), y, turn: 3 * sway(time, 2, i / 4) },
    );
  const scene =
    rect(-1300, -1300, 2600, 2600, flash ? '#5A5E8A' : '#1C1A30') +
    shine(0, -100, 800, '#4A5A9A', 0.5) +
    boards('#5A3E30', '#443024') +
    fill('M-100 -1000L100 -1000L330 330H-330Z', '#DCE6FF', { opacity: 0.2 + 0.2 * flash }) +
    disc(0, 322, 330, '#DCE6FF', 50, { opacity: 0.4 }) +
    [-560, -220, 260, 580].map((x, i) => cloud(x, -290 + (i % 2) * 60, i)).join('') +
    (flash
      ? line('M300 -400L230 -220L300 -210L190 -10', '#FFF8D0', 13) +
        line('M-420 -380L-470 -230L-410 -222L-480 -80', '#FFF8D0', 9)
      : '') +
    stage.player('actor', {
      x: 10 * sway(time, 2),
      y: 326,
      high: 660,
      look: Math.floor(time * 7) % 3 ? 'rages' : 'points',
    }) +
    many(120, 8, ({ between }) => {
      // The speed is rounded to 1, 2 or 3 whole falls, so a sheet is at the same height at time 1
      // as at time 0. Its 720 degrees are two full turns, so it does not jump on starting again.
      const fall = (time * Math.round(between(1, 3)) + between(0, 1)) % 1;
      const x = between(-900, 900) + 240 * fall + 30 * Math.sin(fall * 12);
      return place(rect(-9, -6, 18, 12, '#FFFFFF'), { x, y: -470 + 960 * fall, turn: 720 * fall });
    }) +
    [-1, 1].map(side => place(folds(300, RED, '#A8242E', '#DC4A4E'), { x: side > 0 ? 640 : -940 })).join('') +
    arch() +
    audience(time, false);
  // The jolt of a flash moves the scene but not the edges, which are added outside it.
  return place(seen(scene, mix(1.04, 1.26, time), 0, mix(0, -40, time)), { x: flash * 4 }) + edges(0.6);
}

const CIRCUS = /\b(?:circus|big top|tent)\b/;
const HOUSE = 'theatre theater stage curtain spotlight light audience people hall velvet seat crowd';

/**
 * The bowing and curtain entries share one drawing function, so their actors need the same looks,
 * stand and bow. In the circus entry, the lookahead lets "inside it" pass although "inside" alone
 * is a match.
 */
export const shows = {
  circus: {
    tells: [CIRCUS, /\b(?:night|firef\w+|glow\w*|lights?|appears?|breath\w*|field|evening)\b/],
    unless:
      /\b(?:clown|lion|elephant|acrobat|tightrope|man|woman|girl|boy|she|he|walk\w*|burn\w*|fire|ringmaster|inside)\b(?! (?:it|there|are|thousands))/,
    shows: `circus tent top field football soccer goal pitch firefly lamp bulb roof grass stripe star village town breathe appear grow rise land glow shine go turn switch animal repeat hundred thousand magic inside pop`,
    draw: circus,
  },
  orange: {
    tells: [/\b(?:tightrope|rope|wire|high ?wire)\b/, /\b(?:orange|peel\w*)\b/],
    shows:
      'tightrope rope wire highwire circus tent orange peel skin spiral fall sit woman girl walker acrobat artist lady hand land catch firefly light long drop come',
    players: () => ({
      walker: {
        told: 'a woman with black curly hair in a red dress',
        looks: { peel: { pose: 'play', feel: 'smirk' } },
      },
    }),
    draw: orange,
  },
  forgotten: {
    tells: [
      /\b(?:actress|actor|star|diva|performer|lady of the theatre|king lear)\b/,
      /\b(?:forg\w+|lost|lines|words|prompt\w*)\b/,
    ],
    unless: /\b(?:dressing room|mirror|bow|street)\b/,
    shows: `${HOUSE} actress actor star performer woman man lady forget lose line word text prompter prompt box help look face see know robe king lear silk crown stand turn whisper torch book sit under play`,
    // The order of the tests matters: a man is chosen if no actress is named, then a robe, king or
    // lear makes a queen, and anything else gives the woman in a gown.
    players: told => ({
      actor: {
        told:
          /\b(?:actor|man|he)\b/.test(told) && !/\bactress\b/.test(told)
            ? 'an old man with white hair in a red robe'
            : /\brobe|\bking|\blear/.test(told)
              ? 'an old queen with white hair in a red robe'
              : 'an old woman with white hair in a red gown',
        looks: {
          plays: { pose: 'point', feel: 'shout' },
          lost: { pose: 'muse', feel: 'worry' },
          looks: { pose: 'tuck', feel: 'fear' },
        },
      },
    }),
    draw: forgotten,
  },
  tempest: {
    tells: [/\b(?:lear|actress|actor|theat\w+|stage)\b/, /\b(?:storm|thunder|lightning|winds?|tempest)\b/],
    unless: /\b(?:ship|sea|captain|lighthouse|field|street|backstage|roof)\b/,
    shows: `${HOUSE} king lear queen actress actor woman man old storm thunder lightning wind tempest paper snow fall scream shout rage cry arm hand raise up sky robe crown play rain cheek blow`,
    players: told => ({
      actor: {
        told:
          /\b(?:actor|man|he|his)\b/.test(told) && !/\b(?:woman|actress|she|her)\b/.test(told)
            ? 'an old king with a white beard in a red robe'
            : 'an old queen with white hair in a red robe',
        looks: { rages: { pose: 'up', feel: 'shout' }, points: { pose: 'throw', feel: 'shout' } },
      },
    }),
    draw: tempest,
  },
  bowing: {
    tells: [
      /\b(?:bows?|bowing|ghost ?light|empty (?:theat\w+|stage))\b/,
      /\b(?:stage|theat\w+|audience|applause|roses|flowers|bulb)\b/,
    ],
    unless: /\b(?:ship|arrow|curtains?|dough|king and|each other|prompter\w*|mirror|street|violin)\b/,
    shows: `${HOUSE} bow ghostlight ghost lamp bulb stand middle rose flower throw clap applaud applause cheer actress actor woman man lady queen king lear singer dancer girl boy take last empty alone kiss smile people everybody land`,
    players: told => ({
      actor: {
        told:
          /\b(?:man|actor|he|king)\b/.test(told) && !/\b(?:woman|she|her)\b/.test(told)
            ? 'a man in a black suit'
            : /\bold|\blear|\bactress/.test(told)
              ? 'an old woman with white hair in a red gown'
              : 'a woman in a red gown',
        looks: { stand: { pose: 'stand', feel: 'smile' }, bow: { pose: 'bow', feel: 'smile' } },
      },
    }),
    draw: curtain,
  },
  curtain: {
    tells: [
      /\bcurtains?\b/,
      /\b(?:theat\w+|stage|red|velvet|play|audience|bow\w*)\b/,
      /\b(?:open\w*|clos\w*|rise\w*|rising|rais\w*|go|goes|going|come|comes|coming|falls?|drops?|part|lower\w*|lift\w*)\b/,
    ],
    unless: /\b(?:window|shower|bed\w*|bathroom|hand|knife|behind)\b/,
    shows: `${HOUSE} open close rise raise go come fall drop part lower lift clap applaud applause cheer bow take last actress actor woman man lady queen king lear dress robe singer dancer rose flower throw play premiere`,
    // The queen is tested first because "king" alone would give the man in a suit. So "the actress
    // as king lear" becomes a queen, and "the king bows" a man.
    players: told => ({
      actor: {
        told:
          /\b(?:lear|king)\b/.test(told) && /\b(?:woman|actress|lady|she|her)\b/.test(told)
            ? 'an old queen with white hair in a red robe'
            : /\b(?:man|actor|he|king)\b/.test(told)
              ? 'a man in a black suit'
              : /\bold\b/.test(told)
                ? 'an old woman with white hair in a red gown'
                : 'a woman in a red gown',
        looks: { stand: { pose: 'stand', feel: 'smile' }, bow: { pose: 'bow', feel: 'smile' } },
      },
    }),
    draw: curtain,
  },
} satisfies Record<string, Tableau>;
