import { isWinged, onWing } from '../deeds/animals/bodies';
import { done, mix } from '../kit';
import { type Acting, aim, carrierOf, comes, isAlive, looksAt, type Play, WAY, walks } from './acting';
import { type Being, wideOf } from './being';
import { spotOn } from './layout';
import { coverFor, jumpsOut } from './outbursts';

/** How somebody comes, goes, lands and looks for a place in a picture that goes on. */

const ON_FOOT = /\b(?:walk|waddle|run|step|march|strut|stroll|hop|tiptoe|creep|sneak|limp)(?:s|ing|ed)?\b/;
/** From outside the picture to their own place. */
export const arriving: Play = acting => {
  const { by, edge, part } = acting;
  for (const [i, one] of by.entries()) {
    const cover = coverFor(acting, one);
    if (cover) {
      jumpsOut(acting, one, cover);
      continue;
    }
    one.isThere = true;
    if (!isAlive(one) && one.one.tall < 160) {
      one.opacity = done(part, 0.05, 0.5);
      continue;
    }
    if (isWinged(one.one) && !one.on && !ON_FOOT.test(acting.beat.told ?? '')) {
      flies(acting, one, [one.x, one.y], [-edge - 200, -620]);
      continue;
    }
    const home = one.x;
    // Through the door that somebody has opened.
    const door = acting.beings.find(({ one: { name }, isThere, open = 0 }) => isThere && open > 0.5 && name === 'door');
    if (door && isAlive(one)) {
      one.x = door.x;
      one.opacity *= done(part, 0, 0.2);
      walks({ ...acting, part: done(part, 0.15, 1) }, one, Math.abs(home - door.x) > 160 ? home : door.x + 240, 0.85);
      continue;
    }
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
export const landing: Play = acting => {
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

export const leaving: Play = acting => {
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
export const soaring: Play = acting => {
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
export const going: Play = acting => {
  const other = aim(acting);
  if (acting.by.some(one => !one.isThere)) return arriving(acting);
  for (const [i, one] of acting.by.entries()) {
    if (other && carrierOf(acting, other) !== one) {
      const home = one.x;
      // Where they are beside each other already, one comes from farther away.
      if (acting.isFirst && one.gone === 0 && Math.abs(other.x - home) < 420 + wideOf(other) / 2 && !one.on)
        one.x = (home <= other.x ? -1 : 1) * acting.edge;
      comes({ ...acting, part: acting.part * WAY }, one, other);
      if (one.one.high < 0.62 && isAlive(one)) awaits(acting, other, one);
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

/** Whoever sees a child or a dog come to them goes down on a knee, with open arms. */
function awaits({ part }: Acting, one: Being, small: Being) {
  if (!one.one.isPerson || one.one.high < 0.85 || one.on || one.stance !== 'stand' || part < 0.12) return;
  one.stance = 'kneel';
  one.flip = small.x < one.x;
  const out = done(part, 0.12, 0.35);
  one.pose = {
    ...one.pose,
    face: 'laugh',
    gaze: 0.8,
    nod: 14 * out,
    lean: 10 * out,
    arms: [
      [mix(14, 74, out), mix(6, 88, out)],
      [mix(-14, 52, out), mix(-6, 70, out)],
    ],
  };
}

/** Out at the side that we see, and on to where they stand then. */
export const alighting: Play = acting => {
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
