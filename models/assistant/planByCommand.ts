/*
 * Maps each command to a function that plans its reply. Commands that write go through
 * planFormUpdate, which skips unchanged fields and remembers the old texts for undo. When a
 * command has nothing to work on, it answers with replyWithNextQuestion instead, so the
 * conversation goes on. Nothing is written here: the plans only list the tool calls that the
 * assistant then runs.
 */
import { addIndefiniteArticle, fillPronounPlaceholders } from '../language/pronouns';
import { correctSpacingAndPunctuation } from '../storyteller/writingAssistance';
import type { PersonaFieldName } from './form';
import { writePortraitPrompt } from './persona';
import {
  type AssistantPlan,
  chooseNextQuestion,
  formatNextQuestion,
  isStoryInEnglish,
  isUnchangedAssistantText,
  type PlanningContext,
  personaFromFacts,
  planFormUpdate,
  replyWithNextQuestion,
} from './plan';
import { createEmptyFacts } from './reading';
import type { AssistantCommand } from './requests';
import { fillCharacterSheet, writeFirstScene } from './staging';
import { occupations } from './words/occupations';
import { assistantPhrases } from './words/phrases';
import { personalityTraits } from './words/traits';
import { findFactsInForm, planNewFacts } from './writeFacts';

/**
 * Builds the planners for small talk. With a persona, the remark is followed by the next question;
 * without one, it stands alone. Both are marked as talk, because they have no calls and would
 * otherwise count as free.
 */
const remark =
  (thought: string, lines: string | readonly string[], emotion: string) =>
  (context: PlanningContext): AssistantPlan =>
    context.ask.memory.hasBegun
      ? { ...replyWithNextQuestion(context, lines, emotion), isTalk: true }
      : { thought, say: () => [context.say(lines)], emotion, isTalk: true };

/**
 * Takes its facts from findFactsInForm instead of memory, but keeps the seed, so details that had
 * to be invented stay the same as before.
 */
const shownPersona = (context: PlanningContext) => personaFromFacts(context, findFactsInForm(context.ask));

export const planByCommand: Partial<Record<AssistantCommand, (context: PlanningContext) => AssistantPlan>> = {
  undo(context) {
    const { before } = context.ask.memory;
    // Fields that were blank before are left out, so undo doesn't empty them.
    const texts = Object.fromEntries(Object.entries(before?.texts ?? {}).filter(([, text]) => text.trim()));
    // planFormUpdate records the current texts as the new `before`, so a second undo brings back
    // what the first one replaced.
    const { calls, memory } = planFormUpdate(context, texts);
    // Also reached if the form already shows the earlier texts.
    if (!before || !calls.length)
      return replyWithNextQuestion(context, assistantPhrases.nothingToUndo, 'embarrassment');
    return {
      thought: 'They liked it better before.',
      calls,
      say: () => [assistantPhrases.undone],
      emotion: 'embarrassment',
      memory: { ...memory, facts: before.facts, take: before.take },
    };
  },

  polish(context) {
    const { form, memory } = context.ask;
    // The name is left out, since it isn't prose to be corrected.
    const written = (['summary', 'description', 'scenario'] as const).filter(field => form[field].trim());
    if (!written.length) return replyWithNextQuestion(context, assistantPhrases.nothingToPolish, 'amusement');
    const { calls, memory: kept } = planFormUpdate(
      context,
      Object.fromEntries(written.map(field => [field, correctSpacingAndPunctuation(form[field])])),
    );
    if (!calls.length) return replyWithNextQuestion(context, assistantPhrases.perfect, 'admiration');
    // The filter below compares the form with the old memory on purpose. `kept.written` already
    // holds the polished texts, which differ from the form and would tell nothing about who wrote
    // them.
    return {
      thought: 'Commas, capitals, blanks.',
      calls,
      say: () => [context.say(assistantPhrases.polished)],
      emotion: 'pride',
      // Texts that the user wrote still count as the user's own after they were improved, so the assistant doesn't
      // overwrite them.
      memory: {
        ...kept,
        written: Object.fromEntries(
          Object.entries(kept.written).filter(([field]) =>
            isUnchangedAssistantText(form, memory, field as PersonaFieldName),
          ),
        ),
      },
    };
  },

  scene(context) {
    const { form, memory } = context.ask;
    if (!isStoryInEnglish(form)) return replyWithNextQuestion(context, assistantPhrases.foreignScene, 'admiration');
    const persona = shownPersona(context);
    const written = planFormUpdate(context, { scenario: writeFirstScene(persona, form.story, context.chance) });
    // The scene isn't in the form yet at this point, so the question about it would still seem
    // open. Adding "scene" to `told` keeps the assistant from offering what it is just writing.
    const next = chooseNextQuestion({ ...memory, told: [...memory.told, 'scene'] }, form);
    return {
      thought: 'The story’s own beginning is good. I let them walk into it.',
      calls: written.calls,
      say: () => [context.say(assistantPhrases.scene, persona), formatNextQuestion(context, next.asked, persona)],
      emotion: 'excitement',
      memory: { ...written.memory, ...next },
    };
  },

  portrait(context) {
    const { memory, form } = context.ask;
    const persona = shownPersona(context);
    const { phrase, facts, gender, age, calling } = persona;
    const who = { she: 'A woman', he: 'A man', they: 'A person' }[gender];
    // Told looks are preferred. Otherwise the same invented looks are used that the description
    // would get.
    const seen = facts.looks.length ? facts.looks : [writePortraitPrompt(persona)];
    const looks = fillPronounPlaceholders([`${who}: ${phrase}, ${age}`, ...seen, calling.looks[0]].join('. '), gender);
    // As with the scene, the form still lacks the cover here, so "portrait" has to be marked as
    // told by hand.
    const next = chooseNextQuestion({ ...memory, told: [...memory.told, 'portrait'] }, form);
    return {
      thought: 'A face, then. I look at what we have said about it.',
      calls: [['paint_portrait', { looks }]],
      // There is one call, so the first result tells whether the painting worked. If it failed,
      // the tool's error is given as the reason.
      say: ([painted]) => [
        painted?.error
          ? assistantPhrases.notPainted.replace('{why}', () => painted.error!)
          : context.say(assistantPhrases.painted, persona),
        memory.hasBegun && formatNextQuestion(context, next.asked, persona),
      ],
      emotion: 'pride',
      memory: next,
    };
  },

  sheet(context) {
    const { form, schema } = context.ask;
    // Without a sheet in the form there are no values to fill in.
    if (!form.sheets) return replyWithNextQuestion(context, assistantPhrases.noSheet, 'amusement');
    return {
      thought: 'Numbers that suit them.',
      calls: [['fill_sheet', fillCharacterSheet(shownPersona(context), schema)]],
      say: () => [assistantPhrases.sheet],
      emotion: 'determined',
    };
  },

  again(context) {
    const { chance, ask: input } = context;
    const calling = chance.pick(occupations).words.split('|')[0]!;
    // The first alternative is taken because inventPersona looks up traits by that word. Another
    // one would leave the new persona without its trait.
    const temper = chance.pick(personalityTraits).words.split('|')[0]!;
    const phrase = addIndefiniteArticle(`${temper} ${calling}`);
    // A clean start: old facts are dropped, the higher `take` gives new random picks, and the
    // empty `told` lets the questions be asked again for the new persona.
    return planNewFacts(context, { ...createEmptyFacts(), phrase, tempers: [temper] }, undefined, {
      facts: createEmptyFacts(),
      take: input.memory.take + 1,
      told: [],
    });
  },

  who: remark('They want to know what I am for.', assistantPhrases.who, 'amusement'),
  cost: remark('A fair question.', assistantPhrases.cost, 'flustered'),
  thanks: remark('How kind.', assistantPhrases.thanks, 'love'),
  hello: remark('A guest.', assistantPhrases.hello, 'joy'),
};
