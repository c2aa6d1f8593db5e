import { statures, tallOf } from '../../art/things/habits';
import { blank, drawnAs, read } from './reading';
import { BUILT } from './reading/scenery';
import { places } from './words';

/** Who or what is drawn for the words that name one of them, without drawing it. */

export function modelOf(told: string, seed: number) {
  const { people, things, missing } = read(told, blank(), seed);
  const [face] = people;
  const last = told.split(' ').at(-1)!;
  // "A toy robot" is a robot, and a castle that somebody rides to a building.
  const named = drawnAs(last);
  const place = places.get(last);
  const building = place && BUILT[place];
  const thing =
    things.find(({ name }) => name === named) ??
    things.find(one => !one.isHeld) ??
    things[0] ??
    // "A skyscraper" alone is read as a city.
    (building ? { name: building } : named && named !== 'person' ? { name: named } : undefined);
  return { face, thing: face ? undefined : thing, missing };
}

/** Their drawing, and how tall they are beside a grown person; nothing for what nobody here can draw. */
export function meantBy(told: string, seed: number) {
  const { face, thing } = modelOf(told, seed);
  if (face) return { name: 'person', she: face.she, high: statures[face.build ?? 'slim'] * (face.size ?? 1) };
  return thing && { name: thing.name as string, she: undefined, high: tallOf(thing.name) * (thing.size ?? 1) };
}
