/*
 * Finds three quiet moments at home: opening a present, hiding under a blanket with a light or a
 * story, and doing somebody's hair. The readers pair a sign in the text or in an event with words
 * that rule the scene out. They collect the events through besides, put the result to isAll and
 * give undefined if that says no, so the verb lists bear on whether a story is accepted at all.
 * Whoever is in by or to is filtered out of drawn, lest they appear twice.
 */
import {
  besides,
  castOf,
  doersOf,
  everybody,
  idOf,
  isAlive,
  isAll,
  isPerson,
  membersOf,
  notIn,
  type Reader,
} from './reading';

/** Presents, hiding places, and whose hair is brushed. */

const unwrapping: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(
    /^(?:open|unwrap|unpack)$/,
    one => /\b(?:presents?|gifts?|parcel|package)\b/i.test(one.told) && doersOf(reading, one).length > 0,
  );
  if (!event || /\b(?:number|bomb|ticks?|dragon|ghost|dark|light comes)\b/i.test(text)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // by[0] exists, since the event was accepted only with at least one doer.
  if (!isPerson(reading)(by[0]!)) return undefined;
  // Words for the wrapping and the feast are set aside, so that what is left below can be taken
  // for the present itself. In "a girl opens a box and finds a kite" the box lands in boxes and
  // the kite becomes what.
  const boxes = told.named
    .filter(({ noun }) =>
      /^(?:presents?|gifts?|parcel|package|birthday present|christmas present|box|ribbon|christmas|birthday|tree|morning|wrapping paper)$/.test(
        noun,
      ),
    )
    .map(idOf);
  const all = everybody(reading).filter(notIn(by));
  const things = membersOf(
    reading,
    told.named.filter(one => one.kind === 'thing' && !boxes.includes(one.id)).map(idOf),
  ).filter(one => one.ids.length > 0 && one.high < 2);
  const events = besides(
    reading,
    [event],
    /^(?:be|find|jump|come|look|cry|laugh|smile|scream|get|sit|see|hug|love|cheer|watch|clap|pop|lick|bark|appear|stay|reveal)$/,
  );
  if (!isAll(reading, events)) return undefined;
  // This stays undefined if the story doesn't tell what was inside.
  const what = things[0]?.ids[0];
  return {
    pose: 'unwrapping',
    by,
    to: all.slice(0, 3),
    what,
    drawn: castOf(reading, boxes).filter(id => id !== what && !by.includes(id) && !all.includes(id)),
    shows: boxes,
    events,
    place: 'living room',
    isFixed: !/\b(?:garden|beach|school)\b/i.test(text),
  };
};

const hideout: Reader = reading => {
  const { told, text } = reading;
  // Two signs are needed, a cover to be under and a light, a fort or something to read. "Under the
  // blanket" alone fails, while "in a blanket fort" gives both by itself.
  if (
    !/\b(?:under|beneath|in|inside) (?:the|a|her|his|their)(?: \p{L}+)? (?:blankets?|covers|duvet|blanket fort|pillow fort|blanket tent)\b/iu.test(
      text,
    ) ||
    !/\b(?:flash ?light|torch|reads?|reading|fort|stories|story)\b/i.test(text)
  )
    return undefined;
  const all = everybody(reading);
  // One to three figures, the first of them a person. The test for an empty list comes first, so
  // that all[0] is there to be asked about.
  if (
    !all.length ||
    all.length > 3 ||
    !isPerson(reading)(all[0]!) ||
    /\b(?:sofa|couch|monster|knocks?|wardrobe)\b/i.test(text)
  )
    return undefined;
  const rest = told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
  const events = besides(
    reading,
    [],
    /^(?:hide|read|sit|be|tell|lie|have|hold|whisper|laugh|giggle|look|play|stay|build|shine|listen|share)$/,
  );
  if (!isAll(reading, events)) return undefined;
  return {
    pose: 'hideout',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, rest).filter(notIn(all)),
    shows: rest,
    events,
    place: 'bedroom',
    isFixed: true,
    hour: 'night',
  };
};

const combing: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(
    /^(?:brush|comb|braid|plait)$/,
    one => /\bhair\b/i.test(one.told) && doersOf(reading, one).length === 1,
  );
  const all = everybody(reading);
  // Exactly two people, so that to holds the one who isn't brushing. Somebody alone with their own
  // hair is refused.
  if (
    !event ||
    all.length !== 2 ||
    !all.every(isPerson(reading)) ||
    /\b(?:mirror|reflection|cuts?|hairdresser|barber)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event);
  const events = besides(reading, [event], /^(?:sing|hum|smile|talk|laugh|sit|cry|be|tell|look|put|tie|close|stand)$/);
  if (!isAll(reading, events)) return undefined;
  const rest = told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
  return {
    pose: 'combing',
    by,
    to: all.filter(notIn(by)),
    drawn: castOf(reading, rest).filter(notIn(all)),
    shows: rest,
    events,
    place: 'bedroom',
  };
};

export const childhood: readonly Reader[] = [unwrapping, hideout, combing];
