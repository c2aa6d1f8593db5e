/*
 * Decides what each noun of a parsed sentence stands for in a portrait of one person: the sitter,
 * the viewer, something the sitter has, a body part, or something that must be drawn in addition.
 * One function classifies a single noun by a chain of tests in which the first match wins. The
 * other applies it to the subject, object and places of an event, after replacing a container by
 * its contents where possible, and falls back to the sitter as the subject.
 */
import type { PortraitBelongings } from '../../../art/covers/posters/portraitBelongings';
import type { DrawnThing } from '../../../art/things/drawThing';
import { table } from '../../../kit/table';
import { findDrawingForNoun } from '../../artist/reading/wordMeanings';
import type { NamedEntity, ParsedEvent, ParsedText } from '../../language/grammar';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { isLivingCreature } from '../livingCreatures';
import { findDrawableThing } from './things';

export type EntityRoleInPortrait =
  | { is: 'self' }
  | { is: 'viewer' }
  | BelongingRole
  | { is: 'rims' | 'patch' | 'part'; noun: string }
  | NewArrivalRole
  | { is: 'nobody'; noun: string };

/** A thing that the person holds or wears on the head. */
export interface BelongingRole {
  is: 'thing' | 'atop';
  noun: string;
  /** The phrase means only the upper part of the thing. */
  isPiece?: boolean;
}

export interface NewArrivalRole {
  is: 'other';
  noun: string;
  thing: DrawnThing;
  /** Height relative to an adult. */
  high: number;
  isAlive: boolean;
  isMany: boolean;
}

export interface PortraitPerson {
  had: PortraitBelongings;
  names: readonly string[];
}

const VIEWER = /^(?:I|you|me|us|we|camera|viewer|reader|lens|screen|player|audience)$/i;
/**
 * Horns are also in PART. This test runs first, so they can be headwear for a sitter with
 * something on the head, and are a body part otherwise.
 */
const HAT = /^(?:hat|cap|crown|helmet|hood|tiara|beanie|wreath|turban|horns?|headdress|headgear|bonnet|beret|laurel)$/;
const RIMS = /^(?:glass|glasses|spectacles?|specs|goggles|sunglasses|monocle)$/;
const PART =
  /^(?:eye|eyes|hair|head|face|mouth|lips?|hands?|arms?|ears?|nose|beard|fingers?|brows?|eyebrows?|cheeks?|moustache|mustache|tears?|tongue|teeth|tooth|fangs?|claws?|muscles?|neck|shoulders?|chin|horns?|braids?|plaits?|ponytail|chest|heart|fist|smile|voice|eyelids?)$/;
const WORDS_BEFORE_NEW_THINGS = /^(?:an?|another|some|two|three|four|several|many) /i;

const WORDS_FOR_DRAWINGS = table<Partial<Record<string, RegExp>>>({
  trophy: /^(?:cup|prize|award)$/,
  paperboat: /^(?:hat|ship|paper)$/,
  bucket: /^(?:pail|water)$/,
  wine: /^(?:glass|drink)$/,
  cocktail: /^(?:glass|drink)$/,
  cup: /^(?:mug|drink|coffee|tea|cocoa|saucer)$/,
  cake: /^candles?$/,
  dagger: /^(?:sword|knife|blade|rapier|weapon)$/,
  sword: /^(?:blade|rapier|sabre|saber|weapon|dagger)$/,
  backpack: /^(?:bag|satchel|rucksack|schoolbag)$/,
  bouquet: /^(?:flowers?|roses?|blossoms?)$/,
  letter: /^(?:note|paper|page|message|mail|envelope)$/,
  handfan: /^fan$/,
  yarn: /^(?:wool|thread|ball|knitting)$/,
  bookstack: /^(?:pile|stack|tower)$/,
  chart: /^map$/,
  fireflyjar: /^(?:firefly|fireflies|glow-?worms?)$/,
  tome: /^book$/,
  keys: /^key$/,
});
const PIECE =
  /^(?:scoop|ball|cherry|top|lid|petals?|lea(?:f|ves)|blade|string|handle|head|piece|bit|half|corner|slice|icing)$/;

/**
 * Whether a noun means the person's own thing, even if it is more general: "the flower" for a daisy, "the tea" for a
 * cup.
 */
function isCalled({ noun, name, kind }: NamedEntity, own: string) {
  const words = name.toLowerCase();
  // Names of drawings such as "paperboat" have no spaces, so "paper boat" must lose its space to
  // match.
  if (noun === own || words.replaceAll(' ', '') === own || words === own) return true;
  if (findDrawableThing(words)?.thing.name === own || findDrawingForNoun(noun) === own) return true;
  // "Boat" also means a paper boat.
  if (noun.length > 3 && kind !== 'animal' && own.includes(noun)) return true;
  if (WORDS_FOR_DRAWINGS[own]?.test(noun)) return true;
  // Very general hypernyms are excluded, because they would fit almost any belonging.
  return hypernymsOfNoun(own, 2).includes(noun) && !/^(?:thing|object|whole)$/.test(noun);
}

/**
 * The order of the tests matters: belongings come before body parts and new things, so "the cup"
 * is the sitter's own cup and not a second one.
 */
export function findEntityRoleInPortrait(named: NamedEntity, { had, names }: PortraitPerson): EntityRoleInPortrait {
  const { noun, kind, told: text, called, count } = named;
  const isMine = names.some(one => [called, named.name, noun].some(own => own?.toLowerCase() === one.toLowerCase()));
  if (isMine) return { is: 'self' };
  if (VIEWER.test(named.name) || VIEWER.test(noun)) return { is: 'viewer' };
  if (had.things.some(one => isCalled(named, one))) return { is: 'thing', noun };
  // "Head" is both a piece and a body part, so "her head" must pass on to the test for parts.
  if (had.things.length && PIECE.test(noun) && !/\bhead\b/.test(text)) return { is: 'thing', noun, isPiece: true };
  if (had.atop && isCalled(named, had.atop)) return { is: 'atop', noun };
  if (HAT.test(noun) && !WORDS_BEFORE_NEW_THINGS.test(text) && (had.atop || had.isHatted)) return { is: 'atop', noun };
  if (RIMS.test(noun) && had.hasGlasses && !WORDS_BEFORE_NEW_THINGS.test(text)) return { is: 'rims', noun };
  if (/patch$/.test(noun) && had.isPatched) return { is: 'patch', noun };
  if (kind === 'part' || PART.test(noun)) return { is: 'part', noun };
  // "The woman" is the sitter, but "a woman" or "two women" means somebody else and ends as
  // "nobody" below, because other people don't become new arrivals.
  if ((kind === 'person' || had.kin === noun) && count === 1 && !WORDS_BEFORE_NEW_THINGS.test(text))
    return { is: 'self' };
  const found = findDrawableThing([...named.qualities, named.name].join(' '));
  if (!found || kind === 'person') return { is: 'nobody', noun };
  // `found` supplies the drawing and its height. A count other than 1 makes it many.
  return { is: 'other', noun, ...found, isAlive: isLivingCreature(found.thing.name), isMany: count !== 1 };
}

const SOMEBODY = /^(?:and |then )?s?he\b/i;
const HOLDS =
  /^(?:glass|cup|mug|bottle|bowl|plate|slice|piece|bite|sip|jar|can|pot|spoonful|pile|stack|pair|bouquet|bunch)$/;

export interface ResolvedEvent {
  event: ParsedEvent;
  by: EntityRoleInPortrait;
  what?: EntityRoleInPortrait;
  where: readonly { how: string; role: EntityRoleInPortrait }[];
}

export function resolveEventRoles(event: ParsedEvent, { named }: ParsedText, sitter: PortraitPerson): ResolvedEvent {
  const role = (id: number | undefined): EntityRoleInPortrait | undefined => {
    if (id === undefined) return undefined;
    const own = named[id]!;
    // "A glass of wine" is drawn as wine and not as an empty glass.
    const inner = HOLDS.test(own.noun) ? own.bonds.find(({ how }) => how === 'of') : undefined;
    const within = inner && findEntityRoleInPortrait(named[inner.id]!, sitter);
    // The contents count only if they can be drawn as something new or belong to the sitter;
    // otherwise the container itself is classified.
    return within?.is === 'other' || within?.is === 'thing' ? within : findEntityRoleInPortrait(own, sitter);
  };
  const known = event.by.map(id => role(id)!);
  // With several subjects, the first that isn't "nobody" acts; if there is none, the first one
  // stays, as "nobody". Only the first object is used.
  const [first, second] = [known.find(one => one.is !== 'nobody') ?? known[0], role(event.what[0])];
  // In "a parrot comes, and she feeds it", "she" is the person in the portrait.
  if (first?.is === 'other' && SOMEBODY.test(event.told)) return { event, by: { is: 'self' }, what: first, where: [] };
  // If no subject was found but the object is the sitter, the sitter is the one who acts, so the
  // object is dropped and `by` falls back to the sitter.
  const isSubjectAfterVerb = !first && second?.is === 'self';
  return {
    event,
    by: first ?? { is: 'self' },
    what: isSubjectAfterVerb ? undefined : second,
    where: event.where.map(({ how, id }) => ({ how, role: role(id)! })),
  };
}
