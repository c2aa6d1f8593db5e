/*
 * Checks the lyrics writer from the outside, by giving it prompts and looking for titles, facts
 * and forbidden words in the result, and tests clause parsing, line splitting and number spelling
 * directly. Most prompts run with three seeds, because the lines depend on random choices and a
 * rule has to hold for each of them. Lyrics are taken apart by their format: a blank line
 * separates parts, and the first line of a part is its tag.
 */
import { createDrawingRandom } from '../../../art/lib/random';
import { parseClauses } from './clauses';
import { countSyllables, splitIntoSungLines, writeNumbersInWords } from './lines';
import { writeLyrics } from './lyricist';

/**
 * Passes no `heard` set, so songs made with this helper don't influence each other.
 */
const lyricsOf = (prompt: string, seed = 1) => writeLyrics({ prompt }, createDrawingRandom(seed));

// Each row holds a prompt, its title and patterns that the lyrics must match. The last row, full
// of characters with a meaning in regular expressions and replacements, expects no particular
// title or fact; it only has to pass the general checks below.
test.each<[string, string, string[]]>([
  [
    'lullaby for my daughter Mia who is afraid of the dark and loves her stuffed rabbit',
    'Sleep, Mia',
    ["Mia, you're afraid of the dark", 'You love your stuffed rabbit'],
  ],
  [
    'happy birthday song for my friend Carlos, he turns 40, loves grilling and always burns the sausages',
    'Happy Birthday, Carlos',
    ["you're forty today", 'you love grilling', 'You always burn the sausages'],
  ],
  [
    'funny song about my colleague Dave who microwaves fish in the office every single day',
    'Dave and the Fish',
    ['My colleague Dave microwaves fish\nIn the office every single day'],
  ],
  [
    'sad breakup song, he left me for his coworker and took the dog',
    'You Took the Dog',
    ['You left me for your coworker'],
  ],
  ['slow ballad about a breakup, female voice, she still has his hoodie', 'I Still Have Your Hoodie', []],
  [
    'soul song about my dad who died last year, hopeful, he loved fishing and bad jokes',
    'Dad',
    ['Dad, you left us last year', 'You loved fishing and bad jokes'],
  ],
  [
    'wedding song for my sister Jule and her husband Markus, they met at a karaoke bar',
    'Jule and Markus',
    ['You met at a karaoke bar'],
  ],
  [
    'theme song for my villain Lord Vex, who was once a healer and lost his wife to the plague',
    'Lord Vex',
    ['Lord Vex was once a healer', 'He lost his wife to the plague'],
  ],
  ['techno about a robot who learns to cry', 'The Robot Who Learns to Cry', ["There's a robot who learns to cry"]],
  [
    'reggae about losing my keys and then finding them in the fridge',
    'Losing My Keys',
    ['I lost my keys', 'I found them in the fridge'],
  ],
  [
    'song about Lisbon, yellow trams, steep hills and the smell of grilled fish',
    'Lisbon',
    ['[Yy]ellow trams', 'steep hills', 'smell of grilled fish'],
  ],
  ['folk song about the river flood of 1998 that took our barn', 'The River Flood of 1998', ['nineteen ninety-eight']],
  ['Fast punk song about missing the last bus home', 'Missing the Last Bus Home', ['I missed the last bus home']],
  [
    'happy birthday Marcus! 30 today, new dad, hates mushrooms',
    'Happy Birthday, Marcus',
    ["you're thirty today", "you're a new dad", 'You hate mushrooms'],
  ],
  [
    'a love song for my fiancée Hana, we argue about everything except music',
    'Hana',
    ['We argue about everything\nExcept music'],
  ],
  [
    "song for my sister's wedding, her name is Paula, the groom is Finn and they love hiking",
    'Paula and Finn',
    ['You love hiking'],
  ],
  [
    'I want to say sorry to my best friend Priya. I forgot her wedding speech at home',
    "I'm Sorry, Priya",
    ['I forgot your wedding speech at home'],
  ],
  ['A song about (a+)+b and $& {it}', expect.any(String), []],
])('lyrics tell the facts of the prompt in complete sentences: %s', (prompt, title, told) => {
  for (const seed of [1, 2, 3]) {
    const { songTitle, lyrics } = lyricsOf(prompt, seed);
    // `toEqual` is needed because one row expects `expect.any(String)`, which `toBe` would compare
    // by identity.
    expect(songTitle).toEqual(title);
    // The strings become case-sensitive regular expressions, so a row can use "[Yy]" or demand a
    // line break with "\n".
    for (const words of told) expect(lyrics).toMatch(new RegExp(words));
    // Finds missing values, unfilled placeholders such as "{name", brackets copied from the
    // prompt, and break marks that should have been removed before the lyrics were returned.
    expect(lyrics).not.toMatch(/undefined|\{\w|\(|[\u200b\u00a0]/);
    const [first, chorus, second] = lyrics.split('\n\n');
    expect([first, chorus].map(part => part!.split('\n')[0])).toEqual(['[Verse]', '[Chorus]']);
    // Both verses start with the same tag, so this compares their sung lines.
    expect(second).not.toBe(first);
    // The limit is above MAX_SYLLABLES_PER_LINE because the splitter may exceed that number when
    // any other break would be worse. Tags and empty lines are counted too, but are short.
    for (const line of lyrics.split('\n')) expect(countSyllables(line)).toBeLessThan(16);
  }
});

// `never` matches wishes about the performance or the occasion, which must not be sung, and `told`
// matches the topic, which must remain.
test.each([
  [
    'rap about the 7 times table for my third graders, not too fast so they can join in',
    /fast|join|graders/i,
    /Forty-two/,
  ],
  ['heavy metal song about folding the laundry, dead serious', /serious/i, /laundry/],
  ['song for my friend Zoe, we had a fight about a jacket and i want to say sorry', /say sorry/i, /a jacket/],
])('lyrics contain the topic of the prompt, but not its instructions: %s', (prompt, never, told) => {
  for (const seed of [1, 2, 3]) {
    const { lyrics } = lyricsOf(prompt, seed);
    expect(lyrics).not.toMatch(never);
    expect(lyrics).toMatch(told);
  }
});

test.each<[string, string, RegExp, RegExp]>([
  ['techno, just the words "mind the gap"', 'Mind the Gap', /^(?:(?:\[\w+\]|Mind the gap|)(?:\n|$))+$/, /undefined/],
  [
    'Song for a scene in my film: a lighthouse keeper writes his last entry. Bleak, not sentimental',
    'The Lighthouse Keeper',
    /writes his last entry/,
    /scene|film|sentimental/i,
  ],
  [
    "For my husband's funeral. Walter, 41 years married. He whistled when he shaved. Please no church organ, no religion.",
    'Walter',
    /whistled when you shaved/,
    /organ|religion|\bFor\b,/,
  ],
  [
    "Villain's song for a musical: Baroness Grubb has stolen all the spoons. Tango, she sings it herself",
    'Baroness Grubb',
    /I've stolen all the spoons|I have stolen all the spoons/,
    /sings|herself/,
  ],
  ['duet: she wants to leave Tulsa, he wants to stay', 'You and Me', /\[Verse: He\]\nI want to stay/, /She wants/],
  ['we lost our baby last spring, her name was Wren', 'Wren', /We lost our baby/, /cake|laugh|party|worst luck/i],
])('lyrics follow the instructions in the prompt: %s', (prompt, title, told, never) => {
  for (const seed of [1, 2, 3]) {
    const { songTitle, lyrics } = lyricsOf(prompt, seed);
    expect(songTitle).toBe(title);
    expect(lyrics).toMatch(told);
    expect(lyrics).not.toMatch(never);
  }
});

// The words have no boundaries in the pattern, so "laughing" would fail as well.
test('lyrics about a breakup on Christmas Eve contain no cheerful words', () => {
  for (const seed of [1, 2, 3])
    expect(lyricsOf('slow ballad about my ex who broke up with me on Christmas Eve', seed).lyrics).not.toMatch(
      /laugh|bells|party/i,
    );
});

test('lyrics follow the requested order of parts, their singers and their content', () => {
  // The prompt gives the order of parts, so the default structure with its repeated chorus must
  // not appear. The singer of each verse is expected in its tag.
  const { lyrics } = lyricsOf(
    'love song in verse verse chorus bridge, first verse he speaks, second verse she speaks about the airport, far apart',
  );
  const parts = lyrics.split('\n\n').map(part => part.split('\n'));
  expect(parts.map(([tag]) => tag)).toEqual(['[Verse: He]', '[Verse: She]', '[Chorus]', '[Bridge]']);
  // "Second verse" is index 1 here, as the song has no intro.
  expect(parts[1]!.join('\n')).toContain('airport');
  const given = lyricsOf('I forgot our anniversary, the chorus should go "I\'m an idiot, but I\'m your idiot"').lyrics;
  // The line break at the end is there because a chorus of fewer than three lines is sung twice,
  // so the given line is followed by its copy.
  expect(given).toContain("[Chorus]\nI'm an idiot, but I'm your idiot\n");
});

test('a second song for the same prompt gets different lines', () => {
  // Both songs share this set, which is how the second one knows the lines of the first.
  const heard = new Set<string>();
  const verses = Array.from({ length: 2 }, (_, i) => {
    const song = writeLyrics(
      { prompt: 'song for my grandma who dances in the kitchen' },
      createDrawingRandom(i),
      heard,
    );
    // Drops the tag of each part, since tags are the same in both songs.
    return song.lyrics.split('\n\n').flatMap(part => part.split('\n').slice(1));
  });
  const [text] = verses[0]!;
  // The opening line and lines that name Grandma may return in the second song. Any other line of
  // the first song that returns is listed in the failure message.
  expect(verses[0]!.filter(line => line !== text && !/Grandma/.test(line) && verses[1]!.includes(line))).toEqual([]);
});

// Each expected clause is written as subject, bar, action. A subject is repeated when it has two
// actions, "whose car" makes the car the subject, and a phrase without a clear action gives no
// clause at all.
test.each<[string, string[]]>([
  [
    'my cat Biscuit who knocks over glasses and sleeps on my laptop',
    ['my cat Biscuit|knocks over glasses', 'my cat Biscuit|sleeps on my laptop'],
  ],
  [
    "the bus that's always late and the driver who smiles anyway",
    ['the bus|is always late', 'the driver|smiles anyway'],
  ],
  ['my girlfriend because I forgot her birthday and burned dinner', ['I|forgot her birthday', 'I|burned dinner']],
  ['anxiety and not being able to sleep', ["I|can't sleep"]],
  [
    'the year the turkey caught fire and we ordered pizza',
    ['it|was the year the turkey caught fire', 'we|ordered pizza'],
  ],
  ['a man whose car won’t start'.replace('’', "'"), ["a man's car|won't start"]],
  ['a detective in love with the woman he has to arrest', []],
])('subjects and their actions are read from "%s"', (text, clauses) => {
  expect(parseClauses([text]).clauses.map(({ who, does }) => `${who}|${does}`)).toEqual(clauses);
});

// These rows use a single seed and look for exact text, including the change from "her husband" to
// "your husband" when the song addresses the person.
test.each<[wish: string, title: string, sung: string]>([
  ['A country song for my wife Ann who teaches at a school', 'Ann', 'Ann, you teach at a school'],
  ['Thank you to the nurses who looked after my mum Jean', 'Thank You, Nurses', 'You looked after my mum Jean'],
  [
    'Apology song to my sister Priya: I called her husband Kevin. His name is Karan.',
    "I'm Sorry, Priya",
    'I called your husband Kevin',
  ],
  ['A song for my friend Lucy whose husband Tom left her', 'Lucy', 'Your husband Tom left you'],
  ['I quit my job today and I feel free', 'I Feel Free', 'I quit my job today'],
])('the title and lyrics of a song match the people and events in "%s"', (prompt, title, sung) => {
  const { songTitle, lyrics } = lyricsOf(prompt);
  expect(songTitle).toBe(title);
  expect(lyrics).toContain(sung);
});

test('long lines are split where a singer would breathe, and numbers are written in words', () => {
  // The sentence has 15 syllables, so the ideal is 7.5 per line. Breaking before "in" gives 8 and
  // 7 and costs 0.5 for the first line, 0.6 for the second and 1.5 for the break, 2.6 in all. A
  // break after "your" would cost 13.5 on its own.
  expect(splitIntoSungLines('You left me for your coworker in the middle of the night')).toEqual([
    'You left me for your coworker',
    'in the middle of the night',
  ]);
  // The year and the time are joined by non-breaking spaces, while "a hundred" has a normal one
  // and can be split.
  expect(writeNumbersInWords('in 1985, at 5am, 21 of 100')).toBe(
    'in nineteen\u00a0eighty-five, at five\u00a0in\u00a0the\u00a0morning, twenty-one of a hundred',
  );
});
