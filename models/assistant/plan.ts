/*
 * Holds what the planners share: the shape of a plan, the phrases, the updates of the form and the
 * choice of the next question. A plan only describes what should happen. Its calls are run by the
 * assistant, which then passes their results to `say`. personaFromFacts rebuilds the persona from
 * the facts whenever it is needed, so memory holds facts and a counter instead of a finished
 * persona.
 */
import { fillPronounPlaceholders } from '../language/pronouns';
import type { SeededRandom } from '../storyteller/seededRandom';
import type { AssistantMemory, AssistantTurnInput } from './assistantTypes';
import type { PersonaFieldName, PersonaFormContents } from './form';
import { type InventedPersona, inventPersona } from './persona';
import { type AssistantQuestionName, assistantPhrases, assistantQuestions } from './words/phrases';

export interface AssistantPlan {
  thought: string;
  calls?: PlannedToolCall[];
  /**
   * Called after the tools have run, with one result per call in the same order. Empty and false
   * lines are left out of the reply.
   */
  say: (results: { error?: string }[]) => (string | false | undefined)[];
  emotion: string;
  memory?: Partial<AssistantMemory>;
  /** The message changed nothing in the form, so only the words of the reply are charged. */
  isTalk?: boolean;
}
/**
 * A pair, so that a list of calls can be turned into a Map in which a later call replaces an
 * earlier one to the same tool.
 */
export type PlannedToolCall = [tool: string, args: object];

export interface PlanningContext {
  ask: AssistantTurnInput;
  chance: SeededRandom;
  /** Picks one of the assistant's phrases and fills in the persona. */
  say: (lines: string | readonly string[], persona?: InventedPersona) => string;
}

/**
 * The seed joins the conversation and `take`. The same facts give the same persona until `take`
 * changes, and names from the cast are avoided.
 */
export const personaFromFacts = ({ ask: { id, memory, form } }: Pick<PlanningContext, 'ask'>, facts = memory.facts) =>
  inventPersona(facts, `${id}/${memory.take}`, form.story?.cast);

export function fillPhrasePlaceholders(
  line: string,
  persona: InventedPersona | undefined,
  { story }: PersonaFormContents,
): string {
  const name = persona?.name ?? '';
  // The bold form is replaced first and gets the full name. In the other order, "**{name}" would
  // already have become the first name.
  const filled = line
    .replace(/\*\*\{name\}/gi, () => `**${name}`)
    .replace(/\{name\}/gi, () => name.split(' ')[0]!)
    .replace(/\{cast\}/gi, () => story?.cast[0] ?? '');
  return fillPronounPlaceholders(filled, persona?.gender ?? 'they');
}

const tools: Record<PersonaFieldName, string> = {
  name: 'write_name',
  summary: 'write_summary',
  description: 'write_description',
  scenario: 'write_opening_scene',
};

export type PersonaTextChanges = Partial<Record<PersonaFieldName, string>>;

/**
 * Plans a call for each field whose text really changes, so `calls` is empty if there is nothing
 * to do, which callers test for. `before` keeps the current four texts, the facts and the `take`,
 * and these are what undo returns to.
 */
export function planFormUpdate({ ask: { form, memory } }: Pick<PlanningContext, 'ask'>, texts: PersonaTextChanges) {
  const changed = Object.entries(texts).filter(([field, text]) => text !== form[field as PersonaFieldName].trim());
  const { name, summary, description, scenario } = form;
  return {
    calls: changed.map(
      ([field, text]): PlannedToolCall => [
        tools[field as PersonaFieldName],
        text ? { text } : { text, isEmptied: true },
      ],
    ),
    memory: {
      written: { ...memory.written, ...Object.fromEntries(changed) },
      before: { texts: { name, summary, description, scenario }, facts: memory.facts, take: memory.take },
    },
  };
}

/**
 * False if the assistant hasn't written the field or if the user has edited it since. Blanks at
 * either end don't count as an edit.
 */
export const isUnchangedAssistantText = (
  form: PersonaFormContents,
  { written }: Pick<AssistantMemory, 'written'>,
  field: PersonaFieldName,
) => written[field] !== undefined && form[field].trim() === written[field]?.trim();

export const thoughts: Record<AssistantQuestionName, string> = {
  wants: 'what they are after',
  ties: 'whom they know here',
  secret: 'what they hide',
  scene: 'the first page',
  portrait: 'a portrait',
};

export function chooseNextQuestion(
  { told, facts }: Pick<AssistantMemory, 'told' | 'facts'>,
  form: PersonaFormContents,
) {
  // The order of the keys is the order in which the questions are asked. Ties need a cast to
  // choose from, and a scene needs a story in English.
  const isOpen: Record<AssistantQuestionName, boolean> = {
    wants: !facts.wants.length,
    ties: !facts.ties.length && Boolean(form.story?.cast.length),
    secret: !facts.secret.length,
    scene: !form.scenario.trim() && isStoryInEnglish(form),
    portrait: !form.hasCover,
  };
  const asked = (Object.keys(isOpen) as AssistantQuestionName[]).find(
    question => isOpen[question] && !told.includes(question),
  );
  // The chosen question is added to `told` at once, so it isn't asked a second time.
  return { asked, told: asked ? [...told, asked] : told };
}

/**
 * No story counts as English, and so does a regional code such as "en-GB".
 */
export const isStoryInEnglish = ({ story }: PersonaFormContents) => !story || story.language.startsWith('en');

export const formatNextQuestion = (
  { say }: PlanningContext,
  asked: AssistantQuestionName | undefined,
  persona: InventedPersona,
) => (asked ? say(assistantQuestions[asked], persona) : assistantPhrases.ready);

export function replyWithNextQuestion(
  context: PlanningContext,
  lines: string | readonly string[],
  emotion = 'caring',
): AssistantPlan {
  const { memory, form } = context.ask;
  const persona = personaFromFacts(context);
  // Before a persona has been written there is nobody to ask about, so the last question is
  // cleared and `told` isn't touched.
  const next = memory.hasBegun ? chooseNextQuestion(memory, form) : { asked: undefined };
  return {
    thought: next.asked
      ? `Then I ask about something else: ${thoughts[next.asked]}.`
      : 'There is nothing for me to write.',
    // With no question left, the closing phrase is added only if the form has a name.
    say: () => [
      context.say(lines, persona),
      (next.asked || form.name.trim()) && formatNextQuestion(context, next.asked, persona),
    ],
    emotion,
    memory: next,
  };
}
