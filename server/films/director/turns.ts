/*
 * Makes a Doing, mostly a "reveal" with a pose, out of what is told without a real deed or where
 * the place matters more than the deed. turnIn takes a sight and asks the rules in TURNS one after
 * another; turnOf takes an event and goes through its cases with early returns. Both read the
 * doings so far: known tells newcomers from those already seen, and openedIn finds what was last
 * opened or handled. In most reveals by holds what comes to be seen and to holds what hid it.
 * Where nothing turns, the result is undefined.
 */
import type { Bond, Event, Named, Sight } from '../../../models/language/grammar/told';
import { canOpen } from '../takes/opening';
import { thingFor } from '../takes/things';
import { isBed, underBedIn } from './beneath';
import type { Company, Member } from './cast';
import type { Doing } from './rows';
import { SORTS } from './sorts';

/**
 * The turn of a tale is often nothing that anybody does: the chest has teeth, there is a frog in the lunchbox, his hands are
 * bloody, it was the butler, nobody is there. That is seen as a change, and is worth as much as any deed.
 */
export function turnIn(
  told: Pick<Sight, 'ids' | 'told'>,
  company: Company,
  before: readonly Doing[],
): Doing | undefined {
  const { members } = company;
  // An id that has no member is dropped, so the rules need not check for that.
  const named = told.ids.flatMap(id => members[id] ?? []);
  const scene: Turn = { told: told.told, named, members, before, cast: company.cast };
  // The first rule that finds something wins, so their order matters: an empty sheet of paper
  // could fit both "blank" and "empty", and is blank only because that rule is asked earlier.
  for (const read of TURNS) {
    const found = read(scene);
    if (found) return { ...found, told: told.told };
  }
  return undefined;
}

/** "A penguin is sitting inside", "a hand comes out from under the bed": what is done there matters less than where it is. */
export function turnOf(event: Event, company: Company, before: readonly Doing[], last?: Event): Doing | undefined {
  const { members, cast } = company;
  const { verb, by, what, where, how, particle, told } = event;
  const below = underBedIn(event, company, last);
  if (below) return below;
  const doers = by.flatMap(id => members[id] ?? []);
  const at = where.find(({ how, id }) => /^(?:from )?under|^(?:from )?beneath/.test(how) && isDrawn(members[id]));
  // With "from under" each verb in COMES will do, but plain "under" refuses those in SEES. A troll
  // that looks from under the bridge is revealed, while a boy who looks under the bridge is only
  // searching, and falls through to the cases below.
  if (
    at &&
    doers.length &&
    COMES.test(verb) &&
    (at.how.startsWith('from') || !SEES.test(verb)) &&
    !SORTS.light(members[at.id]!)
  )
    return {
      deed: 'reveal',
      pose: isLimb(doers[0]!) ? 'reaching' : 'under',
      by: doers.flatMap(({ ids }) => ids),
      to: members[at.id]!.ids,
      told,
    };
  // "A girl leans over the edge", of the well that she stands at.
  const isAtWell = members.some(one => DEEP.test(one.named.noun));
  // An edge, rim, side or wall counts only if a well, a hole or the like is among the members;
  // "over the edge" of a table is no look into the deep.
  const isOver = where.some(({ how, id }) => {
    const noun = members[id]!.named.noun;
    return (
      /^(?:over|into|down|in)$/.test(how) && (DEEP.test(noun) || (isAtWell && /^(?:edge|rim|side|wall)$/.test(noun)))
    );
  });
  // The first doer must have a look in the cast. Without any doer the index is -1, which finds
  // nothing, so the case is passed over.
  if (isOver && LEANS.test(verb) && cast[doers[0]?.ids[0] ?? -1]?.look)
    return { deed: 'reveal', pose: 'over', by: doers.flatMap(({ ids }) => ids), told };
  // "Finds a screw in his hand."
  const held = where.some(({ how, id }) => /^(?:in|on)$/.test(how) && members[id] && SORTS.hand(members[id]));
  const [found] = what.flatMap(id => members[id] ?? []);
  if (held && found && FINDS.test(verb) && !found.isAlive && found.ids.length)
    return { deed: 'reveal', pose: 'palm', by: doers.flatMap(({ ids }) => ids), what: found.ids[0], told };
  // "Looks under the sink and finds a troll", "digs in his garden and finds a door".
  const sought = last?.where.find(({ how, id }) => HIDDEN.test(how) && isDrawn(members[id]));
  // Only a newcomer can be found, and the event before has to be there, as it tells where. After
  // "digs in his garden", "finds a door" gives "unearthed" with nobody in by and the door in to.
  if (found?.ids.length && !known(found, before) && FINDS.test(verb) && last) {
    if (DIGS.test(last.verb) && !found.isAlive)
      return { deed: 'reveal', pose: 'unearthed', by: [], to: found.ids, told };
    // After "looks under the sink", "finds a troll" gives the pose "under" with the troll in by
    // and the sink in to. Had he looked in or into it, the pose would be "inside".
    if (sought && (SEES.test(last.verb) || last.verb === 'open'))
      return {
        deed: 'reveal',
        pose: /^(?:under|beneath|underneath)$/.test(sought.how) ? 'under' : 'inside',
        by: found.ids,
        to: members[sought.id]!.ids,
        told,
      };
  }
  // "He lifts his hat, and a duck looks out."
  const hidden = openedIn(before);
  const isOut = particle === 'out' || how.includes('out');
  // What was opened earlier is taken as the hiding place only if the event names no place of its
  // own, and only if it has no look, as a person would.
  if (
    isOut &&
    hidden?.length &&
    !where.length &&
    OUTWARD.test(verb) &&
    doers.some(one => one.ids.length && !known(one, before)) &&
    !cast[hidden[0]!]!.look
  )
    return {
      deed: 'reveal',
      pose: /door/.test(cast[hidden[0]!]!.name) ? 'door' : 'inside',
      by: doers.flatMap(({ ids }) => ids),
      to: hidden,
      told,
    };
  // One doer who has been seen already is enough to stop here: somebody known who sits down or
  // waits is no surprise.
  if (!RESTS.test(verb) || !doers.length || doers.some(one => known(one, before))) return undefined;
  // Whoever lies in the grass is in nothing that opens.
  const inner = where.find(
    ({ how, id }) =>
      /^(?:in|inside|within)$/.test(how) &&
      isDrawn(members[id]) &&
      !isLitter(members[id]!) &&
      !SORTS.worn(members[id]!),
  );
  const isInside = particle === 'inside' || how.includes('inside') || /\binside\b/.test(told);
  // A place named in the event goes before what was opened earlier. "A penguin is sitting inside"
  // names none, so after a fridge has been opened the penguin is in the fridge.
  const to = inner ? members[inner.id]!.ids : isInside ? openedIn(before) : undefined;
  // Nobody is inside somebody with a look, and whoever is in a car, a bed or an armchair is not
  // hidden by it.
  if (!to?.length || cast[to[0]!]!.look || isMount(cast[to[0]!]!.name)) return undefined;
  return { deed: 'reveal', pose: 'inside', by: doers.flatMap(({ ids }) => ids), to, told };
}

interface Turn {
  told: string;
  named: readonly Member[];
  members: readonly Member[];
  before: readonly Doing[];
  cast: Company['cast'];
}
/** Under these there is a face. */
const COVERS = /mask|helmet|hat$|hood|veil|wig|crown|beard|spectacles|goggles|cloak|blanket|sheet|headgear/;

const DEEP = /^(?:well|hole|pit|grave|shaft|crater|burrow|manhole|trapdoor|hatch|chasm)$/;
const LEANS = /^(?:lean|bend|peer|look|stare|gaze|peek|shout|call)$/;
const SEES = /^(?:look|stare|peek|peer|watch|search|reach|check)$/;
const DIGS = /^(?:dig|excavate|shovel|plow|plough)$/;
const COMES = /^(?:come|reach|crawl|appear|emerge|look|stare|peek|peer|watch|glow|shine|creep|grab|be)$/;
const FINDS = /^(?:find|discover|notice|see|have|hold|spot)$/;
const OUTWARD = /^(?:look|peek|peer|pop|jump|crawl|climb|come|fly|hop|step|lean|stick|stare)$/;
const HIDDEN = /^(?:under|beneath|underneath|in|into|inside)$/;
const RESTS = /^(?:sit|stand|lie|sleep|wait|live|hide|stay|swim|be|crouch)$/;
const isMount = (name: string) =>
  /^(?:car|bus|train|boat|rowboat|sailboat|ship|plane|carriage|sled|bed|sofa|\w*chair|tent|bathtub)$/.test(name);
const isLimb = (one: Member) => one.named.kind === 'part' && SORTS.hand(one);
/** Nobody hides under a tree. */
const isCover = (one?: Member) => isDrawn(one) && !SORTS.plant(one!);
/** Whoever lies in these is in nothing. */
const isLitter = (one: Member) => SORTS.plant(one) || /^(?:straw|hay|snow|sand|mud|leaf|water)$/.test(one.named.noun);
const isDrawn = (one?: Member) => one !== undefined && one.ids.length > 0 && !one.isAlive;
/**
 * Seen means that one of the ids was in by, to or what of an earlier doing. A member without ids
 * is therefore never known, which is why callers ask for ids as well.
 */
const known = ({ ids }: Member, before: readonly Doing[]) =>
  before.some(({ by, to = [], what }) => ids.some(id => [...by, ...to, what].includes(id)));
/**
 * Goes back to the latest doing of these kinds that has a target, and skips those without one. Its
 * to is preferred; what is used only when to is empty, and the search has made sure that it is
 * there then.
 */
const openedIn = (before: readonly Doing[]) => {
  const last = before.findLast(
    ({ deed, to, what }) =>
      /^(?:open|doff|take|wield|work|look|shake|handle)$/.test(deed) && (to?.length || what !== undefined),
  );
  return last && (last.to?.length ? last.to : [last.what!]);
};

/**
 * Gives the first bond that fits both the word and the test of its target. By default the target
 * has to be drawn and not alive, so rules that look for people, or for parts that need not be
 * drawn, must bring their own test.
 */
const bondOf = ({ named }: Member, how: RegExp, members: readonly Member[], isFit = isDrawn): Bond | undefined =>
  named.bonds.find(bond => how.test(bond.how) && isFit(members[bond.id]));
const says = ({ qualities }: Named, words: RegExp) => qualities.some(one => words.test(one));
const reveal = (pose: string, by: readonly number[], to: readonly number[] = []): Doing => ({
  deed: 'reveal',
  pose,
  by: [...by],
  to: [...to],
});

/** Behind a door that has opened; or where somebody has just looked. Whatever happens by itself has said so already. */
const emptyAfter = (last?: Doing): Doing | undefined =>
  last?.deed === 'open'
    ? reveal('nobody', [])
    : last && /^(?:look|turn|feel|wake|approach)$/.test(last.deed)
      ? { deed: 'stay', by: [] }
      : undefined;

/** Each knows one way in which a tale turns. */
const TURNS: readonly ((turn: Turn) => Doing | undefined)[] = [
  // "There is a forest inside."
  ({ named, told, before }) => {
    const place = named.find(each => each.named.kind === 'place' && !each.ids.length);
    const opened = openedIn(before);
    if (!place || !before.length) return undefined;
    // Returning an idle "stay" rather than undefined ends the search, so no later rule makes a
    // reveal of an empty place.
    if (says(place.named, /^(?:empty|deserted)$/)) return { deed: 'stay', by: [] };
    // "An elevator opens": that has doors, too.
    const last = before.at(-1)!;
    // Something that opened by itself has left only a "stay" without doers, so its words are
    // searched for "open" instead.
    const isRoom = last.deed === 'stay' && !last.by.length && /\bopen/.test(last.told ?? '');
    if (isRoom && isInVessel(told)) return reveal('beyond', []);
    return opened?.length && /\b(?:inside|in it|behind it|in there)\b/i.test(told)
      ? reveal('beyond', before.at(-1)!.by, opened)
      : undefined;
  },
  // "Grandpa opens the door, and there's a tiny dragon."
  ({ named, told, before, cast }) => {
    const one = named.find(each => each.isAlive && each.ids.length > 0 && !known(each, before));
    if (
      !one ||
      !before.length ||
      !/^(?:and |but |then )*(?:there(?:'s| is| are| was| were)|it(?:'s| is| was))\b/i.test(told.trim())
    )
      return undefined;
    const last = before.findLast(({ deed }) => deed === 'open');
    const isDoor = last?.to?.some(id => /door|gate/.test(cast[id]!.name));
    // Words like "inside" or "in it" speak of a vessel and not of a doorway, and leave the
    // newcomer to a later rule.
    return isDoor && !isInVessel(told) ? reveal('door', one.ids) : undefined;
  },
  // "It's another pair of socks."
  ({ named, members, before }) => {
    const box = openedIn(before);
    const one = named.find(each => isDrawn(each) && each.ids.some(id => box?.includes(id)));
    // "It" stands for the box here, so the bond "is" leads to the contents: the socks go into by
    // and the box into to.
    const is = one?.named.bonds.find(({ how, id }) => how === 'is' && members[id]!.ids.length > 0);
    return one && is && canOpen(one.name) ? reveal('inside', members[is.id]!.ids, one.ids) : undefined;
  },
  // "The cake has eyes."
  ({ named, members }) => {
    // The test for eyes, face or legs looks at the noun alone, so these parts need not be drawn
    // themselves.
    const one = named.find(
      each =>
        isDrawn(each) &&
        each.named.kind === 'thing' &&
        !!bondOf(each, /^(?:with|have|has)$/, members, other => /^(?:eye|face|leg)$/.test(other?.named.noun ?? '')),
    );
    return one && { deed: 'wake', by: [...one.ids] };
  },
  // "Looks under the car, and there's a hedgehog."
  ({ named, members, told, before }) => {
    // Takes the place from the words of the last look: "looks under the old car" gives "under" and
    // "car". The noun must end the text, with one word at most before it; otherwise noun stays
    // undefined and the rule finds nothing.
    const [, how = '', noun] =
      /\b(under|into|in|inside) (?:the|his|her|their|an?) (?:[\w-]+ )?([\w-]+)$/i.exec(
        before.findLast(({ deed }) => deed === 'look')?.told ?? '',
      ) ?? [];
    const over = noun ? members.find(each => isDrawn(each) && each.named.noun === noun.toLowerCase()) : undefined;
    const one = named.find(each => each.ids.length > 0 && !known(each, before));
    // A newcomer with bonds of its own may have its place told there, so it is left to the rules
    // further down.
    return over && one && /\bthere(?:'s| is| are| was| were)\b/i.test(told) && one.named.bonds.length === 0
      ? reveal(how.toLowerCase() === 'under' ? 'under' : 'inside', one.ids, over.ids)
      : undefined;
  },
  // "There is somebody behind the window."
  ({ named, members, before }) => {
    const one = named.find(
      each =>
        each.isAlive &&
        each.ids.length > 0 &&
        !known(each, before) &&
        each.named.bonds.some(({ how, id }) => /^(?:behind|at|outside)$/.test(how) && SORTS.window(members[id]!)),
    );
    return one && reveal('window', one.ids);
  },
  // "The garden is full of flamingos."
  ({ named, members, told }) => {
    const place = /\bfull of\b/i.test(told) ? named.find(each => each.named.kind === 'place') : undefined;
    const full = place && bondOf(place, /^(?:of|with)$/, members, other => (other?.ids.length ?? 0) > 0);
    return full && { deed: 'stay', by: [...members[full.id]!.ids] };
  },
  // "An avalanche behind two skiers."
  ({ named, members }) => {
    const one = named.find(each => SORTS.wall(each) && each.named.bonds.length > 0);
    const who =
      one && bondOf(one, /^(?:behind|over|above|before|in front of)$/, members, other => other?.isAlive === true);
    // Those in the way are in by, and not the avalanche, although they are the ones engulfed.
    return who && { deed: 'engulf', by: [...members[who.id]!.ids] };
  },
  ({ named, told, before, cast }) => {
    // "The knight lifts his visor, and there is a girl inside."
    const cover = openedIn(before)?.[0];
    const one = named.find(each => each.isAlive && each.ids.length > 0 && !known(each, before));
    return cover !== undefined && one && isInVessel(told) && /mask|helmet|hood|veil/.test(cast[cover]!.name)
      ? { ...reveal('mask', one.ids), what: cover }
      : undefined;
  },
  ({ told, before }) =>
    /\b(?:nobody|no one|no-one|nothing)(?:'s| is| was|) (?:there|inside|in it|outside|at the door|behind it)\b|\bthere(?:'s| is| was) (?:nobody|no one|nothing)\b/i.test(
      told,
    )
      ? isInVessel(told) && openedIn(before)?.length
        ? reveal('empty', [], openedIn(before))
        : emptyAfter(before.at(-1))
      : undefined,
  ({ named, before }) => {
    const one = named.find(each => isDrawn(each) && says(each.named, /^(?:gone|missing)$/));
    // Whoever acted last is the one who notices, but never the missing thing itself. If the last
    // doing was by 3 and 5, and 5 is gone, by is 3 and to is 5.
    const seer = before.at(-1)?.by.filter(id => !one?.ids.includes(id)) ?? [];
    return one && reveal('gone', seer, one.ids);
  },
  ({ named }) => {
    const one = named.find(each => isDrawn(each) && SORTS.paper(each) && says(each.named, /^(?:blank|empty)$/));
    return one && reveal('blank', [], one.ids);
  },
  // Vampires know it.
  ({ named, told }) => {
    const one = named.find(each => each.isAlive && each.ids.length > 0);
    return one && /\bno reflection\b/i.test(told) ? reveal('unmirrored', one.ids) : undefined;
  },
  ({ named }) => {
    const one = named.find(each => isDrawn(each) && each.named.kind === 'thing' && says(each.named, /^empty$/));
    return one && reveal('empty', [], one.ids);
  },
  ({ named, members }) => {
    const one = named.find(
      each =>
        isDrawn(each) &&
        !!bondOf(each, /^(?:with|have|has)$/, members, other =>
          /^(?:tooth|fang|mouth|jaw|tongue)$/.test(other?.named.noun ?? ''),
        ),
    );
    return one && reveal('teeth', [], one.ids);
  },
  ({ named, told }) => {
    const one = named.find(each => SORTS.hand(each) && each.ids.length > 0);
    return one && STAINED.test(told) ? reveal('stained', one.ids) : undefined;
  },
  ({ named, members }) => {
    const one = named.find(
      each => SORTS.eyes(each) && each.named.bonds.some(({ id }) => members[id]?.name === 'eyepatch'),
    );
    const patch = one?.named.bonds.find(({ id }) => members[id]?.name === 'eyepatch');
    // The owner is shown and not the eye, and is found through the patch. A patch that belongs to
    // nobody gives the index -1, so no owner and no reveal.
    const owner = patch && members[members[patch.id]!.named.of ?? -1];
    return owner?.ids.length ? reveal('patch', owner.ids) : undefined;
  },
  // "It was the butler."
  ({ named, told, before, cast }) => {
    const off = before.findLast(({ deed }) => /^(?:doff|take|wield|open)$/.test(deed));
    const cover = off?.what ?? off?.to?.[0];
    if (
      !off ||
      cover === undefined ||
      !COVERS.test(cast[cover]!.name) ||
      !/^(?:and |but |so )?(?:it|he|she|that|this)(?:'s| is| was)\b/i.test(told.trim())
    )
      return undefined;
    // Whoever took the cover off is passed over: when the sheriff pulls off the mask and it was
    // the baker, the baker is taken. He may have been seen before, so known is not asked.
    const one = named.findLast(
      each => each.isAlive && each.ids.length > 0 && !each.ids.some(id => off.by.includes(id)),
    );
    return one && { ...reveal('mask', one.ids), what: cover };
  },
  ({ named, members }) => {
    for (const one of named) {
      // The test is isCover and not the usual isDrawn, so a plant is refused as a hiding place.
      const under = one.ids.length ? bondOf(one, /^(?:under|beneath|underneath|below)$/, members, isCover) : undefined;
      if (under && isBed(members[under.id]!) && !isLimb(one))
        return reveal('underbed', one.named.kind === 'part' ? [] : one.ids, members[under.id]!.ids);
      // A hand under a bed gets here as well, since the case above refuses limbs, and is shown
      // reaching out.
      if (under) return reveal(isLimb(one) ? 'reaching' : 'under', one.ids, members[under.id]!.ids);
    }
    return undefined;
  },
  ({ named, members, told, before }) => {
    for (const one of named) {
      if (!one.ids.length) continue;
      // "A cup of tea with a storm in it."
      const inner =
        isInVessel(told) && !one.isAlive
          ? bondOf(one, /^(?:with|of)$/, members, other => (other?.ids.length ?? 0) > 0 && !isLiquid(other!))
          : undefined;
      if (inner) return reveal('inside', members[inner.id]!.ids, one.ids);
      // A person in something worn is wearing it, unless they are tiny: a boy in a hat has it on,
      // but a tiny man in a hat is inside it.
      const vessel = bondOf(
        one,
        /^(?:in|inside|within)$/,
        members,
        other =>
          isDrawn(other) &&
          !isMount(other!.name) &&
          !isLitter(other!) &&
          // "A boy in a pirate hat" has it on.
          !(one.named.kind === 'person' && !isTinyOne(one) && SORTS.worn(other!)),
      );
      if (vessel) return reveal('inside', one.ids, members[vessel.id]!.ids);
      // Here the vessel is the one named and the bond leads to its contents, so the two change
      // places: for a box full of frogs the frogs go into by and the box into to.
      if (/\bfull of\b/.test(told) && !one.isAlive) {
        const full = bondOf(one, /^of$/, members, other => (other?.ids.length ?? 0) > 0);
        if (full) return reveal('inside', members[full.id]!.ids, one.ids);
      }
    }
    // When no bond tells the place, "in it" or "inside" is taken to mean what was last opened, and
    // the first newcomer is what was in there.
    const opened = isInVessel(told) ? openedIn(before) : undefined;
    const found = named.find(each => each.ids.length > 0 && !known(each, before));
    return opened?.length && found ? reveal('inside', found.ids, opened) : undefined;
  },
];

const isTinyOne = ({ named }: Member) => named.qualities.some(word => /^(?:tiny|miniature|thumb-sized)$/.test(word));
const isInVessel = (told: string) => /\b(?:inside|in it|in there|within)\b/i.test(told);
/**
 * A noun for which thingFor gives nothing counts as liquid too, so it is not shown as something
 * inside a cup.
 */
const isLiquid = (one: Member) => SORTS.drink(one) || thingFor(one.named.noun) === undefined;
const STAINED =
  /\b(?:blood\w*|red|covered|full of|black|dirty|gold\w*|green|blue|stained|ink\w*|paint\w*|glow\w*|mud\w*)\b/i;
