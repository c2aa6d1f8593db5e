import { IN_PASSING } from './scenes/stirring';

/** Doors that shut or open by themselves as somebody passes: there have to be some along their way. */

const GOES =
  '(?:walk|run|stroll|creep|float|march|wander|tiptoe|sneak|stumble|stagger|hurry|go|rush|glide|pass|come|ride|flee|sprint)(?:s|es|ing|ning)?|hurries|hurrying|gliding|coming|riding|fleeing';
const SHUT =
  '(?:(?:shut|clos|slam|lock)(?:s|es|e|ming|ting|ing)?(?: (?:shut|closed))?|bang(?:s|ing)? shut|falls? shut)';
const OPEN = '(?:(?:swing|fly|creak|slide|burst)s? open|flies open|opens?|opening)';
const WHOM = '(?:he|she|it|they|him|her|them)';
const BY_ITSELF = `(?: (?:by (?:it|them)sel(?:f|ves)|on (?:its|their) own|behind ${WHOM}|after ${WHOM}|as ${WHOM} (?:go(?:es)?|walks?|runs?|pass(?:es)?)(?: past| by)?|one (?:by one|after (?:the other|another))|in turn)){0,3}`;
const DOORS = `(?:(?:every|each)(?: single)? (?:[\\p{L}-]{2,12} )?(door|gate|window)|(?:all (?:of )?)?(?:the )?(?:[\\p{L}-]{2,12} )?(door|gate|window)s)(?: (?:that |which )?${WHOM} (?:go(?:es)?|walks?|runs?|pass(?:es)?)(?: past| by)?)?`;
const DO = `(?:(?:is|are|slowly|suddenly) )?(?:(${SHUT})|${OPEN})${BY_ITSELF}(?=$|[.,;!]| and )`;

/** "A nurse walks down a corridor and every door she goes past shuts" */
const AFTER = new RegExp(
  `^([^.;]{2,60}? (?:${GOES})\\b[^.;]{0,70}?)(?:,| and| while| as|, and|, while|, as) ${DOORS} ${DO}`,
  'iu',
);
/** "Doors slam shut as a girl runs down a hallway" */
const BEFORE = new RegExp(
  `^\\W{0,3}${DOORS} ${DO.replace('(?=$|[.,;!]| and )', '')},? (?:as|while|when) ([^.;,]{2,60}? (?:${GOES})\\b[^.;,]{0,70})`,
  'iu',
);

const passing = (goes: string, what: string, isShut: boolean) =>
  `${goes.replace(/ past$/i, '')} past three ${isShut ? 'open ' : ''}${what.toLowerCase()}s while the ${what.toLowerCase()}s ${isShut ? 'close' : 'open'} ${IN_PASSING}`;

export const withSelfMoving = (told: string) =>
  told
    .replace(AFTER, (_, goes: string, each: string, all: string, shut?: string) =>
      passing(goes, each ?? all, shut !== undefined),
    )
    .replace(BEFORE, (_, each: string, all: string, shut: string | undefined, goes: string) =>
      passing(goes, each ?? all, shut !== undefined),
    );
