import { storyOfTalk } from '../knowing';
import { moveWritten } from '../moves';
import { isFragment, type Page } from '../page';
import type { Heard } from '../ways';
import { confessing, isOwnedUp, promising } from './owning';
import { proposedIn } from './proposing';

/** "I meant the king", and nothing else: what was said before is said to him. */
export function correction(page: Page, heard: readonly Heard[]): Heard[] | undefined {
  const name = heard.map(({ part }) => meaning.exec(part.text)?.[1] ?? (part.text ? undefined : part.to)).find(Boolean);
  if (!name || heard.some(({ part }) => part.text && !meaning.test(part.text))) return undefined;
  const before = page.before();
  return before.length ? before.map(({ part, reading }) => ({ reading, part: { ...part, to: name } })) : undefined;
}

export const meaning =
  /^(?:no )?i (?:mean|meant|said|ask(?:ed)?|(?:talk|speak) to|was talking to|am talking to|'m talking to) (?:to )?((?:the |mr |mrs )?\p{L}+(?: \p{L}+)?)$/u;

/** How the player frames what they say: "I say back". */
const framing =
  /^(?:i )?(?:say|ask|reply|answer|whisper|shout|call|mutter|tell (?:him|her|them))(?: (?:back|out|softly|quietly|loudly|again|to (?:him|her|them)|him|her|them))?$/;

/** "You sank her boat, didn't you?" asks one thing. */
const tagged =
  /^(?:isn't|aren't|wasn't|weren't|don't|doesn't|didn't|haven't|hasn't|can't|won't|wouldn't) (?:it|you|he|she|they|we|i)$/;

const slight =
  /^(?:you can (?:tell|trust|talk to) me|i won't tell(?: anyone| anybody)?|and|also|wait|no wait|no thanks|no thank you|yes please|honestly|here|now|you know|(?:i have|i've got|there is|there's) (?:to tell you something|something (?:i have )?to tell you)|(?:please )?don't be (?:hurt|angry|cross|mad|upset|sad)|hurry up|hurry|be quick|quick|please|look|listen|listen to me|shh|hello|hi|hey|excuse me|ow|ouch|sir|ok so)$/;

/** "Did you love him? The old prince" only says who was meant. */
export const isMore = ({ part }: Heard, before: Heard | undefined) =>
  // "Who did it, you or them?"
  (before?.part.isQuestion === true &&
    /^(?:(?:you|me|him|her|them|us) or \p{L}+|(?:just |only )?(?:you|me|us) and (?:you|me|us|him|her|them))$/u.test(
      part.text,
    )) ||
  (before?.part.isQuestion === true &&
    !part.isQuestion &&
    !part.isQuoted &&
    /^(?:the|my|your|his|her|their) /.test(part.text) &&
    isFragment(part.text.replace(/^(the|my|your|his|her|their) \p{L}+ (?=\p{L}+$)/u, '$1 ')));

/** "Yes", "ok" and "hello" go with whatever else was said. */
export const isSlight = ({ part, reading }: Heard, count: number) =>
  count > 1 &&
  (slight.test(part.text) ||
    // "Never mind figs. I go to the camel" refuses nothing.
    /^never ?mind\b/.test(part.text) ||
    /^(?:come on|hang on|hold on|wait)(?: a (?:sec|second|minute|moment))?$/.test(part.text) ||
    // "A one, a two"
    /^(?:and )?(?:a )?one(?:,? (?:a |and )?(?:two|three|four))*$/.test(part.text) ||
    (part.isQuestion && tagged.test(part.text)) ||
    (part.isQuestion && /^(?:sorry|ok|okay|right|yes|no|please|huh|eh)$/.test(part.text)) ||
    /^(?:i )?(?:see|find out|watch) (?:what|if|whether|how)\b/.test(part.text) ||
    framing.test(part.text) ||
    (!part.isQuestion &&
      /^(?:agree|greet|joke|odd|bored|refuse)$/.test(reading.talk ?? '') &&
      part.text.split(' ').length < 3));

/** "Write back: who are you?" asks nobody aloud. */
export const isWording = ({ heard }: Page, one: Heard) => {
  const place = heard.indexOf(one);
  const written = heard.slice(0, place).findLast(({ part }) => part.isWording);
  if (!written?.reading.deed) return false;
  // Whatever is asked after that is written too.
  return written.part.sentence === one.part.sentence || (one.part.isQuestion && !one.part.to);
};

const isSaying = (page: Page, { part, reading }: Heard) =>
  !part.isQuestion && !part.isRefused && (part.isQuoted || !reading.deed || isOwnedUp(page, part));

/** How much a remark says: nothing says more than a confession or a promise. */
const weightOf = ({ part, reading: { talk, topic } }: Heard) =>
  (confessing.test(part.text) ? 3 : promising.test(part.text) || proposedIn(part) ? 2 : 0) +
  (talk && /^(?:speech|claim|wow|greet|agree)$/.test(talk) ? 0 : 1) +
  (topic ? 1 : 0);

/** Whoever the whole message is said to, where it calls one person and nobody else. */
export function listenerOf(page: Page, heard: readonly Heard[]): Page['who'] | undefined {
  const called = new Set<Page['who']>();
  for (const one of heard) {
    if (!one.part.to || one.part.isTurn) continue;
    page.turnTo(one);
    if (page.called) called.add(page.called);
  }
  return called.size === 1 ? [...called][0] : undefined;
}

/** Whoever the message has turned to in what is told elsewhere: "Sit the old man down. What's your name?" */
export function spokenOfBefore(page: Page, first: Heard | undefined): Page['who'] | undefined {
  let before: Page['who'] | undefined;
  for (const one of page.heard.slice(0, Math.max(0, first ? page.heard.indexOf(first) : 0))) {
    page.turnTo(one, before);
    if (one.part.to || page.isDoneToThem) before = page.who;
  }
  return before;
}

/** Whether the story itself has something to say to it: that is what it was waiting for. */
function isAwaited(page: Page, one: Heard, listener: Page['who'] | undefined): boolean {
  page.turnTo(one, undefined, listener);
  return storyOfTalk(page) !== undefined || moveWritten(page, one.part) !== undefined;
}

/** Of several things said in a row one is answered, as people do who have listened to the end. */
export function gathered(page: Page, heard: readonly Heard[], listener: Page['who'] | undefined): Heard[] {
  const rows: Heard[][] = [];
  for (const one of heard) {
    const row = rows.at(-1);
    if (row && isSaying(page, one) && isSaying(page, row[0]!) && (!one.part.to || one.part.to === row[0]!.part.to))
      row.push(one);
    else rows.push([one]);
  }
  return rows.map(row => {
    const worth = (one: Heard) => weightOf(one) + (row.length > 1 && isAwaited(page, one, listener) ? 4 : 0);
    const [{ one: best } = { one: row[0]! }] = row
      .map(one => ({ one, worth: worth(one) }))
      .sort((a, b) => b.worth - a.worth);
    return best.part.to ? best : { ...best, part: { ...best.part, to: row[0]!.part.to } };
  });
}
