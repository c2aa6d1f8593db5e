/*
 * Answers a message with rules instead of a model. planFor first settles the whole plan: the
 * thought, the tool calls, the reply and what to remember. The generator then streams the thought,
 * runs the calls one after another and writes the reply last, because the reply may depend on the
 * results. The order of the tests in planFor matters, since one message can fit several of them
 * and the first match wins.
 */
import { detectMessageLanguage } from '../language/detectMessageLanguage';
import { lowerFirst, upperFirst } from '../language/pronouns';
import { createSeededRandom } from '../storyteller/seededRandom';
import { planPersonaChanges } from './applyChanges';
import type { AssistantTurnInput, PersonaAssistant } from './assistantTypes';
import type { PersonaFormContents } from './form';
import { planPersonaForChange } from './newPersona';
import {
  type AssistantPlan,
  fillPhrasePlaceholders,
  type PlanningContext,
  personaFromFacts,
  replyWithNextQuestion,
} from './plan';
import { planByCommand } from './planByCommand';
import {
  createEmptyFacts,
  findOccupation,
  hasAnyFacts,
  type PersonaFacts,
  type PersonaTopic,
  parsePersonaFacts,
  toThirdPerson,
} from './reading';
import type { RequestedChanges } from './reading/change';
import { isOnlyGender } from './reading/identity';
import { factsToChanges, parseRequestedChanges } from './reading/parseChanges';
import { detectAssistantCommand } from './requests';
import { callTool } from './tools';
import { inventedFactOptions } from './words/inventedDetails';
import { type AssistantQuestionName, assistantPhrases } from './words/phrases';
import { findPlayerRoleFacts, planNewFacts } from './writeFacts';

/** This assistant needs neither a model nor a network. */
export const builtInAssistant: PersonaAssistant = async function* (input) {
  const { thought, calls = [], say, emotion, memory = {}, isTalk } = planFor(input);
  yield { type: 'reasoning', text: thought };
  const results: { error?: string }[] = [];
  // The calls run in the order planned. The number of messages so far is part of each id, so the
  // ids of one turn differ from those of a longer conversation.
  for (const [i, [name, args]] of calls.entries()) {
    results.push(yield* callTool(input.tools, `call-${input.memory.said.length}-${i}`, name, JSON.stringify(args)));
  }
  yield { type: 'delta', text: say(results).filter(Boolean).join('\n\n') };
  // `every` is true for an empty list, so a plan without calls is free as well, unless it is
  // marked as talk. A single successful call makes the turn count.
  const isFree = !isTalk && results.every(({ error }) => error);
  return { emotion: results.some(({ error }) => error) ? 'embarrassment' : emotion, memory, isFree };
};

/** Users answer these questions in their own words; all other questions expect yes or no. */
const topics: Partial<Record<AssistantQuestionName, 'wants' | 'ties' | 'secret'>> = {
  wants: 'wants',
  ties: 'ties',
  secret: 'secret',
};

function planFor(input: AssistantTurnInput): AssistantPlan {
  const { message, memory, form } = input;
  // Seeded with the conversation and the number of messages, so the same turn picks the same
  // phrases when it is run again.
  const chance = createSeededRandom(input.id, memory.said.length);
  const context: PlanningContext = {
    ask: input,
    chance,
    say: (lines, persona) => fillPhrasePlaceholders(chance.pick([lines].flat()), persona, form),
  };
  // Once a persona exists, its gender is passed along to the parsing of the new message.
  const known = memory.hasBegun ? personaFromFacts(context).gender : undefined;
  const own = parsePersonaFacts(message, known);
  const wish = detectAssistantCommand(message, memory.asked, hasAnyFacts(own));
  // Undefined after a question about the scene or the portrait, because those expect yes or no and
  // have no entry in `topics`.
  const topic = memory.asked && topics[memory.asked];
  const isSomebody = memory.hasBegun || Boolean(form.name.trim() || form.description.trim());

  const language = detectMessageLanguage(message, 'en');
  // A message that gives a name gets through even if its language seems foreign, since a short
  // message with a name may look like another language.
  if (language && language !== 'en' && !own.name) {
    return { thought: 'That is not English.', say: () => [assistantPhrases.foreign], emotion: 'flustered' };
  }
  // The user leaves the answer to the assistant. The replacement is a function so that a "$" in a
  // cast name is inserted as it stands.
  if (topic && wish === 'invent') {
    const made = chance
      .pick(inventedFactOptions[topic])
      .replaceAll('{cast}', () => form.story?.cast[0] ?? 'somebody here');
    return planNewFacts(context, { ...createEmptyFacts(), [topic]: [made] }, topic);
  }
  // These commands concern the form as a whole, so their wording isn't searched for single
  // changes.
  const wishes = /^(?:undo|again|polish|sheet)$/.test(wish ?? '')
    ? undefined
    : parseRequestedChanges(message, form.name.trim());
  // An answer to the last question can look like a change. isAnswer holds it back here so that it
  // reaches storeAnswer further down.
  if (isSomebody && wishes && !isAnswer(wishes, memory.asked, message, form))
    return planPersonaChanges(context, wishes);
  // "Give me a knight" asks for a new persona; "give her a knife" changes the current one.
  const isOrder = !descriptionPattern.test(message) && !(own.phrase && findOccupation(own.phrase));
  // With nobody in the form yet there is nothing to change, so a persona is invented around the
  // requested change.
  if (!isSomebody && wishes && isOrder && (!wish || wish === 'yes'))
    return planPersonaForChange(context, wishes) ?? unclear(context);
  // An existing scene is replaced only if the message asks for another one in words such as "new"
  // or "rewrite it again".
  const isNewScene = !form.scenario.trim() || /\b(?:new|another|different|write|draft|again)\b/i.test(message);
  if (wish === 'scene' && !isNewScene) return unclear(context);
  // Commands without an entry in planByCommand, such as "yes", fall through to the tests below.
  const plan = wish && planByCommand[wish];
  if (plan) return plan(context);
  if (isSomebody && generalCommandPattern.test(message)) return unclear(context);
  if (wish === 'no') return { ...replyWithNextQuestion(context, assistantPhrases.stays), isTalk: true };
  if (topic && !wish && !own.phrase && !own.name) return planNewFacts(context, storeAnswer(topic, message, own), topic);
  // "A nervous robot" describes a new persona; "she is a robot" changes the current one.
  const isOther =
    memory.hasBegun && own.phrase && !isOnlyGender(own.phrase) && !/^(?:she|he|they|her|his)\b/i.test(message);
  // Starts from empty facts, and the higher `take` changes the seed, so the new persona doesn't
  // inherit the invented details of the last one.
  if (isOther) return planNewFacts(context, own, undefined, { facts: createEmptyFacts(), take: memory.take + 1 });
  const isPersonaDescription =
    /^(?:an?|the|with|who|and|also|somebody|someone|i|i'm|she|he|they|her|his|their|my|name|aged?|\d+)\b/i.test(
      message,
    ) || message.includes(',');
  if (form.description.trim() && !isPersonaDescription && !wish) return unclear(context);
  // With a description in place, the facts are worked into it as changes. Only an empty
  // description is written from scratch, on the next line.
  if (hasAnyFacts(own) && form.description.trim()) return planPersonaChanges(context, { changes: factsToChanges(own) });
  if (hasAnyFacts(own)) return planNewFacts(context, own);
  if (wish) return planNewFacts(context, findPlayerRoleFacts(form));
  return unclear(context);
}

const descriptionPattern =
  /^(?:an?|the|i|i'm|she|he|they|her|his|their|my|name)\b(?!.* (?:should|could|must) )(?! (?:want|would like|need) (?:her|him|them)\b)/i;

/**
 * Has no calls and isn't marked as talk, so the generator reports the turn as free.
 */
const unclear = (context: PlanningContext): AssistantPlan => ({
  thought: 'I am not sure what they mean.',
  say: () => [`${context.say(assistantPhrases.unclear)} ${assistantPhrases.free}`],
  emotion: 'curiosity',
});

const generalCommandPattern =
  /^(?:please |can you |could you )?(?:make|change|turn|rewrite|redo) (?:it|this|that|the|everything)\b/i;

/**
 * If the question was whom the persona knows, "She has met him before" is an answer, but "She hates spinach" and
 * commands are not.
 */
function isAnswer(
  { changes: [change, more], field }: RequestedChanges,
  asked: AssistantQuestionName | undefined,
  message: string,
  form: PersonaFormContents,
) {
  const isSaid = /^(?:she|he|they|i|her|his|their|my)\b/i.test(message) && !/\b(?:should|could|must)\b/i.test(message);
  // An answer must parse as exactly one added detail without a named field. Anything more is
  // handled as a request for changes.
  if (more || field || change?.kind !== 'add' || !asked || !topics[asked] || !isSaid) return false;
  if (asked === 'wants') return change.topic === 'wants';
  // Names are split into words so that a first name alone is enough to recognise somebody from the
  // cast.
  const cast = form.story?.cast.flatMap(name => name.split(' ')) ?? [];
  return (
    asked === 'secret' ||
    /\b(?:him|them|met|owes?|knows?|knew|before)\b/i.test(message) ||
    cast.some(name => message.includes(name))
  );
}

/**
 * Keeps only the first line, without its final stops or exclamation marks, and puts it into the
 * third person.
 */
function storeAnswer(topic: PersonaTopic, message: string, own: PersonaFacts): PersonaFacts {
  const [first = ''] = message.replace(/[’‘]/g, "'").trim().split('\n');
  const text = toThirdPerson(first.replace(/(?<![.!\s])[.!\s]+$/, ''), own.gender);
  // An answer about wishes is often just a fragment, so "Revenge" is stored as "Wants revenge".
  // Text that starts with a fitting verb or a pronoun placeholder stays as it is.
  const isWhole = topic !== 'wants' || /^(?:wants?|needs?|has|is|was|had)\b|^\{/i.test(text);
  const sentence = isWhole ? upperFirst(text) : `Wants ${lowerFirst(text)}`;
  return { ...createEmptyFacts(), ...(own.gender && { gender: own.gender }), [topic]: [sentence] };
}
