/*
 * Checks exact results of rewriting second-person narration into the first and third person, and
 * of moving present-tense narration into the past.
 */
import { changeNarrationToPastTense, changeNarrativePerson } from './narrativePerson';

// Each row holds the source, the first person and the third. The name appears once in a paragraph
// and pronouns follow. Speech, starred phrases of several words and numbered choices come back
// unchanged in their own person.
test.each([
  [
    'You look at the scale. It looks back at you.',
    'I look at the scale. It looks back at me.',
    'Robin looks at the scale. It looks back at them.',
  ],
  [
    'She gives you your cup, as you are cold.',
    'She gives me my cup, as I am cold.',
    'She gives Robin their cup, as they are cold.',
  ],
  [
    '“You’re late,” you say, and step between them.',
    '“You’re late,” I say, and step between them.',
    '“You’re late,” they say, and step between them.',
  ],
  ['You are both wet.', 'We are both wet.', 'They are both wet.'],
  [
    'Your hand shakes.\n\nYou were *right*.',
    'My hand shakes.\n\nI was *right*.',
    'Robin’s hand shakes.\n\nRobin was *right*.',
  ],
  ['He goes the way you would go.', 'He goes the way one would go.', 'He goes the way one would go.'],
  ['*You were right*, says the note.', '*You were right*, says the note.', '*You were right*, says the note.'],
  ['1. Ask him what he wants of you.', '1. Ask him what he wants of you.', '1. Ask him what he wants of you.'],
])('the text "%s" is changed to the first and third person', (text, first, third) => {
  // Both persons are compared as one pair, so a failing row shows the two results together.
  expect([changeNarrativePerson(text, '1st', 'Robin'), changeNarrativePerson(text, '3rd', 'Robin')]).toEqual([
    first,
    third,
  ]);
});

// The last two rows make sure that a word after a capitalised one is not taken for a verb merely
// because of its place.
test.each([
  ['You take the cup. Ada lies down.', 'You took the cup. Ada lay down.'],
  ['Captain Rask nods. {Who} slows down.', 'Captain Rask nodded. {Who} slowed down.'],
  ['Nothing that you can make out.', 'Nothing that you can make out.'],
  ['As far as you can tell, it is empty.', 'As far as you can tell, it is empty.'],
])('the text "%s" is changed to the past tense', (text, past) => {
  expect(changeNarrationToPastTense(text)).toBe(past);
});
