/*
 * Draws two shop scenes as strings of SVG: a counter seen from inside a warm shop, and a shopfront
 * in a village street. Each drawing takes the moment of the film and its stage, and tests
 * stage.told for words that settle the hour, the weather, the goods and the coat of the cat.
 * Shapes are then joined from back to front, so a term further down the sum covers those above it.
 * The camera and the dark edges are laid on last. The exported table sets each drawing beside the
 * word patterns and the vocabulary that belong to it. No state is kept here between frames.
 */
import { place } from '../../../assets/src/lib/svg';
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
  sway,
  type Tableau,
  times,
} from './kit';
import { hills } from './lands';
import { FURS, sleeper } from './pets';
import { beyond, falling, flakes, onGlass } from './rain';
import { cup, plant, steam } from './things';

/** Small shops where it is warm, and a cat who lives there. */

const bowl = (time: number) =>
  place(steam(time, 1), { y: -170, scale: 1.5 }) +
  place(steam(time, 0.7), { x: 60, y: -150, scale: 1.1 }) +
  disc(0, 4, 190, '#000000', 18, { opacity: 0.3 }) +
  fill('M-190 -130H190Q176 -20 76 0H-76Q-176 -20 -190 -130Z', '#C83A3A') +
  fill('M60 -130H190Q176 -20 76 0H30Q100 -60 60 -130Z', '#000000', { opacity: 0.16 }) +
  line('M-172 -92Q0 -40 172 -92', '#F4E4C4', 8, { strokeDasharray: '22 16' }) +
  disc(0, -130, 190, '#F4E8D4', 42) +
  disc(0, -128, 172, '#C87A2E', 34) +
  times(9, i => line(`M${-130 + i * 26} ${-134 + (i % 2) * 8}q30 -22 60 0t50 4`, '#F8DC8A', 7)) +
  rect(96, -196, 70, 74, '#24402E', 4) +
  rect(126, -206, 56, 70, '#1C3426', 4) +
  disc(-78, -142, 42, '#FFFDF4', 24) +
  disc(-78, -144, 20, '#F8A83A', 12) +
  disc(20, -150, 40, '#E8A08A', 20) +
  disc(20, -152, 24, '#F8CDBC', 11) +
  times(8, i => disc(-20 + ((i * 37) % 100), -118 + ((i * 13) % 16), 7, '#7AC05A', 5)) +
  line('M40 -190L230 -290M66 -180L252 -272', '#8A4A2E', 10);

/** What is on the counter besides it, by what is sold there. */
const goods = (told: string, time: number) =>
  /\b(?:ramen|noodles?|sushi|soup|izakaya|japan\w*|tokyo|pho|udon)\b/.test(told)
    ? place(bowl(time), { x: 250, y: 330, scale: 0.92 })
    : /\bbook\w*|\blibrary/.test(told)
      ? times(4, i =>
          rect(160 + (i % 2) * 16, 300 - i * 38, 210, 34, ['#C8484A', '#3E7A8A', '#E0A83E', '#6A5A9A'][i]!, 4),
        ) +
        place(cup('tea'), { x: 470, y: 334, scale: 0.8 }) +
        place(steam(time), { x: 470, y: 240, scale: 0.8 })
      : place(cup('coffee'), { x: 210, y: 334, scale: 0.95 }) +
        place(steam(time), { x: 210, y: 224, scale: 0.95 }) +
        place(
          disc(0, 0, 110, '#F4F0E8', 15) +
            fill('M-62 -8V-62L60 -84V-8Z', '#F0D0A0') +
            fill('M-62 -62L60 -84V-66L-62 -42Z', '#D8485A') +
            disc(-20, -78, 12, '#D8303E'),
          { x: 430, y: 330 },
        );

/** All that one wants to see at night when it rains. */
function catShop(time: number, stage: Stage) {
  // The patterns that read this text have no i flag, so they see lower-case words only: "Ramen"
  // with a capital would not count as ramen.
  const { told } = stage;
  // The same pattern stands in goods(), which puts the bowl on the counter. Change both together,
  // or a noodle bar could get its curtain and lanterns but a coffee cup in front of them.
  const isRamen = /\b(?:ramen|noodles?|sushi|soup|izakaya|japan\w*|tokyo|pho|udon)\b/.test(told);
  // Whole words only: "a sunny day" counts, while "today" and "daylight" do not. When no such word
  // is told, it is night.
  const isDay = /\b(?:morning|day|sunny|afternoon)\b/.test(told);
  // A night is wet even if nobody speaks of rain, but a day needs the word. "A cozy shop" gives
  // rain, "a sunny cafe" gives none, and "a rainy day" gives rain in daylight.
  const isWet = /\brain\w*|\bstorm/.test(told) || !isDay;
  // The cat has to be sent away by "no cat" or "empty"; a text that doesn't mention it still gets
  // one.
  const hasCat = !/\b(?:no cat|empty)\b/.test(told);
  // The first entry whose pattern fits wins, so the order of FURS matters. At least one entry has
  // to fit any text, because the assertion hides an undefined that would throw at the index.
  const fur = FURS.find(([word]) => word.test(told))![1];
  // The index only shifts the phase, so two lanterns neither swing nor flicker together. The four
  // ribs follow the round paper: Math.abs(j - 1.5) * 6 is 9, 3, 3, 9, which makes them 45, 51, 51
  // and 45 wide to each side of the middle.
  const lantern = (x: number, i: number) =>
    place(
      line('M0 -300V-70', '#2A1A1C', 5) +
        shine(0, 0, 260, '#FF9A4A', 0.6 + 0.04 * sway(time, 2, i / 4)) +
        disc(0, 0, 62, '#E84A36', 72) +
        times(4, j =>
          line(
            `M${-54 + Math.abs(j - 1.5) * 6} ${-40 + j * 27}Q0 ${-30 + j * 27} ${54 - Math.abs(j - 1.5) * 6} ${-40 + j * 27}`,
            '#B82E24',
            5,
          ),
        ) +
        rect(-28, -82, 56, 16, '#2A1A1C', 4) +
        rect(-28, 66, 56, 16, '#2A1A1C', 4),
      { x, y: -250, turn: 2.4 * sway(time, 1, i / 5) },
    );
  // City, rain and drops are drawn across the whole picture first, and the walls then cover all
  // but an opening from -640 to 640 and from -420 to 150. Anything meant to be outside has to come
  // before those walls. The counter hides the foot of the plant, and the cat comes last so that it
  // lies in front of the goods. Bottles stand at -150 or 10, which are the tops of the two shelf
  // boards.
  const scene =
    beyond('city', isDay, time) +
    (isWet ? falling(110, 2, time) + onGlass(time) : '') +
    // The room around the window.
    rect(-1300, -1300, 2600, 880, '#4A2A26') +
    rect(-1300, -420, 660, 900, '#5E362E') +
    rect(640, -420, 660, 900, '#5E362E') +
    rect(-1300, 150, 2600, 300, '#5E362E') +
    line('M-640 -420H640V150H-640ZM-213 -420V150M213 -420V150', '#8A5A3E', 22) +
    (isRamen
      ? // A curtain that is cut in strips, as they hang there.
        times(7, i => {
          // Only the hem and the crest move; the top corners stay on the rail. Strips are 170 wide
          // and start 178 apart, which leaves a slit of 8. The crest takes 0.6 of the shift
          // because it sits about halfway down the cloth.
          const sways = 9 * sway(time, 1, i / 9);
          return (
            fill(
              `M${-620 + i * 178} -424H${-450 + i * 178}L${-452 + i * 178 + sways} -270H${-618 + i * 178 + sways}Z`,
              '#2E4A7A',
            ) +
            disc(-535 + i * 178 + sways * 0.6, -344, 34, '#F4ECD8') +
            disc(-535 + i * 178 + sways * 0.6, -344, 18, '#2E4A7A')
          );
        }) + [-470, 470].map(lantern).join('')
      : [-420, 0, 420]
          .map((x, i) =>
            place(
              line('M0 -300V-50', '#2A1A1C', 5) +
                fill('M-64 0Q-54 -54 0 -56Q54 -54 64 0Z', '#D8904A') +
                disc(0, 2, 24, '#FFF4C8', 13) +
                shine(0, 20, 360, '#FFC870', 0.6),
              {
                x,
                y: -290,
                turn: 1.4 * sway(time, 1, i / 5),
              },
            ),
          )
          .join('')) +
    [-860, 700].map(x => rect(x, -150, 240, 16, '#8A5A3E') + rect(x, 10, 240, 16, '#8A5A3E')).join('') +
    times(8, i =>
      place(
        fill(
          'M-16 0V-62Q-16 -76 -7 -82V-104H7V-82Q16 -76 16 -62V0Z',
          ['#5A8A5E', '#A8503E', '#D8A850', '#5E7A9A'][i % 4]!,
        ),
        {
          x: i < 4 ? -820 + i * 52 : 530 + i * 52,
          y: i % 2 ? -150 : 10,
        },
      ),
    ) +
    place(plant(time), { x: -560, y: 236, scale: 0.8 }) +
    rect(-1300, 228, 2600, 900, '#8A5234') +
    rect(-1300, 228, 2600, 124, '#B8744A') +
    rect(-1300, 228, 2600, 9, '#E0A070') +
    rect(-1300, 346, 2600, 14, '#6E3E26') +
    times(12, i => rect(-1100 + i * 190, 380, 168, 300, '#7A452A', 6)) +
    shine(0, 200, 720, '#FFB860', 0.32) +
    goods(told, time) +
    (hasCat ? place(sleeper(fur, time), { x: -230, y: 316, scale: 0.94 }) : '');
  // A loop has to end on the picture it began with, so its scale is fixed and the factor
  // Number(false) keeps the sideways drift at 0. The edges are added outside seen and so don't
  // travel with the scene.
  return (
    seen(scene, stage.isLoop ? 1.03 : mix(1, 1.1, time), mix(0, -30, time * Number(!stage.isLoop)), 0) + edges(0.55)
  );
}

/** The first light of a village is where bread is made. */
function villageShop(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Without one of these words the village is shown at dawn, the opposite of catShop, which falls
  // back on night.
  const isNight = /\b(?:night|midnight|evening|dusk)\b/.test(told);
  // Snow whitens the roofs and the ground, leaves out the rows of tiles on the shop, and puts
  // falling flakes where the cobbles would be.
  const isSnow = /\bsnow\w*|\bwinter|\bchristmas/.test(told);
  // The first match decides, so "a bookshop with coffee" is signed BOOKS, and a text with none of
  // the words gets BAKERY. The window follows the sign too: loaves for BAKERY, a row of coloured
  // blocks for the rest. The sign is one of four literals and not a piece of told, which is why it
  // can go into the text element below without escaping.
  const name = /\bbook/.test(told)
    ? 'BOOKS'
    : /\bcaf[eé]|\bcoffee/.test(told)
      ? 'CAFÉ'
      : /\bflowers?|\bflorist/.test(told)
        ? 'FLOWERS'
        : 'BAKERY';
  const fur = FURS.find(([word]) => word.test(told))![1];
  // Built upwards from its foot, which place() sets at 260. With high = 260 the eaves are at 0 and
  // the ridge at -130. The windows hang 40 below the eaves, so they stay right under the roof
  // whatever the height.
  const house = (x: number, high: number, tone: string, lit: boolean) =>
    place(
      rect(-130, -high, 260, high, tone) +
        fill(`M-150 ${-high}L0 ${-high - 130}L150 ${-high}Z`, isSnow ? '#F0F4FA' : '#7A4438') +
        [-62, 62]
          .map(
            dx =>
              rect(dx - 30, -high + 40, 60, 74, lit ? '#FFD880' : '#4A5A78', 4) +
              line(`M${dx} ${-high + 40}v74`, '#F0E8DC', 5),
          )
          .join(''),
      { x, y: 260 },
    );
  // The puffs are computed anew for each frame, so they drift smoothly only as long as many hands
  // out the same random numbers on every call.
  const smoke = many(17, 6, ({ next, between }, i) => {
    // How far this puff is through its life, from 0 up to 1. With next() = 0.7 and time = 0.4 it
    // is 1.5 % 1 = 0.5. Time is multiplied by a whole number so that a loop closes: time 1 gives
    // the same value as time 0.
    const own = (next() + time * 2) % 1;
    // The opacity is 0 at birth and again at the end, which hides the jump from the top of the
    // plume back to the chimney. At own = 0.5 it is 0.5 * 1 * 0.5 = 0.25.
    return disc(
      180 + 150 * own ** 1.3 + 14 * Math.sin(own * 9 + i),
      -330 - 230 * own,
      17 + 44 * own,
      isNight ? '#8A94B4' : '#F8F4F0',
      between(14, 20) + 38 * own,
      {
        opacity: 0.5 * Math.min(1, own * 6) * (1 - own),
      },
    );
  });
  // Smoke is drawn before the chimney, so the bricks cover where it starts. The cat comes after
  // the goods but before the window frame and the sill, which makes it lie behind them. Blocks in
  // the window stand on the shelf at 128 whatever their height: the one at i = 1 is 63 tall and
  // starts at 65.
  const scene =
    sky(isNight ? ['#0E1434', '#2A3260', '#5A4A74'] : ['#7A8AC0', '#E8A898', '#FFD8A0'], -450, 160) +
    shine(-520, 90, 560, isNight ? '#8A94D0' : '#FFE8B8', 0.8) +
    hills(170, isNight ? '#1E2648' : '#8A86A6', 2) +
    place(
      rect(-34, -250, 68, 260, isNight ? '#2A3052' : '#B8A4A4') +
        fill('M-44 -250L0 -400L44 -250Z', isNight ? '#1E2444' : '#8A6470') +
        disc(0, -190, 20, '#F4ECD8'),
      { x: -560, y: 200 },
    ) +
    house(-760, 260, isNight ? '#3A3E62' : '#D8B8A0', false) +
    house(-470, 220, isNight ? '#444468' : '#E4C8A8', false) +
    house(640, 290, isNight ? '#3E3E64' : '#CCA8A0', false) +
    house(900, 230, isNight ? '#3A3E62' : '#D8B8A0', false) +
    smoke +
    // The shop: its chimney, its roof, and its window.
    rect(150, -320, 62, 130, '#8A5A4E') +
    rect(140, -332, 82, 22, isSnow ? '#F4F8FC' : '#6E443C', 4) +
    rect(-330, -130, 700, 420, isNight ? '#9A7A6A' : '#F4DCB8') +
    fill('M-380 -126L-250 -300H290L420 -126Z', isSnow ? '#F0F4FA' : '#B05A44') +
    (isSnow ? '' : times(5, row => line(`M${-370 + row * 26} ${-140 - row * 34}H${410 - row * 26}`, '#94463A', 5))) +
    place(
      rect(-70, -64, 140, 90, isNight ? '#9A7A6A' : '#F4DCB8') +
        fill('M-90 -60L0 -130L90 -60Z', '#B05A44') +
        rect(-32, -44, 64, 60, '#FFD880', 4) +
        line('M0 -44v60', '#F8F0E0', 5),
      { x: -120, y: -150 },
    ) +
    rect(-330, -90, 700, 66, '#3E6A5E', 6) +
    `<text x="20" y="-42" font-size="50" font-weight="bold" font-family="serif" letter-spacing="16" text-anchor="middle" fill="#F8E8C0">${name}</text>` +
    times(10, i => fill(`M${-330 + i * 70} -24h70v34q-35 34 -70 0Z`, i % 2 ? '#F8F0E0' : '#D8604E')) +
    rect(-290, 40, 400, 190, '#FFE0A0', 6) +
    shine(-90, 130, 330, '#FFC860', 0.6 + 0.03 * sway(time, 2)) +
    rect(-290, 128, 400, 10, '#C88A52') +
    (name === 'BAKERY'
      ? times(6, i =>
          place(
            fill('M-30 0Q-36 -28 -12 -32Q16 -38 32 -20Q38 -6 30 0Z', '#C87E3A') +
              line('M-14 -26l8 14M4 -28l8 14', '#F4D09A', 5),
            { x: -250 + i * 64, y: 128 },
          ),
        )
      : times(9, i =>
          rect(
            -276 + i * 42,
            128 - 50 - ((i * 13) % 20),
            32,
            50 + ((i * 13) % 20),
            ['#C8484A', '#3E7A8A', '#E0A83E', '#6A5A9A'][i % 4]!,
            3,
          ),
        )) +
    place(sleeper(fur, time), { x: -60, y: 222, scale: 0.5 }) +
    line('M-290 40H110V230H-290Z', '#8A5236', 18) +
    rect(-306, 228, 432, 18, '#A86A48', 4) +
    rect(180, 44, 130, 246, '#3E6A5E', 6) +
    rect(198, 62, 94, 110, '#FFE0A0', 4) +
    disc(290, 196, 8, '#E8C060') +
    line('M245 62V172', '#3E6A5E', 7) +
    rect(-1300, 286, 2600, 900, isSnow ? '#DCE6F2' : isNight ? '#3A3A54' : '#A8948A') +
    (isSnow
      ? flakes(time, 90)
      : times(60, i => disc(-900 + ((i * 197) % 1800), 310 + ((i * 31) % 140), 44, '#000000', 11, { opacity: 0.07 }))) +
    fill('M-290 290H110L230 470H-420Z', '#FFD890', { opacity: 0.35 }) +
    place(
      line('M0 0V-300Q0 -330 34 -330', '#2E2A3A', 12) +
        disc(44, -316, 22, '#FFF0C0') +
        shine(44, -316, 170, '#FFD890', 0.6),
      { x: 500, y: 400 },
    );
  return seen(scene, isLoop ? 1.02 : mix(0.93, 1.08, time), 0, 0) + edges(0.42);
}

/**
 * Words that both scenes share, parted by spaces. Each use below adds its own words after a space;
 * without it the last word here would fuse with the next one.
 */
const SHOP =
  'outside shop bar restaurant stall counter night rain rainy window drop steam steaming cat kitten kitty asleep sleep nap doze curl cozy cosy warm small little tiny lantern lamp light glow street city tokyo japan japanese kyoto late quiet lofi aesthetic empty inside wet neon bowl soup smoke chimney village early sign door bread loaf smell old orange black white grey tabby snow winter town street open first';
/**
 * Used by its source inside larger patterns, so its own group and word boundaries have to hold it
 * together there. Flags don't travel with source; one added here would be lost.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|man|woman|girl|boy|chef|cook|baker|couple|friends?|two|people|waitress|customers?|robot|alien|dog|lord|demon|thief|explo\w*)\b/;

/**
 * In JavaScript "é" is no word character for \b, so "café" needs branches without a closing \b.
 * The lookaheads let shop and cat come in either order, up to 200 characters apart on one line.
 * Inside the template strings a boundary is written with two backslashes, since a single one would
 * mean a backspace. "Village" and "chimney" stand in the exclusions of one scene and in the tells
 * of the other, as "counter" does the other way round, so the lists should be changed together.
 */
export const inns = {
  catshop: {
    tells: [
      /\b(?:ramen|noodles?|noodle bar|sushi|izakaya|udon|pho)\b|\b(?:shop|caf[eé]|bookshop|bookstore|bakery|bar|restaurant|store)\b(?=.{0,200}\b(?:cat|kitten)\b)|\bcafé(?=.{0,200}\bcat\b)|\bcat\b(?=.{0,200}\bcafé)|\b(?:cat|kitten)\b(?=.{0,200}\b(?:shop|caf[eé]|bookshop|bookstore|bakery|bar|restaurant|store)\b)/,
      /\bcafé|\b(?:shop|stall|bar|restaurant|cafe|counter|street|cozy|cosy|night|steam\w*|rain\w*|bookshop|bookstore|store|bakery)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:eats?|eating|steals?|jumps?|chimney|knocks?|pushes|oven|bakes|village)\\b`,
    ),
    shows: `${SHOP} ramen noodle sushi izakaya udon pho cafe café coffee bookshop bookstore book bakery store egg chopstick broth curtain noren`,
    draw: catShop,
  },
  villageshop: {
    tells: [
      /\bcafé|\b(?:bakery|baker's|bookshop|bookstore|cafe|flower shop|little shop)\b/,
      /\b(?:village|small town|chimney|country\w*)\b/,
    ],
    unless: new RegExp(`${SOMEBODY.source}|\\b(?:burns?|burning|inside|counter|space|eats?)\\b`),
    shows: `${SHOP} bakery bookshop bookstore book cafe café coffee flower church roof morning dawn sunrise country countryside france french italian england english rise wake`,
    draw: villageShop,
  },
} satisfies Record<string, Tableau>;
