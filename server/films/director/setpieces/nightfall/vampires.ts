/*
 * Stages two jokes about a single vampire: getting up into daylight, and trying to take his own
 * picture. Both readers start from vampireIn, give up with undefined when it finds nobody or the
 * wording doesn't fit, and otherwise return a fixed setting with its own hour.
 */
import { besides, idOf, idsOf, type Reader, type Reading, rest } from '../reading';

const VAMPIRE = /^(?:vampire|dracula|count dracula|vampire girl|vampire boy|nosferatu)$/;
/**
 * One id is required, so a member standing for three vampires is passed over. If the noun doesn't
 * match, the member's own wording may still mention a vampire, as with a man dressed as one.
 */
const vampireIn = (reading: Reading) =>
  reading.alive.find(
    ({ named, ids }) => ids.length === 1 && (VAMPIRE.test(named.noun) || /\b(?:vampire|dracula)\b/i.test(named.told)),
  );

/** "A vampire opens his coffin, sees the sun, and closes it again." */
const sunstruck: Reader = reading => {
  const one = vampireIn(reading);
  // One word for the bed or for waking and one for daylight or closing must both occur. "A vampire
  // closes his coffin" already has both.
  if (
    !one ||
    !reading.says(/\bcoffin\b|\bwakes?\b|\bgets? up\b/i) ||
    !reading.says(/\b(?:sun\w*|day ?light|morning|dawn|daytime|monday|closes?|shuts?)\b/i)
  )
    return undefined;
  return {
    pose: 'sunstruck',
    by: idsOf([one]),
    drawn: rest(reading, one),
    shows: reading.called(
      /^(?:coffin|sun|sunlight|sunrise|sunshine|daylight|morning|lid|window|crypt|light|day|dawn|monday)s?$/,
    ),
    events: besides(
      reading,
      [],
      /^(?:open|see|close|shut|wake|look|rise|sit|climb|go|be|get|scream|burn|notice|return|shine|realize|realise|sleep|decide)$/,
    ),
    place: 'crypt',
    isFixed: true,
    isAlone: true,
    isOwn: true,
    hour: 'day',
  };
};

/** "A vampire tries to take a selfie." */
const unphotographed: Reader = reading => {
  const one = vampireIn(reading);
  if (!one || !reading.says(/\bselfies?\b|\b(?:photo|picture) of (?:him|her|it)self\b/i)) return undefined;
  // A selfie can itself be read as a living member, so whatever is worded as one is not counted as
  // company; nor are body parts.
  const others = reading.alive.filter(
    each => each !== one && each.named.kind !== 'part' && !/\bselfies?\b/i.test(each.named.told),
  );
  // The joke needs him alone: one further living member, and the sentence is left to other
  // readers.
  if (others.length) return undefined;
  // The selfie is found by its wording, since its noun isn't in the list of photos, phones and
  // mirrors.
  return {
    pose: 'unphotographed',
    by: idsOf([one]),
    drawn: rest(reading, one),
    shows: reading.told.named
      .filter(
        ({ noun, told }) =>
          /^(?:photo|picture|phone|telephone|camera|mirror|screen|castle|smartphone|reflection)s?$/.test(noun) ||
          /\bselfies?\b/i.test(told),
      )
      .map(idOf),
    events: besides(
      reading,
      [],
      /^(?:try|take|make|snap|photograph|selfie|film|be|look|see|smile|pose|appear|show|fail|realize|realise|check|wonder|get)$/,
    ),
    place: 'castle hall',
    isFixed: true,
    isAlone: true,
    isOwn: true,
    hour: 'night',
  };
};

export const vampires: readonly Reader[] = [sunstruck, unphotographed];
