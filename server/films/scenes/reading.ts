import { skullOf } from '../../drawing/dressing';
import { hasHome, homeOf } from '../../drawing/habits';
import { drawnAs, read } from '../../drawing/reading';
import { lands as homelands, places, workplaces } from '../../drawing/words';
import { filled } from '../../language/filled';
import { clausesIn, formsOf } from '../clauses';
import { type Cast, createCast, isLooks, isWorn, type Referent } from './cast';
import { type Doing, doingsOf, FLYING, MOUNT, type Told, VEHICLE, verbs, WATER } from './doings';
import { type Phrase, phrasesIn } from './phrases';
import type { Beat, Deed, Ground, Role, Script } from './script';
import { type Done, settledIn } from './settling';

/** Reads a wish as a film: who and what there is, where, and what happens one after the other. */

const forms = formsOf(verbs);
/** What is drawn under another name. */
const SAME: readonly (readonly [RegExp, string])[] = [
  [/\b(?:sea (?:serpent|monster|snake)|leviathan)s?\b/gi, 'sea snake'],
  [/\b(?:small|little|old|quiet|sleepy|tiny|medieval) (?:town|city)\b/gi, 'village'],
  [/\b(an?|the) ((?:[\w-]+ )?)(?:rider|horseman)\b/gi, '$1 $2knight on a horse'],
  [/\bfull moon\b/gi, 'moon'],
  [
    /\b(?:jump|leap|hop)(s|ing)? from (?:one )?(?:roof(?:top)?|building) to (?:another|the next|roof(?:top)?|building)\b/gi,
    'run$1 across the rooftops',
  ],
  [/\b(?:dead )?(?:body|corpse)\b(?! of)/gi, 'dead man'],
  [/\b(?:call|phone)(s|ing)? (?:the police|911|for help|an ambulance|somebody|someone)\b/gi, 'talk$1 with a phone'],
  [
    /\b((?:the|an?|his|her) (?:[\w-]+ )?[\w-]+)['’]s eyes (?:turn|glow|light up|become|flash|shine)(?:s|ing)?(?: (?:red|green|blue|yellow|white|bright))?\b/gi,
    '$1 glares',
  ],
  [/\b(the|a) giant(?= \p{L}+s\b)/giu, '$1 giant ogre'],
  [
    /\b(?:at|behind) the (?:wheel|helm) of (?:an?|the|his|her) (?:\w+ )?(?:air)?(?:ship|boat)\b/gi,
    'beside a wheel on the deck of a ship',
  ],
  // Seen from outside.
  [
    /\b(at|before|outside|towards?|to|in front of) (an?|the|his|her) (?:\w+ )?(?:hotel|school|museum|hospital|office|apartment)\b/gi,
    '$1 $2 house',
  ],
  [/\bwindow ?-?(?:sill|ledge)\b/gi, 'windowsill'],
  // "A bear and her cub"
  [
    /\b(bear|wolf|lion|lioness|tiger|fox|leopard|panther|cat|dog)\b([^,.;]{0,20}?) and (?:her|his|its) (?:little |small |baby )?(?:cub|pup|kit|kitten|puppy|baby)\b/gi,
    '$1$2 and a little $1',
  ],
  [/\bmy (?:main )?(?:character|hero|heroine|oc|protagonist) (?=\p{Lu})/gu, ''],
  [/\bcatch(?:es|ing)? (?:on )?fire\b/gi, 'burns'],
  // Which of them it is, and nothing that is done.
  [/ (?:who|that|which) (?:was|were|is|are|had been|has been) \w+(?: (?:behind|alone|there|away))?\b/gi, ''],
  [/\btoy (?=robots?|cars?|trains?|soldiers?|ships?|dragons?)/gi, 'little '],
  [/\bsnow ?balls?\b/gi, 'white ball'],
  [/\btown ?square\b/gi, 'town'],
  [/\b(?:tower|castle) windows?\b/gi, 'tower'],
  [/\bwindows? of (?:an?|the|her|his) (?=(?:\w+ )?(?:tower|castle|house)\b)/gi, ''],
  [/\bempty room\b/gi, 'studio'],
];
/** Nobody does more than begin with it: "starts to cry". */
const BEGINS = /^(?:start|begin|try|keep|continue|stop|seem)$/;
const RIDING =
  /^(?:ride|row|sail|drive|paddle|steer|cycle|fly|gallop|race|speed|cross|escape|flee|cruise|sit|travel|go|come|arrive|float|drift|run)$/;
/** So much more time than others take these. */
const LONG: Partial<Record<Deed, number>> = {
  go: 1.5,
  chase: 2,
  approach: 1.2,
  fight: 1.5,
  dance: 1.6,
  perform: 1.6,
  throw: 1.2,
  feel: 0.9,
  look: 0.8,
  glow: 0.8,
};

export function scriptOf(told: string, seed: number): Script {
  const text = SAME.reduce(
    (all, [words, known]) => all.replace(words, (...found) => filled(known, found as string[])),
    told,
  );
  const cast = createCast(seed);
  const { roles } = cast;
  const clauses = clausesIn(text, forms).filter(({ verb }) => !BEGINS.test(verb));
  const phrases = dressed(phrasesIn(text, at => clauses.some(({ from, to }) => at >= from && at < to)));
  const omitted: string[] = [];
  const doings: Done[] = [];
  let subject: readonly number[] = [];
  let next = 0;

  /** Whoever is named before that place in the text. */
  const upTo = (end: number, by: readonly number[]) => {
    const found: (Phrase & { meant: Referent })[] = [];
    while (next < phrases.length && phrases[next]!.from < end) {
      const phrase = phrases[next++]!;
      const meant = cast.meant(phrase, by);
      if (meant.strange) omitted.push(meant.strange);
      found.push({ ...phrase, meant });
      const before = found.at(-2)?.meant.roles ?? by;
      related(cast, phrase, meant, before, by);
    }
    return found;
  };

  for (const [i, clause] of clauses.entries()) {
    const { verb, rest, from, to, starts, isStrange } = clause;
    // What stands there and does nothing.
    upTo(starts, subject);
    const who = upTo(from, subject);
    // "A boy and a girl dance": both of them do.
    const those = who.filter(({ lead, meant }) => lead === '' && meant.roles.length && !meant.part);
    const doers = those.length ? [...new Set(those.flatMap(({ meant }) => meant.roles))] : undefined;
    const isNobody = !doers && who.some(({ lead, meant }) => lead === '' && meant.strange !== undefined);
    const land = who.find(({ lead, meant }) => lead === '' && meant.land)?.meant.land;
    const part = who.find(({ meant }) => meant.part)?.meant.part;
    if (doers) {
      subject = doers;
      if (those.length > 1) cast.mention(doers);
    }
    const by = land && !doers ? [] : subject;
    // "Sits on a bench feeding pigeons": the bench belongs to what comes first.
    const later = clauses[i + 1];
    const isSame =
      later &&
      /^(?:on|in|at|by|with|under|near|beside|to|from|into|through|across|over)\b/i.test(
        text.slice(later.starts, later.from),
      );
    const after = (isSame ? later.from : later?.starts) ?? text.length;
    const named = upTo(after, by);
    const told: Told = {
      verb,
      by,
      rest: rest.toLowerCase(),
      named,
      roles,
      ...(land && !doers && { nature: lastWord(land) }),
      ...(part && { part }),
    };
    mounted(told, cast);
    const isUnknown =
      (isStrange && told.nature === undefined) ||
      isNobody ||
      named.some(({ lead, meant }) => lead === '' && meant.strange !== undefined);
    const found = isUnknown
      ? undefined
      : told.nature !== undefined && told.nature !== 'lightning'
        ? happening(told)
        : doingsOf(told);
    const words = `${clause.who} ${text.slice(from, to)}${rest.split(/[.,;:!?]| (?:and|while|then|when) /)[0]}`.trim();
    // "Who was left behind" only says which of them it is.
    if (!found && !clause.isWho) omitted.push(words);
    const isMeanwhile = /\b(?:while|as|with)\b[^,.;]*$/i.test(text.slice(clauses[i - 1]?.to ?? 0, from));
    for (const doing of found ?? []) {
      const tool = named.find(({ lead, meant }) => lead === 'with' && meant.roles.some(id => roles[id]!.isTool))?.meant
        .roles[0];
      const own = { ...(tool !== undefined && { tool: roles[tool]!.name }), ...doing, by: doing.by ?? by };
      if (own.deed === 'stay') seated(told);
      else if (own.by.length || own.to?.length || /^(?:struck|surge)$/.test(own.deed))
        doings.push({ ...own, ...(isMeanwhile && { isMeanwhile }) });
      else omitted.push(words);
    }
  }
  upTo(text.length + 1, subject);
  const done = settledIn(doings, cast);
  if (/\blightning|thunderstorm\b/i.test(text) && !done.some(({ deed }) => deed === 'struck'))
    done.push({ deed: 'struck', by: [], isMeanwhile: true });
  const { setting, ground } = stageFor(text, cast, done);
  return { setting, ground, roles, beats: timed(done), omitted: [...new Set(omitted)] };
}

/** What the land and the weather do: some of it is seen anyway. */
function happening({ verb, nature = '', named, roles }: Told): readonly Doing[] | undefined {
  const [shone] = named.flatMap(({ meant }) => meant.roles);
  if (
    /^waves?$/.test(nature) &&
    /^(?:crash|hit|break|rise|roll|sweep|tower|wash)$/.test(verb) &&
    roles.some(({ name }) => name === 'person')
  )
    return [{ deed: 'surge', by: [] }];
  if (/^(?:lights?|sunlight|moonlight)$/.test(nature))
    return shone === undefined ? [] : [{ deed: 'glow', by: [shone] }];
  return /^(?:smoke|steam|fire|flames|darkness|shadows?)$/.test(nature) ? undefined : [];
}

const lastWord = (words: string) => words.split(' ').at(-1)!;

/** What is said of somebody's looks belongs to them. */
const dressed = (phrases: readonly Phrase[]) =>
  phrases.reduce<Phrase[]>((list, phrase) => {
    const before = list.at(-1);
    if (before?.words.length && isLooks(phrase))
      before.worn = `${before.worn ?? ''} ${phrase.lead} ${phrase.article} ${phrase.words.join(' ')}`;
    else list.push(phrase);
    return list;
  }, []);

/** Where somebody is, and what they have with them: "with a lantern", "on a horse", "behind him". */
function related(
  { roles }: Cast,
  { lead, article, words }: Phrase,
  { roles: ids, part }: Referent,
  before: readonly number[],
  by: readonly number[],
) {
  const [id] = ids;
  const [thing] = before;
  if (
    id !== undefined &&
    part === 'head' &&
    lead === 'on' &&
    thing !== undefined &&
    thing !== id &&
    roles[thing]!.high < 0.5
  )
    roles[thing]!.on ??= id;
  if (id === undefined || part) return;
  const role = roles[id]!;
  const [other] = before.filter(one => !ids.includes(one));
  const owner = other === undefined ? undefined : roles[other];
  if (
    isWorn(words.at(-1) ?? '') &&
    (/^(?:his|her|their|its)$/.test(article) || lead === 'off') &&
    owner?.name === 'person' &&
    role.wornBy === undefined
  )
    role.wornBy = other;
  const isSmall = role.high < 0.76 && role.name !== 'person' && !skullOf(role.name);
  const [doer] = by.filter(one => roles[one]!.name === 'person');
  const hand = owner?.name === 'person' ? other : doer;
  if (hand !== undefined && isSmall && role.wornBy === undefined) {
    // "With a lantern", "his staff"
    const isOwn =
      /^(?:his|her|their)$/.test(article) && role.high < 0.5 && !/^(?:on|in|at|onto|into|beside)$/.test(lead);
    const isAbove = /^(?:under|beneath)$/.test(lead) && role.name === 'umbrella';
    if (/^(?:with|holding|carrying)$/.test(lead) || isOwn || isAbove) role.heldBy ??= hand;
  }
  // A crown is stolen from a head.
  if (lead === 'from' && role.name === 'person') {
    const worn = roles.findLast(
      (one, at) => at < id && /^(?:tiara|helmet|mask|tophat|necklace)$/.test(one.name) && one.heldBy === undefined,
    );
    if (worn && worn.name !== 'necklace') worn.wornBy ??= id;
  }
  if (!owner) return;
  const isRidden = MOUNT.test(role.name) || VEHICLE.test(role.name);
  if (/^(?:on|in)$/.test(lead) && article !== 'the' && isRidden && owner.name === 'person' && !owner.mount) {
    for (const one of before) roles[one]!.mount = role.told;
    role.isHidden = true;
  }

  const isOnIt =
    /^(?:on|atop)$/.test(lead) || (lead === 'from' && /^(?:table|desk|bookshelf|bed|chair)$/.test(role.name));
  if (isOnIt && owner.name !== 'person' && owner.high < 0.76 && !skullOf(owner.name))
    for (const one of before) roles[one]!.on ??= id;
  // "A desk next to an open book": that lies on it.
  if (/^(?:beside|by)$/.test(lead) && role.high < 0.4 && /^(?:desk|table)$/.test(owner.name)) {
    role.on ??= other;
    return;
  }
  if (/^(?:behind|after)$/.test(lead)) owner.behind ??= id;
  if (/^(?:beside|near|by|at|before|around|between|under|against)$/.test(lead)) owner.beside ??= id;
}

/** Whoever rides or rows is one with what they do it on. */
function mounted({ verb, by, named, roles }: Told, { roles: all }: Cast) {
  const [rider] = by;
  if (rider === undefined) return;
  const own = roles[rider]!;
  const isOnFoot = !named.some(({ meant }) =>
    meant.roles.some(id => MOUNT.test(roles[id]!.name) || VEHICLE.test(roles[id]!.name)),
  );
  if (/^(?:ride|gallop)$/.test(verb) && own.name === 'person' && !own.mount && isOnFoot)
    for (const one of by) roles[one]!.mount = 'a horse';
  for (const { lead, meant } of named) {
    const [id] = meant.roles;
    const role = id === undefined ? undefined : all[id];
    if (!role || id === rider || role.isHidden) continue;
    const isRidden = MOUNT.test(role.name) || VEHICLE.test(role.name);
    const own =
      /^(?:on|in|aboard|)$/.test(lead) &&
      RIDING.test(verb) &&
      isRidden &&
      (lead || /^(?:ride|row|sail|drive|paddle|steer|cycle|fly)$/.test(verb));
    if (own && roles[rider]!.name === 'person') {
      for (const one of by) roles[one]!.mount = role.told;
      role.isHidden = true;
    }
  }
}

/** Whoever sits or lies has something to do it on, or the ground. */
function seated({ verb, by, named, roles }: Told) {
  for (const id of by) {
    const role = roles[id]!;
    if (/^(?:sit|rest)$/.test(verb)) role.isSitting = true;
    if (/^(?:sleep|nap|snore|doze|lie)$/.test(verb)) role.isAsleep = true;
    const base = named.find(({ lead, meant }) => /^(?:on|in|atop)$/.test(lead) && meant.roles.length);
    if (base) role.on = base.meant.roles[0];
  }
}

/** One after the other; what is done meanwhile takes the time of what was told before it. */
function timed(doings: readonly Done[]): Beat[] {
  const slots: (typeof doings)[number][][] = [];
  for (const doing of doings) {
    const before = slots.at(-1);
    if (before && doing.isMeanwhile) before.push(doing);
    else slots.push([doing]);
  }
  const lengths = slots.map(slot => Math.max(...slot.map(({ deed }) => LONG[deed] ?? 1)));
  const whole = lengths.reduce((sum, one) => sum + one, 0);
  const isSteady = doings.length === 1 || /^(?:perform|dance|go|chase|hover|work)$/.test(doings[0]?.deed ?? '');
  let from = isSteady ? 0 : FIRST;
  const first = from;
  return slots.flatMap((slot, i) => {
    const till = from + (lengths[i]! / whole) * (1 - first);
    const beats = slot.map(({ isMeanwhile: _, ...doing }): Beat => ({ ...doing, from, till }));
    from = till;
    return beats;
  });
}
/** Before that part of the time everybody is seen as they were. */
const FIRST = 0.06;

const BRIDGE = /\b(?:bridge|viaduct|aqueduct)s?$/;
const CLIFF = /\b(?:cliff|ledge|precipice|abyss|canyon|chasm|gorge|edge)s?$/;
const ROOF = /\b(?:roof|rooftop|skyscraper|building|tower|balcony|battlements)s?$/;

function stageFor(text: string, { roles, lands }: Cast, doings: readonly Doing[]): { setting: string; ground: Ground } {
  const ground = groundFor(lands, roles, doings);
  const sketch = read(text);
  const told = lands.filter(
    one => !/^(?:fire|flames|smoke|wall)$/.test(one) && !BRIDGE.test(one) && !CLIFF.test(one) && !ROOF.test(one),
  );
  const hasPlace = told.some(one => one.split(' ').some(word => places.has(word)));
  // What stands there as a thing is no place.
  const isThing = roles.some(({ isScenery, noun }) => isScenery && places.get(noun) === sketch.place);
  const home = hasPlace ? [] : [homeFor(ground, roles, isThing ? undefined : sketch.place)];
  const hour = sketch.hour && !read(told.join(', ')).hour ? [sketch.hour] : [];
  const weather = sketch.weather === 'snow' ? ['snow'] : [];
  return { setting: [...told, ...home, ...hour, ...weather].join(', '), ground };
}

function groundFor(lands: readonly string[], roles: readonly Role[], doings: readonly Doing[]): Ground {
  if (lands.some(one => BRIDGE.test(one))) return 'bridge';
  if (lands.some(one => CLIFF.test(one))) return 'cliff';
  if (lands.some(one => /\bunderwater|sunken|reef|seabed/.test(one))) return 'below';
  if (
    lands.some(one => /\bspace|galaxy|orbit/.test(one)) &&
    doings.some(({ deed }) => /^(?:hover|go|chase|burst)$/.test(deed)) &&
    !lands.some(one => /moon|planet|mars/.test(one))
  )
    return 'air';
  const isAloft = (role: Role) =>
    FLYING.test(role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name) || /broom/.test(role.mount ?? '');
  const goers = doings.filter(({ deed }) => /^(?:go|chase|hover)$/.test(deed)).flatMap(({ by = [] }) => by);
  const others = roles.filter(role => !role.isHidden && !role.isScenery && role.name === 'person' && !isAloft(role));
  if (goers.length && goers.every(id => isAloft(roles[id]!)) && !others.length)
    return lands.some(one => ROOF.test(one) || /village|town/.test(one)) ? 'roofs' : 'air';
  if (lands.includes('roofs of a city') && goers.length) return 'gaps';
  if (lands.some(one => ROOF.test(one))) return 'roof';
  const isOnWater = (role: Role) =>
    /^(?:rowboat|ship|sailboat|canoe|steamship|longship|submarine|swan|whale|shark|dolphin|octopuskraken)$/.test(
      role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name,
    ) && !role.isHidden;
  if (roles.some(isOnWater)) return 'water';
  const isWet = lands.some(one => WATER.test(one));
  if (isWet && doings.some(({ deed, way }) => deed === 'dive' || way === 'water'))
    return roles.some(({ name }) => name === 'person') ? 'bank' : 'water';
  return 'flat';
}

function homeFor(ground: Ground, roles: readonly Role[], place: string | undefined): string {
  if (place && place !== 'wall') return place;
  if (roles.some(({ name }) => name === 'coffin')) return 'crypt';
  if (roles.some(({ noun }) => /^(?:bartender|barkeeper|innkeeper)$/.test(noun))) return 'tavern';
  if (ground === 'water') return 'sea';
  if (ground === 'cliff') return 'sea';
  if (ground === 'bridge') return 'lake';
  if (ground === 'roof' || ground === 'gaps') return 'city';
  const indoors = roles.find(({ name }) =>
    /^(?:bed|bookshelf|desk|sofa|armchair|fireplace|wardrobe|piano|table|throne|door)$/.test(name),
  )?.name;
  if (indoors) return indoors === 'bed' ? 'bedroom' : indoors === 'throne' ? 'hall' : 'livingroom';
  const things = roles.filter(({ name, isHidden }) => name !== 'person' && !isHidden && hasHome(name as never));
  const own = things
    .flatMap(({ name }) => homeOf(name as never))
    .find(one => one !== 'studio' && one !== 'tabletop' && one !== 'clouds' && one !== 'night');
  const trade = roles.map(({ noun }) => homelands.get(noun) ?? workplaces.get(noun)).find(Boolean);
  return own ?? trade ?? 'meadow';
}
