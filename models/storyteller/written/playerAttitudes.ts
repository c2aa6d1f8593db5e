/*
 * Turns the wording of a condition and the message of a player into the same kind of short marks,
 * such as "kind" or "lie", so that the two lists can be compared. One function runs a table of
 * patterns over the condition; the other combines the parsed action, the kind of talk and the raw
 * text. Neither keeps state, and both return plain strings that no type ties together, so a mark
 * renamed on one side alone stops matching without an error. Some marks exist on one side only:
 * "done" and "pressing" come from messages, "hurt", "dared", "told", "always" and "eerie" from
 * conditions.
 */
import type { ParsedMessage } from '../reading';

/**
 * Has no "i" flag, so it matches lower case only. The word boundaries keep "asleep" and "camping"
 * from counting, while "camp" and "sleep" count wherever they stand as whole words.
 */
const goingToSleep =
  /\b(?:go(?:es)? to (?:bed|sleep)|sleep|(?:say )?good ?night|until (?:the )?(?:morning|next day|tomorrow)|next (?:day|morning)|spend the night|camp|the following day)\b/;

/**
 * Each mark has one row, so a result holds no duplicates and follows the order of the rows. Rows
 * don't exclude each other: "caught" gives both "lie" and "suspect", and "attacked" both "rude"
 * and "hurt". Many patterns end without a word boundary on purpose, so that "patien" covers
 * "patient" and "patience". The first row must stay without "i", because its \p{Lu} has to find
 * the capital of a name. The lookaheads for "always" tell "each turn" from "turn on the lamp".
 */
const attitudesByWords: [RegExp, string][] = [
  [/\b(?:kind|nice|good|warm)\b[^.,;]* (?:about|of) (?:him|her|them|\p{Lu})/u, 'fond'],
  [/\b(?:swear|promise|give (?:your|their) word)\b/i, 'promised'],
  [
    /\b(?:nice|kind|decen|friendly|polite|help|helps|gentle|good|fair|patien|believ|trust|listen|support|compliment|honest|comfort|shares?|gives?|gifts?)/i,
    'kind',
  ],
  [/\b(?:rude|mean|insult|cruel|unkind|shout|threat|violent|angry|attack)/i, 'rude'],
  [/\b(?:hurt|hit|wound|injur|damage|fight|fall|attacked)/i, 'hurt'],
  [/\b(?:lie|lies|lying|dishonest|caught)\b/i, 'lie'],
  [/\b(?:truth|honest|honestly|admits?|confess)/i, 'honest'],
  [/\b(?:steals?|theft|robs?)\b/i, 'stolen'],
  [/\b(?:silly|fun|funny|jok(?:es?|ing)|crazy|plays?|dances?|sings?)\b/i, 'silly'],
  [/\b(?:dares?|brave|courage|risks?)\b/i, 'dared'],
  [/\b(?:rest|sleep|eat|heal|food|drink|bake|cake)/i, 'healed'],
  [/\b(?:clue|learn|discover|find out|secret)/i, 'told'],
  [/\bquestions?\b|\basks?\b/i, 'asked'],
  [/\b(?:chat|talk|conversation|arguing|argument)s?\b/i, 'said'],
  [/\b(?:snoop|search|look round)\b/i, 'searched'],
  [/\b(?:walk|trip|climb)s?\b/i, 'moved'],
  [/\b(?:loud|nois)/i, 'loud'],
  [/\b(?:each|every|per) (?:day|evening|night|morning|sunset|sundown)\b/i, 'slept'],
  [
    /\b(?:turn(?! (?:on|off|up|down|into|to|the|an?|your|their|round|around|away|back)\b)|action|move|hour(?! (?:at|by|in|of|on|with)\b)|time|always|constantly|every (?:message|reply|scene))/i,
    'always',
  ],
  [/\b(?:buy|pay|spend)/i, 'paid'],
  [/\b(?:suspicious|sneaking|caught)\b/i, 'suspect'],
  [/\b(?:creepy|scary|spooky|eerie|frightening|horrible|terrifying|disturbing|scared|afraid|horror)\b/i, 'eerie'],
];

/**
 * Returns an empty list if no row matches. "When you are kind or tell the truth" gives "kind" and
 * "honest".
 */
export const findRequiredAttitudes = (when: string): string[] =>
  attitudesByWords.flatMap(([words, mark]) => (words.test(when) ? mark : []));

/**
 * The result is never empty, because exactly one of "said" and "done" is in it; talk wins over an
 * action. A theft without talk or telling words gives "done", "suspect" and "stolen". The patterns
 * expect lower case and straight apostrophes. For "fond", phrases like "you are" or "cake is" are
 * cut out first, so that "you are kind" is kindness to the listener and not praise of somebody
 * else. "Tell me the truth" is "pressing", and the check for "tell me" keeps it from also being
 * "honest".
 */
export function findExpressedAttitudes({ actionKind, talk, text, isQuestion }: ParsedMessage): string[] {
  const done = (...deeds: string[]) => actionKind !== undefined && deeds.includes(actionKind);
  const said = (...talks: string[]) => talk !== undefined && talks.includes(talk);
  return [
    ...(goingToSleep.test(text) || /\bsun (?:goes|go|went|going) down\b|\bsun(?:set|down)\b|\bnightfall\b/.test(text)
      ? ['slept']
      : []),
    ...(/\b(?:shout|scream|yell|smash|crash|bang|slam|shoot|explode|knock over|break|sing|drop)\b/.test(text)
      ? ['loud']
      : []),
    actionKind === undefined || talk !== undefined ? 'said' : 'done',
    ...(isQuestion || /^(?:i )?ask\b/.test(text) ? ['asked'] : []),
    ...(done('go') ? ['moved'] : []),
    ...(done('steal', 'hide', 'fight', 'pretend', 'break', 'burn') ? ['suspect'] : []),
    ...(done('go', 'look', 'open', 'listen', 'smell', 'touch', 'move') ? ['searched'] : []),
    ...(done('embrace', 'help', 'give', 'feed') ||
    said('thank', 'praise', 'sorry') ||
    /\b(?:fetch|bring|get|make|pour|hold|lend) (?:him|her|them) (?:an?|some|the|my)\b/.test(text) ||
    /\b(?:(?:good|decent|lovely|nice|wonderful|great|brave) (?:man|woman|person|soul|friend|father|mother|judge)|share|thanks?|kind|love you|trust (?:you|me)|i promise|believe (?:you|him|her)|no (?:rush|hurry)|take your time|whenever you(?:'re| are) ready|when you(?:'re| are) ready|not (?:in trouble|angry|cross|mad|blaming)|(?:won't|will not) be (?:angry|cross|mad)|it(?:'s| is) (?:ok|okay|all right|alright)|i understand|fair to|i(?:'m| am) sorry|are you (?:ok|okay|all right|alright)|i (?:can |will |'ll )?help)\b/.test(
      text,
    )
      ? ['kind']
      : []),
    ...(/\b(?:he|she|they|\p{L}+) (?:was|were|is|must have been|seem(?:s|ed)|sound(?:s|ed)) (?:\p{L}+ ){0,3}?(?:good|fair|kind|decent|lovely|great|honest|dear|nice|wonderful|gentle|brave|clever|funny|loved|missed|special)\b|\bsorry for your loss\b|\b(?:must|will) miss (?:him|her|them)\b|\b(?:i )?liked (?:him|her)\b|\b(?:he|she) (?:really |must have )?(?:loved|adored|liked|cared for|was fond of|thought the world of) (?:you|her|him)\b/u.test(
      text.replace(/\b(?:you|it|that|this|i|we|cake|tea) (?:was|were|is|are|seems?|sounds?)\b/g, ' '),
    )
      ? ['fond']
      : []),
    ...(/\b(?:i|we) (?:swear|promise)\b|\bi(?:'ll| will| won't| will not|'d)? (?:never |not )?(?:tell (?:anyone|anybody|a soul|nobody|no one|her|him|them|\p{L}+$)|breathe a word|say a word)\b|\bsecret(?:'s| is| will be)? safe\b|\b(?:cross my heart|you have my word|between (?:us|you and me)|my lips are sealed)\b/u.test(
      text.replace(/\bwont\b/g, "won't"),
    )
      ? ['promised']
      : []),
    ...(done('fight', 'tease') || said('insult', 'threat', 'crude') ? ['rude'] : []),
    ...(/\b(?:liar|you(?:'re| are) lying|you lie|tell me the truth|i know (?:that )?you|admit it|stop lying|don't lie|answer me|or else)\b/.test(
      text,
    )
      ? ['pressing']
      : []),
    ...(done('rest', 'eat', 'drink') || /\b(?:heal|bandage|potion|medicine)\b/.test(text) ? ['healed'] : []),
    ...(done('steal') ? ['stolen'] : []),
    ...(done('play', 'perform', 'stunt', 'laugh', 'tease', 'pretend', 'body', 'music') || said('joke', 'entertain')
      ? ['silly']
      : []),
    ...(done('trade') || /\b(?:pay|buy|bribe)\b/.test(text) ? ['paid'] : []),
    // "Lie down" is no lie.
    ...(done('pretend') ||
    /\b(?:i|we) lie\b(?! (?:down|on|in|under|next|beside|there|here|awake|still))|\blying to (?:him|her|them)\b/.test(
      text,
    )
      ? ['lie']
      : []),
    ...(/\bhonest(?:ly)?\b|\bi (?:admit|confess)\b|\b(?:tell|say) (?:\p{L}+ )?the truth\b|\btruth is\b|\bi(?:'d|'ll| would| will)? (?:really )?(?:miss|need|love) you\b|\bi(?:'m| am) (?:sad|scared|afraid|jealous|lonely)\b/u.test(
      text,
    ) && !/\btell me\b/.test(text)
      ? ['honest']
      : []),
  ];
}
