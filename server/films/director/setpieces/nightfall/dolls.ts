/*
 * Recognises a doll that stirs or frightens, and describes a bedroom at night for it. The doll's
 * own events are gathered first, and both the test for movement and the test of the remaining
 * events build on that list. The doll is passed on through `shows`, while `by` is left to the one
 * person who may be there.
 */
import { idsOf, isAll, isIn, type Reader } from '../reading';

const DOLL = /^(?:doll|puppet|marionette|rag doll|porcelain doll)$/;
const EERIE =
  /\b(?:scar(?:y|ier|iest)|spooky|creepy|haunted|horror|evil|possessed|cursed|terrifying|nightmare|eerie|sinister)\b/i;
const STIRS =
  /^(?:turn|look|stare|watch|smile|grin|blink|wink|move|open|sit|rock|be|follow|wake|come|see|laugh|go|glow|whisper|stand|have)$/;
const GOES = /^(?:turn|switch|go|snuff|blow|put|flicker|sleep|leave|close|shut|look|see|watch|scream|wake|enter|be)$/;

/** "Something scary with a doll": nobody has touched it, and it has turned its head. */
export const haunted: Reader = reading => {
  const doll = reading.named(DOLL);
  if (!doll) return undefined;
  // "Its eyes follow him": they are hers.
  const parts = reading.told.named.filter(({ kind }) => kind === 'part').map(({ id }) => id);
  const own = reading.events.filter(
    one => STIRS.test(one.verb) && one.by.some(id => id === doll.id || parts.includes(id)),
  );
  // Sitting or standing is left out here although STIRS allows it: a doll that only sits on a
  // shelf needs an eerie word, one that blinks doesn't.
  const turns = own.some(({ verb }) =>
    /^(?:turn|look|stare|watch|blink|wake|follow|smile|grin|move|open|wink)$/.test(verb),
  );
  // The doll's owner doesn't count, so "the girl's doll" still leaves room for one other person.
  const people = reading.alive.filter(
    ({ named }) => named.kind === 'person' && named.id !== doll.id && named.id !== doll.of,
  );
  if (!(reading.says(EERIE) || turns) || people.length > 1) return undefined;
  const rest = reading.events.filter(one => !own.includes(one));
  // An event that involves the doll but isn't her own must have a verb from GOES: somebody may
  // look at her, but "carry" ends the reading.
  if (!isAll(reading, own, GOES) || rest.some(one => isIn(one, doll.id) && !GOES.test(one.verb))) return undefined;
  return {
    pose: 'haunted',
    by: idsOf(people),
    drawn: idsOf(reading.all.filter(one => !people.includes(one))),
    shows: [
      doll.id,
      ...(doll.of === undefined ? [] : [doll.of]),
      ...reading.called(
        /^(?:head|eye|horror|light|lamp|room|chair|rocking chair|dark|darkness|night|shelf|attic|something|smile|camera)s?$/,
      ),
    ],
    events: reading.events,
    place: 'bedroom',
    hour: 'night',
    isFixed: true,
    isAlone: true,
    isOwn: true,
  };
};
