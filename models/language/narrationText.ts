import { replaceQuotedSpeech } from './quotes';

/**
 * Removes speech, written text and thoughts, which stand between stars. A single word between stars is only emphasized,
 * so it stays.
 */
export const removeSpeechAndThoughts = (text: string) =>
  replaceQuotedSpeech(text).replace(/\*([^*\n]+)\*/g, (_, words: string) => (/\s/.test(words.trim()) ? ' … ' : words));

const WORDS_BEFORE_UNREAL_THINGS: readonly RegExp[] = [
  /(?<!\b(?:would|should|I|you|they|we|don[’']t|not|to)) like (?!this\b|that\b)/i,
  /\bas (?:if|though|\p{L}+ as|people|one|somebody|an?)\b/iu,
  /\b(?:than|the (?:size|colour|color|shape|sound|smell|taste|kind|sort) of)\b/i,
  /\b(?:(?:smell|taste|sound|remind|dream|think|talk|speak|tell|know|hear|read|sing)(?:s|ed)?|thought|spoke|told|knew|heard|sang)\b[^,]{0,20}? (?:of|about)\b/i,
  /\bof (?:somebody|someone|anybody|people|an? (?:man|woman|person)) (?:who|that)\b/i,
  /\b(?:picture|painting|drawing|photograph|portrait|statue|map|story|song|name|memory|thought|idea|dream)s? of\b/i,
  /\b(?:(?:remember|forget|imagine|wish|hope|want|wonder|miss|mention|expect|believe|pretend|need|promise)(?:s|es|d|ed)?|forgot)\b/i,
  /\b(?:look|ask|wait|hope)(?:s|ed)? for\b/i,
  /\b(?:is|are|was|were|am|be) not\b|\b(?:is|are|was|were)n[’']t\b|\b(?:no|without|nor|neither|never|nobody|nothing|instead of)\b/i,
  /\b(?:if|unless|until|(?<!at )once|would|could|might|used to|yesterday|tomorrow|this morning|last (?:night|week|year)|years? ago)\b/i,
];
/** Matches negated actions, as in "She does not open the umbrella". The thing itself is still visible. */
const UNDONE = /\b(?:do|does|did|has|have|can|will) not\b|\b(?:do|does|did|has|have|can|wo)n[’']t\b|\bcannot\b/i;
const KNOWN = /\b(?:the|his|her|its|your|their)(?: [\p{L}’'-]+){1,3}/giu;

function real(clause: string) {
  const ends = WORDS_BEFORE_UNREAL_THINGS.map(words => clause.search(words)).filter(at => at >= 0);
  const kept = clause.slice(0, Math.min(clause.length, ...ends));
  const undone = kept.search(UNDONE);
  return undone < 0 ? kept : `${kept.slice(0, undone)} ${(kept.slice(undone).match(KNOWN) ?? []).join(', ')}`;
}

/** Speech, comparisons, negations, guesses and thoughts are removed. */
export const keepVisibleNarration = (text: string) =>
  removeSpeechAndThoughts(text)
    .split(/(?<=[,;:.!?…—–\n])|(?= (?:and|but|while) )/)
    .map(real)
    .join('')
    .replace(/\s+/g, ' ')
    .trim();
