import { forGender, withArticle } from '../language/pronouns';
import { refineText } from '../storyteller/help';
import type { FieldName } from './form';
import { figureOf } from './persona';
import { type Desk, goOn, isEnglish, isHers, nextQuestion, type Plan, personaIn, question, writing } from './plan';
import { noFacts } from './reading';
import { sceneWith, sheetFor } from './staging';
import { shownFacts, tell } from './telling';
import type { Wish } from './wishes';
import { callings } from './words/callings';
import { sayings } from './words/sayings';
import { tempers } from './words/tempers';

const remark =
  (thought: string, lines: string | readonly string[], emotion: string) =>
  (desk: Desk): Plan =>
    desk.ask.memory.hasBegun
      ? { ...goOn(desk, lines, emotion), isTalk: true }
      : { thought, say: () => [desk.say(lines)], emotion, isTalk: true };

/** The persona in the form, by the user or by the assistant. */
const shownPersona = (desk: Desk) => personaIn(desk, shownFacts(desk.ask));

/** Plans for requests other than describing a persona. */
export const plans: Partial<Record<Wish, (desk: Desk) => Plan>> = {
  undo(desk) {
    const { before } = desk.ask.memory;
    const texts = Object.fromEntries(Object.entries(before?.texts ?? {}).filter(([, text]) => text.trim()));
    const { calls, memory } = writing(desk, texts);
    if (!before || !calls.length) return goOn(desk, sayings.nothingToUndo, 'embarrassment');
    return {
      thought: 'They liked it better before.',
      calls,
      say: () => [sayings.undone],
      emotion: 'embarrassment',
      memory: { ...memory, facts: before.facts, take: before.take },
    };
  },

  polish(desk) {
    const { form, memory } = desk.ask;
    const written = (['summary', 'description', 'scenario'] as const).filter(field => form[field].trim());
    if (!written.length) return goOn(desk, sayings.nothingToPolish, 'amusement');
    const { calls, memory: kept } = writing(
      desk,
      Object.fromEntries(written.map(field => [field, refineText(form[field])])),
    );
    if (!calls.length) return goOn(desk, sayings.perfect, 'admiration');
    return {
      thought: 'Commas, capitals, blanks.',
      calls,
      say: () => [desk.say(sayings.polished)],
      emotion: 'pride',
      // The user's texts still count as the user's own.
      memory: {
        ...kept,
        written: Object.fromEntries(
          Object.entries(kept.written).filter(([field]) => isHers(form, memory, field as FieldName)),
        ),
      },
    };
  },

  scene(desk) {
    const { form, memory } = desk.ask;
    if (!isEnglish(form)) return goOn(desk, sayings.foreignScene, 'admiration');
    const persona = shownPersona(desk);
    const written = writing(desk, { scenario: sceneWith(persona, form.story, desk.chance) });
    const next = nextQuestion({ ...memory, told: [...memory.told, 'scene'] }, form);
    return {
      thought: 'The story’s own beginning is good. I let them walk into it.',
      calls: written.calls,
      say: () => [desk.say(sayings.scene, persona), question(desk, next.asked, persona)],
      emotion: 'excitement',
      memory: { ...written.memory, ...next },
    };
  },

  portrait(desk) {
    const { memory, form } = desk.ask;
    const persona = shownPersona(desk);
    const { phrase, facts, gender, age, calling } = persona;
    const who = { she: 'A woman', he: 'A man', they: 'A person' }[gender];
    const seen = facts.looks.length ? facts.looks : [figureOf(persona)];
    const looks = forGender([`${who}: ${phrase}, ${age}`, ...seen, calling.looks[0]].join('. '), gender);
    const next = nextQuestion({ ...memory, told: [...memory.told, 'portrait'] }, form);
    return {
      thought: 'A face, then. I look at what we have said about it.',
      calls: [['paint_portrait', { looks }]],
      say: ([painted]) => [
        painted?.error ? sayings.notPainted.replace('{why}', () => painted.error!) : desk.say(sayings.painted, persona),
        memory.hasBegun && question(desk, next.asked, persona),
      ],
      emotion: 'pride',
      memory: next,
    };
  },

  sheet(desk) {
    const { form, schema } = desk.ask;
    if (!form.sheets) return goOn(desk, sayings.noSheet, 'amusement');
    return {
      thought: 'Numbers that suit them.',
      calls: [['fill_sheet', sheetFor(shownPersona(desk), schema)]],
      say: () => [sayings.sheet],
      emotion: 'determined',
    };
  },

  again(desk) {
    const { chance, ask } = desk;
    const calling = chance.pick(callings).words.split('|')[0]!;
    const temper = chance.pick(tempers).words.split('|')[0]!;
    const phrase = withArticle(`${temper} ${calling}`);
    // An earlier persona by the assistant may be overwritten.
    return tell(desk, { ...noFacts(), phrase, tempers: [temper] }, undefined, {
      facts: noFacts(),
      take: ask.memory.take + 1,
      told: [],
    });
  },

  who: remark('They want to know what I am for.', sayings.who, 'amusement'),
  cost: remark('A fair question.', sayings.cost, 'flustered'),
  thanks: remark('How kind.', sayings.thanks, 'love'),
  hello: remark('A guest.', sayings.hello, 'joy'),
};
