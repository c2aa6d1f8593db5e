import { movers, tallOf } from '../../../art/things/habits';

/** As tall as a hand is wide. */
export const TINY = 0.2;
export const isTiny = (told: string) => /\b(?:tiny|miniature|microscopic|thumb-?sized|palm-?sized)\b/.test(told);
export const isGiant = (told: string) => /\b(?:giant|huge|gigantic|colossal|towering|enormous)\b/.test(told);

/** What a drawing alone makes no larger; whatever fills a stage is large already. */
export function scaleOf(told: string, name: string) {
  const tall = tallOf(name as never);
  // As high as a child builds it.
  if (/\btoy tower\b/.test(told)) return 3.4;
  if (/\b(?:paper|toy|miniature)\b/.test(told) && /boat|ship|car|train|plane$|tower$|castle$/.test(name)) return 0.28;
  if (/\bbaby\b/.test(told) && tall > 0.6) return 0.5;
  if (isTiny(told)) return Math.min(1, TINY / tall);
  // Its head is above the roofs of cars.
  if (name === 'trex') return 1.6;
  if (tall > 0.8) return 1;
  // A giant spider is no larger spider: it is larger than a man.
  // A huge dog is still one beside a child.
  if (
    /\b(?:huge|enormous|big|large)\b/.test(told) &&
    /^(?:wolf|dog|cat|fox|pig|goat|sheep|bear|lion|tiger|deer)$/.test(name)
  )
    return 1.25;
  if (/\b(?:giant|huge|enormous|gigantic)\b/.test(told) && movers.has(name as never) && tall < 0.5) return 2.4;
  if (/\b(?:big|large|giant|huge|enormous|gigantic|massive)\b/.test(told)) return 1.6;
  if (/^(?:daisy|rose|tulip|sunflower|mushroom|flower|sprout)$/.test(name)) return 1.9;
  // Somebody sleeps on it, and not on the floor of a hall.
  if (name === 'rug') return 0.5;
  if (name === 'chandelier' || name === 'bell') return 3;
  if (name === 'planet') return 7;
  if (name === 'comet') return 2.6;
  return /^(?:cake|cauldron|sandcastle)$/.test(name) ? 1.5 : 1;
}
