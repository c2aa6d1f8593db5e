import { literally } from '@/helpers/text/literally';
import { feelingOf } from '../../assets/src/world/feelings';
import { inEnglish } from './abroad';
import { MADE as made } from './asked';
import { skullOf } from './dressing';
import { handheld, homeOf } from './habits';
import { kinds } from './kinds/index';
import { compounds } from './nouns';
import { MANNER } from './phrases';

import { belongings, blank, corrected, drawnAs, isDeed, isNoun, read, type Sketch } from './reading';
import { mannerOf } from './retouch';
import { purposes } from './wishes';
import { colours, dresses, feelings, moodWords, numbers, places, sizes, skins, weathers } from './words';

const set = (text: string) => new Set(text.trim().split(/\s+/));

/** Words that lead from one part of a wish to the next. */
const JOINTS = set(`
  gegen contra contre how taken covered overgrown nobody niemand nadie
  a an the this that these those some any my your our its his her hers their and or but with without no not in on at by of from to for into onto off out
  through over above behind between against around across along inside outside under beneath below beside near next before after during towards toward among amid upon
  like as than while when where who whom whose which is are was were be been being has have had having he she it they them him we i you me us so if because until
  ein eine einen einem einer eines der die das den dem des und oder mit ohne im in am an auf aus bei von vom zu zum zur für über unter neben vor hinter zwischen um ist sind hat haben sich er sie es ihr ihre sein seine seinen seinem keine kein nicht wie als der gerade sehr
  un una unos unas el la los las y o con sin en de del al a por para sobre bajo entre su sus es son está están que se muy mientras él ella lo
  un une des le la les et ou avec sans dans sur sous à au aux de du par pour en son sa ses est sont qui que très se il elle
`);
/** What is said for politeness, of how well it is to be done, and only to fill a sentence. */
const IDLE = set(`
  zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig twenties thirties forties fifties sixties seventies travel dos deux zwei tres trois drei wooden fresh minimalist minimal everybody fantasy cover comic panel speech bubble says saying windows long days vintage handsome half sky dessert stained dream teeth draußen dehors fuera herd flock pack school swarm stack heap bunch pile group pair bokeh lonely thin matte post hour love start mans womans mens womens kids childs dads moms open tango luz lumière licht luces lumières lichter two three four family rusty mid medio soft light

  please pls plz thanks thank thx hi hello hey can could would should will want wants need needs make makes made making draw draws create generate paint show shows give picture pictures image photo photograph
  illustration drawing painting artwork art portrait render rendering rendered style styled styles aesthetic composition scene shot view seen character characters oc concept design detail details detailed
  highly ultra super hyper extremely very really quite rather just only maybe perhaps about around some something somehow anything everything kind sort type lot lots bit little much many more most less too also even still ever always
  again all both each every other one two masterpiece best quality high resolution res uhd hd hdr 4k 8k 16k 4k. realistic photorealistic hyperrealistic realism photorealism cinematic dramatic epic stunning beautiful gorgeous lovely nice cool great amazing awesome perfect
  pretty cute sharp focus octane unreal engine artstation trending award winning lighting light lights atmosphere mood vibe vibes background foreground professional intricate elegant cozy cosy typical classic traditional simple plain small big old young new
  good own real single lone alone mind obviously clearly doing does do did doesn't doesnt don't dont isn't isnt it's its i'm thing things stuff part parts side middle center centre front back top bottom time early mid late years year age aged yo ish
  get gets got going go goes way right left there here now then yet already almost nearly first last another same different full whole free up down away together somewhere anywhere everywhere nowhere bigger smaller
  word words text title caption named called my mine yours novel book's story game film campaign idea for d&d dnd rpg
  tropical claus tableau cuadro gemälde bild heterochromia matching birthday card platter assortment medieval delicious tasty yummy juicy shining parked driving homeless hibiscus sauce basil butter syrup cream herbs sprinkles icing parmesan maple topping toppings steaming plate glass bowl cup slice hill hills landing rising busy stormy majestic mighty fierce brave noble giant tiny hidden steampunk anime fluffy furry shiny bushy huge lonely sleepy adorable funny silly floor ground air windy spell magic spells deserted eye eyes face hair hand hands body look looks looking gaze expression standing posing wearing holding having being using showing featuring depicting set placed located surrounded filled covered
  one's empty quiet calm gentle soft peaceful bright dark warm cold color colors colour colours colored coloured tone tones bitte danke bild zeichne zeichnen por favor foto s'il te plaît image dessin leer leeren leere
  allein sola solo seul seule klein kleiner kleine kleines alt alter alte altes pequeño pequeña petit petite viejo vieja vieux vieille joven jung junger junge
`);

interface Word {
  text: string;
  from: number;
  to: number;
  /** It begins a part of its own: after a comma, a preposition or an article. */
  isLead: boolean;
  /** A comma or the end of a sentence stands before it. */
  isCut: boolean;
  tells: boolean;
  isUnseen: boolean;
}

const SEED = 7;
const MADE = new RegExp(made.source, 'gi');

/** These are drawn in one way only; of the others, each drawing shows whether it takes a colour. */
const PLAIN = set('lantern violin bow turnip chart box letter radio logbook sprout diamond loaf microphone');
const drawings: Partial<Record<string, (colour?: string) => string>> = kinds;
/** A violin is brown, whatever is said. */
const isTinted = (name: string) =>
  !PLAIN.has(name) && (!drawings[name] || drawings[name]('#123456') !== drawings[name]('#654321'));

/** What would be drawn, without how the reader came by it. */
function seenIn(text: string) {
  const {
    missing: _,
    isMainMissing: _main,
    isActing: _acting,
    isFacing: _facing,
    isDressed: _dressed,
    people,
    things,
    ...sketch
  } = read(text, blank(), SEED, true);
  const drawn = things.map(({ colour, ...one }) => (colour && isTinted(one.name) ? { ...one, colour } : one));
  return JSON.stringify([
    sketch,
    drawn,
    people.map(({ isGuessed: _guessed, isOdd: _odd, ...one }) => one),
    mannerOf(text),
  ]);
}

/** What somebody is, whatever they wear. */
const KINDS = ['machine', 'beast', 'isBones', 'isGhost', 'fin', 'isClown'] as const;
/** Where one is, one is in the others, too. */
const ALIKE = [
  'sea beach coast harbour shore fishingvillage lake',
  'mountains alp snowfield',
  'forest jungle forestpath waterfall',
  'street city',
  'hall castle',
].map(set);
const isAlike = (one: string, other = '') =>
  one === other || ALIKE.some(places => places.has(one) && places.has(other));

/** It is there because of another word: the friendly one smiles, and winter has its snow. */
function isThere(word: string, wish: string, sketch: Sketch) {
  const { people, weather, act } = sketch;
  const things = [...sketch.things, ...(act?.things ?? [])];
  if (
    /^(?:fl(?:ying|ies)|soaring|hovering|floating)$/.test(word) &&
    (sketch.isFlying || things.some(one => one.isAloft))
  )
    return true;
  if (word === 'earth' && sketch.place === 'moonscape') return true;
  const feeling = feelings.get(word) ?? moodWords.get(word);
  if (feeling && people.some(one => feelingOf(one) === feeling)) return true;
  // An egg on a soup is no thing of its own.
  const isPart = things.some(({ name }) => /^(?:bowl|pizza)/.test(name)) && /^(?:egg|noodles|cheese)s?$/.test(word);
  const own0 = drawnAs(word);
  if (isPart || (own0 && sketch.place && belongings[sketch.place]?.some(name => name === own0))) return true;
  const dress = dresses.get(word);
  if (dress && people.some(one => one.dress === dress)) return true;
  const { style } = mannerOf(word);
  if (style && style === mannerOf(wish).style) return true;
  const own = read(word, blank(), SEED);
  if (own.missing.length) return false;
  const { place = things[0] && homeOf(things[0].name)[0], hour } = sketch;
  const isShown =
    own.things.length > 0
      ? own.things.every(({ name }) => things.some(one => one.name.startsWith(name)))
      : own.people.length
        ? people.some(one => KINDS.every(kind => !own.people[0]![kind] || one[kind] === own.people[0]![kind]))
        : Boolean(own.place ?? own.hour ?? own.weather);
  return (
    isShown &&
    (!own.place || isAlike(own.place, place)) &&
    (!own.hour || own.hour === hour) &&
    (!own.weather || own.weather === weather)
  );
}

const LONGEST = 400;
const HELD = /^(?:reading|eating|drinking|sipping|crossing|using|playing|waiting|leyendo)$/;
/** They are known by what they do, and do nothing here. */
const ACTORS = /^(?:jugglers?|boxers?|gymnasts?|wrestlers?|acrobats?|contortionists?)$/;
const LESS = /^(?:no|without|minus|nobody|ohne|kein|keine|keinen|niemand|sin|nadie|sans)$/;
/** Nothing of its own: "of eight", "steam locomotive". */
const COUNTS = /^(?:five|six|seven|eight|nine|ten|eleven|twelve)$/;
/** What things always have here, whatever is said. */
const PARTS = /^(?:wheels?|legs?|arms?|heads?|tails?|ears?|noses?|mouths?|windows?|doors?|roofs?|walls?|sails?)$/;
const isDone = (word: string) => isDeed(word) || /^(?:being|taking)$|(?:[ai]|ye)ndo$/.test(word);

function wordsOf(wish: string): Word[] {
  let end = 0;
  let isLead = true;
  // Whom it is for is no part of it.
  const spared = [...purposes, MANNER, MADE].flatMap(words =>
    [...wish.matchAll(words)].map(({ 0: text, index }) => [index, text.length]),
  );
  return [...wish.matchAll(/[\p{L}\p{N}][\p{L}\p{N}'’&-]*/gu)].map(({ 0: text, index: from }) => {
    const between = wish.slice(end, from);
    end = from + text.length;
    const word = text.toLowerCase();
    const isCut = /[,.;:!?()\n"“”–—]/.test(between);
    const isJoint =
      JOINTS.has(word) || /['’](?:s|re|m|ll|ve|d)$/.test(word.replace(/^(?!s?he|it|they|we|i|you|who|that).*/, ''));
    // "A dragon curled around a tower"
    const isPast = /[^e]ed$|^building$/.test(word) && JOINTS.has(/^ (\p{L}+)/u.exec(wish.slice(end))?.[1] ?? '');
    const leads = isLead || isCut || isDone(word) || isPast;
    isLead = isJoint;
    const isSpared = spared.some(([at, long]) => from >= at! && from < at! + long!);
    return {
      text: word,
      from,
      to: end,
      isLead: leads,
      isCut,
      tells:
        !isJoint &&
        !isSpared &&
        (!IDLE.has(word) || /\b(?:war|face) paint$/i.test(wish.slice(0, end))) &&
        !/\bits shell$/i.test(wish.slice(0, end)) &&
        !/^\d+(?:s|th|st|nd|rd|bit|k|am|pm|h|mm)?$|ly$/.test(word),
      isUnseen: false,
    };
  });
}

/** Each is tried by reading the wish without it. */
const MOST_WEIGHED = 40;

/** Goes through a wish word by word: whatever could as well not have been said is not in the picture. */
function marked(wish: string): Word[] {
  const all = wordsOf(wish);
  const whole = seenIn(wish);
  const sketch = read(wish, blank(), SEED, true);
  const isInk = sketch.look === 'grey' || mannerOf(wish).style === 'ink';
  let isLess = false;
  /** What is said again is there again, or not. */
  const known = new Map<string, boolean>();
  const isMissing = ({ text, from, to }: Word) => {
    const before = known.get(text);
    if (before !== undefined) return before;
    // Whoever says so much names what counts first.
    const isUnseen =
      known.size < MOST_WEIGHED &&
      seenIn(wish.slice(0, from) + wish.slice(to)) === whole &&
      !isThere(inEnglish(text), wish, sketch);
    known.set(text, isUnseen);
    return isUnseen;
  };
  const words = all.map((word, i) => {
    const next = all[i + 1];
    const isNobody = word.text === 'personne' && /^(?:dans|sur|à|en|au)$/.test(next?.text ?? '');
    isLess = LESS.test(word.text) || isNobody || (isLess && !word.isCut);
    if (!word.tells) return word;
    if (isLess) return { ...word, isUnseen: PARTS.test(word.text) };
    // What somebody reads or eats is in their hands.
    if (HELD.test(inEnglish(word.text))) {
      const object = all.slice(i + 1, i + 5).find(one => one.tells || one.isCut);
      if (object && !object.isCut && isThere(object.text, wish, sketch)) return word;
    }
    const after = next && !next.isLead && !JOINTS.has(next.text) ? next.text : '';
    // A lighthouse keeper is a keeper, a steam train a train, and a huge storm a storm.
    const isOfSomebody =
      (drawnAs(after) === 'person' &&
        (skins.has(word.text) || drawnAs(word.text) !== undefined || places.has(word.text))) ||
      (word.text === 'steam' && Boolean(drawnAs(after))) ||
      (places.has(after) && Boolean(drawnAs(word.text))) ||
      // Meadows are green.
      (places.has(inEnglish(after)) && /^(?:green|blue|white|golden)$/.test(inEnglish(word.text))) ||
      (weathers.has(word.text) && isNoun(after)) ||
      (sizes.has(inEnglish(word.text)) && [places, weathers].some(table => table.has(inEnglish(after)))) ||
      (COUNTS.test(word.text) && ![after, after && (all[i + 2]?.text ?? '')].some(one => /[^s]s$/.test(one)));
    // More than are drawn
    const isMany =
      /^(?:eleven|twelve|twenty|fifty|hundred)$/.test(word.text) && numbers.has(word.text) && next !== undefined;
    // Ink has no colours.
    const isPale = isInk && colours.has(word.text) && !/^(?:black|white|gr[ae]y)$/.test(word.text);
    const isUnseen = isPale || ACTORS.test(word.text) || (!isOfSomebody && isMissing(word));
    return { ...word, isUnseen: isUnseen || isMany };
  });
  // "Copper pots": neither word shows the other, and both together nothing.
  for (let i = 0; i < words.length; i++) {
    let end = i;
    while (words[end + 1] && !words[end + 1]!.isLead && !JOINTS.has(words[end + 1]!.text)) end++;
    const group = words.slice(i, end + 1);
    const isSilent =
      group.filter(({ tells }) => tells).length > 1 &&
      group.every(({ isUnseen, text }) => !isUnseen && !HELD.test(text)) &&
      group.every(({ text }) => !isThere(inEnglish(text), wish, sketch)) &&
      seenIn(wish.slice(0, words[i]!.from) + wish.slice(words[end]!.to)) === whole;
    if (isSilent) for (let k = i; k <= end; k++) words[k] = { ...words[k]!, isUnseen: words[k]!.tells };
    i = end;
  }
  // A hot-air balloon is one thing.
  const spans = compounds.flatMap(([words]) =>
    [...wish.matchAll(new RegExp(words.source, 'gi'))].map(
      ({ 0: text, index }) => [index, index + text.length] as const,
    ),
  );
  return words.map(word => {
    const span = spans.find(([from, to]) => word.from >= from && word.to <= to);
    const isPart = span && words.some(one => one.from >= span[0] && one.to <= span[1] && one.tells && !one.isUnseen);
    return isPart ? { ...word, isUnseen: false } : word;
  });
}

const BEINGS = /^(?:him|them|other|others|someone|somebody|giants?|elders?)$/;
const isBeing = (word: string) => {
  const name = drawnAs(word.replace(/['’]s?$/, ''));
  return BEINGS.test(word) || name === 'person' || (name !== undefined && Boolean(skullOf(name)));
};
/** What can be seen of two who are near each other, whoever they are. */
const NEAR =
  /^(?:riding|chasing|carrying|holding|walking|jogging|hiking|cycling|camping|swimming|skating|following|watching|facing|feeding|petting|meeting|greeting|sharing|hugging|sitting|standing|talking|looking|running|wearing|smiling|waiting|playing|sleeping|laughing|crying|flying|guarding|visiting|training|leading|hunting|shouldering|having|being|building)$/;
const PLACED = /^(?:in|on|at|by|near|under|during|while|next|with|for|before|after|through)$/;
const MUTUAL = /^(?:fight|danc|hugg|kiss|argu|wrestl|box|quarrel|duell?|cuddl|whisper)ing$/;

/** What somebody does to somebody else, if nobody here can draw it. */
function deedIn(wish: string, all: Word[]): string | undefined {
  const { people, things, together, act } = read(wish, blank(), SEED, true);
  if (act || (people.length > 1 && together) || things.some(({ isTurned, how }) => isTurned || how)) return undefined;
  const clauses: Word[][] = [];
  for (const word of all)
    if (word.isCut || !clauses.length) clauses.push([word]);
    else clauses.at(-1)!.push(word);
  // "A lion getting a haircut": that is all of it.
  const [only] = clauses;
  if (!only) return undefined;
  const done = only.findIndex(({ text, isUnseen }, i) => i > 0 && isUnseen && isDeed(text) && !NEAR.test(text));
  const rest = only.filter(({ tells }) => tells);
  if (clauses.length === 1 && done > 0 && rest.filter(({ isUnseen }) => isUnseen).length * 2 > rest.length)
    return wish.slice(only[0]!.from, only.at(-1)!.to);
  // "A woman ironing a shirt": whoever stands there and does nothing is another picture.
  const who = only.findIndex(({ text }) => drawnAs(inEnglish(text)) === 'person');
  const next = only.findIndex(({ tells, text }, i) => i > who && (tells || isDone(text)));
  const verb = only[next];
  if (who >= 0 && verb?.isUnseen && isDeed(inEnglish(verb.text)) && !NEAR.test(inEnglish(verb.text))) {
    const end = only.findIndex(({ text }, i) => i > next + 1 && PLACED.test(text));
    return wish.slice(only[0]!.from, only.at(end < 0 ? -1 : end - 1)!.to);
  }
  const found = clauses.find((clause, k) => {
    const at = clause.findIndex(({ text }, i) => i > 0 && isDeed(text) && !NEAR.test(text));
    if (at < 0) return false;
    const before = clause.slice(0, at).filter(({ text }) => isBeing(text));
    const isDoneTo = clause.slice(at + 1, at + 5).some(({ text }) => isBeing(text));
    if (k) return people.length > 1 && clause[0]!.text === 'one' && isDoneTo;
    return (
      before.length > 0 &&
      (isDoneTo || (MUTUAL.test(clause[at]!.text) && before.length > 1 && people.length + things.length > 1))
    );
  });
  return found && wish.slice(found[0]!.from, found.at(-1)!.to);
}

const WHERE = /\b(?:inside|in|on top of|on|under|underneath) (?:an?|the|his|her|its|their) (?:[\w-]+ ){0,2}?([\w-]+)/gi;
/** Things that are drawn, and not where they were said to be: the ship stands beside its bottle. */
function strayIn(wish: string, all: Word[], { things, seat, station, between, place, act }: Sketch): string[] {
  return [...wish.matchAll(WHERE)].flatMap(({ 0: phrase, 1: noun = '', index }) => {
    // What is not there is nowhere.
    if (all.findLast(({ to }) => to <= index)?.isUnseen) return [];
    const name = drawnAs(noun);
    const isDrawn = things.some(one => one.name === name);
    const isSo =
      // Whoever sleeps under a tree lies at its foot.
      /^(?:nap|lie)$/.test(act?.name ?? '') ||
      [seat, station, between].includes(name as never) ||
      things.some(
        one => one.on === name || one.behind === name || (one.name === name && (one.isHeld || one.isOver || one.on)),
      ) ||
      handheld.has(name as never) ||
      /^(?:phone|laptop|computer|window|umbrella|letter)$/.test(name ?? '') ||
      (place !== undefined && places.get(noun) === place);
    return isDrawn && !isSo ? phrase : [];
  });
}

export interface Accounts {
  /** What the picture will not show, in the words of whoever asked. */
  unseen: string[];
  /** The share of what was said that it shows. */
  share: number;
  /** What it was all about, if that cannot be drawn. */
  main?: string;
  /** What one does to another, if that is the picture. */
  deed?: string;
  /** What it was to be without, and has. */
  kept?: string;
}

/** Whatever comes after these is named by itself. */
const APART = /^(?:and|or|with|but|while|taken|covered|overgrown|und|mit|y|con|et|avec)$/;
const isSeen = (word: string) => isNoun(word) || places.has(word);
/** They say nothing of what is missing. */
const SOFT =
  /^(?:old|young|big|small|little|tiny|new|nice|cute|pretty|beautiful|lovely|simple|great|maybe|just|some|still)$/;
const RELATIVES = /^(?:who|that|which|whose|while)$/;
const SUBJECTS = /^(?:seen|viewed|he|she|it|they|we|one|i)$|^(?:he|she|it|they|we)['’]/;

/** A part of a wish that is a sentence of its own is named whole: "we see her only in the mirror". */
function sentenceAt(all: Word[], i: number): [number, number] | undefined {
  let start = i;
  while (start > 0 && !all[start]!.isCut && !RELATIVES.test(all[start - 1]!.text)) start--;
  let end = i;
  while (end + 1 < all.length && !all[end + 1]!.isCut) end++;
  const isOwn = RELATIVES.test(all[start - 1]?.text ?? '') && !all[start]!.isCut;
  const isSentence =
    isOwn ||
    SUBJECTS.test(all[start]!.text) ||
    (start > 0 && all.slice(start + 1, start + 4).some(({ text }) => /^(?:is|are|has)$/.test(text)));
  const telling = all.slice(start, end + 1).filter(({ tells }) => tells);
  const isLost = telling.filter(({ isUnseen }) => isUnseen).length * 2 >= telling.length;
  return isSentence && isLost && end - start < 18 ? [start, end] : undefined;
}

export function accountsOf(said: string): Accounts {
  const wish = corrected(said.slice(0, LONGEST));
  const all = marked(wish);
  const telling = all.filter(({ tells }) => tells);
  const unseen: string[] = [];
  let main: string | undefined;
  for (let i = 0; i < all.length; i++) {
    if (!all[i]!.isUnseen) continue;
    const sentence = sentenceAt(all, i);
    let [start, end] = sentence ?? [i, i];
    if (!sentence) {
      // To the noun that it is said of, and to what is done to it.
      for (let k = i + 1; k < all.length && !all[k]!.isCut; k++) {
        const word = all[k]!;
        const isObject =
          isDone(all[end]!.text) || /[^e]ed$/.test(all[end]!.text) || (all[k - 1]!.text === 'of' && end === k - 2);
        if (JOINTS.has(word.text)) {
          if (APART.test(word.text) && !isDone(all[end]!.text)) break;
        } else if (!word.isLead || isObject || (word.isUnseen && (all[end]!.isUnseen || all[k - 1]!.text === 'to')))
          end = k;
        else break;
      }
      if (end === i)
        while (
          start > 0 &&
          !all[start]!.isLead &&
          !JOINTS.has(all[start - 1]!.text) &&
          !SOFT.test(all[start - 1]!.text)
        )
          start--;
      if (/^al$/.test(all[start - 1]?.text ?? '') || LESS.test(all[start - 1]?.text ?? '')) start--;
    }
    if (NEAR.test(all[i]!.text) && !all.slice(i + 1, end + 1).some(({ isUnseen }) => isUnseen)) continue;
    const phrase = wish.slice(all[start]!.from, all[end]!.to);
    // What is named first is what it is all about.
    const isFirst = !sentence && !all.slice(0, start).some(one => !one.isUnseen && isSeen(inEnglish(one.text)));
    if (
      isFirst &&
      (all[end]!.isUnseen || /^(?:eye|ear|nose|mouth|hand|foot)s?$/.test(all[end]!.text)) &&
      drawnAs(all[end]!.text) === undefined &&
      !places.has(all[end]!.text)
    )
      main ??= phrase;
    unseen.push(phrase);
    i = end;
  }
  // Who has no hands has no dinner either.
  const meal =
    /\bhaving (?:(?:an? )?\w+ )?(?:dinner|tea|breakfast|lunch|supper|picnic|party|drink|bath|argument)\b/i.exec(
      wish,
    )?.[0];
  const sketch = read(wish, blank(), SEED, true);
  if (meal && !sketch.people.length) unseen.unshift(meal);
  const isDumb = meal && !sketch.things.some(({ name }) => skullOf(name));
  const astray = strayIn(wish, all, sketch);
  unseen.push(...astray.filter(one => !unseen.some(phrase => phrase.includes(one))));
  const isInside =
    !sketch.people.length && astray.some(one => /^in/.test(one)) && !all.some(({ isCut }, i) => i > 0 && isCut);
  const size =
    /\b\w+ (?:is |are )?(?:way |much )?too? (?:big|small|large|tight|long|short) for (?:him|her|them|it)\b/i.exec(
      wish,
    )?.[0];
  if (size) unseen.unshift(size);
  const hands = /\b(?:holding hands|hand in hand)\b/i.exec(wish)?.[0];
  if (hands && !sketch.together) unseen.unshift(hands);
  return {
    unseen: [...new Set(unseen)],
    share: telling.length ? 1 - telling.filter(({ isUnseen }) => isUnseen).length / telling.length : 1,
    main,
    deed:
      deedIn(wish, all) ??
      ((isDumb && !sketch.people.length) || isInside ? wish.replace(/(?<![\s.!])[\s.!]+$/, '') : undefined),
    kept: all.find(
      ({ text, isUnseen }) =>
        isUnseen && PARTS.test(text) && new RegExp(`\\b(?:no|without) (?:\\w+ )?${literally(text)}`, 'i').test(wish),
    )?.text,
  };
}
