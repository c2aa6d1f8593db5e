/*
 * Recognises a question put to somebody about themselves and finds a line for the answer. The
 * pattern test is separate from the answering, which reads the question from the page and goes
 * from the particular to the general: the role's own answer, a stock line chosen by the form of
 * the question, the role's lines for questions, then a refusal. What the page has already told
 * decides how far down it goes.
 */
import type { Page } from './page';

/** "How long have you done this?": whoever is asked must know. */
const asking =
  /^(?:and |so |but |ok )?(?:who|what|where|when|why|how)(?: \p{L}+){0,2} (?:do|did|are|were|have|had|would|will|made|makes|taught|gave)(?:n't)? you\b(?! (?:know|see|hear|think|reckon|suppose|call|mean|want (?:me|us))\b)/u;

/**
 * Expects lower case. "how many years have you" fits, with two words before the verb; "what do you
 * think" is turned away by the lookahead.
 */
export const isOfThemselves = (text: string) => asking.test(text);

const long = /\bhow (?:long|many years) have you (?:been|done|lived|worked|had|kept|played|known)\b/;

/** Short and true of anybody, where the story has no answer of its own. The first that fits counts. */
const answers: [RegExp, string[]][] = [
  [/\bhow long\b|^since when\b/, ['“Long enough,” says {who}.', '“Longer than I meant to,” says {who}.']],
  [/\bwhen\b.*\blast\b/, ['“Yesterday,” says {who}. “I think.”', '“Not today,” says {who}.']],
  [/\bwhen\b.*\b(?:will|are) you\b/, ['“Soon,” says {who}.', '“When this is over,” says {who}.']],
  [/\bwhen\b/, ['“Some time ago,” says {who}.', '“Longer ago than you’d think,” says {who}.']],
  [/\bwhere\b.*\b(?:going|go|off to)\b/, ['“Not far,” says {who}.', '“Wherever this takes us,” says {who}.']],
  [/\bwhere\b.*\b(?:get|find|buy|learn)\b/, ['“It was a present,” says {who}.', '“Here and there,” says {who}.']],
  [/\bwhere\b/, ['“Here, mostly,” says {who}.', '“Nowhere that you’d know,” says {who}.']],
  [/\b(?:taught|made|gave|told) you\b/, ['“Nobody,” says {who}. “I had to find out by myself.”']],
  [/\bhow (?:many|much|often)\b/, ['“More than I’d like,” says {who}.', '“Fewer than people say,” says {who}.']],
  [/\bhow\b.*\b(?:lose|lost|hurt|break|broke|cut|burn|die)\b/, ['“I wasn’t looking,” says {who}.']],
  [/\bhow\b/, ['“With practice,” says {who}.', '“One thing at a time,” says {who}.']],
  [/\bwhy\b/, ['“I had my reasons,” says {who}.', '“It seemed right at the time,” says {who}.']],
  [/\b(?:eat|breakfast|lunch|dinner|supper|tea|cook|drink)\b/, ['“Whatever there was,” says {who}.']],
  [
    /\b(?:will you|are you going to|would you)\b/,
    ['“Sleep,” says {who}. “After that I’ll see.”', '“I’ll know when I get there,” says {who}.'],
  ],
  [/\b(?:before|used to)\b/, ['“Something quieter,” says {who}.']],
  [/\bmiss\b/, ['“Home,” says {who}. “Not the house. The noise of it.”']],
  [/\b(?:like|love|enjoy|prefer)\b/, ['“Peace and quiet,” says {who}.', '“A good night’s sleep,” says {who}.']],
  [
    /\bwhat (?:did|do|have|had) you\b/,
    ['“The usual,” says {who}.', '“This and that,” says {who}.', '“Nothing much,” says {who}.'],
  ],
  [/^(?:and |so |but )?who\b/, ['“Nobody you know,” says {who}.']],
];

const reserved = [
  '“That’s a long story,” says {who}. “Another time.”',
  '“I’d rather not say,” says {who}.',
  '{Who} begins to answer, and thinks better of it.',
];

/** What people say of themselves when they are asked: nobody says “I don’t know” to that. */
export function tellingOfThemselves(page: Page): string | undefined {
  const { who, reading } = page;
  const text = reading.question ?? reading.text;
  // A question about duration is settled first: one that also holds "why" still looks only at the
  // age, even if the role has none.
  const own = long.test(text) ? who.asked?.age : /\bwhy\b/.test(text) ? who.asked?.why : undefined;
  // Told once in the whole story, whereas the pools below may repeat a line after twelve replies.
  if (own && !page.isTold(own)) return page.use(own);
  // Order decides: "when did you last eat" gets the "last" row and never reaches the one about
  // meals.
  const fitting = answers.find(([words]) => words.test(text))?.[1];
  // A missing or exhausted pool gives undefined and passes the question on; the final fallback
  // repeats a refusal, so there is an answer even then.
  return page.fresh(fitting) ?? page.fresh(who.says?.question) ?? page.fresh(reserved) ?? reserved[0];
}
