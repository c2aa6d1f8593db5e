/*
 * Checks the way from a prompt to finished lyrics in several languages, using real prompts rather
 * than mocks. The first tests call the prompt readers directly, and the next ones write or refine
 * whole lyrics with seeded random numbers, so that a failure can be repeated. The last ones cover
 * the detection of the language and the pronunciation rules.
 */
import { createDrawingRandom } from '../../../../art/lib/random';
import { phonemesOfLine } from '../../pronouncing';
import { replaceNumbersByWords } from '../../pronouncing/numbers';
import { lyricsLanguageForPrompt } from '../../songLanguages';
import { writeLyrics } from '../lyricist';
import { refineLyrics } from '../refining';
import { parseFrenchPrompt } from './french';
import { parseGermanPrompt } from './german';
import { parseSpanishPrompt } from './spanish';

// Each row has the reader, the prompt, the name to call and the facts as said to that person. The
// rows cover cases that are easy to break: separable German verbs ("ausmacht" to "machst ...
// aus"), a name in quotes, "wir" sentences that must keep their person, objects that become "te"
// or "t'", and a husband without a name who is called "mon amour".
test.each([
  [
    parseGermanPrompt,
    'Lied für meine Freundin Jana, sie klettert gern und verliert ständig ihre Schlüssel',
    'Jana',
    ['Du kletterst gern', 'Du verlierst ständig deine Schlüssel'],
  ],
  [
    parseGermanPrompt,
    'Lied über meinen Chef Herrn Brandt, der jede Besprechung verlängert und nie die Kamera ausmacht',
    'Herr Brandt',
    ['Du verlängerst jede Besprechung', 'Du machst nie die Kamera aus'],
  ],
  [
    parseGermanPrompt,
    'Schlager zur Hochzeit, meine Schwester Lea heiratet, weil Tom endlich gefragt hat',
    'Lea',
    ['Meine Schwester Lea heiratet', 'Tom hat endlich gefragt'],
  ],
  [
    parseGermanPrompt,
    'Lied über den Kegelclub "Die lahmen Kugeln", wir treffen nie und trinken zu viel',
    'Die lahmen Kugeln',
    ['Wir treffen nie', 'Wir trinken zu viel'],
  ],
  [
    parseSpanishPrompt,
    'balada sobre mi perro Canelo que murió en otoño, lo extraño mucho',
    'Canelo',
    ['Te fuiste en otoño', 'Te extraño mucho'],
  ],
  [
    parseSpanishPrompt,
    'canción para mi abuelo Ramón. Tiene 80 años y cuida sus tomates',
    'Ramón',
    ['Tienes 80 años', 'Cuidas tus tomates'],
  ],
  [
    parseFrenchPrompt,
    'chanson pour ma mamie Odette qui fait des crêpes et triche aux cartes',
    'Odette',
    ['Tu fais des crêpes', 'Tu triches aux cartes'],
  ],
  [parseFrenchPrompt, "chanson pour mon mari, il ronfle mais je l'aime", 'mon amour', ['Tu ronfles', "Je t'aime"]],
])('%p reads the person addressed and the facts from a prompt: %s', (read, prompt, call, told) => {
  const { hero, said } = read(prompt);
  expect(hero?.call).toBe(call);
  // The whole list is compared, so an additional, missing or reordered fact fails as well.
  expect(said.map(({ to }) => to)).toEqual(told);
});

// Each row has a prompt, the title and lines that must appear. The neighbor and the knight are
// sung about in the third person, while named people are addressed. "38 ans" must come out in
// words. The last prompt contains regular expression syntax, a replacement pattern and braces,
// which must neither cause an error nor reach the lyrics as a brace.
test.each([
  [
    'Ein Schlager zum 50. Geburtstag von Uwe, er angelt gern und kommt immer zu spät',
    'Alles Gute, Uwe',
    ['Du kommst immer zu spät'],
  ],
  [
    'canción de cumpleaños para mi papá Jorge, cumple 65, siempre quema la carne',
    'Feliz cumpleaños, Jorge',
    ['Siempre quemas la carne'],
  ],
  [
    'chanson pour la retraite de Gérard, facteur pendant 38 ans',
    'Gérard',
    ['Tu as été facteur pendant trente-huit ans'],
  ],
  ['rock sur mon voisin qui joue de la trompette à minuit', 'Mon voisin', ['Mon voisin joue de la trompette à minuit']],
  ['Lied über einen Ritter, der Angst vor Mäusen hat', 'Der Ritter', ['Ein Ritter hat Angst vor Mäusen']],
  ['birthday song in spanish for my friend Luis', 'Feliz cumpleaños, Luis', []],
  ['Lied über (a+)+b und $& {it}', expect.any(String), []],
])('lyrics are in the requested language and contain the facts of the prompt: %s', (prompt, title, told) => {
  // The texts are drawn at random, so several seeds make it likelier that a bad combination shows
  // up.
  for (const seed of [1, 2, 3]) {
    const { songTitle, lyrics } = writeLyrics({ prompt }, createDrawingRandom(seed));
    expect(songTitle).toEqual(title);
    // The line break after the fact makes sure that nothing follows it on its line. Case is
    // ignored.
    for (const line of told) expect(lyrics.toLowerCase()).toContain(`${line.toLowerCase()}\n`);
    // Catches missing values, placeholders that weren't filled, English words, and the mood signs
    // that mark lines in the word lists and mustn't be sung.
    expect(lyrics).not.toMatch(/undefined|\{|\b(?:the|you)\b|\n[~*.+-]/);
    // Sections are separated by empty lines, and slice(1) drops the heading of each. The third
    // section is compared with the first so that a verse isn't simply repeated.
    const [first, chorus, second] = lyrics.split('\n\n').map(part => part.split('\n').slice(1));
    expect([first!.length, chorus!.length]).toEqual([4, 4]);
    expect(second).not.toEqual(first);
  }
});

// The input has two lines and no headings, so the headings, the chorus and the bridge must all
// come from the refining.
test('German lyrics without sections get a German chorus and bridge', () => {
  const refined = refineLyrics(
    'ich gehe durch die Stadt und denke an dich\nder Regen fällt auf mein Gesicht',
    '',
    createDrawingRandom(1),
  );
  expect(refined).toMatch(/^\[Strophe\]\nIch gehe durch die Stadt und denke an dich\n/);
  // Collects the lines that consist of a heading alone, which checks their order and that the
  // chorus returns after the bridge.
  expect(refined.match(/^\[\w+\]$/gm)).toEqual(['[Strophe]', '[Refrain]', '[Bridge]', '[Refrain]']);
  expect(refined).not.toMatch(/\b(?:the|and|you)\b/);
});

// A pet usually invites jokes, but here the cat has died, and the mood has to win over the animal.
test('lyrics for a sad Spanish prompt contain no playful phrases', () => {
  for (const seed of [1, 2, 3])
    expect(
      writeLyrics({ prompt: 'balada triste sobre mi gato Frida que murió' }, createDrawingRandom(seed)).lyrics,
    ).not.toMatch(/miau|mandas tú|ojitos/);
});

// The pairs are close on purpose: "in French" asks for a language, while "in the style of a French
// chanson" describes the music. A name alone or a loose "non" isn't enough to leave English.
test.each([
  ['una canzone per mia nonna Rosa', 'it'],
  ['夜の海の歌', 'ja'],
  ['techno non stop', 'en'],
  ['Rosa', 'en'],
  ['chanson pour mon chat', 'fr'],
  ['Punk, weil der Bus nie kommt', 'de'],
  ['a love song in French, for my wife', 'fr'],
  ['a song in the style of a French chanson', 'en'],
])('the language of the lyrics is detected from "%s"', (prompt, language) =>
  expect(lyricsLanguageForPrompt(prompt)).toBe(language),
);

// Sounds that begin with a vowel letter are counted as syllables. "traen" has two, which makes
// nine in the Spanish line, and the silent "e" of "déménage" adds none in the French one.
test('words are pronounced by the rules of their language, with a vowel for each syllable', () => {
  const syllables = (line: string, language: string) =>
    phonemesOfLine(line, language)!.filter(sound => /^[aeiou]/.test(sound)).length;
  expect(syllables('Du hast Angst vor der Dunkelheit', 'de')).toBe(8);
  expect(syllables('Los bomberos ya traen el pan', 'es')).toBe(9);
  expect(syllables('Le chat déménage au troisième', 'fr')).toBe(8);
  // The "z" is the liaison between "Les" and "enfants", so words can't be converted one by one
  // without their neighbors.
  expect(phonemesOfLine("Les enfants d'abord", 'fr')!.join(' ')).toBe('l ey z aa ng f aa ng d aa b ao r');
  // English has no rules here and gives undefined, which callers have to handle.
  expect(phonemesOfLine('plain words', 'en')).toBeUndefined();
  expect(replaceNumbersByWords('65', 'de')).toBe('fünfundsechzig');
  // French has irregular tens: 71 is sixty and eleven, and 85 is four twenties and five.
  expect(replaceNumbersByWords('71 et 1985', 'fr')).toBe('soixante et onze et mille neuf cent quatre-vingt-cinq');
  expect(replaceNumbersByWords('31', 'es')).toBe('treinta y uno');
});
