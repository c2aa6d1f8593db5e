/*
 * Rewrites animal names in a prompt to end in "folk" when the animal does something human, so "a
 * bear reading" becomes "a bearfolk reading". Names come from the known animal heads, without
 * those in `ON_FOUR_LEGS`, plus young animals and dog breeds. For each animal found, the words
 * after it are cut down to its own clause and searched for a human action. A last pass handles
 * animals that are only the partner in an action. The words of the prompt otherwise stay, except
 * that hares and werewolves are renamed first.
 */
import { animalHeadKinds } from '../../art/creatures/animalHeadKinds';

/**
 * A piece of a regular expression, not a list for display: it is inserted into larger patterns, so
 * names are separated by "|" without spaces.
 */
export const DOG_BREEDS =
  'retriever|labrador|corgi|poodle|bulldog|beagle|pug|dachshund|sheepdog|spaniel|terrier|chihuahua|dalmatian|schnauzer|husky';
/**
 * Anchored at both ends, so only the exact names are left out, not longer names that contain one
 * of them.
 */
const ON_FOUR_LEGS =
  /^(?:hamster|sloth|turtle|dinosaur|elephant|crocodile|shark|octopus|horse|unicorn|donkey|giraffe|hippo|badger|sheep|pigeon|parrot|chicken)$/;
export const ANIMALS_WITH_HUMAN_BODY = [
  ...Object.keys(animalHeadKinds).filter(name => !ON_FOUR_LEGS.test(name)),
  'puppy',
  'kitten',
  'bunny',
  DOG_BREEDS,
].join('|');

/**
 * There is no `g` flag, so `exec` keeps no position between animals and reports the first action
 * in the clause. The lookahead at the end of the last group keeps "a dog carrying an umbrella in
 * its mouth" an ordinary dog.
 */
const HUMAN_ACTIONS = new RegExp(
  `\\b(?:${[
    '(?:in|wearing|dressed in) (?:an? |his |her |the |their )?(?:[\\w-]+ ){0,2}(?:suits?|tuxedo|coats?|jackets?|dress(?:es)?|hoodie|uniforms?|apron|kimonos?|robes?|sweaters?|shirts?|armou?r|p[ya]jamas|waistcoat|nightgown|nightdress|clothes|overalls|tutu|skirt|vest|trench ?coat|raincoats?|cape|cloak)',
    'reading|cooking|baking|knitting|writing|typing|painting|ironing|sewing|brewing|serving|stirring|pouring|roasting|grilling|selling|sweeping|digging|gardening|fishing|juggling|meditating|waltzing|conducting|teaching|repairing|hammering|forging',
    '(?:drinking|sipping) (?:an? |some |his |her )?(?:cups? of |glass of |mugs? of )?(?:coffee|tea|beers?|wine|cocktails?|cocoa|whisky|hot chocolate)',
    '(?:having|eating) (?:an? |their |some )?(?:cups? of |[\\w-]+ )?(?:dinner|tea|lunch|breakfast|picnic|tea party)',
    '(?:lifting|pumping) (?:an? |his |her |some )?(?:[\\w-]+ )?(?:weights?|dumb ?bells?|bar ?bells?|iron)|doing (?:yoga|push-?ups|karate)|boxing',
    '(?:in|inside) (?:an? |the |his |her )?(?:[\\w-]+ )?(?:taxi|cab|police car)|driving|riding|holding hands|hugging|dancing|arm wrestling|shaking hands|toasting',
    'playing (?:the |an? |his )?(?:[\\w-]+ )?(?:chess|cards|poker|piano|guitar|violin|drums?|saxophone|trumpet|cello|accordion|checkers|banjo|flute|lute)',
    '(?:holding|carrying|waving|wielding|with) (?:an? |his |her )?(?:[\\w-]+ )?(?:sword|sign|shield|lantern|briefcase|wand|staff|bow and arrows?|pocket ?watch|guitar|violin|cane|gun|axe|dagger|spear|hammer|magnifying glass|umbrella|mop|broom)(?! (?:in|between) (?:its|his|her) (?:mouth|teeth|jaws|beak))',
  ].join('|')})\\b`,
  'i',
);
/** Finds animals that do something with a person, as in "playing chess with his dog"; they also get a human body. */
const PARTNER = new RegExp(
  `(\\b(?:playing (?:chess|cards|poker|checkers)|dancing|waltzing|arm wrestling|drinking \\w+|having (?:an? )?(?:tea|dinner|lunch|breakfast|picnic)) (?:with|against) (?:an?|his|her|the|my) (?:[\\w-]+ )?(?:${ANIMALS_WITH_HUMAN_BODY}))\\b`,
  'gi',
);
/**
 * Ends the clause that belongs to the animal. In "a cat watching a man reading", the search stops
 * before "watching", so the reading isn't credited to the cat.
 */
const OTHERS = /[,.;:]|\b(?:while|whose|next to|beside|behind|under|near|watching|looking at|who)\b/i;
/**
 * A person named before the action is taken to be the one who does it. The lookahead lets clothes
 * through, so the "witch" in "witch hat" doesn't count as a person.
 */
const ANOTHER =
  /\b(?:wom[ae]n|m[ae]n|girls?|boys?|child|children|kids?|people|person|wizard|witch|king|queen|princess|knight|farmer|owner)\b(?! (?:hats?|robes?|costume|crown))/i;
/**
 * Only adds an ending, as in "bears" or "foxes"; plurals that change the word, such as "puppies",
 * aren't covered by it.
 */
const PLURALS = '(?:e?s)?';
/**
 * Skips further animals joined by "and" or "&", so that an action after the last one counts for
 * those before it too.
 */
const LISTED = new RegExp(
  `^(?:,? (?:and|&) (?:an? |the |his |her |two )?(?:[\\w-]+ ){0,2}?(?:${ANIMALS_WITH_HUMAN_BODY})${PLURALS}\\b)+`,
  'i',
);

/** Gives animals a human body if they do what people do, as in "a bear and a fox having tea". */
export function humanizeAnimals(typed: string): string {
  const said = typed.replace(/\bhare(s?)\b/gi, 'rabbit$1');
  // A werewolf that howls becomes a plain wolf, unless a phrase such as "wearing a" or "in his"
  // suggests clothes; any other werewolf becomes a wolfman.
  const isWild = /\bhowl/i.test(said) && !/\b(?:in|wearing) (?:an? |his |her |torn )/i.test(said);
  const prompt = said.replace(/\bwerewol(?:f|ves)\b/gi, isWild ? 'wolf' : 'wolfman');
  const found = [...prompt.matchAll(new RegExp(`\\b(${ANIMALS_WITH_HUMAN_BODY})(${PLURALS})\\b(?!folk)`, 'gi'))];
  let text = prompt;
  // Runs from the last animal to the first, because the indexes belong to `prompt` while the
  // insertions go into `text`. Each insertion adds four characters, which would shift all later
  // positions if the order were reversed.
  for (const { 0: match, 1: beast = '', 2: many = '', index } of found.reverse()) {
    const rest = prompt.slice(index + match.length);
    // For the bear in "a bear and a fox having tea", this takes off " and a fox" and leaves "
    // having tea", so both animals are changed.
    const [others = ''] = LISTED.exec(rest) ?? [];
    const own = rest.slice(others.length);
    const end = own.search(OTHERS);
    const told = end < 0 ? own : own.slice(0, end);
    const at = HUMAN_ACTIONS.exec(told)?.index;
    if (at === undefined || ANOTHER.test(told.slice(0, at))) continue;
    // The plural ending goes after the addition: "bears" becomes "bearfolks".
    text = `${text.slice(0, index)}${beast}folk${many}${text.slice(index + match.length)}`;
  }
  // In "a man playing chess with his dog", nothing follows the dog, so the loop passes over it and
  // this adds the ending. A name that the loop has already changed can't match again, because the
  // pattern needs a word boundary right after the animal.
  return text.replace(PARTNER, '$1folk');
}
