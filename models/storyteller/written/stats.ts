/*
 * Changes the player's stats after a reply, by rules that the author wrote in plain English. The
 * player's message, the reply and the dice are boiled down to marks such as “kind”, “hurt” or
 * “failed”; calculateStatChange compares these and the words of the message with the rules parsed
 * from the stat's texts and the story's directions. addStatChanges ties it together: it appends
 * the new states to the reply, then either an ending, if a stat has reached a deadly limit, or the
 * narration of thresholds that were just crossed.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StatDefinition, StatSchema } from '@/types/functions';
import type { ToolCall } from '@/types/message';
import type { CharacterStates } from '../../../src/types/snapshots';
import type { SampleStoryEnding } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { isRelatedWord, meaningfulWordsOf, parseMessage } from '../reading';
import type { ReplyPart } from '../replyInProgress';
import { changeCharacterSheet, createStoryEndingToolCall } from '../tools';
import { type Turn, textOfMessage } from '../turn';
import {
  countdownChangePerTurn,
  deadlyConsequencePattern,
  findStatEffects,
  findStoryEndingCountdown,
  isCountdownStat,
  isCountdownWorthMentioning,
} from './countdownStats';
import { findExpressedAttitudes, findRequiredAttitudes } from './playerAttitudes';
import { closing } from './plot';
import { findMainWordsOfSentence } from './statementKinds';

type Way = 'up' | 'down';

const up = /\b(?:goes? up|ris(?:es?|ing)|increas(?:es?|ing)|gains?|grows?|higher|adds?|earn(?:s|ed)?|plus|up)\b/iu;
const down =
  /\b(?:goes? down|falls?|drops?|decreas(?:es?|ing)|los(?:es?|t)|shrinks?|lower|costs?|minus|sinks?|down)\b/iu;
/**
 * The first group holds what follows a word such as “when”, the second a whole phrase such as
 * “every turn”. The lookahead keeps “by 5” and “for good” from being read as conditions.
 */
const condition =
  /\b(?:when(?:ever)?|if|each time|every time|after|for|with|by) (?!\d|good\b)(.+)$|\b((?:every|each|per) (?:turn|hour|message|reply|scene|day|round|minute|evening|night|morning|sunset|sundown)(?: (?:outside|outdoors|inside|indoors|under ?water|(?:in|at|near|by) the \p{L}+))?|(?:at|near|beside) the \p{L}+|(?:slowly|constantly|steadily|all the time|over time))\b/iu;

interface Rule {
  way: Way;
  amount?: number;
  when: string;
}

/**
 * “Goes down by 5 when Ada is insulted, and rises every turn.” is cut before “rises” and gives two
 * rules: down 5 for “Ada is insulted”, and up without an amount for “every turn”.
 */
function parseStatRules(written: string): Rule[] {
  const rules: Rule[] = [];
  for (const sentence of written.split(/(?<=[.;!])\s+|\n/))
    for (const clause of sentence.split(
      /, (?:and |but )?(?=(?:it )?(?:goes|falls|drops|decreases|loses|rises|increases|gains|sinks|up|down)\b)| (?:and|but) (?=(?:it )?(?:goes|falls|drops|decreases|loses|rises|increases|gains|sinks|up|down)\b)/iu,
    )) {
      const [, when, always] = condition.exec(clause) ?? [];
      // Only the part before the condition may set direction and amount, so a number or an “up”
      // within the condition isn't mistaken for them.
      const head = clause.slice(0, when ? clause.length - when.length : undefined);
      // Down is tested first, because a loss can contain the other word: “Falls up to 5 when you
      // lie”.
      const way = down.test(head) ? 'down' : up.test(head) ? 'up' : undefined;
      const amount = /\b(\d+)\b/.exec(head)?.[1];
      // Without both a direction and a condition, a clause is mere description and makes no rule.
      if (way && (when || always))
        rules.push({ way, when: always ?? when!, amount: amount ? Number(amount) : undefined });
    }
  return rules;
}

const counted = { a: 1, one: 1, two: 2, three: 3, 'a few': 3, four: 4, five: 5, ten: 10 };
/**
 * Brings its own capturing group, which counts in the order of the groups wherever it is inserted.
 */
const number = String.raw`(\d+|a few|one|two|three|four|five|ten)`;
const amountOf = (said: string) => counted[said as keyof typeof counted] ?? Number(said);

/**
 * Wordings that put a price on an action: “Each lie costs 5” becomes down 5 for “lie”, and “A kind
 * word adds 3” becomes up 3 for “kind word”. The g flag is required, since matchAll throws without
 * it.
 */
const pricesOfActions: [RegExp, (match: RegExpExecArray) => Rule][] = [
  [
    new RegExp(`(?:^|, |; )(?:every |each |an? |the )?([^,.;]{3,40}?) (?:costs?|takes?) ${number}\\b`, 'giu'),
    ([, when = '', amount = '']) => ({ way: 'down', when, amount: amountOf(amount) }),
  ],
  [
    new RegExp(
      `(?:^|, |; )(?:every |each |an? |the )?([^,.;]{3,40}?) (?:is|adds|gives) (plus|minus)? ?${number}\\b`,
      'giu',
    ),
    ([, when = '', sign = 'plus', amount = '']) => ({
      way: sign === 'minus' ? 'down' : 'up',
      when,
      amount: amountOf(amount),
    }),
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
const pricesIn = (written: string) =>
  pricesOfActions.flatMap(([words, rule]) => [...written.matchAll(words)].map(rule));

/**
 * Fallback for stats without any rule of their own. The patterns on the right are tested against
 * marks, not against the message. The first matching name wins, so “Lifetime” is treated as
 * health, not as time.
 */
const defaultRulesByStatName: [RegExp, Partial<Record<Way, RegExp>>][] = [
  [
    /trust|love|affection|friend|relation|heart|bond|romance|reputation|respect|mood|morale|loyal|happiness/i,
    { up: /kind/, down: /rude/ },
  ],
  [/health|^hp$|life|stamina|energy|wounds?/i, { up: /healed/, down: /hurt/ }],
  [/sanity|calm|courage|hope|nerves?/i, { up: /kind/, down: /hurt|told/ }],
  [/suspicion|stress|fear|danger|heat|wanted|alarm|anger/i, { up: /rude|stolen/, down: /kind/ }],
  [/time|hours?|days?|oxygen|air|fuel|battery|food|water|light/i, { down: /always/ }],
  [/clues?|evidence|progress|knowledge|experience|^xp$|research/i, { up: /told/ }],
  [/gold|money|coins?|cash|credits?|silver|dollars?|pounds?|euros?/i, { up: /stolen/, down: /paid/ }],
];

/**
 * “always” is included whatever happens, so that rules for every turn have a mark to match. “told”
 * depends only on isNew, which the caller derives from the length of the reply.
 */
const describeMessageAndOutcome = (typedText: string, reply: string, isNew: boolean): string[] => [
  'always',
  ...findExpressedAttitudes(parseMessage(typedText)),
  ...(/\bnot unhurt\b/.test(reply) ? ['hurt'] : []),
  ...(isNew ? ['told'] : []),
  ...(eerie.test(reply) ? ['eerie'] : []),
];

const eerie =
  /\b(?:ghosts?|blood|dead|corpse|skeleton|scream\p{L}*|lights? go(?:es)? out|by (?:itself|themselves)|drown\p{L}*|although (?:nobody|no one)|haunted|monster|wolf|wolves|grave|dripping|shadow)\b/iu;

/**
 * A tenth of the range, but at least 1: a stat from 0 to 100 moves by 10, one from 0 to 3 by 1.
 * Without a maximum there is no range to divide, so it is 1 too.
 */
const stepOf = ({ min = 0, max }: StatDefinition) =>
  max === undefined ? 1 : Math.max(1, Math.round((max - min) / 10));

/** "Every hour" doesn't apply to each message. */
const slowly = /^(?:every|each|per) (?:hour|day|evening|night|morning)\b/i;
/**
 * Every third message of the player lets the slow rules apply, including those for a day or a
 * night.
 */
const MESSAGES_PER_HOUR = 3;

function calculateStatChange(
  stat: StatDefinition,
  marks: readonly string[],
  words: ReadonlySet<string>,
  names: readonly string[],
  directions: readonly string[],
  isLater: boolean,
): number {
  const plain = new RegExp(`(?<!\\p{L})${escapeRegExp(stat.name)}(?!\\p{L})`, 'iu');
  // Sentences about a limit are left out, because they tell what happens at a value, not how the
  // stat moves. findStatLimitEndings reads those.
  const written = [
    stat.description,
    stat.instruction,
    ...directions.filter(text => plain.test(text) && !limit.test(text)),
  ];
  const seen = new Set<string>();
  const once = (all: Rule[]) =>
    all.filter(({ way, amount, when }) => {
      // The same rule often stands in the description and again in the instruction. Comparing main
      // words instead of the full text catches it in slightly different wording, so it is charged
      // once.
      const key = [way, amount, ...findMainWordsOfSentence(when)].join(' ');
      return !seen.has(key) && Boolean(seen.add(key));
    });
  const prices = written.flatMap(text => pricesIn(text ?? ''));
  // A single price in any of the texts turns off the looser parser for all of them, since both
  // could read the same sentence and count it twice.
  const rules = once(prices.length ? prices : written.flatMap(text => parseStatRules(text ?? '')));
  /** Whether the outcome is the one that the rule requires: "After a failed lie" applies only if the lie failed. */
  const isDecided = (when: string) =>
    /\b(?:fail\p{L}*|unsuccessful|lost|caught|badly)\b/iu.test(when)
      ? marks.includes('failed')
      : /\b(?:succe\p{L}+|won|wins?)\b/iu.test(when)
        ? marks.includes('won')
        : true;
  // A recognized attitude decides alone. Otherwise at least half of the condition's main words
  // must be related to words in the message: of three, two are needed. Character names don't
  // count, and a condition with no words left is not met.
  const isDone = (when: string) => {
    const meant = findRequiredAttitudes(when);
    if (meant.length) return meant.some(mark => marks.includes(mark));
    const topics = findMainWordsOfSentence(when, names);
    const hits = topics.filter(topic => [...words].some(word => isRelatedWord(word, topic))).length;
    return hits > 0 && hits >= topics.length / 2;
  };
  // After a failed roll a stat can't rise, unless the condition itself speaks of failing or
  // losing. Of alternatives joined by “or”, one is enough.
  const isMet = ({ when, way }: Rule) =>
    (isLater || isCountdownStat(stat) || !slowly.test(when)) &&
    isDecided(when) &&
    !(way === 'up' && marks.includes('failed') && !/fail|lose|lost/i.test(when)) &&
    when.split(/,? or |, /).some(isDone);
  const met = rules.filter(isMet);
  const sum = met.reduce((sum, { way, amount }) => sum + (amount ?? stepOf(stat)) * (way === 'up' ? 1 : -1), 0);
  const isTimed = met.some(
    ({ when, amount }) => amount !== undefined && findRequiredAttitudes(when).includes('always'),
  );
  // A numbered rule for every turn already contains the passing of time, so its sum stands.
  // Otherwise the lower value is taken instead of adding both: with −1 per turn, a sum of 0
  // becomes −1 and a sum of −5 stays −5.
  if (isCountdownStat(stat)) return isTimed ? sum : Math.min(sum, countdownChangePerTurn(stat));
  // Written rules shut out the defaults even if none of them is met and the sum is 0.
  if (rules.length) return sum;
  const [, moves] = defaultRulesByStatName.find(([name]) => name.test(stat.name)) ?? [];
  const isMoved = (way: Way) => marks.some(mark => moves?.[way]?.test(mark));
  return isMoved('up') ? stepOf(stat) : isMoved('down') ? -stepOf(stat) : 0;
}

/**
 * “If health reaches 0, you wake in the mill.” gives an ending at 0 with the text “There is no
 * health left. You wake in the mill.”
 */
export function findStatLimitEndings(
  directions: readonly string[],
  schema: StatSchema,
): { stat: string; at: number; ending: SampleStoryEnding }[] {
  return schema.flatMap(stat => {
    const { name, type, min = 0, max } = stat;
    if (type !== 'number') return [];
    const written = directions
      .filter(text => text.toLowerCase().includes(name.toLowerCase()))
      .flatMap(text => {
        const [, at, follows = ''] = limit.exec(text) ?? [];
        return at
          ? { at: /zero/i.test(at) ? 0 : Number(at), narration: follows.replace(/^[,:. ]*(?:then )?/, '') }
          : [];
      });
    const deadly = findStatEffects(stat).filter(one => deadlyConsequencePattern.test(one.narration));
    // The author's directions come before the effects in the stat's own texts. Only the ends of
    // the range finish the story; a limit of 50 on a scale from 0 to 100 is ignored here.
    const end = [...written, ...deadly].find(({ at }) => at === min || at === max);
    if (!end) return [];
    const { at } = end;
    const narration = upperFirst(end.narration) || closing;
    const ending: SampleStoryEnding = {
      type: 'tragic',
      title: `The End of ${name}`,
      text: at > 0 ? narration : `There is no ${name.toLowerCase()} left. ${narration}`,
      epilogue: narration,
    };
    return [{ stat: name, at, ending }];
  });
}
/**
 * Captures the value and the text after it. It has no g flag, so test and exec can share it
 * without carrying over a position.
 */
const limit =
  /\b(?:reaches|hits|drops to|falls to|gets to|goes to|(?:if|when|once) [^,.]{1,60} is(?: at)?) (0|zero|\d+)\b(.+)$/i;

const changedBy = ({ result = '{}' }: ToolCall): string[] => {
  const { changes = [] } = JSON.parse(result) as { changes?: { stats?: { name: string }[] }[] };
  return changes.flatMap(({ stats = [] }) => stats.map(({ name }) => name));
};

/**
 * One success among the rolls of a call makes it “won”; a call without rolls counts as “failed”.
 * Several calls can leave both marks in the same turn.
 */
const findDiceResults = (steps: readonly ReplyPart[]): string[] =>
  steps.flatMap(step => {
    if (!('call' in step) || step.call.name !== 'roll_dice') return [];
    const { rolls = [] } = JSON.parse(step.call.result ?? '{}') as { rolls?: { success?: boolean }[] };
    return ['dared', rolls.some(({ success }) => success) ? 'won' : 'failed'];
  });

export function addStatChanges(turn: Turn, steps: ReplyPart[], directions: readonly string[]): ReplyPart[] {
  const { messages, player, storyline, characterState, mode } = turn;
  const schema = storyline.statSchema ?? [];
  const hasEnded = steps.some(step => 'call' in step && step.call.name === 'end_story');
  if (!schema.length || !turn.functions.includes('update_character_stats') || mode === 'ooc' || hasEnded) return steps;
  const typedText = messages.at(-1)?.role === 'user' ? textOfMessage(messages.at(-1)) : '';
  const reply = steps.flatMap(step => ('say' in step ? step.say : [])).join('');
  const marks = typedText
    ? [...describeMessageAndOutcome(typedText, reply, reply.length > 160), ...findDiceResults(steps)]
    : [];
  const words = meaningfulWordsOf(typedText);
  const names = ['player', 'user', ...(storyline.characterSnapshots ?? []).map(({ name = '' }) => name)];
  // Stats that a tool call in this reply has already changed are skipped below, or the same event
  // would count twice.
  const statsChangedByDice = new Set(
    steps.flatMap(step => ('call' in step && step.call.name === 'update_character_stats' ? changedBy(step.call) : [])),
  );
  // The last states within the reply are newer than those of the turn; starting from the older
  // ones would undo what earlier steps changed.
  const before = steps.findLast(step => 'fields' in step && step.fields.characterState);
  const states: CharacterStates =
    (before && 'fields' in before && before.fields.characterState) || characterState || {};
  const valueIn = (all: CharacterStates, { name, defaultValue }: StatDefinition) =>
    Number(all[player._id]?.stats?.find(one => one.name === name)?.base ?? defaultValue);
  const clock = findStoryEndingCountdown(schema);
  const isLater = messages.filter(({ role }) => role === 'user').length % MESSAGES_PER_HOUR === 0;
  const changes = schema.flatMap(stat => {
    // If the player only continues, no stat changes except the countdown.
    if (stat.type !== 'number' || statsChangedByDice.has(stat.name) || (!typedText && stat.name !== clock?.name))
      return [];
    const now = valueIn(states, stat);
    // A time mentioned in the reply sets the countdown: "It’s five o’clock".
    const isOut = stat.name === clock?.name && reply.includes(clock.narration.replace(/\.$/, ''));
    // When the reply already narrates the end of the countdown, the change is the whole remaining
    // distance: from 4 to an end at 0 it is −4.
    const by = isOut ? clock.at - now : calculateStatChange(stat, marks, words, names, directions, isLater);
    return by ? [{ stat, now, by }] : [];
  });
  const id = `call-${messages.length}-${turn.attempt}-sheet`;
  const stats = Object.fromEntries(changes.map(({ stat, by }) => [stat.name, by]));
  const changed = changes.length
    ? changeCharacterSheet(id, { why: typedText.slice(0, 120) || 'Time goes on', stats }, player, states, schema)
    : undefined;
  const isNews = changes.some(({ stat, now, by }) => isCountdownWorthMentioning(stat, now, by));
  // The states are stored after any change, but the tool call is added only if
  // isCountdownWorthMentioning accepts one of the changes.
  const all = changed
    ? [...steps, ...(isNews ? [{ call: changed.call }] : []), { fields: { characterState: changed.states } }]
    : steps;
  const after = changed?.states ?? states;
  // The upper limit is reached from below and the lower one from above: on a scale from 0 to 100,
  // an ending at 100 needs 100 or more, one at 0 needs 0 or less.
  const over = findStatLimitEndings(directions, schema).find(({ stat, at }) => {
    const value = after[player._id]?.stats?.find(({ name }) => name === stat)?.base;
    const { max, min = 0 } = schema.find(({ name }) => name === stat) ?? {};
    return value !== undefined && (at === max && at > min ? Number(value) >= at : Number(value) <= at);
  });
  // Returns before the thresholds are looked at, so the ending is the last thing told.
  if (over)
    return [
      ...all,
      { say: `\n\n${over.ending.text}` },
      ...(turn.functions.includes('end_story') ? [{ call: createStoryEndingToolCall(`${id}-end`, over.ending) }] : []),
    ];
  // The text for the end of the countdown belongs to the last scene.
  const news = changes.flatMap(({ stat, now: was }) => {
    // Compares the values before and after, so a threshold is told when it is crossed, in either
    // direction: from 12 to 8 passes 10, but staying at 8 doesn't repeat it.
    const now = valueIn(after, stat);
    return findStatEffects(stat).flatMap(({ at, narration }) =>
      narration !== clock?.narration && ((was < at && now >= at) || (was > at && now <= at)) ? narration : [],
    );
  });
  return news.length ? [...all, { say: `\n\n${news.join(' ')}` }] : all;
}
