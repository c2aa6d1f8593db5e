import { createHash } from 'node:crypto';
import { withoutSecrets } from '../../feeds/secrets';
import type { Step } from '../page';
import { inPerson } from '../person';
import { type Turn, textOf } from '../turn';
import type { Written } from '.';
import { inOtherOrder } from './reordered';

/** As many words in a row are somebody's own. */
const RUN = 4;
const words = /[\p{L}\p{M}\p{N}]+(?:[’'][\p{L}\p{M}]+)*/gu;
/** What is said, told or asked in one breath. */
const breaths = /[^.!?\n“”„«»"*。！？「」]+/gu;

/** Whoever tells of themselves says "my" where their author has written "her". */
const people =
  /^(?:i|me|you|he|him|she|her|they|them|we|us|it|user|my|your|his|their|our|its|mine|yours|hers|theirs|ours|(?:my|your|him|her|it)self|themselves)$/;
const joints =
  /^(?:of|in|on|at|to|from|with|by|for|under|over|behind|before|after|above|below|beneath|into|onto|through|between|beside|near|inside|outside|around|against|about|without|until|since|during|and|or|but|because|so|that|who|whom|whose|which|where|when|while|if|as|than|is|are|am|was|were|be|been|being|has|have|had|does|do|did|down|up|away|back|out|off|will|would|can|could|may|might|must|should|not|also|there|then|\p{L}+self|\p{L}+selves)$/u;
const openings = /^(?:the|an?|my|your|his|her|their|our|its|this|these|those|some|every|each|no)$/;

const keyOf = (word: string) => {
  const lower = word.toLowerCase().replaceAll('’', "'");
  return people.test(lower) ? '-' : lower === 'has' ? 'have' : lower.replace(/(?<=..)e?s$/, '');
};
const isTelling = (key: string) => key !== '-' && !joints.test(key) && !openings.test(key);

/** Every few words of a text in a row, as they are whoever says them. */
function runsOf(text: string): string[] {
  const keys = [...text.matchAll(words)].map(([word]) => keyOf(word));
  return keys.slice(RUN - 1).flatMap((_, i) => {
    const run = keys.slice(i, i + RUN);
    return run.filter(isTelling).length > 1 ? run.join(' ') : [];
  });
}

function* textsIn(value: unknown): Generator<string> {
  if (typeof value === 'string') yield value;
  else if (typeof value === 'object' && value !== null) for (const one of Object.values(value)) yield* textsIn(one);
}

const runsIn = (texts: Iterable<string>) =>
  new Set([...texts].flatMap(text => text.match(breaths) ?? []).flatMap(runsOf));

/** What everybody may read of a story, and what has been opened in the course of it. */
const openIn = ({ storyline, codex = [] }: Turn) => [
  withoutSecrets(null, storyline),
  codex.filter(({ hidden, unlockable, isRead }) => !hidden && (!unlockable || isRead)),
];

function runsOfSecrets(turn: Turn): Set<string> {
  const open = new Set(textsIn(openIn(turn)));
  const hidden = runsIn([...textsIn(turn.storyline)].filter(text => !open.has(text)));
  if (hidden.size) for (const run of runsIn(open)) hidden.delete(run);
  return hidden;
}

interface Hidden {
  /** Every few words that are told to nobody in a row. */
  runs: ReadonlySet<string>;
  /** By how it is told, what the tale itself has to say, as it is told to a player of this name. */
  whole?: { player: string; breaths: ReadonlyMap<string, string> };
}

/** As many stories are kept ready at once. */
const MOST_KEPT = 50;
const kept = new Map<string, Hidden>();

function hiddenIn(turn: Turn): Hidden {
  const opened = turn.codex?.filter(({ unlockable, isRead }) => unlockable && isRead).map(({ slug }) => slug);
  const key = createHash('sha256')
    .update(JSON.stringify([turn.storyline, opened]))
    .digest('base64');
  const hidden = kept.get(key) ?? { runs: runsOfSecrets(turn) };
  kept.delete(key);
  kept.set(key, hidden);
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value!);
  return hidden;
}

const edges = /^[\s,;:–—-]*|[\s,;:–—-]*$/gu;

/** A text with every breath of it as it may be told. */
const breathed = (text: string, told: (breath: string) => string) =>
  text.replace(breaths, breath => {
    const core = breath.replace(edges, '');
    const other = core && told(core);
    return other === core ? breath : breath.replace(core, () => other);
  });

const isChoice = (text: string) => /^\s*\d+\. /.test(text);

const inLines = (text: string, told: (breath: string) => string) =>
  text
    .split('\n')
    .map(line => (isChoice(line) ? line : breathed(line, told)))
    .join('\n');

/** Every text of a record. */
const inAll = <Value>(value: Value, told: (text: string) => string): Value =>
  typeof value === 'string'
    ? (told(value) as Value)
    : Array.isArray(value)
      ? (value.map(one => inAll(one, told)) as Value)
      : typeof value === 'object' && value !== null
        ? (Object.fromEntries(Object.entries(value).map(([key, one]) => [key, inAll(one, told)])) as Value)
        : value;

const persons = ['2nd', '1st', '3rd'] as const;

/** What the tale has to say, by how it is told. */
function breathsOf({ tale, stages, people }: Written, player: string, anew: (breath: string) => string) {
  const whole = new Map<string, string>();
  const learn = (breath: string) => {
    const told = anew(breath);
    if (told !== breath) whole.set(told, breath);
    return breath;
  };
  for (const text of textsIn([tale, stages, people.map(({ secrets }) => secrets)]))
    for (const person of persons)
      inLines(
        inPerson(
          text.replaceAll('{{user}}', () => player),
          person,
          player,
        ),
        learn,
      );
  return whole;
}

/**
 * What an author keeps from everybody comes out in play, and never word for word: it is told in another order. The tale
 * knows what it has told by its words, so the turn that it works with has them, and `outside` has none. In other languages
 * than English there are only the author's.
 */
export function retold(turn: Turn, written: Written): { turn: Turn; outside: (steps: Step[]) => Step[] } {
  const { messages, player, storyline } = turn;
  const hidden = (storyline.languageCode ?? 'en').startsWith('en') ? hiddenIn(turn) : undefined;
  if (!hidden?.runs.size) return { turn, outside: steps => steps };
  const told = (breath: string, said?: ReadonlySet<string>) =>
    runsOf(breath).some(run => hidden.runs.has(run) && !said?.has(run)) ? inOtherOrder(breath) : breath;
  if (hidden.whole?.player !== player.name)
    hidden.whole = { player: player.name, breaths: breathsOf(written, player.name, breath => told(breath)) };
  const { breaths: whole } = hidden.whole;
  const inFull = (breath: string) => whole.get(breath) ?? breath;
  // What has been said or offered is no secret: "You open the iron door."
  const offered = messages.flatMap(message => textOf(message).match(/^\d+\. .+$/gm) ?? []);
  const said = runsIn([...offered, ...messages.slice(-1).map(textOf)]);
  const anew = (text: string) => inLines(text, breath => told(breath, said));
  return {
    turn: {
      ...turn,
      messages: messages.map(message =>
        message.role === 'assistant'
          ? {
              ...message,
              choices: message.choices.map(choice => ({ ...choice, content: inLines(choice.content ?? '', inFull) })),
            }
          : message,
      ),
    },
    outside: steps =>
      steps.map(step => {
        if ('say' in step) return { say: anew(step.say) };
        // What is opened is read there, word for word.
        if (!('call' in step) || /_codex$/.test(step.call.name)) return step;
        const { arguments: args, result, display } = step.call;
        return {
          call: {
            ...step.call,
            ...(args && { arguments: JSON.stringify(inAll(JSON.parse(args), anew)) }),
            ...(result && { result: JSON.stringify(inAll(JSON.parse(result), anew)) }),
            ...(display && { display: inAll(display, anew) }),
          },
        };
      }),
  };
}
