import { hypernymsOfNoun } from '../../language/hypernyms';
import { findPartActionInClause, movementOfActionObject, movementOfPictureParts } from './abilities';
import { splitPromptIntoClauses } from './clauses';
import {
  findPicturePartsInClause,
  findPicturePartsNamedInText,
  type MovableParts,
  toSingularNoun,
} from './partsInClause';

const HAS_SAME_SUBJECT =
  /^(?:(?:it|he|she|they|who|which|both|more|even) |(?!(?:his|its|this|(?:every|any|some|no)?thing|always|during|morning|evening)\b)\p{L}+(?:s|ing)\b)/iu;

/** Matches clauses whose first word is a plural noun, as in "lights go on", and not a verb, as in "waves at us". */
const THOSE =
  /^(\p{L}+(?:s|ing)) (?!(?:at|to|on|into?|out|up|down|off|over|away|back|from|for|with|like|an?|the|his|her|its|their|us|him|it|them)\b)\p{L}/iu;
const isOfThose = (clause: string, all: MovableParts) => {
  const [, those = ''] = THOSE.exec(clause) ?? [];
  return all.some(({ names }) => names.includes(toSingularNoun(those.toLowerCase())));
};

/** Whether the pronoun of a clause can't mean the previous subject, as in "The wave breaks. He gallops". */
const isOfOther = (clause: string, all: MovableParts, last: readonly number[]) =>
  /^s?he\b/i.test(clause) &&
  last.length > 0 &&
  all.some(({ names }) => names.includes('hero')) &&
  !last.some(i => all[i]!.names.some(name => name === 'hero' || hypernymsOfNoun(name).includes('person')));

const CAMERA_INSTRUCTION = /^(?:(?:the|a|slow|slowly|quick|smooth) )*(?:camera|zoom|pan)\b/i;

/**
 * Matches things that belong to the subject, such as the hand in "waves his hand"; they move instead of the subject.
 */
const OWN = /\b(?:its|his|her|their) ((?:\p{L}+ ){0,2}?\p{L}+)/giu;
const FIRST_VERB = /^(?:(?:start|begin|keep)\w* (?:to )?)?(\p{L}+)/iu;
const PRONOUN_FIRST = /^(?:it|he|she|they) (\p{L}+)/iu;

export function findPicturePartMovements(text: string, all: MovableParts, isLoop = false) {
  let last: readonly number[] = [];
  let before: readonly number[] = [];
  const heroes = all.flatMap(({ names }, i) => (names.includes('hero') ? [i] : []));
  const isAbleTo = (said: string, those: readonly number[]) => those.some(i => findPartActionInClause(said, all[i]!));
  return splitPromptIntoClauses(text).flatMap(clause => {
    if (CAMERA_INSTRUCTION.test(clause)) return [];
    const meant = findPicturePartsInClause(clause, all);
    const goesOn = HAS_SAME_SUBJECT.test(clause) && !isOfThose(clause, all);
    const isOther = isOfOther(clause, all, last);
    const own = [...clause.matchAll(OWN)].flatMap(([, thing = '']) => findPicturePartsNamedInText(thing, all));
    const [, verb = ''] = PRONOUN_FIRST.exec(clause) ?? [];
    // If the clause continues with the same subject, all of its verbs are read, as in "they kiss and hug".
    const said = goesOn ? clause : (FIRST_VERB.exec(clause)?.[1] ?? '');
    // A pronoun means the last subject that can do the action: in "the hand lets the ship go and it sails away", it is
    // the ship.
    const those = (isOther ? [heroes] : [last, ...(goesOn ? [before, heroes] : [])])
      .map(all => all.filter(one => isAbleTo(verb || said, [one])))
      .find(all => all.length);
    last = isAbleTo(clause, own) ? own : (those ?? (meant.length ? meant : goesOn && !isOther ? last : []));
    before = findPicturePartsNamedInText(clause, all);
    const doing = movementOfPictureParts(clause, all, last, isLoop) ?? movementOfActionObject(clause, all);
    return doing ? [{ ...doing, clause }] : [];
  });
}

export const GENERAL_MOTION_PATTERN =
  /\b(?:mov(?:e|es|ing|ement)|loop\w*|animat\w*|alive|life|everything|subtle|gentl\w*|slight\w*)\b/i;

/** If the picture contains a sunset, the video must not become darker, too. */
export function removePromptPartsShownByPicture(all: MovableParts, text: string) {
  const done = new Map(
    findPicturePartMovements(text, all).map(
      ({ clause, able = [] }) => [clause, able.flatMap(({ said }) => said)] as const,
    ),
  );
  return splitPromptIntoClauses(text)
    .map(clause =>
      clause.replace(/\p{L}+/gu, word =>
        done.get(clause)?.some(one => word.toLowerCase().startsWith(one)) ? '' : word,
      ),
    )
    .join(', ');
}

export const canMoveAnyPicturePart = (all: MovableParts, text: string) =>
  findPicturePartMovements(text, all).length > 0;
