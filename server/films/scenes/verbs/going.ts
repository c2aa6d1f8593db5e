/*
 * Turns a told sentence about movement into what is to be played: a deed, with whom or what it is
 * aimed at, its way, pose and speed. The table at the end pairs verbs with readings; those settle
 * what is peculiar to their verbs first and mostly leave the rest to go, the shared reading of
 * prepositions. Both are chains of tests in which the first match returns, so their order carries
 * meaning and special cases stand before broad ones. Besides giving doings, readings write on the
 * shared roles (on, beside, passedBy, heldBy and the like), and those marks stay whichever deed
 * comes out.
 */
import { movers } from '../../../drawing/habits';
import { BUILT, isAlive } from '../../doers';
import { HOLLOW, resized } from '../furnishing';
import { isInRoom } from '../grounds';
import { isOnWheels } from '../parts';
import { fledFrom } from '../upheavals';
import { canFly } from '../world';
import { isAdrift, isHung } from './floating';
import { offSeat } from './others';
import {
  at,
  type Doing,
  EARTH,
  FLYING,
  isAlone,
  landAt,
  MOUNT,
  nameOf,
  object,
  type Reading,
  type Row,
  rolesAt,
  SKY,
  type Told,
  underneath,
  VEHICLE,
  WATER,
} from './told';

/** Verbs for whoever is on the way. */

/** "Races round a corner": on its tyres. */
const isSkidding = ({ verb, rest, by, roles }: Told) =>
  by.length > 0 &&
  by.every(id => isOnWheels(roles[id]!.name) || /\b(?:car|convertible|taxi|van|truck)$/.test(roles[id]!.mount ?? '')) &&
  (/^(?:drift|skid|slide|swerve|spin)$/.test(verb) ||
    /\ba?round (?:the|an?) (?:[\w-]{2,12} )?(?:corner|bend|curve)/.test(rest));

/** What is small and on no water floats up. */
const isLight = ({ by, roles }: Told) =>
  by.length > 0 &&
  by.every(id => roles[id]!.high < 0.7 && !isAlive(roles[id]!.name) && !/boat|ship|raft/.test(roles[id]!.name));

/**
 * Gives a plain go without a way, so that aloft, which wraps this call in the table, can still add
 * the air for a first floater that can fly.
 */
function floating(told: Told): Doing {
  // Each role that is floated past keeps the first floater as its passer; with nobody in by, the
  // mark is undefined.
  for (const id of rolesAt(told, 'past') ?? []) told.roles[id]!.passedBy = told.by[0];
  return { deed: 'go', ...(nameOf(told, told.by) === 'person' && { pose: 'float' }) };
}

/**
 * Reads prepositions in a fixed order, and the first that fits returns. The verb's pace is bound
 * beforehand, so a row can call go(true)(told) for running and go(false)(told) for walking. The
 * one case without a reading is the vessel or drink below; otherwise the last line gives a plain
 * go. Callers test for that plain go and put a pose or a deed of their own on it.
 */
export const go =
  (isFast: boolean): Reading =>
  told => {
    const { rest } = told;
    // Spread into the results, so a slow doing has no isFast key at all instead of one that is
    // false.
    const pace = isFast ? { isFast } : {};
    // Those who meet are both subject and goal here. The goal tests further down turn away a goal
    // that is among by, so this has to come first.
    if (told.by.length > 1 && /\b(?:towards?|to|at|into) each other\b/.test(rest))
      return { deed: 'approach', pose: 'meet', to: told.by, ...pace };
    // Milk that runs somewhere doesn't get there on its glass.
    if (
      told.by.length &&
      told.verb !== 'roll' &&
      /^(?:milk|wine|cup|beer|potion|bowl|glass|wineglass|teapot)$/.test(nameOf(told, told.by))
    )
      return undefined;
    // "A spider comes down on a thread"
    const line = rolesAt(told, 'on', 'down on', 'down at', 'down', 'from', 'with', 'down with');
    // The leads include 'from' and 'with', so the name must be a rope as well. With an 'up' in the
    // sentence it is no descent, and the later tests get it.
    if (line && nameOf(told, line) === 'rope' && !at(told, 'up')) {
      told.roles[line[0]!]!.isHidden = true;
      return { deed: 'land', pose: 'rope' };
    }
    // Whoever is fled from is after them.
    const threat = isFast ? rolesAt(told, 'from', 'away from') : undefined;
    // The roles are turned round: "runs from a wolf" gives a chase by the wolf, to the runner. It
    // takes a fast verb and a threat that can move or is a person. A house fails that and is read
    // as a way out below. Nobody may be in both groups, or they would chase themselves.
    if (
      threat &&
      (movers.has(nameOf(told, threat) as never) || nameOf(told, threat) === 'person') &&
      told.by.length &&
      !threat.some(id => told.by.includes(id))
    )
      return { deed: 'chase', by: threat, to: told.by };
    const behind = rolesAt(told, 'after');
    if (behind) return { deed: 'chase', to: behind, ...pace };
    // Openings come before the ways out below, because those pass over a bare 'through'.
    const way = rolesAt(told, 'through', 'in through');
    if (way && /^(?:window|door|portal|mirror|curtain)$/.test(nameOf(told, way)))
      return { deed: 'exit', to: way, ...pace };
    const under = underneath(told);
    if (under) return { deed: 'hide', way: 'ground', to: under, ...pace };
    const below = rolesAt(told, 'out from under', 'from under', 'out from beneath', 'from beneath');
    if (below) return { deed: 'exit', way: 'ground', to: below, ...pace };
    const out = at(
      told,
      'out of',
      'out from',
      'out by',
      'out through',
      'out',
      'from',
      'from behind',
      'from under',
      'through',
    );
    // A bare 'through' is let go here, as it may mean a land that is crossed, which the ford test
    // near the end reads. Land is looked at before roles, so whoever comes out of water emerges
    // even if roles are named with it.
    if (out && /\b(?:out|from|through)\b/.test(rest) && !/^through$/.test(out.lead)) {
      if (WATER.test(out.meant.land ?? '')) return { deed: 'emerge', way: 'water', ...pace };
      if (EARTH.test(out.meant.land ?? '')) return { deed: 'emerge', way: 'ground', ...pace };
      // Three ways out of a thing: from the ground at a tombstone, upwards out of a vessel, and a
      // plain exit from the rest. The vessel's exit carries no pace, but takes the pose of flying
      // from verbs such as flutter.
      if (out.meant.roles.length)
        return nameOf(told, out.meant.roles) === 'tombstone'
          ? { deed: 'emerge', way: 'ground', to: out.meant.roles, ...pace }
          : VESSEL.test(nameOf(told, out.meant.roles))
            ? {
                deed: 'exit',
                way: 'up',
                to: out.meant.roles,
                ...(/^(?:fly|flutter|float|soar|swirl|drift)$/.test(told.verb) && { pose: 'fly' }),
              }
            : { deed: 'exit', to: out.meant.roles, ...pace };
      // "Runs out of the forest" ends here and comes from the back. "Runs from the forest" has a
      // lead without 'out' and goes on to the later tests.
      if (out.meant.land && /^out/.test(out.lead)) return { deed: 'arrive', way: 'back', ...pace };
    }
    const inside = at(told, 'into', 'inside', 'in');
    // A plain 'in' says where they are and not where they get to, so it skips the block and is
    // read again as a ford. Whoever comes in here doesn't get past it, since its last line
    // returns.
    if (inside && inside.lead !== 'in') {
      const { land, roles } = inside.meant;
      if (WATER.test(land ?? '')) return { deed: 'dive', ...pace };
      if (SKY.test(land ?? '')) return { deed: 'soar', ...pace };
      if (nameOf(told, roles) === 'hole') return { deed: 'sink', to: roles };
      // Nobody gets into a snowman, or into a tree.
      if (roles.length && (isAlive(nameOf(told, roles)) || SOLID.test(nameOf(told, roles))))
        return { deed: 'crash', to: roles };
      // The hole and the solid things are dealt with above, so what is left can be got into.
      if (roles.length) return { deed: VEHICLE.test(nameOf(told, roles)) ? 'board' : 'enter', to: roles, ...pace };
      if (HAZY.test(land ?? '')) return { deed: 'go', ...pace };
      // Whoever rides into a town is seen as they pass its people.
      if (land && /village|town|city|street|camp|square|arena|market|frontier/.test(land))
        return { deed: told.by.some(id => told.roles[id]!.mount) ? 'go' : 'arrive', ...pace };
      // An open place, neither a room for isInRoom nor one of the buildings named here, is entered
      // without any role to aim at. Indoor places, and an 'into' with no land at all, end in the
      // arrival below.
      if (
        land &&
        !isInRoom(land) &&
        !/room|hall|kitchen|bar|tavern|cave|library|office|shop|store|church|castle/.test(land)
      )
        return { deed: 'enter', ...pace };
      return { deed: 'arrive', ...pace };
    }
    // For 'get' a mere 'on' means getting onto something. For other verbs it may be the ground
    // they walk on, so there it doesn't count.
    const on = rolesAt(told, 'onto', 'up onto', 'on top') ?? (told.verb === 'get' ? rolesAt(told, 'on') : undefined);
    if (on && MOUNT.test(nameOf(told, on)) && nameOf(told, told.by) === 'person') return { deed: 'mount', to: on };
    // Nobody gets onto the roof of these.
    if (on && /^(?:train|tram|bus|airplane)$/.test(nameOf(told, on)) && told.verb === 'get')
      return { deed: 'board', to: on };
    if (on) return { deed: 'hop', way: 'onto', to: on };
    const over = rolesAt(told, 'over', 'above');
    // An owl that flies over somebody crosses the picture.
    if (
      over &&
      FLYING.test(nameOf(told, told.by)) &&
      (told.roles[over[0]!]!.name === 'person' || (told.roles[over[0]!]!.isScenery && told.roles.length > 2))
    )
      return { deed: 'go', way: 'past', to: over, ...pace };
    // Low things are hopped over: one that is 1 high is, one that is 1.4 high isn't, and the
    // sentence goes on to the tests below. What flies has no need to hop.
    if (over && told.roles[over[0]!]!.high < 1.4 && !FLYING.test(nameOf(told, told.by)))
      return { deed: 'hop', way: 'over', to: over };
    // "Runs down the street" is no climb, though it has the same lead as "runs down the hill". The
    // level lands are matched by name and fall through to the tests below.
    const up = at(told, 'up', 'down');
    const isLevel =
      /\b(?:streets?|roads?|highway|motorway|freeway|boulevard|lane|sidewalk|pavement|platform|tunnel|tracks|pier|corridor|hallway|aisle|path|hall|alley|beach|river|halls|avenue|track|runway|carpet)\b/.test(
        up?.meant.land ?? '',
      );
    // The cast leans on the two leads asked for above: lead is 'up' or 'down', and serves as the
    // way.
    if (up && !isLevel && (up.meant.roles.length || up.meant.land))
      return { deed: 'climb', to: up.meant.roles, way: up.lead as 'up', ...pace };
    // This must stay ahead of the two tests for 'off', which would let a rider hop or fall off the
    // horse.
    const down = rolesAt(told, 'off', 'off from', 'down from', 'from');
    // "Gets off his horse": nobody falls.
    if (down && MOUNT.test(nameOf(told, down)) && nameOf(told, told.by) === 'person')
      return { deed: 'alight', to: down };
    const off = at(told, 'off', 'off from');
    // Whoever gets out of a coffin doesn't fall.
    if (off?.meant.roles.length && told.verb === 'get')
      return VEHICLE.test(nameOf(told, off.meant.roles)) || HOLLOW.test(nameOf(told, off.meant.roles))
        ? { deed: 'exit', to: off.meant.roles }
        : { deed: 'hop', way: 'off', to: off.meant.roles };
    // It takes something to fall off. "Runs off" has neither role nor land here and gets to the
    // leaving below.
    if (off && (off.meant.roles.length || off.meant.land)) return { deed: 'fall', way: 'off', to: off.meant.roles };
    if (isAlone(told, 'out')) return { deed: 'exit', ...pace };
    // "Rides away on a horse": the word after 'away' gives a longer lead, so it is looked for by
    // itself beside the lone 'away'.
    const isOff = told.named.some(({ lead }) => /^away (?:on|in|with|together)$/.test(lead));
    if (isOff || isAlone(told, 'away', 'off', 'back')) return { deed: 'leave', ...pace };
    // The empty lead stands for what follows the verb directly. With such an object, 'by' or 'in'
    // isn't the whole of the way, and the sentence goes on.
    if (isAlone(told, 'by', 'past') && !at(told, '')) return { deed: 'go', way: 'past', ...pace };
    if (isAlone(told, 'in', 'along') && !at(told, '')) return { deed: 'arrive', ...pace };
    const flies = told.by.some(id => canFly(told.roles[id]!));
    // For those that can fly, 'over' and 'above' count as passing too; for the rest they have had
    // their chance at the hop further up.
    const passed = rolesAt(told, 'past', 'by', ...(flies ? ['over', 'above'] : []));
    if (passed && told.by.length && !told.by.includes(passed[0]!)) {
      // Whoever is passed is marked with the first passer, while the deed itself is a plain go
      // without a goal.
      for (const id of passed) told.roles[id]!.passedBy = told.by[0];
      return { deed: 'go', ...pace };
    }
    if (at(told, 'past') && flies) return { deed: 'go', ...pace };
    const goal = rolesAt(
      told,
      'to',
      'towards',
      'toward',
      'up to',
      'over to',
      'at',
      'past',
      'up behind',
      'up on',
      'away from',
    );
    // Birds are in the air by that.
    const isFlownOff = goal && at(told, 'away from') && told.by.every(id => canFly(told.roles[id]!)) && told.by.length;
    // The goal is here what they get away from. The count of by is part of the test because
    // every() is true for an empty list, and a sentence without a subject would otherwise take
    // off.
    if (isFlownOff) return { deed: 'soar', to: goal };
    if (goal && !at(told, 'away from') && isPerch(told, goal)) return { deed: 'land', to: goal };
    // One list of leads serves both directions, so 'away from' has to be asked for again to tell
    // leaving from approaching. A goal that starts with one of the subjects is no goal.
    if (goal && !told.by.includes(goal[0]!))
      return { deed: at(told, 'away from') ? 'leave' : 'approach', to: goal, ...pace };
    // The land that is crossed, or an empty text so that the patterns can run on it. 'Cross' takes
    // its land without a preposition, which is why the empty lead is added for that verb.
    const ford = at(told, 'through', 'in', 'across', 'along', ...(told.verb === 'cross' ? [''] : []))?.meant.land ?? '';
    const areSwimming =
      told.verb === 'swim' &&
      told.by.some(id => !SWIMMERS.test(told.roles[id]!.noun) && !/fish|whale|swan|duck/.test(told.roles[id]!.name)) &&
      !told.by.some(id => canFly(told.roles[id]!)) &&
      !/\b(?:underwater|reef|pool)\b/.test(ford);
    // The pose is for those who don't live in the water. A fish, a swan or anybody in a pool swims
    // on to the plain go at the end.
    if (areSwimming) return { deed: 'go', way: 'water', pose: 'swim' };
    // Wading needs living legs, so a boat on a river doesn't get this way. Fliers and swimmers are
    // kept out in the next line, and the verb 'swim' was settled just above.
    const isWading = WATER.test(ford) && told.verb !== 'swim' && told.by.every(id => isAlive(told.roles[id]!.name));
    if (isWading && !told.by.some(id => canFly(told.roles[id]!) || SWIMMERS.test(told.roles[id]!.noun)))
      return { deed: 'go', way: 'water', ...pace };
    return { deed: 'go', ...pace };
  };

/** A bird that comes to a table is on it then. */
const isPerch = (told: Told, goal: readonly number[]) =>
  told.by.length > 0 &&
  told.by.every(id => canFly(told.roles[id]!) && told.roles[id]!.high < 0.45) &&
  PERCHES.test(nameOf(told, goal));
/**
 * It stands below isPerch, which is fine as long as nothing calls that while the module loads: a
 * const can't be read before its line has run.
 */
const PERCHES = /^(?:table|fence|wall|bench|fountain|chair|rock|mailbox|tombstone|barrel|stump|well)$/;
const SWIMMERS =
  /^(?:fish|shark|whale|dolphin|duck|duckling|swan|goose|mermaid|merman|octopus|turtle|seal|otter|diver|swimmer|crocodile|frog)$/;

/** Whoever goes there is seen before that. */
const HAZY = /(?:^| )(?:fog|mist|night|darkness|dark|storm|sunset|sunrise|distance|horizon|smoke)$/;
/**
 * Any name that ends in 'tree' counts, while the others must match as a whole. To go 'into' one of
 * these is a crash, not a way in.
 */
const SOLID =
  /tree$|^(?:oak|pine|palm|fir|birch|willow|snowman|scarecrow|statue|streetlamp|trafficlight|wall|fence|rock|cactus|bookshelf|table|mailbox|mirror|piano|cake)$/;

/** Whatever comes out of these comes out above. */
const VESSEL =
  /^(?:toilet|sink|bathtub|cauldron|pot|teapot|cup|bowl|bottle|jar|vase|lamp|lantern|desklamp|oillamp|well|barrel|basket|bucket|box|carton|gift|egg|tophat|chest|treasure|drawer|logbook|closedbook|suitcase|trashcan|cake|hole)$/;

/** A kite hangs on its string. */
function tethered({ roles, by }: Told, [id]: readonly number[]) {
  // The first kite is tied to the first of by and taken out of any hand. The function returns true
  // even when nothing was tied, so that it can stand as the last condition of an if.
  if (id !== undefined && by.length) Object.assign(roles[id]!, { tether: by[0], heldBy: undefined });
  return true;
}

/** What has wings, or is ridden on such, flies above the ground. */
const aloft = (told: Told, doing: Doing): Doing =>
  doing.deed === 'go' &&
  !doing.way &&
  told.by.length &&
  // "A car flies"
  (canFly(told.roles[told.by[0]!]!) || (told.verb === 'fly' && VEHICLE.test(nameOf(told, told.by))))
    ? { ...doing, way: 'air' }
    : doing;

/**
 * Each row has its verbs, parted by spaces, and one reading. A reading may give one doing, a list
 * of them, an empty list where there is nothing left to play, or undefined where it has no reading
 * to offer.
 */
export const going: readonly Row[] = [
  ['wheelie', told => ({ ...(go(true)(told) as Doing), pose: 'wheelie' })],
  [
    'crawl',
    told => {
      // The pose goes on a plain go and on nothing else: whoever crawls under a bed gets the
      // hiding as go made it.
      const plain = go(false)(told) as Doing | undefined;
      return plain?.deed === 'go' ? { ...plain, pose: 'crawl' } : plain;
    },
  ],
  [
    'walk stomp lumber plod waddle shuffle stroll wander march hike creep sneak tiptoe trudge pace stride limp roam prowl wade step move travel go drift roll',
    told => {
      if (isSkidding(told)) return { deed: 'skid' };
      // "Rolls a ball"
      const [ball] = told.verb === 'roll' ? (object(told) ?? []) : [];
      // Ids are places in roles, so 0 is a good one, and the test has to be against undefined.
      // Something alive isn't pushed and goes on to the readings below.
      if (ball !== undefined && !isAlive(told.roles[ball]!.name)) return { deed: 'push', to: [ball] };
      if (
        told.verb === 'go' &&
        (isAlone(told, 'out') || /^ (?:dark|black|out (?:one|all|again|at once))\b/.test(told.rest)) &&
        told.by.length
      )
        return { deed: 'snuff' };
      // "Steps back": away from the last living role that isn't stepping. If there is nobody,
      // findLastIndex gives -1 and nothing is played.
      if (told.verb === 'step' && isAlone(told, 'back', 'aside')) {
        const other = told.roles.findLastIndex(({ name }, id) => isAlive(name) && !told.by.includes(id));
        return other < 0 ? [] : { deed: 'approach', pose: 'apart', to: [other] };
      }
      // Nobody walks on the water beside a boat.
      const isAfoot = nameOf(told, told.by) === 'person' && !/^(?:drift|travel|go)$/.test(told.verb);
      if (isAfoot && /^(?:rowboat|canoe|sailboat|ship)$/.test(nameOf(told, rolesAt(told, 'next to', 'beside'))))
        return undefined;
      // "Steps on the cat's tail": whoever has it lets everybody know.
      const whose = at(told, 'on', 'onto')?.meant;
      if (told.verb === 'step' && whose?.part && whose.roles.some(id => !told.by.includes(id)))
        return [
          { deed: 'approach', to: whose.roles, pose: 'near' },
          { deed: 'howl', by: whose.roles, to: told.by, feel: 'shout' },
        ];
      const what = told.verb === 'move' ? object(told) : undefined;
      // Size decides how a thing is moved: a box 0.4 high is worked with the hands, a wardrobe 1.8
      // high is pushed.
      if (what) return told.roles[what[0]!]!.high < 0.6 ? { deed: 'work', to: what } : { deed: 'push', to: what };
      return go(false)(told);
    },
  ],
  [
    'run jog sprint flee rush dash gallop trot hurry bolt race scurry speed zoom drive ride cycle sail row paddle steer escape swim ski skate surf skateboard snowboard cross charge storm cruise skid',
    told => fledFrom(told) ?? (isSkidding(told) ? { deed: 'skid' } : go(true)(told)),
  ],
  [
    'fly soar glide flutter swoop flit',
    told => {
      // The wind has it.
      if (told.by.length && told.roles[told.by[0]!]!.wornBy !== undefined && !/\bin the wind\b/.test(told.rest))
        return { deed: 'soar', way: 'past' };
      // With an object it is a kite or a craft that goes up, so the sentence is left for the tests
      // below.
      if (isAlone(told, 'up', 'off', 'away') && !object(told)) return { deed: 'soar' };
      // "Birds fly off the roof": they sit there until then.
      const perch = rolesAt(told, 'off', 'from', 'up from', 'off from')?.[0];
      if (perch !== undefined && told.by.length && told.by.every(id => canFly(told.roles[id]!))) {
        // Small birds, under 0.5, are put on the perch before they soar; bigger ones aren't. A
        // place that they have already is kept.
        for (const id of told.by) if (told.roles[id]!.high < 0.5) told.roles[id]!.on ??= perch;
        return { deed: 'soar' };
      }
      // "Flies around him": and stays there.
      const middle = rolesAt(told, 'around', 'round');
      // One that can fly, or a thing under 0.5 high, is enough. A grown person without wings goes
      // on to the tests below.
      if (middle && told.by.some(id => canFly(told.roles[id]!) || told.roles[id]!.high < 0.5))
        return { deed: 'hover', to: middle };
      // A kite is flown from the ground.
      const kite = object(told);
      // The call to tethered is there for what it does, and comes last so that it ties nothing
      // which the tests before it turn down. The one with the string reaches out while the kite
      // hovers.
      if (kite && !told.roles[kite[0]!]!.mount && tethered(told, kite))
        return [
          { deed: 'pose', pose: 'reach', to: kite },
          { deed: 'hover', by: kite, isMeanwhile: true },
        ];
      // "A boy flies over the town", whatever he does that with.
      if (told.verb === 'fly' && !object(told))
        for (const id of told.by) if (isAlive(told.roles[id]!.name)) told.roles[id]!.isFlying = true;
      // What go decides stands: aloft adds the air to a plain go without a way, and leaves a
      // landing, a climb or an exit as it is.
      return aloft(told, go(true)(told) as Doing);
    },
  ],
  [
    'chase pursue hunt follow',
    told => {
      const trail = object(told);
      // "Chases its own tail": round and round.
      const isOwn = told.named.some(({ lead, meant }) => lead === '' && meant.part === 'tail');
      // The tail isn't given as an object here, which is why it is sought among the named parts
      // under the empty lead.
      if (!trail && isOwn) return { deed: 'turn', pose: 'circle' };
      // Footprints don't run away.
      if (trail && nameOf(told, trail) === 'footprint')
        return [{ deed: 'approach', to: rolesAt(told, 'to', 'towards', 'into', 'up to') ?? trail }];
      // Whoever is followed is taken out of the hole's roles, so that nobody is sent into
      // themselves.
      const hole = rolesAt(told, 'into', 'down', 'through')?.filter(id => !trail?.includes(id));
      // "Follows a rabbit into a hole": first that one, and then whoever is after it.
      if (trail && hole?.length)
        return [
          { deed: nameOf(told, hole) === 'hole' ? 'sink' : 'enter', by: trail, to: hole, isFast: true },
          { deed: nameOf(told, hole) === 'hole' ? 'sink' : 'enter', to: hole, isFast: true },
        ];
      // Without anybody to chase, the verb is read as running, prepositions and all.
      return trail ? { deed: 'chase', to: trail, isFast: true } : go(true)(told);
    },
  ],
  [
    'circle orbit hover float levitate',
    told =>
      isAdrift(told) || isHung(told)
        ? []
        : isAlone(told, 'out')
          ? { deed: 'exit' }
          : SKY.test(landAt(told, 'through', 'into', 'up into') ?? '')
            ? { deed: 'hover' }
            : isAlone(told, 'away', 'off')
              ? { deed: isLight(told) ? 'soar' : 'leave' }
              : isAlone(told, 'up')
                ? { deed: 'soar' }
                : /stairs$/.test(landAt(told, 'down', 'up') ?? '')
                  ? { deed: 'climb', way: at(told, 'down') ? 'down' : 'up', to: [] }
                  : at(told, 'through', 'across', 'along', 'down', 'over')
                    ? aloft(told, floating(told))
                    : { deed: 'hover' },
  ],
  [
    'come arrive approach enter return',
    told => {
      // "Returns the wallet": to whoever is there.
      const back = told.verb === 'return' ? object(told)?.[0] : undefined;
      // Small lifeless things, under 0.6, are handed over. "Returns to the house" has no object
      // and goes on as an arrival.
      if (back !== undefined && told.roles[back]!.high < 0.6 && !isAlive(told.roles[back]!.name)) {
        // The one named with 'to' comes first, and otherwise the first person who isn't returning
        // it. With neither, the gift has no 'to' at all.
        const owner =
          rolesAt(told, 'to') ??
          told.roles.flatMap(({ name }, id) => (name === 'person' && !told.by.includes(id) ? id : []));
        return { deed: 'give', what: back, ...(owner.length && { to: owner.slice(0, 1) }) };
      }
      // This stands before the goal, as "to life" would be looked up under 'to' as well.
      if (told.verb === 'come' && /^ (?:back )?(?:to life|alive)/.test(told.rest)) return { deed: 'dance' };
      const goal = object(told) ?? rolesAt(told, 'to', 'towards', 'up to', 'closer to');
      if (goal && isPerch(told, goal)) return { deed: 'land', to: goal };
      // Both halves are needed to get inside: the verb 'enter' and a thing from this list. "Comes
      // to the house" stops in front of it.
      if (goal)
        return /^(?:cavemouth|house|castle|cottage|cabin|church|castletower|barn|tent|portal)$/.test(
          nameOf(told, goal),
        ) && told.verb === 'enter'
          ? { deed: 'enter', to: goal }
          : { deed: 'approach', to: goal };
      // A plain go becomes an arrival and loses its way and pose. Marks that go has put on the
      // roles, such as passedBy, remain.
      const plain = go(false)(told) as Doing | undefined;
      return plain?.deed === 'go' ? { deed: 'arrive' } : plain;
    },
  ],
  [
    'advance',
    told => {
      const goal = object(told) ?? rolesAt(told, 'on', 'towards', 'to', 'upon');
      // "The soldiers advance on a castle"
      if (goal && !goal.some(id => told.by.includes(id))) return { deed: 'approach', to: goal };
      // rest begins with the space after the verb, and so does the pattern. Without a match, how
      // is undefined, and spreading that below adds nothing.
      const [, how] = /^ (quickly|suddenly|gradually|overhead)\b/.exec(told.rest) ?? [];
      // "Advances gradually" gives the pose 'blinking'. 'Quickly' is taken as pace first and
      // doesn't get to the table of poses.
      return {
        deed: 'advance',
        ...(how === 'quickly'
          ? { isFast: true }
          : how && { pose: { suddenly: 'sudden', gradually: 'blinking', overhead: 'over' }[how] }),
      };
    },
  ],
  ['lag', () => ({ deed: 'lag' })],
  ['rear', () => ({ deed: 'pose', pose: 'rear' })],
  [
    'leave depart exit',
    told => {
      const [what] = object(told) ?? [];
      if (what === undefined) return { deed: 'leave' };
      // "Leaves a baby on the steps"
      if (
        told.roles[what]!.high < 0.5 &&
        !told.by.includes(what) &&
        /^ .* (?:on|in|at|before|outside|under) /.test(told.rest)
      )
        return { deed: 'place', what, to: rolesAt(told, 'on', 'in', 'into') };
      // Scenery is something to go out of. Leaving a person, or a thing that wasn't put down
      // above, is just going away.
      return told.roles[what]!.isScenery ? { deed: 'exit', to: [what] } : { deed: 'leave' };
    },
  ],
  [
    'jump leap hop bound spring pounce vault dive skip bounce',
    told => {
      const pane = rolesAt(told, 'through', 'in through', 'out through', 'out of');
      // Two doings at the same time: they go through, and the pane breaks by nobody's hand. A door
      // is left whole.
      if (pane && /^(?:window|door|mirror)$/.test(nameOf(told, pane)))
        return [
          { deed: 'exit', to: pane, isFast: true },
          ...(nameOf(told, pane) === 'door' ? [] : [{ deed: 'break', by: [], to: pane, isMeanwhile: true } as Doing]),
        ];
      if (isAlone(told, 'out')) return { deed: 'exit', isFast: true };
      // A fish that jumps does so out of the water, and back.
      const isFish = /^(?:fish|dolphin|whale|shark|orca)$/.test(nameOf(told, told.by));
      // The leap in place is for a fish with nothing else named. With a boat or a hoop in the
      // sentence, the tests below decide.
      if (isFish && !told.named.some(({ meant }) => meant.roles.length)) return { deed: 'leap' };
      // "Into her arms"
      const arms = told.named.find(({ lead, meant }) => lead === 'into' && meant.part === 'arms')?.meant.roles;
      if (arms?.length) return { deed: 'hug', to: arms, isFast: true };
      // Off a roof it is a fall, however they turn.
      if (/^ acrobatically\b/.test(told.rest) && !landAt(told, 'off', 'from', 'into', 'off from'))
        return { deed: 'hop', pose: 'flip' };
      if (/\bpuddles\b/.test(told.rest)) return { deed: 'hop', pose: 'puddle' };
      const into = at(told, 'into', 'in');
      const base = rolesAt(told, 'off', 'from', 'off from', 'off of')?.[0];
      // What they jump from is where they stand at first, unless they have a place already. It has
      // to be set before the deed is chosen, as the test for a hug looks at it.
      if (base !== undefined) for (const id of told.by) told.roles[id]!.on ??= base;
      if (
        told.verb === 'dive' &&
        /^(?:submarine|whale|shark|dolphin|fish|turtle)$/.test(nameOf(told, told.by)) &&
        !into
      )
        return { deed: 'sink' };
      if (WATER.test(landAt(told, 'out of', 'from', 'up out', 'up from') ?? ''))
        return nameOf(told, told.by) === 'person' ? { deed: 'emerge', way: 'water', isFast: true } : { deed: 'leap' };
      // A dive needs no water in the sentence: the verb is enough as long as no role is named to
      // dive into.
      if (WATER.test(into?.meant.land ?? '') || (told.verb === 'dive' && !into?.meant.roles.length))
        return { deed: 'dive' };
      const spot = told.named.find(
        ({ lead, meant }) =>
          /^(?:up )?(?:on|onto|in|into)$/.test(lead) && /^(?:lap|shoulder|back|head)s?$/.test(meant.part ?? ''),
      )?.meant;
      // At least one owner of the lap or shoulder must be somebody else. The part itself is handed
      // on as the pose.
      if (spot?.roles.some(id => !told.by.includes(id)))
        return { deed: 'hop', way: 'onto', to: spot.roles, pose: spot.part };
      const onto = rolesAt(told, 'onto', 'on', 'up on', 'up onto', 'into');
      const up = at(told, 'onto', 'on', 'up on', 'up onto', 'to');
      // onto holds roles alone, and a roof that is told as a land has none. So the lead is read a
      // second time, now for its land.
      if (!onto && /^(?:roof|rooftop)$/.test(up?.meant.land ?? '')) return { deed: 'hop', way: 'up' };
      const from = rolesAt(told, 'from', 'off')?.[0];
      if (onto && MOUNT.test(nameOf(told, onto)) && nameOf(told, told.by) === 'person')
        return { deed: 'mount', to: onto };
      if (onto && from !== undefined) for (const id of told.by) told.roles[id]!.on ??= from;
      // Jumping at a person is a hug unless the jumper stands on something. "Jumps off a wall onto
      // a man" has set the wall as their place above, so it goes on and can end as a hop onto him.
      if (onto && told.roles[onto[0]!]!.name === 'person' && !told.roles[told.by[0] ?? onto[0]!]!.on)
        return { deed: 'hug', to: onto, isFast: true };
      if (onto && /(?:roof|rooftop|bridge|cliff|balcony|building)$/.test(landAt(told, 'off', 'from', 'off from') ?? ''))
        return { deed: 'fall', way: 'off', pose: 'onto', to: onto, isFast: true };
      // The preposition makes the difference with a car: into it is boarding, onto it is a hop on
      // the roof.
      if (onto)
        return VEHICLE.test(nameOf(told, onto)) && into
          ? { deed: 'board', to: onto }
          : { deed: 'hop', way: 'onto', to: onto };
      const hoop = rolesAt(told, 'through');
      if (hoop && nameOf(told, hoop) === 'hoop') return { deed: 'hop', way: 'over', pose: 'through', to: hoop };
      const over = at(told, 'over', 'across');
      if (over) return { deed: 'hop', way: 'over', to: over.meant.roles };
      const off = at(told, 'off', 'from', 'off from', 'out of', 'down from');
      // Off a table, and not off a cliff.
      if (off?.meant.roles.length && told.roles[off.meant.roles[0]!]!.high < 1.4)
        return { deed: 'hop', way: 'off', to: off.meant.roles };
      // What is left is high, 1.4 or more, or a land such as a cliff, which has no roles to
      // measure.
      if (off) return { deed: 'fall', way: 'off', to: off.meant.roles, isFast: true };
      const goal = rolesAt(told, 'at', 'to', 'towards');
      return goal ? { deed: 'approach', to: goal, isFast: true, pose: 'leap' } : { deed: 'hop' };
    },
  ],
  [
    'climb scale',
    told => {
      // "Climbs a ladder to a treehouse": that leans there, and is as high.
      const [rung] = object(told) ?? rolesAt(told, 'up', 'on') ?? [];
      const [top] = rolesAt(told, 'to', 'into', 'onto', 'up to') ?? [];
      if (rung !== undefined && /^(?:ladder|rope|post|shipmast)$/.test(told.roles[rung]!.name)) {
        if (top !== undefined) {
          told.roles[rung]!.beside = top;
          // The ladder should reach 0.62 of the top's height, and is not made smaller. For a
          // ladder of 2 and a treehouse of 5 that is 3.1 / 2, a factor of 1.55; for a top of 2 it
          // would be 0.62, so 1 is taken.
          resized(told.roles[rung]!, Math.max(1, (0.62 * told.roles[top]!.high) / told.roles[rung]!.high));
        }
        return { deed: 'climb', way: at(told, 'down') ? 'down' : 'up', to: [rung] };
      }
      const opening = rolesAt(told, 'through', 'in through', 'out through');
      if (opening && /^(?:window|door)$/.test(nameOf(told, opening))) return { deed: 'exit', to: opening };
      // Higher than 0.9 means climbing down from it. Lower things, and whoever climbs under
      // something, are left to go.
      const high = rolesAt(told, 'down from', 'off', 'from');
      if (high && told.roles[high[0]!]!.high > 0.9 && !underneath(told))
        return { deed: 'climb', way: 'down', to: high };
      const plain = go(false)(told) as Doing | undefined;
      if (!plain) return undefined;
      const [tall] = plain.deed === 'exit' ? (plain.to ?? []) : [];
      // Out of the window of a tower there is only one way.
      if (tall !== undefined && told.roles[tall]!.high > 1.4) return { deed: 'climb', way: 'down', to: [tall] };
      // What go found beyond a mere go or hop is kept, such as boarding, hiding or a climb with
      // 'up' or 'down'. Those two are replaced, since the verb says that it is a climb.
      if (plain.deed !== 'go' && plain.deed !== 'hop') return plain;
      // "A tram climbs a steep street": nobody climbs onto anything.
      if (VEHICLE.test(nameOf(told, told.by))) return { deed: 'climb', way: 'up', to: [] };
      const thing = object(told) ?? rolesAt(told, 'up', 'over', 'onto', 'on', 'to', 'into');
      if (at(told, 'over')) return { deed: 'hop', way: 'over', to: thing ?? [] };
      return { deed: 'climb', way: 'up', to: thing ?? [] };
    },
  ],
  [
    'fall drop tumble slip trip stumble topple collapse faint plunge crumble die perish',
    told => {
      // "Her hat falls off": off her head.
      const owner = told.roles[told.by[0] ?? -1]?.wornBy;
      // The deed passes to the wearer and the hat becomes what is dropped. With an empty by, the
      // index -1 finds no role, and the sentence goes on.
      if (owner !== undefined) return { deed: 'drop', by: [owner], what: told.by[0] };
      const what = object(told);
      const below = rolesAt(told, 'on', 'over');
      const isHit = below !== undefined && isAlive(nameOf(told, below));
      // "Drops a book on him" counts as a target because he is alive, and is played as a throw.
      // "Drops a book on the table" has no vessel and stays a drop.
      const vessel =
        told.verb === 'drop' ? (rolesAt(told, 'into', 'in', 'onto') ?? (isHit ? below : undefined)) : undefined;
      if (what && vessel) return { deed: 'throw', what: what[0]!, to: vessel };
      // "Plunges the sword into the water"
      const isDipped =
        told.verb === 'plunge' && !what?.some(id => told.by.includes(id) || isAlive(told.roles[id]!.name));
      if (what && (told.verb === 'drop' || isDipped))
        return WATER.test(landAt(told, 'into', 'in') ?? '')
          ? { deed: 'throw', what: what[0]!, way: 'water' }
          : { deed: 'drop', what: what[0]!, to: what.slice(1) };
      const bed = /^(?:die|perish|faint)$/.test(told.verb) ? rolesAt(told, 'in', 'on') : undefined;
      if (bed && nameOf(told, bed) === 'bed') {
        // The bed is written on the roles, so what is left to play is the feeling.
        for (const id of told.by) Object.assign(told.roles[id]!, { on: bed[0], isAsleep: true });
        return { deed: 'feel', feel: 'asleep' };
      }
      // With their head on what they have read.
      const desk = /^ asleep/.test(told.rest) ? (rolesAt(told, 'over', 'at', 'on') ?? []) : [];
      if (/^(?:logbook|bookstack|closedbook|desk|laptop|computer|table|letter|typewriter)$/.test(nameOf(told, desk)))
        return [
          { deed: 'work', pose: 'play', to: desk },
          { deed: 'feel', feel: 'asleep' },
        ];
      // Falling asleep and collapsing share the seat below: whoever does either on a chair is set
      // down on it and sleeps there.
      const isSpent = /^ asleep/.test(told.rest) || /^(?:collapse|faint|die)$/.test(told.verb);
      const seat = isSpent ? rolesAt(told, 'on', 'in', 'onto', 'into') : undefined;
      if (seat && /^(?:throne|chair|armchair|bench|rockingchair|wheelchair)$/.test(nameOf(told, seat))) {
        for (const id of told.by) Object.assign(told.roles[id]!, { on: seat[0], isSitting: true });
        return { deed: 'feel', feel: 'asleep' };
      }
      // Nobody falls asleep standing.
      if (/^ asleep(?: (?:and|while|as)\b|[.,;]|$)/.test(told.rest) && nameOf(told, told.by) === 'person') {
        // A rider stays in the saddle; the others sit down. This holds where the sentence breaks
        // off or goes on with a clause after 'asleep', as a place named there is read in the next
        // test.
        for (const id of told.by) if (!told.roles[id]!.mount) told.roles[id]!.isSitting = true;
        return { deed: 'feel', feel: 'asleep' };
      }
      if (/^ asleep/.test(told.rest))
        return { deed: 'pose', pose: 'lie', feel: 'asleep', to: rolesAt(told, 'on', 'in', 'at') };
      if (WATER.test(at(told, 'into', 'in', 'in to', 'down into')?.meant.land ?? ''))
        return { deed: 'fall', way: 'water' };
      // "Opens a door and a skeleton falls out"
      if (isAlone(told, 'out')) return [{ deed: 'exit' }, { deed: 'fall', way: 'down' }];
      // "A piano falls on him"
      const hit = at(told, 'on', 'onto', 'down on', 'down onto', 'upon', 'on top', 'over')?.meant.roles;
      const isThing = told.by.length > 0 && !isAlive(nameOf(told, told.by));
      // "Slips on a peel", "falls into a bush": there.
      const there = /^(?:slip|trip|stumble)$/.test(told.verb) ? hit : rolesAt(told, 'in', 'into');
      const isTub =
        there &&
        /^(?:bathtub|fountain|barrel|bucket|cauldron|trashcan|carton|basket|fishbowl)$/.test(nameOf(told, there));
      if (isTub) return { deed: 'hop', way: 'onto', to: there };
      // They walk up to it and then go down there, so it has to be lower than 1.3 and not alive.
      // Things that fall are kept out, as they don't walk up to anything.
      if (!isThing && there?.length && told.roles[there[0]!]!.high < 1.3 && !isAlive(nameOf(told, there)))
        return [
          { deed: 'approach', to: there, pose: 'near' },
          { deed: 'fall', way: 'down', ...(told.verb === 'slip' && { pose: 'slip' }) },
        ];
      // A thing comes down on whoever is below. Someone alive who falls on somebody isn't caught
      // here and goes on to the readings of 'off'.
      if (hit?.length && isThing && !hit.some(id => told.by.includes(id)))
        return { deed: 'fall', way: 'onto', to: hit };
      const off = at(told, 'off', 'from', 'over', 'out of', 'down from', 'off from', 'down');
      // Over a dog that lies in the way.
      if (/^(?:trip|stumble|slip)$/.test(told.verb) && off?.lead === 'over' && off.meant.roles.length) {
        // Their own suitcase stands in their way, too.
        for (const id of off.meant.roles) told.roles[id]!.heldBy = undefined;
        return [
          { deed: 'approach', to: off.meant.roles },
          { deed: 'fall', way: 'down' },
        ];
      }
      // Nothing that was built turns over as a whole.
      if (!off && told.verb === 'collapse' && told.by.length && BUILT.test(nameOf(told, told.by)))
        return { deed: 'break', by: [], to: told.by };
      if (SKY.test(off?.meant.land ?? '')) return { deed: 'fall', way: 'air' };
      // From the ceiling, 'drop' is a landing on one's feet and 'fall' is a fall; both come
      // through the air.
      if (off?.meant.land === 'ceiling') return { deed: told.verb === 'drop' ? 'land' : 'fall', way: 'air' };
      if (off && MOUNT.test(nameOf(told, off.meant.roles)) && nameOf(told, told.by) === 'person')
        return { deed: 'alight', pose: 'lie', to: off.meant.roles };
      // The last resort: 'off' if there is a role or a land to fall from, and otherwise straight
      // down. Fainting and dying leave them asleep as well.
      return {
        deed: 'fall',
        ...(/^(?:faint|collapse|die|perish)$/.test(told.verb) && { feel: 'asleep' as const }),
        way: off && (off.meant.roles.length || off.meant.land) ? 'off' : 'down',
        to: off?.meant.roles,
      };
    },
  ],
  [
    'rise ascend emerge surface',
    told => {
      // Rising from a seat goes first, because 'from' would be taken for a place to emerge from
      // below.
      const stood = offSeat(told);
      if (stood) return stood;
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
      // Out of fog or a forest one comes from the back of the picture. 'Over' is left out, since
      // what rises over the woods goes up and isn't among them.
      if (
        /\b(?:fog|mist|smoke|dark|darkness|shadows?|forest|woods?|trees|storm|night)$/.test(land) &&
        out?.lead !== 'over'
      )
        return { deed: 'arrive', way: 'back' };
      if (out?.meant.roles.length && nameOf(told, out.meant.roles) === 'coffin')
        return { deed: 'exit', to: out.meant.roles };
      if (out?.meant.roles.length && nameOf(told, out.meant.roles) === 'tombstone')
        return { deed: 'emerge', way: 'ground', to: out.meant.roles };
      if (SKY.test(land) || FLYING.test(nameOf(told, told.by)) || isAlone(told, 'up')) return { deed: 'soar' };
      // With no place named, a person who rises simply gets up. With one, they go on to the line
      // below.
      if (nameOf(told, told.by) === 'person' && !out) return { deed: 'stand' };
      // 'Emerge' from a place that isn't earth is an arrival from the back. 'Rise' and the others
      // in this row come out of the ground.
      return told.verb === 'emerge' && out && !EARTH.test(land)
        ? { deed: 'arrive', way: 'back' }
        : { deed: 'emerge', way: 'ground' };
    },
  ],
  [
    'lower',
    told =>
      object(told) && !told.by.includes(object(told)![0]!)
        ? undefined
        : { deed: 'land', pose: 'rope', to: at(told, 'onto', 'on', 'down onto', 'to', 'towards', 'over')?.meant.roles },
  ],
  ['balance', told => go(false)(told)],
  ['launch lift-off', () => ({ deed: 'soar' })],
  [
    'land touch alight',
    told => {
      if (told.verb === 'touch' && object(told)) return { deed: 'work', to: object(told) };
      if (told.verb === 'touch' && told.named.some(({ meant }) => meant.roles.length))
        return { deed: 'work', to: told.named.find(({ meant }) => meant.roles.length)!.meant.roles };
      // "Lands on his shoulder": the part leads to its owner, who is put before the roles found by
      // the prepositions below.
      const perch = told.named.find(({ lead, meant }) => lead === 'on' && meant.part && meant.roles.length);
      // "In front of a house": and not on its roof.
      const [near] = rolesAt(told, 'beside', 'before', 'near', 'by', 'behind') ?? [];
      // Nothing stands beside a backdrop, so that is passed over. A neighbour set earlier is kept.
      if (near !== undefined && !told.roles[near]!.isBackdrop)
        for (const id of told.by) told.roles[id]!.beside ??= near;
      return {
        deed: 'land',
        to: perch?.meant.roles ?? rolesAt(told, 'on', 'onto', 'on top', 'in'),
      };
    },
  ],
  ['sink drown', () => ({ deed: 'sink' })],
  [
    'descend',
    told => {
      // One flier among them is enough for all to land. Everybody else climbs down, with an empty
      // 'to' when no object is named.
      const isFlier = told.by.some(id => canFly(told.roles[id]!));
      if (SKY.test(landAt(told, 'from', 'out of', 'down from') ?? '') || isFlier)
        return { deed: 'land', to: rolesAt(told, 'on', 'onto') };
      return { deed: 'climb', way: 'down', to: object(told) ?? [] };
    },
  ],
];
