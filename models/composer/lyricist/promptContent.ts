import { type ParsedPrompt, parseClauses } from './clauses';
import { toSingerFirstPerson } from './narrativeVoice';
import { resolveSongSubject, type SongSubject } from './songSubject';
import { separateContentFromStyle } from './splitPrompt';
import { hasPrewrittenLyricsForText } from './topics';
import { ALL_SONG_THEMES } from './words';

interface Telling {
  told: ParsedPrompt;
  hero?: SongSubject;
  /** All facts of the prompt as one text. */
  around: string;
}

/**
 * Matches the occasion after a person, such as "'s funeral" in "my grandma's funeral". It is removed, because the song
 * is about the person.
 */
export const PERSONAL_OCCASION_PATTERN =
  /(?:['’]s?) (?:\S+ )?(?:wedding|birthday|funeral|memorial|anniversary|graduation|retirement|engagement|farewell|baptism|christening|communion|confirmation|\d+(?:st|nd|rd|th))(?: party)?$/i;

const COLLECTIVE = /\b(?:brigade|team|band|choir|class|family|crew|club|company|orchestra|council|crowd)\b/i;

const isNamed = (who: string) =>
  !/^(?:I|we|you|it|he|she|they|there|someone|somebody|everyone|everybody|nobody)$/i.test(who);

const isNameOnly = (text: string) => /^\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?$/u.test(text);
const ACTIONS_OF_PEOPLE =
  /^is (?:an?|the) (?:\S+ ){1,3}who |^(?:\w+ly |always |never |still )?(?:loves|hates|wants|thinks|says|cooks|eats|drinks|laughs|snores|tells|forgets|works|plays|turned|turns)\b/;

const OURS =
  /\b(?:our|my) (?:new )?(?:bakery|shop|store|caf[eé]|restaurant|company|business|salon|bar|pub|brewery|podcast|channel|studio|start-?up|band|team|club) (?:called )?\p{Lu}[\p{L}'-]*(?: (?:(?:&|and|of|the) )?\p{Lu}[\p{L}'-]*)*/u;

/**
 * A song is usually about what the prompt names first, but on an occasion such as a birthday it is about the recipient.
 */
function findHero(
  prompt: string,
  kind: string,
  { named, clauses }: ParsedPrompt,
  around: string,
): SongSubject | undefined {
  const isForSomebody =
    /\blove (?:song|letter|ballad) (?:for|to)\b/i.test(prompt) ||
    ALL_SONG_THEMES.some(
      ({ isOccasion, isSungTo, words }) => isOccasion && isSungTo && words.test(`${kind} . ${prompt}`),
    );
  // A song for a person's wedding is about that person, not about the wedding.
  const whom = (text: string) => (isForSomebody ? text.replace(PERSONAL_OCCASION_PATTERN, '') : text);
  const isHuman = clauses.some(({ who, does }) => who === 'you' || ACTIONS_OF_PEOPLE.test(does));
  const owned = OURS.exec(clauses.map(({ does }) => does).join(' . '))?.[0];
  const heroes = [...named.map(whom), ...clauses.map(({ who }) => who).filter(isNamed), ...(owned ? [owned] : [])]
    .map(text => {
      const hero = resolveSongSubject(text, around);
      const isPerson =
        !hero.isSomebody && (prompt.includes(`${text} who `) || (isNameOnly(text) && (isForSomebody || isHuman)));
      const own = isPerson
        ? {
            isSomebody: true,
            he: COLLECTIVE.test(text) ? ('they' as const) : /a$/.test(text) ? ('she' as const) : ('he' as const),
          }
        : {};
      return { ...hero, ...own, at: prompt.indexOf(text.replace(/^(?:my (?=\p{Ll}+$)|(?:his|her) )/u, '')) };
    })
    .sort((a, b) => a.at - b.at);
  const first = (isForSomebody ? heroes.find(({ isSomebody }) => isSomebody) : undefined) ?? heroes[0];
  // In "two dads, Mark and Stefan", the song calls them by their names.
  const next = first && heroes[heroes.indexOf(first) + 1];
  const hero = first?.isSomebody && !first.name && next?.isSomebody && next.name && next.he === first.he ? next : first;
  if (hero) return hero;
  // In "They want to close our library", the library is the topic.
  const [theirs] = clauses.flatMap(
    ({ who, does }) => (who === 'they' && /\b(?:our|my) (?:\p{Ll}+ )?\p{Ll}{3,}/u.exec(does)) || [],
  );
  if (theirs) return resolveSongSubject(theirs, around);
  const [pronoun] = clauses.map(({ who }) => who).filter(who => /^(?:he|she|they)$/.test(who));
  return pronoun ? { text: pronoun, he: pronoun as SongSubject['he'], isSomebody: true } : undefined;
}

const INTRODUCES_PERSON_NAME =
  /^(?:and )?(?:(?:her|his|their|the (?:bride|groom|baby)'s) names? (?:is|are|was|were)|(?:she|he|it)(?: is| was|'s) (?:called|named)|the (?:groom|bride|husband|wife) is) (\p{Lu}[\p{L}'-]+(?:(?: and)? \p{Lu}[\p{L}'-]+)?)(?:$| and (?=(?:they|he|she|we|I)\b))/u;

const RELATIVE_WITH_NAME =
  /^(?:my|our) (?:\p{Ll}+ ){0,2}(?:mother|father|mum|mom|dad|sister|brother|wife|husband|son|daughter|friend|cousin|aunt|uncle|niece|nephew|grand\p{Ll}+|colleague|neighbou?r|boss|teacher|partner|girlfriend|boyfriend) \p{Lu}\p{Ll}+/u;

/**
 * Matches "my villain" before a name. It is removed, because the villain is a character of a story and not a friend.
 */
const OF_A_STORY = /^(?:my|our) (?:villain|hero|heroine|character|protagonist|antagonist|oc) (?=\p{Lu})/iu;

/** Matches "my character" before a description, as in "my character, a knight"; only the description is used. */
const A_CHARACTER = /^(?:my|our) (?:villain|hero|heroine|(?:main )?character|protagonist|antagonist|oc)$/i;

const RELATIVE =
  /^(?:grand(?:pa|ma|ad|dad)|granny|nan|nana|mum|mom|mummy|mommy|mam|dad|daddy|papa|mama)(?=$| (?!and\b))/i;

const NAMES_ONLY_KIND_OF_SONG =
  /^(?:(?:an?|the|my|our|their|her|his) )?(?:\w+ )?(?:break-?up|heart ?break|love|divorce|separation|friendship|birthday|(?:wedding )?anniversary|wedding(?: day)?|funeral|graduation|retirement|christmas|couple)(?: party)?$/i;
const OCCASION_AFTER_PERSON =
  / (?:on|for|at) (?:our|their|her|his|my) (?:\S+ )?(?:wedding|birthday|anniversary|graduation|funeral|retirement)(?: day| party)?$/i;

/** If the prompt contains no facts, the song is about `elsewhere`. */
export function extractPromptContent(prompt: string, elsewhere: string): Telling {
  const request = separateContentFromStyle(prompt);
  // In "lost umbrella song", the words before "song" are the only content.
  const fallback =
    request.kind.includes(' ') && hasPrewrittenLyricsForText(request.kind)
      ? `the ${request.kind.toLowerCase()}`
      : elsewhere;
  // "An epic battle theme" describes the music, not an event.
  const all = request.told.filter(part => !MUSIC.test(part) && !NAMES_ONLY_KIND_OF_SONG.test(part));
  // If the main person already has a name, "his name is Karan" may be about another person.
  const isNamed = all.some(part => RELATIVE_WITH_NAME.test(part));
  const names = isNamed ? [] : all.flatMap(part => INTRODUCES_PERSON_NAME.exec(part)?.[1] ?? []);
  const parts = all
    .map(part =>
      (isNamed ? part : part.replace(INTRODUCES_PERSON_NAME, ''))
        .replace(OF_A_STORY, '')
        .replace(OCCASION_AFTER_PERSON, '')
        .replace(RELATIVE, 'my $&'),
    )
    .filter(Boolean)
    .filter((part, _, { length }) => length < 2 || !A_CHARACTER.test(part))
    // A name and its description become a sentence: "Sable, a thief who steals from liars" becomes "Sable is a thief
    // who steals from liars".
    .reduce<string[]>((all, part) => {
      const before = all.at(-1);
      if (before && isNameOnly(before) && /^(?:an?|the) (?:\S+ ){1,3}who /.test(part))
        all.splice(-1, 1, `${before} is ${part}`);
      // In "Mara, a lighthouse keeper, sees a ship", the description is separated from the action.
      else if (
        before &&
        isNameOnly(before) &&
        /^an? (?:\p{Ll}+ ){0,2}\p{Ll}+$/u.test(part) &&
        resolveSongSubject(part, '').isSomebody
      )
        all.splice(-1, 1, `${before} is ${part}`);
      else all.push(part);
      return all;
    }, []);
  const told = parseClauses((parts.length ? parts : [fallback]).map(part => toSingerFirstPerson(part, prompt)));
  const around = [...told.named, ...told.clauses.map(({ who, does }) => `${who} ${does}`)].join(' . ');
  const found = findHero(all.join(' . '), request.kind, told, around);
  if (!names.length) return { told, hero: found, around };
  if (!found) return { told, around, hero: { ...resolveSongSubject(names.join(' and '), around), isSomebody: true } };
  return { told, around, hero: { ...found, name: names.join(' and '), he: names.length > 1 ? 'they' : found.he } };
}

const MUSIC =
  /^(?!(?:my|our|the|I|we|you|he|she|they|it|who|and|but) )(?:[\w-]+ ){0,4}(?:theme|songs?|music|soundtrack|anthem|tune|jingle)$/i;
