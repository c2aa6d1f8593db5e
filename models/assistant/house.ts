import { languageOf } from '../language/languageOf';
import { lowerFirst, upperFirst } from '../language/pronouns';
import { createChance } from '../storyteller/chance';
import { alter } from './altering';
import type { Form } from './form';
import type { Ask, Helper } from './helper';
import { madeFor } from './newcomer';
import { type Desk, goOn, type Plan, personaIn, spoken } from './plan';
import { plans } from './plans';
import { aboutThem, callingIn, type Facts, isTold, noFacts, readFacts, type Topic } from './reading';
import type { Wishes } from './reading/change';
import { changesIn, changesOf } from './reading/changesIn';
import { isGenderAlone } from './reading/who';
import { roleIn, tell } from './telling';
import { callTool } from './tools';
import { wishIn } from './wishes';
import { inventions } from './words/figures';
import { type Question, sayings } from './words/sayings';

/**
 * The built-in assistant, which needs neither a model nor a network. It parses the message, fills in the form and asks
 * the next question.
 */
export const house: Helper = async function* (ask) {
  const { thought, calls = [], say, emotion, memory = {}, isTalk } = planFor(ask);
  yield { type: 'reasoning', text: thought };
  const results: { error?: string }[] = [];
  for (const [i, [name, args]] of calls.entries()) {
    results.push(yield* callTool(ask.tools, `call-${ask.memory.said.length}-${i}`, name, JSON.stringify(args)));
  }
  yield { type: 'delta', text: say(results).filter(Boolean).join('\n\n') };
  const isFree = !isTalk && results.every(({ error }) => error);
  return { emotion: results.some(({ error }) => error) ? 'embarrassment' : emotion, memory, isFree };
};

/** Questions that expect a free answer; the others expect yes or no. */
const topics: Partial<Record<Question, 'wants' | 'ties' | 'secret'>> = {
  wants: 'wants',
  ties: 'ties',
  secret: 'secret',
};

function planFor(ask: Ask): Plan {
  const { message, memory, form } = ask;
  const chance = createChance(ask.id, memory.said.length);
  const desk: Desk = {
    ask,
    chance,
    say: (lines, persona) => spoken(chance.pick([lines].flat()), persona, form),
  };
  const known = memory.hasBegun ? personaIn(desk).gender : undefined;
  const own = readFacts(message, known);
  const wish = wishIn(message, memory.asked, isTold(own));
  const topic = memory.asked && topics[memory.asked];
  const isSomebody = memory.hasBegun || Boolean(form.name.trim() || form.description.trim());

  const language = languageOf(message, 'en');
  if (language && language !== 'en' && !own.name) {
    return { thought: 'That is not English.', say: () => [sayings.foreign], emotion: 'flustered' };
  }
  if (topic && wish === 'invent') {
    const made = chance.pick(inventions[topic]).replaceAll('{cast}', () => form.story?.cast[0] ?? 'somebody here');
    return tell(desk, { ...noFacts(), [topic]: [made] }, topic);
  }
  const wishes = /^(?:undo|again|polish|sheet)$/.test(wish ?? '') ? undefined : changesIn(message, form.name.trim());
  if (isSomebody && wishes && !isAnswer(wishes, memory.asked, message, form)) return alter(desk, wishes);
  // "Give me a knight" asks for a new persona; "give her a knife" changes the current one.
  const isOrder = !described.test(message) && !(own.phrase && callingIn(own.phrase));
  if (!isSomebody && wishes && isOrder && (!wish || wish === 'yes')) return madeFor(desk, wishes) ?? unclear(desk);
  // An existing scene is replaced only when the user asks for a new one.
  const isNewScene = !form.scenario.trim() || /\b(?:new|another|different|write|draft|again)\b/i.test(message);
  if (wish === 'scene' && !isNewScene) return unclear(desk);
  const plan = wish && plans[wish];
  if (plan) return plan(desk);
  if (isSomebody && vague.test(message)) return unclear(desk);
  if (wish === 'no') return { ...goOn(desk, sayings.stays), isTalk: true };
  if (topic && !wish && !own.phrase && !own.name) return tell(desk, answerTo(topic, message, own), topic);
  // "A nervous robot" describes a new persona; "she is a robot" changes the current one.
  const isOther =
    memory.hasBegun && own.phrase && !isGenderAlone(own.phrase) && !/^(?:she|he|they|her|his)\b/i.test(message);
  if (isOther) return tell(desk, own, undefined, { facts: noFacts(), take: memory.take + 1 });
  // With an existing persona, only new details are written. Unknown commands don't count as details.
  const isTelling =
    /^(?:an?|the|with|who|and|also|somebody|someone|i|i'm|she|he|they|her|his|their|my|name|aged?|\d+)\b/i.test(
      message,
    ) || message.includes(',');
  if (form.description.trim() && !isTelling && !wish) return unclear(desk);
  if (isTold(own) && form.description.trim()) return alter(desk, { changes: changesOf(own) });
  if (isTold(own)) return tell(desk, own);
  if (wish) return tell(desk, roleIn(form));
  return unclear(desk);
}

/** The message describes a persona and is not a command. */
const described =
  /^(?:an?|the|i|i'm|she|he|they|her|his|their|my|name)\b(?!.* (?:should|could|must) )(?! (?:want|would like|need) (?:her|him|them)\b)/i;

const unclear = (desk: Desk): Plan => ({
  thought: 'I am not sure what they mean.',
  say: () => [`${desk.say(sayings.unclear)} ${sayings.free}`],
  emotion: 'curiosity',
});

/** Commands such as "make it sadder", which are not answers to a question. */
const vague = /^(?:please |can you |could you )?(?:make|change|turn|rewrite|redo) (?:it|this|that|the|everything)\b/i;

/**
 * Whether the message answers the last question: "She has met him before" may, "She hates spinach" doesn't. Commands
 * never do.
 */
function isAnswer(
  { changes: [change, more], field }: Wishes,
  asked: Question | undefined,
  message: string,
  form: Form,
) {
  const isSaid = /^(?:she|he|they|i|her|his|their|my)\b/i.test(message) && !/\b(?:should|could|must)\b/i.test(message);
  if (more || field || change?.kind !== 'add' || !asked || !topics[asked] || !isSaid) return false;
  if (asked === 'wants') return change.topic === 'wants';
  const cast = form.story?.cast.flatMap(name => name.split(' ')) ?? [];
  return (
    asked === 'secret' ||
    /\b(?:him|them|met|owes?|knows?|knew|before)\b/i.test(message) ||
    cast.some(name => message.includes(name))
  );
}

/** Files a free answer under the topic of the question, whatever its wording: "revenge", "to find my sister". */
function answerTo(topic: Topic, message: string, own: Facts): Facts {
  const [first = ''] = message.replace(/[’‘]/g, "'").trim().split('\n');
  const text = aboutThem(first.replace(/(?<![.!\s])[.!\s]+$/, ''), own.gender);
  const isWhole = topic !== 'wants' || /^(?:wants?|needs?|has|is|was|had)\b|^\{/i.test(text);
  const sentence = isWhole ? upperFirst(text) : `Wants ${lowerFirst(text)}`;
  return { ...noFacts(), ...(own.gender && { gender: own.gender }), [topic]: [sentence] };
}
