/*
 * Stages everyday scenes, from learning to ride a bicycle to a class that has nodded off, each as
 * one picture. A reader matches words in the text together with events of the right verb, picks
 * its actors from the cast, and answers undefined as soon as one of its conditions fails. The
 * props of the pose go into `drawn`, which makes `composed` hide their own parts, and several
 * readers take the actors out of that list so that they are not hidden with them. `hour` and
 * `isFixed` tell `composed` how far the light and the place of the wish may be replaced.
 */
import { besides, castOf, doersOf, find, folk, idOf, isAlive, isAll, named, objectsOf, type Reader } from './reading';

/** What one learns, and where one sits afterwards: bicycles, puddles, roofs, baskets and classes. */

const RIDES = /^(?:bicycle|bike|tricycle|scooter)$/;
/** "Teaches her to ride a bike and lets go." */
const launching: Reader = reading => {
  const { told, text } = reading;
  const bike = named(reading, RIDES)[0];
  // The verb alone is too common, so the text has to speak both of riding and of teaching,
  // learning or letting go.
  const event = find(
    reading,
    one =>
      /^(?:teach|help|push|show|hold|let|learn|run)$/.test(one.verb) &&
      /\b(?:ride|cycle|bike|bicycle|saddle)\b/i.test(text) &&
      /\b(?:teach\w*|learn\w*|first time|lets? go|hold\w* (?:the|her|his) (?:saddle|seat|bike|bicycle))\b/i.test(text),
  );
  const all = folk(reading);
  // One person is enough where the words tell of a beginner; then no event and no teacher are
  // needed.
  const isAlone = all.length === 1 && /\b(?:first time|training wheels|stabili[sz]ers|learn\w*)\b/i.test(text);
  if (!bike || (!event && !isAlone) || (all.length < 2 && !isAlone)) return undefined;
  const teacher = told.events.find(
    one => /^(?:teach|help|push|hold|let|show|run)$/.test(one.verb) && doersOf(reading, one).length > 0,
  );
  // In "a girl learns to ride with her father" no event has a teaching verb, so the second of the
  // folk, the father, becomes `by` and the girl `to`. Two people are certain at that point, as
  // fewer were refused above.
  const [by] = isAlone ? all : teacher ? doersOf(reading, teacher) : [all[1]!];
  const [to] = all.filter(id => id !== by);
  if (by === undefined || (to === undefined && !isAlone)) return undefined;
  return {
    pose: 'launching',
    by: [by],
    to: to === undefined ? [] : [to],
    drawn: castOf(reading, named(reading, /^(?:bicycle|bike|tricycle|scooter|saddle|seat|wheel)$/).map(idOf)).filter(
      id => id !== by && id !== to,
    ),
    shows: named(reading, /^(?:bicycle|bike|saddle|seat|ride|time)$/).map(idOf),
    events: besides(
      reading,
      event ? [event] : [],
      /^(?:teach|learn|ride|let|hold|go|run|push|wobble|cheer|laugh|clap|help|watch|cycle|pedal|be|smile|shout|show)$/,
    ),
    place: 'park',
    isFixed: reading.isAnywhere,
    hour: 'day',
  };
};

const puddling: Reader = reading => {
  const puddle = named(reading, /^puddle$/)[0];
  // Without a puddle this stays undefined and no event is searched for.
  const event =
    puddle &&
    find(
      reading,
      one =>
        /^(?:jump|stomp|splash|hop|leap|play|dance|stamp|land|fall|step)$/.test(one.verb) &&
        objectsOf(reading, one).some(({ noun }) => noun === 'puddle'),
    );
  const by = event ? doersOf(reading, event) : [];
  // A car or a bus splashes in its own way, and a swing or a roof makes it another scene.
  if (!event || !by.length || /\b(?:swing|roof|reflect\w*|car|bus|truck)\b/i.test(reading.text)) return undefined;
  // A school or a home in the text is often where they are heading, so the street is fixed there
  // and the puddle is not moved indoors.
  return {
    pose: 'puddling',
    by: by.slice(0, 3),
    drawn: castOf(reading, named(reading, /^(?:puddle|water|splash|wellie|boot|wellington)$/).map(idOf)).filter(
      id => !by.includes(id),
    ),
    shows: named(reading, /^(?:puddle|water|splash|mud|rain|way)$/).map(idOf),
    events: besides(
      reading,
      [event],
      /^(?:laugh|splash|rain|be|jump|disappear|sink|fall|vanish|think|get|have|smile|go|walk)$/,
    ),
    place: 'street',
    isFixed: /\b(?:school|home|work|office|shop)\b/i.test(reading.text),
  };
};

const SITS = /^(?:sit|perch|eat|share|listen|lean|rest|dangle|watch|look|stare|hang)$/;
/** What somebody sits on out of doors, and where that is. */
const SEATS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:roof(?:top)?s?|ledge|parapet|balcony|skyscraper|steel beams?|girders?|scaffold\w*|edge of (?:a|the) building)\b/i,
    'rooftop',
  ],
  [
    /\b(?:on|by|at) (?:a|the|his|her|their) (?:edge of (?:a|the) )?(?:\p{L}+ )?(?:kerb|curb|sidewalk|pavement)\b/iu,
    'street',
  ],
  [/\bon (?:a|the|an old|his|her|their) (?:\p{L}+ )?(?:pier|dock|jetty)\b/iu, 'coast'],
  [/\bon (?:a|the|his|her|their) (?:\p{L}+ )?(?:steps|stairs|porch|doorstep|stoop)\b/iu, 'village'],
  [/\bon (?:a|the) (?:edge of (?:a|the) )?(?:\p{L}+ )?cliff\b/iu, 'coast'],
];
/** On a roof or a wall, with one's legs over the edge. */
const ledging: Reader = reading => {
  const { told, text } = reading;
  // The first match wins, so a text with both a roof and a pier is set on the rooftop.
  const seat = SEATS.find(([words]) => words.test(text));
  // Whoever shares something with a dog is seen with it.
  if (!seat || told.named.some(one => one.kind === 'animal')) return undefined;
  const [, place] = seat;
  const sits = told.events.filter(one => !one.isNot && SITS.test(one.verb) && doersOf(reading, one).length > 0);
  // On a roof, eating, sharing or leaning is enough; elsewhere somebody has to sit. "They eat
  // pizza on the pier" is refused here.
  const rests = (place === 'rooftop' ? /\bsit\w*|\bshar\w*|\beat\w*|\blean\w*/i : /\bsit\w*|\bsat\b/i).test(text);
  const by = place === 'rooftop' ? folk(reading) : castOf(reading, reading.told.named.filter(isAlive).map(idOf));
  if (!sits.length || !rests || !by.length || by.length > 3) return undefined;
  const things = named(
    reading,
    /^(?:headphone|earphone|earbud|lunch|sandwich|noodle|pizza|peach|can|burger|dinner|food)$/,
  );
  // Words for a meal as a whole and things for the ears are left out, so that `what` can be a
  // sandwich but not "lunch".
  const food = things.filter(({ noun }) => !/phone|bud|lunch|dinner|food/.test(noun));
  // One more thing may come along, if it is in the cast and is neither the seat nor part of the
  // surroundings.
  const [other] = told.named.filter(
    one =>
      one.kind === 'thing' &&
      !things.includes(one) &&
      !/pier|step|porch|kerb|curb|rock|water|edge|book|lemonade|beam/.test(one.noun) &&
      castOf(reading, [one.id]).length > 0,
  );
  // Food goes before the other thing: with a pizza and a guitar, the pizza is `what`. Both are in
  // `drawn` as well, so the pose gets the id while the part itself is hidden. Without a word for
  // night the hour stays undefined and `composed` chooses it. Just a rooftop with a bus in the
  // text is not fixed.
  return {
    pose: 'ledging',
    by,
    what: castOf(reading, [...food, ...(other ? [other] : [])].map(idOf))[0],
    drawn: castOf(
      reading,
      [...things, ...(other ? [other] : []), ...named(reading, /^(?:pier|step|kerb|curb|rock|book|beam|water)$/)].map(
        idOf,
      ),
    ).filter(id => !by.includes(id)),
    shows: named(
      reading,
      /^(?:pier|dock|step|porch|kerb|curb|cliff|edge|foot|water|sea|book|village|valley|light|city light|petal|blossom|lunch|city|wind|music|headphone|skyline|leg|vibes|can|peach|sky)$/,
    ).map(idOf),
    events: besides(
      reading,
      sits,
      /^(?:sit|share|eat|listen|lean|rest|dangle|fly|blow|float|fall|pass|nod|smile|laugh|be|talk|glow|shine|put|drift|read|cry|wait|think|drink|watch|look)$/,
    ),
    place,
    hour: /\b(?:lights?|neon|stars?|moon\w*|sad)\b/i.test(text) ? 'night' : undefined,
    isFixed: !/\bbus\b/i.test(text) || place !== 'rooftop',
  };
};

const SUN =
  /\b(?:sunsets?|sunrises?|sun (?:is |was )?(?:go(?:es|ing)? down|sets?|setting|sink\w*|com(?:es|ing) up|ris\w+)|sun disappear\w*)\b/i;
/** Whoever sits there and watches the sun go down. */
const sundown: Reader = reading => {
  const { told, text } = reading;
  // A sunset alone is a landscape; somebody has to watch it, sit there or be together.
  if (
    !SUN.test(text) ||
    !/\b(?:watch\w*|look\w* at|sit\w*|enjoy\w*|hold\w*|bench|hand in hand|couple|stand\w*|kiss\w*|together)\b/i.test(
      text,
    )
  )
    return undefined;
  const all = castOf(reading, told.named.filter(isAlive).map(idOf));
  const own = told.events.filter(one => !one.isNot);
  // `isAlone` below leaves room for at most one moment before and one after, so a wish with other
  // deeds must not be read as this.
  const isOnly = isAll(
    reading,
    [],
    /^(?:watch|look|sit|enjoy|go|set|sink|come|rise|hold|lean|be|share|hug|put|disappear|rest|stand|see|cuddle|kiss)$/,
  );
  // More than five do not fit this picture, and a boat, a train or a horse calls for another one.
  if (!all.length || all.length > 5 || !isOnly || /\b(?:boat|ship|balloon|train|car|horse|space|moon)\b/i.test(text))
    return undefined;
  // Because of `isAlone`, `composed` keeps the main place as its start and takes this dusk unless
  // the wish has an hour of its own. The hill is not fixed, so a named place such as a beach
  // stays.
  return {
    pose: 'sundown',
    by: all,
    shows: named(
      reading,
      /^(?:sun|sunset|sunrise|sky|sea|ocean|beach|hand|head|shoulder|horizon|city|bench|hill|wave)$/,
    ).map(idOf),
    drawn: castOf(reading, named(reading, /^(?:sun|sunset|sunrise|bench|blanket)$/).map(idOf)).filter(
      id => !all.includes(id),
    ),
    events: own,
    place: 'hill',
    hour: 'dusk',
    isAlone: true,
  };
};

const hooping: Reader = reading => {
  const { text } = reading;
  // This comes first because the verbs below, such as "play" or "make", would fit nearly anything.
  if (!/\b(?:basketball|hoop|slam dunk|dunks?|free throw|three[- ]pointer)\b/i.test(text)) return undefined;
  const event = find(reading, one =>
    /^(?:throw|shoot|score|dunk|miss|play|jump|make|hit|sink|slam|practise|practice|win)$/.test(one.verb),
  );
  // One player throws, however many are named as doers.
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!event || !by.length) return undefined;
  const things = named(reading, /^(?:ball|basketball|hoop|basket|throw|shot|swish|court|dunk|net)$/);
  return {
    pose: 'hooping',
    by,
    drawn: castOf(reading, things.map(idOf)).filter(id => !by.includes(id)),
    shows: things.map(idOf),
    events: besides(
      reading,
      [event],
      /^(?:throw|shoot|miss|score|dunk|jump|cheer|laugh|go|land|bounce|swish|win|play|try|roll|fall|catch|celebrate)$/,
    ),
    place: 'playground',
    isFixed: true,
  };
};

const NODS = /\b(?:asleep|sleep\w*|snor\w*|nodded off|dozed off)\b/i;
/** "A teacher turns round, and the whole class is asleep", or are frogs. */
const classing: Reader = reading => {
  const { told, text } = reading;
  const teacher = told.named.find(
    one => isAlive(one) && /^(?:teacher|professor|schoolmaster|headmaster)$/.test(one.noun),
  );
  // The teacher has to be the doer: the joke needs somebody who turns round and finds the class
  // changed.
  const turn =
    teacher &&
    find(
      reading,
      one => one.by.includes(teacher.id) && /^(?:turn|look|come|return|enter|walk|write|wake)$/.test(one.verb),
    );
  // A class is a group by its noun, kids just when their count is not 1; an unknown count passes
  // as well.
  const group = told.named.find(
    ({ noun, count }) =>
      /^(?:class|everybody|everyone)$/.test(noun) || (/^(?:kid|student|pupil|child)$/.test(noun) && count !== 1),
  );
  if (!teacher || !turn || !group) return undefined;
  const becomes = told.events.find(
    one => one.by.includes(group.id) && /^(?:turn|become|transform|be|change)$/.test(one.verb),
  );
  // "Turn into frogs" may have the frogs as object or after "into", so both are searched, and just
  // animals are kept.
  const others = becomes
    ? castOf(
        reading,
        [...becomes.what, ...becomes.where.map(({ id }) => id)].filter(id => told.named[id]!.kind === 'animal'),
      )
    : [];
  // Either the class has become animals or the text says that somebody sleeps; otherwise there is
  // nothing to discover.
  if (!others.length && !NODS.test(text)) return undefined;
  const to = castOf(reading, [teacher.id]).slice(0, 1);
  // Six at most sit there; the teacher and the animals are taken out first so that they do not use
  // up places.
  const by = castOf(reading, [group.id])
    .filter(id => !to.includes(id) && !others.includes(id))
    .slice(0, 6);
  if (!to.length || !by.length) return undefined;
  // One animal is handed to the pose as `what`, and the parts of the rest are hidden.
  return {
    pose: 'pretending',
    by,
    to,
    what: others[0],
    drawn: [...castOf(reading, named(reading, /^(?:blackboard|board|desk)$/).map(idOf)), ...others.slice(1)],
    shows: [group.id, ...named(reading, /^(?:blackboard|board|back|desk)$/).map(idOf)],
    events: told.events.filter(
      one => one === turn || one === becomes || /^(?:sleep|snore|write|teach|croak|hop|be)$/.test(one.verb),
    ),
    place: 'classroom',
    isFixed: true,
  };
};

/**
 * Sundown stands before ledging, so a couple on a roof who watch the sunset are first tried as a
 * sunset, not as people on a ledge.
 */
export const lessons: readonly Reader[] = [launching, puddling, sundown, ledging, hooping, classing];
