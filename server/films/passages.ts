import type { Act, Deed } from './deeds';
import { between, eased, REST, within } from './grips';
import type { Move } from './moment';
import { GATE } from './sets';

interface Body {
  left: number;
  top: number;
  width: number;
  height: number;
  foot: number;
}

/** How small whoever stands in a gate is. */
const FAR = 0.5;

/** How somebody goes in somewhere, comes out, or gets off: they are seen on both sides of it. */
export function passageOf(
  deed: Deed,
  { left, width, height, foot }: Body,
  edge: number,
  part: number,
  time: number,
  towards = 0,
) {
  const size = Math.min(1, (FAR * GATE.high * 1.7) / height);
  const step = -0.012 * Math.abs(Math.sin(time * 3.4 * Math.PI));
  const gate = { x: (GATE.x - left - width / 2) * edge, y: GATE.y - 0.01 - foot };
  const near = { x: (0.2 - left - width / 2) * edge, y: 0 };
  const at = (inside: number): Move => {
    const large = between(1, size, inside);
    return {
      ...REST,
      x: between(near.x, gate.x, inside),
      y: between(near.y, gate.y, inside) + step * large,
      wide: large,
      high: large,
    };
  };
  switch (deed) {
    case 'enter':
      return { ...at(within(part, 0.05, 0.8)), seen: 1 - eased(within(part, 0.8, 0.96)) };
    case 'exit':
      return { ...at(1 - within(part, 0.16, 0.85)), seen: eased(within(part, 0.04, 0.2)) };
    case 'alight': {
      // Out of what has just come to stand there.
      const out = eased(within(part, 0.52, 0.84));
      return {
        ...REST,
        x: towards * (1 - out),
        y: -0.16 * (1 - out),
        wide: 0.4 + 0.6 * out,
        high: 0.4 + 0.6 * out,
        seen: within(part, 0.48, 0.56),
      };
    }
    case 'board': {
      // Up to it, and in.
      const near = eased(within(part, 0.05, 0.6));
      const size = 1 - 0.5 * eased(within(part, 0.45, 0.75));
      return {
        ...REST,
        x: towards * near,
        y: -0.12 * (1 - size) * 2,
        wide: size,
        high: size,
        seen: 1 - within(part, 0.68, 0.8),
      };
    }
    case 'stomp': {
      const leap = Math.sin(within(part, 0.2, 0.46) * Math.PI);
      const again = Math.sin(within(part, 0.62, 0.84) * Math.PI);
      return { ...REST, x: -0.42 * (1 - eased(within(part, 0.1, 0.46))), y: -0.2 * leap - 0.1 * again };
    }
    default:
      return undefined;
  }
}

/** How long its ropes are, in heights of the picture, and how often a second it goes there and back. */
const [ROPES, PACE] = [1.05, 0.36];
export const swingAt = (time: number, total: number, isLoop: boolean) => {
  const pace = isLoop ? Math.max(1, Math.round(PACE * total)) / total : PACE;
  const angle = 0.34 * Math.sin(time * pace * 2 * Math.PI - 0.6);
  return {
    angle,
    move: {
      ...REST,
      x: ROPES * Math.sin(angle),
      y: -ROPES * (1 - Math.cos(angle)) - 0.1,
      turn: (-angle * 180) / Math.PI,
    },
  };
};

/** In slow motion a leap lasts, and whatever comes after it is soon done. */
export const lingering = (acts: readonly Act[], part: number) => {
  if (acts.length < 2 || acts[0]!.deed !== 'onto') return part;
  const [leaps, share] = [1 / acts.length, 0.68];
  return part < share ? (part / share) * leaps : leaps + ((part - share) / (1 - share)) * (1 - leaps);
};
