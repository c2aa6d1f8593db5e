/*
 * Sets two outdoor scenes of housework: knitting in the village and washing in the meadow. Both
 * readers hold a list of words that refuse the story however well its event fits, and both need an
 * event and a figure to lead the scene. What portable gives is shown together with a few named
 * surroundings, and drawn is made from that without the leading figure.
 */
import { besides, castOf, doersOf, everybody, isPerson, notIn, portable, type Reader } from './reading';

/** What grandmothers did, and how one sees them again: with wool, and with sheets in the wind. */

const knitting: Reader = reading => {
  const { text } = reading;
  const event = reading.event(/^(?:knit|crochet)$/, one => doersOf(reading, one).length > 0);
  if (!event || /\b(?:sofa|couch|bus|train|spider|robot|web|sword|film|movie|jumper|sweater|socks?|hat)\b/i.test(text))
    return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  const others = everybody(reading).filter(notIn(by));
  // There is room for one companion who isn't a person: a cat may sit by, but a grandchild or a
  // second cat refuses the scene.
  if (others.some(isPerson(reading)) || others.length > 1) return undefined;
  const shows = [...portable(reading), ...reading.called(/^(?:street|door|house)$/)];
  return {
    pose: 'knitting',
    by,
    to: others,
    drawn: castOf(reading, shows).filter(notIn([...by, ...others])),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:knit|go|grow|be|sit|play|watch|laugh|smile|end|stop|reach|get|run|lead|fill|cover|continue|come)$/,
    ),
    place: 'village',
    isFixed: true,
    isOwn: true,
  };
};

const LAUNDRY =
  /\b(?:washing|laundry|clothes ?line|washing ?line|(?:white |bed ?)?sheets?|linen|under ?pants|clothes)\b/i;
const washing: Reader = reading => {
  const { text } = reading;
  // A washing word must meet one of hanging, wind or drying. "Washing line" gives both at once, "a
  // pile of clothes" only the first.
  if (!LAUNDRY.test(text) || !/\b(?:hang\w*|hung|line|between|wind\w*|dr(?:y|ies|ying))\b/i.test(text))
    return undefined;
  if (/\b(?:washing machine|ghosts?|bed|escap\w*|window|paper|ice|ropes?|prison|tie[sd]?)\b/i.test(text))
    return undefined;
  // An event that no person does still counts when its words name the washing, as in "the sheets
  // flap in the wind".
  const event = reading.event(
    /^(?:hang|put|dry|run|play|dance|hide|sing|take|wash|see|stand|blow|flap|fly)$/,
    one => doersOf(reading, one).some(isPerson(reading)) || /\b(?:wash\w*|sheets?|laundry)\b/i.test(one.told),
  );
  const people = everybody(reading).filter(isPerson(reading));
  if (!event || people.length > 2) return undefined;
  // Whoever does the event goes first and the other people are substitutes: when the sheets do the
  // flapping, the girl who watches them leads. With nobody at all there is no scene.
  const by = [...doersOf(reading, event).filter(isPerson(reading)), ...people].slice(0, 1);
  if (!by.length) return undefined;
  const shows = [...portable(reading), ...reading.called(/^(?:hill|garden|fence|wind|meadow|summer|line)$/)];
  return {
    pose: 'washing',
    by,
    drawn: [...castOf(reading, shows), ...people].filter(notIn(by)),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:hang|sing|hum|blow|flap|fly|take|run|be|laugh|smile|see|wave|dance|play|dry|wash|catch|steal|billow|use|shine)$/,
    ),
    place: 'meadow',
    hour: 'day',
    isFixed: true,
    isOwn: true,
  };
};

export const chores: readonly Reader[] = [knitting, washing];
