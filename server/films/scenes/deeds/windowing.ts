import { table } from '../../../kit/table';
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { APART, BELOW, PANE } from '../facades';
import type { Beat, Deed } from '../script';
import { type Play, posed, right, type World } from '../world';

/** Whoever is at a window across a courtyard: what they do there is done behind the glass, or on it. */

/** Whoever is behind two windows looks over to the other one. */
const isFacing = (world: World) => world.roles.some(({ name }) => name === 'twowindows');
const middleOf = (world: World, pane: number) => (isFacing(world) ? (pane ? APART : -APART) : 0);

/** As tall as they are behind the glass. */
const TALL = 1.42;

/** Everybody and everything has its place in the house, whatever else is done. */
export function atOpposite(world: World) {
  if (!world.roles.some(({ pane }) => pane !== undefined)) return;
  for (const [id, { name, pane, isBackdrop, isAsleep, high }] of world.roles.entries()) {
    const body = right(world, id);
    if (isBackdrop) Object.assign(body, { x: 0, y: -BELOW, z: -0.01, under: -9 });
    if (pane === undefined) continue;
    const x = middleOf(world, pane);
    const isTwo = isFacing(world);
    if (name === 'person')
      // So near to the glass that nothing is seen of them below their belt.
      Object.assign(body, {
        x,
        y: 1.32 - TALL,
        z: 0,
        under: PANE.sill,
        side: isTwo && pane ? -1 : 1,
        seen: 1,
        held: undefined,
        wide: TALL / high,
        high: TALL / high,
      });
    else if (name === 'paneframe') Object.assign(body, { x, y: PANE.sill - 0.12, z: 3, under: -9, seen: 1 });
    else if (name === 'panedark')
      Object.assign(body, { x, y: PANE.sill - 0.01, z: 2.5, under: -9, seen: isAsleep ? 1 : 0 });
    else if (name === 'panecurtain')
      Object.assign(body, { x, y: PANE.sill - 0.01, z: 2.6, under: PANE.sill, seen: isAsleep ? 1 : 0 });
    else if (name === 'ownhand') Object.assign(body, { x: 0.94, y: -0.72, z: 6, under: -9, seen: 0 });
    else {
      const size = name === 'writing' ? 1.5 : 1;
      Object.assign(body, { x, y: 0, z: 2, under: PANE.sill, seen: 0, held: undefined, wide: size, high: size });
    }
  }
}

/** A letter goes from their hands to the glass beside them, and is smoothed down there. */
function taped(world: World, id: number, what: number, part: number) {
  const [body, letter] = [right(world, id), right(world, what)];
  const size = letter.wide;
  const [wide, high] = [size * world.roles[what]!.wide, size * world.roles[what]!.high];
  const way = eased(within(part, 0.12, 0.42));
  const side = body.side;
  const goal = { x: body.x + side * (PANE.half - 0.06 - wide / 2), y: PANE.top - 0.2 - high };
  const hand = { x: body.x + side * 0.26, y: 0.5 };
  body.x -= side * 0.26 * eased(within(part, 0, 0.3));
  Object.assign(letter, {
    seen: 1,
    x: between(hand.x, goal.x, way),
    y: between(hand.y, goal.y, way),
    turn: between(-8, 3, way),
    under: PANE.sill,
  });
  const isSmoothing = part > 0.36 && part < 0.82;
  posed(
    world,
    id,
    part < 0.82 ? 'reach' : 'stand',
    part < 0.82 ? 'calm' : 'smile',
    isSmoothing ? whole(1.2, world) : 0,
  );
}

/** In both hands, before the chest. */
function shown(world: World, id: number, what: number, part: number) {
  const body = right(world, id);
  const up = eased(within(part, 0, 0.3));
  posed(world, id, up > 0.1 ? 'hold' : 'stand', 'smile');
  Object.assign(right(world, what), {
    seen: 1,
    turn: 0,
    x: body.x + 0.02 * body.side,
    y: between(0, PANE.sill - 0.03, up) + 0.008 * Math.sin(world.time * whole(0.5, world) * 2 * Math.PI),
    under: PANE.sill,
  });
}

const PLAYS = table<Readonly<Record<string, (world: World, id: number, part: number, beat: Beat) => void>>>({
  tape: (world, id, part, { what }) => what !== undefined && taped(world, id, what, part),
  show: (world, id, part, { what }) => what !== undefined && shown(world, id, what, part),
  wave: (world, id, part) => posed(world, id, part < 0.06 ? 'stand' : 'wave', 'smile', whole(1.4, world)),
  // Their hand lies on the glass, as near to us as it gets.
  palm: (world, id, part) => posed(world, id, part < 0.2 ? 'stand' : 'reach', part < 0.2 ? 'calm' : 'smile'),
  look: (world, id, part) => {
    const body = right(world, id);
    if (!isFacing(world)) body.look = { ...body.look, turn: part < 0.2 ? 'side' : undefined };
    posed(world, id, 'stand', part < 0.25 ? 'calm' : part < 0.55 ? 'surprise' : 'smile');
  },
  smile: (world, id) => posed(world, id, right(world, id).look.pose ?? 'stand', 'smile'),
  laugh: (world, id, part) => {
    posed(world, id, 'stand', 'laugh');
    right(world, id).y += part < 1 ? 0.012 * Math.abs(Math.sin(world.time * 7)) : 0;
  },
  cry: (world, id) => posed(world, id, 'clasp', 'crying'),
  read: (world, id) => posed(world, id, 'hold', 'thinking'),
  write: (world, id, part, { what }) => {
    posed(world, id, 'offer', 'thinking', part < 1 ? whole(1.2, world) : 0);
    if (what === undefined) return;
    const body = right(world, id);
    const paper = { seen: 1, x: body.x + 0.1 * body.side, y: PANE.sill - 0.16, turn: -6, under: PANE.sill };
    Object.assign(right(world, what), { ...paper, written: within(part, 0.15, 0.85) });
  },
  stand: (world, id) => posed(world, id, 'stand', 'calm'),
  // Somebody lights a lamp there, or puts it out.
  lit: (world, id, part) => {
    right(world, id).seen = 1 - within(part, 0.2, 0.24);
  },
  unlit: (world, id, part) => {
    right(world, id).seen = within(part, 0.5, 0.54);
  },
  shut: (world, id, part) => {
    Object.assign(right(world, id), { seen: 1, wide: Math.max(0.03, eased(within(part, 0.1, 0.8))) });
  },
  part: (world, id, part) => {
    const open = eased(within(part, 0.1, 0.8));
    Object.assign(right(world, id), { seen: open < 1 ? 1 : 0, wide: Math.max(0.03, 1 - open) });
  },
  // On the glass all the time, one beside the other; the light behind them is never quite still.
  hung: (world, id) => {
    const { nth = 0, wide } = world.roles[id]!;
    Object.assign(right(world, id), {
      seen: 1,
      x: (nth ? 1 : -1) * (0.08 + wide / 2),
      y: PANE.top - 0.24 - world.roles[id]!.high - 0.05 * nth,
      turn: (nth ? 4 : -3) + 1.4 * Math.sin(world.time * whole(0.4, world) * 2 * Math.PI + nth),
      under: PANE.sill,
    });
  },
  // Whoever looks across waves as well.
  own: (world, id, part) => {
    const body = right(world, id);
    Object.assign(body, {
      seen: 1,
      y: between(-1, 0.02, eased(within(part, 0, 0.2))),
      turn: 13 * Math.sin(world.time * whole(1.1, world) * 2 * Math.PI),
    });
  },
});

export const windowing: Partial<Record<Deed, Play>> = {
  opposite(world, beat, part) {
    for (const id of beat.by) PLAYS[beat.pose ?? '']?.(world, id, part, beat);
  },
};
