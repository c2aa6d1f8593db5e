/*
 * Recognises visits from space, a hand out of the grave, and fights among the stars or with
 * lasers. Each reader first asks for its event or its words, then gives undefined if the wrong
 * company is there or the other events do not suit. What is left becomes a pose in a fixed place
 * with all events of the reading. Where "by" is empty, nobody is cast and the pose has to carry
 * the scene.
 */
import { idsOf, isAll, type Reader } from '../reading';

/** Who comes from elsewhere, or from below; and how one fights between the stars. */

const SHIP = /\b(?:aliens?|ufos?|flying saucers?|space ?ships?|martians?|extraterrestrials?)\b/i;
/** "Aliens land in a farmer's field, and the cow is not impressed." */
export const encounter: Reader = reading => {
  const lands = reading.event(/^(?:land|arrive|come|visit)$/, one => SHIP.test(one.told));
  // An animal under one name with several ids is not counted, and exactly one has to remain: a
  // wish without any animal is no encounter either.
  const beasts = reading.all.filter(
    ({ named, ids }) => named.kind === 'animal' && ids.length === 1 && !SHIP.test(named.noun),
  );
  // "A cow walks out" of it is another story.
  if (!lands || beasts.length !== 1 || reading.says(/\b(?:out|steals?|abduct\w*|beam\w*|takes?)\b/i)) return undefined;
  const crew = reading.alive.filter(({ named }) => /^(?:alien|martian|extraterrestrial)$/.test(named.noun));
  // A farmer may be there without spoiling the scene, but any other person turns it down below.
  const others = reading.alive.filter(
    one =>
      !crew.includes(one) && !beasts.includes(one) && one.named.kind === 'person' && !/farmer/.test(one.named.noun),
  );
  if (
    others.length ||
    !isAll(
      reading,
      [lands],
      /^(?:go|say|greet|look|watch|be|stare|chew|eat|ignore|care|open|run|meet|wave|keep|graze|walk|come)$/,
    )
  )
    return undefined;
  // The crew may be empty, as when only a ufo is told of; then "by" is empty too. Of several
  // aliens, the first is played.
  return {
    pose: 'encounter',
    by: idsOf(crew).slice(0, 1),
    to: idsOf(beasts),
    events: reading.events,
    shows: reading.called(/^(?:alien|martian|ufo|.*ship|saucer|farmer|farm|field|hello|door|ramp|grass|corn)s?$/),
    place: 'farm',
    isFixed: true,
  };
};

/** "A hand bursts out of the ground." */
export const risen: Reader = reading => {
  // The hand has to come before the ground within one sentence, as "[^.]*" stops at a full stop.
  const bursts = reading.event(/^(?:burst|come|break|rise|shoot|reach|crawl|push|emerge|stick)$/, one =>
    /\bhands?\b[^.]*\b(?:ground|grave|earth|soil|dirt)\b/i.test(one.told),
  );
  // "Teaser" and "trailer" are let through beside the zombie, since they may be read as persons
  // here.
  if (
    !bursts ||
    reading.alive.some(({ named }) => named.kind === 'person' && !/^(?:zombie|teaser|trailer)$/.test(named.noun)) ||
    !isAll(reading, [bursts], /^(?:come|grab|move|open|be|appear|shine)$/)
  )
    return undefined;
  return {
    pose: 'risen',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'graveyard',
    isFixed: true,
    hour: 'night',
  };
};

/** "Space dogfight through an asteroid belt." */
export const dogfight: Reader = reading => {
  // Both tests are needed: a dogfight with nothing of space in it fails the first, and a spaceship
  // that merely lands fails the second.
  if (
    !reading.says(/\b(?:space|star ?ships?|space ?ships?|asteroids?|star ?fighters?)\b/i) ||
    !reading.says(
      /\b(?:dog ?fight|space battle|battle in space|(?:space|star) ?ships? (?:\w+ )?(?:fight|battl|shoot|chas)\w*|star ?fighters?)\b/i,
    )
  )
    return undefined;
  if (
    reading.alive.some(({ named }) => named.kind !== 'part' && !/pilot/.test(named.noun)) ||
    !isAll(reading, [], /^(?:fight|battle|shoot|chase|fly|pull|dodge|explode|fire|go|be|race|attack|turn|hit|blow)$/)
  )
    return undefined;
  return {
    pose: 'dogfight',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'space',
    isFixed: true,
  };
};

/** "Laser fight in a space station corridor." */
export const laserfight: Reader = reading => {
  if (
    !reading.says(
      /\b(?:laser|blaster|ray ?gun)s? (?:\w+ )?(?:fight|battle|shoot-?out|duel|gun ?fight)\b|\b(?:shoot\w*|fight\w*|fir(?:e|es|ing)) (?:\w+ )*(?:with )?(?:lasers?|blasters?|ray ?guns?)\b/i,
    )
  )
    return undefined;
  // Parts of a body are left out, or somebody's hand would count towards the two who may fight.
  const all = reading.alive.filter(({ named }) => named.kind !== 'part');
  if (
    all.flatMap(({ ids }) => ids).length > 2 ||
    all.some(({ named }) => named.kind === 'animal') ||
    !isAll(reading, [], /^(?:fight|shoot|fire|be|run|hide|duck|battle|flash|hit)$/)
  )
    return undefined;
  // Nobody need be named: "by" and "to" are then both empty. With one fighter, only "to" is.
  const ids = idsOf(all);
  return {
    pose: 'laserfight',
    by: ids.slice(0, 1),
    to: ids.slice(1, 2),
    events: reading.events,
    shows: reading.called(/^(?:laser|laser fight|blaster|raygun|beam|corridor|station|fight|light|spark)s?$/),
    place: 'spaceship',
    isFixed: true,
  };
};
