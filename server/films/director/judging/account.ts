import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Beat } from '../../script';
import { canOpen } from '../../takes/opening';
import type { Cast, Take } from '../../takes/take';
import type { Company } from '../cast';
import { doneIn } from '../deeds';
import { plainer } from '../instead';
import { filled, type Moment } from '../moments';
import { isNobody, isThere, otherwiseIn } from './otherwise';
import { isContrary, isOrdinary, isPlainly } from './plainly';
import { Witness } from './witness';

/** What of a wish its pictures really show. */
export interface Account {
  /** What happens, and whether one sees it. Whatever shows nothing ("it is quiet") isn't there. */
  events: readonly { event: Event; isShown: boolean; unseen: readonly Named[] }[];
  /** Who and what is nowhere. */
  missing: readonly Named[];
  /** What is there, and not as it was told. */
  otherwise: readonly string[];
}

const MOST = 12;

/** Who and what can be seen at all, and isn't where everybody is anyway. */
const SEEN = /^(?:person|animal|thing)$/;

export function accountOf(
  told: Told,
  company: Company,
  moments: readonly Moment[],
  pictures: readonly Take[],
  text: string,
): Account {
  const { members, cast } = company;
  // Each is looked for in a drawing of its own: of so many nobody misses one, and others wait meanwhile.
  if (members.filter(({ ids }) => ids.length).length > MOST) return { events: [], missing: [], otherwise: [] };
  const witnesses = pictures.map(take => new Witness(take));
  const known = new Map<string, boolean>();
  const sees = (i: number, ids: readonly number[]) => {
    const key = `${i} ${ids.join()}`;
    const at = ids.map(id => placeIn(pictures[i]!, cast[id]!)).filter(found => found >= 0);
    const isThere = known.get(key) ?? witnesses[i]!.sees(at);
    known.set(key, isThere);
    return isThere;
  };
  const mounts = new Set(moments.map(({ doing }) => doing.mount));
  const tools = new Set(
    pictures.flatMap(({ beat, acts = [] }) => [beat?.tool, ...acts.map(({ take }) => take.beat?.tool)]),
  );
  const ridden = new Set<string>(
    pictures.flatMap(({ cast: there }) => there.flatMap(({ mount }) => mount?.name ?? [])),
  );
  /** What a picture draws by itself. */
  const brings = ({ shows, voyage, acts, isNight, cast: there }: Take, { id, noun }: Named) =>
    shows?.includes(id) ||
    voyage?.has.includes(id) ||
    // Out of its chimney they come by night.
    (noun === 'spark' && isNight && !acts && there.some(one => one.name === 'train'));
  /** What somebody wears, rides or fights with is drawn with them. */
  const isSeen = (one: Named, those: readonly number[]) => {
    const { ids, name } = members[one.id]!;
    if (isNobody(one)) return false;
    return (
      pictures.some(take => brings(take, one)) ||
      tools.has(name) ||
      ridden.has(name) ||
      ids.some(own => cast[own]!.part.isHidden || mounts.has(own)) ||
      those.some(i => sees(i, ids))
    );
  };
  const isVisible = (one: Named) => SEEN.test(one.kind) && !members[one.id]!.isBorrowed;
  /** "Her feet float away": not all of her. */
  const isPartly = ({ by, verb }: Event) =>
    by.length > 0 &&
    by.every(id => told.named[id]!.kind === 'part' && !ACTING.test(told.named[id]!.noun)) &&
    !STEPPING.test(verb);
  /** A taxi that flies isn't seen on its road. */
  const isGrounded = ({ by, verb }: Event) =>
    /^(?:fly|soar|float)$/.test(verb) && by.length > 0 && by.every(id => WHEELED.test(members[id]!.name));
  const isPlayed = (event: Event, i: number) => {
    const { acts, beat, voyage } = pictures[i]!;
    // No ship drops her anchor on a village, and stays at sea.
    if (voyage)
      return (
        voyage.shown.includes(event.told) &&
        event.where.every(
          ({ how, id }) =>
            !/^(?:on|onto)$/.test(how) || told.named[id]!.kind !== 'place' || isThere(told.named[id]!, pictures),
        )
      );
    const witness = witnesses[i]!;
    const own = momentsOf(event);
    const isDone = (done: Beat | undefined) =>
      done !== undefined &&
      (own.some(one => one.also?.length && one.doing.told === done.told) ||
        own.some(({ doing }) => doing.told === done.told && isTrue(event, doing.deed, done, witness))) &&
      !(MOVING.test(done.deed) && isPartly(event)) &&
      !(done.deed === 'go' && isGrounded(event));
    // By itself, whoever waters something does it as only that is done.
    const isOwn =
      beat?.tool !== undefined && own.some(({ doing }) => doing.told === beat.told && doing.deed === beat.deed);
    if (!acts) return isOwn || isDone(beat);
    return acts.some(
      act => isDone(act.take.beat) && (!OPENING.test(event.verb) || opens(act.take)) && witness.shows(act),
    );
  };

  /** "They meet and shake hands": one picture shows both. */
  const momentsOf = (event: Event) => {
    const found = moments.filter(one => one.event === event || one.also?.includes(event));
    if (found.length) return found;
    const wanted = doneIn(filled(event, company)) ?? [];
    return moments.filter(({ doing }) =>
      wanted.some(({ deed, by }) => deed === doing.deed && String(by) === String(doing.by)),
    );
  };
  /** Whoever sits or sleeps from the beginning does so whatever else they do. */
  const isPoised = ({ verb, by }: Event) => {
    const [, how] = POISES.find(([verbs]) => verbs.test(verb)) ?? [];
    const ids = by.flatMap(id => members[id]!.ids);
    return (
      how !== undefined &&
      ids.length > 0 &&
      ids.every(id => pictures.some(one => one.acts && one.cast[placeIn(one, cast[id]!)]?.part[how]))
    );
  };
  /** Everybody in a composed picture looks, and smiles. */
  const isOrdinarily = ({ verb, by, says }: Event) =>
    isOrdinary(verb) &&
    says === undefined &&
    by.length > 0 &&
    pictures.some(
      ({ beat, cast: there }) =>
        beat?.deed === 'setpiece' &&
        by.every(
          id =>
            ALL.test(told.named[id]!.noun) ||
            members[id]!.ids.some(own => there.some(one => one.look && one.told === cast[own]!.told)),
        ),
    );
  const places = pictures.map(({ place }) => place.toLowerCase()).join(' ');

  const all = pictures.map((_, i) => i);
  const made = new Set<number>();
  const events = told.events.flatMap(event => {
    if (event.isNot || doneIn(filled(event, company))?.length === 0) return [];
    const those = all.filter(i => isPlayed(event, i));
    const named = [...event.by, ...event.what, ...event.to].map(id => told.named[id]!).filter(isVisible);
    const isMade = ({ id, noun }: Named) =>
      those.length > 0 && (MAKING.test(event.verb) || DRESS.test(noun)) && event.what.includes(id);
    const unseen = named.filter(one => !isSeen(one, those.length ? those : all));
    for (const one of unseen.filter(isMade)) made.add(one.id);
    return {
      event,
      isShown: those.length > 0 || isPoised(event) || isOrdinarily(event),
      unseen: unseen.filter(one => !isMade(one)),
    };
  });
  return {
    events,
    missing: told.named.filter(
      one =>
        isVisible(one) &&
        !made.has(one.id) &&
        !places.includes(one.noun) &&
        !isAround(one, told) &&
        !isOnlyOwner(one, told) &&
        !isInside(one, told) &&
        !isSeen(one, all),
    ),
    otherwise: otherwiseIn(told, company, pictures, text),
  };
}

/** What hands and eyes do, somebody does. */
const ACTING = /^(?:hand|fist|arm|eye|head|face|mouth|lip|figure|back|body|voice)s?$/;
const WHEELED = /^(?:car|taxi|bus|truck|van|train|tram|tractor|motorcycle|bicycle|scooter|ambulance)$/;
const STEPPING = /^(?:walk|run|step|dance|stamp|stomp|tiptoe|kick)$/;
const MOVING = /^(?:go|leave|arrive|appear|hover|soar|fall|hop|land|climb|exit|enter|emerge|approach|vanish)$/;

const POISES = [
  [/^(?:sit|perch|squat)$/, 'isSitting'],
  [/^(?:sleep|doze|snore|nap)$/, 'isAsleep'],
] as const;

/** "The bridge of her ship": they are in it. */
const isAround = ({ id, kind, qualities }: Named, { named }: Told) =>
  (kind === 'thing' && named.some(other => other.kind === 'place' && other.of === id)) ||
  // What somebody has left behind is there, and they aren't.
  (qualities.some(one => /^(?:dead|late|lost|former)$/.test(one)) && named.some(({ of }) => of === id));

/** "A cup of tea": whoever sees the cup sees that. */
const isInside = ({ id, kind }: Named, { named }: Told) =>
  kind === 'thing' &&
  named.some(
    one => VESSELS.test(one.noun) && (one.of === id || one.bonds.some(bond => bond.how === 'of' && bond.id === id)),
  );
const VESSELS = /^(?:cup|glass|mug|bowl|pot|bottle|jar|bucket|flask|tin|can|plate)$/;
const ALL = /^(?:everybody|everyone|all|crowd|they)$/;

/** "The guard's kitchen", "their father's grave": nobody looks for whose it is. */
const isOnlyOwner = ({ id, kind }: Named, { named, events, sights }: Told) =>
  kind === 'person' &&
  named.some(other => other.of === id) &&
  !events.some(({ by, what, to }) => [...by, ...what, ...to].includes(id)) &&
  !sights.some(({ ids }) => ids.includes(id));

/** Whoever ties it has it on. */
const DRESS = /^(?:shoes?|boots?|laces?|shoelaces?|sleeves?|collar|buttons?|belt|tie|zip(?:per)?)$/;
/** Whoever is seen doing these has made it, poured it or told it: any hole, soup or story is as good as another. */
const MAKING =
  /^(?:knit|sew|weave|dig|tell|type|write|pour|bake|cook|stir|mix|draw|paint|sketch|sing|copy|drink|sip|slurp|sign|carve|scribble|play|whisper|hum|plant)$/;

const OPENING = /^(?:open|swing|unlock|unfold|unwrap)$/;
/** In a picture with others only that opens which can. */
const opens = ({ beat, cast }: Take) =>
  beat?.deed !== 'open' ||
  // With their hands on it, that is what they do.
  beat.by.some(id => cast[id]!.look) ||
  (beat.to ?? []).some(id => canOpen(cast[id]!.name) || PAPERS.test(cast[id]!.name) || cast[id]!.look !== undefined);
const PAPERS = /^(?:letter|envelope|chart|newspaper|umbrella|passport|fan|.*(?:book|tome|door|window|gate))$/;

const placeIn = ({ cast }: Take, { told, part }: Cast) =>
  cast.findIndex(one => one.told === told && one.part.nth === part.nth);

/** "Watches searchlights sweep over the sky": whoever watches is seen, and what they watch. */
function isTrue({ verb, through, where }: Event, wanted: Beat['deed'], beat: Beat, witness: Witness): boolean {
  const { deed } = beat;
  // "Turns into a pile of paper": whoever only turns round doesn't.
  if (deed === 'turn' && where.some(({ how }) => how === 'into')) return false;
  if (deed !== wanted && (!plainer(wanted).includes(deed) || isContrary(wanted, deed))) return false;
  // Whoever has a spoon or a needle in their hands for it does what that is for.
  if (beat.tool !== undefined && deed === wanted) return true;
  return [verb, through?.verb].some(one => one !== undefined && isPlainly(one, beat) !== false) || witness.needs(verb);
}
