/*
 * Gathers the readers for animals: those from four neighbouring modules and its own, for things
 * pushed off tables, baths, the dentist, meetings, being late, yoga and quarrels. A reader checks
 * the text or an event, picks who takes part with castOf or doersOf, and answers with a pose or
 * undefined. conferring, late and quarrel refuse a wish that has a verb they don't know; bathing,
 * dentist and yoga merely leave such an event out. Negated events don't get into the lists these
 * six return.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { afoot, roams } from './afoot';
import { capers } from './capers';
import { faces } from './moods';
import { pets } from './pets';
import {
  besides,
  castOf,
  doersOf,
  isAlive,
  isAnimal,
  membersOf,
  objectsOf,
  type Reader,
  type Reading,
} from './reading';

/** What animals do all day: they push things off tables, and somebody has to bathe them. */

const smallIn = (reading: Reading, event: Event) =>
  membersOf(
    reading,
    [...event.what, ...event.to].filter(id => !isAlive(reading.told.named[id]!)),
  ).find(one => one.ids.length > 0 && !one.isBorrowed && one.high < 0.62);

const shoving: Reader = reading => {
  // The animal has to be the one who pushes. A person who knocks something over finds no event
  // here.
  const event = reading.event(
    /^(?:push|knock|tip|shove|bat|sweep|swipe|nudge|throw|drop|kick|topple|flick|slide|paw)$/,
    one => one.by.some(id => isAnimal(reading, id)),
  );
  // Something has to fall or leave its place; the word may stand in the event or anywhere else in
  // the wish.
  if (!event || !/\b(?:off|over|down|from)\b/i.test(event.told + reading.text)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // What falls has to be lifeless, in the cast, not borrowed and lower than 0.62: something 0.3
  // high will do, and at exactly 0.62 it is too big. Without such a thing there is nothing to
  // shove.
  const thing = smallIn(reading, event);
  if (!by.length || !thing) return undefined;
  // The fallen thing is `what` and therefore taken out of `drawn`, or it would be there twice.
  return {
    pose: 'shoving',
    by,
    to: castOf(
      reading,
      reading.told.named.filter(one => one.kind === 'person' && !/folk$/.test(one.noun)).map(({ id }) => id),
    ).slice(0, 1),
    what: thing.ids[0],
    drawn: castOf(
      reading,
      objectsOf(reading, event).map(({ id }) => id),
    ).filter(id => id !== thing.ids[0] && !by.includes(id)),
    shows: reading.called(/^(?:table|shelf|counter|desk|edge|floor|kitchen table|mantelpiece|you|me|camera|purpose)$/),
    events: besides(
      reading,
      [event],
      /^(?:look|stare|watch|sit|be|fall|break|smash|shatter|care|say|apologi[sz]e|regret|feel|walk|smile|blink|yawn|wait|jump)$/,
    ),
    place: 'kitchen',
  };
};

const TUB = /^(?:bath|bathtub|tub|washtub|bubble bath|foam bath)$/;
const bathing: Reader = reading => {
  const { told, text } = reading;
  const tub = told.named.find(({ noun, name }) => TUB.test(noun) || TUB.test(name));
  // No tub needs to be named: "bathing" in the text is enough, and `tub` stays undefined from here
  // on.
  if (!tub && !/\bbath(?:ing|tub)?\b/i.test(text)) return undefined;
  // These have a bath in their name and no tub, so they are sent away even though the line above
  // let them in.
  if (/\b(?:bird ?bath|sun ?bath\w*|mud bath)\b/i.test(text)) return undefined;
  // Bathers come from three sides: who does something in the tub, who is bound to it, as in
  // "elephant in a bathtub", and who washes or splashes. Without a tub the doer of any affirmed
  // event counts, and the second source is empty, as no id equals undefined. Since just one is
  // kept, the order of the three matters.
  const inside = [
    ...told.events
      .filter(one => !one.isNot && (!tub || one.where.some(({ id }) => id === tub.id)))
      .flatMap(one => one.by),
    ...told.named.filter(one => one.bonds.some(({ id }) => id === tub?.id)).map(({ id }) => id),
    ...told.events.filter(one => /^(?:bathe|wash|spray|splash)$/.test(one.verb)).flatMap(one => one.by),
  ].filter(id => isAnimal(reading, id));
  const by = castOf(reading, inside).slice(0, 1);
  if (!by.length) return undefined;
  // Animals count here as well as people, so a second elephant may stand beside the tub.
  const others = castOf(
    reading,
    told.named.filter(one => isAlive(one)).map(({ id }) => id),
  ).filter(id => !by.includes(id));
  return {
    pose: 'bathing',
    by,
    to: others.slice(0, 2),
    drawn: castOf(
      reading,
      told.named.filter(one => TUB.test(one.noun) || /duck|bubble|foam|water|soap/.test(one.noun)).map(({ id }) => id),
    ).filter(id => !by.includes(id) && !others.includes(id)),
    shows: reading.called(
      /^(?:bath|bathtub|tub|bubbles?|foam|water|rubber ?duck|soap|trunk|camera|everybody|everyone)$/,
    ),
    events: told.events.filter(
      one =>
        !one.isNot &&
        /^(?:be|sit|stay|lie|take|have|bathe|wash|spray|splash|squirt|relax|play|enjoy|float|soak|shower|sing|laugh|want|look|smile|wear)$/.test(
          one.verb,
        ),
    ),
    place: 'bathroom',
  };
};

/** "A vampire at the dentist", "a cat dentist": somebody sits in that chair, and whatever they are, one sees it by their teeth. */
export const dentist: Reader = reading => {
  const { told, text } = reading;
  // Only the end has to match, so that a "cat dentist" is one too.
  const doctor = told.named.find(one => /\bdentist$/.test(one.noun) || /\bdentist$/.test(one.name));
  if (!doctor && !/\b(?:at|to|in) the dentist/i.test(text)) return undefined;
  const all = castOf(
    reading,
    told.named.filter(one => isAlive(one)).map(({ id }) => id),
  );
  // Told ids go in and places in the cast come out, which is what isRole needs to look somebody
  // up.
  const own = castOf(reading, reading.called(/\bdentist$/));
  // "My boss as a vampire": that is whom one wants to see there.
  const isRole = (id: number) => /vampire|dracula/.test(reading.company.cast[id]!.noun);
  const others = all.filter(id => !own.includes(id));
  // A vampire moves to the front of the others. He is in the list twice then, which does no harm,
  // as only the first is kept.
  const patients = [...others.filter(isRole), ...others].slice(0, 1);
  // With a vampire 0 and a dentist 1, `by` is [0] and `to` is [1]. A cat dentist on their own is
  // [0] in both `all` and `own`: no patient is left, so the cat takes `by` and `to` stays empty.
  const by = patients.length ? patients : own.slice(0, 1);
  if (!by.length) return undefined;
  return {
    pose: 'dentist',
    by,
    to: patients.length ? own.slice(0, 1) : [],
    drawn: castOf(reading, reading.called(/chair|drill|tooth|teeth|lamp|mouth|mirror/)),
    shows: [
      ...reading.called(/chair|drill|tooth|teeth|lamp|mouth|fangs?|mirror|dentist/),
      // Whoever is one today is seen as one.
      ...(patients.some(isRole) ? told.named.filter(one => isAlive(one)).map(({ id }) => id) : []),
    ],
    events: told.events.filter(
      one =>
        !one.isNot &&
        /^(?:sit|be|lie|wait|go|visit|open|show|smile|grin|scare|fear|faint|scream|shake|look|see|check|examine|drill|pull|clean|run|get|have)$/.test(
          one.verb,
        ),
    ),
    place: 'dentist',
    isFixed: true,
  };
};

/**
 * Used only to pick what is shown. Whether it is a meeting at all is decided by the words in the
 * reader itself.
 */
const MEETING = /^(?:meeting|business meeting|conference|presentation|boardroom|boss|chart|graph|office)$/;
/** "Penguins having a meeting", "cats in an office": they sit there with ties, and one has a chart. */
const conferring: Reader = reading => {
  const { told, text } = reading;
  if (!/\b(?:meetings?|conference|presentation|boardroom|office|board of directors|business)\b/i.test(text))
    return undefined;
  if (/\b(?:late|fired|alone|asleep|sleeps?|sleeping|quits?)\b/i.test(text)) return undefined;
  // Fish are left out because they may be what the chart is about. They would sit at the table
  // otherwise.
  const by = castOf(
    reading,
    told.named
      .filter(one => isAnimal(reading, one.id) && !/^(?:fish|shrimp|herring|sardine)$/.test(one.noun))
      .map(({ id }) => id),
  );
  // A single animal needs a real meeting around it: one cat in an office is refused, one cat
  // giving a presentation isn't.
  const isMany = by.length > 1 || /\b(?:meeting|conference|presentation|boardroom)\b/i.test(text);
  if (!by.length || !isMany) return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:have|be|hold|meet|present|show|sit|work|discuss|talk|argue|point|explain|type|wear|look|attend|run|speak|clap|cheer|draw|business|vote)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // A name without a place in the cast gives -1, which matches nobody in `by`, so the lookup
  // doesn't fail on it.
  return {
    pose: 'conferring',
    by,
    drawn: castOf(
      reading,
      told.named.filter(one => !by.includes(reading.company.members[one.id]?.ids[0] ?? -1)).map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    shows: told.named
      .filter(one => MEETING.test(one.noun) || /fish|business|table|tie|suit/.test(one.noun))
      .map(({ id }) => id),
    events: done,
    place: 'office',
    isFixed: true,
  };
};

/** "A penguin late for work": one sees whoever runs, and what time it is. */
const late: Reader = reading => {
  const { told, text } = reading;
  // The full phrase is enough by itself. Otherwise being late, hurrying and something of work must
  // all three be there: "late for school" lacks the third.
  if (
    !/\bruns? through the city with a (?:briefcase|backpack)\b/i.test(text) &&
    !(
      /\blate\b/i.test(text) &&
      /\b(?:run|rush|hurry|sprint|dash)\w*\b/i.test(text) &&
      /\b(?:office|work|suit|briefcase|meeting)\b/i.test(text)
    )
  )
    return undefined;
  const by = castOf(
    reading,
    told.named.filter(one => isAlive(one)).map(({ id }) => id),
  );
  if (!by.length) return undefined;
  const done = told.events.filter(one => !one.isNot);
  // Nothing told at all passes, while one verb beyond the rush, such as "sleep", refuses the wish.
  if (
    done.some(
      one =>
        !/^(?:be|run|rush|hurry|go|come|race|wake|oversleep|carry|hold|wear|get|drop|sprint|dash|look|check)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  return {
    pose: 'late',
    by: by.slice(0, 1),
    to: by.slice(1, 2),
    drawn: castOf(reading, reading.called(/briefcase|bag|suitcase|clock|watch|coffee|tie|work|paper/)),
    shows: reading.called(/briefcase|bag|suitcase|clock|watch|work|meeting|office|job|business|tie|paper|school|boss/),
    events: done,
    place: 'street',
    isFixed: true,
  };
};

/** On one leg, with closed eyes: it says of everybody that they do yoga. */
const yoga: Reader = reading => {
  const { told, text } = reading;
  // No word end is asked for after "meditat", so meditates, meditating and meditation are all kept
  // out.
  if (!/\b(?:yoga|tree pose|pilates)\b/i.test(text) || /\bmeditat/i.test(text)) return undefined;
  const by = castOf(
    reading,
    told.named.filter(one => isAlive(one)).map(({ id }) => id),
  );
  if (!by.length) return undefined;
  // One in front and up to two who join in; a fourth is in neither list.
  return {
    pose: 'yoga',
    by: by.slice(0, 1),
    to: by.slice(1, 3),
    drawn: castOf(reading, reading.called(/mat|yoga/)),
    shows: reading.called(/yoga|mat|pose|class|teacher/),
    events: told.events.filter(
      one => !one.isNot && /^(?:do|practi[sc]e|be|try|stretch|teach|have|stand|balance|wobble|breathe)$/.test(one.verb),
    ),
    place: 'park',
  };
};

/** "Two penguins argue over a fish" */
const quarrel: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\b(?:argu\w+|quarrel\w*|bicker\w*|squabbl\w*|(?:fight\w*|fought) (?:over|about|for)|shout\w* at each other|disagree\w*)\b/i.test(
      text,
    )
  )
    return undefined;
  // A fish is what they fight over and not one of those who fight. The same three nouns are let in
  // again as the prize below.
  const by = castOf(
    reading,
    told.named.filter(one => isAnimal(reading, one.id) && !/^(?:fish|worm|shrimp)$/.test(one.noun)).map(({ id }) => id),
  );
  // One person among them refuses it, unless their noun ends in "folk".
  if (!by.length || told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun))) return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:argue|quarrel|fight|have|shout|pull|be|bicker|squabble|tug|disagree|want|yell|scream)$/.test(one.verb),
    )
  )
    return undefined;
  // The first thing in the cast lower than 0.7 that isn't one of the animals themselves. For two
  // penguins and a fish it is the fish, although that is alive. If nothing fits, `what` is
  // undefined and they quarrel all the same.
  const prize = membersOf(
    reading,
    told.named.filter(one => !isAlive(one) || /^(?:fish|worm|shrimp)$/.test(one.noun)).map(({ id }) => id),
  ).find(one => one.ids.length > 0 && one.high < 0.7 && !by.includes(one.ids[0]!));
  return {
    pose: 'quarrel',
    by: by.slice(0, 2),
    what: prize?.ids[0],
    shows: reading.called(/argument|fight|quarrel|discussion/),
    events: done,
  };
};

/**
 * `roams` has to stay at the end: roaming is meant for animals of whom nothing else is told, and
 * the readers before it know more special pictures.
 */
export const beasts: readonly Reader[] = [
  ...capers,
  ...pets,
  ...faces,
  ...afoot,
  quarrel,
  dentist,
  late,
  conferring,
  yoga,
  shoving,
  bathing,
  ...roams,
];
