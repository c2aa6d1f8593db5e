import type { ActName } from './acts';
import { flightAt } from './flights';

test.each<ActName>(['leap', 'plunge', 'somersault', 'fallOff', 'fall', 'drop'])(
  'nobody hangs in the air for a whole video: %s',
  name => {
    const heights = Array.from({ length: 30 }, (_, i) => flightAt(name, i / 30)!.up);
    expect(Math.max(...heights) - Math.min(...heights)).toBeGreaterThan(80);
    expect(flightAt(name, undefined)).toBeUndefined();
  },
);
