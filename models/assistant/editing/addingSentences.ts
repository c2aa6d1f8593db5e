/*
 * Puts a new detail into a persona text where it fits best, and checks whether a text already says
 * it. A detail arrives in a short form such as “Has a knife” and is turned into a full sentence
 * for the persona's grammatical person. Placing it goes from the most specific to the most
 * general: replace a contradicting fact, extend a list that was named, follow a fitting label,
 * open a new labelled paragraph, or go to the end. The first place that works ends the search, so
 * the order of the steps decides the result.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { lowerFirst, upperFirst } from '../../language/pronouns';
import { ended } from '../persona';
import type { PersonaTopic } from '../reading';
import { splitSentenceIntoParts } from './clauses';
import {
  fillPersonPlaceholders,
  type GrammaticalPerson,
  isAboutOtherPerson,
  toSentenceWithPlaceholders,
} from './grammaticalPerson';
import { findWordRange, isSameBaseWord, removeFromSentence } from './removing';
import { rewriteSentences, splitPositionedSentences } from './sentences';

/**
 * The start of each pattern skips bullets and asterisks, so “- Fears:” and “**Goal:**” are found
 * as well. Fears may also go under a label for character or personality.
 */
const USER_LABEL_PATTERNS: Record<PersonaTopic | 'things', RegExp> = {
  looks: /^\W*(?:looks?|appearance|physical|body)\b/i,
  habits: /^\W*(?:character|personality|traits?|habits?|temper)\b/i,
  fears: /^\W*(?:fears?|character|personality|weakness(?:es)?)\b/i,
  past: /^\W*(?:background|past|history|backstory|biography)\b/i,
  wants: /^\W*(?:wants|goals?|motivation|dreams?)\b/i,
  ties: /^\W*(?:knows|relationships?|family|friends|people)\b/i,
  secret: /^\W*secrets?\b/i,
  things: /^\W*(?:items?|inventory|equipment|possessions|belongings|things|gear|carries)\b/i,
};

/** A new home, for example, replaces the old one. */
const SINGLE_FACTS = [
  /\bliv(?:es?|ing) (?:alone |now )?(?:in|on|at|near|above|below|under|by)\b/i,
  /\bliv(?:es?|ing) with\b/i,
  /\b(?:comes?|is|am|are|['’]m) (?:originally )?from\b/i,
  /\bworks? (?:as|at|in|for)\b/i,
  /\bw(?:as|ere) born (?:in|on)\b/i,
  /\bgrew up (?:in|on|at|with)\b/i,
  /\bspeaks? with\b/i,
  /\bwants? to\b/i,
  /\b(?:is|am|are|['’]m) (?:married|single|divorced|widowed|engaged|in love)\b/i,
];

/** The detail replaces one that it contradicts, or else follows the label of its topic or the end of the text. */
export function added(
  text: string,
  told: string,
  topic: PersonaTopic,
  speaker: GrammaticalPerson,
  under?: string,
): string {
  const match = fillPersonPlaceholders(toSentenceWithPlaceholders(told), speaker);
  const [, home] = /^(?:Comes|Come|Is|Am|Are) (?:originally )?from (.+)$/.exec(told) ?? [];
  // Exchanges only the place after “from”, a capitalised word or something like “a small village”,
  // and leaves the rest of the sentence. Sentences about other people keep their own origin.
  const moved =
    home &&
    rewriteSentences(text, one =>
      isAboutOtherPerson(one)
        ? one.text
        : one.text.replace(
            /(?<= from )(?:\p{Lu}[\p{L}-]+|an? (?:\p{Ll}+ )?(?:village|town|city|island|farm))/u,
            () => home,
          ),
    );
  if (moved && moved !== text) return moved;
  const single = SINGLE_FACTS.find(pattern => pattern.test(match));
  // “Only” followed by a verb makes that verb the thing to search for, so an earlier statement
  // with the same verb is replaced instead of getting a second one beside it.
  const again = /^Only (\p{L}+) /u.exec(told)?.[1];
  const renewed = again
    ? inPlace(text, match.replace(/\bonly /, ''), new RegExp(`(?<=(?:^|[ ,]))${escapeRegExp(again)}(?= )`, 'i'))
    : single && inPlace(text, match, single);
  if (renewed) return renewed;
  let lines = text.split('\n');
  // Under a label such as “Likes:” the verb would be said twice, so list entries use the detail
  // without it.
  const bare = told.replace(/^(?:Has|Is|Owns|Carries|Wears|Likes|Loves|Hates|Dislikes) /, '');
  const named = under
    ? lines.findIndex(line =>
        isSameBaseWord(/^[^\p{L}]{0,4}([\p{L} ]{1,30}):/u.exec(line)?.[1]?.split(' ').at(-1) ?? '', under),
      )
    : -1;
  // The closing mark moves behind the new entry: “Weapons: a bow.” and “Has a sword” give
  // “Weapons: a bow, a sword.”
  if (named >= 0) {
    const list = lines[named]!.trimEnd();
    const end = /[.!?]$/.exec(list)?.[0] ?? '';
    return lines
      .with(named, `${end ? list.slice(0, -1) : list}, ${lowerFirst(fillPersonPlaceholders(bare, speaker))}${end}`)
      .join('\n');
  }
  const liked = /^(?:Likes|Loves) /.test(told)
    ? /^\W*(?:likes|loves|hobbies)\b/i
    : /^(?:Hates|Dislikes) /.test(told)
      ? /^\W*(?:dislikes|hates)\b/i
      : undefined;
  // One line with a label could be chance, so a list needs at least two. Labels in bold don't
  // count here; they are handled further down.
  const isList = lines.filter(line => /^[-*•]? ?\p{Lu}[\p{L} ]{1,24}: \S/u.test(line)).length > 1;
  // Set only if the dislike is a single word. A longer one leaves the lines about likes alone.
  const hated = /^(?:Hates|Dislikes) (\S+)$/.exec(told)?.[1];
  if (isList && hated) {
    lines = lines.map(line =>
      /^\W*(?:likes|loves)\b[^:]*:/i.test(line) && findWordRange(hated, line)
        ? rewriteSentences(line, one => removeFromSentence(one.text, { head: hated, others: [], isQuality: false }))
        : line,
    );
  }
  const isArmed = /\b(?:knife|sword|bow|gun|pistol|rifle|axe|dagger|spear|staff|hammer|whip)\b/.test(told);
  const isThing = /^Has (?:an?|the|some|two|\d)/.test(told);
  // Sorted by precedence: “Has a knife” goes to a weapon line before a line for things. In a list,
  // possessions and likes don't fall back to the label of their topic, so “Likes chess” gets a
  // line of its own rather than landing under “Personality”.
  const labels = [
    ...(liked ? [liked] : []),
    ...(isArmed ? [/^\W*weapons?\b/i] : []),
    ...(isThing ? [USER_LABEL_PATTERNS.things] : []),
    ...(isList && (isThing || liked) ? [] : [USER_LABEL_PATTERNS[topic]]),
  ];
  for (const label of labels) {
    // The colon is required, because a sentence such as “Looks tired” also starts with a label
    // word.
    const at = lines.findIndex(line => label.test(line) && line.includes(':'));
    if (at < 0) continue;
    const line = lines[at]!.trimEnd();
    // Decides how the line goes on. After a closing mark comes a new sentence, in the short form
    // if the line has bold marks; otherwise a comma and the bare entry, as in “Weapon: a yew bow,
    // a knife”.
    const isSentences = /[.!?…]["”]?$/.test(line);
    const more = isSentences
      ? ` ${ended(/\*\*/.test(line) ? fillPersonPlaceholders(told, speaker) : match)}`
      : `, ${lowerFirst(fillPersonPlaceholders(bare, speaker))}`;
    return lines.with(at, line + more).join('\n');
  }
  if (/^\*\*\p{L}+:\*\*/mu.test(text))
    return `${text.trimEnd()}\n\n**${TOPIC_LABELS[topic]}:** ${ended(fillPersonPlaceholders(told, speaker))}`;
  const body = text.trimEnd();
  if (!body) return ended(match);
  const isBroken = isList || /^[-*•] /.test(lines.at(-1)!);
  // A text that ends in a letter or digit gets a full stop first, so “Small and quick” doesn't run
  // into the next sentence. After a list the detail starts a new line instead, and the list stays
  // without the stop.
  return `${/[\p{L}\d]$/u.test(body) && !isBroken ? `${body}.` : body}${isBroken ? '\n' : ' '}${ended(match)}`;
}

/**
 * Each label has to match the pattern of its topic in `USER_LABEL_PATTERNS`. Otherwise a second
 * detail wouldn't find the paragraph that the first one opened.
 */
export const TOPIC_LABELS: Record<PersonaTopic, string> = {
  looks: 'Looks',
  habits: 'Character',
  fears: 'Character',
  past: 'Background',
  wants: 'Goal',
  ties: 'People',
  secret: 'Secret',
};

/**
 * Replaces the first statement of the same kind that isn't about somebody else, and returns
 * undefined if there is none. The pattern has to match the new sentence too, because its position
 * there marks where the replacement starts: “She lives in Paris” gives “lives in Paris”.
 */
function inPlace(text: string, match: string, single: RegExp): string | undefined {
  const fresh = match.slice(match.search(single));
  let isFound = false;
  const now = rewriteSentences(text, one => {
    if (isFound || isAboutOtherPerson(one)) return one.text;
    const parts = splitSentenceIntoParts(one.text);
    const at = parts.findIndex(part => single.test(part.text));
    if (at < 0) return one.text;
    isFound = true;
    const part = parts[at]!.text;
    const from = part.search(single);
    // End of the sentence that the new detail doesn't contradict, such as "with a cat" in "lives in Marl with a cat".
    const [kept = ''] =
      / (?:with|who|because|since) .*$/s.exec(
        part.slice(from).replace(/^\S+ with /, found => '_'.repeat(found.length)),
      ) ?? [];
    // “She lives in Marl with a cat” becomes “She lives in Paris with a cat”. If the new detail
    // brings its own “with” or reason, the old ending is dropped, so that the two don't follow
    // each other. In “lives with my mother” the first “with” is masked above, because it belongs
    // to the statement being replaced.
    const text = part.slice(0, from) + fresh + (/ (?:with|who|because|since) /.test(fresh) ? '' : kept);
    return upperFirst(parts.map((other, i) => (i ? other.joint : '') + (i === at ? text : other.text)).join(''));
  });
  return isFound ? now : undefined;
}

const FAINT =
  /^(?:an?|the|has|have|had|is|am|are|she|he|they|i|her|his|their|my|and|with|of|to|in|on|that|who|very|owns?|carr(?:y|ies)|wears?|keeps?|called|named|also|now|it|for)$/i;
/**
 * Leaves the words that carry meaning: “She has a limp” gives only “limp”.
 */
const tellingWords = (text: string) =>
  (text.toLowerCase().match(/[\p{L}\d'-]+/gu) ?? []).filter(word => !FAINT.test(word));

/** Words for things that the persona fears, has lost or wants, and therefore doesn't have. */
const UNWANTED = /\b(?:afraid|hates?|lost|wants?)\b/i;

/**
 * One single sentence has to contain every telling word; words spread over several sentences don't
 * count. For “Has a wife”, the sentence “He lost his wife Anna in a flood” contains the word but
 * doesn't count, because the same part says “lost”.
 */
export function isAlreadyStated(text: string, told: string): boolean {
  const words = tellingWords(told.replace(/\{[^{}]*\}/g, ''));
  // Without this, a detail with no telling words would count as found in the first suitable
  // sentence, since `every` is true for an empty list.
  if (!words.length) return false;
  const isNot = / (?:not|never|no)\b|n['’]t\b/i;
  const isHaving = /^Has /.test(told);
  return splitPositionedSentences(text).some(one => {
    if (isAboutOtherPerson(one) && !/^\{Her\}/.test(told)) return false;
    const known = new Set(tellingWords(one.text));
    // For possessions the word alone isn't enough; the sentence needs a word of having or
    // belonging, or a label in front of it.
    const isOwned =
      !isHaving ||
      /\b(?:ha[sd]|have|owns?|carr(?:y|ies)|wears?|keeps?|with|my|her|his|their)\b/i.test(one.text) ||
      one.label !== '';
    // Both sides have to agree on negation, so “has no beard” doesn't confirm a beard. The exact
    // detail is cut out before the search for unwanted things, or a detail that itself contains
    // “Hates” would rule itself out.
    return (
      isOwned &&
      words.every(word => known.has(word)) &&
      isNot.test(` ${one.text}`) === isNot.test(` ${told}`) &&
      !splitSentenceIntoParts(one.text.replace(told, '')).some(
        part => UNWANTED.test(part.text) && words.some(word => part.text.toLowerCase().includes(word)),
      )
    );
  });
}
