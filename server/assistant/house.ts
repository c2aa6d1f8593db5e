import { createChance } from '../storyteller/chance';
import { languageOf } from '../storyteller/reading/language';
import type { Ask, Helper } from './helper';
import { type Desk, goOn, type Plan, personaIn, spoken } from './plan';
import { plans } from './plans';
import { upperFirst } from './pronouns';
import { aboutThem, type Facts, isTold, noFacts, readFacts, type Topic } from './reading';
import { isGenderAlone } from './reading/who';
import { roleIn, tell } from './telling';
import { callTool } from './tools';
import { wishIn } from './wishes';
import { inventions } from './words/figures';
import { type Question, sayings } from './words/sayings';

/** The assistant of this house: no model, no network. She reads what is said, writes it into the form and asks on. */
export const house: Helper = async function* (ask) {
  const { thought, calls = [], say, emotion, memory = {} } = planFor(ask);
  yield { type: 'reasoning', text: thought };
  const results: { error?: string }[] = [];
  for (const [i, [name, args]] of calls.entries()) {
    results.push(yield* callTool(ask.tools, `call-${ask.memory.said.length}-${i}`, name, JSON.stringify(args)));
  }
  yield { type: 'delta', text: say(results).filter(Boolean).join('\n\n') };
  return { emotion: results.some(({ error }) => error) ? 'embarrassment' : emotion, memory };
};

/** What is told in answer to a question; to the others one says yes or no. */
const topics: Partial<Record<Question, keyof typeof inventions>> = { wants: 'wants', ties: 'ties', secret: 'secret' };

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

  const language = languageOf(message, 'en');
  if (language && language !== 'en' && !own.name) {
    return { thought: 'That is not English.', say: () => [sayings.foreign], emotion: 'flustered' };
  }
  if (topic && wish === 'invent') return tell(desk, { ...noFacts(), [topic]: [chance.pick(inventions[topic])] }, topic);
  const plan = wish && plans[wish];
  if (plan) return plan(desk);
  if (wish === 'no') return goOn(desk, sayings.stays);
  if (topic && !wish && !own.phrase && !own.name) return tell(desk, answerTo(topic, message, own), topic);
  // "A nervous robot" is somebody else; "she is a robot" is news of the same.
  const isOther =
    memory.hasBegun && own.phrase && !isGenderAlone(own.phrase) && !/^(?:she|he|they|her|his)\b/i.test(message);
  if (isOther) return tell(desk, own, undefined, { facts: noFacts(), take: memory.take + 1 });
  if (isTold(own)) return tell(desk, own);
  if (wish) return tell(desk, roleIn(form));
  return { thought: 'I am not sure what they mean.', say: () => [desk.say(sayings.unclear)], emotion: 'curiosity' };
}

/** What is said to a question belongs there, however it is put: "revenge", "to find my sister". */
function answerTo(topic: Topic, message: string, own: Facts): Facts {
  const [first = ''] = message.replace(/[’‘]/g, "'").trim().split('\n');
  const text = aboutThem(first.replace(/(?<![.!\s])[.!\s]+$/, ''), own.gender);
  const isWhole = topic !== 'wants' || /^(?:wants?|needs?|has|is|was|had)\b|^\{/i.test(text);
  const sentence = isWhole ? upperFirst(text) : `Wants ${text.charAt(0).toLowerCase()}${text.slice(1)}`;
  return { ...noFacts(), ...(own.gender && { gender: own.gender }), [topic]: [sentence] };
}
