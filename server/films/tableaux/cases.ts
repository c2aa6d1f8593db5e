/*
 * Paints three scenes of a crime story as SVG markup: a board of photographs, a taped-off place
 * and a street where someone is followed. Each painter turns the time into its own t through
 * turned, then cuts t into overlapping beats with done, from which positions, poses and the order
 * of painting follow. The beats depend on one another, so moving one usually means moving its
 * neighbours. The told text settles who is seen, the light and the weather, and nothing is kept
 * here between calls.
 */
import { place } from '../../../assets/src/lib/svg';
import { type Bust, bust } from './bust';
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

/** A case, from its first morning to the wall of photographs, and whoever is followed home. */

const WOMAN = /\b(?:woman|she|her|girl|lady|policewoman|female)\b/;
/**
 * The board and the cordon both take their figure from here, so the same text gives the same
 * person in either. A single female word anywhere makes it a woman; otherwise it is a man.
 */
const sleuth = (told: string): Bust => ({
  skin: '#D8A484',
  hair: /\b(?:old|grey|gray)\b/.test(told) ? '#A8A4AC' : '#4A2A20',
  coat: '#7A6248',
  isWoman: WOMAN.test(told),
});

/** A head and shoulders on paper, 120 wide. */
const photo = (i: number) =>
  rect(-60, -70, 120, 146, '#F4EEE0', 3) +
  rect(-50, -60, 100, 104, ['#8AA0A8', '#A89A84', '#8E8AA4'][i % 3]!) +
  fill('M-42 44Q-38 4 0 2Q38 4 42 44Z', ['#3A3446', '#5A4A3E', '#2E4A5A'][i % 3]!) +
  disc(0, -20, 21, ['#D8A484', '#B07C5C', '#E4BCA0'][i % 3]!, 25) +
  fill('M-22 -22Q-24 -50 0 -50Q24 -50 22 -22Q10 -36 -22 -22Z', ['#2A1C1C', '#6A646C', '#8A4A2A'][i % 3]!) +
  disc(0, -66, 8, '#D8382E');

/**
 * Middles of the photographs already on the board, three to a side with room between them for the
 * new one. Their pins sit 66 higher, and the old red string in board repeats those points by hand
 * (-250 - 66 = -316), so a photograph moved here needs its string moved there. The list of six
 * turns must keep the same length too.
 */
const PINNED = [
  [-430, -250],
  [-250, -90],
  [-450, 60],
  [300, -260],
  [450, -60],
  [270, 90],
] as const;

/** One more photograph, and all threads lead to it. */
function board(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The photograph is up by 0.34, the threads run from 0.4 to 0.66, and the step back begins at
  // 0.64, just before they arrive.
  const [pin, thread, back] = [done(t, 0.04, 0.34), done(t, 0.4, 0.66), done(t, 0.64, 0.84)];
  // The threads end at (30, -199), which is this resting place less the height of the pin: 66 *
  // 1.35 is about 89, and -110 - 89 = -199. Changing the place or the scale means changing that
  // end as well.
  const at = { x: mix(-130, 30, pin), y: mix(330, -110, pin) };
  const away = done(t, 0.36, 0.56);
  // The hand holds the photograph 70 below its middle while it rises. It lets go only from 0.36,
  // after the photograph has come to rest at 0.34, then sinks out of the picture and is no longer
  // drawn once away is 1.
  const hand = { x: mix(at.x, -180, away), y: mix(at.y + 70, 560, away) };
  const who = sleuth(told);
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E3A46') +
    rect(-620, -420, 1240, 680, '#5E3A24', 8) +
    rect(-596, -396, 1192, 632, '#B8865A', 4) +
    many(60, 3, ({ between }) => disc(between(-580, 580), between(-380, 220), 4, '#8E6238')) +
    rect(-80, -366, 170, 90, '#E8DCC0') +
    times(4, i => rect(-62, -350 + i * 17, 130 - (i % 3) * 24, 6, '#8A7A6A')) +
    PINNED.map(([x, y], i) => place(photo(i), { x, y, turn: [-5, 4, -2, 6, -4, 3][i]! })).join('') +
    line('M-430 -316L-250 -156L-450 -6M300 -326L450 -126L270 24', '#D8382E', 5) +
    shine(0, -180, 620, '#FFDFA0', 0.4) +
    place(photo(1), { ...at, turn: mix(14, -2, pin), scale: 1.35 }) +
    (thread > 0
      ? PINNED.map(([x, y]) =>
          line(`M${x} ${y - 66}L${mix(x, 30, thread)} ${mix(y - 66, -199, thread)}`, '#E8402E', 6),
        ).join('')
      : '') +
    place(bust({ ...who, isBehind: true }), {
      x: mix(-330, -380, back),
      y: mix(250, 330, back),
      scale: mix(1.15, 1.4, back),
    }) +
    (away < 1
      ? line(`M-190 520Q${hand.x - 10} ${hand.y + 260} ${hand.x} ${hand.y + 50}`, who.coat, 84) +
        disc(hand.x, hand.y + 24, 36, who.skin, 42) +
        times(3, i => line(`M${hand.x - 20 + i * 18} ${hand.y + 10}v-34`, i % 2 ? '#CC9676' : who.skin, 18))
      : '');
  return seen(scene, mix(1, 1.22, back), 0, mix(0, -50, back)) + edges(0.75);
}

/** Blue lights in the mist, and what lies under a sheet. */
function cordon(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isNight = /\b(?:night|midnight)\b/.test(told);
  const hasTent = /\btent\b/.test(told);
  // First the walk up to the tape, then the passage beneath it, then, after a short pause, the
  // look down.
  const [come, under, look] = [done(t, 0.04, 0.3), done(t, 0.3, 0.62), done(t, 0.68, 0.86)];
  // It is 0 at both ends of the passage and 1 halfway, so the figure stoops by 150 and leans by
  // 16, and stands straight again on the other side.
  const dip = Math.sin(under * Math.PI);
  // The negative half of the sway is cut off, which leaves the lamp dark between flashes, and
  // squaring narrows the flash that remains. The two lamps on the car have phases 0 and 0.5.
  const flash = (ahead: number) => Math.max(0, sway(time, 5, ahead)) ** 2;
  // The tape starts up before the figure reaches it, stays up during the passage, and is let down
  // from 0.62, when the passage is over.
  const lift = done(t, 0.2, 0.34) * (1 - done(t, 0.62, 0.74));
  const tones = isNight ? ['#0A0E22', '#1C2444', '#34406A'] : ['#4A5A80', '#A89AA8', '#F0C09A'];
  const car = place(
    fill('M-190 0V-56L-130 -66L-90 -120H60L110 -64L190 -50V0Z', '#E8ECF0') +
      fill('M-112 -66L-82 -108H-20V-66ZM-8 -66V-108H52L88 -66Z', '#26344E') +
      rect(-190, -48, 380, 18, '#2A5AC0') +
      disc(-110, 0, 34, '#14161E') +
      disc(110, 0, 34, '#14161E') +
      rect(-46, -136, 36, 17, '#3A7AFF', 5) +
      rect(0, -136, 36, 17, '#3A7AFF', 5) +
      shine(-28, -130, 330, '#3A8AFF', flash(0)) +
      shine(18, -130, 330, '#3A8AFF', flash(0.5)),
    { x: 430, y: 110 },
  );
  // The value high is how far the middle of the tape rises. A quadratic curve reaches only half of
  // its control point's shift, hence the doubling: for y 330 and high 330 the control point goes
  // from 380 to -280, and the middle from 355 to 25.
  const tape = (y: number, high: number) =>
    line(`M-1200 ${y}Q-160 ${y + 50 - high * 2} 1200 ${y}`, '#F4CC3A', 34) +
    times(26, i => {
      const part = i / 26;
      // The same curve worked out by hand, so that the black stripes ride on the tape. It must use
      // the same control point as the line above, or they would drift off when the tape is raised.
      const ty = (1 - part) ** 2 * y + 2 * part * (1 - part) * (y + 50 - high * 2) + part ** 2 * y;
      const x = (1 - part) ** 2 * -1200 + 2 * part * (1 - part) * -160 + part ** 2 * 1200;
      return line(`M${x - 10} ${ty + 12}l20 -24`, '#1A1A22', 13);
    });
  // The tape is painted after the figure until half of the passage is done, and before it from
  // then on, which brings the figure from behind the tape to the front. The change falls at the
  // deepest stoop.
  const scene =
    sky(tones, -450, 60) +
    (isNight ? '' : shine(-380, 20, 520, '#FFD8A0', 0.8)) +
    times(14, i =>
      rect(-1150 + i * 170, -20 - ((i * 67) % 130), 160, 260, isNight ? '#141A34' : '#5A6080', 0, { opacity: 0.8 }),
    ) +
    rect(-1300, 60, 2600, 1300, isNight ? '#22304A' : '#5E6E6A') +
    car +
    (hasTent
      ? fill('M-300 200V20L-180 -90H60L180 20V200Z', '#F4F6FA') +
        fill('M-60 200V40L0 0L60 40V200Z', '#FFE8B0') +
        line('M-300 20H180', '#B8C4D4', 6)
      : disc(-10, 212, 260, '#000000', 20, { opacity: 0.3 }) +
        fill(
          'M-240 206Q-246 150 -190 138Q-150 110 -110 142Q0 112 110 150Q190 150 230 120Q262 140 250 206Z',
          '#F0F2F6',
        ) +
        line('M-110 142Q-90 176 -120 204M30 140Q50 176 20 204M170 148Q180 180 160 204', '#B4BCCC', 6)) +
    many(
      7,
      4,
      ({ between }, i) =>
        `<g transform="translate(${-1000 + i * 330 + 30 * sway(time, 1, i / 7)} ${between(80, 150)}) scale(1 0.2)">${shine(0, 0, 420, '#E0E6F0', 0.5)}</g>`,
    ) +
    shine(0, 0, 900, '#3A8AFF', 0.22 * (flash(0) + flash(0.5))) +
    (under > 0.5 ? tape(330, 0 + 330 * lift) : '') +
    place(
      bust({ ...sleuth(told), turn: mix(0.6, 0.9, look), gaze: [0.8, mix(0.2, 0.9, look)], lids: 0.7, mouth: -0.5 }),
      {
        x: mix(mix(-900, -470, come), -330, under),
        y: 190 + 150 * dip,
        turn: 16 * dip,
        scale: 1.15,
      },
    ) +
    (under > 0.5 ? '' : tape(330, 330 * lift));
  return seen(scene, mix(1, 1.1, t), 0, 10) + edges(0.6);
}

/** Whoever it is stops when she does. */
function followed(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A woman unless the text has a male word, or "detective", and no female one.
  const isMan = /\b(?:man|boy|he|him|detective)\b/.test(told) && !WOMAN.test(told);
  const turnBack = done(t, 0.44, 0.54) * (1 - done(t, 0.7, 0.78));
  // These bounds match the beats of near below: the follower gains no ground between 0.44 and
  // 0.76, so nobody slides along while the legs and the bobbing are halted.
  const isStill = t > 0.44 && t < 0.76;
  // This one number sets the follower's place and size. It grows from 0.2 to 0.44, waits, then
  // goes on to 0.74, which brings the feet from y 52 to about 354 and the scale from 0.25 to
  // 0.925.
  const near = mix(0.2, 0.44, done(t, 0, 0.44)) + 0.3 * done(t, 0.76, 1);
  const bob = isStill ? 0 : 13 * Math.abs(sway(time, 6));
  const stride = isStill ? 0 : 24 * sway(time, 4);
  const isRaining = /\brain\w*/.test(told);
  const follower =
    fill(`M-40 -180H-4L${-8 + stride} 0H${-44 + stride}ZM4 -180H40L${44 - stride} 0H${8 - stride}Z`, '#06050E') +
    fill('M-74 -330Q0 -372 74 -330L88 -90H-88Z', '#0A0814') +
    disc(0, -386, 38, '#0A0814', 44) +
    fill('M-80 -398Q0 -424 80 -398Q0 -378 -80 -398ZM-44 -404Q-44 -462 0 -456Q44 -462 44 -404Z', '#0A0814');
  const house = (side: number, i: number) => {
    // Nearness is one over distance, at the front and the back edge of the house. For i 0 that is
    // 2 and about 0.95, so its wall runs from 1040 to about 495 off the middle. The back edge of
    // one house is the front edge of the next, and the row has no gaps.
    const [a, b] = [1 / (0.5 + i * 0.55), 1 / (0.5 + (i + 1) * 0.55)];
    const [xa, xb] = [side * 520 * a, side * 520 * b];
    const window = (from: number, up: number) => {
      const [p, q] = [mix(a, b, from), mix(a, b, from + 0.22)];
      // Chosen by count and not by chance, so the lights do not flicker between frames. The two
      // windows of one floor share their state, since from plays no part in it.
      const lit = (i * 3 + up + (side > 0 ? 1 : 0)) % 4 === 0;
      return fill(
        `M${side * 520 * p} ${-60 - (300 + up * 170) * p}L${side * 520 * q} ${-60 - (300 + up * 170) * q}V${-60 - (190 + up * 170) * q}L${side * 520 * p} ${-60 - (190 + up * 170) * p}Z`,
        lit ? '#E8A850' : '#0E1024',
      );
    };
    return (
      fill(
        `M${xa} ${-60 - 900 * a}L${xb} ${-60 - 900 * b}V${-60 + 240 * b}L${xa} ${-60 + 240 * a}Z`,
        i % 2 ? '#242040' : '#2C264A',
      ) + [0.14, 0.58].map(from => window(from, 0) + window(from, 1) + window(from, 2)).join('')
    );
  };
  // The farthest lamp comes first, so that nearer ones cover it. Everything is scaled by a, and
  // the foot stands on the same ground line as the houses, 240 * a below the horizon at -60.
  const lamps = [3, 2, 1].map(i => {
    const a = 1 / (0.5 + i * 0.7);
    const [x, y] = [(i % 2 ? -1 : 1) * 400 * a, -60 + 240 * a];
    return (
      line(`M${x} ${y}V${y - 480 * a}`, '#0A0A18', 12 * a) +
      disc(x, y - 486 * a, 20 * a, '#FFF0C0') +
      shine(x, y - 480 * a, 400 * a, '#FFC86A', 0.6)
    );
  });
  // Houses are painted from the farthest to the nearest, then the lamps, the follower and last the
  // one who is followed. The eyes slide aside from 0.3, well before the head turns at 0.44, so the
  // steps seem to be heard first.
  const scene =
    sky(['#0A0C20', '#1E2048', '#4A3E66'], -450, 0) +
    shine(0, -80, 420, '#8A8AC0', 0.6) +
    fill('M-1300 1100L-100 -40H100L1300 1100Z', '#1A1A34') +
    [6, 5, 4, 3, 2, 1, 0].map(i => house(-1, i) + house(1, i)).join('') +
    lamps.join('') +
    // His shadow comes before him.
    place(fill('M-50 0L-150 420H90L50 0Z', '#000000', { opacity: 0.35 }) + follower, {
      x: mix(50, 250, near),
      y: -60 + 560 * near,
      scale: near * 1.25,
    }) +
    place(
      bust({
        skin: '#E0B090',
        hair: isMan ? '#2E201E' : '#6A2E22',
        coat: isMan ? '#3A4A5E' : '#A83A42',
        isWoman: !isMan,
        turn: mix(-0.1, 1, turnBack),
        gaze: [mix(t > 0.3 ? 0.9 : -0.2, 1, turnBack), 0],
        lids: mix(0.9, 1.4, done(t, 0.3, 0.5)),
        mouth: -0.7,
      }),
      { x: -230, y: 120 - bob, scale: 1.2 },
    ) +
    (isRaining
      ? many(110, 6, ({ between, next }) => {
          // A streak falls 1000 units and starts again at the top, five times in a unit of time;
          // its random start keeps the streaks from falling in one line.
          const y = -500 + 1000 * ((next() + time * 5) % 1);
          return line(`M${between(-900, 900)} ${y}l-7 46`, '#CFE0F4', 3, { opacity: 0.35 });
        })
      : '');
  return seen(scene, mix(1, 1.1, t), 0, 0) + edges(0.7);
}

/**
 * A murder fits both the board and the cordon, so each bars the other's chief word: "body" rules
 * out the board, and "board" rules out the cordon.
 */
export const cases = {
  board: {
    tells: [
      /\b(?:detective|inspector|investigator|police\w*|murder|evidence|investigation)\b/,
      /\b(?:board|wall)\b/,
      /\b(?:photo\w*|evidence|pictures?|pins?|pinned|threads?|strings?)\b/,
    ],
    unless: /\b(?:body|knife|gun|breaks?|runs?|two|burn\w*|tears?)\b/,
    shows:
      'detective inspector investigator police policewoman murder evidence investigation crime case board wall photo photograph picture pin thread string red connect step back realise realize look stare man woman brother sister suspect tired put hang office night mid new own add',
    draw: board,
  },
  cordon: {
    tells: [
      /\b(?:police|detective|inspector|forensic\w*|crime scene|constable|murder)\b/,
      /\b(?:tape|cordon|sheet|body|corpse|tent)\b/,
    ],
    unless: /\b(?:board|divers?|office|morgue|kitchen|bedroom|room|runs?|gun|chas\w*|finds?|car boot|trunk)\b/,
    shows:
      'police detective inspector forensics forensic crime scene constable murder tape cordon sheet body corpse tent dawn mist fog blue light flash canal river bank street lift duck lie cover under look tired woman man uniform uniformed car someone somebody morning night step city case walk dead',
    draw: cordon,
  },
  followed: {
    tells: [/\b(?:follow\w*|stalk\w*|footsteps)\b/, /\b(?:street|alley|city|night|dark|home|shadow)\b/],
    unless:
      /\b(?:dog|cat|duck\w*|forest|woods|car|robot|butterfly|map|light|children|parade|corridor|hallway|runs?|running|desert|horse)\b/,
    shows:
      'follow stalk footstep street alley city night dark home shadow woman man girl boy someone somebody stranger figure walk turn look stop rain crime novel lamp fog shoulder behind coat hat alone hear empty notice realise realize detective',
    draw: followed,
  },
} satisfies Record<string, Tableau>;
