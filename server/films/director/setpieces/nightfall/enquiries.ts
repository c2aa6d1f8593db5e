/*
 * Recognises the stock scenes of a detective story and describes a fixed night picture for each.
 * Some readers take their lead from `sleuthIn`, which settles for whoever acts first when no
 * detective is found; the others leave out the barman or ask for a detective outright. Words and
 * events are then checked, and undefined is returned if they don't fit. Those chosen for the pose
 * go to `by` and `to`, and are handed to `rest` when `drawn` is worked out.
 */
import { SORTS } from '../../sorts';
import { besides, idsOf, isIn, membersOf, type Reader, type Reading, rest } from '../reading';

const SLEUTH = /^(?:detective|inspector|investigator|sleuth|private eye|policeman|policewoman|cop|officer|spy|agent)$/;
/**
 * Only parts of bodies are dropped, so an animal still counts here.
 */
const peopleIn = (reading: Reading) => reading.alive.filter(({ named }) => named.kind !== 'part');
/** Whoever looks into it: a detective if there is one, or else who does the first thing. */
const sleuthIn = (reading: Reading) => {
  const people = peopleIn(reading);
  // A detective is taken wherever he stands in the list. The fallback wants an entry with exactly
  // one id that does the very first event; without events, `?.` yields undefined and nobody is
  // found.
  return (
    people.find(({ named }) => SLEUTH.test(named.noun)) ??
    people.find(one => one.ids.length === 1 && reading.events[0]?.by.includes(one.named.id))
  );
};
const whole = { isFixed: true, isAlone: true, isOwn: true, hour: 'night' } as const;

/** "Somebody is already sitting in his chair." */
const intruder: Reader = reading => {
  const one = sleuthIn(reading);
  const seat = reading.named(/^(?:chair|armchair|seat|office chair|desk|desk chair)$/);
  // The seat needs a word such as "his" or "the" before it, with room for "own" and one more word:
  // "his own leather chair" passes, "a chair" doesn't.
  if (
    !one ||
    !seat ||
    !reading.says(/\b(?:already|waiting|somebody|someone|stranger|sits?|sitting)\b/i) ||
    !reading.says(/\b(?:his|her|my|their|the) (?:own )?(?:\w+ )?(?:chair|armchair|seat|desk)\b/i) ||
    !reading.event(/^(?:walk|enter|come|open|switch|turn|light|go|step|get|return)$/)
  )
    return undefined;
  // `peopleIn` builds a new list but keeps the same entries, so comparing with `one` by identity
  // works. If there is nobody else, `to` is empty and the scene still holds.
  const other = peopleIn(reading).find(each => each !== one);
  return {
    ...whole,
    pose: 'intruder',
    by: idsOf([one]).slice(0, 1),
    to: idsOf(other ? [other] : []).slice(0, 1),
    drawn: rest(reading, one, other),
    shows: reading.called(
      /^(?:chair|armchair|seat|desk|lamp|light|office|room|smoke|cigar|cigarette|dark|darkness|somebody|someone|door|coat)s?$/,
    ),
    events: besides(
      reading,
      [],
      /^(?:walk|enter|come|switch|turn|light|go|step|get|sit|wait|be|see|find|smile|return|look|grin|smoke)$/,
    ),
    place: 'office',
  };
};

/** "The detective opens the drawer, and a telephone is ringing in it." */
const calling: Reader = reading => {
  const one = sleuthIn(reading);
  // Matches at the end of the noun and after a word boundary: "mobile phone" passes, "smartphone"
  // and "phones" don't.
  const phone = reading.named(/(?:^|\b)(?:telephone|phone)$/);
  if (
    !one ||
    !phone ||
    !reading.says(/\brings?\b|\bringing\b|\brang\b/i) ||
    !reading.says(/\b(?:drawer|floor|empty (?:flat|room|apartment|house|office))\b/i) ||
    peopleIn(reading).length > 1 ||
    reading.says(/\b(?:seas?|ocean|under ?water)\b/i)
  )
    return undefined;
  return {
    ...whole,
    pose: 'calling',
    by: idsOf([one]).slice(0, 1),
    drawn: rest(reading, one),
    shows: [phone.id, ...reading.called(/^(?:drawer|door|flat|apartment|room|floor|desk|house|office|coat|light)s?$/)],
    events: besides(reading, [], /^(?:open|ring|be|find|see|enter|walk|come|stand|lie|step|look|start|hear|go)$/),
    place: 'office',
  };
};

/** "He puts a photograph on the counter, and the barman shakes his head." */
const enquiring: Reader = reading => {
  const photo = reading.named(/^(?:photo|photograph|picture|portrait)$/);
  const shows =
    photo && reading.event(/^(?:put|place|lay|show|slide|push|hold|set|hand|drop)$/, one => isIn(one, photo.id));
  const people = peopleIn(reading);
  const keeper = people.find(({ named }) =>
    /^(?:barman|bartender|barkeeper|barmaid|waiter|waitress|innkeeper|landlord)$/.test(named.noun),
  );
  // If no keeper is told of, the first person takes this place, and a word such as "bar" or
  // "counter" has to make up for the keeper below.
  const one = people.find(each => each !== keeper);
  if (!shows || !one || !(keeper || reading.says(/\b(?:bar|pub|saloon|counter|tavern)\b/i)) || people.length > 2)
    return undefined;
  return {
    ...whole,
    pose: 'enquiring',
    by: idsOf([one]).slice(0, 1),
    to: idsOf(keeper ? [keeper] : []).slice(0, 1),
    drawn: rest(reading, one, keeper),
    shows: [photo.id, ...reading.called(/^(?:counter|bar|head|smoke|pub|saloon|glass|bottle|drink|whiskey|tavern)s?$/)],
    events: besides(
      reading,
      [shows],
      /^(?:walk|enter|come|go|shake|say|answer|speak|refuse|nod|look|step|sit|be|ask|deny|smoke)$/,
    ),
    place: 'bar',
  };
};

/** "A detective kneels down in the rain and picks up a red shoe." */
const clue: Reader = reading => {
  const one = sleuthIn(reading);
  // Something has to be taken, and "off" is ruled out because "takes off his hat" is no find.
  const takes = reading.event(
    /^(?:pick|take|find|lift|discover|examine|collect)$/,
    event => event.what.length > 0 && !/\boff\b/i.test(event.told),
  );
  if (!one || !takes || peopleIn(reading).length > 1) return undefined;
  const isOutside = reading.says(/\b(?:rain\w*|street|alley|pavement|sidewalk|puddle|gutter)\b/i);
  // A detective by noun needn't kneel, but anybody else must: "a woman crouches in the rain and
  // picks up a key" can pass, and without the crouching it can't.
  if (!isOutside || !(reading.event(/^(?:kneel|crouch|bend|squat|stoop)$/) || SLEUTH.test(one.named.noun)))
    return undefined;
  // Takes the first small thing that has an id in `ids`. A shoe is let through below even without
  // one; `what` is then undefined, and only `shows` carries what was taken.
  const [thing] = membersOf(reading, takes.what).filter(each => SORTS.small(each) && each.ids.length > 0);
  const isShoe = reading.says(/\b(?:shoe|heel|slipper|sandal)s?\b/i);
  if (!thing && !isShoe) return undefined;
  return {
    ...whole,
    pose: 'clue',
    by: idsOf([one]).slice(0, 1),
    what: thing?.ids[0],
    drawn: rest(reading, one, thing),
    shows: [
      ...takes.what,
      ...reading.called(/^(?:rain|street|lamp|streetlamp|alley|pavement|puddle|night|knee|coat)s?$/),
    ],
    events: besides(reading, [takes], /^(?:kneel|crouch|bend|squat|stoop|rain|look|walk|be|lie|stand|hold|see)$/),
    place: 'street',
  };
};

/** "A detective at his desk at night", "… before a wall of photographs", "a woman in red comes into a detective's office". */
const sleuthing: Reader = reading => {
  if (
    !reading.says(/\b(?:detectives?|inspector|private (?:eye|investigator)|sherlock|investigator)\b/i) ||
    !reading.says(/\b(?:office|desk|noir|red (?:string|thread)|wall (?:of|full|with|covered)|pin ?board)\b/i)
  )
    return undefined;
  const people = peopleIn(reading).filter(({ named }) => named.kind === 'person');
  const one = people.find(({ named }) => SLEUTH.test(named.noun) || /sherlock/i.test(named.told));
  // When no detective is among the people, `one` is undefined and the first person counts as the
  // guest, who must do the arriving: a woman who only sits there ends the reading.
  const guest = people.find(each => each !== one);
  if (
    people.length > 2 ||
    (guest &&
      !reading.event(/^(?:come|walk|enter|step|visit|open|knock|arrive|go)$/, event =>
        event.by.includes(guest.named.id),
      ))
  )
    return undefined;
  return {
    ...whole,
    pose: 'sleuthing',
    by: idsOf(one ? [one] : []).slice(0, 1),
    to: idsOf(guest ? [guest] : []).slice(0, 1),
    drawn: rest(reading, one, guest),
    shows: [
      ...(one ? [] : reading.called(/^(?:detective|inspector|investigator)$/)),
      ...reading.called(
        /^(?:office|desk|lamp|chair|whiske?y|drink|glass|bourbon|coffee|window|rain|night|smoke|photo|photograph|picture|string|thread|wall|board|noir|film noir|jazz|music|saxophone|fog|blind|hat|coat|city|cigarette)s?$/,
      ),
    ],
    events: besides(
      reading,
      [],
      /^(?:sit|drink|look|stare|think|smoke|wait|work|be|come|walk|enter|step|visit|open|arrive|rain|play|study|connect|read|go|realize|realise)$/,
    ),
    place: 'office',
  };
};

/**
 * Several can fit one telling: a detective, a desk and a phone ringing in its drawer meet both
 * `calling` and `sleuthing`. Moving an entry changes which comes first.
 */
export const enquiries: readonly Reader[] = [enquiring, calling, intruder, clue, sleuthing];
