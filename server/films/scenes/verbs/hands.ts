/*
 * Turns clauses about handling things (throwing, taking, putting, giving, opening, burning) into
 * the doings that a scene plays. Each row of the table pairs a string of verbs with a handler,
 * which reads the told clause and answers with one doing, a list of them, or undefined where
 * nothing fits. People and things are passed about as indexes into the clause's roles, so a
 * doing's "by", "what" and "to" are numbers to look up there. Handlers test phrases from the
 * special to the general and the first fit returns, so moving a test changes what later ones see.
 * Some also write to the shared roles first (hidden, held, worn, scaled), which sets how things
 * stand before the deed.
 */
import { places } from '../../../drawing/words';
import { isAlive } from '../../doers';
import { BURNS, HEADWEAR } from '../deeds/grasp';
import { HOLLOW } from '../furnishing';
import type { Region } from '../script';
import { canFly } from '../world';
import { boltIn, isSomebody } from './fighting';
import { go } from './going';
import { fetchedFrom } from './origins';
import { brightIn, hung, isTongued, offSeat, rest, work } from './others';
import {
  at,
  type Doing,
  EARTH,
  FLYING,
  isAlone,
  landAt,
  nameOf,
  object,
  type Row,
  rolesAt,
  SKY,
  type Told,
  underneath,
  VEHICLE,
  WATER,
  weaponOf,
} from './told';

/** Verbs for what is done with things. */

/** Places that one enters by a door. */
const ROOMS =
  /^(?:room|staircase|hut|chamber|dungeon|library|classroom|corridor|kitchen|bedroom|livingroom|bathroom|office|hospital|laboratory|prison|cafe|gym|station|shop|den|bakery|workshop|musicroom|elevator|barnroom|hall|tavern|restaurant|crypt|attic)$/;
/**
 * The word goes through the places table first, so the pattern sees the place it maps to and not
 * the word itself. An unknown or absent word becomes an empty string, which the anchored pattern
 * refuses.
 */
const isRoom = (word = '') => ROOMS.test(places.get(word) ?? '');
/** "The lamp" of a lighthouse is lit with that. */
const lampOf = ({ named }: Told) =>
  named.find(({ lead, meant }) => /^(?:|out)$/.test(lead) && meant.part === 'lamp' && meant.roles.length)?.meant.roles;
/** What opens there blooms. */
const FLOWER = /^(?:daisy|rose|tulip|sunflower|lily|lavender|bouquet|lotus|flower)$/;
/** Of what is thrown or put somewhere: what, and where to. */
const handing = (told: Told) => {
  // "Lays down his sword", "throws away her phone"
  const what = object(told)?.[0] ?? rolesAt(told, 'of', 'down', 'away', 'aside', 'up', 'out')?.[0];
  // Undefined as a whole, and not an object with an empty "what", so that callers can test the
  // result once and then spread it into a doing.
  return what === undefined ? undefined : { what };
};

/** Whatever they have had in their hand until then. */
const heldBefore = ({ by, roles }: Told) => {
  // Searched from the end, so of several things in their hands the one that came last into the
  // roles wins. A holder counts before a tether, and -1 stands for neither, as it is no index of a
  // role.
  const what = roles.findLastIndex(({ heldBy, tether }) => by.includes(heldBy ?? tether ?? -1));
  return what < 0 ? undefined : { what };
};

/** "Puts on a red coat" */
const DRESSING =
  /^ on (?:an?|his|her|the|their) ((?:[\p{L}-]{2,12} ){0,2}(?:coat|raincoat|jacket|dress|gown|suit|cloak|robe|hoodie|uniform|apron|jumper|cape|scarf))(?=$|[,.;]| (?:and|then|in|before)\b)/iu;
/** A hat burns on the head of whoever has it on. */
const ON_HEAD: Region = [0.24, -0.16, 0.76, 0.12];
/**
 * Looks at the first thing alone, and answers with a list because callers use it directly as "to"
 * or "by". A coat that somebody wears gives undefined, since it is not among the headwear, and so
 * does a hat that nobody has on.
 */
const wearerOf = ({ roles }: Told, what: readonly number[]) => {
  const { wornBy, name = '' } = roles[what[0] ?? -1] ?? {};
  return wornBy !== undefined && name in HEADWEAR ? [wornBy] : undefined;
};
/** Something else burns in these. */
const FIREPROOF = /^(?:bucket|barrel|trashcan|cauldron|bowl|bathtub|oven|sink)$/;
/** Somebody may hang from these by their hands. */
const EDGES = /(?:cliff|ledge|edge|roof|rooftop|bridge|building|skyscraper|precipice)$/;
/** Under a bed, in a wardrobe or behind a tree. */
const hiding = (told: Told): Doing => {
  // "Under a blanket from the monster in the wardrobe": what comes first is where they are.
  const first = told.named.find(({ meant }) => meant.roles.length && !meant.part);
  // Parts are skipped when looking for the first place. In the example the blanket is found first
  // and ends the search, so the wardrobe further on, where the monster is, never becomes the
  // hiding place.
  if (first && /^(?:under|beneath|behind)$/.test(first.lead) && !underneath(told))
    return { deed: 'hide', to: first.meant.roles };
  // Being underneath is asked before being inside. Only a hollow thing gets the way "into";
  // whatever else they hide in or behind is passed on without a way.
  const under = underneath(told);
  if (under) return { deed: 'hide', to: under, way: 'ground' };
  const box = rolesAt(told, 'in', 'inside', 'into');
  return box && HOLLOW.test(nameOf(told, box))
    ? { deed: 'hide', to: box, way: 'into' }
    : { deed: 'hide', to: rolesAt(told, 'behind', 'in', 'from', 'beside', 'under') };
};

/**
 * Going down something comes back as a climb whatever the verb was, so the pose is added
 * afterwards, on a copy. Other doings pass through as they are.
 */
const sliding = (doing: Doing, verb: string): Doing =>
  doing.deed === 'climb' && verb === 'slide' ? { ...doing, pose: 'slide' } : doing;
/**
 * The verbs of a row stand in one string with spaces between them. What the handlers read as the
 * rest of the clause starts with a space, which is why so many patterns begin with "^ " and would
 * miss without it.
 */
export const hands: readonly Row[] = [
  [
    'throw toss hurl fling cast',
    told => {
      // Asked before any object is looked for, as a spell is no thing that could fly through the
      // air.
      if (/\b(?:spells?|magic|curse)\b/.test(told.rest)) return { deed: 'cast', to: rolesAt(told, 'on', 'at', 'over') };
      const bolt = boltIn(told);
      if (bolt) return bolt;
      if (/^ (?:some |the |a (?:handful|bag|cloud) of )?(?:flour|glitter|sugar|powder|confetti)\b/.test(told.rest)) {
        // Whoever is named anywhere in the clause gets the powder. With nobody named it comes down
        // on those who throw it.
        const whom = told.named.flatMap(({ meant }) => meant.roles).filter(id => isSomebody(told, [id]));
        return { deed: 'spray', pose: 'powder', to: whom.length ? whom : told.by };
      }
      // "Throws water in his face"
      const wetted =
        /^ (?:(?:an?|the|his|her|some|cold|hot|holy) ){0,3}(?:(?:glass|cup|bucket) of )?(?:water|wine|champagne|beer|coffee|drink)\b/.test(
          told.rest,
        )
          ? told.named.find(
              ({ lead, meant }) =>
                /^(?:in|into|at|on|over)$/.test(lead) && (meant.part === 'face' || isSomebody(told, meant.roles)),
            )?.meant.roles
          : undefined;
      // The length is tested as well, because a face may be named without anybody it belongs to.
      // Then the list is empty and the water is treated like anything else that is thrown.
      if (wetted?.length) return { deed: 'spray', to: wetted };
      const own = handing(told);
      // Up, and down again into their hands.
      if (own && SKY.test(landAt(told, 'into', 'in', 'up into', 'up in') ?? '') && told.roles[own.what]!.high < 0.6) {
        // A hat that goes up must not stay on the head at the same time. This is for things lower
        // than 0.6: a hat of 0.2 is juggled, while a child of 0.7 goes on to the throw into the
        // air below.
        told.roles[own.what]!.wornBy = undefined;
        return { deed: 'juggle', to: [own.what] };
      }
      // A child is thrown up, and caught.
      const isSky = SKY.test(landAt(told, 'into', 'in', 'up into', 'up in') ?? '') || isAlone(told, 'up');
      if (own && isSky && told.roles[own.what]!.name === 'person') return { deed: 'throw', ...own, way: 'air' };
      // "A pie in his face"
      const inFace = told.named.find(
        ({ lead, meant }) => /^(?:in|into|at|on)$/.test(lead) && /^(?:face|head)$/.test(meant.part ?? ''),
      );
      // Those who throw are taken out, so a face of their own is no target. If nobody is left, the
      // clause falls through to the ordinary goals.
      const hit = inFace?.meant.roles.filter(id => !told.by.includes(id));
      if (own && hit?.length) return { deed: 'throw', ...own, to: hit, isAimed: true, pose: 'face' };
      const goal = rolesAt(
        told,
        'into',
        'at',
        'to',
        'onto',
        'in',
        'against',
        'through',
        'over',
        'out of',
        'out through',
        'out',
        'on',
      );
      const land = landAt(told, 'into', 'in', 'over', 'off');
      // Only "at" and "against" make it aimed. A ball thrown "to" a friend has a goal too, but is
      // not meant to hit.
      const isAimed = /\b(?:at|against)\b/.test(told.rest);
      // "Throws a bucket of water onto him": what is in it.
      if (
        own &&
        goal &&
        /^ (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:bucket|pot|bowl|cup|glass|jug|bottle|pail) of /.test(told.rest)
      )
        return { deed: 'pour', ...own, to: goal };
      // An empty list where there is no object, so that the count and the loop below work without
      // a further test.
      const all = object(told) ?? [];
      // One after the other, and at those who throw back.
      if (goal && isAimed && (all.length > 1 || told.by.includes(goal[0]!)) && isSomebody(told, goal)) {
        // The separate things are hidden and the first one stands for them in the doing. Three
        // snowballs at a boy end up here; a single one goes on to the plain throw, unless those
        // who throw are also the target.
        for (const id of all) told.roles[id]!.isHidden = true;
        return { deed: 'pelt', what: all[0], to: goal };
      }
      // Undefined if nothing is thrown. The two optional fields are spread in, so they are absent
      // and not false when they don't apply.
      return (
        own && {
          deed: 'throw',
          ...own,
          to: goal,
          ...(isAimed && { isAimed }),
          ...(WATER.test(land ?? '') && { way: 'water' as const }),
        }
      );
    },
  ],
  [
    'let release free',
    told => {
      // A thing named in this clause comes first, and what they already held is the second choice.
      // "Lets go" names nothing, so it is the thing from before that falls.
      const own = handing(told) ?? heldBefore(told);
      // "And then he lets go": both hands are empty.
      if (!own && /^ go\b/.test(told.rest)) return { deed: 'pose', pose: 'explain' };
      // A bird let go becomes the one who acts: its own index is put in "by", in place of the
      // person who opened the hand. Anything that doesn't fly is dropped by the person.
      return (
        own &&
        // What flies off leaves them behind.
        (FLYING.test(told.roles[own.what]!.name)
          ? { deed: 'soar', by: [own.what], way: 'past' }
          : { deed: 'drop', ...own })
      );
    },
  ],
  [
    'take steal grab snatch pick lift raise hold find discover fetch collect catch carry bring draw pull unsheathe show present receive brandish',
    told => {
      const { verb, rest, named } = told;
      // "Shows his dad a painting": two are named, and one of them is to have it.
      const [whom, thingFor] = named.filter(({ lead, meant }) => lead === '' && meant.roles.length && !meant.part);
      // Both halves are needed: the first named is somebody and the second is not. "Brings his
      // mother a cake" passes, with the mother as receiver; "fetches his mother and his aunt"
      // doesn't. The first is sure to be there once the second is.
      const isForThem = thingFor && isSomebody(told, whom!.meant.roles) && !isSomebody(told, thingFor.meant.roles);
      if (isForThem && /^(?:bring|fetch)$/.test(verb))
        return { deed: 'give', what: thingFor.meant.roles[0]!, to: whom!.meant.roles };
      // They walk over first and hold it up then; the thing stays with them and is not handed
      // over.
      if (isForThem && verb === 'show')
        return [
          { deed: 'approach', to: whom!.meant.roles },
          { deed: 'wield', what: thingFor.meant.roles[0]! },
        ];
      // To whoever had it before.
      if (/^(?:bring|fetch|carry)$/.test(verb) && /(?<!\bon \w{2,5} )\bback\b/.test(rest) && object(told))
        return { deed: 'give', what: object(told)![0]!, to: rolesAt(told, 'to', 'back to') };
      // Comes before the grabs further down, which would put the catch in a hand.
      if (/^(?:catch|snatch|grab|take)$/.test(verb) && isTongued(told, object(told)))
        return { deed: 'eat', what: object(told)![0], tool: 'tongue' };
      // Somebody to bring it to. What is lower than 0.6 is given to them, while for anything
      // larger the handler stops with undefined and does not try the later cases.
      const friend = rolesAt(told, 'to');
      if (/^(?:bring|fetch|carry)$/.test(verb) && friend && isSomebody(told, friend) && object(told))
        return told.roles[object(told)![0]!]!.high < 0.6
          ? { deed: 'give', what: object(told)![0]!, to: friend }
          : undefined;
      // One flier among several is enough.
      const isFlier = told.by.some(id => canFly(told.roles[id]!));
      // "Takes off" with nothing after it. It has to come before the longer "takes off his hat"
      // below, which begins with the same words.
      if (verb === 'take' && isAlone(told, 'off') && isFlier) return { deed: 'soar' };
      // An object rules this out: a dragon that lifts a cart into the air is dealt with further
      // down.
      if (verb === 'lift' && isFlier && /^ (?:off|up|into the (?:air|sky))\b/.test(rest) && !object(told))
        return { deed: 'soar' };
      // "A car pulls up", "a train pulls out of the station"
      if (verb === 'pull' && !object(told) && VEHICLE.test(nameOf(told, told.by)))
        return { deed: /^ (?:away|out|off)\b/.test(rest) ? 'leave' : 'arrive' };
      // The thing may be found behind "off" or as the plain object, depending on how the clause
      // was taken apart.
      if (verb === 'take' && /^ off\b/.test(rest)) {
        const worn = rolesAt(told, 'off')?.[0] ?? object(told)?.[0];
        const isOnFace = worn !== undefined && told.roles[worn]!.name === 'spectacles';
        // Spectacles are put on the first doer's face and out of the hand before they come off,
        // whether or not anybody had them on until now.
        if (isOnFace) Object.assign(told.roles[worn]!, { wornBy: told.by[0], heldBy: undefined });
        // Other things must already be worn by somebody. A coin at 0.1 is no clothing and is
        // merely held up by the next line, and a flier who takes off from a field ends at the last
        // one.
        if (worn !== undefined && (isOnFace || told.roles[worn]!.wornBy !== undefined))
          return { deed: 'doff', what: worn };
        if (worn !== undefined && told.roles[worn]!.high < 0.3) return { deed: 'wield', what: worn };
        return isFlier ? { deed: 'soar' } : undefined;
      }
      // An arm without an owner counts as their own, since "every" is true of an empty list.
      // "Raises his left hand" gives the pose "five" and "raises her arms" gives "up", because the
      // singular pattern stops at the end of the word. "They hold hands" has no "up" in it: there
      // the first doer greets the others.
      if (
        /^(?:raise|lift|hold|wave)$/.test(verb) &&
        named.some(
          ({ lead, meant }) =>
            /^(?:|up)$/.test(lead) &&
            /^(?:hands?|arms?|fists?)$/.test(meant.part ?? '') &&
            meant.roles.every(id => told.by.includes(id)),
        )
      )
        return !/^hold$/.test(verb) || /\bup\b/.test(rest)
          ? {
              deed: 'pose',
              pose: /^ (?:his|her|an?|the|one) (?:[\w-]{2,12} )?(?:hand|arm|fist)\b/.test(rest) ? 'five' : 'up',
            }
          : told.by.length > 1
            ? { deed: 'greet', to: told.by.slice(1), feel: 'smile' }
            : [];
      // Only without a preposition, so that something raised over a head is not taken for a
      // glance.
      if (
        /^(?:raise|lift)$/.test(verb) &&
        named.some(({ lead, meant }) => !lead && /^(?:head|eyes)$/.test(meant.part ?? ''))
      )
        return { deed: 'look' };
      const hand = named.find(
        ({ lead, meant }) => lead === '' && /^hands?$/.test(meant.part ?? '') && meant.roles.length,
      );
      // Somebody else's hand, with no other thing named. "Takes her hand" becomes a greeting; a
      // hand that belongs to one of the doers is left to the cases below.
      if (
        hand &&
        !object(told) &&
        /^(?:take|hold|grab)$/.test(verb) &&
        !hand.meant.roles.some(id => told.by.includes(id))
      )
        return { deed: 'greet', to: hand.meant.roles };
      // "Picks the key up" has it as the object, "picks up the key" may have it behind the "up".
      const what = object(told) ?? rolesAt(told, 'up', 'off', 'out', 'down');
      // "Raises skeletons from the ground"
      const isOutOfEarth =
        EARTH.test(landAt(told, 'from', 'out of') ?? '') ||
        / from (?:the|his|her|its|their|an?) (?:dead|graves?|tombs?)\b/.test(rest);
      // The doer casts, and those who rise are the ones who act in the second doing. A chest from
      // the ground is nobody, so it goes on as a thing to take.
      if (what && isOutOfEarth && isSomebody(told, what))
        return [{ deed: 'cast' }, { deed: 'emerge', by: what, way: 'ground' }];
      // Up to where there is air.
      if (what && isSomebody(told, what) && /\bto the surface\b/.test(rest))
        return { deed: 'emerge', by: [...told.by, ...what], way: 'water', pose: 'splash' };
      // "Draws on the wall": nobody says what.
      if (verb === 'draw' && !what && at(told, 'on', 'in')) return { deed: 'work', tool: 'pen', way: 'back' };
      // "The outlaw draws first"
      if (verb === 'draw' && !what && weaponOf(told)) return { deed: 'shoot', to: [], tool: weaponOf(told) };
      // From here on there is a thing. The lines below index into the list without asking again,
      // so this return has to stay before them.
      if (!what)
        return /^(?:find|discover)$/.test(verb) && named.some(({ meant }) => meant.land) ? { deed: 'look' } : undefined;
      const [thing] = what;
      // This is the role itself and not a copy: what is assigned to it below changes the clause's
      // roles. Where several things are named, the first decides for them.
      const role = told.roles[thing!]!;
      // A person is large at whatever height, so a baby of 0.4 is never pocketed or held up like a
      // cup. Other things have to be above 0.75.
      const isLarge = role.high > 0.75 || role.name === 'person';
      // "Draws a dragon": on paper, as long as nobody wears or pulls it.
      if (verb === 'draw' && nameOf(told, told.by) === 'person' && isSomebody(told, what) && !told.by.includes(thing!))
        return { deed: 'work', tool: 'pencil', to: what };
      // "Draws a door on a wall"
      if (
        verb === 'draw' &&
        /(?:^| )(?:wall|ground|floor|sand|snow|air|blackboard)$/.test(landAt(told, 'on', 'in') ?? '')
      )
        return [
          { deed: 'work', tool: 'pen' },
          { deed: 'appear', by: what },
        ];
      // Pulling a lever moves it where it is, so it must not reach the cases that put things into
      // a hand.
      if (role.name === 'lever') return { deed: 'open', to: what };
      if (
        /^(?:catch|pull|haul|reel)$/.test(verb) &&
        /^(?:fish|shark|octopus|lobster|crab)$/.test(role.name) &&
        nameOf(told, told.by) === 'person'
      ) {
        // The fish starts out of sight and in nobody's hand, and then comes up out of the water.
        // If it were still held, it would be seen before it is caught.
        Object.assign(role, { isBuried: true, heldBy: undefined });
        return { deed: 'hoist', what: thing, way: 'water' };
      }
      // "Pulls a sailor under water": both go down.
      const isDown = named.some(
        ({ lead, meant }) => /^(?:under|down|into|below|to|beneath)\b/.test(lead) && WATER.test(meant.land ?? ''),
      );
      // The victim stands first in the list and the doers follow, so one doing takes them down
      // together.
      if (/^(?:pull|take|carry)$/.test(verb) && isSomebody(told, what) && isDown)
        return { deed: 'sink', by: [...what, ...told.by], pose: 'splash' };
      const seat = named.find(({ lead, words }) => lead === 'on' && /^(?:back|shoulders)$/.test(words.at(-1) ?? ''));
      // Carried on a back or on shoulders, as the last word of the phrase tells. A child of 0.7 on
      // a carrier of 0.7 gets the scale 0.78; with a carrier of 1 it keeps its size.
      if (seat && role.name === 'person' && told.by.length && !told.by.includes(thing!)) {
        // Nobody carries whoever is as large as they are, if that is a child.
        if (role.high < 0.8 && told.roles[told.by[0]!]!.high <= role.high) role.scale = 0.78;
        return { deed: 'haul', to: what, pose: seat.words.at(-1) };
      }
      // Lifting a person ends here when somebody else does it. The rescue below is thus left with
      // pulling up, and with lifts where no other doer is named.
      if (/^(?:lift|raise)$/.test(verb) && role.name === 'person' && told.by.length && !told.by.includes(thing!))
        return { deed: 'haul', to: what, pose: 'aloft' };
      // If the one who is pulled up is also among the doers, "by" is emptied, so that nobody pulls
      // themselves up.
      if (/^(?:pull|lift|raise|haul)$/.test(verb) && role.name === 'person' && isAlone(told, 'up'))
        return { deed: 'rescue', ...(told.by.includes(thing!) && { by: [] }), to: what };
      // Asked after the cases for people and before the general ones for boxes and hands, so an
      // origin found there wins over those.
      const fetched = fetchedFrom(told, what);
      if (fetched) return fetched;
      // A flower stays where it grows.
      if (/^(?:find|discover)$/.test(verb) && (isLarge || role.high > 0.45 || FLOWER.test(role.name)))
        return { deed: 'approach', to: what };
      const box = rolesAt(told, 'out of', 'from');
      // In a "take" doing, "to" names where the thing comes from, not where it goes.
      if (box && !isLarge && HOLLOW.test(nameOf(told, box))) return { deed: 'take', what: thing, to: box };
      // A sword is in a stone before.
      if (box && !isLarge && /^(?:pull|draw|take|lift)$/.test(verb) && !isSomebody(told, box)) {
        // The thing is set onto its source and out of the hand, so that there is something to pull
        // it from when the deed starts.
        Object.assign(role, { on: box[0], heldBy: undefined });
        return { deed: 'take', what: thing, to: box };
      }
      // "Takes the crown off his head"
      const isOff = named.some(({ lead, meant }) => /^(?:off|from|off from)$/.test(lead) && meant.part === 'head');
      if (verb === 'take' && isOff && role.name in HEADWEAR && told.by.length) {
        // Taking a crown off needs a head that has it on, so it is moved from the hand to the
        // first doer's head beforehand.
        Object.assign(role, { wornBy: told.by[0], heldBy: undefined });
        return { deed: 'doff', what: thing };
      }
      // "Shows it to his sister"
      const viewer =
        verb === 'show'
          ? told.named.find(({ meant }) => isSomebody(told, meant.roles) && !meant.roles.includes(thing!))
          : undefined;
      // The viewer is somebody other than the thing shown. They are approached first, as with a
      // clause that names the two without a preposition.
      if (viewer)
        return [
          { deed: 'approach', to: viewer.meant.roles },
          { deed: 'wield', what: thing },
        ];
      // Small things are simply held up. Drawing, unsheathing and "pulls out" first put the thing
      // inside the doer and take it from the hand. "Pulls out of" is excepted, since a source
      // follows there.
      if (
        /^(?:draw|pull|unsheathe|brandish|raise|lift|hold|show|present)$/.test(verb) &&
        role.name !== 'person' &&
        !isLarge
      ) {
        // Nobody sees a sword before it is drawn.
        if ((/^(?:draw|unsheathe)$/.test(verb) || (verb === 'pull' && /^ out\b(?! of)/.test(rest))) && told.by.length)
          Object.assign(role, { inside: told.by[0], heldBy: undefined });
        return { deed: 'wield', what: thing };
      }
      // A person who is picked is greeted with a smile. For a large thing the answer is an empty
      // list, so that nobody lifts a wardrobe.
      if (isLarge && verb === 'pick') return isSomebody(told, what) ? { deed: 'greet', to: what, feel: 'smile' } : [];
      // "Carries a tray through the room"
      if (/^(?:carry|bring)$/.test(verb) && role.high < 0.6 && !isSomebody(told, what) && told.by.length) {
        // Whoever holds it already keeps it; only a thing without a holder goes to the first doer.
        // After that the clause is an ordinary walk, and the handler for going finds the way.
        role.heldBy ??= told.by[0];
        return go(false)(told);
      }
      // Has to come before the haul below, which would have a dragon carry its prey on foot.
      if (/^(?:carry|grab|snatch)$/.test(verb) && isFlier && isSomebody(told, what))
        return { deed: 'swoop', what: thing };
      // Out of a house, and not beside it.
      const house = rolesAt(told, 'out of', 'from', 'out from')?.[0];
      // Only below 1.3 can they carry it. The house goes along in "what" if it is higher than 1: a
      // child carried out of a cottage of 1.6 has it, a cat lifted from a basket of 0.4 doesn't.
      if (verb === 'carry' && role.high < 1.3)
        return { deed: 'haul', to: what, ...(house !== undefined && told.roles[house]!.high > 1 && { what: house }) };

      // A bus that is caught is run after, and not held.
      if (verb === 'catch' && VEHICLE.test(role.name)) return { deed: 'approach', to: what, isFast: true };
      // Whoever is stolen goes along.
      if (isLarge && /^(?:steal|take|fetch|collect)$/.test(verb) && isAlive(role.name) && told.by.length)
        return [
          { deed: 'approach', to: what },
          { deed: 'leave', by: [...told.by, ...what] },
        ];
      // What is left is too large for a hand. Grabbing it becomes a hug, with the pose "catch" if
      // its own description says it is falling or fainting; with the other verbs it is pushed.
      if (isLarge)
        return /^(?:catch|grab|snatch)$/.test(verb)
          ? { deed: 'hug', to: what, pose: /\b(?:falling|fainting)\b/.test(role.told) ? 'catch' : 'grab' }
          : { deed: 'push', to: what };
      // The plain case of a small thing, with its source if one is named. When "down" is there
      // too, the climb down follows the taking and doesn't replace it.
      const taken: Doing = { deed: 'take', what: thing, to: rolesAt(told, 'from', 'off', 'out of') };
      // "Climbs a tree and takes an apple down"
      return isAlone(told, 'down') || rolesAt(told, 'down') ? [taken, { deed: 'climb', way: 'down' }] : taken;
    },
  ],
  [
    'reach',
    told => {
      const what = rolesAt(told, 'for', 'out for', 'towards', 'out to');
      // Counts only when there is no "for" or "towards". "Reaches for the key" stretches out a
      // hand, "reaches the key" goes up to it.
      const goal = object(told);
      // "Reaches the lighthouse": that is where they get to.
      if (!what && (goal || landAt(told, ''))) return goal ? { deed: 'approach', to: goal } : { deed: 'arrive' };
      if (!what) return undefined;
      // Whoever is alone there gets it.
      return told.by.length > 1 || isSomebody(told, what)
        ? { deed: 'work', pose: 'offer', to: what }
        : { deed: 'take', what: what[0]! };
    },
  ],
  [
    'pin nail hang glue stick attach tape',
    told => {
      const own = handing(told);
      // What they might hang from. Without a thing of their own to hang up, it is the doers
      // themselves who hang, and the next tests ask from what.
      const line = rolesAt(told, 'on', 'from', 'off', 'by');
      if (!own && told.verb === 'hang' && nameOf(told, line) === 'rope') {
        // The rope that was named is hidden, and the pose "rope" takes its place in the doing.
        told.roles[line![0]!]!.isHidden = true;
        return { deed: 'land', pose: 'rope' };
      }
      if (!own && told.verb === 'hang' && hung(told)) return { deed: 'shake' };
      // The pattern is bound to the end of the name alone, so "rooftop" fits as well as a longer
      // name ending in "bridge". One hand or the fingertips change the pose.
      if (!own && told.verb === 'hang' && EDGES.test(landAt(told, 'from', 'on', 'off', 'over') ?? ''))
        return { deed: 'dangle', ...(/\b(?:one|fingertips)\b/.test(told.rest) && { pose: 'one' }) };
      // Below this line something is fastened, so a clause that names nothing ends here.
      if (!own) return undefined;
      const wardrobe = rolesAt(told, 'in', 'into', 'inside');
      if (wardrobe && HOLLOW.test(nameOf(told, wardrobe))) return { deed: 'place', ...own, to: wardrobe, way: 'into' };
      // Asks for a place in the scenery, not for a role. A picture on the wall therefore goes up
      // even when there is no role to put it on, and "to" may stay undefined.
      const isOnWall = landAt(told, 'on', 'to', 'onto', 'above') !== undefined;
      return {
        deed: 'place',
        ...own,
        to:
          rolesAt(told, 'on', 'to', 'onto', 'above') ??
          told.named.find(({ lead, meant }) => lead === 'on' && meant.part && meant.roles.length)?.meant.roles,
        ...(isOnWall && { way: 'up' as const }),
      };
    },
  ],
  [
    'put place lay set hide slide',
    told => {
      // The first element of the match is the whole text and is skipped. "Puts on a red coat"
      // leaves "red coat", and the pose becomes "in a red coat".
      const [, clothes] = told.verb === 'put' ? (DRESSING.exec(told.rest) ?? []) : [];
      if (clothes && nameOf(told, told.by) === 'person') {
        // The garment as a separate thing is hidden, since from now on it is part of how the
        // person looks. Otherwise it would be there twice.
        for (const id of object(told) ?? rolesAt(told, 'on') ?? []) told.roles[id]!.isHidden = true;
        return { deed: 'become', pose: `in a ${clothes}` };
      }
      // "Puts his sword on the knight's shoulder"
      const blade = object(told);
      const shoulder = told.named.find(
        ({ lead, meant }) => /^(?:on|onto)$/.test(lead) && /^shoulders?$/.test(meant.part ?? ''),
      )?.meant.roles;
      if (shoulder?.length && nameOf(told, blade) === 'sword') {
        // The sword is named as the tool of the doing, and its own role is hidden for it.
        told.roles[blade![0]!]!.isHidden = true;
        return { deed: 'work', pose: 'reach', tool: 'sword', to: shoulder };
      }
      // "Puts her head on his shoulder"
      const isLeaning = told.named.some(
        ({ lead, meant }) => lead === '' && /^(?:head|arms?|hands?)$/.test(meant.part ?? ''),
      );
      const ownHand =
        /^ (?:his|her|their|both) (?:hand|arm)(s?) up\b/.exec(told.rest) ??
        /^ up (?:his|her|their) (?:hand|arm)(s?)\b/.exec(told.rest);
      // The group in both patterns catches the plural. "Puts his hands up" has an "s" and gives
      // "up"; "puts up her hand" leaves it empty, which counts as false, and gives "five".
      if (ownHand) return { deed: 'pose', pose: ownHand[1] ? 'up' : 'five' };
      if (isLeaning && !blade) {
        const beside = told.named.find(({ lead, meant }) => /^(?:on|around|onto|in)$/.test(lead) && meant.part);
        // A part of their own is no reason for a hug. "Puts his hands on his knees" leaves nobody
        // here and gives an empty list.
        const others = beside?.meant.roles.filter(id => !told.by.includes(id));
        return others?.length ? { deed: 'hug', to: others } : [];
      }
      // "Puts his daughter on his shoulders"
      const seat = told.named.find(
        ({ lead, meant }) => /^(?:on|onto|up on)$/.test(lead) && /^(?:shoulders?|back)$/.test(meant.part ?? ''),
      );
      const rider = object(told)?.[0];
      if (
        seat &&
        rider !== undefined &&
        told.roles[rider]!.name === 'person' &&
        told.by.length &&
        !told.by.includes(rider)
      ) {
        // Someone above 0.7 is made smaller to be carried, so a grown person of 1 gets the scale
        // 0.78 and a child of 0.6 is left as it is.
        if (told.roles[rider]!.high > 0.7) told.roles[rider]!.scale = 0.78;
        return { deed: 'haul', to: [rider], pose: seat.meant.part === 'back' ? 'back' : 'shoulders' };
      }
      // "Puts the crown on her head"
      const head = told.named.find(({ lead, meant }) => /^(?:on|onto|upon)$/.test(lead) && meant.part === 'head')?.meant
        .roles;
      const crown = object(told)?.[0];
      // "Puts the crown on him"
      const other = rolesAt(told, 'on', 'onto');
      // The other must be a person and not one of the doers; putting a crown on oneself is dealt
      // with further down.
      const isOther = other && nameOf(told, other) === 'person' && !told.by.includes(other[0]!);
      if (isOther && crown !== undefined && told.roles[crown]!.name in HEADWEAR) {
        // The crown is moved from wherever it lay into the hand of the first doer. The one who
        // gets it acts in the doing, and those who crown them stand in "to".
        Object.assign(told.roles[crown]!, { heldBy: told.by[0], on: undefined });
        return { deed: 'don', by: other, what: crown, to: told.by };
      }
      // The same crowning, reached by way of the head in the phrase and not by the person.
      if (head?.length && crown !== undefined && !told.by.includes(head[0]!) && told.roles[crown]!.name in HEADWEAR) {
        told.roles[crown]!.heldBy = told.by[0];
        return { deed: 'don', by: head, what: crown, to: told.by };
      }
      // A person to put it to gets it into their hands. This must come before the placing below,
      // which would set it down on them.
      const guest = rolesAt(told, 'to', 'down to', 'over to', 'before');
      if (guest && told.roles[guest[0]!]!.name === 'person' && object(told))
        return { deed: 'give', what: object(told)![0], to: guest };
      if (/^ on\b/.test(told.rest)) {
        const worn = rolesAt(told, 'on')?.[0] ?? object(told)?.[0];
        // What is already marked as worn is put on at once. A hat or spectacles that nobody wears
        // have to be taken first, and for other things there is no doing here.
        if (worn !== undefined && told.roles[worn]!.wornBy !== undefined) return { deed: 'don', what: worn };
        if (worn !== undefined && told.by.length)
          return told.roles[worn]!.name in HEADWEAR || told.roles[worn]!.name === 'spectacles'
            ? [
                { deed: 'take', what: worn },
                { deed: 'don', what: worn },
              ]
            : undefined;
      }
      // Nobody here is seen with that on.
      if (told.verb === 'put' && /^ (?:it|them|(?:his|her|the|an?) [\w-]+) on(?= ?(?:[,.;]|$))/.test(told.rest)) {
        const worn = object(told)?.[0];
        return worn !== undefined && told.roles[worn]!.name in HEADWEAR ? { deed: 'don', what: worn } : undefined;
      }
      const fire =
        told.verb === 'put' && /\bout\b/.test(told.rest) ? (rolesAt(told, 'out') ?? object(told)) : undefined;
      // Only what burns in itself can be put out. A cat that is put out goes on to the later
      // cases.
      if (fire && /^(?:campfire|fireplace|candle|torch|lantern|cigarette)$/.test(nameOf(told, fire)))
        return { deed: 'snuff', to: fire };
      // With an object it is a thing that gets hidden, and that is placed like any other below.
      if (told.verb === 'hide' && !object(told)) return hiding(told);
      if (told.verb === 'set' && /fire\b/.test(told.rest)) {
        const what = object(told) ?? [];
        // A place is set on fire, and there is no role for it. The burning therefore has nobody in
        // "by" and goes over the ground.
        if (!what.length && landAt(told, ''))
          return [
            { deed: nameOf(told, told.by) === 'dragon' ? 'blaze' : 'throw', to: [], tool: 'torch' },
            { deed: 'burn', by: [], way: 'ground' },
          ];
        // If the thing is a hat on a head, the fire belongs to the wearer and to the region of the
        // head, as the hat has no spot of its own in the scene.
        const wearer = wearerOf(told, what);
        if (wearer)
          return nameOf(told, told.by) === 'dragon'
            ? { deed: 'blaze', to: wearer, at: ON_HEAD }
            : [
                { deed: 'work', tool: 'torch', to: wearer },
                { deed: 'burn', by: wearer, at: ON_HEAD },
              ];
        // A dragon has no matches.
        return nameOf(told, told.by) === 'dragon'
          ? { deed: 'blaze', to: what }
          : [
              { deed: 'work', tool: 'torch', to: what },
              { deed: 'burn', by: what },
            ];
      }
      const own = handing(told);
      // Below 0.6 it vanishes into a pocket. A ladder that is put away is too large for that and
      // is placed like other things.
      if (own && isAlone(told, 'away') && told.roles[own.what]!.high < 0.6)
        return { deed: 'place', ...own, pose: 'pocket' };
      // "Puts it in his pocket": and nobody sees it any more.
      const pocket = told.named.find(
        ({ lead, meant }) =>
          (/^(?:in|into)$/.test(lead) && /^pockets?$/.test(meant.part ?? '')) ||
          // "Behind his back"
          (lead === 'behind' && meant.part === 'back'),
      );
      if (own && pocket) return { deed: 'place', ...own, pose: 'pocket' };
      if (told.verb === 'slide' && rolesAt(told, 'down'))
        return { deed: 'climb', way: 'down', to: rolesAt(told, 'down'), pose: 'slide' };
      // Something is pushed along a surface, such as a glass over a bar. If nothing is pushed,
      // they slide themselves, and the last line of the handler takes care of it.
      const along = told.verb === 'slide' ? rolesAt(told, 'across', 'over', 'along') : undefined;
      if (own && along) return { deed: 'slide', ...own, to: along };
      const vessel = rolesAt(told, 'in', 'into', 'inside');
      // "Puts poison in his wine"
      const drink = own && /^(?:potion|bottle|milk|salt)$/.test(told.roles[own.what]!.name) ? vessel : undefined;
      // Both sides have to fit: a potion or the like is put in, and a dish or drink receives it.
      // Asked before the hollow things, so that it is poured and not laid in whole.
      if (
        drink &&
        /^(?:wine|goblet|cup|glass|bowl|cauldron|teapot|soup|plate|wineglass|beer|bottle)$/.test(nameOf(told, drink))
      )
        return { deed: 'pour', ...own!, to: drink };
      if (own && vessel && HOLLOW.test(nameOf(told, vessel))) return { deed: 'place', ...own, to: vessel, way: 'into' };
      // "At the queen's feet": before her, and not into her hands.
      const feet = told.named.find(({ lead, meant }) => lead === 'at' && meant.part === 'feet')?.meant.roles;
      // The way "ground" sets it on the floor in front of them. The general placing at the end
      // would leave that out.
      if (own && feet?.length) return { deed: 'place', ...own, to: feet, way: 'ground' };
      const under = own && underneath(told);
      if (under) return { deed: 'place', ...own, to: under, way: 'ground' };
      // Without a thing the verb tells how they move, so the handler for going takes over, and a
      // climb gets the sliding pose if the verb was "slide".
      return own
        ? {
            deed: 'place',
            ...own,
            to: rolesAt(told, 'on', 'onto', 'in', 'into', 'to', 'beside', 'under', 'over', 'around'),
          }
        : sliding(go(true)(told) as Doing, told.verb);
    },
  ],
  [
    'give hand offer pass deliver serve',
    told => {
      const all = told.named.flatMap(({ meant }) => (meant.part ? [] : meant.roles));
      // Animals may count as somebody as well, so a gift can be in this list together with the one
      // who gets it.
      const people = all.filter(id => isSomebody(told, [id]));
      // "Gives the monster a teddy bear"
      const person = rolesAt(told, 'to') ?? (people.length || all.length < 2 ? people : all.slice(0, 1));
      // "Gives her brother a puppy"
      const pet = person.length > 1 && nameOf(told, person.slice(-1)) !== 'person' ? person.at(-1) : undefined;
      // With a brother as 1 and a puppy as 2, both count as somebody and "person" is [1, 2].
      // Nothing is left over, so the last one, being no person, becomes the gift. The filter below
      // takes it out of the receivers again, and 2 goes to [1].
      const thing = all.find(id => !person.includes(id)) ?? pet;
      // "Passes" without a gift or a receiver means walking by.
      if (told.verb === 'pass' && (thing === undefined || !person.length)) return { deed: 'go', way: 'past' };
      return thing !== undefined && person.length
        ? { deed: 'give', what: thing, to: person.filter(id => id !== thing) }
        : // Nobody is there yet who would take it.
          thing !== undefined && /^(?:offer|serve)$/.test(told.verb)
          ? { deed: 'wield', what: thing }
          : undefined;
    },
  ],
  [
    'swap exchange trade',
    told => {
      const [one, other] = told.by;
      // If only one thing is named, "yours" falls back to it. The comparison below then drops the
      // second giving, and the thing goes over once instead of there and back.
      const [mine, yours = mine, ...more] = object(told) ?? [];
      // Two things can change hands between two people, so further ones are put out of sight.
      for (const id of more) told.roles[id]!.isHidden = true;
      if (one === undefined || other === undefined || mine === undefined) return undefined;
      return [
        { deed: 'give', by: [one], what: mine, to: [other] },
        ...(yours === mine ? [] : [{ deed: 'give', by: [other], what: yours, to: [one] } as Doing]),
      ];
    },
  ],
  ['wear', rest],
  [
    'lose',
    told => {
      // Of several lost things the first one falls.
      const [what] = object(told) ?? [];
      if (what === undefined) return undefined;
      // What is lost from a foot or a hand is no hat.
      if (/^(?:shoe|glove|boot|slipper|ring|scarf)$/.test(nameOf(told, [what])) && told.by.length)
        told.roles[what]!.wornBy = told.by[0];
      return { deed: 'drop', what };
    },
  ],
  [
    'open unlock uncover unwrap',
    told => {
      // "The door of the ship opens"
      if (/^(?:doors?|lid|window|hatch|gate)$/.test(told.part ?? '')) return { deed: 'open', by: [], to: told.by };
      // Doors and lids have returned already. Any other part that opens of itself is taken as
      // waking, like the eyes.
      if (told.part || told.named.some(({ meant }) => /^eyes?$/.test(meant.part ?? '')))
        return { deed: 'wake', pose: 'stand' };
      if (!object(told) && FLOWER.test(nameOf(told, told.by))) return { deed: 'grow' };
      // Without a plain object the first named thing with roles is what opens, whatever
      // preposition it has.
      const what = object(told) ?? told.named.find(({ meant }) => meant.roles.length)?.meant.roles;
      // There is no portal before it opens.
      const gap = what ?? told.by;
      // Fits both "opens a portal" and "a portal opens", because the doers stand in where there is
      // no object.
      if (nameOf(told, gap) === 'portal') return { deed: 'appear', by: gap };
      // Whoever opens their own coffin lies in it.
      if (what && nameOf(told, what) === 'coffin' && /^ (?:his|her) /.test(told.rest))
        return { deed: 'exit', to: what };
      // "The door of an office": whoever opens it comes into that.
      const door = told.named.find(({ meant }) => meant.roles.length && meant.roles === what);
      // The door is found by comparing the lists themselves, not their contents, so it has to be
      // the very list that was named. What the door belongs to comes first, and a room after "to"
      // or "into" is the second choice.
      const room = door?.of ?? told.named.find(({ lead }) => /^(?:to|into)$/.test(lead));
      if (what && told.by.length && nameOf(told, what) === 'door' && room && isRoom(room.words.at(-1)))
        return { deed: 'exit', to: what };
      // "Points his wand at a door and it opens": no wand does.
      const isShut = told.by.length > 0 && /wand|staff|key/.test(nameOf(told, told.by));
      // The search runs from the end, so it is the door or chest mentioned last that opens. It
      // stays -1 if a person does it, unless their name contains one of these words.
      const shut = isShut ? told.roles.findLastIndex(({ name }) => name === 'door' || HOLLOW.test(name)) : -1;
      if (!what && shut >= 0) return { deed: 'open', by: [], to: [shut] };
      // "Somebody knocks, and an old woman opens": the door.
      const knocked = told.roles.findLastIndex(({ name }) => name === 'door');
      // The person acts here, whereas with the wand the door opens with nobody in "by".
      if (!what && knocked >= 0 && nameOf(told, told.by) === 'person') return { deed: 'open', to: [knocked] };
      // A thing that opens by itself moves from "by" to "to", and "by" is emptied. A person who
      // opens nothing gives undefined.
      return what
        ? { deed: 'open', to: what }
        : told.by.length && nameOf(told, told.by) !== 'person'
          ? { deed: 'open', by: [], to: told.by }
          : undefined;
    },
  ],
  [
    'close shut lock slam trap imprison',
    told => {
      if (told.named.some(({ meant }) => /^eyes?$/.test(meant.part ?? ''))) return { deed: 'feel', feel: 'asleep' };
      // "Locks a demon in a bottle"
      const prison = rolesAt(told, 'in', 'into', 'inside');
      const captive = object(told);
      // Somebody who is locked up goes in on their own feet: first they are pushed, or bewitched
      // if the first doer's noun is that of a magician, and then they are the one who hides in it.
      if (prison && captive && isSomebody(told, captive))
        return [
          {
            deed: /^(?:wizard|witch|mage|sorcerer|sorceress)$/.test(told.roles[told.by[0] ?? -1]?.noun ?? '')
              ? 'cast'
              : 'push',
            to: captive,
          },
          { deed: 'hide', by: captive, to: prison, way: 'into' },
        ];
      // "Locks the crown in a chest": in there first.
      if (prison && captive && HOLLOW.test(nameOf(told, prison)) && told.by.length)
        return [
          { deed: 'place', what: captive[0]!, to: prison, way: 'into' },
          { deed: 'close', to: prison },
        ];
      // Behind themselves, and they are in it.
      const car = told.named.find(({ meant }) => meant.part === 'door' && VEHICLE.test(nameOf(told, meant.roles)))
        ?.meant.roles;
      if (car && nameOf(told, told.by) === 'person') return { deed: 'board', pose: 'door', to: car };
      const what = object(told);
      // "The gate closes" has no object, so the gate itself is what is closed, with nobody doing
      // it.
      return what ? { deed: 'close', to: what } : told.by.length ? { deed: 'close', by: [], to: told.by } : undefined;
    },
  ],
  [
    'light ignite kindle',
    told => {
      const what = object(told) ?? lampOf(told);
      // Torches that light up by themselves were dark before.
      const own = BURNS.test(nameOf(told, told.by)) ? told.by : undefined;
      // An object or a lamp is lit by the doers. Torches that light up are both doer and goal, so
      // "by" is emptied for them, and whatever else lights up merely glows.
      return what ? { deed: 'kindle', to: what } : own ? { deed: 'kindle', by: [], to: own } : { deed: 'glow' };
    },
  ],
  [
    'extinguish douse snuff',
    told => ({ deed: 'snuff', by: told.by, to: object(told) ?? rolesAt(told, 'out') ?? lampOf(told) }),
  ],
  [
    'blow',
    told => {
      // "Blows out the candle" and "blows the candle out" both end here. It has to come before the
      // other kinds of blowing, which would leave the flame burning.
      const out = rolesAt(told, 'out') ?? (/\bout\b/.test(told.rest) ? object(told) : undefined);
      if (out) return { deed: 'snuff', to: out };
      if (isAlone(told, 'up')) return { deed: 'burst' };
      // Whatever is higher than 1 counts, wherever it stands in the clause. A house is thus
      // preferred to a smaller object when something is blown down.
      const large = told.named.flatMap(({ meant }) => meant.roles).find(id => told.roles[id]!.high > 1);
      const over = large === undefined ? object(told) : [large];
      if (over && /\b(?:down|over|away)\b/.test(told.rest))
        return [
          { deed: 'work', pose: 'eat', to: over },
          { deed: 'break', by: [], to: over },
        ];
      // "Blows on a dandelion": its seeds fly.
      const seeds = object(told) ?? rolesAt(told, 'on', 'at');
      if (seeds && /dandelion/.test(nameOf(told, seeds))) return { deed: 'blow', what: seeds[0]! };
      if (nameOf(told, object(told)) === 'bubbles') {
        // The bubbles come from the blowing itself, so the role with that name is not shown beside
        // them.
        for (const id of object(told)!) told.roles[id]!.isHidden = true;
        return { deed: 'blow' };
      }
      const [horn] = object(told) ?? [];
      if (
        horn !== undefined &&
        told.roles[horn]!.high < 0.5 &&
        /whistle|horn|trumpet|flute/.test(nameOf(told, [horn]))
      ) {
        // The instrument is handed on as the tool, and its role is hidden so that it doesn't lie
        // about as well. Only those below 0.5 are held to the mouth this way.
        told.roles[horn]!.isHidden = true;
        return { deed: 'work', pose: 'eat', tool: nameOf(told, [horn]), to: [] };
      }
      return { deed: 'work', pose: 'eat', to: object(told) };
    },
  ],
  [
    'burn blaze',
    told => {
      const what = object(told) ?? rolesAt(told, 'down', 'up');
      // "Flies over the village and burns it down"
      if (!what && nameOf(told, told.by) === 'dragon')
        return [{ deed: 'blaze', to: [] }, { deed: 'burn', by: [], way: 'ground', isMeanwhile: true } as Doing];
      // Either the thing that is burnt or the doer may be the hat: "his hat burns" has it as the
      // doer. With an object it is set alight by others, without one it burns by itself.
      const wearer = wearerOf(told, what ?? told.by);
      if (wearer) return what ? { deed: 'blaze', to: wearer, at: ON_HEAD } : { deed: 'burn', by: wearer, at: ON_HEAD };
      // Nothing is set on fire, so it is the doers who burn.
      if (!what) return { deed: 'burn' };
      const vessel = rolesAt(told, 'in', 'into', 'inside');
      // The first letter is freed from where it was and laid in, and the others are hidden. The
      // flames then belong to the bucket, in a region given by hand, since the thing inside is no
      // longer what is seen burning.
      if (vessel && FIREPROOF.test(nameOf(told, vessel)) && nameOf(told, told.by) === 'person') {
        for (const id of what)
          Object.assign(told.roles[id]!, { on: undefined, isIn: undefined, isHidden: id !== what[0] });
        return [
          { deed: 'place', what: what[0]!, to: vessel, way: 'into' },
          { deed: 'burn', by: vessel, at: [0.06, -1.1, 0.94, 0.2] },
        ];
      }
      // A letter burns in their hand.
      if (nameOf(told, told.by) === 'person' && told.roles[what[0]!]!.high < 0.5)
        return [
          { deed: 'wield', what: what[0]! },
          { deed: 'burn', by: what },
        ];
      // Nobody but a dragon breathes fire.
      return nameOf(told, told.by) === 'person'
        ? [
            { deed: 'work', tool: 'torch', to: what },
            { deed: 'burn', by: what },
          ]
        : { deed: 'blaze', to: what };
    },
  ],
  [
    'explode erupt burst detonate pop',
    told => {
      const out = at(told, 'out of', 'through', 'out from', 'from');
      const [, colour] =
        /\b(green|purple|violet|red|blue|pink|yellow) (?:smoke|flames|fire|light|sparks|dust|cloud)/.exec(told.rest) ??
        [];
      // "A girl pops a balloon": it bursts, and she doesn't.
      const what = object(told)?.filter(id => !told.by.includes(id));
      // No higher than they reach.
      for (const id of what ?? []) if (/^balloons?$/.test(told.roles[id]!.name)) told.roles[id]!.isFloating = true;
      // They reach out to it, and it is the thing that bursts. Without a doer or a thing of its
      // own, the subject bursts in the next line.
      if (what?.length && told.by.length)
        return [
          { deed: 'work', pose: 'offer', to: what },
          { deed: 'burst', by: what, colour },
        ];
      // Something that explodes goes to pieces even if a place is named, whereas the other verbs
      // with a place mean coming out of it.
      if (!out || told.verb === 'explode') return { deed: 'burst', colour };
      // Water and earth have no role to leave, so they become a way to emerge. Out of a thing they
      // exit, and upwards unless it is higher than 1.4: out of a cake of 0.5 they shoot up, out of
      // a house of 2 they come without a way.
      return WATER.test(out.meant.land ?? '')
        ? { deed: 'emerge', way: 'water' }
        : out.meant.roles.length
          ? { deed: 'exit', to: out.meant.roles, ...(told.roles[out.meant.roles[0]!]!.high > 1.4 ? {} : { way: 'up' }) }
          : { deed: 'emerge', way: 'ground' };
    },
  ],
  ['join', () => ({ deed: 'arrive' })],
  ['face confront', told => ({ deed: 'look', to: object(told) ?? told.by.slice(1) })],
  ['glare', told => ({ deed: 'glow', pose: 'eyes', to: rolesAt(told, 'at'), colour: brightIn(told) })],
  ['rage swirl billow stream', rest],
  [
    'get',
    told => {
      // Getting up from a seat depends on where they sit, so that is asked before the plain
      // standing up.
      const stood = /^ up\b/.test(told.rest) ? offSeat(told) : undefined;
      if (stood) return stood;
      if (isAlone(told, 'up')) return { deed: 'stand' };
      if (isAlone(told, 'off', 'out')) return { deed: 'exit' };
      if (isAlone(told, 'in', 'on')) return { deed: 'board' };
      // Where going gives something more special than a walk, that is kept. A plain walk means
      // that no way was found in the words: then "gets the key" takes it, and without an object
      // there is an empty list.
      const plain = go(false)(told) as Doing | undefined;
      return plain?.deed === 'go' ? (object(told) ? { deed: 'take', what: object(told)![0]! } : []) : plain;
    },
  ],
  ['water', work('wateringcan')],
];
