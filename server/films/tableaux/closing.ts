/*
 * Two scenes in one restaurant are drawn here as SVG strings, a frame for each call, from a time
 * that runs from 0 to 1 and a stage. Both draw functions read the told text with regular
 * expressions to choose props or endings, turn time into progress values, and join layers from
 * back to front over the same room. The exported record ties a draw function to its word patterns
 * and its players. The look names that a draw function passes to player must exist under that
 * player's looks. Nothing is kept between calls, so a frame follows from its arguments.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fading,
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
import { isHer } from './pair';
import { ANYBODY, WORN } from './words';

/** The guests have gone: what is done then, and by whom. */

const WOOD = '#B0744A';
/** From its side, with its back on the left: its seat is 140 above 0, 0. */
const chair = () =>
  line('M-46 0L-44 -136M46 0L44 -136', '#7E4E30', 13) +
  line('M-45 -60H45', '#7E4E30', 9) +
  line('M-46 -136Q-56 -220 -54 -292', WOOD, 15) +
  line('M-52 -250L-34 -146', WOOD, 8) +
  rect(-58, -150, 116, 20, WOOD, 8) +
  rect(-64, -300, 20, 46, '#C88A5C', 8);

/** So high is a table, where somebody is 520 tall. */
const TOP = 226;
/**
 * Its origin is the middle of its foot on the floor, and y grows downwards, so the top lies at
 * -226. The hem of the cloth zigzags between -186 and -168. Whatever stands on the table has to be
 * placed from TOP, as upturned does.
 */
const table = (cloth = '#C8484A') =>
  line('M0 -200V-14', '#6A4028', 24) +
  fill('M-70 0Q-40 -30 0 -30Q40 -30 70 0Z', '#5A3622') +
  rect(-140, -TOP, 280, 22, '#8E5A38', 8) +
  fill(
    `M-132 ${-TOP}H132V${-TOP + 40}L99 ${-TOP + 58}L66 ${-TOP + 40}L33 ${-TOP + 58}L0 ${-TOP + 40}L-33 ${-TOP + 58}L-66 ${-TOP + 40}L-99 ${-TOP + 58}L-132 ${-TOP + 40}Z`,
    cloth,
  );
/** With its seat on the table, and its legs up. */
const upturned = (x: number, flip: boolean) => place(chair(), { x, y: -TOP - 150, turn: 180, flip });

/**
 * Painted from back to front: the street comes first, then the strips of wall and the window frame
 * cover its edges. OPEN is mirrored because we read it from inside. isLit goes from 1 to 0 and
 * touches only the three hanging lamps: their glow fades in proportion, while the bulbs change
 * colour at once at 0.5.
 */
const room = (time: number, isLit: number) =>
  rect(-1300, -1300, 2600, 2600, '#5E3A3A') +
  // The street, where it is night.
  rect(-540, -350, 620, 380, '#141C3E') +
  times(7, i => rect(-536 + i * 90, -180 - ((i * 67) % 120), 84, 340, '#1E2850')) +
  times(9, i =>
    disc(-500 + ((i * 137) % 560), -140 + ((i * 53) % 130), 12, ['#FFC870', '#FF8A6A', '#8AC8FF'][i % 3]!, 12, {
      opacity: 0.55,
    }),
  ) +
  place(
    line('M0 200V-150Q0 -190 40 -190', '#0C1024', 11) +
      shine(52, -176, 210, '#FFD890', 0.8) +
      disc(52, -180, 20, '#FFF0C8'),
    {
      x: -330,
      y: -20,
    },
  ) +
  rect(-1300, 30, 2600, 360, '#5E3A3A') +
  rect(-1300, 90, 2600, 300, '#4A2A2C') +
  rect(-1300, 82, 2600, 14, '#8A5A44') +
  line('M-540 -350H80V30H-540ZM-230 -350V30', '#8A5A44', 18) +
  `<g transform="translate(-386 0) scale(-1 1)"><text x="0" y="0" font-size="40" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="#F4D8A0" opacity="0.8">OPEN</text></g>` +
  rect(-1300, 380, 2600, 900, '#7A4E38') +
  times(13, i => line(`M${-1300 + i * 200} 380L${-1800 + i * 277} 900`, '#683F2C', 6)) +
  // The counter with its bottles.
  rect(420, -290, 420, 14, '#8A5A44') +
  rect(420, -160, 420, 14, '#8A5A44') +
  times(14, i =>
    place(
      fill(
        'M-13 0V-58Q-13 -70 -6 -76V-100H6V-76Q13 -70 13 -58V0Z',
        ['#5A8A5E', '#A8503E', '#D8A850', '#5E7A9A'][i % 4]!,
      ),
      {
        x: 446 + (i % 7) * 60,
        y: i < 7 ? -290 : -160,
      },
    ),
  ) +
  [-300, 60, 420]
    .map(x =>
      place(
        line('M0 -700V-40', '#2A1A1C', 6) +
          fill('M-62 0Q-52 -54 0 -56Q52 -54 62 0Z', '#D8904A') +
          disc(0, 2, 24, isLit > 0.5 ? '#FFF4C8' : '#5A4038', 13) +
          shine(0, 20, 430, '#FFC870', 0.55 * isLit),
        { x, y: -250, turn: 1.2 * sway(time, 1, x / 700) },
      ),
    )
    .join('');

/** The last chair goes up; and sometimes one comes down again, for her. */
function chairs(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // These words choose the ending: if one is told, a chair comes down again and she sits on it
  // instead of walking to the switch.
  const sits = /\b(?:sits?|sitting|shoes?|boots|heels|rests?|takes (?:one|a chair|it)|breath\w*)\b/.test(told);
  // Up to 20 characters may stand between the verb and its off or out, so "switches the lights
  // off" counts, but a full stop breaks the match. "Dark" or "locks" is enough alone. A loop stays
  // lit.
  const turnsOff =
    !isLoop && /\b(?:turn\w*|switch\w*|lights?)\b[^.]{0,20}\b(?:off|out)\b|\b(?:dark|locks?)\b/.test(told);
  const lifts = isLoop ? 1 : done(time, 0.08, 0.26);
  // Starts at 0.36, well after the lift has ended at 0.26, so the chair rests on the table for a
  // moment. In a loop nothing moves: this is 1 if she sits and 0 if not.
  const lowers = sits && !isLoop ? done(time, 0.36, 0.5) : Number(sits);
  // She sits down at 0.54, just after the chair has reached the floor at 0.5. An earlier start
  // would put her on a chair still in the air.
  const isSeated = sits && (isLoop || time > 0.54);
  const goes = turnsOff && !sits ? done(time, 0.4, 0.62) : 0;
  // The light goes out late if she sits, from 0.88, so that both shoes are off first. Otherwise it
  // goes from 0.7, when she has been at the switch since 0.62.
  const off = turnsOff ? done(time, sits ? 0.88 : 0.7, sits ? 0.92 : 0.72) : 0;
  // One number for the height of the chair, 0 on the floor and 1 on the table, whether it is
  // rising or coming back. Position, turn and her look are all taken from it.
  const up = lifts * (1 - lowers);
  // Counts the shoes that are off: 0 until 0.68, then 1, and 2 after 0.78. At 0.7 it is 1, so one
  // shoe stands on the floor and she still only sits.
  const shoes = isSeated ? (isLoop ? 2 : Number(time > 0.68) + Number(time > 0.78)) : 0;
  const floor = 400;
  // At up 1 this is the same height and half turn as upturned gives, so the seat lies on the table
  // top: 400 - 226 - 150 = 24. Halfway it is 212, less 40 for the arc, so 172. The start of x may
  // change from 120 to 190 when the chair comes down, because at up 1 only the 54 counts.
  const own = {
    x: mix(sits && lowers > 0 ? 190 : 120, 54, up),
    y: mix(floor, floor - TOP - 150, up) - 40 * Math.sin(up * Math.PI),
    turn: 180 * done(up, 0.25, 0.95),
  };
  const shoe = (x: number, turn: number) =>
    place(
      fill('M-34 0V-22Q-30 -30 -14 -26Q6 -16 34 -13Q42 -6 38 0Z', '#F0F0EC', { stroke: '#B8B4B0', strokeWidth: 4 }) +
        rect(-36, -3, 76, 6, '#8A8480', 3),
      {
        x,
        y: floor + 12,
        turn,
      },
    );
  // The order matters: sitting wins over walking, and walking over lifting. On the way to the
  // switch she walks until goes is 1, reaches until the light begins to go, and then stands.
  const her = isSeated
    ? { x: 190, look: shoes > 1 ? 'eases' : 'sits' }
    : goes > 0
      ? { x: mix(250, 560, goes), look: goes < 1 ? 'walks' : off > 0 ? 'stands' : 'reaches' }
      : { x: 250, look: (up > 0.02 && up < 0.98) || time < 0.08 ? 'lifts' : 'stands' };
  // The moving chair appears in one of two places: behind her once it is being lowered or sat on,
  // in front of her while she lifts it. The two conditions are opposites, so it is drawn once. The
  // broom is left out if she sits or turns off the light.
  const scene =
    room(time, 1 - off) +
    place(disc(0, 4, 150, '#000000', 16, { opacity: 0.35 }) + table() + upturned(64, false) + upturned(-64, true), {
      x: -420,
      y: floor - 30,
      scale: 0.92,
    }) +
    place(disc(0, 4, 150, '#000000', 16, { opacity: 0.35 }) + table() + upturned(-70, true), { x: -20, y: floor }) +
    (isSeated || (lowers > 0 && !isSeated) ? place(chair(), { ...own, flip: false }) : '') +
    disc(her.x, floor + 8, 90, '#000000', 12, { opacity: 0.35 }) +
    player('worker', {
      x: her.x,
      y: floor + 6,
      high: 520,
      look: her.look,
      step: time * 8,
      flip: !isSeated && goes === 0,
    }) +
    (isSeated || lowers > 0 ? '' : place(chair(), { ...own, flip: false })) +
    // What was in them.
    (shoes > 0
      ? place(
          fill('M-36 4V-34H-4Q6 -22 30 -16Q44 -10 40 2Q34 6 -36 4Z', '#EBC4A0') +
            line('M24 -8v8M32 -6v6', '#B88A6A', 3),
          { x: 298, y: floor + 2 },
        )
      : '') +
    (shoes > 0 ? shoe(390, 0) : '') +
    (shoes > 1 ? shoe(462, 8) : '') +
    (turnsOff || sits
      ? ''
      : place(line('M0 0L-40 -330', '#C89A5E', 13) + fill('M-34 0L-54 70H54L30 0Z', '#E0B860'), {
          x: 640,
          y: floor - 50,
        }));
  const near = isLoop ? 0.5 : done(time, 0.5, 1);
  // A narrow stage cuts off the sides, so the view moves 100 further to the right, where she and
  // her chair are.
  const aside = stage.wide < 600 ? 100 : 0;
  return (
    seen(scene, mix(1, sits ? 1.2 : 1.1, near), aside + mix(0, sits ? 110 : 40, near), mix(0, sits ? 56 : 20, near)) +
    dark(0.62 * off, '#0A1030') +
    edges(0.55)
  );
}

/** All of it, and then a long look at what was on it. */
function dropped(time: number, stage: Stage) {
  const { told, player } = stage;
  // The first match wins, so "champagne and cake" gives glasses. With none of these words it is
  // dumplings.
  const what = /\bglass\w*|\bdrinks?|\bchampagne/.test(told)
    ? 'glass'
    : /\bplates?|\bdishes|\bcups?|\bmugs?|\bcoffee/.test(told)
      ? 'plate'
      : /\bcakes?|\bcupcakes?|\bmuffins?|\bcookies/.test(told)
        ? 'cake'
        : 'dumpling';
  const piece =
    what === 'glass'
      ? fill('M-20 -44H20L13 0H-13Z', '#CFE8F4', { opacity: 0.9 }) + fill('M-17 -26H17L13 0H-13Z', '#E8B84A')
      : what === 'plate'
        ? disc(0, -8, 36, '#F4F4F0', 13) + disc(0, -9, 22, '#8AB0D0', 7)
        : what === 'cake'
          ? fill('M-22 -20L-15 4H15L22 -20Z', '#C8643E') + disc(0, -22, 25, '#F8C8D4', 15) + disc(0, -38, 6, '#D8303E')
          : fill('M-34 2Q-34 -34 0 -36Q34 -34 34 2Q0 12 -34 2Z', '#F8ECD4') +
            line('M-16 -24L-10 -8M0 -30V-10M16 -24L10 -8', '#D8C09A', 5);
  const [tips, floor] = [done(time, 0.16, 0.3), 388];
  const hasFallen = time > 0.22;
  // Fifteen pieces lie in three rows of five, the upper rows drawn last. The landing places are
  // worked out again for each frame, so a steady path needs between to give a piece the same
  // numbers each time.
  const pieces = many(15, 7, ({ between }, i) => {
    const [col, row] = [i % 5, Math.floor(i / 5)];
    // Piece 7 is in column 2 of row 1: x is 60 + 88 - 88 + 9 = 69 and y is 92 - 26 = 66. The rows
    // shift by 9 so that the heap looks less stiff.
    const from = { x: 60 + col * 44 - 88 + row * 9, y: 92 - row * 26 };
    // Each piece sets off 0.008 after the one before and falls for 0.2: the first lands at 0.4,
    // the last at 0.512. Clamping keeps it on the tray before and on the floor after.
    const own = Math.max(0, Math.min(1, (time - 0.2 - i * 0.008) / 0.2));
    const to = { x: between(-330, 430), y: floor + between(-18, 26) };
    const after = Math.max(0, Math.min(1, (time - 0.4 - i * 0.008) / 0.2));
    // Two bounces that begin just as the fall ends. At a quarter of the way the height is 70 *
    // 0.75 = 52.5, at three quarters only 17.5, and at the end 0.
    const hop = 70 * Math.abs(Math.sin(after * Math.PI * 2)) * (1 - after);
    // Squaring own makes the drop gather speed while x moves evenly, and the sine throws the piece
    // up a little first. Dumplings lie flat as soon as they land; the others keep the angle they
    // fell to. Odd pieces roll 40 to the right, even ones to the left.
    return place(piece, {
      x: mix(from.x, to.x, own) + 40 * after * (i % 2 ? 1 : -1),
      y: hasFallen ? mix(from.y, to.y, own * own) - 90 * Math.sin(own * Math.PI) - hop : from.y,
      turn: own * between(-1, 1) * (what === 'dumpling' ? 360 : 500) * (own < 1 || what !== 'dumpling' ? 1 : 0),
      scale: 1.15,
    });
  });
  const trayFalls = Math.max(0, Math.min(1, (time - 0.24) / 0.2));
  // The tray is painted over the server and the pieces over the tray. Its two turns, 30 and 330,
  // add up to a full 360, so it comes to rest level.
  const scene =
    room(time, 1) +
    place(disc(0, 4, 150, '#000000', 16, { opacity: 0.35 }) + table() + place(chair(), { x: 200, y: 0, flip: true }), {
      x: -560,
      y: floor - 30,
    }) +
    place(table(), { x: 640, y: floor - 30 }) +
    disc(-20, floor + 4, 100, '#000000', 13, { opacity: 0.35 }) +
    player('server', {
      x: -20,
      y: floor + 2,
      high: 590,
      look: time < 0.2 ? 'carries' : time < 0.42 ? 'gasps' : 'stares',
    }) +
    place(
      fill('M-150 0Q0 18 150 0L138 20Q0 34 -138 20Z', '#A8B0BC') +
        disc(0, 0, 150, '#D4DAE2', 15) +
        disc(0, 1, 128, '#BCC4CE', 10),
      {
        x: mix(66, 300, trayFalls),
        y: mix(100, floor + 40, trayFalls * trayFalls),
        turn: 30 * tips + 330 * trayFalls,
      },
    ) +
    pieces;
  const near = done(time, 0.5, 0.96);
  // The short shake covers 0.4 to 0.46, while the first pieces land and the tray hits the floor at
  // 0.44. It moves the finished view, not the scene inside it.
  return (
    place(seen(scene, mix(1, 1.16, near), mix(20, 30, near), mix(0, 40, near)), {
      y: time > 0.4 && time < 0.46 ? 7 * Math.sin(time * 400) : 0,
    }) + edges(0.5)
  );
}

/**
 * Using satisfies checks the entries against Tableau while keeping both keys in the type. The
 * patterns are in small letters without an i flag, so capitals in told would not match.
 */
export const closing = {
  lastchairs: {
    tells: [
      /\b(?:chairs?|last guests?|clos(?:es|ing|ed))\b/,
      /\b(?:tables?|restaurant|caf[eé]|diner|pub|bar|trattoria|bistro|wait(?:er|ress))\b|\bcafé/,
      /\b(?:puts?|putting|stack\w*|lifts?|lifting|closed?|closing|last|lights?)\b/,
    ],
    unless:
      /\b(?:throws?|fight\w*|two|kiss\w*|robot|cat|dog|ghost|itself|breaks?|danc\w*|birthday|dinner for|wedding|they|musical|cat's)\b/,
    shows: `${ANYBODY} ${WORN} waitress waiter owner cook chef server chair table restaurant cafe café diner pub bar trattoria bistro put stack lift carry close take sit rest remove off shoe boot heel apron foot
      light turn switch lock dark empty guest leave sweep broom one time look around last late again down up breathe sigh tired little small old family own customer floor`,
    // A woman is the default here: it takes a word such as waiter or his, and isHer saying no, to
    // get a man. "The owner closes the bar" gives a woman if isHer finds nothing.
    players: told => ({
      worker: {
        told:
          isHer(told) || !/\b(?:man|waiter|he|his|boy|guy)\b/.test(told)
            ? 'a woman with dark hair in a white shirt and a dark apron'
            : 'a man with dark hair in a white shirt and a dark apron',
        size: 0.62,
        looks: {
          lifts: { pose: 'offer', feel: 'calm' },
          stands: { pose: 'stand', feel: 'sorrow' },
          walks: { pose: 'walk', feel: 'calm', count: 6 },
          reaches: { pose: 'reach', feel: 'calm' },
          sits: { pose: 'sit', feel: 'calm' },
          eases: { pose: 'sit', feel: 'smile' },
        },
      },
    }),
    draw: chairs,
  },
  dropstray: {
    tells: [
      /\b(?:drops?|dropping|dropped|spills?|slips?|stumbles?|trips|tripping|falls?)\b/,
      /\b(?:tray|plates|dishes|glasses)\b/,
      /\b(?:waiters?|waitress|server|guy|man|woman|boy|girl|chef|cook|he|she|butler|somebody|someone)\b/,
    ],
    unless:
      /\b(?:school|canteen|cafeteria|crush|king|dragon|lord|demon|cat|dog|robot|plane|two|kiss\w*|wedding|catch\w*|ghost)\b/,
    shows: `${ANYBODY} ${WORN} waiter waitress server chef cook butler drop spill slip stumble trip fall tray plate dish glass drink champagne cup mug coffee cake cupcake muffin cookie dumpling gyoza dimsum food
      entire whole full stare look floor restaurant cafe café kitchen break smash slow ground just everything then silence`,
    // The default is the other way round from the worker: a man, unless isHer agrees or a waitress
    // is told.
    players: told => ({
      server: {
        told:
          isHer(told) || /\bwaitress/.test(told)
            ? 'a woman with black hair in a white shirt and a red apron'
            : 'a man with black hair in a white shirt and a red apron',
        size: 0.68,
        looks: {
          carries: { pose: 'offer', feel: 'smile' },
          gasps: { pose: 'recoil', feel: 'surprise' },
          stares: { pose: 'stand', feel: 'sorrow' },
        },
      },
    }),
    draw: fading(dropped),
  },
} satisfies Record<string, Tableau>;
