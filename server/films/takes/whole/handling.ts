/*
 * Moves things between hands, places and the ground as a beat goes on. A play picks who acts and
 * on what, mostly lets them come nearer first, and times the rest by the progress that `comes`
 * returns. Hands are sent out with `reaches`, while `heldBy` and `on` say who or what has the
 * thing, so a change of holder has to fall while the hand is there. Up is negative in all these
 * positions.
 */
import { disc, done, many, mix } from '../kit';
import { type Acting, comes, gripOf, isAlive, looksAt, type Play, passing, reaches, sways, turnsTo } from './acting';
import { DRAWN } from './beginning';
import { type Being, tallOf, wideOf } from './being';
import { isHung } from './hung';
import { spotOn } from './layout';
import { startles } from './outbursts';
import { telling } from './selves';
import { going } from './ways';

/** What is done with things in a picture that goes on: taken, given, put down, eaten and thrown over. */

/** Out of a sheath or a pocket, and up. */
function drawing(acting: Acting, one: Being, thing: Being) {
  const { part } = acting;
  const { head } = acting.drawn().seen(one.id);
  const way = one.flip ? -1 : 1;
  const k = one.one.high;
  const up = done(part, 0.3, 0.6);
  // The hand is at the sheath by 0.22, so the thing appears in it just after that. From 0.3 to 0.6
  // the hand then goes from 20 behind the head and 270 below it to 110 before it and 110 below,
  // times the person's height.
  if (part > 0.24) [thing.isThere, thing.heldBy, thing.on] = [true, one.id, undefined];
  const at = [head[0] + way * mix(-20, 110, up) * k, head[1] + mix(270, 110, up) * k] as const;
  reaches(one, at, done(part, 0, 0.22));
  one.pose = { ...one.pose, gaze: 0.6, nod: 8 * (1 - up) };
}

/** A painting stays where it hangs, unless somebody takes it away. */
const STOLEN = /\b(?:st(?:eal|ole|olen)\w*|tak(?:es?|ing)|took|snatch\w*|grab\w*|rob\w*)\b/;
/** Into their hand. */
export const taking: Play = acting => {
  const { by, what, to } = acting;
  const thing = what ?? to[0];
  const [one] = by;
  if (!one || !thing) return;
  if (DRAWN.test(acting.beat.told ?? '') && (!thing.isThere || thing.heldBy === one.id))
    return drawing(acting, one, thing);
  // Only now, since the test above has to know whether it was out of sight.
  thing.isThere = true;
  if (isHung(thing.one.name) && !STOLEN.test(acting.beat.told ?? '')) return going(acting);
  const own = comes(acting, one, thing);
  if (thing.heldBy !== one.id) {
    // The hand is there from 0.4 and goes back from 0.55; the thing changes hands between these,
    // at 0.45.
    reaches(one, gripOf(acting, thing), done(own, 0, 0.4) * (1 - done(own, 0.55, 0.9)));
    looksAt(acting, one, thing);
  }
  if (own < 0.45) return;
  [thing.heldBy, thing.on] = [one.id, undefined];
};

export const giving: Play = acting => {
  const { by, what, to } = acting;
  const [one] = by;
  const [other] = to;
  if (!one || !what || !other) return;
  what.isThere = true;
  // At the start the giver has it, whoever had it before. Later this only steps in when nobody
  // holds it, so that it doesn't go back once it is handed over.
  if (acting.part < 0.02 || what.heldBy === undefined) what.heldBy = one.id;
  const own = comes(acting, one, other);
  turnsTo(other, one);
  const { seen } = acting.drawn();
  const [a, b] = [seen(one.id), seen(other.id)];
  // An umbrella stays above both of them.
  const low = what.one.name === 'umbrella' ? 70 : 190;
  // The larger y is the lower head: with heads at -380 and -300 the hands meet at -110, or at -230
  // with an umbrella.
  const middle = [(one.x + other.x) / 2, Math.max(a.head[1], b.head[1]) + low] as const;
  const out = done(own, 0, 0.35) * (1 - done(own, 0.7, 1));
  reaches(one, middle, out);
  if (other.one.isPerson) reaches(other, middle, done(own, 0.12, 0.45) * (1 - done(own, 0.7, 1)));
  // Both hands are there from 0.45 to 0.7, so it passes over while they meet.
  if (own > 0.55) what.heldBy = other.id;
};

const UPWARD = /\b(?:up|air|sky|high)\b/;
const HATS = /hat$|cap$|^(?:crown|tiara|helmet|wig|beanie|bowler|fedora|sombrero)$/;
/** On a table, into a hat, beside somebody; and what is dropped or thrown ends there, too. */
export const placing: Play = acting => {
  const { by, what, to, beings, ties, beat } = acting;
  const [one] = by;
  if (!what) return;
  const tie = ties.find(({ how }) => how === 'on' || how === 'in');
  const at = to[0] ?? (tie && beings[tie.at]);
  what.isThere = true;
  if (acting.part < 0.02 || (what.heldBy === undefined && !what.on && one)) what.heldBy = one?.id;
  // A hat that is put on somebody belongs on their head.
  const spot = tie?.spot ?? (at?.one.isPerson && HATS.test(what.one.name) ? 'hat' : undefined);
  // Only whoever places something walks up to it. Whoever throws or drops it stays, and goes by
  // the time of the beat.
  const own = one && at && beat.deed === 'place' ? comes(acting, one, at) : acting.part;
  const { seen, footOf } = acting.drawn();
  const way = one?.flip ? -1 : 1;
  // With no target it ends on the ground before them: 120 away, or 0.7 of `edge` when thrown.
  const [x, y] = at
    ? spotOn({ ...at, x: footOf(at.id)[0], y: footOf(at.id)[1] }, { spot, along: 0 }, seen(at.id).head)
    : [(one?.x ?? what.x) + way * (beat.deed === 'throw' ? acting.edge * 0.7 : 120), 0];
  // Up, and down again into their hand.
  if (one && !at && beat.deed === 'throw' && UPWARD.test(beat.told ?? '')) {
    const [hand, up] = [seen(one.id).near, done(own, 0.25, 0.95)];
    reaches(one, [one.x + way * 90, hand[1] - 170], done(own, 0.05, 0.25));
    one.pose = { ...one.pose, nod: -14 * passing(own), gaze: 0.4 };
    // It is in their hand before and after the flight, and free in between. Halfway, at 0.5, it is
    // 470 above the hand and has turned by 250. The return keeps it from also landing on the
    // ground.
    what.heldBy = up <= 0 || up >= 1 ? one.id : undefined;
    [what.x, what.y, what.near, what.turn] = [hand[0], hand[1] - 470 * Math.sin(up * Math.PI), 3, 500 * up];
    return;
  }
  if (one && own < 0.5) {
    if (at) reaches(one, [x, y - 20], done(own, 0, 0.45));
    return;
  }
  if (one) reaches(one, [x, y - 20], at ? 1 - done(own, 0.55, 0.9) : 0);
  // What is placed gets there almost at once, as the hand is already at the spot. What falls or
  // flies takes until 0.8, and a throw adds an arc that is 160 high halfway.
  const down = done(own, 0.5, beat.deed === 'place' ? 0.52 : 0.8);
  const [hx, hy] = one ? seen(one.id).near : [what.x, what.y];
  what.heldBy = undefined;
  what.x = mix(hx, x, down);
  what.y = mix(hy, y, down) - Math.sin(down * Math.PI) * (beat.deed === 'throw' ? 160 : 0);
  what.near = 3;
  const isCaught = at?.one.isPerson && beat.deed === 'throw' && /\b(?:catch|caught)/.test(beat.told ?? '');
  if (at && isCaught) reaches(at, [x, y - 130], done(own, 0.4, 0.7) * (1 - done(own, 0.85, 1)), 'both');
  // Only at the end does it belong to the catcher or the place. With `on` set any sooner, it would
  // be drawn at its seat and not along its way.
  if (down >= 1 && at && isCaught) [what.heldBy, what.turn] = [at.id, 0];
  else if (down >= 1 && at) what.on = { at: at.id, spot, along: 0, isIn: tie?.how === 'in' };
};

export const wielding: Play = acting => {
  const { by, what, to, part } = acting;
  const [one] = by;
  if (!one) return;
  const thing = what ?? to[0];
  if (thing && !isAlive(thing)) [thing.isThere, thing.heldBy, thing.on] = [true, one.id, undefined];
  const [x, y] = acting.drawn().seen(one.id).head;
  reaches(one, [x + (one.flip ? -1 : 1) * 120, y + 20], done(part, 0, 0.3));
  one.pose = { ...one.pose, gaze: 0.6, nod: 0 };
};

export const eating: Play = acting => {
  const { by, to, what } = acting;
  const food = what ?? to[0];
  for (const one of by) {
    if (!one.one.isPerson) {
      const water = acting.beings.find(each => each.one.name === 'puddle');
      if (food ?? water) comes(acting, one, (food ?? water)!);
      if (acting.part > 0.2) one.as = { ...one.as, gait: 'graze' };
      one.turn = 0;
      continue;
    }
    // Only the first of them holds the food, as a thing has one holder. What is 0.6 high or more
    // stays where it is.
    if (food && !isAlive(food) && food.one.high < 0.6 && one === by[0])
      [food.isThere, food.heldBy, food.on] = [true, one.id, undefined];
    const [x, y] = acting.drawn().seen(one.id).head;
    const bite = (1 + sways(acting, 1.2)) / 2;
    // At a bite of 0 the hand is by the mouth, 34 before the head's point and 56 below; at 1 it is
    // down at 90 and 170.
    reaches(one, [x + (one.flip ? -1 : 1) * mix(34, 90, bite), y + mix(56, 170, bite)], done(acting.part, 0, 0.15));
    one.pose = { ...one.pose, miming: { lips: bite > 0.6 ? 'small' : 'round' }, gaze: 0.4 };
  }
};

/** With both hands at it, and it answers. */
export const handling: Play = acting => {
  const { by, what, to, beat, part } = acting;
  const all = [...to, ...(what ? [what] : [])].filter(each => !by.includes(each));
  const thing = all[0];
  // When there is a target as well, something small and lifeless is what they work with, and goes
  // into the first one's hand.
  const tool = to.length && what && !isAlive(what) && what.one.high < 0.6 ? what : undefined;
  for (const one of by) {
    if (tool && one === by[0]) [tool.isThere, tool.heldBy, tool.on] = [true, one.id, undefined];
    if (!thing) {
      if (one.one.isPerson) one.pose = { ...one.pose, arms: telling(acting.seconds) };
      continue;
    }
    const own = comes(acting, one, thing);
    if (!tool && beat.tool && own > 0.05) one.tool = beat.tool;
    looksAt(acting, one, thing);
    const [x, y] = gripOf(acting, thing);
    const on = done(own, 0, 0.3) * (1 - done(own, 0.88, 1));
    reaches(
      one,
      [x + 16 * sways(acting, 0.9), y + 14 * sways(acting, 0.9, 0.3)],
      on,
      thing.one.isPerson ? 'near' : 'both',
    );
    // What was open already doesn't fall shut when the opening begins, as the larger value stays.
    if (beat.deed === 'open') thing.open = Math.max(thing.open, done(own, 0.35, 0.85));
    if (beat.deed === 'close') thing.open = 1 - done(own, 0.3, 0.8);
  }
  // With nobody at it, it moves by itself, and any deed but closing opens it.
  if (!by.length && thing) thing.open = beat.deed === 'close' ? 1 - done(part, 0.2, 0.8) : done(part, 0.2, 0.8);
};

/** It leans, and then nothing holds it any more. */
function toppling(acting: Acting, thing: Being, one: Being | undefined, own: number, way: number) {
  const [wobble, down] = [done(own, 0.18, 0.4), done(own, 0.42, 0.68) ** 2.2];
  if (one?.one.isPerson) reaches(one, gripOf(acting, thing), done(own, 0, 0.25) * (1 - done(own, 0.45, 0.6)), 'both');
  else if (one) {
    // A cat is up in it before it falls.
    const up = done(own, 0, 0.3) * (1 - done(own, 0.5, 0.68));
    [one.x, one.y, one.near] = [mix(one.x, thing.x - way * wideOf(thing) * 0.12, up), -tallOf(thing) * 0.42 * up, 3];
  }
  const bounce = Math.sin(done(own, 0.68, 0.8) * Math.PI) * 5;
  // It rocks by 3 to 9 degrees, and that fades as the fall takes over. It comes to rest at 84,
  // after springing back to 79 for a moment. `boxOf` in the camera takes more than 60 as lying
  // down.
  thing.turn = way * (wobble * (1 - down) * (6 + 3 * Math.sin(acting.seconds * 16)) + 84 * down - bounce);
  thing.y = -wideOf(thing) * 0.2 * down;
  thing.near = Math.max(thing.near, 2.2 * down);
  if (down > 0.9)
    acting.adds(
      many(9, 4, ({ between }) => {
        const out = done(own, 0.68, 0.95);
        return disc(
          thing.x + way * between(0.1, 1) * tallOf(thing),
          -14 - 90 * out * between(0.3, 1),
          26 + 50 * out,
          '#D8CCBC',
          undefined,
          { opacity: 0.45 * (1 - out) },
        );
      }),
    );
  startles(acting, thing, 0.6);
}

/** Over the edge it goes, and down. */
export const tipping: Play = acting => {
  const { by, to, what } = acting;
  const thing = what ?? to[0];
  const [one] = by;
  if (!thing) return;
  const own = one ? comes(acting, one, thing) : acting.part;
  const { footOf } = acting.drawn();
  const [x, y] = footOf(thing.id);
  // A cat comes along the table to it.
  if (one?.on && thing.on?.at === one.on.at) {
    const side = one.on.along > thing.on.along ? 1 : -1;
    // `along` is a share of the table's width, so the distance is divided by it. With a cat 200
    // wide, a cup 100 and a table 800, the cat stops 0.1625 beside the cup.
    const beside =
      thing.on.along + (side * (wideOf(one) * 0.5 + wideOf(thing) * 0.3)) / wideOf(acting.beings[one.on.at]!);
    one.on = { ...one.on, along: mix(one.on.along, beside, done(own, 0, 0.25)) };
    one.flip = side > 0;
  }
  // It falls away from whoever pushes it: to the left if they are on its right.
  const way = one && one.x > x ? -1 : 1;
  if (!thing.on && thing.heldBy === undefined && tallOf(thing) > 190) return toppling(acting, thing, one, own, way);
  if (one) reaches(one, [x, y - tallOf(thing) * 0.5], done(own, 0, 0.3) * (1 - done(own, 0.5, 0.8)));
  if (one && !one.one.isPerson) one.turn = way * 5 * passing(Math.min(1, own * 1.6));
  const board = thing.on && acting.beings[thing.on.at];
  // So far it has to go to be 60 past the edge. On a table at 0 that is 800 wide, a cup at 100
  // goes 360 to the right, or 560 to the left.
  const out = board ? (board.x + way * (wideOf(board) / 2 + 60) - x) * way : 90;
  const [along, down] = [done(own, 0.2, 0.5), done(own, 0.45, 0.75) ** 2];
  // Until it slides it keeps its place on the table. After that it goes by its own x and y,
  // counted from where `footOf` found it before `on` was cleared.
  if (along <= 0) return;
  thing.on = undefined;
  thing.near = 3;
  thing.x = x + way * out * along;
  thing.y = mix(y, 0, down);
  thing.turn = way * (20 * along + 76 * down);
};
