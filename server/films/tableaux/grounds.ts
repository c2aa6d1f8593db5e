/*
 * Paints the backgrounds on which other tableaux can stand their figures, and what falls through
 * the air in front of them. groundOf takes the first entry of PLACES whose pattern is found in the
 * telling and calls its painter with the time and the same telling. The painters then read hour
 * and season out of it for themselves, several of them through tones. weatherOf is a separate
 * call, so a caller can lay snow, rain or petals over the figures. Nothing is kept between calls:
 * the same time and telling choose the same place and palette.
 */
import { place } from '../../../assets/src/lib/svg';
import { lockers } from './crushes';
import { disc, fill, line, many, mix, rect, shine, sky, starlight, sway, times } from './kit';
import { blocks } from './lands';
import { falling, flakes } from './rain';
import { hall } from './romance';
import { WET } from './words';

/** Places with a floor, for those who are seen from head to foot: it begins at 250, and feet are on 424. */

export const SNOWY = /\b(?:snow\w*|winter|christmas)\b/;
/**
 * Tested ahead of evening and season wherever a palette is chosen, so a "snowy night" has the
 * night's colours. "Dark" or "stars" alone is enough to make it night.
 */
const NIGHT = /\b(?:night|midnight|moon\w*|stars?|dark)\b/;
const EVENING = /\b(?:sunset|evening|dusk|golden)\b/;

/** A street by night, as wet as it is told. */
export const street = (told: string) =>
  sky(['#12183E', '#2E3068', '#6A4E82'], -450, 230) +
  blocks(230, {
    wide: 190,
    high: 380,
    tones: ['#262A58', '#2E3264'],
    panes: [2, 4],
    lit: '#E8B874',
    dark: '#1C2048',
    every: 4,
  }) +
  rect(-1300, 226, 2600, 1200, SNOWY.test(told) ? '#C4D0EA' : '#343A6C') +
  rect(-1300, 226, 2600, 12, SNOWY.test(told) ? '#EEF3FC' : '#565C94');

/**
 * One palette for a telling, tried in the order night, evening, snow, wet, fair. The leaf lists
 * have two tones because park picks its bushes with i % 2.
 */
const tones = (told: string) =>
  NIGHT.test(told)
    ? {
        air: ['#101640', '#2E3470', '#6A5688'],
        leaf: ['#2E4A66', '#3A5A72'],
        land: '#2E4458',
        sun: '#F4F0E0',
        way: '#4A5478',
      }
    : EVENING.test(told)
      ? {
          air: ['#6A5AA8', '#F08A7A', '#FFD89A'],
          leaf: ['#8A5A6E', '#A8707A'],
          land: '#7A6A5E',
          sun: '#FFF0B8',
          way: '#C89A84',
        }
      : SNOWY.test(told)
        ? {
            air: ['#8AA0C4', '#C4D0E4', '#EEF2F8'],
            leaf: ['#DCE6F4', '#C4D2E8'],
            land: '#EEF3FB',
            sun: '#FFFFFF',
            way: '#D0DAEC',
          }
        : WET.test(told)
          ? {
              air: ['#5A6E8E', '#8E9EB4', '#C0CAD4'],
              leaf: ['#5A8272', '#6A9280'],
              land: '#6E8A72',
              sun: '#E4EAF0',
              way: '#9AA6B8',
            }
          : {
              air: ['#6AB0E4', '#B8DCF2', '#F4F4E0'],
              leaf: ['#6EB068', '#86C27A'],
              land: '#8CC470',
              sun: '#FFFBE0',
              way: '#EADCB8',
            };

/** Trees, a path and a lamp, at the hour that is told. */
export function park(time: number, told: string) {
  const { air, leaf, land, sun, way } = tones(told);
  const isPink = /\b(?:cherry|blossoms?|petals?|sakura|spring)\b/.test(told);
  // Blossom recolours the two near trees; the far bushes keep leaf. The lists have three and two
  // tones, which is why the crowns pick by crown.length.
  const crown = isPink ? ['#F8B4C8', '#F49AB4', '#FFD0DC'] : leaf;
  // The path is 240 wide at the horizon and 1800 at 900, which gives the depth. One tree is drawn
  // for both sides and flipped on the left. Its crown is scattered by remainders and not by
  // chance, so it keeps its shape from frame to frame: disc 4 has 388 % 330 = 58 and sits at x
  // -92, give or take the wind.
  return (
    sky(air, -450, 250) +
    (NIGHT.test(told) ? starlight(80, 60, { time }) : '') +
    shine(330, -230, 480, sun, 0.7) +
    disc(330, -230, 58, sun, undefined, { opacity: WET.test(told) ? 0 : 0.95 }) +
    times(13, i => disc(-960 + i * 160, 190, 130, leaf[i % 2]!, 120, { opacity: 0.8 })) +
    rect(-1300, 250, 2600, 1300, land) +
    fill('M-120 250H120L900 900H-900Z', way) +
    [-1, 1]
      .map(side =>
        place(
          line(
            'M0 330Q-14 120 10 -40M0 120Q-60 40 -110 20M6 90Q60 20 90 0',
            NIGHT.test(told) ? '#1E2440' : '#6A4A48',
            36,
          ) +
            times(13, i =>
              disc(
                -150 + ((i * 97) % 330) + 4 * sway(time, 1, i / 8),
                -200 + ((i * 61) % 230),
                88,
                crown[i % crown.length]!,
              ),
            ),
          { x: side * 580, y: 0, flip: side < 0 },
        ),
      )
      .join('')
  );
}

const beach = (time: number, told: string) => {
  // Day has to be told, and night or evening overrules it. A plain "beach" therefore gets the
  // sunset, and so does "a summer evening by the sea".
  const isDay = !NIGHT.test(told) && !EVENING.test(told) && /\b(?:day|summer|sunny|morning|noon)\b/.test(told);
  const air = NIGHT.test(told)
    ? ['#101640', '#2E3470', '#6A5688']
    : isDay
      ? ['#5AB0E8', '#C4E6F4']
      : ['#6A4E9A', '#F0806E', '#FFD08A'];
  // The sea reaches down to 296 and the foam to 300, but the sand is painted later from 268 and
  // cuts both off. What shows of the foam is its moving upper edge. The bars of light widen by 44
  // and start 22 further left, which keeps them centred under the sun.
  return (
    sky(air, -450, 120) +
    (NIGHT.test(told) ? starlight(90, 60, { time }) : '') +
    shine(0, 40, 620, '#FFF0B8', 0.8) +
    disc(0, 40, 90, '#FFF6D0') +
    rect(-1300, 96, 2600, 200, NIGHT.test(told) ? '#26305E' : isDay ? '#3E94C0' : '#8A5A92') +
    times(6, i =>
      rect(-130 - i * 22 + 20 * sway(time, 1, i / 5), 108 + i * 24, 260 + i * 44, 8, '#FFE8B8', 4, { opacity: 0.6 }),
    ) +
    fill(`M-1300 250Q-700 ${236 + 14 * sway(time, 1)} 0 252T1300 246V300H-1300Z`, '#FFFFFF', { opacity: 0.8 }) +
    rect(-1300, 268, 2600, 1300, NIGHT.test(told) ? '#5E5A78' : isDay ? '#F0DCA8' : '#D8A088') +
    many(30, 4, ({ between }) =>
      disc(between(-900, 900), between(300, 900), between(4, 12), '#000000', 4, { opacity: 0.1 }),
    )
  );
};

const room = (time: number, told: string) => {
  // The other way round from the beach: a room is at night unless a word for daytime is told.
  const isNight = !/\b(?:day|morning|noon|sunny)\b/.test(told);
  // The purple sheet lies directly on the wall, before window, lamp and floor are painted, so
  // night darkens the wall and leaves the rest at full colour.
  return (
    rect(-1300, -1300, 2600, 2600, '#D89A7A') +
    rect(-1300, -1300, 2600, 2600, '#5A2E4A', 0, { opacity: isNight ? 0.3 : 0 }) +
    rect(-180, -400, 360, 420, '#F4E4CC', 6) +
    rect(-160, -380, 320, 380, isNight ? '#1E2654' : '#A8D4EC') +
    (isNight
      ? disc(70, -290, 40, '#FFF4D0') +
        many(12, 3, ({ between }) => disc(between(-140, 140), between(-370, -60), 3, '#FFFFFF'))
      : disc(90, -300, 44, '#FFF8DC')) +
    line('M0 -380V0M-160 -190H160', '#F4E4CC', 12) +
    [-1, 1]
      .map(side =>
        fill(
          `M${side * 230} -420H${side * 120}Q${side * (150 + 6 * sway(time, 1))} -180 ${side * 176} 60H${side * 236}Z`,
          '#E8C46A',
        ),
      )
      .join('') +
    rect(-470, -270, 130, 160, '#F4E4CC', 4) +
    fill('M-456 -124V-180L-420 -220L-390 -180L-370 -200L-354 -180V-124Z', '#6E9E8A') +
    line('M410 250V-120', '#5A3A3A', 10) +
    fill('M350 -110L376 -200H444L470 -110Z', '#FFE9A8') +
    shine(410, -130, 420, '#FFDC9A', 0.7) +
    rect(-1300, 250, 2600, 1300, '#A8684A') +
    rect(-1300, 240, 2600, 14, '#F4E4CC') +
    disc(0, 424, 460, '#C84A5A', 56, { opacity: 0.55 })
  );
};

/**
 * Ignores time and telling, which the type of PLACES allows, since a function may take fewer
 * arguments. The floor comes after the lockers and covers whatever of them reaches below 250.
 */
const school = () =>
  rect(-1300, -1300, 2600, 2600, '#F0DCB4') +
  place(lockers, { y: -70 }) +
  rect(-1300, 250, 2600, 1300, '#C89A70') +
  rect(-1300, 250, 2600, 12, '#E4BC94') +
  shine(0, -260, 760, '#FFF6D0', 0.5);

/**
 * Towers seen through a glass front. Their tops vary by a remainder, so tower 3 has 267 % 260 = 7
 * and begins at -67. The bars run down to 260 and the floor hides their ends.
 */
const office = () =>
  sky(['#7AB0DC', '#D8ECF4'], -450, 200) +
  times(13, i => rect(-1000 + i * 160, -60 - ((i * 89) % 260), 150, 700, i % 2 ? '#8AA0BC' : '#9CB0C8')) +
  times(9, i => rect(-1000 + i * 250, -480, 16, 740, '#4A5670')) +
  rect(-1300, 250, 2600, 1300, '#6A748C') +
  rect(-1300, 242, 2600, 14, '#C4CCDA');

const bridge = (time: number, told: string) => {
  // If neither hour nor weather is told, " sunset" is added so that tones finds an evening. The
  // pattern is open at its end, so "rainy" and "snowing" count too. With "moon" the word is still
  // added, but tones tests for night first and the moon wins.
  const { air, sun } = tones(/\b(?:night|sunset|evening|dusk|snow|rain)/.test(told) ? told : `${told} sunset`);
  // The deck at 250 covers the foot of the river and the lower rail hides the seam. The two lamps
  // come last and so stand in front of the railing.
  return (
    sky(air, -450, 160) +
    (NIGHT.test(told) ? starlight(80, 60, { time }) : '') +
    shine(0, 60, 620, sun, 0.8) +
    disc(0, 60, 80, sun) +
    times(13, i =>
      rect(-1000 + i * 160, 90 - ((i * 71) % 150), 156, 300, i % 2 ? '#6E5A8A' : '#7E6694', 0, { opacity: 0.7 }),
    ) +
    rect(-1300, 130, 2600, 200, '#6A6AA8') +
    times(5, i =>
      rect(-120 - i * 16 + 16 * sway(time, 1, i / 5), 142 + i * 20, 240 + i * 32, 7, '#FFE8B8', 4, { opacity: 0.6 }),
    ) +
    rect(-1300, 250, 2600, 1300, '#A89098') +
    times(27, i => rect(-1300 + i * 100, 60, 12, 200, '#4A4464')) +
    rect(-1300, 44, 2600, 22, '#5A5478', 8) +
    rect(-1300, 238, 2600, 20, '#5A5478') +
    [-480, 480]
      .map(
        x => rect(x - 9, -330, 18, 590, '#3A3454') + disc(x, -340, 32, '#FFF0C0') + shine(x, -340, 260, '#FFDFA0', 0.7),
      )
      .join('')
  );
};

const ICY = /\b(?:ice|icy|frozen|frost\w*|winter|snow\w*)\b/;
/**
 * The first match wins, so the order decides: "a park at night" is a park because park stands
 * before street, which also claims "night". The palace passes a fixed 0.25 instead of the time and
 * therefore does not move. The last pattern takes any character, which is what lets groundOf use
 * the result of find without a check; the telling must not be empty.
 */
const PLACES: readonly (readonly [RegExp, (time: number, told: string) => string])[] = [
  [/\b(?:beach|sea|ocean|shore|seaside|sand)\b/, beach],
  [/\bbridge\b/, bridge],
  [
    /\b(?:ball|ballroom|palace|castle|throne|masquerade|king|queen|prince|princess|duke|duchess|royal)\b/,
    (_, told) => hall(0.25, ICY.test(told), false, 0),
  ],
  [/\b(?:corridor|hallway|lockers?|school|class\w*)\b/, school],
  [/\b(?:office|boss|ceo|lobby|company)\b/, office],
  [/\b(?:kitchen|threshold|house|room|bedroom|apartment|flat|sofa|living)\b/, room],
  [/\b(?:park|garden|tree|trees|campus|college|university|cherry|blossoms?|forest|meadow|bench|hill)\b/, park],
  [/\b(?:street|city|town|night|rain\w*|bar|club|bus|taxi)\b/, (_, told) => street(told)],
  [/./, park],
];
/** Where it is told to be; a park, if nobody says. */
export const groundOf = (time: number, told: string) => PLACES.find(([word]) => word.test(told))![1](time, told);
/**
 * Asked before any weather, so "christmas in the kitchen" has no snow indoors.
 */
const ROOFED =
  /\b(?:ballroom|hall|corridor|hallway|school|class\w*|office|kitchen|room|bedroom|apartment|inside|palace)\b/;
/** What falls there, if there is no roof. */
export const weatherOf = (time: number, told: string) =>
  ROOFED.test(told)
    ? ''
    : SNOWY.test(told)
      ? flakes(time)
      : WET.test(told)
        ? falling(150, 4, time, { long: 58 })
        : /\b(?:petals?|blossoms?|cherry|sakura)\b/.test(told)
          ? many(44, 9, ({ between, next, pick }, i) => {
              // The part of the fall that is behind this petal. With a draw of 0.7 at time 0.25,
              // petal 1 has 0.7 + 0.5 = 1.2, so 0.2, and hangs at y -290. Odd petals fall twice in
              // a run, even ones once.
              const own = (next() + time * (1 + (i % 2))) % 1;
              return place(disc(0, 0, 11, pick(['#F8A8C0', '#FFD0DC', '#F07A9C']), 6), {
                x: between(-850, 850) + mix(40, -40, own),
                y: -490 + 1000 * own,
                turn: 720 * own + i * 40,
              });
            })
          : '';
/**
 * Plain words with spaces between, as in the shows lists of the tableaux. There is no space at
 * either end, so a template that takes it in must add its own.
 */
export const PLACE_WORDS =
  'rain rainy snow winter storm street city town park garden tree campus college university school corridor hallway beach sea ocean shore sand sunset evening night moon star home house room kitchen office palace castle ballroom ball hall cherry blossom petal spring summer autumn forest hill light lamp sky bridge river';
