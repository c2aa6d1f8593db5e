import { retold } from '../../language/filled';

/** What is said of windows: from which side of them it is seen, and which glass is meant. */

const OUTSIDE =
  '(?:right |just |directly )?outside (?:my|our|your|the|his|her|an?|their) (?:(?:bedroom|kitchen|living room|open) )?windows?';
const THERE = 'stand|wait|sitt?|float|hover|lurk|wav|danc|star|appear|smil|look';

const SAID: readonly (readonly [RegExp, string])[] = [
  // "Presses her hand against the glass", but not where somebody drinks out of it.
  [
    /\b(against|behind|through|onto|outside|on|taps|tapping|scratches|scratching) the glass\b(?<!\b(?:an? (?:[\w-]{2,12} )?glass|glasses|wine|bottle|whisky|beer|juice|milk|pour\w{0,3}|drink\w{0,3})\b[^.]{0,160})/gi,
    '$1 the window',
  ],
  // Whoever stands before somebody's window stands before their house, unless somebody inside looks at them.
  [
    new RegExp(
      `\\b((?:${THERE})(?:e?s|ing)?(?: (?:up|there|alone|still|in the (?:rain|snow|fog|dark|garden|moonlight|storm))){0,2}) ${OUTSIDE}(?<!\\b(?:sees?|seeing|notic(?:es?|ing)|watch(?:es|ing)?|looks? (?:at|out)|spots?|discovers?|finds?)\\b[^.;]{0,120})(?= ?(?:[,.;]|$|(?:and|while|as|in|at|with|for) ))`,
      'gi',
    ),
    '$1 in front of a house',
  ],
  [
    /\bout (?:of )?(?:the|an?|his|her) ((?:(?:small|round|large|big|huge) )?windows?|porthole) of (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:spaceship|starship|spacecraft|rocket|space ?station|space ?capsule)\b/gi,
    'out of a $1 in the shipinside',
  ],
  // A ship has a cabin, too, and no fireplace in it.
  [
    /\b(?:in|inside|of) the cabin\b(?<=\b(?:astronauts?|cosmonauts?|spaceship|starship|spacecraft|rocket|space ?capsule)\b.{0,200})/gi,
    'in the shipinside',
  ],
];

export const atPanes = (told: string) => retold(told, SAID);
