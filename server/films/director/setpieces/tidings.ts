/*
 * Matches quiet scenes at home: a kiss, a return, paper in the fire, a letter read, somebody
 * before a mirror. The words are often ordinary, so a matcher pairs an event with signs in the
 * text and a long list of words that mean another scene. It then sorts the cast into `by`, `to`
 * and `drawn`, with `notIn` keeping the same id from turning up twice. What leaves the file is the
 * list at the end.
 */
import { SORTS } from '../sorts';
import {
  allOf,
  besides,
  castOf,
  companyOf,
  doersOf,
  idOf,
  idsOf,
  isAlive,
  isPerson,
  membersOf,
  notIn,
  objectsOf,
  type Reader,
} from './reading';

/** News, and what becomes of people by it: letters, first kisses, somebody at the door, and a face in the mirror. */

const firstKiss: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:kiss|smooch|peck)$/);
  // Many kisses are another story: on the cheek, of a trophy, goodnight, at a wedding. One such
  // word anywhere in the text is enough to turn it down.
  if (
    !event ||
    /\b(?:cheek|forehead|hand|frog|photo\w*|picture|goodnight|good night|goodbye|umbrella|bed|dogs?|cats?|trophy|(?:ferris ?)?wheel|ground|statue|baby|horse|bride|groom|lips of)\b/i.test(
      text,
    )
  )
    return undefined;
  const by = companyOf(reading, event);
  // The set drops anyone named both as doer and as kissed, and keeps the order, so the doers come
  // before those they kiss.
  const all = [
    ...new Set([
      ...by,
      ...castOf(
        reading,
        [...event.what, ...event.to].filter(id => isAlive(told.named[id]!)),
      ),
    ]),
  ].filter(isPerson(reading));
  // "They almost kiss": two do.
  const isThey = /\bthey\b/i.test(text) && all.length > 2;
  // Two people are wanted. Three with "they" in the text still pass, and the first two kiss while
  // the third is just drawn; three without "they" return undefined.
  if (all.length < 2 || (all.length > 2 && !isThey)) return undefined;
  const two = all.slice(0, 2);
  // With "they" nobody counts as a watcher, since the rest are already in `all`. Otherwise the
  // first two onlookers join `to` behind the second kisser, and any further ones are drawn.
  const watching = isThey ? [] : idsOf(reading.alive).filter(id => !two.includes(id) && isPerson(reading)(id));
  const seers = watching.slice(0, 2);
  const shows = reading.called(
    /^(?:mistletoe|fireworks?|lights?|kiss|shelf|shelves|bookshel\w*|lamp|street ?lamp|rain|petals?|snow\w*|camera|moon|lantern|ring|hand|hands|top|arm|night|ferris ?wheel|wheel|ferry|boat|rowing ?boat|air ?balloon|hot air balloon|tower|eiffel tower)$/,
  );
  return {
    pose: 'firstKiss',
    by: two.slice(0, 1),
    // Whoever sees it thinks their part.
    to: [...two.slice(1), ...seers],
    drawn: [...all.slice(2), ...castOf(reading, shows), ...watching].filter(notIn([...two, ...seers])),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:say|watch|see|go|start|begin|snuff|explode|fall|rain|snow|be|look|hug|hold|smile|blush|close|lean|switch|turn|burst|light|circle|move|stand|sit|laugh|dance|stop)$/,
    ),
    place: /\b(?:mistletoe|christmas|kids|children)\b/i.test(text) ? 'living room' : 'park',
    hour: /\bfireworks?\b/i.test(text) ? 'night' : undefined,
  };
};

/**
 * Three ways to say it: coming from or after a war, the sea or long years; coming home; a soldier
 * or a relative at the door. The gaps stop at 30 characters and at the end of a sentence, and
 * `\p{L}` with the `u` flag lets words with accents stand in between.
 */
const RETURNS =
  /\b(?:comes?|came|returns?|returned|arrives?|coming|gets?|is|walks?|stands?) (?:\p{L}+ )?(?:back |home |again )*(?:from|after)\b[^.!?]{0,30}\b(?:war|sea|prison|front|army|years?|months?|hospital|captivity)\b|\b(?:comes?|came|returns?|coming|back|is) (?:back )?home\b|\b(?:soldier|sailor|son|father|dad|daughter)\b[^.!?]{0,30}\b(?:at|in) the (?:front )?door\b/iu;
const homecoming: Reader = reading => {
  const { told, text } = reading;
  // Two more signs count besides: a door together with "after ten years", and a soldier or sailor
  // with a surprise.
  const isBack =
    RETURNS.test(text) ||
    (/\bdoor\b/i.test(text) && /\bafter (?:\p{L}+|\d+) years\b/iu.test(text)) ||
    (/\b(?:soldier|sailor)\b/i.test(text) && reading.event(/^surprise$/) !== undefined);
  if (
    !isBack ||
    /\b(?:station|airport|harbou?r|pier|train|ship|drunk|shopping|work|school|mess|burglar|wedding|birds?|rowing|sledge|pulling|drags?)\b/i.test(
      text,
    )
  )
    return undefined;
  // Exactly one person comes home. The length is tested before the first doer is read, so an event
  // without doers fails quietly. Plain verbs such as "walk" also need a word of home, door, war or
  // years in their own telling.
  const event = reading.event(
    /^(?:come|return|arrive|stand|appear|get|walk|enter|surprise|go)$/,
    one =>
      doersOf(reading, one).length === 1 &&
      isPerson(reading)(doersOf(reading, one)[0]!) &&
      (/\b(?:home|back|door|war|return\w*|years)\b/i.test(one.told) || /^(?:return|surprise)$/.test(one.verb)),
  );
  if (!event) return undefined;
  const by = doersOf(reading, event);
  // "Home from the army": it stays where it was.
  const army = castOf(reading, reading.called(/^(?:army|navy|war|front|troops|military)$/));
  // The army is kept out, or it would be waiting in the living room with the others. At most four
  // wait.
  const family = allOf(reading)
    .filter(notIn([...by, ...army]))
    .slice(0, 4);
  // With no family in the cast, somebody must at least be told to open the door.
  if (!family.length && !/\bopens? the (?:front )?door\b/i.test(text)) return undefined;
  // Whoever cooks or waits there is the first to run.
  const busy = told.events
    .filter(one => one !== event && !one.isNot && /^(?:make|cook|wait|sit|stir|bake|hug|run|see|knit)$/.test(one.verb))
    .flatMap(one => doersOf(reading, one))
    .filter(id => family.includes(id));
  // With a family of 3, 4 and 5, where 5 is cooking, the order becomes 5, 3, 4. The filter on
  // `family` above keeps out the one who returns.
  const to = [...new Set([...busy, ...family])];
  const shows = told.named.filter(one => /^(?:thing|idea|time|part)$/.test(one.kind)).map(idOf);
  return {
    pose: 'homecoming',
    by,
    to,
    drawn: [...castOf(reading, shows), ...army].filter(notIn([...by, ...to])),
    shows,
    isOwn: true,
    events: besides(
      reading,
      [],
      /^(?:come|return|arrive|stand|appear|get|walk|enter|surprise|go|make|cook|wait|sit|stir|bake|hug|run|see|knit|recognise|recognize|know|cry|laugh|smile|be|open|drop|look|embrace|jump|hold|turn|greet|welcome|bark|wag|play|eat|forget)$/,
    ),
    place: 'living room',
    isFixed: !/\b(?:kitchen|castle|cabin|hut|farm\w*)\b/i.test(text),
  };
};

const PAPER =
  /^(?:letter|note|telegram|postcard|love letter|message|diary|photo|photograph|picture|envelope|contract|will|manuscript|paper)s?$/;
const burning: Reader = reading => {
  const { text } = reading;
  const event = reading.event(
    /^(?:burn|throw|toss|put|feed|light|drop)$/,
    one => objectsOf(reading, one).some(({ noun }) => PAPER.test(noun)) && doersOf(reading, one).length === 1,
  );
  // "Throw", "put" and "drop" say nothing of fire, so the text has to.
  if (!event || !/\b(?:burn\w*|fire|fireplace|flames?|candle|stove)\b/i.test(text)) return undefined;
  const by = doersOf(reading, event);
  // The first doer is sure to exist, because the event was accepted with exactly one.
  if (!isPerson(reading)(by[0]!) || /\b(?:dragon|house burns|burning house|campfire)\b/i.test(text)) return undefined;
  const shows = reading.called(
    /^(?:letter|note|photo|photograph|picture|candle|fireplace|fire|flame|diary|footstep|tear|love letter|ash|smoke|paper|hearth|contract|envelope|manuscript|stove|telegram)s?$/,
  );
  return {
    pose: 'burning',
    by,
    drawn: castOf(reading, shows).filter(notIn(by)),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:cry|weep|come|watch|look|smile|burn|read|sit|kneel|be|curl|fall|approach|knock|glow)$/,
    ),
    place: 'living room',
    hour: 'night',
  };
};

const lettered: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(
    /^(?:read|open|get|receive|find|hold|look|unfold|finish)$/,
    one =>
      objectsOf(reading, one).some(({ noun }) =>
        /^(?:letter|note|telegram|postcard|love letter|photo|photograph|picture|message|card|birthday card)s?$/.test(
          noun,
        ),
      ) && doersOf(reading, one).length === 1,
  );
  if (!event) return undefined;
  const by = doersOf(reading, event);
  // Reading is enough by itself. Opening, finding or holding a letter needs a sign that it
  // matters: tears, laughter, sinking down, a hand to the heart.
  const isMoved =
    event.verb === 'read' ||
    /\b(?:cr(?:y|ies|ying)|tears?|laugh\w*|smil\w*|press\w*|sits? down|sinks?|stairs|gasp\w*|hugs? it|chest|heart|finally|weep\w*|sobs?|shocked|pale|faints?|trembl\w*|shak\w*|photo(?:graph)? of)\b/i.test(
      text,
    );
  if (
    !isMoved ||
    !isPerson(reading)(by[0]!) ||
    /\b(?:tears? (?:up|it|the)|rips?|station|platform|street|bottle|treasure|map|drawer|locker|school|owl|pigeon|news|bedtime|loud)\b/i.test(
      text,
    )
  )
    return undefined;
  // Compared by cast id, not by name, because two names can lead to the same person, and the
  // reader must not count as somebody else.
  const others = told.named.filter(
    one => one.kind === 'person' && !castOf(reading, [one.id]).some(id => by.includes(id)),
  );
  // Who wrote it isn't there.
  const isThere = others.some(({ id }) => told.events.some(one => one.by.includes(id) && one.verb !== 'write'));
  if (isThere) return undefined;
  // The letter's own arrival is handed to `besides` by itself, since "arrive" and "come" aren't
  // among the verbs given there.
  const comes = reading.event(/^(?:arrive|come)$/, one =>
    one.by.some(id => /^(?:letter|note|telegram|postcard|card)s?$/.test(told.named[id]!.noun)),
  );
  const shows = reading.called(
    /^(?:letter|note|photo|photograph|picture|window|chest|heart|stairs?|step|envelope|light|telegram|tear|postcard|message|hand|card|birthday|edge|bed)s?$/,
  );
  return {
    pose: 'lettered',
    by,
    drawn: castOf(reading, [...shows, ...others.map(idOf)]).filter(notIn(by)),
    shows: [...shows, ...others.map(idOf)],
    events: besides(
      reading,
      comes ? [comes] : [],
      /^(?:read|open|get|receive|find|hold|look|unfold|finish|cry|laugh|smile|press|sit|sink|gasp|hug|weep|sob|faint|tremble|shake|be|drop|fall|stand|kiss|close|run|blush|put)$/,
    ),
    place: /\b(?:soldiers?|war|front)\b/i.test(text) ? 'camp' : 'living room',
    isFixed: /\b(?:stairs?|birthday)\b/i.test(text),
  };
};

const mirrored: Reader = reading => {
  const { told, text } = reading;
  const isMirror =
    /\bmirror\b/i.test(text) &&
    !/\b(?:rear|taxi|driver|car|through|into the mirror|behind the mirror|shatter\w*|breaks?|smash\w*|steps? out|ball)\b/i.test(
      text,
    );
  if (!isMirror) return undefined;
  // The first thing tried on or put on that is in the cast and small enough for `SORTS.small`.
  // There may be none, and `what` is then undefined.
  const [tried] = membersOf(
    reading,
    told.events.filter(({ verb }) => /^(?:try|don|wear|put)$/.test(verb)).flatMap(({ what }) => what),
  ).filter(one => one.ids.length > 0 && SORTS.small(one));
  const mirror = told.named.find(({ noun }) => /mirror/.test(noun));
  // The first event that isn't negated and whose first doer is a person decides who stands before
  // the mirror.
  const first = told.events.find(
    one => !one.isNot && doersOf(reading, one).length > 0 && isPerson(reading)(doersOf(reading, one)[0]!),
  );
  if (!mirror || !first) return undefined;
  const by = doersOf(reading, first).slice(0, 1);
  const reflection = reading.called(/^(?:reflection|mirror image|image)$/);
  // The reflection is no second person: it is taken out here and goes with the things to show
  // instead.
  const rest = allOf(reading).filter(notIn([...by, ...castOf(reading, reflection)]));
  const shows = [
    ...reading.called(
      /^(?:mirror|hair|hairbrush|brush|speech|dress|gown|suit|wedding dress|face|eyes?|tie|lipstick|make-?up|teeth|muscles?|hand|hands|comb|question|answer)$/,
    ),
    ...reflection,
  ];
  return {
    pose: 'mirrored',
    by,
    to: rest.slice(0, 4),
    what: tried?.ids[0],
    drawn: castOf(reading, shows).filter(notIn([...by, ...rest, ...(tried?.ids ?? [])])),
    shows,
    events: besides(
      reading,
      [],
      /^(?:do|fix|ask|answer|like|don|try|brush|comb|stop|keep|look|turn|practise|practice|stand|smile|wave|speak|say|rehearse|put|wear|be|see|wink|move|blink|stay|laugh|stare|check|try|wash|clap|flex|pose|sing|dance|arrive|cry|reflect|grin|continue|shave|fix|admire|twirl|spin|talk|come)$/,
    ),
    place: 'bedroom',
  };
};

/**
 * One text can fit two of these, such as a letter that is read and then burned. `burning` stands
 * before `lettered`, so a caller that goes through the list in order meets the fire first.
 */
export const tidings: readonly Reader[] = [mirrored, homecoming, burning, lettered, firstKiss];
