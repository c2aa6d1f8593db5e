import { done } from '../kit';
import { canOpen } from '../opening';
import { qualified } from '../things/qualities';
import { type Acting, comes, gripOf, looksAt, type Play, passing, reaches, walks } from './acting';
import { type Being, tallOf, wideOf } from './being';
import { isHung } from './hung';
import { looking } from './selves';
import { arriving } from './ways';

/** What becomes of things and people in a picture that goes on. */

/** What happens to things, by themselves or by magic. */
export const happening =
  (change: (one: Being, acting: Acting) => void): Play =>
  acting => {
    const { by, to, what } = acting;
    const things = [...by, ...to, ...(what ? [what] : [])].filter(one => !one.one.isPerson);
    for (const one of things.length ? things : by) change(one, acting);
    // Whoever does it has turned to it.
    for (const one of by) if (one.one.isPerson && things[0]) looksAt(acting, one, things[0]);
  };

/** Out of nothing: others come in. */
const SUDDEN =
  /\b(?:magic\w*|poof|smoke|thin air|nowhere|teleport\w*|materiali[sz]\w*|conjur\w*|summon\w*|spell|flash)\b/;
export const appearing: Play = acting => {
  const { by, beat } = acting;
  const isUsual = by.length > 0 && by.every(({ one }) => one.isPerson && !one.look?.described?.isSpectral);
  if (isUsual && !SUDDEN.test(beat.told ?? '')) arriving(acting);
  else emerging(acting);
};
const emerging = happening((one, { part }) => {
  one.isThere = true;
  one.opacity *= done(part, 0.12, 0.24);
  one.puff = part / 0.42;
});

/** One is gone in a cloud, and the other stands where they were. */
export const becoming: Play = ({ by, to, part }) => {
  for (const one of by) {
    one.opacity *= 1 - done(part, 0.24, 0.32);
    one.puff = (part - 0.1) / 0.42;
  }
  for (const [i, one] of to.entries()) {
    const before = by[i] ?? by[0];
    if (before) [one.x, one.flip] = [before.x, before.flip];
    // A camel that becomes a snake leaves one that can be seen.
    if (before && tallOf(one) < tallOf(before) * 0.3 && wideOf(one) < wideOf(before) * 0.6)
      one.scale *= Math.min((tallOf(before) * 0.5) / tallOf(one), (wideOf(before) * 0.7) / wideOf(one));
    one.isThere = part > 0.2;
    one.opacity *= done(part, 0.26, 0.32);
  }
};

/** Behind it or under it, with their face out. */
export const hiding: Play = acting => {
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
export const breaking: Play = acting => {
  const { by, to, what, part } = acting;
  const thing = to[0] ?? what;
  const [one] = by;
  const own = one?.one.isPerson && thing && !thing.one.isPerson ? comes(acting, one, thing) : part;
  if (one?.one.isPerson && thing && one !== thing)
    reaches(one, gripOf(acting, thing), done(own, 0, 0.2) * (1 - done(own, 0.5, 0.8)), 'both');
  parting({ ...acting, part: own });
};
const parting = happening((one, { part, beings }) => {
  // Whoever was on it sits in what is left.
  const down = done(part, 0.3, 0.5) ** 2;
  for (const other of beings.filter(({ on }) => on?.at === one.id)) {
    if (down <= 0) continue;
    const y = -tallOf(one) * (1 - down);
    [other.on, other.y] = [undefined, y];
    if (!other.one.isPerson) continue;
    other.pose = { ...other.pose, face: 'shocked', arms: undefined };
    if (down >= 1) [other.stance, other.y] = ['sit', 0];
  }
  one.heldBy = undefined;
  one.split = done(part, 0.2, 0.5);
  one.turn = part < 0.2 ? 6 * Math.sin(part * 90) : 0;
});

/** Whoever turns out to be in it, or whoever was there and isn't. */
export const revealing: Play = acting => {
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

export const turning: Play = acting => {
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
