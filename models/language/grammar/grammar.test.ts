/*
 * Checks the parser from plain text to result, comparing its events and entities in the short line
 * format. The sentences cover word order, pronouns, passives, missing apostrophes and
 * misspellings. A last test limits the computing time for long, repetitive input, where the number
 * of possible readings could grow very fast.
 */
import { parseEnglishText } from '.';
import { formatParseResult } from './formatParseResult';

/** Lists the events of a text in their order. "~" marks an event that happens at the same time as the one before it. */
const happening = (text: string) =>
  formatParseResult(parseEnglishText(text))
    .filter(line => /^[>~]/.test(line))
    .map(line => line.replace('> ', ''))
    .join('; ');

// Expected lines give the subject, the verb in capitals and its object, then further parts after
// "|". They follow the order of events, not of words: in "Before she leaves, the nurse kisses a
// soldier", the kiss comes first. "-" means that no subject is known, and a passive such as "is
// burned by a monk" is turned round, so that the monk is the subject.
test.each([
  ['The watchmaker winds up a tin frog.', 'watchmaker WIND UP tin frog'],
  ['Quietly the shutters close', 'shutter CLOSE | quietly'],
  ['a porter puts down his sandwich', 'porter PUT DOWN sandwich'],
  ['cupboard opens and dozens of marbles roll out', 'cupboard OPEN; marble ROLL OUT'],
  ['The gardener waters the roses while her son reads.', 'gardener WATER rose; ~ son READ'],
  ['a nurse runs down the stairs and knocks over a vase', 'nurse RUN | down stairs; nurse KNOCK OVER vase'],
  ['the trophy falls and the crowd cheers', 'trophy FALL; crowd CHEER'],
  ['train crash in the mountains', 'train CRASH | in mountain'],
  ['The thief who stole the crown hides in a barrel.', 'thief STEAL crown; thief HIDE | in barrel'],
  ['a girl holding a kite runs up the hill', 'girl RUN | up hill; ~ girl HOLD kite'],
  ['a robot covered in rust wakes up', 'robot WAKE UP'],
  ['a child looks up at a huge statue, which winks', 'child LOOK UP | at statue; statue WINK'],
  ['a baker drops the cake she carries', 'baker DROP cake; ~ baker CARRY cake'],
  [
    'A duke gives his daughter a pearl. She throws it into the well.',
    'duke GIVE pearl | to daughter; daughter THROW pearl | into well',
  ],
  ['Two sailors fight and one of them trips.', 'sailor#0 FIGHT; sailor#1 TRIP'],
  ['Three wolves circle a deer. The deer leaps over them.', 'wolf CIRCLE deer; deer LEAP | over wolf'],
  ['A cat looks at itself in a spoon.', 'cat LOOK | at cat | in spoon'],
  ['Before she leaves, the nurse kisses a soldier.', 'nurse KISS soldier; nurse LEAVE'],
  ['a man runs over a bridge and it collapses behind him', 'man RUN | over bridge; bridge COLLAPSE | behind man'],
  ['a girl finds a bird in a tree and it sings', 'girl FIND bird | in tree; bird SING'],
  ['my character Orla, a dwarf with a red beard, lifts the hammer', 'Orla LIFT hammer'],
  ['the letter is burned by a monk', 'monk BURN letter'],
  ['the wizard lets the owl fly', 'owl FLY | because wizard let'],
  ['a boy sees his sister leave', 'sister LEAVE | because boy see'],
  ['guests start to sing and a cook is about to faint', 'guest (start) SING; cook (try) FAINT'],
  ["The bear doesn't wake up. nobody dances", 'bear NOT WAKE UP; - NOT DANCE'],
  ['when the bell rings, the guard turns round', 'bell RING; guard TURN ROUND'],
  ['it is raining and a door closes by itself', '- RAIN; door CLOSE | by itself'],
  ['“Run!” shouts the monkey', 'monkey SHOUT | "Run!"'],
  ['I want to see a whale jump over a boat', 'whale JUMP | over boat'],
  ['Close up of tea being poured into a cup', '- POUR tea | into cup'],
  ['the camera follows a snail up a wall', 'camera FOLLOW snail | up wall'],
  ['vampire bites the kings neck and dosent stop', 'vampire BITE neck; vampire NOT STOP'],
  ['a knigth fights a dinosour', 'knight FIGHT dinosaur'],
  ['the old wizard take his hat and go away', 'wizard TAKE hat; wizard GO AWAY'],
])('the events of a text are parsed in their order: %s', (text, expected) => expect(happening(text)).toBe(expected));

// Each line gives the name, kind, count, qualities and relations, and a count of one is left out.
// "Her eyes" also yields a woman, because the owner must exist to be referred to, while "no ships"
// yields nothing.
test.each([
  ['an old lighthouse keeper in a yellow coat', 'lighthouse keeper | person | old | in coat; coat | thing | yellow'],
  ['a couple of sleepy black cats', 'cat | animal | x2 | sleepy, black'],
  [
    "Captain Brandt's parrot is afraid",
    'Captain Brandt = captain | person; parrot | animal | afraid | of Captain Brandt',
  ],
  ['a hot dog', 'hot dog | thing'],
  ['Ancient Rome.', 'Rome = Rome | place | ancient'],
  ['Her eyes are green', 'woman | person | she; eye | part | xmany | green | of woman'],
  ['no ships', ''],
])('the people and things in a text are parsed: %s', (text, expected) => {
  // Events and sights are replaced by empty lists, so a failure here points to the entities alone.
  const { named } = parseEnglishText(text);
  // The leading id is removed to keep the expected lines short. Ids after "#" would remain, but
  // these texts have no repeated names.
  const lines = formatParseResult({ named, events: [], sights: [] }).map(line => line.replace(/^\d+ /, ''));
  expect(lines.join('; ')).toBe(expected);
});

// Guards against costs that grow faster than the text. Ambiguous words, open clauses and endless
// lists offer many alternatives at each word, so a missing limit would show up here first.
test('unusual texts of thousands of words are parsed quickly and without errors', () => {
  // A first short parse keeps one-time preparation out of the measurement.
  parseEnglishText('a dog runs');
  // Processor time is measured instead of elapsed time, so that waiting for other programs counts
  // less.
  const before = process.cpuUsage();
  // Each piece is repeated 5000 times, which makes 15,000 words of "light watch run". The lone
  // quotation marks, emoji and line breaks check input without any usable words, and an exception
  // would fail the test.
  for (const text of ['the ', 'light watch run ', 'a man, a dog, and ', "'s ", '"', 'that he sees that ', '😀 ', '\n'])
    parseEnglishText(text.repeat(5000));
  // Passing the earlier reading gives the difference since then, in microseconds.
  const { user, system } = process.cpuUsage(before);
  // Dividing by 1000 gives milliseconds, so all eight texts together must take less than four
  // seconds.
  expect((user + system) / 1000).toBeLessThan(4000);
});
