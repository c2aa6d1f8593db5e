import { birdSkull } from '../../../art/creatures/kinds/birds';
import { heldIn } from '../../../art/things/drawn';
import { skullOf } from '../../../art/things/dressing';
import { borne, broad, handheld, raised, tallOf, whereOf } from '../../../art/things/habits';
import {
  atMouth,
  couched,
  crossing,
  graspOf,
  inHair,
  levelled,
  propped,
  shouldered,
  swung,
  yoked,
} from '../../../art/things/holding';
import type { Posture } from '../acts/postures';
import {
  atNeck,
  behindBack,
  hungAtHip,
  inLap,
  inTeeth,
  isBag,
  isPack,
  isPendant,
  onBack,
  onHead,
  onShoulder,
  overShoulder,
} from '../carrying';
import type { Sketch, Thing } from '../reading/sketch';
import { type Together, type TogetherName, together } from '../together';
import { heightOf, type InHand, isAbove } from './unit';

const BOTH = new Set<Posture>(['hold', 'carry', 'lift', 'reach', 'up']);
const PLAYED = new Set<TogetherName>(['tug', 'play', 'teach', 'give', 'toss', 'haul', 'pelt']);
const BUSY = new Set<Posture>(
  'lift up throw strike lean offer point push pull play work drape dive swim climb'.split(' ') as Posture[],
);

const ARMFREE = new Set<TogetherName>(['serenade', 'vanquish', 'talk', 'scold', 'umbrella', 'huddle']);

const isSmallish = (one: Thing) =>
  !skullOf(one.name) && one.name !== 'baby' && tallOf(one.name) < 0.3 && !handheld.has(one.name);

const isHeavy = (name: Thing['name']) => Boolean(skullOf(name)?.isSide) && tallOf(name) >= 0.4 && !birdSkull(name);

interface Given {
  pair?: TogetherName;
  mount?: Thing;
  riders?: number;
}

export function sharedOut(
  take: (test: (one: Thing) => boolean, max?: number) => Thing[],
  sketch: Sketch,
  { pair, mount, riders = 0 }: Given,
) {
  const { people, pose } = sketch;
  const isArmed = pose === 'guard';
  const isRaised = people.map(() => false);
  const isBorne = people.map(() => false);
  const isInBoth = people.map(() => false);
  const isPair = people.map(() => false);
  const isMatter = (one: Thing) =>
    !one.on &&
    !isAbove(one) &&
    (pair === 'haul' ||
      (pair === 'pelt' && !skullOf(one.name) && tallOf(one.name) < 1) ||
      heightOf(one) < 0.3 ||
      handheld.has(one.name) ||
      broad.has(one.name) ||
      (one.size ?? 1) < 1);
  const found = pair && PLAYED.has(pair) ? take(isMatter, 3) : [];
  const { usually }: Partial<Together> = pair ? together[pair] : {};
  const matter: Thing[] = found.length || !usually ? found : [{ name: usually }];
  const isBusy = sketch.act !== undefined;
  const first = riders + (pair ? 2 : 0);
  const isActing = (i: number) =>
    isBusy && i >= first && (Boolean(sketch.meanwhile) || i < first + (sketch.act!.by ?? people.length));
  const isShouldered = ({ isSlung, isOnBack, isPerched, name, of = 0 }: Thing) =>
    (isHeavy(name)
      ? Boolean(isSlung || isPerched)
      : Boolean(isSlung) && !isOnBack && (handheld.has(name) || borne.has(name) || name === 'sack')) &&
    !isBusy &&
    !pair &&
    Boolean(people[of]?.isLively);
  const worn = people.map((_, i) => {
    const own = (test: (one: Thing) => boolean) => take(one => (one.of ?? 0) === i && test(one), 1)[0];
    const isOn = (one: Thing) => Boolean(one.isPerched || one.isSlung) && !isShouldered(one);
    const bag = own(one => isOn(one) && isBag(one.name));
    const pet = own(one => isOn(one) && Boolean(one.isPerched));
    const slung = own(one => isOn(one) || (one.name === 'backpack' && !one.isHeld && !one.on && !one.isBeside));
    const other = slung && own(one => one.name === slung.name && isOn(one));
    const atop = own(one => Boolean(one.isAtop));
    const warm = own(one => Boolean(one.isOnLap));
    const bitten = own(one => Boolean(one.isBitten) && !one.on);
    const jewel = own(one => isPendant(one.name) && !one.isHeld && !one.on);
    return {
      perched: pet && onShoulder(pet),
      slung: slung && onBack(slung) + (other ? `<g transform="rotate(58)">${onBack(other)}</g>` : ''),
      ...(slung && isPack(slung.name) && { isPacked: true }),
      ...(bag && { bag: hungAtHip(bag) }),
      ...(atop && { atop: onHead(atop), isLoaded: true }),
      ...(warm && { lap: inLap(warm) }),
      ...(jewel && { pendant: atNeck(jewel) }),
      ...(bitten && { bitten: inTeeth(bitten) }),
    };
  });
  const carried = people.map((somebody, i): InHand => {
    const { dress } = somebody;
    if (isActing(i)) return {};
    const [over] = take(one => isShouldered(one) && (one.of ?? 0) === i, 1);
    if (over)
      return {
        grasps: [isHeavy(over.name) ? yoked(over) : over.name === 'sack' ? overShoulder(over) : shouldered(over)],
      };
    const isOwn = (one: Thing) =>
      one !== mount &&
      !one.isBeside &&
      (one.of ?? 0) === i &&
      (heightOf(one) < 0.3 || handheld.has(one.name)) &&
      !one.on &&
      !sketch.things.some(({ on }) => on === one.name) &&
      whereOf(one.name) !== 'water';
    const [own = take(isOwn, 1)[0]] = take(one => Boolean(one.isHeld) && (one.of ?? 0) === i, 1);
    const stance =
      (somebody.pose as Posture | undefined) ?? (pose === 'sit' || sketch.seat ? (sketch.gesture ?? pose) : pose);
    if (somebody.isLively && stance === 'lean' && own)
      return {
        grasps: [
          tallOf(own.name) > 0.9 || /^(?:staff|spear|trident|scythe|rake)$/.test(own.name)
            ? graspOf(own)
            : propped(own),
        ],
      };
    if (somebody.isLively && stance === 'ride' && sketch.isFacing && own?.name === 'spear')
      return { grasps: [couched(own)] };
    if (somebody.isLively && stance === 'point' && (own?.name === 'rifle' || own?.name === 'gun'))
      return { grasps: [levelled(own)] };
    if (pair === 'duel' && i < 2 && somebody.isLively && (!own || borne.has(own.name)))
      return own ? { held: crossing(own) } : {};
    const { hands, tools }: Partial<Together> = pair ? together[pair] : {};
    const [far, near] = hands?.[i] ?? [];
    if (somebody.isLively && own && pair && i < 2 && !far && !tools?.[i] && (near || ARMFREE.has(pair)))
      return { grasps: [graspOf(own, Boolean(near) || pair === 'huddle')] };
    const isBusy = BUSY.has(stance ?? 'stand') && !(stance === 'lift' && somebody.build === 'child');
    if (somebody.isLively && !pair && !isBusy) {
      const first: Thing | undefined = own ?? (isArmed && dress === 'armour' ? { name: 'sword' } : undefined);
      if (!first) return {};
      if (first.isHidden) return { grasps: [behindBack(first)] };
      if (isHeavy(first.name) && tallOf(first.name) >= 0.7 && (first.size ?? 1) >= 1) return { grasps: [yoked(first)] };
      if (sketch.station === 'anvil') return { grasps: [swung(first)], touch: [[64, -430], undefined] };
      if (first.name === 'comb') return { grasps: [inHair(first)] };
      if (stance === 'sip' || stance === 'eat') return { grasps: [atMouth(first)] };
      const grasp = graspOf(first);
      const isSpare = (one: Thing) =>
        isOwn(one) && (Boolean(one.isHeld) || !skullOf(one.name)) && !(grasp.isFar && graspOf(one).isFar);
      const [second] = grasp.other && !isSmallish(first) ? [] : take(isSpare, 1);
      if (!second) return { grasps: [grasp] };
      if (grasp.other) return { grasps: [graspOf(second), graspOf(first, true)] };
      return { grasps: [grasp, graspOf(second, !grasp.isFar && !graspOf(second).isFar)] };
    }
    if (own && people.length === 1 && !broad.has(own.name))
      isPair[i] = take(one => one.name === own.name && !one.on && !one.isBeside, 1).length > 0;
    isRaised[i] = Boolean(own && raised.has(own.name));
    isBorne[i] = Boolean(own && borne.has(own.name) && people[i]!.isLively);
    isInBoth[i] = Boolean(own && broad.has(own.name) && people[i]!.isLively && (!pose || BOTH.has(pose)));
    if (!own && pair === 'mend' && i === 0 && people[1]!.machine) return { held: heldIn({ name: 'hammer' }) };
    const isSmall = people[i]!.isLively && people[i]!.build === 'child' && own && tallOf(own.name) < 0.7;
    if (isSmall) return { held: `<g transform="scale(0.62)">${heldIn(own, own.isHeld, isInBoth[i])}</g>` };
    if (own && pose === 'lean')
      return { held: `<g transform="scale(1.25 -1.25) translate(0 -150)">${heldIn(own)}</g>` };
    if (own) return { held: heldIn(own, own.isHeld, isInBoth[i]) };
    return isArmed && dress === 'armour' ? { held: heldIn({ name: 'sword' }) } : {};
  });
  return { matter, worn, carried, isRaised, isBorne, isInBoth, isPair };
}
