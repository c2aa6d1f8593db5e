/*
 * Builds a place around two figures as two layers, one behind them and one in front, and moves the
 * view from the whole place to their faces. perchIn reads the words and calls the function that
 * draws the matching place, and perched lays the figures between its layers. It then takes the
 * view that near works out and changes it over time. When no place is named, the figures go
 * through near as they are, at most with a tower behind them.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { near } from '../home/furnishings';
import { type Box, clockOf, isUpright } from '../kit';
import { named } from '../props';

/** Places for two, high up or on the water: one sees them whole first, and then from near by. Who is there stands at 0, 30. */

interface Perch {
  /**
   * Lies under the figures, so they cover it.
   */
  behind: string;
  /**
   * Lies over the figures and hides their legs, so that they seem to stand inside and not in
   * front.
   */
  before: string;
  /** How far away one sees all of it. */
  far: number;
}

/**
 * The sky reaches 6000 to each side because the view begins far out, where a zoom of 0.27 shows
 * several times as much as the near one.
 */
const skyOf = (isNight: boolean) =>
  rect(
    -6000,
    -6000,
    12000,
    12000,
    beam(isNight ? ['#0C1038', '#2A2A70', '#7A4E96'] : ['#4A62B8', '#F09AA8', '#FFE0A8'], 0, -1100, 0, 500),
  ) + (isNight ? starlight(70, 100, { top: -1500, wide: 1500 }) : '');

/** Roofs and lit windows, far below. */
const city = (top: number, isNight: boolean) =>
  many(46, 7, ({ between }, i) => {
    // The houses stand 100 apart and are 94 wide, which leaves a thin gap of sky. Each is 3000
    // deep, so that no lower edge shows when the view is wide.
    const [x, high] = [-2300 + i * 100, between(60, 260)];
    return (
      rect(x, top - high, 94, 3000, isNight ? (i % 2 ? '#1C1C48' : '#25255A') : i % 2 ? '#8A6A9A' : '#9C7AA6') +
      times(4, k =>
        rect(x + 16 + (k % 2) * 36, top - high + 22 + (k >> 1) * 46, 18, 24, '#FFDF8A', 2, { opacity: 0.85 }),
      )
    );
  });

const HUB = 400;
const RIM = 1040;
const TONES = ['#E8485E', '#F6B23A', '#3AA8C8', '#7ABF6A'];
const roof = (tone: string) =>
  fill('M-300 -600Q-250 -700 0 -712Q250 -700 300 -600Z', tone) +
  [-1, 1]
    .map(side => fill(`M${side * 60} -600Q${side * 50} -700 0 -712Q${side * 130} -700 ${side * 180} -600Z`, '#FFF4E0'))
    .join('') +
  rect(-310, -608, 620, 22, '#FFE9B8', 10);
/**
 * The same basket serves the small cabins and the one in front of the two; only tone and scale
 * differ.
 */
const basket = (tone: string) =>
  fill('M-286 -150H286L262 76Q0 110 -262 76Z', 'none') +
  line('M-280 -150H280', tone, 20) +
  times(9, i => line(`M${-272 + i * 68} -150L${-256 + i * 64} 40`, tone, 7)) +
  fill('M-278 26H278L250 92Q0 120 -250 92Z', tone) +
  rect(-278, 22, 556, 14, '#FFE9B8', 6);
const posts = line('M-276 -604V40M276 -604V40', '#F4E6D0', 15);

/** At the top of a wheel. */
function wheel(clock: number, isNight: boolean): Perch {
  // The wheel only rocks, by 0.02 of a radian at most, which is about 21 units at the rim. The big
  // cabin does not take part, so the figures keep their place.
  const turn = 0.02 * Math.sin(clock * 0.5);
  // Angle 0 is the top: there the rim lies at y 400 - 1040 = -640, behind the big cabin. Angles
  // grow clockwise.
  const at = (a: number) => [RIM * Math.sin(a), HUB - RIM * Math.cos(a)] as const;
  const spokes = times(24, i => {
    const [x, y] = at((i / 24) * 2 * Math.PI + turn);
    return line(`M0 ${HUB}L${x} ${y}`, isNight ? '#8A8AD0' : '#FFF4E4', 9, { opacity: 0.8 });
  });
  const bulbs = times(72, i => {
    // One bulb in three is pink, and the pattern moves on by one bulb three times in each unit of
    // clock.
    const [x, y] = at((i / 72) * 2 * Math.PI + turn);
    return disc(x, y, 12, (i + Math.floor(clock * 3)) % 3 ? '#FFE27A' : '#FF8AA8');
  });
  // There are sixteen places on the rim but fifteen small cabins: i + 1 leaves out the place at
  // the top, where the big one stands. The shift of 700 * 0.42 = 294 brings the roof, which
  // reaches 299 up at this scale, just to the rim, so that the cabin hangs from it.
  const cabins = times(15, i => {
    const [x, y] = at(((i + 1) / 16) * 2 * Math.PI + turn);
    const tone = TONES[i % 4]!;
    return place(roof(tone) + posts + basket(tone), { x, y: y + 700 * 0.42, scale: 0.42 });
  });
  return {
    behind:
      skyOf(isNight) +
      city(HUB + 900, isNight) +
      line(`M0 ${HUB}L-620 2400M0 ${HUB}L620 2400`, isNight ? '#5A5A9A' : '#C8A8B8', 60) +
      spokes +
      disc(0, HUB, RIM, 'none', RIM, { stroke: isNight ? '#A8A8E8' : '#FFF8EC', strokeWidth: 26 }) +
      bulbs +
      disc(0, HUB, 90, '#F6B23A') +
      cabins +
      rect(-276, -600, 552, 640, isNight ? '#3A2E6A' : '#FFE2C0', 0, { opacity: 0.25 }) +
      // A lamp under the roof, so that one sees who is there.
      (isNight ? shine(0, -430, 460, '#FFD08A', 0.6) : '') +
      posts +
      roof('#E8485E'),
    before: basket('#C8344E'),
    far: 0.27,
  };
}

/** In a boat on a lake. */
function boat(clock: number, isNight: boolean): Perch {
  const tone = isNight ? '#28407E' : '#4A86B8';
  const glints = many(60, 5, ({ between }, i) => {
    const [x, y] = [between(-1500, 1500), between(-190, 900)];
    return line(`M${x + 20 * Math.sin(clock + i)} ${y}h${between(50, 150)}`, isNight ? '#9AB0F0' : '#FFE8C8', 6, {
      opacity: 0.45,
    });
  });
  // The inside of the hull lies behind the two and its outer side before them. The strip of water
  // comes after the hull and covers its lower edge, so that the boat lies in the lake and not on
  // top of it.
  return {
    behind:
      skyOf(isNight) +
      disc(330, -560, 70, isNight ? '#FFF6D8' : '#FFF0B8') +
      fill(
        'M-2400 -230Q-1500 -560 -800 -270Q-300 -470 200 -260Q700 -520 1300 -280Q1800 -420 2400 -230Z',
        isNight ? '#2E2A62' : '#9A7AA8',
      ) +
      rect(-6000, -236, 12000, 6000, tone) +
      glints +
      fill('M-345 -120Q0 -170 345 -120Q0 -40 -345 -120Z', '#5E3820'),
    before:
      line('M-150 -112L-420 90M150 -112L420 90', '#D8B080', 15) +
      fill('M-375 -150Q-330 -96 0 -88Q330 -96 375 -150Q352 60 220 108H-220Q-352 60 -375 -150Z', '#A8623A') +
      line('M-375 -150Q-330 -96 0 -88Q330 -96 375 -150', '#E0A46A', 17) +
      line('M-350 -50Q0 0 350 -50M-310 26Q0 66 310 26', '#7E4426', 7) +
      fill('M-420 98Q-210 76 0 100Q210 76 420 98V190H-420Z', tone, { opacity: 0.9 }) +
      line(`M-400 ${104 + 5 * Math.sin(clock * 2)}Q-200 84 0 106Q200 84 400 104`, '#FFFFFF', 7, { opacity: 0.6 }),
    far: 0.5,
  };
}

/** Under a balloon. */
function balloon(clock: number, isNight: boolean): Perch {
  const clouds = many(9, 4, ({ between }) => {
    const [x, y] = [between(-1700, 1700), between(-1300, 700)];
    return [-70, 0, 76]
      .map((far, i) =>
        disc(x + far + clock * 12, y - (i === 1 ? 26 : 0), i === 1 ? 76 : 56, '#FFFFFF', 44, { opacity: 0.7 }),
      )
      .join('');
  });
  // Seven strips from -1 to 1, and the right edge of one is the left edge of the next, so there is
  // no gap. They are 170 to each side at the bottom, swell out and meet in one point at -1760.
  const stripes = times(7, i => {
    const [a, b] = [mix(-1, 1, i / 7), mix(-1, 1, (i + 1) / 7)];
    return fill(
      `M${a * 170} -700C${a * 560} -960 ${a * 640} -1700 0 -1760C${b * 640} -1700 ${b * 560} -960 ${b * 170} -700Z`,
      i % 2 ? '#FFD45A' : '#E8485E',
    );
  });
  return {
    behind:
      skyOf(isNight) +
      clouds +
      fill('M-6000 900Q-900 700 0 860Q900 700 6000 900V6000H-6000Z', isNight ? '#2E3A5E' : '#7AA86A') +
      stripes +
      line('M-170 -700L-268 -120M170 -700L268 -120M-60 -700L-90 -120M60 -700L90 -120', '#7A5434', 8) +
      place(flame(clock, 0.2), { y: -640, scale: 0.7 + 0.1 * Math.sin(clock * 6) }),
    before:
      fill('M-292 -130H292L258 120Q0 146 -258 120Z', '#B87C42') +
      times(5, k => line(`M${-284 + k * 5} ${-90 + k * 44}H${284 - k * 5}`, '#8E5A2C', 8)) +
      times(9, k => line(`M${-240 + k * 60} -120L${-216 + k * 54} 120`, '#D89E5E', 7)) +
      rect(-304, -148, 608, 34, '#7A4A26', 16),
    far: 0.3,
  };
}

/** On a tower, with all of the city below. */
function tower(isNight: boolean, isIron: boolean): Perch {
  const tone = isIron ? '#8A5E46' : '#7A86A8';
  const body = isIron
    ? fill('M-250 60H250Q300 900 1000 2300H560Q330 1700 0 1700Q-330 1700 -560 2300H-1000Q-300 900 -250 60Z', tone) +
      times(9, i => {
        // The half width grows with the square of i, from 220 to 225 and at last to 625, as the
        // legs spread. The end of one cross is the start of the next, which keeps the lattice
        // joined.
        const [y, next] = [90 + i * 170, 90 + (i + 1) * 170];
        const [a, b] = [220 + i * i * 5, 220 + (i + 1) ** 2 * 5];
        return line(`M${-a} ${y}L${b} ${next}M${a} ${y}L${-b} ${next}`, '#C89A72', 15);
      })
    : rect(-330, 60, 660, 3000, tone) +
      times(60, i =>
        rect(-290 + (i % 5) * 122, 130 + Math.floor(i / 5) * 150, 84, 96, i % 3 ? '#FFE29A' : '#4E5A86', 4),
      );
  return {
    behind:
      skyOf(isNight) +
      city(1500, isNight) +
      body +
      line('M-330 -190H330', '#4A3A44', 12) +
      times(12, i => line(`M${-320 + i * 58} -190V40`, '#4A3A44', 6)),
    before: rect(-360, 34, 720, 44, isIron ? '#6E4632' : '#5A668C', 8),
    far: 0.3,
  };
}

const NIGHT = /\b(?:night|stars?|moon\w*|fireworks?|midnight|dark)\b/i;
/**
 * The first match wins, so a text with both a ferris wheel and a boat gives the wheel. Undefined
 * means that no such place is told, and callers test for that.
 */
export function perchIn(told: string, clock: number): Perch | undefined {
  const isNight = NIGHT.test(told);
  if (/\bferris ?wheel\b|\bbig wheel\b|\bferriswheel\b/i.test(told)) return wheel(clock, isNight);
  if (/\b(?:hot[- ]?air ?balloon|air ?balloon)\b/i.test(told)) return balloon(clock, isNight);
  if (
    /\b(?:row(?:ing)? ?boat|little boat|small boat|(?:in|on) (?:an?|the|our|his|her) (?:\p{L}+ )?(?:boat|canoe|gondola))\b/iu.test(
      told,
    )
  )
    return boat(clock, isNight);
  // The place needs "on", "at", "from" or "up" before it, so "under the Eiffel tower" does not
  // match and is left to seenBehind. A word that begins with "tower" gives the iron one;
  // "watchtower" and "skyscraper" give the block with windows.
  const [, top = ''] =
    /\b(?:on|at|from|up) (?:the )?(?:very )?(?:top of )?(?:an?|the) (eiffel tower|\p{L}* ?tower|skyscraper|empire state building)\b/iu.exec(
      told,
    ) ?? [];
  return top ? tower(isNight, /eiffel|\btower/i.test(top)) : undefined;
}

/** "Under the Eiffel tower": it is as high as the picture. */
function seenBehind({ beat: { told = '' }, top }: Scene) {
  const tower = /\b(?:eiffel|paris)\b/i.test(told) ? named('eiffel tower') : undefined;
  return tower ? place(tower.draw({ scale: (top * 0.74) / tower.tall, isAloft: true }), { x: 20, y: -150 }) : '';
}

/** Two who are large in the picture, wherever the wish says that they are. */
export function perched(scene: Scene, drawing: string, box: Box, more: Partial<Shown> = {}): Shown {
  const perch = perchIn(scene.beat.told ?? '', clockOf(scene));
  if (!perch) return near(scene, seenBehind(scene) + drawing, box, more);
  // Half the width of the near picture. The box passed in counts only where there is no perch.
  const wide = isUpright(scene) ? 325 : 560;
  const shown = near(
    scene,
    perch.behind + drawing + perch.before,
    { left: -wide, right: wide, top: -690, low: 150 },
    more,
  );
  const comes = scene.from(0.04, 0.2);
  // Relies on near giving back a view, since all of the movement below starts from it.
  const { x, y, zoom } = shown.view!;
  // What they feel in the end one sees in their faces.
  const nears = scene.from(0.6, 0.8);
  // At first zoom is multiplied by perch.far, and the power brings that to 1 by even ratios: for
  // 0.27 it is about 0.52 halfway. The view also starts lower the farther away it is, 443 for the
  // wheel and 0 for the boat at 0.5, as more of the place lies below. From 0.6 on it goes up to
  // -350 and 1.42 times as near. The view has to come after the spread, or the one from near would
  // stay.
  return {
    ...shown,
    view: {
      x: x * comes,
      y: mix(mix(y + 260 / perch.far - 520, y, comes), -350, nears),
      zoom: zoom * perch.far ** (1 - comes) * (1 + 0.42 * nears),
      isExact: true,
    },
  };
}
