/*
 * Matches a told text against three games and gives back a ready picture, or undefined as soon as
 * something in the text doesn't fit. The readers look for a telling event, settle who plays which
 * part, and let `drawnIn` add what the picture shows and draws by itself. They share no state:
 * what they know comes from the reading they are handed.
 */
import { besides, castOf, doersOf, everybody, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** Games, indoors and in the snow. */

const PIECES = /^(?:queen|king|pawn|rook|bishop|knight|piece|chess ?piece)$/;
/** "The white queen walks off the board." */
const deserting: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:walk|leave|go|run|jump|step|climb|quit|escape|move|stroll|march)$/, one =>
    one.by.some(id => PIECES.test(told.named[id]!.noun)),
  );
  // A queen who walks out of a palace passes the event above as well, so the text has to speak of
  // chess too, and of leaving.
  if (
    !event ||
    !reading.says(/\bchess\w*\b/i) ||
    !reading.says(/\b(?:off|leaves?|leaving|away|out|quits?|escapes?)\b/i)
  )
    return undefined;
  const found = drawnIn(reading, /chess|^(?:game|board|queen|king|pawn|rook|bishop|knight|piece|square|table)$/);
  return {
    pose: 'deserting',
    by: [],
    ...found,
    events: seenIn(reading, /^(?:walk|leave|go|run|jump|step|climb|quit|escape|move|stroll|march|look|cry|play)$/),
    isAlone: true,
    isWhole: true,
  };
};

/** "The teacher gets one in the face", "hits the postman". */
const snowed: Reader = reading => {
  const { told } = reading;
  if (!reading.says(/\bsnow ?balls?\b/i)) return undefined;
  const event = reading.event(/^(?:get|hit|catch|take|receive|land|smack|splat|strike)$/, one =>
    [...one.by, ...one.what].some(id => isAlive(told.named[id]!)),
  );
  if (!event) return undefined;
  // With these verbs the victim is the object, with the others the subject: "hits the postman"
  // gives the postman, "the teacher gets one" the teacher.
  const isHit = /^(?:hit|smack|strike|splat)$/.test(event.verb);
  const [victim] = castOf(
    reading,
    (isHit ? event.what : event.by).filter(id => isAlive(told.named[id]!)),
  );
  if (victim === undefined) return undefined;
  const all = everybody(reading).filter(id => id !== victim);
  const throwers = isHit ? doersOf(reading, event).filter(id => id !== victim) : [];
  // Throwers stand first and the set keeps that order, so the cut at four drops bystanders before
  // them.
  const by = [...new Set([...throwers, ...all])].slice(0, 4);
  const found = drawnIn(reading, /snow|^(?:face|house|ball|accident|school|yard|garden|street|head)$/, [victim, ...by]);
  return {
    pose: 'snowed',
    by,
    to: [victim],
    ...found,
    events: besides(reading, [event], /^(?:fight|throw|laugh|have|play|run|hit|walk|come|start)$/),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

/** "A father teaches his daughter to skate." */
const steadying: Reader = reading => {
  const { told } = reading;
  if (!reading.says(/\b(?:ice[- ]?)?skat(?:es?|ing)\b/i) || reading.says(/\b(?:skateboard\w*|roller\w*)\b/i))
    return undefined;
  const event = reading.event(/^(?:teach|help|show|hold|steady|learn|skate)$/);
  // `skate` is among the verbs above, so "a girl skates" gets this far; without a word of teaching
  // or holding it ends here.
  if (!event || !reading.says(/\b(?:teach\w*|taught|learn\w*|helps?|helping|first time|holds?)\b/i)) return undefined;
  const people = told.named.filter(one => isAlive(one) && !/skating/.test(one.noun));
  const ids = castOf(
    reading,
    people.map(({ id }) => id),
  );
  if (!ids.length || ids.length > 2) return undefined;
  const tall = (id: number) => reading.company.cast[id]!.high;
  // Height decides, not the verb: of two with heights 1 and 2, the second teaches, whoever the
  // text says does.
  const [teacher, pupil] = [...ids].sort((a, b) => tall(b) - tall(a));
  const found = drawnIn(reading, /skat|^(?:ice|lake|pond|rink|hand|bum|butt|bottom|snow)$/, ids);
  return {
    pose: 'steadying',
    // Whoever is alone has somebody who holds them.
    by: pupil === undefined ? [] : [teacher!],
    to: [pupil ?? teacher!],
    ...found,
    events: seenIn(
      reading,
      /^(?:teach|help|show|hold|steady|learn|skate|wobble|fall|slip|laugh|smile|glide|let|stand|try|cheer)$/,
    ),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

export const games: readonly Reader[] = [deserting, snowed, steadying];
