import { table } from '../../../kit/table';
import { speaking } from '../../people/miens';
import type { Deed } from '../../script';
import { isBeast, isWinged, onWing } from '../deeds/animals/bodies';
import { done, mix } from '../kit';
import { faceIn, feltIn } from '../moods';
import { canOpen } from '../opening';
import { isPosture, postures } from '../postures';
import { qualified } from '../things/qualities';
import { type Acting, carrierOf, comes, gripOf, looksAt, passing, reaches, sways, turnsTo, WAY, walks } from './acting';
import { DRAWN } from './beginning';
import { type Being, tallOf, wideOf } from './being';
import { isHung } from './hung';
import { spotOn } from './layout';

/**
 * What is done in a picture that goes on: each act changes how those are who do it, and they stay like that until the next one.
 * Whatever isn't told here is played as by itself, in the same place.
 */
type Play = (acting: Acting) => void;

const isAlive = ({ one }: Being) => one.isPerson || isBeast(one);
const aim = ({ to, what }: Acting) => to[0] ?? what;

/** From outside the picture to their own place. */
const arriving: Play = acting => {
  const { by, edge, part } = acting;
  for (const [i, one] of by.entries()) {
    one.isThere = true;
    if (!isAlive(one) && one.one.tall < 160) {
      one.opacity = done(part, 0.05, 0.5);
      continue;
    }
    if (isWinged(one.one) && !one.on) {
      flies(acting, one, [one.x, one.y], [-edge - 200, -620]);
      continue;
    }
    const home = one.x;
    const side = home > 0 && by.length === 1 ? 1 : -1;
    one.x = side * (edge + wideOf(one) / 2 + 60 + i * 130);
    walks(acting, one, home, 0.85);
    if (part >= 0.85) one.flip = home > 30;
  }
};

/** Through the air, and down where it ends. */
function flies({ part, seconds }: Acting, one: Being, to: readonly [number, number], from: readonly [number, number]) {
  const own = done(part, 0, 0.7);
  if (own >= 1) {
    [one.x, one.y] = to;
    return;
  }
  one.x = mix(from[0], to[0], own);
  one.y = mix(from[1], to[1], own) - Math.sin(own * Math.PI) * 60;
  one.flip = to[0] < from[0];
  one.on = undefined;
  one.as = { ...one.as, ...onWing(one.one, seconds).as };
}

/** A moth comes down on a nose, and stays there. */
const landing: Play = acting => {
  const { by, ties, beings, edge, part } = acting;
  const { seen, footOf } = acting.drawn();
  for (const one of by) {
    const tie = ties.find(({ one: id }) => id === one.id);
    const at = tie ? beings[tie.at] : acting.to[0];
    one.isThere = true;
    const perch = at && { at: at.id, spot: tie?.spot, along: 0 };
    const [x, y] = perch
      ? spotOn({ ...at, x: footOf(at.id)[0], y: footOf(at.id)[1] }, perch, seen(at.id).head)
      : [one.x, 0];
    if (part >= 0.7 && perch) one.on = perch;
    else flies(acting, one, [x, y], [x + Math.min(700, edge * 0.8), y - 420]);
  }
};

/** "The raven flies off with the fish": it has it. */
function takesAlong({ by }: Acting) {
  const [one] = by.filter(isAlive);
  for (const thing of by)
    if (one && !isAlive(thing) && thing.one.high < 0.55) [thing.heldBy, thing.on] = [one.id, undefined];
  return one ? by.filter(isAlive) : by;
}

const leaving: Play = acting => {
  // "Steps out into the arena": towards us.
  if (acting.isFirst && INTO.test(acting.beat.told ?? '')) return arriving(acting);
  for (const [i, one] of takesAlong(acting).entries()) {
    const side = one.x < -60 ? -1 : 1;
    // An umbrella may carry somebody, too.
    if (isWinged(one.one) || (acting.beat.deed === 'soar' && one.one.isPerson)) {
      const own = done(acting.part, 0, 1);
      if (!one.one.isPerson) one.as = { ...one.as, ...onWing(one.one, acting.seconds).as };
      // Out of somebody's hand it begins there.
      if (one.heldBy !== undefined && own > 0) {
        [one.x, one.y] = acting.drawn().footOf(one.id);
        [one.heldBy, one.near] = [undefined, 3];
      }
      one.on = undefined;
      one.x += side * own * (acting.edge + 200);
      one.y -= own * 760;
      one.flip = side < 0;
    } else walks(acting, one, side * (acting.edge + wideOf(one) + 60 + i * 120), 1);
    if (acting.part >= 1) one.isThere = false;
  }
};

/** A balloon goes up, and is smaller the farther it gets; whoever is there looks after it. */
const soaring: Play = acting => {
  const { by, part, beings, edge } = acting;
  if (by.some(one => isAlive(one) || one.one.mount)) return leaving(acting);
  for (const one of by) {
    const up = done(part, 0.08, 1);
    if (up <= 0) continue;
    const [x, y] = acting.drawn().footOf(one.id);
    [one.heldBy, one.on, one.near, one.isThere] = [undefined, undefined, 3, true];
    one.x = mix(x, x + (x > 0 ? -1 : 1) * Math.min(300, edge * 0.4), up);
    one.y = mix(y, -880, up);
    one.scale *= mix(1, 0.22, up ** 0.8);
    for (const other of beings) if (other.one.isPerson && other.isThere) looksAt(acting, other, one);
  }
};

const INTO = /\bout (?:into|onto|from|of|between|on)\b/;

/** Up to somebody or something; without that, a few steps on. */
const going: Play = acting => {
  const other = aim(acting);
  if (acting.by.some(one => !one.isThere)) return arriving(acting);
  for (const [i, one] of acting.by.entries()) {
    if (other && carrierOf(acting, other) !== one) {
      const home = one.x;
      // Where they are beside each other already, one comes from farther away.
      if (acting.isFirst && one.gone === 0 && Math.abs(other.x - home) < 420 + wideOf(other) / 2 && !one.on)
        one.x = (home <= other.x ? -1 : 1) * acting.edge;
      comes({ ...acting, part: acting.part * WAY }, one, other);
      if (Math.abs(one.x - home) < 2) looksAt(acting, one, other);
      continue;
    }
    // Whoever hasn't done anything yet comes into the picture.
    if (one.gone === 0 && acting.beings.length > acting.by.length && acting.part > 0 && acting.isFirst) {
      const home = one.x;
      one.x = (home > 0 ? 1 : -1) * (acting.edge - 60 + i * 130);
      walks(acting, one, home, 0.9);
      continue;
    }
    const ahead = one.flip ? -1 : 1;
    walks(acting, one, one.x + ahead * Math.min(340, acting.edge * 0.4) + i * 10);
  }
};

/** Out at the side that we see, and on to where they stand then. */
const alighting: Play = acting => {
  const { by, to, part } = acting;
  const [carrier] = to;
  if (!carrier || isAlive(carrier)) return arriving(acting);
  for (const one of by) {
    const home = one.x;
    one.isThere = true;
    one.near = Math.max(one.near, carrier.near + 0.2);
    one.opacity *= done(part, 0.05, 0.25);
    one.x = carrier.x + Math.sign(home - carrier.x) * wideOf(carrier) * 0.12;
    walks({ ...acting, part: done(part, 0.25, 1) }, one, home, 0.95);
  }
};

const looking: Play = acting => {
  const { by, beat, part } = acting;
  const other = aim(acting);
  for (const one of by) {
    if (other && other !== one) looksAt(acting, one, other);
    else {
      const up = beat.way === 'up' ? -16 : beat.way === 'down' ? 18 : 0;
      const on = done(part, 0, 0.3);
      one.pose = { ...one.pose, nod: up * on, gaze: up ? 0.3 : (one.flip ? 0.5 : 0.8) * on };
    }
    const face = faceIn({ mood: acting.scene.mood, beat }, one.pose.face);
    if (one.one.isPerson && part > 0.4) one.pose = { ...one.pose, face: beat.feel ? feltIn(beat) : face };
  }
};

const BREATH = /\b(?:breath|breathes?|breathing|inhales?|exhales?)\b/i;
const feeling: Play = acting => {
  const { by, to, beat, part, seconds } = acting;
  for (const one of by) {
    if (to[0]) looksAt(acting, one, to[0]);
    if (beat.feel === 'asleep') {
      if (one.one.isPerson && one.stance === 'stand') one.stance = 'sit';
      one.pose = { ...one.pose, face: 'shut', nod: (one.stance === 'lie' ? 0 : 16) * done(part, 0, 0.5), gaze: 0.3 };
      if (!one.one.isPerson) one.stance = 'lie';
      continue;
    }
    if (one.one.isPerson && BREATH.test(beat.told ?? '')) {
      // In, and slowly out again.
      const full = Math.sin(Math.PI * done(part, 0.05, 0.95)) ** 2;
      one.pose = { ...one.pose, face: part > 0.12 && part < 0.9 ? 'shut' : 'calm', nod: -11 * full, lean: -4 * full };
      continue;
    }
    const face = feltIn(beat);
    const isLaughing = /laugh|grin|cheer/.test(face);
    one.pose = {
      ...one.pose,
      ...(part > 0.18 && { face }),
      lean: isLaughing ? 3 * sways(acting, 0.5) : (one.pose.lean ?? 0),
      ...(/crying|sobbing/.test(face) && { wept: seconds }),
    };
    if (/sobbing|weep/.test(face)) one.pose = { ...one.pose, arms: postures.weep(seconds, done(part, 0.1, 0.4)).arms };
    if (!one.one.isPerson) one.turn = 3 * sways(acting, 0.6);
  }
};

/** One hand goes along with what they say, before their chest. */
const telling = (seconds: number): NonNullable<Being['pose']['arms']> => [
  [12, 5],
  [-30 + 7 * Math.sin(seconds * 3.1), -116 + 24 * Math.sin(seconds * 4.3)],
];

const saying: Play = acting => {
  const { by, to, part, seconds, beat } = acting;
  for (const one of by) {
    if (to[0]) looksAt(acting, one, to[0]);
    if (!one.one.isPerson) {
      one.turn = (one.flip ? 1 : -1) * 7 * passing(part);
      continue;
    }
    const isOn = part > 0.06 && part < 0.94;
    const arms = telling(seconds);
    one.pose = {
      ...one.pose,
      face: faceIn({ mood: acting.scene.mood, beat }, one.pose.face ?? 'calm'),
      miming: isOn ? { lips: speaking(seconds, /shout|scream|yell|angr/.test(beat.told ?? '')) } : undefined,
      ...(isOn && one.stance !== 'lie' && !holdsAny(acting, one) && { arms }),
    };
  }
};
const holdsAny = ({ beings }: Acting, one: Being) => beings.some(({ heldBy }) => heldBy === one.id);

/** Arms around each other, and a kiss if that is what it is. */
const hugging: Play = acting => {
  const { by, to, beat, part } = acting;
  const [one, other = to[0]] = by;
  if (!one || !other) return;
  const own = comes(acting, one, other);
  const near = done(own, 0, 0.5);
  const side = one.x <= other.x ? -1 : 1;
  const gap = (one.one.isPerson && other.one.isPerson ? 84 : 40 + wideOf(other) * 0.4) * Math.max(one.one.high, 0.6);
  one.x = mix(one.x, other.x + side * gap, near);
  one.flip = side > 0;
  other.flip = side < 0;
  const { seen } = acting.drawn();
  const isKiss = beat.pose === 'kiss' || beat.pose === 'lingering';
  for (const [a, b] of [
    [one, other],
    [other, one],
  ] as const) {
    if (!a.one.isPerson) continue;
    const [x, y] = seen(b.id).head;
    reaches(a, [x + (a.flip ? -1 : 1) * 26, y + (b.one.isPerson ? 130 : 30)], done(own, 0.2, 0.6), 'both', 34);
    a.pose = {
      ...a.pose,
      gaze: 0.9,
      nod: isKiss ? 4 : 9,
      lean: 5 * near,
      ...(part > 0.4 && { face: isKiss ? 'kiss' : 'tender' }),
    };
  }
};

const RESTING = table<Readonly<Record<string, Being['stance']>>>({ sit: 'sit', lie: 'lie', kneel: 'kneel' });
const posing: Play = acting => {
  const { by, to, beat, part, seconds, ties } = acting;
  const pose = beat.pose ?? '';
  for (const one of by) {
    const tie = ties.find(({ one: id, how }) => id === one.id && how === 'on');
    const seat = tie ? acting.beings[tie.at] : to[0] && !isAlive(to[0]) ? to[0] : undefined;
    const rest = RESTING[pose];
    if (rest && one.stance !== rest) {
      const own = seat ? comes(acting, one, seat) : part;
      if (own < 0.3) continue;
      one.stance = rest;
      if (seat && rest !== 'kneel') one.on = { at: seat.id, spot: tie?.spot, along: 0 };
      one.pose = { ...one.pose, legs: undefined, arms: undefined, lean: 0 };
      continue;
    }
    if (to[0] && !seat) looksAt(acting, one, to[0]);
    if (one.one.isPerson && isPosture(pose) && part < 1)
      one.pose = { ...one.pose, ...postures[pose](seconds, passing(part)) };
  }
};

const rising: Play = ({ by, part }) => {
  for (const one of by) {
    if (part < 0.3) continue;
    one.stance = 'stand';
    // Whoever has fallen is on their feet again.
    const up = done(part, 0.3, 0.65);
    [one.turn, one.y] = [one.turn * (1 - up), one.y * (1 - up)];
    const face = one.pose.face === 'shut' ? 'calm' : one.pose.face;
    one.pose = { ...one.pose, face, nod: 0 };
    one.on = undefined;
  }
};

/** Out of a sheath or a pocket, and up. */
function drawing(acting: Acting, one: Being, thing: Being) {
  const { part } = acting;
  const { head } = acting.drawn().seen(one.id);
  const way = one.flip ? -1 : 1;
  const k = one.one.high;
  const up = done(part, 0.3, 0.6);
  if (part > 0.24) [thing.isThere, thing.heldBy, thing.on] = [true, one.id, undefined];
  const at = [head[0] + way * mix(-20, 110, up) * k, head[1] + mix(270, 110, up) * k] as const;
  reaches(one, at, done(part, 0, 0.22));
  one.pose = { ...one.pose, gaze: 0.6, nod: 8 * (1 - up) };
}

/** A painting stays where it hangs, unless somebody takes it away. */
const STOLEN = /\b(?:st(?:eal|ole|olen)\w*|tak(?:es?|ing)|took|snatch\w*|grab\w*|rob\w*)\b/;
/** Into their hand. */
const taking: Play = acting => {
  const { by, what, to } = acting;
  const thing = what ?? to[0];
  const [one] = by;
  if (!one || !thing) return;
  if (DRAWN.test(acting.beat.told ?? '') && (!thing.isThere || thing.heldBy === one.id))
    return drawing(acting, one, thing);
  thing.isThere = true;
  if (isHung(thing.one.name) && !STOLEN.test(acting.beat.told ?? '')) return going(acting);
  const own = comes(acting, one, thing);
  if (thing.heldBy !== one.id) {
    reaches(one, gripOf(acting, thing), done(own, 0, 0.4) * (1 - done(own, 0.55, 0.9)));
    looksAt(acting, one, thing);
  }
  if (own < 0.45) return;
  [thing.heldBy, thing.on] = [one.id, undefined];
};

const giving: Play = acting => {
  const { by, what, to } = acting;
  const [one] = by;
  const [other] = to;
  if (!one || !what || !other) return;
  what.isThere = true;
  if (acting.part < 0.02 || what.heldBy === undefined) what.heldBy = one.id;
  const own = comes(acting, one, other);
  turnsTo(other, one);
  const { seen } = acting.drawn();
  const [a, b] = [seen(one.id), seen(other.id)];
  // An umbrella stays above both of them.
  const low = what.one.name === 'umbrella' ? 70 : 190;
  const middle = [(one.x + other.x) / 2, Math.max(a.head[1], b.head[1]) + low] as const;
  const out = done(own, 0, 0.35) * (1 - done(own, 0.7, 1));
  reaches(one, middle, out);
  if (other.one.isPerson) reaches(other, middle, done(own, 0.12, 0.45) * (1 - done(own, 0.7, 1)));
  if (own > 0.55) what.heldBy = other.id;
};

const UPWARD = /\b(?:up|air|sky|high)\b/;
/** On a table, into a hat, beside somebody; and what is dropped or thrown ends there, too. */
const placing: Play = acting => {
  const { by, what, to, beings, ties, beat } = acting;
  const [one] = by;
  if (!what) return;
  const tie = ties.find(({ how }) => how === 'on' || how === 'in');
  const at = to[0] ?? (tie && beings[tie.at]);
  what.isThere = true;
  if (acting.part < 0.02 || (what.heldBy === undefined && !what.on && one)) what.heldBy = one?.id;
  const own = one && at && beat.deed === 'place' ? comes(acting, one, at) : acting.part;
  const { seen, footOf } = acting.drawn();
  const way = one?.flip ? -1 : 1;
  const [x, y] = at
    ? spotOn({ ...at, x: footOf(at.id)[0], y: footOf(at.id)[1] }, { spot: tie?.spot, along: 0 }, seen(at.id).head)
    : [(one?.x ?? what.x) + way * (beat.deed === 'throw' ? acting.edge * 0.7 : 120), 0];
  // Up, and down again into their hand.
  if (one && !at && beat.deed === 'throw' && UPWARD.test(beat.told ?? '')) {
    const [hand, up] = [seen(one.id).near, done(own, 0.25, 0.95)];
    reaches(one, [one.x + way * 90, hand[1] - 170], done(own, 0.05, 0.25));
    one.pose = { ...one.pose, nod: -14 * passing(own), gaze: 0.4 };
    what.heldBy = up <= 0 || up >= 1 ? one.id : undefined;
    [what.x, what.y, what.near, what.turn] = [hand[0], hand[1] - 470 * Math.sin(up * Math.PI), 3, 500 * up];
    return;
  }
  if (one && own < 0.5) {
    if (at) reaches(one, [x, y - 20], done(own, 0, 0.45));
    return;
  }
  if (one) reaches(one, [x, y - 20], at ? 1 - done(own, 0.55, 0.9) : 0);
  const down = done(own, 0.5, beat.deed === 'place' ? 0.52 : 0.8);
  const [hx, hy] = one ? seen(one.id).near : [what.x, what.y];
  what.heldBy = undefined;
  what.x = mix(hx, x, down);
  what.y = mix(hy, y, down) - Math.sin(down * Math.PI) * (beat.deed === 'throw' ? 160 : 0);
  what.near = 3;
  if (down >= 1 && at) what.on = { at: at.id, spot: tie?.spot, along: 0, isIn: tie?.how === 'in' };
};

const wielding: Play = acting => {
  const { by, what, to, part } = acting;
  const [one] = by;
  if (!one) return;
  const thing = what ?? to[0];
  if (thing && !isAlive(thing)) [thing.isThere, thing.heldBy, thing.on] = [true, one.id, undefined];
  const [x, y] = acting.drawn().seen(one.id).head;
  reaches(one, [x + (one.flip ? -1 : 1) * 120, y + 20], done(part, 0, 0.3));
  one.pose = { ...one.pose, gaze: 0.6, nod: 0 };
};

const eating: Play = acting => {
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
    if (food && !isAlive(food) && food.one.high < 0.6 && one === by[0])
      [food.isThere, food.heldBy, food.on] = [true, one.id, undefined];
    const [x, y] = acting.drawn().seen(one.id).head;
    const bite = (1 + sways(acting, 1.2)) / 2;
    reaches(one, [x + (one.flip ? -1 : 1) * mix(34, 90, bite), y + mix(56, 170, bite)], done(acting.part, 0, 0.15));
    one.pose = { ...one.pose, miming: { lips: bite > 0.6 ? 'small' : 'round' }, gaze: 0.4 };
  }
};

/** With both hands at it, and it answers. */
const handling: Play = acting => {
  const { by, what, to, beat, part } = acting;
  const all = [...to, ...(what ? [what] : [])].filter(each => !by.includes(each));
  const thing = all[0];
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
    if (beat.deed === 'open') thing.open = Math.max(thing.open, done(own, 0.35, 0.85));
    if (beat.deed === 'close') thing.open = 1 - done(own, 0.3, 0.8);
  }
  if (!by.length && thing) thing.open = beat.deed === 'close' ? 1 - done(part, 0.2, 0.8) : done(part, 0.2, 0.8);
};

/** Over the edge it goes, and down. */
const tipping: Play = acting => {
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
    const beside =
      thing.on.along + (side * (wideOf(one) * 0.5 + wideOf(thing) * 0.3)) / wideOf(acting.beings[one.on.at]!);
    one.on = { ...one.on, along: mix(one.on.along, beside, done(own, 0, 0.25)) };
    one.flip = side > 0;
  }
  const way = one && one.x > x ? -1 : 1;
  if (one) reaches(one, [x, y - tallOf(thing) * 0.5], done(own, 0, 0.3) * (1 - done(own, 0.5, 0.8)));
  if (one && !one.one.isPerson) one.turn = way * 5 * passing(Math.min(1, own * 1.6));
  const board = thing.on && acting.beings[thing.on.at];
  const out = board ? (board.x + way * (wideOf(board) / 2 + 60) - x) * way : 90;
  const [along, down] = [done(own, 0.2, 0.5), done(own, 0.45, 0.75) ** 2];
  if (along <= 0) return;
  thing.on = undefined;
  thing.near = 3;
  thing.x = x + way * out * along;
  thing.y = mix(y, 0, down);
  thing.turn = way * (20 * along + 76 * down);
};

/** What happens to things, by themselves or by magic. */
const happening =
  (change: (one: Being, acting: Acting) => void): Play =>
  acting => {
    const { by, to, what } = acting;
    const things = [...by, ...to, ...(what ? [what] : [])].filter(one => !one.one.isPerson);
    for (const one of things.length ? things : by) change(one, acting);
    // Whoever does it has turned to it.
    for (const one of by) if (one.one.isPerson && things[0]) looksAt(acting, one, things[0]);
  };

const appearing = happening((one, { part }) => {
  one.isThere = true;
  one.opacity *= done(part, 0.05, 0.5);
  one.glow = passing(part);
});

/** One is gone in the light, and the other stands where they were. */
const becoming: Play = ({ by, to, part }) => {
  for (const one of by) {
    one.opacity *= 1 - done(part, 0.15, 0.4);
    one.glow = passing(part);
  }
  for (const [i, one] of to.entries()) {
    const before = by[i] ?? by[0];
    if (before) [one.x, one.flip] = [before.x, before.flip];
    // A camel that becomes a snake leaves one that can be seen.
    if (before && tallOf(one) < tallOf(before) * 0.3 && wideOf(one) < wideOf(before) * 0.6)
      one.scale *= Math.min((tallOf(before) * 0.5) / tallOf(one), (wideOf(before) * 0.7) / wideOf(one));
    one.isThere = part > 0.2;
    one.opacity *= done(part, 0.25, 0.55);
    one.glow = passing(part);
  }
};

/** Behind it or under it, with their face out. */
const hiding: Play = acting => {
  const { by, to, ties, beings } = acting;
  for (const one of by) {
    const tie = ties.find(({ one: id }) => id === one.id);
    const cover = to[0] ?? (tie && beings[tie.at]);
    if (!cover || cover === one) {
      one.pose = { ...one.pose, lean: 10, face: 'fear' };
      continue;
    }
    const under = /\b(?:under|beneath)\b/.test(acting.beat.told ?? '');
    const out = wideOf(cover) * 0.5 - (under ? 10 : 26);
    walks(acting, one, cover.x - out, 0.5);
    if (acting.part < 0.5) continue;
    one.near = cover.near - 0.2;
    one.flip = false;
    if (under) [one.stance, one.near] = ['lie', cover.near + 0.2];
    else if (tallOf(cover) < tallOf(one)) one.stance = 'kneel';
    one.pose = { ...one.pose, face: 'fear', gaze: 0.7 };
  }
};

/** In two it goes, with a jolt; whoever does that has come to it. */
const breaking: Play = acting => {
  const { by, to, what, part } = acting;
  const thing = to[0] ?? what;
  const [one] = by;
  const own = one?.one.isPerson && thing && !thing.one.isPerson ? comes(acting, one, thing) : part;
  if (one?.one.isPerson && thing && one !== thing)
    reaches(one, gripOf(acting, thing), done(own, 0, 0.2) * (1 - done(own, 0.5, 0.8)), 'both');
  parting({ ...acting, part: own });
};
const parting = happening((one, { part }) => {
  one.heldBy = undefined;
  one.split = done(part, 0.2, 0.5);
  one.turn = part < 0.2 ? 6 * Math.sin(part * 90) : 0;
});

/** Whoever turns out to be in it, or whoever was there and isn't. */
const revealing: Play = acting => {
  const { by, to, beat, part } = acting;
  const [vessel] = to;
  if (beat.pose === 'gone' || (beat.pose === 'empty' && !by.length)) {
    if (beat.pose === 'gone' && vessel) vessel.opacity *= 1 - done(part, 0.2, 0.6);
    return;
  }
  if (vessel && beat.pose === 'inside')
    vessel.open = Math.max(vessel.open, canOpen(vessel.one.name) ? done(part, 0, 0.3) : 0);
  for (const [i, one] of by.entries()) {
    one.isThere = true;
    const own = done(part, 0.25, 0.8);
    one.opacity = Math.max(own, 0.01);
    if (!vessel) continue;
    // Somebody who stands before a painting, and is in it.
    if (isHung(vessel.one.name) && one.gone + acting.seconds > 0 && one.one.isPerson) {
      vessel.shows = { id: one.id, part: own };
      one.opacity = /\b(?:then|now|suddenly|into)\b/.test(beat.told ?? '') ? 1 - own : 1;
      continue;
    }
    one.heldBy = undefined;
    // Whoever is in a fridge stands there.
    if (/^(?:fridge|wardrobe|locker|oven|washer|phonebox|safe|cabinet|elevator)$/.test(vessel.one.name)) {
      one.scale = Math.min(one.scale, (wideOf(vessel) * 0.62) / one.one.wide, (tallOf(vessel) * 0.8) / one.one.tall);
      [one.x, one.y, one.near] = [vessel.x, vessel.y - tallOf(vessel) * 0.08, vessel.near + 0.2];
      continue;
    }
    if (/door|gate/.test(vessel.one.name)) {
      [one.x, one.y, one.near] = [vessel.x, 10, vessel.near + 0.2];
      continue;
    }
    const most = Math.min((wideOf(vessel) * 0.7) / one.one.wide, (tallOf(vessel) * 0.72) / one.one.tall);
    // A rabbit is no smaller for coming out of a hat.
    const least = vessel.one.high < 0.4 ? 0.75 : 0.1;
    one.scale = Math.min(one.scale, Math.max(most, least));
    one.stance = 'stand';
    one.on = { at: vessel.id, along: (i - (by.length - 1) / 2) * 0.3, isIn: true };
  }
};

const turning: Play = acting => {
  const things = [...acting.by, ...acting.to].filter(({ one }) => one.thing);
  if (!things.length) return looking(acting);
  const words = (acting.beat.told ?? '').toLowerCase().match(/[a-z]+/g) ?? [];
  for (const one of things) {
    one.isThere = true;
    const { name: _, ...as } = qualified(one.one.thing!.name, words).thing;
    one.other = { as, part: done(acting.part, 0.15, 0.8) };
    one.glow = 0.5 * passing(acting.part);
  }
};

const AWAY = /\b(?:fl(?:y|ies|ew|ying)|floats?|floating|soars?) (?:away|off|up)\b/;
const HUGE = /\b(?:taller|higher|bigger|larger|huge|giant|gigantic|enormous|sky|clouds|ceiling|roof)\b/;

const plays: Partial<Record<Deed, Play>> = {
  stay: looking,
  stand: rising,
  wake: rising,
  go: going,
  hover: acting =>
    AWAY.test(acting.beat.told ?? '') ? leaving({ ...acting, beat: { ...acting.beat, deed: 'soar' } }) : going(acting),
  advance: going,
  approach: going,
  follow: going,
  arrive: arriving,
  alight: alighting,
  enter: arriving,
  land: landing,
  leave: leaving,
  exit: leaving,
  soar: soaring,
  look: looking,
  turn: turning,
  hide: hiding,
  reveal: revealing,
  within: revealing,
  feel: feeling,
  speak: saying,
  howl: saying,
  pose: posing,
  take: taking,
  catch: taking,
  give: giving,
  place: placing,
  drop: placing,
  throw: placing,
  wield: wielding,
  eat: eating,
  handle: handling,
  work: handling,
  open: handling,
  tip: tipping,
  close: handling,
  appear: appearing,
  become: becoming,
  vanish: happening((one, { part }) => {
    one.opacity *= 1 - done(part, 0.2, 0.75);
    one.glow = passing(part);
  }),
  glow: happening((one, { part }) => {
    one.glow = done(part, 0.1, 0.6);
  }),
  kindle: happening((one, { part }) => {
    one.glow = done(part, 0.35, 0.6);
  }),
  burn: happening((one, { part }) => {
    one.flames = done(part, 0.05, 0.6);
  }),
  shake: happening((one, acting) => {
    one.turn = 5 * sways(acting, 0.22);
  }),
  break: breaking,
  burst: breaking,
  crumble: breaking,
  split: breaking,
  grow: happening((one, { part, beat }) => {
    const most = HUGE.test(beat.told ?? '') ? Math.max(1.25, 700 / one.one.tall) : 1.25;
    one.scale *= mix(most > 1.25 ? 1 : 0.35, most, done(part, 0, 0.9));
    [one.heldBy, one.on] = [undefined, undefined];
  }),
  hug: hugging,
  fall: happening((one, acting) => {
    const { part, to } = acting;
    // The cake lands on the mayor.
    if (to[0] && !one.one.isPerson) {
      const [x, y] = acting.drawn().seen(to[0].id).head;
      const [from, foot] = acting.drawn().footOf(one.id);
      const own = done(part, 0.1, 0.55);
      [one.heldBy, one.on, one.near] = [undefined, undefined, 4];
      one.x = mix(from, x, own);
      one.y = mix(foot, y + 20, own) - Math.sin(own * Math.PI) * 260;
      one.turn = 180 * own;
      if (to[0].one.isPerson && own > 0.8) to[0].pose = { ...to[0].pose, face: 'squeeze' };
      return;
    }
    const own = done(part, 0.2, 0.6) ** 2;
    // A leaf comes down from its tree, an apple off the table, and a star from the sky.
    if ((one.on || one.y < -100) && !one.one.isPerson) {
      const [x, y] = acting.drawn().footOf(one.id);
      const down = done(part, 0.15, 0.85);
      if (down <= 0) return;
      const isLight = /leaf|petal|feather|snowflake|paper|letter/.test(one.one.name);
      [one.on, one.near] = [undefined, 3];
      one.x = x + (isLight ? 70 * Math.sin(down * 9) : 0);
      one.y = y * (1 - (isLight ? down : down ** 2));
      one.turn = (isLight ? 40 : 90) * Math.sin(down * (isLight ? 8 : 1.6));
      return;
    }
    one.turn = (one.flip ? -1 : 1) * 86 * own;
    one.y -= wideOf(one) * 0.4 * own;
  }),
};

export const actFor = (deed: Deed): Play | undefined => plays[deed];
export const fallback = handling;
