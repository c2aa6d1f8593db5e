import type { Beat, Script } from './script';

/** A camera that goes with whoever is on the way. */

const FOLLOWS =
  /\b(?:camera|drone|shot|view)\b(?: (?:slowly|then|gently|closely))? (?:follow|track|accompan)(?:s|y|ies|ing)? (?:after )?(?:(?:an?|the|his|her|its) )?((?:[\w-]{1,20} ){0,2}?[\w-]{1,20})(?=$|[.,;!]| (?:up|as|while|into|in|through|over|across|until|and|high|from|to|at|along|closely|slowly|down|with|on|who|\p{L}{2,14}ing)\b)/iu;
/** Nobody says who: whoever is on the way. */
const ALONG =
  /\b(?:tracking|following|follow|dolly|travell?ing) shot\b|\bcamera (?:runs |moves |goes |flies |rides |glides )?(?:along|alongside|beside)(?=$|[,.;])|, tracking$|\b(?:camera|drone|shot|view)\b[^.,;]{0,24}? (?:along(?:side)?|beside|next to|with) (?:him|her|it|them|the|an?)\b|\b(?:camera|drone) (?:follows|following|tracks|tracking)(?=$|[.,;!]| (?:along|from|at)\b)/i;
const ANYBODY =
  /^(?:along|alongside|closely|slowly|smoothly|overhead|it|him|her|them|action|movement|scene|man|woman|figure|character|side|back|behind|front|rider|person|couple)$/;
/** They are somewhere else after that. */
const MOVING = /^(?:soar|leave|go|chase|approach|enter|arrive|climb)$/;

export const isFollowing = (prompt: string) => FOLLOWS.test(prompt) || ALONG.test(prompt);

export function followedIn(prompt: string, { roles, beats }: Script): Partial<Pick<Script, 'followed' | 'beats'>> {
  const [, told = ''] = FOLLOWS.exec(prompt) ?? [];
  // "Follows from above": whoever that is.
  const who = /^(?:from|at|in|over|behind|through|with)\b/i.test(told) ? 'it' : told;
  if (!who && !ALONG.test(prompt)) return {};
  const noun = who.toLowerCase().split(' ').at(-1)!;
  const isMeant = ({ deed, by }: Beat) =>
    MOVING.test(deed) &&
    by.some(id => !noun || ANYBODY.test(noun) || roles[id]!.noun === noun || (roles[id]!.mount ?? '').endsWith(noun));
  // "It" is whatever flew off last; he or she was there from the beginning.
  const flown =
    noun === 'it' || !ANYBODY.test(noun)
      ? beats.findLast(beat => /^(?:soar|leave)$/.test(beat.deed) && isMeant(beat))
      : undefined;
  const way = flown ?? beats.find(isMeant);
  const id = way?.by[0];
  if (id === undefined) return {};
  // Whoever is followed never gets away, and passes whoever stands there.
  return {
    followed: id,
    beats: beats.map(
      (beat): Beat =>
        beat.by.includes(id) && beat.deed === 'soar'
          ? { ...beat, way: undefined }
          : beat.by.includes(id) && (beat.deed === 'leave' || (beat.deed === 'go' && beat.way === 'past'))
            ? { ...beat, deed: 'go', way: undefined }
            : beat,
    ),
  };
}
