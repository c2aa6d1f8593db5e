/*
 * Checks the way of a prompt from typed text to message: spelling is corrected first, then the
 * wording is reduced to words that can be drawn, and finally a judgement names what is missing.
 * The expected texts are exact, so a change of the vocabulary or of the word classes can also make
 * a row fail.
 */
import { judgePrompt } from './judging';
import { simplifyPrompt } from './wording';
import { correctSpelling } from './wording/spelling';

test('only misspelled words are corrected', () => {
  expect(correctSpelling('a purple streak, a crouching cat and a cowbow leaning on a bar')).toBe(
    'a purple streak, a crouching cat and a cowboy leaning on a bar',
  );
  // "drow" must survive between three corrected words: a rare word is not a misspelled one.
  expect(correctSpelling('two squirells and a drow figthing a wizzard, his friend isnt there')).toBe(
    "two squirrels and a drow fighting a wizard, his friend isn't there",
  );
  expect(correctSpelling('a cat sits betwen two dogs agaisnt a wall')).toBe(
    'a cat sits between two dogs against a wall',
  );
});

// Rows with the same text twice guard against too much change, for example in quotes, in names of
// businesses and in other languages. Others pair similar cases: "waves" becomes "waving" after "a
// girl", but stays the sea after "by the".
test.each([
  ['two ambassadors on a jeep', 'two diplomats on a car'],
  ['a pair of wellington boots', 'a pair of boots'],
  ['a sea lion and a prairie dog', 'a seal and a prairiedog'],
  ['a red fox asleep', 'a red fox asleep'],
  ['a wombat, a zygote and a motorway', 'a wombat, a zygote and a motorway'],
  ['my dog Biscuit sits right behind the thief', 'my dog sitting behind the thief'],
  ['a logo for a bakery called Golden Crust', 'a logo for a bakery called Golden Crust'],
  ['a poster with the text "The king slaps"', 'a poster with the text "The king slaps"'],
  ['a boy running home from school', 'a boy running'],
  ['she kisses him on the cheek', 'a woman kissing a man on the cheek'],
  ['a prince kneeling and offering her a ring', 'a prince kneeling and offering a woman a ring'],
  ['a vampire kisses her neck', "a vampire kissing a woman's neck"],
  ['a king sitting while a servant feeds him', 'a king sitting while a servant feeding him'],
  ['a witch with her cat beside her', 'a witch with her cat beside her'],
  ['my dog in a boat. He is a brown spaniel', 'my dog in a boat. He is brown'],
  ['a map with a compass, and a spider on it', 'a map with a compass, and a spider on the map'],
  ['a farmer with a lamb, my late husband kept sheep', 'a farmer with a lamb,'],
  ['the thief sees the guards boots', "the thief seeing the guard's boots"],
  ['ein Ritter im Wald', 'ein Ritter im Wald'],
  ['a boy on a scooter smiles and waves', 'a boy on a scooter smiling and waving'],
  ['a girl waves goodbye', 'a girl waving goodbye'],
  ['a skater does a trick by the waves', 'a skater doing a trick by the waves'],
  ['a biker, sunset behind him', 'a biker, sunset behind him'],
])('a prompt is simplified for drawing: %s', (prompt, text) => {
  expect(simplifyPrompt(prompt).text).toBe(text);
});

test('missing parts are listed in the user’s own words', () => {
  // The first row above turns "ambassadors" into "diplomats", yet the message must have the typed
  // word and its matching article "an".
  expect(judgePrompt('an ambassador inside a piano', {}).refusal).toMatch(
    /^I can't draw an ambassador inside a piano yet/,
  );
  // `toEqual` ignores undefined properties but no others, so a refusal text would fail here: the
  // forest is enough for a picture, and only the ears are reported.
  expect(judgePrompt('dark forest, red ears', {})).toEqual({ leftOut: ['the red ears'] });
});
