import { upperFirst } from '../../language/pronouns';
import { baseFormOf, isNoun, isVerb } from '../reading';
import { isCluesHeading, isEventHeading, isPeopleHeading, isPlace } from './headings';
import { decisionIn, splitCondition } from './plotOptions';
import type { StoryStage } from './stages';
import {
  isRemarkAboutStructure,
  isSecretCondition,
  isSecretsHeading,
  isStorytellerInstruction,
  statRulePattern,
} from './statementKinds';
import { hasVerb, type Statement } from './statements';

/** Minimum number of items that form a course of events. */
const LEAST = 3;
/** Maximum number of sentences and of characters that are told at once. */
const TOGETHER = 4;
const LONGEST = 420;

const ofOthers = /\bend(?:s|ings?)?\b|rule|goal|tone|style|decision|choice|mechanic|note/;
const isOfCourse = (label = '') =>
  isEventHeading(label) ||
  !(
    ofOthers.test(label) ||
    isSecretsHeading(label) ||
    isCluesHeading(label) ||
    isPeopleHeading(label) ||
    isPlace(label)
  );

const times =
  'morning|noon|midday|afternoon|evening|night|midnight|dawn|dusk|sunrise|sunset|lunch(?:time)?|breakfast|dinner|supper|day|week|weekend|month|year|summer|winter|spring|autumn|holidays|term|\\p{Lu}\\p{Ll}+day|(?:half past |quarter (?:past|to) )?(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)(?: o’clock)?|\\d{1,2}(?::\\d\\d)?';
/** Words that introduce the next event. */
const next = new RegExp(
  `^(?:And |But |So )?(?:First(?:ly)?|Then|Next|After (?:that|this|a while|lunch|dinner|school|the)|Afterwards|Later|Soon|Suddenly|Meanwhile|Finally|At last|At first|Eventually|One (?:day|night|morning|evening)|(?:On|In|At|By|During|Around|Towards|Early|Late) (?:\\p{L}+ ){0,4}?(?:${times})\\b|(?:The|That|This) (?:next |following |same |second |third |last )?(?:${times})\\b(?! (?:is|was|has|of)\\b)|(?:\\p{L}+ )?\\p{L}+ (?:minutes|hours|days|weeks) later)`,
  'u',
);
/** Sentences about the ending are no steps. */
const last = /^(?:And |But )?(?:In|At|Towards) the (?:very )?end\b(?! of (?!the (?:story|game)))/;

/** Removes rules in brackets, which are for the storyteller: "You have to save him (dice roll, 10 or higher)". */
const withoutRules = (text: string) =>
  text.replace(/ ?\([^()]{0,120}\b(?:dice|roll|d\d+|check|player|depending|optional)\b[^()]{0,120}\)/gi, '');

/** Removes words such as "then" from the beginning. */
export const removeLeadingConnectives = (text: string) =>
  upperFirst(
    withoutRules(text)
      // "You are the engineer Ray Okafor and dock at the station" becomes "You dock at the station".
      .replace(
        /^You are (?:the |an? )?(?:\p{L}+ ){1,5}and (?=(?!is\b|are\b|have\b)\p{Ll}+ (?:at|in|on|to|the|an?|from|into)\b)/u,
        'You ',
      )
      .replace(/^(?:And |But |So )?(?:First(?:ly)?|Then|Next|After (?:that|this)|Afterwards|Finally),? (?=\p{L})/u, ''),
  );

/** In "They share a bottle of wine", without another group before it, "they" includes the player. */
const withPlayer = (text: string, isFirst: boolean) =>
  isFirst && /^They (?!are\b|were\b)/.test(text) ? text.replace(/^They\b/, 'You').replace(/\bthey\b/g, 'you') : text;

const isTold = (text: string) =>
  !/^You (?:can|may|could)\b|^(?:Maybe|Perhaps|Or)\b/.test(text) &&
  !isStorytellerInstruction(text) &&
  !isRemarkAboutStructure(text) &&
  !isSecretCondition(text) &&
  !statRulePattern.test(text);

const isDecided = (text: string) =>
  (/^(?:If|When|Once|As soon as|You can)\b/.test(text) && splitCondition(text) !== undefined) ||
  decisionIn(text) !== undefined ||
  last.test(text);

function stepsOf(sentences: readonly Statement[]): StoryStage[] {
  const steps: StoryStage[] = [];
  let count = 0;
  for (const { text } of sentences) {
    if (!isTold(text)) continue;
    const open = steps.at(-1);
    if (open && count < TOGETHER && open.text.length + text.length < LONGEST) {
      open.text += ` ${withoutRules(text)}`;
      count++;
    } else {
      steps.push({ text: withPlayer(removeLeadingConnectives(text), !open || steps.length === 0), isNext: true });
      count = 1;
    }
  }
  return steps;
}

const occurring =
  /\b(?:arriv|appear|happen|occur|vanish|disappear|return|enter|explod|attack|demand|discover|announc|interrupt|escap|celebrat|gather|erupt|crash)(?:e?s|e)?\b/i;

/** Example: "Three men sit down to dine" */
const isEvent = (text: string) => {
  const words = text.replace(/[.,;:!?]/g, '').split(' ');
  return (
    hasVerb(words.join(' ')) ||
    occurring.test(text) ||
    words.some(
      (word, i) => i > 0 && words[i - 1] !== 'to' && isVerb(word) && baseFormOf(word) === word && !isNoun(word),
    )
  );
};

/** Returns paragraphs that form a list or have headings of the same kind. */
function listsIn(all: readonly Statement[]): Statement[][][] {
  const lists: { label?: string; isList: boolean; blocks: Map<number, Statement[]> }[] = [];
  for (const one of all) {
    const isOfScene = isEventHeading(one.label);
    const isList = one.isItem === true || isOfScene;
    const open = lists.at(-1);
    if (open && open.isList === isList && (open.label === one.label || (isOfScene && isEventHeading(open.label)))) {
      // All lines below the heading of a scene belong to that scene.
      const key =
        isOfScene && !one.isItem ? [...open.blocks].find(([, [first]]) => first!.label === one.label)?.[0] : undefined;
      const block = key ?? one.block;
      open.blocks.set(block, [...(open.blocks.get(block) ?? []), one]);
    } else lists.push({ label: one.label, isList, blocks: new Map([[one.block, [one]]]) });
  }
  return lists.flatMap(({ isList, blocks }) => (isList ? [[...blocks.values()]] : []));
}

/** Returns the events of a plot in order, in any of the usual formats. */
export function findPlotEvents(all: readonly Statement[]): { stages: StoryStage[]; used: ReadonlySet<Statement> } {
  const used = new Set<Statement>();
  const stages: StoryStage[] = [];
  const add = (sentences: readonly Statement[]) => {
    // Decisions are left for the ending.
    const happening = sentences.filter(one => !isDecided(one.text));
    stages.push(...stepsOf(happening));
    for (const one of happening) used.add(one);
  };
  for (const list of listsIn(all)) {
    const steps = list.filter(
      ([first]) => isOfCourse(first!.label) && !last.test(first!.text) && !splitCondition(first!.text),
    );
    const happening = steps.filter(([first]) => isEvent(first!.text));
    if (happening.length >= LEAST && happening.length >= list.length * 0.6) for (const step of steps) add(step);
  }
  if (stages.length) return { stages, used };
  const rows: Statement[][] = [];
  for (const [i, one] of all.entries()) {
    if (!isOfCourse(one.label)) continue;
    const open = rows.at(-1);
    const isOpen = open !== undefined && open.at(-1) === all[i - 1] && open[0]!.block === one.block;
    if (isDecided(one.text)) continue;
    if (next.test(one.text)) rows.push([one]);
    else if (isOpen) open.push(one);
  }
  if (rows.length >= LEAST) for (const row of rows) add(row);
  return { stages, used };
}
