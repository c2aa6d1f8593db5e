/*
 * Checks the path from a user's text to pieces that can be spoken. First, scripts in several
 * layouts are parsed and compared by speaker, words and manner. Then requests for a script are
 * told apart from texts to read aloud. Finally, generated scripts are parsed again, so that the
 * writer and the parser have to agree on the same format.
 */
import { parseScript } from './reading';
import { isScriptRequest } from './scriptRequest';
import { writeScript } from './writer';

/**
 * Empty fields are dropped, so the number of parts varies. "TOM | (beat)" is a pause with a
 * speaker and a manner but no words, and narration without a speaker shows its words alone. A
 * voice counts as selected unless the caller says otherwise, which matters for texts with
 * quotations.
 */
const heard = (text: string, hasVoices = true) =>
  parseScript(text, hasVoices).spoken.map(({ who, words, manner }) => [who, words, manner].filter(Boolean).join(' | '));

// The expected lines also fix small rules of the parser. "The door creaks." is missing from the
// result, because text after an empty line is narration when there are several speakers. "Mara: …
// Tom: …" is split within one line because "Tom" also begins a line of his own, while "Look" does
// not. "(mouth full)" keeps its brackets, since a cue on its own line is stored whole. Brackets
// that are no stage direction, as in "(my brother did)", stay in the words. In the last case, a
// selected voice makes the quotation part of the reading.
test.each<[string, string, string[]]>([
  [
    'chosen voices, marked as @Audio1 and @Audio2',
    '[A kitchen at night.]\n@Audio1: You are late.\n**@Audio2** (tired): I know. (whispering) Is it gone?\n\nThe door creaks.\n\n@audio 1: No.',
    ['@1 | You are late.', '@2 | I know. | tired', '@2 | Is it gone? | whispering', '@1 | No.'],
  ],
  [
    'speakers, marked by their names',
    'Scene: a harbour.\nMara: Who took it?\nOld Tom: Not me. (my brother did)\nMara: [pause] Again?',
    ['Mara | Who took it?', 'Old Tom | Not me. (my brother did)', 'Mara | pause', 'Mara | Again?'],
  ],
  [
    'two speakers in one line, and a colon within speech',
    'Mara: Is it raining? Tom: It is.\nTom: Look: a boat!',
    ['Mara | Is it raining?', 'Tom | It is.', 'Tom | Look: a boat!'],
  ],
  [
    'chosen voices, with or without a colon after them',
    '@Audio1 Who is there? @Audio2: Me.\n@Audio1 whispers to @Audio2 in the dark: Come in.',
    ['@1 | Who is there?', '@2 | Me.', '@1 | Come in. | whispers to in the dark'],
  ],
  [
    'a screenplay',
    'INT. KITCHEN\n\nMARA\nYou ate it.\n\nTOM\n(mouth full)\nAte *what*?\n(beat)\nMARA\n*slams the door* The cake.',
    ['MARA | You ate it.', 'TOM | Ate *what*? | (mouth full)', 'TOM | (beat)', 'MARA | The cake. | slams the door'],
  ],
  [
    'quoted speech in prose',
    '@Audio1 whispers “Is it gone?” “Not yet,” says @Audio2. “Wait.”',
    ['@1 | Is it gone? | @Audio1 whispers', '@2 | Not yet, | says @Audio2', '@2 | Wait.'],
  ],
  [
    'text without speakers, which is kept completely',
    'Remember: the lamp lies. “Why?” asked the boy at 10:30.\n\nNobody knew.',
    ['Remember: the lamp lies. “Why?” asked the boy at 10:30.', 'Nobody knew.'],
  ],
])('parses a script: %s', (_what, text, lines) => expect(heard(text)).toEqual(lines));

// The second argument matters: with a selected voice, this text would be read out as a whole.
// Without one, only the quotations are spoken, and the clause before each of them gives the
// speaker. The manner follows after the words and is left open here by the partial match.
test('without a chosen voice, the described person speaks the quotations', () => {
  expect(heard('An old man says slowly: “Come in.” A girl laughs “Never!”', false)).toEqual([
    expect.stringContaining('old man | Come in.'),
    expect.stringContaining('girl | Never!'),
  ]);
});

// True means that a script is wanted, false that the text itself is to be spoken. Several cases
// differ in little: "Two pirates argue about a map" is a request, but "The captain and the crew
// were arguing about the map." is a story. "Write a short ad" and "Make hay" both begin with a
// command, so such a beginning can't decide by itself.
test.each([
  ['3 friends chatting about their favorite anime', true],
  ['A calm woman guiding a short meditation', true],
  ['@Audio1 and @Audio2 argue about who ate the cake', false],
  ['Welcome to the lighthouse. Mind the step.', false],
  ['The sea was calm that morning, and nobody was talking.', false],
  ['I am telling you a story.', false],
  ['The old man walked along the beach, talking to himself.', false],
  ['The captain and the crew were arguing about the map.', false],
  ['Two pirates argue about a map', true],
  ['Three witches brewing a potion', true],
  ['An excited kid explaining dinosaurs to his dad', true],
  ['A tired man walked home, singing', false],
  ['Write a short ad for a bakery', true],
  ['Make hay while the sun shines.', false],
])('requests for a script are distinguished from text to read aloud: %s', (text, is) =>
  expect(isScriptRequest(text)).toBe(is),
);

/**
 * Covers different kinds of scripts, and with "hello" also a prompt that gives neither a topic nor
 * a scene. The first entry has to stay in its place, because the last test takes it by position
 * and expects its topic and its three speakers.
 */
const WISHES = [
  '3 friends chatting about their favorite anime',
  'two detectives arguing over a cold case',
  'a mother telling her child a bedtime story about a dragon',
  'radio ad for a coffee shop called Bean There',
  'podcast intro about true crime',
  'two thieves planning a robbery in a museum',
  'a couple breaking up in the rain',
  'a pirate captain giving a motivational speech to the crew',
  'news report about an alien landing',
  'guided meditation for sleep',
  'somebody leaving a voicemail about a broken vase',
  'interview with an astronaut about life in space',
  'an old man apologising to his daughter',
  'hello',
];

// Each prompt is tried without a selected voice and with one to three. Braces would be
// placeholders left unfilled, and an asterisk would be an open turn from the tables of lines. More
// than four pieces have to be spoken, each selected voice needs at least one of them, and no piece
// may lack a speaker. The parser is told about voices just when there are some, as the count of
// zero stands for none.
test.each(WISHES)('writes a script for: %s', prompt => {
  for (const voices of [0, 1, 2, 3]) {
    const script = writeScript(prompt, voices, 'a');
    const { spoken } = parseScript(script, voices > 0);
    const speakers = new Set(spoken.map(({ who }) => who));
    expect(script).not.toMatch(/[{}]|undefined|\*/);
    expect(script.length).toBeLessThan(2048);
    expect(spoken.length).toBeGreaterThan(4);
    for (let i = 1; i <= voices; i++) expect(speakers).toContain(`@${i}`);
    expect(speakers).not.toContain('');
  }
});

// The prompt says "their favorite anime", but the friends speak for themselves, so the script has
// to say "our". "3 friends" has to give exactly three speakers. The last check wants the place as
// a first line in square brackets and the quoted words somewhere after it; the s flag lets the
// pattern run across line breaks.
test('a script has the requested topic and number of speakers, and differs for another seed', () => {
  const [prompt] = WISHES as [string];
  const [one, other] = [writeScript(prompt, 0, 'a'), writeScript(prompt, 0, 'b')];
  expect(one).toContain('our favorite anime');
  expect(new Set(parseScript(one, false).spoken.map(({ who }) => who)).size).toBe(3);
  expect(other).not.toBe(one);
  expect(writeScript('a man saying “Dinner is ready!” in a castle', 1, 'a')).toMatch(
    /^\[In a castle\.\].*Dinner is ready!/s,
  );
});
