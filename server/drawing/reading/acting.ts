import { type Act, acts } from '../acts/acts';
import type { Done } from '../acts/reading';
import { skullOf } from '../dressing';
import { hasHome, homeOf, tallOf, whereOf } from '../habits';
import type { PlaceName } from '../places';
import type { Sketch, Thing } from './sketch';

/** What was said to be done, and to what. */
export function act(
  sketch: Sketch,
  { act: name, object, said, before }: Done,
  readPart: (text: string) => Sketch,
  workplace?: PlaceName,
) {
  const own = readPart(object);
  const { place, prop, to, isInWater, usually }: Act = acts[name];
  const strange = own.things.length ? [] : own.missing.filter(one => !USUAL_OBJECTS.test(one));
  if (strange.length && to) sketch.impossible ??= `somebody ${said}`;
  sketch.missing.push(...own.missing.filter(one => !USUAL_OBJECTS.test(one)));
  const things = own.things.map(({ on: _, ...one }) => one);
  // By candlelight, the candle stands on the table.
  const isAtTable = prop === 'table' || prop === 'counter';
  // Whoever is fed gets what is beside them.
  const near = isAtTable || /^feed/.test(name) ? sketch.things.filter(isForTable) : [];
  const vessel = sketch.things.find(one => /^(?:rowboat|canoe|bathtub)$/.test(one.name));
  sketch.things = sketch.things.filter(
    one => !near.includes(one) && one !== vessel && one.name !== usually && one.name !== 'island',
  );
  // "A mother knitting while her children play": one of them does it.
  const by = sketch.people.length > 1 ? readPart(before).people.length : 1;
  sketch.act = {
    name,
    things: [...things, ...near],
    ...(by && by < sketch.people.length && { by }),
    ...(vessel && { vessel }),
    verb: said.split(' ')[0],
  };
  const [first] = things;
  sketch.place ??=
    (place === 'meadow' || isAtTable || !place ? workplace : undefined) ??
    place ??
    (first && (hasHome(first.name) || skullOf(first.name)) ? homeOf(first.name)[0] : undefined);
  if (vessel)
    sketch.place =
      vessel.name === 'bathtub' ? 'bathroom' : /^(?:sea|lake)$/.test(sketch.place ?? '') ? sketch.place : 'lake';
  else if (sketch.place === 'sea' && !isInWater) sketch.place = 'beach';
  Object.assign(sketch, { pose: undefined, seat: undefined, station: undefined, isFlying: undefined });
}
const isForTable = (one: Thing) => !one.on && !one.isBeside && whereOf(one.name) === 'table' && tallOf(one.name) < 0.3;
const USUAL_OBJECTS =
  /^(?:footprints?|clues?|evidence|tracks|fingerprints?|homework|poems?|stor(?:y|ies)|essays?|novels?|notes?|lunch|dinner|meals?|food|landscapes?|portraits?|pictures?|paintings?|masterpiece|exams?|codes?|programs?|spells?|songs?|weights?|snacks?|walls?)$/;
