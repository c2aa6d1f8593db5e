import { upperFirst } from '../language/pronouns';
import { added, isToldIn, TITLES } from './editing/adding';
import { aged } from './editing/ages';
import { speakerIn } from './editing/speaker';
import type { FieldName, Form } from './form';
import type { Memory } from './helper';
import { descriptionOf, type Persona, summaryOf } from './persona';
import {
  type Call,
  type Desk,
  isHers,
  nextQuestion,
  type Plan,
  personaIn,
  question,
  type Texts,
  thoughts,
  writing,
} from './plan';
import { type Facts, isTold, noFacts, phraseIn, readFacts, type Topic, topics, withFacts } from './reading';
import { numberIn } from './reading/who';
import { sheetFor } from './staging';
import { sayings } from './words/sayings';

/**
 * Writes new facts into the form, with everything that depends on them. `answered` is the question that they answer.
 */
export function tell(
  desk: Desk,
  told: Facts,
  answered?: 'wants' | 'ties' | 'secret',
  changes: Partial<Memory> = {},
): Plan {
  const memory = { ...desk.ask.memory, ...changes };
  const { form, schema } = desk.ask;
  const isFirst = !memory.hasBegun;
  // Text that the user entered before this message counts as facts too.
  const facts = withFacts(shownFacts({ form, memory }), told);
  const persona = personaIn({ ask: { ...desk.ask, memory } }, facts);
  const texts: Texts = {
    name: persona.name,
    summary: summaryOf(persona),
    description: descriptionOf(persona),
  };
  const isNew = isFirst || changes.take !== undefined;
  const isOwn = (field: FieldName) => Boolean(form[field].trim()) && !isHers(form, memory, field);
  // Fields that the user edited or cleared are not generated again.
  const isTheirs = (field: FieldName) =>
    isOwn(field) || (!isNew && (memory.isAltered || memory.written[field] === undefined));
  if (isTheirs('name') && !told.name) delete texts.name;
  if (isTheirs('summary')) delete texts.summary;
  if (isTheirs('description')) texts.description = isFirst ? form.description.trim() : withMore(form, told, persona);
  const isKept = isFirst && (isTheirs('summary') || isTheirs('description'));

  const sheet = isFirst && form.sheets && sheetFor(persona, schema);
  const written = writing({ ask: { ...desk.ask, memory } }, texts);
  // A user's text stays the user's, even after the assistant has added to it.
  if (isOwn('description')) delete written.memory.written.description;
  const next = nextQuestion({ ...memory, facts }, form);
  const isMadeUp = isFirst && !isKept && persona.invented.length > 0;
  const thought = [
    answered ? `So that is ${thoughts[answered]}.` : `${upperFirst(persona.phrase)}, ${persona.age}.`,
    isMadeUp && `Nobody has told me the ${inWords(persona.invented)}, so I make that up.`,
    isKept && 'Some of this they have written themselves. That stays.',
    sheet && 'The story keeps a sheet: I fill it to match.',
    next.asked ? `Then I ask about one thing: ${thoughts[next.asked]}.` : 'Then it is done.',
  ];
  const isMore = topics.some(topic => told[topic].length);
  const lines =
    !written.calls.length && !sheet
      ? 'same'
      : isNew
        ? 'built'
        : (answered ?? (isMore ? 'told' : written.calls.length ? 'changed' : 'same'));
  const remarks = () => [
    desk.say(sayings[lines], persona),
    isMadeUp && lines !== 'same' && sayings.mine.replace('{things}', () => inWords(persona.invented)),
    lines === 'same' ? sayings.free : isKept && sayings.kept,
    sheet && sayings.sheet,
  ];
  return {
    thought: thought.filter(Boolean).join(' '),
    calls: [...written.calls, ...(sheet ? [['fill_sheet', sheet] satisfies Call] : [])],
    say: () => [remarks().filter(Boolean).join(' '), question(desk, next.asked, persona)],
    emotion: isNew ? 'pride' : 'joy',
    memory: {
      ...changes,
      ...written.memory,
      before: { ...written.memory.before, facts: desk.ask.memory.facts, take: desk.ask.memory.take },
      ...next,
      facts,
      hasBegun: true,
      isAltered: !isNew && memory.isAltered,
    },
  };
}

/** Facts about the persona in the form, from the user or from the assistant. */
export const shownFacts = ({ form, memory }: { form: Form; memory: Pick<Memory, 'hasBegun' | 'facts'> }): Facts =>
  memory.hasBegun ? memory.facts : ownWords(form);

/** Facts from the texts that the user entered. */
export function ownWords(form: Form): Facts {
  const text = `${form.summary}\n${form.description}`.slice(0, 2000);
  const { name: _, ...read } = readFacts(text);
  const facts = { ...read, ...labelled(form.description) };
  const name = form.name.trim();
  return name ? { ...facts, name } : facts;
}

/** Without habits and fears: they share a label and can't be told apart. */
const LABELLED = ['looks', 'past', 'wants', 'ties', 'secret'] as const satisfies Topic[];

/** Reads the text after the labels that the assistant itself writes. */
function labelled(text: string): Partial<Facts> {
  const found = LABELLED.flatMap(topic => {
    const line = text.split('\n').find(one => one.startsWith(`**${TITLES[topic]}:** `));
    return line ? [[topic, line.slice(TITLES[topic].length + 6).split(/(?<=[.!?…]) /)] as const] : [];
  });
  return Object.fromEntries(found);
}

/** Adds new facts to the user's text, each under its topic. */
function withMore(form: Form, told: Facts, persona: Persona): string {
  const speaker = speakerIn(form.description, form.name, persona.gender);
  const news = topics.flatMap(topic => told[topic as Topic].map(sentence => [sentence, topic] as const));
  if (told.phrase) news.unshift([`Is ${told.phrase}`, 'habits']);
  const renewed = told.age && aged(form.description, age => numberIn(told.age!) ?? age);
  if (told.age && !renewed) news.unshift([`Is ${told.age}`, 'habits']);
  return news.reduce(
    (all, [sentence, topic]) => (isToldIn(all, sentence) ? all : added(all, sentence, topic, speaker)),
    renewed || form.description.trim(),
  );
}

const inWords = (words: readonly string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', the ')} and the ${words.at(-1)}` : (words[0] ?? '');

/** The role that the story gives the player: "You are the newest lamplighter of the Ninth Stair." */
export function roleIn(form: Form): Facts {
  const told = ownWords(form);
  if (told.phrase || isTold({ ...told, name: undefined })) return noFacts();
  const words = form.story?.plot.match(/[\p{L}\p{N}][\p{L}\p{N}'’-]*|[,.]/gu) ?? [];
  const at = words.findIndex(
    (word, i) => /^you$/i.test(word) && words[i + 1] === 'are' && /^(?:an?|the)$/.test(words[i + 2] ?? ''),
  );
  if (at < 0) return noFacts();
  const after = words.slice(at + 2);
  const end = after.findIndex(word => /^[,.]$/.test(word));
  const role = phraseIn(end < 0 ? after : after.slice(0, end));
  return { ...noFacts(), ...(role && { phrase: role.phrase }) };
}
