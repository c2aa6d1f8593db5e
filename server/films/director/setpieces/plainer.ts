/*
 * Finds a picture for a long beast coiled around something, strange lights in the sky, something
 * buried or planted, a fright, news that arrives, and an animal that won't come along. The readers
 * mostly go the same way: `find` gives the first event that isn't negated and fits, `doersOf` or
 * `companyOf` turns its doers into places in the cast, guards return undefined, and `besides` adds
 * the events that go with the picture. An event left out of `events` isn't claimed as shown.
 * `balking` alone also accepts negated events, and it is exported in a list of its own.
 */
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, doersOf, find, isAlive, membersOf, objectsOf, type Reader } from './reading';

/** What lies around something, shines in the sky, is buried, gives somebody a fright, or won't come along. */

const INSIDE =
  /^(?:corner|fire|fireplace|campfire|neck|shoulders?|arm|finger|leg|body|ball|blanket|world|room|table|clock|egg|eggs)$/;

const coiling: Reader = reading => {
  const { told } = reading;
  // Lying or sleeping is not enough: the event also needs something it happens "around", which
  // becomes the core below.
  const event = find(
    reading,
    one =>
      /^(?:curl|coil|wrap|wind|sleep|lie|twist|entwine|rest)$/.test(one.verb) &&
      one.where.some(({ how }) => /^(?:around|round)$/.test(how)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  const core = event?.where.find(({ how }) => /^(?:around|round)$/.test(how));
  const one = core && told.named[core.id]!;
  // With nobody in `by` the index is -1, which finds no cast entry; the empty object then leaves
  // `thing` undefined, and the guard refuses instead of throwing.
  const { thing } = reading.company.cast[by[0] ?? -1] ?? {};
  // Whoever is small lies on a lap, or before a fire.
  if (
    !event ||
    !one ||
    !thing ||
    isAlive(one) ||
    INSIDE.test(one.noun) ||
    !/^(?:dragon|wyvern|snake|serpent|python|octopus|kraken|lizard|seaserpent|worm|crocodile|dinosaur|octopuskraken)/.test(
      thing.name,
    )
  )
    return undefined;
  // A place as the core means the village, and the setting is fixed. A thing higher than 2 also
  // means the village but leaves the setting free, and anything lower means the forest.
  return {
    pose: 'coiling',
    by,
    to: castOf(reading, [one.id]).slice(0, 1),
    events: besides(reading, [event], /^(?:sleep|snore|open|wake|breathe|hiss|be)$/),
    place: one.kind === 'place' || (membersOf(reading, [one.id])[0]?.high ?? 0) > 2 ? 'village' : 'forest',
    isFixed: one.kind === 'place',
  };
};

const GLOWS = /^(?:lights?|glow|orb|beam|fireball|cloud|portal|aurora)$/;
const beaming: Reader = reading => {
  const { told } = reading;
  // Both are needed, a noun that glows and a quality that makes it odd: "green lights" pass, plain
  // "lights" don't.
  const isStrange = (id: number) => {
    const one = told.named[id]!;
    return (
      GLOWS.test(one.noun) &&
      one.qualities.some(word =>
        /^(?:strange|weird|mysterious|unknown|eerie|odd|glowing|green|purple|blue|red|pink|alien|bright)$/.test(word),
      )
    );
  };
  // The light may be what is seen or what somebody looks "at". The event's own words must also
  // name the sky, a landscape or a position such as "above", which keeps a glowing orb on a desk
  // out.
  const event = find(
    reading,
    one =>
      /^(?:watch|see|look|stare|notice|spot|point|film|gaze|discover|find)$/.test(one.verb) &&
      [...one.what, ...one.where.filter(({ how }) => how === 'at').map(({ id }) => id)].some(isStrange) &&
      /\b(?:over|above|sky|behind|field|barn|hills?|forest|woods?|outside|horizon|lake|mountains?)\b/.test(one.told),
  );
  if (!event) return undefined;
  const by = companyOf(reading, event).slice(0, 3);
  // The building may hang on the event or on the light itself, as in "lights over the barn", so
  // the bonds of what is seen are searched too.
  const near = [...event.where, ...event.what.flatMap(id => told.named[id]!.bonds)]
    .map(({ id }) => told.named[id]!)
    .find(one =>
      /^(?:barn|house|farmhouse|church|castle|cabin|cottage|tower|lighthouse|school|mill|temple|pyramid|village|town|farm)$/.test(
        one.noun,
      ),
    );
  // With a barn nearby, `to` holds it if it is cast, and the scene is fixed in a field. Without a
  // building `to` is empty and the hill is only a suggestion.
  return {
    pose: 'beaming',
    by,
    to: near
      ? castOf(reading, [near.id])
          .filter(id => !by.includes(id))
          .slice(0, 1)
      : [],
    drawn: castOf(reading, event.what).filter(id => !by.includes(id)),
    shows: event.what,
    events: besides(reading, [event], /^(?:shine|glow|hover|appear|come|be|stand|move|get|grow|gasp)$/),
    place: near ? 'field' : 'hill',
    hour: 'night',
    isFixed: near !== undefined,
  };
};

const HOLES = /^(?:tunnel|hole|burrow|way|den|escape tunnel|pit)$/;
const burying: Reader = reading => {
  const { told, company } = reading;
  // Hiding counts only when an animal hides something lifeless that is no part of a body, so a dog
  // hiding a bone may pass but a dog that hides itself doesn't.
  const event = find(
    reading,
    one =>
      /^(?:bury|dig|plant|unearth)$/.test(one.verb) ||
      (one.verb === 'hide' &&
        one.what.some(id => !isAlive(told.named[id]!) && told.named[id]!.kind !== 'part') &&
        one.by.some(id => told.named[id]!.kind === 'animal')),
  );
  // A place behind or under something, or words such as "seeds", "grave" or "face", make it
  // another kind of event, even though the verb fits.
  if (
    !event ||
    event.where.some(({ how }) => /^(?:behind|under|beneath|inside)$/.test(how)) ||
    /\b(?:seeds?|flag|kiss|grave|coffin|face|head|idea|bomb)\b/i.test(event.told)
  )
    return undefined;
  const by = companyOf(reading, event).slice(0, 1);
  const things = objectsOf(reading, event).filter(({ kind }) => kind === 'thing' || kind === 'part');
  // The tool and the hole are no treasure: of "a bone with a shovel" the bone is left. Something
  // without a place in the cast can't be `what` either.
  const [thing] = membersOf(
    reading,
    things.map(({ id }) => id),
  ).filter(one => one.ids.length > 0 && !one.isAlive && !/^(?:shovel|spade|pickaxe|tunnel|hole)$/.test(one.name));
  const isHole = event.what.some(id => HOLES.test(told.named[id]!.noun));
  const isBeast = by.length > 0 && !company.cast[by[0]!]!.look;
  // What nobody has drawn is dug for in another picture.
  if (!by.length || (isHole ? !isBeast : !thing)) return undefined;
  // `thing!` holds because the guard above has returned wherever there is neither a hole nor a
  // thing. A pirate goes to the beach before it is asked whether the doer is a beast, and is fixed
  // there.
  return {
    pose: event.verb === 'plant' ? 'planting' : 'burying',
    by,
    what: isHole ? undefined : thing!.ids[0],
    drawn: castOf(
      reading,
      objectsOf(reading, event).map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    events: besides(
      reading,
      [event],
      event.verb === 'plant'
        ? /^(?:look|smile|laugh|grow|water|pat|sit|wait|be|watch|bloom|hope|sing)$/
        : /^(?:look|find|forget|smile|laugh|hide|discover|pat)$/,
    ),
    place: by.some(id => /pirate/.test(company.cast[id]!.told)) ? 'beach' : isBeast ? 'meadow' : 'garden',
    isFixed: isHole || by.some(id => /pirate/.test(company.cast[id]!.told)),
  };
};

const scaring: Reader = reading => {
  const { told, company } = reading;
  const event = find(
    reading,
    one =>
      /^(?:scare|frighten|startle|spook|terrify)$/.test(one.verb) &&
      one.phase !== 'try' &&
      one.by.length > 0 &&
      one.what.length > 0,
  );
  // The phase isn't relied on alone: an attempt may show only in the words, and nobody is
  // frightened by one.
  if (!event || /\b(?:try|tries|trying|tried)\b/.test(event.told)) return undefined;
  // The second test lets in whoever the cast holds to be alive although the telling gives them
  // another kind, such as a toy that has come to life.
  const [by, to] = [
    doersOf(reading, event).slice(0, 1),
    castOf(
      reading,
      event.what.filter(id => isAlive(told.named[id]!) || company.members[id]?.isAlive),
    ).slice(0, 1),
  ];
  // Two different places are needed, so whoever startles themselves gets no picture here.
  if (!by.length || !to.length || by[0] === to[0]) return undefined;
  return {
    pose: 'scaring',
    by,
    to,
    events: besides(reading, [event], /^(?:run|flee|scream|jump|laugh|escape|hide|appear|come|sneak|shout)$/),
  };
};

const NEWS = /^(?:news|letter|message|call|phone call|email|result|results|text|telegram|acceptance letter|word)$/;
const TELLS =
  /\b(?:good|great|happy|joy|wonderful|best|won|wins?|accepted|got the job|it['’]?s an? (?:girl|boy)|baby|pregnant|yes|passed|bad|sad|terrible|awful|worst|died|dead|los[et]|fired|failed|cries|crying|cry|tears|jumps?|rejected|breaks? down|collapses?|cheers?|dances?)\b/i;
const hearing: Reader = reading => {
  const { text } = reading;
  const event = find(
    reading,
    one =>
      /^(?:get|receive|hear|read|open|find|learn|answer)$/.test(one.verb) &&
      objectsOf(reading, one).some(({ noun, name }) => NEWS.test(noun) || NEWS.test(name)),
  );
  // News alone doesn't say how it is taken; some word of joy or grief must stand anywhere in the
  // text. "She gets a letter" is refused, "She gets a letter and cries" goes on.
  if (!event || !TELLS.test(text)) return undefined;
  const by = companyOf(reading, event).slice(0, 1);
  if (!by.length || !reading.company.cast[by[0]!]!.look) return undefined;
  // A letter or a telephone can be held, but news as such can't, so `what` may stay undefined. The
  // picture is still made, and `shows` counts the news as seen.
  const [thing] = membersOf(reading, event.what).filter(
    one => one.ids.length > 0 && SORTS.small(one) && !/news/.test(one.named.noun),
  );
  return {
    pose: 'hearing',
    by,
    what: thing?.ids[0],
    drawn: castOf(reading, event.what).filter(id => !by.includes(id)),
    shows: objectsOf(reading, event)
      .filter(one => !isAlive(one))
      .map(({ id }) => id),
    events: besides(
      reading,
      [event],
      /^(?:jump|cry|win|start|be|scream|laugh|cheer|dance|weep|smile|pass|collapse|break|celebrate|get|have|hug|call)$/,
    ),
  };
};

const balking: Reader = reading => {
  const { told, company } = reading;
  // An outright "refuse" wins. The second search runs over `told.events` itself and not through
  // `find`, because "won't go" may be told as a negated event, which `find` would skip.
  const refuses =
    find(reading, one => one.verb === 'refuse') ??
    told.events.find(
      one =>
        /\b(?:won['’]?t|will not|does(?:n['’]?t| not) want to|hates?|refus\w+)\b/i.test(one.told) &&
        /^(?:go|walk|move|come|leave|enter|take|want|bathe|budge)$/.test(one.verb),
    );
  if (
    !refuses ||
    !/\b(?:go|walk|move|come|leave|enter|bath|bathe|budge|wash\w*|shower|cross|follow|vet)\b/i.test(reading.text)
  )
    return undefined;
  const by = doersOf(reading, refuses).slice(0, 1);
  // Whoever has a `look` is a person and is left to other readers; so is anything lower than 0.1.
  if (!by.length || company.cast[by[0]!]!.look || company.cast[by[0]!]!.high < 0.1) return undefined;
  const owners = refuses.by.flatMap(id => told.named[id]!.of ?? []);
  // The owner stands before the other people, so that of several the owner becomes `to`. `castOf`
  // drops whoever is named twice.
  const others = castOf(reading, [
    ...owners,
    ...told.named.filter(({ kind }) => kind === 'person').map(({ id }) => id),
  ]).filter(id => !by.includes(id));
  return {
    pose: 'balking',
    shows: told.named
      .filter(({ noun }) => /^(?:bath|bathtub|tub|leash|rope|cave|lead)$/.test(noun))
      .map(({ id }) => id),
    by,
    to: others.slice(0, 1),
    drawn: castOf(
      reading,
      told.named.filter(({ noun }) => /^(?:bath|bathtub|tub|leash|rope|cave|lead)$/.test(noun)).map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    events: besides(
      reading,
      told.events.filter(one => one.by.some(id => refuses.by.includes(id))),
      /^(?:pull|drag|push|try|tug|want)$/,
    ),
    place: 'meadow',
    isFixed: /\b(?:cave|tunnel)\b/i.test(reading.text),
  };
};

/**
 * The first reader that answers wins, and `readers` spreads this list after `plain` but
 * `unwilling` well before both.
 */
export const plainer: readonly Reader[] = [coiling, beaming, burying, scaring, hearing];
/** "Refuses to take a bath" is nobody who takes something. */
export const unwilling: readonly Reader[] = [balking];
