import type { DrawingRandom } from '../../../../art/lib/random';
import { upperFirst } from '../../../language/pronouns';
import { translateSongDescription } from '../../abroad';
import { replaceNumbersByWords } from '../../pronouncing/numbers';
import { detectTextLanguage } from '../../songLanguages';
import { findMoodMarks } from '../mood';
import { findSongThemeByName } from '../words';
import type { SongTheme } from '../words/theme';
import { createLinePicker } from './answers';
import { LYRICS_LANGUAGES, type LyricsLanguage } from './lyricsLanguages';
import { estimateSyllables, type ForeignPromptFacts, splitLongSentence } from './promptFacts';

/**
 * Reads an English prompt for lyrics in another language. Only the name is used, as in "a love song in German for my
 * wife Ana".
 */
function namedIn(prompt: string, { dear, and }: LyricsLanguage): ForeignPromptFacts {
  const name = /(?<=\p{Ll} )\p{Lu}\p{Ll}+(?: and \p{Lu}\p{Ll}+)?(?!\p{L})/u
    .exec(prompt.replace(/\b(?:German|Spanish|French|English)\b/g, ''))?.[0]
    .replace(' and ', () => ` ${and} `);
  const call = name ?? dear;
  return {
    hero: { text: call, call, he: 'she', isOwn: true, isStranger: false, hasName: true, isSomebody: true },
    said: [],
  };
}

/** Matches "my villain" before a name, because this person is a character and not a friend of the user. */
const OF_A_STORY =
  /^(?:\S+ )(?:Bösewicht|Schurkin|Schurke|Heldin|Held|Charakter|Figur|villan[oa]|héroe|heroína|personaje|méchante?|héros|héroïne|personnage) (?=\p{Lu})/iu;

/**
 * Chooses the kind of song. A song for a friend or a relative addresses them; a song about a stranger tells their
 * story.
 */
function themeOf(
  prompt: string,
  { hero, said }: ForeignPromptFacts,
  songs: readonly SongTheme[],
  english: string,
): SongTheme {
  const called = (name: string) => songs.find(one => one.name === name)!;
  const isFunny = findMoodMarks(english, '').startsWith('~');
  const isOpen = !hero && !said.length;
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
    // Songs that address a friend don't fit strangers.
    return !(hero?.isStranger && (isSungTo || name === 'roast'));
  });
  if (found?.name === 'own' && hero?.he === 'they') return called('many');
  if (found && !(found.name === 'love' && isFunny) && !(found.name === 'roast' && isOpen)) return found;
  if (isOpen) return called(findMoodMarks(english, '').startsWith('-') ? 'breakup' : 'party');
  if (!hero) return called('thing');
  if (hero.isStranger) return called('tale');
  if (hero.isOwn && !hero.isSomebody) return called(isFunny ? 'roast' : 'thing');
  if (hero.isOwn && isFunny) return called('roast');
  if (hero.isOwn || (hero.hasName && said.some(({ isTheirs }) => isTheirs)))
    return called(hero.he === 'they' ? 'many' : 'own');
  if (hero.hasName) return called('place');
  return called(said.some(({ isTheirs }) => isTheirs) ? 'roast' : 'thing');
}

/** Plans a song in another language: whom it is about, its kind, and its chorus. */
export function planForeignSong(
  language: string,
  prompt: string,
  title: string,
  random: DrawingRandom,
  heard: Set<string>,
) {
  const tongue = LYRICS_LANGUAGES.get(language)!;
  const english = translateSongDescription(prompt).toLowerCase();
  const facts = detectTextLanguage(prompt) === language ? tongue.read(prompt) : namedIn(prompt, tongue);
  const { hero, said, age } = facts;
  if (hero && OF_A_STORY.test(hero.text))
    Object.assign(hero, { isOwn: false, isStranger: true, text: hero.text.replace(OF_A_STORY, '') });
  const theme = themeOf(prompt, facts, tongue.songs, english);
  // A birthday song begins with the new age.
  if (theme.name === 'birthday' && age && hero) said.unshift({ ...tongue.turns(age, hero.he), isTheirs: true });
  const isPet = tongue.songs.find(({ name }) => name === 'pet')!.words.test(hero?.text ?? '');
  const marks = findMoodMarks(english, '');
  const name = hero?.call ?? '';
  const quill = createLinePicker({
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

  // If the name is unknown, "Alles Gute, {N}" becomes "Alles Gute".
  const called = theme.hook?.replace(/,? \{N\}/, found => (name ? found.replace('{N}', () => name) : '')) ?? name;
  const hook = upperFirst(
    title.trim() || called || (said[0] ? splitLongSentence(said[0].of, tongue.joints)[0]! : tongue.again),
  );
  const isSungTo = Boolean(theme.isSungTo && hero && hero.he !== 'they');
  return { tongue, told: facts, theme, quill, name, hook, isSungTo, english };
}

/** Writes the chorus. Short phrases are repeated; only names keep their capital letter in the repetition. */
export function writeForeignChorus({
  hook,
  name,
  quill,
  theme,
}: Pick<ForeignSongPlan, 'hook' | 'name' | 'quill' | 'theme'>) {
  const again = upperFirst(name) === hook ? name : hook.charAt(0).toLowerCase() + hook.slice(1);
  const call = estimateSyllables(hook) < 5 && !/[,!]/.test(hook) ? `${hook}, ${again}` : hook;
  const [first = '', last = ''] = quill.next(theme.choruses) ?? [];
  return [call, first, call, last];
}

export type ForeignSongPlan = ReturnType<typeof planForeignSong>;
