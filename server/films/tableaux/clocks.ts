/*
 * Builds four clock scenes as strings of SVG shapes, one string for a moment of the scene's time.
 * A scene reads words from the told text to choose its variants, turns the time into angles and
 * positions, then joins the pieces from back to front, so the order of the additions decides what
 * covers what. Three of the scenes share one dial drawing, while the fourth is built of turning
 * gears. The exported table ties a scene to its matching patterns, vocabulary and players, and the
 * player and look names there must agree with those the scenes ask for. Nothing here keeps state
 * between calls.
 */
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  flock,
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
  turned,
} from './kit';

/** Clocks: a workshop full of them, one that is taller than a boy, and the one in the tower. */

const [BRASS, GOLD, CREAM, INK, WOOD, DEEP] = ['#B8863A', '#E8C060', '#F6EBD0', '#241A22', '#7A4A2C', '#4A2A1C'];

/** A dial around 0, 0, with its hands so many turns from twelve. */
function dial(r: number, hour: number, minute: number, { rim = BRASS, face = CREAM, hasNumbers = r > 60 } = {}) {
  // The hand is drawn pointing up at twelve and then rotated, so 0.25 points at three. Whole turns
  // make no difference, which lets callers pass values above 1 or below 0. The point adds twice
  // the width to the length: at radius 100 the hour hand reaches 48 + 12 = 60. A short tail runs
  // past the centre.
  const hand = (turn: number, long: number, wide: number) =>
    place(
      fill(
        `M${-wide} ${r * 0.14}L${-wide * 0.5} ${-long}L0 ${-long - wide * 2}L${wide * 0.5} ${-long}L${wide} ${r * 0.14}Z`,
        INK,
      ),
      { turn: turn * 360 },
    );
  // The three discs leave a dark outline and a rim around the face. Every third hour mark is twice
  // as long. Despite its name, hasNumbers adds minute marks and no numerals; it skips multiples of
  // 5, where an hour mark already stands. By default only dials over radius 60 get them, so the
  // small wall clocks stay plain. The hub comes last to cover where the hands cross.
  return (
    disc(0, 0, r * 1.14, INK) +
    disc(0, 0, r * 1.1, rim) +
    disc(0, 0, r * 0.98, face) +
    times(12, i => place(rect(-r * 0.025, -r * 0.92, r * 0.05, r * (i % 3 ? 0.1 : 0.2), INK), { turn: i * 30 })) +
    (hasNumbers
      ? times(60, i => (i % 5 ? place(rect(-r * 0.008, -r * 0.92, r * 0.016, r * 0.05, INK), { turn: i * 6 }) : ''))
      : '') +
    hand(hour, r * 0.48, r * 0.06) +
    hand(minute, r * 0.78, r * 0.04) +
    disc(0, 0, r * 0.07, rim)
  );
}

/**
 * The rod hangs from 0, 0, so the turn swings the bob about its top end. Callers move the pivot
 * into place from outside.
 */
const pendulum = (angle: number, long: number, r: number) =>
  place(
    rect(-r * 0.12, 0, r * 0.24, long, GOLD) + disc(0, long, r, BRASS) + disc(-r * 0.2, long - r * 0.2, r * 0.6, GOLD),
    { turn: angle },
  );

const CASES = ['#8A5230', '#5E3A52', '#3E5A56', '#9A6A34', '#6A3A30'];
/** On the wall, some 200 high: its pendulum hangs below it. */
const wallClock = (i: number, angle: number, hour: number) => {
  const tone = CASES[i % CASES.length]!;
  // Three case shapes take turns. Shape 1 has a window from y 40 to 106, so its pendulum is
  // shorter: hanging straight, the bob ends at 26 + 64 + 15 = 105. The dial goes on after the
  // pendulum, and its minute hand is derived from the hour: 0.25 of a turn is three o'clock, 0.25
  // * 12 leaves no fraction, and the hand points at twelve.
  const shape = i % 3;
  return (
    (shape === 0
      ? fill('M-58 -40L0 -104L58 -40V60H-58Z', tone) + fill('M-70 -36L0 -114L70 -36L58 -30L0 -94L-58 -30Z', DEEP)
      : shape === 1
        ? rect(-52, -74, 104, 190, tone, 14) + rect(-38, 40, 76, 66, '#1E1418', 8)
        : disc(0, 0, 66, tone)) +
    place(pendulum(angle, shape === 1 ? 64 : 92, 15), { y: shape === 1 ? 26 : 44 }) +
    dial(38, hour, (hour * 12) % 1, {})
  );
};

const wall = (colour: string, stripe: string) =>
  rect(-1200, -1200, 2400, 2400, colour) + times(30, i => rect(-1200 + i * 82, -1200, 30, 2400, stripe));

/** They tick across each other, and then not one does. */
function workshop(time: number, stage: Stage) {
  const t = turned(time, stage);
  // The moment of silence. The pendulums, hands, light, dust and the maker's look all hang on this
  // one value, so they stay together if it moves.
  const stop = 0.52;
  // The patterns have no i flag and match lower-case words only. One of these words removes both
  // the maker and the magnifying glass.
  const hasSomebody = !/\b(?:nobody|no one|empty|no people)\b/.test(stage.told);
  const halted = t > stop;
  // Time for the clocks alone: it runs up to the stop and then stays there, which freezes hands
  // and pendulums wherever they happen to be instead of returning them to rest.
  const own = Math.min(time, stop);
  // Degrees, at most 24 to either side. The index changes both speed and starting point, so
  // neighbours do not swing in step: index 0 makes 7.5 swings per unit of time and index 6 makes
  // 5.7. The great clock passes 0.5 for slow to swing at half its rate.
  const swing = (i: number, slow = 1) =>
    24 * Math.sin((own * 5 * (1.5 - 0.06 * (i % 7)) * slow + i * 0.37) * Math.PI * 2);
  const clocks = times(40, i => {
    const [column, row] = [i % 10, Math.floor(i / 10)];
    const x = -900 + column * 200 + (row % 2) * 90;
    // Leaves room for the great clock below the top row. In row 1, column 4 falls at -900 + 800 +
    // 90 = -10 and is dropped, while column 5 at 190 stays.
    if (Math.abs(x) < 110 && row > 0) return '';
    // The factor 0.173 scatters the hours so the clocks disagree. Until the stop the hour hand
    // gains 0.02 * 0.52 = 0.0104 of a turn, which moves the derived minute hand about an eighth of
    // a turn.
    return place(wallClock(i * 7 + row, swing(i), ((i * 0.173) % 1) + 0.02 * own), {
      x,
      y: -350 + row * 190,
      scale: 0.86,
    });
  });
  // Here the minute hand is given directly and moves from 0.3 to about 0.51 while the hour hand
  // stands still; the two are not geared together as on the wall clocks.
  const great = place(
    rect(-130, -60, 260, 520, WOOD, 12) +
      fill('M-150 -60Q0 -250 150 -60Z', DEEP) +
      rect(-90, 130, 180, 310, '#1A1014', 10) +
      place(pendulum(swing(3, 0.5), 230, 40), { y: 130 }) +
      dial(96, 0.62, own * 0.4 + 0.3),
    { x: 0, y: -150 },
  );
  const bench =
    rect(-1200, 318, 2400, 40, '#9A6238') +
    rect(-1200, 358, 2400, 800, '#5E3822') +
    times(7, i =>
      place(
        disc(0, 0, 22, BRASS) +
          disc(0, 0, 9, DEEP) +
          times(8, j => place(rect(-4, -29, 8, 10, BRASS), { turn: j * 45 })),
        { x: 240 + i * 74, y: 312 - (i % 2) * 6, scale: 0.7 + (i % 3) * 0.2 },
      ),
    );
  // Rises just after the stop, from 0.52 to 0.64, and both dims the warm light by 40 percent and
  // brings in the blue veil.
  const calm = done(t, stop, stop + 0.12);
  // The maker stands before the wall but goes on ahead of the bench, which therefore hides the
  // lower body. The glass is added after the bench so that it can come down onto it, between 0.6
  // and 0.78, once the clocks are silent.
  const scene =
    wall('#2C4A48', '#284340') +
    clocks +
    great +
    shine(-420, -60, 640, '#FFCF8A', 0.34 * (1 - 0.4 * calm)) +
    (hasSomebody
      ? stage.player('maker', { x: -430, y: 640, high: 700, look: halted ? 'hark' : 'work', turn: 0 })
      : '') +
    bench +
    (hasSomebody
      ? place(disc(0, 0, 34, BRASS) + disc(0, 0, 27, '#D8ECF0') + line('M24 24L62 62', DEEP, 12), {
          x: mix(-250, -196, done(t, 0.6, 0.78)),
          y: mix(210, 296, done(t, 0.6, 0.78)),
          turn: mix(-50, 12, done(t, 0.6, 0.78)),
        })
      : '') +
    many(30, 12, ({ between }) => {
      // The dust sinks with the clocks and hangs in the air from the stop on.
      const y = between(-400, 300) + 60 * Math.min(t, stop);
      return disc(between(-800, 800), y, between(2, 5), '#FFE9C0', undefined, { opacity: 0.5 });
    });
  // The camera follows plain time, so the view keeps closing in after the clocks have halted. The
  // veil lies outside the camera move and over the darkened edges, so it tints the whole picture
  // evenly.
  return (
    seen(scene, mix(1, 1.14, done(time, 0, 1)), -60 * time, 0) +
    edges(0.62) +
    rect(-1200, -1200, 2400, 2400, '#16324A', 0, { opacity: 0.26 * calm })
  );
}

/**
 * Walls repeat after 4 houses and roofs after 3, so a pairing returns only after 12. By day the
 * upper windows are lit and one in three of the lower ones is dark; by night the lower ones are
 * dark and one in four of the upper ones is lit.
 */
const roof = (x: number, y: number, size: number, i: number, isNight: boolean) =>
  place(
    rect(-90, -110, 180, 400, ['#5A4064', '#6A4A5E', '#4A3A5A', '#74506A'][i % 4]!) +
      fill('M-116 -100L0 -236L116 -100Z', ['#3A2440', '#46283E', '#32203C'][i % 3]!) +
      [-44, 14].map((wx, j) => rect(wx, -74, 32, 44, isNight && (i + j) % 4 ? '#1E1630' : '#FFC860')).join('') +
      [-44, 14].map((wx, j) => rect(wx, 10, 32, 44, isNight || (i + j) % 3 === 0 ? '#2A1C38' : '#FFC860')).join(''),
    { x, y, scale: size },
  );

/** High over the roofs: whoever lives there sleeps, or has their supper. */
function tower(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\b(?:night|asleep|sleep\w*|midnight|moon\w*|stars)\b/.test(told);
  const isBack = /\bback(?:wards?)?\b|\breverse|\banticlock|\bcounterclock/.test(told);
  // Running backwards wins over stopping when the text mentions both.
  const isStopped = /\bstops?\b/.test(told) && !isBack;
  const isFast = /\b(?:fast|quick\w*|spin\w*|rac\w*|whirl\w*|crazy)\b/.test(told);
  const way = isBack ? -1 : 1;
  const gone = isStopped ? Math.min(time, 0.5) : time;
  // Whole numbers, so that in a loop the minute hand ends where it began. Fast wins over stopped
  // here, but the time is still held at 0.5, so a text with both gives 8 * 0.5 = 4 rounds.
  const rounds = isFast ? 8 : isStopped ? 1 : 3;
  // Normally the hour hand moves a twelfth as far as the minute hand: 3 rounds take it a quarter
  // turn. A loop needs it back at its start, so there it makes one full turn, as it does in the
  // fast variant. Backwards, the minute hand goes from 0.1 to -2.9, which is the same angle.
  const [hour, minute] = [0.64 + way * gone * (isFast || stage.isLoop ? 1 : rounds / 12), 0.1 + way * gone * rounds];
  // The push towards the dial stays at 0 in a loop, because the last picture has to meet the
  // first.
  const up = !stage.isLoop && (isStopped || isFast) ? done(time, 0.4, 0.95) : 0;
  const glow = isNight ? '#3A4E8E' : '#FFB86A';
  const pigeon = (x: number, i: number) => {
    // Clipping the negative half keeps the bird upright for that time, and the cube turns the rest
    // into a quick dip: a sway of 0.5 tilts it by only 2.75 degrees, a sway of 1 by 22.
    const peck = Math.max(0, sway(time, 2, i * 0.3)) ** 3;
    return place(
      fill(
        'M-30 0Q-34 -34 -4 -38L10 -54Q26 -60 30 -46L40 -42L30 -38Q30 -2 4 0L-46 10Z',
        i % 2 ? '#5E6478' : '#7E8498',
      ) +
        disc(24, -48, 3, INK) +
        line('M0 0V12M10 0V12', '#C8604A', 4),
      { x, y: 0, turn: 22 * peck, flip: i % 2 === 1 },
    );
  };
  // Far roofs, tower and near roofs are stacked in that order, which sinks the tower's foot into
  // the town. The pigeons stand at y 250 with legs 12 long, so their feet meet the ledge at 262.
  // The flock is dropped as soon as the camera starts to push in.
  const scene =
    sky(isNight ? ['#0A0E28', '#1A2250', '#34407A'] : ['#42306E', '#A0507A', '#F08A5A', '#FFD08A']) +
    (isNight
      ? starlight(80, 200, { seed: 2, time }) + disc(520, -280, 64, '#F6F0D8')
      : shine(560, 120, 620, glow, 0.9)) +
    times(13, i => roof(-960 + i * 160, 330 + (i % 3) * 26, 0.62, i, isNight)) +
    rect(-290, -330, 580, 1500, '#8A6A70') +
    rect(-290, -330, 150, 1500, '#A88288') +
    rect(190, -330, 100, 1500, '#6A4E5A') +
    times(14, i => rect(-270 + ((i * 131) % 460), -300 + i * 66, 70, 6, '#5E4450')) +
    fill('M-340 -320L0 -760L340 -320Z', '#4A2C46') +
    rect(-350, -336, 700, 34, '#C8A08E') +
    place(dial(232, hour, minute, {}), { y: -20 }) +
    rect(-330, 262, 660, 30, '#C8A08E') +
    place([-250, -160, 130, 262].map(pigeon).join(''), { y: 250 }) +
    times(11, i => roof(-1000 + i * 200, 560 + (i % 2) * 30, 0.9, i + 2, isNight)) +
    (up > 0 ? '' : flock(5, 7, time, { x: -700, y: 40, far: 700, size: 0.8, colour: '#2E2038' }));
  return seen(scene, mix(1, 1.16, up), 0, -20 * up) + edges(0.55);
}

/** Somebody knocks, and not at the door. */
function knocking(time: number, stage: Stage) {
  const t = turned(time, stage);
  const back = done(t, 0.52, 0.66);
  // Each knock is a spike that is 1 at its moment and gone about 0.03 before and after: at 0.27
  // the first one has fallen to 0.66. The closest knocks are 0.07 apart, so they never run into
  // each other, and the largest value is simply the current one.
  const knocks = [0.26, 0.33, 0.4, 0.5, 0.6, 0.68, 0.76].map(at => Math.max(0, 1 - Math.abs(t - at) * 34));
  const knock = Math.max(...knocks);
  // An amount from 0 to 1, not a yes or no. It only strengthens the light from the case; no door
  // moves.
  const isOpen = /\bopen/.test(stage.told) ? done(t, 0.7, 1) : 0;
  // The pendulum is clipped to the inside of the case, and the frame and glow go over it. Shake
  // and tilt are multiplied by the knock, so between knocks the clock stands exactly still.
  const clock = place(
    rect(-150, -330, 300, 780, WOOD, 10) +
      rect(-150, -330, 60, 780, '#96603A', 10) +
      fill('M-180 -330Q-120 -460 0 -470Q120 -460 180 -330Z', DEEP) +
      disc(0, -420, 18, GOLD) +
      rect(-176, 436, 352, 40, DEEP, 6) +
      place(dial(112, 0.29, 0.05 + time * 0.05), { y: -196 }) +
      rect(-104, -50, 208, 440, '#140C12', 8) +
      group({ clip: circle(0, 170, 220, 220) }, place(pendulum(14 * sway(time, 3), 270, 44), { y: -40 })) +
      line('M-104 -42V382H104V-42Z', BRASS, 8) +
      shine(0, 190, 260, '#FFC860', 0.2 + 0.5 * knock + isOpen),
    { x: 210 + 9 * knock * Math.sin(time * 300), y: 0, turn: 1.2 * knock },
  );
  // The three sound arcs fade outwards at 1, 0.75 and 0.5 of the knock's strength. The boy is
  // drawn last, in front of the clock. He steps back from 0.52, just after the fourth knock, and
  // his frightened look takes over once that step has begun.
  const scene =
    wall('#3A2C46', '#342740') +
    fill('M-760 -260H-520V90H-760Z', '#1A2450') +
    line('M-760 -260H-520V90H-760ZM-640 -260V90M-760 -90H-520', '#8A6A5A', 16) +
    rect(-1200, 400, 2400, 800, '#4A3028') +
    times(9, i => line(`M${-1200 + i * 300} 400L${-1500 + i * 380} 900`, '#3A241E', 6)) +
    fill('M-760 400L-560 400L-200 900H-900Z', '#8FA0D8', { opacity: 0.14 }) +
    clock +
    [0, 1, 2]
      .map(i =>
        line(`M${380 + i * 30} ${-10 - i * 12}Q${412 + i * 40} 70 ${380 + i * 30} ${150 + i * 12}`, '#FFE0A0', 9, {
          opacity: knock * (1 - i * 0.25),
        }),
      )
      .join('') +
    stage.player('boy', {
      x: mix(14, -190, back),
      y: 474,
      high: 790,
      look: back > 0.05 ? 'start' : t < 0.12 ? 'come' : 'listen',
    });
  return seen(scene, mix(1, 1.1, done(time, 0, 1)), 60, 10) + edges(0.7);
}

/** Teeth around a wheel, and spokes in it. */
const gear = (r: number, teeth: number, tone: string, shade: string) =>
  times(teeth, i =>
    place(fill(`M${-r * 0.09} ${-r * 0.96}L${-r * 0.06} ${-r * 1.14}H${r * 0.06}L${r * 0.09} ${-r * 0.96}Z`, tone), {
      turn: (i * 360) / teeth,
    }),
  ) +
  line(
    `M${-r * 0.86} 0A${r * 0.86} ${r * 0.86} 0 1 0 ${r * 0.86} 0A${r * 0.86} ${r * 0.86} 0 1 0 ${-r * 0.86} 0`,
    tone,
    r * 0.26,
  ) +
  line(
    `M${-r * 0.74} 0A${r * 0.74} ${r * 0.74} 0 1 0 ${r * 0.74} 0A${r * 0.74} ${r * 0.74} 0 1 0 ${-r * 0.74} 0`,
    shade,
    r * 0.05,
  ) +
  times(6, i => place(rect(-r * 0.05, -r * 0.8, r * 0.1, r * 0.8, tone), { turn: i * 60 })) +
  disc(0, 0, r * 0.2, tone) +
  disc(0, 0, r * 0.09, shade);

/** Up between the wheels that have moved the hands for two hundred years. */
function works(time: number, stage: Stage) {
  const turn = 120 * time;
  const hasClimber = /\b(?:climb\w*|boy|girl|apprentice|man|woman|she|he|kid)\b/.test(stage.told);
  // Height of the climber, decreasing because y grows downwards. A loop ignores it and holds y at
  // 240 with only the steps moving, since a climb could not join up with its start.
  const up = mix(420, -40, time);
  // Position, radius, teeth, speed factor and two colours. The factor is about 24 divided by the
  // teeth, which moves teeth past at the same rate on wheels of any size: 18 teeth give 1.33 and
  // 16 give 1.5. A minus sign turns the wheel the other way. Changing a tooth count means changing
  // its factor too.
  const wheels = [
    [-520, -120, 330, 24, 1, '#8A6230', '#5E4020'],
    [40, -330, 250, 18, -1.33, '#A87A3A', '#6E4E24'],
    [560, -60, 360, 26, 0.92, '#96692F', '#5E4020'],
    [-80, 250, 280, 20, 1.2, '#B8863A', '#7A5426'],
    [-620, 420, 230, 16, -1.5, '#A87A3A', '#6E4E24'],
    [480, 440, 200, 14, -1.7, '#C8963F', '#7A5426'],
  ] as const;
  // The pale discs and bars form the back of a dial seen from inside, so they go behind the
  // wheels. The climber follows the ladder, whose rails stand at 210 and 330, and is drawn over
  // the rungs.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1E24') +
    times(12, i => rect(-1200, -620 + i * 110, 2400, 6, '#3A2A2E')) +
    disc(0, -60, 560, '#F4DCA0', undefined, { opacity: 0.22 }) +
    disc(0, -60, 500, '#FFE9B8', undefined, { opacity: 0.3 }) +
    times(12, i => place(rect(-10, -484, 20, 70, '#4A3228', 0, { opacity: 0.5 }), { y: -60, turn: i * 30 })) +
    wheels
      .map(([x, y, r, teeth, way, tone, shade]) =>
        place(disc(14, 18, r, '#140C10', undefined, { opacity: 0.3 }) + gear(r, teeth, tone, shade), {
          x,
          y,
          turn: turn * way,
        }),
      )
      .join('') +
    rect(210, -1200, 16, 2400, '#5A3E2C') +
    rect(330, -1200, 16, 2400, '#5A3E2C') +
    times(26, i => rect(214, -900 + i * 74, 130, 14, '#7A5638', 5)) +
    (hasClimber
      ? stage.player('climber', { x: 268, y: stage.isLoop ? 240 : up + 60, high: 520, look: 'climbs', step: time * 4 })
      : '') +
    shine(-420, -330, 760, '#FFD890', 0.35) +
    many(34, 6, ({ between }) =>
      disc(between(-800, 800), between(-430, 430) - 60 * time, between(2, 5), '#FFE9C0', undefined, { opacity: 0.5 }),
    );
  return seen(scene, 1.04, 40, 0) + edges(0.66);
}

/**
 * Shared by two entries. Without a g flag a pattern remembers no position between tests, so the
 * sharing has no effect on matching.
 */
const CLOCK = /\bclocks?\b/;
/**
 * Put in front of the words of each entry; the space after it there keeps the last word from
 * running into the next.
 */
const PLACES = 'clock wall workshop shop room pendulum hand tick dial watch';

/**
 * The satisfies check holds the entries to the Tableau shape while keeping their exact keys in the
 * type.
 */
export const clocks = {
  works: {
    tells: [/\b(?:gears?|cogs?|cogwheels?|clockwork|wheels)\b/, /\b(?:clock\w*|tower|turn\w*|climb\w*|inside)\b/],
    unless: /\b(?:car|truck|bike|bicycle|robot|heart|steampunk city|train|falls?|hand)\b/,
    shows: `${PLACES} gear cog cogwheel clockwork wheel tower climb turn inside apprentice boy girl kid ladder man woman high huge brass spin work machine`,
    // Words for a girl or woman win, then a man, unless a boy or apprentice is named; a text that
    // says neither gets the boy. So "the apprentice climbs as he sings" still gives a boy.
    players: told => ({
      climber: {
        told: /\b(?:girl|woman|she|her)\b/.test(told)
          ? 'a girl with brown hair in a waistcoat'
          : /\b(?:man|he)\b/.test(told) && !/\bboy|apprentice/.test(told)
            ? 'a man in a brown waistcoat'
            : 'a boy with brown hair in a waistcoat',
        looks: { climbs: { pose: 'climb', feel: 'calm', count: 4 } },
      },
    }),
    draw: works,
  },
  knocking: {
    tells: [CLOCK, /\bknock|\bsomeone inside|\blisten|\bear\b/, /\b(?:boy|apprentice|kid|child|girl|son)\b/],
    shows: `${PLACES} boy apprentice kid child girl son ear knock listen hear inside grandfather frighten scare step back put hold somebody someone stand lean press open jump move`,
    // The key stays boy even when a girl is described, because the drawing asks for the player by
    // that name.
    players: told => ({
      boy: {
        told: /\bgirl\b/.test(told) ? 'a girl with dark hair in a waistcoat' : 'a boy with brown hair in a waistcoat',
        looks: {
          listen: { pose: 'lean', feel: 'thinking' },
          come: { pose: 'stand', feel: 'calm' },
          start: { pose: 'recoil', feel: 'fear' },
        },
      },
    }),
    draw: knocking,
  },
  towerclock: {
    tells: [CLOCK, /\b(?:tower|church|town hall|steeple|square|village|big ben)\b|\btown\b/],
    unless: /\b(?:workshop|girl|boy|man|woman|she|he|climbs?|fall)\b/,
    shows: `${PLACES} tower church hall steeple square village town city pigeon bird roof sit go run turn spin race move stop sleep street lamp century repeat cut strike old german star moon house window`,
    draw: tower,
  },
  workshop: {
    tells: [/\bclocks\b|\bpendulums?\b|\bevery clock\b/, /\b(?:stop|still|freez|halt|tick|swing|silent)/],
    unless: /\b(?:tower|church|boy|girl|man comes|door)\b/,
    shows: `${PLACES} hundred watchmaker clockmaker woman lady man master hair glass magnifier loupe lens put lay look stop freeze halt swing hang silence bench lamp moment listen time lift raise head`,
    // The woman is the default: a text with no such words gets her, and so does one that names
    // both a man and a woman.
    players: told => ({
      maker: {
        told:
          /\b(?:he|man|his)\b/.test(told) && !/\bwoman\b/.test(told)
            ? 'an old man with grey hair and glasses in a brown apron'
            : 'an old woman with grey hair in a bun and glasses in a green dress',
        looks: { work: { pose: 'work', feel: 'thinking' }, hark: { pose: 'ponder', feel: 'surprise' } },
      },
    }),
    draw: workshop,
  },
} satisfies Record<string, Tableau>;
