/*
 * Recognises somebody coming up a lighthouse or finding its lamp lit, and describes that scene at
 * night. It narrows the people down to a single one first, then asks for a climb or a light, and
 * only then looks for something that person carries. Everything but this last step can end the
 * reading with undefined.
 */
import { besides, idsOf, type Reader } from '../reading';

const LAMP = /^(?:lamp|light|lantern|beacon|lighthouse lamp|lighthouse light)$/;

/** "An old lighthouse keeper climbs the last stairs, and the lamp is already lit": whoever comes up there, and what they find. */
export const lamplit: Reader = reading => {
  if (!reading.says(/\blight ?house\b/i)) return undefined;
  // "The keeper's widow": he isn't there.
  const isOwner = (id: number) => reading.told.named.some(other => other.of === id && other.kind === 'person');
  const people = reading.alive.filter(
    ({ named }) => named.kind === 'person' && !/^some(?:body|one|thing)\b/i.test(named.told) && !isOwner(named.id),
  );
  const [one] = people;
  // One entry may still stand for several, so its ids are counted too; having none is allowed
  // here.
  if (!one || people.length > 1 || one.ids.length > 1) return undefined;
  // Verb and word must both fit: "goes" alone could lead anywhere, "goes up the stairs" counts.
  const climbs =
    reading.event(/^(?:climb|go|walk|reach|ascend|get|come|arrive|run|step)$/) &&
    reading.says(/\b(?:stairs?|steps?|staircase|top|up)\b/i);
  const lights =
    reading.event(/^(?:light|switch|turn|ignite|find|see|go|be|burn|glow|shine)$/) && reading.called(LAMP).length > 0;
  if (!(climbs || lights) || reading.says(/\b(?:rows?|boat trip|waves? (?:to|at)|paints?|sleeps?|knits?)\b/i))
    return undefined;
  // Only a lifeless thing lower than 0.5 that some event ties in by "with" counts as carried. If
  // there is none, `what` stays undefined.
  const carried = reading.all.find(
    each =>
      !each.isAlive &&
      each.high < 0.5 &&
      one.ids.length > 0 &&
      reading.events.some(event => event.where.some(({ how, id }) => how === 'with' && id === each.named.id)),
  );
  return {
    pose: 'lamplit',
    by: idsOf([one]),
    what: carried?.ids[0],
    drawn: idsOf(reading.all.filter(each => each !== one && each !== carried)),
    shows: reading.called(
      /^(?:stair|step|staircase|lamp|light|lantern|beacon|lighthouse|storm|sea|window|top|rain|wind|wave|tower|time|year|night|spiral staircase|spiral stair|hand|ocean)s?$/,
    ),
    events: besides(
      reading,
      [],
      /^(?:climb|go|walk|reach|ascend|get|come|arrive|light|switch|turn|ignite|find|see|be|burn|glow|shine|roll|beat|rage|storm|rain|blow|carry|hold|answer|look|rise|howl|step|hit|discover)$/,
    ),
    place: 'attic',
    isFixed: true,
    hour: 'night',
    isAlone: true,
    isOwn: true,
  };
};
