import type { Sketch } from './sketch';

/** Puts one of them before the others, with all that is theirs. */
export function leadBy(sketch: Sketch, at: number) {
  if (at < 1 || !sketch.people[at]) return;
  sketch.people.unshift(...sketch.people.splice(at, 1));
  sketch.things = sketch.things.map(({ of, ...one }) => ({
    ...one,
    ...(of === undefined ? { of: 1 } : of === at ? {} : { of: of + 1 }),
  }));
}

/** Whoever sleeps or lies with nothing to sit at lies on the ground. */
export function layDown(sketch: Sketch, text: string) {
  const isLying = /\b(?:lying|lies|laying|unconscious|collapsed|fainted)\b/i.test(text);
  const isFree = !sketch.act && !sketch.seat && !sketch.station && sketch.people.length === 1;
  if (!isFree || !(isLying || sketch.pose === 'doze')) return;
  sketch.act = isLying ? { name: 'lie', things: [], verb: 'lying' } : { name: 'nap', things: [], verb: 'sleeping' };
  sketch.pose = undefined;
  // A child sleeps in the bed that is there.
  if (sketch.things.some(({ name }) => name === 'bed')) {
    sketch.act = { name: 'sleep', things: [], verb: 'sleeping' };
    sketch.things = sketch.things.filter(({ name }) => name !== 'bed').map(({ behind: _, ...one }) => one);
    sketch.place ??= 'bedroom';
  }
}

const LIGHTS = /^(?:candle|lantern|lamp|desklamp)$/;

/** Whoever reads by the light of a candle has both on a table. */
export function lightUp(sketch: Sketch, text: string) {
  const { people, things, act, seat, station, together, pose } = sketch;
  if (people.length !== 1 || act || seat || station || together || pose || !/\b(?:read|study)ing\b/i.test(text)) return;
  const [book, light] = [/^(?:logbook|letter|chart|newspaper)$/, LIGHTS].map(names =>
    things.find(one => names.test(one.name) && !one.on),
  );
  if (!book || !light) return;
  sketch.things = things.filter(one => one !== book && one !== light);
  sketch.act = { name: 'pore', things: [book, light], verb: 'reading' };
  sketch.place ??= 'hut';
}
