/*
 * Runs worded on whole wishes and compares what comes out with the exact words expected. A wish
 * passes through the full chain of rewriting steps, so a change to one step may show up in a row
 * that seems to be about another. The table looks at told alone; look, size and undone are
 * compared only in the test for old prints, where two results are held against each other.
 */
import { worded } from './wording';

// What is told isn't always shorter than the wish. A bare "wolf!!" is given something to do, and
// an age of six becomes "young".
describe('What a wish tells, without what it says of its film', () => {
  // The left column is the wish and names the test, the right one must match to the letter. "EXT.
  // BORDER CROSSING, DAWN. A truck stops." shows how: the heading gives "border crossing" as the
  // place and "dawn" as the hour, "crossing" is dropped after "border", and "In the border at
  // dawn. " takes its place. The last four rows have the same words on both sides: they fail as
  // soon as a rule cuts too much.
  it.each([
    // For the crew.
    ['long lens shot of a tiger in tall grass', 'a tiger in tall grass'],
    ['Cinematic 4k drone footage of a castle, shallow depth of field, bokeh', 'a castle'],
    ['the camera slowly circles a knight kneeling in the rain', 'a knight kneeling in the rain'],
    ['a horse jumps over a fence in slow motion', 'a horse jumps over a fence'],
    ['EXT. BORDER CROSSING, DAWN. A truck stops.', 'In the border at dawn. A truck stops.'],
    // Around it.
    ['Teaser for chapter one: a captain walks in', 'a captain walks in'],
    ["a cloud waves at the gate. It's for my daughter, she is 6, so nothing scary please", 'a cloud waves at the gate'],
    ['please make a video of a fox, sad music', 'a fox runs through the snow'],
    ["it's my sons 5th birthday, he loves trucks! a tiger driving a truck", 'a tiger driving a truck'],
    ['Chapter one of my thriller opens with a phone ringing. Just that.', 'a phone ringing.'],
    ['my gf loves the sea and i cant afford a ship. two people on a beach', 'two people on a beach'],
    ['trailer for my story, its about a kid who finds a map, should feel like an 80s movie', 'a kid who finds a map'],
    ['I want a film where is a boy who sells lemonade, can u make that', 'a boy who sells lemonade'],
    ['my daughter is 5 and wants a pink elephant that takes a bath', 'a pink elephant that is in the bathtub'],
    [
      'Good evening, I hope you are well! Would it be possible to have a short clip of a goat on a roof? Many thanks, Ida',
      'a goat on a roof',
    ],
    ['hey can u make me a vid of a crab in a hat plsss', 'a crab in a hat'],
    // From other languages.
    ['The old mans is sit on a bench', 'The old men is sitting on a bench'],
    ['a girl what is singing and he look at her', 'a girl who is singing and he looks at her'],
    ['one women waits her son', 'one woman waits for her son'],
    // Nobody else is told of.
    ['My daughter is six. She runs over a meadow.', 'My daughter is young. She runs over a meadow.'],
    ['a 300-year-old vampire drinks tea', 'a old vampire drinks tea'],
    ['a fox runs, she is 6 years old.', 'a fox runs.'],
    // As people say it.
    ['our heroine Wren climbs a wall', 'Wren climbs a wall'],
    ['It is four in the morning. A baker lights the oven', 'at night. A baker lights the oven'],
    ['My son Leo (7, red wellies) waves', 'My son Leo with red boots waves'],
    ['snowball fight between two postmen', 'two postmen throw snowballs at each other'],
    ['kid dressed as a dinosaur stomps through the kitchen', 'kid in a dinosaur costume stomps through the kitchen'],
    ['a garden in June with a robin', 'a garden in summer with a robin'],
    ['he laughs so hard that he falls off his chair', 'he laughs. he falls off his chair'],
    ['POV: you wake up in a hospital', 'I wake up in a hospital'],
    ['wolf!!', 'a wolf howls at the moon'],
    // All of that may be in a picture, too.
    ['A photographer with a long lens waits', 'A photographer with a long lens waits'],
    ['The door opens with a creak', 'The door opens with a creak'],
    ['My daughter loves foxes. She dances with one', 'My daughter loves foxes. She dances with one'],
    ['a girl shows you a sign that says KEEP OUT', 'a girl shows you a sign that says KEEP OUT'],
  ])('%s', (wish, told) => expect(worded(wish).told).toBe(told));

  it('reads old prints', () => {
    // This compares the whole result, since look, size and undone are read partly from the wish as
    // it was typed and not from the mended text.
    expect(worded('a ſamurai cat')).toEqual(worded('a samurai cat'));
  });
});
