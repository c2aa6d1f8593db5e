import { drawnAs } from '../reading';
import { places } from '../words';
import type { Part, Taken } from './parts';
import { BODY } from './sights';
import type { Witness } from './witness';

/** A part of a wish with what it counts, and whether the picture has it. */
export interface Weighed {
  part: Part;
  weight: number;
  isShown: boolean;
  /** It is there, and not where it was said to be. */
  isAstray?: boolean;
}

export interface Measure {
  /** How much of what was asked for is to be seen, from 0 to 1. */
  share: number;
  weighed: Weighed[];
  /** What the picture was to be of, if that is not in it. */
  lost?: 'subject' | 'deed' | 'place';
  subject?: Part;
}

/** Whoever is on it, or there, is seen to do that. */
const POSTURE =
  /^(?:balanc|land|stand|perch|rest|ly|lie|sit|climb|crawl|danc|jump|hid|lean|sleep|napp|float|curl|rid|crouch|kneel)/;
const CROSSING = /^(?:cross|travers|walk|march|wander|enter|explor|approach|reach|visit)/;

const isLeading = ({ kind, lead, clause }: Part, first: number) => kind === 'noun' && lead === '' && clause === first;

/** What is on a thing, and none itself. */
const FEATURE =
  /^(?:scars?|seals?|handles?|drops?|dew|cracks?|carvings?|runes?|engravings?|symbols?|patterns?|lids?|stains?|spikes|thorns|glow|dreadlocks|lipstick|make-?up|paint|grease|sweat|dirt|mud|bandages?|piercings?|jewell?ery|tooth|fangs|marshmallows?|foam|froth|cream|sprinkles|ribbons?|bows?)$/;
/** "A nun with a shotgun" is about both, "a letter with a seal" about the letter. */
const isAbout = ({ head, text }: Part) =>
  !/^(?:nose|lip|eyebrow|ear) /i.test(text) && !(BODY.test(head) || FEATURE.test(head) || places.has(head));

/** What everything else that is said counts. */
const weightOf = (part: Part) => {
  if (part.isForeign || /^reflections?$/.test(part.head)) return 2;
  if (part.isAside) return 0.5;
  if (places.has(part.head)) return 1.2;
  return part.kind === 'deed' || drawnAs(part.head) !== undefined ? 1 : 0.6;
};

/** How much of a wish its picture has: who it is about and what they do count most. */
export function measured({ parts }: Taken, witness: Witness): Measure {
  const shown = parts.map((part, i) => {
    const isSeen = witness.shows(part);
    if (isSeen !== false || part.kind !== 'deed') return isSeen;
    // "Balancing on a ball", "crossing a road": whoever is on it does that.
    const target = parts[i + 1];
    const isThere =
      target?.clause === part.clause &&
      (POSTURE.test(part.head) || CROSSING.test(part.head)) &&
      (witness.isPlaced(target.lead, target) ?? (places.has(target.head) && witness.shows(target)));
    return isThere ? undefined : false;
  });
  const [first] = parts.flatMap((part, i) => (part.kind === 'noun' && shown[i] !== undefined ? part.clause : []));
  // "Floating in space, eating": what is done first is what it is about.
  const begun = parts.findIndex(
    ({ kind, clause, isAside, head }, i) =>
      kind === 'deed' && clause === first && !isAside && !(shown[i] === undefined && /^(?:help|learn|try)/.test(head)),
  );
  const deed = shown[begun] === undefined ? -1 : begun;
  const subjects = parts.filter((part, i) => isLeading(part, first ?? 0) && (deed < 0 || i < deed) && !part.isAside);
  const weighed = parts.flatMap((part, i): Weighed[] => {
    const isShown = shown[i];
    if (isShown === undefined) return [];
    const isThere = parts.slice(0, i).findLastIndex(({ kind }) => kind === 'noun');
    const isAstray =
      isShown && part.kind === 'noun' && shown[isThere] !== false && witness.isPlaced(part.lead, part) === false;
    const isFirst = part.clause === first;
    const weight =
      i === deed
        ? 2.5
        : subjects.includes(part)
          ? 3
          : deed >= 0 && part.lead === 'to' && i === deed + 1
            ? 1.5
            : // "A nun with a shotgun" is about both.
              deed < 0 && isFirst && subjects.length && part.lead === 'with' && !isShown && isAbout(part)
              ? 1.6
              : weightOf(part);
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
    lost: lostOf(parts, weighed, subjects, deed),
    subject: subjects[0],
  };
}

/** What is done to somebody, or leads somewhere, is another picture without it; whoever only yawns is there. */
function lostOf(parts: readonly Part[], weighed: Weighed[], subjects: Part[], deed: number): Measure['lost'] {
  const find = (part: Part | undefined) => weighed.find(one => one.part === part);
  if (subjects.length && subjects.every(one => find(one)?.isShown === false)) return 'subject';
  const target = parts[deed + 1];
  // "Sleeping inside a tulip" is no sleep in a bed.
  const where = find(target);
  if (deed >= 0 && where?.isAstray && /^(?:in|inside|within|on)$/.test(target!.lead) && POSTURE.test(parts[deed]!.head))
    return 'place';
  // Whoever flies on something that nobody can draw only flies.
  if (
    deed >= 0 &&
    where?.isShown === false &&
    /^(?:on|in)$/.test(target!.lead) &&
    /^(?:fly|rid|float)/.test(parts[deed]!.head)
  )
    return 'deed';
  const isAimed = deed >= 0 && target?.kind === 'noun' && target.lead !== '' && target.clause === parts[deed]!.clause;
  const aim = find(target);
  // "Stirring a cauldron" needs one.
  if (isAimed && target.lead === 'to' && aim?.isShown === false) return 'deed';
  if (isAimed && find(parts[deed])?.isShown === false) {
    const isBorne = aim?.isShown && !aim.isAstray && /^(?:on|in|at|across|along|by|with|during)$/.test(target.lead);
    if (!isBorne && !(POSTURE.test(parts[deed]!.head) && aim?.isShown && !aim.isAstray)) return 'deed';
  }
  // "A house in a bottle" is that, and not a house and a bottle.
  const [relation] = weighed.filter(({ part }) => part.clause === subjects[0]?.clause && part.lead !== '');
  return deed < 0 && relation?.isAstray ? 'place' : undefined;
}
