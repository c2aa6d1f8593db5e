import { hypernymsOfNoun } from '../../language/hypernyms';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { feelingByWord, placeByWord } from '../words';
import { type ActionWithRoles, categorizePromptNoun, findActionRoles } from './actionRoles';
import { findEventName } from './events';
import type { PictureChecker } from './pictureChecker';
import type { PromptPart, SplitPrompt } from './promptParts';
import { BODY_PART_WORDS } from './visibilityWords';

export interface WeightedPart {
  part: PromptPart;
  weight: number;
  isShown: boolean;
  /** The picture shows this part, but in the wrong place. */
  isAstray?: boolean;
}

export interface VisibleShare {
  /** Visible share of what was requested, from 0 to 1. */
  share: number;
  weighed: WeightedPart[];
  /** Type of the main part that is missing in the picture; undefined if the main parts are visible. */
  lost?: 'subject' | 'deed' | 'place';
  subject?: PromptPart;
}

const POSTURE =
  /^(?:balanc|land|stand|perch|rest|ly|lie|sit|climb|crawl|danc|jump|hid|lean|sleep|napp|float|curl|rid|crouch|kneel)/;
const CROSSING = /^(?:cross|travers|walk|march|wander|enter|explor|approach|reach|visit)/;

const TAUGHT = /^(?:teach|help|learn|try|show)/;

const isLeading = ({ kind, lead, clause }: PromptPart, first: number) =>
  kind === 'noun' && lead === '' && clause === first;

const FEATURE =
  /^(?:scars?|seals?|handles?|drops?|dew|cracks?|carvings?|runes?|engravings?|symbols?|patterns?|lids?|stains?|spikes|thorns|glow|dreadlocks|lipstick|make-?up|paint|grease|sweat|dirt|mud|bandages?|piercings?|jewell?ery|tooth|fangs|marshmallows?|foam|froth|cream|sprinkles|ribbons?|bows?|collars?|cuffs?|sleeves?|pockets?|buttons?|laces?|hems?)$/;
/** In "a nun with a shotgun", both nouns are main subjects; in "a letter with a seal", only the letter is. */
const isMainSubject = ({ head, text }: PromptPart) =>
  !/^(?:nose|lip|eyebrow|ear) /i.test(text) &&
  !(BODY_PART_WORDS.test(head) || FEATURE.test(head) || placeByWord.has(head));

/** "In the cockpit" names a place, but "in a hurry" and "at Christmas" don't. */
const isPlacePhrase = ({ head, lead }: PromptPart) =>
  /^(?:in|at)$/.test(lead) && hypernymsOfNoun(head).includes('physical entity');

const getMinorPartWeight = (part: PromptPart) => {
  if (part.isForeign || /^reflections?$/.test(part.head)) return 2;
  if (part.isAside) return 0.5;
  if (placeByWord.has(part.head)) return 1.2;
  return part.kind === 'deed' || findDrawingForNoun(part.head) !== undefined ? 1 : 0.6;
};

export function measureVisibleShare({ parts, text }: SplitPrompt, witness: PictureChecker): VisibleShare {
  const shown = parts.map((part, i) => {
    if (witness.sketch.missing.some(word => part.text.endsWith(` of the ${word}`))) return false;
    const isSeen = witness.shows(part);
    if (isSeen !== false || part.kind !== 'deed') return isSeen;
    // The purpose of an action need not be visible, such as "sleep" in "rocking a baby to sleep".
    const before = parts.slice(0, i).findLast(({ kind }) => kind === 'deed');
    if (before?.clause === part.clause && !TAUGHT.test(before.head) && /\bto\s*$/.test(text.slice(0, part.from)))
      return undefined;
    // "Balancing on a ball" and "crossing a road" are accepted if the person is on the ball or the road.
    const target = parts[i + 1];
    const isThere =
      target?.clause === part.clause &&
      (POSTURE.test(part.head) || CROSSING.test(part.head)) &&
      (witness.isPlaced(target.lead, target) ?? (placeByWord.has(target.head) && witness.shows(target)));
    return isThere ? undefined : false;
  });
  const [first] = parts.flatMap((part, i) => (part.kind === 'noun' && shown[i] !== undefined ? part.clause : []));
  // The first action is the main one, such as "floating" in "floating in space, eating".
  const isBegun = ({ kind, clause, head }: PromptPart, i: number) =>
    kind === 'deed' && clause === first && !(shown[i] === undefined && /^(?:help|learn|try)/.test(head));
  const own = parts.findIndex((part, i) => isBegun(part, i) && !part.isAside);
  const begun = own < 0 ? parts.findIndex(isBegun) : own;
  const deed = shown[begun] === undefined ? -1 : begun;
  const subjects = parts.filter((part, i) => isLeading(part, first ?? 0) && (deed < 0 || i < deed) && !part.isAside);
  const weighed = parts.flatMap((part, i): WeightedPart[] => {
    const isShown = shown[i];
    if (isShown === undefined) return [];
    const isThere = parts.slice(0, i).findLastIndex(({ kind }) => kind === 'noun');
    const isAstray =
      isShown && part.kind === 'noun' && shown[isThere] !== false && witness.isPlaced(part.lead, part) === false;
    const isFirst = part.clause === first;
    const weight =
      i === deed
        ? 2.5
        : subjects.includes(part) || /^some(?:thing|one|body) /i.test(part.text)
          ? 3
          : deed >= 0 && part.lead === 'to' && i === deed + 1
            ? 1.5
            : deed < 0 &&
                isFirst &&
                subjects.length &&
                (part.lead === 'with' || isPlacePhrase(part)) &&
                !isShown &&
                isMainSubject(part)
              ? 1.6
              : i === begun + 2 &&
                  part.lead === 'of' &&
                  !isShown &&
                  /\b(?:made|built) (?:out )?of\s*$/.test(text.slice(0, part.from))
                ? 2
                : getMinorPartWeight(part);
    return [{ part, weight, isShown, ...(isAstray && { isAstray }) }];
  });
  const whole = weighed.reduce((sum, { weight }) => sum + weight, 0);
  const seen = weighed.reduce(
    (sum, { weight, isShown, isAstray }) => sum + (isShown ? weight * (isAstray ? 0.4 : 1) : 0),
    0,
  );
  return {
    share: whole ? seen / whole : 1,
    weighed,
    lost: findMissingMainPart(parts, weighed, subjects, begun),
    subject: subjects[0],
  };
}

const IDLE =
  /^(?:wear|dress|look|watch|star|gaz|hav|gett|go|com|tak|try|mak|us|wait|pretend|help|learn|be|feel)(?:ing|es|e|s)?$/;

function findMissingMainPart(
  parts: readonly PromptPart[],
  weighed: WeightedPart[],
  subjects: PromptPart[],
  deed: number,
): VisibleShare['lost'] {
  const find = (part: PromptPart | undefined) => weighed.find(one => one.part === part);
  if (subjects.some(one => find(one)?.isShown === false)) return 'subject';
  const main = parts[deed];
  const target = parts[deed + 1]?.clause === main?.clause ? parts[deed + 1] : undefined;
  const where = target?.kind === 'noun' ? find(target) : undefined;
  // "Sleeping inside a tulip" is wrong if the person sleeps beside it.
  if (main && where?.isAstray && WITHIN.test(target!.lead)) return 'place';
  // Some actions need their object: "stirring a cauldron" makes no sense without the cauldron.
  const isNeeded =
    target && AIMED.test(target.lead) && (target.lead === 'to' || !findEventName(target))
      ? !IDLE.test(main!.head) || findEventName(target) !== undefined
      : /^(?:fly|rid|float)/.test(main?.head ?? '');
  if (where?.isShown === false && isNeeded) return 'deed';
  if (find(main)?.isShown === false) {
    const isBorne =
      where?.isShown && !where.isAstray && /^(?:on|in|at|across|along|by|with|during)$/.test(target!.lead);
    if (!isBorne || !POSTURE.test(main!.head)) return 'deed';
  }
  const isBusy = find(main)?.isShown && !feelingByWord.has(main!.head);
  const isElsewhere = weighed.some(
    ({ part, isShown }) => !isShown && /^(?:at|in|during)$/.test(part.lead) && findEventName(part),
  );
  if (isElsewhere && !isBusy) return 'place';
  const deeds = weighed.filter(
    ({ part }) => part.kind === 'deed' && isDoneByPersonOrAnimal(findActionRoles(parts, part)),
  );
  if (deeds.filter(({ isShown }) => !isShown).length * 2 > deeds.length) return 'deed';
  // "A house in a bottle" is wrong if the house stands beside the bottle.
  const [relation] = weighed.filter(({ part }) => part.clause === subjects[0]?.clause && part.lead !== '');
  const isFaced =
    relation &&
    !relation.isShown &&
    BODY_PART_WORDS.test(relation.part.head) &&
    categorizePromptNoun(subjects[0]!) === 'thing';
  return !main && (relation?.isAstray || isFaced) ? 'place' : undefined;
}
/** If no subject is named, the action belongs to a person who was mentioned before. */
const isDoneByPersonOrAnimal = ({ doers }: ActionWithRoles) =>
  !doers.length || doers.some(one => categorizePromptNoun(one) !== 'thing');
const AIMED = /^(?:to|over|into|against|at)$/;
const WITHIN = /^(?:in|inside|within|on|under|underneath|beneath|behind)$/;
