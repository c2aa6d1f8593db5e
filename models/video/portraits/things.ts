/*
 * Finds the first thing in a text that can be drawn, and caches the answer for that text.
 */
import type { ThingName } from '../../../art/things/drawings';
import type { DrawnThing } from '../../../art/things/drawThing';
import { thingHeight } from '../../../art/things/thingProperties';
import { createCachedFunction } from '../../../kit/cachedFunction';
import { read } from '../../artist/reading';

const FROM_THE_SIDE: Partial<Record<ThingName, ThingName>> = { cat: 'tomcat', dog: 'hound' };

/** The height is relative to an adult. */
export const findDrawableThing = createCachedFunction(
  500,
  (text: string): { thing: DrawnThing; high: number } | undefined => {
    // The height is looked up under the name that was read, such as "cat", even when "tomcat" is
    // drawn.
    const [thing] = read(text).things;
    return (
      thing && {
        thing: { name: FROM_THE_SIDE[thing.name] ?? thing.name, colour: thing.colour },
        high: thingHeight(thing.name),
      }
    );
  },
);
