import { skullOf } from '../drawing/dressing';
import { movers } from '../drawing/habits';
import { phrasesOf } from '../drawing/phrases';
import { drawnAs, isNoun } from '../drawing/reading';
import { places } from '../drawing/words';
import { clausesIn } from './clauses';
import { type Act, BIRDS, type Deed, isHandling } from './deeds';
import { ordinalsIn } from './ordinals';
import { inKnownWords } from './synonyms';
import { forms, moods, wayOf } from './verbs';
import { worded } from './wording';

/** Who does what in a film, and what a picture shows of it. */

export interface Doing {
  acts: Act[];
  /** What is done here by verbs that nobody knows. */
  strange: string[];
  /** Whoever would do something here, if anybody could draw them. */
  lost: string[];
  /** The same as a picture can show it. */
  seen: string;
}

/** What moves by itself, and is nobody. */
const NATURE =
  /^(?:lights?|sunlight|steam|smoke|sparks?|seeds?|rain|raindrops|snow|snowflakes|dust|hills?|fields|leaves|water|waves?|wind|clouds?|storms?|mist|fog|petals?|embers|bubbles|flames?|fire|music|shadows?|scenery|landscape|world|tears?|camera|sun|moon|stars?|night|day|darkness|dawn|sunset|sunrise|hair|lightning|thunder|grass|curtains?|ocean|sea|river)$/;

/** The things that words name, as they are drawn. */
const thingsIn = (text: string) =>
  phrasesOf(text.split(/[.;:,]/)[0]!, tokens => tokens.some(isNoun)).flatMap(({ tokens }) => {
    const name = tokens.map(drawnAs).findLast(Boolean);
    return name && name !== 'person' ? name : [];
  });

/** Of two or three everybody is seen. */
const MANY =
  /^(?!.*\b(?:two|three|four|both|couple|pair|twins?|friends|parents|kids|children|lovers|and|people)\b).*\b\p{L}+(?:[^s]s|men)$/iu;
const ONE_PERSON =
  /^(?:an?|the|my|his|her|little|old|young) (?!couple|pair|group|crowd|family|band)(?!.*\b(?:and|two|three|they|both|people)\b)/i;

/** Others fight with their fists. */
const ARMED =
  /\b(?:swords?|duel|knights?|samurais?|vikings?|pirates?|warriors?|gladiators?|soldiers?|elf|elves|dragons?|monsters?|orcs?|trolls?|demons?|zombies?|skeletons?|heroe?s?|princess|prince|king|queen)\b/i;
const BOWMEN = /\b(?:bows?|arrows?|archers?|elf|elves|robin hood|hunters?|amazon)\b/i;
const MAGES = /\b(?:wizards?|witch(?:es)?|mages?|sorcerers?|sorceress(?:es)?|warlocks?|magicians?)\b/i;
const GUNMEN = /\b(?:cowboys?|gunslingers?|sheriffs?|outlaws?|gangsters?)\b/i;
/** Whose name nobody knows, and who does something as people do. */
const AGENT = /(?:er|or|ist|ian|eer|man|woman|men|women|ling|ster)s?$/;
/** What the wish calls itself: "movie trailer:", "make a video of". */
const FORM =
  /^\s*(?:please )?(?:(?:make|create|generate|show|film)(?: me)? )?(?:an? )?(?:(?:short|movie|film|official|epic|cinematic|video) )*(?:trailer|teaser|film|video|movie|clip|animation|scene)\b(?: (?:of|for|about|where|in which|with))?[:,]?\s*/i;

export function doingIn(given: string): Doing {
  const text = inKnownWords(given.replace(FORM, '')) || given;
  const acts: (Act & { isNature?: boolean })[] = [];
  const strange: string[] = [];
  const lost: string[] = [];
  const stranger: string[] = [];
  let seen = '';
  let end = 0;
  const ordinals = ordinalsIn(text);
  let lastObject: string | undefined;
  /** What "it" means there. */
  const lastThing = (at: number, except?: string) =>
    (text.slice(0, at).match(/\p{L}+/gu) ?? [])
      .map(word => drawnAs(word.toLowerCase()))
      .findLast(name => name && name !== 'person' && name !== except);
  for (const clause of clausesIn(text, forms)) {
    const { verb, who, rest, from, to, pronoun } = clause;
    // "The train leaves, he runs after it": the train does not.
    const head =
      pronoun && pronoun !== 'they' && drawnAs(clause.head) !== undefined && !isAlive(drawnAs(clause.head)!)
        ? pronoun
        : clause.head;
    const isMeanwhile = /\b(?:while|as|with)\b[^,.;]*$/i.test(text.slice(end, from));
    const way = wayOf(verb, rest);
    const isNature = NATURE.test(head);
    if (!way && !clause.isStrange) continue;
    const taken = way?.taken?.[0] ?? '';
    const shown = (
      isNature && !/^(?:surge|break)$/.test(way?.deed ?? '')
        ? ''
        : (way?.seen ?? (TO_THING.test(text.slice(to + taken.length)) ? 'and' : ''))
    ).replace(/\$(\d)/g, (_all, i) => way?.taken?.[Number(i)] ?? '');
    // A bus that drives is no driver, and what a tree falls on stands beside it.
    const isOnThing =
      shown === 'on' && /^(?:fall|drop)$/.test(way?.deed ?? '') && thingsIn(rest).some(name => !SOFT.test(name));
    // "Digs a treasure chest": both of them are there.
    const joined =
      shown === '' && way?.deed && !isNature && TO_THING.test(text.slice(to + taken.length))
        ? 'and'
        : isOnThing
          ? 'and'
          : shown === 'driving' && drawnAs(clause.head) !== 'person'
            ? ''
            : shown;
    // Whoever rides sits on something.
    const isMounted =
      verb === 'ride' && !/\b(?:on|in) /.test(who) && !TO_THING.test(text.slice(to)) && drawnAs(head) === 'person';
    seen += `${text.slice(end, from)}${isMounted ? 'riding a horse' : joined} `;
    end = to + taken.length;
    // Somebody whom no table lists is somebody all the same.
    if (!drawnAs(head) && AGENT.test(head)) stranger.push(head);
    const told = way?.deed ?? (clause.isStrange ? strangeDeed(rest) : undefined);
    if (!told) {
      if (clause.isStrange && drawnAs(head)) strange.push(text.slice(from, to));
      continue;
    }
    const own =
      head === 'who' || /^(?:he|she|they|one|everybody|everyone|somebody|someone)$/.test(head)
        ? 'person'
        : head === 'it' || (pronoun && lastObject && HAPPENING.test(verb))
          ? (lastObject ?? lastThing(from))
          : (drawnAs(head) ?? (HUGE.test(head) ? 'person' : undefined));
    const by = own ?? (isNature ? undefined : thingsIn(who)[0]);
    // What has no lid and no leaf opens by being there.
    const isArrived = acts.some(
      one => one.by !== 'person' && (ARRIVING.has(one.deed) || (one.deed === 'open' && one.by === one.thing)),
    );
    const first = told === 'alight' && !isArrived && !/^and a /.test(shown) ? 'come' : told;
    const done = OTHERWISE[first]?.find(({ who }) => who.test(by ?? ''))?.deed ?? first;
    // "Runs to his owner": that is where it ends.
    const met = /^(?:go|walk)$/.test(done) ? TO_SOMEBODY.exec(rest)?.[1]?.toLowerCase() : undefined;
    const isMet = met !== undefined && isAlive(drawnAs(met) ?? '');
    const isDropped = done === 'fall' && by !== undefined && !isAlive(by) && !TALL.test(by);
    const deed =
      done === 'open' && by && by !== 'person' && !TO_THING.test(rest) && !OPENING.test(by)
        ? 'appear'
        : isDropped
          ? 'drop'
          : isMet
            ? 'charge'
            : done;
    const objects: string[] =
      isHandling(deed) || TWOFOLD.has(deed)
        ? thingsIn(`${shown} ${text.slice(end, to + rest.length)}`.split(BESIDE)[0]!)
        : [];
    // A child is carried out of a house, and not the house.
    const [borne] = BEARING.has(deed)
      ? [...rest.matchAll(/\p{L}+/gu)].filter(([word]) => drawnAs(word.toLowerCase()))
      : [];
    if (borne && drawnAs(borne[0].toLowerCase()) === 'person') objects.unshift('person');
    // Who is fed is alive, whatever they sit on.
    if (deed === 'feed') objects.sort((a, b) => Number(movers.has(b)) - Number(movers.has(a)));
    // "From the shelf onto the desk": where it leads to is what counts.
    if (deed === 'onto' && way?.taken?.[1]) objects.reverse();
    const [thing = /^ ?(?:it|them)\b/.test(rest) && isHandling(deed) ? lastThing(from, by) : undefined, ...more] =
      objects;
    const other = more.find(name => name !== thing);
    lastObject =
      (deed === 'pour' ? other : thing) ??
      (deed === 'knock' ? thingsIn(way?.taken?.[1] ?? '')[0] : undefined) ??
      lastObject;
    const { pose } = way ?? {};
    const mood = way?.taken?.[1]?.toLowerCase() ?? '';
    const feel = way?.feel ?? (deed === 'feel' ? moods.get(mood) : undefined);
    // "Off his old helmet": which it is.
    const tool =
      (deed === 'fight'
        ? GUNMEN.test(text)
          ? 'gun'
          : MAGES.test(text)
            ? 'magicwand'
            : ARMED.test(text)
              ? 'sword'
              : undefined
        : undefined) ??
      way?.tool ??
      (deed === 'shoot' && !BOWMEN.test(text) ? 'gun' : undefined) ??
      (deed === 'bare' || deed === 'dress' ? way?.taken?.[1]?.toLowerCase() : undefined);
    const isPerson = !by && !isNature && (!head || AGENT.test(head) || deed === 'feel');
    const doer = isPerson ? 'person' : by;
    if (
      !doer &&
      !isNature &&
      !HUGE.test(head) &&
      !places.has(head) &&
      !/^(?:something|nothing|everything|all|both|one|it)?$/.test(head)
    )
      lost.push(who);
    if (/^(?:lightning|bolt|thunderbolt)$/.test(head) && /^(?:strike|hit|split)$/.test(verb)) {
      const [struck] = thingsIn(rest);
      if (struck) acts.push({ deed: 'struck', by: struck });
      continue;
    }
    // "Light comes out of it"
    if (
      /^(?:light|lights|glow|sparkles|magic)$/.test(head) &&
      /^(?:come|shine|pour|burst|stream|emerge|escape)$/.test(verb)
    ) {
      const source = thingsIn(rest)[0] ?? lastThing(from);
      if (source) acts.push({ deed: 'glow', by: source });
      continue;
    }
    if (deed === 'hatch') {
      if (doer) acts.push({ deed: 'become', by: 'egg', thing: doer });
      continue;
    }
    if (deed === 'break' && thing) {
      // Somebody strikes it, or a storm does; it breaks by itself.
      if (doer && doer !== thing) acts.push({ deed: 'rap', by: doer, thing });
      acts.push({ deed: 'break', by: thing });
      continue;
    }
    const nth =
      doer === 'person' && !/ and /.test(who)
        ? ordinals.of(
            /^(?:the )?one\b(?! (?!of)\p{L})/iu.test(who) ? 'one' : pronoun === 'they' ? '' : (pronoun ?? head),
            from,
          )
        : undefined;
    // "Into a prince"
    const goal =
      deed === 'become' && !thing
        ? [...rest.matchAll(/\p{L}+/gu)].find(([word]) => drawnAs(word.toLowerCase()) === 'person')
        : undefined;
    if (goal) {
      const toNth = ordinals.of(goal[0].toLowerCase(), to + goal.index) ?? 0;
      acts.push({ deed, by: doer, thing: 'person', toNth, ...(nth !== undefined && { nth }) });
      continue;
    }
    acts.push({
      ...(nth !== undefined && { nth }),
      ...(isMeanwhile && { isMeanwhile }),
      deed: /^eyes?$/.test(head) && deed === 'glow' ? 'glare' : fitting(deed, thing),
      by: /^eyes?$/.test(head) ? 'person' : doer,
      ...(doer === 'person' && deed !== 'cheer' && ONE_PERSON.test(who) && { isOne: true }),
      ...(doer === 'person' && MANY.test(who) && { isMany: true }),
      ...((thing ?? (deed === 'open' && by !== 'person' ? by : undefined)) && { thing: thing ?? by }),
      ...(other && { other }),
      ...(feel && { feel }),
      ...(pose && { pose }),
      ...(tool && { tool }),
      ...(isNature && { isNature }),
    });
    // "A dog and a cat dance": each of them does.
    const isPair = / and /.test(who) && !isHandling(deed);
    for (const name of isPair ? new Set([...thingsIn(who), ...(ordinals.isIn(who) ? ['person'] : [])]) : [])
      if (name !== doer) acts.push({ ...acts.at(-1)!, by: name, isMeanwhile: true });
  }
  seen += text.slice(end);
  // "Sweat flies": nobody else does it in its place.
  const isSure = acts.some(({ by }) => by);
  const told = acts
    .filter(({ by }) => by || !isSure)
    .filter(({ isNature, deed }) => !isNature || deed === 'surge')
    .map(({ isNature: _, ...act }) => act);
  for (const [i, act] of told.entries()) {
    // What is made of milk is made in the cup.
    if (act.deed === 'form') act.other = told[i - 1]?.other ?? told[i - 1]?.thing;
    // Whoever has got into a taxi drives away with it.
    if (act.deed === 'board' && act.thing)
      for (const later of told.slice(i + 1))
        if (later.by === act.by && /^(?:go|away|rise|land|crash)$/.test(later.deed)) {
          later.by = act.thing;
          delete later.nth;
          delete later.isOne;
        }
    // Whoever does something else after it is still to be seen.
    const isLast = !told.slice(i + 1).some(one => one.by === act.by && one.nth === act.nth);
    if (act.deed === 'away' && !isLast) act.deed = 'go';
    // Whoever stumbles has let go of it before they lie there.
    const next = told[i + 1];
    if (act.deed === 'fall' && next?.deed === 'release' && next.by === act.by) told.splice(i, 2, next, act);
    // A train that only stops has come from somewhere.
    if (act.deed === 'stop' && told.length === 1) act.deed = 'come';
  }
  // Whoever steals something goes away with it.
  const isStolen = told.some(({ deed }) => deed === 'take');
  return {
    acts: mainOf(isStolen ? told.filter(({ deed }) => !['go', 'walk', 'away'].includes(deed)) : told),
    strange,
    lost,
    seen:
      worded(isStolen ? seen.replace(/\bfrom (?=(?:an?|the)\b)/, 'on ') : seen, told[0]?.by === 'person', stranger) ||
      text,
  };
}

/** Whoever gets off had to come with something. */
const ARRIVING = new Set<Deed>(['land', 'stop', 'come', 'go', 'rise']);
const WAYS_THERE = new Set<Deed>(['go', 'walk', 'come', 'land', 'look', 'approach']);
const WITH_FIRE = /^(?:fireplace|campfire|candle|torch|oven|lantern)$/;
/** Somebody, however large. */
const HUGE = /^(?:giant|giantess|hero|superhero|villain|crowd|family|killer|stranger|figure)s?$/;
/** These fall over. */
const TALL = /tree$|^(?:oak|fir|willow|ladder|lamp|streetlamp|statue|scarecrow|snowman|bookshelf|wardrobe)$/;
const TO_SOMEBODY =
  /^ (?:up |over |happily |slowly )?(?:to|towards?) (?:an?|the|his|her|its) (?:[\p{L}-]+ )?(\p{L}+)(?=$|[,.;]| )/iu;
/** What plants and things do, and not whoever cares for them. */
const HAPPENING = /^(?:grow|bloom|blossom|sprout|break|shatter|burn|melt|glow|shine|explode|sink)$/;
const SOFT = /^(?:sofa|bed|armchair|chair|bench|table|rug|throne|horse)$/;
const isAlive = (name: string) => name === 'person' || skullOf(name) !== undefined;
const BUILT =
  /^(?:house|hut|cottage|castle|castletower|tower|skyscraper|barn|church|temple|bridge|lighthouse|windmill|tent|pyramid|statue)$/;
/** The same verb is something else where somebody else does it. */
const OTHERWISE: Partial<Record<Deed, readonly { who: RegExp; deed: Deed }[]>> = {
  swim: [
    { who: /^(?:duck|mallard|swan|goose|flamingo)$/, deed: 'go' },
    { who: BIRDS, deed: 'land' },
  ],
  dive: [
    { who: BIRDS, deed: 'land' },
    { who: /^(?:submarine|fish|shark|turtle|seahorse)$/, deed: 'swim' },
  ],
  climb: [{ who: /^person$/, deed: 'rouse' }],
  burn: [{ who: WITH_FIRE, deed: 'glow' }],
  jump: [{ who: /^(?:dolphin|whale|fish|shark)$/, deed: 'breach' }],
  work: [{ who: /^(?!person$|robot$)\w+$/, deed: 'burrow' }],
  burst: [{ who: /^volcano$/, deed: 'erupt' }],
  surge: [{ who: /./, deed: 'crash' }],
  fight: [{ who: /^(?:comet|rock|rocket|car|truck|bus|train|ship|boat|airplane|ball|football)$/, deed: 'crash' }],
  fall: [{ who: BUILT, deed: 'collapse' }],
  break: [{ who: BUILT, deed: 'collapse' }],
  hover: [{ who: /^(?:airballoon|balloon|airship|ship|sailboat|rowboat|duck|swan|leaf)$/, deed: 'go' }],
};

/** A river is no thing to leap over, and still one leaps; a mountain none to hold on to. */
const fitting = (deed: Deed, thing?: string): Deed =>
  thing ? (deed === 'open' && thing === 'umbrella' ? 'raise' : deed) : (ALONE[deed] ?? deed);
const ALONE: Partial<Record<Deed, Deed>> = { over: 'jump', scale: 'walk', eat: 'graze', off: 'jump' };

/** One moment is seen well, and not many badly: who only looks on has nothing to do of their own. */
function mainOf(acts: Act[]): Act[] {
  const freed = acts.flatMap(({ deed, thing }) => (deed === 'release' || deed === 'throw' ? (thing ?? []) : []));
  const own = acts.filter(({ by, deed }, i) => {
    const isAgain = i > 0 && acts[i - 1]!.deed === deed && acts[i - 1]!.by === by;
    const next = acts[i + 1];
    // "Walks to the door and opens it": the way there is soon told.
    // Whoever comes out of a cave isn't seen before.
    const isHidden = acts[i + 1]?.by === by && acts[i + 1]?.deed === 'exit';
    const isWay = WAYS_THERE.has(deed) && next !== undefined && next.by === by && isHandling(next.deed);
    return !isAgain && !isWay && !isHidden && !(freed.includes(by ?? '') && !/^(?:become|break|burst)$/.test(deed));
  });
  const busy = own.filter(({ deed, by }) => deed !== 'look' || by !== 'person');
  return busy.length ? busy : own;
}

const OPENING =
  /^(?:door|wardrobe|fridge|window|cage|phonebox|mailbox|treasure|box|carton|gift|logbook|letter|suitcase|backpack|handbag|bottle|jar|coffin|oven|safe|shell|umbrella|castle|barn|barrel|basket)$/;
const BESIDE =
  /(?<=\S) (?:by|near|under|beside|next to|behind|in front of|during|at|while|before) (?=an? |the |his |her )/i;
const TO_THING = /^ (?:an?|the|his|her|its|their|my|some|two|three|four|one|another)\b/i;
/** Whatever it is called: somebody works on a thing, or is on the way somewhere. */
const strangeDeed = (rest: string): Deed | undefined =>
  TO_THING.test(rest)
    ? 'work'
    : /^ (?:through|along|across|over|down|up|into|towards?|past|around|out of)\b/.test(rest)
      ? 'go'
      : undefined;

/** These are done to people as well. */
const BEARING = new Set<Deed>(['carry', 'push', 'drag', 'catch', 'chase']);
/** Done with or to a thing, though not in anybody's hands. */
const TWOFOLD = new Set<Deed>(
  'alight board crash charge chase wield become look fight shoot perform rouse sleep break'.split(' ') as Deed[],
);
