/*
 * Turns a verb and the things named around it into deeds that can be played. Verbs that mean alike
 * share a row with one reading; the rows are flattened into a map, in which `doingsOf` looks up
 * the verb, runs its reading and makes a list of the answer. A reading goes by the lead before
 * each named thing and by whether roles, a land or a body part is meant, and its first fitting
 * test wins, so the order of tests is part of the meaning. Some readings also change the roles
 * they are given, to set how the scene begins.
 */
import type { Feeling } from '../../../assets/src/world/feelings';
import type { Referent } from './cast';
import type { Phrase } from './phrases';
import type { Beat, Role } from './script';

/** What verbs mean with whatever is named beside them. */

export interface Told {
  /**
   * Has to be spelled just as in the rows below, or nothing is found for it.
   */
  verb: string;
  /**
   * Indices into `roles`. May be empty, as the readings that check its length before using it
   * show.
   */
  by: readonly number[];
  /** "Lightning", "smoke": nobody does it. */
  nature?: string;
  /**
   * Only its presence counts here: with it, opening is read as waking up, and glowing as anger.
   */
  part?: string;
  /** Whatever is said between this and the next thing that is done. */
  rest: string;
  /**
   * In the order of the sentence. `lead` is the word or words before the thing, such as "out of";
   * `meant` tells whether roles, a land or a part of a body stands behind it.
   */
  named: readonly (Phrase & { meant: Referent })[];
  /**
   * The roles of the scene themselves, not copies made here: what a reading writes into them stays
   * after it has returned.
   */
  roles: readonly Role[];
}

/**
 * Times are left to the caller. Readings give `by` where the doer isn't simply the subject: for a
 * door that opens by itself it is empty and the door is in `to`, and for a bird let go it is the
 * bird.
 */
export type Doing = Omit<Beat, 'from' | 'till' | 'by'> & { by?: readonly number[] };
/**
 * Undefined means that it can't be shown, while an empty list means that it is understood but adds
 * no deed.
 */
type Reading = (told: Told) => Doing | readonly Doing[] | undefined;

/**
 * Looks at the last word of a land, so "the deep sea" is water but "river bank" is not.
 */
const WATER = /(?:^| )(?:water|sea|ocean|river|lake|pond|stream|canal|waves?|lagoon)s?$/;
const EARTH = /(?:^| )(?:ground|earth|soil|sand|snow|mud|dirt|floor)$/;
const SKY = /(?:^| )(?:sky|air|clouds?|space|stars|heaven)$/;
/**
 * Tested against whole role names, so a name has to be listed exactly. Decides whether going into
 * something is boarding it or entering it.
 */
const VEHICLE =
  /^(?:car|convertible|sportscar|taxi|policecar|truck|firetruck|bus|van|ambulance|tractor|tank|train|tram|carriage|ship|sailboat|rowboat|steamship|longship|submarine|canoe|airplane|biplane|helicopter|airballoon|airship|rocket|spaceship|ufo)$/;
const MOUNT = /^(?:horse|unicorn|pegasus|donkey|camel|dragon|bicycle|motorcycle|scooter|broom|skateboard|elephant)$/;
/**
 * Whoever is listed isn't made to hop over what they pass, soars when rising, and flies off when
 * let go instead of being dropped.
 */
export const FLYING =
  /^(?:eagle|raven|parrot|sparrow|robin|bluebird|dove|seagull|duck|mallard|goose|swan|stork|heron|owl|bat|hummingbird|toucan|phoenix|dragon|flamingo|butterfly|bee|dragonfly|airplane|biplane|helicopter|airballoon|airship|rocket|spaceship|ufo|balloon|balloons|ghost|pegasus|comet|paperlantern|kite|paperplane)$/;

/**
 * Finds something that is really named after the lead: "in the lake" counts, the bare "in" of
 * "walks in" doesn't. With several leads, the first in the sentence is taken, whatever the order
 * of the arguments.
 */
const at = (told: Told, ...leads: string[]) =>
  told.named.find(({ lead, words, article }) => leads.includes(lead) && (words.length || article));
/**
 * The opposite of `at`: the lead stands with nothing behind it, as in "runs away".
 */
const isAlone = ({ named }: Told, ...leads: string[]) =>
  named.some(({ lead, words, article }) => leads.includes(lead) && !words.length && !article);
/**
 * Never gives an empty list, so callers may use its first entry as soon as there is a result.
 * Parts of a body are passed over: "at her hand" doesn't name her as a goal.
 */
const rolesAt = (told: Told, ...leads: string[]) =>
  told.named.find(({ lead, meant }) => leads.includes(lead) && meant.roles.length && !meant.part)?.meant.roles;
/**
 * Asks only the first thing that `at` finds; if that has no land, a later one isn't looked for.
 */
const landAt = (told: Told, ...leads: string[]) => at(told, ...leads)?.meant.land;
/** What it is done to. */
const object = (told: Told) =>
  told.named.find(({ lead, meant }) => lead === '' && meant.roles.length && !meant.part)?.meant.roles;
/**
 * Goes by the first of several, so a mixed group is judged by whoever comes first.
 */
const nameOf = ({ roles }: Told, ids?: readonly number[]) => (ids?.length ? roles[ids[0]!]!.name : '');

/**
 * Reads a movement by where it leads, from the most telling words to the least: after somebody,
 * out, into, onto, over, up or down, off, and at last towards. If nothing fits, the deed is a
 * plain `go`. Other rows run this reading first and take that `go` as the sign that they may put
 * in their own meaning, so it must stay the last resort.
 */
const go =
  (isFast: boolean): Reading =>
  told => {
    const { rest } = told;
    const pace = isFast ? { isFast } : {};
    const behind = rolesAt(told, 'after');
    if (behind) return { deed: 'chase', to: behind, ...pace };
    const out = at(told, 'out of', 'out from', 'out', 'from', 'from behind', 'from under', 'through');
    // Going through something isn't leaving it, so a plain "through" is left to the tests below.
    if (out && /\b(?:out|from|through)\b/.test(rest) && !/^through$/.test(out.lead)) {
      if (WATER.test(out.meant.land ?? '')) return { deed: 'emerge', way: 'water', ...pace };
      if (EARTH.test(out.meant.land ?? '')) return { deed: 'emerge', way: 'ground', ...pace };
      // Whoever comes out of a grave rises from the ground, since there is no door to step out of.
      if (out.meant.roles.length)
        return /^(?:tombstone|coffin)$/.test(nameOf(told, out.meant.roles))
          ? { deed: 'emerge', way: 'ground', to: out.meant.roles, ...pace }
          : { deed: 'exit', to: out.meant.roles, ...pace };
      // Only with "out": "walks out of the forest" brings them in from the back, while "walks from
      // the forest" goes on to the later tests.
      if (out.meant.land && /^out/.test(out.lead)) return { deed: 'arrive', way: 'back', ...pace };
    }
    const inside = at(told, 'into', 'inside', 'in');
    // A plain "in" tells where somebody walks and not where they are going: "walks in the rain" is
    // no entering.
    if (inside && inside.lead !== 'in') {
      const { land, roles } = inside.meant;
      if (WATER.test(land ?? '')) return { deed: 'dive', ...pace };
      if (SKY.test(land ?? '')) return { deed: 'soar', ...pace };
      if (roles.length) return { deed: VEHICLE.test(nameOf(told, roles)) ? 'board' : 'enter', to: roles, ...pace };
      // Walking into a room means that they come into the picture, so these lands give `arrive`
      // below; walking into a forest means that they go into it.
      if (land && !/room|hall|kitchen|bar|tavern|cave|library|office|shop|store|church|castle/.test(land))
        return { deed: 'enter', ...pace };
      return { deed: 'arrive', ...pace };
    }
    const on = rolesAt(told, 'onto', 'up onto', 'on top');
    if (on) return { deed: 'hop', way: 'onto', to: on };
    const over = rolesAt(told, 'over');
    // Low things are hopped over: a fence 1 high is, a house 3 high isn't. Fliers skip this, as
    // they pass above without a hop.
    if (over && told.roles[over[0]!]!.high < 1.4 && !FLYING.test(nameOf(told, told.by)))
      return { deed: 'hop', way: 'over', to: over };
    const up = at(told, 'up', 'down');
    // "Up the street" is said of level ground as well, and nobody should climb there.
    const isLevel =
      /\b(?:streets?|roads?|corridor|hallway|aisle|path|hall|alley|beach|river|halls|avenue|track|runway|carpet)\b/.test(
        up?.meant.land ?? '',
      );
    // The lead can be "down" as well; the cast only satisfies the type, and `way` keeps whichever
    // it was.
    if (up && !isLevel && (up.meant.roles.length || up.meant.land))
      return { deed: 'climb', to: up.meant.roles, way: up.lead as 'up' };
    const off = at(told, 'off', 'off from');
    if (off && (off.meant.roles.length || off.meant.land)) return { deed: 'fall', way: 'off', to: off.meant.roles };
    if (isAlone(told, 'out')) return { deed: 'exit', ...pace };
    if (isAlone(told, 'away', 'off', 'back')) return { deed: 'leave', ...pace };
    if (isAlone(told, 'in', 'by', 'along') && !at(told, '')) return { deed: 'arrive', ...pace };
    const goal = rolesAt(told, 'to', 'towards', 'toward', 'up to', 'over to', 'at', 'past', 'away from');
    // Nobody can approach themselves, so a goal that is among the doers is ignored. "Away from"
    // finds its roles in the same way but turns the direction round.
    if (goal && !told.by.includes(goal[0]!))
      return { deed: at(told, 'away from') ? 'leave' : 'approach', to: goal, ...pace };
    return { deed: 'go', ...pace };
  };

/**
 * Makes the reading for a verb that shows in the face. Whoever it is aimed at goes along in `to`,
 * which stays undefined when nobody is named.
 */
const feel =
  (feeling: Feeling): Reading =>
  told => ({ deed: 'feel', feel: feeling, to: rolesAt(told, 'at', 'with', 'to') });
/**
 * As `feel`, for a verb that shows in how the body is held; the wider list of leads also takes in
 * what they are at, on or beside.
 */
const pose =
  (name: string): Reading =>
  told => ({
    deed: 'pose',
    pose: name,
    to: rolesAt(told, 'before', 'to', 'at', 'beside', 'by', 'on', 'in', 'near', 'next to'),
  });
/**
 * Makes the reading for handiwork. The thing worked on comes before whatever follows a lead, and
 * without a tool the key is left out rather than set to undefined.
 */
const work =
  (tool?: string): Reading =>
  told => ({
    deed: 'work',
    ...(tool && { tool }),
    to: object(told) ?? rolesAt(told, 'up', 'out', 'off', 'on', 'in', 'at'),
  });
const rest: Reading = () => ({ deed: 'stay' });

/** Of what is thrown or put somewhere: what, and where to. */
const handing = (told: Told) => {
  // "Of" is for sayings like "lets go of the ball". The index comes back wrapped in an object
  // because it may be 0: callers test the result with `&&`, which would take a bare 0 for nothing
  // found.
  const what = object(told)?.[0] ?? rolesAt(told, 'of')?.[0];
  return what === undefined ? undefined : { what };
};

/**
 * Verbs are parted by spaces, with a hyphen inside those of two words. A verb put into two rows
 * gets the reading of the later one, as the map keeps the last entry for a key.
 */
const rows: readonly (readonly [verbs: string, Reading])[] = [
  [
    'walk stroll wander march hike creep sneak tiptoe trudge pace stride limp roam prowl wade step move crawl climb-out stumble-in travel go drift roll',
    told => (told.verb === 'go' && isAlone(told, 'out') ? { deed: 'snuff' } : go(false)(told)),
  ],
  [
    'run jog sprint flee rush dash gallop trot hurry bolt race scurry speed zoom drive ride cycle sail row paddle steer escape swim ski skate surf skateboard snowboard cross charge storm cruise',
    go(true),
  ],
  [
    'fly soar glide flutter swoop flit',
    told =>
      object(told) && !told.roles[object(told)![0]!]!.mount ? { deed: 'push', to: object(told) } : go(true)(told),
  ],
  [
    'chase pursue hunt follow',
    told => (object(told) ? { deed: 'chase', to: object(told)!, isFast: true } : go(true)(told)),
  ],
  [
    'circle orbit hover float levitate',
    told =>
      SKY.test(landAt(told, 'through', 'into', 'up into') ?? '')
        ? { deed: 'hover' }
        : isAlone(told, 'away', 'off')
          ? { deed: 'leave' }
          : isAlone(told, 'up')
            ? { deed: 'soar' }
            : { deed: 'hover' },
  ],
  [
    'come arrive approach enter return',
    told => {
      // The text after the verb begins with a space, which this pattern and others like it count
      // on.
      if (told.verb === 'come' && /^ (?:back )?(?:to life|alive)/.test(told.rest)) return { deed: 'dance' };
      const goal = object(told) ?? rolesAt(told, 'to', 'towards', 'up to', 'closer to');
      // Only "enters the castle" goes inside; "comes to the castle" stops before it, as does
      // entering something that isn't in this list of buildings.
      if (goal)
        return /^(?:house|castle|cottage|cabin|church|castletower|barn|tent)$/.test(nameOf(told, goal)) &&
          told.verb === 'enter'
          ? { deed: 'enter', to: goal }
          : { deed: 'approach', to: goal };
      const plain = go(false)(told) as Doing;
      // Coming with nothing more said is coming into the picture, where walking would merely go
      // on.
      return plain.deed === 'go' ? { deed: 'arrive' } : plain;
    },
  ],
  [
    'leave depart exit disappear-into',
    told =>
      object(told) && told.roles[object(told)![0]!]!.isScenery
        ? { deed: 'exit', to: object(told)! }
        : { deed: 'leave' },
  ],
  [
    'jump leap hop bound spring pounce vault dive skip bounce',
    told => {
      const into = at(told, 'into', 'in');
      // "Dives" is into water even if none is named, unless it is into a thing: diving into a car
      // has to reach the boarding below.
      if (WATER.test(into?.meant.land ?? '') || (told.verb === 'dive' && !into?.meant.roles.length))
        return { deed: 'dive' };
      if (WATER.test(landAt(told, 'out of', 'from') ?? '')) return { deed: 'emerge', way: 'water', isFast: true };
      const onto = rolesAt(told, 'onto', 'on', 'up on', 'up onto', 'into');
      const from = rolesAt(told, 'from', 'off')?.[0];
      // For "jumps from the roof onto a car" the scene has to begin with them on the roof, so that
      // is written into their roles. A place they already have is kept.
      if (onto && from !== undefined) for (const id of told.by) told.roles[id]!.on ??= from;
      // Into a vehicle is boarding it, onto it is a hop; both leads were gathered in `onto`, so
      // the lead has to be asked again here.
      if (onto)
        return VEHICLE.test(nameOf(told, onto)) && into
          ? { deed: 'board', to: onto }
          : { deed: 'hop', way: 'onto', to: onto };
      const over = at(told, 'over', 'across');
      if (over) return { deed: 'hop', way: 'over', to: over.meant.roles };
      const off = at(told, 'off', 'from', 'off from', 'out of', 'down from');
      if (off) return { deed: 'fall', way: 'off', to: off.meant.roles, isFast: true };
      const goal = rolesAt(told, 'at', 'to', 'towards');
      return goal ? { deed: 'approach', to: goal, isFast: true } : { deed: 'hop' };
    },
  ],
  [
    'climb scale',
    told => {
      const plain = go(false)(told) as Doing;
      const [tall] = plain.deed === 'exit' ? (plain.to ?? []) : [];
      // Out of the window of a tower there is only one way.
      if (tall !== undefined && told.roles[tall]!.high > 1.4) return { deed: 'climb', way: 'down', to: [tall] };
      // Hops are read anew: "climbs onto a rock" would be a hop for a walker, but here it becomes
      // a climb. Other answers, such as going out or falling off, stand as they are.
      if (plain.deed !== 'go' && plain.deed !== 'hop') return plain;
      const thing = object(told) ?? rolesAt(told, 'up', 'over', 'onto', 'on', 'to', 'into');
      if (at(told, 'over')) return { deed: 'hop', way: 'over', to: thing ?? [] };
      return { deed: 'climb', way: 'up', to: thing ?? [] };
    },
  ],
  [
    'fall drop tumble slip trip stumble topple collapse faint plunge crumble die perish',
    told => {
      const what = object(told);
      // Dropping something is done to the thing, not by falling oneself. "Drops a ring into the
      // lake" is shown as a throw, which has a way for water.
      if (what && told.verb === 'drop')
        return WATER.test(landAt(told, 'into', 'in') ?? '')
          ? { deed: 'throw', what: what[0]!, way: 'water' }
          : { deed: 'drop', what: what[0]! };
      if (/^ asleep/.test(told.rest)) return { deed: 'pose', pose: 'lie', feel: 'asleep' };
      if (WATER.test(at(told, 'into', 'in', 'in to', 'down into')?.meant.land ?? ''))
        return { deed: 'fall', way: 'water' };
      const off = at(told, 'off', 'from', 'over', 'out of', 'down from', 'off from', 'down');
      // Without anything to fall from they fall where they are: "falls" gives `down`, "falls off a
      // horse" gives `off` with the horse.
      return {
        deed: 'fall',
        way: off && (off.meant.roles.length || off.meant.land) ? 'off' : 'down',
        to: off?.meant.roles,
      };
    },
  ],
  [
    'rise ascend emerge surface',
    told => {
      const out = at(
        told,
        'out of',
        'from',
        'up from',
        'out from',
        'up out of',
        'through',
        'in',
        'between',
        'behind',
        'over',
        'above',
      );
      const land = out?.meant.land ?? '';
      if (WATER.test(land)) return { deed: 'emerge', way: 'water' };
      if (out?.meant.roles.length && /^(?:tombstone|coffin)$/.test(nameOf(told, out.meant.roles)))
        return { deed: 'emerge', way: 'ground' };
      // Tested before people who rise, so that "rises up" lifts a person into the air, while a
      // person who simply "rises" gets to their feet.
      if (SKY.test(land) || FLYING.test(nameOf(told, told.by)) || isAlone(told, 'up')) return { deed: 'soar' };
      if (nameOf(told, told.by) === 'person' && !out) return { deed: 'stand' };
      // Emerging from a forest is coming forward from the back. Anything left over, such as rising
      // from the sand, comes up from the ground.
      return told.verb === 'emerge' && out && !EARTH.test(land)
        ? { deed: 'arrive', way: 'back' }
        : { deed: 'emerge', way: 'ground' };
    },
  ],
  ['launch lift-off', () => ({ deed: 'soar' })],
  [
    'land touch alight',
    told => {
      if (told.verb === 'touch' && object(told)) return { deed: 'work', to: object(told) };
      if (told.verb === 'touch' && told.named.some(({ meant }) => meant.roles.length))
        return { deed: 'work', to: told.named.find(({ meant }) => meant.roles.length)!.meant.roles };
      // "Lands on her shoulder" names a part of somebody, which `rolesAt` passes over, so the one
      // it belongs to is looked for first.
      const perch = told.named.find(({ lead, meant }) => lead === 'on' && meant.part && meant.roles.length);
      return {
        deed: 'land',
        to: perch?.meant.roles ?? rolesAt(told, 'on', 'onto', 'on top', 'in', 'beside', 'before', 'next to'),
      };
    },
  ],
  ['sink drown descend', () => ({ deed: 'sink' })],

  [
    'throw toss hurl fling cast',
    told => {
      // "Casts a spell" shares its verb with throwing, so magic has to be ruled out before
      // anything is thrown.
      if (/\b(?:spells?|magic|curse)\b/.test(told.rest)) return { deed: 'cast', to: rolesAt(told, 'on', 'at') };
      const own = handing(told);
      const goal = rolesAt(told, 'into', 'at', 'to', 'onto', 'in', 'against', 'through', 'over');
      const land = landAt(told, 'into', 'in', 'over', 'off');
      const isAimed = /\b(?:at|against)\b/.test(told.rest);
      // Without a thing to throw this is undefined, and nothing is shown.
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
      const own = handing(told);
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
    'take steal grab snatch pick lift raise hold find discover fetch collect catch carry bring draw pull unsheathe show present get receive wave-with brandish',
    told => {
      const { verb, rest, named } = told;
      if (verb === 'take' && isAlone(told, 'off')) return { deed: 'soar' };
      // "Takes off" is said of hats and of birds. A thing that a role wears is taken off; with no
      // thing named, or with a flier as the doer, it is a start into the air; anything else can't
      // be shown.
      if (verb === 'take' && /^ off\b/.test(rest)) {
        const worn = rolesAt(told, 'off')?.[0] ?? object(told)?.[0];
        if (worn !== undefined && told.roles[worn]!.wornBy !== undefined) return { deed: 'doff', what: worn };
        return worn === undefined || FLYING.test(nameOf(told, told.by)) ? { deed: 'soar' } : undefined;
      }
      // Has to come before the search for a thing: "raises her hands" names no role to take, only
      // a part of herself.
      if (
        /^(?:raise|lift|hold|wave)$/.test(verb) &&
        named.some(({ lead, meant }) => lead === '' && /^(?:hands?|arms?|fists?)$/.test(meant.part ?? ''))
      )
        return { deed: 'pose', pose: 'up' };
      if (
        /^(?:raise|lift)$/.test(verb) &&
        named.some(({ lead, meant }) => !lead && /^(?:head|eyes)$/.test(meant.part ?? ''))
      )
        return { deed: 'look' };
      const what = object(told) ?? rolesAt(told, 'up', 'off', 'out');
      if (!what)
        return /^(?:find|discover)$/.test(verb) && named.some(({ meant }) => meant.land) ? { deed: 'look' } : undefined;
      const [thing] = what;
      const role = told.roles[thing!]!;
      // What is taller than 0.75, and any person, can't be taken in the hand. Such things are
      // hugged when caught and pushed when lifted or pulled, so asking for a horse to be carried
      // doesn't put it in somebody's fist.
      const isLarge = role.high > 0.75 || role.name === 'person';
      // Finding has a lower limit than carrying: something 0.6 high could be held, but whoever
      // finds it walks up to it.
      if (/^(?:find|discover|see)$/.test(verb) && (isLarge || role.high > 0.45)) return { deed: 'approach', to: what };
      if (
        /^(?:draw|pull|unsheathe|brandish|raise|lift|hold|show|present)$/.test(verb) &&
        role.name !== 'person' &&
        !isLarge
      )
        return { deed: 'wield', what: thing };
      // An empty list, not undefined: picking something large is understood but shows nothing.
      if (isLarge && verb === 'pick') return [];
      if (isLarge)
        return {
          deed: /^(?:pull|drag)$/.test(verb) ? 'push' : /^(?:catch|grab|snatch)$/.test(verb) ? 'hug' : 'push',
          to: what,
        };
      return { deed: 'take', what: thing, to: rolesAt(told, 'from', 'off', 'out of') };
    },
  ],
  [
    'put place lay set hide slide',
    told => {
      const guest = rolesAt(told, 'to', 'down to', 'over to');
      // Putting something before a person is giving it to them. This stands above the clothes, so
      // a thing with a guest is handed over and not put on.
      if (guest && told.roles[guest[0]!]!.name === 'person' && object(told))
        return { deed: 'give', what: object(told)![0], to: guest };
      if (/^ on\b/.test(told.rest)) {
        const worn = rolesAt(told, 'on')?.[0] ?? object(told)?.[0];
        if (worn !== undefined && told.roles[worn]!.wornBy !== undefined) return { deed: 'don', what: worn };
      }
      if (told.verb === 'hide' && !object(told))
        return { deed: 'hide', to: rolesAt(told, 'behind', 'under', 'in', 'from') };
      if (told.verb === 'set' && /fire\b/.test(told.rest)) return { deed: 'kindle', to: object(told) };
      const own = handing(told);
      // With no thing named, as in "slides across the ice", they move themselves.
      return own
        ? { deed: 'place', ...own, to: rolesAt(told, 'on', 'onto', 'in', 'into', 'beside', 'under') }
        : go(true)(told);
    },
  ],
  [
    'give hand offer pass deliver serve',
    told => {
      const all = told.named.flatMap(({ meant }) => (meant.part ? [] : meant.roles));
      // Serves both "gives a ball to the boy" and "gives the boy a ball": without "to", people are
      // told from things by their role name, and the first role left over is what is given.
      const person = rolesAt(told, 'to') ?? all.filter(id => told.roles[id]!.name === 'person');
      const thing = all.find(id => !person.includes(id));
      return thing !== undefined && person.length ? { deed: 'give', what: thing, to: person } : undefined;
    },
  ],
  ['wear', rest],
  [
    'open unlock uncover unwrap',
    told => {
      if (told.part || told.named.some(({ meant }) => /^eyes?$/.test(meant.part ?? ''))) return { deed: 'wake' };
      const what = object(told) ?? told.named.find(({ meant }) => meant.roles.length)?.meant.roles;
      // In "the door opens" the door is the subject. It becomes what is opened, by nobody; a
      // person who opens nothing can't be shown.
      return what
        ? { deed: 'open', to: what }
        : told.by.length && nameOf(told, told.by) !== 'person'
          ? { deed: 'open', by: [], to: told.by }
          : undefined;
    },
  ],
  [
    'close shut lock slam',
    told => {
      if (told.named.some(({ meant }) => /^eyes?$/.test(meant.part ?? ''))) return { deed: 'feel', feel: 'asleep' };
      const what = object(told);
      return what ? { deed: 'close', to: what } : told.by.length ? { deed: 'close', by: [], to: told.by } : undefined;
    },
  ],
  ['light ignite kindle', told => (object(told) ? { deed: 'kindle', to: object(told)! } : { deed: 'glow' })],
  ['extinguish douse snuff', told => ({ deed: 'snuff', by: told.by, to: object(told) ?? rolesAt(told, 'out') })],
  [
    'blow',
    told => {
      // "Blows out the candle" may name the candle as a plain object, so the word "out" alone is
      // enough then.
      const out = rolesAt(told, 'out') ?? (/\bout\b/.test(told.rest) ? object(told) : undefined);
      if (out) return { deed: 'snuff', to: out };
      if (isAlone(told, 'up')) return { deed: 'burst' };
      return { deed: 'work', pose: 'eat', to: object(told) };
    },
  ],
  ['burn blaze', told => (object(told) ? { deed: 'blaze', to: object(told) } : { deed: 'burn' })],
  [
    'explode erupt burst detonate pop',
    told => {
      const out = at(told, 'out of', 'through', 'out from', 'from');
      if (!out || told.verb === 'explode') return { deed: 'burst' };
      // "Bursts out of" a thing higher than 1 is stepping out of it; from anything lower they come
      // up as if from the ground.
      return WATER.test(out.meant.land ?? '')
        ? { deed: 'emerge', way: 'water' }
        : out.meant.roles.length && told.roles[out.meant.roles[0]!]!.high > 1
          ? { deed: 'exit', to: out.meant.roles }
          : { deed: 'emerge', way: 'ground' };
    },
  ],
  ['join', () => ({ deed: 'arrive' })],
  ['face confront', told => ({ deed: 'look', to: object(told) ?? told.by.slice(1) })],
  ['glare', told => ({ deed: 'glow', pose: 'eyes', to: rolesAt(told, 'at') })],
  ['rage swirl billow', rest],
  [
    'get',
    told => {
      if (isAlone(told, 'up')) return { deed: 'stand' };
      if (isAlone(told, 'in', 'on')) return { deed: 'board' };
      const plain = go(false)(told) as Doing;
      // "Gets" by itself tells too little, so without a thing to take it adds no deed.
      return plain.deed === 'go' ? (object(told) ? { deed: 'take', what: object(told)![0]! } : []) : plain;
    },
  ],
  ['water', work('wateringcan')],
  [
    'strike hit punch slap kick stab slash',
    told => {
      const what = object(told) ?? rolesAt(told, 'at', 'into', 'on');
      // Lightning has no body to act, so whoever is hit is both doer and goal of the deed.
      if (told.nature === 'lightning') return { deed: 'struck', by: what ?? [], to: what ?? [] };
      if (!what) return undefined;
      // People and things above 0.45 can be fought; a smaller one, say a vase 0.3 high, just falls
      // over.
      return told.roles[what[0]!]!.name === 'person' || told.roles[what[0]!]!.high > 0.45
        ? { deed: 'fight', to: what }
        : { deed: 'tip', to: what };
    },
  ],
  [
    'fight duel spar battle wrestle attack box bite',
    told => ({
      deed: 'fight',
      to: (object(told) ?? rolesAt(told, 'with', 'against') ?? []).filter(id => !told.roles[id]!.isTool),
      tool: weaponOf(told),
    }),
  ],
  [
    'shoot fire aim',
    told => ({
      deed: 'shoot',
      to: (object(told) ?? rolesAt(told, 'at', 'into') ?? []).filter(id => !told.roles[id]!.isTool),
      tool: /\barrows?\b|\bbow\b/.test(told.rest) ? 'bowandarrow' : weaponOf(told),
    }),
  ],
  [
    'breathe spit spew',
    told =>
      /\b(?:fire|flames?)\b/.test(told.rest)
        ? { deed: 'blaze', to: rolesAt(told, 'at', 'on', 'onto', 'over') }
        : rest(told),
  ],
  ['conjure summon enchant curse', told => ({ deed: 'cast', to: object(told) ?? rolesAt(told, 'on', 'at') })],
  [
    'break shatter crack smash destroy crush',
    told => {
      const what = object(told);
      // "The vase breaks" names no breaker: the subject becomes what is broken.
      return what ? { deed: 'break', to: what } : { deed: 'break', by: [], to: told.by };
    },
  ],
  [
    'knock tip spill upset push shove nudge',
    told => {
      const what = object(told) ?? rolesAt(told, 'over', 'off', 'down');
      if (!what) return told.verb === 'knock' ? { deed: 'work', to: rolesAt(told, 'on', 'at') } : undefined;
      const role = told.roles[what[0]!]!;
      // A tall thing is moved along when pushed, but tips when the sentence says "over", "off" or
      // "down", or when it is knocked. A chest 0.7 high is pushed; "pushes the chest over" tips
      // it.
      return role.name === 'person' || (!/over|off|down/.test(told.rest) && role.high > 0.6 && told.verb !== 'knock')
        ? { deed: 'push', to: what }
        : { deed: 'tip', to: what };
    },
  ],
  ['drag tow haul', told => ({ deed: 'push', to: object(told) })],
  [
    'crash collide slam-into',
    told => (told.nature ? [] : { deed: 'crash', to: rolesAt(told, 'into', 'against', 'with', 'onto') }),
  ],

  ['hug embrace kiss cuddle meet marry', told => ({ deed: 'hug', to: object(told) ?? rolesAt(told, 'with') })],
  [
    'dance waltz tango twirl spin pirouette whirl rotate',
    told => ({
      deed:
        told.named.some(({ meant }) => meant.roles.length && !meant.part) || /^(?:dance|waltz|tango)$/.test(told.verb)
          ? 'dance'
          : 'turn',
      pose: 'spin',
    }),
  ],
  ['play', told => (object(told) ? { deed: 'perform', what: object(told)![0] } : { deed: 'dance' })],
  ['sing hum', feel('sing')],
  [
    'speak talk whisper chat say tell ask answer call argue',
    told => ({ deed: 'speak', to: object(told) ?? rolesAt(told, 'to', 'with', 'into') }),
  ],
  ['smile grin beam', feel('grin')],
  ['laugh giggle chuckle', feel('laugh')],
  ['cry weep sob', feel('crying')],
  ['scream yell shout', feel('shout')],
  ['frown scowl', feel('anger')],
  ['gasp panic tremble shiver', feel('fear')],
  ['blink wink', feel('wink')],
  ['think wonder ponder', feel('thinking')],
  [
    'look stare gaze glance peek peer watch see notice spot admire observe search',
    told => {
      // Looking back or around turns the body, unless something is named to look at, which matters
      // more.
      if (/\b(?:back|around|over (?:his|her|its) shoulder)\b/.test(told.rest) && !rolesAt(told, 'at'))
        return { deed: 'turn' };
      return {
        deed: 'look',
        to: object(told) ?? rolesAt(told, 'at', 'into', 'for', 'out at', 'up at', 'over', 'through'),
        ...(/\bup\b/.test(told.rest) && { way: 'up' as const }),
      };
    },
  ],
  [
    'turn',
    told => {
      const into = at(told, 'into', 'to');
      // Only "into" changes somebody; "turns to the king" goes on to the last line and is a plain
      // turn.
      if (into?.meant.roles.length && into.lead === 'into') return { deed: 'become', to: into.meant.roles };
      if (/\bon\b/.test(told.rest)) return { deed: 'kindle', to: object(told) ?? rolesAt(told, 'on') ?? [] };
      if (/\boff\b/.test(told.rest)) return { deed: 'snuff', to: object(told) ?? rolesAt(told, 'off') ?? [] };
      return { deed: 'turn' };
    },
  ],
  [
    'become transform change morph',
    told => {
      const into = object(told) ?? rolesAt(told, 'into', 'to');
      return into && { deed: 'become', to: into };
    },
  ],
  ['kneel propose pray bow', pose('kneel')],
  ['crouch duck cower', pose('rest')],
  [
    'sit',
    told =>
      isAlone(told, 'up')
        ? { deed: 'wake' }
        : isAlone(told, 'down')
          ? { deed: 'pose', pose: 'sit', to: rolesAt(told, 'on', 'down on', 'beside') }
          : rest(told),
  ],
  ['stand wait', told => (isAlone(told, 'up') ? { deed: 'stand' } : rest(told))],
  ['lie sleep nap rest snore doze lean', told => (isAlone(told, 'down') ? { deed: 'pose', pose: 'lie' } : rest(told))],
  ['wind', told => (told.nature ? [] : work()(told))],
  [
    'wake awake awaken',
    told => {
      const bed = rolesAt(told, 'in', 'on', 'up in', 'up on')?.[0];
      for (const id of told.by) {
        // Nobody can wake who wasn't asleep, so the sleep is written into the role for the scene
        // to begin with. The bed is set only if they have no other place yet.
        told.roles[id]!.isAsleep = true;
        if (bed !== undefined) told.roles[id]!.on ??= bed;
      }
      return told.by.length ? { deed: 'wake' } : undefined;
    },
  ],
  [
    'wave greet salute',
    told =>
      object(told)
        ? { deed: 'wield', what: object(told)![0] }
        : { deed: 'pose', pose: 'wave', to: rolesAt(told, 'at', 'to') },
  ],
  ['point', told => ({ deed: 'pose', pose: 'point', to: rolesAt(told, 'at', 'to') })],
  ['cheer clap applaud celebrate rejoice win', () => ({ deed: 'pose', pose: 'up', feel: 'laugh' })],
  ['howl roar bark meow growl hiss neigh crow screech', told => ({ deed: 'howl', to: rolesAt(told, 'at') })],
  [
    'eat drink lick sip devour bite-into taste',
    told => ({ deed: 'eat', what: (object(told) ?? rolesAt(told, 'from', 'at'))?.[0] }),
  ],
  ['read', told => ({ deed: 'perform', what: object(told)?.[0], tool: 'logbook', feel: 'thinking' })],
  ['feed', told => ({ deed: 'work', pose: 'offer', tool: 'bread', to: object(told) })],
  ['build make assemble', told => ({ deed: 'work', to: object(told), way: 'up' })],
  ['write sign', work('pen')],
  ['paint', work('paintbrush')],
  ['stir mix brew cook whisk', work('spoon')],
  [
    'dig',
    told => {
      const found = rolesAt(told, 'up', 'out') ?? object(told);
      // Two deeds come of one verb: the digging, and the found thing rising from the ground as its
      // own doer.
      return found
        ? [
            { deed: 'work', tool: 'shovel' },
            { deed: 'emerge', by: found, way: 'ground' },
          ]
        : { deed: 'work', tool: 'shovel' };
    },
  ],
  [
    'plant',
    told =>
      object(told) && told.roles[object(told)![0]!]!.high < 0.76
        ? { deed: 'place', what: object(told)![0]! }
        : work('shovel')(told),
  ],
  ['sweep mop', work('broom')],
  ['hammer forge', work('hammer')],
  ['chop cut', work('axe')],
  [
    'fix repair clean wash polish examine decorate pet stroke brush comb press tie untie sharpen search-in mend knit sew pour',
    work(),
  ],
  ['appear materialise materialize', () => ({ deed: 'appear' })],
  ['vanish disappear fade dissolve evaporate melt', () => ({ deed: 'vanish' })],
  ['grow bloom blossom sprout expand', () => ({ deed: 'grow' })],
  ['shrink', () => ({ deed: 'grow', way: 'down' })],
  ['shake vibrate quake', () => ({ deed: 'shake' })],
  [
    'glow shine flicker twinkle flash sparkle glitter',
    told => (told.part && told.by.length ? { deed: 'feel', feel: 'anger' } : { deed: 'glow' }),
  ],
  ['swing sway rock', told => (object(told) ? { deed: 'wield', what: object(told)![0] } : { deed: 'shake' })],
  ['use have hold-out be', rest],
  ['stop halt pause', () => ({ deed: 'stay' })],
];

/**
 * What somebody fights with: first whatever is named after "with", then what suits their noun,
 * else undefined. A knight with no weapon named gets a sword, but "with an axe" gives the axe. It
 * is declared after the rows that use it, which works because they call it only when a verb is
 * read, long after this module has loaded.
 */
const weaponOf = ({ named, roles, by }: Told) => {
  const told = named.find(({ lead, meant }) => lead === 'with' && meant.roles.length)?.meant.roles[0];
  if (told !== undefined) return roles[told]!.name;
  const noun = by.length ? roles[by[0]!]!.noun : '';
  if (/^(?:wizard|witch|mage|sorcerer|sorceress|warlock)$/.test(noun)) return 'magicwand';
  if (/^(?:cowboy|gunslinger|sheriff|outlaw|gangster)$/.test(noun)) return 'gun';
  if (/^(?:archer|elf|hunter|huntress|ranger)$/.test(noun)) return 'bowandarrow';
  return /^(?:knight|samurai|viking|pirate|warrior|gladiator|soldier|orc|skeleton|hero|princess|prince|king|queen|ninja|paladin|goblin|captain|musketeer|barbarian)$/.test(
    noun,
  )
    ? 'sword'
    : undefined;
};

/**
 * Built once, when the module loads; no reading is run here.
 */
const table = new Map<string, Reading>(
  rows.flatMap(([verbs, reading]) => verbs.split(' ').map(verb => [verb, reading] as const)),
);
/**
 * Entries with a hyphen can be looked up, but aren't given out as verbs to search a text for.
 */
export const verbs = [...table.keys()].filter(verb => !verb.includes('-'));

/** What is done by a verb; nothing where it can't be shown. */
export function doingsOf(told: Told): readonly Doing[] | undefined {
  // An empty list counts as found and is returned as it is, so callers can tell "nothing to add"
  // from "can't be shown". A single deed is wrapped, which lets readings stay short.
  const found = table.get(told.verb)?.(told);
  return found && (Array.isArray(found) ? found : [found as Doing]);
}
export { MOUNT, VEHICLE, WATER };
