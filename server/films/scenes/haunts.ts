/*
 * Guesses a place from what people in the roles are called. hauntOf looks for a calling that has a
 * place of its own, and areTownsfolk tells whether all of them are ordinary enough for a town.
 * Both leave out whoever is hidden, and both read names as calledOf cuts them.
 */
import { isAlive } from '../doers';
import { isTree } from './parts';
import type { Role } from './script';

/** Where people are met of whom nobody says where they are: what they are called, and the place. */
const HAUNTS: readonly (readonly [called: RegExp, place: string])[] = [
  [/\b(?:mafia|mob|gang|crime) |\b(?:gangster|mobster|mafioso|hitman|spy|detective|vigilante)$/, 'street, night'],
  [/\b(?:bride|groom|bridesmaid|priest|bishop|vicar|pastor|pope)$/, 'hall'],
  [/\b(?:emperor|empress|duke|duchess|sultan|judge)$/, 'hall'],
  [
    /\b(?:boss|ceo|manager|intern|lawyer|accountant|banker|businessman|businesswoman|politician|president|executive|colleague|coworker|employee)$/,
    'office',
  ],
  [/\b(?:student|pupil|classmate|schoolgirl|schoolboy|headmaster|headmistress)$/, 'classroom'],
  [/\b(?:colonel|general|interpreter|negotiator|diplomat|ambassador|envoy|translator)$/, 'office'],
  [/\b(?:porter|concierge|receptionist|bellboy|doorman)$/, 'lobby'],
  [/\b(?:clown|acrobat|juggler)$/, 'fairground'],
  [/\bgladiator$/, 'arena'],
  [/\b(?:striker|goal ?keeper|goalie|footballer|quarterback|referee)$/, 'stadium'],
  [/\b(?:rapper|drummer|guitarist|comedian|actor|actress|rockstar|popstar)$/, 'stage'],
  [/\b(?:patient|midwife|paramedic)$/, 'hospital'],
  [/\b(?:stewardess|steward)$/, 'airport'],
  [/\bsuper(?:hero|heroine|man|woman)$/, 'city'],
];

/** They live in towns, as far as nothing else is said of them. */
const ORDINARY =
  /^a (?:(?:[a-z]+ )?(?:old|young|angry|sad|happy|tired|drunk|lonely|tall|fat|thin|rich|poor|shy|male|female|bald|blonde) ){0,2}(?:man|woman|guy|lady|person|couple|teenager|husband|wife|girlfriend|boyfriend|policeman|policewoman|cop|officer|postman|mailman|reporter|journalist|photographer|tourist|neighbou?r|driver|robber|burglar|thief|mayor|stranger)$/;
/** Nobody has these in a street of today, or else they are for the open air. */
const RURAL =
  /^(?:sword|katana|axe|bow|shield|staff|wand|spear|shovel|rake|kite|sprout|ladder|haystack|fence|wheel|ball|soccergoal|tent)$/;

/**
 * The patterns mostly end at the end of the name, so clothes and company have to go first: "A
 * priest in a red coat" becomes "a priest", which ends as the pattern for a hall wants it.
 */
const calledOf = ({ told }: Role) =>
  told
    .toLowerCase()
    .replace(/ {2,}/g, ' ')
    .split(/ (?:in|with|wearing) /)[0]!;

const folkIn = (roles: readonly Role[]) => roles.filter(({ name, isHidden }) => name === 'person' && !isHidden);

/**
 * The first person with a place decides for all, and those without one are passed over; undefined
 * if nobody has any. Rows count in their order too: "a mafia boss" is met in the street, since
 * that row comes before the one with the office.
 */
export const hauntOf = (roles: readonly Role[]) =>
  folkIn(roles)
    .map(role => HAUNTS.find(([called]) => called.test(calledOf(role)))?.[1])
    .find(Boolean);

/**
 * Without the check for length nobody at all would pass as townsfolk, since every holds for an
 * empty list. One visible animal, tree or rural thing is enough to say no.
 */
export function areTownsfolk(roles: readonly Role[]) {
  const folk = folkIn(roles);
  return (
    folk.length > 0 &&
    folk.every(role => ORDINARY.test(calledOf(role))) &&
    roles.every(
      ({ name, isHidden }) => isHidden || name === 'person' || (!isAlive(name) && !isTree(name) && !RURAL.test(name)),
    )
  );
}
