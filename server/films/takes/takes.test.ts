/*
 * Runs wishes through the whole reading, from plain words to scripts to takes, and compares what
 * is done in each take with a list. Each take is boiled down to its deed, followed by its pose if
 * it has one, so casting, setting and camera play no part in the result. What a script omitted
 * isn't looked at either, whereas toldIn gives up on such a wish. The last test stops earlier, at
 * the sentences that storyIn builds its steps from.
 */
import { asFilmed, plainly } from '../manner';
import { toldInOrder } from '../moves';
import { takesOf } from './casting';
import { sentencesIn } from './sentences';
import { storyIn } from './story';

/** By which deeds a wish is shown, a take for each. */
const shownBy = (wish: string) =>
  takesOf(storyIn(toldInOrder(plainly(asFilmed(wish)))) ?? [])?.map(({ beat }) =>
    [beat?.deed, beat?.pose].filter(Boolean).join(' '),
  );

describe('what is told becomes takes', () => {
  // One string is one take: "hug kiss" is the deed hug in the pose kiss, while "strike push" and
  // "fall" are two takes, in that order.
  test.each([
    ['The knight kisses the princess on the balcony at night', ['hug kiss']],
    ['two gladiators fight with swords', ['fight']],
    ['the queen pushes the knight off the balcony', ['strike push', 'fall']],
    ['The elf archer shoots an arrow at the troll', ['shoot']],
    ['three friends toast in the tavern', ['toast']],
    ['The detective arrests the butler and puts handcuffs on him', ['pose hold']],
    ['He catches her as she falls from the tower', ['hug grab']],
    ['my boss shakes my hand', ['greet']],
    ['The queen crowns the young farmer as the new king', ['pair crowned']],
  ])('people with each other: %s', (wish, deeds) => {
    // The whole list has to match: a take too many, one too few or two swapped fail, and so does
    // undefined from takesOf.
    expect(shownBy(wish)).toEqual(deeds);
  });

  test.each([
    ['A detective opens the old piano and finds a bloody glove inside', ['open', 'take']],
    ['The king takes off his crown and puts it on the head of a shepherd girl', ['doff', 'don']],
    ['The hacker types frantically, then the screen says ACCESS GRANTED', ['work play']],
    ['The witch pours a green potion into the cauldron', ['pour']],
    ['Emma reads the letter and throws it into the fire', ['perform', 'throw']],
  ])('hands and things: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });

  test.each([
    ['Elena blushes', ['feel']],
    ['a young witch stares at herself in a cracked mirror and her reflection smiles back', ['look', 'feel']],
    ['He wakes up screaming from a nightmare', ['wake']],
    ['Marcus looks at her like she is the only person in the room', ['look']],
    ['the robot tilts its head and asks "what is love?"', ['feel', 'speak']],
    ['My character, a half-elf ranger with a scar over one eye, grins slyly at the guard', ['feel']],
  ])('faces: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });

  test.each([
    ['a dog waits at the station. His owner gets out of the train and hugs him.', ['stay', 'arrive', 'hug']],
    ['the chef tastes the soup, makes a face and throws the bowl away', ['eat', 'feel', 'throw']],
    ['an orc sells me a potion, I drink it and turn into a chicken', ['give', 'eat', 'become']],
  ])('each step, and by whom it is done: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });
});

// Names matter because storyIn may read a sentence by itself, where "it" or "he" would have nobody
// to point to.
test.each([
  [
    'A knight kneels before the queen and she touches his shoulder',
    ['A knight kneels before the queen', "the queen touches the knight's shoulder"],
  ],
  [
    'Theo throws a stone into the well and a frog throws it back. He laughs.',
    ['Theo throws a stone into the well', 'a frog throws the stone back', 'Theo laughs'],
  ],
])('names everybody in each step: %s', (wish, steps) => {
  // Only the wording is compared, not the noun or part that sentences also carry.
  expect(sentencesIn(wish).map(({ told }) => told)).toEqual(steps);
});
