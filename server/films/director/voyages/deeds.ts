/*
 * Turns one event on the water into the play that shows it, with a pose and a face where they
 * matter. deedOf is a ladder: the caller has already worked out who acts and upon what, and the
 * first rule that fits wins, so moving a rule changes what later ones get to see. Waves and
 * swimmers are settled in their own blocks and never reach the rules for people. An undefined
 * result means that the event can't be played here. The table of manners can also be asked through
 * mannerOf, without any of the rules about water.
 */
import type { Event } from '../../../../models/language/grammar/told';
import type { MienName } from '../../people/miens';
import type { PlayName } from '../../takes/voyages/voyage';

/** What a verb means for those who are in a boat or on a pier. */

export interface Found {
  play: PlayName;
  pose?: string;
  face?: MienName;
}

const words = (text: string) => new Set(text.split(' '));

/**
 * The sets overlap, and the order in deedOf decides which reading counts: "go" is in FALLS, SINKS
 * and GOES, "reel" in both PULLS and CATCHES.
 */
const FALLS = words('fall slip tumble trip topple stumble plop crash slide go drop roll land end splash');
const JUMPS = words('jump dive leap hop plunge cannonball spring bounce run');
const PULLS = words('pull drag yank haul tug jerk take draw reel snatch');
const PUSHES = words('push shove kick throw toss knock hurl tip bump headbutt chuck nudge');
const DROPS = words('drop lose throw toss hurl chuck fling let cast');
const CATCHES = words('catch hook land reel fish find get pull');
const RISES = words('rise come emerge surface appear pop show burst break climb wake arise');
const LEAPS = words('jump leap play breach splash dance fly race dive hop');
const CIRCLES = words('circle swim follow chase approach hunt pass glide cruise lurk');
const SINKS = words('sink drown founder go');
const TIPS = words('capsize tip flip overturn keel roll turn');
const GOES = words(
  'go sail row paddle drift float cross travel come arrive glide cruise ride move steer leave head return pass navigate set approach race escape flee reach enter journey steam',
);

/** These are done in a boat as anywhere. */
const MANNERS: readonly (readonly [string, Found])[] = [
  ['propose', { play: 'kneel', face: 'love' }],
  ['kneel', { play: 'kneel' }],
  ['kiss marry', { play: 'kiss' }],
  ['hug embrace cuddle hold snuggle', { play: 'hug' }],
  ['argue quarrel fight bicker discuss shout yell squabble', { play: 'argue', face: 'angry' }],
  ['talk chat speak say tell explain ask whisper count call', { play: 'argue', face: 'glad' }],
  ['sleep snore doze nap', { play: 'sleep' }],
  ['wake awaken', { play: 'wake' }],
  ['stand rise', { play: 'stand' }],
  ['wave greet', { play: 'pose', pose: 'wave', face: 'glad' }],
  ['cheer celebrate applaud dance party rejoice', { play: 'pose', pose: 'up', face: 'cheer' }],
  ['clap', { play: 'pose', pose: 'clap' }],
  ['point', { play: 'pose', pose: 'point', face: 'surprise' }],
  ['sing hum', { play: 'pose', pose: 'explain', face: 'sing' }],
  ['salute', { play: 'pose', pose: 'salute' }],
  ['pray', { play: 'pose', pose: 'pray' }],
  ['honk beep toot hoot', { play: 'pose', pose: 'wave', face: 'glad' }],
  ['laugh giggle chuckle', { play: 'feel', face: 'laugh' }],
  ['smile grin beam', { play: 'feel', face: 'glad' }],
  ['cry weep sob', { play: 'feel', face: 'sobbing' }],
  ['scream shriek panic', { play: 'pose', pose: 'up', face: 'scream' }],
  ['look watch stare gaze see admire spot notice face', { play: 'look' }],
];
/**
 * All verbs of a row share one Found object, so whoever gets it must not change it. A verb written
 * in two rows would take the later one.
 */
const manners = new Map(MANNERS.flatMap(([verbs, found]) => verbs.split(' ').map(verb => [verb, found] as const)));

export const mannerOf = (verb: string) => manners.get(verb);

/**
 * Not the Told of the grammar, but a single event with what the caller knows about its doer and
 * its target. Nothing in the type keeps several flags from being true at once; then the order in
 * deedOf settles it.
 */
export interface Told {
  /** A wave, and no water that only lies there. */
  isWave: boolean;
  event: Event;
  /** Who does it, and to whom. */
  isSwimmer: boolean;
  isPerson: boolean;
  isBoat: boolean;
  isNobody: boolean;
  isLight: boolean;
  /** An animal that isn't in the boat. */
  isBeast: boolean;
  isToSomebody: boolean;
  isToThing: boolean;
  /** "Heads for the rocks". */
  isAimed: boolean;
  /** Into the water, or out of the boat. */
  isOverboard: boolean;
  /** Where the river falls. */
  isOverFalls: boolean;
}

const STEALS = /^(?:steal|snatch|grab|take|pinch|nick|swipe|eat)$/;
const HITS = /^(?:drive|steer|sail|hit|ram|crash|collide|head|strike|smash|bump|run)$/;
const FETCHES = /^(?:get|fetch|chase|save|rescue|retrieve|follow)$/;
const BITES = /^(?:bite|pinch|nibble|snap|sting|tickle|nip|grab|slap|kiss)$/;

/** How something is played there; nothing where one would have to see something else. */
export function deedOf(told: Told): Found | undefined {
  const { event, isSwimmer, isPerson, isBoat, isNobody, isLight, isToSomebody, isToThing, isOverboard } = told;
  const { verb, particle = '', how } = event;
  // Looks at the words as they were told, for what verb and particle don't carry. Case counts
  // unless the pattern itself ignores it.
  const says = (word: RegExp) => word.test(event.told);
  // A light that does neither of these isn't refused at once but goes on to the rules below.
  if (isLight) {
    if (/^(?:out|off)$/.test(particle) || /^(?:die|fail|vanish|stop|disappear|flicker)$/.test(verb))
      return { play: 'darken' };
    if (/^(?:on|up)$/.test(particle) || /^(?:shine|light|flash|return|glow|start)$/.test(verb))
      return { play: 'light' };
  }
  if (told.isWave)
    return /^(?:hit|crash|come|break|roll|swallow|wash|engulf|sweep|rise|slam|smash|splash|knock|tower|catch)$/.test(
      verb,
    )
      ? { play: 'surge' }
      : undefined;
  // "Goes over the falls" has to be caught here, or "go" would be read as sinking, falling or
  // plain travelling further down. Spreading false adds no face.
  if (told.isOverFalls && (GOES.has(verb) || FALLS.has(verb) || /^(?:tip|plunge|drop)$/.test(verb)))
    return { play: 'plunge', ...(says(/\bscream|shout|yell/i) && { face: 'scream' as const }) };
  if (told.isBeast && isToThing && STEALS.test(verb)) return { play: 'steal' };
  // Each path through this block returns, so a shark never gets a person's manners. Pulling and
  // pushing need somebody as their target; without one the verb is tried against the later rules
  // of the block.
  if (isSwimmer) {
    if (/^(?:eat|swallow|gulp|devour|gobble)$/.test(verb) && !isToThing) return { play: 'swallow' };
    if (PULLS.has(verb) && isToSomebody) return { play: 'pulled' };
    if (PUSHES.has(verb) && isToSomebody) return { play: 'pushed' };
    // Jumping into a boat or into somebody's arms is no leap out of the water, so it is refused
    // before LEAPS can take it.
    if (verb === 'jump' && isOverboard && says(/\binto (?:the|his|her|their) (?:boat|arms|lap)/)) return undefined;
    if (LEAPS.has(verb) && !RISES.has(verb)) return { play: 'leap' };
    // "Comes up" rises, while "comes by" is passed on and becomes 'swim' through GOES.
    if (RISES.has(verb) && !(verb === 'come' && /^(?:by|past|along)$/.test(particle))) return { play: 'rise' };
    if (BITES.test(verb)) return { play: 'bite' };
    if (CIRCLES.has(verb) || GOES.has(verb)) return { play: 'swim' };
    return undefined;
  }
  if (isBoat || isNobody) {
    if (/^(?:burn|blaze|ignite|explode)$/.test(verb) || says(/\b(?:on|catch(?:es)?) fire\b/)) return { play: 'burn' };
    // "Go" is in SINKS only for "goes down" and "goes under"; without the particle each boat that
    // goes somewhere would sink.
    if (SINKS.has(verb) && (verb !== 'go' || /^(?:down|under)$/.test(particle))) return { play: 'sink' };
    if (TIPS.has(verb) && (/^(?:capsize|overturn|keel)$/.test(verb) || particle === 'over')) return { play: 'tip' };
  }
  // Drive, sail and run are mostly plain travelling, so a hit needs a thing that is struck or an
  // aim. "Sails" with neither can still become 'go' at the end.
  if (HITS.test(verb) && (isBoat || isNobody || isPerson) && (isToThing || told.isAimed)) return { play: 'hit' };
  if (isPerson && /^(?:sink|founder)$/.test(verb)) return { play: 'sink' };
  if (isPerson && /^(?:capsize|overturn)$/.test(verb)) return { play: 'tip' };
  // Has to come before the rules for falling and for being somewhere: "falls asleep" would
  // otherwise be open to 'fall', and "is asleep" would be a mere 'feel'.
  if (/^(?:fall|be|get)$/.test(verb) && (how.includes('asleep') || says(/\basleep\b/))) return { play: 'sleep' };
  if (verb === 'fish')
    return event.where.some(one => one.how === 'for') ? { play: 'catch', face: 'cheer' } : { play: 'fish' };
  // With somebody as the target, overboard comes before catching: "reel" is 'pulled' here, and
  // 'catch' only where nobody goes into the water or out of the boat.
  if (isOverboard && isToSomebody && PUSHES.has(verb)) return { play: 'pushed' };
  if (isOverboard && isToSomebody && PULLS.has(verb)) return { play: 'pulled' };
  // "Pulls and pulls": something is on the line. Whoever pulls away has nothing there.
  if (isPerson && /^(?:pull|tug|reel)$/.test(verb) && particle !== 'away' && !isToSomebody && !isOverboard)
    return { play: 'catch', face: 'puzzled' };
  // No doer is named, so the thing is seen to go. Below, "pull" with a thing would count as a
  // catch.
  if (isNobody && isToThing && isOverboard && PULLS.has(verb)) return { play: 'drop', pose: 'snatch' };
  if (isToThing && !isToSomebody) {
    // Chasing or getting a thing is 'fetch'. "Get" is in CATCHES too, but with a thing as its only
    // target it never gets that far.
    if (FETCHES.test(verb)) return { play: 'fetch' };
    if (/^(?:throw|toss|fling)$/.test(verb) && says(/\b(?:in|into) the air\b/))
      return { play: 'pose', pose: 'up', face: 'cheer' };
    // "Lets go of the oar" drops it; "let" without "go" is no drop. Verbs of throwing keep the
    // same play and add the pose, and throwing into the air was already taken as cheering above.
    if (DROPS.has(verb) && (verb !== 'let' || says(/\bgo\b/)))
      return { play: 'drop', ...(/^(?:throw|toss|hurl|chuck|fling|cast)$/.test(verb) && { pose: 'throw' }) };
    if (CATCHES.has(verb)) return { play: 'catch' };
  }
  if (isToSomebody && /^(?:catch|hook|reel)$/.test(verb)) return { play: 'catch' };
  // Only for somebody who goes in alone. "Runs off the pier" is a jump because "run" is in JUMPS,
  // and "goes overboard" is a fall because "go" is in FALLS; both would be plain movement further
  // down.
  if (isOverboard && !isBoat && !isToThing && !isToSomebody) {
    if (JUMPS.has(verb)) return { play: 'jump' };
    if (FALLS.has(verb)) return { play: 'fall' };
  }
  // The adjective must close the phrase or be followed by one of the listed words: "goes wild!"
  // and "goes wild with joy" cheer, "goes wild swimming" doesn't.
  if (
    /^(?:go|get)$/.test(verb) &&
    says(/\b(?:crazy|wild|nuts|mad)(?= *(?:$|[,.!?]| and\b| with\b| when\b| as\b| for\b))/)
  )
    return { play: 'pose', pose: 'up', face: 'cheer' };
  // "Stands up" gets the manner 'stand', but "stands" alone skips it and becomes 'feel' in the
  // next test. In the same way "rise" needs "up" to count as getting to one's feet.
  if (isPerson && (verb !== 'rise' || particle === 'up')) {
    const manner = manners.get(verb);
    if (manner && !(verb === 'stand' && particle !== 'up')) return manner;
    if (/^(?:sit|stand|lie|be|wait|ride|stay|share|relax|enjoy|rest)$/.test(verb)) return { play: 'feel' };
  }
  if (isPerson && /^(?:run|walk|hurry|rush|sprint|jog)$/.test(verb) && !isOverboard) return { play: 'run' };
  // "Reaches for her hand": nobody gets anywhere.
  if (verb === 'reach' && event.where.some(({ how }) => how === 'for')) return undefined;
  // With a thing as the target only the verbs of handling a boat are left: "rows the boat" goes,
  // "leaves the oar" is undefined.
  if (GOES.has(verb) && !isToThing) return { play: 'go' };
  return /^(?:row|paddle|sail|steer|ride|navigate)$/.test(verb) ? { play: 'go' } : undefined;
}
