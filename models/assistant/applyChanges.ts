/*
 * Plans the answer to a request for changes in a persona's texts. It applies the changes to a copy
 * of the name, summary, description and scenario, collects the reasons of those that had no
 * effect, and then either explains itself or writes the fields that differ. The reply is made by
 * comparing old and new texts sentence by sentence, not from the request, so it reports what
 * really changed. New facts for the memory come from the changed texts as well.
 */
import { applyChangeToTexts, detectGrammaticalPerson, type PersonaChangeContext, type PersonaTexts } from './editing';
import type { NoChangeReason } from './editing/editContext';
import { findPersonaName } from './editing/naming';
import { splitPositionedSentences } from './editing/sentences';
import type { PersonaFieldName, PersonaFormContents } from './form';
import type { InventedPersona } from './persona';
import {
  type AssistantPlan,
  chooseNextQuestion,
  formatNextQuestion,
  isUnchangedAssistantText,
  type PlanningContext,
  personaFromFacts,
  planFormUpdate,
} from './plan';
import type { RequestedChanges } from './reading/change';
import { inventedFactOptions } from './words/inventedDetails';
import { inventedFirstNames, inventedSurnames } from './words/names';
import { assistantPhrases } from './words/phrases';
import { findToneByWord } from './words/tones';
import { DEFAULT_TRAITS } from './words/traits';
import { factsFromUserTexts, findFactsInForm } from './writeFacts';

const textsOf = ({ name, summary, description, scenario }: PersonaFormContents): PersonaTexts => ({
  name,
  summary,
  description,
  scenario,
});

export function planPersonaChanges(context: PlanningContext, { changes, field }: RequestedChanges): AssistantPlan {
  const { memory, form } = context.ask;
  const persona = personaFromFacts(context, findFactsInForm(context.ask));
  // Holds copies of the strings, so it keeps the old state even after the form has been written
  // to.
  const before = textsOf(form);
  const texts = { ...before };
  // The grammatical person is judged by the description, or by the summary if the description is
  // blank. The name is searched in the same text if its field is empty.
  const text = form.description.trim() || form.summary;
  const means: PersonaChangeContext = {
    speaker: detectGrammaticalPerson(text, form.name.trim() || findPersonaName(text) || '', persona.facts.gender),
    field,
    age: Number(persona.age) || 30,
    another: what =>
      what === 'name'
        ? anotherName(context, persona)
        : what === 'surname'
          ? context.chance.pick(inventedSurnames)
          : context.chance.pick(inventedFactOptions[what]),
    more: (where, tone) => inventDetail(context, persona, texts[where], where, tone),
  };
  // A set, so that three changes that fail for the same reason are explained only once.
  const reasons = new Set<NoChangeReason>();
  for (const change of changes) {
    const done = applyChangeToTexts(texts, change, means);
    // An edit returns either a reason or the texts it touched. Texts equal to the current ones,
    // and also an empty object, count as “same”; anything else becomes the starting point for the
    // next change.
    if (typeof done === 'string') reasons.add(done);
    else if (Object.entries(done).every(([name, text]) => texts[name as PersonaFieldName] === text))
      reasons.add('same');
    else Object.assign(texts, done);
  }
  const fresh = Object.fromEntries(
    Object.entries(texts).filter(([name, text]) => text !== before[name as PersonaFieldName]),
  );
  // Decided by the final texts, not by the reasons: one effective change is enough to go on. This
  // plan has no calls and no memory of its own, so it asks for no writing.
  if (!Object.keys(fresh).length) {
    const remarks = [...reasons].map(reason => context.say(assistantPhrases[reason], persona));
    return {
      thought: 'There is nothing here for me to change.',
      say: () => [...remarks, assistantPhrases.free],
      emotion: 'curiosity',
    };
  }

  // Explains why some changes had no effect. "It says so already" is left out, because other changes of the same
  // request worked.
  const others = [...reasons]
    .filter(reason => reason !== 'same')
    .map(reason => context.say(assistantPhrases[reason], persona));
  const { calls, memory: kept } = planFormUpdate(context, fresh);
  const written = { ...memory.written };
  for (const [name, text] of Object.entries(fresh)) {
    // Only a text that still counts as the assistant's gets a new entry. A text by the user is
    // changed too, but isn't recorded as overwritable.
    if (isUnchangedAssistantText(form, memory, name as PersonaFieldName)) written[name as PersonaFieldName] = text;
  }
  const now = { ...form, ...texts };
  const facts = factsFromUserTexts(now);
  // Uses the facts just read from the changed texts, because those in the old memory may name
  // things that the request removed.
  const next = chooseNextQuestion({ ...memory, facts }, now);
  // The texts are compared now, because the form will already have changed when the reply is written.
  const changed = whatChanged(before, texts);
  // The order of the memory's parts matters: later ones win, so the facts and written texts from
  // here replace those that the spread objects may contain.
  return {
    thought: 'Only that, and nothing beside it.',
    calls,
    say: () => [
      [changed, ...others].join(' '),
      formatNextQuestion(context, next.asked, personaFromFacts(context, facts)),
    ],
    emotion: 'joy',
    memory: { ...kept, ...next, written, facts, hasBegun: true, isAltered: true },
  };
}

function anotherName({ chance }: PlanningContext, { name, gender }: InventedPersona) {
  const [first = '', ...rest] = name.split(' ');
  // The surname and further words are kept. A name of one word has no rest and is replaced as a
  // whole.
  return [chance.pick(inventedFirstNames[gender].filter(other => other !== first)), ...rest].join(' ');
}

function inventDetail(
  { chance }: PlanningContext,
  { calling }: InventedPersona,
  text: string,
  field: PersonaFieldName,
  tone?: string,
) {
  const own = tone ? findToneByWord(tone) : undefined;
  // For the scenario the lines describe what happens or the place, for the other fields the
  // person. Lines for the requested tone are used alone, without the general ones.
  const lines =
    field === 'scenario'
      ? (own?.place ?? [...calling.beat, ...PLACES])
      : (own?.person ?? [...calling.past, ...calling.looks, ...DEFAULT_TRAITS]);
  // Only the end of the line is compared, after its last placeholder, because the pronouns in the text may differ.
  const isNew = (line: string) => !text.includes(line.slice(-24).replace(/^.*\}/, ''));
  // For the first line of `PLACES`, the last 24 characters are “though nobody has moved.”, and if
  // the text contains them, the line is not offered again.
  const open = lines.filter(isNew);
  return open.length ? chance.pick(open) : undefined;
}
const PLACES = [
  'The floor creaks, though nobody has moved.',
  'Somebody has left a cup on the table, and it is still warm.',
  'Outside a dog barks twice, and then thinks better of it.',
];

const MAX_COUNT = 3;
const quoted = (list: string[]) =>
  [...list.slice(0, MAX_COUNT).map(sentence => `“${sentence}”`), list.length > MAX_COUNT && 'and what goes with it']
    .filter(Boolean)
    .join(' ');

const PLACE_NAMES: Partial<Record<PersonaFieldName, string>> = {
  summary: 'short description',
  scenario: 'opening scene',
};

/**
 * Describes the difference in words. Only the first changed field is quoted, in the order
 * description, summary, scenario; further ones are just mentioned, which keeps the reply short.
 * The name is compared separately.
 */
function whatChanged(before: PersonaTexts, after: PersonaTexts): string {
  const lists = (['description', 'summary', 'scenario'] as const).map(field => {
    // A label is quoted only if nothing else stands between it and the sentence before. Bold marks
    // are dropped on both sides, so a change of bold type alone is no difference.
    const sentences = (text: string) =>
      splitPositionedSentences(text).map(
        ({ label, before: gap, text: told, end }) =>
          (gap === label ? label : '').replaceAll('**', '') + told.replaceAll('**', '') + end,
      );
    const [old, now] = [sentences(before[field]), sentences(after[field])];
    // Each edited sentence appears twice, in its old form as gone and in its new form as added.
    // With “clockmaker” changed to “baker”, both lists get one entry and the reply shows both
    // versions.
    return { field, gone: old.filter(one => !now.includes(one)), added: now.filter(one => !old.includes(one)) };
  });
  const first = lists.find(({ gone, added }) => gone.length || added.length);
  const where = first && PLACE_NAMES[first.field];
  const place = where ? ` in the ${where}` : '';
  // These are the summary or the scenario, because a changed description is always `first`. So the
  // lookup finds a name for each.
  const others = lists
    .filter(one => one !== first && (one.gone.length || one.added.length))
    .map(({ field }) => `the ${PLACE_NAMES[field]}`);
  const told = () => {
    if (!first) return undefined;
    const { gone, added, field } = first;
    if (!after[field]) return `I emptied the ${where ?? field}.`;
    if (!gone.length) return `I wrote${place}: ${quoted(added)}`;
    if (!added.length) return `I took out${place}: ${quoted(gone)}`;
    return `It says${place} now: ${quoted(added)} Before, it said: ${quoted(gone)}`;
  };
  // Parts that don't apply are false or undefined and are filtered out before joining, which
  // avoids stray spaces.
  return [
    before.name !== after.name && `The name is **${after.name}** now.`,
    told(),
    others.length > 0 && `The same goes for ${others.join(' and ')}.`,
  ]
    .filter(Boolean)
    .join(' ');
}
