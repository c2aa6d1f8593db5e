/*
 * Turns a wish to change somebody into a plan that rewrites the form. `alter` takes all that is
 * known of the persona, drops or renews the sentences that the wish means, and hands the rest to
 * `tell` together with the news. The report to the user comes from comparing the form's sentences
 * with those the plan will write, not from the wish itself.
 */
import type { FieldName, Form } from './form';
import { figureOf, type Persona } from './persona';
import { type Call, type Desk, type Plan, personaIn } from './plan';
import { type Facts, topics } from './reading';
import type { Change } from './reading/change';
import { ownWords, tell } from './telling';
import { inventions } from './words/figures';
import { firstNames } from './words/names';
import { sayings } from './words/sayings';

/** Changes what a wish names, and leaves the rest of somebody alone, what she has made up included. */
export function alter(desk: Desk, { told, instead, gone = [], wants }: Change): Plan {
  const { memory, form } = desk.ask;
  const persona = personaIn(desk, memory.hasBegun ? memory.facts : ownWords(form));
  // A copy, because looks and gender may be taken out of it below, while `told.looks` is still
  // read for each sentence.
  const news: Facts = { ...told };
  // A wish for something new without saying what: a name gets a new first name, and any other
  // topic gets one invention in place of whatever was told for it.
  if (wants === 'name') news.name = anotherName(desk, persona);
  else if (wants) news[wants] = [desk.chance.pick(inventions[wants])];

  const known = settled(persona);
  // With `instead`, one noun is enough; otherwise all the words in `gone` must occur. "Red" and
  // "hair" together mean "Short red hair." but not "A red scarf."
  const isMeant = (sentence: string) => {
    const words = sentence.toLowerCase();
    return instead ? words.includes(instead) : gone.length > 0 && gone.every(word => words.includes(word));
  };
  const out: string[] = [];
  for (const topic of topics) {
    // A sentence stays as it is, is renewed in its place, or is dropped and noted in `out`. Once a
    // look has been worked into a sentence, it leaves the news, or it would be told twice.
    known[topic] = known[topic].flatMap(sentence => {
      if (!isMeant(sentence)) return sentence;
      const renewed = instead && renewedFigure(sentence, instead, told.looks[0]);
      if (renewed) news.looks = [];
      else out.push(sentence);
      return renewed || [];
    });
  }
  // Asked to remove something that is not among the known facts, it answers without writing. Which
  // answer depends on whether the words stand in a description that differs from the one
  // remembered as written.
  if (gone.length && !out.length) {
    const text = form.description.toLowerCase();
    const isTheirs = form.description.trim() !== memory.written.description && gone.every(word => text.includes(word));
    const answer = isTheirs ? sayings.kept : desk.say(sayings.notThere, persona);
    return { thought: 'I do not find that in what is mine.', say: () => [answer], emotion: 'curiosity' };
  }

  // The same gender told again is no change, and left in it would make `isOther` true and give up
  // keeping the summary.
  if (news.gender === persona.gender) delete news.gender;
  const isOther = news.name || news.age || news.phrase || news.gender || gone.length;
  const plan = tell(desk, news, undefined, { facts: known, hasBegun: true }, { keepsSummary: !isOther });
  // Now: the form changes while she writes.
  const changed = whatChanged(form, plan.calls) || (gone.length ? sayings.kept : sayings.same[0]);
  // Only the first thing said is replaced by the report; the rest of the plan's words stay.
  return { ...plan, say: results => [changed, ...plan.say(results).slice(1)] };
}

/** Somebody with all that was made up of them, as if it had been told. */
const settled = (persona: Persona): Facts => ({
  ...persona.facts,
  name: persona.name,
  age: persona.age,
  gender: persona.gender,
  phrase: persona.phrase,
  looks: persona.facts.looks.length ? persona.facts.looks : [figureOf(persona)],
});

/** "Slight, with short red hair and grey eyes." with other eyes. */
function renewedFigure(sentence: string, noun: string, look = '') {
  // "Green eyes" with the noun "eyes" leaves "green", which replaces "grey" in "Slight, with short
  // red hair and grey eyes." A sentence built differently, or another noun, gives undefined, and
  // `alter` then drops the sentence. The replacement is a function so that a `$` in the look stays
  // a plain character.
  const how = look.toLowerCase().replace(` ${noun}`, '');
  const part = { hair: /(?<=, with )[\w -]{1,80}(?= hair and )/, eyes: /(?<= hair and )[\w -]{1,80}(?= eyes)/ }[noun];
  return part?.test(sentence) ? sentence.replace(part, () => how) : undefined;
}

/**
 * Only the first word changes, and never to itself: "Ada Stone" keeps "Stone".
 */
function anotherName({ chance }: Desk, { name, gender }: Persona) {
  const [first = '', ...rest] = name.split(' ');
  return [chance.pick(firstNames[gender].filter(other => other !== first)), ...rest].join(' ');
}

/** Other pronouns alone are no other sentence. */
const plain = (sentence: string) =>
  sentence.toLowerCase().replace(/\b(?:she|he|they|her|his|their|him|them|hers|theirs)\b/g, '_');

const MOST = 3;
/**
 * Up to three sentences are quoted in full; from the fourth on, the closing phrase stands for the
 * rest.
 */
const quoted = (list: string[]) =>
  [...list.slice(0, MOST).map(sentence => `“${sentence}”`), list.length > MOST && 'and what goes with it.']
    .filter(Boolean)
    .join(' ');

/**
 * Splits at line breaks and after closing punctuation, then strips bold marks and one-word labels:
 * "**Looks:** Slight. Tall." gives "Slight." and "Tall." Without this, a mere change of layout
 * would count as new text.
 */
const sentencesIn = (text: string) =>
  text
    .split(/\n+|(?<=[.!?…]["”]?) /)
    .map(sentence =>
      sentence
        .replace(/^\*\*[A-Z]\w+:\*\* /, '')
        .replaceAll('**', '')
        .trim(),
    )
    .filter(Boolean);

/** What she has really written, compared with what stood there. */
function whatChanged(form: Form, calls: Call[] = []): string {
  // Keyed by field, so `write_description` becomes `description`. If the plan does not write the
  // description, the old one is compared with itself and nothing counts as added or gone.
  const texts = Object.fromEntries(
    calls.map(([tool, args]) => [tool.replace('write_', ''), (args as { text: string }).text]),
  );
  const before = { ...form } as Record<FieldName, string>;
  const old = sentencesIn(before.description);
  const now = sentencesIn(texts.description ?? before.description);
  // When the name is rewritten, a line such as "Ada, 24, she/her." is left out of both lists, as
  // the new name is reported by itself.
  const without = (list: string[], others: string[]) => {
    const known = others.map(plain);
    return list.filter(
      sentence => !known.includes(plain(sentence)) && !(texts.name && /^[^.]+, \S+, \w+\/\w+\.$/.test(sentence)),
    );
  };
  const added = without(now, old);
  const gone = without(old, now);
  return [
    texts.name && `The name is **${texts.name}** now.`,
    added.length > 0 && `I wrote: ${quoted(added)}`,
    gone.length > 0 && `I took out: ${quoted(gone)}`,
    texts.summary && 'The short description follows.',
  ]
    .filter(Boolean)
    .join(' ');
}
