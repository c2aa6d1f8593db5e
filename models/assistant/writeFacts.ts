/*
 * Turns what a user tells about a persona into a plan: calls that update the form, a reply, an
 * emotion and the memory for the next turn. The told facts are merged with the known ones, which
 * come from the form's texts until memory says that the conversation has begun, and from memory
 * afterwards. A complete persona is built from the result, and texts that would overwrite the
 * user's own are dropped or replaced. Separately, a role can be read from the story's plot if the
 * user's texts say nothing but a name.
 */
import { upperFirst } from '../language/pronouns';
import type { AssistantMemory } from './assistantTypes';
import { added, isAlreadyStated, TOPIC_LABELS } from './editing/addingSentences';
import { replaceAge } from './editing/ages';
import { detectGrammaticalPerson } from './editing/grammaticalPerson';
import type { PersonaFieldName, PersonaFormContents } from './form';
import { type InventedPersona, writePersonaDescription, writePersonaSummary } from './persona';
import {
  type AssistantPlan,
  chooseNextQuestion,
  formatNextQuestion,
  isUnchangedAssistantText,
  type PersonaTextChanges,
  type PlannedToolCall,
  type PlanningContext,
  personaFromFacts,
  planFormUpdate,
  thoughts,
} from './plan';
import {
  createEmptyFacts,
  findPersonaPhrase,
  hasAnyFacts,
  mergePersonaFacts,
  PERSONA_TOPICS,
  type PersonaFacts,
  type PersonaTopic,
  parsePersonaFacts,
} from './reading';
import { parseNumberWord } from './reading/identity';
import { fillCharacterSheet } from './staging';
import { assistantPhrases } from './words/phrases';

/** `answered` is the question that the facts answer. */
export function planNewFacts(
  context: PlanningContext,
  told: PersonaFacts,
  answered?: 'wants' | 'ties' | 'secret',
  changes: Partial<AssistantMemory> = {},
): AssistantPlan {
  const memory = { ...context.ask.memory, ...changes };
  const { form, schema } = context.ask;
  const isFirst = !memory.hasBegun;
  // This must use the merged memory, because `hasBegun` decides there whether the form or the
  // remembered facts are the base.
  const facts = mergePersonaFacts(findFactsInForm({ form, memory }), told);
  const persona = personaFromFacts({ ask: { ...context.ask, memory } }, facts);
  const texts: PersonaTextChanges = {
    name: persona.name,
    summary: writePersonaSummary(persona),
    description: writePersonaDescription(persona),
  };
  // A changed `take` counts as a new persona even in the middle of a conversation, so the
  // protection for altered or never written fields is lifted below. Text that the user wrote stays
  // protected by `isOwn`.
  const isNew = isFirst || changes.take !== undefined;
  const isOwn = (field: PersonaFieldName) =>
    Boolean(form[field].trim()) && !isUnchangedAssistantText(form, memory, field);
  // After the start, a field that the assistant never wrote counts as the user's even if it is
  // empty, so a field that was emptied or skipped isn't filled unasked.
  const isEditedByUser = (field: PersonaFieldName) =>
    isOwn(field) || (!isNew && (memory.isAltered || memory.written[field] === undefined));
  // A name that the user has just told replaces even a name they typed into the form.
  if (isEditedByUser('name') && !told.name) delete texts.name;
  if (isEditedByUser('summary')) delete texts.summary;
  // Only `told` is appended and not the merged facts, since the older ones were handled in earlier
  // turns. On the first turn the description stays as it is, apart from trimming.
  if (isEditedByUser('description'))
    texts.description = isFirst ? form.description.trim() : appendFacts(form, told, persona);
  const isKept = isFirst && (isEditedByUser('summary') || isEditedByUser('description'));

  const sheet = isFirst && form.sheets && fillCharacterSheet(persona, schema);
  const written = planFormUpdate({ ask: { ...context.ask, memory } }, texts);
  // The description still counts as the user's own text after the assistant has added to it, so it must not be
  // overwritten.
  if (isOwn('description')) delete written.memory.written.description;
  // The merged facts are passed instead of the remembered ones, so that the choice takes into
  // account what was told in this turn.
  const next = chooseNextQuestion({ ...memory, facts }, form);
  const isMadeUp = isFirst && !isKept && persona.invented.length > 0;
  const thought = [
    answered ? `So that is ${thoughts[answered]}.` : `${upperFirst(persona.phrase)}, ${persona.age}.`,
    isMadeUp && `Nobody has told me the ${inWords(persona.invented)}, so I make that up.`,
    isKept && 'Some of this they have written themselves. That stays.',
    sheet && 'The story keeps a sheet: I fill it to match.',
    next.asked ? `Then I ask about one thing: ${thoughts[next.asked]}.` : 'Then it is done.',
  ];
  const isMore = PERSONA_TOPICS.some(topic => told[topic].length);
  // The order matters: a plan without calls and sheet is "same" even for a new persona, and an
  // answered question takes precedence over the general "told".
  const lines =
    !written.calls.length && !sheet
      ? 'same'
      : isNew
        ? 'built'
        : (answered ?? (isMore ? 'told' : written.calls.length ? 'changed' : 'same'));
  // The replacement for `{things}` is a function because `replace` would interpret a `$` in a
  // plain string.
  const remarks = () => [
    context.say(assistantPhrases[lines], persona),
    isMadeUp && lines !== 'same' && assistantPhrases.mine.replace('{things}', () => inWords(persona.invented)),
    lines === 'same' ? assistantPhrases.free : isKept && assistantPhrases.kept,
    sheet && assistantPhrases.sheet,
  ];
  // `before` takes facts and `take` from the memory without `changes`, so it holds the state
  // before this turn. The spreads are ordered too: `written.memory` overrides `changes`, and
  // `next` overrides both.
  return {
    thought: thought.filter(Boolean).join(' '),
    calls: [...written.calls, ...(sheet ? [['fill_sheet', sheet] satisfies PlannedToolCall] : [])],
    say: () => [remarks().filter(Boolean).join(' '), formatNextQuestion(context, next.asked, persona)],
    emotion: isNew ? 'pride' : 'joy',
    memory: {
      ...changes,
      ...written.memory,
      before: { ...written.memory.before, facts: context.ask.memory.facts, take: context.ask.memory.take },
      ...next,
      facts,
      hasBegun: true,
      isAltered: !isNew && memory.isAltered,
    },
  };
}

export const findFactsInForm = ({
  form,
  memory,
}: {
  form: PersonaFormContents;
  memory: Pick<AssistantMemory, 'hasBegun' | 'facts'>;
}): PersonaFacts => (memory.hasBegun ? memory.facts : factsFromUserTexts(form));

export function factsFromUserTexts(form: PersonaFormContents): PersonaFacts {
  // The summary comes first, so a long one leaves less of the 2000 characters for the description.
  const text = `${form.summary}\n${form.description}`.slice(0, 2000);
  // A name found in running text is discarded; only the form's name field counts.
  const { name: _, ...read } = parsePersonaFacts(text);
  // Labelled lines override what was read from the same text for their topic. They are searched in
  // the whole description, beyond the limit above.
  const facts = { ...read, ...parseLabelledText(form.description) };
  const name = form.name.trim();
  return name ? { ...facts, name } : facts;
}

/** Topics that are recognizable by their label. Habits and fears share a label, so they are missing here. */
const LABELLED = ['looks', 'past', 'wants', 'ties', 'secret'] as const satisfies PersonaTopic[];

function parseLabelledText(text: string): Partial<PersonaFacts> {
  const found = LABELLED.flatMap(topic => {
    const line = text.split('\n').find(one => one.startsWith(`**${TOPIC_LABELS[topic]}:** `));
    // The 6 covers the characters around the label: two asterisks before it, and a colon, two
    // asterisks and a space after it. The lookbehind keeps the punctuation, so "One. Two!" becomes
    // "One." and "Two!".
    return line ? [[topic, line.slice(TOPIC_LABELS[topic].length + 6).split(/(?<=[.!?…]) /)] as const] : [];
  });
  return Object.fromEntries(found);
}

/**
 * Adds the facts to the user's description sentence by sentence and leaves the existing wording
 * alone, except for an age that can be replaced in place.
 */
function appendFacts(form: PersonaFormContents, facts: PersonaFacts, persona: InventedPersona): string {
  const speaker = detectGrammaticalPerson(form.description, form.name, persona.gender);
  const news = PERSONA_TOPICS.flatMap(topic =>
    facts[topic as PersonaTopic].map(sentence => [sentence, topic] as const),
  );
  if (facts.phrase) news.unshift([`Is ${facts.phrase}`, 'habits']);
  const renewed = facts.age && replaceAge(form.description, age => parseNumberWord(facts.age!) ?? age);
  // If the text has no age to replace, the age becomes a sentence of its own. It is put in front
  // last, so it precedes the phrase.
  if (facts.age && !renewed) news.unshift([`Is ${facts.age}`, 'habits']);
  // Each sentence is compared with the text including the additions so far, so a fact that was
  // told twice can be recognized as well.
  return news.reduce(
    (all, [sentence, topic]) => (isAlreadyStated(all, sentence) ? all : added(all, sentence, topic, speaker)),
    renewed || form.description.trim(),
  );
}

/**
 * The caller writes the first "the": three words a, b and c become "a, the b and the c".
 */
const inWords = (words: readonly string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', the ')} and the ${words.at(-1)}` : (words[0] ?? '');

export function findPlayerRoleFacts(form: PersonaFormContents): PersonaFacts {
  const facts = factsFromUserTexts(form);
  if (facts.phrase || hasAnyFacts({ ...facts, name: undefined })) return createEmptyFacts();
  // Commas and full stops are kept as separate tokens, because they mark the end of the role
  // below.
  const words = form.story?.plot.match(/[\p{L}\p{N}][\p{L}\p{N}'’-]*|[,.]/gu) ?? [];
  const at = words.findIndex(
    (word, i) => /^you$/i.test(word) && words[i + 1] === 'are' && /^(?:an?|the)$/.test(words[i + 2] ?? ''),
  );
  if (at < 0) return createEmptyFacts();
  // For "You are a retired sailor, and" the match is at 0, the slice starts at "a", and the comma
  // at index 3 ends it, which leaves "a retired sailor".
  const after = words.slice(at + 2);
  const end = after.findIndex(word => /^[,.]$/.test(word));
  const role = findPersonaPhrase(end < 0 ? after : after.slice(0, end));
  return { ...createEmptyFacts(), ...(role && { phrase: role.phrase }) };
}
