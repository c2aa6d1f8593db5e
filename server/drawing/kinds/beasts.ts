/*
 * Turns a kind of animal, a colour, a pose and a moment of the step into SVG markup, on a ground
 * that lies at y 150. The four-legged kinds are tables of measures, and beast reads one of them:
 * it settles the pose, places hips, shoulders and head, then paints layer upon layer, handing the
 * same At to the table's hooks for marks, horns and wings. Sleepers without hooves go to curled
 * instead. beasts wraps each table in a function, beastSkull runs the same drawing only to learn
 * where the head is, and apes holds figures with fixed coordinates that bypass beast.
 */
import { mix } from '../../../assets/src/lib/colour';
import {
  ball,
  darker,
  disc,
  each,
  eye,
  INK,
  type Joint,
  joined,
  line,
  moved,
  oval,
  paler,
  part,
  plain,
  solid,
  times,
  tube,
} from './strokes';

/**
 * What an animal does: whatever is said of it, `run` also when it jumps and flies. Its head is up when it howls, and on
 * the ground when it eats or drinks.
 */
export type Gait = 'stand' | 'run' | 'lie' | 'sleep' | 'sit' | 'howl' | 'graze';

/**
 * The measures of one kind, in drawing units with y growing downwards. The poses are all derived
 * from these numbers, so changing one of them moves the standing, running, lying, sitting and
 * sleeping animal alike.
 */
interface Beast {
  /**
   * Used when no colour is asked for. isDark and hairOn read colours by character position, so it
   * has to be a hash followed by six hex digits.
   */
  coat: string;
  /** From the hips to the shoulders, and half the height of the trunk. */
  long: number;
  deep: number;
  /**
   * What shows below the trunk. A standing animal has its hips and shoulders at leg + 0.9 deep
   * above the ground: 92 + 37.8 = 129.8 for the wolf.
   */
  leg: number;
  /** Half the width of a leg. */
  thick: number;
  /** Where the head is, seen from the shoulders. */
  neck: [x: number, y: number, r: number];
  /**
   * The skull's radius. Ears, horns, manes and face marks are multiples of it, so they grow along
   * with it.
   */
  head: number;
  /** How far the nose stands out, how thick it is, and how far it hangs. */
  nose: [long: number, r: number, down: number];
  /**
   * A key of the outlines below. With 'none' the table's own hooks have to draw the ears, and
   * curled then also keeps what those hooks return.
   */
  ears: keyof typeof ears;
  /** Seen from the hips. */
  tail?: Joint[];
  /** Instead of the coat's. */
  tailColour?: string | ((coat: string) => string);
  /** A mane all around the head. */
  ruff?: string;
  /**
   * A second colour over the lower part of the nose. It is left out while howling, when the open
   * mouth takes that place.
   */
  muzzle?: string;
  /** Long hairs beside a short nose. */
  isCat?: boolean;
  /**
   * More than a colour: whoever has it lies down when told to sit, sleeps on folded legs instead
   * of curled up, and gets narrower feet and a deeper belly line.
   */
  hoof?: string;
  /** Drawn on the trunk and the neck; what lies behind everything. */
  marks?: (at: At) => string;
  behind?: (at: At) => string;
  /**
   * Painted last, over the eye and nose that beast has already drawn. A hook that covers the face
   * has to draw the eye again itself.
   */
  front?: (at: At) => string;
}

/**
 * The finished pose as the hooks see it. It is built after the gait is settled, so a hook that
 * measures from these points follows the animal when it lies down.
 */
interface At {
  /** The middle of the skull and its size, the shoulders, the hips and the trunk's half height. */
  x: number;
  y: number;
  r: number;
  shoulder: [number, number];
  hip: [number, number];
  deep: number;
  /**
   * The colour really painted, after a request has replaced the table's coat and a black one has
   * been lightened.
   */
  coat: string;
  /** How far it is with a step, or with a beat of its wings. */
  phase?: number;
}

/** An ear at the skull's middle, for a skull of 1. */
const ears = {
  none: '',
  point: 'M-0.78 -0.35C-0.9 -1.1 -0.72 -1.6 -0.5 -2C-0.1 -1.6 0.2 -1.1 0.22 -0.72Z',
  round: 'M-0.85 -0.55C-1.2 -1.3 -0.3 -1.75 0.02 -0.85Z',
  long: 'M-0.45 -0.6C-1.5 -1.7 -1.5 -3 -0.95 -3.3C-0.35 -3 -0.05 -1.8 0.12 -0.75Z',
  flop: 'M-0.35 -0.85C-1 -1 -1.35 0.1 -1.05 1.05C-0.55 1.25 -0.15 0.4 0 -0.6Z',
  leaf: 'M-0.5 -0.5C-1.2 -0.75 -1.75 -1.25 -1.85 -1.55C-1.2 -1.75 -0.4 -1.5 -0.1 -0.85Z',
  horse: 'M-0.55 -0.6C-0.75 -1.2 -0.6 -1.7 -0.4 -1.95C-0.05 -1.6 0.1 -1.1 0.05 -0.8Z',
  big: 'M-0.1 -0.7C-0.9 -1.6 -2.3 -1.2 -2.2 0.2C-2.1 1.4 -1.3 1.9 -0.75 1.6C-0.5 1 -0.2 0.5 0 0.2Z',
};

/**
 * t is not held to 0..1: spots passes values from -0.05 to 1.05 to reach slightly past the hips
 * and the shoulders.
 */
const between = (a: number, b: number, t: number) => a + (b - a) * t;

/** Where a leg is while its owner runs: how far out, and how high, in lengths of a leg. */
function strideAt(isFar: boolean, phase: number | undefined): [out: number, up: number] {
  // Without a phase the run is one frozen stride. For a leg of 92 the near foot is 78.2 out and
  // 25.8 up, the far one 46 out and 3.7 up.
  if (phase === undefined) return isFar ? [0.5, 0.04] : [0.85, 0.28];
  // One phase unit is a whole turn, so phase 0 and 1 give the same picture. The far legs are 0.4
  // of a turn ahead, which keeps them from hiding behind the near ones.
  const turn = (phase + (isFar ? 0.4 : 0)) * 2 * Math.PI;
  // The maximum cuts off the lower half of the circle, so a foot never sinks below the ground. At
  // phase 0.25 the near foot is 0 out and 0.26 up, at 0.75 it is 0 out and 0 up.
  return [0.68 * Math.cos(turn), 0.26 * Math.max(0, Math.sin(turn))];
}

/**
 * All three channels have to be below 60. '#2E2A3A' gives 46, 42 and 58 and counts as dark, while
 * one brighter channel is enough to say no. Text that isn't hex parses to NaN, and that compares
 * as false.
 */
const isDark = (colour: string) => [1, 3, 5].every(at => Number.parseInt(colour.slice(at, at + 2), 16) < 0x3c);

/** An animal on four legs, looking to the right. */
export function beast(own: Beast, asked = own.coat, wanted: Gait = 'stand', phase?: number): string {
  // A black coat still shows what is under it.
  const colour = isDark(asked) ? mix(asked, '#5A5870', 0.35) : asked;
  // Degrees, as SVG turns them: a negative angle lifts the nose, a positive one lowers it. Zero
  // doubles as "the head isn't turned" in the tests below.
  const nod = wanted === 'howl' ? -58 : wanted === 'graze' ? 48 : 0;
  // From here on gait is never 'howl' or 'graze', because both stand on their legs and differ only
  // in the head. Code that asks about the head has to test wanted instead.
  const gait = own.hoof && wanted === 'sit' ? 'lie' : nod ? 'stand' : wanted;
  const { long, deep, leg, thick, neck, head, nose, tail, marks, behind, front, hoof } = own;
  const isDown = gait === 'lie' || gait === 'sleep';
  // How high hips and shoulders are. The wolf stands at 129.8 and lies at 42 * 0.92 = 38.6, so
  // that its trunk rests on the ground.
  const up = isDown ? deep * 0.92 : leg + deep * 0.9;
  const half = long / 2;
  // Sitting pulls the shoulders back and up. For the wolf they go from (75, 20.2) to (33.75, 5.5).
  const shoulder: [number, number] = gait === 'sit' ? [half * 0.45, 150 - up - deep * 0.35] : [half, 150 - up];
  // Sitting puts the hips just above the ground and a little forward, at (-41.25, 110.1) for the
  // wolf, which gives the back its slope.
  const hip: [number, number] = gait === 'sit' ? [-half * 0.55, 150 - deep * 0.95] : [-half, 150 - up];
  const [sx, sy] = shoulder;
  const [hx, hy] = hip;
  const t = thick;
  // The middle of a foot, not its sole. A paw is 0.66 t high on either side, so its lower edge
  // comes out at about 150.
  const foot = 150 - t * 0.62;
  // A paw reaches further forward than a hoof, so its middle is shifted by 0.5 t instead of 0.15
  // t.
  const paw = (x: number, y: number) => oval(x + t * (hoof ? 0.15 : 0.5), y, t * (hoof ? 0.8 : 1.05), t * 0.66);

  /** The far legs stand a little apart from the near ones. */
  const legs = (isFar: boolean): string[] => {
    // Far legs are shifted to the right by almost the width of a leg. The same shift serves all
    // poses, so the pair never falls together completely.
    const by = isFar ? t * 1.9 : 0;
    // Lying: a foreleg stretched out in front of the shoulders, then the thigh as an oval, then
    // the hind foot along the ground beneath it.
    if (isDown)
      return [
        tube([sx, sy + deep * 0.45, t * 1.1], [sx + t * 3.4 + by, foot, t * 0.75]),
        oval(hx + by, 150 - deep * 0.62, deep * 0.66, deep * 0.6),
        tube([hx + by, foot, t * 0.8], [hx + deep * 1.05 + by, foot, t * 0.72]),
      ];
    // Sitting: the foreleg stays nearly upright from the raised shoulders, while thigh and hind
    // foot lie beside the lowered hips. Hoofed animals don't get here, as their sitting has become
    // lying.
    if (gait === 'sit')
      return [
        tube(
          [sx + by, sy + deep * 0.3, t * 1.25],
          [sx + t * 0.6 + by, between(sy, foot, 0.6), t * 0.85],
          [sx + t * 0.5 + by, foot, t * 0.72],
        ),
        paw(sx + t * 0.5 + by, foot),
        oval(hx + deep * 0.2 + by, 150 - deep * 0.72, deep * 0.72, deep * 0.7),
        tube([hx + deep * 0.2 + by, foot, t * 0.8], [hx + deep * 1.1 + by, foot, t * 0.75]),
      ];
    // strideAt answers in lengths of a leg, so both values are multiplied here. Inside the
    // callback, part is a number and hides the imported function of that name.
    const [stride, rise] =
      gait === 'run' ? (strideAt(isFar, phase).map(part => part * leg) as [number, number]) : [0, 0];
    // The hind foot swings against the front one, at 0.95 of its stride, so the legs spread and
    // close together. Standing still, it is set half a t back instead.
    const [fx, rx] = [sx + by * 0.7 + stride, hx + by - stride * 0.95 - (stride ? 0 : t * 0.5)];
    // The front leg has one joint between shoulder and foot. The hind leg has two: the knee is
    // pushed forward by 0.95 t and the hock back by 0.75 t, which makes its bend. Both feet share
    // one rise.
    return [
      tube(
        [sx, sy + deep * 0.25, t * 1.4],
        [between(sx + by, fx, 0.55) + stride * 0.12, between(sy + deep * 0.3, foot - rise, 0.5), t * 0.85],
        [fx, foot - rise, t * 0.66],
      ),
      paw(fx, foot - rise),
      tube(
        [hx, hy + deep * 0.1, Math.min(deep * 0.8, t * 2.1)],
        [between(hx + by, rx, 0.4) + t * 0.95, between(hy + deep * 0.3, foot - rise, 0.4), t * 1.12],
        [between(hx + by, rx, 0.75) - t * 0.75, between(hy + deep * 0.3, foot - rise, 0.66), t * 0.72],
        [rx, foot - rise, t * 0.66],
      ),
      paw(rx, foot - rise),
    ];
  };

  const isAsleep = gait === 'sleep';
  // Leaves before any head or body is worked out, since curled has its own geometry. Below this
  // line isAsleep therefore means a hoofed animal with its head on the ground.
  if (isAsleep && !hoof) return curled(own, colour);
  const isGrazing = wanted === 'graze';
  // A grazing head has to come clear of the chest, so the larger reach wins. The wolf uses 42 +
  // 32.4 = 74.4 rather than 65, the giraffe its neck with 92.5 rather than 57.8.
  const x = isGrazing ? sx + Math.max(deep + head * 0.9, neck[0] * 1.25) : sx + neck[0] * (isAsleep ? 1.15 : 1);
  // The grazing head is held up by part of the nose's length, because the nose points down from
  // it. Otherwise the skull's middle stays at least 1.3 radii above the ground: the lying hedgehog
  // would come to 117.5 and is held at 114.9.
  const y = isAsleep
    ? 150 - head * 1.02
    : isGrazing
      ? 150 - head * 1.1 - nose[0] * 0.7
      : Math.min(150 - head * 1.3, sy + neck[1] * (isDown ? 0.8 : 1));
  /** Whatever belongs to the head turns with it. */
  const tilted = (drawing: string) => (nod ? `<g transform="rotate(${nod} ${x} ${y})">${drawing}</g>` : drawing);
  // The same turn as tilted, but worked out in numbers, so that the nose can go into one outline
  // with the neck and the trunk. Both have to use the same angle and centre, or eye and nostril
  // part from the nose. The wolf's tip, 54.6 right and 10.5 below the skull's middle, comes to
  // 37.8 right and 40.7 above it when howling.
  const turned = ([px, py, r]: Joint): Joint => {
    const [sin, cos] = [Math.sin((nod * Math.PI) / 180), Math.cos((nod * Math.PI) / 180)];
    return [x + (px - x) * cos - (py - y) * sin, y + (px - x) * sin + (py - y) * cos, r];
  };
  // One object for all the hooks, so marks, horns and wings agree about the pose. The phase is
  // undefined for a still picture, and wings are then fully spread.
  const at: At = { x, y, r: head, shoulder, hip, deep, coat: colour, phase };
  const far = darker(colour, 0.3);
  // The nose's end before the head is turned. Whatever uses these values passes through turned or
  // tilted exactly once.
  const [tip, down] = [x + head * 0.35 + nose[0], y + head * 0.18 + nose[2]];
  // The outlines are made for a skull of 1 and scaled up, so the stroke is divided by the same
  // factor and comes out 7 wide on small and large heads. For 'none' the empty outline ends it at
  // once, with an empty string.
  const ear = (shift: number, fill: string) =>
    ears[own.ears] &&
    `<g transform="translate(${x + shift} ${y}) scale(${head})"><path d="${ears[own.ears]}" fill="${fill}" stroke="${INK}" stroke-width="${7 / head}" stroke-linejoin="round"/></g>`;
  // The table's joints are moved to the rump, and their drop is halved when lying. The minimum
  // keeps each joint's lower edge on the ground: the lying horse's last joint would be at 168.9
  // and is held at 150 - 6 = 144.
  const tailAt = (tail ?? []).map(
    ([tx, ty, r]): Joint => [hx - deep * 0.7 + tx, Math.min(150 - r, hy - deep * 0.3 + ty * (isDown ? 0.5 : 1)), r],
  );
  // Trunk, neck and head as separate shapes for a single joined call together with the near legs,
  // so one colour and one outline hold for them all. The jaw is added only for howling.
  const body = [
    // Those who hunt are slim before the hips.
    tube(
      [hx - deep * 0.12, hy + deep * 0.04, deep * 0.92],
      [between(hx, sx, 0.36), between(hy, sy, 0.36) + deep * (hoof ? 0.08 : -0.08), deep * (hoof ? 0.92 : 0.8)],
      [between(hx, sx, 0.72), between(hy, sy, 0.72) + deep * 0.06, deep * 0.94],
      [sx + deep * 0.06, sy, deep * 0.98],
    ),
    tube(
      [sx - deep * 0.1, sy - deep * 0.1, deep * 0.82],
      [between(sx, x, 0.55), between(sy, y, 0.5), between(neck[2], deep * 0.7, 0.3)],
      [x - head * 0.15, y + head * 0.1, neck[2]],
    ),
    tube([x, y, head], turned([tip, down, nose[1]])),
    // Whoever howls has their mouth open.
    ...(wanted === 'howl'
      ? [tube([x, y + head * 0.2, head * 0.72], turned([tip - nose[0] * 0.3, down + nose[1] * 2.5, nose[1] * 0.56]))]
      : []),
  ];
  /** Where the thigh and the shoulder show, and the pale belly between them. */
  const muscles = () =>
    `<g opacity="0.32">${plain(tube([hx + deep * 0.7, hy + deep * 0.66, deep * 0.1], [between(hx, sx, 0.55), between(hy, sy, 0.5) + deep * 0.72, deep * 0.17], [sx - deep * 0.1, sy + deep * 0.76, deep * 0.14]), paler(colour, isDark(asked) ? 0.1 : 0.4))}</g>` +
    `<g opacity="0.55">${line(`M${hx + deep * 0.34} ${hy - deep * 0.5}C${hx + deep * 0.86} ${hy - deep * 0.1} ${hx + deep * 0.8} ${hy + deep * 0.5} ${hx + deep * 0.36} ${hy + deep * 1.02}M${sx - deep * 0.3} ${sy - deep * 0.34}C${sx - deep * 0.62} ${sy + deep * 0.1} ${sx - deep * 0.5} ${sy + deep * 0.5} ${sx - deep * 0.24} ${sy + deep * 0.8}`, darker(colour, 0.5), 5)}</g>`;
  // The order is the depth, since later markup covers earlier. Far legs, tail and far ear go under
  // the body; marks go over the coat but under the near ear and the face; front covers everything.
  // The ruff hides the head, which is why the head is joined once more right after it.
  return (
    (behind?.(at) ?? '') +
    joined(legs(true), far) +
    (tailAt.length ? part('tail', joined([tube(...tailAt)], tailOf(own, colour))) : '') +
    tilted(ear(head * 0.55, far)) +
    joined([...legs(false), ...body], colour) +
    (isDown || gait === 'sit' ? '' : muscles()) +
    (isDown
      ? line(
          `M${hx + deep * 0.75} ${150 - 4}C${hx + deep * 1.05} ${150 - deep * 0.7} ${hx + deep * 0.6} ${150 - deep * 1.3} ${hx} ${150 - deep * 1.25}`,
          darker(colour, 0.4),
          6,
        )
      : '') +
    (own.ruff ? ruffOf(at, own.ruff) + joined([tube([x, y, head], turned([tip, down, nose[1]]))], colour) : '') +
    (wanted === 'howl'
      ? tilted(
          plain(
            `M${x + head * 0.7} ${down + nose[1] * 0.6}L${tip + nose[1] * 0.2} ${down + nose[1] * 0.8}L${tip - nose[0] * 0.3} ${down + nose[1] * 2.1}Z`,
            '#6A1E2E',
          ),
        )
      : '') +
    (own.muzzle && wanted !== 'howl'
      ? tilted(
          plain(
            tube([x + head * 0.45, y + head * 0.5, head * 0.42], [tip, down + nose[1] * 0.15, nose[1] * 0.8]),
            own.muzzle,
          ),
        )
      : '') +
    (marks?.(at) ?? '') +
    (hoof && !isDown ? hooves(hoof, t, foot, { sx, hx, leg, gait, phase }) : '') +
    tilted(
      ear(0, colour) +
        (isAsleep
          ? line(`M${x + head * 0.2} ${y - head * 0.1}q${head * 0.2} ${head * 0.22} ${head * 0.42} 0`)
          : part('eyes', eye(x + head * 0.42, y - head * 0.18, Math.max(6, head * 0.17)))) +
        ball(tip + nose[1] * 0.62, down - nose[1] * 0.3, Math.max(5, nose[1] * 0.34), INK, false) +
        line(
          `M${tip + nose[1] * 0.5} ${down + nose[1] * 0.45}q${-nose[1] * 0.8} ${nose[1] * 0.45} ${-nose[1] * 1.5} ${-nose[1] * 0.05}`,
          INK,
          5,
        ),
    ) +
    (front?.(at) ?? '')
  );
}

/** Asleep, with the tail around the paws. */
function curled(
  { long, deep, head, nose: usual, tail = [], tailColour, muzzle, ears: kind, thick, behind, front, isCat }: Beast,
  colour: string,
) {
  // A cat's nose is nearly drawn in when it sleeps: the tomcat's 12 by 17 becomes 3.6 by 13.6.
  const nose: Beast['nose'] = isCat ? [usual[0] * 0.3, usual[1] * 0.8, usual[2]] : usual;
  // Half the width and half the height of the curled body. The wolf gets 63 + 31.5 = 94.5 by 60.9,
  // and the oval's middle lies about one half height above the ground.
  const [wide, high] = [long * 0.42 + deep * 0.75, deep * 1.45];
  // The head rests on the ground towards the right end of the body, no matter how long the neck
  // is.
  const [x, y] = [wide * 0.62, 150 - head * 1.02];
  const [tip, down] = [x + head * 0.4 + nose[0] * 0.9, y + head * 0.42 + nose[2] * 0.6];
  // The thickest joint decides how bushy the tail around the paws is, 34 for the fox. Without a
  // tail the list is empty and 0.7 of a leg's half width remains, so the maximum is never taken of
  // nothing.
  const bushy = Math.max(thick * 0.7, ...tail.map(([, , r]) => r));
  // Made like the ear of a waking animal, with the same even stroke, but laid back by 12 degrees.
  const ear = (shift: number, fill: string) =>
    ears[kind] &&
    `<g transform="translate(${x + shift} ${y}) rotate(-12) scale(${head})"><path d="${ears[kind]}" fill="${fill}" stroke="${INK}" stroke-width="${7 / head}" stroke-linejoin="round"/></g>`;
  // From the rump down to the ground and forward past the middle. The heights follow the
  // thickness, so a thin tail and a thick one both lie on the ground instead of in it.
  const brush = tube(
    [-wide * 0.8, 150 - high * 0.5, bushy * 0.7],
    [-wide * 0.72, 150 - bushy * 1.1, bushy],
    [-wide * 0.1, 150 - bushy * 0.95, bushy * 1.08],
    [wide * 0.36, 150 - bushy * 0.7, bushy * 0.66],
  );
  // Hooks written for a standing animal still need hips and shoulders, so both are put on top of
  // the curled back. There is no phase, hence wings at their full spread.
  const at: At = {
    x,
    y,
    r: head,
    shoulder: [wide * 0.24, 150 - high * 1.5],
    hip: [-wide * 0.4, 150 - high * 1.4],
    deep,
    coat: colour,
  };
  // Wings and horns stay where they are; what belongs to a tail lies with it.
  const [under, over] = [behind?.(at) ?? '', front?.(at) ?? ''];
  // Told by the ears alone: only kinds with 'none' keep what their hooks return. The hooks have
  // been called for the others too, and beastSkull depends on that call.
  const isWinged = kind === 'none';
  return (
    (isWinged ? under : '') +
    joined([oval(0, 150 - high * 0.98, wide, high)], colour) +
    line(
      `M${-wide * 0.3} ${150 - high * 1.5}C${-wide * 0.75} ${150 - high * 1.1} ${-wide * 0.6} ${150 - high * 0.5} ${-wide * 0.1} ${150 - high * 0.45}`,
      darker(colour, 0.35),
      6,
    ) +
    ear(head * 0.5, darker(colour, 0.3)) +
    joined(
      [
        tube([x, y, head], [tip, down, nose[1]]),
        tube([x - head * 0.7, 150 - thick * 0.6, thick * 0.6], [x + head * 0.5, 150 - thick * 0.56, thick * 0.56]),
      ],
      colour,
    ) +
    (muzzle
      ? plain(tube([x + head * 0.4, y + head * 0.66, head * 0.36], [tip, down + nose[1] * 0.2, nose[1] * 0.78]), muzzle)
      : '') +
    ear(0, colour) +
    line(`M${x + head * 0.12} ${y + head * 0.02}q${head * 0.24} ${head * 0.26} ${head * 0.5} ${head * 0.04}`, INK, 7) +
    ball(
      tip + nose[1] * 0.62,
      down - nose[1] * 0.25,
      Math.max(5, nose[1] * (isCat ? 0.26 : 0.36)),
      isCat ? '#E88A90' : INK,
      false,
    ) +
    (isCat
      ? line(
          `M${tip - 4} ${down + 4}l${head * 1.2} ${-head * 0.1}M${tip - 4} ${down + 12}l${head * 1.15} ${head * 0.25}`,
          INK,
          4,
        )
      : '') +
    (tail.length
      ? joined([brush], tailOf({ tailColour }, colour)) +
        (muzzle ? plain(oval(wide * 0.3, 150 - bushy * 0.72, bushy * 0.62), muzzle) : '')
      : '') +
    (isWinged ? over : '')
  );
}

/**
 * Caps the two near feet; the far legs get none. It is called after the marks, so neither coat nor
 * wool covers the caps.
 */
function hooves(
  colour: string,
  t: number,
  foot: number,
  { sx, hx, leg, gait, phase }: { sx: number; hx: number; leg: number; gait: Gait; phase?: number },
) {
  if (gait === 'sit') return '';
  // The same near stride as in legs, worked out again. A change to the swing there has to be made
  // here as well, or the hooves leave the feet while running.
  const [stride, rise] = gait === 'run' ? (strideAt(false, phase).map(part => part * leg) as [number, number]) : [0, 0];
  return [sx + stride, hx - stride * 0.95]
    .map(x => plain(`M${x - t * 0.62} ${foot - rise - t * 0.2}h${t * 1.5}l${t * 0.2} ${t * 0.85}h${-t * 1.9}Z`, colour))
    .join('');
}

/**
 * Eleven ovals at steps of 0.571, which is a full turn divided by 11, so the ring closes without a
 * gap. Its centre lies a little behind and below the skull's middle.
 */
const ruffOf = ({ x, y, r }: At, colour: string) =>
  joined(
    Array.from({ length: 11 }, (_, i) =>
      oval(x - r * 0.3 + Math.cos(i * 0.571) * r * 1.05, y + r * 0.2 + Math.sin(i * 0.571) * r * 1.1, r * 0.62),
    ),
    colour,
  );

/** Bands across the trunk and the neck. */
const stripes =
  (colour: string, count: number, width: number) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep, x, y, r }: At) =>
    times(count, i => {
      // The middle of band i within its equal share of the trunk: with 8 bands the first is at
      // 0.0625 and the last at 0.9375. This number hides the imported part.
      const part = (i + 0.5) / count;
      const [px, py] = [between(hx - deep * 0.5, sx + deep * 0.4, part), between(hy, sy, part)];
      // Bands get shorter towards both ends of the trunk. For the tiger's deep of 46 that is about
      // 34 near the middle and 28.5 for the first band.
      const tall = deep * (0.75 - Math.abs(part - 0.5) * 0.3);
      return line(
        `M${px} ${py - tall}q${(i % 2 ? 1 : -1) * 6} ${tall * 0.7} ${i % 2 ? -6 : 8} ${tall * (i % 2 ? 1.5 : 1.1)}`,
        colour,
        width,
      );
    }) +
    line(
      `M${x - r * 0.3} ${y - r * 0.85}l${r * 0.1} ${r * 0.45}M${x + r * 0.05} ${y - r * 0.92}l${r * 0.06} ${r * 0.42}M${x - r * 0.55} ${y + r * 0.3}h${r * 0.4}`,
      colour,
      width * 0.8,
    );
/**
 * Spots without any randomness: the index alone decides place and size, so the same animal gets
 * the same coat in every frame of a run.
 */
const spots =
  (colour: string, size: number, count = 18) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep }: At) =>
    times(count, i => {
      // The fraction left after each step jumps about the trunk instead of walking along it. For i
      // = 1 it is 0.8549, which becomes 0.89 of the way from hips to shoulders.
      const across = ((i * 0.7549 + 0.1) % 1) * 1.1 - 0.05;
      // From -0.675 to 0.675 of deep around the middle line, so spots keep off the upper and lower
      // edges of the trunk.
      const down = (((i * 0.5698) % 1) - 0.5) * 1.35;
      // Five widths take turns, from 0.8 to 1.28 of size, while the height stays at 0.8. Some
      // spots are therefore round and others longer than high.
      return disc(
        between(hx, sx, across),
        between(hy, sy, across) + down * deep,
        size * (0.8 + ((i * 7) % 5) * 0.12),
        size * 0.8,
        colour,
        false,
      );
    });
/**
 * Three fixed ovals, at the rump, on the flank and at the shoulders. They are measured from the
 * hips and the shoulders, so they stay on the trunk when the animal lies down.
 */
const patches =
  (colour: string) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep }: At) =>
    plain(oval(hx + deep * 0.2, hy - deep * 0.15, deep * 0.6, deep * 0.5), colour) +
    plain(oval(between(hx, sx, 0.62), sy + deep * 0.05, deep * 0.42, deep * 0.56), colour) +
    plain(oval(sx + deep * 0.3, sy - deep * 0.35, deep * 0.32, deep * 0.3), colour);

/**
 * Without a tailColour the default returns the coat itself. A function receives the colour being
 * painted, so a tail follows a requested colour, while a fixed string doesn't.
 */
const tailOf = ({ tailColour = coat => coat }: Pick<Beast, 'tailColour'>, coat: string) =>
  typeof tailColour === 'string' ? tailColour : tailColour(coat);

/** White horses have a white mane. */
const hairOn = (coat: string) => (/^#[d-f].[d-f].[d-f]/i.test(coat) ? mix(coat, '#8A86A0', 0.3) : '#2A1A18');

/** Hair from between the ears down the neck. */
const mane =
  (colour: string) =>
  ({ x, y, r, shoulder: [sx, sy], deep }: At) =>
    part(
      'mane',
      joined(
        [
          tube(
            [x + r * 0.3, y - r * 0.9, r * 0.35],
            [x - r * 0.7, y - r * 0.4, r * 0.5],
            [between(x, sx, 0.6) - r * 0.55, between(y, sy, 0.5), r * 0.6],
            [sx - deep * 0.5, sy - deep * 0.7, r * 0.3],
          ),
        ],
        colour,
      ),
    );

/**
 * The outlines are made for a skull of 40 and scaled to the real one. The unicorn's head of 30
 * gives 0.75, so its horn's point at (44, -134) lands 33 right of the middle and 100.5 above it.
 */
const horns = (d: string, colour: string) => (at: At) =>
  part('horn', `<g transform="translate(${at.x} ${at.y}) scale(${at.r / 40})">${solid(d, colour)}</g>`);

/**
 * Each branch is drawn twice, 24 wide in ink and 11 wide in brown on top, which leaves an edge of
 * 6.5 on both sides. Ink and brown alternate by branch, so the second branch's ink may cross the
 * first. All of it is made for a skull of 34.
 */
const antlers = ({ x, y, r }: At) =>
  part(
    'antlers',
    `<g transform="translate(${x} ${y}) scale(${r / 34})">${[
      'M-8 -28C-40 -60 -48 -96 -20 -134M-34 -74L-66 -96M-36 -100L-54 -128M-30 -56L0 -84',
      'M6 -30C16 -62 42 -80 44 -126M26 -66L58 -80M42 -96L70 -112',
    ]
      .map(d => line(d, INK, 24) + line(d, '#C8A070', 11))
      .join('')}</g>`,
  );

/**
 * Measured in skull radii from its middle, so it keeps its place at the mouth when head changes.
 */
const tusk = ({ x, y, r }: At) =>
  solid(
    `M${x + r * 0.55} ${y + r * 0.75}C${x + r * 0.9} ${y + r * 1.35} ${x + r * 1.5} ${y + r * 1.4} ${x + r * 1.8} ${y + r * 1.0}C${x + r * 1.4} ${y + r * 1.1} ${x + r * 1.1} ${y + r * 0.9} ${x + r * 0.95} ${y + r * 0.55}Z`,
    '#FFF8E4',
  );

/** How far wings are spread at a moment of their beat: whole, and at its other end turned down. */
export const beatOf = (phase: number | undefined) =>
  phase === undefined ? 1 : 0.35 + 0.65 * Math.cos(phase * 2 * Math.PI);

/** Wings of a dragon or a winged horse, one behind the body and one before it. */
const wing =
  (colour: string, isLeather: boolean) =>
  ({ shoulder: [sx, sy], deep, phase }: At) => {
    // Both outlines start at 0 0, the wing's root, and spread up and to the left. That origin
    // matters, because the beat squeezes the drawing towards it.
    const drawn = isLeather
      ? solid(
          'M0 0C-10 -80 -40 -150 -120 -190C-190 -170 -240 -130 -270 -70C-230 -84 -204 -72 -190 -40C-160 -66 -130 -50 -116 -16C-90 -40 -56 -30 -40 20Z',
          colour,
        ) +
        line('M-6 -8C-40 -90 -70 -140 -120 -190M-30 0C-70 -80 -90 -140 -120 -190C-150 -130 -180 -80 -190 -40', INK, 5)
      : solid(
          'M0 0C10 -90 -60 -190 -200 -200C-180 -180 -190 -170 -210 -160C-180 -146 -180 -136 -196 -122C-160 -112 -156 -100 -170 -84C-130 -80 -120 -60 -130 -44C-90 -40 -60 -10 -50 20Z',
          colour,
        ) + line('M-40 -20C-50 -80 -100 -130 -160 -150M-30 0C-60 -50 -90 -80 -130 -96', INK, 5);
    // The beat is a vertical scale about the root, applied before the wing is moved to the
    // shoulders. At phase 0 it is 1; at phase 0.5 it is -0.3, which mirrors the wing, so a tip 200
    // above the root hangs 60 below it.
    return part(
      'wings',
      moved(`<g transform="scale(1 ${beatOf(phase)})">${drawn}</g>`, sx - deep * 0.3, sy - deep * 0.5),
    );
  };

/**
 * Measures shared by several kinds. A table spreads them first and then names its own, so the
 * later key wins. The cast is needed because the inferred type would be number[][], which isn't a
 * list of Joint.
 */
const hound = {
  long: 150,
  deep: 42,
  leg: 92,
  thick: 15,
  head: 34,
  tail: [
    [0, 10, 12],
    [-40, 20, 20],
    [-86, 60, 18],
    [-110, 84, 6],
  ] as Joint[],
};
const feline = {
  long: 150,
  deep: 42,
  leg: 92,
  thick: 17,
  head: 40,
  tail: [
    [0, 10, 9],
    [-50, 50, 9],
    [-90, 20, 9],
    [-104, -30, 9],
  ] as Joint[],
};
/**
 * Spreading this makes an animal hoofed in all its poses, as the hoof colour comes with it. The
 * unicorn and the pig only replace the colour.
 */
const hoofed = { long: 150, deep: 46, leg: 110, thick: 14, head: 30, hoof: '#2A2028' };
const horseTail: Joint[] = [
  [6, 6, 10],
  [-30, 20, 18],
  [-46, 90, 22],
  [-34, 150, 6],
];
/**
 * Has a tail but no head. Kinds without a tail write tail: undefined after the spread, since
 * leaving the key out would let them inherit this one.
 */
const heavy = {
  long: 140,
  deep: 66,
  leg: 84,
  thick: 26,
  tail: [
    [0, 10, 6],
    [-14, 60, 5],
    [-10, 90, 8],
  ] as Joint[],
};
/**
 * Has neither head nor tail, so each kind brings its own head, and one that names no tail simply
 * has none.
 */
const small = { long: 70, deep: 48, leg: 30, thick: 13 };

/**
 * One table per kind. The key is the name that beasts offers and beastSkull looks up, so renaming
 * one changes both.
 */
const kinds = {
  wolf: {
    ...hound,
    coat: '#7A8090',
    neck: [52, -56, 26],
    head: 36,
    nose: [42, 13, 4],
    ears: 'point',
    muzzle: '#D8DCE2',
  },
  fox: {
    ...hound,
    coat: '#E0702A',
    leg: 70,
    thick: 12,
    neck: [50, -50, 22],
    nose: [42, 9, 6],
    ears: 'point',
    muzzle: '#FFF4E4',
    tail: [
      [0, 10, 12],
      [-50, 30, 30],
      [-110, 60, 34],
      [-160, 70, 8],
    ],
    // The white tip over the last two joints of the tail. The shift by 0.7 and 0.3 deep repeats
    // the one in tailAt, so a change to the fox's tail or to that shift has to be repeated here
    // for the standing animal.
    front: ({ hip: [hx, hy], deep }) =>
      plain(
        tube([hx - deep * 0.7 - 122, hy - deep * 0.3 + 62, 24], [hx - deep * 0.7 - 158, hy - deep * 0.3 + 70, 8]),
        '#FFF8EE',
      ),
  },
  hound: {
    ...hound,
    coat: '#B87A42',
    neck: [50, -58, 24],
    nose: [36, 17, 8],
    ears: 'flop',
    muzzle: '#F2DCC0',
    tail: [
      [0, 6, 9],
      [-40, -20, 9],
      [-60, -66, 7],
    ],
  },
  lion: {
    ...feline,
    coat: '#CC7F30',
    long: 160,
    neck: [58, -50, 30],
    head: 42,
    nose: [26, 22, 12],
    ears: 'round',
    muzzle: '#FFECC8',
    ruff: '#8A4A20',
    tail: [
      [0, 10, 8],
      [-50, 60, 8],
      [-96, 40, 8],
      [-112, 0, 16],
    ],
  },
  lioness: {
    ...feline,
    coat: '#C98A44',
    long: 160,
    neck: [56, -44, 30],
    nose: [26, 21, 10],
    ears: 'round',
    muzzle: '#FFF0D4',
  },
  tiger: {
    ...feline,
    coat: '#F08A2E',
    long: 165,
    deep: 46,
    neck: [56, -36, 32],
    head: 44,
    nose: [24, 23, 12],
    ears: 'round',
    muzzle: '#FFF8EC',
    marks: stripes('#1A1420', 8, 10),
  },
  leopard: {
    ...feline,
    coat: '#F0BE5A',
    long: 165,
    deep: 38,
    neck: [58, -40, 25],
    head: 36,
    nose: [24, 18, 10],
    ears: 'round',
    muzzle: '#FFF4DC',
    marks: spots('#3A2418', 7, 24),
  },
  panther: {
    ...feline,
    coat: '#2E2A3A',
    long: 165,
    deep: 38,
    neck: [58, -38, 25],
    head: 36,
    nose: [24, 18, 10],
    ears: 'round',
  },
  tomcat: {
    isCat: true,
    ...feline,
    coat: '#8A8CA0',
    long: 110,
    deep: 36,
    leg: 60,
    thick: 13,
    neck: [44, -40, 22],
    head: 38,
    nose: [12, 17, 10],
    ears: 'point',
    muzzle: '#F4F0F4',
  },
  bear: {
    ...heavy,
    coat: '#7A4E30',
    tail: undefined,
    long: 130,
    neck: [66, -30, 44],
    head: 46,
    nose: [36, 20, 10],
    ears: 'round',
    muzzle: '#C89A6A',
  },
  polarbear: {
    ...heavy,
    coat: '#F2F0EA',
    tail: undefined,
    long: 140,
    neck: [76, -26, 38],
    head: 40,
    nose: [40, 17, 8],
    ears: 'round',
  },
  panda: {
    ...heavy,
    coat: '#F8F6F2',
    tail: undefined,
    long: 100,
    deep: 62,
    leg: 60,
    neck: [52, -44, 44],
    head: 54,
    nose: [24, 21, 14],
    ears: 'none',
    // The dark patch covers the eye that beast has drawn, so a new one follows it. The ears are
    // balls here because the table says 'none'.
    front: ({ x, y, r }) =>
      plain(oval(x + r * 0.45, y - r * 0.1, r * 0.28, r * 0.34), '#1E1A26') +
      eye(x + r * 0.48, y - r * 0.14, 9) +
      ball(x - r * 0.5, y - r * 0.9, r * 0.34, '#1E1A26') +
      ball(x + r * 0.45, y - r * 0.95, r * 0.3, '#1E1A26'),
    // Dark legs and a dark band over the shoulders, painted over the white coat. The upper ends
    // follow the pose, while the lower ends are fixed at 124 and 126, just above the ground.
    marks: ({ shoulder: [sx, sy], deep, hip: [hx] }) =>
      plain(tube([sx - 6, sy - deep * 0.86, 20], [sx - 2, sy, 27], [sx, 124, 23]), '#1E1A26') +
      plain(tube([hx, sy + deep * 0.6, 26], [hx, 126, 23]), '#1E1A26'),
  },
  elephant: {
    ...heavy,
    coat: '#8E96A8',
    long: 130,
    deep: 78,
    leg: 88,
    thick: 29,
    neck: [92, -34, 46],
    head: 56,
    nose: [16, 20, 40],
    ears: 'none',
    // The trunk's first joint reaches over the eye that beast has drawn, so the eye is set again
    // after it. The big ear comes last; its stroke is divided by its scale of at.r / 1.1 and stays
    // 7 wide.
    front: at =>
      joined(
        [
          tube(
            [at.x + at.r * 0.7, at.y + at.r * 0.2, 27],
            [at.x + at.r * 1.35, at.y + at.r * 0.95, 21],
            [at.x + at.r * 1.3, at.y + at.r * 2.1, 15],
            [at.x + at.r * 1.75, at.y + at.r * 2.45, 11],
          ),
        ],
        at.coat,
      ) +
      tusk(at) +
      eye(at.x + at.r * 0.42, at.y - at.r * 0.25, 9) +
      moved(
        `<g transform="scale(${at.r / 1.1})"><path d="${ears.big}" fill="${darker(at.coat, 0.12)}" stroke="${INK}" stroke-width="${7 / (at.r / 1.1)}"/></g>`,
        at.x - at.r * 0.1,
        at.y,
      ),
  },
  rhino: {
    ...heavy,
    coat: '#9A9AA4',
    long: 150,
    deep: 68,
    leg: 62,
    neck: [84, 0, 40],
    head: 42,
    nose: [54, 25, 22],
    ears: 'horse',
    // The base spans 1.35 to 2.15 skull radii, which is 56.7 to 90.3 from the skull's middle and
    // lies around the nose's end at 68.7. It doesn't read nose, so a longer nose would grow out
    // from under it.
    front: ({ x, y, r }) =>
      solid(
        `M${x + r * 1.35} ${y + r * 0.1}C${x + r * 1.8} ${y - r * 0.6} ${x + r * 2} ${y - r} ${x + r * 2.05} ${y - r * 1.5}C${x + r * 2.45} ${y - r * 0.6} ${x + r * 2.3} ${y} ${x + r * 2.15} ${y + r * 0.4}Z`,
        '#E8E0D0',
      ),
  },
  hippo: {
    ...heavy,
    coat: '#9A8296',
    long: 140,
    deep: 74,
    leg: 40,
    neck: [86, -6, 46],
    head: 44,
    nose: [50, 40, 14],
    ears: 'round',
    muzzle: '#D0AEB8',
  },
  horse: {
    ...hoofed,
    coat: '#8A5A34',
    neck: [62, -92, 21],
    nose: [46, 15, 34],
    ears: 'horse',
    tail: horseTail,
    tailColour: hairOn,
    // The mane's colour is known only while drawing. hairOn sees the requested coat, so a horse
    // asked for in white gets light hair instead of the dark default.
    marks: at => mane(hairOn(at.coat))(at),
  },
  /** Where a centaur's own body begins, it ends. */
  steed: {
    ...hoofed,
    coat: '#8A5A34',
    neck: [16, -30, 30],
    head: 14,
    nose: [0, 12, 0],
    ears: 'none',
    tail: horseTail,
    tailColour: hairOn,
  },
  unicorn: {
    ...hoofed,
    coat: '#FBF6FF',
    neck: [62, -92, 21],
    nose: [46, 15, 34],
    ears: 'horse',
    tail: horseTail,
    tailColour: '#D89AF0',
    marks: mane('#D89AF0'),
    hoof: '#E8C25A',
    front: horns('M8 -36L44 -134L32 -28Z', '#FFD86A'),
  },
  pegasus: {
    ...hoofed,
    coat: '#FBF6FF',
    neck: [62, -92, 21],
    nose: [46, 15, 34],
    ears: 'horse',
    tail: horseTail,
    tailColour: '#C8D4F0',
    marks: mane('#C8D4F0'),
    behind: wing('#C8D4EC', false),
    front: wing('#FFFFFF', false),
  },
  /** The body of a lion, the head and the wings of an eagle. */
  griffin: {
    ...feline,
    coat: '#D8A04A',
    long: 160,
    neck: [56, -62, 28],
    head: 38,
    nose: [10, 16, 6],
    ears: 'point',
    tail: [
      [0, 10, 8],
      [-50, 60, 8],
      [-96, 40, 8],
      [-112, 0, 16],
    ],
    behind: wing('#9A7040', false),
    // The plumage covers the eye and the nostril that beast has put there. Beak, eye and brow
    // therefore have to follow it, and the near wing lies over them all.
    front: at =>
      joined(
        [oval(at.x - at.r * 0.2, at.y + at.r * 1.1, at.r * 0.95, at.r * 0.85), oval(at.x, at.y, at.r * 1.04, at.r)],
        '#FBF4E6',
      ) +
      horns('M18 -18C60 -24 84 4 72 40C58 22 44 18 20 22Z', '#F2B03A')(at) +
      eye(at.x + at.r * 0.3, at.y - at.r * 0.2, at.r * 0.18) +
      line(`M${at.x + at.r * 0.05} ${at.y - at.r * 0.55}L${at.x + at.r * 0.6} ${at.y - at.r * 0.32}`, INK, 7) +
      wing('#B8844A', false)(at),
  },
  zebra: {
    ...hoofed,
    coat: '#FBFAF6',
    leg: 96,
    neck: [58, -80, 23],
    nose: [42, 16, 30],
    ears: 'horse',
    tail: [
      [4, 6, 6],
      [-20, 40, 6],
      [-24, 90, 13],
    ],
    // Two hooks in one: each of them returns a function of the pose, and their markup is simply
    // added, the stripes over the mane.
    marks: at => mane('#221C28')(at) + stripes('#221C28', 9, 10)(at),
  },
  donkey: {
    ...hoofed,
    coat: '#9A8E8A',
    long: 130,
    leg: 84,
    neck: [54, -66, 22],
    nose: [42, 18, 28],
    ears: 'long',
    tail: [
      [4, 6, 6],
      [-18, 40, 6],
      [-22, 86, 12],
    ],
    muzzle: '#EFE6DC',
    marks: mane('#4A4044'),
  },
  deer: {
    ...hoofed,
    coat: '#B87844',
    long: 130,
    deep: 38,
    leg: 112,
    thick: 10,
    neck: [48, -80, 17],
    head: 26,
    nose: [36, 11, 14],
    ears: 'leaf',
    tail: [
      [0, 4, 10],
      [-14, 16, 10],
    ],
    behind: antlers,
  },
  fawn: {
    ...hoofed,
    coat: '#C8884E',
    long: 100,
    deep: 34,
    leg: 96,
    thick: 9,
    neck: [40, -66, 15],
    head: 28,
    nose: [26, 11, 10],
    ears: 'leaf',
    tail: [
      [0, 4, 10],
      [-14, 14, 10],
    ],
    marks: spots('#FFF2DC', 5, 14),
  },
  cow: {
    ...hoofed,
    coat: '#FBF8F4',
    deep: 56,
    leg: 76,
    thick: 17,
    neck: [72, -38, 30],
    head: 36,
    nose: [40, 23, 20],
    ears: 'leaf',
    muzzle: '#F2B8B8',
    tail: [
      [0, 0, 6],
      [-20, 60, 5],
      [-16, 104, 11],
    ],
    marks: patches('#2A2430'),
    front: horns('M-14 -34C-24 -60 -8 -78 4 -82C2 -64 10 -50 14 -38Z', '#F2E6CC'),
  },
  bull: {
    ...hoofed,
    coat: '#5A3428',
    long: 150,
    deep: 62,
    leg: 70,
    thick: 18,
    neck: [76, -24, 40],
    head: 38,
    nose: [38, 24, 22],
    ears: 'leaf',
    muzzle: '#8A6050',
    tail: [
      [0, 0, 6],
      [-22, 60, 5],
      [-18, 104, 12],
    ],
    front: horns('M-14 -32C-16 -76 20 -92 52 -86C26 -74 18 -56 20 -36Z', '#F2E6CC'),
  },
  sheep: {
    ...hoofed,
    coat: '#F6F2EA',
    long: 100,
    deep: 58,
    leg: 52,
    thick: 10,
    neck: [60, -34, 26],
    head: 28,
    nose: [26, 14, 14],
    ears: 'leaf',
    // Twelve tufts at steps of 0.524, a twelfth of a turn, ring the middle of the trunk. The wide
    // oval fills the ring, and one more tuft sits on the head. All go into one joined call, so the
    // wool reads as a single fleece.
    marks: ({ coat, hip: [hx, hy], shoulder: [sx, sy], deep, x, y, r }) =>
      joined(
        each(
          12,
          i =>
            `${oval((hx + sx) / 2 + Math.cos(i * 0.524) * deep * 1.4, (hy + sy) / 2 + Math.sin(i * 0.524) * deep * 0.74, deep * 0.44)}`,
        ).concat(oval((hx + sx) / 2, hy, deep * 1.5, deep * 0.8), oval(x - r * 0.4, y - r * 0.8, r * 0.7)),
        coat,
      ),
  },
  goat: {
    ...hoofed,
    coat: '#D8CCBC',
    long: 110,
    deep: 42,
    leg: 78,
    thick: 11,
    neck: [48, -58, 18],
    head: 28,
    nose: [36, 13, 18],
    ears: 'leaf',
    tail: [
      [0, 0, 8],
      [-16, -20, 7],
    ],
    // horns only returns a function, so it is called with the pose at once. The beard hangs from
    // the chin and is measured in skull radii.
    front: at =>
      horns('M-12 -32C-30 -84 -70 -92 -92 -74C-60 -76 -34 -56 10 -34Z', '#8A7460')(at) +
      solid(
        `M${at.x + at.r * 0.9} ${at.y + at.r * 1.1}l${at.r * 0.1} ${at.r * 1.2}l${at.r * 0.5} ${-at.r * 1.0}Z`,
        '#F2EADC',
      ),
  },
  pig: {
    ...hoofed,
    coat: '#F2A6AE',
    long: 116,
    deep: 58,
    leg: 42,
    thick: 15,
    neck: [64, -10, 44],
    head: 44,
    nose: [34, 21, 10],
    ears: 'leaf',
    hoof: '#7A4A54',
    tail: [
      [4, 10, 5],
      [-16, -6, 5],
      [-2, -22, 5],
      [-22, -30, 4],
    ],
  },
  camel: {
    ...hoofed,
    coat: '#BE8248',
    long: 150,
    deep: 46,
    leg: 110,
    thick: 13,
    neck: [84, -84, 16],
    head: 26,
    nose: [36, 15, 10],
    ears: 'round',
    tail: [
      [0, 0, 6],
      [-16, 50, 5],
      [-14, 70, 9],
    ],
    // The humps are painted after the trunk, and the oval in the coat's colour covers where they
    // enter it. Its middle may be the plain 0 because a hoofed animal never sits: hips and
    // shoulders then stay equally far from 0 and at one height.
    marks: ({ hip: [hx, hy], shoulder: [sx], deep, coat }) =>
      joined(
        [
          tube([hx + 24, hy - deep * 0.5, 36], [hx + 30, hy - deep * 1.35, 20]),
          tube([sx - 30, hy - deep * 0.5, 36], [sx - 26, hy - deep * 1.35, 20]),
        ],
        coat,
      ) + plain(oval(0, hy - deep * 0.1, 90, deep * 0.66), coat),
  },
  giraffe: {
    ...hoofed,
    coat: '#F2C25A',
    long: 100,
    deep: 38,
    leg: 120,
    thick: 10,
    neck: [74, -170, 14],
    head: 22,
    nose: [32, 11, 12],
    ears: 'leaf',
    tail: [
      [0, 0, 5],
      [-12, 50, 4],
      [-10, 70, 9],
    ],
    // spots reaches only the trunk, so six more discs climb the neck, from 0.2 to 0.85 of the way
    // to the head across and from 0.15 to 0.8 upwards.
    marks: at =>
      spots('#A8602A', 12, 11)(at) +
      times(6, i =>
        disc(
          between(at.shoulder[0], at.x, 0.2 + i * 0.13),
          between(at.shoulder[1], at.y, 0.15 + i * 0.13),
          8,
          10,
          '#A8602A',
          false,
        ),
      ),
    front: ({ x, y, r }) =>
      line(
        `M${x - r * 0.2} ${y - r * 0.8}l${-r * 0.1} ${-r * 0.9}M${x + r * 0.3} ${y - r * 0.85}l0 ${-r * 0.9}`,
        '#7A4A20',
        9,
      ),
  },
  rabbit: {
    ...small,
    coat: '#D8C4B0',
    neck: [32, -44, 26],
    head: 34,
    nose: [12, 15, 8],
    ears: 'long',
    muzzle: '#FFFFFF',
    tail: [
      [-2, 26, 17],
      [-8, 24, 17],
    ],
    tailColour: '#FFFFFF',
  },
  mouse: {
    ...small,
    coat: '#A8A4B0',
    deep: 42,
    leg: 14,
    thick: 9,
    neck: [40, -4, 28],
    head: 32,
    nose: [32, 9, 10],
    ears: 'round',
    tail: [
      [0, 40, 6],
      [-50, 50, 5],
      [-90, 20, 4],
      [-130, 34, 3],
    ],
  },
  hamster: {
    ...small,
    coat: '#E8B070',
    deep: 52,
    leg: 8,
    thick: 10,
    neck: [30, -12, 36],
    head: 40,
    nose: [6, 15, 10],
    ears: 'round',
    muzzle: '#FFF8EC',
  },
  squirrel: {
    ...small,
    coat: '#C8622E',
    deep: 40,
    neck: [36, -40, 20],
    head: 30,
    nose: [18, 11, 8],
    ears: 'point',
    muzzle: '#FFF0DC',
    tail: [
      [10, 40, 16],
      [-36, 10, 34],
      [-46, -60, 40],
      [-10, -110, 30],
      [-40, -126, 14],
    ],
  },
  hedgehog: {
    ...small,
    coat: '#D8A878',
    long: 80,
    deep: 44,
    leg: 16,
    thick: 9,
    neck: [46, 10, 26],
    head: 27,
    nose: [34, 9, 8],
    ears: 'round',
    // A zigzag over the back: even steps reach out to 1.62 deep and odd ones fall back to 1.1. The
    // angle runs from -0.9 to -3.65, over the top and down behind the hips. Standing, the first
    // point lands at about (60, 39), with the trunk's middle at (0, 94.4).
    marks: ({ hip: [hx, hy], shoulder: [sx], deep }) =>
      solid(
        `M${sx + 22} ${hy - deep * 0.7}${times(13, i => {
          const a = -0.9 - (i / 12) * 2.75;
          const r = i % 2 ? 1.1 : 1.62;
          return `L${(hx + sx) / 2 + Math.cos(a) * deep * r * 1.35} ${hy + Math.sin(a) * deep * r}`;
        })}L${hx} ${hy + deep * 0.6}L${sx} ${hy + deep * 0.5}Z`,
        '#5A4034',
      ),
  },
  raccoon: {
    ...small,
    coat: '#8E8C98',
    long: 90,
    leg: 34,
    neck: [46, -26, 28],
    head: 36,
    nose: [24, 11, 10],
    ears: 'round',
    muzzle: '#F4F2F0',
    tail: [
      [0, 20, 16],
      [-50, 40, 22],
      [-110, 40, 18],
    ],
    // The mask covers the eye, so the eye is drawn again after it. The three rings use the same
    // 0.7 deep as tailAt and lie 34, 62 and 90 behind the tail's root, all between its first joint
    // and its last at 110.
    front: ({ x, y, r, hip: [hx, hy], deep }) =>
      plain(tube([x - r * 0.1, y - r * 0.05, r * 0.22], [x + r * 0.7, y + r * 0.02, r * 0.26]), '#2A2430') +
      eye(x + r * 0.42, y - r * 0.1, 7) +
      times(3, i => line(`M${hx - deep * 0.7 - 34 - i * 28} ${hy + deep * 0.22}v${deep * 0.72}`, '#2A2430', 13)),
  },
  beaver: {
    ...small,
    coat: '#8A5A38',
    long: 90,
    neck: [38, -14, 32],
    head: 36,
    nose: [18, 14, 10],
    ears: 'round',
    muzzle: '#E8CCA8',
    tail: [
      [10, 50, 12],
      [-50, 62, 26],
      [-110, 64, 22],
    ],
    tailColour: '#4A3428',
    front: ({ x, y, r }) => plain(`M${x + r * 0.95} ${y + r * 0.75}h12v16h-12Z`, '#FFFFFF'),
  },
  sloth: {
    ...small,
    coat: '#A8947A',
    long: 90,
    leg: 40,
    thick: 17,
    neck: [44, -20, 30],
    head: 38,
    nose: [12, 14, 8],
    ears: 'none',
    muzzle: '#F2E4CC',
  },
  koala: {
    ...small,
    coat: '#9AA0AE',
    long: 50,
    deep: 56,
    leg: 24,
    thick: 17,
    neck: [30, -58, 36],
    head: 48,
    nose: [16, 17, 8],
    ears: 'none',
    // Round ears as two balls behind the head, so the skull covers their lower parts. They take
    // the painted coat and follow a requested colour.
    behind: ({ x, y, r, coat }) =>
      ball(x - r * 0.85, y - r * 0.6, r * 0.55, coat) + ball(x + r * 0.7, y - r * 0.75, r * 0.45, coat),
    front: ({ x, y, r }) => disc(x + r * 0.85, y + r * 0.25, 13, 19, '#2A2430'),
  },
  dinosaur: {
    ...heavy,
    coat: '#5AA86A',
    long: 120,
    deep: 58,
    leg: 64,
    thick: 22,
    neck: [96, -120, 18],
    head: 28,
    nose: [34, 15, 8],
    ears: 'none',
    tail: [
      [20, 20, 36],
      [-60, 30, 24],
      [-130, 60, 14],
      [-190, 50, 4],
    ],
    marks: spots('#3A7A4E', 8, 10),
  },
  crocodile: {
    ...small,
    coat: '#5A8A4A',
    long: 150,
    deep: 34,
    leg: 16,
    thick: 13,
    neck: [50, 0, 24],
    head: 26,
    nose: [96, 13, 8],
    ears: 'none',
    tail: [
      [20, 14, 26],
      [-60, 20, 18],
      [-130, 30, 10],
      [-180, 24, 3],
    ],
    // Eleven plates, 24 apart. The first three, from 70 to 22 behind the hips, sit lower because
    // they stand on the tail; from i = 3 on they follow the top of the trunk.
    marks: ({ hip: [hx, hy], deep }) =>
      times(11, i => solid(`M${hx - 70 + i * 24} ${hy - deep * (i > 2 ? 0.82 : 0.5)}l11 -20l12 20Z`, '#3E6A34')),
    // Six teeth of 14 units each make 84, starting one skull radius in front of the middle. That
    // fits the nose, whose end lies about 105 ahead.
    front: ({ x, y, r }) => plain(`M${x + r} ${y + r * 0.62}${times(6, () => 'l7 11l7 -11')}Z`, '#FFFFFF'),
  },
  dragon: {
    ...heavy,
    coat: '#3E9A5A',
    long: 120,
    deep: 50,
    leg: 72,
    thick: 20,
    neck: [84, -112, 21],
    head: 34,
    nose: [48, 17, 12],
    ears: 'none',
    tail: [
      [20, 10, 30],
      [-50, 30, 22],
      [-120, 20, 14],
      [-170, -40, 6],
    ],
    // wing wants its colour before the pose, so it is wrapped to read at.coat. The far wing is
    // darker than the near one in any requested colour.
    behind: at => wing(darker(at.coat, 0.35), true)(at),
    // Six plates up the neck, from the shoulders to five sixths of the way to the head. The last
    // step stops short, so none lands on the skull.
    marks: at =>
      times(6, i =>
        solid(
          `M${between(at.shoulder[0], at.x, i / 6) - 26} ${between(at.shoulder[1] - at.deep * 0.7, at.y - 6, i / 6)}l-20 -16l28 -10Z`,
          '#F2B84A',
        ),
      ),
    // The horns go under the near wing, which is drawn last of all.
    front: at =>
      horns('M-18 -28C-50 -50 -72 -62 -96 -58C-70 -36 -46 -20 -26 -8Z', '#F2E2B0')(at) + wing(at.coat, true)(at),
  },
} satisfies Record<string, Beast>;

/** Where an animal has its head. */
export function beastSkull(name: string, gait?: Gait) {
  // The cast lets any string be looked up. A name that isn't in the table gives undefined, and so
  // does the whole function.
  const own = (kinds as Record<string, Beast>)[name];
  let found: { x: number; y: number; r: number } | undefined;
  // Takes the place of front only to catch the pose. front is the hook to borrow because beast and
  // curled both call it, whereas curled has no use for marks.
  const look = (at: At) => {
    found = at;
    return '';
  };
  // Runs the whole drawing and throws the markup away. That way the head's place comes from the
  // same sums as the picture and can't drift from it. The table is copied, so the real front stays
  // untouched.
  if (own) beast({ ...own, front: look }, own.coat, gait);
  return found;
}

/**
 * Arguments left undefined fall through to beast's defaults, the table's coat and standing.
 * fromEntries forgets the names, and the cast gives them back to callers.
 */
export const beasts = Object.fromEntries(
  Object.entries(kinds).map(([name, own]) => [
    name,
    (colour?: string, gait?: Gait, phase?: number) => beast(own, colour, gait, phase),
  ]),
) as Record<keyof typeof kinds, (colour?: string, gait?: Gait, phase?: number) => string>;

/** Those who sit like people. */
export const apes = {
  // The only one here that reads the gait: asleep or lying it closes its eyes, and the rest stays
  // the same. The ears come before the face, which covers their inner halves.
  baby: (c = '#8AC0E8', gait?: Gait) =>
    joined([oval(0, 70, 92, 78)], c) +
    line('M-70 30C-30 70 30 70 70 30M-60 110C-20 130 20 130 60 110', darker(c, 0.25), 8) +
    ball(-84, -50, 17, '#F2C8A4') +
    ball(84, -50, 17, '#F2C8A4') +
    disc(0, -56, 88, 80, '#F6D2B0') +
    line('M-6 -134C-16 -156 14 -164 12 -144', '#7A4A2A', 9) +
    (gait === 'sleep' || gait === 'lie'
      ? line('M-46 -52C-38 -42 -26 -42 -18 -52M18 -52C26 -42 38 -42 46 -52', INK, 7)
      : eye(-32, -56, 12) + eye(32, -56, 12)) +
    disc(-50, -30, 14, 9, '#F2A0A0', false) +
    disc(50, -30, 14, 9, '#F2A0A0', false) +
    line('M-14 -20C-6 -10 6 -10 14 -20', INK, 7),

  // The far leg is a separate, darker shape and has to come first, so that the body covers its
  // upper end. The teeth go over the finished snout.
  trex: (c = '#6A9A4A') =>
    joined([tube([-10, 40, 40], [40, 90, 28], [10, 120, 18], [24, 140, 14]), oval(44, 142, 30, 10)], darker(c, 0.3)) +
    joined(
      [
        tube([-210, -20, 4], [-140, 20, 20], [-60, 30, 46], [20, 0, 54], [60, -70, 36], [80, -120, 34]),
        tube([-40, 40, 46], [0, 96, 30], [-34, 120, 19], [-20, 140, 15]),
        oval(0, 142, 34, 11),
        tube([70, -20, 12], [104, 4, 9], [120, -10, 7]),
        tube([70, -128, 42], [130, -120, 32], [180, -108, 22]),
      ],
      c,
    ) +
    plain('M96 -92C130 -84 160 -84 196 -92L188 -76L176 -86L164 -72L152 -84L140 -70L128 -84L116 -74Z', '#FFFFFF') +
    eye(92, -146, 10) +
    line('M-90 10L-80 -8M-50 -6L-40 -26M-8 -22L0 -44M26 -56L44 -72', darker(c, 0.4), 9),
  // Tail, trunk, legs, arm and ears go into a single joined call, so no limb is set off from the
  // body by a colour of its own.
  kangaroo: (c = '#C8905A') =>
    joined(
      [
        tube([-30, 90, 34], [-110, 130, 18], [-190, 140, 6]),
        tube([-20, 70, 62], [10, -10, 44], [30, -70, 22], [46, -110, 24]),
        tube([46, -112, 24], [92, -98, 13]),
        tube([-10, 90, 44], [20, 120, 22], [-10, 140, 13], [60, 142, 10]),
        tube([30, -20, 13], [70, 10, 10], [74, 30, 8]),
        tube([30, -130, 9], [10, -180, 11], [14, -196, 5]),
        tube([48, -132, 9], [44, -186, 11], [50, -200, 5]),
      ],
      c,
    ) +
    plain(oval(20, 60, 28, 36), '#F2DCB8') +
    eye(60, -118, 7) +
    ball(102, -100, 6, INK, false),
  // The legs are drawn first and the segments cover their upper ends. The segments stand 52 apart,
  // from -160 to 100, and every second one is raised by 10, which makes the crawl.
  caterpillar: (c = '#7AC84A') =>
    line('M-150 130V148M-100 128V148M-50 126V148M0 126V148M50 126V148', INK, 11) +
    joined(
      Array.from({ length: 6 }, (_, i) => oval(-160 + i * 52, 96 - (i % 2) * 10, 42)),
      c,
    ) +
    line('M130 20L110 -30M160 20L186 -26', INK, 8) +
    ball(146, 60, 52, darker(c, 0.1)) +
    eye(134, 50, 9) +
    eye(168, 50, 9) +
    line('M136 76C148 88 160 86 170 76', INK, 6),

  // The tail is a shape of its own before the body, so it comes out from behind. The ears likewise
  // precede the head, and the pale face lies over it.
  monkey: (c = '#8A5A38') =>
    joined([tube([40, 120, 10], [110, 120, 9], [130, 50, 9], [96, 20, 8], [84, 48, 7])], c) +
    joined(
      [
        oval(0, 60, 62, 76),
        tube([-30, 130, 22], [-64, 96, 22], [-60, 138, 15]),
        tube([30, 130, 22], [64, 96, 22], [60, 138, 15]),
        tube([-48, 20, 17], [-84, 70, 14], [-44, 104, 13]),
        tube([48, 20, 17], [84, 70, 14], [44, 104, 13]),
      ],
      c,
    ) +
    disc(0, 68, 38, 48, '#F2D0A4', false) +
    ball(-74, -62, 26, '#F2D0A4') +
    ball(74, -62, 26, '#F2D0A4') +
    joined([oval(0, -66, 72, 66)], c) +
    plain(
      'M0 -98C-20 -118 -58 -104 -54 -66C-62 -30 -30 -8 0 -8C30 -8 62 -30 54 -66C58 -104 20 -118 0 -98Z',
      '#F2D0A4',
    ) +
    eye(-22, -74, 10) +
    eye(22, -74, 10) +
    line('M-5 -48h10M-24 -32C-10 -16 10 -16 24 -32', INK, 6),
  // Arms, legs, trunk and head share one outline. The grey chest and face are laid on afterwards,
  // and the eyes only after the brow.
  gorilla: (c = '#4A4654') =>
    joined(
      [
        oval(0, 50, 86, 90),
        tube([-70, -10, 36], [-112, 60, 28], [-100, 132, 24]),
        tube([70, -10, 36], [112, 60, 28], [100, 132, 24]),
        tube([-40, 120, 30], [-44, 134, 26]),
        tube([40, 120, 30], [44, 134, 26]),
        oval(0, -80, 58, 66),
      ],
      c,
    ) +
    disc(0, 30, 56, 42, '#7A7686', false) +
    disc(0, -60, 40, 40, '#7A7686', false) +
    line('M-40 -86C-20 -98 20 -98 40 -86', INK, 12) +
    eye(-17, -74, 8) +
    eye(17, -74, 8) +
    line('M-8 -56h-4M8 -56h4M-20 -38C-8 -30 8 -30 20 -38', INK, 6),
  // The front legs are drawn after the pale belly and so stand before it, while the hind legs
  // belong to the body's outline. The bulging eyes are a pale ball each with the eye on top.
  frog: (c = '#5AB84A') =>
    joined(
      [
        oval(0, 70, 90, 70),
        tube([-80, 90, 36], [-120, 110, 22], [-60, 138, 14]),
        tube([80, 90, 36], [120, 110, 22], [60, 138, 14]),
        oval(0, 0, 96, 58),
        oval(-50, -48, 32),
        oval(50, -48, 32),
      ],
      c,
    ) +
    disc(0, 84, 56, 46, paler(c, 0.6), false) +
    tube1(-34, c) +
    tube1(34, c) +
    ball(-50, -50, 19, '#FFF8D8') +
    ball(50, -50, 19, '#FFF8D8') +
    eye(-48, -50, 10) +
    eye(52, -50, 10) +
    line('M-70 4C-40 34 40 34 70 4', INK, 7),
  // Both arms are joined to the body in the same colour, so the dark lines drawn afterwards are
  // what sets them off from it.
  meerkat: (c = '#C8A070') =>
    joined(
      [
        tube([0, 130, 40], [0, 40, 34], [2, -50, 22]),
        tube([-10, 142, 10], [30, 144, 10]),
        tube([-26, 20, 10], [-6, 60, 9]),
        tube([28, 20, 10], [10, 60, 9]),
        oval(4, -86, 36, 34),
      ],
      c,
    ) +
    plain(oval(2, 64, 20, 54), paler(c, 0.5)) +
    line('M-24 16C-34 40 -22 58 -4 62M28 16C38 40 26 58 10 62', darker(c, 0.45), 7) +
    plain(oval(10, -74, 20, 14), paler(c, 0.6)) +
    eye(-8, -92, 8) +
    eye(22, -92, 8) +
    disc(8, -78, 8, 6, INK, false),
};
/**
 * One front leg of the frog with its foot. All x values are multiples of the given one, so the
 * sign picks the side and the leg leans outwards: -34 puts the foot at -44.2, and 34 puts it at
 * 44.2.
 */
function tube1(x: number, colour: string) {
  return joined([tube([x, 70, 13], [x * 1.1, 130, 11]), oval(x * 1.3, 142, 20, 8)], colour);
}
