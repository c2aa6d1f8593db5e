import { table } from '../../kit/table';
import type { SampleCharacter } from '../../world/story';
import { hypernymsOfNoun } from '../language/hypernyms';
import { getCharacterNameParts, guessCharacterGender, narrationNameOf } from './names';
import { baseFormOf, isMassNoun, isNoun, isVerb } from './reading';
import type { ReplyInProgress } from './replyInProgress';

/**
 * Turns the short keys of prewritten lines ("look in cupboard", "what is in box") into complete sentences for
 * suggestions. There are enough of them, so unclear ones are left out.
 */

/** Word classes: V verb, P preposition, D determiner, N noun, M noun without an article, G name. */
interface Word {
  kind: 'V' | 'P' | 'D' | 'N' | 'M' | 'G' | 'S' | 'X';
  text: string;
}

const before = /^(?:the|an?|my|your|his|her|their|its|our|this|that|these|those|another|every)$/;
const preposition =
  /^(?:in|into|inside|on|onto|at|to|of|off|under|behind|over|from|with|by|for|about|near|through|round|around|past|out|up|down|away|against|between|beside|across|along)$/;
const subject = /^(?:i|you|he|she|it|we|they|there|this|that)$/;
/** Nouns that need an owner ("on the head" is unclear) or have no article ("go to bed"). */
const owned =
  /^(?:hands?|arms?|legs?|foot|feet|head|face|nose|ears?|eyes?|mouth|hair|teeth|tooth|fingers?|knees?|shoulders?|heart|tongue|toes?|lap|neck|home|house|bed|school|prison|church|town|sea|work|name|mother|father|mum|dad|sister|brother|wife|husband|friend|daughter|son|heaven|earth|dust|here|well|nobody|sips?|bites?|naps?|stream|energy|somebody|back|breath|bow|sides?|ends?|tops?|bottoms?|fronts?|pieces?|lefts?|rights?|turns?|looks?|ways?)$/;

const describing = /^(?:last|next|first|second|empty|dry|warm|cold|dead|say|says|said|call|mean|get)$/;

const isThing = (draftReply: ReplyInProgress, word: string) =>
  [word, word.replace(/s$/, ''), word.replace(/ves$/, 'f')].some(
    noun => (isNoun(noun) || draftReply.knowsOf([noun])) && hypernymsOfNoun(noun).includes('physical entity'),
  );

const named = (draftReply: ReplyInProgress, word: string): SampleCharacter | undefined => {
  const found = draftReply.presentCharacters.filter(role => getCharacterNameParts(role).includes(word));
  return found.length === 1 ? found[0] : undefined;
};

const isPronounClear = (draftReply: ReplyInProgress, word: string) => {
  const gender = { he: 'him', his: 'him', him: 'him', she: 'her', her: 'her' }[word];
  return (
    gender === undefined ||
    draftReply.presentCharacters.filter(role => guessCharacterGender(role) === gender).length === 1
  );
};

/** In "where did Corin come from" the word after the subject is a verb, even if it can be a noun too. */
const isVerbAfterSubject = (words: readonly string[], i: number) =>
  isVerb(words[i]!) &&
  /(?:^| )(?:do|does|did)(?: (?:my|your|his|her|their|the))? \S+$/.test(words.slice(0, i).join(' '));

function wordsIn(draftReply: ReplyInProgress, wording: string): Word[] | undefined {
  const words = wording.replaceAll("'", '’').split(' ');
  const classifiedWords: Word[] = [];
  for (const [i, word] of words.entries()) {
    const last = classifiedWords.at(-1)?.kind;
    const role = named(draftReply, word);
    if (!isPronounClear(draftReply, word)) return undefined;
    if (role) classifiedWords.push({ kind: 'G', text: narrationNameOf(role) });
    else if (preposition.test(word)) classifiedWords.push({ kind: 'P', text: word });
    else if (subject.test(word) && !(before.test(word) && isThing(draftReply, words[i + 1] ?? '')))
      classifiedWords.push({ kind: 'S', text: word === 'i' ? 'I' : word });
    else if (before.test(word)) classifiedWords.push({ kind: 'D', text: word });
    else if ((last === 'N' || last === 'G') && isVerbAfterSubject(words, i))
      classifiedWords.push({ kind: 'V', text: word });
    else if (i && last !== 'S' && !(words[i - 1] === 'to' && isVerb(word)) && isThing(draftReply, word)) {
      // Excludes phrases that are unclear as a suggestion: "Last meal", "lovely big hat".
      if (last === 'X' || describing.test(words[i - 1]!)) return undefined;
      if (last === 'D') classifiedWords.push({ kind: 'N', text: word });
      else if (last === 'N' || owned.test(word)) return undefined;
      else classifiedWords.push(isMassNoun(word) ? { kind: 'M', text: word } : { kind: 'N', text: `the ${word}` });
    } else classifiedWords.push({ kind: isVerb(word) ? 'V' : 'X', text: word });
  }
  return classifiedWords;
}

const textOf = (words: readonly Word[]) => words.map(({ text }) => text).join(' ');
const kindsIn = (words: readonly Word[]) =>
  words
    .map(({ kind }) => kind)
    .join('')
    .replaceAll('DN', 'N');

const visibleActions =
  /^(?:look|open|read|take|put|hold|touch|pull|push|turn|count|knock|ring|light|hide|climb|sit|stand|lift|pick|kick|pour|drink|eat|taste|smell|sniff|wave|bow|kiss|hug|help|follow|shut|close|lock|unlock|whisper|tie|untie|cover|wrap|wipe|clean|sweep|fold|search|check|watch|stroke|pat|feed|wake|fetch|carry|shake|tap|press|switch|point|peel|lean|kneel|sing|give|offer|show|hand|thank|pinch|steal|lick|squeeze|tidy|hang|wind|blow|step|crawl|listen)$/;
/** Verbs that need a preposition: "look the hill" is wrong. */
const unreaching = /^(?:look|knock|sit|stand|wave|bow|whisper|point|lean|kneel|sing|step|crawl|listen|climb|hide)$/;
const reached: Record<string, RegExp> = table({
  look: /^(?:at|in|into|inside|under|behind|through|over|round|around|between|for)$/,
  listen: /^(?:at|to)$/,
  whisper: /^to$/,
  sing: /^to$/,
  wave: /^(?:at|to)$/,
  bow: /^to$/,
  knock: /^(?:on|at)$/,
  point: /^(?:at|to)$/,
});
const near = /^(?:on|in|into|onto|behind|under|by|beside|against|over|inside|through|from)$/;
const verbsWithoutPlace = /^(?:hug|kiss|help|wake|follow|thank|pat|watch|feed|stroke|touch)$/;
const handing = /^(?:give|offer|show|hand)$/;
/** "Turn off the light" has a particle; in "put on the counter" the "on" is a preposition. */
const particles: Record<string, RegExp> = table({
  turn: /^(?:on|off)$/,
  switch: /^(?:on|off)$/,
  take: /^(?:off|out)$/,
  pick: /^up$/,
  hold: /^up$/,
  put: /^(?:down|away)$/,
  blow: /^out$/,
  hang: /^up$/,
  wipe: /^off$/,
  read: /^out$/,
});

export function formatActionSuggestion(draftReply: ReplyInProgress, wording: string): string | undefined {
  const words = wordsIn(draftReply, wording);
  const [verb] = words ?? [];
  if (!words || verb?.kind !== 'V' || !visibleActions.test(verb.text) || baseFormOf(verb.text) !== verb.text)
    return undefined;
  if (/\b(?:your|our|its)\b/.test(wording)) return undefined;
  const kinds = kindsIn(words);
  const after = words[1]?.text ?? '';
  const isWhole = handing.test(verb.text)
    ? /^V(?:G[NM]|[NM]P[NG])$/.test(kinds)
    : unreaching.test(verb.text)
      ? /^VP[NG]$/.test(kinds) && (reached[verb.text] ?? near).test(after)
      : (/^V(?:[NG]|[NGM]P[NG])$/.test(kinds) &&
          !(/^(?:put|blow|hang|turn|pour)$/.test(verb.text) && !/P/.test(kinds))) ||
        (/^VPN$/.test(kinds) && particles[verb.text]?.test(after) === true);
  // Actions on the player's own body fit any story, so they are no good suggestions.
  const isOwn = words.some(({ text }, i) => text === 'my' && owned.test(words[i + 1]?.text ?? ''));
  // In "put gun down Ines" the name is an address.
  const isAddress = words.at(-1)?.kind === 'G' && /^(?:down|up|away|out)$/.test(words.at(-2)?.text ?? '');
  const isRough = isAddress || (kinds === 'VG' && !verbsWithoutPlace.test(verb.text));
  return isWhole && !isOwn && !isRough ? textOf(words) : undefined;
}

const question =
  /^(?:(?:what|who|where|why|when|how)(?:’s)?|how (?:long|far|old)|what happens if|(?=(?:is|are|was|were|do (?!it)|does|did|can|will|have|has)\b))/;
const auxiliary = /^(?:is|are|was|were|do|does|did|can|will|would|have|has|am|should|could)$/;

export function formatQuestionSuggestion(
  draftReply: ReplyInProgress,
  wording: string,
  askedCharacter: SampleCharacter,
): string | undefined {
  const words = wordsIn(draftReply, wording);
  const begins = question.exec(wording.replaceAll("'", '’'))?.[0];
  if (!words || begins === undefined || words.some(({ text }) => text === narrationNameOf(askedCharacter)))
    return undefined;
  const rest = words.slice(begins.trim().split(' ').filter(Boolean).length);
  const [first, next] = rest;
  const isIf = begins === 'what happens if';
  const isAsked = isIf
    ? first?.kind === 'S' || first?.kind === 'G'
    : begins.endsWith('’s')
      ? first !== undefined && /^[PDN]$/.test(first.kind)
      : first !== undefined && auxiliary.test(first.text) && next !== undefined && /^[SDNG]$/.test(next.kind);
  // Excludes incomplete questions: "are you prince", "what is music", "is fight fixed".
  const isWhole = rest.every(
    ({ kind, text }, i) => kind !== 'X' && kind !== 'M' && !/^(?:that|this)$/.test(i ? text : ''),
  );
  // Excludes questions that are wrong or too general: "do the turnips fly", "what do I do".
  const questionText = textOf(words);
  const isOdd =
    /\b(?:does|did) the \p{L}+s\b|\b(?:do|are|were) the\b|\blike \p{L}+ |\b(?:have|has) (?!you|they|we|i|he|she|it|to|the|an?|my|your|his|her)\p{L}+|\b(?:have|want|need|got|like) (?:the )?\p{L}+$|^why (?:have|has)\b|^why \p{L}+ (?:\p{L}+ )?\p{L}+$/u.test(
      questionText,
    ) ||
    !kindsIn(rest).match(/[NG]/) ||
    (/GG|PV/.test(kindsIn(words)) && !/\bto \p{L}+/u.test(questionText));
  // In "Caelan, is he tired?" the pronoun means another character.
  const own = { him: /\b(?:he|him|his)\b/, her: /\b(?:she|her|hers)\b/ }[guessCharacterGender(askedCharacter) ?? 'him'];
  return isAsked && isWhole && !isOdd && !own.test(wording) ? questionText : undefined;
}
