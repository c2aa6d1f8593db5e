/*
 * Builds SVG markup for birds, small animals and sea creatures by joining shape strings in
 * painting order, so a later shape covers an earlier one. The birds share one routine: a table of
 * measurements and colours goes into bird(), which works out the body, neck and head positions
 * from the gait and then hangs the other shapes on them. The remaining animals are separate
 * functions with fixed coordinates that take one colour. The skull lookup runs the same bird
 * routine to learn where the head ends up. Coordinates have y growing downwards, and a standing
 * bird has its feet near y 150.
 */
import type { Gait } from './anatomy';
import { beatOf } from './hair';
import {
  ball,
  darker,
  disc,
  each,
  eye,
  INK,
  joined,
  line,
  moved,
  oval,
  paler,
  part,
  pipe,
  plain,
  solid,
  times,
  tube,
} from './strokes';

/**
 * The measurements are in drawing units. Wings, tail and beak are drawn at a fixed size and scaled
 * from them, so changing one number here moves or resizes several shapes.
 */
interface Bird {
  /**
   * The default for the colour argument of bird(); a caller's colour replaces it for body, neck
   * and head.
   */
  coat: string;
  /**
   * Without it no belly patch is drawn.
   */
  belly?: string;
  /**
   * Without it the wing is a darker tone of the colour in use, so it follows a caller's colour; a
   * fixed wing colour does not.
   */
  wing?: string;
  /** From the tail to the breast. */
  long: number;
  deep: number;
  /**
   * At 8 or less no legs are drawn, but the number still raises a standing body.
   */
  leg: number;
  legColour?: string;
  /** The head, seen from the breast. */
  neck: [x: number, y: number, r: number];
  /**
   * The head's radius. It also scales the beak and the eye, and reaches the extra drawing as r.
   */
  head: number;
  /**
   * Painted as a ball over the finished head; the neck keeps the body's colour.
   */
  headColour?: string;
  beak: keyof typeof beaks;
  beakColour?: string;
  tail: keyof typeof tails;
  /**
   * Falls back to the wing's colour, not to the coat.
   */
  tailColour?: string;
  /** Degrees by which the body stands upright. */
  tilt?: number;
  /**
   * Called last, with the final middle and radius of the head, so its markup lies on top of the
   * whole bird, the eye included.
   */
  more?: (at: { x: number; y: number; r: number }) => string;
}

/** At the head's middle, for a head of 1. */
const beaks = {
  short: 'M0.75 -0.3L1.55 0.05L0.72 0.4Z',
  hook: 'M0.6 -0.5C1.4 -0.6 1.95 -0.1 1.7 0.62C1.45 0.3 1.2 0.25 0.7 0.4Z',
  duck: 'M0.7 -0.18C1.2 -0.1 1.7 0.12 2.1 0.1C2.2 0.45 1.6 0.62 0.7 0.5Z',
  long: 'M0.75 -0.2L3.3 0.16L0.75 0.32Z',
  raven: 'M0.55 -0.56C1.5 -0.62 2.3 -0.1 2.5 0.5C2 0.3 1.3 0.42 0.66 0.46Z',
  big: 'M0.5 -0.7C1.7 -1 2.8 -0.4 2.9 0.6C2.1 0.35 1.4 0.5 0.6 0.5Z',
  bent: 'M0.7 -0.35C1.5 -0.4 1.9 0.2 1.5 1.05C1.25 0.6 1.1 0.45 0.7 0.4Z',
};

/** At the tail's root, pointing to the left. */
const tails = {
  short: 'M20 -20C-20 -26 -60 -20 -84 -30C-76 -6 -60 14 20 26Z',
  long: 'M20 -18C-40 -10 -110 10 -170 40C-130 50 -60 44 20 24Z',
  cock: 'M30 20C-10 10 -50 -20 -60 -90C-40 -70 -30 -90 -10 -110C-8 -80 6 -70 20 -90C24 -60 36 -30 40 -10Z',
  fork: 'M20 -16L-110 -34L-70 0L-112 30L20 20Z',
};

/**
 * Drawn around the wing's own middle with the tip to the left, sized for a body 130 long and 50
 * deep; bird() scales it for the others.
 */
const FOLDED = 'M70 -26C30 -50 -30 -40 -110 14C-70 20 -50 30 -20 34C30 40 74 20 70 -26Z';
/** A wing at the body, with its feathers one over the other. */
const foldedWing = (colour: string) =>
  solid(FOLDED, colour) +
  line(
    'M52 4C20 26 -20 26 -64 16M48 -12C14 6 -24 10 -84 10M30 -34C26 -20 30 -10 40 -4M4 -38C0 -24 4 -12 14 -4',
    darker(colour, 0.4),
    5,
  );

/**
 * In the wing's own coordinates, where a smaller y is higher up.
 */
type Place = readonly [x: number, y: number];
/** The shoulder, the elbow and the wrist of a wing that is raised. */
const SHOULDER: Place = [34, 8];
const ELBOW: Place = [40, -66];
/**
 * Ends the row of inner feathers and is the root of all seven long ones, so moving it shifts both
 * groups.
 */
const WRIST: Place = [8, -120];
/** Spread, each feather for itself: the long ones from the wrist on. */
function spreadWing(colour: string) {
  // The feather is a tube through three points at 0, 60 and 100 percent of its length. Their
  // thicknesses of 12, 19 and 8 make it slim at the root, widest past the middle and narrow at the
  // tip.
  const feather = ([x, y]: Place, degrees: number, long: number, tone: string) => {
    // Because y grows downwards, 180 degrees points left, 270 straight up, and anything a little
    // below 180 left and slightly down.
    const [dx, dy] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    return solid(
      tube([x, y, 12], [x + dx * long * 0.6, y + dy * long * 0.6, 19], [x + dx * long, y + dy * long, 8]),
      tone,
    );
  };
  // A straight-line mix: part 0 gives a and part 1 gives b. The parameter hides the imported
  // part() inside this function.
  const between = (a: Place, b: Place, part: number): Place => [
    a[0] + (b[0] - a[0]) * part,
    a[1] + (b[1] - a[1]) * part,
  ];
  // The inner feathers come first, then the long ones, and the arm last so that it covers their
  // roots. The long ones fan from 196 to 256 degrees, from left to almost upright, and grow from
  // 128 to 152. Neighbours alternate between two tones so that they stay distinct.
  return (
    times(7, i => {
      // Three feathers sit on the upper arm and four on the forearm. Feather 1 is a third of the
      // way from shoulder to elbow, at about [36, -16.7]; feather 3 is exactly at the elbow;
      // feather 5 is halfway to the wrist, at [24, -93]. None starts at the wrist, where the long
      // ones begin.
      const from = i < 3 ? between(SHOULDER, ELBOW, i / 3) : between(ELBOW, WRIST, (i - 3) / 4);
      return feather(from, 168 + i * 4, 92 + i * 7, darker(colour, 0.12 + (i % 2) * 0.05));
    }) +
    times(7, i => feather(WRIST, 196 + i * 10, 128 + i * 4, darker(colour, 0.26 + (i % 2) * 0.06))) +
    joined([tube([...SHOULDER, 22], [...ELBOW, 21], [...WRIST, 13], [WRIST[0] - 16, WRIST[1] - 34, 6])], colour) +
    line('M18 -4C6 -30 8 -60 16 -84M8 -20C-6 -50 -8 -76 -6 -100', darker(colour, 0.3), 5)
  );
}

/** A bird, looking to the right; one that runs flies. */
export function bird(own: Bird, colour = own.coat, gait: Gait = 'stand', phase?: number): string {
  // A missing tilt counts as 12 degrees, while a tilt of 0 would be kept.
  const { long, deep, leg, neck, head, beak, tail, tilt = 12 } = own;
  // Any gait other than 'run' and 'stand' leaves the bird on the ground with its wing folded and
  // no legs drawn.
  const flies = gait === 'run';
  // Negative turns lift the breast, which is on the right. In flight the bird's own tilt is
  // ignored, so upright kinds level out too.
  const turn = flies ? -8 : -tilt;
  const angle = (turn * Math.PI) / 180;
  // The height of the body's middle. A standing eagle gets 150 - 34 - 46 * 0.92 = 73.68; one that
  // neither stands nor runs gets 6 in place of its leg and so sinks to the ground. In flight the
  // body is centred on 0.
  const up = flies ? 0 : 150 - (gait === 'stand' ? leg : 6) - deep * 0.92;
  // Turns a point of the body about the body's middle and then shifts it by up. Breast and tail
  // root both go through it, so they stay on one tilted axis.
  const at = (x: number, y: number): [number, number] => [
    x * Math.cos(angle) - y * Math.sin(angle),
    up + x * Math.sin(angle) + y * Math.cos(angle),
  ];
  // The breast, where the neck starts. For a standing eagle, with x 65 turned by -38 degrees, this
  // is about [51.2, 33.7].
  const [bx, by] = at(long / 2, 0);
  const [rx, ry] = at(-long / 2, 0);
  // Strictly more than 80, so the turkey with exactly 80 keeps its raised neck in flight, while
  // goose, swan and stork stretch theirs out.
  const stretch = flies && Math.abs(neck[1]) > 80;
  // The head's middle. The neck's offset is added after the turn, so the tilt moves the head along
  // with the breast but does not rotate the neck. When stretched, the neck's height becomes
  // forward reach: a goose with -110 has its head 88 ahead of the breast and 24 above it.
  const [x, y] = stretch ? [bx - neck[1] * 0.8, by - 24] : [bx + neck[0], by + neck[1]];
  const wing = own.wing ?? darker(colour, 0.22);
  const legColour = own.legColour ?? '#E8963A';
  // Squeezes the wing vertically by the beat for this phase. It is applied inside moved(), in the
  // wing's own coordinates, so the wing beats about its own origin wherever the body is.
  const beating = (drawn: string) => `<g transform="scale(1 ${beatOf(phase)})">${drawn}</g>`;
  // Each leg is drawn twice, 17 wide in INK and then 8 wide in colour, which leaves an edge of 4.5
  // on both sides. The legs start 10 above the leg's height so that the body, painted later, hides
  // their tops. With a length of 130 they stand at x -13 and 28.6, whatever the tilt.
  const legs = flies
    ? ''
    : gait === 'stand' && leg > 8
      ? [-0.1, 0.22]
          .map(
            part =>
              line(`M${long * part} ${150 - leg - 10}V144M${long * part - 14} 146H${long * part + 24}`, INK, 17) +
              line(`M${long * part} ${150 - leg - 10}V144M${long * part - 14} 146H${long * part + 24}`, legColour, 8),
          )
          .join('')
      : '';
  // Wings and tails are drawn for a body 130 long, so a swan of 160 enlarges them by about 1.23.
  const scale = long / 130;
  // Puts a shape drawn for a head of 1 onto the real head. The stroke is divided by the head's
  // size because the group's scale multiplies it again: 7 / 32 * 32 gives 7, the same line on
  // large and small heads. A head of 0 would break this division.
  const inHead = (d: string, fill: string) =>
    `<g transform="translate(${x} ${y}) scale(${head})"><path d="${d}" fill="${fill}" stroke="${INK}" stroke-width="${7 / head}" stroke-linejoin="round"/></g>`;
  // The neck tapers from the breast to the head. A long neck that is not flying has its middle
  // pushed 16 to the right, which gives it a curve; in flight it stays straight.
  const neckTube = tube(
    [bx - deep * 0.3, by, deep * 0.8],
    [(bx + x) / 2 + (Math.abs(neck[1]) > 80 && !flies ? 16 : 0), (by + y) / 2, (neck[2] + deep * 0.4) * 0.6],
    [x, y, neck[2]],
  );
  // The order matters. The far wing, tail, legs and beak come before the body so that it covers
  // their roots. The head's own colour is a ball of 0.98 of its radius, which leaves the rim
  // showing. Belly, near wing and eye follow on top. A folded wing is also scaled by the body's
  // depth, but never below 0.7; a spread one is scaled by length alone.
  return (
    (flies ? part('wings', moved(beating(spreadWing(darker(wing, 0.25))), 20, by - 6, scale, 24)) : '') +
    moved(solid(tails[tail], own.tailColour ?? wing), rx, ry, scale, turn) +
    legs +
    inHead(beaks[beak], own.beakColour ?? '#F2A83A') +
    joined(
      [
        tube([rx, ry, deep * 0.45], [(rx + bx) / 2, (ry + by) / 2 + deep * 0.1, deep], [bx, by, deep * 0.82]),
        neckTube,
        oval(x, y, head),
      ],
      colour,
    ) +
    (own.headColour ? ball(x, y, head * 0.98, own.headColour, false) : '') +
    (own.belly
      ? plain(
          tube(
            [rx + deep * 0.7, ry + deep * 0.35, deep * 0.25],
            [(rx + bx) / 2 + deep * 0.3, (ry + by) / 2 + deep * 0.5, deep * 0.48],
            [bx + deep * 0.2, by + deep * 0.2, deep * 0.5],
          ),
          own.belly,
        )
      : '') +
    moved(
      flies ? beating(spreadWing(wing)) : foldedWing(wing),
      (rx + bx) / 2,
      (ry + by) / 2,
      scale * (flies ? 1 : Math.max(0.7, deep / 50)),
      flies ? 0 : turn,
    ) +
    eye(x + head * 0.3, y - head * 0.2, Math.max(6, head * 0.2)) +
    (own.more?.({ x, y, r: head }) ?? '')
  );
}

/**
 * Two shapes in the same red, one on the crown and one hanging below the beak. All offsets are
 * multiples of r from the head's middle, so they fit any head size.
 */
const comb = ({ x, y, r }: { x: number; y: number; r: number }) =>
  solid(
    `M${x - r * 0.7} ${y - r * 0.6}C${x - r} ${y - r * 1.7} ${x - r * 0.3} ${y - r * 1.8} ${x - r * 0.2} ${y - r * 1.3}C${x} ${y - r * 2} ${x + r * 0.5} ${y - r * 1.8} ${x + r * 0.4} ${y - r * 1.2}C${x + r} ${y - r * 1.5} ${x + r} ${y - r} ${x + r * 0.6} ${y - r * 0.7}Z`,
    '#D8342E',
  ) +
  solid(
    `M${x + r * 0.6} ${y + r * 0.45}C${x + r * 1.3} ${y + r * 0.8} ${x + r * 1.1} ${y + r * 1.7} ${x + r * 0.7} ${y + r * 1.5}C${x + r * 0.4} ${y + r * 1.2} ${x + r * 0.4} ${y + r * 0.8} ${x + r * 0.6} ${y + r * 0.45}Z`,
    '#D8342E',
  );

/**
 * The satisfies check tests each entry against Bird but keeps the exact keys, and the type of
 * birds is built from those. Adding an entry is enough to make a new bird available under its key.
 */
const kinds = {
  eagle: {
    coat: '#5A3A28',
    long: 130,
    deep: 46,
    leg: 34,
    neck: [22, -52, 26],
    head: 32,
    headColour: '#FFFFFF',
    beak: 'hook',
    tail: 'short',
    tailColour: '#FFFFFF',
    tilt: 38,
  },
  raven: {
    coat: '#2E2C3E',
    long: 130,
    deep: 40,
    leg: 40,
    neck: [24, -40, 24],
    head: 30,
    beak: 'raven',
    beakColour: '#4A4858',
    legColour: '#3A3848',
    tail: 'short',
    tilt: 24,
  },
  parrot: {
    coat: '#D8342E',
    long: 120,
    deep: 40,
    leg: 20,
    neck: [14, -50, 28],
    head: 36,
    beak: 'bent',
    beakColour: '#F4ECD8',
    wing: '#2E6AD0',
    tail: 'long',
    tailColour: '#F2C23A',
    tilt: 52,
  },
  sparrow: {
    coat: '#A87A50',
    belly: '#F2E2CC',
    long: 96,
    deep: 46,
    leg: 28,
    neck: [18, -40, 30],
    head: 34,
    beak: 'short',
    beakColour: '#5A4A3A',
    tail: 'short',
    tilt: 22,
  },
  robin: {
    coat: '#8A6A4E',
    belly: '#E8642E',
    long: 96,
    deep: 48,
    leg: 30,
    neck: [18, -40, 30],
    head: 34,
    beak: 'short',
    beakColour: '#4A3A30',
    tail: 'short',
    tilt: 26,
  },
  bluebird: {
    coat: '#3A8AE0',
    belly: '#F8E4CC',
    long: 96,
    deep: 46,
    leg: 28,
    neck: [18, -40, 30],
    head: 34,
    beak: 'short',
    beakColour: '#3A3A48',
    tail: 'short',
    tilt: 22,
  },
  dove: {
    coat: '#F8F6FA',
    wing: '#E4E4F0',
    long: 120,
    deep: 44,
    leg: 26,
    neck: [24, -42, 22],
    head: 28,
    beak: 'short',
    tail: 'short',
    tilt: 20,
  },
  seagull: {
    coat: '#FBFAFC',
    wing: '#A8B4C8',
    long: 130,
    deep: 42,
    leg: 32,
    neck: [26, -38, 24],
    head: 29,
    beak: 'short',
    tail: 'short',
    tilt: 12,
  },
  duck: {
    coat: '#FFD84A',
    long: 120,
    deep: 54,
    leg: 18,
    neck: [24, -62, 24],
    head: 38,
    beak: 'duck',
    beakColour: '#F2842E',
    tail: 'short',
    tilt: 6,
  },
  mallard: {
    coat: '#A89A8A',
    headColour: '#1F7A52',
    long: 130,
    deep: 50,
    leg: 18,
    neck: [26, -56, 20],
    head: 32,
    beak: 'duck',
    tail: 'short',
    tilt: 6,
  },
  goose: {
    coat: '#F6F4F2',
    long: 140,
    deep: 54,
    leg: 26,
    neck: [34, -110, 16],
    head: 26,
    beak: 'duck',
    tail: 'short',
    tilt: 8,
  },
  swan: {
    coat: '#FFFFFF',
    wing: '#EEF0FA',
    long: 160,
    deep: 54,
    leg: 8,
    neck: [20, -140, 14],
    head: 25,
    beak: 'duck',
    beakColour: '#F2742E',
    tail: 'short',
    tilt: 4,
    // A knob at the beak's root. For a head of 25 it lies 18.75 ahead of the middle and 5 above
    // it, with a radius of 7.5.
    more: ({ x, y, r }) => ball(x + r * 0.75, y - r * 0.2, r * 0.3, INK, false),
  },
  chicken: {
    coat: '#FBF4E8',
    long: 110,
    deep: 58,
    leg: 30,
    neck: [26, -62, 24],
    head: 30,
    beak: 'short',
    tail: 'cock',
    tilt: 8,
    more: comb,
  },
  rooster: {
    coat: '#C85A2A',
    long: 110,
    deep: 54,
    leg: 40,
    neck: [30, -76, 26],
    head: 30,
    beak: 'short',
    tail: 'cock',
    tailColour: '#1F4A4E',
    wing: '#7A2E1E',
    tilt: 14,
    more: comb,
  },
  chick: {
    coat: '#FFE05A',
    long: 50,
    deep: 54,
    leg: 22,
    neck: [10, -66, 30],
    head: 46,
    beak: 'short',
    tail: 'short',
    tilt: 4,
  },
  turkey: {
    coat: '#6A4430',
    long: 110,
    deep: 62,
    leg: 34,
    neck: [40, -80, 14],
    head: 22,
    headColour: '#D85A5A',
    beak: 'short',
    tail: 'cock',
    tailColour: '#B8743A',
    tilt: 10,
  },
  flamingo: {
    coat: '#F88AA8',
    long: 100,
    deep: 40,
    leg: 140,
    neck: [34, -130, 11],
    head: 23,
    beak: 'bent',
    beakColour: '#3A2A34',
    legColour: '#F2789A',
    tail: 'short',
    tilt: 6,
  },
  stork: {
    coat: '#FBFAF8',
    wing: '#2A2834',
    long: 110,
    deep: 40,
    leg: 120,
    neck: [34, -96, 13],
    head: 24,
    beak: 'long',
    beakColour: '#E0502E',
    legColour: '#E0502E',
    tail: 'short',
    tilt: 10,
  },
  heron: {
    coat: '#9AA8BC',
    wing: '#6A7A94',
    long: 110,
    deep: 38,
    leg: 120,
    neck: [40, -110, 11],
    head: 22,
    beak: 'long',
    legColour: '#8A8468',
    tail: 'short',
    tilt: 14,
  },
  ostrich: {
    coat: '#2E2A34',
    headColour: '#E8C8B4',
    long: 90,
    deep: 62,
    leg: 110,
    neck: [50, -150, 10],
    head: 22,
    beak: 'duck',
    legColour: '#D8B0A0',
    tail: 'short',
    tailColour: '#FFFFFF',
    tilt: 4,
  },
  toucan: {
    coat: '#221F2C',
    headColour: '#FFFFFF',
    long: 110,
    deep: 42,
    leg: 20,
    neck: [16, -48, 26],
    head: 32,
    beak: 'big',
    beakColour: '#F2842E',
    tail: 'short',
    tilt: 40,
  },
  hummingbird: {
    coat: '#2EA888',
    belly: '#F4F0E4',
    long: 70,
    deep: 28,
    leg: 0,
    neck: [16, -28, 18],
    head: 24,
    beak: 'long',
    beakColour: '#3A3440',
    tail: 'fork',
    tilt: 40,
    wing: '#7AE0D0',
  },
  phoenix: {
    coat: '#F2742E',
    belly: '#FFD85A',
    wing: '#E0402E',
    long: 120,
    deep: 40,
    leg: 24,
    neck: [26, -66, 18],
    head: 28,
    beak: 'hook',
    tail: 'long',
    tailColour: '#FFC04A',
    tilt: 30,
    // A crest that sweeps back and rises to 2.6 head radii above the middle.
    more: ({ x, y, r }) =>
      solid(
        `M${x - r * 0.3} ${y - r * 0.8}C${x - r * 1.6} ${y - r * 1.4} ${x - r * 1.6} ${y - r * 2.2} ${x - r * 1.9} ${y - r * 2.5}C${x - r * 0.9} ${y - r * 2.4} ${x - r * 0.5} ${y - r * 2} ${x - r * 0.3} ${y - r * 2.6}C${x + r * 0.2} ${y - r * 1.8} ${x + r * 0.3} ${y - r * 1.2} ${x + r * 0.2} ${y - r * 0.9}Z`,
        '#FFD04A',
      ),
  },
} satisfies Record<string, Bird>;

/** Where a bird has its head. */
export function birdSkull(name: string, gait?: Gait) {
  // The cast allows any string, so a name that is not in the table gives undefined, and so does
  // the function.
  const own = (kinds as Record<string, Bird>)[name];
  let found: { x: number; y: number; r: number } | undefined;
  // Stands in for the bird's own extra drawing: it keeps the position it is handed and adds no
  // markup.
  const look = (at: { x: number; y: number; r: number }) => {
    found = at;
    return '';
  };
  // Draws the whole bird and drops the markup. The position therefore comes from the same
  // arithmetic as the picture, and a change to the neck or tilt needs no second formula here.
  // Without a gait the bird stands.
  if (own) bird({ ...own, more: look }, own.coat, gait);
  return found;
}

/**
 * Turns each table entry into a drawing function. A missing colour is passed on as undefined,
 * which lets the default in bird() choose the coat. The hummingbird ignores the gait it is given
 * and flies. The cast restores the key names that Object.fromEntries loses.
 */
export const birds = Object.fromEntries(
  Object.entries(kinds).map(([name, own]) => [
    name,
    (colour?: string, gait?: Gait, phase?: number) => bird(own, colour, name === 'hummingbird' ? 'run' : gait, phase),
  ]),
) as Record<keyof typeof kinds, (colour?: string, gait?: Gait, phase?: number) => string>;

/** Birds and other small animals with a shape of their own. */
export const creatures = {
  // The feet come first so that the body covers their upper edge. Flippers, body and head go to
  // joined() together, to form a single figure in one colour.
  penguin: (c = '#2A2C3E') =>
    solid('M-40 136C-70 138 -76 152 -40 152H-4V136ZM40 136C70 138 76 152 40 152H4V136Z', '#F2A03A') +
    joined(
      [
        tube([-60, -30, 16], [-88, 40, 14], [-92, 70, 6]),
        tube([60, -30, 16], [88, 40, 14], [92, 70, 6]),
        oval(0, 30, 76, 112),
        oval(0, -88, 56, 56),
      ],
      c,
    ) +
    disc(0, 50, 52, 86, '#FFFFFF', false) +
    disc(-20, -84, 24, 28, '#FFFFFF', false) +
    disc(20, -84, 24, 28, '#FFFFFF', false) +
    eye(-18, -90, 9) +
    eye(18, -90, 9) +
    solid('M-15 -74H15L0 -52Z', '#F2A03A'),
  peacock: (c = '#1F6AC0') =>
    times(13, i => {
      // The thirteen feathers fan evenly from -78 to 78 degrees; number 6 gets -78 + 78 = 0 and
      // stands upright. Each is drawn upwards from its root at 0, then placed at y 60, where the
      // body painted later hides the roots.
      const turn = -78 + i * 13;
      return moved(
        solid('M0 0C-26 -90 -30 -170 0 -196C30 -170 26 -90 0 0Z', i % 2 ? '#2E9A6A' : '#3AAE7A') +
          disc(0, -160, 16, 21, '#F2C23A', false) +
          disc(0, -158, 10, 14, '#1F5AC8', false),
        0,
        60,
        1,
        turn,
      );
    }) +
    line('M-16 120V146M16 120V146', '#C88A4A', 9) +
    joined([oval(0, 70, 46, 58), tube([0, 50, 30], [0, -20, 17], [0, -62, 22])], c) +
    line('M0 -82L-16 -112M0 -84V-118M0 -82L16 -112', INK, 5) +
    ball(-17, -114, 6, '#3AE0C0', false) +
    ball(0, -120, 6, '#3AE0C0', false) +
    ball(17, -114, 6, '#3AE0C0', false) +
    eye(-9, -66, 6) +
    eye(10, -66, 6) +
    solid('M-7 -56H7L0 -42Z', '#F2C86A'),
  // joined() takes raw path strings as well as ovals, so wings, body, head and ears become one
  // figure. Eyes and teeth must follow it or they would be covered.
  bat: (c = '#4A3A5A') =>
    joined(
      [
        'M0 -20C-40 -70 -100 -90 -190 -60C-160 -40 -160 -10 -164 20C-140 0 -116 6 -104 34C-86 10 -60 14 -44 40L0 50L44 40C60 14 86 10 104 34C116 6 140 0 164 20C160 -10 160 -40 190 -60C100 -90 40 -70 0 -20Z',
        oval(0, 10, 36, 52),
        oval(0, -36, 34, 32),
        'M-32 -44L-36 -96L-4 -62ZM32 -44L36 -96L4 -62Z',
      ],
      c,
    ) +
    ball(-13, -38, 9, '#FFE86A', false) +
    ball(13, -38, 9, '#FFE86A', false) +
    plain('M-12 -18L-8 -4L-4 -18ZM4 -18L8 -4L12 -18Z', '#FFFFFF'),
  // Each wing path holds the left and the right wing, and s mirrors the spots to match. Lower
  // wings and spots take their tones from c, so one colour recolours them together; the body stays
  // fixed.
  butterfly: (c = '#F2842E') =>
    solid(
      'M0 -10C-40 -120 -150 -150 -180 -100C-196 -40 -120 10 0 10ZM0 -10C40 -120 150 -150 180 -100C196 -40 120 10 0 10Z',
      c,
    ) +
    solid(
      'M0 6C-90 10 -140 60 -110 110C-80 150 -20 100 0 30C20 100 80 150 110 110C140 60 90 10 0 6Z',
      darker(c, 0.18),
    ) +
    [-1, 1]
      .map(
        s =>
          disc(s * 124, -84, 24, 18, paler(c, 0.6), false) +
          disc(s * 72, -50, 26, 17, paler(c, 0.4), false) +
          disc(s * 74, 82, 17, 17, paler(c, 0.6), false),
      )
      .join('') +
    line('M-6 -50C-16 -90 -34 -104 -50 -106M6 -50C16 -90 34 -104 50 -106', INK, 6) +
    joined([tube([0, -46, 12], [0, 20, 13], [0, 74, 7])], '#2A2030'),
  // The wings go first so that the body hides where they meet it. The CC at the end of their
  // colour is an opacity of 204 / 255, or 80 percent.
  bee: (c = '#F8C83A') =>
    disc(-20, -84, 60, 34, '#DCF0FFCC') +
    disc(50, -80, 52, 30, '#DCF0FFCC') +
    solid('M-120 10L-156 16L-118 30Z', INK) +
    joined([oval(-10, 14, 112, 72)], c) +
    line('M-70 -36C-84 0 -84 34 -68 64M-16 -54C-30 0 -30 40 -14 82M42 -44C30 0 30 36 44 70', INK, 24) +
    joined([oval(104, 4, 44, 46)], darker(c, 0.5)) +
    ball(118, -8, 15, '#FFFFFF') +
    eye(122, -8, 8) +
    line('M100 -42C104 -76 120 -84 136 -82M122 -36C134 -62 150 -66 164 -60', INK, 7),
  // The shell is painted after the legs and head and overlaps both. The marks after x and y in the
  // spot list only satisfy the type checker; each entry needs two numbers.
  ladybird: (c = '#D8342E') =>
    line('M-90 40L-130 74M-40 70L-60 114M50 70L70 114M96 40L130 74', INK, 12) +
    ball(108, 0, 44, '#221C28') +
    ball(124, -14, 10, '#FFFFFF', false) +
    solid('M-130 50C-130 -70 -50 -110 10 -106C70 -104 110 -60 110 50C50 76 -70 76 -130 50Z', c) +
    line('M-10 -106C-20 -40 -20 20 -10 66', INK, 8) +
    [
      [-76, -20],
      [-56, 34],
      [-40, -64],
      [46, -54],
      [36, 24],
      [80, 6],
    ]
      .map(([x, y]) => ball(x!, y!, 16, '#221C28', false))
      .join(''),
  // Each wing is drawn upwards from its root and then turned into place, before the body, which
  // covers the roots.
  dragonfly: (c = '#2EA8B8') =>
    [-1, 1]
      .map(
        s =>
          disc(0, 0, 0, 0, c, false) +
          moved(disc(0, -90, 24, 92, '#D0F2FFCC'), 20, -10, 1, s * 62) +
          moved(disc(0, -80, 22, 80, '#D0F2FFCC'), -14, -6, 1, s * 104),
      )
      .join('') +
    joined([tube([40, 0, 22], [0, 0, 20], [-40, 4, 11], [-170, 20, 8]), oval(64, 0, 26, 24)], c) +
    ball(74, -14, 14, '#D8342E') +
    ball(74, 14, 14, '#D8342E'),
  // Four pairs of legs, mirrored by s. The term with i - 1.5 lets the two middle pairs reach x 135
  // and the outer ones 125. The body's two balls come later and hide the inner ends.
  spider: (c = '#3A3040') =>
    times(4, i =>
      [-1, 1]
        .map(s =>
          line(
            `M${s * 30} ${i * 14 - 10}Q${s * (90 + i * 6)} ${-100 + i * 44} ${s * (140 - Math.abs(i - 1.5) * 10)} ${-20 + i * 46}`,
            INK,
            13,
          ),
        )
        .join(''),
    ) +
    ball(0, 44, 66, c) +
    ball(0, -34, 40, c) +
    plain('M0 14L20 44L0 74L-20 44Z', '#D8342E') +
    ball(-15, -46, 10, '#FFFFFF', false) +
    ball(15, -46, 10, '#FFFFFF', false) +
    ball(-14, -45, 5, INK, false) +
    ball(16, -45, 5, INK, false),
  // The middle oval ends at x 36 and the head begins at 42; the thin tube from -60 to 60 closes
  // that gap.
  ant: (c = '#6A2E22') =>
    line('M-30 20L-70 90M0 20L0 96M30 20L70 90M-20 10L-60 -60M10 10L30 -70M100 -30L130 -80M110 -24L156 -60', INK, 10) +
    joined([oval(-90, 6, 66, 46), oval(0, 10, 36, 28), oval(84, -6, 42, 36), tube([-60, 8, 10], [60, 6, 10])], c) +
    eye(98, -14, 9),
  // The colour applies to the shell; the body keeps its own. The shell is a named part painted
  // over the body, with its spiral inside the same group.
  snail: (c = '#C87A3A') =>
    joined([tube([-150, 136, 10], [-60, 128, 24], [60, 126, 26], [120, 70, 22], [136, 30, 26])], '#E8D0A0') +
    line('M130 10L116 -34M146 10L160 -30', INK, 12) +
    ball(114, -38, 10, '#E8D0A0') +
    ball(162, -34, 10, '#E8D0A0') +
    part(
      'shell',
      ball(-20, 30, 92, c) +
        line('M-100 60C-110 -40 20 -70 40 10C54 76 -50 86 -56 30C-56 -6 -10 -10 -8 24', darker(c, 0.5), 12),
    ) +
    line('M150 44C144 52 138 52 130 50', INK, 5),
  // One tube runs from the tail tip, 4 thick, through the coils to the head at 26. The spots take
  // x and y from two parallel lists, so both need nine entries in matching order: spot 3 lies at
  // [66, 122].
  snake: (c = '#5AA84A') =>
    joined(
      [
        tube(
          [-150, 120, 4],
          [-90, 130, 15],
          [0, 132, 20],
          [90, 118, 22],
          [90, 74, 22],
          [0, 70, 22],
          [-70, 52, 22],
          [-60, 4, 21],
          [10, -6, 20],
          [60, -30, 19],
          [56, -84, 20],
          [70, -110, 26],
        ),
      ],
      c,
    ) +
    times(9, i =>
      disc(
        [-80, -30, 20, 66, 60, 0, -50, -30, 30][i]!,
        [130, 132, 130, 122, 74, 70, 54, 2, -12][i]!,
        11,
        8,
        paler(c, 0.5),
        false,
      ),
    ) +
    line('M92 -104L126 -98L144 -110M126 -98L142 -86', '#D8342E', 6) +
    eye(80, -120, 8),
  // Legs, head and tail are painted first and tucked under the shell, which alone takes the
  // colour.
  turtle: (c = '#4A9A5A') =>
    joined(
      [
        tube([-70, 100, 20], [-84, 136, 18]),
        tube([70, 100, 20], [84, 136, 18]),
        tube([90, 80, 20], [140, 30, 24], [158, 20, 30]),
        tube([-110, 110, 12], [-150, 124, 3]),
      ],
      '#A8C86A',
    ) +
    solid('M-126 104C-130 -30 110 -40 122 104C60 122 -70 122 -126 104Z', c) +
    line(
      'M-60 20L-20 -10H30L64 24L40 66H-40ZM-60 20L-104 40M-20 -10L-26 -30M30 -10L40 -26M64 24L104 46M40 66L52 110M-40 66L-52 110',
      darker(c, 0.45),
      8,
    ) +
    eye(168, 12, 7) +
    line('M156 36C166 42 176 40 184 34', INK, 5),
  owlet: (c = '#B88A5A') =>
    disc(0, 40, 80, 100, c) +
    ball(-34, -10, 34, '#FFF6DC') +
    ball(34, -10, 34, '#FFF6DC') +
    eye(-30, -8, 16) +
    eye(30, -8, 16) +
    solid('M-10 16H10L0 38Z', '#F2A03A'),
};

const fin = (d: string, c: string) => solid(d, c);

/**
 * These functions take a colour and nothing else; unlike the birds they have no gait or phase.
 */
export const swimmers = {
  // The fish is painted after the water, so the translucent blue does not tint it. The colour
  // applies to the fish, not the bowl.
  fishbowl: (c = '#F2842E') =>
    ball(0, 10, 140, '#D8F2FFAA') +
    plain('M-132 -30C-60 -14 60 -46 132 -30C150 60 100 148 0 148C-100 148 -150 60 -132 -30Z', '#7AC8ECAA') +
    solid('M54 46L104 10V86Z', c) +
    disc(0, 46, 66, 40, c) +
    eye(-34, 38, 9) +
    plain('M4 14C18 34 18 60 4 78L20 74C32 54 32 36 20 18Z', '#FFFFFFCC') +
    line('M-60 132C-64 110 -50 100 -56 80M70 126C78 108 62 100 70 84', '#4AA85A', 9) +
    disc(0, -112, 78, 15, '#E8F8FF') +
    line('M-104 -30C-100 -66 -84 -84 -66 -94', '#FFFFFF', 11),

  // The back fin comes before the body, which hides its base; the lower fin comes after the belly
  // and lies over it.
  shark: (c = '#6A8098') =>
    fin('M-10 -50C0 -110 30 -134 60 -140C50 -100 56 -70 70 -44Z', c) +
    fin(
      'M-150 0C-180 -60 -200 -90 -226 -104C-206 -50 -206 -20 -200 4C-214 30 -220 56 -222 78C-190 60 -166 30 -146 14Z',
      c,
    ) +
    joined([tube([-160, 4, 8], [-80, 2, 36], [40, 0, 56], [130, -4, 40], [190, -10, 14])], c) +
    plain('M-120 18C-40 66 90 70 180 4C120 20 60 24 0 24C-50 24 -90 20 -120 18Z', '#F4F6FA') +
    fin('M20 44C10 90 -10 110 -34 118C-40 84 -30 56 -14 40Z', c) +
    solid('M96 22C120 34 146 30 166 12L150 36L140 24L128 40L118 28L106 38Z', '#FFFFFF') +
    eye(136, -16, 9) +
    line('M64 -20C58 -4 58 10 64 22M80 -20C74 -4 74 10 80 22', INK, 5),
  whale: (c = '#3E6AA8') =>
    line('M40 -100C30 -150 0 -160 -20 -150M40 -100C50 -150 80 -160 100 -150', '#D8F2FF', 13) +
    joined(
      [
        tube([-190, -40, 12], [-130, 10, 36], [-20, 20, 84], [90, 14, 90]),
        'M-180 -30C-230 -40 -250 -80 -246 -100C-210 -100 -190 -80 -182 -56C-174 -84 -150 -104 -120 -104C-124 -66 -150 -36 -180 -30Z',
      ],
      c,
    ) +
    plain('M-90 60C-20 110 110 124 172 40C120 60 60 62 0 56C-40 52 -70 50 -90 60Z', '#E4EEFA') +
    line('M-20 66C0 84 20 92 40 96M30 66C46 80 70 86 90 86M90 62C100 70 120 72 136 68', '#7A9AC4', 5) +
    eye(118, 14, 10) +
    fin('M10 74C0 120 -30 130 -60 124C-50 96 -30 76 -14 66Z', c),
  // The snout is a second tube that starts inside the front end of the body, so the two meet
  // without a gap.
  dolphin: (c = '#6A9AC8') =>
    fin('M-4 -64C0 -110 -20 -130 -44 -136C-46 -100 -50 -76 -60 -50Z', c) +
    joined(
      [
        tube([-170, 70, 9], [-110, 20, 26], [-20, -16, 50], [70, 0, 44], [116, 26, 26]),
        tube([116, 30, 17], [172, 54, 10]),
        'M-166 70C-200 60 -222 74 -230 96C-200 96 -186 100 -176 94C-170 116 -176 134 -184 146C-150 138 -140 104 -150 78Z',
      ],
      c,
    ) +
    plain('M-60 20C0 54 80 66 150 56C110 40 60 30 0 20C-30 14 -50 14 -60 20Z', '#F0F6FC') +
    fin('M20 28C20 70 0 92 -20 100C-26 70 -20 44 -10 26Z', c) +
    eye(96, 8, 9) +
    line('M120 44C136 54 150 56 168 58', INK, 5),
  octopus: (c = '#C85A8A') =>
    joined(
      [
        ...each(6, i => {
          // Runs from -2.5 to 2.5 in steps of 1, so the arms mirror each other and none hangs in
          // the middle.
          const s = i - 2.5;
          // The arms spread as they go down, and their tips turn left for even i and right for odd
          // i. The outermost end at x -155 - 28 = -183 and 155 + 28 = 183, which keeps both sides
          // equal.
          return `${tube([s * 22, 30, 22], [s * 46, 84, 18], [s * 62, 124, 13], [s * 62 + (i % 2 ? 28 : -28), 140, 6])}`;
        }),
        oval(0, -50, 88, 94),
      ],
      c,
    ) +
    ball(-32, -30, 24, '#FFFFFF') +
    ball(32, -30, 24, '#FFFFFF') +
    eye(-28, -28, 12) +
    eye(36, -28, 12) +
    line('M-18 14C-6 24 6 24 18 14', INK, 6) +
    ball(-44, -96, 12, paler(c), false) +
    ball(-14, -116, 8, paler(c), false) +
    ball(40, -100, 10, paler(c), false),
  // Five tentacles hang 35 apart, from x -70 to 70. They start above the bell's lower edge and are
  // drawn first, so the bell covers their tops.
  jellyfish: (c = '#C88AF0') =>
    times(5, i =>
      pipe(`M${-70 + i * 35} -10C${-90 + i * 35} 40 ${-40 + i * 35} 80 ${-70 + i * 35} 150`, paler(c, 0.3), 9),
    ) +
    solid(
      'M-110 0C-116 -100 -60 -150 0 -150C60 -150 116 -100 110 0C90 20 70 -6 46 8C24 22 -24 22 -46 8C-70 -6 -90 20 -110 0Z',
      c,
    ) +
    line('M-76 -50C-70 -90 -46 -112 -20 -118', '#FFFFFFBB', 13),
  // Legs and arms come before the claws and the body, which cover their ends; the eye stalks
  // follow the body so that they stand in front of it.
  crab: (c = '#E0502E') =>
    line('M-80 60L-140 90L-150 130M-60 80L-110 120L-114 144M80 60L140 90L150 130M60 80L110 120L114 144', INK, 15) +
    pipe('M-84 20C-140 10 -150 -30 -136 -56M84 20C140 10 150 -30 136 -56', c, 20) +
    solid(
      'M-136 -40C-190 -60 -180 -130 -130 -132L-136 -92L-104 -120C-84 -90 -96 -50 -136 -40ZM136 -40C190 -60 180 -130 130 -132L136 -92L104 -120C84 -90 96 -50 136 -40Z',
      c,
    ) +
    disc(0, 44, 108, 62, c) +
    line('M-30 -10V-40M30 -10V-40', INK, 13) +
    ball(-30, -50, 17, '#FFFFFF') +
    ball(30, -50, 17, '#FFFFFF') +
    eye(-28, -50, 8) +
    eye(32, -50, 8) +
    line('M-28 54C-12 70 12 70 28 54', INK, 7),
  // Seen from above and mirrored about y 0: claws, feelers and eyes come in pairs with opposite y.
  // A change on one side needs the same on the other.
  lobster: (c = '#D83A2E') =>
    pipe('M60 -20C110 -50 130 -60 150 -90M60 20C110 50 130 60 150 90', c, 15) +
    solid(
      'M140 -80C110 -130 150 -170 190 -160L166 -126L204 -130C206 -90 180 -70 140 -80ZM140 80C110 130 150 170 190 160L166 126L204 130C206 90 180 70 140 80Z',
      c,
    ) +
    line('M90 -10C150 -20 190 -20 226 -40M90 10C150 20 190 20 226 40', INK, 6) +
    solid('M-150 0L-214 -50L-200 0L-214 50Z', c) +
    joined([tube([-160, 0, 22], [-60, 0, 36], [40, 0, 46], [90, 0, 28])], c) +
    line('M-130 -24V24M-96 -30V30M-60 -34V34M-24 -38V38', INK, 6) +
    eye(92, -17, 9) +
    eye(92, 17, 9),
  // The tube's points run from the curled tail tip up to the head, and their thickness swells to
  // 40 at the belly. Snout, crown and back fin join the same figure.
  seahorse: (c = '#F2A83A') =>
    joined(
      [
        tube(
          [40, 120, 6],
          [60, 96, 8],
          [34, 76, 10],
          [4, 100, 14],
          [-20, 60, 26],
          [-8, 0, 40],
          [10, -50, 24],
          [0, -96, 30],
        ),
        tube([10, -92, 22], [60, -76, 11], [86, -72, 12]),
        'M-30 -116L-20 -150L0 -126L20 -150L26 -112Z',
        'M-40 -20L-86 -10L-76 30L-40 30Z',
      ],
      c,
    ) +
    eye(16, -102, 9) +
    line('M0 -20C14 -14 24 -14 32 -18M-6 8C10 14 22 14 32 8M-12 34C2 40 10 40 16 36', darker(c, 0.45), 6),
  // The outline has ten corners 36 degrees apart, with radius 150 for even ones and 62 for odd
  // ones. Subtracting a quarter turn puts the first at [0, -150], pointing up; the next is near
  // [36.4, -50.2]. The first corner has no L because the M stands before it.
  starfish: (c = '#F2845A') =>
    joined(
      [
        `M${times(10, i => {
          const a = (i / 10) * Math.PI * 2 - Math.PI / 2;
          const r = i % 2 ? 62 : 150;
          return `${i ? 'L' : ''}${Math.cos(a) * r} ${Math.sin(a) * r}`;
        })}Z`,
      ],
      c,
    ) +
    times(5, i => {
      // Steps of 72 degrees from the same upward start, so each dot lies on the axis of an arm and
      // not in a notch.
      const a = (i / 5) * Math.PI * 2 - Math.PI / 2;
      return ball(Math.cos(a) * 64, Math.sin(a) * 64, 9, paler(c, 0.6), false);
    }),
  // The ribs fan out from one point at the bottom, and the base is painted last to cover where
  // they meet.
  shell: (c = '#F2B8A8') =>
    solid('M0 120C-60 110 -150 20 -130 -50C-90 -120 90 -120 130 -50C150 20 60 110 0 120Z', c) +
    line('M0 112L-96 -64M0 112L-50 -96M0 112V-106M0 112L50 -96M0 112L96 -64', darker(c, 0.3), 8) +
    solid('M-40 110H40L28 142H-28Z', darker(c, 0.12)),
  // Flipper and tail are joined with the body into one figure; the nose and whiskers are laid over
  // the head afterwards.
  seal: (c = '#8A92A4') =>
    joined(
      [
        tube([-170, 120, 14], [-100, 116, 34], [0, 90, 58], [60, 20, 46], [76, -30, 40]),
        tube([30, 110, 18], [90, 140, 10]),
        'M-160 120L-220 92L-212 146Z',
      ],
      c,
    ) +
    eye(90, -40, 10) +
    ball(112, -20, 10, INK, false) +
    line('M106 -8L150 -6M104 0L144 14', INK, 4),
};
