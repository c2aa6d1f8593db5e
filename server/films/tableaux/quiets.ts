/*
 * Paints two places without people as SVG markup, one moment at a time: a classroom with wind in
 * its curtains, and an evening lake with a jetty. Both painters take time as a share of the film
 * from 0 to 1 and keep nothing between calls. In the classroom the words in stage.told choose
 * hour, weather and petals; in both, stage.isLoop holds the camera still, because the last frame
 * then has to meet the first. A scene is one long sum of strings from back to front, so moving a
 * term changes what covers what.
 */
import { beam, place } from '../../../assets/src/lib/svg';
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
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { falling } from './rain';

/** Places that somebody has just left. */

const petal = (tone: string) => fill('M0 -15Q16 -10 10 6Q4 15 0 11Q-4 15 -10 6Q-16 -10 0 -15Z', tone);
/**
 * Picked by index modulo 3 for the crowns, the petals on the desks and those in the air, so the
 * length has to stay in step with that 3: with fewer tones the non-null marks would hide an
 * undefined colour.
 */
const PINK = ['#F8B8CC', '#F490B0', '#FFD8E4'];

/** They come in through the window, turn, and are at the window again when a film begins anew. */
const blown = (time: number, count: number, draw: (i: number) => string, wind: number) =>
  many(count, 8, ({ between, next }, i) => {
    // Even petals make one trip in a film and odd ones two. The factor has to be a whole number,
    // or time 1 would not land on the same place as time 0 and a loop would jump.
    const own = (next() + time * (1 + (i % 2))) % 1;
    // At the end of a trip a petal leaps from the floor back to the window. Its size hides that:
    // the factor is 0 at both ends of own and reaches 1 only after a ninth of the way, so at own
    // 0.05 a petal has 0.45 of its full size.
    return place(draw(i), {
      x: between(-760, 620) + wind * (own - 0.5),
      y: mix(between(-460, -160), between(330, 470), own) + 40 * Math.sin(own * 12 + i),
      turn: 360 * own + i * 50,
      scale: between(0.5, 1.2) * Math.min(1, 9 * own, 9 * (1 - own)),
    });
  });

/**
 * Each entry is x, y and scale. They are painted in this order, so the far row comes first and the
 * two large desks in front may cover it; index 1 is also the desk that gets the open book.
 */
const DESKS: readonly (readonly [number, number, number])[] = [
  [-470, 290, 0.86],
  [-60, 290, 0.86],
  [350, 290, 0.86],
  [-330, 440, 1.16],
  [230, 440, 1.16],
];

/** Nobody is there but the wind. */
function classroom(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isNight = /\b(?:night|midnight|dark|moon\w*)\b/.test(told);
  // Night wins when both are told. The patterns have no i flag, so they find lower case words
  // only.
  const isEvening = !isNight && /\b(?:evening|sunset|dusk|after school|golden)\b/.test(told);
  const isRain = /\brain\w*/.test(told);
  const isSnow = /\bsnow\w*|\bwinter/.test(told);
  // Petals are the default for a plain day. Night or rain takes them away unless the text names
  // them, so "rain" alone gives none and "rain, cherry blossoms" does; snow or winter rules them
  // out in any case.
  const hasPetals =
    !isSnow && (/\b(?:cherry|blossoms?|petals?|sakura|spring|flowers?)\b/.test(told) || !(isNight || isRain));
  const air = isNight
    ? ['#0E1434', '#26305E', '#4A5688']
    : isEvening
      ? ['#6A5A9A', '#F08A6A', '#FFD08A']
      : isRain
        ? ['#6A7C90', '#9AAAB8', '#C4CED4']
        : ['#6AB8E8', '#B4E0F4', '#F4FAF4'];
  const wall = isNight ? '#4A5078' : isEvening ? '#E8B48A' : '#E8D8BC';
  const light = isNight ? '#A8B8F0' : isEvening ? '#FFC070' : '#FFF4C8';
  // The crown is spread by remainders, not by chance, so it is the same in each frame: disc 5 sits
  // at x -230 + 485 % 460 = -205. The finished string is used twice below, the second time
  // mirrored.
  const tree =
    line('M0 300Q10 100 -30 -40M-10 60Q-120 0 -190 -90M0 20Q90 -60 170 -110', '#6A4A4A', 26) +
    times(15, i =>
      disc(
        -230 + ((i * 97) % 460),
        -190 + ((i * 53) % 170) + 6 * sway(time, 1, i / 9),
        74 + ((i * 31) % 36),
        isSnow ? ['#F4F8FF', '#DCE6F4'][i % 2]! : hasPetals ? PINK[i % 3]! : ['#6AA860', '#7EBA6E'][i % 2]!,
        60,
      ),
    );
  const window = (x: number, i: number) => {
    // Two swings of different speed make the wind uneven, and the shift by i keeps the three
    // windows from moving as one.
    const gust = sway(time, 1, i * 0.16) * 0.5 + sway(time, 2, i * 0.21) * 0.3;
    // How far the cloth reaches into the opening. At gust 0 it is 46 and the inner corner of the
    // hem hangs 54 from the middle at height 190; at gust 0.5 it is 79, and the corner moves to 21
    // and rises to 177.
    const out = 46 + 66 * gust;
    const curtain = (side: number) =>
      fill(
        `M${side * 128} -340Q${side * (84 - out * 0.2)} -100 ${side * (100 - out)} ${190 - 26 * gust}Q${side * (140 - out * 0.5)} ${220 - 30 * gust} ${side * 176} 196Q${side * 164} -60 ${side * 158} -340Z`,
        '#FFFFFF',
        { opacity: 0.9 },
      ) +
      times(3, j =>
        line(
          `M${side * (134 + j * 8)} -330Q${side * (104 + j * 15 - out * 0.3)} -60 ${side * (112 + j * 17 - out * 0.8)} ${186 - 24 * gust}`,
          isEvening ? '#F0B890' : isNight ? '#8A94C0' : '#C8D4E0',
          7,
          { opacity: 0.6 },
        ),
      );
    return place(
      rect(-140, -340, 280, 470, 'none', 0, { stroke: '#FFFFFF', strokeWidth: 18 }) +
        line('M0 -340V130M-140 -180H140', '#FFFFFF', 11) +
        curtain(-1) +
        curtain(1),
      { x },
    );
  };
  const desk = (i: number) =>
    disc(0, 6, 150, '#000000', 16, { opacity: 0.16 }) +
    line('M-100 0V-120M100 0V-120M-76 -20V-120M124 -20V-120', '#8A94A0', 9) +
    rect(-128, -148, 262, 26, '#D8A468', 5) +
    rect(-128, -128, 262, 10, '#A8743E', 4) +
    line('M-60 60V-60M60 60V-60', '#8A94A0', 9) +
    rect(-78, -66, 156, 18, '#D8A468', 5) +
    rect(-78, -186, 156, 56, '#C08E54', 8) +
    (i === 1 ? place(rect(-54, -12, 108, 14, '#F4F0E4', 2) + line('M0 -12V0', '#C8B8A0', 4), { x: 20, y: -148 }) : '') +
    (hasPetals
      ? times(4, j =>
          place(petal(PINK[j % 3]!), {
            x: -90 + j * 56 + i * 7,
            y: -146 + (j % 2) * 5,
            turn: j * 70 + i * 30,
            scale: 0.9,
          }),
        )
      : '');
  // The weather and the trees come before the wall, which is laid in pieces that leave three
  // openings 280 wide around x -400, 0 and 400. Those are the same three numbers that place the
  // frames and the light on the floor, so they have to change together. Petals or flakes follow
  // the desks and so float inside the room.
  const scene =
    sky(air, -450, 160) +
    (isNight ? starlight(40, 0, { time }) + disc(300, -280, 50, '#F4F4E4') : '') +
    place(tree, { x: -330, y: 20, scale: 1.1 }) +
    place(tree, { x: 330, y: 60, scale: 1, flip: true }) +
    (isRain ? falling(90, 12, time) : '') +
    // The wall around three windows.
    rect(-1300, -1300, 2600, 966, wall) +
    rect(-1300, -460, 760, 900, wall) +
    rect(-260, -460, 120, 900, wall) +
    rect(140, -460, 120, 900, wall) +
    rect(540, -460, 760, 900, wall) +
    rect(-1300, 130, 2600, 140, wall) +
    rect(-1300, 122, 2600, 16, isNight ? '#6A70A0' : '#FFFFFF') +
    rect(-1300, 238, 2600, 1000, isNight ? '#34385E' : isEvening ? '#B87A54' : '#C89A68') +
    times(13, i => line(`M${-1300 + i * 200} 238L${-1900 + i * 292} 900`, '#000000', 5, { opacity: 0.1 })) +
    // Where the sun lies on the floor.
    [-400, 0, 400]
      .map(x =>
        fill(`M${x - 130} 250H${x + 130}L${x + 420} 900H${x + 20}Z`, light, {
          opacity: isRain ? 0.12 : 0.36 + 0.05 * sway(time, 1),
        }),
      )
      .join('') +
    [-400, 0, 400].map(window).join('') +
    DESKS.map(([x, y, scale], i) => place(desk(i), { x, y, scale })).join('') +
    (hasPetals
      ? blown(time, 42, i => petal(PINK[i % 3]!), 300)
      : isSnow
        ? blown(time, 60, () => disc(0, 0, 5, '#FFFFFF'), 160)
        : '') +
    many(26, 5, ({ between, next }) => {
      // Dust rises once in a film, from 340 to -220. The sine makes it invisible at both ends, so
      // its return to the floor isn't seen.
      const own = (next() + time) % 1;
      return disc(between(-600, 700), 340 - 560 * own, between(2, 5), light, undefined, {
        opacity: 0.7 * Math.sin(own * Math.PI),
      });
    }) +
    shine(-100, -200, 900, light, isNight ? 0.2 : 0.35);
  return seen(scene, isLoop ? 1.02 : mix(1, 1.12, time), isLoop ? 0 : mix(0, 30, time), 0) + edges(0.4);
}

const swallow = (beat: number) =>
  fill('M-44 8Q-10 -14 30 -10Q46 -8 52 0Q30 12 0 12Z', '#1E2440') +
  fill('M-40 6L-90 -14L-60 8L-94 22Z', '#1E2440') +
  fill(`M6 0Q-10 ${-50 * beat} -60 ${-84 * beat}Q-30 ${-20 * beat} -16 6Z`, '#2A3254') +
  fill('M30 -8Q48 -8 52 0Q42 8 30 6Z', '#C8603E');

/** The sun goes, the birds go, and a yellow leaf is the first of many. */
function lastSummer(time: number, stage: Stage) {
  const { isLoop } = stage;
  // Only the test for the leaf reads this. With 0.5 in a loop, and leaf at 0, the leaf isn't
  // painted at all.
  const t = isLoop ? 0.5 : time;
  const sinks = isLoop ? 0.5 : done(time, 0, 1);
  const sun = mix(20, 104, sinks);
  // The leaf falls between 0.42 and 0.78 of the film, and the rings on the water start at 0.78,
  // where it lands. At time 0.6 it is halfway; at 0.89 the rings are. Move one and the other has
  // to follow.
  const leaf = isLoop ? 0 : Math.min(1, Math.max(0, (time - 0.42) / 0.36));
  const rings = isLoop ? 0 : Math.max(0, (time - 0.78) / 0.22);
  const away = isLoop ? 0 : done(time, 0.12, 0.95);
  const scene =
    sky(['#4A4A8E', '#B8649A', '#F8926A', '#FFD488'], -450, 130) +
    shine(150, sun, 640, '#FFE0A0', 0.95) +
    disc(150, sun, 84, '#FFF4CC') +
    times(4, i =>
      fill(`M${-900 + i * 470} ${-250 + i * 44}q110 -34 230 -4q90 -26 190 12q-200 26 -420 -8Z`, '#FFC0A0', {
        opacity: 0.55,
      }),
    ) +
    fill('M-1300 120Q-900 20 -560 90Q-200 40 60 100Q420 30 760 96T1300 70V300H-1300Z', '#6A4470') +
    times(30, i => fill(`M${-1000 + i * 70} 130l24 ${-50 - ((i * 31) % 46)}l24 ${50 + ((i * 31) % 46)}Z`, '#52345E')) +
    rect(-1300, 126, 2600, 1200, beam(['#F4A888', '#C86E78', '#7A4A80', '#4A3468'], 0, 126, 0, 480)) +
    times(26, i => {
      const y = 138 + i * 12;
      const wide = 46 + i * 9 + 20 * sway(time, 2, i * 0.19);
      return line(`M${150 - wide + 12 * sway(time, 1, i / 5)} ${y}H${150 + wide}`, '#FFE8B0', 5 + i * 0.16, {
        opacity: 0.85 - i * 0.024,
      });
    }) +
    many(40, 6, ({ between }, i) =>
      line(
        `M${between(-900, 900) + 16 * sway(time, 1, i / 8)} ${between(160, 440)}h${between(40, 130)}`,
        '#F8B090',
        4,
        { opacity: 0.4 },
      ),
    ) +
    // Who was here has left their things on the jetty.
    fill('M-900 500L-150 236H-40L-330 900H-900Z', '#8A5648') +
    times(11, i => {
      // The power crowds the boards at the far end, as distance does: the middle one has part 0.5,
      // which becomes about 0.38, so its left end lies at 346 and not at 380.
      const part = i / 10;
      return line(
        `M${mix(-150, -860, part ** 1.4)} ${mix(240, 520, part ** 1.4)}L${mix(-42, -280, part ** 1.4)} ${mix(240, 790, part ** 1.4)}`,
        '#6A3E38',
        6,
      );
    }) +
    line('M-150 238H-42', '#C88A6A', 10) +
    line('M-48 244V330M-150 250V300', '#5A3434', 20) +
    place(
      `<g transform="scale(1 0.44)">${disc(0, 0, 74, 'none', 74, { stroke: '#F4604E', strokeWidth: 56 })}${disc(0, 0, 74, 'none', 74, { stroke: '#FFF4E0', strokeWidth: 56, strokeDasharray: '40 76' })}</g>`,
      { x: -470, y: 404, scale: 1.05 },
    ) +
    place(
      fill('M-40 0Q-40 -17 0 -17Q44 -17 44 0Q40 8 0 8Q-40 8 -40 0Z', '#F4C84A') +
        line('M-16 -14Q4 4 22 -12', '#3A6A9A', 7),
      { x: -258, y: 330, turn: -14 },
    ) +
    place(
      fill('M-40 0Q-40 -17 0 -17Q44 -17 44 0Q40 8 0 8Q-40 8 -40 0Z', '#F4C84A') +
        line('M-16 -14Q4 4 22 -12', '#3A6A9A', 7),
      { x: -206, y: 352, turn: 12 },
    ) +
    // Swallows on a wire, until they aren't.
    line('M-1300 -330Q0 -250 1300 -350', '#3A2A4E', 5) +
    times(9, i => {
      const x = -420 + i * 104;
      const y = -288 - 0.00006 * x * x;
      // Each bird waits for 0.06 of away longer than the one before and then needs 0.5 to be gone.
      // The last, with i 8, leaves at 0.48 and is done at 0.98, so a tenth bird would still be
      // flying at the end. In a loop away is 0 and they stay on the wire.
      const own = Math.max(0, Math.min(1, (away - i * 0.06) / 0.5));
      return own <= 0
        ? place(
            fill('M-13 -4Q-17 -40 0 -46Q17 -40 13 -4L5 34L0 10L-5 34Z', '#1E2440') +
              disc(0, -44, 11, '#1E2440') +
              disc(0, -38, 6, '#C8603E'),
            { x, y: y - 4 },
          )
        : place(swallow(Math.sin(own * 60 + i)), {
            x: x + 620 * own * (0.7 + (i % 3) * 0.25),
            y: y - 90 * own * (1 + (i % 4) * 0.3) + 46 * Math.sin(own * 5 + i),
            scale: 0.8 * (1 - 0.55 * own),
          });
    }) +
    (rings > 0
      ? times(3, i =>
          disc(190, 350, 190 * Math.max(0, rings - i * 0.2), 'none', 40 * Math.max(0, rings - i * 0.2), {
            stroke: '#FFE0B8',
            strokeWidth: 5,
            opacity: 1 - rings,
          }),
        )
      : '') +
    (leaf > 0 || t < 0.42
      ? place(
          fill('M0 -40Q34 -20 26 14Q14 40 0 42Q-14 40 -26 14Q-34 -20 0 -40Z', '#F8C03A') +
            line('M0 -30V60', '#B87A1E', 5),
          {
            x: mix(330, 190, leaf) + 90 * Math.sin(leaf * 9) * (1 - leaf),
            y: mix(-520, 346, leaf),
            turn: 70 * Math.sin(leaf * 8) * (1 - leaf) + 80 * leaf,
            scale: 0.9,
          },
        )
      : '');
  return (
    seen(
      scene,
      isLoop ? 1.02 : mix(1, 1.12, time),
      mix(0, 30, time * Number(!isLoop)),
      mix(0, 30, time * Number(!isLoop)),
    ) + edges(0.45)
  );
}

/**
 * Both entries below put this source in front of their own words. The group keeps its alternatives
 * together there, and the added part needs doubled backslashes, since in a template a single one
 * before b would mean a backspace.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|man|woman|girl|boy|couple|teacher|students?|kids?|children|two|ghost|monster|cat|dog|they|zombies?)\b/;

export const quiets = {
  classroom: {
    tells: [
      /\b(?:classroom|school ?room|class room)\b/,
      /\b(?:empty|curtains?|blossoms?|petals?|sakura|nobody|quiet|wind|breeze|sunlight|sunset|loop|anime|calm|afternoon|rain\w*)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:grow\\w*|overgrown|chair|explo\\w*|fire|vines?|mushrooms?|moves by|writes|writing|chalk)\\b`,
    ),
    shows:
      'classroom school room class empty curtain move blow billow flutter wind breeze cherry blossom petal sakura flower tree spring come drift float fly fall in inside through open window desk chair book floor sunlight sun ray beam dust quiet silent calm nobody anime lofi aesthetic after afternoon rain snow evening sunset moon nostalgic nostalgia last white',
    draw: classroom,
  },
  lastsummer: {
    tells: [/\bsummer\b/, /\b(?:last|end|ends?|ending|over|final|goodbye|feels?|feeling|nostalg\w*)\b/],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:school|dance\\w*|beach party|kiss\\w*|camp\\w*|car|road|city|restaurant|train)\\b`,
    ),
    shows:
      'last day end summer over final goodbye feel feeling something anything like nostalgia nostalgic melancholy bittersweet evening sunset sun lake sea beach jetty pier dock water leaf autumn fall swallow bird fly leave warm quiet calm light golden sandal ring holiday vacation go set mood vibe',
    draw: lastSummer,
  },
} satisfies Record<string, Tableau>;
