import { applyReplacements } from '../../language/fillReplacements';

const days = 'Monday|Tuesday|Wednesday|Thursday|Friday|Saturday|Sunday';
const parts = 'morning|noon|midday|afternoon|evening|night|midnight|dawn|dusk|sunrise|sunset|sundown|nightfall';
const places = 'first|second|third|fourth|fifth|sixth|seventh|last|next|following';
const hours = 'one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\d{1,2}(?::\\d\\d)?';

const spoken = `(?:(?:${places}) )?(?:${days}|day|${parts})(?: (?:${parts}))?`;
const clock = `(?:half past |quarter past |quarter to )?(?:${hours})(?: o’clock)?(?: in the (?:morning|afternoon|evening))?|noon|midnight|midday|dawn|dusk|sunset|sundown`;
const opening = new RegExp(
  `^(?:Then |And |But )?(?:(?:On|By|In|At|During|Towards) )?(?:the )?(${spoken})(?:,? (?:at|around|before|by) (${clock}))?,? (?=\\S)(.+)$`,
  'u',
);
const atClock = new RegExp(`^(?:At|By|Around|Towards) (${clock}),? (?=\\S)(.+)$`, 'u');

/** A time in the story, as named by the author. */
export interface StoryTime {
  /** Examples: "Sunday morning", "Saturday, noon" */
  name: string;
  /** Words that a message must contain to go to this time. */
  words: string[];
}

const numbers = 'zero one two three four five six seven eight nine ten eleven twelve'.split(' ');
const inWords = (text: string) => text.replace(/\b\d{1,2}\b/g, number => numbers[Number(number)] ?? number);

const wordsIn = (name: string) =>
  inWords(name)
    .toLowerCase()
    .split(/[^\p{L}\d]+/u)
    .filter(word => word && !/^(?:the|at|o|clock|in|day)$/.test(word));

const hourOf = (day: string, time = ''): StoryTime => {
  const isNumber = time !== '' && !time.includes(':') && !/noon|mid|dawn|dusk|sun|o’clock|past|quarter| in /.test(time);
  const name = [day, isNumber ? `${time} o’clock` : time].filter(Boolean).join(', ');
  return { name, words: wordsIn(name) };
};

/** Splits "On Sunday morning Wanda wants to go out" into time and event. */
export function splitTimeAndEvent(text: string): { hour: StoryTime; rest: string } | undefined {
  const [, day = '', time, rest = ''] = opening.exec(text) ?? [];
  const isPlain = /^(?:day|next|last|first)$/i.test(day) || /^(?:is|was|are|were|of|has|had|’s)\b/.test(rest);
  if (day && !isPlain)
    return {
      hour: hourOf(day.replace(/^(?=(?:first|second|third|fourth|fifth|last|next|following)\b)/i, 'the '), time),
      rest,
    };
  const [, only = '', then = ''] = atClock.exec(text) ?? [];
  return only ? { hour: hourOf('', only), rest: then } : undefined;
}

/** Example: "It is Sunday morning." */
export const narrateStoryTime = ({ name }: StoryTime) => `It is ${name}.`;

const passing =
  /\b(?:wait|waits|until|till|it(?: is|'s)|its|now|comes?|arrives?|sleep|next day|skip|go to bed|when|on|at last|finally)\b/;
const alike: [RegExp, string][] = [
  [/(?<![:\d])\b(?:twelve(?: o'clock)?|12(?: ?pm)?|midday)\b(?!:)/g, 'noon'],
  [/\b(\d{1,2}) ?(?:pm|am|o'clock)\b/g, '$1'],
];
/** Whether a message goes to this time: "I wait until Saturday at noon." */
export function isMessageGoingToTime({ words }: StoryTime, typed: string): boolean {
  const text = inWords(applyReplacements(typed.toLowerCase().replaceAll('’', "'"), alike));
  const said = new Set(text.split(/[^\p{L}\d]+/u));
  const isAsked = /\?/.test(text) && !/\b(?:can|shall|could) (?:i|we)\b/.test(text);
  // The day alone is enough: "I wait until Saturday".
  const day = words.find(word => /day$/.test(word));
  if (!isAsked && day && said.has(day) && /\b(?:wait|waits|until|till|sleep|skip)\b/.test(text)) return true;
  return !isAsked && words.length > 0 && words.every(word => said.has(word)) && passing.test(text);
}

const resting =
  /\b(?:go(?:es)? to (?:bed|sleep)|sleep|(?:say )?good ?night|until (?:the )?(?:morning|next day|tomorrow)|next (?:day|morning)|in the morning|spend the night|camp|the following day|tomorrow comes)\b/;

/** Whether the player goes to sleep, which begins the next day. */
export const isResting = (typed: string) => resting.test(typed.toLowerCase());
