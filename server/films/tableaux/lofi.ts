/*
 * Draws three calm scenes as SVG strings: a neon street, a night market and a field of flowers.
 * Each method reads what it needs from the stage, builds its layers from the back to the front,
 * and hands them to seen, with edges added on top. Loops hold the camera still, while other films
 * slowly zoom in. Much of the motion is a phase that wraps at 1, often shifted by an index so that
 * neighbours do not move in step. The table at the end ties each scene to its word patterns, which
 * share SOMEBODY and MOOD.
 */
import { beam, place, stop } from '../../../assets/src/lib/svg';
import {
  disc,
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
import { HOURS, hills, hourOf } from './lands';
import { falling, flakes, splashes } from './rain';
import { steam } from './things';

/** Places that go on for ever, to look at while one reads. */

const NEON = ['#FF4A8A', '#4AD8F0', '#FFC24A', '#8A6AFF', '#5AF09A', '#FF6A4A'];

/** Strokes that look like writing from across the street. */
const glyph = (i: number, colour: string) =>
  line(
    [
      'M-16 -16H16M0 -16V18M-16 4H16',
      'M-14 -18V18M-14 -18H16V2H-14M4 2L16 18',
      'M-18 -8H18M-8 -20V18M8 -20V18',
      'M-16 -18H16L-14 18H18',
      'M0 -20L-16 0M0 -20L16 0M-10 4H10M0 4V20',
    ][i % 5]!,
    colour,
    6,
  );

/**
 * An upright sign hangs down from its first glyph, so four glyphs sit at 0, 50, 100 and 150 in a
 * panel 220 high. A sideways one is centred on its place: three glyphs sit at -52, 0 and 52. The
 * index picks tone, glyphs and flicker together.
 */
const sign = (x: number, y: number, count: number, i: number, time: number, size: number, sideways = false) => {
  const tone = NEON[i % NEON.length]!;
  // Signs whose index leaves 2 when divided by 5 are faulty tubes: the product of the two signs is
  // 1 or -1, so they jump between full light and 0.5. The others just breathe a little around
  // 0.94.
  const lit =
    i % 5 === 2
      ? 0.75 + 0.25 * Math.sign(sway(time, 7, 0.1)) * Math.sign(sway(time, 3))
      : 0.94 + 0.06 * sway(time, 2, i / 7);
  return place(
    shine(0, sideways ? 0 : (count - 1) * 24, 60 + 40 * count, tone, 0.5 * lit) +
      (sideways
        ? rect(-30 * count, -34, 60 * count, 68, '#161428', 8, { stroke: tone, strokeWidth: 5, opacity: lit })
        : rect(-32, -34, 64, 50 * count + 20, '#161428', 8, { stroke: tone, strokeWidth: 5, opacity: lit })) +
      times(count, j =>
        place(glyph(i * 3 + j, i % 2 ? '#FFFFFF' : tone), sideways ? { x: (j - (count - 1) / 2) * 52 } : { y: j * 50 }),
      ),
    { x, y, scale: size },
  );
};

/** Somebody from behind, below an umbrella: 300 tall. */
const passer = (tone: string, coat: string, step: number) => {
  // The feet swing against each other, and a whole number of steps brings them back to where they
  // were.
  const swing = 12 * Math.sin(step * 6.283);
  return (
    line(`M-14 -110L${-16 + swing} -6M14 -110L${16 - swing} -6`, '#14121E', 20) +
    fill('M-42 -222Q0 -242 42 -222L50 -96H-50Z', coat) +
    disc(0, -250, 25, '#1E1A26', 28) +
    line('M26 -190V-300', '#3A3648', 5) +
    fill(
      'M-104 -276Q-90 -372 26 -376Q142 -372 156 -276Q126 -292 90 -276Q58 -292 26 -276Q-8 -292 -40 -276Q-74 -292 -104 -276Z',
      tone,
    ) +
    line('M26 -376V-388M26 -374Q-20 -340 -40 -278M26 -374Q72 -340 90 -278', '#000000', 4, { opacity: 0.25 })
  );
};

/** Everybody goes home, and the street keeps all the colours. */
function neonStreet(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isWet = !/\b(?:snow\w*|dry|clear)\b/.test(told);
  const isSnow = /\bsnow\w*/.test(told);
  const isFuture = /\b(?:cyber\w*|futur\w*|20\d\d|flying|sci-?fi|blade runner)\b/.test(told);
  // One house of the row in perspective, with 0 the nearest. Its far edge uses the depth of the
  // next house's near edge, so the walls join without a gap: house 0 reaches from 600 to 300 and
  // house 1 from 300 to 200. The feet of the walls run towards a height of 30, from 250 to 140 for
  // house 0. Changing the depth formula in one place alone would tear the row apart.
  const house = (side: number, i: number) => {
    const [near, far] = [1 / (0.5 + i * 0.5), 1 / (0.5 + (i + 1) * 0.5)];
    const [x0, x1] = [side * 300 * near, side * 300 * far];
    const [t0, t1, f0, f1] = [-520 * near, -500 * far, 30 + 110 * near, 30 + 110 * far];
    return (
      fill(`M${x0} ${t0}L${x1} ${t1}V${f1}L${x0} ${f0}Z`, i % 2 ? '#1E1C38' : '#262446') +
      times(4, j => {
        // Two columns of windows, from 0.16 to 0.42 and from 0.58 to 0.84 of the wall. The roof's
        // height is taken at the same shares and then multiplied, so that the windows slant with
        // the wall: under a roof at -1000 the lower row reaches from -300 to -160.
        const [a, b] = [mix(x0, x1, 0.16 + (j % 2) * 0.42), mix(x0, x1, 0.42 + (j % 2) * 0.42)];
        const up = j < 2 ? 0.3 : 0.55;
        const [ta, tb] = [mix(t0, t1, 0.16 + (j % 2) * 0.42), mix(t0, t1, 0.42 + (j % 2) * 0.42)];
        return fill(
          `M${a} ${ta * up}L${b} ${tb * up}V${tb * (up - 0.14)}L${a} ${ta * (up - 0.14)}Z`,
          (i + j) % 3 ? '#FFC87A' : '#3A3A6A',
          { opacity: 0.85 },
        );
      }) +
      // A shop on the ground floor.
      fill(
        `M${mix(x0, x1, 0.12)} ${mix(f0, f1, 0.12) - 84 * near}L${mix(x0, x1, 0.88)} ${mix(f0, f1, 0.88) - 84 * far}V${mix(f0, f1, 0.88)}L${mix(x0, x1, 0.12)} ${mix(f0, f1, 0.12)}Z`,
        ['#FFB45A', '#FF8A9A', '#8AD8F0'][i % 3]!,
        { opacity: 0.9 },
      )
    );
  };
  const streaks = many(34, 6, ({ between, pick }, i) => {
    const x = between(-760, 760);
    const high = between(60, 230);
    // The strip is 100 high and scaled to the wanted length, so longer reflections are wider too.
    // They start lower towards the sides, at 150 in the middle and at 230 when x is 500.
    return place(
      rect(-17, 0, 34, 100, beam([stop(0, pick(NEON), 0.85), stop(1, pick(NEON), 0)], 0, 0, 0, 100), 10, {
        opacity: 0.32 + 0.1 * sway(time, 2, i / 9),
      }),
      { x: x + 5 * sway(time, 3, i / 6), y: 150 + Math.abs(x) * 0.16, scale: high / 100 },
    );
  });
  const people = Array.from({ length: 8 }, (_, i) => {
    const part = (i / 8 + time) % 1;
    // Even walkers go away from us and odd ones come closer, on the same path.
    const own = i % 2 ? 1 - part : part;
    const size = mix(1.1, 0.22, own ** 0.7);
    const umbrella = ['#F4F6FA', '#E84A5E', '#4AB8D8', '#F0C24A', '#8A6AD8'][i % 5]!;
    const coat = ['#2A2E4A', '#4A3044', '#2E4048'][i % 3]!;
    // Multiplying by the size pulls the path towards the middle as the walker shrinks. Walker 1 is
    // 163 * 1.1 * 1.5, about 269, to the left when nearest and about 54 when farthest.
    const x = (i % 4 < 2 ? -1 : 1) * (110 + ((i * 53) % 130)) * size * 1.5;
    // The size travels with the drawing because the scene sorts by it: small ones are drawn first,
    // so that near walkers cover far ones.
    return {
      size,
      drawn: place(disc(0, 2, 60, '#0A0818', 10, { opacity: 0.6 }) + passer(umbrella, coat, time * 9 + i / 4), {
        x,
        y: mix(430, 112, own ** 0.6),
        scale: size,
      }),
    };
  });
  // The houses are joined from 4 down to 0 for the same reason, the nearest last. Rain or snow
  // comes at the very end, in front of the people; a text that says dry or clear without snow gets
  // neither.
  const scene =
    sky(['#0A0A22', '#1E1A44', '#4A2A5E'], -450, 60) +
    shine(0, 20, 460, '#FF7AB0', 0.5) +
    times(7, i => rect(-210 + i * 62, -190 - ((i * 67) % 110), 56, 330, i % 2 ? '#2A2450' : '#342A5E')) +
    times(18, i => rect(-196 + ((i * 59) % 380), -160 + ((i * 43) % 200), 9, 12, '#FFD890', 1, { opacity: 0.8 })) +
    (isFuture
      ? times(5, i => {
          const own = (time + i / 5) % 1;
          // Odd ones fly to the right and even ones to the left. The even ones are flipped, so the
          // white lamp at 30 stays in front.
          return place(
            shine(0, 0, 90, NEON[i]!, 0.8) + rect(-30, -8, 60, 16, '#1E1C38', 8) + disc(30, 0, 6, '#FFFFFF'),
            { x: mix(-900, 900, i % 2 ? own : 1 - own), y: -300 + i * 40, flip: i % 2 === 0, scale: 0.6 + i * 0.14 },
          );
        })
      : '') +
    rect(-1300, 120, 2600, 1200, '#14122A') +
    fill('M-130 140H130L900 900H-900Z', '#1E1A38') +
    [4, 3, 2, 1, 0].map(i => house(-1, i) + house(1, i)).join('') +
    [-1, 1]
      .map(side =>
        times(4, i => {
          // One factor sets place and size, about 1.61 for the nearest sign and 0.89 for the next,
          // so the signs shrink towards the same point as the street.
          const n = 1 / (0.62 + i * 0.5);
          // Left signs get even indexes and right ones odd, so a facing pair differs in tone, and
          // the right side has white glyphs. Of these eight, 2 and 7 flicker.
          return sign(side * (300 * n - 34 * n), -330 * n, 4 + (i % 2), i * 2 + (side > 0 ? 1 : 0), time, 0.92 * n);
        }),
      )
      .join('') +
    sign(-430, -50, 3, 3, time, 0.9, true) +
    sign(440, -90, 4, 4, time, 0.8, true) +
    times(4, i => line(`M-1000 ${-380 + i * 26}Q0 ${-250 + i * 36} 1000 ${-400 + i * 30}`, '#0C0A1C', 4)) +
    (isWet ? streaks : '') +
    people
      .sort((a, b) => a.size - b.size)
      .map(one => one.drawn)
      .join('') +
    (isWet ? falling(150, 4, time) + splashes(time, 44, 220, 446) : isSnow ? flakes(time, 110) : '');
  // A zoom would jump where a loop starts again, so a loop keeps one fixed scale.
  return seen(scene, isLoop ? 1.04 : mix(1.02, 1.16, time), 0, isLoop ? 0 : mix(0, 20, time)) + edges(0.55);
}

/** Lanterns above, something that hisses below. */
function nightMarket(time: number, stage: Stage) {
  const { isLoop } = stage;
  const lantern = (x: number, y: number, i: number, size: number) =>
    place(
      shine(0, 0, 170, '#FF8A3A', 0.6 + 0.05 * sway(time, 2, i / 5)) +
        disc(0, 0, 44, ['#F0503A', '#F8A03A', '#F4C84A'][i % 3]!, 50) +
        times(3, j =>
          line(
            `M${-38 + Math.abs(j - 1) * 6} ${-22 + j * 22}Q0 ${-14 + j * 22} ${38 - Math.abs(j - 1) * 6} ${-22 + j * 22}`,
            '#000000',
            4,
            { opacity: 0.18 },
          ),
        ) +
        rect(-18, -58, 36, 11, '#3A2020', 3) +
        line('M0 50v26', '#F4C84A', 5),
      { x, y, scale: size, turn: 5 * sway(time, 1, i / 6) },
    );
  const rows = times(
    3,
    row =>
      line(`M-1000 ${-420 + row * 70}Q0 ${-250 + row * 84} 1000 ${-420 + row * 70}`, '#2A1828', 4) +
      times(11, i => {
        const x = -900 + i * 180 + row * 60;
        // The squared term follows the sag of the string, and the last one lets the lantern hang
        // below it. In the first row the lantern at x 0 is at about -295 with its cap reaching up
        // to -327, just under the string at -335. Change the curve of the string and this has to
        // follow.
        return lantern(
          x,
          -420 + row * 70 + 88 * (1 - (x / 1000) ** 2) + 62 * (0.6 + row * 0.2),
          i + row,
          0.56 + row * 0.2,
        );
      }),
  );
  const crowd = many(13, 5, ({ between, pick }, i) => {
    const way = i % 2 ? 1 : -1;
    const part = (i / 13 + time) % 1;
    // Odd people walk to the right and even ones to the left; the face is shifted by 9 the same
    // way, so they look where they go.
    const x = way * mix(-1000, 1000, part);
    const size = between(0.8, 1.05);
    return place(
      fill('M-58 220Q-62 40 0 34Q62 40 58 220Z', pick(['#5A3A5E', '#3E4A6E', '#6E3A44', '#3A5A54'])) +
        disc(0, 0, 38, pick(['#2A1A22', '#4A2E26', '#1E1824']), 42) +
        disc(way * 9, 6, 30, '#C88A68', 32),
      { x, y: 60 + 7 * Math.abs(Math.sin(time * 25 + i)), scale: size },
    );
  });
  const skewer = place(
    line('M0 60V-90', '#D8B078', 7) + times(4, i => rect(-17, -80 + i * 30, 34, 25, i % 2 ? '#8AB04A' : '#C8683A', 8)),
    { scale: 1 },
  );
  // The crowd comes before the counter, which hides where the bodies end: the smallest reaches 60
  // + 220 * 0.8 = 236, exactly the counter's upper edge. A higher crowd or a lower counter would
  // show a gap.
  const scene =
    sky(['#0E0C22', '#2A1C3E', '#5E3048'], -450, 100) +
    times(
      9,
      i =>
        rect(-1000 + i * 230, -170 - ((i * 71) % 90), 216, 400, i % 2 ? '#2E2040' : '#382446') +
        rect(-1000 + i * 230, 0, 216, 190, ['#8A3A34', '#3A5E6A', '#8A6A34'][i % 3]!) +
        rect(-980 + i * 230, 40, 176, 110, '#FFC87A', 6, { opacity: 0.85 }),
    ) +
    rows +
    crowd +
    // The stall in front of us.
    rect(-1300, 236, 2600, 900, '#7A3E2E') +
    rect(-1300, 236, 2600, 70, '#B86A44') +
    rect(-1300, 236, 2600, 9, '#E89A68') +
    times(15, i => rect(-1130 + i * 160, 316, 140, 200, i % 2 ? '#6A3426' : '#8A4A34', 4)) +
    shine(0, 200, 620, '#FF9A4A', 0.45) +
    place(steam(time, 1), { x: -330, y: 130, scale: 2 }) +
    place(steam(time, 0.8), { x: -240, y: 140, scale: 1.6 }) +
    place(
      times(
        3,
        i =>
          rect(-130, -70 - i * 62, 260, 58, i % 2 ? '#D8A868' : '#E8BC7E', 8) +
          line(`M-126 ${-20 - i * 62}H126`, '#A8743E', 6),
      ) +
        disc(0, -196, 130, '#F0CC94', 22) +
        times(6, i => disc(-80 + (i % 3) * 80, -204 + Math.floor(i / 3) * 15, 40, '#FFF8EC', 20)),
      { x: -290, y: 266 },
    ) +
    place(
      rect(-210, -30, 420, 34, '#3A3440', 8) +
        times(8, i => shine(-170 + i * 48, -30, 44, '#FF6A2A', 0.7 + 0.2 * sway(time, 6, i / 5))) +
        times(7, i => place(skewer, { x: -160 + i * 54, y: -44, turn: 78, scale: 0.8 })),
      { x: 270, y: 270 },
    ) +
    many(22, 9, ({ between, next }) => {
      const own = (next() + time * 3) % 1;
      // A spark rises from 240 to -100 and fades to nothing on the way, so its return to the grill
      // is not seen.
      return disc(
        270 + between(-190, 190) + 30 * Math.sin(own * 8),
        240 - 340 * own,
        between(2, 5),
        '#FFC24A',
        undefined,
        { opacity: 1 - own },
      );
    });
  return seen(scene, isLoop ? 1.03 : mix(1, 1.12, time), 0, 0) + edges(0.5);
}

type Bloom = 'sunflower' | 'poppy' | 'lavender' | 'tulip' | 'daisy' | 'wheat' | 'dandelion';
/**
 * The first match wins, so poppies in a wheat field give poppies. Barley, corn and grain count as
 * wheat, and a text that names none of these, such as "wild flowers", gets daisies.
 */
const bloomIn = (told: string): Bloom =>
  /\bsunflowers?/.test(told)
    ? 'sunflower'
    : /\bpopp(?:y|ies)/.test(told)
      ? 'poppy'
      : /\blavender/.test(told)
        ? 'lavender'
        : /\btulips?/.test(told)
          ? 'tulip'
          : /\b(?:wheat|barley|corn|grain)\b/.test(told)
            ? 'wheat'
            : /\bdandelions?/.test(told)
              ? 'dandelion'
              : 'daisy';

/**
 * The flower is drawn around 0, 0, where the stem will end. The step between petals has to fit
 * their number to close the ring: 17 * 21.2 and 13 * 27.7 both come to about 360. The index
 * changes nothing but the colour of a tulip.
 */
const bloom = (kind: Bloom, i: number) =>
  kind === 'sunflower'
    ? times(17, j => place(fill('M-17 -54Q0 -128 17 -54Z', j % 2 ? '#F8B82E' : '#FFD24A'), { turn: j * 21.2 })) +
      disc(0, 0, 60, '#6A3E22') +
      disc(0, 0, 42, '#4A2A1A') +
      times(16, j => disc(48 * Math.cos(j * 0.39), 48 * Math.sin(j * 0.39), 5, '#C88A3A'))
    : kind === 'poppy'
      ? times(4, j =>
          place(fill('M-44 0Q-62 -74 0 -82Q62 -74 44 0Z', j % 2 ? '#E8382E' : '#D82A2A'), { turn: j * 90 + 20 }),
        ) + disc(0, 0, 19, '#2A1C22')
      : kind === 'tulip'
        ? fill(
            'M-44 10Q-56 -70 -34 -92L-14 -60L0 -100L14 -60L34 -92Q56 -70 44 10Q0 40 -44 10Z',
            ['#F0506A', '#F8C03A', '#F490B4', '#A85AC8'][i % 4]!,
          )
        : kind === 'lavender'
          ? times(13, j =>
              disc((j % 2 ? 13 : -13) * (1 - j / 15), 40 - j * 13, 15 - j * 0.5, j % 3 ? '#8A6AD0' : '#A88AE8'),
            )
          : kind === 'wheat'
            ? times(11, j =>
                place(fill('M0 0Q-17 -26 0 -54Q17 -26 0 0Z', j % 2 ? '#E8B84A' : '#D89E34'), {
                  x: j % 2 ? 12 : -12,
                  y: 40 - j * 14,
                  turn: j % 2 ? 26 : -26,
                }),
              )
            : kind === 'dandelion'
              ? disc(0, 0, 60, '#FFFFFF', 60, { opacity: 0.5 }) +
                times(18, j => place(line('M0 0V-58M-8 -62L0 -54L8 -62', '#FFFFFF', 3), { turn: j * 20 }))
              : times(13, j => place(fill('M-13 -24Q0 -92 13 -24Z', '#FFFFFF'), { turn: j * 27.7 })) +
                disc(0, 0, 28, '#F8C83A');

/** The wind goes through them, and they all bow. */
function flowers(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const kind = bloomIn(told);
  const hour = hourOf(told, 'day');
  const isRain = /\brain\w*|\bstorm/.test(told);
  // The first colour is for the near hill and the second for the dots that stand for distant
  // flowers. A new kind of Bloom needs a pair here too.
  const [ground, carpet] = (
    {
      sunflower: ['#5E8A3E', '#E8B83A'],
      poppy: ['#5E8A4A', '#D8483A'],
      lavender: ['#6A7A5A', '#9A7AD0'],
      tulip: ['#5A8E4A', '#E86A7A'],
      daisy: ['#6AA04E', '#F4F4EA'],
      wheat: ['#C89A3E', '#E8C060'],
      dandelion: ['#6AA04E', '#F0F4E8'],
    } as const
  )[kind];
  // A different value for ahead shifts the phase, so plants side by side bow one after another and
  // the gust seems to travel.
  const wind = (ahead: number) => 7 * sway(time, 1, ahead) + 3 * sway(time, 2, ahead * 1.7);
  const tall = kind === 'sunflower' ? 1 : 0.82;
  // Slender kinds stand twice as close: a row of 17 becomes 34, with about 56 between the stems
  // instead of 112.
  const thick = /^(?:lavender|wheat|daisy|poppy)$/.test(kind) ? 2 : 1;
  const row = (y: number, each: number, size: number, seed: number) =>
    many(each * thick, seed, ({ between }, i) => {
      const x = -950 + (i * 1900) / (each * thick) + between(-24, 24);
      const high = between(250, 330) * tall;
      // The stem starts at 0, 0, so the whole plant leans from the ground, and the flower bends a
      // bit further on top of that. Wheat and lavender have no leaves.
      return place(
        line(`M0 0Q-8 ${-high * 0.5} 0 ${-high}`, '#4A7A34', kind === 'sunflower' ? 17 : 9) +
          (kind === 'wheat' || kind === 'lavender'
            ? ''
            : fill(
                `M0 ${-high * 0.35}Q60 ${-high * 0.5} 96 ${-high * 0.42}Q60 ${-high * 0.25} 0 ${-high * 0.35}Z`,
                '#5E9A40',
              ) +
              fill(
                `M0 ${-high * 0.55}Q-60 ${-high * 0.72} -92 ${-high * 0.62}Q-56 ${-high * 0.46} 0 ${-high * 0.55}Z`,
                '#4E8A38',
              )) +
          place(bloom(kind, i), { y: -high, turn: wind(x / 900) * 1.4 }),
        { x, y: y + between(-10, 14), turn: wind(x / 900 + y / 700), scale: size * between(0.9, 1.1) },
      );
    });
  // Rain replaces the sky's colours, hides the sun and takes the place of the drifting specks and
  // the bees. Night is found by comparing objects, so hourOf has to return the very entry of
  // HOURS. The three rows grow larger and lower towards us and must stay in this order to overlap
  // properly.
  const scene =
    sky(isRain ? ['#5E7084', '#8A9AA6', '#B8C0BC'] : hour.sky, -450, 130) +
    (hour === HOURS.night ? starlight(80, 60, { time }) : '') +
    (isRain ? '' : shine(340, -90, 620, hour.sun, 0.95) + disc(340, -90, 74, hour.sun)) +
    times(4, i =>
      disc(-800 + i * 420 + 40 * sway(time, 1, i / 9), -290 + (i % 2) * 70, 150, '#FFFFFF', 34, {
        opacity: hour === HOURS.night ? 0.1 : 0.5,
      }),
    ) +
    hills(130, hour.far, 2) +
    hills(170, ground, 1) +
    times(6, i =>
      many(46, i + 2, ({ between }) =>
        disc(between(-950, 950), 150 + i * 24 + between(-8, 8), 7 + i * 2.4, carpet, 5 + i * 1.6, { opacity: 0.9 }),
      ),
    ) +
    row(330, 17, 0.52, 3) +
    row(440, 12, 0.86, 5) +
    row(610, 7, 1.35, 8) +
    (isRain
      ? falling(130, 4, time)
      : many(22, 9, ({ between, next }, i) => {
          const own = (next() + time) % 1;
          return disc(
            -900 + 1800 * own,
            between(-200, 260) + 40 * Math.sin(own * 12 + i),
            between(3, 7),
            '#FFFFFF',
            undefined,
            { opacity: 0.7 },
          );
        }) +
        times(3, i => {
          // Each bee makes a whole number of rounds, 1, 2 or 3, so it ends where it began. The
          // doubled angle in y bends the round into a lying eight.
          const a = time * 6.283 * (i + 1) + i * 2;
          return place(
            disc(0, 0, 13, '#F4B83A', 10) +
              line('M-4 -9V9M4 -9V9', '#2A1E1C', 4) +
              disc(-2, -12, 9, '#FFFFFF', 6, { opacity: 0.8 }),
            { x: -280 + i * 270 + 90 * Math.cos(a), y: 20 + i * 44 + 40 * Math.sin(a * 2) },
          );
        }));
  return seen(scene, isLoop ? 1.04 : mix(1, 1.14, time), 0, 0) + edges(0.4);
}

/**
 * The source of this pattern is pasted in front of further words in each entry below. Flags would
 * be lost on the way, and the added part is a string, so its backslashes have to be doubled.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|girl|boy|couple|two|child|kids?|woman|man|robot|dog|cat|kiss\w*|fight\w*|chas\w*|runs?|running|dragon|detective|monster|bride|horse|ninja|samurai|car|scooter|picks?|shop|caf[eé])\b/;
const MOOD =
  'loop lofi lo-fi aesthetic cosy cozy calm quiet relaxing chill vibe vibes seamless study music cinematic beautiful anime cover people walk pass umbrella wet reflection reflect puddle light shine glow rain rainy night evening';

/**
 * Word order matters in the market's pattern: after "market" the night may follow within 120
 * characters, but after "night" the market has to come within 60.
 */
export const lofi = {
  neonstreet: {
    tells: [
      /\b(?:street|alley|city|tokyo|osaka|shibuya|seoul|hong kong|kyoto|shinjuku|downtown|cyberpunk)\b/,
      /\b(?:neon|lofi|lo-fi|tokyo|osaka|shibuya|seoul|hong kong|shinjuku|cyberpunk)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:ramen|noodle\\w*|flying (?:bus|car)\\w*|robots?|explo\\w*|rooftops?|tower|dance\\w*|window|train|tram|market|motel|sign says|attack\\w*|godzilla)\\b`,
    ),
    shows: `${MOOD} street alley city tokyo osaka shibuya seoul hong kong kyoto shinjuku downtown cyberpunk neon sign japan japanese korea futuristic future year drop fall crowd snow lantern drone flying colour colourful`,
    draw: neonStreet,
  },
  nightmarket: {
    tells: [
      /\b(?:night ?market|street food|food (?:stalls?|market))\b|\bmarket\b(?=.{0,120}\b(?:night|lanterns?|evening)\b)|\b(?:night|evening)\b(?=.{0,60}\bmarket\b)/,
    ],
    unless: new RegExp(`${SOMEBODY.source}|\\b(?:christmas|stock|fish|attack\\w*|explo\\w*|steals?)\\b`),
    shows: `${MOOD} market food stall street lantern lamp steam eat smoke grill skewer dumpling asia asian taiwan taipei thailand bangkok vietnam hanoi china busy crowd crowded vendor sell cook hang colour colourful smell`,
    draw: nightMarket,
  },
  flowerfield: {
    tells: [
      /\b(?:sunflowers?|popp(?:y|ies)|lavender|tulips?|dais(?:y|ies)|dandelions?|wheat|wild ?flowers|flowers|barley)\b/,
      /\b(?:field|fields|wind|sway\w*|breeze|meadow|loop|sun\w*|summer|spring|blow\w*)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:vase|grave|bouquet|window|table|crown|throne|melt\\w*|shelf|scarecrow|snow|grow\\w*|skull|wedding|house|bicycle|train|tractor|desert|classroom|garden gate|boat|pond|lake)\\b`,
    ),
    shows: `${MOOD} sunflower poppy lavender tulip daisy dandelion wheat wildflower flower barley field wind sway breeze meadow sun sunny sunset sunrise summer spring blow move bee butterfly hill sky cloud provence golden red yellow purple warm bloom`,
    draw: flowers,
  },
} satisfies Record<string, Tableau>;
