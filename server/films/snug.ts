/*
 * Rewrites a wish so that whoever doesn't fit into something "gets stuck" there. One pass handles
 * wordings that say so, such as "too big for" or "trying to get into", and a second handles a
 * plain "in", where the drawn heights have to show it. Both look up the noun and let stuckIn write
 * the new ending; a match that doesn't qualify is put back as it was.
 */
import { tallOf } from '../drawing/habits';
import { drawnAs } from '../drawing/reading';

/** Whoever is too large for something is stuck in it, however that is said. */

const WHERE =
  '(an?|the|his|her|its|their|my) ((?:(?:very |really |much too )?[\\p{L}-]{2,12} ){0,2}?)((?:phone|telephone|police|washing|swimming|post|cardboard) [\\p{L}-]{3,8}|[\\p{L}-]{3,14})(?=$|[.,;!]| (?:and|but|while|with|in|on|at)\\b)';
const INTO = '(?:in|into|inside|through|for)';
const SELF = '(?:(?:him|her|it)self |themselves )?';
/**
 * A match starts at the space after the subject and swallows "that" or "who", so the subject stays
 * in front of the new ending. "A key fits in the lock" matches as well; the callback in snug
 * leaves it alone.
 */
const SAID = new RegExp(
  `(?:,? (?:who|that|which))? (?:(?:is |are |being )?(?:way |far |much |a bit |just )?too (?:big|large|fat|tall|wide|huge) (?:to (?:fit|get|go|squeeze) )?|(?:do(?:es)?(?:n['’]?t| not)|ca(?:n['’]?t|nnot|n not)|won['’]?t|barely|hardly|almost) fits? |(?:(?:is |are )?tr(?:y|ies|ying)(?: (?:very |so )?hard)? to |is |are )?(?:squeez|fit|cramm?|stuff|wedg)(?:es?|s|ting|ing)? ${SELF}|(?:is |are )?tr(?:y|ies|ying)(?: (?:very |so )?hard)? to (?:get|go|come) (?:in |out )?|(?:is |are |gets? |got )?(?:stuck|wedged|jammed) )${INTO} ${WHERE}`,
  'giu',
);
/** "An elephant in a phone box" */
const IN = new RegExp(
  `(?<=\\b)([\\p{L}-]{3,14})(?: (?:is|sits|stands|sitting|standing))? (?:in|inside) ${WHERE}`,
  'giu',
);

/** One sees these from outside. */
const HOUSES =
  /^(?:stable|barn|shed|hut|kennel|doghouse|house|cabin|cottage|tent|garage|church|castle|shop|school|chicken ?coop|tower|cave)$/i;
/** These have walls all around. */
const ROOMS =
  /^(?:elevator|lift|room|kitchen|bathroom|classroom|bedroom|corridor|hallway|toilet|closet|office|door|doorway|gate|window|tunnel|chimney)$/i;
/**
 * Tested against the drawn name from sizeOf, not the typed noun, hence "phonebox" in one word and
 * no i flag.
 */
const HOLLOW =
  /^(?:phonebox|car|taxi|van|wardrobe|fridge|box|carton|barrel|bathtub|suitcase|mailbox|trashcan|cage|oven|rowboat|canoe|swimmingpool)$/;

const sizeOf = (noun: string) => {
  const name = drawnAs(noun.toLowerCase()) ?? drawnAs(noun.toLowerCase().replace(/ /g, ''));
  // An unknown noun gets an empty name, which none of the lists contains. It has height 1, as a
  // person does.
  return { name: name ?? '', high: name && name !== 'person' ? tallOf(name) : 1 };
};

/**
 * The result begins with a space because SAID consumes the one before it. For houses and most
 * rooms the typed article and adjectives are dropped: "his house" becomes "a house".
 */
const stuckIn = (article: string, looks: string, noun: string) => {
  // "In" a barn nobody sees it.
  if (HOUSES.test(noun))
    return ` gets stuck under a ${/^(?:stable|kennel|doghouse|shed)$/i.test(noun) ? 'barn' : noun}`;
  if (ROOMS.test(noun))
    return /^(?:window|chimney|gate)$/i.test(noun) ? ` gets stuck in ${article} ${noun}` : ' gets stuck in a door';
  // Looks is empty or already ends in a space, as in "small ", so none is added before the noun.
  return ` gets stuck in ${article} ${looks}${noun}`;
};

export const snug = (told: string) =>
  told
    .replace(SAID, (all, article: string, looks: string, noun: string) =>
      HOUSES.test(noun) || ROOMS.test(noun) || HOLLOW.test(sizeOf(noun).name) ? stuckIn(article, looks, noun) : all,
    )
    .replace(IN, (all, who: string, article: string, looks: string, noun: string) => {
      const [own, other] = [sizeOf(who), sizeOf(noun)];
      const isHollow = own.name !== 'person' && own.name !== '' && HOLLOW.test(other.name) && other.name !== 'bathtub';
      // Both limits have to be passed: against a height of 0.5, 0.7 is more than 0.625 but not
      // above 0.8, so the wording stays.
      return isHollow && own.high > 1.25 * other.high && own.high > 0.8 ? who + stuckIn(article, looks, noun) : all;
    });
