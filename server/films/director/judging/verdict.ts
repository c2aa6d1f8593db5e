import type { Named, Told } from '../../../../models/language/grammar/told';
import type { Account } from './account';

/** Whether what a wish is about is really to be seen: then it may be paid. */
export interface Verdict {
  /** Who or what it is about, and how that is told of. */
  main?: string;
  about?: string;
  /** Without which there is no such film, in the words of the wish. */
  lost?: string;
  /** What else is missing. */
  lacks: readonly string[];
}

type Deed = Account['events'][number];

const HEARD = /^(?:voice|sound|noise|music|footsteps?|siren|alarm|song|echo|scream|whisper|wind|thunder)$/;
const LIGHTS = /^(?:light|shadow|smoke|glow)$/;
/** Leaves that fall, hair in the wind and light on a floor are by the way. */
const STIRS =
  /^(?:move|blow|sway|flutter|wave|rustle|fall|drift|shine|glow|glitter|sparkle|flicker|come|drip|steam|smoke|swirl|reflect|hang|lie|stand)$/;
const LIVING = /^(?:person|animal)$/;
/** What any place has, or nobody misses. */
const AROUND =
  /^(?:camera|floor|ground|wall|ceiling|lights?|lamplight|moonlight|sunlight|air|side|part|way|end|white|black|colours?|colors?|only|thing|things|something|object|dust|steam|smoke|shadows?|darkness|headlight|sound|noise|silence|footsteps?|tear|sip|bite|step|lunch|dinner|supper|breakfast|meal|snack|anything|everything|work|accounting|duty|purpose|zero gravity|gravity|cobbles?|cobblestones?|christmas|youth|job|candlelight|i|me|we|us|you|story|novel)$/;

export function verdictOn(told: Told, { events: all, missing, otherwise }: Account): Verdict {
  // One hears it, or hears nothing any more.
  const isHeard = ({ event: { by, told: words } }: Deed) =>
    /\b(?:silent|quiet|silence)\b/.test(words) || (by.length > 0 && by.every(id => HEARD.test(told.named[id]!.noun)));
  // What somebody thinks or feels is in their face, or nowhere: nobody misses it beside what they do.
  const isInward = ({ event, isShown }: Deed) => !isShown && INWARD.test(event.verb);
  const outward = all.filter(one => !isHeard(one) && !isInward(one));
  const events = outward.length ? outward : all.filter(one => !isHeard(one));
  const isSlight = ({ event: { verb, by, isMeanwhile, told: words } }: Deed) =>
    isMeanwhile || /^to /.test(words) || (STIRS.test(verb) && by.every(id => !LIVING.test(told.named[id]!.kind)));
  /** "A strange green light" is more than light. */
  const isMissed = ({ noun, qualities }: Named) => !AROUND.test(noun) || (qualities.length > 0 && LIGHTS.test(noun));
  const isLost = ({ isShown, unseen }: Deed) => !isShown || unseen.some(isMissed);
  const weighty = events.filter(one => !isSlight(one));
  const seen = told.sights.some(({ ids }) => ids.some(id => isSomebody(told.named[id]!)));
  // Where somebody is only to be seen, the wind in their hair is no event.
  const counted = weighty.length || seen ? weighty : events;
  const lost = counted.filter(isLost);
  // Whoever has all of it on but the shoes has the rest on.
  const undone = events
    .filter(one => isLost(one) && !isThere(one))
    .flatMap(({ event, isShown, unseen }) =>
      isShown && event.verb === 'wear' ? unseen.map(one => one.told || one.name) : event.told,
    );
  const things = missing.filter(one => !AROUND.test(one.noun) && !isColour(one)).map(one => one.told || one.name);
  const gone = [...new Set([...undone, ...things, ...otherwise])].filter(
    one => !/^(?:i|me|we|us|you|someone|somebody)$/i.test(one),
  );
  // "A frog with a flag" has the flag in it.
  const lacks = gone.filter(one => !gone.some(each => each !== one && each.includes(one)));
  const one = mainIn(told);
  const about = { main: one?.noun, about: one?.told };
  if (one && missing.includes(one)) return { ...about, lost: one.told || one.name, lacks };
  // A hand alone is nobody.
  const [limb] = told.sights.flatMap(({ ids }) => ids.map(id => told.named[id]!));
  if (!one && limb?.kind === 'part' && limb.of === undefined && !/^eyes?$/.test(limb.noun))
    return { ...about, lost: limb.told, lacks };
  const last = counted.at(-1);
  // Whoever sees what it begins with is told below that "and the baker closes his shutters" isn't in it.
  const isBegun = counted.length > 1 && !isLost(counted[0]!);
  const isSmaller = last !== undefined && (isBegun || areSeen(told)) && !TURNS.test(last.event.verb);
  if (last && isLost(last) && !isSmaller && (!isByTheWay(last, counted, told) || (counted.length === 1 && !seen)))
    return { ...about, lost: last.event.told, lacks };
  const moving = lost.filter(({ event }) => !STILL.test(event.verb));
  // Whoever sees what it begins with has more than half of it.
  const most = isSmaller ? (counted.length * 2) / 3 : counted.length / 2;
  if (moving.length > (isSmaller ? 2 : 0) && moving.length >= most)
    return { ...about, lost: moving[0]!.event.told, lacks };
  return { ...about, lacks };
}

/** "Me and my boyfriend on a scooter": that alone is a picture. */
const areSeen = ({ sights, named }: Told) => sights.some(({ ids }) => ids.some(id => LIVING.test(named[id]!.kind)));

/** A turn at the end is what a film is for; "and burns her fingers" is told below it, where all else is seen. */
function isByTheWay({ event, unseen }: Deed, counted: readonly Deed[], told: Told) {
  if (STILL.test(event.verb)) return true;
  // Neon signs and a radio are around those whom it is about.
  const isThing = (id: number) => !LIVING.test(told.named[id]!.kind);
  if (areSeen(told) && !TURNS.test(event.verb) && event.by.length > 0 && event.by.every(isThing)) return true;
  const before = new Set(
    counted.flatMap(one => (one.event === event ? [] : [...one.event.by, ...one.event.what, ...one.event.to])),
  );
  const isKnown = (id: number) => before.has(id);
  return (
    !TURNS.test(event.verb) &&
    !unseen.some(one => LIVING.test(one.kind)) &&
    event.by.length > 0 &&
    event.by.every(isKnown) &&
    [...event.what, ...event.to].every(id => isKnown(id) || unseen.every(one => one.id !== id))
  );
}
/** After these all is different. */
const TURNS =
  /^(?:turn|become|transform|change|explode|burst|break|shatter|split|collapse|crumble|vanish|disappear|die|fall|sink|melt|freeze|burn|grow|shrink|wake|escape|open|eat|swallow|kill|throw|jump|fly|kiss|hug|cry|bloom|hatch|land|dance|do)$/;

const INWARD =
  /^(?:regret|remember|know|love|like|adore|hate|want|need|hope|decide|hesitate|reali[sz]e|forget|believe|think|wonder|understand|obsess|enjoy|intend|plan|dare|refuse)$/;
/** Whoever is there stands or waits there, too; and nobody sees what something is for. */
const isThere = ({ event, unseen }: Deed) =>
  /^to /.test(event.told) || (/^(?:stand|wait|be|stay|remain|live|rest)$/.test(event.verb) && !unseen.length);

/** "A sunset in orange": nobody looks for a fruit. */
const isColour = ({ noun, told }: Named) => noun === 'orange' && /^orange(?!s)/.test(told);

/** Whoever does no more than that may as well do something else there. */
const STILL = /^(?:wear|stand|sit|lie|wait|be|stay|hang|rest|stop|remain|live|lean)$/;
const isSomebody = ({ kind, noun }: Named) => /^(?:person|animal|thing)$/.test(kind) && !AROUND.test(noun);

/** Whom or what it is about: whoever does something, or is named first where nobody does. */
function mainIn({ named, events, sights }: Told) {
  const doers = new Set(events.flatMap(({ by }) => by));
  const seen = new Set(sights.flatMap(({ ids }) => ids));
  const all = named.filter(isSomebody);
  return (
    all.find(({ id, kind }) => doers.has(id) && LIVING.test(kind)) ??
    all.find(({ id }) => seen.has(id)) ??
    all.find(({ id }) => doers.has(id))
  );
}
