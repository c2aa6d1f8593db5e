import { type Deed, WINGED } from './deeds';
import { between, eased, REST, within } from './grips';
import { bounce, type Doer, LONGEST, type Moment, type Move, PACE, whole } from './moment';
import { CLIFF, SLOPE } from './sets';

/** How somebody goes from one place to another: through the picture, out of it, up into the air and under water. */
const AIRCRAFT = /^(?:spaceship|rocket|ufo|airplane|biplane|helicopter|airship|airballoon)$/;

export function travelOf(
  deed: Deed,
  { actor, stays, towards, isMeeting, isUnderWay, edge }: Doer,
  moment: Moment,
): Move | undefined {
  const { part, time } = moment;
  const round = (pace: number, shift = 0) => Math.sin((time * whole(pace, moment) + shift) * 2 * Math.PI);
  const { height, foot, isFree, isAfloat } = actor;
  const hop = (pace: number) =>
    isFree || isAfloat ? 0.012 * round(0.4) : -0.018 * bounce(time * whole(pace, moment) * 2);
  switch (deed) {
    case 'go':
    case 'walk': {
      const reach = deed === 'go' ? 0.42 : 0.24;
      if (isMeeting) return { ...REST, x: towards * (0.85 * part - 0.47), y: hop(PACE[deed]!) };
      return { ...REST, x: stays ? 0 : (part - 0.5) * 2 * reach, y: hop(PACE[deed]!) };
    }
    case 'plunge': {
      // To the edge, over it, and down to its foot.
      const near = CLIFF.x - actor.width * 0.2;
      const middle = between(0.08, near, within(part, 0, 0.42)) + 0.2 * within(part, 0.42, 0.72);
      const down = within(part, 0.44, 0.74) ** 1.8;
      return {
        ...REST,
        x: (middle - actor.left - actor.width / 2) * edge,
        y: between(CLIFF.y + 0.015, 0.95, down) - foot + (down ? 0 : 0.4 * hop(1.7)),
        turn: 64 * Math.sin(within(part, 0.42, 0.8) * Math.PI * 0.9),
      };
    }
    case 'ascend':
    case 'descend': {
      const [from, to] = deed === 'ascend' ? [SLOPE.to, SLOPE.from] : [SLOPE.from, SLOPE.to];
      // On its side, head first, where it has no legs to speak of.
      const isProne = /^(?:penguin|seal|otter)$/.test(actor.name);
      const way = stays ? 0.5 : 0.06 + 0.74 * within(part, 0, 0.96) ** 1.35;
      const ground = from + (to - from) * way;
      const angle = (Math.atan((to - from) / edge) * 180) / Math.PI;
      return {
        ...REST,
        x: (way - actor.left - actor.width / 2) * edge - (isProne ? height / 2 : 0),
        y: ground + 0.015 - foot - (isProne ? (actor.width * edge) / 2 : 0) + 0.4 * hop(1.7),
        // Whoever has two legs stays upright.
        turn: actor.name === 'person' && height > actor.width * edge ? 0 : angle + (isProne ? 90 : 0),
      };
    }
    case 'swim':
      return { ...REST, x: stays ? 0 : (part - 0.5) * 0.5, y: 0.06 * (0.5 - part) * 2 + 0.015 * round(0.5) };
    case 'climb':
      // From low to high, and seen all the way.
      return { ...REST, y: (0.5 - part) * 0.62 + 0.01 * round(0.3), x: (part - 0.5) * 0.1 };
    case 'approach': {
      // Larger and larger, until it fills the picture.
      const size = 0.3 + 1.25 * part ** 1.6;
      const middle = (0.5 - actor.left - actor.width / 2) * edge;
      return { ...REST, x: middle * part, y: (isFree ? -0.1 : -0.12) * (1 - part) + hop(1.4), wide: size, high: size };
    }
    case 'come':
      // They are seen from the beginning, at the edge.
      return {
        ...REST,
        x: -(actor.left + actor.width * 0.6) * edge * (1 - eased(within(part, -0.12, 0.7))),
        y: part < 0.7 ? hop(1.7) : 0,
      };
    case 'away': {
      // What runs on four legs leaps rather than walks.
      const gallop = () =>
        actor.name === 'person' || isFree || isAfloat || actor.width > LONGEST
          ? { y: hop(1.7) }
          : { y: -0.05 * bounce(time * whole(1.7, moment)), turn: 6 * round(1.7) };
      if (stays) return { ...REST, ...gallop() };
      const gone = within(part, 0.08, 1) ** 1.4;
      return { ...REST, ...gallop(), x: (1 - actor.left) * edge * gone, ...(isFree && { y: -0.35 * gone }) };
    }
    case 'slide': {
      const down = eased(within(part, 0.1, 0.2));
      const away = within(part, 0.15, 0.95) ** 1.6;
      return { ...REST, turn: -80 * down, x: 0.55 * away, y: 0.07 * away };
    }
    case 'land': {
      const left = 1 - eased(within(part, 0.02, 0.55));
      const bent = Math.sin(within(part, 0.53, 0.68) * Math.PI);
      // They are seen from the beginning, and whoever is small comes from the side.
      const isSmall = height < 0.3;
      const from = isSmall ? { x: -0.34 * edge, y: -actor.top * 0.8 } : { x: -0.22, y: -(foot + 0.1) * 0.86 };
      const flutter = isSmall ? 0.03 * Math.sin(part * 40) * left : 0;
      // What flies was drawn in the air, and comes to the ground.
      const down = AIRCRAFT.test(actor.name) ? Math.max(0, 0.84 - foot) : 0;
      return { ...REST, y: from.y * left + down + flutter, x: from.x * left, high: 1 - 0.07 * bent, turn: 6 * left };
    }
    case 'rise':
      return {
        ...REST,
        // What flies was drawn in the air, and begins on the ground.
        y: (isFree ? Math.max(0, 0.93 - foot) : 0) - (Math.max(foot, 0.93) + 0.2) * within(part, 0.2, 1) ** 2,
        x:
          0.004 * Math.sin(time * 60) * within(part, 0.05, 0.2) +
          (WINGED.test(actor.name) ? edge * (0.5 * part ** 1.6 - 0.22) : 0),
        ...(WINGED.test(actor.name) && { turn: -14 * eased(within(part, 0.15, 0.4)) }),
      };
    case 'breach': {
      // Out of the water, over it, and back.
      const way = within(part, 0.1, 0.9);
      const line = foot - 0.04;
      return {
        ...REST,
        x: (way - 0.5) * 0.6 * edge,
        y: height + 0.1 - (Math.min(foot - 0.06, height + 0.34) + 0.1) * Math.sin(way * Math.PI),
        turn: -52 + 104 * way,
        under: line,
      };
    }
    case 'dive': {
      const way = eased(within(part, 0.2, 0.72));
      // Whoever comes down a hill is at the water already.
      const [high, line] = isUnderWay ? [0.16, Math.max(foot, 0.86)] : [0.34, foot - 0.02];
      return {
        ...REST,
        x: (isUnderWay ? 0.12 : 0.3) * way,
        y: (height + 0.1) * way * way - high * Math.sin(way * Math.PI),
        turn: (isUnderWay ? 40 : 110) * eased(within(part, 0.24, 0.5)),
        ...(way > 0.3 && { under: line }),
      };
    }
    case 'sink':
      return {
        ...REST,
        y: (height + 0.04) * eased(within(part, 0.1, 0.95)),
        turn: 18 * eased(within(part, 0.1, 0.7)),
        under: foot - 0.03,
      };
    case 'emerge': {
      const up = eased(within(part, 0.06, 0.72));
      return { ...REST, y: (height + 0.02) * (1 - up), x: 0.004 * round(3) * (1 - up), under: foot - 0.01 };
    }
    default:
      return undefined;
  }
}
