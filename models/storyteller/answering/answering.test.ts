/*
 * Plays typed messages through the sample stories and checks the wording of the replies. Each call
 * of `reply` starts a new playthrough, so no state passes from one check to the next. Most checks
 * are tables of story, message and the text that must or must not appear. Jest runs the
 * `jest.mock` call before the imports although it stands below them, so the stories are loaded
 * with the replaced function.
 */
import { completeSampleStories as stories } from '../../../world/stories/completeStories';
import type { Story } from '../../../world/story';
import { playSampleStory } from '../testing/playthrough';

// Removes the prewritten reactions, so that the tests cover messages which the story's author did not foresee.
jest.mock('../../../world/stories/moves', () => ({ addPrewrittenReactions: (story: Story) => story }));

/**
 * Sends the moves in order and returns only the last text; earlier moves merely prepare the
 * situation. The `!` doesn't check anything at run time, so a slug has to be spelled exactly as in
 * the story.
 */
const reply = async (slug: string, ...moves: string[]) => {
  const { play } = playSampleStory(stories.find(story => story.slug === slug)!);
  let replyText = '';
  for (const move of moves) replyText = (await play(move)).content ?? '';
  return replyText;
};

describe('narration of the player’s action', () => {
  test.each([
    ['borrowed-winters', 'I refuse to dance', /dances like snow/],
    ['flat-nine', 'I won’t go up', /You press eight/],
    ['hollin-moor', 'I follow Bram', /watches you go/],
    ['no-such-monday', 'let her go', /Keziah (?:does it|goes)/],
    ['school-of-losing', 'I want to win', /^You win/],
    ['borrowed-winters', 'I lie and say I’m a princess', /You (?:lie|shut your eyes)/],
    ['ninth-log', 'I see that somebody washed the plate', /^You /],
    ['four-miles', 'If anybody asks, I look for the pantry', /You look for/],
  ])('contains nothing that did not happen: %s, %s', async (slug, typedText, wrong) => {
    expect(await reply(slug, typedText)).not.toMatch(wrong);
  });

  test.each([
    ['house-count', 'I leave this house'],
    ['kestrel-bridge', 'I jump out of the car'],
  ])('leads back to the scene when the player leaves: %s, %s', async (slug, typedText) => {
    const { moments } = stories.find(story => story.slug === slug)!.storyContent;
    const replyText = await reply(slug, typedText);
    // Any of the story's lines for leaving will do. Only the first 40 characters are compared, so
    // the reply may continue differently after them.
    expect(moments!.left.some(line => replyText.includes(line.slice(0, 40)))).toBe(true);
  });

  test.each([
    ['wrong-window', 'I flash my torch three times', 'You flash your torch three times.'],
    ['upper-marl', "I burn Clara's letter", 'You burn Clara’s letter.'],
    ['tideglass', 'I show it how to juggle', 'You show it how to juggle.'],
    ['used-dragon', 'I set up a lemonade stand', 'You set up a lemonade stand.'],
    ['quiet-fist', 'I do ten press-ups', 'You do ten press-ups.'],
  ])('repeats the whole action, and more text follows: %s, %s', async (slug, typedText, expected) => {
    const whole = await reply(slug, typedText);
    expect(whole).toContain(expected);
    // The repeated action alone would not pass: "You do ten press-ups." has 21 characters, so the
    // reply needs at least 32.
    expect(whole.length).toBeGreaterThan(expected.length + 10);
  });

  // Rows that start after the verb leave the choice of verb open. The others fix details: "5 figs"
  // becomes "five figs" while "floor 31" keeps its digits, "2 fall" is read as "to fall", "us"
  // turns into "you", and capitals that belong to a written notice stay.
  test.each([
    [
      'velvet-knives',
      'I swap the jewel for the chewing gum in my mouth',
      'the jewel for the chewing gum in your mouth.',
    ],
    ['velvet-knives', 'I press my nose against the window of floor 31', 'against the window of floor 31.'],
    ['school-of-losing', 'show him how 2 fall', 'You show him how to fall.'],
    ['saffron-clerk', 'I bribe the guard with 5 figs', 'with five figs.'],
    ['four-miles', 'Tea, Ros? I hold two out over the water', 'You hold two out over the water.'],
    ['four-miles', 'I lock the gate behind us', 'You lock the gate behind you.'],
    ['upper-marl', 'I unlock the back door for you all', 'for everybody.'],
    ['storm-called-mildred', 'I put my boots outside', 'You put your boots outside.'],
    ['milk-round', 'I write NO MILK TODAY on all the doors', 'You write NO MILK TODAY on all the doors.'],
  ])('describes the action as the player meant it: %s, %s', async (slug, typedText, expected) =>
    expect(await reply(slug, typedText)).toContain(expected),
  );

  // Only the named words are forbidden; the reply may say anything else. The rows cover a vague
  // object, a suggestion, an offer in the form of a question, a request to skip ahead, a struggle
  // with a character and a request to be shown something.
  test.each([
    ['last-horse', 'I light the thing', /You light|the thing/],
    ['ferrywoman', 'Let’s row back and get her', /You get her/],
    ['ferrywoman', 'Finn, would you like me to take your mum a message?', /You take/],
    ['villain-probation', 'Close the door. Skip to the end of the shift', /skip/i],
    ['storm-called-mildred', 'I take Norris by the collar and put him outside', /You put/],
    ['used-dragon', 'Can he breathe fire? Show me', /shows you/],
  ])('leaves out actions that are unclear or not carried out: %s, %s', async (slug, typedText, expected) =>
    expect(await reply(slug, typedText)).not.toMatch(expected),
  );
});

describe('a gesture of the player', () => {
  test.each([
    ['borrowed-winters', 'I hold his gaze', /^You hold his gaze\. .*“[^”]+” says Caelan/],
    ['last-season', 'I raise an eyebrow', /^You raise an eyebrow\. .*“[^”]+” says Vivian/],
    ['fallow-road', 'I give Bernie a long look', /^You give Bernie a long look\. .*“[^”]+” says Bernie/],
    ['quiet-between', 'I take my time', /^You take your time\. .*“[^”]+” says Juno/],
    ['saffron-clerk', 'I take a step back', /^You take a step back\. .*“[^”]+” says Farrukh/],
  ])('is narrated, and the character it was meant for answers: %s, %s', async (slug, typedText, expected) =>
    expect((await reply(slug, typedText)).split('\n')[0]).toMatch(expected),
  );

  test.each([
    ['seven-minutes', 'I lend him an ear', 'You lend him an ear.'],
    ['second-shadow', 'I collect my thoughts', 'You collect your thoughts.'],
    ['hollin-moor', 'I change the subject', 'You change the subject.'],
    ['plum-third', 'I pull myself together', 'You pull yourself together.'],
  ])('is not taken literally if it is a figure of speech: %s, %s', async (slug, typedText, expected) => {
    // Only the first paragraph counts. The two checks leave open whether the gesture or the speech
    // comes first.
    const [first = ''] = (await reply(slug, typedText)).split('\n');
    expect(first).toMatch(/“[^”]+” says/);
    expect(first).toContain(expected);
  });

  // `\n+` requires the answer to stand in a paragraph of its own after the gesture.
  test('does not replace the answer to a question in the same message', async () =>
    expect(await reply('last-horse', 'I clear my throat. “Does she have a name?”')).toMatch(
      /^You clear your throat\.\n+“[^”]+” says Nolwenn/,
    ));

  test('a single word from another scene doesn’t move the player there', async () =>
    expect(await reply('second-violin', 'I hold his gaze')).not.toContain('This is how it works'));
});

describe('several actions in a message', () => {
  test.each([
    ['small-sun', 'It’s midnight, go away. Who even are you?', [/^“.*says Oru/, /“Oru Tem/]],
    ['plum-third', 'I put the spoon down and bow', [/^You put the spoon down/, /You bow/]],
    [
      'snow-line',
      'I polish my shoes and offer Bela ten pounds for the hat',
      [/^You polish/, /You offer Bela ten pounds/],
    ],
  ])('are answered in their order: %s, %s', async (slug, typedText, expected) => {
    const replyText = await reply(slug, typedText);
    // `search` returns where a pattern first matches, or -1 if it doesn't.
    const places = expected.map(words => replyText.search(words));
    // Has to be checked separately: positions such as -1 and 40 are in ascending order, so the
    // next check would accept a reply that lacks the first action.
    expect(places).not.toContain(-1);
    // `sort` changes its array, so it gets a copy; otherwise the list would be compared with
    // itself. The comparator is needed because the default order is that of text, with 100 before
    // 20.
    expect(places).toEqual([...places].sort((a, b) => a - b));
  });

  test('an extra action after a chosen option is narrated before the next scene', async () => {
    // "Come in" only prepares the scene. The second message combines a chosen option with
    // polishing the radiator, and its reply alone is examined.
    const replyText = await reply('small-sun', 'Come in', 'I make tea for everybody and polish the radiator');
    const places = ['nine kettles', 'You polish the radiator.', 'There is a key in the lock'].map(words =>
      replyText.indexOf(words),
    );
    expect(places).not.toContain(-1);
    expect(places).toEqual([...places].sort((a, b) => a - b));
  });

  test('taking a character home is narrated as a promise while the scene goes on', async () => {
    expect(await reply('ferrywoman', 'I’d like to take Finn home to his mum')).toContain(
      'You promise to take Finn home to his mum.',
    );
  });
});

test('characters can be addressed by a name that they told the player', async () => {
  // The name becomes usable through the question in the fourth message, so the hug has to come
  // after it. The reply may then call the character by either name.
  const replyText = await reply(
    'ferrywoman',
    'I take Finn’s hand',
    'hi',
    'hi',
    'What’s your name, old man?',
    'I give Arthur a hug',
  );
  expect(replyText).toMatch(/^You give Arthur a hug\. .*\b(?:old man|Arthur)\b/);
});

describe('characters follow instructions', () => {
  // Both ways of reacting are covered: the character acts at once, as Emeric does, or first agrees
  // or refuses in speech, as Bela and Mildred do.
  test.each([
    ['seven-minutes', 'Sit down, you’ve gone white as a sheet', /^Emeric sits down\./],
    ['storm-called-mildred', 'Get out, quick, before she sees', /^Mildred gets out\./],
    ['snow-line', 'Somebody bring him a blanket, he’s blue', /^“(?:Yes|All right),” says Bela/],
    ['storm-called-mildred', 'Tell Mildred not to rain on my house', /^“I won’t,” says Mildred/],
    ['snow-line', 'Bela, why don’t you go outside and look?', /^Bela goes/],
  ])('%s, %s', async (slug, typedText, expected) => {
    const said = await reply(slug, typedText);
    expect(said).toMatch(expected);
    // Makes sure that the order isn't carried out by the player as well. Later paragraphs may
    // address the player with "You".
    expect(said.split('\n')[0]).not.toMatch(/\bYou \p{L}+/u);
  });

  // Counterpart of the first row above: the same story and nearly the same words, but "I" makes
  // the player the one who sits down.
  test('an action with "I" is done by the player, not by a character', async () => {
    expect(await reply('seven-minutes', 'I sit down')).toMatch(/^You sit/);
  });
});

describe('a confession of the player', () => {
  test('is answered, and the confessed action is not repeated', async () => {
    const replyText = await reply('old-iron', 'It was me, I broke the boiler');
    // The reaction may open with speech or with narration about MAGPIE.
    expect(replyText).toMatch(/^“.*says MAGPIE|^MAGPIE/);
    expect(replyText).not.toContain('You break');
  });

  test('gets the same answer if other words come before it', async () => {
    const plain = await reply('seven-minutes', 'I wrote your letters');
    const replyText = await reply('seven-minutes', 'Listen, please don’t be hurt: I wrote your letters');
    // Compares two separate playthroughs word for word, so the choice of an answer must be
    // repeatable and must not depend on the words before the confession.
    expect(replyText.split('\n')[0]).toBe(plain.split('\n')[0]);
  });
});

test('an unanswerable question gets an honest answer', async () => {
  for (const [story, typed] of [
    ['upper-marl', 'Whose grave is that?'],
    ['ninth-log', 'Whose baby?'],
  ] as const) {
    const replyText = await reply(story, typed);
    // Lists the accepted ways of admitting ignorance. A new phrase in the stories' replies has to
    // be added here.
    expect(replyText).toMatch(/don’t know|couldn’t say|no idea|can’t tell|told me/);
  }
});

test('different stories react to the same silly action in different words', async () => {
  const slugs = 'old-iron snow-line used-dragon kestrel-bridge hollin-moor tideglass upper-marl fallow-road'.split(' ');
  const told = await Promise.all(slugs.map(slug => reply(slug, 'I stand on one leg')));
  // Removes the repeated action and everything from "says" on, so that only the reaction is
  // compared. “Careful,” says Bela and “Careful,” says Bram would both leave “Careful,” and count
  // as the same.
  const noticed = told.map(text =>
    text
      .split('\n')[0]!
      .replace(/says .*|^You stand on one leg\./g, '')
      .trim(),
  );
  // A set drops duplicates, so two stories with an equal reaction make it smaller than the list of
  // eight slugs.
  expect(new Set(noticed).size).toBe(slugs.length);
});

describe('a character responds to', () => {
  test('comforting words from the player', async () =>
    expect(await reply('tideglass', 'I tell Noor it isn’t her fault')).toMatch(/^(?:“[^”]+” says Noor|Noor )/));

  test('a mention of the player’s family next to another statement', async () =>
    expect(await reply('room-zero', 'I’m not fine. I left my brother up there.')).toContain(
      '“Your brother?” says Anselm',
    ));

  test('an order in quotation marks', async () =>
    expect(await reply('used-dragon', '"Brisket, pick up Mr Platt by his collar. Gently."')).toMatch(
      /^“(?:Yes|All right),” says Brisket/,
    ));

  test('a proposal, which is then carried out unless it leads away from the scene', async () => {
    // `.` doesn't cross a line break, so consent and action have to stand in one paragraph. The
    // action is told with "You", and in the next check "my scarf" becomes "your scarf".
    expect(await reply('wrong-window', 'do you want to build a snowman')).toMatch(
      /“Yes.*You build a snowman together\./,
    );
    expect(await reply('four-miles', 'Bea, would you like my scarf?')).toMatch(/“Yes.*You give Bea your scarf\./);
    // A visit to the pub would end the scene, so Bela only answers and the player stays. Each of
    // the two checks plays the story from the beginning.
    expect(await reply('snow-line', 'let’s go to the pub')).toMatch(/says Bela/);
    expect(await reply('snow-line', 'let’s go to the pub')).not.toMatch(/You are gone|You go/);
  });
});

// `^` and the plural "go" make the whole group the subject, instead of a single guard or the
// player who gives the order.
test('an order to a group is carried out by the whole group', async () =>
  expect(await reply('borrowed-winters', 'I tell the guards to go home')).toMatch(/^The guards go home\./));
