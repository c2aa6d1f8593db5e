/*
 * Assembles complete lyrics, or a few extra lines, in a language from LYRICS_LANGUAGES. The plan
 * made from the prompt supplies the facts, the theme and one line picker, the quill, which chorus,
 * stanzas and bridge all draw from. Facts become stanzas, stanzas are grouped into verses, and a
 * chorus follows each verse before the song is cut to the requested length.
 */
import type { DrawingRandom } from '../../../../art/lib/random';
import { upperFirst } from '../../../language/pronouns';
import { parseRequestedSeconds } from '../../musicPrompt';
import { replaceNumbersByWords } from '../../pronouncing/numbers';
import type { Lyrics, LyricsRequest } from '../lyrics';
import { LYRICS_LANGUAGES } from './lyricsLanguages';
import { type ForeignSongPlan, planForeignSong, writeForeignChorus } from './planning';
import { estimateSyllables, type ForeignFact, splitLongSentence } from './promptFacts';

export const isForeignLyricsLanguage = (language: string) => LYRICS_LANGUAGES.has(language);

export const getSongPartNames = (language: string) =>
  LYRICS_LANGUAGES.get(language)?.parts ?? (['Verse', 'Chorus', 'Bridge'] as const);

export function writeForeignLyrics(
  language: string,
  { prompt = '', title = '', chorus: given }: LyricsRequest & { chorus?: readonly string[] },
  random: DrawingRandom,
  heard = new Set<string>(),
): Lyrics {
  const plan = planForeignSong(language, prompt.trim() || title, title, random, heard);
  const { tongue, theme, quill, hook, english } = plan;
  const chorus = given ?? writeForeignChorus(plan);
  const stanzas = writeStanzas(plan, language);
  const verses: string[][] = [];
  // The size is fixed before the loop empties the array. Five stanzas make three verses (2, 2, 1),
  // while three stanzas stay three verses.
  const size = stanzas.length > 3 ? 2 : 1;
  while (stanzas.length) verses.push(stanzas.splice(0, size).flat());
  while (verses.length < 2) {
    const more = quill.next(theme.verses);
    // The theme can run out of verses; stopping here prevents an endless loop.
    if (!more) break;
    verses.push(more);
  }
  const [verse, refrain, bridge] = tongue.parts;
  const parts = [
    ...verses.flatMap(lines => [
      [`[${verse}]`, ...lines],
      [`[${refrain}]`, ...chorus],
    ]),
    [`[${bridge}]`, ...(quill.next(theme.bridges) ?? chorus.slice(0, 1))],
    [`[${refrain}]`, ...chorus],
  ];
  const seconds = parseRequestedSeconds(english) ?? Infinity;
  // With two verses, a 60-second song keeps one verse and one chorus, and a 100-second song keeps
  // both pairs but loses the bridge. Without a requested length, Infinity leaves all parts.
  if (seconds < 130) parts.length = seconds < 80 ? 2 : 4;
  return { lyrics: parts.map(lines => lines.join('\n')).join('\n\n'), songTitle: title.trim() || hook };
}

function writeStanzas({ tongue, told: facts, name, quill, isSungTo }: ForeignSongPlan, language: string): string[][] {
  const { hero, topic } = facts;
  // Copied because a topic may be added below, and the facts belong to the plan.
  const said = [...facts.said];
  if (!said.length && topic && !hero?.isSomebody) {
    const of = estimateSyllables(topic) < 5 ? `${topic}, ${tongue.always} ${name}` : topic;
    said.push({ of, to: of, isTheirs: false });
  }
  // Only the first fact about the hero introduces them by name; later ones keep the pronoun. If
  // there is none, -1 matches no index.
  const first = said.findIndex(({ isTheirs }) => isTheirs);
  const chooseSentenceForm = ({ of, to, isTheirs }: ForeignFact, isFirst: boolean) => {
    // isSungTo is true only if a hero exists, so the assertion below holds. The name is put only
    // before short sentences, as in "Ana, du tanzt gern".
    if (isSungTo)
      return isFirst && hero!.hasName && estimateSyllables(to) < 8
        ? `${name}, ${to.charAt(0).toLowerCase()}${to.slice(1)}`
        : to;
    if (!isFirst || !isTheirs || !hero) return of;
    // "Er klaut Socken" becomes "Mein Sohn Emil klaut Socken". A sentence without a leading
    // pronoun keeps all its words and only loses its capital: "Ana hoy cumple 30 años".
    const does = of.replace(tongue.pronoun, '');
    const who = hero.he === 'they' && hero.hasName ? name : hero.text;
    return `${who} ${does === of ? `${of.charAt(0).toLowerCase()}${of.slice(1)}` : does}`;
  };
  // Numbers are written out before splitting, because digits contain no vowels and would count as
  // zero syllables.
  return said.map((one, i) => [
    ...splitLongSentence(
      upperFirst(replaceNumbersByWords(chooseSentenceForm(one, i === first), language)),
      tongue.joints,
    ),
    // If the song is about a thing, its noun also selects lines, as in "My washing machine eats socks".
    ...quill.answer([i || hero?.hasName || hero?.isSomebody ? '' : hero?.text, one.of, one.to].join(' . ')),
  ]);
}

export function writeAdditionalForeignLines(language: string, prompt: string, random: DrawingRandom) {
  // The picker keeps the mood of the planned theme, even if the general lines replace that theme
  // below.
  const { tongue, told: facts, quill, hook, ...plan } = planForeignSong(language, prompt, '', random, new Set());
  // If the topic of the user's lyrics can't be recognized, general lines are used.
  const theme = facts.hero ? plan.theme : tongue.songs.find(({ name }) => name === 'thing')!;
  const [verse, chorus, bridge] = tongue.parts;
  return {
    names: { verse, chorus, bridge, solo: 'Instrumental' },
    hook,
    chorus: quill.next(theme.choruses),
    bridge: quill.next(theme.bridges),
    verse: quill.next(theme.verses),
  };
}
