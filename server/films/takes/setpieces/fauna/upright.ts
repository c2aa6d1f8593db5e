/*
 * Swaps an animal for a clothed, two-legged player of its kind, and hands back people and unknown
 * beings unchanged.
 */
import { knowing } from '../../../../../kit/knowing';
import { beastNamed } from '../../../../../models/artist/beasts';
import { hashOf } from '../../../../../models/artist/reading';
import { lookOf, whoIs } from '../../../people/casting';
import { type Player, playerOf } from '../../stage';

/**
 * Kind and clothes travel in one string, split at the bar: 'bearfolk|hat' is told as 'a bearfolk
 * hat'. Its hash picks the look, so equal words give equal casting.
 */
const standing = knowing(80, (told: string): Player => {
  const [noun = ''] = told.split('|');
  const part = { told: `a ${told.replace('|', ' ')}`, noun, name: 'person', wide: 0.5, high: 1 };
  const who = whoIs(part, hashOf(told) % 997, part.told);
  return playerOf({ ...part, look: lookOf(who), high: who.high, part });
});

/** Animals who carry, push and wave do it on two legs, and dressed for it. */
export function onTwoLegs(one: Player, wears = ''): Player {
  const beast = one.isPerson ? undefined : (beastNamed(one.noun) ?? beastNamed(one.name));
  return beast ? standing(`${beast}folk|${wears}`) : one;
}
