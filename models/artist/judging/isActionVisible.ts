/*
 * Judges whether the deed named by one part of a prompt can be seen in the planned picture, and
 * answers true for seen, false for not seen and undefined where it gives no verdict. The checks
 * run in order and the first that applies decides, so narrow cases stand ahead of the broad ones
 * that would otherwise answer for them. Words are matched first against the sketch: its act,
 * poses, things and place. When no rule fits, the prompt is read again with the deed cut out, and
 * a difference between the two plans counts as proof that the deed was drawn.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingsThatCanMove, usualPositionOfThing, wingedAnimals } from '../../../art/things/thingProperties';
import { type ActDefinition, actDefinitions } from '../acts/acts';
import { read } from '../reading';
import { createEmptySketch, type SketchThing } from '../reading/sketch';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { findPairAction } from '../sharedActionWords';
import { animalGaitByWord, feelingByWord, moodByWord, placeByWord, poseByVerb as poses, weatherByWord } from '../words';
import { type ActionWithRoles, categorizePromptNoun, findActionRoles } from './actionRoles';
import { parseRequestedFigureCount } from './missingFigures';
import { JUDGING_SEED, listPlanProperties } from './planFingerprint';
import type { PlannedPictureFacts } from './plannedPictureFacts';
import type { PromptPart } from './promptParts';
import { BODY_PART_WORDS, canonicalThingName, VERBS_WITHOUT_VISIBLE_ACTION } from './visibilityWords';

/**
 * Callers treat undefined differently: isVisibleAsObject takes it as not seen, while isSeenDone
 * below takes it as good enough. Turning an undefined into false, or the reverse, therefore
 * changes other verdicts too.
 */
export function isActionVisible(witness: PlannedPictureFacts, part: PromptPart): boolean | undefined {
  // Stands ahead of the weather check below, which would give no verdict for words such as
  // "falling" or "shining" even when beams are drawn.
  if (/^(?:fall|shin|stream|pour|com)/.test(part.head) && witness.sketch.state?.hasBeams) return true;
  const { head, from } = part;
  const at = witness.parts.indexOf(part);
  const next = witness.parts[at + 1];
  const before = witness.parts[at - 1];
  // Smoke rising or steam drifting is something the weather or vapour does by itself, so no figure
  // or thing is searched for the deed.
  if (
    before &&
    (weatherByWord.has(before.head) || /^(?:steam|smoke)$/.test(before.head)) &&
    /^(?:fly|fall|swirl|drift|ris|shin|glow)/.test(head)
  )
    return undefined;
  const end = witness.parts.findLast(one => one.clause === part.clause)?.to ?? part.to;
  const { act, together, people, things, pose } = witness.sketch;
  if (/^(?:pulled|drawn)$/.test(head) && next?.lead === 'on' && things.some(one => one.on)) return true;
  // Takes the first later "on" phrase of the same clause. Painting on a surface that is neither a
  // place word nor canvas, easel or paper fails here, before the matching verb of the paint act
  // could pass it.
  const ground = witness.parts.slice(at + 1).find(one => one.clause === part.clause && one.lead === 'on');
  if (act?.name === 'paint' && ground && !placeByWord.has(ground.head) && !/^(?:canvas|easel|paper)$/.test(ground.head))
    return false;
  // The deed's own word is not looked at: a following noun such as "grass" together with one
  // grazing thing is enough.
  if (/^(?:grass|hay|leaf|leaves|food)$/.test(next?.head ?? '') && things.some(one => one.gait === 'graze'))
    return true;
  // Has to come before the stance check further down, which is satisfied by one person in the
  // right pose and would miss that too many people share it.
  if (isDoneByAll(witness, part)) return false;
  // "Painting their fence" means to colour the fence, not to paint a picture of it.
  const isTheirs = next && /^(?:his|her|their|the) /i.test(witness.text.slice(next.from, next.to));
  if (act?.name === 'paint' && isTheirs && categorizePromptNoun(next) === 'thing' && findDrawingForNoun(next.head))
    return false;
  // Someone told to push or carry a thing must not be sitting on it, so an object that was drawn
  // as the seat makes the deed fail.
  const { seat: mount } = witness.sketch;
  if (mount && next?.lead === 'to' && /^(?:carry|push|drag|lift)/.test(head) && findDrawingForNoun(next.head) === mount)
    return false;
  if (RIDING.test(head) && next?.lead === 'to' && isAfoot(witness, next)) return false;
  if (/^rid/.test(head) && people.length && !mount && !act && !together) return false;
  // Animals that should act are checked before the rules on people and acts, because a person's
  // act with the same verb would otherwise pass for the animal's deed. Verbs without visible
  // action skip this and get undefined later.
  if (!VERBS_WITHOUT_VISIBLE_ACTION.test(head) && isLeftUndone(witness, findActionRoles(witness.parts, part)))
    return false;
  const isLifted =
    /^(?:carry|lift|sav|rescu)/.test(head) && next?.lead === 'to' && findDrawingForNoun(next.head) === 'person';
  // This is the final answer for lifting a person: a joint action, a baby or a thing with prey
  // shows it, and nothing later can overrule a false.
  if (isLifted) return together !== undefined || things.some(one => one.name === 'baby' || one.hasPrey);
  // The pattern also matches an empty string, so the result is never null. The phrase is tried up
  // to the first comma, full stop or semicolon and then up to the end of the clause, since the
  // words that settle the pair action may lie beyond the punctuation.
  const said = /^[^,.;]*/.exec(witness.text.slice(from))![0];
  if (together && (findPairAction(said) === together || findPairAction(witness.text.slice(from, end)) === together))
    return true;
  // Comes before the rule that fails a person who is "trapped" or "chained", so in a dungeon the
  // place itself shows the captivity and the answer is true.
  if (/^(?:lock|trap|imprison|chain)/.test(head) && /^(?:chamber|dungeon|prison)$/.test(witness.place)) return true;
  if (
    /^(?:wrapp|huddl|bundl|swaddl|drap|throw|hung|hang|slung)/.test(head) &&
    people.some(one => one.wear?.includes('shawl'))
  )
    return true;
  if (
    /^(?:aim|draw|shoot|bend)/.test(head) &&
    next?.head === 'bow' &&
    witness.names.has(canonicalThingName('bowandarrow'))
  )
    return true;
  if (/^(?:peek|peer|look|watch|spy)/.test(head) && /^(?:inside|lurk|underBed|peek|behind)$/.test(act?.name ?? ''))
    return undefined;
  if (/^(?:tied|moored|anchored|docked)$/.test(head) && things.some(one => usualPositionOfThing(one.name) === 'water'))
    return undefined;
  if (/^(?:stuck|trapped|caught|tied|chained)$/.test(head) && findDrawingForNoun(before?.head ?? '') === 'person')
    return false;
  if (
    /^(?:cross|travers|pass)/.test(head) &&
    (witness.sketch.land?.ground === 'bridge' || things.some(({ on }) => on && canonicalThingName(on) === 'bridge'))
  )
    return true;
  // Separates "a path leading to a castle", which gets no verdict, from "leading a horse", which
  // goes on to the later rules. The literal word "to" must stand between deed and noun, with at
  // most one word after it; the added space lets the pattern match when the cut ends right on a
  // word.
  if (
    /^lead(?:s|ing)?$/.test(head) &&
    next?.lead === 'to' &&
    /\bto\s+(?:\w+\s+)?$/.test(`${witness.text.slice(part.to, next.from)} `)
  )
    return undefined;
  // "Teaching him to ride" is visible if a person in the picture rides.
  const isTaught =
    /^(?:teach|show|help|learn|try)/.test(head) && /\bto \w|\w{3}ing\b/.test(witness.text.slice(part.to, end));
  // Looks only at deeds later in the list, so the recursion ends. An undefined verdict counts as
  // done, because just false is ruled out.
  const isSeenDone = () =>
    witness.parts
      .slice(at + 1)
      .some(one => one.kind === 'deed' && one.clause === part.clause && isActionVisible(witness, one) !== false);
  if (/^(?:ris|sett|shin)/.test(head) && /^(?:sun|moon)$/.test(before?.head ?? '')) return undefined;
  if (/^(?:grow|cover|climb|creep|bloom|spread)/.test(head) && before && things.some(one => one.isOvergrown))
    return true;
  if (/^flood/.test(head) && (witness.sketch.state?.isFlooded || things.some(one => one.isFlooded))) return true;
  if (/^(?:carv|cut|hewn|hew)/.test(head) && witness.place === 'dwarfgate') return true;
  if (/^overlook/.test(head)) return undefined;
  if (witness.sketch.outlook && /^(?:look|gaz|star|watch|fac)/.test(head)) return undefined;
  // A taught deed gets no verdict once something is being done in the picture; if nothing is, the
  // teaching verb still has to pass the rules below.
  if (VERBS_WITHOUT_VISIBLE_ACTION.test(head) || (isTaught && (act || together || isSeenDone()))) return undefined;
  // A tilt of 0 counts too, since the test is for undefined. Without a tilted or buried thing the
  // answer becomes undefined and not false.
  if (/^(?:crash|wreck|toppl|strand|sunk|sink|bur+ied)/.test(head) && things.length)
    return things.some(({ turn, isBuried }) => turn !== undefined || isBuried) || undefined;
  if (/^(?:ris|emerg|surfac|loom|tower)/.test(head) && things.some(one => one.isSwimming || one.behind)) return true;
  if (/^(?:turn|transform|chang|morph|shape)/.test(head) && act?.name === 'morph') return true;
  if (/^(?:deliver|bring)/.test(head) && things.some(({ how, isHeld }) => how === 'held' || isHeld)) return true;
  if (/^(?:coil|wind|wound|wrap|curl|twin)/.test(head) && things.some(one => one.coils || one.gait === 'sleep'))
    return true;
  if (
    /^burn/.test(head) &&
    (witness.place === 'burningvillage' ||
      witness.sketch.weather === 'embers' ||
      things.some(({ isBurning }) => isBurning))
  )
    return true;
  // Nouns without a lead that stand before the deed in its clause are taken as those who do it.
  const others = witness.parts
    .slice(0, at)
    .filter(one => one.kind === 'noun' && one.lead === '' && one.clause === part.clause);
  // In "a boy and his dog fishing", the picture is correct if only the boy fishes.
  const isKept = /\band (?:his|her|their) (?:[\w-]+ )?(?:dog|cat|puppy|kitten|horse|parrot|falcon)\b/i.test(
    witness.text,
  );
  const isJoint =
    !isKept &&
    others.length > 1 &&
    !people.some(({ beast }) => beast) &&
    others.some(one => findAnimalHeadArea(findDrawingForNoun(one.head) ?? ''));
  // With "a fox and a bear reading" there are two doers, at least one with an animal head, and
  // "reading" is done in hand, so the answer is false. Verbs in MOVING are let through, as are
  // companions such as "his dog".
  if (isJoint && (act || IN_HAND.test(head)) && !MOVING.test(head)) return false;
  if (/^play/.test(head) && next?.lead !== 'to' && things.some(one => one.isHeld && PLAYED.test(one.name))) return true;
  // Must precede the comparison of verbs below, or picking a body part would pass just because the
  // act is also called picking.
  if (act?.name === 'pick' && next?.lead === 'to' && BODY_PART_WORDS.test(next.head)) return false;
  // Comparing stems lets "riding", "rides" and "ride" agree, as all three shrink to "rid". The
  // second action going on in the sketch counts as much as the first.
  if ([act, witness.sketch.meanwhile].some(one => one?.verb && findVerbStem(one.verb) === findVerbStem(head)))
    return true;
  if (/^(?:ly|lie|sleep|rest|nap|snor)/.test(head) && /^(?:entomb|sleep|nap|lie|doze)$/.test(act?.name ?? ''))
    return true;
  // The act carries no sitting flag, so sitting is inferred from the pose its definition
  // prescribes.
  if (/^sit/.test(head) && act && /^(?:write|dine|lap|slump)$/.test((actDefinitions[act.name] as ActDefinition).pose))
    return true;
  if (act?.name === 'collapse' && /^(?:fall|trip|stumbl|slip|faint|collaps)/.test(head)) return true;
  const stance = poses.get(head);
  // Either the pose of the whole sketch or one person's own pose is enough; isDoneByAll has
  // already sorted out groups where too many share it.
  if (stance && (pose === stance || people.some(one => one.pose === stance))) return true;
  const feeling = feelingByWord.get(head) ?? moodByWord.get(head);
  if (feeling && people.length) return true;
  // People busy with another act may still be walking, which gives neither a yes nor a no.
  if (act && people.length && /^(?:walk|wander|march|stroll|hik|travel)/.test(head)) return undefined;
  const gait = animalGaitByWord.get(head);
  // Between creatures the deed shows through the target being there. A noun without a drawing is
  // looked up as 'nothing' instead of undefined.
  if (
    /^(?:circl|approach|threaten|attack|stalk|hunt|guard|protect|fac|follow)/.test(head) &&
    !people.length &&
    things.length > 1 &&
    next?.lead === 'to'
  )
    return witness.hasThing(findDrawingForNoun(next.head) ?? 'nothing');
  if (WALKS.test(head) && !people.length && things.some(({ name }) => findAnimalHeadArea(name))) return true;
  const isPerson = findDrawingForNoun(before?.head ?? '') === 'person';
  const { seat, isFlying } = witness.sketch;
  // A person counts as flying when the sketch says so or when the thing they sit on is aloft or
  // usually belongs in the sky.
  if (
    isPerson &&
    /^(?:fl(?:y|ies)|float|soar|hover)/.test(head) &&
    (isFlying || things.some(one => one.name === seat && (one.isAloft || usualPositionOfThing(one.name) === 'sky')))
  )
    return true;
  if (gait && !isPerson && things.some(one => one.gait === gait)) return true;
  if (/^read(?:s|ing)$/.test(head) && witness.names.has('logbook')) return true;
  // The object phrase is read as a small prompt of its own and its things are sought by name in
  // the sketch and in the act. A match lying beside someone is refused, and one resting on
  // something counts only if held or if it rests on the station where the people are. With no
  // match the answer is false.
  if (IN_HAND.test(head) && next?.lead === 'to' && people.length)
    return read(witness.text.slice(next.from, next.to), createEmptySketch(), JUDGING_SEED).things.some(one =>
      [...things, ...(act?.things ?? [])].some(
        ({ name, on, how, isBeside }) =>
          name === one.name && !isBeside && (!on || how === 'held' || on === witness.sketch.station),
      ),
    );
  const { doers } = findActionRoles(witness.parts, part);
  const name = doers.every(one => categorizePromptNoun(one) === 'thing') && findDrawingForNoun(doers[0]?.head ?? '');
  const isIt = (one: SketchThing) => name && canonicalThingName(one.name) === canonicalThingName(name);
  if (things.some(isIt) && act?.verb && findVerbStem(act.verb) === findVerbStem(head)) return false;
  // Compares the first thing of that name with its twin in the plan read without the deed. If the
  // thing is missing from that plan, the comparison gives undefined against a string, which also
  // counts as a change.
  if (things.some(isIt))
    return JSON.stringify(things.find(isIt)) !== JSON.stringify(witness.lessThan(part).things.find(isIt));
  return isEnacted(witness, part, next);
}

/**
 * True if at least one animal that should act shows no sign of it. When others act as well, an
 * animal introduced as "his" or "her" companion is let off.
 */
function isLeftUndone(witness: PlannedPictureFacts, { deed: part, doers, aim }: ActionWithRoles): boolean {
  const { people, things, together } = witness.sketch;
  const animals = doers.filter(one => categorizePromptNoun(one) === 'animal');
  if (!animals.length || (doers.length > animals.length && areCompanionAnimals(witness, animals))) return false;
  return animals.some(({ head }) => {
    const name = canonicalThingName(findDrawingForNoun(head)!);
    if (people.some(({ beast }) => beast && canonicalThingName(beast) === name)) return false;
    const own = things.filter(one => canonicalThingName(one.name) === name);
    if (!own.length) return true;
    // For deeds aimed at another, such as chasing or greeting, having company in the picture is
    // taken as enough.
    if (BESIDE.test(part.head) && things.length + people.length > 1) return false;
    if (WALKS.test(part.head)) return false;
    // Pairs the animals of one kind by position with those in the plan without the deed; a
    // different bearing at the same index means the deed moved that animal.
    const without = witness.lessThan(part).things.filter(one => canonicalThingName(one.name) === name);
    const isInAir = /^(?:fl|soar|glid|hover|circl)/.test(part.head) && wingedAnimals.has(own[0]!.name);
    const isMoved = isInAir || own.some((one, i) => bearingOf(one) !== bearingOf(without[i]));
    const isOnThem = things.some(({ on, how }) => on && canonicalThingName(on) === name && how);
    if (isOnThem || own.some(({ hasPrey, coils, isAround }) => hasPrey || coils || isAround)) return false;
    // Moving is not sufficient if the deed has a target: unless a joint action is drawn, the
    // target must be in the picture as well.
    return !isMoved || Boolean(aim && together === undefined && !isNextTo(witness, aim));
  });
}

/**
 * True when a pose meant for some has spread over the group. With one dancer asked for and three
 * people in the dance pose, asked is 1 and doing is 3, so 1 < 3 gives true. If no person is named
 * as doer, asked is 0 and the answer is false.
 */
function isDoneByAll(witness: PlannedPictureFacts, part: PromptPart) {
  const { people, pose, act, together, seat, station } = witness.sketch;
  const stance = poses.get(part.head);
  if (!stance || act || together || seat || station || people.length < 2) return false;
  // A pose set for the whole sketch reaches people without one of their own, so a different moving
  // pose there means the asked one was pushed aside.
  if (pose && MOVED.has(pose) && pose !== stance && people.some(one => !one.pose)) return true;
  if (!MOVED.has(stance)) return false;
  const doing = people.filter(one => (one.pose ?? pose) === stance).length;
  const { doers } = findActionRoles(witness.parts, part);
  const others = witness.parts.filter(one => one.clause === part.clause && one.lead === 'with');
  const asked = [...doers, ...others]
    .filter(one => categorizePromptNoun(one) === 'person')
    .reduce((sum, one) => sum + parseRequestedFigureCount(one, witness.text), 0);
  return asked > 0 && asked < doing;
}

/**
 * True if people are present and the mount or vehicle is neither their seat, nor their vessel, nor
 * among the act's things. Nouns that cannot move, and persons, are never judged here.
 */
function isAfoot(witness: PlannedPictureFacts, { head }: PromptPart) {
  const { people, things, seat, act } = witness.sketch;
  const name = findDrawingForNoun(head);
  if (!people.length || !name || name === 'person' || !thingsThatCanMove.has(name)) return false;
  const on = [seat, act?.vessel?.name, ...(act?.things ?? []).map(one => one.name)];
  return (
    !on.some(one => one && canonicalThingName(one) === canonicalThingName(name)) && !things.some(one => one.hasPrey)
  );
}

function areCompanionAnimals(witness: PlannedPictureFacts, animals: readonly PromptPart[]) {
  return animals.every(({ from, to }) => /^(?:his|her|their|my) /i.test(witness.text.slice(from, to)));
}

function isNextTo(witness: PlannedPictureFacts, { head }: PromptPart) {
  const name = findDrawingForNoun(head);
  return name === 'person' ? witness.sketch.people.length > 0 : name !== undefined && witness.hasThing(name);
}

/**
 * First cuts only the deed, then the deed with its object. In the first round a new name does not
 * count as proof, and the cut must not bring in a name the full plan lacks, since that would mean
 * the reader understood the rest differently.
 */
function isEnacted(witness: PlannedPictureFacts, { from, to }: PromptPart, next?: PromptPart): boolean {
  const own = listPlanProperties(witness.sketch);
  const without = (end: number) =>
    listPlanProperties(
      read(`${witness.text.slice(0, from)} ${witness.text.slice(end)}`, createEmptySketch(), JUDGING_SEED, true),
    );
  const less = without(to);
  const isNew = [...own].some(one => !less.has(one) && !one.startsWith('name '));
  if (isNew && [...less].every(one => own.has(one) || !one.startsWith('name '))) return true;
  if (next?.lead !== 'to') return false;
  const rest = without(next.to);
  // Cutting the object as well removes more than the deed, so just properties that describe doing
  // or holding are accepted as evidence.
  return [...own].some(one => !rest.has(one) && /^(?:act|together|pose|station|isHeld|how|gait) /.test(one));
}

const MOVED = new Set(['run', 'guard', 'dance', 'dive', 'reach']);
const WALKS = /^(?:walk|wander|stroll|roam|prowl|trot|march|waddl|stalk|sneak|creep|hop)/;
/**
 * Anchored at both ends so that "rowing" matches but "rowdy" does not.
 */
const RIDING = /^(?:rid|driv|rac|steer|pilot|sail|row|cycl)(?:e|es|ing|s)?$/;
const BESIDE =
  /^(?:circl|approach|threaten|attack|stalk|hunt|guard|protect|fac|follow|chas|fight|battl|wrestl|kiss|cuddl|hugg|nuzzl|greet|meet|talk|argu)/;
/**
 * The empty default stands in for an animal with no counterpart in the other plan. Undefined
 * fields become null in the string, so two animals without any of these properties compare as
 * equal.
 */
const bearingOf = ({
  gait,
  on,
  how,
  behind,
  isAloft,
  isSwimming,
  isIn,
  isThirsty,
  isTurned,
}: Partial<SketchThing> = {}) =>
  JSON.stringify([gait, on, how, behind, isAloft, isSwimming, isIn, isThirsty, isTurned]);
const PLAYED = /^(?:guitar|electricguitar|violin|cello|flute|trumpet|saxophone|accordion|harp|drum|harmonica)$/;
const MOVING = /^(?:walk|run|sleep|napp|ly|sit|swim|watch|look|chas|fly)/;
const IN_HAND = /^(?:read|drink|eat|sipp?|play|lick|study|examin|inspect)(?:ing|s)?$/;
/**
 * The doubled letter before "ing" is kept once: "running" becomes "run". A final e is dropped
 * afterwards so that "ride" meets "riding" at "rid".
 */
const findVerbStem = (verb: string) => verb.replace(/(?:(.)\1)?ing$|e?s$|ed$/, '$1').replace(/e$/, '');
