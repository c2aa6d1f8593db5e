import { findActionVerb, meaningfulWordsOf, type ParsedMessage, parseMessage } from '../reading';
import { findExpressedAttitudes, findRequiredAttitudes } from './playerAttitudes';
import { isSameOrRelatedWord, mainWordsOf } from './statementKinds';

/** A condition that makes a character talk: something to do, show or mention, or a way to treat them. */
export interface TalkCondition {
  topics: string[];
  marks: string[];
  /** The player has to use the character's name. */
  isName?: boolean;
  /** The player has to ask for it. */
  isAsked?: boolean;
}

/** Words that don't tell what the condition is about. */
const faint =
  /^(?:shown?|showing|see(?:s|ing|n)?|saw|ask(?:s|ed|ing)?|tell(?:s|ing)?|told|say(?:s|ing)?|said|learn(?:s|ing|ed)?|mention(?:s|ed|ing)?|look(?:s|ing|ed)?|find(?:s|ing)?|found|turn(?:s|ed|ing)?|start(?:s|ed)?|mean(?:s|t)?|know(?:s|n)?|knew|being|alone|first|once|enough|call(?:s|ed|ing)?|name|used|{{user}}|player|treated|himself|herself|themselves|something|whoever|somebody|someone|anybody|anyone|waits?|true|accusing|would|were|their|front|people|three|side|late|confront(?:s|ed|ing)?|personal)$/;

/** Phrases that introduce such a condition. */
const opening =
  /^(?:.*?\b(?:’ll|will|would|might|may|can|could|is willing to) (?:only |also |even |then )?(?:tell|talk|say|speak|admit|confess|open up|break|explain)(?:s)?\b.*?(?:\b(?:if|when|once|after|whoever|whomever|(?:somebody|someone|anybody|anyone|people|those) who|to (?:an?|some(?:one|body)|any(?:one|body)) \p{L}+ who)\b|, (?=(?:in|at|on|late|side)\b))|.*?\b(?:tells?|confess(?:es)?|admits?|talks?|opens up|reveals?|breaks down|gives? (?:it|them) (?:back|up|to you)|hands? (?:it|them) over|shows? (?:it|them))\b.{0,40}?\b(?:if|when|once|whoever|(?:somebody|someone|anybody|anyone|people|those) who)\b|(?:Or )?(?:ask|put|show|give|tell|mention|call|bring|name)\b(?= (?:him|her|them|it|\p{Lu}))|It is enough (?:that|if|to)|.*?\b(?:won’t|will not|never) (?:tell|say|admit|talk|speak)\b.*?\b(?:unless|until))/iu;

/**
 * Descriptions of how a character handles a secret, which they never say themselves: "She is ashamed and tells nobody",
 * "Then she laughs".
 */
export const isSecretHandlingDescription = (text: string) =>
  /\b(?:never|won’t|will not|does(?:n’t| not)|only|nobody|no one)\b[^.]*\b(?:confess\p{L}*|admits?|tells?|say|talks?|speaks?|looks?)\b|\b(?:tells?|lets?) (?:nobody|no one)\b|\blies about\b|^\S+ (?:only )?(?:tells?|admits?|says?|shows?) (?:it|this|that) (?:only|to)\b|^(?:If|Unless|Only|When|Once|Then)\b|\bnow and then\b|\bof (?:her|his|their) own accord\b/u.test(
    text,
  );

/** Examples: "If somebody is fair to him, he tells the truth", "Only with two proofs does she talk" */
const turned =
  /^(?:If|When|Once|Only (?:if|when|with|after)) (?!it\b)(.+?)(?:, (?:he|she|they|it|\p{Lu}\p{L}+) | does (?:he|she|they) )/u;

/**
 * Returns each condition: "She’ll tell you if you eat a scone, or if you blame somebody else" has two. Undefined if the
 * text contains none.
 */
export function findTalkConditions(
  text: string,
  names: readonly string[],
  isListed = false,
): TalkCondition[] | undefined {
  const first = turned.exec(text)?.[1];
  if (first && !isListed) return findTalkConditions(first, names, true);
  const begun = opening.exec(text)?.[0];
  if (begun === undefined && !isListed) return undefined;
  if (/^(?:Never|Not|Nothing)\b/.test(text)) return [];
  const rest = text.slice(isListed ? 0 : begun!.length).split(', because ')[0]!;
  return (
    rest
      .split(
        /(?:[,;]|^)? ?\bor (?:else )?(?=(?:if|when|by|whoever|to|he|she|they|being|someone|somebody|\{\{user\}\}|you)\b)/i,
      )
      .map(part =>
        part
          .replace(
            /\b(?:unless|rather than|instead of|without) [^,;]*|\b(?:and|but) (?:does|do|is|are|has)n’t [^,;]*/,
            '',
          )
          .replace(/^.*\b(?:all at once|also|just as well) (?:if|when) /, ''),
      )
      .map(part => ({
        part,
        meant: findRequiredAttitudes(part).filter(mark => /^(?:kind|honest|fond|promised)$/.test(mark)),
      }))
      // If the author demands honesty, friendliness is not enough.
      .map(({ part, meant }) => ({ part, meant: meant.includes('honest') ? ['honest'] : meant }))
      .map(({ part, meant }) => ({
        // For a required statement all words count, not only its subject.
        topics: (/\bsays? that\b|\basks? (?:him|her|them|it) (?:what|why|who|how|where)\b/.test(part)
          ? [...meaningfulWordsOf(part)]
          : mainWordsOf(part, names)
        ).filter(
          topic =>
            topic.length > 2 &&
            !faint.test(topic) &&
            !/^(?:that|she|her|his|and|the)$/.test(topic) &&
            // Words for a manner, such as "kind", are no topics.
            !(meant.length && findRequiredAttitudes(topic).length),
        ),
        // A friendly remark about another character is more specific than friendliness.
        marks: meant.includes('fond') ? ['fond'] : meant,
        ...(/\bask(?:s|ed|ing)?\b(?! (?:him|her|them|it) to\b)/.test(part) && { isAsked: true }),
        ...(/\bby (?:his|her|their) name\b/.test(part) && { isName: true }),
      }))
      .filter(({ topics, marks }) => topics.length + marks.length > 0)
  );
}

/** Whether the message fulfils the condition. */
export function isTalkConditionMet(
  { topics, marks, isAsked }: TalkCondition,
  text: string,
  reading: ParsedMessage = parseMessage(text),
): boolean {
  if (isAsked && !reading.isQuestion && !/\?|\b(?:ask|tell me|want to know|wonder)\b/i.test(text)) return false;
  const said = findExpressedAttitudes(reading);
  if (marks.some(mark => said.includes(mark))) return true;
  // "What do you want?" consists only of words that are ignored elsewhere.
  const words = isAsked ? (text.toLowerCase().match(/\p{L}{3,}/gu) ?? []) : [...meaningfulWordsOf(text)];
  // "Try a scone" also means to eat it.
  const isDone = (topic: string) =>
    (topic === 'eat' && /\b(?:try|taste|bite|finish|have (?:an?|one|another|some))\b/.test(reading.text)) ||
    (reading.deed !== undefined && reading.deed !== 'address' && findActionVerb(`${topic} it`)?.deed === reading.deed);
  const hits = topics.filter(topic => words.some(word => isSameOrRelatedWord(word, topic)) || isDone(topic)).length;
  return hits > 0 && hits >= Math.min(isAsked ? 1 : 2, topics.length);
}
