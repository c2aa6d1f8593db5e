/*
 * Builds the replies to requests such as undoing, polishing or painting, as a table from command
 * to a function that takes the desk and returns a Plan. A plan is data: a thought, tool calls, an
 * emotion, memory changes and a say function that words the answer. Form changes go through
 * planFormUpdate, whose calls and memory belong together and travel in the same plan. Where a
 * request can't be met, most entries answer through replyWithNextQuestion instead. The table is
 * partial, so a lookup can give undefined.
 */
import { fillPronounPlaceholders, withArticle } from '../language/pronouns';
import { refineText } from '../storyteller/help';
import type { FieldName } from './form';
import { portraitPromptOf } from './persona';
import {
  formatNextQuestion,
  isEnglish,
  isUnchangedAssistantText,
  nextQuestion,
  type Plan,
  type PlanningContext,
  personaFromFacts,
  planFormUpdate,
  replyWithNextQuestion,
} from './plan';
import { noFacts } from './reading';
import type { AssistantCommand } from './requests';
import { fillCharacterSheet, writeFirstScene } from './staging';
import { occupations } from './words/occupations';
import { assistantPhrases } from './words/phrases';
import { personalityTraits } from './words/traits';
import { factsInForm, planNewFacts } from './writeFacts';

/**
 * Makes a plan for small talk that changes no form field. Once the conversation has begun, the
 * remark is joined to the next question so that the talk goes on; before that, it stands alone
 * with its own thought.
 */
const remark =
  (thought: string, lines: string | readonly string[], emotion: string) =>
  (desk: PlanningContext): Plan =>
    desk.ask.memory.hasBegun
      ? { ...replyWithNextQuestion(desk, lines, emotion), isTalk: true }
      : { thought, say: () => [desk.say(lines)], emotion, isTalk: true };

/** The persona in the form, by the user or by the assistant. */
const shownPersona = (desk: PlanningContext) => personaFromFacts(desk, factsInForm(desk.ask));

/** Plans for requests other than describing a persona. */
export const plans: Partial<Record<AssistantCommand, (desk: PlanningContext) => Plan>> = {
  undo(desk) {
    const { before } = desk.ask.memory;
    // A missing earlier state becomes an empty list of texts, so the update below can still be
    // planned. Fields that were blank then are left out.
    const texts = Object.fromEntries(Object.entries(before?.texts ?? {}).filter(([, text]) => text.trim()));
    const { calls, memory } = planFormUpdate(desk, texts);
    // No calls means the earlier texts bring no change to the form, which is answered like having
    // no earlier state at all.
    if (!before || !calls.length) return replyWithNextQuestion(desk, assistantPhrases.nothingToUndo, 'embarrassment');
    return {
      thought: 'They liked it better before.',
      calls,
      say: () => [assistantPhrases.undone],
      emotion: 'embarrassment',
      memory: { ...memory, facts: before.facts, take: before.take },
    };
  },

  polish(desk) {
    const { form, memory } = desk.ask;
    // Blank fields are left out, so refineText gets only fields with something in them.
    const written = (['summary', 'description', 'scenario'] as const).filter(field => form[field].trim());
    if (!written.length) return replyWithNextQuestion(desk, assistantPhrases.nothingToPolish, 'amusement');
    // The untouched memory is needed again below, so the updated one gets its own name. It is the
    // old one that tells whose text stood in a field before polishing.
    const { calls, memory: kept } = planFormUpdate(
      desk,
      Object.fromEntries(written.map(field => [field, refineText(form[field])])),
    );
    // If refining changed nothing, there are no calls to make, and the user is praised instead of
    // being told of a correction.
    if (!calls.length) return replyWithNextQuestion(desk, assistantPhrases.perfect, 'admiration');
    return {
      thought: 'Commas, capitals, blanks.',
      calls,
      say: () => [desk.say(assistantPhrases.polished)],
      emotion: 'pride',
      // The user's texts still count as the user's own.
      memory: {
        ...kept,
        written: Object.fromEntries(
          Object.entries(kept.written).filter(([field]) => isUnchangedAssistantText(form, memory, field as FieldName)),
        ),
      },
    };
  },

  scene(desk) {
    const { form, memory } = desk.ask;
    if (!isEnglish(form)) return replyWithNextQuestion(desk, assistantPhrases.foreignScene, 'admiration');
    const persona = shownPersona(desk);
    const written = planFormUpdate(desk, { scenario: writeFirstScene(persona, form.story, desk.chance) });
    // Adding 'scene' to a copy of told lets nextQuestion treat the scene as dealt with. The memory
    // on the desk is not mutated.
    const next = nextQuestion({ ...memory, told: [...memory.told, 'scene'] }, form);
    return {
      thought: 'The story’s own beginning is good. I let them walk into it.',
      calls: written.calls,
      say: () => [desk.say(assistantPhrases.scene, persona), formatNextQuestion(desk, next.asked, persona)],
      emotion: 'excitement',
      memory: { ...written.memory, ...next },
    };
  },

  // Paints from the facts about looks, or from a prompt made out of the whole persona if there are
  // none.
  portrait(desk) {
    const { memory, form } = desk.ask;
    const persona = shownPersona(desk);
    const { phrase, facts, gender, age, calling } = persona;
    const who = { she: 'A woman', he: 'A man', they: 'A person' }[gender];
    const seen = facts.looks.length ? facts.looks : [portraitPromptOf(persona)];
    // The parts are joined with full stops, so a persona "a shy baker" of 34 starts as "A woman: a
    // shy baker, 34. ". Pronoun placeholders are filled last, over the whole text, because any
    // part may hold them.
    const looks = fillPronounPlaceholders([`${who}: ${phrase}, ${age}`, ...seen, calling.looks[0]].join('. '), gender);
    const next = nextQuestion({ ...memory, told: [...memory.told, 'portrait'] }, form);
    return {
      thought: 'A face, then. I look at what we have said about it.',
      calls: [['paint_portrait', { looks }]],
      // The wording waits for the result of the paint call, since only then is an error known. The
      // error is inserted through a function because a "$" in a plain replacement string would
      // have a special meaning. Before the conversation has begun, the second entry is false and
      // not a question.
      say: ([painted]) => [
        painted?.error
          ? assistantPhrases.notPainted.replace('{why}', () => painted.error!)
          : desk.say(assistantPhrases.painted, persona),
        memory.hasBegun && formatNextQuestion(desk, next.asked, persona),
      ],
      emotion: 'pride',
      memory: next,
    };
  },

  sheet(desk) {
    const { form, schema } = desk.ask;
    if (!form.sheets) return replyWithNextQuestion(desk, assistantPhrases.noSheet, 'amusement');
    // The schema goes along with the persona, so the values are made for the sheet at hand. No
    // memory is returned.
    return {
      thought: 'Numbers that suit them.',
      calls: [['fill_sheet', fillCharacterSheet(shownPersona(desk), schema)]],
      say: () => [assistantPhrases.sheet],
      emotion: 'determined',
    };
  },

  // Draws a new persona from one occupation and one trait. Passing fresh facts and an empty told
  // list starts the questions over, while take goes up by one from its old value.
  again(desk) {
    const { chance, ask } = desk;
    // An entry's words are alternatives separated by "|", and the first one is used: "baker|cook"
    // would give "baker".
    const calling = chance.pick(occupations).words.split('|')[0]!;
    const temper = chance.pick(personalityTraits).words.split('|')[0]!;
    const phrase = withArticle(`${temper} ${calling}`);
    // An earlier persona by the assistant may be overwritten.
    return planNewFacts(desk, { ...noFacts(), phrase, tempers: [temper] }, undefined, {
      facts: noFacts(),
      take: ask.memory.take + 1,
      told: [],
    });
  },

  who: remark('They want to know what I am for.', assistantPhrases.who, 'amusement'),
  cost: remark('A fair question.', assistantPhrases.cost, 'flustered'),
  thanks: remark('How kind.', assistantPhrases.thanks, 'love'),
  hello: remark('A guest.', assistantPhrases.hello, 'joy'),
};
