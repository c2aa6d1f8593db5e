/*
 * Turns an arrival in a saloon into a picture of the first hero, with a drink if one is named, and
 * gives undefined without a hero, an arrival or the word "saloon".
 */
import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Where cowboys are. */

/** "A cowboy walks into the saloon, everybody stops talking, and he orders a milk." */
export const saloon: Reader = reading => {
  const [one] = heroesOf(reading);
  const enters = reading.event(/^(?:walk|come|enter|step|go|arrive|burst|kick|push|stroll|ride|stand)$/);
  if (!one || !enters || !reading.says(/\bsaloons?\b/i)) return undefined;
  // Noun and name are searched together, so a "glass of milk" is found by its name even if its
  // noun is "glass".
  const drink = reading.all.find(({ named, name }) =>
    /milk|juice|tea|beer|whisk|water|lemonade|cocoa/.test(`${named.noun} ${name}`),
  );
  return {
    pose: 'saloon',
    by: idsOf([one]).slice(0, 1),
    what: drink?.ids[0],
    events: seenIn(
      reading,
      /^(?:walk|come|enter|step|go|arrive|burst|kick|push|stroll|stand|stop|talk|order|ask|drink|look|stare|turn|be|fall|get|play|want|say|silence|freeze|shut|watch|have|take)$/,
    ),
    shows: reading.called(
      /^(?:saloon|bar|piano|pianist|everyone|everybody|people|door|barman|bartender|milk|glass|glass of milk|drink|music|silence|talk|counter|card|whisky|whiskey|hat)s?$/,
    ),
    place: 'saloon',
    isFixed: true,
  };
};
