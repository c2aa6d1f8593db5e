/*
 * Draws four animated pictures as strings of SVG: a hat trick, a trapeze act, a rope walk and a
 * dressing room. Each drawing function takes the time and a stage, works out positions from the
 * time alone, and joins shapes back to front, since what comes later in the string is painted on
 * top. Nothing is remembered between frames, so a frame can be drawn by itself. The exported table
 * pairs each drawing with word patterns and with the figures that it requests by name through the
 * stage. The three circus pictures share the same tent and audience.
 */
import { box } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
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
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** Below the roof of a circus, and behind the stage of a theatre. */

const fireflies = (time: number, count: number, seed: number) =>
  many(count, seed, ({ between }, i) => {
    // The index goes into the phase of both movements, so neighbours drift a little out of step
    // and don't move as one sheet.
    const [x, y] = [between(-860, 860) + 20 * sway(time, 1, i / 9), between(-440, 60) + 14 * sway(time, 2, i / 7)];
    return shine(x, y, 28, '#C8FF6A', 0.55 + 0.35 * sway(time, 2, i * 0.3));
  });

/**
 * All 22 stripes meet at the point 0, -620 and are 85 wide at the bottom, 172 apart, so the dark
 * backdrop shows between them. Odd rows of the audience are shifted by 40, about half of the 84
 * between two heads, so that heads fill the gaps of the row behind. Rows run from back to front,
 * each 46 lower and painted over the one before.
 */
const tent = (time: number) =>
  rect(-1300, -1300, 2600, 2600, '#2A1238') +
  times(22, i =>
    fill(`M0 -620L${-1900 + i * 172} 700H${-1815 + i * 172}Z`, i % 2 ? '#8E2440' : '#E4C298', { opacity: 0.42 }),
  ) +
  shine(0, -330, 760, '#FFD890', 0.5) +
  times(3, row =>
    times(24, i =>
      place(
        disc(0, -26, 21, ['#3A1C40', '#4A2448', '#2E1636'][(i + row) % 3]!) +
          fill('M-34 34Q-30 -6 0 -8Q30 -6 34 34Z', ['#4A2448', '#3A1C40', '#5A2A4E'][(i + row) % 3]!),
        {
          x: -960 + i * 84 + (row % 2) * 40,
          y: 372 + row * 46 + 3 * sway(time, 2, i / 5),
        },
      ),
    ),
  );

/** High up on a rope, one foot before the other. */
function tightrope(time: number, stage: Stage) {
  const { told } = stage;
  const isUpside = /\bhandstand|\bupside|\bon (?:her|his) hands/.test(told);
  const runs = /\b(?:runs?|dances?)\b/.test(told);
  // A loop has to end where it began, so there the walker only sways about the middle; otherwise
  // it is one crossing from -330 to 270.
  const x = stage.isLoop ? 40 * sway(time) : mix(-330, 270, time);
  // The rope gives most under a walker in the middle: 26 at x = 0, about 22.5 at x = -330, and
  // nothing at 900, just past its ends.
  const sag = 26 * (1 - (x / 900) ** 2);
  const lean = 5 * sway(time, 3);
  // Stays 0 without a handstand in the text, so the test below can't pass by time alone.
  const up = isUpside ? done(time, 0.2, 0.4) : 0;
  // The figure is drawn at 0, 0 and moved afterwards, so that the lean turns it about the point on
  // the rope and not about some far corner. A handstand has two looks, ready and then upside,
  // switched halfway through the rise. Only the walk is given a step, and running or dancing
  // doubles its pace from 3.4 to 7.
  const walker =
    isUpside && up > 0.5
      ? stage.player('walker', { x: 0, y: 0, high: 560, look: 'upside' })
      : stage.player('walker', {
          x: 0,
          y: 0,
          high: 560,
          look: isUpside ? 'ready' : 'walk',
          step: time * (runs ? 7 : 3.4),
        });
  // The beam of light is built around x and so follows the walker. A quadratic curve goes only
  // half the way to its control point, which is why the rope's is 2 * sag down: the middle of the
  // curve then lies sag below 142. The walker stands at 144 + sag, so change rope and walker
  // together.
  const scene =
    tent(time) +
    fireflies(time, 40, 5) +
    fill(`M${x - 60} -1000L${x + 60} -1000L${x + 330} 330H${x - 330}Z`, '#FFF0C8', { opacity: 0.16 }) +
    rect(-870, 140, 130, 20, '#8A5A34') +
    rect(-812, 160, 20, 900, '#5A3A2A') +
    rect(740, 140, 130, 20, '#8A5A34') +
    rect(792, 160, 20, 900, '#5A3A2A') +
    line(`M-870 142Q${x} ${142 + 2 * sag} 870 142`, '#F8E8C8', 9) +
    place(walker, { x, y: 144 + sag, turn: isUpside ? lean * 0.6 : lean });
  // The view gets half of x, so the walker still travels across the picture while it follows.
  return seen(scene, 1.22, x * 0.5, -40) + edges(0.6);
}

/** One lets go, and the other is there. */
function trapeze(time: number, stage: Stage) {
  // Matters only after the moment of the catch; the swing and the flight are the same either way.
  const falls = /\b(?:misses|falls|drops)\b/.test(stage.told);
  const rad = (degrees: number) => (degrees * Math.PI) / 180;
  // Arms up, somebody is so much taller.
  const [long, high, reach] = [270, 340, 1.04 * 340];
  // The point at a distance from the pivot at height -640, with the angle measured from straight
  // down and positive to the right. With turn 0 and the usual length, 330 gives 330, -370. A
  // longer distance gives the feet of somebody hanging there.
  const end = (px: number, turn: number, far = long) => ({
    x: px + far * Math.sin(rad(turn)),
    y: -640 + far * Math.cos(rad(turn)),
  });
  // Shares of the whole time: the flyer swings until 0.4, is in the air until 0.6, and then hangs
  // from the catcher or falls.
  const [free, caught] = [0.4, 0.6];
  // Half a swing, from -30 degrees at the start to +30 at 0.4, so the flyer lets go at the far
  // end, nearest the partner.
  const leftAt = (at: number) => -30 * Math.cos((at / free) * Math.PI);
  // Timed backwards from the catch: at 0.6 the angle is -26, the catcher's furthest point towards
  // the flyer.
  const rightAt = (at: number) => -26 * Math.cos(((at - caught) / 0.5) * Math.PI);
  const [a, b] = [leftAt(time), rightAt(time)];
  const [left, right] = [end(-330, a), end(330, b)];
  // Clamped, so it is 0 before the release and 1 after the catch, and can choose the branch below.
  const flight = Math.min(1, Math.max(0, (time - free) / (caught - free)));
  // Taken at the moment of release and not at the current time, so the start of the flight stays
  // put while the empty bar swings on.
  const from = end(-330, leftAt(free), long + reach);
  // Two reaches below the bar, one for the catcher and one for the flyer. It uses the current
  // time, so it moves with the catcher's swing.
  const goal = end(330, rightAt(time), long + 2 * reach);
  const flies = (x: number, y: number, turn: number) => stage.player('flyer', { x, y, high, look: 'flies', turn });
  // Hanging figures are drawn below 0, 0 and then turned about the bar, by the negative angle
  // because a positive turn in SVG is clockwise. The flight is a straight line lifted by a sine,
  // which adds nothing at either end and 90 halfway. A fall grows with the square of the time
  // since 0.6: at the end it is 2600 * 0.16 = 416 down and 120 degrees round.
  const flyer =
    time < free
      ? place(stage.player('flyer', { x: 0, y: reach, high, look: 'hangs' }), { x: left.x, y: left.y, turn: -a })
      : flight < 1
        ? flies(mix(from.x, goal.x, flight), mix(from.y, goal.y - 60, flight) - 90 * Math.sin(flight * Math.PI), 16)
        : falls
          ? flies(goal.x, goal.y + 2600 * (time - caught) ** 2, 300 * (time - caught))
          : place(stage.player('flyer', { x: 0, y: 2 * reach - 16, high, look: 'hangs' }), {
              x: right.x,
              y: right.y,
              turn: -b,
            });
  // Both ropes run to the same height, so the bar stays level at whatever angle it swings.
  const bar = (px: number, one: { x: number; y: number }) =>
    line(`M${px - 34} -700L${one.x - 34} ${one.y}M${px + 34} -700L${one.x + 34} ${one.y}`, '#F4E4C4', 5) +
    line(`M${one.x - 54} ${one.y}H${one.x + 54}`, '#D8A860', 13);
  // The catcher needs two placings: the inner one turns the figure over about its own origin, the
  // outer one carries it to the bar and swings it. The flyer comes last and is painted over the
  // catcher.
  const scene =
    tent(time) +
    fireflies(time, 26, 5) +
    bar(-330, left) +
    bar(330, right) +
    // Head down, with both arms out for whoever comes.
    place(place(stage.player('catcher', { x: 0, y: 0, high, look: 'hangs' }), { turn: 180 }), {
      x: right.x,
      y: right.y,
      turn: -b,
    }) +
    flyer;
  return seen(scene, 1.15, 40, -20) + edges(0.6);
}

/** He has forgotten the trick, and not the magic. */
function hat(time: number, stage: Stage) {
  // The trick runs on this time, while the small swaying of tent and fireflies keeps to the plain
  // one.
  const t = turned(time, stage);
  const up = done(t, 0.16, 0.3);
  // The origin is at the brim, so the hat turns about its opening.
  const topper = (turn: number, x: number, y: number) =>
    place(
      rect(-66, -150, 132, 150, '#1E1622', 8) +
        rect(-66, -40, 132, 26, '#C8343A') +
        fill('M-112 -8Q0 14 112 -8L104 14Q0 30 -104 14Z', '#1E1622'),
      { x, y, turn, scale: 0.86 },
    );
  const [fx, foot, high] = [-60, 560, 880];
  // Where the lifted hat is held: 204, -320 with these numbers. The hat, the glow and the start of
  // the swarm all depend on it.
  const [hx, hy] = [fx + 0.3 * high, foot - 1.0 * high];
  // Firefly i sets out at 0.28 + 0.0042 * i, the last at about 0.78, so many are still on their
  // way at the end. Returning early also keeps the share above zero, since a negative number to
  // the power 0.7 is NaN. The curl shrinks to nothing on arrival. Glow and body repeat the same
  // position, so change both.
  const swarm = many(120, 9, ({ between }, i) => {
    const own = (t - 0.28 - i * 0.0042) * 1.7;
    if (own <= 0) return '';
    const part = Math.min(1, own);
    const [tx, ty] = [between(-900, 900), between(-470, 300)];
    const curl = 130 * Math.sin(part * 7 + i);
    return (
      shine(
        mix(hx, tx, part ** 0.7) + curl * (1 - part) + 14 * sway(time, 2, i / 7),
        mix(hy + 30, ty, part) - 190 * Math.sin(part * Math.PI),
        38,
        '#C8FF6A',
        0.9,
      ) +
      disc(
        mix(hx, tx, part ** 0.7) + curl * (1 - part) + 14 * sway(time, 2, i / 7),
        mix(hy + 30, ty, part) - 190 * Math.sin(part * Math.PI),
        5,
        '#F8FFD0',
      )
    );
  });
  // The pose and the hat switch on the same test, so the hat leaves the head in the frame in which
  // the arm goes up. From there it tips from 20 to 160 degrees, nearly upside down.
  const scene =
    tent(time) +
    disc(fx, 420, 430, '#FFF0C8', 60, { opacity: 0.3 }) +
    stage.player('master', { x: fx, y: foot, high, look: up > 0.4 ? 'lifts' : 'stands' }) +
    (up > 0.4 ? topper(mix(20, 160, done(t, 0.24, 0.34)), hx, hy + 20) : topper(0, fx + 6, foot - 0.9 * high)) +
    shine(hx, hy, 320, '#D8FF8A', 0.7 * done(t, 0.26, 0.36)) +
    swarm;
  return seen(scene, 1, 0, -20) + edges(0.6);
}

/**
 * The same box as the dark pane in the scene below; if one changes, the other must too, or the
 * reflection spills over the frame.
 */
const glass = clipTo(box(-430, -372, 860, 604, 20));

/** In the mirror, with a lamp for each year. */
function dressing(time: number, stage: Stage) {
  const bulbs = (count: number, at: (i: number) => readonly [number, number]) =>
    times(count, i => {
      const [x, y] = at(i);
      return disc(x, y, 21, '#FFF6DC') + shine(x, y, 100, '#FFD890', 0.6 + 0.04 * sway(time, 3, i / 4));
    });
  // Her hand is at her lips in the glass.
  const [lx, ly] = [112 + 5 * sway(time, 3), 36];
  // Drawn upright with the red end up, then turned so that the red end points left.
  const stick = place(rect(-11, 0, 22, 62, '#D8A85A', 4) + fill('M-8 0V-26L8 -36V0Z', '#D8203A'), {
    x: lx,
    y: ly,
    turn: -64,
  });
  // The star is 1240 high with her feet at 930, far below the glass, so the clip leaves only her
  // upper part. The table starts at 300, exactly where the frame ends, and the things on it stand
  // at 304.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5A1E2A') +
    times(20, i => rect(-1250 + i * 130, -1300, 60, 2600, '#64222E')) +
    rect(-500, -440, 1000, 740, '#C8963F', 40) +
    rect(-430, -372, 860, 604, '#33202C', 20) +
    `<g clip-path="${glass}">${shine(0, -80, 620, '#C8845A', 0.5)}${times(7, i => rect(-420 + i * 130, -380, 56, 620, '#46283A'))}${stage.player('star', { x: -30, y: 930, high: 1240, look: 'paints' })}${stick}${fill('M-430 120L-120 -372H10L-300 232H-430Z', '#FFFFFF', { opacity: 0.06 })}</g>` +
    bulbs(8, i => [-466, -380 + i * 88]) +
    bulbs(8, i => [466, -380 + i * 88]) +
    bulbs(9, i => [-400 + i * 100, -406]) +
    rect(-1300, 300, 2600, 40, '#9A5A3A') +
    rect(-1300, 340, 2600, 900, '#6A3626') +
    place(rect(-34, -70, 68, 70, '#E8D8C0', 8) + rect(-34, -82, 68, 16, '#D8A85A', 6), { x: -330, y: 304 }) +
    place(
      line('M0 0Q-10 -70 -26 -130M0 0Q8 -80 30 -124', '#3E7A4A', 8) +
        disc(-28, -140, 30, '#D8304A') +
        disc(30, -136, 26, '#E84A5E') +
        disc(-28, -142, 13, '#A01E34') +
        fill('M-30 0L-22 -56H24L32 0Z', '#8AC0C8', { opacity: 0.8 }),
      { x: 330, y: 304 },
    ) +
    place(rect(-13, -54, 26, 54, '#D8A85A', 4), { x: 190, y: 304 });
  return seen(scene, mix(1, 1.2, done(time, 0, 1)), 0, mix(0, -60, done(time, 0, 1))) + edges(0.55);
}

/**
 * Every figure and look that a drawing asks for must be listed under its players with the same
 * spelling. The patterns have no i flag, so they match lower-case words only.
 */
export const ring = {
  hat: {
    tells: [
      /\b(?:ringmaster|ring master|magician|director|conjuror|wizard)\b/,
      /\bhat\b/,
      /\bfireflies|\bfirefly|\blights\b/,
    ],
    shows:
      'ringmaster ring master magician director conjuror wizard hat firefly light lift take raise tip fly come hundred thousand swarm circus tent old audience out smile bow head',
    // An old man unless the text has woman or her.
    players: told => ({
      master: {
        told: /\bwoman|\bher\b/.test(told)
          ? 'a woman with black hair in a red coat'
          : 'an old man with a white moustache in a red coat',
        looks: {
          stands: { pose: 'stand', feel: 'smile', wears: 'nothing' },
          lifts: { pose: 'wave', feel: 'smile', wears: 'nothing' },
        },
      },
    }),
    draw: hat,
  },
  trapeze: {
    tells: [/\btrapeze\b|\bacrobats?\b/, /\b(?:catch\w*|caught|lets? go|jump\w*|fl(?:y|ies)|swing\w*|hands?)\b/],
    unless: /\b(?:tightrope|fire|hoop|lion|ring of|horse|roof|building|tower)\b/,
    shows:
      'trapeze acrobat artist partner circus tent catch let go jump fly swing hand second last girl boy man woman bar miss air audience net gasp',
    players: () => ({
      flyer: {
        told: 'a woman with black hair in a red leotard',
        looks: { hangs: { pose: 'lift', feel: 'smile' }, flies: { pose: 'soar', feel: 'surprise' } },
      },
      catcher: { told: 'a man with dark hair in blue', looks: { hangs: { pose: 'lift', feel: 'calm' } } },
    }),
    draw: trapeze,
  },
  tightrope: {
    tells: [
      /\b(?:tightrope|high ?wire|rope walker|funambulist)\b|\brope\b(?=.{0,80}\bcircus\b)|\bcircus\b(?=.{0,80}\brope\b)/,
      /\b(?:walk\w*|handstand|danc\w*|balanc\w*|cross\w*|runs?|umbrella|parasol|upside)\b/,
    ],
    unless: /\b(?:orange|between (?:two )?(?:skyscrapers?|buildings?|towers?)|falls?|canyon|cat|dog|bear|lion|two)\b/,
    shows:
      'tightrope highwire wire rope walker funambulist circus tent walk handstand dance balance cross run umbrella parasol woman girl man boy acrobat artist laugh smile roof firefly audience crowd high toe hand stand foot sleep fear firefly thousand light up air',
    // The umbrella is spread into the walk alone; both handstand looks leave the hands free. A man
    // needs a male word and no female one, so a text with both, or with neither, gives the woman.
    players: told => {
      const holds = /\b(?:umbrella|parasol)\b/.test(told) ? { holds: 'umbrella' } : {};
      const feel = /\blaugh/.test(told) ? ('laugh' as const) : ('smile' as const);
      return {
        walker: {
          told:
            /\b(?:man|boy|he)\b/.test(told) && !/\b(?:woman|girl|she|her)\b/.test(told)
              ? 'a man with dark hair in a red shirt'
              : 'a woman with black curly hair in a short red dress',
          looks: {
            walk: { pose: 'walk', feel, count: 8, ...holds },
            ready: { pose: 'up', feel },
            upside: { pose: 'handstand', feel },
          },
        },
      };
    },
    draw: tightrope,
  },
  dressing: {
    tells: [
      /\b(?:actress|actor|star|diva|singer|woman|lady)\b/,
      /\b(?:lipstick|make-?up|dressing room|powder\w*)\b/,
      /\bmirror|\bdressing room|\bbulbs|\bshow\b|\bstage\b|\btheat|\bopera\b/,
    ],
    unless: /\b(?:man behind|ghost|behind her|breaks?|cracks?|smash\w*|runs?|cat|bathroom|cries|crying|reflection)\b/,
    shows:
      'actress actor star diva singer woman lady lipstick makeup make-up dressing room powder mirror bulb light put paint lip face look theatre theater show perfect red table rose prepare get ready play stage',
    // The word actress is enough for the white hair, even without old.
    players: told => ({
      star: {
        told:
          /\bold\b|\belderly|\bvivian/.test(told) || /\bactress\b/.test(told)
            ? 'an old woman with white hair in a red gown'
            : 'a woman with black hair in a red gown',
        looks: { paints: { pose: 'eat', feel: 'calm' } },
      },
    }),
    draw: dressing,
  },
} satisfies Record<string, Tableau>;
