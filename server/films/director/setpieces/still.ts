/*
 * Stages quiet scenes around things: objects on a windowsill, something afloat, and a device that
 * sounds by itself. Each reader finds its main object first and then refuses whatever would need
 * more action or more people than the pose holds. Named things are tested by their telling ids,
 * while by, to and drawn are filled with cast ids from castOf or membersOf. Heights and the SORTS
 * tests keep large things and vehicles out.
 */
import { SORTS } from '../sorts';
import { besides, castOf, idOf, isAlive, membersOf, type Reader } from './reading';

/** Things on a windowsill, things that float, and things that begin by themselves. */

const SILL = /^(?:windowsill|window ?sill|sill|window ledge|window seat)$/;

const BEHIND =
  /^(?:window|windowsill|windowpane|pane|glass pane|raindrop|drop|outside|steam|sun|sunlight|sunshine|light|morning|evening|afternoon|desk|table|counter|rain|snow|snowflake|curtain|lightning|thunder|storm|moon|star)s?$/;
const DRINK = /^(?:tea|coffee|cocoa|chocolate|whisky|whiskey|milk|wine|soup)$/;
const CUP = /^(?:cup|mug|teacup|glass|pot|teapot|bottle|bowl|thermos)$/;
const WINDOW = /^(?:window|windowpane|pane)s?$/;
const WEATHER = /\b(?:rain\w*|snow\w*|\w*storm\w*|drizzl\w*|sun(?:light|shine|ny)?|winter|autumn|morning)\b/i;
/** One sits inside there. */
const ROOMS = /^(?:kitchen|coffee shop|cafe|café|room|living room|bedroom|office|cabin|house|home|study|library|bar)$/;

const sill: Reader = reading => {
  const { told, company } = reading;
  const ledge = told.named.find(({ noun, name }) => SILL.test(noun) || SILL.test(name));
  // A sill need not be named: "rain outside and a cup of coffee" is enough, provided no person or
  // animal is named.
  const isSnug =
    WEATHER.test(reading.text) &&
    told.named.every(({ kind }) => kind !== 'person' && kind !== 'animal') &&
    (told.named.some(({ noun }) => WINDOW.test(noun)) || /\b(?:coffee|tea|cocoa)\b/i.test(reading.text));
  if (!ledge && !isSnug) return undefined;
  // Events done by weather alone are exempt, so a storm may do as it likes. Events without a doer
  // are not tested either.
  const does = told.events.filter(one => !one.isNot && one.by.some(id => told.named[id]!.kind !== 'weather'));
  if (
    does.some(
      ({ verb }) =>
        !/^(?:stand|sit|lie|sleep|rest|watch|look|stare|wait|be|steam|burn|glow|flicker|read|perch|cool|doze|nap|gaze|shine|rain|snow|move|swish|wag|twitch|purr|yawn|stretch|blink|fall|run|come|tap|hit|pour|drip|stream|rise|beat|drum|patter)$/.test(
          verb,
        ),
    )
  )
    return undefined;
  // What is in a cup is in it, and the rain is behind the glass.
  const isPoured = told.named.some(({ noun }) => CUP.test(noun));
  // Coffee is hidden in its cup when a cup is named. Without one, the coffee itself has to stand
  // on the sill.
  const isBehind = (noun: string) => BEHIND.test(noun) || (isPoured && DRINK.test(noun));
  // Two names can lead to the same cast id, and the Set keeps it from being placed twice.
  const all = [
    ...new Set(
      castOf(reading, told.named.filter(one => one !== ledge && (isAlive(one) || one.kind === 'thing')).map(idOf)),
    ),
  ].filter(id => !isBehind(company.cast[id]!.noun));
  // Four things fit at most. Without a named ledge each must be 0.75 or lower, and an empty sill
  // is accepted only in the snug case.
  if ((!all.length && !isSnug) || all.length > 4 || (!ledge && all.some(id => company.cast[id]!.high > 0.75)))
    return undefined;
  return {
    pose: 'sill',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, told.named.map(idOf)).filter(id => !all.includes(id)),
    shows: [
      ...(ledge ? [ledge.id] : []),
      ...told.named.filter(({ noun }) => isBehind(noun) || ROOMS.test(noun)).map(idOf),
    ],
    isAlone: isSnug || undefined,
    events: told.events,
    place: 'living room',
    isFixed: true,
  };
};

const FLOATS =
  /^(?:paperboat|rubberduck|bottle|messageinabottle|paperlantern|leaf|rose|flower|lilypad|hat|basket|pumpkin|duck|crown|shoe|toy|candle|lantern|teddybear|balloon|letter|box|beachball|ball|log|swan|sailboat)$/;
const WATERS = /^(?:river|stream|lake|pond|sea|ocean|water|canal|brook|wave|surface|light|glow|flame)s?$/;
const WATER = /\b(?:river|stream|lake|pond|sea|ocean|water|canal|brook|waves?)\b/i;
const floating: Reader = reading => {
  const { told, text, company } = reading;
  // If the event has an object, its own wording must mention water, since "passes the salt" uses
  // one of these verbs too.
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:float|drift|come|sail|swim|bob|go|pass|travel|arrive|glide)$/.test(one.verb) &&
      (one.what.length === 0 || WATER.test(one.told)),
  );
  if (!event || !WATER.test(text) || /\b(?:under|sinks?|above|over) (?:the )?(?:water|sea|lake|waves)\b/i.test(text))
    return undefined;
  const [one] = membersOf(reading, event.by).filter(each => each.ids.length > 0 && !each.isAlive);
  const inBottle = /\b(?:message|letter|note) in a bottle\b/i.test(text);
  // In "a message in a bottle floats" the message may be the doer, but it is the bottle that has
  // to float.
  const bottle = inBottle
    ? membersOf(reading, told.named.map(idOf)).find(({ name, ids }) => name === 'bottle' && ids.length > 0)
    : undefined;
  // "A mouse in a paper boat": the boat floats, and the mouse is in it.
  const craft = event.by.flatMap(id => told.named[id]!.bonds).filter(({ how }) => /^(?:in|on)$/.test(how));
  const [boat] = membersOf(
    reading,
    craft.map(({ id }) => id),
  ).filter(each => each.ids.length > 0 && FLOATS.test(each.name));
  // The order decides: the bottle wins over the lifeless doer, and that over the craft a living
  // doer sits in.
  const main = bottle ?? one ?? boat;
  // Whatever floats is 0.7 high at most and listed in FLOATS, by its cast name or by its noun.
  if (!main || main.high > 0.7 || !(FLOATS.test(main.name) || FLOATS.test(main.named.noun))) return undefined;
  const by = main.ids.slice(0, 1);
  // The link may be told from either side, "a boat with a candle" or "a candle in a boat", so
  // bonds from the main object and bonds pointing to it are both followed. The filter then removes
  // water and anything 2 or higher.
  const bonds = [...main.named.bonds, ...event.where].filter(({ how }) => /^(?:with|in|on|inside|carrying)$/.test(how));
  const inside = castOf(reading, [
    ...bonds.map(({ id }) => id),
    ...told.named
      .filter(each => each.bonds.some(({ how, id }) => id === main.named.id && /^(?:in|on|inside)$/.test(how)))
      .map(idOf),
  ]).filter(
    id => !by.includes(id) && company.cast[id]!.high < 2 && !/^(?:water|wave|river|lake)/.test(company.cast[id]!.name),
  );
  // A person in the cast who is not aboard, say someone on the bank, has no part in this pose, so
  // the scene is refused.
  if (
    told.named.some(
      each =>
        each.kind === 'person' &&
        !inside.some(id => castOf(reading, [each.id]).includes(id)) &&
        castOf(reading, [each.id]).length > 0,
    )
  )
    return undefined;
  const afloat = [...reading.called(WATERS), ...(bottle ? reading.called(/^(?:message|letter|note)$/) : [])];
  // A bottle keeps its letter in drawn and leaves to empty. Without a dark or candlelit wording
  // the spread adds nothing, and hour is absent rather than undefined.
  return {
    pose: 'floating',
    by,
    to: bottle ? [] : inside,
    drawn: castOf(reading, afloat).filter(id => !by.includes(id) && (bottle !== undefined || !inside.includes(id))),
    shows: afloat,
    events: besides(reading, [event], /^(?:stop|float|burn|glow|arrive|come|halt|shine|flicker|drift|wash|pass|rest)$/),
    place: /\b(?:sea|ocean|waves)\b/i.test(text) ? 'sea' : 'lake',
    isFixed: true,
    ...(/\b(?:dark|black|candles?|lanterns?)\b/i.test(text) && { hour: 'night' as const }),
  };
};

const SOUNDS =
  /^(?:ring|play|start|whistle|strike|chime|buzz|beep|hum|rattle|honk|blare|sing|sound|tick|jingle|go|explode)$/;
const sounding: Reader = reading => {
  const { told } = reading;
  // Exactly one doer, and it must be a thing: a person who whistles is no device.
  const event = told.events.find(
    one => !one.isNot && SOUNDS.test(one.verb) && one.by.length === 1 && told.named[one.by[0]!]!.kind === 'thing',
  );
  // Narrower than SOUNDS on purpose of the search: the first sounding event decides, and if that
  // is a rattle, a tick or an explosion the reader stops there.
  if (!event || !/^(?:ring|play|start|whistle|strike|chime|buzz|beep|hum|blare|jingle|sing)$/.test(event.verb))
    return undefined;
  // A living object means that something is done to somebody, as when a clock strikes a man.
  // "Start" is let through.
  if (event.verb !== 'start' && event.what.some(id => isAlive(told.named[id]!))) return undefined;
  const [one] = membersOf(reading, event.by).filter(each => each.ids.length > 0 && !each.isAlive && each.high < 1.4);
  // Vehicles are refused except mowers and tractors, which later get the garden if they are large.
  // An event in its start phase and things like a fire or a party are refused as well.
  if (
    !one ||
    event.phase === 'start' ||
    (SORTS.vehicle(one) && !/mower|tractor/.test(one.name)) ||
    SORTS.sun(one) ||
    /^(?:engine|fire|bomb|film|party|race|match)$/.test(one.named.noun)
  )
    return undefined;
  const guests = castOf(reading, told.named.filter(isAlive).map(idOf)).filter(id => !one.ids.includes(id));
  // Whoever hides or dances then does more than listen.
  if (
    told.events.length > 2 ||
    (guests.length &&
      told.events.length > 1 &&
      !told.events.some(each => /^(?:wake|look|turn|jump|scream|startle|listen|freeze|hide|cry)$/.test(each.verb)))
  )
    return undefined;
  // The first two guests are kept as listeners. What is played, such as a song, is named in shows
  // and drawn if it has a cast id.
  return {
    pose: 'sounding',
    by: one.ids.slice(0, 1),
    to: guests.slice(0, 2),
    shows: event.what,
    drawn: castOf(reading, event.what),
    events: besides(reading, [event], /^(?:wake|look|turn|jump|scream|startle|listen|freeze|move|shake|open|glow)$/),
    place: SORTS.large(one) && /mower|tractor/.test(one.name) ? 'garden' : 'living room',
  };
};

export const still: readonly Reader[] = [sill, floating, sounding];
