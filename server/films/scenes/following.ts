import type { Script } from './script';

/** A camera that goes with whoever flies away. */

const FOLLOWS =
  /\b(?:camera|drone|shot|view)\b(?: (?:slowly|then|gently|closely))? (?:follow|track)(?:s|ing)? (?:after )?(?:(?:an?|the|his|her|its) )?((?:[\w-]{1,20} ){0,2}?[\w-]{1,20})(?=$|[.,;!]| (?:up|as|while|into|in|through|over|across|until|and|high|from|to)\b)/i;

export function followedIn(prompt: string, { roles, beats }: Script): Partial<Pick<Script, 'followed' | 'beats'>> {
  const [, who = ''] = FOLLOWS.exec(prompt) ?? [];
  if (!who) return {};
  const noun = who.toLowerCase().split(' ').at(-1)!;
  const flown = beats.findLast(({ deed }) => /^(?:soar|leave)$/.test(deed));
  const id = flown?.by[0];
  if (id === undefined || (roles[id]!.noun !== noun && !/^(?:it|him|her|them)$/.test(noun))) return {};
  // Whoever is followed never gets away.
  return {
    followed: id,
    beats: beats.map(beat => (beat === flown && beat.deed === 'leave' ? { ...beat, deed: 'go' } : beat)),
  };
}
