/*
 * Turns a list of requested changes into a plan: the new texts to write, a reply that quotes what
 * is different, and the memory to keep. The changes run one after another on a working copy of the
 * four texts, while an untouched copy serves for comparison. If the two copies end up equal, the
 * plan only explains why. Otherwise the facts are read again from the new texts before the next
 * question is chosen, so that both fit what the form says now.
 */
import { edited, type Means, speakerIn, type Written } from './editing';
import { nameOf } from './editing/naming';
import type { Reason } from './editing/places';
import { sentencesOf } from './editing/sentences';
import type { FieldName, Form } from './form';
import type { Persona } from './persona';
import { type Desk, isHers, nextQuestion, type Plan, personaIn, question, writing } from './plan';
import type { Wishes } from './reading/change';
import { ownWords, shownFacts } from './telling';
import { inventions } from './words/figures';
import { firstNames, surnames } from './words/names';
import { sayings } from './words/sayings';
import { anyTemper } from './words/tempers';
import { toneOf } from './words/tones';

const textsOf = ({ name, summary, description, scenario }: Form): Written => ({ name, summary, description, scenario });

/** Applies the requested changes to the existing texts of the form and leaves everything else as it is. */
export function alter(desk: Desk, { changes, field }: Wishes): Plan {
  const { memory, form } = desk.ask;
  const persona = personaIn(desk, shownFacts(desk.ask));
  const before = textsOf(form);
  const texts = { ...before };
  const told = form.description.trim() || form.summary;
  // Gives the edits what they can't find in the text. The two functions draw something only when
  // they are called, and `more` looks up its text at that moment, so it sees what earlier changes
  // of the same request did.
  const means: Means = {
    speaker: speakerIn(told, form.name.trim() || nameOf(told) || '', persona.facts.gender),
    field,
    age: Number(persona.age) || 30,
    another: what =>
      what === 'name'
        ? anotherName(desk, persona)
        : what === 'surname'
          ? desk.chance.pick(surnames)
          : desk.chance.pick(inventions[what]),
    more: (where, tone) => somethingNew(desk, persona, texts[where], where, tone),
  };
  const reasons = new Set<Reason>();
  // Order matters, because each change gets the result of the ones before it. A string as result
  // is the reason why nothing was done; an object holds new texts and counts as “same” if none of
  // them differs.
  for (const change of changes) {
    const done = edited(texts, change, means);
    if (typeof done === 'string') reasons.add(done);
    else if (Object.entries(done).every(([name, text]) => texts[name as FieldName] === text)) reasons.add('same');
    else Object.assign(texts, done);
  }
  // Compares with the state before the first change, so two changes that cancel each other out
  // write nothing.
  const fresh = Object.fromEntries(Object.entries(texts).filter(([name, text]) => text !== before[name as FieldName]));
  if (!Object.keys(fresh).length) {
    const remarks = [...reasons].map(reason => desk.say(sayings[reason], persona));
    return {
      thought: 'There is nothing here for me to change.',
      say: () => [...remarks, sayings.free],
      emotion: 'curiosity',
    };
  }

  // Reasons why one change did nothing are left out when another change of the same request worked.
  const others = [...reasons].filter(reason => reason !== 'same').map(reason => desk.say(sayings[reason], persona));
  const { calls, memory: kept } = writing(desk, fresh);
  const written = { ...memory.written };
  for (const [name, text] of Object.entries(fresh)) {
    // The record moves on only for fields that pass `isHers`. For other fields the former entry
    // stays, so editing one detail doesn't record the whole text as the assistant's own.
    if (isHers(form, memory, name as FieldName)) written[name as FieldName] = text;
  }
  const now = { ...form, ...texts };
  const facts = ownWords(now);
  const next = nextQuestion({ ...memory, facts }, now);
  // Compared here, not earlier: writing changes the form.
  const changed = whatChanged(before, texts);
  return {
    thought: 'Only that, and nothing beside it.',
    calls,
    say: () => [[changed, ...others].join(' '), question(desk, next.asked, personaIn(desk, facts))],
    emotion: 'joy',
    memory: { ...kept, ...next, written, facts, hasBegun: true, isAltered: true },
  };
}

/**
 * Replaces only the first word of the name and keeps the rest, so “Tom Barrow” stays a Barrow. The
 * present first name is taken out of the choice, because drawing it again would change nothing.
 */
function anotherName({ chance }: Desk, { name, gender }: Persona) {
  const [first = '', ...rest] = name.split(' ');
  return [chance.pick(firstNames[gender].filter(other => other !== first)), ...rest].join(' ');
}

/** Invents one more detail that the text doesn't contain yet, about the persona or about the scene's location. */
function somethingNew({ chance }: Desk, { calling }: Persona, text: string, field: FieldName, tone?: string) {
  // A tone that has lines of its own replaces the general ones completely. An unknown tone, or one
  // without lines for this kind of field, falls back to the lines of the calling and the common
  // ones.
  const own = tone ? toneOf(tone) : undefined;
  const lines =
    field === 'scenario'
      ? (own?.place ?? [...calling.beat, ...PLACES])
      : (own?.person ?? [...calling.past, ...calling.looks, ...anyTemper]);
  // Compares only the words after the last placeholder, because pronouns differ.
  const isNew = (line: string) => !text.includes(line.slice(-24).replace(/^.*\}/, ''));
  const open = lines.filter(isNew);
  // Without a result the caller learns that every line is used up.
  return open.length ? chance.pick(open) : undefined;
}
const PLACES = [
  'The floor creaks, though nobody has moved.',
  'Somebody has left a cup on the table, and it is still warm.',
  'Outside a dog barks twice, and then thinks better of it.',
];

const MOST = 3;
/**
 * Five sentences give three quotes and the closing words; three or fewer give just the quotes.
 */
const quoted = (list: string[]) =>
  [...list.slice(0, MOST).map(sentence => `“${sentence}”`), list.length > MOST && 'and what goes with it']
    .filter(Boolean)
    .join(' ');

/**
 * The description has no entry, so replies about it name no place.
 */
const PLACE_NAMES: Partial<Record<FieldName, string>> = { summary: 'short description', scenario: 'opening scene' };

function whatChanged(before: Written, after: Written): string {
  const lists = (['description', 'summary', 'scenario'] as const).map(field => {
    const sentences = (text: string) =>
      sentencesOf(text).map(
        ({ label, before: gap, text: told, end }) =>
          (gap === label ? label : '').replaceAll('**', '') + told.replaceAll('**', '') + end,
      );
    const [old, now] = [sentences(before[field]), sentences(after[field])];
    // Compares whole sentences as strings, wherever they stand. A sentence that only moved is in
    // both lists and counts as neither gone nor added.
    return { field, gone: old.filter(one => !now.includes(one)), added: now.filter(one => !old.includes(one)) };
  });
  const first = lists.find(({ gone, added }) => gone.length || added.length);
  const where = first && PLACE_NAMES[first.field];
  const place = where ? ` in the ${where}` : '';
  // The description comes first in the list, so if it changed, it is `first` and can't turn up
  // here. The fields left over both have a place name.
  const others = lists
    .filter(one => one !== first && (one.gone.length || one.added.length))
    .map(({ field }) => `the ${PLACE_NAMES[field]}`);
  const told = () => {
    if (!first) return undefined;
    const { gone, added, field } = first;
    // Must come before the next checks, or an emptied text would be reported as a list of removed
    // sentences.
    if (!after[field]) return `I emptied the ${where ?? field}.`;
    if (!gone.length) return `I wrote${place}: ${quoted(added)}`;
    if (!added.length) return `I took out${place}: ${quoted(gone)}`;
    return `It says${place} now: ${quoted(added)} Before, it said: ${quoted(gone)}`;
  };
  return [
    before.name !== after.name && `The name is **${after.name}** now.`,
    told(),
    others.length > 0 && `The same goes for ${others.join(' and ')}.`,
  ]
    .filter(Boolean)
    .join(' ');
}
