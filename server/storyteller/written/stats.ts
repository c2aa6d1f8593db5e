/*
 * Works out how the player's last message and the reply to it move the number stats of a story,
 * and appends the outcome to the steps of that reply. `withSheet` is the way in: it gathers marks,
 * typed words and recent messages, then asks `placed` and, where that has no answer, `movedBy` for
 * the difference of a stat. `movedBy` prefers explicit prices, then looser rules, then a guess
 * from the stat's name. The differences go through `changeSheet`, and the resulting sheet is
 * checked against `limitsIn` and `turnsOf`, which add closing text or news.
 */
import { literally } from '@/helpers/text/literally';
import type { CharacterStates } from '@/types/chat';
import type { StatDefinition, StatSchema } from '@/types/functions';
import type { ToolCall } from '@/types/message';
import type { Ending } from '../../world/story';
import type { Step } from '../page';
import { isAkin, readMessage, wordsOf } from '../reading';
import { changeSheet, endStory } from '../tools';
import { type Turn, textOf } from '../turn';
import { marksIn, marksMeant } from './marks';
import { printed } from './statements';
import { topicsOf } from './telling';

type Way = 'up' | 'down';

const up = /\b(?:goes? up|ris(?:es?|ing)|increas(?:es?|ing)|gains?|grows?|higher|adds?|earn(?:s|ed)?|plus|up)\b/iu;
const down =
  /\b(?:goes? down|falls?|drops?|decreas(?:es?|ing)|los(?:es?|t)|shrinks?|lower|costs?|minus|sinks?|down)\b/iu;
/**
 * The first group takes everything after a word like "when" up to the end of the clause. Because
 * of `(?!\d)`, "by 2 when they lie" skips "by" and yields "they lie". The second group takes
 * standing phrases such as "every turn", which have nothing after them to look for.
 */
const condition =
  /\b(?:when(?:ever)?|if|each time|every time|after|for|with|by) (?!\d)(.+)$|\b((?:every|each|per) (?:turn|hour|message|reply|scene|day|round|minute)|(?:slowly|constantly|steadily|all the time|over time))\b/iu;

interface Rule {
  way: Way;
  amount?: number;
  when: string;
}

/** "Goes up when the player is nice, and down by 2 when they lie": what moves a stat, in its author's words. */
function rulesIn(written: string): Rule[] {
  const rules: Rule[] = [];
  for (const sentence of written.split(/(?<=[.;!])\s+|\n/))
    for (const clause of sentence.split(
      /, (?:and |but )?(?=(?:it )?(?:goes|falls|drops|decreases|loses|rises|increases|gains|sinks|up|down)\b)| (?:and|but) (?=(?:it )?(?:goes|falls|drops|decreases|loses|rises|increases|gains|sinks|up|down)\b)/iu,
    )) {
      const [, when, always] = condition.exec(clause) ?? [];
      // The condition runs to the end of the clause, so cutting off its length leaves the part
      // before it. "down by 2 when they lie" gives "down by 2 when ", and numbers or directions
      // inside the condition cannot be mistaken for the stat's own.
      const head = clause.slice(0, when ? clause.length - when.length : undefined);
      // "Down" is tested first, so a head with words of both directions counts as a loss.
      const way = down.test(head) ? 'down' : up.test(head) ? 'up' : undefined;
      const amount = /\b(\d+)\b/.exec(head)?.[1];
      // A clause needs both a direction and a condition to become a rule. A missing amount stays
      // undefined, and `movedBy` puts the stat's usual step in its place.
      if (way && (when || always))
        rules.push({ way, when: always ?? when!, amount: amount ? Number(amount) : undefined });
    }
  return rules;
}

const counted = { a: 1, one: 1, two: 2, three: 3, 'a few': 3, four: 4, five: 5, ten: 10 };
/**
 * Raw, because the backslash has to survive until the text is built into a `RegExp`. The words
 * listed here need an entry in `counted`, or `amountOf` gives NaN.
 */
const number = String.raw`(\d+|a few|one|two|three|four|five|ten)`;
const amountOf = (said: string) => counted[said as keyof typeof counted] ?? Number(said);

/** "A good chat costs 10", "Every bake is plus 1", "-1 per action": a price for each thing that is done. */
const priced: [RegExp, (match: RegExpExecArray) => Rule][] = [
  [
    new RegExp(`(?:^|, |; )(?:every |each |an? |the )?([^,.;]{3,40}?) (?:costs?|takes?) ${number}\\b`, 'giu'),
    ([, when = '', amount = '']) => ({ way: 'down', when, amount: amountOf(amount) }),
  ],
  [
    new RegExp(`(?:^|, |; )(?:every |each |an? |the )?([^,.;]{3,40}?) (?:is|adds|gives) (plus|minus)? ?${number}\\b`, 'giu'),
    ([, when = '', sign = 'plus', amount = '']) => ({ way: sign === 'minus' ? 'down' : 'up', when, amount: amountOf(amount) }),
  ],
  [
    new RegExp(`([-−–+])${number} (?:per|for (?:every|each)|if|when) ([^.;]{3,60})`, 'giu'),
    ([, sign = '', amount = '', when = '']) => ({ way: sign === '+' ? 'up' : 'down', when, amount: amountOf(amount) }),
  ],
  [
    new RegExp(`(?:by|and by) ${number}(?: or so)? with (?:each|every) ([^,.;]{3,30}?)(?= and |[,.;]|$)`, 'giu'),
    ([, amount = '', when = '']) => ({ way: 'down', when, amount: amountOf(amount) }),
  ],
];
const pricesIn = (written: string) => priced.flatMap(([words, rule]) => [...written.matchAll(words)].map(rule));

/** What moves a stat whose author has only named it. */
const usual: [RegExp, Partial<Record<Way, RegExp>>][] = [
  [
    /trust|love|affection|friend|relation|heart|bond|romance|reputation|respect|mood|morale|loyal|happiness/i,
    { up: /kind/, down: /rude/ },
  ],
  [/health|^hp$|life|stamina|energy|wounds?/i, { up: /healed/, down: /hurt/ }],
  [/sanity|calm|courage|hope|nerves?/i, { up: /kind/, down: /hurt|told/ }],
  [/suspicion|stress|fear|danger|heat|wanted|alarm|anger/i, { up: /rude|stolen/, down: /kind/ }],
  [/time|hours?|days?|oxygen|air|fuel|battery|food|water|light/i, { down: /always/ }],
  [/clues?|evidence|progress|knowledge|experience|^xp$|level|research/i, { up: /told/ }],
  [/gold|money|coins?|cash|credits?|silver|dollars?|pounds?|euros?/i, { up: /stolen/, down: /paid/ }],
];

/** What the player's message was, and what came of it. */
const marksOf = (typed: string, reply: string, isNew: boolean): string[] => [
  'always',
  ...marksIn(readMessage(typed)),
  ...(/\bnot unhurt\b/.test(reply) ? ['hurt'] : []),
  ...(isNew ? ['told'] : []),
];


/**
 * A tenth of the range, but at least 1: a stat from 0 to 30 moves by 3, and one from 0 to 5 by 1.
 * Without a maximum there is no range to divide, so the step is 1.
 */
const stepOf = ({ min = 0, max }: StatDefinition) =>
  max === undefined ? 1 : Math.max(1, Math.round((max - min) / 10));

const whileThere = /\bwhen(?:ever)? (?:you|they)(?:’re|'re| are) (\p{Ll}+)/u;
const isPlaced = ({ description = '' }: StatDefinition) => whileThere.test(description);

/** "What is left in your suit when you are under", "Back to 10 on deck": it counts in one place, and begins anew in another. */
function placed({ description = '', instruction = '' }: StatDefinition, told: string, now: number) {
  const written = `${description} ${instruction}`;
  const [, state = ''] = whileThere.exec(description) ?? [];
  const [, back = '', place = ''] = /\bBack to (\d+) (?:on|at|in|when) (?:the )?(\p{L}+)/iu.exec(written) ?? [];
  // Undefined tells the caller that this stat is not tied to a place, so the ordinary rules apply.
  // Zero would mean that it stands still.
  if (!state) return undefined;
  const words = state === 'under' ? 'under|dive|dives|diving|swim|swims|below' : literally(state);
  // The position of the last mention, or -1 if there is none. Comparing two of these finds out
  // which place was named most recently.
  const last = (pattern: string) => [...told.toLowerCase().matchAll(new RegExp(`\\b(?:${pattern})\\b`, 'gu'))].at(-1)?.index ?? -1;
  const isThere = last(words) > (place ? last(`${literally(place.toLowerCase())}|surface`) : -1);
  // While the player is there, undefined hands over to `movedBy`. Elsewhere the result is the
  // difference that restores the stat: with "Back to 10" and 4 left, it is 6. If no such value is
  // written, 0 keeps the stat as it is.
  return isThere ? undefined : back ? Number(back) - now : 0;
}

/**
 * The number of messages after which a clock has run out at the latest, if nothing refills it. A
 * range of 60 loses at least 60 / 16, rounded up to 4, with each message; a sum of +5 still
 * becomes -4, while -10 stays -10.
 */
const LONGEST_CLOCK = 16;

/** "At 10 you have to lie down": what comes of it when a stat gets there. */
export function turnsOf({ description, instruction }: StatDefinition): { at: number; told: string }[] {
  const written = printed([description, instruction].filter(Boolean).join(' '));
  // The sentence has to begin with "At" and a number. "At 10 you have to lie down" gives 10 and
  // "You have to lie down.", with the capital and the full stop added so that it can stand alone
  // in a reply.
  return [...written.matchAll(/(?<=^|[.!?] )At (\d+)(?: or (?:more|less|fewer|above|below))?[:,]? ([^.!?]+[.!?]?)/g)].map(
    ([, at, told = '']) => ({ at: Number(at), told: told.replace(/^\p{Ll}/u, letter => letter.toUpperCase()).replace(/(?<![.!?])$/, '.') }),
  );
}

/** What is left of something when the story begins with all of it, and that says what happens when it is gone. */
const isClock = (stat: StatDefinition) =>
  stat.type === 'number' &&
  stat.max !== undefined &&
  Number(stat.defaultValue) === stat.max &&
  turnsOf(stat).some(({ at }) => at === (stat.min ?? 0));

/** The stat that runs down to the end of the story, and how that begins. */
export function clockIn(schema: StatSchema): { name: string; at: number; told: string } | undefined {
  // If several stats qualify, the first in the schema is the clock whose end is reported;
  // `movedBy` still wears down the others.
  const stat = schema.find(isClock);
  const end = stat && turnsOf(stat).find(({ at }) => at === (stat.min ?? 0));
  return stat && end && { name: stat.name, ...end };
}

/** By how much a message moves a stat, and which way. */
function movedBy(
  stat: StatDefinition,
  marks: readonly string[],
  words: ReadonlySet<string>,
  names: readonly string[],
  directions: readonly string[],
): number {
  // The letter checks on both sides keep a stat called "Art" from being found in "heart".
  const plain = new RegExp(`(?<!\\p{L})${literally(stat.name)}(?!\\p{L})`, 'iu');
  const written = [
    stat.description,
    stat.instruction,
    ...directions.filter(text => plain.test(text) && !limit.test(text)),
  ];
  // One price is enough to put the looser rules aside for this stat, so a sentence that both
  // readings understand is not counted twice.
  const prices = written.flatMap(text => pricesIn(text ?? ''));
  const rules = prices.length ? prices : written.flatMap(text => rulesIn(text ?? ''));
  /** "After a failed lie" is nothing to somebody who was believed. */
  const isDecided = (when: string) =>
    /\b(?:fail\p{L}*|unsuccessful|lost|caught|badly)\b/iu.test(when)
      ? marks.includes('failed')
      : /\b(?:succe\p{L}+|won|wins?)\b/iu.test(when)
        ? marks.includes('won')
        : true;
  // A condition with known marks is decided by those alone. Otherwise at least half of its topics
  // must be akin to typed words: 2 of 3 suffice, 1 of 3 doesn't. Without any topic, `hits > 0`
  // keeps it from being met.
  const isDone = (when: string) => {
    const meant = marksMeant(when);
    if (meant.length) return meant.some(mark => marks.includes(mark));
    const topics = topicsOf(when, names);
    const hits = topics.filter(topic => [...words].some(word => isAkin(word, topic))).length;
    return hits > 0 && hits >= topics.length / 2;
  };
  // Alternatives joined by "or" or a comma need just one to be done, but success or failure is
  // judged on the whole condition.
  const isMet = ({ when }: Rule) => isDecided(when) && when.split(/,? or |, /).some(isDone);
  const met = rules.filter(isMet);
  const sum = met.reduce((sum, { way, amount }) => sum + (amount ?? stepOf(stat)) * (way === 'up' ? 1 : -1), 0);
  // Time goes on whatever somebody does, and no slower than their author has an evening last.
  if (isClock(stat)) return Math.min(sum, -Math.ceil(((stat.max ?? 0) - (stat.min ?? 0)) / LONGEST_CLOCK));
  // Written rules rule out the guess below even when none of them is met; the sum is then 0.
  if (rules.length) return sum;
  const [, moves] = usual.find(([name]) => name.test(stat.name)) ?? [];
  const isMoved = (way: Way) => marks.some(mark => moves?.[way]?.test(mark));
  return isMoved('up') ? stepOf(stat) : isMoved('down') ? -stepOf(stat) : 0;
}

/** "If Health reaches 0 you die": what an author has come of a stat at its end. */
export function limitsIn(
  directions: readonly string[],
  schema: StatSchema,
): { stat: string; at: number; ending: Ending }[] {
  return schema.flatMap(({ name, type }) => {
    if (type !== 'number') return [];
    // The first direction that names the stat and has a limit is used; later ones about the same
    // stat are ignored.
    const found = directions.find(text => text.toLowerCase().includes(name.toLowerCase()) && limit.test(text));
    const [, at = '0', follows = ''] = (found && limit.exec(found)) || [];
    if (!found || !follows) return [];
    // For "If Health reaches 0 you die", the rest " you die" becomes "You die", which serves as
    // the epilogue and as the end of the text.
    const told = follows.replace(/^[, ]*(?:then )?/, '').replace(/^\p{Ll}/u, letter => letter.toUpperCase());
    const ending: Ending = {
      type: 'tragic',
      title: `The End of ${name}`,
      text: `There is no ${name.toLowerCase()} left. ${told}`,
      epilogue: told,
    };
    return [{ stat: name, at: /zero/i.test(at) ? 0 : Number(at), ending }];
  });
}
/**
 * This has no `g` flag, because the pattern is shared by `test` and `exec`, and a remembered
 * position would make the second call miss.
 */
const limit = /\b(?:reaches|hits|drops to|falls to|gets to|goes to|is at|is) (0|zero|\d+)\b(.+)$/i;

/**
 * The names of the stats a finished call has changed, read from its JSON result. A call without a
 * result has changed none.
 */
const changedBy = ({ result = '{}' }: ToolCall): string[] => {
  const { changes = [] } = JSON.parse(result) as { changes?: { stats?: { name: string }[] }[] };
  return changes.flatMap(({ stats = [] }) => stats.map(({ name }) => name));
};

/** Where the player is, their last words say. */
const LATELY = 12;

/** What the dice have decided in a reply. */
const rolledIn = (steps: readonly Step[]): string[] =>
  steps.flatMap(step => {
    if (!('call' in step) || step.call.name !== 'roll_dice') return [];
    const { rolls = [] } = JSON.parse(step.call.result ?? '{}') as { rolls?: { success?: boolean }[] };
    // One successful roll among several counts as won. A call without any rolls counts as failed.
    return ['dared', rolls.some(({ success }) => success) ? 'won' : 'failed'];
  });

/** A reply with what it does to the player's sheet, as the story's own stats say. */
export function withSheet(turn: Turn, steps: Step[], directions: readonly string[]): Step[] {
  const schema = turn.storyline.statSchema ?? [];
  const typed = turn.messages.at(-1);
  if (
    !schema.length ||
    !turn.functions.includes('update_character_stats') ||
    typed?.role !== 'user' ||
    turn.mode === 'ooc'
  )
    return steps;
  const hasEnded = steps.some(step => 'call' in step && step.call.name === 'end_story');
  if (hasEnded) return steps;
  const reply = steps.flatMap(step => ('say' in step ? step.say : [])).join('');
  const text = textOf(typed);
  const marks = [...marksOf(text, reply, reply.length > 160), ...rolledIn(steps)];
  const words = wordsOf(text);
  const names = ['player', 'user', ...(turn.storyline.characterSnapshots ?? []).map(({ name = '' }) => name)];
  // The slice comes before the filter, so the limit counts messages of both sides, and fewer than
  // that many are the player's.
  const lately = turn.messages.slice(-LATELY).filter(({ role }) => role === 'user').map(textOf).join('\n');
  // The dice have seen to these.
  const moved = new Set(
    steps.flatMap(step => ('call' in step && step.call.name === 'update_character_stats' ? changedBy(step.call) : [])),
  );
  const clock = clockIn(schema);
  // "It’s five o’clock" is true from then on.
  const isOut = clock !== undefined && reply.includes(clock.told.replace(/\.$/, ''));
  // These are differences, not new values. A stat that stays the same is left out.
  const stats = Object.fromEntries(
    schema
      .filter(({ type }) => type === 'number')
      .flatMap(stat => {
        const now = Number(
          turn.characterState?.[turn.player._id]?.stats?.find(({ name }) => name === stat.name)?.base ?? stat.defaultValue,
        );
        // The order decides. A clock whose end the reply has told is moved exactly onto it, from
        // 12 to 0 by -12, even if a call has changed it already. Other stats changed by a call are
        // left alone, so that they don't move twice.
        const by = isOut && stat.name === clock.name
          ? clock.at - now
          : moved.has(stat.name)
          ? 0
          : (placed(stat, lately, now) ?? movedBy(stat, marks, words, names, directions));
        return by ? [[stat.name, by]] : [];
      }),
  );
  // The latest state in the steps has precedence over that of the turn, or the changes already
  // made within this reply would be overwritten.
  const before = steps.findLast(step => 'fields' in step && step.fields.characterState);
  const states: CharacterStates =
    (before && 'fields' in before && before.fields.characterState) || turn.characterState || {};
  const id = `call-${turn.messages.length}-${turn.attempt}-sheet`;
  const changed = Object.keys(stats).length
    ? changeSheet(id, { why: text.slice(0, 120), stats }, turn.player, states, schema)
    : undefined;
  // Nobody wants to be told with every word that time goes on: only when a quarter of it is gone.
  const isNews = schema.some(stat => {
    const by = stats[stat.name];
    if (!by || moved.has(stat.name)) return false;
    if (stat.name !== clock?.name && !isPlaced(stat)) return true;
    const { min = 0, max = 0 } = stat;
    const now = Number(states[turn.player._id]?.stats?.find(({ name }) => name === stat.name)?.base ?? stat.defaultValue);
    // With a range of 100, going from 52 to 48 leaves the third quarter for the second and is
    // news; from 48 to 44 is not. The `|| 1` avoids dividing by zero when both ends are equal.
    const quarter = (value: number) => Math.ceil(((value - min) / (max - min || 1)) * 4);
    return quarter(now) !== quarter(now + by);
  });
  // The call is added only if it is news, but the new state goes along with any change.
  const all = changed
    ? [...steps, ...(isNews ? [{ call: changed.call }] : []), { fields: { characterState: changed.states } }]
    : steps;
  const sheet = (changed?.states ?? states)[turn.player._id];
  const over = limitsIn(directions, schema).find(({ stat, at }) => {
    const value = sheet?.stats?.find(({ name }) => name === stat)?.base;
    return value !== undefined && Number(value) <= at;
  });
  if (!over) {
    const before = (name: string, fallback?: string) =>
      Number(states[turn.player._id]?.stats?.find(one => one.name === name)?.base ?? fallback);
    const news = schema.flatMap(stat => {
      const now = Number(sheet?.stats?.find(({ name }) => name === stat.name)?.base);
      const was = before(stat.name, stat.defaultValue);
      // A missing value becomes NaN and brings no news. Neither does the clock once it is at its
      // minimum.
      if (Number.isNaN(now) || Number.isNaN(was) || clockIn(schema)?.name === stat.name && now <= (stat.min ?? 0)) return [];
      // Told only on crossing: from 12 to 9 passes 10, while from 10 to 9 doesn't tell it again.
      return turnsOf(stat).flatMap(({ at, told }) => ((was < at && now >= at) || (was > at && now <= at) ? told : []));
    });
    return news.length ? [...all, { say: `\n\n${news.join(' ')}` }] : all;
  }
  // The closing text is said in any case, but the call that ends the story is added only if the
  // turn offers that function.
  return [
    ...all,
    { say: `\n\n${over.ending.text}` },
    ...(turn.functions.includes('end_story') ? [{ call: endStory(`${id}-end`, over.ending) }] : []),
  ];
}
