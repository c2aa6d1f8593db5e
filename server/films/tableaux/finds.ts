/*
 * Draws three scenes as SVG strings, each worked out afresh from the time and the told text, so
 * nothing is carried from one frame to the next. Patterns on the text choose colours, objects and
 * players, and the table at the end ties each draw function to its words and players. The look
 * names handed to stage.player have to match the keys of looks in that table. Strings joined later
 * are painted on top, so the order within a scene is its depth.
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
  type Player,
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

/** What was waiting: in a drawer, in the dark, or on the beach. */

const who = (told: string) =>
  /\bold (?:lady|woman)|\bgrandm|\bclockmaker|\bmathilda/.test(told)
    ? 'an old woman with grey hair in a bun and glasses in a green dress'
    : /\bold man|\bgrandfather|\bgrandpa/.test(told)
      ? 'an old man with a white beard in a brown jumper'
      : /\bgirl\b/.test(told)
        ? 'a girl with brown hair in a red dress'
        : /\bboy\b/.test(told)
          ? 'a boy with brown hair in a blue jumper'
          : /\b(?:woman|lady|she|her)\b/.test(told)
            ? 'a woman with dark hair in a blue dress'
            : 'a man with dark hair in a brown jumper';

/** It opens by a hand's width, and the room is another one. */
function glowing(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Each light in this scene is multiplied by open, so no glow, ray or spark shows before the
  // opening starts.
  const open = done(t, 0.2, 0.56);
  const isDrawer = /\bdrawer/.test(told);
  const isBook = /\bbook\b/.test(told);
  // The first colour found wins, in the order blue, green, red, with warm yellow for the rest. Red
  // has to be a whole word, while blue and green also match longer words that start with them.
  const tone = /\bblue/.test(told)
    ? '#7AD0FF'
    : /\bgreen/.test(told)
      ? '#9AFF8A'
      : /\bred\b/.test(told)
        ? '#FF6A4A'
        : '#FFD060';
  // Shared origin of the object, its glow, the rays and the sparks; moving it moves them all
  // together.
  const [x, y] = [0, 176];
  // Eleven rays stand 15 degrees apart, from -75 to 75, so the sixth is upright before its own
  // small sway is added.
  const rays = times(11, i =>
    place(fill('M-7 0L-70 -900H70L7 0Z', tone, { opacity: 0.16 * open * (0.7 + 0.3 * sway(time, 2, i / 5)) }), {
      x,
      y: y - 20,
      turn: -75 + i * 15 + 3 * sway(time, 1, i / 7),
    }),
  );
  // A drawer wins over a book when the text has both, and anything else becomes a chest. The front
  // of the drawer slides down 70 and grows to 1.07, which uncovers the slot behind it. The lid of
  // the chest is lifted inside its own squashing, so at full opening the 50 units count as 50 *
  // 0.34 = 17.
  const thing = isDrawer
    ? rect(-430, 0, 860, 420, '#7A4A2C', 10) +
      rect(-430, 0, 860, 26, '#9A6238', 8) +
      rect(-390, 250, 780, 130, '#6A3E24', 8) +
      disc(0, 314, 19, '#E8C060') +
      rect(-390, 50, 780, 120, '#1E1210', 8) +
      rect(-390, 50, 780, 60, tone, 8, { opacity: open }) +
      place(
        rect(-400, 60, 800, 150, '#8A5632', 8) +
          rect(-400, 60, 800, 18, tone, 8, { opacity: open }) +
          disc(0, 140, 23, '#E8C060') +
          disc(-6, 134, 8, '#FFF0C0'),
        { y: 70 * open, scale: 1 + 0.07 * open },
      )
    : isBook
      ? fill(
          `M0 60L${-330 * open - 30} ${20 - 40 * open}V${70 - 40 * open}L0 110L${330 * open + 30} ${70 - 40 * open}V${20 - 40 * open}Z`,
          '#FFF4D8',
        ) + line('M0 60V110', '#C8A878', 7)
      : place(
          rect(-200, 0, 400, 170, '#9A6236', 10) +
            [-150, 0, 150].map(px => rect(px - 16, 0, 32, 170, '#E8C060')).join('') +
            disc(0, 46, 26, '#E8C060') +
            rect(-190, -8, 380, 22, tone, 6, { opacity: open }) +
            `<g transform="translate(0 0) scale(1 ${mix(1, 0.34, open).toFixed(3)}) translate(0 ${(-50 * open).toFixed(1)})">${fill('M-206 0Q-200 -120 -120 -130H120Q200 -120 206 0Z', '#B0743F') + [-150, 0, 150].map(px => rect(px - 16, -126, 32, 126, '#E8C060')).join('')}</g>`,
          { y: 30 },
        );
  // The finder is painted before the table top, which hides whatever of them lies below 300. A
  // drawer has no table top, so there the finder is covered by the drawer alone.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#241A2C') +
    times(18, i => rect(-1250 + i * 146, -1300, 64, 2600, '#2A2034')) +
    shine(0, 100, 1100, tone, 0.6 * open) +
    stage.player('finder', {
      x: 0,
      y: /\b(?:boy|girl)\b/.test(told) ? 500 : 700,
      high: 960,
      look: open > 0.5 ? 'marvels' : 'opens',
    }) +
    (isDrawer ? '' : rect(-1300, 300, 2600, 1200, '#5A3824') + rect(-1300, 300, 2600, 22, '#7E5234')) +
    place(thing, { x, y: y - (isDrawer ? 0 : 40) }) +
    rays +
    shine(x, y + 10, 420, tone, 0.85 * open) +
    many(60, 7, ({ between }, i) => {
      // Each spark has its own starting point and runs through one and a half rises. With a start
      // of 0.4, time 0.6 gives 1.3, hence 0.3: it is 168 up and has lost three tenths of its
      // opacity. It is fully faded at the top, so the jump back down is not seen.
      const own = (time * 1.5 + between(0, 1)) % 1;
      return disc(
        x + between(-330, 330) * (0.3 + own),
        y - 560 * own,
        between(3, 9),
        i % 3 ? tone : '#FFFFFF',
        undefined,
        { opacity: open * (1 - own) },
      );
    });
  return seen(scene, mix(1, 1.16, done(time, 0.1, 1)), 0, mix(0, 20, time)) + edges(0.66);
}

/** It was only an echo, until it opened its eyes. */
function watched(time: number, stage: Stage) {
  const { told } = stage;
  const eyes = done(time, 0.5, 0.66);
  // The lids close to a tenth of their height for a moment, well after the eyes have opened.
  const blink = time > 0.84 && time < 0.87 ? 0.1 : 1;
  const isRed = /\bred\b/.test(told);
  const tone = isRed ? '#FF5A3A' : /\byellow|\bgolden/.test(told) ? '#FFD84A' : '#DCE8FF';
  // The call is over at 0.4, before the eyes begin to open at 0.5, so the shout and the fear never
  // compete for the player's look.
  const call = time > 0.12 && time < 0.4 ? 1 : 0;
  // The eyes are squashed to a height of zero until they open, and SVG paints nothing at that
  // scale, so they need no condition of their own. The three arcs of the call move outwards from
  // 90 to 198, growing taller and fainter.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#07061A') +
    shine(0, -160, 900, '#2A2466', 0.3 + 0.4 * eyes) +
    fill('M-1300 600V120Q-900 -300 -420 -430Q0 -520 420 -430Q900 -300 1300 120V600Z', '#0E0B2A', { opacity: eyes }) +
    [-1, 1]
      .map(side =>
        place(
          `<g transform="scale(1 ${(eyes * blink).toFixed(3)})">${fill('M-170 0Q0 -110 170 0Q0 110 -170 0Z', tone)}${disc(20 * sway(time, 1), 10, 40, '#07061A', 74)}${shine(0, 0, 330, tone, 0.6)}</g>`,
          { x: side * 300, y: -170 },
        ),
      )
      .join('') +
    fill('M-1300 380Q-600 350 0 372T1300 380V1300H-1300Z', '#15113A') +
    shine(0, 260, 330, '#FFC46A', 0.7) +
    stage.player('small', { x: 0, y: 404, high: 400, look: eyes > 0.2 ? 'fears' : call ? 'shouts' : 'stands' }) +
    (call
      ? times(3, i =>
          line(`M${90 + i * 54} ${150 - i * 20}q34 44 0 ${88 + i * 40}`, '#FFE9C0', 8, { opacity: 0.8 - i * 0.22 }),
        )
      : '');
  // The picture trembles by up to 5 units only while the eyes are opening. The edges are added
  // outside the moved group, so the frame itself stays still.
  return (
    place(seen(scene, mix(1.1, 1, eyes), 0, mix(50, 0, eyes)), {
      x: eyes > 0.1 && eyes < 1 ? 5 * Math.sin(time * 300) : 0,
    }) + edges(0.7)
  );
}

/** Only the wind, and somebody with four legs. */
function alone(time: number, stage: Stage) {
  const { told } = stage;
  const isSunset = /\bsunset|\bevening|\bdusk|\bdawn|\bsunrise|\bmorning/.test(told);
  const isNight = /\bnight|\bmoon/.test(told);
  // Night is asked first, so a moon at sunset gets the night colours; dawn and morning share those
  // of the evening.
  const tones = isNight
    ? ['#0A1030', '#1E2C5E', '#5A6A9A']
    : isSunset
      ? ['#5A4080', '#E08A7A', '#FFD09A']
      : ['#5E7A8A', '#A0B4BA', '#E8E2CC'];
  // Each repeat of the curve is 186 wide, and fourteen make 2604, just enough to span the picture
  // from -1300.
  const wave = (y: number, i: number) =>
    line(`M-1300 ${y + 5 * sway(time, 2, i / 4)}${times(14, () => 'q46 -13 93 0t93 0')}`, '#F4FAF8', 5 + i * 2, {
      opacity: 0.75,
    });
  // The reflection is the same horse turned over by y becoming 786 - y. Its feet at 392 land on
  // 394, where the upright horse stands, so 786 has to change with either of them.
  const scene =
    sky(tones, -450, 130) +
    shine(-300, 70, 560, isNight ? '#E8ECFF' : '#FFF4D0', 0.9) +
    disc(-300, 60, 62, isNight ? '#F4F0E0' : '#FFF8DC') +
    rect(-1300, 120, 2600, 120, isNight ? '#24386A' : '#5E8C96') +
    [140, 166, 200, 238].map(wave).join('') +
    rect(-1300, 246, 2600, 1200, isNight ? '#4A5070' : '#C4B694') +
    fill('M-1300 246Q-600 290 0 262T1300 250V330Q600 360 0 330T-1300 340Z', '#E4EAE0', { opacity: 0.55 }) +
    `<g opacity="0.25" transform="translate(0 786) scale(1 -1)">${stage.player('horse', { x: 60, y: 392, high: 330, look: 'stands' })}</g>` +
    disc(60, 396, 210, '#3A4444', 13, { opacity: 0.35 }) +
    stage.player('horse', { x: 60, y: 394, high: 330, look: sway(time, 1) > 0.4 ? 'grazes' : 'stands' }) +
    times(15, i => {
      // Streaks wrap within -1300 to 1300. For i = 10 at time 0.5 the sum is 1730 + 1300 = 3030,
      // which wraps to 430 and ends at -870. Over the whole time each travels exactly one width,
      // so the last frame meets the first.
      const x = ((((i * 173 + time * 2600) % 2600) + 2600) % 2600) - 1300;
      return line(`M${x} ${-160 + ((i * 97) % 560)}q70 -14 150 0t120 -6`, '#FFFFFF', 3, { opacity: 0.35 });
    });
  // A loop keeps one fixed zoom, because a growing one would jump back at every restart.
  return seen(scene, stage.isLoop ? 1.08 : mix(1.02, 1.2, time), 20, 60) + edges(0.5);
}

const THINGS = 'drawer chest box treasure trunk book suitcase';

/**
 * Checking with satisfies holds each entry to the shape of a Tableau and still leaves the exact
 * keys known to the compiler.
 */
export const finds = {
  opened: {
    tells: [
      /\b(?:drawer|chest|treasure chest|box|book)\b/,
      /\bopen\w*|\bout of\b|\bfrom\b/,
      /\b(?:light|glow\w*|shin\w*)\b/,
    ],
    unless:
      /\b(?:car|back seat|locker|pandora|cat|dog|pirates?|fridge|letter ?box|door|robot|music box|ring|hand comes|flies|butterfl\w*|monster|king|window|cave|sand|two)\b/,
    shows: `${THINGS} open light glow shine come out old lady woman man girl boy grandmother grandfather clockmaker person someone room wooden gold magic face desk table attic inside hour time smile spill find dust look`,
    // An old woman is looked for first, then an old man, a girl, a boy and a woman; a text with
    // none of them gets a man.
    players: told => ({
      finder: {
        told: who(told),
        looks: { opens: { pose: 'work', feel: 'thinking' }, marvels: { pose: 'clap', feel: 'surprise' } },
      },
    }),
    draw: glowing,
  },
  watched: {
    tells: [
      /\b(?:boy|girl|child|man|woman|somebody|someone)\b/,
      /\bdark(?:ness)?\b/,
      /\beyes? (?:\w+ ){0,2}(?:open\w*|appear\w*|glow\w*|look\w*|light\w*|watch\w*)|\b(?:two|huge|giant|glowing|red|yellow) (?:\w+ )?eyes\b/,
    ],
    unless:
      /\b(?:corridor|hallway|forest|mirror|cat|dog|robot|bear|car|bed|closet|window|bridge|street|his eyes|her eyes|closes|ship)\b/,
    shows:
      'boy girl child man woman somebody someone something dark darkness eye open appear glow look watch light shout call scream answer cave cavern underground two huge lantern stand hold hear name back down below echo whisper lamp kid kestin alone tiny red yellow',
    // Every look holds the lantern, because the scene paints a warm glow in front of the player
    // whatever they do.
    players: (told): Record<string, Player> => ({
      small: {
        told: /\bgirl|\bchild\b/.test(told)
          ? 'a girl with brown hair in a yellow dress'
          : /\bwoman/.test(told)
            ? 'a woman with red hair in a long blue coat'
            : /\bman\b/.test(told)
              ? 'a man in a long brown coat'
              : 'a boy with black hair in a red jumper',
        looks: {
          stands: { pose: 'stand', holds: 'lantern' },
          shouts: { pose: 'stand', feel: 'shout', holds: 'lantern' },
          fears: { pose: 'recoil', feel: 'fear', holds: 'lantern' },
        },
      },
    }),
    draw: watched,
  },
  alone: {
    tells: [
      /\b(?:horse|mare|stallion|pony)\b/,
      /\b(?:stand\w*|alone|graz\w*|calm|quiet|loop|wait\w*)\b/,
      /\b(?:beach|sand|sea|shore|waves?|ocean|coast)\b/,
    ],
    unless: /\b(?:gallop\w*|runs?|running|rider|jockey|race|woman|man|girl|boy|nose|jump\w*|horses|unicorn|boat)\b/,
    shows:
      'horse mare stallion pony stand alone graze wait beach sand sea shore wave ocean coast wind mane hair moon star sunset far distance wet tide blind eye look bird gull',
    players: told => ({
      horse: {
        told: /\bwhite|\bgr[ea]y/.test(told)
          ? 'a white horse'
          : /\bblack/.test(told)
            ? 'a black horse'
            : 'a brown horse',
        looks: { stands: { gait: 'stand' }, grazes: { gait: 'stand' } },
      },
    }),
    draw: alone,
  },
} satisfies Record<string, Tableau>;
