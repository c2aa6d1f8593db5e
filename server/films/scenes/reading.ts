import type { Feeling } from '../../../assets/src/world/feelings';
import { drawnAs } from '../../drawing/reading';
import { isKnownWord } from '../../drawing/reading/naming';
import { people } from '../../drawing/words';
import { table } from '../../kit/table';
import { mensNames, womensNames } from '../../language/firstNames';
import { clausesIn, formsOf } from '../clauses';
import { isAlive, isCreature } from '../doers';
import { moods } from '../verbs';
import { settledAboard } from './aboard';
import { isBuilding } from './buildings';
import { createCast, type Referent } from './cast';
import { crewed } from './crew';
import { crumbling } from './crumbling';
import { isFarEnd } from './depth';
import { withoutEclipse } from './eclipse';
import { resized, seatIn } from './furnishing';
import { inPursuit } from './gorge';
import { isInRoom, isWalled, lastWord, stageFor } from './grounds';
import { isMostlyThing, weightOf } from './heart';
import { inStep, leftBehind, withFollowers } from './lagging';
import { happening } from './nature';
import { isKnown, singular } from './nouns';
import { partlyDone } from './parts';
import { type Phrase, phrasesIn } from './phrases';
import { propFor } from './props';
import { beforeMirror } from './reflections';
import { CARRIER, dressed, mounted, related, seated } from './relating';
import { rolesFor } from './roles';
import type { Beat, Role, Script } from './script';
import { type Done, settledIn } from './settling';
import { besideBoat, goingAlong, TOWPATH } from './towpath';
import { doingsOf, verbs } from './verbs';
import { formsAlike, inKnownVerbs } from './verbs/alike';
import { object, type Told } from './verbs/told';
import { inOwnWords } from './wording';
import { canFly, isPerson, isSurfed, swims } from './world';

/** Reads a wish as a film: who and what there is, where, and what happens one after the other. */

const forms = new Map(formsOf(verbs));
// "A big fish" is one; "fishing" is done.
forms.delete('fish');
/** "The dragon frobs fire": a dragon, and from there on something that nobody here knows how to do. */
const strangeTail = (words: readonly string[]) =>
  propFor(words.join(' '))
    ? -1
    : words.findIndex(
        (word, i) =>
          i > 0 &&
          /[^s]s$/.test(word) &&
          !isKnownWord(word) &&
          !isKnown(singular(word)) &&
          (people.has(words[i - 1]!) || drawnAs(words[i - 1]!) !== undefined),
      );
/** "Two friends clink glasses": several people never say which glasses these are. */
const doneByMany = (words: readonly string[]) =>
  words.findIndex(
    (_, i) =>
      i > 0 && !people.has(words[i - 1]!) && people.has(singular(words[i - 1]!)) && /[^s]s$/.test(words[i - 1]!),
  );
const PERCEIVING = /^(?:look|see|find|watch|meet|spot|notice|discover|observe|film|photograph|wake|catch)$/;
const SPEAKING =
  /^(?:ask|say|tell|talk|speak|argue|sing|whisper|shout|yell|answer|call|order|think|wonder|dream|laugh|pray|beg|wait|remember|celebrate|scream|complain)$/;
/** Nobody sees it of them: the rest of the film is the same. */
const THINKING =
  /^(?:cheat|lie|bluff|plot|plan|scheme|hope|wish|regret|suspect|know|remember|forget|believe|trust|doubt|miss|need|deserve|intend|pretend|realize|realise|understand|expect|envy|hate|owe|want|fear|worry|care)$/;
const PLACING = /^(?:in|on|at|beside|near|under|behind|into|onto|by)$/;
const SWIMMING =
  /^(?:go|chase|approach|arrive|leave|dive|sink|leap|emerge|fall|land|hop|climb|push|hover|soar|exit|enter|board)$/;
const GETTING = /^(?:jam|stick|jump|hop|leap|climb|get|swing|land|throw|put|mount|fall)$/;
const USING =
  /^(?:stab|hit|strike|kill|slay|attack|beat|slap|punch|shoot|cut|chop|feed|write|paint|open|unlock|light|dig|fight|slash|smash|break|threaten|defend|tickle|clean|wash|draw|catch|hunt|propose|surprise|greet|bribe|impress|scare|poke|prod|touch|tap|knock|pierce|lift|bandage|heal|smash|crush)$/;
/** Nobody is there before who is brought there by these. */
const PUTTING = /^(?:put|place|lay|throw|toss|set|drop|lift|help|carry|hide|leave|tie)$/;
const FALLING = /^(?:explode|collapse|burn|crumble|break|burst|fall|blow|shake|vanish|disappear|appear)$/;
/** Somebody is hugged, or what is as soft. */
const LOVING = /^(?:hug|embrace|kiss|cuddle|thank|greet|salute|befriend|marry)$/;
const PICKING = /^(?:pick|pocket|grab|eat|drop)$/;
/** No table does that. */
const LIVELY =
  /^(?:fly|run|walk|jump|leap|hop|eat|drink|sleep|bark|meow|howl|roar|sing|look|stare|swim|bite|lick|sneeze|yawn|sniff|purr|wave|smile|laugh|cry|blink|climb|crawl|dance|escape|flee)$/;
/** Nobody runs after an egg. */
const HUNTING = /^(?:chase|pursue|hunt|follow|attack|fight|scare|frighten)$/;
const SOFT = /^(?:teddybear|doll|pillow|baby|plush|snowman|statue)$/;
const AIMED =
  /^ (?:its|his|her|their|an?|the) (?:[\w-]{2,16} ){1,2}(?:on|at|to|towards|behind|over|into) (?:an?|the|two|three) [\w -]{2,24}$/;
/** Nobody does more than begin with it: "starts to cry". */
const BEGINS = /\b(?:starts?|begins?|try|tries|keeps?|continues?|stops?|seems?|learns?)$/i;
/** "Falls over laughing", "runs away screaming" */
const MANNER = /^(?: (?:over|down|away|off|back|up|out|around))* (\p{L}+ing)\b/u;
/** A part of somebody's looks, behind others. */
const LOOKING = /\b(?:hair|eyes|beard|scars?|freckles|glasses|coat|dress|hat|cloak|boots|cape|suit|jacket|scarf) $/i;
const FEELINGS = table<Partial<Record<string, Feeling>>>({
  laughing: 'laugh',
  giggling: 'laugh',
  smiling: 'smile',
  crying: 'crying',
  weeping: 'crying',
  sobbing: 'crying',
  screaming: 'shout',
  shouting: 'shout',
  yelling: 'shout',
  panicking: 'fear',
});
/** So much more time than others take these. */
const LONG: Partial<Record<string, number>> = table({
  spill: 2,
  go: 1.5,
  chase: 2,
  approach: 1.2,
  fight: 1.5,
  dance: 1.6,
  perform: 1.6,
  throw: 1.2,
  pelt: 2,
  feel: 0.9,
  look: 0.8,
  glow: 0.8,
});

/** `before` is what was seen last: nobody is elsewhere who isn't said to be. */
export function scriptOf(whole: string, seed: number, before?: Script): Script {
  const { text: told, isEclipsed } = withoutEclipse(whole);
  const own = inOwnWords(told);
  const text = own.replace(FROM_BEHIND, ',');
  const cast = createCast(seed, isHersIn(text));

  const { roles } = cast;
  const all = clausesIn(text, formsAlike(text, forms)).map(inKnownVerbs);
  // "The book starts to float": it does.
  const isBeginning = (i: number) =>
    all[i] !== undefined &&
    all[i + 1] !== undefined &&
    BEGINS.test(text.slice(all[i]!.from, all[i]!.to)) &&
    /^(?: to)? $/.test(text.slice(all[i]!.to, all[i + 1]!.from));
  const clauses = all.flatMap((clause, i) =>
    isBeginning(i)
      ? []
      : isBeginning(i - 1)
        ? { ...clause, starts: all[i - 1]!.starts, from: all[i - 1]!.from }
        : clause,
  );
  const phrases = dressed(phrasesIn(text, at => clauses.some(({ from, to }) => at >= from && at < to)));
  const omitted: string[] = [];
  const asides: string[] = [];
  let undone: string | undefined;
  const doings: Done[] = [];
  let subject: readonly number[] = [];
  let ownPart: string | undefined;
  let ownLand: string | undefined;
  let next = 0;
  /** Who was named last, and what. */
  let lately: readonly number[] = [];
  let lastly: readonly number[] = [];

  const isNothingDone = (from: number, to: number) => clauses.every(one => one.from < from || one.from >= to);
  /** "Little bit of dust in the air": what is named beside all that is done, unless the film is about that. */
  const looseAt = (at: number) => {
    const from = 1 + Math.max(...Array.from('.,;:!?', mark => text.slice(0, at).lastIndexOf(mark)));
    const [part = ''] = /^[^.,;:!?]*/.exec(text.slice(from)) ?? [];
    // "London 1888, a man": nobody is there yet.
    const isAbout = from === 0 && !/\d{4}/.test(part);
    return !isAbout && isNothingDone(from, from + part.length) ? part.trim().replace(/^and /i, '') : undefined;
  };

  /** Whoever is named before that place in the text. */
  const upTo = (end: number, by: readonly number[], verb = '', isAfter = false) => {
    const found: (Phrase & { meant: Referent })[] = [];
    while (next < phrases.length && phrases[next]!.from < end) {
      const phrase = phrases[next++]!;
      // "Fights like a samurai": nobody else is there.
      if (isAfter && phrase.lead === 'like') continue;
      if (isAfter) phrase.isObject = true;
      const tail = Math.max(strangeTail(phrase.words), doneByMany(phrase.words));
      if (tail > 0) {
        const words = phrase.words.join(' ');
        omitted.push(words);
        undone ??= words;
        phrase.words = phrase.words.slice(0, tail);
      }
      // "And frobs golden dust": that isn't where it is.
      const [first = ''] = phrase.words;
      if (
        phrase.lead === '' &&
        !phrase.article &&
        phrase.words.length > 1 &&
        by.length > 0 &&
        /^\p{L}{3,}[^s]s$/u.test(first) &&
        !isKnownWord(first) &&
        !isKnown(singular(first))
      ) {
        omitted.push(phrase.words.join(' '));
        continue;
      }
      // "Throws a frog into it": not into the frog.
      const isIt = /^(?:it|them)$/.test(phrase.words.join(' '));
      // "The bridge explodes": it is a thing then, and no ground.
      const isThing = !isAfter && phrase.lead === '' && FALLING.test(verb);
      const others = isIt ? [...by, ...found.flatMap(one => one.meant.roles)] : by;
      // "A robot gives a flower to a boy, and he hugs it": not the flower.
      const things =
        isIt && PICKING.test(verb)
          ? // Nobody picks up the car behind them.
            roles.flatMap(({ high }, id) => (high > 0.7 ? id : []))
          : isIt && (LOVING.test(verb) || HUNTING.test(verb))
            ? roles.flatMap(({ name, high }, id) =>
                isAlive(name) || SOFT.test(name) || (HUNTING.test(verb) && high > 0.7) ? [] : id,
              )
            : [];
      // "A robin comes to the table. It eats": the robin, and not the table.
      const [doer] = by;
      const isLively =
        isIt && !isAfter && by.length === 1 && isCreature(roles[doer!]!.name) && roles[doer!]!.name !== 'person';
      if (isLively && LIVELY.test(verb) && roles.every(({ name }, id) => id === doer || !isCreature(name))) {
        found.push({ ...phrase, meant: cast.mention(by) });
        continue;
      }
      const loved = things.length ? cast.meant(phrase, [...others, ...things]) : undefined;
      const meant = loved?.roles.length ? loved : cast.meant(isThing ? { ...phrase, lead: 'before' } : phrase, others);
      const isDone =
        phrase.lead === '' &&
        !phrase.article &&
        /^\p{L}{3,}[^s]s$/u.test(meant.strange ?? '') &&
        !isMostlyThing(meant.strange!);
      // "And yodels": nobody here knows what that is, and still it is done.
      // What somebody speaks of needn't be there.
      const isSpokenOf = isAfter && SPEAKING.test(verb) && !PLACING.test(phrase.lead);
      // Whoever looks at it after all that they have done looks there.
      const isLookedAt = verb === 'look' && doings.length > 0 && isAfter && by.length > 0;
      if (meant.strange && !isSpokenOf) {
        const loose = isDone ? undefined : looseAt(phrase.from);
        const weight = isLookedAt ? 'detail' : weightOf(meant.strange, phrase, verb, loose !== undefined);
        const doing = isDone && by.length ? `${roles[by[0]!]!.told} ${meant.strange}` : undefined;
        if (weight === 'heart') {
          omitted.push(doing ?? meant.strange);
          undone ??= doing;
        } else {
          if (weight === 'detail') asides.push(loose ?? meant.strange);
          // It is neither who does something nor what that is done to.
          meant.strange = undefined;
        }
      }
      found.push({ ...phrase, meant });
      if (meant.roles.length && !meant.part) lastly = meant.roles;
      if (meant.roles.length && !meant.part && isAlive(roles[meant.roles[0]!]!.name)) lately = meant.roles;
      // "Jumps out of the water beside him": the water isn't beside anybody.
      // "Men with guns behind him": the men are there, and not only the guns.
      const isSomewhere = /^(?:behind|beside|next to|around|before|in front of)$/.test(phrase.lead);
      const isHeld = ({ meant }: (typeof found)[0]) =>
        isSomewhere && meant.roles.length > 0 && meant.roles.every(id => roles[id]!.isTool);
      const those = found.slice(0, -1).filter(one => !isHeld(one));
      const last = lastIn(text, those, /^(?:on|in|aboard)$/.test(phrase.lead));
      if (isFarEnd(phrase, meant.land)) for (const id of last ?? by) roles[id]!.isAtEnd = isAlive(roles[id]!.name);
      // "Stabs him with a dagger": it isn't his.
      const isUsed = phrase.lead === 'with' && by.length > 0 && USING.test(verb);
      related(
        cast,
        phrase,
        meant,
        isUsed ? by : (last ?? by),
        by,
        last !== undefined && !PUTTING.test(verb),
        last === undefined && GETTING.test(verb),
      );
    }
    return found;
  };

  /** "Coffee spilling everywhere", "to look inside": what things do meanwhile, and what for something is done. */
  const isAttending = ({ from, to, starts }: (typeof clauses)[0]) =>
    doings.length > 0 &&
    (/\bto $/.test(text.slice(0, from)) ||
      /^to /.test(text.slice(from, to)) ||
      (/ing$/.test(text.slice(from, to)) &&
        from > starts &&
        /(?:,| with) $/.test(text.slice(0, starts)) &&
        !subject.some(id => isAlive(roles[id]!.name))));

  for (const [i, clause] of clauses.entries()) {
    const { verb, rest, from, to, starts, isStrange } = clause;
    // What stands there and does nothing.
    upTo(starts, subject);
    const who = upTo(from, subject, verb);
    // "A boy and a girl dance": both of them do.
    const those = who.filter(
      // The lamp of a lighthouse goes out with it; what eyes do is done by whoever has them.
      ({ lead, meant }) =>
        /^(?:|as)$/.test(lead) && meant.roles.length && (!meant.part || roles[meant.roles[0]!]!.name !== 'person'),
    );
    const doers = those.length ? [...new Set(those.flatMap(({ meant }) => meant.roles))] : undefined;
    // "A man with white hair and red eyes walks": he does.
    const isOfLooks = !doers && !who.length && LOOKING.test(text.slice(starts, from));
    if (isOfLooks && lately.length) subject = lately;
    const isNobody = !doers && who.some(({ lead, meant }) => lead === '' && meant.strange !== undefined);
    const isNew = who.some(({ lead, meant }) => lead === '' && (meant.roles.length || meant.land || meant.strange));
    // "A wave comes and washes it away": the wave does both.
    const land: string | undefined = isNew
      ? who.find(({ lead, meant }) => /^(?:|as)$/.test(lead) && meant.land)?.meant.land
      : ownLand;
    ownLand = land;
    // "A branch breaks and falls": the branch does both.
    const part = who.find(({ meant }) => meant.part)?.meant.part ?? (doers ? undefined : ownPart);
    ownPart = part;
    if (doers) {
      subject = doers;
      if (those.length > 1) cast.mention(doers);
    }
    // "She sees a man standing there": him.
    const seen = doings.at(-1);
    const isWatched =
      /ing$/.test(text.slice(from, to)) && !/[,;.]| and | then /.test(text.slice(clauses[i - 1]?.to ?? 0, from));
    if (doers && isWatched && seen?.deed === 'look' && !seen.to?.length && !seen.by.some(id => doers.includes(id)))
      seen.to = doers;
    // "A squire, who kneels": he does.
    // "Looks at a man lying on the floor": so is he.
    const [near] = lately;
    // "Shines a light on a man running": he does.
    const isNear =
      near !== undefined && text.slice(0, from).trimEnd().endsWith(` ${roles[near]!.noun}`) && !subject.includes(near);
    const isSeen =
      i > 0 &&
      (PERCEIVING.test(clauses[i - 1]?.verb ?? '') || isNear) &&
      /ing$/.test(text.slice(from, to)) &&
      !/[,;.]| and /.test(text.slice(clauses[i - 1]!.to, from)) &&
      !lately.some(id => subject.includes(id));
    // "His ship, which takes off"
    const isThat = /\b(?:which|that)\b/i.test(text.slice(Math.max(0, starts - 7), from));
    const isTheirs = (clause.isWho || isSeen) && !doers && (lately.length > 0 || (isThat && lastly.length > 0));
    const by = land && !doers ? [] : isTheirs ? (isThat && lastly.length ? lastly : lately) : subject;
    // "Sits on a bench feeding pigeons": the bench belongs to what comes first.
    const later = clauses[i + 1];
    const isSame =
      later &&
      // "Behind him the city burns": a step of its own.
      !/^\w+ (?:him|her|them|it|(?:the|an?) [\w-]{2,16}),? (?:an?|the|his|her|two|three|some|many) /i.test(
        text.slice(later.starts, later.from),
      ) &&
      /^(?:on|in|at|by|with|after|for|under|near|beside|to|from|into|through|across|over|up|down|along|off|out|past|towards?|around|behind|between|onto|against|before)\b/i.test(
        text.slice(later.starts, later.from),
      );
    // "Shines its light on a man running": what comes before him is done to him.
    const isMoved =
      later !== undefined && /ing$/.test(text.slice(later.from, later.to)) && AIMED.test(text.slice(to, later.from));
    const after = (isSame || isMoved ? later.from : later?.starts) ?? text.length;
    // What comes after "and" is no part of it, whatever it is.
    const end = text.slice(to).search(/[,;.]| (?:and|while|as|then) /);
    const own = end < 0 ? text.length : to + end;
    // "Reads, a cat beside her": the cat is only there.
    const named = upTo(after, by, verb, true).map(one =>
      one.lead === '' && one.from >= own && /[,;.]\s*$/.test(text.slice(0, one.from)) ? { ...one, lead: 'there' } : one,
    );
    const told: Told = {
      verb,
      by,
      rest: rest.toLowerCase(),
      named,
      roles,
      ...(land && !doers && { nature: lastWord(land), who: land.split(' ') }),
      ...(part && { part }),
    };
    const carriers = mounted(
      told,
      cast,
      doings.some(one => one.by.some(id => by.includes(id))),
    );
    const isUnknown =
      (isStrange && told.nature === undefined) ||
      isNobody ||
      named.some(({ lead, meant, from: at }) => lead === '' && meant.strange !== undefined && at < own);
    const partly = partlyDone(told);
    // "Walks through the fog holding a lantern": all the time.
    const carried =
      /^(?:holding|carrying|clutching|gripping)$/i.test(text.slice(from, to)) && doings.length > 0
        ? object(told)
        : undefined;
    const isHeld = carried?.every(id => roles[id]!.high < 0.76 && !isAlive(roles[id]!.name)) ?? false;
    for (const id of (isHeld && carried) || []) roles[id]!.heldBy ??= by[0];
    const found = isHeld
      ? []
      : partly
        ? partly.isUnseen
          ? undefined
          : partly.doings
        : isUnknown
          ? undefined
          : told.nature !== undefined &&
              verb !== 'lurk' &&
              (told.nature !== 'lightning' ||
                !/^(?:strike|hit|split|destroy|smash|kill|meet|shatter|break|burn|light|ignite|shoot|blast)$/.test(
                  verb,
                ) ||
                !named.some(({ lead, meant }) => /^(?:|into|on|at)$/.test(lead) && meant.roles.length))
            ? happening(told)
            : doingsOf(told);
    // Only a part of something is spoken of, and nothing is done to that.
    const aim = named.find(({ lead, from: at }) => lead === '' && at < own)?.meant;
    const isMissed =
      aim?.part !== undefined && found?.length === 1 && found[0]!.deed === 'work' && !found[0]!.to?.length;
    const words = `${clause.who} ${text.slice(from, to)}${rest.split(/[.,;:!?]| (?:and|while|then|when) /)[0]}`.trim();
    // "Who was left behind" only says which of them it is.
    const isMissing = !found || isMissed;
    if (isMissing && !clause.isWho && (THINKING.test(verb) || isAttending(clause))) asides.push(words);
    else if (isMissing && !clause.isWho) {
      omitted.push(words);
      // A picture shows what somebody holds.
      if (verb !== 'hold') undone ??= words;
    }
    const isMeanwhile =
      (told.nature !== undefined &&
        doings.length > 0 &&
        !/^(?:wash|sweep|strike|hit)$/.test(verb) &&
        // It splits below whoever has just landed on it.
        !found?.some(({ deed }) => /^(?:split|alter|kindle)$/.test(deed)) &&
        // What the wind does to something happens after that was put there.
        !(/^(?:wind|storm|breeze|gust|hurricane|tornado|rain|water)$/.test(told.nature) && found?.length)) ||
      /\b(?:while|as)\b[^,.;]*$/i.test(text.slice(clauses[i - 1]?.to ?? 0, from)) ||
      rest.includes(TOWPATH) ||
      // "With smoke rising"
      (/ing$/.test(text.slice(from, to)) &&
        /\bwith\b(?:(?! and )[^,.;]){0,80}$/i.test(text.slice(clauses[i - 1]?.to ?? 0, from)));
    const [, manner = ''] = MANNER.exec(rest) ?? [];
    for (const doing of isMissed ? [] : (found ?? [])) {
      // "Puts a cup on the table": it isn't there before.
      if (/^(?:place|drop|throw|give|pour|perform)$/.test(doing.deed) && doing.what !== undefined) {
        const goal = roles[doing.what]!.on;
        if (doing.deed === 'drop' && goal !== undefined)
          Object.assign(doing, { deed: 'throw', to: [goal], isAimed: true });
        roles[doing.what]!.on = undefined;
      }
      const tool = named.find(({ lead, meant }) => lead === 'with' && meant.roles.some(id => roles[id]!.isTool))?.meant
        .roles[0];
      const own = {
        told: words,
        ...(tool !== undefined && { tool: roles[tool]!.name }),
        ...(manner in FEELINGS && { feel: FEELINGS[manner] }),
        ...doing,
        by: doing.by ?? carriers ?? by,
      };
      // Whoever has done something before sits down after it.
      const isLater = doings.some(one => one.by.some(id => own.by.includes(id)));
      const posture =
        isLater && /^(?:sit|rest)$/.test(verb)
          ? 'sit'
          : isLater && /^(?:lie|sleep|nap)$/.test(verb)
            ? 'lie'
            : undefined;
      // "Dances on the table"
      const along = named.find(
        ({ lead, meant }) => lead === 'along' && LEDGE.test(roles[meant.roles[0] ?? -1]?.name ?? ''),
      );
      for (const id of along && own.deed === 'go' ? own.by : [])
        if (roles[id]!.high < 0.7) roles[id]!.on ??= along!.meant.roles[0];
      const base = named.find(
        ({ lead, meant }) =>
          (lead === 'on' || (lead === 'in' && SEATS.test(roles[meant.roles[0] ?? -1]?.name ?? ''))) &&
          meant.roles.length &&
          !meant.part,
      )?.meant.roles[0];
      const isSeat =
        base !== undefined &&
        SEATS.test(roles[base]!.name) &&
        (SITTING.test(own.deed) || (own.by.length > 1 && /^(?:give|toast)$/.test(own.deed)));
      if (isSeat)
        for (const id of own.by)
          if (roles[id]!.name === 'person' && !isLater) Object.assign(roles[id]!, { on: base, isSitting: true });
      // "The cat watches from the shelf"
      const perch = own.deed === 'look' && named.find(({ lead, meant }) => lead === 'from' && meant.roles.length);
      if (perch && !perch.meant.part)
        for (const id of own.by) if (roles[id]!.high < 0.76) roles[id]!.on ??= perch.meant.roles[0];
      if (
        base !== undefined &&
        !isSeat &&
        own.way !== 'onto' &&
        (roles[base]!.name === 'palacebalcony' || (STAYING.test(own.deed) && BROAD.test(roles[base]!.name)))
      )
        for (const id of own.by) if (id !== base) roles[id]!.on ??= base;
      if (own.deed === 'stay' && posture)
        doings.push({
          deed: 'pose',
          by: own.by,
          pose: posture,
          to: named.find(({ lead, meant }) => lead.endsWith('on') && meant.roles.length)?.meant.roles,
        });
      else if (own.deed === 'stay') seated(told);
      else if (
        own.by.length ||
        own.to?.length ||
        /^(?:struck|surge|snuff|kindle|spray|lurk|loom|flicker|burn|engulf|quake|split|alter)$/.test(own.deed)
      )
        doings.push({ ...own, ...(isMeanwhile && { isMeanwhile }) });
      else {
        omitted.push(words);
        undone ??= words;
      }
    }
  }
  upTo(text.length + 1, subject);
  // "The running hero"
  for (const [id, { told: who, name }] of roles.entries())
    if (name === 'person' && /\b(?:running|fleeing)\b/.test(who) && !doings.some(({ by }) => by.includes(id)))
      doings.push({ deed: 'go', by: [id], isFast: true, isMeanwhile: true });
  // "A widow at a piano": she sits at it.
  const isAtWork = phrases.some(({ lead, words }) => lead === 'at' && SEATED_AT.test(words.at(-1) ?? ''));
  const isIdle = ({ name, on, isHidden, mount }: Role, id: number) =>
    name === 'person' && !isHidden && !mount && on === undefined && !doings.some(({ by }) => by.includes(id));
  const [worker] = isAtWork ? roles.filter(isIdle) : [];
  if (worker)
    Object.assign(worker, {
      isSitting: true,
      on: seatIn(roles) ?? cast.add({ told: 'a chair', noun: 'chair' }, 1).roles[0],
    });
  const isInside = (one: string) => isInRoom(one) || /\b(?:museum|hall|throne room|gallery|vault)$/.test(one);
  const settled = beforeMirror(settledIn(doings, cast, isInRoom(text) || cast.lands.some(isInside)), cast);
  const done = settledAboard(
    crewed(withFollowers(leftBehind(inStep(settled, cast), cast), cast), cast),
    cast,
    cast.lands.some(one => /\b(?:station|platform)\b/.test(one)),
  );
  // "Rain comes and a flower grows": there is none before.
  for (const [i, doing] of done.entries()) {
    const isThere = (id: number) =>
      roles[id]!.heldBy !== undefined ||
      done.slice(0, i).some(({ by, to = [], what }) => [...by, ...to, what].includes(id));
    if (doing.deed === 'grow' && i > 0 && !doing.pose && !doing.by.some(isThere)) doing.pose = 'sprout';
  }
  const [first] = FROM_BEHIND.test(own) ? roles.filter(({ name }) => name === 'person') : [];
  if (first) first.isTurned = true;
  // A scared man who does nothing else is scared.
  const [somebody] = done.length ? [] : roles.flatMap(({ name }, id) => (name === 'person' ? id : []));
  const feel = somebody === undefined ? undefined : feltBy(roles[somebody]!.told);
  if (feel) done.push({ deed: 'feel', by: [somebody!], feel });
  if (/\blightning|thunderstorm\b/i.test(text) && !done.some(({ deed }) => deed === 'struck' || deed === 'cast'))
    done.push({ deed: 'struck', by: [], isMeanwhile: true });
  const isHigh = /\b(?:huge|big|giant|monster|high|massive) waves?\b/i.test(told) || roles.some(isSurfed);
  if (isHigh && !done.some(({ deed }) => deed === 'surge'))
    done.splice(done.length && roles[done[0]!.by[0] ?? -1]?.mount ? 1 : done.length, 0, {
      deed: 'surge',
      by: [],
      isMeanwhile: true,
    });
  if (/\b(?:shooting|falling) stars?\b|\bmeteor shower\b/i.test(told))
    done.push({ deed: 'shower', by: [], isMeanwhile: true });
  // In a storm there are high waves.
  const tossed = roles.findIndex(({ name, isHidden }) => /^(?:long|steam)?ship$|boat$/.test(name) && !isHidden);
  const isTossed = tossed >= 0 && /\b(?:thunder)?storm\b/i.test(told) && !roles.some(({ name }) => name === 'person');
  if (isTossed && !done.some(({ deed }) => deed === 'surge'))
    done.push({ deed: 'surge', pose: 'breakers', by: [], to: [tossed], isMeanwhile: true });
  // Where nobody else is there, the window is all of the picture.
  const sill = roles.findIndex(
    ({ name }, id) => name === 'window' && !done.some(({ by, to }) => [...by, ...(to ?? [])].includes(id)),
  );
  const isOnSill = ({ on, name, high }: Role) => on === sill || name === 'table' || (!isAlive(name) && high < 0.6);
  if (sill >= 0 && roles.length > 1 && roles.every((role, id) => id === sill || isOnSill(role))) {
    for (const role of roles) if (role.on === sill) role.on = undefined;
    cast.lands.push('windowsill');
  }
  // Nobody plays football in a jungle.
  if (!cast.lands.length && done.some(({ deed }) => deed === 'pass')) cast.lands.push('park');
  // Something is in the way of whatever slides.
  const slipping = roles.length ? undefined : done.find(({ deed }) => deed === 'engulf');
  if (slipping)
    slipping.to = cast.add(
      cast.lands.some(one => /\b(?:village|town|city|house|valley)s?$/.test(one))
        ? { told: 'a cottage', noun: 'cottage' }
        : { told: 'a fir tree', noun: 'fir' },
      3,
    ).roles;
  // There have to be many where time stops.
  if (!cast.lands.length && roles.some(({ isStill }) => isStill)) cast.lands.push('street');
  // Somebody's eyes are in something.
  const lurking = roles.length ? undefined : done.find(({ deed }) => deed === 'lurk');
  if (lurking) {
    lurking.to = cast.add({ told: 'a black bush', noun: 'bush', scale: 0.5 }, 1).roles;
    cast.lands.push('night');
  }
  // Birds are over the roofs, and whoever runs there is on them.
  const roofs = cast.lands.indexOf('roofs of a village');
  const isOnFoot = done.some(
    ({ deed, by }) => deed === 'go' && by.some(id => !canFly(roles[id]!) && !roles[id]!.mount),
  );
  if (roofs >= 0 && isOnFoot) cast.lands[roofs] = 'roofs of a city';
  // Nobody sees that from a room.
  if (isEclipsed) {
    if (!cast.lands.length) cast.lands.push(roles.some(isPerson) ? 'courtyard' : 'mountains');
  }
  const { setting, ground } = stageFor(text, cast, done, before);
  // The same room has the same wall behind everybody.
  if (setting === before?.setting && !roles.some(({ isBackdrop }) => isBackdrop))
    for (const { told: wall, noun, isBackdrop, name } of before.roles)
      if (isBackdrop && /wall$/.test(name)) cast.add({ told: wall, noun }, 1);
  // Her ducklings swim with her.
  if (ground === 'water' && roles.length > 1 && roles.every(swims))
    for (const doing of done)
      if (doing.deed === 'go') Object.assign(doing, { by: roles.map((_, id) => id), way: undefined });
  const aboard = roles.findIndex(({ name, isHidden }) => CARRIER.test(name) && !isHidden);
  if (ground === 'water' && aboard >= 0 && cast.lands.includes(TOWPATH)) besideBoat(aboard, done, roles);
  // Nobody stands on the sea.
  for (const [id, role] of ground === 'water' ? [...roles.entries()] : []) {
    const isStanding = done.every(({ by, deed }) => !by.includes(id) || !SWIMMING.test(deed));
    if (
      role.name !== 'person' ||
      role.mount ||
      role.pillion !== undefined ||
      role.on !== undefined ||
      role.isCrowd ||
      role.isAshore ||
      role.inside !== undefined
    )
      continue;
    // Whoever leaps onto a ship comes from another one.
    const first = done.find(({ by }) => by.includes(id));
    if (first?.deed === 'hop' && first.way === 'onto') role.on = cast.add({ told: 'a boat', noun: 'boat' }, 1).roles[0];
    else if (isStanding && !role.isBuried && !role.isAsleep && !/mermaid|merman|swimmer|diver/.test(role.noun))
      role.on = aboard >= 0 ? aboard : cast.add({ told: 'a rock', noun: 'rock' }, 1).roles[0];
  }
  // Whoever is on a ship goes along with it.
  const isAboard = (id: number) => id === aboard || roles[id]!.on === aboard || !isAlive(roles[id]!.name);
  if (ground === 'water' && aboard >= 0 && roles.every((_, id) => isAboard(id)))
    for (const doing of done) if (doing.deed === 'go' && doing.way === 'past') doing.way = undefined;
  // Whoever is in a doorway stands on no door.
  for (const role of roles)
    if (role.name === 'person' && role.on !== undefined && roles[role.on]!.name === 'door')
      Object.assign(role, { on: undefined, doorway: role.on });
  // In a room a fire has its place.
  if (isInRoom(setting))
    for (const role of roles)
      if (role.name === 'campfire') Object.assign(role, { name: 'fireplace', told: 'a fireplace' });
      else if (role.name === 'stump') Object.assign(role, { name: 'armchair', told: 'an armchair' });
  // In a hall a king has his throne.
  const isCourt = /^hall\b/.test(setting) && roles.some(({ noun }) => /^(?:king|queen|emperor|empress)$/.test(noun));
  for (const role of isCourt ? roles : [])
    if (/^(?:stump|armchair)$/.test(role.name)) {
      Object.assign(role, rolesFor({ told: 'a throne', noun: 'throne' }, 1, seed)?.[0]);
      resized(role, 0.62);
    }
  // What is written on something large is seen behind whoever is there.
  const isSomebodyThere = roles.some(({ name, isHidden }) => name !== 'writing' && !isHidden);
  for (const role of isSomebodyThere ? roles : []) if (role.name === 'writing' && role.wide > 2) role.isBackdrop = true;
  // Rooms have windows, through which the weather is seen.
  const isAtWindow = (id: number) =>
    done.some(({ deed, by, to }) => deed !== 'look' && (by.includes(id) || to?.includes(id))) ||
    roles.some(({ on }) => on === id);
  if (isInRoom(setting) && /\b(?:rain|snow|shipinside|livingroom|bedroom|kitchen|hutroom|tavern)/.test(setting))
    for (const [id, role] of roles.entries()) if (role.name === 'window' && !isAtWindow(id)) role.isHidden = true;
  // Outside, a window is in the wall of a house.
  const isWalledIn =
    isWalled(setting) || ground !== 'flat' || roles.some(({ name }) => isBuilding(name) || WINDOWED.test(name));
  const isGate = (id: number) =>
    roles[id]!.name === 'door' && done.some(({ deed, to }) => deed === 'enter' && to?.[0] === id);
  for (const [id, role] of isWalledIn ? [] : [...roles.entries()])
    if ((role.name === 'window' || isGate(id)) && !role.isHidden)
      cast.add({ told: 'a housewall', noun: 'housewall', frames: id, isScenery: true }, 1);
  // A sill has its window.
  if (/\bwindowsill\b/.test(setting))
    for (const [id, role] of roles.entries()) {
      if (role.name === 'window') role.isHidden = true;
      // What stands before a whole window has to be seen there.
      const isAlone = roles.every(({ name }) => name !== 'person') && role.high < 0.6;
      if (isAlone || (role.high < 0.3 && !isAlive(role.name))) resized(role, 2 * (role.scale ?? 1));
      if (role.name !== 'table') continue;
      // Cups stand on it as they are.
      role.isHidden = true;
      for (const one of roles) if (one.on === id) one.on = undefined;
    }
  const hasEdge =
    (ground === 'cliff' && !done.some(({ deed }) => /^(?:go|chase)$/.test(deed))) ||
    done.some(
      ({ deed, way }) =>
        /^(?:dive|dangle)$/.test(deed) || (deed === 'hop' && way === 'up') || (deed === 'fall' && way !== 'down'),
    );
  return {
    setting,
    ground,
    lands: cast.lands,
    hasEdge,
    // Where nothing else happens, that is what the film is about.
    undone: undone ?? (done.length || !clauses.length ? undefined : asides[0]),
    ...(ground === 'bridge' &&
      /\b(?:rope|hanging|suspension|wooden|swaying) ?bridge\b/i.test(told) && { isHanging: true }),
    roles,
    beats: [
      ...inPursuit(crumbling(goingAlong(timed(done), roles), ground, roles), ground),
      ...(isEclipsed ? [{ deed: 'eclipse', by: [], from: 0, till: 1 } as const] : []),
    ],
    asides: done.length ? asides : [],
    omitted: [...omitted, ...(done.length ? [] : asides)].filter(
      (one, i) => !omitted.some((other, at) => at !== i && other.includes(one) && (other !== one || at < i)),
    ),
  };
}

/** "A girl from behind": nobody does anything to her. */
const FROM_BEHIND =
  /(?:,| (?:is )?(?:seen|shown|viewed))? from behind(?= *(?:$|[,.;]| (?:in|on|at|with|and|who|snow|rain)\b)),?/i;
const NAME = /(?:^|[^\p{L}])(\p{Lu}\p{Ll}{2,16})\b/gu;
/** "Ilse lights a lamp, and she turns around" */
function isHersIn(text: string) {
  const names = [...text.matchAll(NAME)].flatMap(([, name = '']) => (isKnownWord(name.toLowerCase()) ? [] : name));
  const isOne = new Set(names).size === 1;
  const toldOf = (said: string) => {
    const [she, he] = [/\b(?:she|hers?|herself)\b/i.test(said), /\b(?:he|him|his|himself)\b/i.test(said)];
    return she !== he ? she : undefined;
  };
  const name = names[0]?.toLowerCase() ?? '';
  const called = mensNames.has(name) === womensNames.has(name) ? undefined : womensNames.has(name);
  return isOne ? (toldOf(text.replace(WHOM, '')) ?? called ?? toldOf(text)) : undefined;
}
/** "Marcus smiles at her": that is somebody else. */
const WHOM =
  /\b(?:her|him)\b(?=$|[.,;!?]| (?:and|in|on|at|while|when|as|until|then|from|with|into|by|to|back|again|under|before)\b)/gi;

/** Whoever was named last before that: "a boy and a girl on a bench" are both there. */
function lastIn(
  text: string,
  named: readonly (Phrase & { meant: Referent })[],
  areBoth: boolean,
): readonly number[] | undefined {
  const at = named.findLastIndex(({ meant }) => meant.roles.length);
  if (at < 0) return undefined;
  const { from, lead, meant } = named[at]!;
  const isOther = areBoth && lead === '' && /\band $/i.test(text.slice(0, from));
  return [...((isOther && lastIn(text, named.slice(0, at), true)) || []), ...meant.roles];
}

const feltBy = (told: string) => told.split(' ').flatMap(word => moods.get(word) ?? [])[0];

/** They have windows of their own, too. */
const WINDOWED = /^(?:car|bus|train)$/;
/** Nobody stands at these who isn't said to. */
const SEATED_AT = /^(?:piano|organ|harpsichord|desk|typewriter|computer|loom)$/;
/** Who does this on something does it up there. */
const STAYING = /^(?:pelt|dance|perform|feel|speak|howl|fight|turn|hop)$/;
/** "Feeds pigeons on a bench" */
const SITTING = /^(?:work|perform|eat|look|speak|feel|hug|greet)$/;
/** Whoever is small walks along these. */
const LEDGE = /^(?:bookshelf|table|desk|fence|wall|counter|sofa|piano|bench|bed)$/;
const SEATS = /^(?:bench|chair|armchair|sofa|throne|stump)$/;
const BROAD = /^(?:bed|sofa|table|desk|car|truck|bus|tank|stump|trampoline|rock|piano|barrel|bench)$/;

/** "A knight kneeling in a field": nobody sees him go down. */
const isAlready = ({ deed, pose = '', told = '' }: Done) =>
  deed === 'pose' && /^(?:kneel|rest|sit|lie)$/.test(pose) && /\b(?:kneel|crouch|squat|sitt|ly)ing\b/.test(told);

/** One after the other; what is done meanwhile takes the time of what was told before it. */
function timed(all: readonly Done[]): Beat[] {
  const [first] = all;
  if (first && isAlready(first)) {
    const { isMeanwhile: _, ...doing } = first;
    return [{ ...doing, from: -1, till: -0.5 }, ...timed(all.slice(1))];
  }
  return inOrder(all);
}

function inOrder(doings: readonly Done[]): Beat[] {
  const slots: (typeof doings)[number][][] = [];
  for (const doing of doings) {
    const before = slots.at(-1);
    if (before && doing.isMeanwhile) before.push(doing);
    else slots.push([doing]);
  }
  const lengths = slots.map(slot => Math.max(...slot.map(({ deed, pose }) => LONG[pose ?? ''] ?? LONG[deed] ?? 1)));
  const whole = lengths.reduce((sum, one) => sum + one, 0);
  const isSteady = doings.length === 1 || /^(?:perform|dance|go|chase|hover|work)$/.test(doings[0]?.deed ?? '');
  let from = isSteady ? 0 : FIRST;
  const start = from;
  return slots.flatMap((slot, i) => {
    const till = from + (lengths[i]! / whole) * (1 - start);
    const beats = slot.map(({ isMeanwhile: _, ...doing }): Beat => {
      // What flies off goes on flying, and what steams steams, whatever others do.
      const isLast = !slots.slice(i + 1).some(later => later.some(one => one.by.some(id => doing.by.includes(id))));
      return { ...doing, from, till: /^(?:soar|fume)$/.test(doing.deed) && isLast ? 1 : till };
    });
    from = till;
    return beats;
  });
}
/** Before that part of the time everybody is seen as they were. */
const FIRST = 0.06;
