import type { ThingName } from '../../../art/things/drawings';
import type { Thing } from '../../../art/things/drawn';
import { tallOf } from '../../../art/things/habits';
import { memoized } from '../../../kit/memoized';
import { read } from '../../artist/reading';

/** Whoever comes into a picture is seen from the side. */
const FROM_THE_SIDE: Partial<Record<ThingName, ThingName>> = { cat: 'tomcat', dog: 'hound' };

/** What the artist draws for a thing or an animal, and how high that is beside a grown person. */
export const thingFor = memoized(500, (told: string): { thing: Thing; high: number } | undefined => {
  const [thing] = read(told).things;
  return (
    thing && {
      thing: { name: FROM_THE_SIDE[thing.name] ?? thing.name, colour: thing.colour },
      high: tallOf(thing.name),
    }
  );
});
