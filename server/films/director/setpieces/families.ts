/*
 * Recognises five scenes among people: a hug, a gift, a meal, a story by the fire and a bath. Each
 * reader picks a deciding event or wording, drops texts with words that belong to another scene,
 * and settles who is on which side. The accompanying verbs then go through besides, and isAll has
 * the last word on whether the events fit. Who is taken as a doer or receiver is left out of
 * drawn, so that nobody is there twice. Callers get the readers as one list.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  companyOf,
  doersOf,
  everybody,
  heldIn,
  idOf,
  isAlive,
  isAll,
  isPerson,
  membersOf,
  notIn,
  type Reader,
  type Reading,
} from './reading';

/** What families and friends do with each other: they hug, bring something, eat together, tell stories, and sit in the tub. */

const aliveIn = (reading: Reading, { what, to, where }: Event) =>
  castOf(
    reading,
    [...what, ...to, ...where.map(({ id }) => id)].filter(id => isAlive(reading.told.named[id]!)),
  );
const hugs: Reader = reading => {
  const { text } = reading;
  // A head on a chest or shoulder counts as a hug, though its verb alone, such as put or lean,
  // would say nothing.
  const event =
    reading.event(/^(?:hug|embrace|cuddle|comfort|console)$/) ??
    reading.event(/^(?:put|lay|rest|lean)$/, one => /\bhead on\b[^.!?]*\b(?:chest|shoulder)\b/i.test(one.told));
  if (!event || /\b(?:tree|bear|pillow|sofa|bed|runs?|running|years|again|sword|station platform|ghost)\b/i.test(text))
    return undefined;
  const first = [...new Set([...companyOf(reading, event), ...aliveIn(reading, event)])];
  // If the event names just one of them, the rest of the cast is added. The count below then asks
  // for exactly two, so somebody hugging alone or a group of three is declined.
  const all = first.length === 1 ? [...new Set([...first, ...everybody(reading)])] : first;
  if (all.length !== 2 || everybody(reading).length > 2 || !all.every(isPerson(reading))) return undefined;
  const events = besides(
    reading,
    [event],
    /^(?:cry|weep|smile|laugh|meet|say|stand|be|hold|whisper|close|breathe|squeeze|look|kiss|forgive|apologise|apologize|come|see|rain|snow|put|lay|rest|lean|listen|hear)$/,
  );
  if (!isAll(reading, events)) return undefined;
  const what = heldIn(reading, events);
  return {
    pose: 'hugs',
    by: all.slice(0, 1),
    to: all.slice(1),
    what,
    shows: reading.called(
      /^(?:arm|tear|goodbye|hug|breath|head|chest|shoulder|heart|heartbeat|boat|canoe|ferris ?wheel|ferry|wheel|(?:hot )?air ?balloon|tower|eiffel tower)s?$/,
    ),
    events,
    place: 'living room',
  };
};

const GIFT =
  /^(?:flowers?|roses?|tulips?|bouquet|bunch|card|valentine|valentine card|present|gift|heart|necklace|chocolates?|teddy ?bear|letter|sunflowers?|daisy|daisies|drawing|puppy|kitten|cake|cupcake|balloons?|scarf|photo|picture)$/;
const presenting: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(
    /^(?:give|bring|hand|offer|present|buy|surprise|get)$/,
    one => doersOf(reading, one).length === 1,
  );
  if (
    !event ||
    /\b(?:king|queen|knight|wizard|witch|dragon|beggar|ghost|robot|alien|bed|takes? (?:off|it)|stranger|door|shop|steals?)\b/i.test(
      text,
    )
  )
    return undefined;
  const by = doersOf(reading, event);
  // A gift is matched by noun or name, and has to be small or a teddy to be handed over.
  const things = membersOf(
    reading,
    told.named.filter(one => one.kind === 'thing' && (GIFT.test(one.noun) || GIFT.test(one.name))).map(idOf),
  ).filter(one => one.ids.length > 0 && (SORTS.small(one) || /teddy/.test(one.name)));
  // Gifts are taken out of the living, so that one counted among them is neither the receiver nor
  // a third person who would break the limit of two.
  const alive = everybody(reading).filter(notIn(things.flatMap(({ ids }) => ids)));
  // Those named in the event come first, and the Set keeps that order; somebody told elsewhere is
  // the receiver only if the event names nobody suitable.
  const to = [...new Set([...aliveIn(reading, event), ...alive])]
    .filter(id => !by.includes(id) && alive.includes(id))
    .slice(0, 1);
  const [thing] = things;
  if (!to.length || !thing || alive.length > 2 || ![...by, ...to].every(isPerson(reading))) return undefined;
  const events = besides(
    reading,
    [event],
    /^(?:cry|weep|smile|laugh|kiss|hug|blush|love|be|start|jump|thank|say|refuse|throw|reject|take|open|look|smell|propose|melt|have)$/,
  );
  if (!isAll(reading, events)) return undefined;
  return {
    pose: 'presenting',
    by,
    to,
    what: thing.ids[0],
    drawn: things.flatMap(({ ids }) => ids).filter(id => id !== thing.ids[0]),
    shows: reading.called(
      /^(?:bunch|bouquet|flower|rose|cheek|valentine|tear|hand|day|birthday|surprise|anniversary)s?$/,
    ),
    events,
    place: 'garden',
  };
};

const feasting: Reader = reading => {
  const { told, text } = reading;
  if (!/\b(?:dinner|lunch|supper|thanksgiving|feast|breakfast table|family meal|sunday roast)\b/i.test(text))
    return undefined;
  const event = reading.event(
    /^(?:eat|have|sit|share|enjoy|laugh|argue|fight|toast|talk|celebrate|dine|pray|gather|raise|clink|shout)$/,
  );
  const all = everybody(reading);
  // A meal without a verb will do if the text has sights, as in a bare "family dinner". Two to six
  // have to be there, and at least one of them a person, so animals may sit at the table too.
  if ((!event && !told.sights.length) || all.length < 2 || all.length > 6 || !all.some(isPerson(reading)))
    return undefined;
  if (
    /\b(?:alone|steel beam|(?:school|on the|on a) roof|dragon|dog|cat|steals?|spider|zombie|vampire|restaurant|candlelit|waiter|hippo|lion|bear|burn\w*|cooks?|cooking|bed)\b/i.test(
      text,
    )
  )
    return undefined;
  const events = besides(
    reading,
    event ? [event] : [],
    /^(?:eat|have|sit|share|enjoy|laugh|argue|fight|toast|talk|celebrate|dine|pray|gather|raise|clink|shout|speak|say|smile|be|look|stay|pass|drink|stare|tell|yell|sing)$/,
  );
  if (!isAll(reading, events)) return undefined;
  const shows = told.named.filter(one => one.kind === 'thing' || one.kind === 'idea' || one.kind === 'time').map(idOf);
  return {
    pose: 'feasting',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events,
    place: /\b(?:outside|garden|terrace|string lights|summer)\b/i.test(text) ? 'garden' : 'living room',
    isFixed: /\b(?:outside|garden|terrace|roof)\b/i.test(text),
    hour: /\blights\b/i.test(text) ? 'night' : undefined,
  };
};

const fabling: Reader = reading => {
  const { told, text } = reading;
  // Without "story" or a word like it in the event, telling could be telling anything. A single
  // teller is asked for, since the rest of the cast becomes the audience.
  const event = reading.event(
    /^(?:tell|read|speak)$/,
    one => /\b(?:story|stories|tales?|legends?|adventures?)\b/i.test(one.told) && doersOf(reading, one).length === 1,
  );
  if (
    !event ||
    !/\b(?:fire ?place|fire|hearth|armchair|grand\w+|old)\b/i.test(text) ||
    /\b(?:camp ?fire|bed\w*|woods|forest|tavern|sofa|couch)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event);
  const to = everybody(reading).filter(notIn(by));
  if (!to.length || !isPerson(reading)(by[0]!)) return undefined;
  const events = besides(
    reading,
    [event],
    /^(?:listen|sit|be|look|watch|laugh|smile|gasp|stare|gather|crackle|burn|scream|hear)$/,
  );
  if (!isAll(reading, events)) return undefined;
  const shows = told.named.filter(one => one.kind === 'thing' || one.kind === 'idea' || one.kind === 'time').map(idOf);
  // At most five listeners get a part. Those after the fifth stay out of drawn as well, because
  // the filter uses the whole list.
  return {
    pose: 'fabling',
    by,
    to: to.slice(0, 5),
    drawn: castOf(reading, shows).filter(notIn([...by, ...to])),
    shows,
    events,
    place: 'living room',
  };
};

/**
 * A bare "bath" isn't enough; it needs a verb or "in" before it, with room for one word between.
 * "Takes a hot bath" matches by "takes", "a", "hot" and "bath". The u flag is needed for \p{L},
 * which lets that word have letters beyond a to z.
 */
const TUB =
  /\b(?:bath ?tub|tub|bubble ?bath|hot tub|jacuzzi|(?:takes?|taking|has|having|in) (?:a |the |her |his |their )?(?:\p{L}+ )?bath)\b/iu;
const soaking: Reader = reading => {
  const { told, text } = reading;
  if (
    !TUB.test(text) ||
    /\b(?:bird|rob+in|washes (?:his|her|the) dog|dog|cat|ghost|blood|sails?|shark|mermaid)\b/i.test(text)
  )
    return undefined;
  const all = everybody(reading);
  if (!all.length || all.length > 3 || !all.every(isPerson(reading))) return undefined;
  const splash = reading.event(
    /^(?:splash|spray|wash|bathe)$/,
    one => aliveIn(reading, one).length > 0 && doersOf(reading, one).length > 0,
  );
  // Who stays outside the tub depends on the verb. When a mother washes her baby, the mother, who
  // does it, is beside it and the baby is in it; when a boy splashes his father, the father, who
  // gets wet, is beside it and the boy is in it.
  const beside = splash
    ? splash.verb === 'wash' || splash.verb === 'bathe'
      ? doersOf(reading, splash)
      : aliveIn(reading, splash).filter(notIn(doersOf(reading, splash)))
    : [];
  const by = all.filter(notIn(beside));
  const shows = told.named
    .filter(
      one =>
        /^(?:bath|bathtub|tub|bubble|foam|water|champagne|wine|rubber ?duck|duck|candle|bubble bath|glass|hot tub|soap)s?$/.test(
          one.noun,
        ) || one.name === 'rubberduck',
    )
    .map(idOf);
  const events = besides(
    reading,
    splash ? [splash] : [],
    /^(?:take|have|sit|lie|relax|splash|play|laugh|drink|sing|be|wash|toast|smile|soak|enjoy|read|sleep|spray|bathe|share|kiss)$/,
  );
  // Somebody has to be left in the tub: if all of them ended up beside it, there is no scene.
  if (!by.length || !isAll(reading, events)) return undefined;
  return {
    pose: 'soaking',
    by: by.slice(0, 3),
    to: beside.slice(0, 1),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events,
    place: 'bathroom',
    isFixed: true,
  };
};

/**
 * The readers themselves aren't exported, so a new one is reached only once it is in this list.
 */
export const families: readonly Reader[] = [soaking, fabling, feasting, presenting, hugs];
