import { resaid, rule, START } from './rules';

/**
 * Whole sentences of politeness around a wish: "I hope you are well. Would it be possible to have …? Many thanks, Margaret". What is
 * left begins with what they want to see.
 */

const SOFT = '(?:maybe|perhaps|possibly|kindly|please|pls|plz|just|also|quickly|really|ever)';
const YOU = '(?:you|u|ya|we|i|someone|somebody)';
const GIVE =
  '(?:make|create|generate|show|do|draw|film|animate|give|produce|have|see|get|watch|build|design|imagine|render|prepare|put together)(?: me| us| for me| for us)?';
const FILM =
  '(?:(?:an?|the|some|one|this|my) )?(?:[\\p{L}\\d-]{1,14} ){0,3}?(?:video|vid|film|clip|movie|animation|scene|gif|shot|picture|visual)s?';
const OF =
  '(?: (?:for|to) [^.!?:;]{2,40}(?=:))?(?::|,)? ?(?:(?:where|of|about|with|showing|that shows?|which shows?|in which|for|from|on|featuring)(?= ))?';
/** "A short clip of", or what is to be seen itself. */
const WHAT = `(?:${SOFT} )*(?:${FILM}${OF} )?(?=\\S)(?!(?:him|her|them|it|that|this)\\b)`;
const GLAD =
  '(?:happy|glad|grateful|thankful|delighted|cool|nice|great|awesome|funny|lovely|amazing|wonderful|good|fun|sweet|perfect|hilarious|beautiful)';
const VERY = '(?:(?:very|so|really|super|absolutely|quite|pretty|extremely) )*';

const COLOURS = 'gr[ea]y|blue|white|black|green|red|golden?|pink|orange|purple|brown|silver|yellow';
const BEFORE = [
  rule(
    `^(?:hi+|hello+|hey+|yo)(?: (?:there|guys|team|all))? (?=(?:can|could|would|will|i|please|pls|so|make|show|my)\\b)`,
  ),
  // "Grey on grey.", "All blue."
  rule(`(?<=[.,!?] )(?:all |everything (?:is )?|only )?(?:${COLOURS})(?: (?:on|and|in) (?:${COLOURS}))*[.,!] ?`),
  // "Good morning", "my name is Ahmed and", "sorry to bother you", "I hope you are well."
  rule(
    `^\\W{0,3}(?:good (?:morning|evening|day|afternoon)|greetings|hi+|hello+|hey+|hallo|dear \\p{L}+)(?: (?:there|all|everyone|team|guys|studio|veskara|friend|again))?(?:[,!.]+| -) ?(?=\\p{L})`,
  ),
  rule(
    `${START}(?:my name is|i am|i['’]?m|this is) \\p{Lu}\\p{L}{1,14}(?: from \\p{L}{2,16})?(?:,| and|\\.|!)+ ?(?=i |can|could|please)`,
  ),
  rule(`${START}(?:i )?hope (?:you|everyone|all)(?:['’]re| are| is)? [^.!?,]{2,30}[.!?,]+ ?`),
  rule(`${START}(?:i['’]?m |i am )?(?:so |very )?sorry (?:to|for|if) [^.!?,]{3,50}(?:[.!?,]+|,? but) ?`),
  rule(`${START}(?:excuse me|pardon)[,.!]? ?(?=\\p{L})`),
  rule(
    `${START}(?:thank you|thanks|thx)(?: (?:so much|very much|a lot))? for (?:this|the|your|making|all)[^.!?]{2,60}[.!?]+ ?(?=\\p{L})`,
  ),
  rule(
    `${START}if (?:it(?:['’]s| is) (?:not too much trouble|possible|ok(?:ay)?|alright|no trouble)|you (?:can|could|have time|don['’]?t mind)|possible|that['’]?s (?:ok(?:ay)?|possible)),? ?(?=\\p{L})`,
  ),
  // "Could you maybe make a video where", "would it be possible to have", "I was wondering if you could create a short clip of"
  rule(
    `${START}(?:so |and |but |ok |okay )?(?:i(?:['’]m| am| was)? (?:just )?(?:wondering|wonder|asking) (?:if|whether) )?(?:could|can|would|will) ${YOU} (?:${SOFT} )*(?:be able to |be so kind (?:and|to) )?${GIVE} ${WHAT}`,
  ),
  rule(
    `${START}(?:i(?:['’]m| am| was)? (?:just )?(?:wondering|wonder|asking) (?:if|whether) )${YOU} (?:could|can|would) (?:${SOFT} )*${GIVE} ${WHAT}`,
  ),
  rule(
    `${START}(?:i(?:['’]m| am| was)? (?:just )?(?:wondering|wonder|asking) (?:if|whether) )?(?:would|will|is|could|it (?:would|is)) ?(?:it )?(?:be )?(?:${SOFT} )*possible (?:to ${GIVE}|that ${YOU} ${GIVE}|for you to ${GIVE}) ${WHAT}`,
  ),
  rule(
    `${START}(?:i(?:['’]d| would| will)? be|it (?:would|will|['’]d) be|it['’]d be|that would be|would be) ${VERY}${GLAD} (?:if ${YOU} (?:could|can|would) (?:${SOFT} )*${GIVE} |to (?:see|have|get|watch) |if (?=(?:an?|the|there|some|two|my|all|it) ))${WHAT}`,
  ),
  rule(
    `${START}i(?: would|['’]d)? (?:really |just )?(?:want|like|need|love|wish|look for)(?: to (?:see|have|get|make|order|request))?,?(?: ${SOFT})* ${FILM}${OF} (?=\\p{L})(?!(?:to|as|that|it|please)\\b)`,
  ),
  rule(
    `${START}i(?: would|['’]d)? (?:really |just )?(?:want|like|need|love|wish)(?: to (?:see|have|get))?,? (?:${SOFT} )*something like (?=an?|the|two)`,
  ),
  rule(
    `${START}i(?: would|['’]d)? (?:really |just )?(?:want|like|need|love|wish),? (?:please|pls),? (?=(?:an?|the|some|two|three|my)\\b)`,
  ),
  // "My idea:", "so basically there's this guy", "picture this:", "what if"
  rule(
    `${START}(?:ok(?:ay)?,? |so,? |well,? )*(?:(?:here is |here['’]s )?(?:my|the|an?|this) (?:idea|wish|request|prompt|concept)(?: is| would be)?(?: for (?:an?|the|my) \\p{L}+)?[:,.]? ?(?:that )?|basically,? |picture this[:,.]+ ?|(?:just )?imagine(?: that)?,? (?=(?:an?|the|there|two)\\b)|what if |how about )(?=\\p{L})`,
  ),
  rule(`${START}(?:so |and )?(?:basically )?there(?:['’]?s| is) this (?=\\p{L})`, 'a '),
  rule(`${START}make it (?=(?:rain|snow)\\b)`, 'it will '),
  // "A film where is a boy"
  rule('^(?:there )?(?:is|are) (?=(?:an?|two|three|some|many) )'),
];

const AFTER = [
  // "No people please"
  rule(
    `(?:^|[.,!;] ?|\\s)(?:and )?(?:but )?(?:no|without(?: any)?) (?:people|humans|persons?|text|words|letters|music|sound|dialogue)(?: (?:please|in it|there|around|at all))*(?=[.,!;]|$)`,
  ),
  rule(
    `(?<=\\p{L}{3}),? (?:drone|aerial|cinematic|wide|establishing)(?: (?:drone|aerial|wide))? (?:shot|view|footage|video)(?=[.!]*$)`,
  ),
  rule(
    `(?:[.,!?;]+|\\s)\\s*(?:many thanks|thanks?(?: you)?(?: (?:so|very) much| a lot| a ton| again| in advance)*|thx|best regards|kind regards|regards|with love|(?<!\\bin )love|yours|sincerely)[.,!]*(?: \\p{Lu}\\p{L}{1,14}(?: \\p{Lu}\\p{L}{1,14})?)?[.!]*$`,
  ),
  rule(`[.,!?;]+ ?(?:that|this|it) (?:would|will|['’]d) be ${VERY}${GLAD}[^.!?]{0,30}[.!?]*$`),
  rule(
    `,? (?:if (?:that['’]?s|that is|it['’]?s|it is) (?:ok(?:ay)?|possible|alright|fine)(?: with you)?|if (?:possible|you can|you could|you like))(?=[.,!?;]|$)`,
  ),
  rule(`(?<!scary|creepy|sad|violent|blood|gore),? (?:please|pls|plz)(?: and(?: thank(?:s| you))?)?(?=[.!?]*$)`),
  rule(`(?<!scary|creepy|sad|violent|blood|gore),? (?:pl[sz]+|plea+se+|thx+|thank u|ty)\\b(?=[.!?]*$)`),
  rule(`[.!] ?nothing else(?=[.!]*$)`),
];

/** Somebody may have begun with three of them. */
const TIMES = 3;
/** "What if a cat was the king": then it is. */
const IF =
  /^(?:\W*)(?:what if|imagine(?: if)?|it would be [^.]{2,24} if) ((?:an?|the|my|all|two) [^.,;]{2,40}?) (?:was|were) /i;

export function withoutManners(wish: string): string {
  let told = wish.replace(IF, (_, who: string) => `${who} is `);
  for (let i = 0; i < TIMES; i++) {
    const next = resaid(resaid(told, AFTER), BEFORE).replace(/^[\s.,;:!–-]+/, '');
    if (next === told || next.length < 3) break;
    told = next;
  }
  return told;
}
