/*
 * Holds what the reading of a verb is given, and the helpers that search it. Told lists the doers,
 * the phrases named beside the verb and the roles; the ids in by and in meant.roles are positions
 * in roles. Helpers pick a phrase by its lead, with '' for a plain object, and each search goes in
 * the order of named, so the first fit wins. The patterns sort names and words into kinds, such as
 * water or vehicles.
 */
import { BIRDS } from '../../deeds';
import type { Referent } from '../cast';
import type { Phrase } from '../phrases';
import type { Beat, Role } from '../script';

/** What verbs mean with whatever is named beside them. */

export interface Told {
  verb: string;
  by: readonly number[];
  /** "Lightning", "smoke": nobody does it. */
  nature?: string;
  /** All words of that: "green smoke". */
  who?: readonly string[];
  part?: string;
  /** Whatever is said between this and the next thing that is done. */
  rest: string;
  named: readonly (Phrase & { meant: Referent })[];
  roles: readonly Role[];
}

/**
 * A reading gives no from or till, and may leave out by, as the swing rows do.
 */
export type Doing = Omit<Beat, 'from' | 'till' | 'by'> & { by?: readonly number[] };
export type Reading = (told: Told) => Doing | readonly Doing[] | undefined;

/**
 * Only the last word counts: "deep blue sea" fits, while "sea floor" does not and fits EARTH
 * instead.
 */
export const WATER = /(?:^| )(?:water|sea|ocean|river|lake|pond|stream|canal|waves?|lagoon)s?$/;
export const EARTH = /(?:^| )(?:ground|earth|soil|sand|snow|mud|dirt|floor)$/;
export const SKY = /(?:^| )(?:sky|air|clouds?|space|stars|heaven)$/;
export const VEHICLE =
  /^(?:car|convertible|sportscar|taxi|policecar|truck|firetruck|bus|van|ambulance|tractor|tank|train|tram|carriage|ship|sailboat|rowboat|narrowboat|steamship|longship|submarine|canoe|airplane|biplane|helicopter|airballoon|airship|rocket|spaceship|ufo)$/;
export const MOUNT =
  /^(?:horse|unicorn|pegasus|donkey|camel|dragon|bicycle|motorcycle|scooter|broom|skateboard|snowboard|slopeboard|surfboard|waveboard|sled|elephant|wolf|lion|tiger|bear|polarbear|deer|ostrich|griffin|phoenix|turtle|cow|pig|llama|goat|sheep|zebra|giraffe|rhino|fox|eagle|owl|dinosaur|trex|shark|whale|dolphin|crocodile|chicken|rooster|snail|dog|cat|rabbit|frog|hippo|kangaroo|moose|bull|swan|duck|goose|octopus|crab|bee)$/;
/**
 * BIRDS goes in as its pattern alone, without its flags; the ^ and $ written here bind only the
 * second half.
 */
export const FLYING = new RegExp(
  `${BIRDS.source}|^(?:butterfly|bee|dragonfly|fly|airplane|biplane|helicopter|airballoon|airship|rocket|spaceship|ufo|balloon|balloons|bubbles|ghost|pegasus|comet|paperlantern|kite|paperplane|santasleigh|murmuration)$`,
);

export const at = (told: Told, ...leads: string[]) =>
  told.named.find(({ lead, words, article }) => leads.includes(lead) && (words.length || article));
export const isAlone = ({ named }: Told, ...leads: string[]) =>
  named.some(({ lead, words, article }) => leads.includes(lead) && !words.length && !article);
/**
 * The leads are a set, not a ranking: asked for 'on' and 'at', an "at" phrase that was named
 * earlier wins. Whatever is found holds at least one id.
 */
export const rolesAt = (told: Told, ...leads: string[]) =>
  told.named.find(({ lead, meant }) => leads.includes(lead) && meant.roles.length && !meant.part)?.meant.roles;
/**
 * Only the first phrase that at finds is asked; if it has no land, later ones are not tried.
 */
export const landAt = (told: Told, ...leads: string[]) => at(told, ...leads)?.meant.land;
/** What it is done to. */
export const object = (told: Told) =>
  // "Pours himself a glass of milk": the milk.
  (
    told.named.find(
      ({ lead, meant, words }) =>
        lead === '' && meant.roles.length && !meant.part && !/sel(?:f|ves)$/.test(words[0] ?? ''),
    ) ??
    told.named.find(({ lead, meant }) => lead === '' && meant.roles.length && !meant.part) ??
    // Whoever grabs somebody's foot has them.
    told.named.find(
      ({ lead, meant }) =>
        lead === '' && GRASPED.test(meant.part ?? '') && meant.roles.some(id => !told.by.includes(id)),
    )
  )?.meant.roles;
/**
 * Read only when object runs, which is why it may stand below it; a call while this module still
 * loads could throw.
 */
const GRASPED =
  /^(?:foot|feet|legs?|arms?|ankles?|wrists?|shoulders?|tail|neck|nose|ears?|fingers?|toes?|sleeves?|cheeks?|belly|chin|forehead)$/;
/** There is room below a bed or a table for whoever goes there. */
export const underneath = (told: Told) => {
  const found = rolesAt(told, 'under', 'beneath', 'back under', 'down under', 'underneath', 'below');
  // The name of the first id decides, but all the ids are returned.
  return found &&
    /^(?:bed|table|desk|sofa|bench|chair|armchair|car|truck|bus|piano|counter|wagon|carriage)$/.test(
      nameOf(told, found),
    )
    ? found
    : undefined;
};
export const nameOf = ({ roles }: Told, ids?: readonly number[]) => (ids?.length ? roles[ids[0]!]!.name : '');

export type Row = readonly [verbs: string, Reading];

export const weaponOf = ({ named, roles, by }: Told) => {
  const told = named.find(({ lead, meant }) => lead === 'with' && meant.roles.length)?.meant.roles[0];
  // Id 0 is a role too, so a plain truth test would miss it.
  if (told !== undefined) return roles[told]!.name;
  // Only the first doer counts; with no doer, '' matches none of the lists and the result is
  // undefined.
  const noun = by.length ? roles[by[0]!]!.noun : '';
  if (/^(?:wizard|witch|mage|sorcerer|sorceress|warlock)$/.test(noun)) return 'magicwand';
  if (/^(?:cowboy|gunslinger|sheriff|outlaw|gangster)$/.test(noun)) return 'gun';
  if (/^(?:archer|elf|hunter|huntress|ranger)$/.test(noun)) return 'bowandarrow';
  if (/^(?:grandma|grandmother|granny|nana|chef|cook|baker|housewife)$/.test(noun)) return 'fryingpan';
  return /^(?:knight|samurai|viking|pirate|warrior|gladiator|soldier|orc|skeleton|hero|princess|prince|king|queen|ninja|paladin|goblin|captain|musketeer|barbarian)$/.test(
    noun,
  )
    ? 'sword'
    : undefined;
};
