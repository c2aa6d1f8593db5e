/*
 * Turns what has been told about a persona into a plan: the calls that fill the form, the words of
 * the reply and the memory for the next turn. Facts are merged first, a persona is derived from
 * them, and its texts are then thinned out by what the user has written themselves. The memory's
 * record of written texts decides who owns a field, so it must match what was really put there.
 * The helpers below read facts out of the form or work new ones into the user's own description.
 */
import { upperFirst } from '../language/pronouns';
import type { FieldName, Form } from './form';
import type { Memory } from './helper';
import { descriptionOf, lineOf, type Persona, summaryOf } from './persona';
import {
  type Call,
  type Desk,
  nextQuestion,
  type Plan,
  personaIn,
  question,
  type Texts,
  thoughts,
  writing,
} from './plan';
import { type Facts, isTold, noFacts, phraseIn, readFacts, type Topic, topics, withFacts } from './reading';
import { sheetFor } from './staging';
import { sayings } from './words/sayings';

/** Writes what was told into the form, and what goes with it. `answered` is what she had asked for. */
export function tell(
  desk: Desk,
  told: Facts,
  answered?: 'wants' | 'ties' | 'secret',
  changes: Partial<Memory> = {},
  { keepsSummary = false } = {},
): Plan {
  // The changes already count for this reply, while desk.ask.memory still holds the state from
  // before it. The plan's `before` is taken from that older state.
  const memory = { ...desk.ask.memory, ...changes };
  const { form, schema } = desk.ask;
  const isFirst = !memory.hasBegun;
  // What they have written before they asked counts as told.
  const facts = withFacts(isFirst ? ownWords(form) : memory.facts, told);
  const persona = personaIn({ ask: { ...desk.ask, memory } }, facts);
  const texts: Texts = {
    name: persona.name,
    summary: summaryOf(persona),
    description: descriptionOf(persona, memory.length),
  };
  // A field is theirs when it isn't blank and differs from the text remembered as written. With
  // "Mira" remembered, "Mira " still counts as hers after trimming, but "Mirabel" is theirs. With
  // nothing remembered, any text that isn't blank is theirs.
  const isTheirs = (field: FieldName) => Boolean(form[field].trim()) && form[field].trim() !== memory.written[field];
  // Their own name gives way only when this message tells a name. Their description is left as it
  // is the first time and only added to later.
  if (isTheirs('name') && !told.name) delete texts.name;
  if (isTheirs('summary') || keepsSummary) delete texts.summary;
  if (isTheirs('description')) texts.description = isFirst ? form.description.trim() : withMore(form, told, persona);
  const isKept = isFirst && (isTheirs('summary') || isTheirs('description'));

  const sheet = isFirst && form.sheets && sheetFor(persona, schema);
  const written = writing({ ask: { ...desk.ask, memory } }, texts);
  // What she has only added to is not hers.
  if (isTheirs('description')) delete written.memory.written.description;
  // This needs the merged facts, or it could ask for something that has just been told.
  const next = nextQuestion({ ...memory, facts }, form);
  const isMadeUp = isFirst && !isKept && persona.invented.length > 0;
  const thought = [
    answered ? `So that is ${thoughts[answered]}.` : `${upperFirst(persona.phrase)}, ${persona.age}.`,
    isMadeUp && `Nobody has told me the ${inWords(persona.invented)}, so I make that up.`,
    isKept && 'Some of this they have written themselves. That stays.',
    sheet && 'The story keeps a sheet: I fill it to match.',
    next.asked ? `Then I ask about one thing: ${thoughts[next.asked]}.` : 'Then it is done.',
  ];
  const isNew = isFirst || changes.take !== undefined;
  const isMore = topics.some(topic => told[topic].length);
  // The order decides: a new persona comes first, then an answer, then any topic with a sentence
  // in it. If only an age is told, no topic has one, so the result is "changed" when there is
  // something to write and "same" otherwise.
  const lines = isNew ? 'built' : (answered ?? (isMore ? 'told' : written.calls.length ? 'changed' : 'same'));
  // The replacement is a function because a `$` in a plain replacement string could be read as a
  // pattern.
  const remarks = () => [
    // "Make it shorter" is no reason to cut what somebody has written themselves.
    lines === 'same' && isTheirs('description') ? sayings.kept : desk.say(sayings[lines], persona),
    isMadeUp && sayings.mine.replace('{things}', () => inWords(persona.invented)),
    isKept && sayings.kept,
    sheet && sayings.sheet,
  ];
  // In `memory`, the later spreads win: the next question, the merged facts and hasBegun override
  // whatever `changes` or the written memory hold under those names.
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
    },
  };
}

/** What the form says of somebody already. */
export function ownWords(form: Form): Facts {
  // A name read from the running text is dropped, so only the name field can supply one.
  const { name: _, ...facts } = readFacts(`${form.summary}\n${form.description}`.slice(0, 2000));
  const name = form.name.trim();
  return name ? { ...facts, name } : facts;
}

/** Somebody else's text, with another age in it, and one more line for each thing that is new. */
function withMore(form: Form, told: Facts, { gender }: Persona): string {
  const description = withAge(form.description, told.age);
  const who = told.phrase && !description.toLowerCase().includes(told.phrase.toLowerCase()) ? [told.phrase] : [];
  const lines = [
    ...who.map(phrase => lineOf('past', upperFirst(phrase), gender)),
    ...topics.flatMap(topic => told[topic as Topic].map(sentence => lineOf(topic, sentence, gender))),
  ];
  // A line that the description already holds word for word is left out, so telling the same thing
  // twice adds nothing.
  return [description.trim(), ...lines.filter(line => !description.includes(line))].join('\n\n');
}

/**
 * Replaces only the first run of digits that equals the age read from the text. If that age is
 * "34" and "40" is told, "She is 34 and has 2 sons" becomes "She is 40 and has 2 sons", while a
 * "134" would not match. Without such digits the text stays as it is.
 */
function withAge(text: string, age: string | undefined) {
  const before = age && readFacts(text.slice(0, 2000)).age;
  const at = before ? [...text.matchAll(/\d+/g)].find(([number]) => number === before) : undefined;
  return at ? text.slice(0, at.index) + age + text.slice(at.index + at[0].length) : text;
}

/**
 * The caller supplies the first "the": name, age and home become "name, the age and the home".
 */
const inWords = (words: readonly string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', the ')} and the ${words.at(-1)}` : (words[0] ?? '');

/** Whom the story itself is waiting for: "You are the newest lamplighter of the Ninth Stair." */
export function roleIn(form: Form): Facts {
  // The name is ignored here, so a form with only a name filled in can still take its role from
  // the story.
  const told = ownWords(form);
  if (told.phrase || isTold({ ...told, name: undefined })) return noFacts();
  const words = form.story?.plot.match(/[\p{L}\p{N}][\p{L}\p{N}'’-]*|[,.]/gu) ?? [];
  const at = words.findIndex(
    (word, i) => /^you$/i.test(word) && words[i + 1] === 'are' && /^(?:an?|the)$/.test(words[i + 2] ?? ''),
  );
  if (at < 0) return noFacts();
  // Skips "You are" but keeps the article. For "You are the newest lamplighter, and" the role ends
  // at the comma, which leaves "the newest lamplighter". Without a comma or full stop, all the
  // remaining words are passed on.
  const after = words.slice(at + 2);
  const end = after.findIndex(word => /^[,.]$/.test(word));
  const role = phraseIn(end < 0 ? after : after.slice(0, end));
  return { ...noFacts(), ...(role && { phrase: role.phrase }) };
}
