import type { Asked } from '../../../world/story';
import { answersTo } from './short';

/** What can be asked how. */
const measures = 'many|much|old|long|far|deep|big|large|tall|high|heavy|fast|strong|cold|hot|bad|late|close|often|soon';

const feeling =
  '(afraid|scared|nervous|worried|angry|mad|cross|happy|sad|lonely|tired|sleepy|hungry|thirsty|cold|warm|bored|jealous|proud|ashamed|embarrassed|shy|drunk|sober|crazy|insane|serious|joking|kidding|sure|certain|ready|busy|free|single|married|rich|poor|famous|lost|hurt|ill|sick|dying|dead|alive|dangerous|evil|good|bad|kind|honest|strong|brave|clever|stupid|ticklish|nice|okay|ok|fine|comfortable|human|immortal|in love|all right)';

/** "Tea or coffee?" */
const either = / or (?!not\b|else\b|what\b)[\p{L}'-]+(?: [\p{L}'-]+){0,2}[?. ]*$/u;

const off =
  /\b(?:capital (?:city )?of|president|prime minister|world cup|super bowl|football score|weather (?:like )?(?:in|today|tomorrow)|stock price|bitcoin|homework|python|javascript|write (?:me )?(?:a |some )?(?:code|essay|program)|translate|recipe for|square root|speed of light|meaning of life|who won|wifi|wi-fi|netflix|tiktok|instagram|youtube|facebook|what year is it|how do you spell)\b/;

const kinds: [Asked, RegExp][] = [
  ['trivia', off],
  [
    'howAreYou',
    /^how(?:'s it going| are you(?: doing| feeling)?| do you do| have you been)\b|^(?:what's up|are you (?:ok|okay|all right|alright))\b/,
  ],
  [
    'ofMe',
    /\bdo you (?:even |really |still )?(?:trust|love|hate|like|remember|believe|need|miss|want|know|fancy) (?:me|us)\b/,
  ],
  ['howMuch', new RegExp(String.raw`\bhow (${measures})\b`)],
  ['whyIs', /^(?:and |so |but )?(?:why|how come|what makes)\b/],
  ['when', /^(?:and |so |but )?(?:when|what time|since when)\b/],
  ['where', /^(?:and |so |but )?where\b/],
  ['whoIs', /^(?:and |so |but )?(?:who|whose)\b/],
  ['likes', /\bfavou?rite\b|^what do you like/],
  [
    'feels',
    new RegExp(
      String.raw`\b(?:are|were|is|do|don't|aren't) (?:you|he|she|they|it|this|that)(?: feel)?(?: (?:really|so|very|always|a bit|ever|even|still|not))? ${feeling}\s*\??$`,
    ),
  ],
  ['exists', /^(?:is|are|was) there\b|^(?:do|have) you (?:have|got|sell)\b|^any (?:\w+ )?\w+\?$|\bgot any\b/],
  ['may', /^(?:can|may|could|shall) i\b|^is it (?:okay|ok|all right|allowed)\b/],
  ['offer', /^(?:would you like|do you want|want|fancy|would you care for|care for) (?!to |me |us )/],
  ['will', /^(?:can|could|will|would|won't) (?:you|somebody|someone|anybody|anyone)\b/],
  ['either', /^(?:and |so |but )?which\b|^(?:is|are|do|does|should|was|left|right|tea|red)\b.* or (?!else|not|what)/],
  [
    'whatIs',
    /^(?:and |so |but )?(?:what(?:'s| is| are| was| does| do you think (?:of|about)| about)|how about|tell me about|describe|explain)\b/,
  ],
];

export interface Question {
  kind: Asked;
  /** What a sum comes to. */
  said?: string;
}

const opens =
  /^(?:(?:and|so|but|then|well|ok|okay|hey|please|sorry),? |\w+, )?(?:who|whose|what|what's|where|where's|when|why|how|how's|which|is|are|am|was|were|do|does|did|can|could|will|would|should|shall|may|have|has|isn't|aren't|don't|doesn't|didn't|won't|can't|tell me)\b/;

/** "You did this, didn't you" asks for a yes or a no. */
const tag =
  /[, ]((?:is|are|was|were|do|does|did|has|have|can|will|would)n't (?:it|you|he|she|they|we|i|there))[?!. ]*$/;

/** "What a lovely dog" asks nothing, nor does "what my gran used to hum". */
const exclaiming =
  /^(?:what an?|what (?:my|our) \p{L}+|when (?:i|we|he|she) (?:was|were)|how (?:\p{L}+ly )?(?:lovely|beautiful|sweet|nice|kind|awful|sad|strange|funny|rude|clever|exciting)$)(?: |$)/u;

/** "Fancy a walk" */
const offering = /^(?:fancy|want|care for) (?:an?|some|another|one|to|the)\b/;

/** "Up from where" */
const stranded = /\b(?:from|to|for|with|by|at|in|like|about) (?:where|what|who|whom|when|which one)$/;

export const isQuestion = (text: string) =>
  stranded.test(text) ||
  offering.test(text) ||
  /^(?:anyone|anybody) (?:here )?(?:ever|got|seen|want|wants|know|knows|need|needs|fancy|hungry|else|want to)\b/.test(
    text,
  ) ||
  tag.test(text) ||
  /\?["'\s)]*$/.test(text) ||
  (opens.test(text) &&
    !exclaiming.test(text) &&
    !/^(?:(?:and|so|but|then|hey|please),? )*(?:don't (?!you\b|we\b|they\b|i\b|people\b|the\b|your\b|any)|have (?:the|a|an|my)|(?:do|have) (?:it|not)|do up\b|can it[.! ]*$|do (?:the|an?|my) [^ ]+(?: [^ ]+)?[.! ]*$)/.test(
      text,
    ));

export function questionIn(text: string): Question {
  const sum = sumIn(text);
  if (sum !== undefined) return { kind: 'sum', said: String(sum) };
  // "Morwenna, how deep is it?" asks what it asks without the name.
  const bare = text
    .replace(/^(?:hey |ok |okay |so |and |well )?\w+, /, '')
    .replace(/^(?:hey|ok|okay|well|so|and|but) /, '');
  if (either.test(bare)) return { kind: 'either' };
  for (const [kind, words] of kinds) {
    const found = words.exec(bare) ?? words.exec(text);
    if (!found) continue;
    return { kind };
  }
  if (/^how\b/.test(bare)) return { kind: 'how' };
  const answers = answersTo(tag.exec(text)?.[1] ?? bare);
  if (!answers) return { kind: 'question' };
  if (!answers.yes.startsWith('I ')) return { kind: 'isIt' };
  if (/\byou (?:\p{L}+ )?(?:like|love|hate|trust|miss|enjoy|fancy|believe in)\b/u.test(bare)) return { kind: 'fond' };
  return {
    kind: /\b(?:are|were) you (?:an?|the|my|his|her|our|their|from|really|still|one) /.test(`${bare} `)
      ? 'isThem'
      : 'own',
  };
}

/** "What is 12 times 4?" has an answer in every story. */
function sumIn(text: string): number | undefined {
  const [, one, sign = '', other] =
    /\b(\d{1,6}) ?(\+|-|\*|x|×|\/|÷|plus|minus|times|divided by) ?(\d{1,6})\b/.exec(text) ?? [];
  if (!one || !other) return undefined;
  const [a, b] = [Number(one), Number(other)];
  if (sign === '+' || sign === 'plus') return a + b;
  if (sign === '-' || sign === 'minus') return a - b;
  if (sign === '/' || sign === '÷' || sign === 'divided by') return b && a % b === 0 ? a / b : undefined;
  return a * b;
}
