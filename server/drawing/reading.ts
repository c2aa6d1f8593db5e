import { mix } from '../../assets/src/lib/colour';
import type { PoseName } from '../../assets/src/world/body';
import { dice } from '../../assets/src/world/light';
import { type Mood, moods } from '../../assets/src/world/moods';
import type { Face, Wear } from '../../assets/src/world/people';
import { pronounIn } from '../language/pronouns';
import { inEnglish } from './abroad';
import type { Doing } from './acts/acting';
import { type Act, acts } from './acts/acts';
import { amongBeasts } from './acts/beasts';
import { type Done, doneIn } from './acts/reading';
import { asked, spelled } from './asked';
import { fineries, finery, skullOf } from './dressing';
import { handheld, hasHome, homeOf, movers, parts, rims, seats, tallOf, topOf, whereOf, winged } from './habits';
import { things } from './nouns';
import { type Phrase, phrasesOf } from './phrases';
import type { HourName, PlaceName, WeatherName } from './places';
import type { Thing as Drawn } from './things';
import { type TogetherName, togetherIn } from './together';
import { isPassing, isPassingWord, namesIn, strangeIn } from './unknown';
import { type Sheet, toldIn } from './wishes';
import * as words from './words';

export interface Thing extends Drawn {
  /** The thing lies or sits on the one that is named before or after it. */
  on?: Drawn['name'];
  /** It looks out of that. */
  isIn?: boolean;
  /** That animal or thing has it in its mouth or before it, or above its head. */
  how?: 'held' | 'lifted';
  /** What stands before it. */
  behind?: Drawn['name'];
  side?: 'left' | 'right';
  /** An umbrella above them all. */
  isOver?: boolean;
  /** Somebody jumps over it. */
  isHurdle?: boolean;
  /** Somebody has it in their hands, however large it is. */
  isHeld?: boolean;
  /** It stands beside them, and is in nobody's hand. */
  isBeside?: boolean;
  /** People stand on it. */
  isStage?: boolean;
  /** It sits on somebody's shoulder, or hangs on their back. */
  isPerched?: boolean;
  isSlung?: boolean;
  /** Whose it is, by their place among the people. */
  of?: number;
  /** As small as what it is a toy of is large. */
  isToy?: boolean;
  /** It looks to the left, at whoever is there. */
  isTurned?: boolean;
  /** Half of it is under the sand. */
  isBuried?: boolean;
  /** In the air or in the water, whatever it is. */
  isAloft?: boolean;
  isSwimming?: boolean;
}

export interface Somebody extends Face {
  she?: boolean;
  /** What they do, where others do something else. */
  pose?: PoseName;
  /** Nobody has said whether it is a man or a woman. */
  isGuessed?: boolean;
  /** A giant is so many times as tall as others. */
  size?: number;
  /** Only one eye has been spoken of. */
  isOdd?: boolean;
}

/** What a picture shows, as far as anybody has said. */
export interface Sketch {
  people: Somebody[];
  things: Thing[];
  place?: PlaceName;
  hour?: HourName;
  weather?: WeatherName;
  /** The colour that everything is seen in. */
  accent?: string;
  look?: 'grey' | 'sepia';
  /** A portrait, however much stands around whoever it is of. */
  isNear?: boolean;
  /** The clothes are spoken of from the beginning, and so are seen. */
  isDressed?: boolean;
  /** What people do, if that takes their whole body. */
  pose?: PoseName;
  /** What the first of them sits on. */
  seat?: Drawn['name'];
  /** They do something, and are seen whole. */
  isActing?: boolean;
  /** What they stand or sit at. */
  station?: Drawn['name'];
  /** Whoever else is there. */
  crowd?: (Somebody & { with?: Drawn })[];
  /** What two of them do with each other. */
  together?: TogetherName;
  /** What all of them do, and to what: it is drawn as a whole. */
  act?: Doing;
  /** Nobody has looked after it for years. */
  isFaded?: boolean;
  /** Of a few flat tones. */
  isFlat?: boolean;
  /** The fridge stands open. */
  isFridgeOpen?: boolean;
  /** Something runs after whoever is there. */
  isChased?: boolean;
  /** The waves stand high. */
  isRough?: boolean;
  /** The colour of the cupboards. */
  furniture?: string;
  /** From head to foot. */
  isWholly?: boolean;
  /** The place is what it is about: what is there is small in it. */
  isPlace?: boolean;
  /** Who has others on both sides: "person", or what the drawing is called. */
  between?: string;
  /** What grows everywhere. */
  field?: Drawn;
  /** So many of them that they fill the air. */
  swarm?: Drawn;
  isStormy?: boolean;
  /** With only one flash, far away. */
  isFarStorm?: boolean;
  /** People in the air, by themselves. */
  isFlying?: boolean;
  /** Animals look at whoever is there. */
  isFacing?: boolean;
  /** Around what a logo shows. */
  isRound?: boolean;
  /** What shines is seen again on the ground. */
  isWet?: boolean;
  isDim?: boolean;
  /** No flowers in the grass. */
  isBare?: boolean;
  sheet?: Sheet;
  /** All the places that a map has. */
  sights?: PlaceName[];
  /** What is written on it. */
  lines?: string[];
  isTitledBelow?: boolean;
  /** What the first of them says, in a balloon. */
  speech?: string;
  /** What was asked for and cannot be drawn, in the words of whoever asked. */
  missing: string[];
  /** Two things in one, or the like, if the picture was to be of that. */
  impossible?: string;
  /** What cannot be drawn is what the picture was to be of. */
  isMainMissing?: boolean;
}

/** What the text speaks of just now, and what it is about, whatever that has with it. */
interface Told {
  last?: { of: 'people' | 'things'; at: number };
  main?: { of: 'people' | 'things'; at: number };
  /** What the things of a list stand on. */
  base?: Drawn['name'];
  /** Who of them sits on something. */
  rider?: number;
  /** How many things there were before anything was said. */
  known: number;
}

export const blank = (): Sketch => ({ people: [], things: [], missing: [] });

const OWN = new Set(['its', 'her', 'his', 'their']);
const KIN =
  /^(?:mother|father|mum|mom|dad|sister|brother|son|daughter|baby|babies|friend|child|children|parents?|twin)s?$/;
const MORE = new Set('add another second also put bring include'.split(' '));
const NOBODY = new Set('people person persons anybody anyone characters humans'.split(' '));
const HER = new Set(['she', 'her', 'hers']);
const HIM = new Set(['he', 'him', 'his']);
const MOST_THINGS = 10;
const MOST_PEOPLE = 5;

const NATURAL_HAIR = ['#1C1418', '#3A2018', '#6A4028', '#B8602E', '#E2C27A', '#5A3422'];
const WHITE_HAIR = new Set(['#D8D6E2', '#F4F2F6']);
const NATURAL_SKIN = ['#F4D2B8', '#EBBC98', '#DDAA80', '#C98F64', '#8A5A3C', '#5E3A28'];
const DARK = new Set(NATURAL_SKIN.slice(4));
const CLOTH = ['#3A5A7A', '#7A3A4A', '#4A6A4A', '#5A3A7A', '#B8703A', '#2F4A5A'];

export const hashOf = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

/** Finds a word in a table that knows only the singular. */
const lookUp = <T>(table: ReadonlyMap<string, T>, word: string): T | undefined => {
  const known = table.get(word);
  if (known !== undefined || !word.endsWith('s')) return known;
  return table.get(word.slice(0, -1)) ?? table.get(word.replace(/es$/, '')) ?? table.get(word.replace(/ies$/, 'y'));
};

const BODY =
  /^(?:hair|haired|skin|skinned|eyes?|eyed|beard|bearded|mou?stache|locks|curls|ponytail|braids?|complexion|freckles?|face|cheeks?|lips?|forehead|nose|lipstick|braces|tooth|teeth|tusks?|fangs?|gap|eye|hands|arms|legs|feet|afro|earrings?|mohawk|fringe|bangs|pigtails)$/;
const isWorn = (token: string) => Boolean(lookUp(words.dresses, token) ?? lookUp(words.wears, token));
export const isNoun = (token = '') =>
  Boolean(lookUp(things, token) ?? lookUp(words.people, token) ?? words.places.get(token)) ||
  isWorn(token) ||
  BODY.test(token);

const LIMBS = /^(?:arms?|legs?|hands?|foot|feet|costume|mask|hat)$/;
/** "A pirate ship" is no pirate: only the last of several nouns in a row is meant. */
const isMeant = (tokens: string[], i: number) =>
  !(LIMBS.test(tokens[i + 1] ?? '') && !/^wrestl/.test(tokens[i + 2] ?? '') && lookUp(words.people, tokens[i]!)) &&
  (!(isNoun(tokens[i + 1]) || words.isTrade(tokens[i + 1] ?? '')) ||
    // A robot gardener is a robot, and a ghost hunter none.
    (lookUp(words.people, tokens[i]!) &&
      (lookUp(words.people, tokens[i + 1]!) ||
        (words.isTrade(tokens[i + 1]!) &&
          !/(?:hunter|keeper|tamer|trainer|seller|dealer|maker)$/.test(tokens[i + 1]!)))));

/** "A cat wizard" is a cat. */
const animalAt = (tokens: string[], i: number) => {
  const animal = lookUp(things, tokens[i] ?? '');
  const kind = lookUp(words.people, tokens[i + 1] ?? '');
  return animal && kind && Object.keys(kind).length > 1 && skullOf(animal) ? animal : undefined;
};

/** A fisherman is a man. */
const tradeOf = (token: string): Partial<Somebody> =>
  /woman$/.test(token) ? { she: true } : /man$/.test(token) ? { she: false } : {};

const kindIn = (tokens: string[]) => {
  const kinds = tokens.flatMap((token, i) =>
    isMeant(tokens, i) && !animalAt(tokens, i - 1)
      ? (lookUp(words.people, token) ?? (words.isTrade(token) && !lookUp(things, token) ? tradeOf(token) : []))
      : [],
  );
  if (!kinds.length) return undefined;
  // A woman who is a wizard has the robe of one, and no beard.
  const [plain, trades] = [kinds.filter(one => !one.colour), kinds.filter(one => one.colour)];
  const she = plain.findLast(one => one.she !== undefined)?.she;
  const wear = [...new Set(kinds.flatMap(one => one.wear ?? []))];
  return Object.assign(
    {},
    ...plain,
    ...trades,
    she !== undefined && { she },
    wear.length && { wear },
  ) as (typeof kinds)[number];
};

/** "Dark green", "pale blue" */
const toned = (colour: string, how = '') =>
  /^(?:dark|deep)$/.test(how)
    ? mix(colour, '#14141E', 0.45)
    : /^(?:light|pale|pastel|soft)$/.test(how)
      ? mix(colour, '#FFFFFF', 0.5)
      : colour;

/** The colour that is said of one word: the nearest before it, or right after it, as in "a cat, black". */
function colourOf(tokens: string[], at: number) {
  // "A yellow camper van": only the last of these is the noun.
  for (let i = at - 1; i >= 0 && !(isNoun(tokens[i]) && isMeant(tokens, i)); i--) {
    const colour = words.colours.get(tokens[i]!);
    if (colour) return toned(colour, tokens[i - 1]);
  }
  for (let i = at + 1; i < tokens.length; i++) {
    if (isNoun(tokens[i])) return;
    const colour = words.colours.get(tokens[i]!);
    if (colour) return tokens.slice(i + 1).some(isNoun) ? undefined : colour;
  }
}

/**
 * Draws up what a text describes, on top of what was there: whoever says only that the hair should be red keeps
 * everything else. With `areActing`, what people do is drawn as a whole, and none of that is among the things.
 */
export function read(wish: string, before: Sketch = blank(), seed = hashOf(wish), areActing = false): Sketch {
  const isNew = !before.people.length && !before.things.length;
  const { wish: meant, speech } = isNew ? asked(wish) : { wish };
  const {
    scene,
    strange: unseen,
    isMainStrange,
    ...manner
  } = isNew ? toldIn(corrected(meant), isNoun, drawnAs) : asItIs(wish);
  const done = isNew && areActing ? doneIn(scene, speaksOfSomebody, hasSomebody) : undefined;
  const grown = isNew ? /\bgrownwith (\w+)/.exec(scene) : null;
  const text = (done?.rest ?? scene).replace(grown?.[0] ?? '\n\n', () => ' ');
  const sketch: Sketch = {
    ...before,
    ...manner,
    people: [...before.people],
    things: [...before.things],
    missing: [...unseen],
    isMainMissing: isMainStrange,
    ...(isMainStrange && { impossible: unseen[0] }),
    ...(speech && { speech }),
  };
  const crop = grown && lookUp(things, grown[1]!);
  if (crop) sketch.field = { name: crop };
  const random = dice(seed);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const isGrey =
    /\bblack (?:and|&) white\b|\bmonochrome\b|\bgr[ae]yscale\b|\b(?:one|single) colou?r\b|\bonly (?:\w+ )?black lines\b/i.test(
      text,
    );
  if (isGrey) sketch.look = 'grey';
  if (
    /\b(?:half[- ]length|bust|head and shoulders|(?<!\b(?:painting|drawing|holding|hanging|sketching) (?:an? |the |his |her )?)portrait|close[- ]?up|head ?shot|selfie|avatar)\b/i.test(
      text,
    )
  )
    sketch.isNear = true;
  const phrases = phrasesOf(
    isGrey
      ? text.replace(/\bblack (?:and|&) white\b|\b(?:one|single) colou?r\b|\bonly (?:\w+ )?black lines\b/gi, ',')
      : text,
    tokens => tokens.some(isNoun),
  );
  const all = new Set(phrases.flatMap(({ tokens, opens }) => [...tokens, ...opens]));
  const isMore = [...MORE].some(word => all.has(word));
  const isRevision = before.people.length > 0 && !isMore;
  const pronoun = pronounIn(text);
  const isNameless = !phrases.some(({ tokens }) => kindIn(tokens));
  const hasThings = phrases.some(
    ({ tokens, isLess }) => !isLess && tokens.some((token, i) => lookUp(things, token) && isMeant(tokens, i)),
  );
  // The first place that is named is where it happens: a village in the mountains is a village.
  const places = phrases.flatMap(phrase => placeIn(phrase) ?? []);
  const trades = phrases.flatMap(({ tokens }) => tokens.flatMap(token => words.workplaces.get(token) ?? []));
  // What hangs on a wall hangs in a room.
  const named = places.filter(one => one !== 'wall' || (places.length === 1 && !trades.length));
  if (sketch.sheet === 'map') sketch.sights = [...new Set(named)];
  // Cliffs stand by the sea, where one is spoken of.
  const isCoast = named[0] === 'mountains' && named.includes('sea') && all.has('cliff');
  const isValley = named[0] === 'mountains' && named.includes('lake');
  sketch.place = (isCoast ? 'sea' : isValley ? 'lake' : named[0]) ?? sketch.place;
  let who = before.people.length - 1;
  if (isRevision) who = 0;
  const told: Told = { known: before.things.length, last: who >= 0 ? { of: 'people', at: who } : undefined };
  let lastKind = '';
  /** Whoever came together: "two women with red hair". */
  let group = [who];

  const change = (news: Partial<Somebody>) => {
    const person = sketch.people[who];
    if (person) sketch.people[who] = { ...person, ...news };
  };
  const mean = (at: number) => {
    who = at;
    group = [at];
    told.last = { of: 'people', at };
    told.main = told.last;
  };
  const add = (kind: Partial<Somebody>, gender = kind.she) => {
    const isShe = gender ?? (pronoun ? pronoun === 'she' : random() < 0.5);
    const { she: _, ...worn } = kind;
    const somebody = anybody(pick, isShe);
    // Two people are told apart by their clothes.
    const taken = sketch.people.map(({ colour }) => colour);
    if (taken.includes(somebody.colour)) somebody.colour = CLOTH.find(one => !taken.includes(one)) ?? somebody.colour;
    sketch.people.push({
      ...somebody,
      ...worn,
      ...(isShe && { beard: undefined }),
      she: isShe,
      ...(gender === undefined && !pronoun && { isGuessed: true }),
    });
    mean(sketch.people.length - 1);
  };
  if (isNew && phrases.some(({ tokens }) => tokens.some(isWorn))) sketch.isDressed = true;
  const names = namesIn(text);
  if (names.first && !isKnownWord(names.first) && !isKnownWord(names.second ?? '') && !before.people.length)
    add({}, undefined);
  /** "Elena, the heroine": whoever only has a name so far. */
  let isUnknown = sketch.people.length > before.people.length;

  for (const [at, phrase] of phrases.entries()) {
    // A penguin family is three penguins.
    const kin = phrase.tokens.findIndex(
      (token, i) => /^famil/.test(token) && lookUp(things, phrase.tokens[i - 1] ?? ''),
    );
    if (kin > 0) phrase.tokens.splice(kin, 1, 'three');
    const { tokens, opens, isLess, after } = phrase;
    const isAnybody = isNameless && !sketch.people.length && !hasThings && tokens.some(words.isSomebody);
    const kind = kindIn(tokens) ?? (isAnybody ? {} : undefined);
    const title = tokens.find((token, i) => isMeant(tokens, i) && lookUp(words.people, token)) ?? '';
    if (isLess && (kind || tokens.some(token => NOBODY.has(token)))) {
      sketch.people = [];
      who = -1;
      continue;
    }
    // "My dog as a king" is a dog in his crown.
    const { main } = told;
    const dressedUp = kind && opens.includes('as') && main?.of === 'things' ? fineryOf(kind) : undefined;
    // "Its mother" is of its kind.
    const animal = main?.of === 'things' ? sketch.things[main.at]! : undefined;
    const isKin = kind && animal && skullOf(animal.name) && KIN.test(title) && opens.some(word => OWN.has(word));
    if (isKin) sketch.things.push({ ...animal, size: /^(?:baby|son|daughter|child)/.test(title) ? 0.6 : 1 });
    else if (dressedUp && main) sketch.things[main.at] = { ...sketch.things[main.at]!, wear: [dressedUp] };
    else if (kind) {
      const { she, ...worn } = kind;
      const isMany = title.endsWith('s') && !words.people.has(title);
      const count = Math.max(isMany ? 2 : 1, ...tokens.map(token => words.numbers.get(token) ?? 1));
      const known = sketch.people.findLastIndex(
        one => she === undefined || one.she === undefined || one.she === she || (one.isGuessed && after === ','),
      );
      const isKnown =
        !isUnknown &&
        (opens.includes('the') || opens.includes('as')) &&
        !opens.includes('and') &&
        known >= 0 &&
        (title === lastKind || opens.includes('as') || !Object.keys(worn).length);
      // "A woman, a pirate": said of the same one, unless a list goes on with "and".
      const isSame =
        count === 1 &&
        after === ',' &&
        told.last?.of === 'people' &&
        told.last.at === who &&
        who >= before.people.length - (isRevision ? 1 : 0) &&
        known === who &&
        who >= 0 &&
        title !== lastKind &&
        !(KIN.test(title) && KIN.test(lastKind)) &&
        !phrases.slice(at, at + 3).some(({ opens, tokens }) => opens.includes('and') && kindIn(tokens));
      if (isUnknown && count === 1 && !opens.includes('and')) {
        sketch.people.pop();
        add(kind);
      } else if (isKnown || isSame) {
        mean(known);
        const isShe = she ?? sketch.people[who]?.she;
        const { isGuessed, she: wasShe } = sketch.people[who] ?? {};
        if (isGuessed && she !== undefined && she !== wasShe) {
          const { hair, lashes } = anybody(pick, she);
          change({ hair, lashes, isGuessed: undefined });
        }
        change({ ...worn, ...(isShe && { beard: undefined, lashes: true }), ...(she !== undefined && { she }) });
      } else if (isRevision) {
        if (known >= 0) mean(known);
        if (Object.keys(worn).length) change(worn);
      } else {
        const first = sketch.people.length;
        if (first === 1 && sketch.pose) sketch.people[0] = { ...sketch.people[0]!, pose: sketch.pose };
        for (let i = 0; i < count && sketch.people.length < MOST_PEOPLE; i++) {
          add(kind);
          // Twins look alike.
          if (i && tokens.some(token => /^twins?$/.test(token))) sketch.people[who] = sketch.people[who - 1]!;
        }
        group = [...sketch.people.keys()].slice(first);
      }
      lastKind = title;
      isUnknown = false;
    } else if (
      opens.some(word => HER.has(word) || HIM.has(word)) &&
      // "She looks up at him, surprised"
      !(opens.length > 1 && /^(?:him|her)$/.test(opens.at(-1)!) && words.feelings.has(tokens[0]!))
    ) {
      const isHer = opens.some(word => HER.has(word));
      const meant = sketch.people.findLastIndex(one => one.she === isHer);
      if (meant >= 0 && !opens.includes('with')) mean(meant);
    }
    // "A knight who is afraid of a goose"
    if (
      told.last?.of === 'people' &&
      words.moodWords.has(tokens[0] ?? '') &&
      opens.some(word => /^(?:is|are|who)$/.test(word))
    )
      readPerson(tokens.slice(0, 1), isLess, sketch.people[who], change, pick);
    const isAbout = isPersonal(tokens, kind !== undefined);
    // "A grandmother and her grandson, laughing"
    const isOfAll =
      sketch.people.length > 1 &&
      (tokens.includes('both') || (phrase.after === ',' && !opens.length)) &&
      tokens.some(token => words.feelings.has(token)) &&
      !tokens.some(isNoun);
    // A mask that somebody holds is on nobody's face.
    // "A knight before a frog with a crown"
    const spoken = told.last?.of === 'things' ? sketch.things[told.last.at] : undefined;
    const isBeasts =
      !kind &&
      spoken !== undefined &&
      Boolean(skullOf(spoken.name)) &&
      /^(?:with|wearing|in)$/.test(opens[0] ?? '') &&
      tokens.some(token => fineries.has(token));
    if (isAbout && !isBeasts && (kind || !opens.includes('holding')))
      for (const one of isOfAll ? [...sketch.people.keys()] : group) {
        who = one;
        readPerson(tokens, isLess, sketch.people[who], change, pick);
      }
    const isSetting = !opens.some(word => ['in', 'on', 'at', 'by'].includes(word));
    if (isNew && isSetting && !sketch.people.length && !sketch.things.length && placeIn(phrase)) sketch.isPlace = true;
    if (isSpread(phrase, sketch, told)) continue;
    readThings(phrase, sketch, told, isRevision);
    readDeeds(tokens, opens, sketch, told, group);
    readScene(phrase, isLess, sketch, Boolean(sketch.people[who]), change);
    // "A herd of cows" is drawn as cows.
    const strange =
      isLess || phrases[at + 1]?.opens.includes('of')
        ? []
        : strangeIn(phrase, at === 0, isKnownWord).filter(one => !names.all.has(one));
    const isFirst = !sketch.people.length && !sketch.things.length && !phrases.slice(0, at).some(placeIn);
    if (strange.length && isFirst) sketch.isMainMissing = true;
    sketch.missing.push(...strange);
  }
  // Whoever sits is spoken of first.
  const { rider = 0 } = told;
  if (isNew && rider > 0 && sketch.people[rider]) {
    sketch.people.unshift(...sketch.people.splice(rider, 1));
    sketch.things = sketch.things.map(({ of, ...one }) => ({
      ...one,
      ...(of === undefined ? { of: 1 } : of === rider ? {} : { of: of + 1 }),
    }));
  }
  if (isNew) befallen(sketch, `${inEnglish(wish)}`);
  // Whoever rides through the night has a horse, and who surfs a board.
  const isMounted = sketch.seat || sketch.things.some(({ name }) => seats[name]);
  const mount =
    isNew && sketch.people.length && !done && !isMounted
      ? MOUNTS.find(([deed]) => deed.test(inEnglish(text)))?.[1]
      : undefined;
  if (mount) {
    sketch.things.push({ name: mount });
    sketch.seat = mount;
    sketch.pose ??= 'ride';
  }
  if (isNew && !sketch.people.length)
    sketch.things = amongBeasts(sketch.things, inEnglish(scene), word => lookUp(things, word));
  if (sketch.lines && /\b(?:at|on) (?:the )?(?:bottom|foot)|below|underneath\b/i.test(wish))
    sketch.isTitledBelow = true;
  if (
    isNew &&
    /\b(?:crowd(?:ed|s)?|every(?:body|one)|audience|busy|packed|bustling|full of people|lots of people|many people)\b/i.test(
      text,
    )
  )
    sketch.crowd = crowdOf(seed).map(one => ({
      ...one,
      ...(/\b(?:laugh|cheer|celebrat|happy|applau)\w*/i.test(text) && { mouth: 'laugh' }),
    }));
  const kite =
    areActing && !done && sketch.people.length ? sketch.things.find(one => one.name === 'kite' && !one.on) : undefined;
  if (kite) {
    sketch.things = sketch.things.filter(one => one !== kite);
    sketch.act = { name: 'kite', things: [kite] };
    sketch.place ??= 'meadow';
    Object.assign(sketch, { pose: undefined, isFlying: undefined });
  } else if (done && sketch.people.length) act(sketch, done, seed, trades[0]);
  else if (isNew && sketch.people.length === 2) {
    sketch.together = togetherIn(inEnglish(text));
    // Whoever gets a coat is the one who sits.
    if (sketch.together === 'drape' && (told.rider ?? 0) > 0) sketch.people.reverse();
    if (sketch.together === 'play' && sketch.station) {
      sketch.things = sketch.things.filter(({ name }) => name !== sketch.station).map(({ on: _, ...one }) => one);
      sketch.station = undefined;
    }
  }
  if (/\b(?:full[- ]?body|head to toe|bare ?foot|shoes|boots|sneakers|standing on (?:an?|the|his|her))\b/i.test(text))
    sketch.isWholly = true;
  if (all.has('goalkeeper') && isNew) {
    sketch.things = sketch.things.map(one => (one.name === 'ball' ? { ...one, name: 'football' } : one));
    sketch.things.push({ name: 'goalnet' });
    sketch.isBare = true;
    sketch.place ??= 'meadow';
  }
  if (!sketch.things.some(({ name }) => tallOf(name) >= 0.3 && !STATIONS.has(name))) sketch.place ??= trades[0];
  settle(sketch);
  return sketch;
}

/** What somebody rides who is only said to. */
const MOUNTS: [RegExp, Drawn['name']][] = [
  [/\bsurfing\b/i, 'surfboard'],
  [/\bskateboarding\b/i, 'skateboard'],
  [/\b(?:row|paddl)ing\b/i, 'rowboat'],
  [/\b(?:kayak|canoe)ing\b/i, 'canoe'],
  [/\bsailing\b/i, 'sailboat'],
  [/\b(?:cycl|bik)ing\b/i, 'bicycle'],
  [/\bdriving (?!(?:\w+ )?(?:ship|spaceship|boat|train|bus|truck|tank|plane|van|tram)\b)/i, 'convertible'],
  [/\briding (?!(?:\w+ )?(?:wave|roller|elevator|escalator|train|bus|ship|boat))/i, 'horse'],
];

const UMBRELLAS = ['#D8342E', '#3A7AE0', '#F2C23A', '#4AA852', '#F07AB0', '#2A2A3A'];

/** Six others; each may have the same thing, in a colour of their own. */
function crowdOf(seed: number, thing?: Drawn): NonNullable<Sketch['crowd']> {
  const random = dice(seed + 1);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  return Array.from({ length: 6 }, (_, i) => ({
    ...anybody(pick, i % 2 === 0),
    ...(thing && { with: { ...thing, colour: UMBRELLAS[i]! } }),
  }));
}

/** What is seen of a dish by whoever stands over it. */
const ABOVE: Partial<Record<string, Drawn['name']>> = { bowl: 'bowlabove', cup: 'cupabove', coffee: 'cupabove' };

const RANKS: Record<string, number> = {
  left: 0,
  first: 0,
  middle: 1,
  center: 1,
  centre: 1,
  second: 1,
  right: -1,
  third: 2,
  last: -1,
};

/** What has happened to things, and which of them has which colour. */
function befallen(sketch: Sketch, text: string) {
  const said = text.toLowerCase();
  const [main] = sketch.things.filter(({ name }) => name !== 'sun' && name !== 'moon');
  const change = (news: Partial<Thing>) => {
    sketch.things = sketch.things.map(one => (one.name === main?.name ? { ...one, ...news } : one));
  };
  if (main && /\b(?:crash\w*|wreck\w*|toppled|fallen over|tipped over|stuck)\b/.test(said)) change({ turn: 16 });
  if (
    main &&
    /\b(?:bur+ied|sunk|sinking|stuck) (?:\w+ ){0,2}(?:in|under) (?:the )?(?:sand|snow|mud|earth|ground|dunes?)\b/.test(
      said,
    )
  )
    change({ isBuried: true });
  if (/\b(?:burning|on fire|in flames|ablaze)\b/.test(said))
    sketch.things = sketch.things.map(one => (tallOf(one.name) >= 1.3 ? { ...one, isBurning: true } : one));
  if (/\bsmok\w+\b[^.;]{0,80}\bchimney|chimney[^.;]{0,80}\bsmok\w/.test(said)) {
    change({ hasSmoke: true });
    sketch.missing = sketch.missing.filter(one => one !== 'chimney');
  }
  if (/\bone (?:is )?(?:jump|leap)\w* (?:on|over|onto|above|upon)\b[^.;]*\bother\b/.test(said)) {
    const other = sketch.things.findLastIndex(({ name }) => name === main?.name);
    if (other > 0) sketch.things[other] = { ...sketch.things[other]!, gait: 'run', isHurdle: true };
  }
  if (/\b(?:big|huge|giant|gigantic|massive|high|monster|enormous|towering) waves?\b/.test(said)) sketch.isRough = true;
  if (/\b(?:abandoned|derelict|forsaken|post-?apocalyptic)\b/.test(said)) sketch.isFaded = true;
  if (/\b(?:paper[- ]?cut\w*|cut[- ]?paper|paper art)\b/.test(said)) sketch.isFlat = true;
  if (
    /\bopen (?:fridge|refrigerator)|(?:light|glow) (?:of|from) (?:the |an? )?(?:open )?(?:fridge|refrigerator)/.test(
      said,
    )
  )
    sketch.isFridgeOpen = true;
  const isFromAbove = /\b(?:from above|top[- ]?down|top view|flat ?lay|bird['’]?s[- ]eye|overhead)\b/.test(said);
  if (
    isFromAbove &&
    !sketch.people.length &&
    sketch.things.some(({ name }) => ABOVE[name]) &&
    (!sketch.place || sketch.place === 'tabletop')
  ) {
    sketch.place = 'tableabove';
    sketch.things = sketch.things.map(({ on: _, ...one }) => ({ ...one, name: ABOVE[one.name] ?? one.name }));
  }
  // Whoever is chased runs.
  const [chased] = sketch.people;
  if (
    sketch.people.length === 1 &&
    main &&
    skullOf(main.name) &&
    (/\b(?:running|fleeing|escaping|runs|flees)(?: away)? from\b/.test(said) ||
      (/\bchas(?:ing|es|ed)\b/.test(said) && !/^(?:an? |the )?(?:\w+ )?(?:man|woman|boy|girl|person)\b/.test(said)))
  ) {
    sketch.people = [{ ...chased!, mouth: 'fear' }];
    sketch.pose = 'run';
    sketch.isChased = true;
    change({ gait: 'run' });
  }
  // What is listed before a desk stands on it.
  const desk = sketch.things.find(({ name }) => name === 'desk' || name === 'table');
  if (desk && !sketch.people.length && sketch.things.some(({ on }) => on === desk.name))
    sketch.things = sketch.things.map(one =>
      one.on || one === desk || tallOf(one.name) >= 0.3 || one.isBeside ? one : { ...one, on: desk.name },
    );
  // Umbrellas in a street have people under them.
  const umbrellas = sketch.things.filter(({ name }) => name === 'umbrella');
  if (umbrellas.length > 1 && !sketch.people.length && sketch.place) {
    sketch.things = sketch.things.filter(({ name }) => name !== 'umbrella');
    sketch.crowd = crowdOf(hashOf(text), { name: 'umbrella' });
  }
  // "The left one is red, the middle one yellow"
  for (const [, where = '', tone = ''] of said.matchAll(
    /\b(left|first|middle|cent(?:er|re)|second|right|third|last)(?: (?:one|balloon|house|car|boat|cat|dog|\w+))?(?: is| has| wears| in|:)? (?:an? )?(\w+)\b/g,
  )) {
    const colour = words.colours.get(tone);
    const names = sketch.things.map(({ name }) => name);
    const group = [...names.keys()].filter(i => names.filter(one => one === names[i]).length > 1);
    const at = group.at(Math.min(RANKS[where]!, group.length - 1));
    if (colour && at !== undefined) {
      sketch.things[at] = { ...sketch.things[at]!, colour };
      sketch.accent = undefined;
    }
  }
}

/** What was said to be done, and to what. */
function act(sketch: Sketch, { act: name, object, said, before }: Done, seed: number, workplace?: PlaceName) {
  const own = read(object, blank(), seed);
  const { place, prop, to, isInWater, usually }: Act = acts[name];
  const strange = own.things.length ? [] : own.missing.filter(one => !USUAL_OBJECTS.test(one));
  if (strange.length && to) sketch.impossible ??= `somebody ${said}`;
  sketch.missing.push(...own.missing.filter(one => !USUAL_OBJECTS.test(one)));
  const things = own.things.map(({ on: _, ...one }) => one);
  // By candlelight, the candle stands on the table.
  const isAtTable = prop === 'table' || prop === 'counter';
  const near = isAtTable ? sketch.things.filter(isForTable) : [];
  const vessel = sketch.things.find(one => /^(?:rowboat|canoe|bathtub)$/.test(one.name));
  sketch.things = sketch.things.filter(
    one => !near.includes(one) && one !== vessel && one.name !== usually && one.name !== 'island',
  );
  // "A mother knitting while her children play": one of them does it.
  const by = sketch.people.length > 1 ? read(before, blank(), seed).people.length : 1;
  sketch.act = {
    name,
    things: [...things, ...near],
    ...(by && by < sketch.people.length && { by }),
    ...(vessel && { vessel }),
  };
  const [first] = things;
  sketch.place ??=
    (place === 'meadow' || isAtTable || !place ? workplace : undefined) ??
    place ??
    (first && hasHome(first.name) ? homeOf(first.name)[0] : undefined);
  if (vessel)
    sketch.place =
      vessel.name === 'bathtub' ? 'bathroom' : /^(?:sea|lake)$/.test(sketch.place ?? '') ? sketch.place : 'lake';
  else if (sketch.place === 'sea' && !isInWater) sketch.place = 'beach';
  Object.assign(sketch, { pose: undefined, seat: undefined, station: undefined, isFlying: undefined });
}
const isForTable = (one: Thing) => !one.on && !one.isBeside && whereOf(one.name) === 'table' && tallOf(one.name) < 0.3;
const USUAL_OBJECTS =
  /^(?:homework|poems?|stor(?:y|ies)|essays?|novels?|notes?|lunch|dinner|meals?|food|landscapes?|portraits?|pictures?|paintings?|masterpiece|exams?|codes?|programs?|spells?|songs?|weights?|snacks?|walls?)$/;

/** Whether whoever was spoken of last is a person. */
function speaksOfSomebody(before: string) {
  const words = before.toLowerCase().match(/\p{L}+/gu) ?? [];
  for (let i = words.length - 1; i >= Math.max(0, words.length - 14); i--) {
    const word = words[i]!;
    if (/^(?:s?he|they|who)$/.test(word) && i > 0) continue;
    if (/^(?:s?he|they|i|we|me|us)$/.test(word) || isPerson(word)) return true;
    const name = lookUp(things, word);
    const isBeside = words
      .slice(Math.max(0, i - 3), i)
      .some(one => /^(?:with|wearing|in|on|holding|at|near|by)$/.test(one));
    if (name && skullOf(name) && !isBeside) return false;
  }
  return false;
}
const isPerson = (word: string) =>
  Boolean(lookUp(words.people, word)) || (words.isTrade(word) && !lookUp(things, word));
const hasSomebody = (text: string) => (text.toLowerCase().match(/\p{L}+/gu) ?? []).some(isPerson);

const asItIs = (scene: string): ReturnType<typeof toldIn> => ({ scene, strange: [] });

/** What a word is drawn as, where it names somebody or something. */
export const drawnAs = (word: string): Drawn['name'] | 'person' | undefined =>
  lookUp(things, word) ?? (lookUp(words.people, word) || words.isTrade(word) ? 'person' : undefined);

/** Words that this reader knows what to do with. */
const isKnownWord = (token: string) =>
  isNoun(token) ||
  fineries.has(token) ||
  /^(?:bespectacled|earrings?)$/.test(token) ||
  [
    words.colours,
    words.hours,
    words.weathers,
    words.moodWords,
    words.feelings,
    words.numbers,
    words.hairWords,
    words.hairAlone,
    words.hairBeside,
    words.skins,
    words.deeds,
    words.gaits,
    words.builds,
  ].some(table => lookUp<unknown>(table, token) !== undefined) ||
  words.oldWords.has(token) ||
  words.isSomebody(token) ||
  MORE.has(token) ||
  NOBODY.has(token);

const isKnownHere = (word: string) => isKnownWord(word) || isPassingWord(word) || words.places.has(word);
let all: Set<string> | undefined;
/** Every word that names something. */
const vocabulary = () => {
  all ??= new Set(
    [things, words.people, words.places, words.hours, words.weathers, words.dresses].flatMap(table => [
      ...table.keys(),
    ]),
  );
  return all;
};

/** A wish without what was only typed in a hurry. */
export const corrected = (wish: string) => spelled(wish, vocabulary(), isKnownHere);

/** A mountain lake is a lake, a hospital room a hospital. */
function placeIn({ tokens, opens, isLess }: Phrase): PlaceName | undefined {
  if (isLess) return undefined;
  if (tokens.includes('market')) return 'market';
  const named = tokens.flatMap((token, i) => (isPlace(tokens, i) ? (words.places.get(token) ?? []) : []));
  const place = named.findLast(one => one !== 'room') ?? named.at(-1);
  const isOutside = opens.some(word => OUTSIDE.has(word));
  return place && isOutside && INDOORS.has(place) ? 'street' : place;
}
const OUTSIDE = new Set(['before', 'outside', 'beside', 'near', 'behind']);
const INDOORS = new Set<PlaceName>([
  'room',
  'corridor',
  'cafe',
  'shop',
  'hospital',
  'prison',
  'classroom',
  'office',
  'gym',
  'station',
]);

/** A beach ball is no beach. */
const isPlace = (tokens: string[], i: number) => {
  const next = tokens[i + 1];
  if (/^(?:uniform|bus)$/.test(next ?? '')) return false;
  if (tokens[i] === 'japanese' && tokens.slice(i + 1).some(one => lookUp(words.people, one))) return false;
  return (
    !next || !['ball', 'bag', 'cat', 'dog', 'mouse', 'girl', 'boy', 'elf', 'spirit', 'knife', 'gnome'].includes(next)
  );
};

/** An old library makes nobody old: adjectives belong to the noun that they stand with. */
const isPersonal = (tokens: string[], isSomebody: boolean) =>
  isSomebody || tokens.some(token => BODY.test(token) || isWorn(token) || fineries.has(token)) || !tokens.some(isNoun);

/** Puts together what belongs together: who sits where, and what needs no drawing of its own. */
function settle(sketch: Sketch) {
  // No child has a beard, whatever they are dressed as.
  sketch.people = sketch.people.map(one => (one.build === 'child' && one.beard ? { ...one, beard: undefined } : one));
  const { people, seat } = sketch;
  const has = (name: Drawn['name']) => sketch.things.some(one => one.name === name);
  if (!people.length || (seat && !has(seat))) sketch.seat = undefined;
  if (!people.length) sketch.pose = undefined;
  // Whoever sits in something does not fly by themselves.
  if (sketch.isFlying && (sketch.seat || !people.length)) {
    sketch.isFlying = undefined;
    sketch.pose = undefined;
  }
  // The door that something leans against is in a wall.
  if (
    sketch.things.some(({ behind }) => behind === undefined) &&
    sketch.things.some(({ name, behind }) => name === 'door' && behind)
  )
    sketch.place ??= 'wall';
  // A sheet needs something on it, and a place is none.
  if (sketch.sheet && sketch.sheet !== 'map' && !people.length && !sketch.things.length && !sketch.lines)
    sketch.sheet = undefined;
  if (sketch.sheet === 'pattern' && !sketch.things.length) sketch.sheet = undefined;
  if (has('vase') || has('bouquet')) sketch.things = sketch.things.filter(({ name }) => !FLOWERS.has(name));
  // A field of flowers has its own.
  if (sketch.place === 'meadow' && sketch.things.length > 1)
    sketch.things = sketch.things.filter(({ name }) => name !== 'bouquet');
  // Whatever stands on a table is seen from close by.
  if (
    has('table') &&
    !people.length &&
    !sketch.place &&
    sketch.things.length > 1 &&
    sketch.things.every(({ name }) => name === 'table' || whereOf(name) === 'table')
  ) {
    sketch.place = 'tabletop';
    sketch.things = sketch.things.filter(({ name }) => name !== 'table').map(({ on: _, ...one }) => one);
  }
  // A house has its windows.
  if (sketch.things.some(({ name }) => tallOf(name) >= 2.3) || (sketch.place && HOUSES.has(sketch.place)))
    sketch.things = sketch.things.filter(({ name }) => name !== 'window');
  // Whoever stands by a window is in a room.
  if (
    has('window') &&
    !sketch.place &&
    (people.length || sketch.things.length > 1) &&
    !sketch.things.some(({ name }) => tallOf(name) >= 1.3)
  )
    sketch.place = 'livingroom';
  // A kitchen has its cupboards.
  const own = sketch.place && belongings[sketch.place];
  if (own) sketch.furniture = sketch.things.find(({ name }) => name === 'wardrobe')?.colour ?? sketch.furniture;
  if (own)
    sketch.things = sketch.things.filter(
      one =>
        !own.includes(one.name) ||
        one.isAloft ||
        // Somebody reads in it.
        (one.name === 'logbook' && people.length > 0) ||
        (one.colour && one.name !== 'wardrobe') ||
        one.name === sketch.seat ||
        one.name === sketch.station ||
        sketch.things.some(({ on }) => on === one.name),
    );
  // Lightning alone is a sign; over a field it comes from the sky.
  if (has('lightning') && (sketch.place || people.length || sketch.things.length > 1)) {
    sketch.isStormy = true;
    sketch.things = sketch.things.filter(({ name }) => name !== 'lightning');
  }
  // Whoever is there has hands.
  if (people.length) sketch.things = sketch.things.filter(({ name }) => name !== 'hand');
  if (sketch.station && !has(sketch.station)) sketch.station = undefined;
  if (sketch.weather === 'embers' && sketch.isNear && !sketch.place) sketch.accent ??= '#F2842E';
  if (sketch.place === 'desert')
    sketch.things = sketch.things.map(one => (one.name === 'cactus' && !one.on ? { ...one, name: 'saguaro' } : one));
  // Over a land the moon is as large as it is.
  if (
    has('moon') &&
    seat !== 'moon' &&
    !sketch.things.some(({ on }) => on === 'moon') &&
    !sketch.place &&
    !sketch.sheet &&
    people.length + sketch.things.length > 1 &&
    !has('star')
  ) {
    sketch.place = 'meadow';
    sketch.hour ??= 'night';
  }
  // A window in a wood has a house around it.
  if (sketch.place && OUTDOORS.has(sketch.place))
    sketch.things = sketch.things.map(one => (one.name === 'window' && !one.on ? { ...one, name: 'cabin' } : one));
  // What is too long for a roof lies on it.
  sketch.things = sketch.things.map(one => (one.name === 'surfboard' && one.on ? { ...one, gait: 'run' } : one));
  // The sea and the mountains have rocks of their own.
  if (sketch.things.length > 1 && (sketch.place === 'sea' || sketch.place === 'mountains'))
    sketch.things = sketch.things.filter(({ name }) => name !== 'rock');
  // Flowers large enough to sit on grow outside.
  if (sketch.seat && (FLOWERS.has(sketch.seat) || /^(?:mushroom|leaf|lotus)$/.test(sketch.seat)))
    sketch.place ??= 'meadow';
  // Whoever sits on a broom flies, and a surfboard lies on the sea.
  const { seat: mount } = sketch;
  if (mount === 'broom' || mount === 'surfboard') {
    const how = { gait: 'run' as const, ...(mount === 'broom' ? { isAloft: true } : { isSwimming: true }) };
    sketch.things = sketch.things.map(one => (one.name === mount ? { ...one, ...how } : one));
    if (mount === 'surfboard') sketch.place = 'sea';
  }
  const order = ({ side }: Thing) => (side === 'left' ? 0 : side === 'right' ? 2 : 1);
  sketch.things = sketch.things.slice(0, MOST_THINGS).sort((a, b) => order(a) - order(b));
  sketch.missing = [...new Set(sketch.missing)];
}

/** What places have anyway. */
export const belongings: Partial<Record<PlaceName, readonly Drawn['name'][]>> = {
  kitchen: ['wardrobe', 'window', 'fireplace', 'fridge', 'vase'],
  livingroom: ['sofa', 'window', 'rug', 'palm'],
  bedroom: ['bed', 'window', 'rug', 'desklamp'],
  classroom: ['desk', 'chair', 'clock'],
  office: ['desk', 'computer', 'window'],
  bathroom: ['bathtub', 'mirror', 'window'],
  hospital: ['bed', 'window'],
  library: ['bookshelf', 'logbook'],
  cafe: ['table', 'chair', 'window'],
  barnroom: ['barn', 'table', 'bench'],
  cafefront: ['table', 'chair', 'window', 'cup', 'bench'],
  bakery: ['table', 'window', 'oven', 'breadtray'],
  tableabove: ['table', 'desk'],
  den: ['computer', 'desk', 'laptop', 'television', 'chair'],
  market: ['basket', 'table'],
  musicroom: ['window'],
};

const HOUSES = new Set<PlaceName>(['village', 'city', 'street', 'castle', 'fishingvillage', 'cafefront']);
const OUTDOORS = new Set<PlaceName>(['forest', 'mountains', 'meadow', 'snowfield', 'desert', 'lake', 'wheatfield']);

const FLOWERS = new Set<string>(['sunflower', 'daisy', 'tulip', 'lily', 'rose', 'lavender', 'orchid']);

type Pick = <T>(list: readonly T[]) => T;

export function anybody(pick: Pick, isShe: boolean): Face {
  return {
    hair: isShe ? pick([13, 15, 16, 19, 21, 23, 31, 32, 35, 38, 42]) : pick([1, 3, 4, 7, 8, 9, 12, 20, 39, 43]),
    hairColour: pick(NATURAL_HAIR),
    skin: pick(NATURAL_SKIN),
    eyes: pick([4, 6, 8, 10, 12, 14, 20]),
    brows: pick([2, 3, 5, 7, 9]),
    mouth: pick(['happy01', 'happy02', 'happy04']),
    isLively: true,
    iris: pick(['#5A3A24', '#3A6A9A', '#4A7A4A', '#3A2A20', '#6A5A30']),
    ...(isShe && { lashes: true }),
    dress: pick(
      isShe ? (['jumper', 'dress', 'hoodie', 'jumper'] as const) : (['jumper', 'hoodie', 'jumper', 'hoodie'] as const),
    ),
    colour: pick(CLOTH),
    trim: pick(['#E8D2A8', '#D9A45A', '#C8CCE0', '#B8503E']),
  };
}

/** Hair, skin, clothes and mood of whoever the phrase is about. */
function readPerson(
  tokens: string[],
  isLess: boolean,
  person: Face | undefined,
  change: (news: Partial<Somebody>) => void,
  pick: Pick,
) {
  if (!person) return;
  const has = (...wanted: string[]) => tokens.some(token => wanted.includes(token));
  const isHairy = has('hair', 'haired', 'locks', 'hairstyle') || tokens.some(token => words.hairAlone.has(token));
  const isSkin = has('skin', 'skinned', 'complexion');
  const isPerson = tokens.some(token => lookUp(words.people, token));
  const worn: Wear[] = [...(person.wear ?? [])];
  const build = tokens.map(token => words.builds.get(token)).find(Boolean);
  if (isPerson && has('giant', 'gigantic', 'colossal', 'enormous')) change({ size: 1.55 });
  if (isPerson && has('tiny', 'miniature')) change({ size: 0.5 });
  if (isPerson && !isHairy && has('tall')) change({ size: 1.14 });
  if (isPerson && !isHairy && has('short')) change({ size: 0.82 });
  if (tokens.some(token => /^teen/.test(token))) change({ build: 'slim' });
  else if (build) change({ build });
  for (const [i, token] of tokens.entries()) {
    const colour = words.colours.get(token);
    const after = tokens.slice(i + 1, i + 4);
    const isOfCloth =
      after.some(isWorn) || (i > 0 && tokens.slice(0, i).some(isWorn) && !after.some(next => BODY.test(next)));
    if (
      colour &&
      (after.some(next => /^hair|^locks|^curls|^braid|^beard|^ponytail/.test(next)) ||
        (isHairy && !isSkin && !isOfCloth))
    )
      change({ hairColour: words.hairColours[colour] ?? colour });
    if (isSkin || (isPerson && ['black', 'asian', 'african', 'pale', 'tanned', 'dark'].includes(token))) {
      const skin = words.skins.get(token);
      if (skin)
        change({ skin, ...(isPerson && /^(?:black|african)$/.test(token) && { hairColour: NATURAL_HAIR[0]! }) });
    }
    if (isPerson && /^(?:asian|japanese|chinese|korean)$/.test(token))
      change({ skin: NATURAL_SKIN[1]!, hairColour: NATURAL_HAIR[0]! });
    if (colour && /folk$/.test(after[0] ?? '')) change({ skin: colour, hairColour: colour });
    const hairColour = words.hairWords.get(token);
    if (hairColour)
      change({
        hairColour,
        ...(DARK.has(person.skin) && !tokens.some(one => words.skins.has(one)) && { skin: NATURAL_SKIN[0]! }),
      });
    const style = words.hairAlone.get(token) ?? (isHairy ? words.hairBeside.get(token) : undefined);
    if (token === 'dark' && after.some(next => /^hair|^curls/.test(next))) change({ hairColour: NATURAL_HAIR[1]! });
    if (style) change({ hair: pick(words.hairStyles[style === 'short' && (person as Somebody).she ? 'bob' : style]) });
    const mood = words.moodWords.get(token);
    const feeling = person.isLively ? words.feelings.get(token) : undefined;
    // "Tired but smiling"
    const isBrave = person.mouth === 'tired' && /^smil/.test(token);
    if (isBrave) change({ mouth: 'tiredsmile' });
    else if (feeling) change({ mouth: feeling });
    else if (mood && !(person.isLively && tokens.some(one => words.feelings.has(one)))) change(moods[mood as Mood]);
    // A young wizard has no white beard yet.
    if (isPerson && /^(?:young|teenage|little|boy|girl)$/.test(token))
      change({ beard: undefined, ...(WHITE_HAIR.has(person.hairColour) && { hairColour: pick(NATURAL_HAIR) }) });
    if (words.oldWords.has(token)) change({ hairColour: '#D4D2DC', glasses: person.glasses ?? 1 });
    if (/^(beard|bearded|moustache|mustache)$/.test(token))
      change({ beard: isLess ? undefined : pick([1, 2] as const) });
    if (/^(glasses|spectacles|bespectacled)$/.test(token))
      change({ glasses: isLess ? undefined : has('round') ? 1 : has('square') ? 4 : pick([1, 3, 4] as const) });
    if (token === 'sunglasses') change({ glasses: isLess ? undefined : 2 });
    if (/^(?:eye)?brows?$/.test(token)) change({ hasNoBrows: isLess || undefined });
    if (/^freckle/.test(token)) change({ freckles: !isLess });
    if (/^eye[sd]?$/.test(token)) {
      const colours = tokens.map(one => words.colours.get(one));
      // "Ojos verdes"
      const iris = colours.slice(0, i).findLast(Boolean) ?? colours[i + 1];
      // "One blue eye and one brown eye"
      if (iris && person.machine) change({ trim: iris });
      else if (iris) change(token === 'eye' && isOdd(person) ? { otherIris: iris } : { iris, isOdd: token === 'eye' });
    }
    if (/^(?:tooth|teeth|braces)$/.test(token) && !isLess) {
      const teeth = has('gold', 'golden')
        ? 'gold'
        : has('braces')
          ? 'braces'
          : has('gap', 'missing', 'gappy')
            ? 'gap'
            : undefined;
      if (teeth) change({ teeth });
    }
    if (/^(?:lipstick|lips)$/.test(token) && !isLess)
      change({ lipstick: tone0(tokens, i) ?? (token === 'lipstick' ? '#D8243E' : undefined) });
    if (/^gap/.test(token)) change({ teeth: 'gap' });
    if (/^fangs?$/.test(token)) change({ teeth: 'fangs' });
    if (/^tusks?$/.test(token)) change({ teeth: 'tusks' });
    if (/^barefoot/.test(token)) change({ isBarefoot: true });
    if (/^earring/.test(token)) change({ earrings: isLess ? undefined : 1 });
    const tone = colourOf(tokens, i);
    const dress = lookUp(words.dresses, token);
    if (dress === 'dress' && (person as Somebody).isGuessed && !(person as Somebody).she && !isLess) {
      const { hair, lashes } = anybody(pick, true);
      change({ hair, lashes, beard: undefined, she: true });
    }
    if (dress && !isLess) change({ dress, ...(tone && { colour: tone }) });
    const wear = lookUp(words.wears, token);
    if (wear && !(wear === 'flower' && tokens.slice(0, i).some(isDeed))) {
      const at = worn.indexOf(wear);
      if (at >= 0) worn.splice(at, 1);
      // There is only one head to wear it on.
      if (at < 0 && !isLess && HATS.has(wear)) worn.splice(0, worn.length, ...worn.filter(one => !HATS.has(one)));
      if (!isLess) worn.push(wear);
      const own = wear === 'hood' ? 'colour' : wear === 'braids' ? 'hairColour' : 'trim';
      change({
        wear: [...worn],
        ...(tone && !isLess && { [own]: own === 'hairColour' ? (words.hairColours[tone] ?? tone) : tone }),
      });
    }
  }
}

const HATS = new Set<Wear>(
  'hood crown cap brimmed beanie tophat pointedHat tricorn helmet cook nurse'.split(' ') as Wear[],
);

const tone0 = (tokens: string[], at: number) =>
  tokens
    .slice(0, at)
    .map(one => words.colours.get(one))
    .findLast(Boolean);
const isOdd = (person: Somebody) => Boolean(person.isOdd);

const fineryOf = ({ dress, beard, wear = [] }: Partial<Face>) =>
  wear.map(finery).find(Boolean) ?? (dress === 'robe' && beard ? 'pointedHat' : dress === 'suit' ? 'tie' : undefined);

const patternOf = (tokens: string[]): Drawn['pattern'] =>
  tokens.some(token => /^strip(?:ed|y|es)$/.test(token))
    ? 'striped'
    : tokens.some(token => /^(?:spotted|dotted|spotty|polka)$/.test(token))
      ? 'spotted'
      : tokens.includes('rainbow') && tokens.at(-1) !== 'rainbow'
        ? 'rainbow'
        : undefined;

/** "Three balloons, red, white and striped": each has a look of its own. */
function isSpread({ tokens, opens, isLess }: Phrase, sketch: Sketch, { last }: Told) {
  const looks = tokens
    .filter(token => !/^(?:matte?|shiny|glossy)$/.test(token))
    .map(token => ({ colour: words.colours.get(token), pattern: patternOf([token]) }));
  if (last?.of !== 'things' || isLess || opens.some(word => word !== 'and')) return false;
  if (!looks.every(({ colour, pattern }) => colour || pattern)) return false;
  const { name, colour: own } = sketch.things[last.at]!;
  const group = [...sketch.things.keys()].filter(i => sketch.things[i]!.name === name);
  // "A motorcycle, matte black": one thing has only one look.
  if (group.length < 2 && (own || looks.length > 1 || sketch.people.length)) return false;
  for (const look of looks) {
    const at = group.find(i => !sketch.things[i]!.colour && !sketch.things[i]!.pattern);
    if (at !== undefined) sketch.things[at] = { ...sketch.things[at]!, ...look };
  }
  return true;
}

/** What else there is to see: each noun once, as often as it is counted. */
function readThings({ tokens, opens, isLess, after }: Phrase, sketch: Sketch, told: Told, isRevision: boolean) {
  const count = Math.max(1, ...tokens.map(token => words.numbers.get(token) ?? 1));
  const { last } = told;
  if (last?.of === 'things' && isLess) {
    const whole = sketch.things[last.at];
    if (whole)
      sketch.things = sketch.things.map((one, i) =>
        i === last.at || one.name === whole.on ? { ...one, less: [...(one.less ?? []), ...tokens] } : one,
      );
  }
  // "Carrying a house on its back"
  if (/^(?:back|head|shell|nose)$/.test(tokens.at(-1) ?? '') && opens.includes('on'))
    sketch.things = sketch.things.map(one => (one.how === 'held' ? { ...one, how: undefined } : one));
  const side = /^(?:left|right)$/.exec(tokens.at(-1) ?? '')?.[0] as Thing['side'];
  if (side && last?.of === 'things' && opens.some(word => word === 'on' || word === 'to')) {
    // What stands on a table is spoken of, and not the table.
    const { name, colour } = sketch.things.at(-1)!;
    sketch.things = sketch.things.map(one => (one.name === name && one.colour === colour ? { ...one, side } : one));
  }
  // "With a tree growing out of the deep end": what has such an end is what was spoken of first.
  const { main: whole } = told;
  if (
    last?.of === 'things' &&
    whole?.of === 'things' &&
    last.at !== whole.at &&
    PARTS.test(tokens.at(-1) ?? '') &&
    opens.some(word => ['on', 'in', 'from'].includes(word))
  ) {
    const [upper, lower] = [sketch.things[last.at]!.name, sketch.things[whole.at]!.name];
    sketch.things = sketch.things.map(one => (one.name === upper ? { ...one, on: lower } : one));
  }
  // "One green apple among red ones": as many again, in the other colour.
  if (last?.of === 'things' && tokens.some(token => /^(?:ones|others)$/.test(token))) {
    const one = sketch.things[last.at];
    const colour = tokens.map(token => words.colours.get(token)).find(Boolean);
    const others = Array.from({ length: 4 }, () => ({ ...one!, colour }));
    // The one that is spoken of stands in the middle before them.
    if (one) sketch.things = [...others.slice(1), one, others[0]!];
    return;
  }
  if (last?.of === 'things' && tokens.includes('rainbow') && tokens.some(token => /^(?:hair|mane|tail)$/.test(token))) {
    sketch.things[last.at] = { ...sketch.things[last.at]!, hasRainbowMane: true };
    return;
  }
  const pattern = patternOf(tokens);
  const hasPeople = sketch.people.length > 0;
  // "A boy, hoodie, bored"
  const isWearing =
    hasPeople &&
    !opens.includes('holding') &&
    (isRevision || opens.some(word => WITH.has(word)) || (after === ',' && !opens.length));
  for (const [i, token] of tokens.entries()) {
    const colour = colourOf(tokens, i);
    const isBeasts =
      last?.of === 'things' && fineries.has(token) && Boolean(skullOf(sketch.things[last.at]?.name ?? ''));
    if ((!hasPeople || isBeasts) && !isLess && dress(token, opens, sketch, told)) continue;
    // Trees are a forest, and stars a night.
    const isScene =
      (!sketch.sheet || sketch.sheet === 'map' || !lookUp(things, token)) &&
      !things.has(token) &&
      (words.places.has(token) || words.hours.has(token));
    // "A snail carrying a village": whatever somebody bears is no place.
    const borne = isScene && !isLess && opens.includes('holding') ? BUILT[words.places.get(token)!] : undefined;
    const bearer = told.main?.of === 'things' ? sketch.things[told.main.at] : undefined;
    if (borne && bearer) {
      sketch.things.push({ name: borne, on: bearer.name });
      sketch.place = undefined;
      continue;
    }
    const emblem =
      isScene && !isLess && sketch.sheet && sketch.sheet !== 'map' ? EMBLEMS[words.places.get(token)!] : undefined;
    if (emblem && isMeant(tokens, i)) {
      sketch.things.push({ name: emblem, ...(colour && { colour }) });
      continue;
    }
    const isLeaf = token === 'leaves' && Boolean(sketch.sheet);
    // "In a white shirt and blue jeans": nobody holds their clothes.
    const isClothing =
      hasPeople &&
      !opens.includes('holding') &&
      !isLess &&
      (CLOTHES.test(token) || Boolean(lookUp(words.dresses, token)));
    if (isClothing) continue;
    const kind = isScene ? undefined : isLeaf ? 'leaf' : lookUp(things, token);
    // Seven balloons are no seven bunches.
    const name = kind === 'balloons' && count > 1 ? 'balloon' : kind;
    const animal = isLess ? undefined : animalAt(tokens, i);
    if (animal) {
      const worn = fineryOf(lookUp(words.people, tokens[i + 1]!)!);
      sketch.things.push({ name: animal, ...(colour && { colour }), ...(worn && { wear: [worn] }) });
      told.last = { of: 'things', at: sketch.things.length - 1 };
      told.main = told.last;
      continue;
    }
    if (
      !name ||
      !isMeant(tokens, i) ||
      (isWearing && (isWorn(token) || fineries.has(token))) ||
      BODY.test(token) ||
      kindIn([token])
    )
      continue;
    if (isLess) {
      sketch.things = sketch.things.filter(one => one.name !== name);
      continue;
    }
    const building = told.main?.of === 'things' ? sketch.things[told.main.at]?.name : undefined;
    if (
      building &&
      parts.has(name) &&
      (tallOf(building) >= 1.3 || (movers.has(building) && !skullOf(building))) &&
      opens.some(word => WITH.has(word))
    )
      continue;
    if (tokens.some(one => MULTITUDE.test(one)) && tallOf(name) < 0.5) {
      sketch.swarm = { name, ...(colour && { colour }) };
      sketch.things = sketch.things.filter(one => one.name !== name);
      continue;
    }
    let at = sketch.things.findIndex(one => one.name === name);
    // "A black cat and a white cat" are two.
    const isOther =
      at >= told.known &&
      colour !== undefined &&
      sketch.things[at]!.colour !== colour &&
      opens.some(word => ['a', 'an', 'another'].includes(word));
    // "A cat and her kittens"
    const isYoung = YOUNG.test(token) && at >= told.known && sketch.things[at]!.size === undefined;
    if (at >= 0 && !isOther && !isYoung) sketch.things[at] = { ...sketch.things[at]!, ...(colour && { colour }) };
    else {
      at = sketch.things.length;
      const isShoal = /^(?:fish|sheep)$/.test(token) && !opens.some(word => /^(?:an?|the|my|his|her)$/.test(word));
      const isMany =
        count === 1 && ((token.endsWith('s') && !things.has(token)) || (isShoal && tokens.length > 1) || isLeaf);
      const many = isMany ? (sketch.people.length || at ? 2 : 3) : Math.min(MOST_THINGS, count);
      const owner = told.main?.of === 'people' && told.main.at > 0 ? { of: told.main.at } : {};
      // "An astronaut cat" has the helmet of one.
      const trade = lookUp(words.people, tokens[i - 1] ?? '');
      const worn = trade && skullOf(name) ? fineryOf(trade) : undefined;
      const size = tokens
        .slice(0, i)
        .map(one => words.sizes.get(one))
        .findLast(Boolean);
      const isBeastsOwn =
        last?.of === 'things' && opens.includes('wearing') && Boolean(skullOf(sketch.things[last.at]?.name ?? ''));
      const one = {
        name,
        ...(colour && { colour }),
        ...(worn && { wear: [worn] }),
        ...(pattern && { pattern }),
        ...((size || isYoung) && { size: Number(size ?? 0.5) }),
        ...(tokens.includes('smoky') && { isSmoky: true }),
        // A hedgehog has its backpack on.
        ...(isBeastsOwn && { on: sketch.things[last.at]!.name }),
        ...(tokens.includes('perching') && { isPerched: true }),
        ...(tokens.slice(0, i).includes('toy') && { isToy: true }),
        ...(tokens.includes('adjacent') && { isBeside: true }),
        ...(tokens.includes('slung') && { isSlung: true }),
        ...owner,
      };
      // "Two knights with swords": each has one.
      const areShared = many > 1 && sketch.people.length > 1 && (tallOf(name) < 0.3 || handheld.has(name));
      for (let k = 0; k < many; k++)
        sketch.things.push({ ...one, ...(areShared && k < sketch.people.length && { of: k }) });
    }
    // "Two women drinking tea": it is still they who are spoken of.
    const before = tokens.slice(0, i);
    const eater =
      before.some(one => /^(?:eat|drink|read|play)ing$/.test(one)) &&
      sketch.things.findLast(one => before.some(word => lookUp(things, word) === one.name));
    if (eater && eater.name !== name && !hasPeople) {
      sketch.things = sketch.things.map(one => (one.name === name ? { ...one, on: eater.name, how: 'held' } : one));
      continue;
    }
    if (before.some(isDeed) && before.some(one => lookUp(words.people, one) || words.isTrade(one))) {
      sketch.things = sketch.things.map(one =>
        one.name === name && before.some(one => HANDS.test(one)) ? { ...one, isHeld: true } : one,
      );
      continue;
    }
    // "A van with surfboards on the van": these are on it.
    const isMain = told.main?.of === 'things' && told.main.at === at;
    const subject = isMain ? told.last : (told.main ?? told.last);
    // Only rain is on a window.
    if (name === 'window' && opens.includes('on')) continue;
    const built = !subject && sketch.isPlace && opens.includes('on') && sketch.place && BUILT[sketch.place];
    if (built) {
      sketch.things.unshift({ name: built, on: name });
      sketch.place = undefined;
      sketch.isPlace = false;
      told.last = { of: 'things', at: 0 };
      told.main = told.last;
      continue;
    }
    if (subject && !(subject.of === 'things' && subject.at === at) && relate(name, opens, sketch, subject)) continue;
    const isIn =
      (opens.includes('in') || opens.includes('inside')) && (rims[name] !== undefined || topOf(name) !== undefined);
    if (subject && (isIn || opens.some(word => ON.has(word)))) {
      if (subject.of === 'people' && topOf(name) !== undefined && !seats[name] && !SEATLESS.has(name)) {
        sketch.seat = name;
        const isStage = opens.includes('atop');
        if (isStage) sketch.things[at] = { ...sketch.things[at]!, isStage };
        else sketch.pose ??= 'sit';
        told.rider = subject.at;
        continue;
      }
      if (subject.of === 'things' && subject.at !== at) {
        const above = sketch.things[subject.at]!.name;
        const isInside = rims[name] !== undefined && (isIn || opens.includes('driving'));
        const on = { on: sketch.things[at]!.on ?? name, ...(isInside && { isIn: true }) };
        const areBeasts = sketch.things.slice(0, at).every(one => skullOf(one.name) && !one.on);
        sketch.things = sketch.things.map((one, i) =>
          one.name === above || (areBeasts && i < at) ? { ...one, ...on } : one,
        );
        continue;
      }
    }
    // "A desk with a candle, a skull": they stand there.
    const main = told.main?.of === 'things' ? sketch.things[told.main.at]!.name : undefined;
    if (opens.includes('with') && main && topOf(main) !== undefined && !seats[main]) told.base = main;
    else if (after !== ',' && !opens.includes('and')) told.base = undefined;
    const { base } = told;
    if (base && base !== name && whereOf(name) === 'table') {
      sketch.things = sketch.things.map(one => (one.name === name ? { ...one, on: base } : one));
      continue;
    }
    told.last = { of: 'things', at };
    const isNext = opens[0] === 'and' && opens.length > 1 && told.main?.of === 'things';
    if (!told.main || isNext || !opens.some(word => WITH.has(word))) told.main = told.last;
  }
}

/** Nobody sits on these, though things stand there. */
const SEATLESS = new Set<string>([
  'logbook',
  'bookstack',
  'bridge',
  'viaduct',
  'cake',
  'plate',
  'candle',
  'chessboard',
]);
/** What is done to a thing that one has in one's hands. */
const HANDS = /^(?:drink|eat|read|play|sew|knitt|pour|sipp|writ|cook|stirr|clean|polish|paint)ing$/;
const MULTITUDE = /^(?:hundreds|thousands|dozens|millions|countless|swarms?|flocks?)$/;
const STATIONS = new Set<string>([
  'anvil',
  'desk',
  'table',
  'piano',
  'wheel',
  'drum',
  'cauldron',
  'telescope',
  'microscope',
]);

const CLOTHES =
  /^(?:jeans|trousers|pants|shorts|leggings|socks|stockings|shoes?|boots?|sneakers|sandals|heels|highheels|gloves|mittens)$/;
const YOUNG =
  /^(?:duckling|kitten|pupp(?:y|ie)|pup|cub|piglet|lamb|calf|foal|fawn|bunn(?:y|ie)|joey|hatchling|chick)s?$/;

const LEADS = /^(?:an?|the|this|that|these|those|some|my|your|our|its|his|her|their|him|it|them)$/;
const PARTS = /^(?:end|side|corner|top|edge|middle|roof|back|rim|bottom|centre|center|handle|shell|branches)$/;
/** What a place is drawn as where it stands on something. */
const BUILT: Partial<Record<PlaceName, Drawn['name']>> = {
  castle: 'castle',
  village: 'cottage',
  city: 'skyscraper',
  temple: 'torii',
  mountains: 'mountain',
  forest: 'fir',
};
/** A place as a sign. */
const EMBLEMS: Partial<Record<PlaceName, Drawn['name']>> = {
  ...BUILT,
  sea: 'wave',
  lake: 'wave',
  beach: 'palm',
  desert: 'cactus',
};
const DISHES = new Set<string>(['bowl', 'pizza', 'burger', 'salad', 'pancakes', 'pasta', 'sandwich', 'taco', 'waffle']);
const TOPPINGS = new Set<string>(
  'grapes egg friedegg turnip tomato cheese mushroom chili garlic corn strawberry cherry banana lemon chocolate jar carrot leaf shell lobster'.split(
    ' ',
  ),
);

/** Who has it, and what stands before what; the answer is whether that says all of where it is. */
function relate(name: Drawn['name'], opens: string[], sketch: Sketch, subject: NonNullable<Told['last']>) {
  const lead = opens.findLast(word => !LEADS.test(word)) ?? '';
  const has = (...wanted: string[]) => wanted.includes(lead);
  const put = (whose: Drawn['name'], more: Partial<Thing>) => {
    sketch.things = sketch.things.map(one => (one.name === whose ? { ...one, ...more } : one));
  };
  if (has('hurdling')) {
    put(name, { isHurdle: true });
    return true;
  }
  if (name === 'umbrella' && has('under', 'beneath')) {
    put(name, { isOver: true });
    return true;
  }
  if (subject.of === 'people') {
    if (has('with') && sketch.station && tallOf(name) < 0.5) put(name, { on: sketch.station });
    else if (has('between')) sketch.between = 'person';
    else if (has('around') && (name === 'campfire' || name === 'table')) {
      sketch.station = name;
      sketch.pose ??= 'sit';
      return true;
    } else if (has('holding', 'lifting')) {
      put(name, { isHeld: true });
      sketch.isActing = true;
      if (has('lifting')) sketch.pose ??= 'lift';
    } else if ((has('at') && STATIONS.has(name)) || (has('behind') && tallOf(name) < 1.2 && tallOf(name) >= 0.5)) {
      sketch.station = name;
      return true;
    } else if (has('over', 'above') && sketch.things.some(({ isHeld }) => isHeld)) {
      sketch.pose ??= 'reach';
      // What is watered stands there, and is no thing for the hand.
      if (tallOf(name) < 0.3) put(name, { size: 2.6 });
    }
    return false;
  }
  const main = sketch.things[subject.at]!;
  if (main.name === name) return false;
  if (name === 'umbrella' && has('with', 'holding')) {
    put(name, { isOver: true });
    return true;
  }
  if (has('coiling') && main.name === 'snake') {
    put(name, { coils: main.colour ?? '#5AA84A' });
    sketch.things = sketch.things.filter(one => one.name !== 'snake');
    return true;
  }
  if (
    has('with', 'and', '') &&
    DISHES.has(main.name) &&
    TOPPINGS.has(name) &&
    (!opens.includes('a') || name === 'egg')
  ) {
    if (main.name === 'pizza') put('pizza', { less: [...(main.less ?? []), 'salami'] });
    sketch.things = sketch.things.filter(one => one.name !== name);
    return true;
  }
  if (has('holding', 'lifting')) put(name, { on: main.name, how: has('lifting') ? 'lifted' : 'held' });
  else if (has('between')) sketch.between = main.name;
  else if (has('behind') || has('against'))
    put(has('against') ? name : main.name, { behind: has('against') ? main.name : name });
  else if (has('before') && !main.on) put(name, { behind: main.name });
  // Whatever one is under is larger.
  else if (has('under', 'beneath') && !main.on && name !== 'stairs')
    put(name, { behind: main.name, size: Math.max(1, (1.6 * tallOf(main.name)) / tallOf(name)) });
  else return false;
  return true;
}

const ON = new Set(['crossing', 'riding', 'driving', 'on', 'onto', 'atop', 'upon']);
const WITH = new Set(['with', 'wearing', 'in', 'her', 'his', 'and', 'holding', 'has', 'have', 'having']);

/** A penguin gets the scarf that is spoken of, if animals wear such things. */
function dress(token: string, opens: string[], sketch: Sketch, { last }: Told) {
  if (
    last?.of !== 'things' ||
    !(isWorn(token) || fineries.has(token)) ||
    !opens.some(word => ['with', 'wearing', 'in', 'has', 'and'].includes(word))
  )
    return false;
  const animal = sketch.things[last.at]!;
  const worn = fineries.get(token);
  if (worn && (skullOf(animal.name) || tallOf(animal.name) < 0.5))
    sketch.things[last.at] = { ...animal, wear: [...(animal.wear ?? []), worn] };
  else if (!lookUp(things, token)) sketch.missing.push(token);
  else if (worn) sketch.things.push({ name: lookUp(things, token)!, on: animal.name });
  else return false;
  return true;
}

function rise({ things }: Sketch, at: number) {
  const animal = things[at];
  if (animal && winged.has(animal.name)) things[at] = { ...animal, gait: 'run', isAloft: true };
}

/** Whoever sits or kneels does that with their hands free. */
const isDown = (pose: PoseName | undefined) => pose === 'sit' || pose === 'kneel';
const busy = new Set<PoseName>(['eat', 'hold', 'reach', 'point', 'stand']);

/** "Weighing" is done with the whole body, "smiling" is not. */
export const isDeed = (token: string) =>
  /^\p{L}{2,}ing$/u.test(token) &&
  !words.moodWords.has(token) &&
  !/^(?:evening|morning|looking|gazing|staring|standing|posing|wearing|glowing|flowing|lighting|painting|drawing|being|having|king|ring|wing|spring|string|thing|building|clothing|wedding|travelling|traveling|striking|charming|piercing|curling|matching|morning|winning|award-winning|trending|living|during|taking|ceiling|stocking|earring)$/.test(
    token,
  );

/** What somebody or something does. */
function readDeeds(tokens: string[], opens: string[], sketch: Sketch, { last, main }: Told, group: number[]) {
  const meant = last ?? main;
  // What is done after "with an umbrella" is done by whoever has it.
  const isDumb = meant?.of === 'things' && sketch.people.length > 0 && !skullOf(sketch.things[meant.at]?.name ?? '');
  const subject = isDumb ? { of: 'people' as const, at: group.at(-1) ?? 0 } : meant;
  // "Over a castle" flies whoever can.
  if (subject?.of === 'things' && opens.some(word => word === 'over' || word === 'above'))
    rise(sketch, (main ?? subject).at);
  if (subject?.of === 'people' && tokens.some(isDeed)) sketch.isActing = true;
  if (tokens.some(token => /^(?:feed|pett|greet|strok|train|teach|hugg)ing$/.test(token))) sketch.isFacing = true;
  if (
    subject?.of === 'people' &&
    tokens.some(token => /^(?:flying|flies|soaring|hovering)$/.test(token)) &&
    !tokens.some(token => words.weathers.has(token))
  ) {
    sketch.isFlying = true;
    sketch.pose = 'dive';
  }
  for (const token of [...opens, ...tokens]) {
    const gait = words.gaits.get(token);
    const pose = words.deeds.get(token);
    if (subject?.of === 'things' && gait) {
      const { name } = sketch.things[subject.at]!;
      const isSwimming = /^(?:swim|sail|div)/.test(token) && !winged.has(name);
      const isAloft =
        (winged.has(name) && /^div/.test(token)) ||
        /^fl(?:y|ies|ying)|^(?:floating|soaring|hovering|levitating)$/.test(token);
      // "A fox and a rabbit sitting in the snow": both do.
      const areBoth = (opens.includes('and') || !tokens.some(isNoun)) && skullOf(name) !== undefined;
      sketch.things = sketch.things.map(one =>
        one.name === name || (areBoth && skullOf(one.name) && !one.gait)
          ? { ...one, gait, ...(isAloft && { isAloft }), ...(isSwimming && { isSwimming }) }
          : one,
      );
    } else if (pose && sketch.people.length && !(isDown(sketch.pose) && busy.has(pose))) {
      sketch.pose = pose;
      if (sketch.people.length > 1)
        for (const one of group) if (sketch.people[one]) sketch.people[one] = { ...sketch.people[one], pose };
    } else if (pose) sketch.pose ??= pose;
  }
  if (!sketch.people.length || sketch.seat) return;
  // The horse is named after the riding, and nobody lies on it.
  const isOn = opens.some(word => ['on', 'onto', 'atop', 'riding'].includes(word));
  const mount = sketch.things.findLast(({ name }) => seats[name]);
  if (
    mount &&
    (sketch.pose === 'ride' || isOn || (opens.includes('in') && (mount.name === 'broom' || seats[mount.name]!.within)))
  )
    sketch.seat = mount.name;
}

/** Where and when it is, and what else there is to see. */
function readScene(
  { tokens, opens }: Phrase,
  isLess: boolean,
  sketch: Sketch,
  isAboutSomebody: boolean,
  change: (news: Partial<Face>) => void,
) {
  const tone = tokens.map(token => words.colours.get(token)).find(Boolean);
  for (const token of tokens) {
    const weather = words.weathers.get(token);
    if (weather) sketch.weather = isLess ? undefined : weather;
    if (isLess) {
      if (/^flowers?$/.test(token)) sketch.isBare = true;
      continue;
    }
    // A sunny morning is a bright one.
    const hour = tokens.includes('sunny') ? 'day' : words.hours.get(token);
    // Dark hair makes no night, and mist hangs in a morning, too.
    const isOfSomething =
      /^(?:dark|bright|gray)$/.test(token) &&
      tokens.some(one => BODY.test(one) || isWorn(one) || lookUp(things, one) || lookUp(words.people, one));
    if (hour && !isOfSomething && !(sketch.hour && /^(?:fog|foggy|mist|misty)$/.test(token))) sketch.hour = hour;
    if (/^(?:wet|puddles?)$/.test(token)) sketch.isWet = true;
    if (token === 'lightning' && tokens.some(one => /^(?:one|single)$/.test(one))) sketch.isFarStorm = true;
    if (token === 'circle' && sketch.sheet) sketch.isRound = true;
    // "A tent glowing from inside", "warm light inside"
    const isLamp = /^lights?$/.test(token) && tokens.some(one => /^(?:warm|golden|cosy|cozy)$/.test(one));
    const shining = isLamp
      ? sketch.things.find(one => tallOf(one.name) >= 1.3)
      : /^(?:glowing|lit|illuminated)$/.test(token)
        ? sketch.things.findLast(one => tokens.some(word => lookUp(things, word) === one.name))
        : undefined;
    if (shining) {
      sketch.things = sketch.things.map(one => (one.name === shining.name ? { ...one, isLit: true } : one));
      if (sketch.weather === 'fireflies') sketch.weather = undefined;
    }
    if (token === 'dark' && tokens.some(one => /^(?:mostly|mainly|very|almost)$/.test(one))) sketch.isDim = true;
    if (token === 'faraway') {
      const far = sketch.things.at(-1);
      if (far) sketch.things[sketch.things.length - 1] = { ...far, size: 0.45 };
    }
    if (
      token === 'sepia' ||
      (token === 'vintage' && tokens.some(one => /^(?:photo|photograph|style|look|filter|film)$/.test(one)))
    )
      sketch.look = 'sepia';
  }
  const isTaken = tokens.some(
    token => token === 'leaves' || BODY.test(token) || isWorn(token) || lookUp(things, token),
  );
  const isBackground = tokens.some(token => /^(?:background|backdrop)$/.test(token));
  if (isBackground && !isLess && tokens.some(token => /^(?:plain|simple|neutral|blank|empty|white)$/.test(token))) {
    sketch.place = 'studio';
    sketch.accent ??= '#B8BECC';
  }
  if (!tone || isTaken || isLess || tokens.some(token => isDeed(token) || /^(?:ones|others|frame)$/.test(token)))
    return;
  if (tokens.some(token => /^(?:background|backdrop)$/.test(token))) {
    sketch.accent = tone;
    sketch.place = 'studio';
    return;
  }
  if (isAboutSomebody && opens.includes('in') && tokens.length <= 2 && !tokens.some(token => words.places.has(token)))
    change({ colour: tone });
  // Meadows are green, whether that is said or not.
  else if (tokens.some(one => words.places.has(one)) && tokens.some(one => /^(?:green|blue|white|golden)$/.test(one)))
    return;
  // Gold chains, which nobody here can draw, make no golden world.
  else if (
    !tokens.some(token => lookUp(words.people, token)) &&
    !isPassing(tokens) &&
    tokens.every(token => isKnownWord(token) || isPassingWord(token))
  )
    sketch.accent = tone;
}
