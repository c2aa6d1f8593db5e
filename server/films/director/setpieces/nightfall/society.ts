/*
 * Turns tales of music, masks and murder into fixed night scenes, with a reader for each kind. A
 * reader tests the words of the telling, finds out who acts where that matters, and returns
 * undefined if something doesn't fit. Bands and masked thieves leave `by` empty and have people's
 * ids put in `shows`; a single doer goes to `by`.
 */
import { besides, idOf, idsOf, type Reader, rest } from '../reading';

const whole = { isFixed: true, isAlone: true, isOwn: true, hour: 'night' } as const;

/** "A skeleton plays the piano in a ballroom", "… the guitar for his wife", "a band of skeletons". */
const boneband: Reader = reading => {
  const bones = reading.alive.filter(({ named }) => /^skeletons?$/.test(named.noun));
  const MUSIC = /\b(?:piano|organ|guitar|violin|fiddle|trumpet|band|jazz|orchestra|drums?|concert|banjo)\b/i;
  // The word alone will do, since in "a band of skeletons" the noun may be the band, and `bones`
  // is then empty.
  if (!(bones.length || reading.says(/\bskeletons?\b/i)) || !reading.says(MUSIC)) return undefined;
  const people = reading.alive.filter(({ named }) => named.kind !== 'part');
  // Those of a band are drawn as one knows them: with what they play.
  const own = reading.says(/\b(?:band|jazz|orchestra|concert)\b/i) ? [] : bones;
  // At most two skeletons are posed. For a band `own` is empty, so everyone living but the parts
  // has their id put in `shows` instead.
  return {
    ...whole,
    pose: 'boneband',
    by: idsOf(own).slice(0, 2),
    drawn: rest(reading, ...own),
    shows: [
      ...people.filter(one => !own.includes(one)).map(({ named }) => named.id),
      ...reading.told.named.filter(({ noun, name }) => PLAYED.test(noun) || MUSIC.test(name)).map(idOf),
    ],
    events: besides(
      reading,
      [],
      /^(?:play|perform|sing|jam|be|dance|lose|fall|drop|sit|listen|love|serenade|practise|practice|stand)$/,
    ),
    place: reading.says(/\b(?:piano|organ|ballroom)\b/i) ? 'ballroom' : 'graveyard',
  };
};
/**
 * Declared below its use, which works because `boneband` reads it only when called, after the
 * module has loaded.
 */
const PLAYED =
  /^(?:piano|organ|guitar|violin|fiddle|trumpet|band|jazz|jazz band|orchestra|drum|concert|ballroom|graveyard|cemetery|grave|jaw|dust|moon|wife|husband|song|music|night|castle|hall)s?$/;

/** "Two spies at a masked ball steal each other's wallets." */
const pickpockets: Reader = reading => {
  // All four tests must be met. In "Two spies at a masked ball steal each other's wallets" the
  // words are masked, steal, each and spies.
  if (
    !reading.says(/\b(?:masked|masquerade|mask|ball)\b/i) ||
    !reading.says(/\b(?:steal\w*|stole|pick\w*|robs?|robbing|swap\w*)\b/i) ||
    !reading.says(/\b(?:each|other|both)\b/i) ||
    !reading.says(/\b(?:spy|spies|thief|thieves|agents?|pickpockets?|couple|she|he)\b/i)
  )
    return undefined;
  return {
    ...whole,
    pose: 'pickpockets',
    by: [],
    drawn: rest(reading),
    shows: reading.told.named
      .filter(
        ({ noun, kind }) =>
          kind === 'person' ||
          /^(?:ball|masked ball|masquerade|masquerade ball|wallet|purse|mask|pocket|dance|party|watch)s?$/.test(noun),
      )
      .map(idOf),
    events: besides(reading, [], /^(?:be|steal|dance|rob|pick|swap|take|meet|smile|wear|try|waltz)$/),
    place: 'ballroom',
  };
};

/** "The murderer folds his gloves and puts them in the piano." */
const concealing: Reader = reading => {
  const gloves = reading.named(/^gloves?$/);
  const hides = gloves && reading.event(/^(?:put|hide|place|lay|drop|throw|stuff|conceal|slip|push)$/);
  const one = reading.alive.find(({ named }) => named.kind === 'person');
  // With nobody there `one?.` gives undefined, which fails just as a group does, since neither is
  // 1. `hides` is only set when there are gloves, so `gloves.id` can be read below.
  if (!hides || one?.ids.length !== 1 || !reading.says(/\bpiano\b/i)) return undefined;
  return {
    ...whole,
    pose: 'concealing',
    by: idsOf([one]),
    drawn: rest(reading, one),
    shows: [gloves.id, ...reading.called(/^(?:piano|grand piano|lid)$/)],
    events: besides(reading, [hides], /^(?:take|remove|doff|fold|open|close|be|smile|pull)$/),
    place: 'ballroom',
  };
};

export const society: readonly Reader[] = [boneband, pickpockets, concealing];
