import { isBeing } from './reading';

/**
 * The kind of answer that a question wants, for all who answer: who did it is somebody, where it is a place. A line that can't
 * be that is none, however near its words are.
 */

/** What is only said is answered too, by whatever is no question: 'money on pip'. */
export type Ask = 'who' | 'what' | 'where' | 'when' | 'why' | 'how' | 'whether' | 'about' | 'said';

const starts = '(?:(?:and|so|but|then|well|wait|oh|ok|hey|no|yes|sorry|because|um|hm+|anyway|now|please),? )*';
const whether = new RegExp(
  `^${starts}(?:is|are|am|was|were|do|does|did|has|have|had|can|could|will|would|shall|should|may|might|must|isn't|aren't|wasn't|weren't|don't|doesn't|didn't|hasn't|haven't|can't|couldn't|won't|wouldn't|shouldn't|if|whether)\\b`,
);
/** "Do you know who she is" asks who she is. */
const knowing =
  /^.{0,40}?(?<!\b(?:they|he|she|it|everybody|everyone|who) )\b(?:know|tell me|tell us|say|remember|explain|guess|idea|wonder|sure|ask|find out|see) (?:(?:him|her|them|you|me|us|\p{L}+) )?(?=(?:who|whose|what|where|when|why|how|which)\b)/u;

const words: [RegExp, Ask][] = [
  [/^(?:how come|what(?:'s)? (?:.* )?for$)/, 'why'],
  [/^what (?:time|day|year)\b/, 'when'],
  [/^(?:who|whose|whom)\b/, 'who'],
  [/^(?:what|which)\b/, 'what'],
  [/^where\b/, 'where'],
  [/^when\b/, 'when'],
  [/^why\b/, 'why'],
  [/^how\b/, 'how'],
];

const opening = /\b(?:who|whose|whom|what|which|where|when|why|how)\b/;

/** What kind of answer a question wants. */
export function askIn(text: string): Ask | undefined {
  const bare = text
    .replace(/(?<![?!.,])[?!.,]+$/, '')
    .replace(/^(?:and )?(?:then )?what, /, '')
    .replace(knowing, '');
  if (/^(?:i )?(?:tell|ask|talk|describe|explain)\b.*\babout\b|^describe\b|^(?:what|how) about\b/.test(bare))
    return 'about';
  if (whether.test(bare)) return 'whether';
  const at = bare.search(opening);
  if (at < 0) return undefined;
  const open = bare.slice(at);
  return words.find(([start]) => start.test(open))?.[1];
}

const number =
  /\b(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\p{L}+teen|\p{L}+ty|hundreds?|thousands?|millions?|dozens?|half|double|all|none|no|nothing|nil|every|both|few|several|enough|plenty|more|most|less|too|lots?|loads|couple|pair|some|once|twice|last|first|only|as (?:many|much|long|far))\b|\p{N}/iu;
const time =
  /\b(?:when|since|until|till|before|after|ago|yesterday|today|tonight|tomorrow|soon|now|never|always|still|once|late|early|long|last|next|first|\p{L}+day|nights?|mornings?|evenings?|noon|midnight|dawn|dusk|sunset|sunrise|seconds?|minutes?|hours?|days?|weeks?|months?|years?|ages?|century|spring|summer|autumn|winters?|january|february|march|april|may|june|july|august|september|october|november|december|christmas|easter|forever|o’clock|time|turn|yet|by)\b|\p{N}/iu;
const place =
  /\b(?:in|on|under|behind|at|here|there|inside|outside|below|above|over|through|home|gone|away|nowhere|somewhere|everywhere|beside|by|near|up|down|off|out|past|between|round|along|back|from|to|where|with|next|left|right|north|south|east|west|across|into|beyond|opposite|underneath|miles?|floor|upstairs|downstairs)\b/iu;
const somebody =
  /\b(?:i|me|my|mine|you|yours?|he|him|his|she|hers?|we|us|ours?|they|them|theirs?|somebody|someone|nobody|no one|none|everybody|everyone|anybody|anyone|whoever|who|one|both|all|people|family|\p{L}+(?:men|women|man|woman|ers?|ors?|ists?))\b/iu;
const name = /(?<=[\p{L},] )\p{Lu}\p{Ll}|^(?:\p{Lu}\p{Ll}+ ?){1,3}[,.]/u;

/** What else has an answer to a question of this kind: whoever says why they cry has said that they do. */
const kindred: Partial<Record<Ask, readonly Ask[]>> = {
  who: ['what', 'whether'],
  what: ['who', 'about', 'how', 'whether'],
  about: ['what', 'who', 'why'],
  where: ['whether'],
  when: ['whether'],
  how: ['what'],
  whether: ['why'],
};

/** What is said in a line, or all of it where nobody speaks. */
const saidIn = (line: string) => (line.match(/“[^“”]*”/g) ?? [line]).join(' ').replace(/[“”*]/g, '');

const measuring = /\bhow (?:many|much)\b/;
const timing = /\bhow (?:long|old|often|soon)\b/;

/** Whether a line can be an answer to a question, in small letters, for which nobody has written it. */
export function isAnswerTo(question: string, line: string): boolean {
  const said = saidIn(line);
  if (measuring.test(question)) return number.test(said);
  if (timing.test(question)) return number.test(said) || time.test(said);
  switch (askIn(question)) {
    case 'who':
      return isOfSomebody(said);
    case 'where':
      return place.test(said);
    case 'when':
      return time.test(said);
    case 'whether':
      return true;
    default:
      // “No” is no answer to "What kind of sandwich is it?"
      return !/^(?:Yes|No)\b/.test(said);
  }
}

const isOfSomebody = (said: string) =>
  somebody.test(said) ||
  name.test(said) ||
  said.split(/[^\p{L}]+/u).some(word => isBeing(word.toLowerCase().replace(/s$/, '')));

/** Whether what was written for one question can answer another that means the same, or nearly. */
export function isAnswerFor(question: string, wording: string, line: string): boolean {
  // "Who is he?" is not "Who is he writing to?"
  if (/^who(?:'s| is| are| was) \p{L}+$/u.test(question) && wording.split(' ').length > 4) return false;
  const [ask, wanted] = [askIn(question), askIn(wording)];
  const isSameMeasure = [measuring, timing].every(kind => kind.test(question) === kind.test(wording));
  if (ask === wanted && isSameMeasure) return true;
  // "What would you do with the money?" is not "How much money?"
  if (!isSameMeasure && wanted === 'how') return false;
  const isNear = ask === undefined || wanted === undefined || ask === wanted || kindred[ask]?.includes(wanted);
  return Boolean(isNear) && isAnswerTo(question, line);
}
