/*
 * Runs each wish through directed and actsIn, boils the last act down to one string of pose or
 * deed and nouns, and compares that with the string in the table.
 */
import { directed } from '.';
import { actsIn } from './acts';

/** What is seen last, and of whom or what. */
const lastOf = (wish: string) => {
  const { beat, cast } = actsIn(directed(wish).takes).at(-1)!;
  const named = (ids: readonly number[] = []) => ids.map(id => cast[id]!.noun);
  // A pose goes before the deed, so only a beat without one shows its deed, as in "stay girl". The
  // Set names somebody who is in both by and to once, and what is left out.
  return beat && [beat.pose ?? beat.deed, ...named([...new Set([...beat.by, ...(beat.to ?? [])])])].join(' ');
};

it.each([
  ['The thief opens the suitcase and there is a frog in it.', 'inside frog suitcase'],
  ['The thief opens the suitcase and the suitcase is empty.', 'empty suitcase'],
  ['A boy lifts the lid and the chest has teeth.', 'teeth chest'],
  ['A nurse looks down and her hands are bloody.', 'stained nurse'],
  ['A cat sits on the sofa and there is a crocodile under the sofa.', 'under crocodile sofa'],
  ['The sheriff pulls off the mask and it was the baker.', 'mask baker'],
  ['A maid opens the door and nobody is there.', 'nobody'],
  ['A maid opens the door and there is a camel.', 'door camel'],
  ['A maid opens the wardrobe and there is a desert inside.', 'beyond maid'],
  ['A dentist looks under the table and finds a penguin.', 'under penguin table'],
  // Nothing turns there: somebody is where they are said to be.
  ['A girl sits in a tree.', 'stay girl'],
])('%s → %s', (wish, seen) => expect(lastOf(wish)).toBe(seen));
