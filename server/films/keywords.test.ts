import { fromKeywords } from './keywords';

test.each([
  ['sad boy rain guitar', 'a sad boy plays the guitar in the rain'],
  ['girl umbrella night', 'a girl with an umbrella at night'],
  // The ship of a pirate, and a town of ghosts.
  ['pirate ship storm', 'pirate ship storm'],
  ['ghost town night', 'ghost town night'],
  ['a girl sings', 'a girl sings'],
])('%s', (wish, told) => expect(fromKeywords(wish)).toBe(told));
