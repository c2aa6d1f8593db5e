/*
 * Draws three quiet still lifes as strings of SVG: a page being written on, a snow globe and rows
 * of candles. Its drawing functions take a moment between 0 and 1 and a stage, and work the
 * picture out from these alone, so a frame can be drawn without the one before it. Words in the
 * told wish choose variants, such as a pen for a feather or candles that go out. A loop keeps its
 * view still, while a single shot slowly closes in. The table at the end ties the drawings to the
 * words that call for them.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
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
  sway,
  type Tableau,
  times,
} from './kit';
import { candle } from './things';

/** Things on a table that are alive in their way. */

/** What it writes is as long as a life. */
function writes(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // A quill or feather wins over a pen, so "a feather pen" gets the feather although the word pen
  // is there too.
  const isPen = /\b(?:pen|fountain pen|pencil)\b/.test(told) && !/\bquill|\bfeather/.test(told);
  const lines = 6;
  // A loop has the page full at about 0.93, which leaves time to fade the ink before the start
  // comes round again. A single shot begins with 0.6 of the first line written and stops at 0.96,
  // within the last line.
  const t = isLoop ? Math.min(1, 1.08 * time) : 0.1 + 0.86 * time;
  const all = t * lines;
  // At t = 1 the floor would give row 6, which has no length, so the row is held at 5 and part
  // comes out as 1. At t = 0.54, all is 3.24: three full lines, and 0.24 of the fourth.
  const row = Math.min(lines - 1, Math.floor(all));
  const part = Math.min(1, all - row);
  const from = -330;
  const long = (i: number) => [620, 660, 560, 640, 600, 300][i]!;
  const script = (i: number, own: number) => {
    // A stroke is 13 wide, so a full first line of 620 has 47 of them. Rounding down keeps the ink
    // from running ahead of the pen's tip.
    const count = Math.floor((long(i) / 13) * own);
    if (count < 2) return '';
    const d = times(count, j => {
      const x = from + j * 13;
      // Every ninth place lifts the pen and makes the space between two words. Adding three per
      // line shifts the spaces, so that they don't all stand below one another.
      const isGap = (j + i * 3) % 9 === 0;
      // Heights come from the indices and not from chance, because a letter must keep its shape in
      // every frame once it is written. The curve that uses them goes 7 and then 6 to the right
      // and ends on the baseline again.
      const up = isGap ? 0 : [15, 7, 22, 9, 13, 30, 8][(j * 5 + i * 2) % 7]!;
      return isGap
        ? `M${x + 9} ${-150 + i * 62}`
        : `${j === 0 ? `M${x} ${-150 + i * 62}` : ''}q3 ${-up} 7 ${-up * 0.5}t6 ${up * 0.5}`;
    });
    return line(d.startsWith('M') ? d : `M${from} ${-150 + i * 62}${d}`, '#2E2230', 4.5);
  };
  // Follows the same row and part as the script, so any change to the line spacing of 62 or to the
  // left margin must be made in both.
  const tip = { x: from + long(row) * part, y: -152 + row * 62 + 4 * sway(time, 40) };
  // Only a loop wipes its page, from 0.94 on. The same number carries the pen back to the
  // beginning of the first line, lifted by 40, while the ink grows pale.
  const fade = isLoop ? 1 - done(time, 0.94, 1) : 1;
  const feather =
    fill('M0 0Q10 -60 44 -120Q110 -300 250 -400Q270 -300 210 -190Q150 -100 60 -60Q24 -30 0 0Z', '#F8F4EC') +
    fill('M0 0Q24 -30 60 -60Q150 -100 210 -190Q270 -300 250 -400Q180 -240 60 -80Z', '#D0CCD8') +
    line('M0 0Q70 -110 250 -400', '#A8A0AC', 5) +
    times(9, i => line(`M${70 + i * 18} ${-110 - i * 28}l${40 - i} ${-4 + i}`, '#B8B4C0', 3, { opacity: 0.7 })) +
    fill('M0 0L14 -34L24 -26Z', '#3A2E3A');
  const pen =
    line('M6 -12L190 -320', '#1E2A4A', 30) +
    line('M130 -220L190 -320', '#2E3E6A', 34) +
    fill('M0 0L22 -46L40 -34Z', '#E0B850') +
    line('M120 -204l22 14', '#E0B850', 9);
  // What comes later is painted over what came before: table, glow, paper, script, then the pen.
  // Page, script and pen share one place, so they lean by -3 together and the tip stays on its
  // line.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E2620') +
    times(8, i => line(`M-1300 ${-400 + i * 130}H1300`, '#341E1A', 8)) +
    shine(-560, -120, 900, '#FFB85A', 0.62 + 0.04 * sway(time, 5)) +
    place(
      rect(-430, -330, 860, 900, '#000000', 6, { opacity: 0.25 }) +
        fill('M-440 -336Q-200 -350 0 -338T440 -340Q452 -60 440 240T446 700H-446Q-432 200 -440 -60Z', '#F0DCAE') +
        fill('M-440 -336Q-400 -200 -424 0T-430 700H-446Q-432 200 -440 -60Z', '#C8A468', { opacity: 0.6 }) +
        (/\b(?:title|first|once upon|chapter)\b/.test(told)
          ? line('M-130 -240q30 -40 60 0t60 0t60 0t60 0', '#8A2A34', 9)
          : '') +
        `<g opacity="${fade}">${times(row + 1, i => script(i, i < row ? 1 : part))}</g>` +
        (fade > 0.9
          ? place(isPen ? pen : feather, { ...tip, turn: 3 * sway(time, 20) })
          : place(isPen ? pen : feather, { x: mix(tip.x, from, 1 - fade), y: mix(tip.y, -152, 1 - fade) - 40 })),
      { x: 60, y: 30, turn: -3 },
    ) +
    place(candle(time), { x: -600, y: 180, scale: 1.5 }) +
    place(
      disc(0, 6, 84, '#000000', 15, { opacity: 0.4 }) +
        fill('M-70 0Q-84 -70 -40 -90H40Q84 -70 70 0Z', '#2A3A5E') +
        disc(0, -92, 42, '#1A1420', 12) +
        disc(0, -94, 44, 'none', 13, { stroke: '#4A5E8A', strokeWidth: 9 }) +
        line('M-48 -60Q-56 -36 -50 -14', '#8AA4D8', 7, { opacity: 0.6 }),
      { x: 620, y: 150, scale: 1.1 },
    );
  return (
    seen(scene, isLoop ? 1.03 : mix(1.02, 1.2, time), isLoop ? 0 : mix(0, 50, time), isLoop ? 0 : mix(0, 10, time)) +
    edges(0.68)
  );
}

/**
 * A circle of radius 262, cut flat at 215, where the wooden foot covers the cut. The same outline
 * clips the winter inside and is stroked as the glass, so the two can't drift apart.
 */
const GLASS = 'M-262 0A262 262 0 1 1 262 0A262 262 0 0 1 150 215H-150A262 262 0 0 1 -262 0Z';
const DOME = clipTo(GLASS);

/** A whole winter, and it fits on a shelf. */
function globe(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Rises from 0 to 1 between 0.02 and 0.06 and is back at 0 by 0.34, so the globe stands level
  // for the rest of the shot. A loop is never shaken.
  const shakes =
    !isLoop && /\b(?:shak\w*|hand|picks?)\b/.test(told) ? (1 - done(time, 0.26, 0.34)) * done(time, 0.02, 0.06) : 0;
  const tilt = 11 * sway(time, 12) * shakes;
  // Half of this is the share that circling has in a flake's place; plain falling has the rest. It
  // grows from a quarter to a half by 0.3, and in a loop it is a half throughout.
  const swirl = isLoop ? 1 : 0.5 + 0.5 * done(time, 0.06, 0.3);
  const inside =
    rect(-300, -300, 600, 600, '#1E2E5A') +
    shine(0, -60, 330, '#5A7AC8', 0.7) +
    times(5, i =>
      fill(
        `M${-300 + i * 120} 130L${-220 + i * 120} ${-60 - ((i * 37) % 70)}L${-130 + i * 120} 130Z`,
        i % 2 ? '#3A4E86' : '#4A5E98',
      ),
    ) +
    times(6, i => {
      const x = -170 + i * 68;
      return (
        times(3, j => fill(`M${x - 30 + j * 8} ${130 - j * 30}H${x + 30 - j * 8}L${x} ${80 - j * 30}Z`, '#2E5A54')) +
        fill(`M${x - 9} ${42}L${x} ${20}L${x + 9} ${42}Z`, '#F4F8FC')
      );
    }) +
    [-96, 0, 92]
      .map(
        (x, i) =>
          rect(x - 36, 74 - i * 4, 72, 76, ['#C8484A', '#E0B060', '#5A8AB0'][i]!) +
          fill(`M${x - 48} ${78 - i * 4}L${x} ${30 - i * 4}L${x + 48} ${78 - i * 4}Z`, '#F4F8FC') +
          rect(x - 12, 96, 24, 26, '#FFE08A') +
          shine(x, 108, 60, '#FFC860', 0.8),
      )
      .join('') +
    rect(20, 10, 26, 70, '#D8D0C4') +
    fill('M12 12L33 -50L54 12Z', '#8A4A4A') +
    disc(0, 216, 300, '#F4F8FC', 80) +
    many(130, 4, ({ between, next }, i) => {
      // Flakes fall one, two or three whole times, and the remainder brings them back to the top.
      // A flake that starts at 0.7 and falls twice is at 0.5 when time is 0.4. Whole numbers make
      // the end of a loop meet its beginning.
      const own = (next() + time * (1 + (i % 3))) % 1;
      // One full round for each flake, odd ones one way and even ones the other, which also closes
      // the loop. Time is only added after the draw, so the draws are the same in number and order
      // in every frame.
      const turn = between(0, 6.283) + time * 6.283 * (i % 2 ? 1 : -1);
      const r = between(40, 250);
      return disc(
        mix(between(-240, 240), r * Math.cos(turn), 0.5 * swirl),
        mix(-260 + 440 * own, r * 0.8 * Math.sin(turn) - 30, 0.5 * swirl),
        between(3, 8),
        '#FFFFFF',
        undefined,
        { opacity: 0.9 },
      );
    });
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A2A30') +
    rect(-1300, -420, 2600, 780, '#54323A') +
    many(16, 6, ({ between, pick }, i) =>
      disc(
        between(-850, 850),
        between(-420, 240),
        between(30, 80),
        pick(['#FFB45A', '#E86A5A', '#F4D08A']),
        undefined,
        { opacity: 0.2 + 0.06 * sway(time, 1, i / 9) },
      ),
    ) +
    rect(-1300, 330, 2600, 900, '#8A5236') +
    rect(-1300, 330, 2600, 14, '#C0805A') +
    place(
      disc(0, 300, 230, '#000000', 22, { opacity: 0.4 }) +
        `<g clip-path="${DOME}">${inside}</g>` +
        fill(GLASS, 'none', { stroke: '#DCE8FA', strokeWidth: 11, opacity: 0.7 }) +
        line('M-190 -90Q-150 -190 -50 -220', '#FFFFFF', 17, { opacity: 0.65 }) +
        disc(-206, -40, 11, '#FFFFFF', 15, { opacity: 0.6 }) +
        fill('M-160 206H160L206 300H-206Z', '#7A4428') +
        rect(-176, 196, 352, 24, '#A8683E', 8) +
        rect(-216, 290, 432, 26, '#A8683E', 8) +
        rect(-70, 232, 140, 40, '#E0B860', 6),
      { x: 0, y: 30, turn: tilt, scale: 1.04 },
    ) +
    place(candle(time), { x: 480, y: 350, scale: 0.9 }) +
    times(3, i =>
      place(fill('M0 0Q-40 -30 -90 -16Q-50 10 0 0Z', '#3E7A4A') + disc(0, 0, 12, '#D8303E'), {
        x: -480 + i * 30,
        y: 346 - i * 8,
        turn: i * 60,
      }),
    );
  return seen(scene, isLoop ? 1.02 : mix(1, 1.24, time), 0, isLoop ? 0 : mix(0, 10, time)) + edges(0.55);
}

/** Each for somebody. */
function candles(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Going out is asked first and rules out lighting up, so a wish with both kinds of words
  // darkens. With neither, or in a loop, the candles simply burn.
  const goOut = !isLoop && /\b(?:go(?:es)? out|blow\w*|put out|extinguish\w*|die|dies)\b/.test(told);
  const light = !isLoop && !goOut && /\b(?:light\w* up|lit one|one by one|lights? (?:a|the|another))\b/.test(told);
  const flame = (i: number, lean: number) =>
    place(fill('M0 0Q-17 -20 0 -58Q17 -20 0 0Z', '#FF9A2E') + fill('M0 -3Q-9 -16 0 -38Q9 -16 0 -3Z', '#FFF0A8'), {
      turn: lean,
      scale: 1 + 0.08 * sway(time, 5, i / 7),
    });
  const one = (x: number, y: number, i: number, size: number) => {
    // Scatters the turns, so that neighbours don't change one after the other: candle 1 gets
    // 29/41, about 0.71, and candle 2 gets 17/41, about 0.41. When they go out, candle 1 therefore
    // dims from about 0.63 to 0.66. The last one is dark before 0.84, and when they are lit
    // instead, the last one burns before 0.8.
    const order = ((i * 29) % 41) / 41;
    const lit = goOut
      ? 1 - done(time, 0.16 + order * 0.66, 0.19 + order * 0.66)
      : light
        ? done(time, 0.08 + order * 0.7, 0.11 + order * 0.7)
        : 1;
    const high = 70 + ((i * 37) % 70);
    // The foot of the candle is at zero and the wax grows upwards, so scaling leaves it standing
    // on its shelf. The flame shrinks with lit, and at 0.05 or less a thread of smoke takes its
    // place.
    return place(
      disc(0, 2, 26, '#8A5A2E', 7) +
        rect(-15, -high, 30, high, i % 4 ? '#F4E8CC' : '#D8484A', 5) +
        rect(4, -high, 11, high, '#000000', 4, { opacity: 0.14 }) +
        line(`M0 ${-high}v-9`, '#3A2A22', 4) +
        (lit > 0.05
          ? shine(0, -high - 30, 120, '#FFB84A', 0.6 * lit) +
            place(flame(i, 5 * sway(time, 2, i / 11)), { y: -high - 7, scale: lit })
          : line(`M0 ${-high - 12}q${9 * sway(time, 6, i / 5)} -26 0 -52`, '#A8A8B8', 4, { opacity: 0.5 })),
      { x, y, scale: size },
    );
  };
  // Nearer shelves hold fewer, larger candles set wider apart: 15 at the back, 92 from one to the
  // next, and 9 in front, 170 apart. Subtracting half of the last index centres a row. The shelves
  // go from back to front, so near candles cover far ones.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#16121E') +
    // A window, through which the night looks in.
    fill('M-190 140V-260Q-190 -400 0 -440Q190 -400 190 -260V140Z', '#2A3A6E') +
    times(4, row =>
      times(3, i =>
        fill(
          `M${-170 + i * 118} ${-220 + row * 88}h104v76h-104Z`,
          ['#3A5AA8', '#8A3A6A', '#3A7A7A', '#A8783A', '#5A4A9A'][(i * 2 + row) % 5]!,
          { opacity: 0.55 + 0.1 * sway(time, 1, (i + row) / 7) },
        ),
      ),
    ) +
    disc(0, -310, 60, '#A8783A', 60, { opacity: 0.7 }) +
    line('M-190 140V-260Q-190 -400 0 -440Q190 -400 190 -260V140M0 -440V140M-190 -130H190M-190 40H190', '#0E0A14', 15) +
    [-1, 1]
      .map(
        side =>
          rect(side * 420 - 60, -1000, 120, 1240, '#241E2E') +
          fill(
            `M${side * 420 - 60} -330Q${side * 250} -500 0 -560V-620Q${side * 340} -560 ${side * 420 + 60} -330Z`,
            '#241E2E',
          ),
      )
      .join('') +
    [0, 1, 2, 3]
      .map(
        row =>
          rect(-900, 176 + row * 72, 1800, 12, '#4A3226') +
          times(15 - row * 2, i =>
            one((i - (14 - row * 2) / 2) * (92 + row * 26), 176 + row * 72, i + row * 13, 0.72 + row * 0.2),
          ),
      )
      .join('') +
    shine(0, 240, 820, '#FF9A3A', 0.25);
  return seen(scene, isLoop ? 1.02 : mix(1, 1.16, time), 0, isLoop ? 20 : mix(10, 50, time)) + edges(0.7);
}

/**
 * Joined by its source into two of the refusals below, because those pictures have no figure in
 * them. Flags would be lost on the way, and without any it matches small letters only.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|girl|boy|couple|two|child|kids?|woman|man|robot|dog|cat|ghost|wizard|witch|hands? (?:reach|come)\w*|monk|priest|king|queen|people)\b/;

/**
 * The names in tells, unless, shows and draw are checked against Tableau, while the keys keep
 * their own literal types. A snowball counts as a globe only if the word glass follows within
 * forty characters.
 */
export const stills = {
  quillwrites: {
    tells: [/\b(?:quill|feather pen|fountain pen|pen|ink)\b/, /\b(?:writ\w*|scratch\w*|scribbl\w*)\b/],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:typewriter|blot|wall|blood|tattoo|neon|sign|phone|frost|window|map|sand|penguin|dictator)\\b`,
    ),
    shows:
      'quill feather pen fountain ink inkwell write scratch scribble letter paper parchment page candle candlelight light flame desk table old book story novel word line itself by first chapter title once night slow close-up close hand loop diary manuscript author writer',
    draw: writes,
  },
  snowglobe: {
    tells: [/\bsnow ?globe\b|\bsnow ?ball\b(?=.{0,40}\bglass\b)/],
    unless: /\b(?:breaks?|smash\w*|throws?|falls? (?:off|down)|wakes?|trapped|cat|dog|giant|cracks?|drops?)\b/,
    shows:
      'snowglobe snow globe glass village house church tree winter christmas small little tiny shake hand pick snowflake fall swirl light lamp inside table shelf night loop cosy cozy town cabin flake magic music',
    draw: globe,
  },
  churchcandles: {
    tells: [
      /\bcandles\b/,
      /\b(?:church|cathedral|chapel|altar|dark|temple|hundreds?|thousands?|rows?|one by one|flicker\w*|loop|many|monastery|crypt)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:cake|birthday|mirror|hall\\w*|restaurant|dinner|bath\\w*|river|boats?|ballroom|skull|pumpkins?|menorah|float\\w*|study|desk|book)\\b`,
    ),
    shows:
      'candle church cathedral chapel altar dark temple hundred thousand row one by flicker burn light lit flame go out blow wind warm glow quiet calm loop many old window night monastery crypt smoke stained glass wax peaceful holy pray prayer silent',
    draw: candles,
  },
} satisfies Record<string, Tableau>;
