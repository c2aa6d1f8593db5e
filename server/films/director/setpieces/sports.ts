/*
 * Stages football and races: a keeper at work, a goal, a cup won and a run. Each reader looks for
 * one key event that is not negated, takes its cast from the doers and objects of that event, and
 * lets besides gather the rest, mostly by the verbs in CHEERS. Ids from the telling go into shows
 * as they are, and castOf turns them into cast ids for the other roles. The four are exported as
 * one ordered list.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import { besides, castOf, doersOf, heldIn, named, objectsOf, type Reader, type Reading } from './reading';

/** Goals, penalties and races. */

const CHEERS =
  /^(?:cheer|celebrate|clap|go|shout|scream|laugh|cry|jump|run|hug|lift|watch|look|win|finish|cross|roll|come|lose|beat|arrive|pile|throw|slide|dance|kneel|do|hold|stop|sleep|fall)$/;
const BALL = /^(?:ball|football|goal|penalty|shot|free kick|match|game|cup|final)$/;
/**
 * The ball may be what is kicked or what flies by itself, so objects and doers are both searched.
 */
const isBall = (reading: Reading, event: Event) =>
  objectsOf(reading, event).some(({ noun }) => BALL.test(noun)) ||
  event.by.some(id => BALL.test(reading.told.named[id]!.noun));
/**
 * Gives the first cast id behind any noun ending in "ball", or undefined when none is in the cast.
 */
const ballIn = ({ told, company }: Reading) =>
  told.named.filter(({ noun }) => /ball$/.test(noun)).flatMap(({ id }) => company.members[id]!.ids)[0];

/**
 * The name is tested besides the noun because a lighthouse keeper or zoo keeper shares the noun
 * "keeper".
 */
const isKeeper = ({ noun, kind, name }: Named) =>
  /^(?:goalkeeper|goalie|keeper)$/.test(noun) && kind === 'person' && !/light|zoo|game|book/.test(name);
const keeping: Reader = reading => {
  const { told } = reading;
  // "My nephew saves a penalty": that is what he is.
  const saves = told.events.find(
    one =>
      !one.isNot &&
      /^(?:save|stop|hold|parry|block)$/.test(one.verb) &&
      objectsOf(reading, one).some(({ noun }) => /^(?:penalty|shot|free kick)$/.test(noun)),
  );
  // A person called keeper comes first, and only then the one who saves a shot. Without either
  // there is nothing to stage.
  const keeper =
    named(reading, /keeper$|^goalie$/).find(isKeeper) ??
    told.named.find(({ id, kind }) => kind === 'person' && saves?.by.includes(id));
  if (!keeper) return undefined;
  // "My daughter is the goalkeeper"
  const who = told.named.find(({ bonds }) => bonds.some(({ how, id }) => how === 'is' && id === keeper.id)) ?? keeper;
  // The daughter and "the goalkeeper" may be two entries for one person, joined by an "is" bond,
  // so the deeds of both are gathered.
  const own = told.events.filter(one => !one.isNot && (one.by.includes(who.id) || one.by.includes(keeper.id)));
  const others = told.events.filter(
    one => !own.includes(one) && (isBall(reading, one) || /^(?:shoot|kick|score)$/.test(one.verb)),
  );
  const isGoal = told.named.some(({ noun }) => noun === 'goal');
  // A keeper who is merely mentioned is not enough: it takes a deed of theirs, a shot by others or
  // a goal in the scene.
  if (!own.length && !others.length && !isGoal) return undefined;
  // "And the whole team jumps on him"
  const friends = told.events.filter(
    one =>
      !own.includes(one) && !others.includes(one) && /^(?:jump|run|hug|lift|pile|celebrate|come|throw)$/.test(one.verb),
  );
  const by = castOf(reading, [who.id]).slice(0, 1);
  // Those who celebrate come before those who shoot in to. In drawn a missing ball becomes an
  // empty list that flat() removes, and the entry for "goalkeeper" is left out when it is the same
  // cast member as by.
  return {
    pose: 'keeping',
    by,
    to: [...friends, ...others].flatMap(one => doersOf(reading, one)).filter(id => !by.includes(id)),
    shows: told.named.filter(({ noun }) => SEEN.test(noun)).map(({ id }) => id),
    what: ballIn(reading),
    drawn: [ballIn(reading) ?? [], castOf(reading, [keeper.id])].flat().filter(id => !by.includes(id)),
    events: besides(reading, [...own, ...others], CHEERS),
    place: 'stadium',
  };
};

const SEEN =
  /^(?:goal|penalty|match|game|kick|minute|knee|face|lol|crowd|person|stadium|knee slide|slide|flag|fan|corner|country|breath|nation|corner flag|football goal|second|commentator|number)$/;
const scoring: Reader = reading => {
  const { told } = reading;
  // A bare "scores" is enough, unless the wording speaks of a basket, touchdown, hoop or home run.
  // The other verbs need a goal, penalty or free kick as their object.
  const goal = told.events.find(
    one =>
      !one.isNot &&
      ((/^(?:score|miss|shoot|take|kick|hit|make)$/.test(one.verb) &&
        objectsOf(reading, one).some(({ noun }) => /^(?:goal|penalty|free kick)$/.test(noun))) ||
        (one.verb === 'score' && !/\b(?:basket|touchdown|hoop|home run)\b/.test(one.told))),
  );
  // "The last penalty … goal!"
  const isGoal =
    named(reading, /goal$/).length > 0 && reading.says(/\b(?:penalty|football|soccer|last (?:second|minute))\b/i);
  // Without a scoring event the wording has to carry it, as in "the last penalty, goal!". Then all
  // events must be cheering ones, and a single other verb refuses the scene.
  if (!goal && (!isGoal || told.events.some(one => !CHEERS.test(one.verb)))) return undefined;
  const by = goal ? doersOf(reading, goal).slice(0, 1) : [];
  const rest = besides(reading, goal ? [goal] : [], CHEERS);
  const friends = rest.filter(
    one => one !== goal && /^(?:jump|hug|lift|pile|run|cheer|celebrate|throw)$/.test(one.verb),
  );
  // Without a scoring event by is empty and isAlone is set, so the pose does not wait for a named
  // scorer.
  return {
    pose: 'scoring',
    by,
    to: friends.flatMap(one => doersOf(reading, one)).filter(id => !by.includes(id)),
    what: ballIn(reading),
    drawn: [ballIn(reading) ?? []].flat(),
    shows: told.named.filter(({ noun }) => SEEN.test(noun)).map(({ id }) => id),
    events: rest,
    place: 'stadium',
    isAlone: !goal,
  };
};

const RACE = /^(?:marathon|race|sprint|relay|finish line|finish|olympics|championship|run|derby)$/;
const racing: Reader = reading => {
  const { told } = reading;
  // The vehicle test reads the wording of this event alone: "wins the car race" is no run, while a
  // car told of elsewhere does no harm.
  const race = told.events.find(
    one =>
      !one.isNot &&
      (one.verb === 'race' ||
        (/^(?:win|run|finish|cross|lose|reach|enter|beat|come|have)$/.test(one.verb) &&
          objectsOf(reading, one).some(({ noun, name }) => RACE.test(noun) || RACE.test(name)))) &&
      !/\b(?:car|bike|boat|horse|motor\w*|formula|ship|kart)s?\b/.test(one.told),
  );
  // Whoever drives is seen at the wheel.
  if (!race || reading.event(/^(?:drive|steer|ride)$/)) return undefined;
  const by = doersOf(reading, race);
  // The race is itself an object of the event, so only people and animals are kept as rivals.
  const others = castOf(
    reading,
    [...race.what, ...race.where.filter(({ how }) => /^(?:against|with)$/.test(how)).map(({ id }) => id)].filter(id =>
      /^(?:person|animal)$/.test(told.named[id]!.kind),
    ),
  );
  const events = besides(reading, [race], CHEERS);
  // Spectators are drawn if they do something in a side event, such as cheer. A crowd that is only
  // mentioned is not drawn from here.
  const crowd = events
    .filter(one => one !== race)
    .flatMap(({ by: ids }) => ids.filter(id => CROWD.test(told.named[id]!.noun)));
  // The park holds unless the text names a setting of its own, such as a beach or a city.
  return {
    pose: 'racing',
    by,
    to: others,
    what: heldIn(reading, [race]),
    drawn: castOf(reading, crowd).filter(id => !by.includes(id)),
    events,
    place: 'park',
    isFixed: !/\b(?:street|city|desert|beach|snow|forest|jungle|moon|garden|kitchen|living room)\b/i.test(reading.text),
  };
};
const CROWD = /^(?:crowd|audience|everybody|everyone|people|fan|spectator|public|stadium)$/;

const CUP = /^(?:cup|trophy|final|championship|league|world cup|title|tournament|medal)$/;
/** "My team wins the cup", "and they throw the trainer in the air". */
const winning: Reader = reading => {
  const { told } = reading;
  // "Win" is enough with a cup. Lifting or holding one also happens at home, so those verbs need a
  // word like team, captain or final: "the captain lifts the trophy" passes, "a girl holds a cup"
  // does not.
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:win|lift|raise|hold|get|take)$/.test(one.verb) &&
      one.by.some(id =>
        /^(?:team|player|footballer|captain|club|side|we|they|person|girl|boy)$/.test(told.named[id]!.noun),
      ) &&
      objectsOf(reading, one).some(({ noun }) => CUP.test(noun)) &&
      (one.verb === 'win' || /\b(?:team|captain|football|final|champion\w*|stadium)\b/i.test(reading.text)),
  );
  if (!event) return undefined;
  const by = doersOf(reading, event);
  const throws = told.events.find(one => !one.isNot && /^(?:throw|toss|carry)$/.test(one.verb));
  // The one thrown may be parsed as object or as target, so both lists are read, and persons alone
  // are kept. Later the winners are taken out and one is left.
  const to = throws
    ? castOf(
        reading,
        [...throws.what, ...throws.to].filter(id => told.named[id]!.kind === 'person'),
      )
    : [];
  const shown = told.named.filter(
    ({ noun }) => CUP.test(noun) || /^(?:scarf|firework|confetti|air|crowd|person|fan|stadium|everybody)$/.test(noun),
  );
  return {
    pose: 'winning',
    by,
    to: to.filter(id => !by.includes(id)).slice(0, 1),
    drawn: castOf(
      reading,
      shown.map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    shows: shown.map(({ id }) => id),
    events: besides(reading, [event], CHEERS),
    place: 'stadium',
    isFixed: reading.isAnywhere,
    isAlone: true,
  };
};

/**
 * "The team wins the championship" satisfies both winning and racing, as CUP and RACE share the
 * word. The order matters to a caller that takes the first match.
 */
export const sports: readonly Reader[] = [keeping, scoring, winning, racing];
