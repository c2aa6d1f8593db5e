/*
 * Draws two night scenes, a hotel desk and a diner, as strings of SVG. Each one first searches the
 * told text for words that choose a variant, then turns the time into overlapping ramps for hands,
 * eyes and props, and at last stacks the shapes from back to front. Slow movements follow the time
 * that `turned` gives back, while quick shaking and the flicker of the sign follow the raw time.
 * The exported table ties both scenes to their words.
 */
import { place } from '../../../assets/src/lib/svg';
import { type Bust, bust } from './bust';
import { lift } from './haunts';
import {
  dark,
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
  type Tableau,
  times,
  turned,
} from './kit';
import { cup, steam } from './things';

/** Those who are awake at 3 am: a porter with a telephone, and who sits in a diner, or doesn't. */

/** What he hears makes him turn round. */
function porter(time: number, stage: Stage) {
  const { told } = stage;
  // The raw `time` is kept only for the shaking of the bell; everything else in the scene follows
  // `t`.
  const t = turned(time, stage);
  // Chooses between two stories: somebody appears at his back and the lift stays at its first
  // moment, or the lift moves and nobody appears.
  const isBehind = /\bbehind\b/.test(told);
  const up = done(t, 0.05, 0.24);
  const round = done(t, 0.42, 0.66);
  // Starts at 0.28, well before he begins to turn at 0.42, so the viewer sees the shape before he
  // does.
  const there = isBehind ? done(t, 0.28, 0.5) : 0;
  // Whole words only: "her" counts, "other" doesn't.
  const isWoman = /\b(?:woman|she|her|girl|lady)\b/.test(told);
  const who: Bust = { skin: '#D8A888', hair: isWoman ? '#4A2A22' : '#6A646C', coat: '#7A2434', isWoman };
  // Measured from the bust, which stands at x -330; if that moves, this has to move too.
  const ear = { x: -330 - 108, y: 20 };
  // Almost straight up: from -430, 330 on the desk to -438, 20 at the ear.
  const hand = { x: mix(-430, ear.x, up), y: mix(330, ear.y, up) };
  // The telephone shakes by up to 4 to either side and falls still at 0.06, just after the hand
  // has set out at 0.05.
  const rings = t < 0.06 ? 4 * Math.sin(time * 500) : 0;
  // One shape for two places: it lies at a turn of 90 on the cradle, and swings from 90 to -4 in
  // the hand as that rises.
  const handset = (turn: number) =>
    place(line('M0 -62Q-34 0 0 62', '#1A141E', 24) + disc(8, -64, 24, '#1A141E', 20) + disc(8, 64, 24, '#1A141E', 20), {
      turn,
    });
  // The lift gets words of its own instead of this story's, and no loop, because `t` has already
  // been through `turned`. It starts at 0.42, together with his turn, and reaches 0.58 * 0.93,
  // about 0.54, at the end. The dark shape comes after the lift and before the porter, which puts
  // it between the two; the desk then covers his lower half. His eyes move at 0.34, ahead of his
  // head.
  const scene =
    place(lift(isBehind ? 0 : Math.max(0, t - 0.42) * 0.93, { ...stage, told: 'a lift', isLoop: false }), {
      x: 250,
      y: -10,
      scale: 0.92,
    }) +
    (there > 0
      ? `<g opacity="${there.toFixed(2)}">${place(
          // Only a shape: hooded, taller than anybody, and without a face.
          fill('M-230 620Q-250 150 -112 40Q-150 -300 0 -320Q150 -300 112 40Q250 150 230 620Z', '#0B0812') +
            fill('M-74 -20Q-96 -230 0 -246Q96 -230 74 -20Q0 40 -74 -20Z', '#030206') +
            disc(-34, -130, 8, '#F4ECC8') +
            disc(26, -130, 8, '#F4ECC8'),
          { x: mix(250, 110, there), y: 10, scale: 1.02 },
        )}</g>`
      : '') +
    place(
      bust({
        ...who,
        turn: mix(-0.1, 1, round),
        gaze: [mix(0, 1, done(t, 0.34, 0.48)), up < 1 ? 0.8 : 0],
        lids: mix(0.8, 1.45, done(t, 0.4, 0.6)),
        mouth: mix(0, -0.9, round),
      }) +
        fill('M-104 -178Q0 -208 104 -178L112 -262Q0 -300 -112 -262Z', '#7A2434') +
        line('M-104 -182Q0 -212 104 -182', '#E0B04A', 15) +
        disc(0, -236, 17, '#E0B04A') +
        [-1, 1].map(side => line(`M${side * 150} 128L${side * 218} 160`, '#E0B04A', 19)).join('') +
        [0, 1, 2].map(i => disc(46, 250 + i * 62, 10, '#E0B04A')).join(''),
      { x: -330, y: 110, scale: 1.05 },
    ) +
    (up > 0.01
      ? line(`M-620 620Q-700 330 ${hand.x - 22} ${hand.y + 40}`, '#7A2434', 86) +
        line(`M${hand.x - 38} ${hand.y + 74}L${hand.x - 26} ${hand.y + 46}`, '#E0B04A', 70) +
        place(handset(mix(90, -4, up)), hand) +
        times(4, i => line(`M${hand.x - 34} ${hand.y - 24 + i * 19}h36`, i % 2 ? '#D8A888' : '#CC9A7A', 21)) +
        line(`M${hand.x + 4} ${hand.y + 74}Q${hand.x + 60} 380 -190 352`, '#1A141E', 6)
      : '') +
    // The desk, its bell and its lamp.
    rect(-1300, 372, 2600, 1000, '#5A3222') +
    rect(-1300, 360, 2600, 26, '#9A6238') +
    place(
      fill('M-92 0Q-84 -74 -36 -80H36Q84 -74 92 0Z', '#1A141E') +
        disc(0, -34, 30, '#E8DCC4') +
        times(8, i => disc(19 * Math.cos(i * 0.785), -34 + 19 * Math.sin(i * 0.785), 4, '#1A141E')) +
        (up < 0.02 ? place(handset(90), { y: -96 }) : line('M-52 -82v-12M52 -82v-12', '#1A141E', 12)),
      { x: -160 + rings, y: 372 },
    ) +
    place(
      disc(0, 0, 50, '#B8863E', 8) +
        fill('M-42 -4Q-40 -46 0 -46Q40 -46 42 -4Z', '#E8C060') +
        disc(0, -50, 8, '#B8863E'),
      {
        x: 60,
        y: 370,
      },
    ) +
    shine(-620, 200, 520, '#FFC86A', 0.35);
  // The view drifts with `t` too, from 1 to 1.12 and from -20 to 10 across. The dark edges lie
  // outside `seen` and keep their size.
  return seen(scene, mix(1, 1.12, t), mix(-20, 10, t), 0) + edges(0.7);
}

/**
 * Shared by the strokes of the sign and the glow around it, so that the two stay one colour.
 */
const NEON = '#FF5A9A';

/** Coffee at 3 am: a telephone that nobody takes, or a cup for nobody. */
function diner(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // This and the two tests below are independent of each other: a telephone may ring while coffee
  // is poured, and the guest may be missing in either case.
  const pours = /\bpour\w*|\brefill\w*|\bfills?\b/.test(told);
  const isNobody = /\b(?:isn't|isnt|not there|nobody|no one|empty|invisible|ghost)\b/.test(told);
  const rings = /\b(?:phone|telephone|mobile|cell\w*)\b/.test(told);
  const isWoman = /\b(?:woman|she|her|girl|lady)\b/.test(told.replace(/\bwaitress\b/g, ''));
  // One ramp up times one ramp down: 0 before 0.22, 1 from 0.26 to 0.8, and 0 again from 0.86.
  // `look` and `tip` are built the same way.
  const buzz = rings ? done(t, 0.22, 0.26) * (1 - done(t, 0.8, 0.86)) : 0;
  // Every third tenth of the clip is a pause: at time 0.35, 3 % 3 is 0 and the telephone lies
  // still; at 0.45, 4 % 3 is 1 and it shakes by up to 3. The factor `buzz` lets the shaking grow
  // and fade with the light.
  const trembles = buzz * (Math.floor(time * 10) % 3 ? 3 * Math.sin(time * 420) : 0);
  // Lies inside the ringing: the guest looks after it has begun and is looking away again by 0.74,
  // while it still rings.
  const look = rings ? done(t, 0.3, 0.42) * (1 - done(t, 0.62, 0.74)) : 0;
  const tip = pours ? done(t, 0.16, 0.32) * (1 - done(t, 0.72, 0.84)) : 0;
  // Filling begins at 0.3, when the pot is nearly tipped, and ends at 0.74, as it starts to rise
  // again. Without pouring the cup counts as full, so it steams from the start.
  const full = pours ? done(t, 0.3, 0.74) : 1;
  // The sign dips to 0.3 around three moments, each for 0.026 of the clip; the first two are so
  // close that they look like one double blink.
  const flicker = [0.12, 0.16, 0.66].some(at => Math.abs(time - at) < 0.013) ? 0.3 : 1;
  const guest: Bust = {
    skin: '#D8A484',
    hair: /\bold\b/.test(told) ? '#B0ACB4' : '#3A241E',
    coat: '#8A6E4E',
    isWoman,
    turn: mix(-0.25, 0.4, look),
    gaze: [mix(-0.6, 0.7, look), mix(0.1, 1, look)],
    lids: 0.75,
    mouth: -0.3,
  };
  // With the waitress in the picture the guest moves left to make room for her.
  const guestAt = pours ? -300 : -90;
  // The pot shifts as it tips, which brings its spout near -202, 56, where the stream of coffee
  // starts. The stream's start is fixed, so a change to this path or to the turn of -42 needs a
  // matching one there.
  const pot = { x: mix(-40, -92, tip), y: mix(60, 40, tip) };
  // Her sleeve ends at an offset from the pot, so the arm follows it. The coffee in the pot sinks
  // as `full` grows, while the foot of the stream climbs from 290 to 236 with the level in the
  // cup.
  const waitress =
    place(
      bust({
        skin: '#E4B494',
        hair: '#B8502E',
        coat: '#3A9A94',
        isWoman: true,
        turn: -0.7,
        gaze: [-0.6, 0.9],
        lids: 0.8,
        mouth: 0.5,
      }) +
        fill('M-70 -196Q0 -262 70 -196L60 -176Q0 -214 -60 -176Z', '#FFFFFF') +
        fill('M-100 210H100L124 620H-124Z', '#F4ECE4') +
        rect(-150, 170, 84, 30, '#FFFFFF', 5),
      { x: 270, y: 20, scale: 1.02 },
    ) +
    line(`M420 260Q330 330 ${pot.x + 118} ${pot.y + 40}`, '#3A9A94', 70) +
    place(
      line('M64 -50Q128 -40 84 48', '#2A1E24', 20) +
        fill('M-56 -66H56L74 52Q70 72 50 72H-50Q-70 72 -74 52Z', '#DCE8F0', { opacity: 0.5 }) +
        fill(`M-66 ${mix(-10, 20, full)}H66L74 52Q70 72 50 72H-50Q-70 72 -74 52Z`, '#4A2A1E') +
        rect(-62, -82, 124, 22, '#2A1E24', 8) +
        fill('M-60 -74L-98 -66L-56 -44Z', '#2A1E24') +
        times(3, i => line(`M84 ${-22 + i * 22}h24`, '#E4B494', 21)),
      { ...pot, turn: -42 * tip },
    ) +
    (tip > 0.75 ? line(`M-202 56Q-218 130 -216 ${mix(290, 236, full)}`, '#5A3222', 11) : '');
  // Back to front: window, bench, guest, table, cup, waitress, telephone. The table has to follow
  // the guest, since it hides where the bust ends, and the waitress follows the cup, so that the
  // stream falls in front of it. The lit screen and its two buttons appear only above a `buzz` of
  // 0.05.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2436') +
    // The window: a road, a lamp, and the sign, which is written for those outside.
    rect(-700, -400, 1400, 480, '#C8D0D8', 12) +
    `<g transform="translate(0 -160)">${rect(-684, -226, 1368, 450, '#10142E', 6)}${rect(-684, 110, 1368, 114, '#1E2038')}${times(5, i => rect(-620 + i * 280, 160, 130, 8, '#D8C88A'))}</g>` +
    shine(520, -300, 260, '#FFCF7A', 0.7) +
    disc(520, -300, 15, '#FFF0C0') +
    rect(514, -290, 11, 246, '#05060F') +
    line('M-560 -330H-270V-210H-560Z', '#5AD8F0', 9, { opacity: flicker }) +
    line(
      'M-520 -250h66M-508 -250q-10 -40 -8 -46h60q4 30 -10 46M-456 -288q26 2 14 24q-6 8 -18 6M-380 -246v-44M-350 -246v-44M-320 -246v-44',
      NEON,
      8,
      {
        opacity: flicker,
      },
    ) +
    shine(-415, -270, 330, NEON, 0.45 * flicker) +
    rect(-7, -400, 14, 480, '#C8D0D8') +
    // The bench that they sit on, with its back.
    rect(-1300, 60, 2600, 700, '#8A2A34') +
    times(18, i => rect(-1270 + i * 150, 74, 7, 700, '#000000', 4, { opacity: 0.22 })) +
    rect(-1300, 52, 2600, 20, '#D8DCE0') +
    (isNobody ? '' : place(bust(guest), { x: guestAt, y: 70, scale: 1.12 })) +
    rect(-1300, 290, 2600, 1100, '#C8B8A8') +
    rect(-1300, 290, 2600, 22, '#F4EEE4') +
    rect(-1300, 430, 2600, 900, '#8A9AA4') +
    place(cup('coffee'), { x: -216, y: 370, scale: 0.95 }) +
    place(steam(time, full), { x: -216, y: 250, scale: 0.9 }) +
    (pours ? waitress : '') +
    (rings
      ? shine(190, 350, 380, '#8AD0FF', 0.75 * buzz) +
        place(
          disc(0, 10, 116, '#000000', 14, { opacity: 0.3 }) +
            fill('M-78 -34H92L118 18H-104Z', '#14161E') +
            fill('M-66 -27H82L102 10H-88Z', buzz > 0.05 ? '#BCE8FF' : '#262A38') +
            (buzz > 0.05 ? disc(-34, -9, 13, '#4AB86A', 8) + disc(46, -9, 13, '#E2504A', 8) : ''),
          { x: 190 + trembles, y: 366, scale: 1.15 },
        )
      : '') +
    shine(-60, -430, 620, '#FFE0B0', 0.3);
  // While the sign dips, the whole picture darkens a little as well: 0.06 * 0.7 = 0.042.
  return seen(scene, mix(1, 1.12, t), 0, mix(0, 10, t)) + edges(0.65) + dark(0.06 * (1 - flicker));
}

/**
 * `satisfies` checks each entry against Tableau and still keeps the exact keys for whoever imports
 * this. "waitress pours coffee" meets all three patterns of the diner: coffee, then pours, then
 * waitress.
 */
export const vigils = {
  porter: {
    tells: [
      /\b(?:porter|receptionist|night clerk|concierge|night watchman)\b/,
      /\b(?:phone|telephone|call|lift|elevator|behind|receiver)\b/,
    ],
    unless: /\b(?:suitcase|luggage|dog|cat|guest|kiss\w*|runs?|key|two|gun)\b/,
    shows:
      'night porter receptionist clerk concierge watchman man woman desk reception hotel lobby pick up phone telephone receiver call ring answer listen hear turn look lift elevator door open person realise realize notice someone somebody figure behind stand old dark head scared voice',
    draw: porter,
  },
  diner: {
    tells: [
      /\b(?:diner|caf[eé]|coffee)\b/,
      /\b(?:phone\w*|pours?|pouring|refills?|detective|alone|sits?)\b/,
      /\b(?:diner|waitress|night|3 ?am)\b/,
    ],
    unless:
      /\b(?:alien|ufo|robot|kiss\w*|dog|cat|gun|spills?|outside|street|two|couple|monster|zombie|cowboy|truck\w*|barista|leaves|walks?|ferry)\b/,
    shows:
      'diner café cafe coffee cup mug phone telephone mobile cellphone light ring buzz vibrate table counter pour refill fill waitress detective inspector man woman guy sit alone night neon sign window booth pick answer take ignore look stare late old tired empty seat chair person there isn rain he',
    draw: diner,
  },
} satisfies Record<string, Tableau>;
