/*
 * Builds two scenes inside something that carries people: a lift, and a seat by the window of a
 * bus, train or car. Both readers ask for the place among the named things, then take as players
 * the living who have a look in the cast. Elevating refuses stories by words in the text,
 * windowseat by the verbs of their events. Both scenes are marked isFixed and isAlone.
 */
import { alive, besides, castOf, idOf, isAlive, named, type Reader } from './reading';

/** In lifts, and at the window of whatever takes somebody home. */

const LIFT = /\belevators?\b|\b(?:an?|the|in|full|old|crowded) (?:\p{L}+ )?lift\b(?! (?:up|him|her|it|them))/iu;
const elevating: Reader = reading => {
  const { told, text } = reading;
  // "Lift" is a verb too, so an article or a word such as "old" must go before it, and a following
  // "up", "him" or "her" rules it out. "The men lift her" would otherwise pass, with "men" as the
  // one word allowed in between.
  if (!LIFT.test(text) || !named(reading, /^(?:lift|elevator|elevator door|lift door)$/).length) return undefined;
  const by = alive(reading).filter(id => reading.company.cast[id]!.look);
  const opens = told.events.some(one => one.verb === 'open');
  // A lift without players still makes a scene when something opens; by then falls back on the
  // first lift or door that has a figure.
  if (!by.length && !opens) return undefined;
  // Whoever comes out of it, or waits before it, is told of elsewhere.
  if (
    /\b(?:steps? out|comes? out|walks? out|falls? out|gets? out|shaft|button\w* (?:is|are)|monster|ghost|zombies?)\b/i.test(
      text,
    )
  )
    return undefined;
  return {
    pose: 'elevating',
    by: by.length ? by.slice(0, 6) : castOf(reading, named(reading, /lift|elevator|door/).map(idOf)).slice(0, 1),
    drawn: castOf(
      reading,
      named(reading, /lift|elevator|^(?:door|glove|light|suit|ocean|button|floor)$/).map(idOf),
    ).filter(id => !by.includes(id)),
    shows: named(
      reading,
      /lift|elevator|^(?:door|glove|light|suit|ocean|sea|forest|space|button|floor|dark|black|darkness|nothing|jungle|beach)$/,
    ).map(idOf),
    events: besides(
      reading,
      [],
      /^(?:laugh|start|open|close|look|flicker|go|stop|put|stand|stare|giggle|hear|breathe|be|ride|stick|get|descend|smile|glance|pour|flood|shut|see)$/,
    ),
    place: 'lift',
    isFixed: true,
    isAlone: true,
  };
};

const windowseat: Reader = reading => {
  const { told, text } = reading;
  const carrier = named(
    reading,
    /^(?:bus|train|tram|car|taxi|metro|subway|night bus|school bus|backseat)(?: window)?$/,
  )[0];
  const pane = named(reading, /^(?:window|windowpane|(?:bus|train|car|taxi|tram) window|glass)$/)[0];
  // One entry can serve as both: "bus window" fits the pattern for the carrier and the one for the
  // pane.
  if (!carrier || !pane) return undefined;
  // Leaning or resting is sign enough. Looking counts only when the text has rain, sadness or
  // tears in it, so "she looks out of the train window" alone is refused.
  const event = told.events.find(
    one =>
      !one.isNot &&
      (/^(?:lean|rest|press|put|lay)$/.test(one.verb) ||
        (/^(?:look|stare|gaze|watch)$/.test(one.verb) &&
          /\brain\w*|\bsad\b|\bcr(?:y|ies|ying)\b|\btears?\b/i.test(text))) &&
      one.by.some(id => isAlive(told.named[id]!)),
  );
  const all = alive(reading).filter(id => reading.company.cast[id]!.look);
  const isWhole = told.events.every(
    one =>
      one.isNot ||
      one === event ||
      /^(?:rain|listen|cry|sit|pass|go|drive|fall|run|look|be|think|lean|sleep|play)$/.test(one.verb),
  );
  // One or two figures fit the seat: the first goes into by, the second into to, and a third
  // refuses the scene.
  if (!event || !all.length || all.length > 2 || !isWhole) return undefined;
  return {
    pose: 'windowseat',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, [
      carrier.id,
      pane.id,
      ...named(reading, /headphone|earphone|earbud|^(?:raindrop|drop|light)$/).map(idOf),
    ]).filter(id => !all.includes(id)),
    shows: named(
      reading,
      /headphone|earphone|^(?:bus|train|tram|car|taxi|window|rain|raindrop|drop|city|light|glass|vibes|music|town|landscape)$/,
    ).map(idOf),
    events: besides(reading, [event], /^(?:rain|listen|cry|sit|pass|go|drive|fall|run|look|lean|play)$/),
    place: 'bus',
    isFixed: true,
    isAlone: true,
  };
};

export const carried: readonly Reader[] = [elevating, windowseat];
