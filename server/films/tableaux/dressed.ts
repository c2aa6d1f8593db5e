/*
 * Turns a sentence about a clothed animal into one frame of an SVG scene, where the animal sits at
 * a table and drinks, reads or greets. Word patterns run over the told text choose species, fur,
 * hat, clothes, weather and setting, and the drawing helpers return markup strings that are joined
 * from back to front. The exported entry pairs those patterns with the draw function, which takes
 * a time from 0 to 1 and the stage. No state is kept between frames, so the same time and text
 * give the same choices and positions here.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  disc,
  done,
  edges,
  fill,
  line,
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
import { kitchen as room } from './kitchen';
import { hills, hourOf } from './lands';
import { MUZZLES, muzzle } from './muzzles';
import { TONES } from './pair';
import { beyond, falling, flakes, onGlass } from './rain';
import { cup, steam } from './things';

/** Animals who wear something, and behave as if that were usual. */

const KINDS = Object.keys(MUZZLES);
/**
 * Matches whole words only, and the leftmost animal in the text wins. The pattern has no global
 * flag, so repeated exec calls start afresh each time. FURRED cuts two characters off each end of
 * this source, so both word boundaries must stay where they are.
 */
const KIND = new RegExp(
  `\\b(${KINDS.join('|')}|bunny|hare|kitten|kitty|puppy|piglet|lamb|penguins?|grizzly|teddy|badgers?)\\b`,
);
/**
 * Maps pet names and young animals to keys of MUZZLES. A word without an entry here is looked up
 * in MUZZLES as it stands.
 */
const SAME = table<Readonly<Record<string, string>>>({
  bunny: 'rabbit',
  hare: 'rabbit',
  kitten: 'cat',
  kitty: 'cat',
  puppy: 'dog',
  piglet: 'pig',
  lamb: 'sheep',
  grizzly: 'bear',
  teddy: 'bear',
});
/**
 * "A bunny and a bear" yields bunny, then rabbit, because only the first match counts. Text with
 * no animal, or a word that leads to no muzzle, ends at the fox, so MUZZLES must keep a fox entry.
 */
const kindIn = (told: string) => {
  const said = KIND.exec(told)?.[1] ?? 'fox';
  return MUZZLES[SAME[said] ?? said] ?? MUZZLES.fox!;
};
/**
 * The slice removes the boundary marks from KIND and leaves its bracketed list. Colour is
 * therefore group 1 here and the animal group 2. One word may stand between them, so "white fluffy
 * cat" gives white.
 */
const FURRED = new RegExp(
  `\\b(white|black|grey|gray|brown|red|pink|blue|golden) (?:\\w+ )?(?:${KIND.source.slice(2, -2)})`,
);

const SCARF = /\b(\w+) (?:\w+ )?scarf\b/;
const SUIT = /\b(\w+) (?:\w+ )?suit\b/;
const COAT = /\b(\w+) (?:\w+ )?(?:jumper|sweater|coat|jacket|dress|cardigan|shirt|raincoat|apron|robe|cloak|pyjamas)\b/;
/**
 * Gives the usual colour both when the pattern misses and when the captured word has no entry in
 * TONES, so the result can go straight into a fill.
 */
const colourOf = (told: string, what: RegExp, usual: string) => {
  const said = what.exec(told)?.[1];
  return (said && TONES[said]) || usual;
};

/**
 * The order of tests matters: "wizard hat" and "top hat" also contain the plain word hat, so the
 * specific shapes come first and the brown cap last. Each hat has its brim near y 0 and rises into
 * negative y, which lets one offset seat them all on a head. No match gives an empty string, which
 * callers use as "no hat".
 */
const hatIn = (told: string) =>
  /\bcrown|\bking\b|\bqueen\b|\bprince/.test(told)
    ? fill('M-66 0L-78 -78L-38 -40L0 -100L38 -40L78 -78L66 0Z', '#F2C24A') +
      disc(0, -100, 9, '#E8485A') +
      disc(-78, -78, 8, '#5AA0E8') +
      disc(78, -78, 8, '#5AA0E8') +
      line('M-66 -6H66', '#D89A2E', 13)
    : /\b(?:top ?hat|gentleman|magician)\b/.test(told)
      ? rect(-58, -150, 116, 150, '#2A2838', 6) +
        rect(-58, -44, 116, 26, '#B8343E') +
        rect(-98, -12, 196, 20, '#2A2838', 9)
      : /\b(?:chef|cook|baker)\b/.test(told)
        ? fill('M-60 0L-62 -50Q-112 -90 -66 -132Q-34 -160 0 -142Q34 -160 66 -132Q112 -90 62 -50L60 0Z', '#FFFFFF') +
          line('M-58 -40H58', '#D0D4DE', 6)
        : /\b(?:wizard|witch)\b/.test(told)
          ? fill('M-70 -8Q-10 -120 40 -196Q36 -90 70 -8Z', '#4A3A8A') +
            fill('M-112 4Q0 -34 112 4Q0 26 -112 4Z', '#3A2C72') +
            disc(0, -70, 9, '#F8D860') +
            disc(20, -120, 6, '#F8D860')
          : /\b(?:bobble|beanie|woolly|winter) ?hat|\bbeanie|\bsnow/.test(told)
            ? fill('M-88 4Q-90 -92 0 -96Q90 -92 88 4Z', '#D8485A') +
              rect(-94, -16, 188, 32, '#F4ECE0', 14) +
              disc(0, -106, 26, '#F4ECE0')
            : /\b(?:hat|cap|detective|sherlock)\b/.test(told)
              ? fill('M-66 0Q-70 -84 0 -88Q70 -84 66 0Z', '#7A5A3E') +
                rect(-66, -22, 132, 16, '#3E2E24') +
                fill('M-104 6Q0 -22 104 6Q0 22 -104 6Z', '#7A5A3E')
              : '';

/** What its paws do: it drinks, reads, or greets. */
function portrays(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const own = kindIn(told);
  const fur = FURRED.exec(told)?.[1];
  // Only the main tone is replaced; the darker tone and the other features stay with the species.
  // Animals marked patches or eyesAbove keep their own colouring whatever the text says.
  const look = fur && own.has !== 'patches' && own.has !== 'eyesAbove' ? { ...own, tone: TONES[fur] ?? own.tone } : own;
  // Drinking outranks reading, and greeting is left for when neither applies. "Reads a book with a
  // cup of tea" therefore drinks, and the three gestures never overlap.
  const drinks = /\b(?:tea|coffee|cocoa|chocolate|drink\w*|sips?|sipping|cup|mug)\b/.test(told);
  const reads = !drinks && /\b(?:reads?|reading|book|newspaper|letter)\b/.test(told);
  const hat = hatIn(told);
  // In a loop the gesture clock runs forward and then back, so the last frame meets the first.
  // Time 0.2 and time 0.8 both give 0.52, and the clock holds at 1 from about 0.385 to 0.615.
  const t = isLoop ? Math.min(1, 2.6 * Math.min(time, 1 - time)) : time;
  // The product of a rise and a later fall makes the cup go up, stay and come down within one run
  // of t. Greeting below is built the same way.
  const lifts = drinks ? done(t, 0.24, 0.42) * (1 - done(t, 0.66, 0.8)) : 0;
  const greets = !drinks && !reads ? done(t, 0.3, 0.44) * (1 - done(t, 0.66, 0.8)) : 0;
  const looksUp = reads ? done(t, 0.52, 0.6) : 0;
  // Blinks follow the raw time, not the gesture clock, so they are not mirrored in a loop. Each
  // lasts while time is within 0.016 of its moment, and the lids then shrink to a tenth.
  const blink = [0.12, 0.5, 0.9].some(at => Math.abs(time - at) < 0.016) ? 0.1 : 1;
  const sips = lifts > 0.94;
  // Doubles as the flag for drawing a scarf: undefined means none.
  const scarf = /\bscarf\b/.test(told) ? colourOf(told, SCARF, '#D8485A') : undefined;
  // Some roles imply a suit without naming one. "A detective" alone gets the shirt, tie and lapels
  // in the default dark blue.
  const isSuit = /\b(?:suit|tie|tuxedo|gentleman|business|boss|office|detective|waistcoat)\b/.test(told);
  const coat = isSuit
    ? colourOf(told, SUIT, '#34405E')
    : colourOf(told, COAT, /\braincoat/.test(told) ? '#F0BE3A' : '#4E8A7A');
  // The open ending lets "raincoat" bring rain too, just as "winter" on the next line brings snow.
  const isRain = /\brain\w*/.test(told);
  const isSnow = /\bsnow\w*|\bwinter|\bchristmas/.test(told);
  const isIndoors =
    /\b(?:kitchen|caf[eé]|office|library|house|home|room|bar|restaurant|bed|armchair|sofa|fireplace|window)\b/.test(
      told,
    );
  const hour = hourOf(told, 'day');
  // Layers go from far to near. In a room other than the kitchen, the view and rain come first and
  // three wall panels then cover all but the opening from x -520 to 520, so the panels must follow
  // the view. Each book's top and height vary by the same amount, which keeps its foot on the
  // shelf at y 0: for i = 1 it starts at -149 and is 149 tall.
  const place1 = isIndoors
    ? /\bkitchen\b/.test(told)
      ? room(told)
      : beyond(isRain ? 'city' : 'trees', !/\bnight|\bevening/.test(told), time) +
        (isRain ? falling(80, 2, time) + onGlass(time) : '') +
        rect(-1300, -1300, 2600, 880, '#6A4236') +
        rect(-1300, -420, 780, 900, '#7A4E3E') +
        rect(520, -420, 780, 900, '#7A4E3E') +
        line('M-520 -420H520V300H-520ZM0 -420V300', '#B0805A', 22) +
        times(16, i =>
          rect(
            i < 8 ? -840 + i * 38 : 540 + (i - 8) * 38,
            -120 - ((i * 29) % 40),
            32,
            120 + ((i * 29) % 40),
            ['#C8484A', '#3E7A8A', '#E0A83E', '#6A5A9A', '#4E7A52'][i % 5]!,
            3,
          ),
        ) +
        rect(-900, 0, 380, 16, '#B0805A') +
        rect(520, 0, 380, 16, '#B0805A') +
        shine(0, -200, 700, '#FFC878', 0.35)
    : sky(isSnow ? ['#8AA8CC', '#C4D8E8', '#F0F4F8'] : hour.sky, -450, 200) +
      shine(-380, -60, 520, hour.sun, 0.7) +
      hills(150, isSnow ? '#C8D8E8' : hour.far, 2) +
      times(9, i => {
        // The remainder makes the spacing uneven yet identical in every frame; the first three
        // trunks stand at -860, -608 and -416. A random offset would make the trees jump.
        const x = -860 + i * 215 + ((i * 37) % 60);
        // The four leaf discs of a tree share one sway value, so the crown moves as a whole while
        // the trunk stays still. Snow colours take precedence over autumn ones.
        return (
          rect(x - 17, -60, 34, 330, isSnow ? '#7A6A6A' : '#6A4A38') +
          times(4, j =>
            disc(
              x + [-56, 54, 0, 10][j]!,
              [-90, -110, -190, -60][j]! + 4 * sway(time, 1, i / 7),
              84,
              isSnow
                ? ['#F4F8FC', '#DCE8F2'][j % 2]!
                : /\bautumn|\bfall\b|\boctober/.test(told)
                  ? ['#E8842E', '#D8582E', '#F0B03A'][(i + j) % 3]!
                  : ['#5A9A4E', '#4A8A48', '#6EAE5A'][(i + j) % 3]!,
              72,
            ),
          )
        );
      }) +
      hills(250, isSnow ? '#F0F4FA' : hour.land, 1) +
      (isRain ? falling(110, 2, time) : '') +
      (isSnow ? flakes(time, 80) : '');
  const paw = (x: number, y: number) =>
    disc(x, y, 44, look.tone, 36) +
    line(`M${x - 16} ${y + 8}v16M${x + 2} ${y + 10}v18M${x + 20} ${y + 8}v16`, look.deep, 5, { opacity: 0.6 });
  // Side is 1 or -1 and mirrors the shoulder and elbow, but x is used as given, so callers pass a
  // negative x for the left. The paw is drawn after the sleeve to cover its end.
  const arm = (side: number, x: number, y: number, elbow: number) =>
    line(`M${side * 132} 190Q${side * elbow} 330 ${x} ${y}`, coat, 70) + paw(x, y);
  // Moves from (96, 330) at the table to (8, 128) at the mouth. Steam, cup and right arm all take
  // their position from this point, so they travel together.
  const cupAt = { x: mix(96, 8, lifts), y: mix(330, 128, lifts) };
  const nod = mix(0, -7, greets) + 2 * sway(time, 1) + (sips ? -5 : 0);
  // Clothes come first and the head last, so the face overlaps collar and scarf. The hat belongs
  // to the head group, and tilts with the nod, only while greets is below 0.05; from there on the
  // scene draws it instead. Both tests must use the same threshold, or the hat would appear twice
  // or vanish.
  const animal =
    fill('M-70 84Q-176 110 -190 270L-204 900H204L190 270Q176 110 70 84Z', coat) +
    fill('M56 84Q176 110 190 270L204 900H90Q130 300 56 84Z', '#000000', { opacity: 0.14 }) +
    (isSuit
      ? fill('M-58 84L0 264L58 84Q0 120 -58 84Z', '#F6F4F0') +
        fill('M-17 122H17L24 150L16 172L25 262L0 290L-25 262L-16 172L-24 150Z', '#C8343E') +
        fill('M-70 84L-38 98L0 290L-58 200L-108 122ZM70 84L38 98L0 290L58 200L108 122Z', '#000000', { opacity: 0.25 })
      : line('M0 140V560', '#000000', 5, { opacity: 0.2 }) + times(4, i => disc(0, 180 + i * 70, 9, '#F4E4C0'))) +
    (scarf
      ? fill('M-112 70Q0 134 112 70L122 122Q0 190 -122 122Z', scarf) +
        fill('M48 118L96 110L110 300H58Z', scarf) +
        line('M60 286v24M78 286v26M96 286v24', scarf, 8) +
        line('M-90 100Q0 150 94 98M62 200l44 -4M62 244l46 -4', '#FFFFFF', 9, { opacity: 0.5 })
      : '') +
    place(
      muzzle(look, {
        lids: sips ? 0 : blink * (reads ? mix(0.55, 1, looksUp) : 1),
        gaze: reads ? [0, mix(1, 0, looksUp)] : drinks && lifts < 0.5 && t < 0.3 ? [0.5, 0.9] : [0, 0],
        isGlad: sips || greets > 0.4 || t > 0.8 || looksUp > 0.5,
      }) +
        (/\b(?:glasses|spectacles)\b/.test(told)
          ? disc(-54, -6, 40, 'none', 40, { stroke: '#3A2E2A', strokeWidth: 8 }) +
            disc(54, -6, 40, 'none', 40, { stroke: '#3A2E2A', strokeWidth: 8 }) +
            line('M-15 -10Q0 -20 15 -10', '#3A2E2A', 8)
          : '') +
        (/\bmonocle\b/.test(told)
          ? disc(54, -6, 42, 'none', 42, { stroke: '#D8A83E', strokeWidth: 8 }) +
            line('M90 16Q110 110 96 190', '#D8A83E', 4)
          : '') +
        (hat && greets < 0.05 ? place(hat, { y: look.has === 'eyesAbove' ? -128 : -94 }) : ''),
      { y: -20, turn: nod },
    );
  // Starts at y -114 because the usual hat offset of -94 sits inside a head group shifted by -20.
  // The greeting paw is tied to this point, 56 across and 16 down.
  const hatAt = { x: mix(0, 210, greets), y: mix(-114, -150, greets), turn: 24 * greets };
  // The table is painted over the animal to hide its lower body, and whatever is held comes after
  // the table. A drinker's arms are therefore left out of the animal and added later, in a group
  // with the same shift and scale so they still meet the shoulders. The right arm follows the cup
  // so that the paw lies over it. A reader gets only two paws on the edges of the book.
  const scene =
    place1 +
    place(
      animal +
        (hat && greets >= 0.05 ? place(hat, hatAt) : '') +
        (greets > 0
          ? hat
            ? arm(1, hatAt.x + 56, hatAt.y + 16, 300)
            : arm(1, mix(120, 250, greets), mix(330, 30 + 26 * sway(time, 6), greets), 310)
          : drinks || reads
            ? ''
            : arm(1, 120, 336, 250)) +
        (drinks || reads ? '' : arm(-1, -120, 336, 250)),
      { y: -40, scale: 1.08 },
    ) +
    rect(-1300, 330, 2600, 900, isIndoors ? '#8A5638' : '#9A6A44') +
    rect(-1300, 330, 2600, 16, isIndoors ? '#C08A5E' : '#C49468') +
    (drinks
      ? place(
          arm(-1, -110, 330, 250) +
            place(steam(time, 1 - 0.6 * lifts), { x: cupAt.x, y: cupAt.y - 110, scale: 0.9 }) +
            place(cup(/\bcoffee/.test(told) ? 'coffee' : /\bcocoa|\bchocolate/.test(told) ? 'cocoa' : 'tea'), {
              ...cupAt,
              scale: 0.84,
              turn: -16 * lifts,
            }) +
            arm(1, cupAt.x + 66, cupAt.y - 30, 270),
          { y: -40, scale: 1.08 },
        )
      : reads
        ? place(
            fill(
              'M-200 190Q-100 150 0 200Q100 150 200 190V360Q100 320 0 370Q-100 320 -200 360Z',
              /\bnewspaper/.test(told) ? '#E8E4D8' : '#B8343E',
            ) +
              fill('M-186 200Q-96 164 0 210V356Q-96 314 -186 350Z', '#000000', { opacity: 0.1 }) +
              (/\bnewspaper/.test(told)
                ? times(6, i => line(`M${i < 3 ? -160 : 30} ${226 + (i % 3) * 36}h130`, '#8A8A88', 8))
                : disc(-96, 268, 26, '#F2C24A')) +
              paw(-200, 300) +
              paw(200, 300),
            { y: -30, scale: 1.05 },
          )
        : '');
  // A loop keeps a fixed framing, since a zoom or drift would jump at the restart. A single run
  // grows from 1 to 1.07 and drifts to -24.
  return seen(scene, isLoop ? 1.02 : mix(1, 1.07, time), 0, isLoop ? 0 : mix(0, -24, time)) + edges(0.42);
}

/**
 * The added words are the keys of SAME. A new nickname needs adding here, in SAME and in KIND.
 */
const ANIMALS = `${KINDS.join(' ')} bunny hare kitten kitty puppy piglet lamb grizzly teddy`;

/**
 * One pattern looks for an animal and the other for clothing, drinking or reading. The exclusions
 * name people, other actions and other settings, so "a fox in a hat riding a bus" matches them. A
 * new garment needs its word in the second pattern and in shows as well as in the drawing code.
 */
export const dressed = {
  dressedbeast: {
    tells: [
      KIND,
      /\b(?:wear\w*|dressed|suit|tie|scarf|hat|crown|coat|jumper|sweater|cardigan|glasses|monocle|tuxedo|raincoat|apron|gentleman|detective|(?:drinks?|drinking|sips?|sipping|cup of|mug of) ?\w*|reads?|reading|newspaper)\b/,
    ],
    unless:
      /\b(?:he|she|man|woman|girl|boy|kid|child|lady|knight|people|two|and (?:a|an|the) (?:\w+ )?(?:cat|dog|mouse|fox|bear|rabbit|man|woman)|fight\w*|jump(?:s|ing|ed)?|runs?|running|chas\w*|walk\w*|drives?|driving|rides?|riding|fl(?:y|ies|ying)|danc\w*|swim\w*|steal\w*|cook\w*|bak(?:es|ing)|typ(?:es|ing)|works?|sleep\w*|asleep|bus|train|plays?|playing|eats?|eating|space\w*|moon|boss|bow(?:s|ing)?|eyes glow|wolf howls|dragon|robot|sword|army|melts?|king of|throne|castle|snowman|wakes?|cave|clan|office workers?|waits?|sells?|shop|sits in the pocket|santa|sleigh|milk|blood|water|tells?|market)\b/,
    shows: `${ANIMALS} wear dress suit tie scarf hat crown coat jumper sweater cardigan glass glasses spectacles monocle tuxedo raincoat apron gentleman detective drink sip cup mug tea coffee cocoa chocolate hot read book newspaper letter sit table forest wood tree kitchen cafe café library house home room window armchair rain snow winter autumn fall leaf steam cute little tiny small old fat funny cosy cozy portrait king queen prince wizard witch magician top bobble wool woolly greet wave nod wink smile picnic garden meadow polite fancy english london`,
    draw: portrays,
  },
} satisfies Record<string, Tableau>;
