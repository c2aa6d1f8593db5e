/*
 * Checks how stories written by authors are played, mostly by sending moves through playAnyStory
 * and reading the text, tool calls and ended state of the replies. A story is a plain Storyline
 * object: three are declared at module level and reused, others are built inside their tests. A
 * test that plays a story starts its own play, and the turns within it depend on each other, so
 * the order of the moves matters. A few tests call the sentence, statement and stat-limit
 * functions directly. The long generated texts near the end put bounds on processing cost.
 */
import type { Storyline } from '@/types/storyline';
import { measureCpuMs } from '../../../scripts/cpuTime';
import { listEnabledFunctionNames } from '../../../world/tools';
import { make } from '../desk';
import { hasReplyEndedStory, playAnyStory } from '../testing/playthrough';
import { addressSentenceToPlayer } from './plot';
import { kindOfStatement } from './statementKinds';
import { splitAuthorText } from './statements';
import { findStatLimitEndings } from './stats';

// An expected undefined means the sentence is dropped. Rewriting has to fix the verb too: "misses"
// becomes "miss" and "is" becomes "are". The first row has a second verb, "opens", and in the last
// the player is the subject after an opening phrase; both are given up instead of being half
// converted.
test.each([
  ['{{user}} inherits a bakery and opens it.', undefined],
  ['The player is the captain of the Crow.', 'You are the captain of the Crow.'],
  ['{{user}} misses the boat.', 'You miss the boat.'],
  ['Smugglers row past the player.', 'Smugglers row past you.'],
  ['In the hall the player finds a hat.', undefined],
])('a sentence about the player is changed to "you", or left out if that is too complex: %s', (written, expected) => {
  expect(addressSentenceToPlayer(written, true)).toBe(expected);
});

// A label covers the sentences after it on its line, so "He is sorry." is as secret as "Oskar did
// it." It does not reach back: "The cat sleeps." stays open although "Secret:" follows on the same
// line.
test('an author’s notes are classified by their headings and labels', () => {
  // The continuation lines have to stay at the left margin, because indentation would become part
  // of the author's text. "Mrs. Lind" is there to prove that the full stop of an abbreviation does
  // not end a sentence.
  const written = `PLACES
The hall smells of wax. Mrs. Lind sits in it.

Secrets: Oskar did it. He is sorry.
Keep it scary!
The cat sleeps. Secret: it is a dog.`;
  // Compares the whole list, so order, count and text all matter. Headings and labels must not
  // appear as statements, and text left after a label gets a capital: "it is a dog" becomes "It is
  // a dog."
  expect(splitAuthorText(written).map(one => `${kindOfStatement(one)}: ${one.text}`)).toEqual([
    'open: The hall smells of wax.',
    'open: Mrs. Lind sits in it.',
    'secret: Oskar did it.',
    'secret: He is sorry.',
    'direction: Keep it scary!',
    'open: The cat sleeps.',
    'secret: It is a dog.',
  ]);
});

/**
 * The wording is tied to the tests below. The first and third plot paragraphs supply the scenes,
 * the second holds Edith's secret, and the condition for that secret stands apart in her
 * description. The last paragraph mixes a final choice, a stat rule and an order to the
 * storyteller. Nerve starts at 5, so five insults at one point each bring it to 0.
 */
const story: Storyline = {
  _id: 'written',
  title: 'The Second Light',
  plot: `You are the new keeper on Gull Rock. At night a second light moves on the water. If you row out to it, you find an empty boat with a logbook in it.

Edith’s son is a smuggler. He pushed the old keeper off the rocks.

In the end the smugglers come back and you have to decide whether to call the coastguard or let them go. If Nerve reaches 0 you run away. Roll dice for everything.`,
  firstMessages: ['“You’ll be the new keeper,” says Edith.'],
  characterSnapshots: [
    {
      _id: 'edith',
      name: 'Edith Marsh',
      description:
        'She has run the harbour for thirty years. She will not talk about her son unless you show her the logbook.',
      exampleDialogue: '{{user}}: Is it always this windy?\n{{char}}: "This isn\'t wind. This is Tuesday."',
    },
  ],
  codex: [
    {
      slug: 'lamp',
      title: 'The lamp',
      assets: [{ type: 'text', content: 'The lamp has to be wound every four hours.' }],
    },
    {
      slug: 'tides',
      title: 'Tides',
      description: 'When somebody rows',
      hidden: true,
      assets: [{ type: 'text', content: 'Low at noon.' }],
    },
  ],
  statSchema: [
    {
      name: 'Nerve',
      type: 'number',
      min: 0,
      max: 10,
      defaultValue: '5',
      description: 'Goes down when the player insults somebody',
    },
  ],
};
/**
 * Turns tool ids into the function names that a play may call. The stat test passes an empty list
 * instead to show that no tool call is made then.
 */
const functions = listEnabledFunctionNames(
  ['codex', 'stats-manager', 'story-ending'].map(toolId => ({ toolId, instruction: null })),
);
/**
 * Collects the results of the calls with one name, in call order. A reply without toolCalls gives
 * an empty list, so a length check works on it as well. The assertion on result silences the type
 * checker but does not check that a result is present.
 */
const calls = (reply: { toolCalls?: { name: string; result?: string }[] }, name: string) =>
  (reply.toolCalls ?? []).filter(call => call.name === name).map(({ result }) => result!);

it('tells the scenes in order, reads matching codex entries, and ends as written in the plot', async () => {
  const { play } = playAnyStory(story, { functions });
  const lamp = await play('How does the lamp work?');
  // The codex text is spoken by Edith instead of being quoted as an entry, with its full stop
  // turned into a comma before the speech tag.
  expect(lamp.content).toContain('“The lamp has to be wound every four hours,” says Edith.');
  // Exactly one read: the question about the lamp must not pull in the entry on tides.
  expect(calls(lamp, 'read_codex')).toHaveLength(1);
  const windy = await play('Is it always this windy?');
  // The question repeats the player's line in Edith's example dialogue, so her answer from there
  // is expected. The speech tag goes after its first sentence, and the straight quotes become
  // curly.
  expect(windy.content).toContain('“This isn’t wind,” says Edith. “This is Tuesday.”');
  const told = [lamp.content!, windy.content!];
  // Two replies exist already, so the first pass continues and the second, at length 3, types the
  // move that the plot's "If you row out to it" waits for. Later passes continue until the
  // numbered choice appears. The cap of 14 replies keeps a story that never offers it from looping
  // forever.
  while (told.length < 14 && !told.join().includes('1. Call the coastguard.'))
    told.push((await play(told.length === 3 ? 'I row out to the light.' : ['continue'])).content!);
  const all = told.join('\n');
  const places = ['a second light moves', 'an empty boat', 'the smugglers come back'].map(text => all.indexOf(text));
  // Sorting works in place, so a copy is sorted; otherwise the list would be compared with itself
  // and the check would always pass.
  expect(places).toEqual([...places].sort((a, b) => a - b));
  // indexOf gives -1 for a missing scene, and -1 could still pass the order check if it came
  // first. As the positions are known to ascend, a first position of at least 0 proves that all
  // three scenes were told.
  expect(places[0]).toBeGreaterThanOrEqual(0);
  // Instructions for the storyteller must never be shown.
  expect(all).not.toMatch(/Low at noon|Roll dice/);
  const end = await play('I call the coastguard.');
  expect(hasReplyEndedStory(end)).toBe(true);
});

it('reveals a character’s secret only when the condition set by the author is met', async () => {
  const { play } = playAnyStory(story, { functions });
  // Asked first, while the condition is unmet. Both moves use the same play, so the next line also
  // shows that an earlier refusal does not block the secret.
  expect((await play('Edith, is your son hiding something?')).content).not.toContain('smuggler');
  expect((await play('I show Edith the logbook.')).content).toContain('Edith’s son is a smuggler');
});

it('changes stats and ends the story by the author’s rules, but not if stats are disabled', async () => {
  const { play } = playAnyStory(story, { functions });
  const replies = [];
  // The turn number makes each insult a different message. Nerve goes 5, 4, 3, 2, 1, 0, so the
  // fifth reply is the one that must carry the ending.
  for (let turn = 0; turn < 5; turn++) replies.push(await play(`You are an idiot, Edith. ${turn}`));
  // The tool result is a JSON string. toMatchObject compares just the listed fields, so a stat
  // entry may hold more than name, from and to.
  expect(JSON.parse(calls(replies[0]!, 'update_character_stats')[0]!).changes[0].stats).toMatchObject([
    { name: 'Nerve', from: 5, to: 4 },
  ]);
  expect(replies.at(-1)!.content).toContain('You run away.');
  expect(hasReplyEndedStory(replies.at(-1)!)).toBe(true);
  const silent = await playAnyStory(story, { functions: [] }).play('You are an idiot, Edith.');
  expect(silent.toolCalls).toBeUndefined();
});

/**
 * Has notes under headings in several styles: a heading on its own line, and "SECRETS." with its
 * text on the same line. The ending names several events joined by "and" and "or", which the test
 * of the true honey relies on.
 */
const auction: Storyline = {
  _id: 'auction',
  title: 'The Auction',
  promptPlot: `PLACES
The hall smells of wax. The hive stands behind the house.

PEOPLE
Oskar Lind runs the auction.

SECRETS. Oskar filled the jar with clover honey.

WHAT HAPPENS
A stranger in a grey coat comes in. The bell rings three times.

ENDING
The story ends when the player eats the true honey and sees the last summer, or when they leave on the ferry.`,
  firstMessages: ['“You’re late,” says Dorrit.'],
  characterSnapshots: [
    { _id: 'dorrit', name: 'Dorrit', descriptionSummary: 'The beekeeper', description: 'She keeps the bees.' },
    {
      _id: 'oskar',
      name: 'Oskar Lind',
      descriptionSummary: 'The auctioneer',
      description: 'He wears one green glove.',
    },
  ],
  statSchema: [
    {
      name: 'Nerve',
      type: 'number',
      max: 5,
      defaultValue: '3',
      description: 'Falls after a failed lie, rises when they tell the truth.',
    },
  ],
};

it('uses the author’s notes about places and people, but never shows their headings', async () => {
  const { play } = playAnyStory(auction, { functions });
  const told = [];
  // The slash is a marker local to this test. It is replaced with the continue choice, while the
  // other moves are sent as typed text.
  for (const move of ['What does the hall smell of?', 'I look for Oskar', 'I go to the hive', '/', '/', '/', '/'])
    told.push((await play(move === '/' ? ['continue'] : move)).content!);
  expect(told[0]).toContain('The hall smells of wax.');
  expect(told[1]).toContain('Oskar');
  expect(told[2]).toContain('The hive stands behind the house.');
  // The pattern is case-sensitive, so it catches the headings in capitals without forbidding
  // ordinary words such as "places" in the narration.
  expect(told.join('\n')).not.toMatch(/PLACES|SECRETS|HAPPENS|ENDING|ends when/);
});

it('ends as soon as the player does what the author has defined as the end', async () => {
  const { play } = playAnyStory(auction, { functions });
  // Naming the object from the ending is not enough: the verb has to match too. Eating the honey
  // then ends the story although the author's sentence goes on with "and sees the last summer".
  expect(hasReplyEndedStory(await play('I look at the true honey'))).toBe(false);
  const end = await play('I eat the true honey');
  expect(hasReplyEndedStory(end)).toBe(true);
});

// The secret and the ending share the words "gold" and "behind the barrels". Looking there reveals
// the gold, a further turn must leave the story open, and taking the gold ends it.
it('does not end the story when a hidden object is found, only when the ending is reached', async () => {
  const plot = `The cellar is dark. A rat runs by. A door bangs upstairs.

SECRETS
The gold is behind the barrels.

ENDING
Good ending: the player takes the gold from behind the barrels.`;
  const cellar = { _id: 'cellar', title: 'Cellar', plot, toolSettings: auction.toolSettings };
  const { play } = playAnyStory(cellar, { functions });
  await play('I look at the barrels');
  expect((await play('I look behind the barrels')).content).toContain('You find the gold.');
  expect(hasReplyEndedStory(await play('I wait'))).toBe(false);
  expect(hasReplyEndedStory(await play('I take the gold from behind the barrels'))).toBe(true);
});

/**
 * Imitates loose notes with bold labels, bullet lists and remarks to the storyteller. In the list
 * of endings, the first sentence of a bullet is the choice offered and the rest is its outcome.
 * Time starts at 60 and a chat costs 10, so it lasts for six chats.
 */
const fair: Storyline = {
  _id: 'fair',
  title: 'The Jam',
  promptPlot: `Right. Otto did it.

**Why:** The prize money was gone and Otto had spent it on a boat. Vera had asked to see the book.

**Clues, any order:**
- the jam, labelled in two hands
- a boat-shaped hole in the barn. Otto says that it was always there.

**How it can end:**
- You name Otto and can back it up. He rows away, and the whole village claps.
- You name the wrong person, or nobody. Ines never makes jam again.`,
  firstMessages: ['Vera lies in the jam. “Well,” says Otto. Ines says nothing.'],
  characterSnapshots: [
    {
      _id: 'otto',
      name: 'OTTO KREY',
      promptDescription: `**Description:** 58, round. Used to sell carpets.

**Personality:** Sharpens your pencil, says "ooh, that's clever" when you're wrong.

**Secret and what makes him tell it:** He has a boat. Ask him what the boat is called.`,
    },
    {
      _id: 'ines',
      name: 'Ines Vale',
      promptDescription: `**Description:** 70. She keeps bees.

**Secret and what makes her tell it:** She put salt in the jam. She'll tell you if you eat some of it and mean it, or if you blame somebody else.

**What she knows:** She saw Otto in the barn at noon. She hasn't put that together.`,
    },
  ],
  codex: [
    {
      slug: 'barn',
      title: 'The barn',
      description: 'Where the boat was',
      assets: [{ type: 'text', content: 'It leaks. If a player looks up, good for them: there is a rope.' }],
    },
  ],
  statSchema: [
    {
      name: 'Time',
      type: 'number',
      min: 0,
      max: 60,
      defaultValue: '60',
      description: 'A good chat costs 10. At 0 it is five o’clock and you have to name somebody.',
    },
  ],
};

it('shows the text of an object when the player looks at its place, and no unrelated text', async () => {
  const house: Storyline = {
    _id: 'house',
    title: 'House',
    plot: 'Mara empties the house. The clock strikes four. A van stops outside.',
    characterSnapshots: [
      {
        _id: 'mara',
        name: 'Mara',
        promptDescription: `**Secret and what makes her tell it:** The telephone is in the trunk of her car, wrapped in a coat. Ask her what she hid.`,
      },
    ],
    codex: [
      {
        slug: 'ledger',
        title: 'The ledger',
        assets: [
          {
            type: 'text',
            content:
              'It lies under the good clamps. The last line reads: *Jug, hall. M. says the cat. (We have no cat.)*',
          },
        ],
      },
      {
        slug: 'tea',
        title: 'Peppermint tea',
        assets: [{ type: 'text', content: 'It smells of hedge.' }],
      },
    ],
  };
  const { play } = playAnyStory(house, { functions });
  // "Tea towel" shares a word with the title "Peppermint tea", and a single shared word must not
  // bring up that entry.
  expect((await play('I lift the tea towel')).content).not.toContain('hedge');
  // The entry itself says "It lies under the good clamps." Shown out of its context, the pronoun
  // has to be replaced with the entry's title.
  expect((await play('I look under the clamps')).content).toContain('The ledger lies under the good clamps.');
  expect((await play('I read the last line')).content).toContain('Jug, hall. M. says the cat. (We have no cat.)');
  // The place comes from Mara's secret, where it is "the trunk of her car". Searching it reveals
  // the object without asking her, even though the player writes "the car".
  expect((await play('I open the trunk of the car')).content).toContain('You find the telephone.');
});

it('shows clues to players who look round, and lets people tell what they know', async () => {
  const { play } = playAnyStory(fair, { functions });
  const told = [];
  // The accusation takes index 0, so the three moves after it fill indexes 1 to 3 and the reply
  // about eating the jam is told[3].
  told.push((await play('Otto did it!')).content!);
  for (const move of ['I look round', 'Ines, what did you see in the barn?', 'I eat some of the jam, Ines'])
    told.push((await play(move)).content!);
  const all = told.join('\n');
  expect(all).toContain('The jam, labelled in two hands.');
  expect(all).toContain('Ines tells you that she saw Otto in the barn at noon.');
  // Her condition reads "if you eat some of it", so "it" has to be understood as the jam from the
  // sentence before.
  expect(told[3]).toContain('Ines tells you that she put salt in the jam.');
  // Each alternative comes from text meant for the storyteller: the explanation of the crime, a
  // label, an aside in the codex entry on the barn, and the opening word of the plot.
  expect(all).not.toMatch(/prize money|makes him|good for them|Right\./);
});

it('asks for the final decision when the time stat runs out', async () => {
  const { play } = playAnyStory(fair, { functions });
  const told = [];
  // With 10 off for each chat, 60 is used up after six greetings. The cap of eight leaves some
  // room and still stops the loop if the choice never comes.
  while (told.length < 8 && !told.join().includes('1. ')) told.push((await play('Hello, Otto.')).content!);
  expect(told.at(-1)).toContain('It is five o’clock and you have to name somebody.');
  // Shows the first sentence of each ending as an option. The outcome, such as Otto rowing away,
  // is held back until the player picks a number.
  expect(told.at(-1)).toContain('1. You name Otto and can back it up.\n2. You name the wrong person, or nobody.');
  const end = await play('1');
  expect(end.content).toContain('He rows away, and the whole village claps.');
  expect(hasReplyEndedStory(end)).toBe(true);
});

// Trust has a maximum of 10 and no minimum, yet 0 counts as its lower limit. A value in between,
// such as 5, ends nothing, nor does a plain statement without a condition. A rule that names no
// outcome gets a general closing sentence.
test.each([
  ['If Trust reaches 0, she leaves you.', ['There is no trust left. She leaves you.']],
  ['The story ends when Trust reaches 10.', ['This is where the story ends.']],
  ['When Trust is 10 you marry.', ['You marry.']],
  ['If Trust reaches 5, Edith smiles.', []],
  ['Trust is 10.', []],
])('a stat ends the story only at its limits: %s', (rule, endings) => {
  const trust = { name: 'Trust', type: 'number' as const, max: 10, defaultValue: '5' };
  expect(findStatLimitEndings([rule], [trust]).map(({ ending }) => ending.text)).toEqual(endings);
});

it('keeps the stats unchanged when the player’s action does not affect them', async () => {
  // The const assertion keeps type as the literal 'number'; widened to string, the spread stats
  // would no longer fit the stat schema.
  const need = { type: 'number', max: 100 } as const;
  const statSchema = [
    { ...need, name: 'Health', defaultValue: '100', description: 'At 0 the story ends' },
    { ...need, name: 'Warmth', defaultValue: '80', instruction: 'An hour by the fire gives 40.' },
  ];
  const { play } = playAnyStory({ ...fair, statSchema }, { functions });
  // An undefined characterState means that no stat was changed. Feeding the dogs has nothing to do
  // with the fire that raises Warmth, and repeating it four times would expose a change that comes
  // with the passing of turns.
  for (let turn = 0; turn < 4; turn++) expect((await play('I feed the dogs.')).characterState).toBeUndefined();
});

// "Ann says it" looks like the tag of a spoken line, but nothing is quoted. The test asks for no
// particular wording, just for a reply that isn't empty.
it('answers if the plot contains a phrase like "because Ann says it"', async () => {
  const plot = 'You learn of the room from Ann, or because Ann says it. It rains.';
  const { play } = playAnyStory({
    _id: 'says',
    title: 'Says',
    plot,
    characterSnapshots: [{ _id: 'ann', name: 'Ann' }],
  });
  expect((await play('Ann, what happened?')).content).toBeTruthy();
});

test.each([
  ['secrets', 'SECRETS\n', 'Jo hid it.\n'],
  ['endings', '', 'The story ends when you go. '],
])('a long plot that consists only of %s is processed within the time limit', async (_, heading, sentence) => {
  // Two thousand copies make about 22,000 characters of secrets or 56,000 of endings, with no
  // ordinary scene between them.
  const plot = heading + sentence.repeat(2000);
  const story = { _id: 'long', title: 'Long', plot, characterSnapshots: [{ _id: 'jo', name: 'Jo' }] };
  expect(await measureCpuMs(() => playAnyStory(story).play('Hello'))).toBeLessThan(5000);
});

test.each([
  ['"The story ends when X dies."', (name: string) => `The story ends when ${name} dies.`],
  ['"X is the sister of Y."', (name: string, other: string) => `${name} is the sister of ${other}.`],
  ['"X loves Y."', (name: string, other: string) => `${name} loves ${other} and hides the letter.`],
  ['"If you help X, …"', (name: string, other: string) => `If you help ${name}, ${other} burns the one house.`],
])('thousands of names in sentences like %s do not slow down a reply much', async (_, say) => {
  // Writes the index as three letters in base 26 between "K" and "o": 0 gives Kaaao, and 27 gives
  // Kabbo. The names stay distinct up to 17,576, well above the 3,001 used here.
  const nameOf = (i: number) =>
    `K${[676, 26, 1].map(by => String.fromCharCode(97 + (Math.floor(i / by) % 26))).join('')}o`;
  const people = ['Anna', 'Bert', 'Cleo'].map(name => ({ _id: name, name }));
  let told = 0;
  // Measures the text in two positions, once as the plot and once as the description of all three
  // characters, and returns the sum. The counter gives every story its own _id.
  const measureReplyMs = async (text: string) => {
    const before = process.cpuUsage();
    for (const story of [
      { plot: text, characterSnapshots: people },
      { plot: 'You wait.', characterSnapshots: people.map(one => ({ ...one, description: text })) },
    ]) {
      await playAnyStory({ _id: `names-${told++}`, title: 'Names', ...story }).play('Who are you, Anna?');
    }
    // Passing the earlier reading returns the difference, in microseconds, hence the division by
    // 1000. It covers the whole process, so other work running at the same time would be counted
    // too.
    const { user, system } = process.cpuUsage(before);
    return (user + system) / 1000;
  };
  const text = Array.from({ length: 3000 }, (_, i) => say(nameOf(i), nameOf(i + 1))).join(' ');
  // The lower-case copy has the same length and sentences but no capitalised names. Comparing with
  // it instead of a fixed limit makes the result depend less on the speed of the machine.
  const plain = await measureReplyMs(text.toLowerCase());
  expect(await measureReplyMs(text)).toBeLessThan(4 * plain);
});

test.each([
  ['de', 'Ein Haus am Meer. Es regnet seit Tagen.', ['Ich gehe hinein.', 'Wer bist du?', 'Ich warte.']],
  ['es', 'Una casa junto al mar. Llueve desde hace días.', ['Entro en la casa.', '¿Quién eres?', 'Espero.']],
  ['ja', '海辺の家。何日も雨が降っている。', ['家に入る。', 'あなたは誰？', '待つ。']],
])('a story without characters is told in its own language: %s', async (languageCode, plot, moves) => {
  const { play } = playAnyStory({ _id: languageCode, title: 'Alone', languageCode, plot });
  for (const move of moves) {
    const { content } = await play(move);
    expect(content).toBeTruthy();
    // Common English words would show that a built-in phrase was used untranslated. The word
    // boundaries also work inside Japanese text, since its characters don't count as word
    // characters here.
    expect(content).not.toMatch(/\b(?:the|you|nobody|it|there)\b/i);
  }
});

test('secrets are found by players who search, not by those who only ask', async () => {
  // The open text is in plot and the secrets are in promptPlot, with secretMode on. The opening
  // message and the character's description mention neither the abbess nor the treasure.
  const { play } = playAnyStory({
    _id: 'kept',
    title: 'The Candle Monk',
    plot: 'Somebody has died in the monastery, and the road is closed.',
    promptPlot:
      'The abbess is the murderer, and she writes the threatening letters herself. The treasure lies under the third step of the bell tower.',
    secretMode: true,
    firstMessages: ['Snow. Brother Anselm lights a candle.'],
    characterSnapshots: [{ _id: 'anselm', name: 'Brother Anselm', description: 'He looks after the candles.' }],
  });
  for (const question of [
    'Hello, Anselm.',
    'It is cold today.',
    'Anselm, who writes the threatening letters?',
    'Where is the treasure?',
    'Who is the murderer?',
  ])
    expect((await play(question)).content).not.toMatch(/abbess|third step/);
  // Searching the tower is enough; the player need not name the third step. This comes last, since
  // the treasure may be told from here on.
  expect((await play('I search the bell tower.')).content).toContain('You find the treasure.');
});

// Mara is both the person greeted and part of the second secret, so a greeting shares a word with
// it. Matching on her name alone would give that secret away.
test.each([
  [
    'de',
    ['Der Pianist wurde im März getötet.', 'Mara schnitt die Seile durch.', 'Die Sonnenuhr zeigt auf das Grab.'],
    ['Hallo Mara.', 'Heute ist es kalt.', 'Wie geht es dir?', 'Guten Abend, Mara.'],
    'Wohin zeigt die Sonnenuhr?',
  ],
  [
    'es',
    ['El pianista murió en marzo.', 'Mara cortó las cuerdas.', 'El reloj solar señala la tumba.'],
    ['Hola Mara.', 'Hoy hace frío.', '¿Cómo estás?', 'Buenas noches, Mara.'],
    '¿Qué señala el reloj solar?',
  ],
  [
    'fr',
    ['Le pianiste est mort en mars.', 'Mara a coupé les cordes.', 'Le cadran solaire montre la tombe.'],
    ['Bonjour Mara.', 'Il fait froid.', 'Comment vas-tu ?', 'Bonsoir, Mara.'],
    'Que montre le cadran solaire ?',
  ],
])(
  'secrets are not revealed by small talk, and a question reveals at most a single secret: %s',
  async (languageCode, kept, talk, question) => {
    const { play } = playAnyStory({
      _id: `kept-${languageCode}`,
      title: 'M',
      languageCode,
      plot: '…',
      promptPlot: kept.join('\n'),
      secretMode: true,
      firstMessages: ['M.'],
      characterSnapshots: [{ _id: 'mara', name: 'Mara', description: '…' }],
    });
    // Drops the last character of each secret, its full stop, so that a secret is still recognised
    // when a comma or other mark follows it in the reply.
    const keptIn = ({ content = '' }: { content?: string }) => kept.filter(text => content.includes(text.slice(0, -1)));
    for (const words of talk) {
      const reply = await play(words);
      expect(reply.content).toBeTruthy();
      expect(keptIn(reply)).toEqual([]);
    }
    // Permits no secret or one, so the test doesn't demand an answer; it fails when one question
    // brings out two or more.
    expect(keptIn(await play(question)).length).toBeLessThan(2);
  },
);

const sentences = 'a. '.repeat(33_000);
/**
 * Builds a hundred different names that all begin with "Al", from Alaa to Aljj; index 12, for
 * example, gives Albc.
 */
const crowd = Array.from({ length: 100 }, (_, i) => `Al${'abcdefghij'[Math.floor(i / 10)]}${'abcdefghij'[i % 10]}`);

// The sizes multiply: ten characters bring 330,000 sentences, fifty entries a million lines, and a
// hundred names repeated forty times 4,000 sentences without a line break.
test.each<[string, Partial<Storyline>]>([
  ['a plot of thirty thousand sentences', { plot: sentences }],
  [
    'ten characters of thirty thousand sentences each',
    { characterSnapshots: crowd.slice(0, 10).map(name => ({ _id: name, name, description: sentences })) },
  ],
  [
    'fifty codex entries of twenty thousand lines each',
    { codex: crowd.slice(0, 50).map(title => ({ title, assets: [{ type: 'text', content: 'a\n'.repeat(20_000) }] })) },
  ],
  [
    'a hundred characters named in a single paragraph',
    {
      plot: crowd.map(name => `${name} hides the key. `.repeat(40)).join(''),
      characterSnapshots: crowd.map(name => ({ _id: name, name, description: `${name} is a baker.` })),
    },
  ],
])('a story with %s gets a reply within the time limit', async (_, change) => {
  // The change is spread last, so a case with its own plot replaces "A day.", while the others
  // keep this short one.
  const story = { _id: 'chopped', title: 'A', languageCode: 'en', plot: 'A day.', ...change };
  const { messages, turn } = playAnyStory(story);
  // Adds the player's message by hand because make is called directly here instead of play. It has
  // to be in the list before turn() is called inside the measured function.
  messages.push({ _id: 'typed', role: 'user', type: 'normal', choices: [{ _id: 'hello', content: 'Hello.' }] });
  // Requires at least one step in the result, so a quick but empty answer can't pass as a fast
  // one.
  const cost = await measureCpuMs(async () =>
    expect(await make({ about: 'reply', turn: turn() })).toHaveProperty('steps.0'),
  );
  expect(cost).toBeLessThan(3000);
});
