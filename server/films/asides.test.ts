/*
 * Checks how a wish, as people type it, becomes the words for what is to be seen, and whether its
 * film goes round. Both tables hand a wish to happeningIn and compare the whole answer, so a row
 * also fails when a rule meant for another wish takes a word too many. Rows with the same words on
 * both sides guard wishes that only resemble an aside or a slip.
 */
import { happeningIn, isLooping } from './manner';

// The answer has to match to the letter, capitals and full stops included: "My late husband kept
// one." goes, and the stop after "dusk" stays. Where only something small may move, it comes back
// as weather or as an act, so curtains become "in the gentle wind". "Cover", "story" and "only"
// are asides in some rows and part of the picture in others, such as the monster under the cover.
test.each([
  ['can u make my cover a candle that burns', 'a candle that burns'],
  ['I would like a cover where the sea is moving', 'the sea is moving'],
  ['Cover for a cooking mystery: a cat sleeps', 'a cat sleeps'],
  ['trailer for my story, a girl runs. shes the villain btw', 'a girl runs'],
  ['I just played The Last Door and I want to see the hall at night', 'the hall at night'],
  ['my best friend Priya turns sixteen tomorrow, can it be a cake', 'a cake'],
  ['My daughter is six and wants a unicorn that is eating spaghetti', 'a unicorn that is eating spaghetti'],
  ['a boy looks at a girl when she isnt looking', 'a boy looks at a girl'],
  [
    'My cover is just a candle but i want the flame to rise and then go out',
    'a candle and the flame rises and then goes out',
  ],
  ['a ship passes a planet, leave room at the top for my title', 'a ship passes a planet'],
  ['a lighthouse at dusk. My late husband kept one.', 'a lighthouse at dusk.'],
  ['The canal boat from A Getaway at Four Miles an Hour leaves', 'The canal boat leaves'],
  ['something scary in the corridor, for my story. the doors open', 'in the corridor. the doors open'],
  [
    'a cover which moves a little, only the candle flame and her hair. A widow sits at a piano.',
    'A widow sits at a piano, a candle flickers on the piano in the gentle wind',
  ],
  ['a cover where only the rain is moving. A car stands in a street', 'A car stands in a street in the rain'],
  ['a ghost town, only the curtains move', 'a ghost town in the gentle wind'],
  [
    'a girl at a window, only the rain and the steam from her tea move',
    'a girl at a window in the rain, steam rises from her tea',
  ],
  ['a fox on a bench. Only its ears should move, everything else is still', 'a fox on a bench, its ears move'],
  ['only the king moves his hand', 'only the king moves his hand'],
  ['trailer for my story about a ghost ship, green fog', 'a ghost ship, green fog'],
  ['a monster moves under the cover', 'a monster moves under the cover'],
  ['a girl reads a story to the boy', 'a girl reads a story to the boy'],
])('leaves out what is said to whoever makes the film: %s', (wish, seen) => expect(happeningIn(wish)).toBe(seen));

// Both sides are put in lower case, so a row says nothing about capitals. "The old woman sleep"
// gets its s, but "the sword fight" is a thing and "the king and the queen" are two, so those stay
// as they are.
test.each([
  ['a boy waits and hes crying', 'a boy waits and he is crying'],
  ['a girl wakes up, she open her eyes', 'a girl wakes up, she opens her eyes'],
  ['I danced with the king', 'I dance with the king'],
  ['its about a boy who get letters, he open the door', 'a boy opens the door'],
  ['My hero is a tired knight called Bob. He opens the door', 'a tired knight opens the door'],
  [
    'a witch opens the door. It is midnight. She is very nervous.',
    'a witch opens the door at midnight. she looks nervous.',
  ],
  ['Inspector Pryce opens a door and her scarf is green', 'Pryce in a green scarf opens a door'],
  ['the cat washes its paws', 'the cat washes its paws'],
  ['a lighthouse at night, the light go round', 'a lighthouse at night, the light goes round'],
  ['the old woman sleep in her chair', 'the old woman sleeps in her chair'],
  ['the sword fight on the roof', 'the sword fight on the roof'],
  ['the king and the queen walk', 'the king and the queen walk'],
])('puts what people type as it is meant: %s', (wish, seen) =>
  expect(happeningIn(wish).toLowerCase()).toBe(seen.toLowerCase()),
);

test('a film goes round where little of its picture moves, and for no space after its words', () => {
  // The wish goes in as it was typed, not as happeningIn would put it.
  expect(isLooping('a ghost town, only the curtains move')).toBe(true);
  // The space and line break at the end belong to the check, so keep them when tidying strings.
  expect(isLooping('a cat runs through a forest \n')).toBe(false);
});
