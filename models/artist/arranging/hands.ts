import { findBirdHeadArea } from '../../../art/creatures/kinds/birds';
import { drawHeldThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import {
  carryOnYoke,
  createGrasp,
  drawCrossedWeapon,
  holdAimedForward,
  holdAtMouth,
  holdLeaningOnGround,
  holdLikeLance,
  holdOverShoulder,
  holdReadyToSwing,
  placeInHair,
} from '../../../art/things/holding';
import {
  carriedUprightThings,
  handheldThings,
  seatPositionByThing,
  thingHeight,
  thingsHeldAloft,
  thingsHeldWithBothHands,
  usualPositionOfThing,
} from '../../../art/things/thingProperties';
import type { Posture } from '../acts/postures';
import {
  carryOverShoulder,
  drawPendant,
  drawThingAtHip,
  drawThingInLap,
  drawThingInTeeth,
  drawThingOnHead,
  drawThingOnShoulder,
  holdBehindBack,
  isBackpack,
  isBag,
  isPendant,
  onBack,
} from '../carrying';
import { type PairAction, type PairActionName, pairActions } from '../pairActions';
import type { Sketch, SketchThing } from '../reading/sketch';
import { fitsInHand, type HeldItems, isHighInSky, relativeThingHeight } from './unit';

const BOTH = new Set<Posture>(['hold', 'carry', 'lift', 'reach', 'up']);
const PLAYED = new Set<PairActionName>(['tug', 'play', 'teach', 'give', 'toss', 'haul', 'pelt']);
const BUSY = new Set<Posture>(
  'lift up throw strike lean offer point push pull play work drape dive swim climb'.split(' ') as Posture[],
);

const ARMFREE = new Set<PairActionName>(['serenade', 'vanquish', 'talk', 'scold', 'umbrella', 'huddle']);

const isSmallish = (one: SketchThing) =>
  !findAnimalHeadArea(one.name) && one.name !== 'baby' && thingHeight(one.name) < 0.3 && !handheldThings.has(one.name);

const isHeavy = (name: SketchThing['name']) =>
  Boolean(findAnimalHeadArea(name)?.isSide) && thingHeight(name) >= 0.4 && !findBirdHeadArea(name);

interface Given {
  pair?: PairActionName;
  mount?: SketchThing;
  riders?: number;
}

export function assignThingsToHands(
  take: (test: (one: SketchThing) => boolean, max?: number) => SketchThing[],
  sketch: Sketch,
  { pair, mount, riders = 0 }: Given,
) {
  const { people, pose } = sketch;
  const isArmed = pose === 'guard';
  const isRaised = people.map(() => false);
  const isBorne = people.map(() => false);
  const isInBoth = people.map(() => false);
  const isPair = people.map(() => false);
  const isMatter = (one: SketchThing) =>
    !one.on &&
    !isHighInSky(one) &&
    (pair === 'haul' ||
      (pair === 'pelt' && !findAnimalHeadArea(one.name) && thingHeight(one.name) < 1) ||
      relativeThingHeight(one) < 0.3 ||
      handheldThings.has(one.name) ||
      thingsHeldWithBothHands.has(one.name) ||
      (one.size ?? 1) < 1);
  // The ring is in the box that is drawn for the proposal.
  if (pair === 'propose') take(one => one.name === 'ring');
  const found = pair && PLAYED.has(pair) ? take(isMatter, 3) : [];
  const { usually }: Partial<PairAction> = pair ? pairActions[pair] : {};
  const matter: SketchThing[] = found.length || !usually ? found : [{ name: usually }];
  const isBusy = sketch.act !== undefined;
  const first = riders + (pair ? 2 : 0);
  const isActing = (i: number) =>
    isBusy && i >= first && (Boolean(sketch.meanwhile) || i < first + (sketch.act!.by ?? people.length));
  const isShouldered = ({ isSlung, isOnBack, isPerched, name, of = 0 }: SketchThing) =>
    (isHeavy(name)
      ? Boolean(isSlung || isPerched)
      : Boolean(isSlung) &&
        !isOnBack &&
        (handheldThings.has(name) || carriedUprightThings.has(name) || name === 'sack')) &&
    !isBusy &&
    !pair &&
    Boolean(people[of]?.isLively);
  const worn = people.map((_, i) => {
    const own = (test: (one: SketchThing) => boolean) => take(one => (one.of ?? 0) === i && test(one), 1)[0];
    const isOn = (one: SketchThing) => Boolean(one.isPerched || one.isSlung) && !isShouldered(one);
    const bag = own(one => isOn(one) && isBag(one.name));
    const pet = own(one => isOn(one) && Boolean(one.isPerched));
    const slung = own(one => isOn(one) || (one.name === 'backpack' && !one.isHeld && !one.on && !one.isBeside));
    const other = slung && own(one => one.name === slung.name && isOn(one));
    const atop = own(one => Boolean(one.isAtop));
    const warm = own(one => Boolean(one.isOnLap));
    const bitten = own(one => Boolean(one.isBitten) && !one.on);
    const jewel = own(one => isPendant(one.name) && !one.isHeld && !one.on);
    return {
      perched: pet && drawThingOnShoulder(pet),
      slung: slung && onBack(slung) + (other ? `<g transform="rotate(58)">${onBack(other)}</g>` : ''),
      ...(slung && isBackpack(slung.name) && { isPacked: true }),
      ...(bag && { bag: drawThingAtHip(bag) }),
      ...(atop && { atop: drawThingOnHead(atop), isLoaded: true }),
      ...(warm && { lap: drawThingInLap(warm) }),
      ...(jewel && { pendant: drawPendant(jewel) }),
      ...(bitten && { bitten: drawThingInTeeth(bitten) }),
    };
  });
  // In a pillow fight, every person has a pillow.
  const weapon = pose === 'guard' && !pair && people.length > 2 ? sketch.things.find(fitsInHand) : undefined;
  const carried = people.map((somebody, i): HeldItems => {
    const { dress } = somebody;
    if (isActing(i)) return {};
    const [over] = take(one => isShouldered(one) && (one.of ?? 0) === i, 1);
    if (over)
      return {
        grasps: [
          isHeavy(over.name)
            ? carryOnYoke(over)
            : over.name === 'sack'
              ? carryOverShoulder(over)
              : holdOverShoulder(over),
        ],
      };
    const isOwn = (one: SketchThing) =>
      one !== mount &&
      !one.isBeside &&
      (one.of ?? 0) === i &&
      (relativeThingHeight(one) < 0.3 || handheldThings.has(one.name)) &&
      !one.on &&
      !sketch.things.some(({ on }) => on === one.name) &&
      usualPositionOfThing(one.name) !== 'water';
    const [own = take(isOwn, 1)[0] ?? weapon] = take(one => Boolean(one.isHeld) && (one.of ?? 0) === i, 1);
    const stance =
      (somebody.pose as Posture | undefined) ?? (pose === 'sit' || sketch.seat ? (sketch.gesture ?? pose) : pose);
    if (somebody.isLively && stance === 'lean' && own && !pair)
      return {
        grasps: [
          thingHeight(own.name) > 0.9 || /^(?:staff|spear|trident|scythe|rake)$/.test(own.name)
            ? createGrasp(own)
            : holdLeaningOnGround(own),
        ],
      };
    if (somebody.isLively && stance === 'ride' && sketch.isFacing && own?.name === 'spear')
      return { grasps: [holdLikeLance(own)] };
    if (somebody.isLively && stance === 'point' && (own?.name === 'rifle' || own?.name === 'gun'))
      return { grasps: [holdAimedForward(own)] };
    if (pair === 'duel' && i < 2 && somebody.isLively && (!own || carriedUprightThings.has(own.name)))
      return own ? { held: drawCrossedWeapon(own) } : {};
    const { hands, tools, isClasped }: Partial<PairAction> = pair ? pairActions[pair] : {};
    const [far, near] = hands?.[i] ?? [];
    if (somebody.isLively && own && pair && i < 2 && !far && !tools?.[i] && (near || ARMFREE.has(pair)))
      return { grasps: [createGrasp(own, (Boolean(near) && !isClasped) || pair === 'huddle')] };
    const isBusy = BUSY.has(stance ?? 'stand') && !(stance === 'lift' && somebody.build === 'child');
    if (somebody.isLively && !pair && !isBusy) {
      const first: SketchThing | undefined = own ?? (isArmed && dress === 'armour' ? { name: 'sword' } : undefined);
      if (!first) return {};
      if (first.isHidden) return { grasps: [holdBehindBack(first)] };
      if (isHeavy(first.name) && thingHeight(first.name) >= 0.7 && (first.size ?? 1) >= 1)
        return { grasps: [carryOnYoke(first)] };
      if (sketch.station === 'anvil') return { grasps: [holdReadyToSwing(first)], touch: [[64, -430], undefined] };
      if (first.name === 'comb') return { grasps: [placeInHair(first)] };
      if (stance === 'sip' || stance === 'eat') return { grasps: [holdAtMouth(first)] };
      // The near hand stays at the handlebar.
      if (mount && seatPositionByThing[mount.name]?.grip) {
        take(one => one.name === first.name && isOwn(one));
        return { grasps: [createGrasp(first, true)] };
      }
      const grasp = createGrasp(first);
      const isSpare = (one: SketchThing) =>
        isOwn(one) &&
        (Boolean(one.isHeld) || !findAnimalHeadArea(one.name)) &&
        !(grasp.isFar && createGrasp(one).isFar);
      const [second] = grasp.other && !isSmallish(first) ? [] : take(isSpare, 1);
      if (!second) return { grasps: [grasp] };
      if (grasp.other) return { grasps: [createGrasp(second), createGrasp(first, true)] };
      return { grasps: [grasp, createGrasp(second, !grasp.isFar && !createGrasp(second).isFar)] };
    }
    if (own && people.length === 1 && !thingsHeldWithBothHands.has(own.name))
      isPair[i] = take(one => one.name === own.name && !one.on && !one.isBeside, 1).length > 0;
    isRaised[i] = Boolean(own && thingsHeldAloft.has(own.name));
    isBorne[i] = Boolean(own && carriedUprightThings.has(own.name) && people[i]!.isLively);
    isInBoth[i] = Boolean(
      own && thingsHeldWithBothHands.has(own.name) && people[i]!.isLively && (!pose || BOTH.has(pose)),
    );
    if (!own && pair === 'mend' && i === 0 && people[1]!.machine) return { held: drawHeldThing({ name: 'hammer' }) };
    const isSmall = people[i]!.isLively && people[i]!.build === 'child' && own && thingHeight(own.name) < 0.7;
    if (isSmall) return { held: `<g transform="scale(0.62)">${drawHeldThing(own, own.isHeld, isInBoth[i])}</g>` };
    if (own && pose === 'lean')
      return { held: `<g transform="scale(1.25 -1.25) translate(0 -150)">${drawHeldThing(own)}</g>` };
    if (own) return { held: drawHeldThing(own, own.isHeld, isInBoth[i]) };
    return isArmed && dress === 'armour' ? { held: drawHeldThing({ name: 'sword' }) } : {};
  });
  return { matter, worn, carried, isRaised, isBorne, isInBoth, isPair };
}
