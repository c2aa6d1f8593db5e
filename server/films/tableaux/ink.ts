/*
 * Draws four scenes as SVG text: a gallows, a clerk at his desk, a map that gets drawn and a shelf
 * with a gap. The table at the end ties each drawing function to the patterns that choose it, the
 * words it can show and, where somebody is in it, the players. A drawing function gets the time
 * and the stage, reads from the told text which variant is wanted, and builds the picture from
 * back to front, so the order of the pieces decides what covers what. It then hands the picture to
 * seen with a zoom and a centre that move with time, and lays edges over it. Nothing is remembered
 * from frame to frame: each follows from time and stage alone.
 */
import { flow, type Point, points } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { writing } from '../../../assets/src/world/places/kit/sheet';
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

/** Old paper, and what is found out from it by candlelight: maps, calendars, logbooks. */

const [INK, PAPER, SHADE, RED, WOOD, DEEP] = ['#3A2618', '#EAD3A0', '#C8A468', '#B8281E', '#6E4428', '#472A1A'];

/** A way without corners. */
const curved = (text: string): readonly Point[] =>
  flow(
    points(text).map(([x, y]) => [x, y, 1]),
    8,
  ).map(([x, y]) => [x, y]);

/** So much of a way, as it is drawn by a pen: the way so far, and where the pen is. */
function drawnSoFar(way: readonly Point[], part: number) {
  // Needs at least one point in the way; an empty one fails at the first lookup below.
  const lengths = way.slice(1).map(([x, y], i) => Math.hypot(x - way[i]![0], y - way[i]![1]));
  // The length still to be drawn, used up leg by leg. With legs of 30 and 10 and a part of 0.5 it
  // starts at 20: the pen stops two thirds along the first leg, 10 too much is taken off, and the
  // loop ends before the second.
  let left = part * lengths.reduce((sum, one) => sum + one, 0);
  const at: string[] = [`${way[0]![0]} ${way[0]![1]}`];
  let pen = way[0]!;
  for (const [i, long] of lengths.entries()) {
    // Has to come before the division. Past the end the share would be negative and pull the pen
    // backwards, and a leg of no length could give 0 / 0.
    if (left <= 0) break;
    // Held at 1, so a leg shorter than what is left is drawn to its end and no further.
    const own = Math.min(1, left / long);
    const [[a, b], [c, d]] = [way[i]!, way[i + 1]!];
    pen = [mix(a, c, own), mix(b, d, own)];
    // Only the text is rounded; the pen keeps its exact place.
    at.push(`${pen[0].toFixed(1)} ${pen[1].toFixed(1)}`);
    left -= long;
  }
  // The path is left open, so whoever wants it filled has to close it. At a part of 0 it is a bare
  // starting point with no line.
  return { d: `M${at.join('L')}`, pen };
}

/**
 * Starts left of the coast, in the water, and ends at 330 -110. The cross and its glow are put at
 * that same point by hand in map, so all three have to move together.
 */
const ROUTE = curved(
  '-470 190, -420 150, -350 150, -290 190, -220 196, -160 150, -130 90, -150 30, -120 -30, -50 -60, 20 -40, 60 10, 120 40, 190 30, 240 -20, 270 -80, 330 -110',
);
/**
 * Ends at the point where it starts, so that the finished outline closes without a straight cut
 * across the island.
 */
const COAST = curved(
  '-380 -40, -330 -150, -220 -210, -120 -190, -40 -250, 90 -260, 180 -220, 300 -240, 410 -170, 430 -60, 390 30, 420 120, 330 210, 200 220, 110 270, -30 240, -120 270, -250 240, -300 170, -260 90, -340 50, -380 -40',
);

/**
 * The flame is placed in a group of its own at the top of the wax, so that it leans and grows from
 * there while the candle stands still. No light is cast here: callers add a shine of their own
 * about 200 above the given point, level with the flame.
 */
const candle = (x: number, y: number, time: number) =>
  place(
    fill('M-60 40Q-60 0 0 0Q60 0 60 40Q50 60 0 60Q-50 60 -60 40Z', '#8A6A34') +
      rect(-24, -130, 48, 150, '#F4E8CC', 10) +
      fill('M-24 -110q8 50 0 70ZM20 -120q10 30 4 60Z', '#FFFBEA') +
      place(fill('M0 0Q-22 -30 0 -84Q22 -30 0 0Z', '#FF9A3A') + fill('M0 -4Q-10 -24 0 -52Q10 -24 0 -4Z', '#FFF2B0'), {
        y: -132,
        turn: 5 * sway(time, 4),
        scale: 1 + 0.07 * sway(time, 9),
      }),
    { x, y },
  );

/**
 * The nib is at 0 0, so the given point is where the pen touches the paper, and it turns about
 * that tip.
 */
const quill = (x: number, y: number, turn: number) =>
  place(
    fill('M0 0L26 -70Q60 -210 160 -280Q170 -170 100 -90Q70 -60 34 -56Z', '#F6F0E4') +
      line('M0 0Q40 -110 150 -270', '#A8967A', 5) +
      fill('M0 0L10 -30L18 -22Z', INK),
    { x, y, turn },
  );

/**
 * Five leaves fan out from the middle one, at i = 2, and the outer ones hang lower. The minus
 * before the second number is part of the text, so that number must not go below nought: the
 * outermost leaves give 18 - 14 = 4, but a leaf three steps out would give "--3" and spoil the
 * path.
 */
const palm = (x: number, y: number, size: number) =>
  place(
    line('M0 0Q8 -30 2 -56', INK, 5) +
      times(5, i =>
        line(
          `M2 -56q${(i - 2) * 15} -${18 - Math.abs(i - 2) * 7} ${(i - 2) * 24} ${6 + Math.abs(i - 2) * 5}`,
          '#3E6A3E',
          6,
        ),
      ),
    { x, y, scale: size },
  );

/**
 * The first half of the time goes to the hull and the second to the sails: at 0.5 the hull is
 * whole, and at 0.75 the sails are half done.
 */
const ship = (part: number) => {
  const hull = drawnSoFar(points('-70 0, -50 34, 54 34, 84 -6, 40 0, -70 0'), Math.min(1, part * 2));
  const sails = drawnSoFar(
    points('-30 -4, -30 -110, 24 -80, -30 -24, -30 -4, 34 -4, 34 -120, 84 -84, 34 -24'),
    Math.max(0, part * 2 - 1),
  );
  // The sails are left out until the hull is done, as their path has no length before that.
  return line(hull.d, INK, 6) + (part > 0.5 ? line(sails.d, INK, 6) : '');
};

/** Nobody holds the pen. */
function map(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hasShip = /\bships?\b|\bboat\b/.test(told);
  // A wish without a ship gets the route and the cross even if it names neither, so there is
  // something to draw in any case. A wish can also have both.
  const hasCross = /\bx\b|\bcross\b|\btreasure\b|\bline\b|\broute\b|\bpath\b/.test(told) || !hasShip;
  const island = done(t, 0.02, 0.34);
  // The route waits until the island is nearly there. A ship alone has no route before it and
  // starts at 0.1. Either way the drawing ends at 0.84, which is when the cross begins.
  const part = done(t, hasShip && !hasCross ? 0.1 : 0.3, 0.84);
  const cross = done(t, 0.84, 0.93);
  // The coast grows only if the wish has the island or the map draw itself, and not if it speaks
  // of red, where the line is what counts. Otherwise it is complete from the first frame, though
  // the trees still come up by the same clock.
  const coast = drawnSoFar(
    COAST,
    /\bisland\b|\bdraws? itself\b|\bitself\b/.test(told) && !/\bred\b/.test(told) ? island : 1,
  );
  const route = drawnSoFar(ROUTE, part);
  const far = part > 0.02 ? route.d : '';
  // With a ship alone the quill just hovers beside it and doesn't trace the hull. Otherwise it
  // rides on the end of the route while that grows, and on the end of the coast before.
  const penAt =
    hasShip && !hasCross ? [-560 + 100 * part, 240 - 60 * sway(time, 5)] : part > 0 && part < 1 ? route.pen : coast.pen;
  // While either is unfinished the quill works; after that it lies at the lower right of the
  // sheet.
  const isDrawn = part < 1 || island < 1;
  // Used twice, for the sheet and for the shadow under it, so both have the same torn edge.
  const paper =
    'M-700 -350Q-500 -372 -300 -352T120 -362T520 -350T712 -344Q700 -180 716 -20T704 350Q500 336 300 354T-140 342T-500 356T-706 344Q-716 160 -700 -10T-700 -350Z';
  // Waves and trees are scattered by remainders and not by chance, so they stay put from frame to
  // frame: the left wave at i = 2 has 422 % 330 = 92 and stands at -548. The land is filled only
  // once the coast's text is longer than 60 signs or the coast is nearly done, and faintly up to
  // 200, because closing a short stretch fills no more than a sliver. The trees come one by one,
  // the last when island passes 6/9. The cross lands at twice its size and shrinks to its own.
  const scene =
    rect(-1300, -1300, 2600, 2600, WOOD) +
    times(
      9,
      i =>
        rect(-1300, -500 + i * 124, 2600, 7, DEEP) +
        line(`M${-900 + i * 170} ${-450 + i * 124}q200 20 460 0`, '#7E5030', 5),
    ) +
    place(fill(paper, '#2A160C', { opacity: 0.5 }), { x: 16, y: 22 }) +
    fill(paper, PAPER) +
    many(26, 4, ({ between }) =>
      disc(between(-660, 660), between(-310, 310), between(10, 70), SHADE, undefined, { opacity: 0.13 }),
    ) +
    line('M-660 -310H664V312H-664Z', SHADE, 5) +
    times(8, i =>
      line(
        `M-520 -190L${-520 + 1500 * Math.cos((i * Math.PI) / 4)} ${-190 + 1500 * Math.sin((i * Math.PI) / 4)}`,
        SHADE,
        2,
        { opacity: 0.5 },
      ),
    ) +
    times(9, i => line(`M${-640 + ((i * 211) % 330)} ${-260 + i * 64}q14 -12 28 0t28 0`, '#8A9A8A', 4)) +
    times(7, i => line(`M${470 + ((i * 97) % 130)} ${-250 + i * 76}q14 -12 28 0t28 0`, '#8A9A8A', 4)) +
    (island > 0.98 || coast.d.length > 60
      ? fill(`${coast.d}Z`, '#D8C07A', { opacity: 0.75 * (coast.d.length > 200 ? 1 : 0.3) })
      : '') +
    line(coast.d, INK, 8) +
    place(
      times(7, i =>
        island > i / 9 ? palm(-250 + ((i * 173) % 520), -120 + ((i * 89) % 270), 0.8 + (i % 3) * 0.16) : '',
      ),
      {},
    ) +
    [-60, 10, 74]
      .map((x, i) => line(`M${x - 40} -130L${x} ${-206 + i * 8}L${x + 40} -130M${x} ${-206 + i * 8}l10 40`, INK, 6))
      .join('') +
    place(
      disc(0, 0, 56, PAPER) +
        line('M0 -74V74M-74 0H74', INK, 4) +
        fill('M0 -70L14 0L0 70L-14 0Z', RED) +
        fill('M-70 0L0 -14L70 0L0 14Z', INK),
      { x: -520, y: -190 },
    ) +
    (hasCross && far ? line(far, RED, 13, { strokeDasharray: '26 17' }) : '') +
    (hasCross && cross > 0
      ? place(line('M-36 -36L36 36M36 -36L-36 36', RED, 20), { x: 330, y: -110, scale: 2 - cross }) +
        shine(330, -110, 200, '#FFD070', 0.5 * cross)
      : '') +
    (hasShip ? place(ship(part), { x: -540 + 40 * part, y: 230, scale: 1.25 }) : '') +
    (isDrawn ? quill(penAt[0]!, penAt[1]!, 8 * sway(time, 11)) : quill(480, 300, 62)) +
    candle(-790, -120, time) +
    shine(-790, -330, 1300, '#FFC060', 0.4 + 0.05 * sway(time, 9)) +
    candle(790, 250, time + 0.4) +
    shine(790, 60, 700, '#FFC060', 0.3 + 0.05 * sway(time, 7, 0.3));
  // The camera goes right towards the cross if there is one, else down to the left, where the ship
  // is drawn.
  const near = done(t, 0.2, 0.95);
  return (
    seen(scene, mix(1.06, 1.42, near), mix(0, hasCross ? 130 : -280, near), mix(0, hasCross ? -30 : 90, near)) +
    edges(0.74)
  );
}

/** The page of a month: after the second comes the fourteenth. */
const calendar = (day: number, year: string) =>
  rect(-150, -190, 300, 400, '#2A1A12', 6, { opacity: 0.4 }) +
  rect(-158, -200, 300, 400, '#F4E8CC', 4) +
  rect(-158, -200, 300, 74, RED, 4) +
  writing('SEPTEMBER', -8, -162, 30, '#FFF4DC') +
  writing(year, -8, -96, 26, INK) +
  writing('1', -116, -26, 46, SHADE, 7) +
  writing('2', -66, -26, 62, INK, 8) +
  writing('14', 52, -26, day ? 74 : 62, day ? RED : INK, 8) +
  line('M-40 -26H-8M-20 -38L-8 -26L-20 -14', day ? RED : SHADE, 6) +
  times(10, i => writing(`${15 + i}`, -118 + (i % 5) * 55, 62 + Math.floor(i / 5) * 56, 30, INK)) +
  disc(-8, -194, 8, INK);

/** He has written it a thousand times, and now he looks up. */
function clerk(time: number, stage: Stage) {
  const { told } = stage;
  const hasCalendar = /\bcalendar|\bdate|\b1752|\bdays?\b|\bseptember/.test(told);
  // The 2 lies beyond the span from 0 to 1 in which the scene is timed, so in a loop the clerk
  // goes on writing and the calendar doesn't turn red.
  const stop = stage.isLoop ? 2 : 0.42;
  const isDone = time > stop;
  // Starts a little after he stops at 0.42, so that his fright is seen before the camera turns to
  // what caused it.
  const look = done(time, 0.5, 0.72);
  // He is drawn before the desk, which hides him from the waist down. The lines on his sheet begin
  // a tenth apart and grow up to 210 long, measured by time but no further than stop: at 0.42 the
  // first has been full since 0.3, while the fourth halts at 700 * (0.42 - 0.27) = 105.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1E22') +
    times(14, i => rect(-1200 + i * 180, -1300, 12, 2600, '#33262A')) +
    fill('M-620 -330H-330V60H-620Z', '#0E1630') +
    many(12, 5, ({ between }) => disc(between(-600, -350), between(-310, 20), between(1.5, 4), '#FFFFFF')) +
    line('M-620 -330H-330V60H-620ZM-475 -330V60M-620 -140H-330', '#5A4030', 16) +
    (hasCalendar
      ? place(calendar(isDone ? 1 : 0, '1752'), { x: 470, y: -170, scale: 0.94 })
      : times(8, i =>
          rect(340 + i * 34, -250, 28, 130 + ((i * 31) % 40), ['#7A3A2E', '#3E5A56', '#8A6A34'][i % 3]!, 3),
        ) + rect(320, -92, 320, 18, '#5A4030')) +
    stage.player('clerk', { x: -60, y: 640, high: 860, look: isDone ? 'shock' : 'write', step: time * 5 }) +
    rect(-1300, 258, 2600, 34, '#8A5A34') +
    rect(-1300, 292, 2600, 1200, '#5A361F') +
    fill('M60 252L330 252L360 280H30Z', '#F4E8CC') +
    times(4, i =>
      time * 4 > i * 0.4
        ? line(
            `M${84 + i * 3} ${256 + i * 6}h${Math.min(210, 700 * Math.max(0, Math.min(time, stop) - i * 0.09))}`,
            INK,
            2.5,
          )
        : '',
    ) +
    place(fill('M-26 30Q-34 -14 0 -16Q34 -14 26 30Z', '#1E2A3A') + rect(-12, -28, 24, 16, '#2E3C50'), {
      x: -260,
      y: 256,
    }) +
    candle(-390, 230, time) +
    shine(-390, 20, 900, '#FFB45A', 0.62 + 0.05 * sway(time, 9));
  // With a calendar the camera goes all the way over to it. Without one there is nothing to find
  // on the wall, and it makes a fifth of the move: the zoom ends at about 1.18 instead of 1.72.
  const near = hasCalendar ? look : done(time, 0, 1) * 0.2;
  return seen(scene, mix(1.04, 1.72, near), mix(0, 330, near), mix(0, -130, near)) + edges(0.74);
}

/** From the table to the shelf, past what nobody has touched. */
function shelf(time: number, stage: Stage) {
  const { told } = stage;
  const hasTable = /\btable\b|\bplates?\b|\bchair\b|\broom\b/.test(told);
  const t = turned(time, stage);
  // Without a table in the wish the film is at the shelf from the start.
  const way = hasTable ? done(t, 0.16, 0.82) : 1;
  // Begins before the way is over, so that the camera is already closing in as it arrives and
  // doesn't halt between the two moves.
  const near = done(t, hasTable ? 0.7 : 0, 1);
  // One colour for each book, and their number fixes the gap: they stand 90 apart from 920, so the
  // eighth starts at 1550 and the ninth place is at 1640, where the clean patch and its dashed
  // outline are drawn by hand. Another colour would put a book into the gap.
  const books = ['#9A3A2E', '#2E6A6A', '#7A5230', '#3E5A9A', '#B8863A', '#8A2E3E', '#3A7A7A', '#A84A34'];
  const plate = (x: number, isUsed: boolean) =>
    disc(x, 262, 96, '#F4F0E4', 20) +
    disc(x, 259, 66, '#DCD6C8', 13) +
    (isUsed ? disc(x + 6, 258, 30, '#A8703A', 7) : '') +
    line(`M${x - 128} 262h-4l8 -10M${x + 120} 266l20 -14`, '#B8BEC8', 7);
  // Table and shelf are one wide picture, the table around 0 and the shelf from 880 on. The wall
  // is therefore 4200 wide, to fill the view over the whole way.
  const scene =
    rect(-1300, -1300, 4200, 2600, '#4A5A62') +
    times(22, i =>
      times(9, j =>
        rect(-1250 + i * 190 + (j % 2) * 90, -470 + j * 96, 176, 84, (i + j) % 3 ? '#52646C' : '#46565E', 6),
      ),
    ) +
    disc(-40, -150, 150, '#2A343C') +
    disc(-40, -150, 126, '#16283A') +
    fill(`M-160 -120q40 ${-20 - 8 * sway(time, 3)} 80 0t80 0t80 0Q60 -20 -40 -24Q-140 -20 -160 -120Z`, '#2E5268') +
    times(12, i =>
      line(`M${-130 + ((i * 53) % 190)} ${-250 + ((i * 37 + time * 900) % 190)}l-6 22`, '#A8C4D4', 3, { opacity: 0.6 }),
    ) +
    // A table laid for two.
    rect(-420, 270, 840, 30, '#8A5A34', 6) +
    rect(-380, 300, 36, 400, '#6A4226') +
    rect(344, 300, 36, 400, '#6A4226') +
    plate(-210, true) +
    plate(210, false) +
    place(
      fill('M-30 60L-22 0H22L30 60Z', '#3E5A6A') +
        shine(0, -30, 260, '#FFC870', 0.8) +
        rect(-18, -70, 36, 70, '#FFE7A0', 10) +
        rect(-22, -82, 44, 14, '#3E4A52'),
      { x: 0, y: 212 },
    ) +
    place(
      rect(-60, -250, 18, 520, '#7A4E2E', 6) +
        rect(60, -250, 18, 520, '#7A4E2E', 6) +
        times(3, i => rect(-50, -210 + i * 62, 118, 22, '#8E5E38', 6)) +
        rect(-84, 20, 180, 26, '#8E5E38', 8),
      { x: -620, y: 190, turn: -7 },
    ) +
    // Eight of them, and a clean oblong in the dust.
    rect(880, 92, 980, 40, '#8A5A34', 4) +
    rect(880, 132, 980, 14, '#5A3820') +
    rect(880, 82, 980, 12, '#C8BCA4', 4, { opacity: 0.8 }) +
    books
      .map((tone, i) =>
        place(
          rect(0, -290, 82, 290, tone, 6) +
            rect(0, -290, 18, 290, '#000000', 6, { opacity: 0.2 }) +
            rect(14, -240, 54, 46, '#F4E8CC', 3) +
            writing(`${i + 1}`, 41, -217, 30, INK) +
            rect(10, -60, 62, 8, '#E8C870'),
          { x: 920 + i * 90, y: 90 },
        ),
      )
      .join('') +
    rect(1644, 80, 92, 14, '#7A4E2C') +
    line('M1644 92V-196H1736V92', '#FFE0A0', 6, { strokeDasharray: '18 14', opacity: 0.25 + 0.7 * near }) +
    shine(1690, -50, 260, '#FFD890', 0.55 * near) +
    shine(1400, -260, 760, '#FFC870', 0.3) +
    many(30, 6, ({ between }) =>
      disc(between(900, 1900), between(-400, 60) + 60 * time, between(2, 5), '#FFF0D0', undefined, { opacity: 0.5 }),
    );
  // The inner mix carries the camera from the table to the shelf, the outer one from wherever that
  // is towards the gap. While both run, from 0.7 to 0.82, they blend without a jump, and the end
  // is 1560 in either variant.
  return seen(scene, mix(1, 1.3, near), mix(mix(0, 1330, way), 1560, near), mix(60, -30, way)) + edges(0.66);
}

/** It is a lovely gallows, with a rail, and she has an apple. */
function gallows(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\bnight|\bmoon/.test(told);
  // Cuts the time into sixths and bites in every third: from 0 to 1/6 and from 1/2 to 2/3. In
  // between the prisoner just sits.
  const bite = Math.floor(time * 6) % 3 === 0;
  // The prisoner comes after the steps, to sit in front of them, and before the grass, which grows
  // across the foot of the picture.
  const scene =
    sky(isNight ? ['#0C1230', '#26305E', '#4A4E80'] : ['#6A86A0', '#B8B4A8', '#F2C88E', '#FFE4B4']) +
    shine(-480, 130, 560, '#FFF0C0', 0.8) +
    rect(-1300, 170, 2600, 90, '#7E98A0') +
    place(
      line('M0 0V-190M-60 0V-150M60 0V-160', INK, 6) +
        fill('M-110 0H116L90 34H-84Z', INK) +
        fill('M6 -180Q60 -130 6 -60ZM-54 -140Q-10 -100 -54 -40ZM66 -150Q110 -100 66 -40Z', '#F4E8CC'),
      { x: -520 + 40 * time, y: 186, scale: 0.9 },
    ) +
    rect(-1300, 250, 2600, 1200, '#7A7454') +
    // The beam, the rope, and the boards below it.
    rect(250, -560, 44, 760, DEEP) +
    rect(-160, -420, 460, 40, WOOD) +
    line('M250 -300L140 -390', DEEP, 26) +
    place(
      line('M0 0V150', '#D8BC84', 12) +
        line('M0 150Q-54 210 0 262Q54 210 0 150', '#D8BC84', 12) +
        rect(-13, 118, 26, 40, '#C0A068', 6),
      { x: -60, y: -384, turn: 4 * sway(time, 2) },
    ) +
    rect(-240, 60, 900, 34, '#8E5E38') +
    rect(-240, 94, 900, 260, DEEP) +
    times(12, i => line(`M${-220 + i * 76} 94V354`, '#36200F', 5)) +
    line('M330 60V-60M450 60V-60M570 60V-60M300 -60H660', WOOD, 14) +
    times(
      5,
      i =>
        rect(-330 - i * 44, 94 + i * 62, 520, 26, i % 2 ? '#9A683E' : '#8E5E38') +
        rect(-324 - i * 44, 120 + i * 62, 508, 40, '#4E2E1A'),
    ) +
    stage.player('prisoner', { x: -150, y: 364, high: 500, look: bite ? 'bite' : 'sit', flip: true }) +
    many(70, 4, ({ between }) => {
      // Kept, because the place also sets the phase of the sway: blades that stand close bend
      // almost together, and the wind seems to run through the grass.
      const x = between(-1000, 1000);
      return line(
        `M${x} 470q${6 * sway(time, 2, x / 300)} -30 ${10 + 8 * sway(time, 2, x / 300)} ${-between(30, 70)}`,
        '#4E4A30',
        7,
      );
    });
  return (
    seen(scene, mix(1.06, 1.32, done(time, 0, 1)), mix(0, -110, done(time, 0, 1)), mix(0, 50, done(time, 0, 1))) +
    edges(0.52)
  );
}

/**
 * The patterns are tried on text in small letters and must not carry the g flag, since test would
 * then remember where it stopped and miss on the next wish. A word that a scene plainly shows
 * belongs in shows, or it counts against the tableau. Keys in players and looks are the ones that
 * the drawing functions pass to stage.player. The map and the shelf have no players, so their
 * unless turns away wishes with people in them.
 */
export const ink = {
  gallows: {
    tells: [/\b(?:gallows|scaffold)\b/, /\b(?:apple|sit\w*|steps|eat\w*)\b/],
    unless: /\b(?:hangman|cries|crying|horse|jump\w*|crowd|escap\w*|build\w*)\b/,
    shows:
      'gallows scaffold wood apple eat sit step stair woman prisoner lady coat soldier uniform rope noose sea ship condemn wait concern worry sun mouth bite grass',
    // A man is drawn only if the wish has "man" or "he" and no woman. A bare "prisoner", or a wish
    // with both, gets the woman.
    players: told => ({
      prisoner: {
        told:
          /\b(?:man|he)\b/.test(told) && !/\bwoman|\bshe\b/.test(told)
            ? 'a man with brown hair in a red coat'
            : 'a woman with brown hair in a red coat and boots',
        looks: {
          sit: { pose: 'sit', feel: 'calm', holds: 'apple' },
          bite: { pose: 'dine', feel: 'calm', holds: 'apple' },
        },
      },
    }),
    draw: gallows,
  },
  clerk: {
    tells: [/\b(?:clerk|scribe|scrivener|wig|notary)\b/, /\b(?:writ\w*|desk|calendar|candle|paper|reads?)\b/],
    unless: /\b(?:fire|fireplace|secret|invisible|woman|horse|soldiers?|ship|king|queen)\b/,
    shows:
      'clerk scribe notary man wig desk table candle calendar paper letter warrant quill pen ink write stop look wall realise realize mistake make date read turn face go hand stare town market england english dreadful remember notice office window book law',
    // The wish isn't asked here: unless already turns away one with a woman in it.
    players: () => ({
      clerk: {
        told: 'a man with white curly hair in a brown coat',
        looks: {
          write: { pose: 'write', feel: 'calm', holds: 'feather', count: 4 },
          shock: { pose: 'ponder', feel: 'fear' },
        },
      },
    }),
    draw: clerk,
  },
  map: {
    tells: [/\b(?:map|chart)\b/, /\b(?:draws?|drawing|drawn|line|appears?|inks?|itself|route|moves?)\b/],
    unless: /\b(?:man|woman|captain|pirates?|boy|girl|he|she|they|hand|skin|wizard|crew|burn\w*)\b/,
    shows:
      'map chart paper parchment table candle candlelight line draw itself jungle island x cross treasure mark route path ship boat ink pen quill sea coast appear little tree mountain compass pirate trail move stop glow wind',
    draw: map,
  },
  shelf: {
    tells: [
      /\b(?:shelf|bookshelf)\b/,
      /\b(?:logbooks?|log books?|books?)\b/,
      /\b(?:empty|missing|gap|space|ninth|gone)\b/,
    ],
    unless: /\b(?:man|woman|boy|girl|he|she|inspector|detective|falls?|library)\b/,
    shows:
      'shelf bookshelf book logbook log space gap dust lighthouse room table lay two plate chair push supper miss missing stove window move go pan ninth eight sea rain lamp keeper inside turn',
    draw: shelf,
  },
} satisfies Record<string, Tableau>;
