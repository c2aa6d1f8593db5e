import { literally } from '@/helpers/text/literally';
import { movers } from '../drawing/habits';
import { phrasesOf } from '../drawing/phrases';
import { drawnAs, isNoun } from '../drawing/reading';
import { places } from '../drawing/words';
import { filled } from '../language/filled';
import { clausesIn } from './clauses';
import { type Act, type Deed, isHandling } from './deeds';
import {
  AGENT,
  ARMED,
  BEARING,
  BESIDE,
  BOWMEN,
  GUNMEN,
  HAPPENING,
  HUGE,
  isAlive,
  MAGES,
  MANY,
  NATURE,
  ONE_PERSON,
  OPENING,
  OTHERWISE,
  SOFT,
  TALL,
  TO_SOMEBODY,
  TO_THING,
  TWOFOLD,
} from './doers';
import { ordinalsIn } from './ordinals';
import { inSequence, mainOf, type Told } from './sequence';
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

/** The things that words name, as they are drawn. */
const thingsIn = (text: string) =>
  phrasesOf(text.split(/[.;:,]/)[0]!, tokens => tokens.some(isNoun)).flatMap(({ tokens }) => {
    const name = tokens.map(drawnAs).findLast(Boolean);
    return name && name !== 'person' ? name : [];
  });

/** What the wish calls itself: "movie trailer:", "make a video of". */
const FORM =
  /^\s*(?:please )?(?:(?:make|create|generate|show|film)(?: me)? )?(?:an? )?(?:(?:short|movie|film|official|epic|cinematic|video) )*(?:trailer|teaser|film|video|movie|clip|animation|scene)\b(?: (?:of|for|about|where|in which|with))?[:,]?\s*/i;

export function doingIn(given: string): Doing {
  const text = inKnownWords(given.replace(FORM, '')) || given;
  const acts: Told[] = [];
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
    const shown = filled(
      isNature && !/^(?:surge|break)$/.test(way?.deed ?? '')
        ? ''
        : (way?.seen ?? (TO_THING.test(text.slice(to + taken.length)) ? 'and' : '')),
      way?.taken ?? [],
    );
    const passed = /^and a (\p{L}+) *$/u.exec(shown)?.[1];
    const isThere =
      passed !== undefined && new RegExp(`\\b${literally(passed)}\\b`, 'i').test(seen + text.slice(end, from));
    // A bus that drives is no driver, and what a tree falls on stands beside it.
    const isOnThing =
      shown === 'on' && /^(?:fall|drop)$/.test(way?.deed ?? '') && thingsIn(rest).some(name => !SOFT.test(name));
    // "Digs a treasure chest": both of them are there.
    const joined = isThere
      ? ''
      : shown === '' && way?.deed && !isNature && TO_THING.test(text.slice(to + taken.length))
        ? 'and'
        : isOnThing
          ? 'and'
          : shown === 'driving' && drawnAs(clause.head) !== 'person'
            ? ''
            : shown;
    // Whoever rides sits on something.
    const isMounted =
      verb === 'ride' && !/\b(?:on|in) /.test(who) && !TO_THING.test(text.slice(to)) && drawnAs(head) === 'person';
    // "A couple on a bike rides": each of them does.
    const isAstride = verb === 'ride' && /\bon an? /.test(who) && !joined;
    seen += `${text.slice(end, from)}${isMounted ? 'riding a horse' : isAstride ? 'riding' : joined} `;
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
    const meant = /^ ?(?:it|them)\b/.test(rest) && isHandling(deed) ? lastThing(from, by) : undefined;
    const [thing, ...more] = meant ? [meant, ...objects] : objects;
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
      !(places.has(head) && !/^(?:break|fall|collapse)$/.test(deed)) &&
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
    // Whoever destroys what isn't there doesn't break in its place.
    if (deed === 'break' && !thing && doer === 'person') {
      acts.push({ deed: 'fight', by: doer });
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
  const told = inSequence(acts);
  // Whoever wakes up is drawn awake.
  if (told.some(({ deed }) => deed === 'rouse')) seen = seen.replace(/\bsleeping\b/, '');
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

/** A river is no thing to leap over, and still one leaps; a mountain none to hold on to. */
const fitting = (deed: Deed, thing?: string): Deed =>
  thing ? (deed === 'open' && thing === 'umbrella' ? 'raise' : deed) : (ALONE[deed] ?? deed);
const ALONE: Partial<Record<Deed, Deed>> = { over: 'jump', scale: 'walk', eat: 'graze', off: 'jump' };

/** Whatever it is called: somebody works on a thing, or is on the way somewhere. */
const strangeDeed = (rest: string): Deed | undefined =>
  TO_THING.test(rest)
    ? 'work'
    : /^ (?:through|along|across|over|down|up|into|towards?|past|around|out of)\b/.test(rest)
      ? 'go'
      : undefined;
