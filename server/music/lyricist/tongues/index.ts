import type { Chance } from '../../../../assets/src/lib/random';
import { inSongEnglish } from '../../abroad';
import { secondsIn } from '../../composer/brief';
import { numbersSaid } from '../../composer/pronouncing/numbers';
import { writtenIn } from '../../tongues';
import type { Lyrics, LyricsWish } from '../lyricist';
import { marksOf } from '../mood';
import { type Theme, themeCalled } from '../words';
import type { Answer } from './answers';
import { quillFor } from './answers';
import { readFrench } from './french';
import { readGerman } from './german';
import { readSpanish } from './spanish';
import { beatsIn, capital, type Hero, inLines, type Said, type Told } from './telling';
import { FRENCH_ANSWERS } from './words/frenchAnswers';
import { FRENCH_SONGS } from './words/frenchSongs';
import { GERMAN_ANSWERS } from './words/germanAnswers';
import { GERMAN_SONGS } from './words/germanSongs';
import { SPANISH_ANSWERS } from './words/spanishAnswers';
import { SPANISH_SONGS } from './words/spanishSongs';

interface Tongue {
  /** Whom somebody sings to who names nobody. */
  dear: string;
  /** What a song calls that is about nothing. */
  again: string;
  /** "And", and "always". */
  and: string;
  always: string;
  read: (wish: string) => Told;
  songs: readonly Theme[];
  answers: readonly Answer[];
  /** Verse, chorus and bridge. */
  parts: readonly [string, string, string];
  /** Words that a new line may begin with. */
  joints: RegExp;
  /** Whom a song is about, where he is not named: "him". */
  him: Record<Hero['he'], string>;
  /** What stands for whoever it is about, at the beginning of a sentence. */
  pronoun: RegExp;
}

/** In a pattern, "\\b" knows plain letters only: "murió" would have no end. */
const EDGE = '(?:(?<![\\p{L}\\d])(?=[\\p{L}\\d])|(?<=[\\p{L}\\d])(?![\\p{L}\\d]))';
const withEdges = <Row extends { words: RegExp }>(rows: readonly Row[]): Row[] =>
  rows.map(row => ({ ...row, words: new RegExp(row.words.source.replaceAll('\\b', EDGE), 'iu') }));

const TONGUES: Readonly<Record<string, Tongue>> = {
  de: {
    read: readGerman,
    dear: 'mein Schatz',
    again: 'Noch einmal',
    and: 'und',
    always: 'immer wieder',
    songs: withEdges(GERMAN_SONGS),
    answers: withEdges(GERMAN_ANSWERS),
    parts: ['Strophe', 'Refrain', 'Bridge'],
    joints:
      /^(?:und|aber|in|im|am|auf|an|bei|beim|mit|von|vor|für|nach|zu|zum|durch|ohne|den|die|das|einen|seit|um|aus|als|wie)$/,
    him: { he: 'ihn', she: 'sie', it: 'es', they: 'sie' },
    pronoun: /^(?:Er|Sie|Es) /,
  },
  es: {
    read: readSpanish,
    dear: 'mi amor',
    again: 'Otra vez',
    and: 'y',
    always: 'siempre',
    songs: withEdges(SPANISH_SONGS),
    answers: withEdges(SPANISH_ANSWERS),
    parts: ['Estrofa', 'Estribillo', 'Puente'],
    joints: /^(?:y|pero|en|con|de|del|por|para|a|al|que|cuando|como|desde|hasta|sin|bajo|sobre)$/,
    him: { he: 'lo', she: 'la', it: 'lo', they: 'los' },
    pronoun: /^(?:Él|Ella) /,
  },
  fr: {
    read: readFrench,
    dear: 'mon amour',
    again: 'Encore une fois',
    and: 'et',
    always: 'toujours',
    songs: withEdges(FRENCH_SONGS),
    answers: withEdges(FRENCH_ANSWERS),
    parts: ['Couplet', 'Refrain', 'Pont'],
    joints:
      /^(?:et|mais|dans|sur|sous|avec|de|du|des|par|pour|à|au|aux|qui|que|quand|comme|depuis|sans|chez|jusqu'\S*)$/,
    him: { he: 'lui', she: 'elle', it: 'lui', they: 'eux' },
    pronoun: /^(?:Ils?|Elles?) /,
  },
};

/** Whether words can be written in a language, other than English. */
export const isTongue = (language: string) => Object.hasOwn(TONGUES, language);

/** "A love song in German for my wife Ana": of a wish in another language only the name can be sung. */
function namedIn(wish: string, { dear, and }: Tongue): Told {
  const name = /(?<=\p{Ll} )\p{Lu}\p{Ll}+(?: and \p{Lu}\p{Ll}+)?(?!\p{L})/u
    .exec(wish.replace(/\b(?:German|Spanish|French|English)\b/g, ''))?.[0]
    .replace(' and ', ` ${and} `);
  const call = name ?? dear;
  return {
    hero: { text: call, call, he: 'she', isOwn: true, isStranger: false, hasName: true, isSomebody: true },
    said: [],
  };
}

/** "My villain Count Morbus" is a villain of whoever tells the story, and nobody's own. */
const OF_A_STORY =
  /^(?:\S+ )(?:Bösewicht|Schurkin|Schurke|Heldin|Held|Charakter|Figur|villan[oa]|héroe|heroína|personaje|méchante?|héros|héroïne|personnage) (?=\p{Lu})/iu;

/** What kind of song it is. Whoever is somebody's own is sung to, and of strangers there is a tale. */
function themeOf(wish: string, { hero, said }: Told, songs: readonly Theme[], english: string): Theme {
  const called = (name: string) => songs.find(one => one.name === name)!;
  const isFunny = marksOf(english, '').startsWith('~');
  const isOpen = !hero && !said.length;
  const found = songs.find(({ name, words, isSungTo, isTale }) => {
    if (!(words.test(wish) || themeCalled(name)?.words.test(english)) || (isSungTo && !hero && name !== 'breakup'))
      return false;
    if (isTale) return !hero?.isOwn;
    // A woman who waits for somebody who is gone is no friend who moves away.
    return !(hero?.isStranger && (isSungTo || name === 'roast'));
  });
  if (found?.name === 'own' && hero?.he === 'they') return called('many');
  if (found && !(found.name === 'love' && isFunny) && !(found.name === 'roast' && isOpen)) return found;
  if (isOpen) return called(marksOf(english, '').startsWith('-') ? 'breakup' : 'party');
  if (!hero) return called('thing');
  if (hero.isStranger) return called('tale');
  if (hero.isOwn && !hero.isSomebody) return called(isFunny ? 'roast' : 'thing');
  if (hero.isOwn && isFunny) return called('roast');
  if (hero.isOwn || (hero.hasName && said.some(({ isTheirs }) => isTheirs)))
    return called(hero.he === 'they' ? 'many' : 'own');
  if (hero.hasName) return called('place');
  return called(said.some(({ isTheirs }) => isTheirs) ? 'roast' : 'thing');
}

/**
 * Writes the words of a song in German, Spanish or French: what the wish tells is sung as it is told there, each thing with
 * lines of its own that answer it.
 */
export function writeIn(
  language: string,
  { prompt = '', title = '' }: LyricsWish,
  random: Chance,
  heard = new Set<string>(),
): Lyrics {
  const tongue = TONGUES[language]!;
  const wish = prompt.trim() || title;
  const english = inSongEnglish(wish).toLowerCase();
  const told = writtenIn(wish) === language ? tongue.read(wish) : namedIn(wish, tongue);
  const { hero, said, age } = told;
  if (hero && OF_A_STORY.test(hero.text))
    Object.assign(hero, { isOwn: false, isStranger: true, text: hero.text.replace(OF_A_STORY, '') });
  const theme = themeOf(wish, told, tongue.songs, english);
  const isSungTo = Boolean(theme.isSungTo && hero && hero.he !== 'they');
  const isPet = tongue.songs.find(({ name }) => name === 'pet')!.words.test(hero?.text ?? '');
  const isSad = /^-/.test(marksOf(english, '')) && !/[.*]/.test(theme.mood);
  const name = hero?.call ?? '';
  const counted = (text: string) => numbersSaid(text, language);
  const values = { N: name, age: age ? capital(counted(String(age))) : undefined, ihn: tongue.him[hero?.he ?? 'he'] };
  const quill = quillFor({
    answers: tongue.answers,
    mood: isSad ? '-' : theme.mood,
    values,
    truths: [
      isPet ? 'pet' : 'person',
      hero?.he === 'they' ? 'many' : 'one',
      ...(isPet || hero?.isSomebody ? ['alive'] : []),
    ],
    isLight: theme.name === 'tale' && !/^[-*]/.test(marksOf(english, '')),
    random,
    heard,
  });

  // "Alles Gute, {N}" goes without whom nobody has named.
  const called = theme.hook?.replace(/,? \{N\}/, found => (name ? found.replace('{N}', () => name) : '')) ?? name;
  const hook = capital(title.trim() || called || (said[0] ? inLines(said[0].of, tongue.joints)[0]! : tongue.again));
  const call =
    beatsIn(hook) < 5 && !/[,!]/.test(hook)
      ? `${hook}, ${capital(name) === hook ? name : hook.charAt(0).toLowerCase() + hook.slice(1)}`
      : hook;
  const [first = '', last = ''] = quill.next(theme.choruses) ?? [];
  const chorus = [call, first, call, last];

  if (!said.length && told.topic && !hero?.isSomebody) {
    const of = beatsIn(told.topic) < 5 ? `${told.topic}, ${tongue.always} ${name}` : told.topic;
    said.push({ of, to: of, isTheirs: false });
  }
  const stanzas = said.map((one, i) => {
    const sentence = sung(one, i === said.findIndex(({ isTheirs }) => isTheirs));
    return [
      ...inLines(counted(sentence), tongue.joints),
      ...quill.answer([i || hero?.hasName ? '' : hero?.text, one.of, one.to].join(' . ')),
    ];
  });
  /** Whoever it is about is named in the first thing that is told of them. */
  function sung({ of, to, isTheirs }: Said, isFirst: boolean) {
    if (isSungTo)
      return isFirst && hero!.hasName && beatsIn(to) < 8 ? `${name}, ${to.charAt(0).toLowerCase()}${to.slice(1)}` : to;
    if (!isFirst || !isTheirs || !hero) return of;
    const does = of.replace(tongue.pronoun, '');
    return `${hero.he === 'they' && hero.hasName ? name : hero.text} ${does === of ? `${of.charAt(0).toLowerCase()}${of.slice(1)}` : does}`;
  }

  const verses: string[][] = [];
  const size = stanzas.length > 3 ? 2 : 1;
  while (stanzas.length) verses.push(stanzas.splice(0, size).flat());
  while (verses.length < 2) {
    const more = quill.next(theme.verses);
    if (!more) break;
    verses.push(more);
  }
  const [verse, refrain, bridge] = tongue.parts;
  const parts = [
    ...verses.flatMap(lines => [
      [`[${verse}]`, ...lines],
      [`[${refrain}]`, ...chorus],
    ]),
    [`[${bridge}]`, ...(quill.next(theme.bridges) ?? [call])],
    [`[${refrain}]`, ...chorus],
  ];
  const seconds = secondsIn(english) ?? Infinity;
  if (seconds < 130) parts.length = seconds < 80 ? 2 : 4;
  return { lyrics: parts.map(lines => lines.join('\n')).join('\n\n'), songTitle: title.trim() || hook };
}
