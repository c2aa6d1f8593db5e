/*
 * Turns a prompt into the plan for a song in another language: facts, theme, hook and a line
 * picker set up to match. The prompt is read by the language's own parser if it is written in that
 * language; otherwise only a name is taken from it. The facts decide the theme, and the theme then
 * affects the facts, the mood and whether the hero is addressed. planForeignSong changes the facts
 * in place, so its steps depend on their order, and writeForeignChorus works on the finished plan.
 */
import type { DrawingRandom } from '../../../../art/lib/random';
import { upperFirst } from '../../../language/pronouns';
import { translateSongDescription } from '../../abroad';
import { replaceNumbersByWords } from '../../pronouncing/numbers';
import { detectTextLanguage } from '../../songLanguages';
import { findMoodSymbols } from '../mood';
import { findSongThemeByName } from '../words';
import type { SongTheme } from '../words/theme';
import { createSongLinePicker } from './answers';
import { LYRICS_LANGUAGES, type LyricsLanguage } from './lyricsLanguages';
import { estimateSyllables, type ForeignPromptFacts, splitLongSentence } from './promptFacts';

/**
 * Reads an English prompt for lyrics in another language. Only the name is used, as in "a love song in German for my
 * wife Ana".
 */
function namedIn(prompt: string, { dear, and }: LyricsLanguage): ForeignPromptFacts {
  // A name must follow a lower-case word, so the capital at the start of the prompt doesn't count.
  // Language names are removed first, or "in German" would yield a hero called German.
  const name = /(?<=\p{Ll} )\p{Lu}\p{Ll}+(?: and \p{Lu}\p{Ll}+)?(?!\p{L})/u
    .exec(prompt.replace(/\b(?:German|Spanish|French|English)\b/g, ''))?.[0]
    .replace(' and ', () => ` ${and} `);
  // A hero exists even without a name, so chooseTheme never treats such a prompt as open.
  const call = name ?? dear;
  return {
    hero: { text: call, call, he: 'she', isOwn: true, isStranger: false, hasName: true, isSomebody: true },
    said: [],
  };
}

/**
 * Covers one leading word, the role and the space after it, so removing the match leaves the name:
 * "Der Bösewicht Kuno" becomes "Kuno".
 */
const FICTIONAL_PERSON =
  /^(?:\S+ )(?:Bösewicht|Schurkin|Schurke|Heldin|Held|Charakter|Figur|villan[oa]|héroe|heroína|personaje|méchante?|héros|héroïne|personnage) (?=\p{Lu})/iu;

/** A song for a friend or a relative addresses them; a song about a stranger tells their story. */
function chooseTheme(
  prompt: string,
  { hero, said }: ForeignPromptFacts,
  songs: readonly SongTheme[],
  english: string,
): SongTheme {
  // Each language's table must contain all themes requested by name below; a missing one would
  // give undefined and fail in planForeignSong.
  const called = (name: string) => songs.find(one => one.name === name)!;
  const isFunny = findMoodSymbols(english, '').startsWith('~');
  const isOpen = !hero && !said.length;
  // The first match wins, so the order of the table is the priority. Theme words are tried on the
  // original prompt and, through the English theme of the same name, on its translation.
  const found = songs.find(({ name, words, isSungTo, isTale }) => {
    if (
      !(words.test(prompt) || findSongThemeByName(name)?.words.test(english)) ||
      (isSungTo && !hero && name !== 'breakup')
    )
      return false;
    if (isTale) return !hero?.isOwn;
    if (name === 'farewell' && hero && !hero.isSomebody) return false;
    // A song about a person who has a cat is not a pet song.
    if (name === 'pet' && hero?.isSomebody && !words.test(hero.text)) return false;
    if (name === 'christmas' && hero?.isStranger) return false;
    return !(hero?.isStranger && (isSungTo || name === 'roast'));
  });
  if (found?.name === 'own' && hero?.he === 'they') return called('many');
  // A funny love song and a roast without a target fall through to the rules below: a funny prompt
  // about "my wife" ends as a roast.
  if (found && !(found.name === 'love' && isFunny) && !(found.name === 'roast' && isOpen)) return found;
  if (isOpen) return called(findMoodSymbols(english, '').startsWith('-') ? 'breakup' : 'party');
  if (!hero) return called('thing');
  if (hero.isStranger) return called('tale');
  if (hero.isOwn && !hero.isSomebody) return called(isFunny ? 'roast' : 'thing');
  if (hero.isOwn && isFunny) return called('roast');
  // From here on the hero isn't a stranger. A named hero without "my" needs a fact of their own to
  // get a personal song; a bare name is treated as a place.
  if (hero.isOwn || (hero.hasName && said.some(({ isTheirs }) => isTheirs)))
    return called(hero.he === 'they' ? 'many' : 'own');
  if (hero.hasName) return called('place');
  return called(said.some(({ isTheirs }) => isTheirs) ? 'roast' : 'thing');
}

export function planForeignSong(
  language: string,
  prompt: string,
  title: string,
  random: DrawingRandom,
  heard: Set<string>,
) {
  // The language must be a key of the map, otherwise reading from the tongue throws.
  const tongue = LYRICS_LANGUAGES.get(language)!;
  const english = translateSongDescription(prompt).toLowerCase();
  const facts = detectTextLanguage(prompt) === language ? tongue.read(prompt) : namedIn(prompt, tongue);
  const { hero, said, age } = facts;
  // Must run before the theme is chosen, so that a fictional character gets the rules for
  // strangers.
  if (hero && FICTIONAL_PERSON.test(hero.text))
    Object.assign(hero, { isOwn: false, isStranger: true, text: hero.text.replace(FICTIONAL_PERSON, '') });
  const theme = chooseTheme(prompt, facts, tongue.songs, english);
  // Put first, so the new age opens the verses. The array is the one returned in the plan, which
  // is how the stanzas see it.
  if (theme.name === 'birthday' && age && hero) said.unshift({ ...tongue.turns(age, hero.he), isTheirs: true });
  const isPet = tongue.songs.find(({ name }) => name === 'pet')!.words.test(hero?.text ?? '');
  const marks = findMoodSymbols(english, '');
  const name = hero?.call ?? '';
  const quill = createSongLinePicker({
    answers: tongue.answers,
    mood: marks.startsWith('-') && !theme.mood.includes('.') && !marks.includes('*') ? '-' : theme.mood,
    values: {
      N: name,
      age: age ? upperFirst(replaceNumbersByWords(String(age), language)) : undefined,
      ihn: tongue.him[hero?.he ?? 'he'],
    },
    truths: [
      isPet ? 'pet' : 'person',
      hero?.he === 'they' ? 'many' : 'one',
      ...(isPet || hero?.isSomebody ? ['alive'] : []),
    ],
    isLight: theme.name === 'tale' && !/^[-*]/.test(marks),
    random,
    heard,
  });

  // Without a name, the placeholder disappears together with its space and comma. The replacer
  // function keeps a "$" in a name literal.
  const called = theme.hook?.replace(/,? \{N\}/, found => (name ? found.replace('{N}', () => name) : '')) ?? name;
  // An empty string falls through to the next source: title, theme hook or name, first part of the
  // first fact, and finally the stock phrase.
  const hook = upperFirst(
    title.trim() || called || (said[0] ? splitLongSentence(said[0].of, tongue.joints)[0]! : tongue.again),
  );
  // Groups are never addressed, since the second-person sentences are singular, as in "Du wirst
  // heute 30".
  const isSungTo = Boolean(theme.isSungTo && hero && hero.he !== 'they');
  return { tongue, told: facts, theme, quill, name, hook, isSungTo, english };
}

/** Only names keep their capital letter when a phrase is repeated. */
export function writeForeignChorus({
  hook,
  name,
  quill,
  theme,
}: Pick<ForeignSongPlan, 'hook' | 'name' | 'quill' | 'theme'>) {
  const again = upperFirst(name) === hook ? name : hook.charAt(0).toLowerCase() + hook.slice(1);
  // A short hook is doubled: "Noch einmal" has three syllables and becomes "Noch einmal, noch
  // einmal". One that already contains a comma or an exclamation mark is sung once.
  const call = estimateSyllables(hook) < 5 && !/[,!]/.test(hook) ? `${hook}, ${again}` : hook;
  // The chorus keeps four lines even if the picker returns nothing; the second and fourth are then
  // empty.
  const [first = '', last = ''] = quill.next(theme.choruses) ?? [];
  return [call, first, call, last];
}

export type ForeignSongPlan = ReturnType<typeof planForeignSong>;
