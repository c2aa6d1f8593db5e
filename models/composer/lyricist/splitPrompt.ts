import { isInstructionPart } from './asides';
import {
  AMBIGUOUS_SHORT_WORDS,
  isMusicDescription,
  isMusicWord,
  NAMES_LIKE_MUSIC_WORDS_PATTERN,
  replaceSingerDescriptions,
} from './musicWords';
import { normalizeLyricsPrompt } from './normalizePrompt';
import { findVerbForm } from './verbs';

const wordsOf = (text: string) => text.split(' ').filter(Boolean);

const LEADS =
  /\b(?:about|(?:that teaches|to teach|teaching) (?:(?:my|our|the) )?(?:\p{L}+ )?(?:kids|children|class|toddlers|pupils|students|graders|son|daughter)(?: about)?|thanking|remembering|(?:apology|goodbye|farewell|toast|ode|thanks) to|telling of|tells of|tale of|story of|dedicated to|tribute to|ode to|in honou?r of|in memory of|celebrating|in which|(?<!\b(?:knows?|knew|remembers?|forgets?|forgot|asks?|finds?|learn|learned|is|that's|that is) )where|between|(?:love )?letter to)\b/iu;
/** Matches the words before the content if there is no "about", as in "a breakup song but like I'm better off". */
const SAID = /\bsong (?:but )?(?:like )?(?=(?:I|I'm|he|she|we|they)\b)/;
const JOINED = /^(?:for|about|of|to|with|from|in|on|and|called|songs?|track|tune|beat)$/i;
const GENRE =
  /^(?:rnb|lo-?fi|synthwave|synthpop|techno|trance|dubstep|phonk|edm|r&b|reggae|ska|\d0s|chillhop|vaporwave)$/i;
const WHERE_SONG_IS_USED =
  /\s(?:(?:in|of|from) (?:my|our)|for (?:my|our|the|an?)) (?:\S+ )?(?:story|novel|book|game|film|movie|video|podcast|channel|play|campaign|show|stream)\b.*|\sfrom (?:her|his|their|my|your) (?:mum|mom|dad|mother|father|sister|brother|friends?|family|wife|husband|son|daughter|kids|grandma|grandpa)$/i;

/** Matches purposes before a person, such as "propose to"; the song is about this person. */
const AIM =
  /^(?:propose to|ask out|surprise|celebrate|cheer up|thank|honou?r|impress|say (?:goodbye|sorry|thanks|thank you) to) (?=(?:my|our|her|his|their|the)\b|\p{Lu})/u;
const LEARNERS =
  /^((?!.*\b(?:who|that|which|he|she|I|we)\b).{3,80}?) for (?:(?:my|our|the|a|some) )?(?:\S+ )?(?:kids|children|toddlers|pupils|students|class|(?:\S+ )?graders|kindergart\w+|preschoolers)(?: .*)?$/i;

const AUDIENCE =
  /^(?:my|our|the|a) (?:[\w-]+ )?(?:group|class|party|guests|friends|kids|choir|band|office|colleagues|pub|regulars|tavern|inn|bar|caf[eé]|stadium|campfire|assembly|reception)$/i;

function removeTrailingInstruments(text: string) {
  const words = wordsOf(text);
  const at = words.findIndex(
    (word, i) =>
      i > 0 &&
      /^(?:with|featuring|using|sung|played|in|for|on|and)$/i.test(word) &&
      // "On piano" describes the music; "on a piano" is a location.
      !(word === 'on' && /^(?:an?|the|my|his|her)$/i.test(words[i + 1] ?? '')) &&
      words.slice(i + 1).every(isMusicWord) &&
      // "In 2009" is the time of an event and doesn't describe the music.
      words.slice(i + 1).some(one => !AMBIGUOUS_SHORT_WORDS.has(one.toLowerCase()) && !/^\d{4}$/.test(one)),
  );
  return (at < 0 ? words : words.slice(0, at)).join(' ');
}

const OCCASION =
  /^(?:my|our|the|an?) (?:\S+ )?(?:dance|wedding|party|ceremony|anniversary|reception|reunion)\b(?!.*\p{Lu})/u;

const GOES_ON = /^(?:and )?(?:(?:always|never|still|also|often|really) )?(\p{Ll}{2,}s) (?!and\b|or\b|of\b|with\b)/u;

/** Matches sentences in which "house" is a building and not the music genre, such as "the house is too quiet". */
const AT_HOME = /^(?:the|my|our|his|her) house (?:is|was|feels|got)\b/i;

interface Wish {
  /** Statements that the lyrics must contain, such as "two sisters who write to each other". */
  told: string[];
  /** Kind of song, without its music genre, such as "birthday" or "sea". */
  kind: string;
}

export function separateContentFromStyle(prompt: string): Wish {
  const text = replaceSingerDescriptions(normalizeLyricsPrompt(prompt));
  const [told, dedicated, others, kinds]: string[][] = [[], [], [], []];
  let [who, isWith] = ['', false];
  for (const clause of text.split(/[,;:.!?()–—\n]+(?=\s|$)/)) {
    const own = clause.replace(/[^\p{L}\p{N}&' -]+/gu, ' ').trim();
    // In "he snores, collects stamps", both verbs have the same subject.
    const [, verb = ''] = GOES_ON.exec(own) ?? [];
    const goesOn = who && verb && (!isMusicWord(verb) || /^(?:sings|dances)$/.test(verb));
    if (isInstructionPart(own)) continue;
    const words = wordsOf(goesOn ? `${who} ${own}` : own);
    who = /^(?:he|she)\b/i.exec(own)?.[0] ?? (goesOn ? who : '');
    if (!words.length || (isMusicDescription(words) && !AT_HOME.test(own))) continue;
    const said = words.join(' ');
    if (isInstructionPart(said)) continue;
    while (words.length > 1 && GENRE.test(words[0]!) && !JOINED.test(words[1]!)) words.shift();
    while (words.length > 1 && GENRE.test(words.at(-1)!)) words.pop();
    const plain = words.join(' ');
    const last = [others!, told!].find(list => list.length);
    if (last && /^(?:who|whose)\b/i.test(plain)) {
      last.push(`${last.pop()} ${plain}`);
      continue;
    }
    // After a pronoun, "about" belongs to the sentence, as in "they argue about the map", and doesn't introduce the
    // topic.
    const lead = /^(?:he|she|they|we) /i.test(plain) ? null : (LEADS.exec(plain) ?? SAID.exec(plain));
    const before = lead ? wordsOf(plain.slice(0, lead.index)) : words;
    // Finds the position of a word that introduces the content after the genre, as in "techno for running" or "a love
    // song to my wife".
    const after = (joint: RegExp) =>
      before.findIndex(
        (word, i) =>
          i > 0 &&
          joint.test(word) &&
          isMusicWord(before[i - 1]!) &&
          !/^\d+$/.test(before[i - 1]!) &&
          !AMBIGUOUS_SHORT_WORDS.has(before[i - 1]!.toLowerCase()),
      );
    const purpose = after(/^(?:for|to|of|from|against|called)$/i);
    const isActionOfPerson = /^(?:he|she|they|we) /i.test(plain);
    // Finds the verb of a full sentence. With a verb, "an old woman sells her piano to pay" is content, although it
    // names an instrument.
    const doing = before.findIndex(
      (word, i) => i > 1 && !isMusicWord(word) && /^(?:one|past)$/.test(findVerbForm(word) ?? ''),
    );
    const isTold =
      doing > 0 &&
      !before.slice(0, doing).some(word => !AMBIGUOUS_SHORT_WORDS.has(word.toLowerCase()) && isMusicWord(word));
    const at = isActionOfPerson || (isTold && doing < purpose) ? -1 : purpose < 0 && !lead ? after(/^with$/i) : purpose;
    const isMusic =
      at > 0 ||
      Boolean(lead) ||
      before.some(
        word =>
          /^(?:songs?|ballad|anthem|lullaby|shanty|tune|track|carol|hymn)$/i.test(word) &&
          !NAMES_LIKE_MUSIC_WORDS_PATTERN.test(word),
      );
    // A song "from a vampire to a baker" is about both.
    const rest = at > 0 ? before.slice(at + 1).join(' ') : '';
    const meant = before[at]?.toLowerCase() === 'from' ? rest.replace(' to ', ' and ') : rest;
    const aim = AIM.exec(meant)?.[0] ?? '';
    kinds!.push(...aim.split(' ').slice(0, 1).filter(Boolean));
    const tidy = (part: string) =>
      removeTrailingInstruments(` ${part}`.replace(WHERE_SONG_IS_USED, '').trim().replace(LEARNERS, '$1')).replace(
        /^(?:how (?:much|often) |how |that |when |why |the fact that |with |sorry (?:that |but )?(?=I\b|we\b))/i,
        '',
      );
    // In "for our first dance, about how we met", the dance is only the occasion.
    if (lead) dedicated!.push(...told!.splice(0).filter(one => OCCASION.test(one) || !told!.unshift(one)));
    if (lead) told!.push(tidy(plain.slice(lead.index + lead[0].length)));
    if (meant && !isMusicDescription(wordsOf(meant)))
      (lead || AUDIENCE.test(meant) ? dedicated! : told!).push(tidy(meant.slice(aim.length)));
    if (isMusic) kinds!.push(...before.slice(0, at > 0 ? at : undefined).filter(word => !isMusicWord(word)));
    else others!.push(tidy(plain));
    isWith ||= told!.length === 1 && /^with\b/i.test(plain);
  }
  // The parts of a list such as "tea, blankets and my cat" stay together.
  if (
    told!.length === 1 &&
    !isWith &&
    !told![0]!.includes(' ') &&
    /^(?!(?:I|he|she|it|we|they|you|who|with)\b).* and /i.test(others![0] ?? '')
  )
    told!.splice(0, 1, `${told![0]}, ${others!.shift()}`);
  // In "about emigrating, my grandmother sailed", the song is about the grandmother.
  if (told!.length === 1 && /^\p{Ll}+ing$/u.test(told![0]!) && /^(?:my|our) .* .* /.test(others![0] ?? '')) told!.pop();
  const all = [...told!, ...others!, ...dedicated!].filter(
    part => part && (AT_HOME.test(part) || !isMusicDescription(wordsOf(part))),
  );
  return { told: all, kind: kinds!.join(' ') };
}
