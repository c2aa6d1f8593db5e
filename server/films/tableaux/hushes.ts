/*
 * Draws three quiet scenes as strings of SVG markup and pairs each with the wording that belongs
 * to it. A drawing function gets a time and a stage, tests the text in stage.told for words that
 * choose colours and details, and joins shapes from back to front, so the order of the terms is
 * the order of painting. The joined scene goes through seen, and edges is added outside it.
 * Nothing is kept between calls: movement comes from the time passed in, and scattered things come
 * from many, which is given a count and a fixed seed.
 */
import { place } from '../../../assets/src/lib/svg';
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
import { grass, hills } from './lands';

/** Where it is quiet: a young fox asleep, a dark block of flats, and a city that has grown over. */

const INK = '#2A1C26';
/**
 * The root is at the origin and the tip at y -400. The fan relies on that: its tails share one y
 * and spread by their turn.
 */
const TAIL = 'M-16 0Q-84 -150 -52 -270Q-30 -350 14 -400Q60 -320 62 -250Q74 -120 16 0Z';
/**
 * Uses the tail's own coordinates and meets it at the same point, 14 -400, so a change to the
 * upper outline of the tail has to be repeated here.
 */
const TIP = 'M-58 -236Q-42 -340 14 -400Q60 -330 63 -226Q40 -268 22 -236Q4 -274 -14 -238Q-34 -272 -58 -236Z';

/**
 * Gives coat, shade, pale and inner ear, in that order. The words may stand anywhere in the text
 * and the white group is tried first, so a snow fox under a black sky gets the white coat. With no
 * match the fox is orange.
 */
const foxCoat = (told: string) =>
  /\b(?:white|snow|arctic|silver)\b/.test(told)
    ? ['#F4F0F2', '#C8C4DA', '#FFFFFF', '#F0A0A8']
    : /\bblack\b/.test(told)
      ? ['#4A4460', '#322C46', '#E8E0F0', '#C87A8A']
      : ['#F08A3C', '#C4602A', '#FFF4E2', '#5A2E2A'];

/** Curled up, with its chin on its paws: its belly is at 0. */
function youngFox(told: string, time: number) {
  // The cast holds because each branch of foxCoat has exactly four colours. A shorter palette
  // would still compile and would put undefined into the shapes.
  const [coat, shade, pale, inner] = foxCoat(told) as [string, string, string, string];
  const isMany = /\b(?:nine|9|seven|many|several|kitsune|tails)\b/.test(told);
  // Used as a vertical scale on the body alone. SVG scales about the origin, so what lies at y 0
  // stays on the ground while the back rises. The head is moved separately by the same sway, so
  // the two keep step.
  const breath = 1 + 0.04 * sway(time, 2);
  // The ear jumps by 15 for 0.016 on either side of three moments, with no easing. At time 0.35
  // the distance to 0.34 is 0.01 and the ear is turned; at 0.36 it is 0.02 and the ear is back.
  const twitch = [0.34, 0.4, 0.78].some(one => Math.abs(time - one) < 0.016) ? 15 : 0;
  // Words such as "many" or "several" also give nine. Both counts are odd, which leaves one tail
  // standing exactly in the middle of the fan.
  const count = /\bseven\b/.test(told) ? 7 : 9;
  const tail = (i: number) => {
    // Signed distance from the middle tail: with nine tails it runs from -4 to 4. At 4 the tail
    // stands at x 106, turns by 78 before its sway, and has shrunk from 1.1 to 0.94.
    const away = i - (count - 1) / 2;
    // The shade shape is full size and the coat on top of it is 0.96 and moved 5 to the left,
    // which leaves a rim of shade. Dividing i by count gives each tail its own phase, so the fan
    // ripples instead of moving as one piece.
    return place(fill(TAIL, shade) + place(fill(TAIL, coat), { x: -5, scale: 0.96 }) + fill(TIP, pale), {
      x: 70 + away * 9,
      y: -70,
      turn: away * 19.5 + 4 * sway(time, 1, i / count),
      scale: 1.1 - Math.abs(away) * 0.04,
    });
  };
  // The outer ones lie behind those in the middle.
  const fan = Array.from({ length: count }, (_, i) => i)
    .sort((a, b) => Math.abs(b - (count - 1) / 2) - Math.abs(a - (count - 1) / 2))
    .map(tail)
    .join('');
  // The side, -1 or 1, mirrors both the place and the tilt. The extra turn is added as it is,
  // without mirroring, and only the ear on side 1 is given the twitch.
  const ear = (side: number, turn: number) =>
    place(fill('M-48 16Q-54 -84 -6 -138Q46 -76 48 16Z', coat) + fill('M-24 8Q-28 -60 -4 -100Q24 -56 26 8Z', inner), {
      x: side * 76,
      y: -58,
      turn: side * 16 + turn,
    });
  // The ears come before the face so that its outline covers their lower ends. All parts are set
  // around 0, 0, which lets the whole head be tilted and lifted as one.
  const head =
    disc(22, 4, 136, shade, 98) +
    ear(-1, 0) +
    ear(1, twitch) +
    fill('M0 92Q-40 78 -72 50Q-144 34 -134 -8Q-118 -98 0 -100Q118 -98 134 -8Q144 34 72 50Q40 78 0 92Z', coat) +
    fill('M0 94Q-40 80 -72 52Q-142 36 -134 0Q-70 -14 -24 30Q0 44 24 30Q70 -14 134 0Q142 36 72 52Q40 80 0 94Z', pale) +
    line('M-80 -4q26 22 50 2M30 -2q24 20 50 -2', INK, 8) +
    disc(0, 82, 17, INK, 12) +
    disc(-84, 28, 20, '#F4909A', 11, { opacity: 0.5 }) +
    disc(84, 28, 20, '#F4909A', 11, { opacity: 0.5 });
  // The fan has to come before the body, while the single tail comes after it, because that one
  // wraps round the front. A fox with many tails gets a plain disc there instead. The paws follow,
  // and the head is last so that the chin rests on them.
  return (
    disc(30, 4, 330, '#000000', 20, { opacity: 0.3 }) +
    (isMany ? fan : '') +
    `<g transform="scale(1 ${breath})">${disc(50, -94, 236, shade, 106)}${disc(40, -98, 226, coat, 102)}</g>` +
    (isMany
      ? disc(196, -34, 84, shade, 40)
      : line('M240 -70Q280 -8 120 -16', shade, 92) +
        line('M244 -74Q270 -16 110 -22', coat, 78) +
        line('M110 -22L20 -24', pale, 62)) +
    disc(-196, -18, 54, shade, 24) +
    disc(-66, -16, 54, shade, 22) +
    place(head, { x: -128, y: -98 + 4 * sway(time, 2), turn: -5, scale: 1.08 })
  );
}

/**
 * Snow and daylight are tested separately. Snow wins for the land and for what drifts in the air,
 * but the sky looks at daylight alone, so "a snowy morning" gives a bright sky over white ground.
 */
function foxSleeps(time: number, stage: Stage) {
  const { told } = stage;
  const isSnowy = /\b(?:snow\w*|winter|arctic|ice)\b/.test(told);
  const isDay = /\b(?:day|sun|sunny|morning|noon|summer)\b/.test(told);
  const [far, near, ground, blade] = isSnowy
    ? ['#5A6A9A', '#43527E', '#C8D4EE', '#A8B8DC']
    : isDay
      ? ['#8EC08A', '#6AA46E', '#5E9A52', '#457E40']
      : ['#2A3A6A', '#1C2A50', '#23444A', '#16323A'];
  // One strip of grass is painted before the fox and one after it, which sets the animal down in
  // the meadow instead of on top of it. The moon and its two spots are left out by day.
  const scene =
    sky(isDay ? ['#8ED0E8', '#D4F0E4', '#FFF4CC'] : ['#10163C', '#2E2E68', '#7A5286'], -450, 260) +
    (isDay ? shine(300, -300, 460, '#FFF8D0', 0.8) : shine(90, -130, 620, '#FFE4C0', 0.5)) +
    (isDay ? '' : disc(90, -130, 236, '#FFEFCB') + disc(170, -210, 34, '#F0DAB0') + disc(-10, -60, 46, '#F0DAB0')) +
    times(13, i => rect(-960 + i * 160 + (i % 3) * 22, -700, 34 + (i % 4) * 12, 1000, i % 2 ? far : near)) +
    hills(210, near, 2) +
    fill('M-1300 300Q-500 200 0 226T1300 290V1300H-1300Z', ground) +
    grass(262, 90, 52, blade, time, 4) +
    place(youngFox(told, time), { x: -20, y: 306, scale: 1.14 }) +
    grass(420, 70, 74, blade, time, 9) +
    many(isSnowy ? 90 : 26, 7, ({ between, next }, i) => {
      if (isSnowy) {
        // The remainder brings a flake that has sunk past y 470 back to -470. With a draw of 0.7
        // and time 0.5 the sum 1.2 becomes 0.2, and y is -282. Time is added whole, so at 1 a
        // flake is where it was at 0.
        const y = -470 + 940 * ((next() + time) % 1);
        return disc(between(-850, 850) + 16 * sway(time, 1, i / 7), y, between(3, 8), '#FFFFFF');
      }
      const [x, y] = [between(-720, 720) + 30 * sway(time, 1, i / 6), between(-260, 360) + 22 * sway(time, 1, i / 9)];
      return isDay
        ? disc(x, y, 5, '#FFFFFF', 5, { opacity: 0.8 })
        : shine(x, y, 30, '#FFE68A', 0.5 + 0.5 * sway(time, 2, i / 5)) + disc(x, y, 3.5, '#FFF8D0');
    });
  // A loop must end on the picture it began with, so its zoom and shift are constants. Otherwise
  // both follow time, up to 1.18 and 44.
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.18, time), 0, stage.isLoop ? 0 : mix(0, 44, time)) + edges(0.45);
}

/** Nine storeys of the same window, and one that is awake. */
function oneLight(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = /\b(?:woman|girl|lady|she|her|grandmother|wife)\b/.test(told);
  // The figure appears only if the text names a person or uses he or she; otherwise the lit room
  // stays empty. isWoman merely adds hair to a figure that is drawn.
  const isAlone = !/\b(?:man|woman|girl|boy|lady|he|she|somebody|someone|figure|silhouette|person|grand\w+)\b/.test(
    told,
  );
  const isSnowy = /\bsnow\w*|\bwinter/.test(told);
  const isWet = /\brain\w*|\bstorm/.test(told);
  // An old tube: it tries twice.
  const lit = t < 0.2 ? 0 : t < 0.225 ? 0.7 : t < 0.26 ? 0.05 : t < 0.285 ? 0.8 : t < 0.31 ? 0.2 : 1;
  // The height of the waking window and the distance between storeys. The grid counts from four
  // storeys above row, so storey 4 falls exactly on it, and column 3 falls on x 0. That pane is
  // skipped, and the waking one is placed in the gap.
  const [row, high] = [-196, 104];
  // Here i is not a column but a mix of column and storey, which varies the panes without chance.
  // Column 2 on storey 1 gives 11: no multiple of 5, so dark glass, and no multiple of 3, so it
  // has a curtain.
  const pane = (x: number, y: number, i: number) =>
    rect(x - 46, y - 36, 92, 72, '#5A6078') +
    rect(x - 40, y - 30, 80, 60, i % 5 ? '#11162C' : '#182040') +
    (i % 3 ? fill(`M${x - 40} ${y - 30}h22l-8 60h-14Z`, '#28304E') : '') +
    rect(x - 2, y - 30, 4, 60, '#5A6078');
  // All parts share one colour, so where they overlap they melt into a single silhouette.
  const person =
    fill('M-30 60Q-30 6 -11 1H11Q30 6 30 60Z', '#1C1424') +
    (isWoman ? fill('M-16 -12Q-20 -38 0 -38Q20 -38 16 -12L19 14H-19Z', '#1C1424') : '') +
    rect(-6, -8, 12, 16, '#1C1424') +
    disc(0, -18, 13, '#1C1424', 16);
  // Frame and glass have the same measures as in pane, or the window would not fit its gap. The
  // lamplit room and the figure fade together with lit, and the curtains come after them to hang
  // in front. Their colour flips at 0.5: warm at the first flash of 0.7, cold again at 0.05.
  const awake =
    rect(-46, -36, 92, 72, '#7A7684') +
    rect(-40, -30, 80, 60, '#11162C') +
    `<g opacity="${lit}">${
      rect(-40, -30, 80, 60, '#FFC766') +
      rect(-40, -30, 80, 20, '#FFDB90') +
      line('M16 -30v9', '#7A4A34', 2) +
      fill('M8 -14L12 -22H20L24 -14Z', '#FFF8DC') +
      rect(-36, -12, 13, 17, '#C8864A')
    }</g>` +
    (isAlone ? '' : `<g opacity="${lit}">${place(person, { x: -2, y: 10, scale: 0.8 })}</g>`) +
    fill('M-40 -30H-26Q-31 0 -28 30H-40ZM40 -30H28Q32 0 30 30H40Z', lit > 0.5 ? '#D8804A' : '#28304E') +
    rect(-50, 28, 100, 7, '#7A8098');
  // The glow lies over the dark panes but under the waking window, so it spills onto the
  // neighbours without veiling the room. The ground comes after the wall and covers its foot.
  const scene =
    sky(['#0A0F28', '#1A2344', '#38405E'], -450, 330) +
    times(6, i => rect(-1050 + i * 380, -170 + ((i * 71) % 150), 240, 700, '#161C38')) +
    rect(-490, -640, 980, 1010, '#3A4058') +
    rect(400, -640, 90, 1010, '#2C3148') +
    times(
      10,
      j =>
        rect(-490, row - 4 * high + j * high - 52, 980, 4, '#2A2F46') +
        times(7, i => (i === 3 && j === 4 ? '' : pane(-390 + i * 130, row - 4 * high + j * high, i * 3 + j * 5))),
    ) +
    times(8, i => rect(-457 + i * 130, -640, 3, 1010, '#2A2F46')) +
    shine(0, row, 150, '#FFB85A', 0.6 * lit) +
    place(awake, { y: row }) +
    rect(-70, 320, 140, 50, '#10142A') +
    rect(-86, 306, 172, 14, '#565C76') +
    rect(-1300, 368, 2600, 900, isSnowy ? '#A8B4D0' : '#141A30') +
    times(4, i =>
      place(line('M0 0V-120M0 -60L-46 -126M0 -84L40 -150M0 -116L-16 -190', '#0A0E20', 10), {
        x: [-660, -560, 590, 700][i]!,
        y: 380,
        scale: 1.2,
      }),
    ) +
    many(isSnowy ? 150 : isWet ? 130 : 0, 5, ({ between, next }, i) => {
      // Snow crosses the height once and rain four times while time goes from 0 to 1. The factor
      // has to be whole, or drops would jump where a loop starts again.
      const y = -640 + 1100 * ((next() + time * (isSnowy ? 1 : 4)) % 1);
      const x = between(-850, 850);
      return isSnowy
        ? disc(x + 14 * sway(time, 1, i / 7), y, between(1.6, 4), '#FFFFFF')
        : line(`M${x} ${y}l-5 34`, '#C8D8F4', 2, { opacity: 0.4 });
    });
  // In a loop the camera runs on t, the clock the lamp also uses, and so comes and goes with the
  // light; otherwise it runs on plain time.
  const near = stage.isLoop ? done(t, 0.3, 0.95) : done(time, 0.34, 0.92);
  // The shift finishes before the zoom. At near 0.6 the shift is already complete, since 0.6 times
  // 1.7 is over 1, while the zoom has come to about 2.57 of its 4.4. The window is therefore
  // centred before it fills the picture.
  return seen(scene, mix(0.98, 4.4, near ** 1.5), 0, mix(-40, row, Math.min(1, near * 1.7))) + edges(0.55);
}

/** Nobody lives there, and yet all of it draws breath. */
function reclaimed(time: number, stage: Stage) {
  const { told } = stage;
  const breathes = /\b(?:breath\w*|alive|living|wrong|pulse\w*|beat\w*|strange|creepy|eerie)\b/.test(told);
  const isNight = /\b(?:night|moon\w*|dark|glow\w*)\b/.test(told);
  // One value moves the leaves, vines, lungs, motes, light and camera, which is what makes the
  // city seem a single body. Without a word such as "alive" or "eerie" 0.15 of it remains, so the
  // place still stirs.
  const breath = sway(time, 2) * (breathes ? 1 : 0.15);
  const [air, green, moss, deep] = isNight
    ? [['#0E1838', '#24446A', '#4E8A8E'], '#2E6A62', '#3E8A72', '#163A44']
    : [['#7EB8B4', '#CFE4C0', '#FFEDBC'], '#5E9A5A', '#84BC62', '#2E6248'];
  // A clump of 15 discs in three colours, five of each. The count and the colours belong together:
  // an index of 15 or more would find no colour.
  const leaves = (x: number, y: number, r: number, seed: number) =>
    many(15, seed, ({ between }, i) => {
      // Later discs are drawn closer to the middle, down to about 0.36 of the spread at i 14. They
      // are also the brighter ones and sit a little higher, so the clump looks lit from above.
      const own = (1 - i / 22) * (1 + 0.12 * breath);
      return disc(
        x + between(-0.8, 0.8) * r * own,
        y + between(-0.5, 0.5) * r * own - i * r * 0.02,
        r * between(0.24, 0.42) * (1 + 0.1 * breath),
        [deep, green, moss][Math.floor(i / 5)]!,
        r * between(0.2, 0.32) * (1 + 0.1 * breath),
      );
    });
  // The rows and columns of windows are rounded down from the size of the wall, so none hangs over
  // its edge. A house 460 wide with its top at -330 gets 7 columns and 8 rows. The seed shifts the
  // pattern of dark windows and feeds the bushes; those on the roof take seed + 9 and + 10, clear
  // of the 0 to 6 used on the walls.
  const house = (x: number, wide: number, top: number, tone: string, seed: number) =>
    fill(
      `M${x} 330V${top}L${x + wide * 0.3} ${top - 34}L${x + wide * 0.55} ${top + 22}L${x + wide} ${top - 8}V330Z`,
      tone,
    ) +
    times(Math.floor((300 - top) / 74), j =>
      times(Math.floor(wide / 62), i =>
        rect(x + 18 + i * 62, top + 46 + j * 74, 36, 46, (i * 3 + j * 7 + seed) % 4 ? '#33505A' : '#1E343E', 2),
      ),
    ) +
    // What grows on it swells and sinks.
    times(6, i =>
      line(
        `M${x + 14 + (i * wide) / 6} ${top}q${14 * (i % 2 ? 1 : -1)} 70 ${6 * breath} ${130 + ((i * 97) % 190)}`,
        i % 2 ? moss : deep,
        10,
      ),
    ) +
    many(7, seed, ({ between }, i) =>
      leaves(
        x + (i % 2 ? wide * between(0.7, 1) : wide * between(0, 0.4)),
        top + 30 + i * 62,
        between(66, 104),
        seed + i,
      ),
    ) +
    leaves(x + wide * 0.3, top, wide * 0.34, seed + 9) +
    leaves(x + wide * 0.75, top + 6, wide * 0.3, seed + 10);
  // Both sides use the same four seeds and only the sign of side matters, so the left lung is an
  // exact mirror of the right one.
  const lung = (side: number) =>
    place(
      leaves(90, -250, 120, 31) + leaves(150, -130, 150, 32) + leaves(170, 0, 130, 33) + leaves(70, -110, 100, 34),
      { x: 0, y: -40, scale: 1 + 0.09 * breath, flip: side < 0 },
    );
  // Goes from far to near: pale towers, a smaller pair of houses, the large pair, then the ground,
  // which hides the feet of the large ones. The trunk must precede the lungs so that the branches
  // end inside the leaves.
  const scene =
    sky(air, -450, 240) +
    shine(0, 60, 640, isNight ? '#8AF0D8' : '#FFF4C4', 0.7 + 0.18 * breath) +
    [-300, -170, 90, 210]
      .map((x, i) => rect(x, -200 + ((i * 83) % 160), 90, 560, isNight ? '#3A6A80' : '#A8CCB8', 4, { opacity: 0.8 }))
      .join('') +
    place(
      house(-560, 210, -120, isNight ? '#34586A' : '#94AEA0', 3) +
        house(340, 220, -170, isNight ? '#34586A' : '#94AEA0', 5),
      {
        scale: 0.86,
        y: 30,
      },
    ) +
    house(-900, 460, -330, isNight ? '#284658' : '#7A948C', 8) +
    house(430, 480, -390, isNight ? '#284658' : '#7A948C', 11) +
    fill('M-1300 320H1300V1300H-1300Z', deep) +
    fill('M-60 300H60L460 640H-460Z', isNight ? '#3A5262' : '#8A9A90') +
    times(4, i => fill(`M${-4 - i * 3} ${318 + i * i * 13}h${8 + i * 6}l2 ${10 + i * 6}h${-12 - i * 6}Z`, '#E8E4C0')) +
    // A tree has broken the street, and its crown is a pair of lungs.
    disc(0, 330, 200, '#1C3A30', 20, { opacity: 0.6 }) +
    fill('M-30 -60Q-22 160 -110 336Q-40 300 -10 330Q20 300 110 336Q26 160 30 -60Z', '#5A4436') +
    line('M0 20Q-20 -90 -130 -130M0 20Q20 -90 130 -130M-4 90Q-60 0 -170 -20M4 90Q60 0 170 -20', '#5A4436', 22) +
    lung(-1) +
    lung(1) +
    (breathes ? shine(0, -90, 330, isNight ? '#8AFFD8' : '#FFF0A0', 0.3 + 0.28 * breath) : '') +
    // A car that nobody came back for.
    place(
      disc(0, 4, 170, '#000000', 15, { opacity: 0.3 }) +
        fill('M-160 -10V-56Q-150 -74 -96 -78L-56 -124H50L98 -78Q156 -72 160 -44V-10Z', '#B8664A') +
        fill('M-76 -80L-46 -114H-6V-80ZM8 -80V-114H44L76 -80Z', '#2A4450') +
        disc(-92, -8, 30, '#22262E') +
        disc(94, -8, 30, '#22262E') +
        times(7, i =>
          disc(-84 + i * 28, -112 + 9 * Math.abs(i - 3), 30 * (1 + 0.15 * breath), i % 2 ? moss : green, 19),
        ) +
        line(`M-40 -110q-16 40 ${4 * breath} 84M44 -110q20 30 4 70`, moss, 9),
      { x: -330, y: 392 },
    ) +
    grass(350, 80, 46, green, time, 3) +
    grass(440, 90, 88, isNight ? '#123240' : '#24543E', time, 6) +
    many(60, 5, ({ between }, i) => {
      const [x, y] = [between(-700, 700), between(-300, 380)];
      // The motes are drawn in and let out around 0, 0 with the same breath. At breath 1 one at x
      // 600 stands at 678, while one near the middle hardly moves.
      const drawn = 1 + 0.13 * breath;
      return disc(
        x * drawn,
        y * drawn + 16 * sway(time, 1, i / 8),
        between(2, 6),
        isNight ? '#A8FFE0' : '#FFFBE0',
        undefined,
        {
          opacity: 0.8,
        },
      );
    });
  // The breath reaches the camera too, but at 0.012 it is felt more than seen. The steady part of
  // the zoom is constant in a loop.
  return seen(scene, (stage.isLoop ? 1.08 : mix(1.02, 1.2, time)) + 0.012 * breath, 0, 10) + edges(0.5);
}

/**
 * Words for the setting, put in front of the fox's own words in shows. The space after it in that
 * template keeps the last word here apart from the next.
 */
const AROUND =
  'night forest wood woods tree grass meadow moss snow winter moon star firefly leaf leaves field garden dream peacefully soundly loop';

/**
 * With satisfies each entry is checked as a Tableau while the exact keys stay in the type. What a
 * drawing function tests for is written separately from these lists: rain and snow, for instance,
 * stand in the shows of onelight and again in the tests of oneLight, so a new detail belongs in
 * both.
 */
export const hushes = {
  foxsleeps: {
    tells: [
      /\b(?:fox|foxes|kitsune|fox cub)\b/,
      /\b(?:sleep\w*|asleep|naps?|napping|doz\w*|snor\w*|curl\w*|dream\w*)\b/,
    ],
    unless:
      /\b(?:man|woman|boy|girl|rabbit|hare|cat|dog|bear|wolf|dragon|two|foxes|wakes?|runs?|chas\w*|child|princess|bed)\b/,
    shows: `${AROUND} fox kitsune cub baby pup kit tail nine sleep nap doze snore curl up breathe breath twitch ear belly nose paw fur spirit sway fluffy cute little ball`,
    draw: foxSleeps,
  },
  onelight: {
    tells: [
      /\b(?:blocks?|flats?|apartments?|high-rise|panel[aá]k|tower block|tenement|housing estate|skyscraper|building)\b/,
      /\b(?:one|a|single|only|lone|last) (?:\w+ )?(?:lights?|windows?|lamp)\b/,
      /\b(?:on|lit|lights? up|switch\w*|turn\w*|flicker\w*|burn\w*)\b/,
    ],
    unless:
      /\b(?:fire|explo\w*|jump\w*|falls?|climb\w*|robot|monster|car|police|dog|cat|couple|two|scream\w*|blood|wav(?:e|es|ing)|smok\w*|danc\w*|opens?|candle|corridor|inside)\b/,
    shows:
      'night old block flat apartment building house tower panel panelák estate tenement skyscraper high-rise communist communism soviet era window dark floor storey story light lamp th hooded cloak go come turn switch on lit light up flicker man woman girl boy lady somebody someone figure silhouette person stand appear look out behind curtain rain snow winter city concrete sleep street rest others burn 3rd 4th 5th 6th 7th 8th 9th third fourth fifth sixth seventh eighth ninth',
    draw: oneLight,
  },
  reclaimed: {
    tells: [
      /\b(?:nature|overgrown|vines?|jungle|moss|plants|ivy|trees|forest|greenery)\b/,
      /\b(?:city|town|skyscrapers?|streets?|buildings|ruins of|new york|london|tokyo|metropolis)\b/,
      /\b(?:overgrown|took|taken|takes?|taking|reclaim\w*|swallow\w*|abandon\w*|apocalyp\w*|post-apocalyp\w*|back|covered|grown over|breath\w*|ruin\w*)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|he|she|child|robot|deer|tiger|lion|dog|cat|wolf|zombies?|walk\w*|rid\w*|runs?|monster|soldiers?|couple|people|survivors?|temple|fight\w*)\b/,
    shows:
      'nature city town skyscraper street building ruin metropolis overgrown vine jungle moss plant ivy tree forest greenery green grass car road take took back reclaim swallow abandon cover grow over apocalypse post-apocalypse post-apocalyptic apocalyptic york london tokyo paris world end human humans breathe breath alive live pulse something beautiful wrong window wall leaf leaves after year spore seed sun light night glow silent quiet empty',
    draw: reclaimed,
  },
} satisfies Record<string, Tableau>;
