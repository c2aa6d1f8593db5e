import type { PictureStateInVideo, UnitShift } from '../artist/moments';
import { findDrawingForNoun } from '../artist/reading/wordMeanings';
import type { NamedEntity, ParsedEvent, ParsedText } from '../language/grammar/parsedText';
import { easeInOut } from './easing';

type Place = Omit<UnitShift, 'name'>;
/** `part` is the progress of the movement, from 0 to 1. */
type Way = (part: number, seconds: number) => Partial<Place>;

const swing = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

const DISTANCE =
  /\b(?:away|off)\b|\b(?:into|towards?) the (?:\w+ )?(?:distance|sunset|sunrise|horizon|sun|night|fog|mist|dark\w*)\b/i;
const NEARER = /\b(?:closer|nearer|towards? (?:us|me|you|the (?:camera|viewer)))\b/i;

/** The movement is short, so that nothing leaves the picture or covers what stands beside it. */
function going({ told: text }: ParsedEvent): Way {
  if (NEARER.test(text)) return part => ({ size: 0.85 + 0.25 * part, y: -0.02 * part });
  if (DISTANCE.test(text)) return part => ({ size: 1 - 0.35 * part, x: 0.08 * part, y: 0.04 * part });
  return part => ({ x: -0.05 + 0.1 * part });
}

const ROWS: readonly (readonly [RegExp, (event: ParsedEvent) => Way])[] = [
  [
    /^(?:go|walk|run|ride|drive|race|speed|gallop|trot|march|roll|travel|rush|hurry|cross|pass|chase|flee|escape|crawl|wander|stroll|cruise|steam|charge|pull|sprint|follow|patrol|skate|ski|cycle|jog|stride|step)$/,
    going,
  ],
  [
    /^(?:sail|float|drift|swim|row|paddle|glide|dive)$/,
    event => {
      const way = going(event);
      return (part, seconds) => ({
        ...way(part, seconds),
        y: (way(part, seconds).y ?? 0) + 0.007 * swing(seconds, 2.4),
      });
    },
  ],
  [
    /^(?:fly|soar|hover|circle|flutter|flap|swoop)$/,
    event => {
      const way = going(event);
      return (part, seconds) => ({ ...way(part, seconds), y: 0.018 * swing(seconds, 3.1) });
    },
  ],
  [/^(?:land|descend|touch)$/, () => part => ({ y: 0.06 - 0.09 * part, x: -0.05 * (1 - part) })],
  [/^(?:rise|launch|lift|ascend|emerge|take)$/, () => part => ({ y: -0.03 + 0.09 * part })],
  [/^(?:fall|drop|tumble|plunge|crash)$/, () => part => ({ y: 0.16 * (1 - part ** 2) })],
  [/^(?:sink)$/, () => part => ({ y: -0.08 * part })],
  [/^(?:jump|hop|leap|bounce|skip|play)$/, () => (_, seconds) => ({ y: 0.05 * Math.abs(swing(seconds, 1.7)) })],
  [
    /^(?:dance|wiggle|sway|rock|swing|wobble)$/,
    () => (_, seconds) => ({ x: 0.016 * swing(seconds, 2.8), y: 0.006 * Math.abs(swing(seconds, 1.4)) }),
  ],
  [/^(?:shake|tremble|shiver|rattle|vibrate|explode|rumble)$/, () => (_, s) => ({ x: 0.006 * swing(s, 0.34) })],
  [/^(?:come|enter|arrive|approach|appear|creep|sneak)$/, () => part => ({ x: -0.12 * (1 - part) })],
  [/^(?:grow|swell|inflate|expand)$/, () => part => ({ size: 0.75 + 0.3 * part })],
  [/^(?:shrink|melt|deflate)$/, () => part => ({ size: 1 - 0.3 * part })],
];

const TAKE_OFF_VERBS = /\b(?:takes? off|lifts? off|rises?|launch\w*|ascends?|emerg\w+)\b/i;

const wayOf = (event: ParsedEvent) =>
  event.verb === 'take' && !TAKE_OFF_VERBS.test(event.told)
    ? undefined
    : ROWS.find(([verbs]) => verbs.test(event.verb))?.[1](event);

export const canShowEventByMoving = (event: ParsedEvent) => !event.isNot && wayOf(event) !== undefined;

const nameOf = ({ kind, noun }: NamedEntity) => (kind === 'person' ? 'person' : (findDrawingForNoun(noun) ?? noun));

/** Verbs for which a person moves as a whole, because a vehicle carries them or the feet hardly move. */
const CARRIED = /^(?:ride|drive|race|speed|gallop|sail|row|paddle|steer|cycle|dance|sway)$/;
const WALKS =
  /^(?:go|walk|run|jog|march|rush|hurry|stride|step|wander|stroll|sprint|come|enter|approach|sneak|float|drift)$/;

const FAST = /^(?:run|race|speed|gallop|chase|flee|escape|sprint|charge|rush|fly|flap|flutter|hurry)$/;
const SLOW = /^(?:row|paddle|sail|float|drift)$/;
/** Seconds for a step or a wing beat: fast, normal and slow. */
const [QUICK, STEADY, CALM] = [0.7, 1.2, 2.4];

const SKY_AND_AIR_NOUNS =
  /^(?:steam|smoke|mist|fog|cloud|sun|moon|star|light|wind|water|wave|leaf|petal|spark|ember|tear)$/;

const GROWTH_DURING_VIDEO = 0.06;

interface Length {
  seconds: number;
  /** Frames per second. */
  rate: number;
  isLoop: boolean;
  /** The video begins with a picture of the user, which must be unchanged. */
  isGiven: boolean;
  isAlone: boolean;
  /** The camera stands still or moves back, so nothing comes closer. */
  isStill: boolean;
}

export function computePositionsInEachFrame(
  { named, events }: ParsedText,
  length: Length,
): Omit<PictureStateInVideo, 'moved'>[] {
  const { seconds, rate, isLoop, isGiven, isAlone, isStill } = length;
  const ways = new Map<string, Way>();
  for (const event of events) {
    const by = named[event.by[0] ?? -1];
    if (
      !by ||
      event.isNot ||
      by.kind === 'weather' ||
      SKY_AND_AIR_NOUNS.test(by.noun) ||
      (by.kind === 'person' && !CARRIED.test(event.verb) && !(isAlone && WALKS.test(event.verb)))
    )
      continue;
    const way = wayOf(event);
    if (way && !ways.has(nameOf(by))) ways.set(nameOf(by), way);
  }
  const isAny = (verbs: RegExp) => events.some(({ verb }) => verbs.test(verb));
  const pace = isAny(FAST) ? QUICK : ways.size && !isAny(SLOW) ? STEADY : CALM;
  const rounds = Math.max(1, Math.round(seconds / pace));
  const count = Math.max(2, Math.round(seconds * rate));
  return Array.from({ length: count }, (_, frame) => {
    const part = frame / count;
    const done = isLoop ? (1 - Math.cos(part * 2 * Math.PI)) / 2 : easeInOut(part);
    const shifts = [...ways].map(([name, way]): UnitShift => {
      const begun = isGiven ? way(0, 0) : {};
      const { x = 0, y = 0, size = 1 } = way(done, part * seconds);
      return { name, x: x - (begun.x ?? 0), y: y - (begun.y ?? 0), size: size / (begun.size ?? 1) };
    });
    return { phase: (part * rounds) % 1, shifts, part, near: isStill ? 0 : GROWTH_DURING_VIDEO * done };
  });
}
