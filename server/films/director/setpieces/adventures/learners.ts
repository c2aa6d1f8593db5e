import { castOf, idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Whoever can't do it yet: robots above all. */

const RIDDEN = /\b(?:bicycles?|bikes?|biking|cycling|cycle|unicycle|scooter|skateboard\w*|skating|tricycle)\b/i;
// Whoever learns to do something is told to start it.
const LEARNS =
  /\b(?:learn\w*|starts? to|practi[cs]\w*|first time|tr(?:y|ies|ying|ied) to|wobbl\w*|teach\w* (?:him|her|it)self)\b/i;

/** "A robot learning to ride a bicycle, wobbling, falling, then he does it." */
export const wobbling: Reader = reading => {
  const all = heroesOf(reading);
  const mount = reading.named(/^(?:bicycle|bike|unicycle|scooter|skateboard|tricycle)$/);
  if (
    all.flatMap(({ ids }) => ids).length !== 1 ||
    !reading.says(RIDDEN) ||
    !(reading.says(LEARNS) || (reading.event(/^fall$/) && reading.says(/\brobots?\b/i))) ||
    reading.says(/\b(?:lets? go|stairs|steps|kickflip)\b/i) ||
    reading.event(/^(?:steal|teach|push|repair|fix|buy)$/)
  )
    return undefined;
  return {
    pose: 'wobbling',
    by: idsOf(all),
    what: mount && castOf(reading, [mount.id])[0],
    events: seenIn(
      reading,
      /^(?:learn|start|ride|wobble|fall|do|try|make|go|cycle|skate|practi[cs]e|get|stand|cheer|clap|laugh|be|manage|succeed|crash|land|cry|skateboard|can|give|keep|watch|smile)$/,
    ),
    shows: reading.called(
      /^(?:bicycle|bike|unicycle|scooter|skateboard|tricycle|butt|bum|bottom|ground|floor|everyone|everybody|people|crowd|ride|time|road|park)s?$/,
    ),
    place: 'park',
    isFixed: reading.isAnywhere,
    hour: 'day',
  };
};

/** "A robot learns to hug": somebody has to be there for it. */
export const hugging: Reader = reading => {
  const all = heroesOf(reading);
  if (
    all.flatMap(({ ids }) => ids).length !== 1 ||
    !reading.says(/\b(?:learn\w*|starts?) (?:how )?to (?:hug|cuddle|give (?:hugs|a hug))\b/i)
  )
    return undefined;
  return {
    pose: 'hugs',
    by: idsOf(all),
    events: seenIn(reading, /^(?:learn|start|hug|cuddle|try|give|be|smile)$/),
    shows: reading.called(/^(?:hug|cuddle|arm|love|heart)s?$/),
    place: 'park',
  };
};
