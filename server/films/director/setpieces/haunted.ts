import { castOf, idsOf, type Reader } from './reading';

/** Vampires, ghosts and monsters, and whom they meet. */

/** "A vampire rises from his coffin"; and whoever is only called a vampire. */
export const rising: Reader = reading => {
  const coffin = reading.named(/^(?:coffin|sarcophagus|casket|tomb|crypt)$/);
  const one = reading.alive.find(({ named }) => named.kind === 'person');
  const isOnly = reading.events.length === 0 && reading.alive.length === 1 && /^(?:vampire|dracula)$/.test(one?.named.noun ?? '') && reading.all.length === 1;
  const rises = coffin && reading.event(/^(?:rise|wake|sit|climb|emerge|get|come|step|open|arise|awake)$/);
  if (!one || one.ids.length > 1 || !(isOnly || rises)) return undefined;
  if (!isOnly && (!rises?.by.includes(one.named.id) || reading.says(/\b(?:inside is|finds?|empty|full of|jogging)\b/i))) return undefined;
  if (isOnly && !reading.isAnywhere) return undefined;
  return {
    pose: 'rising',
    by: idsOf([one]),
    to: idsOf(reading.alive.filter(each => each !== one)).slice(0, 2),
    drawn: coffin ? castOf(reading, [coffin.id]) : [],
    events: reading.events,
    shows: reading.called(/^(?:coffin|casket|sarcophagus|tomb|lid|night|grave|bat|crypt)s?$/),
    place: 'graveyard',
    isFixed: reading.isAnywhere,
    hour: 'night',
  };
};

/** "A vampire at the dentist": whoever it is, one looks into their mouth. */
export const dentistry: Reader = reading => {
  if (!reading.says(/\bdentist\b/i)) return undefined;
  const isDentist = (noun: string) => /^(?:dentist|hygienist)$/.test(noun);
  const dentist = reading.alive.find(({ named }) => isDentist(named.noun));
  const others = reading.alive.filter(one => one !== dentist);
  const patient = others[0];
  if (!patient || !dentist || patient.ids.length > 1 || reading.says(/\b(?:waiting room|phones?|calls?|becomes?|chases?)\b/i)) return undefined;
  return {
    pose: 'dentistry',
    by: idsOf([patient]),
    to: idsOf([dentist, ...others.slice(1, 2)]),
    drawn: idsOf(reading.all.filter(one => !one.isAlive && /chair|seat|tooth|drill|mirror|lamp|mouth/.test(one.named.noun))),
    events: reading.events,
    shows: reading.called(/^(?:chair|seat|tooth|teeth|fang|mouth|drill|mirror|lamp|check-?up|appointment)s?$/),
    place: 'dentist',
    isFixed: true,
    hour: 'day',
  };
};
