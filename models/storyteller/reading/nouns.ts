/*
 * Recognises nouns from fixed word lists and picks the first dependable object out of a sentence.
 * The lists are split into sets once, when the module loads, and small predicates answer from
 * them. findFirstMentionedThing walks over the words, looks for an article or a mass noun, extends
 * the phrase to its last noun and rejects phrases that belong to somebody else. Its result holds
 * the bare noun and two ways of naming it. Lookups expect lowercase words.
 */
import { addIndefiniteArticle } from '../../language/pronouns';

/**
 * Split at single spaces, so an entry can only be one word. Repeated entries do no harm, because
 * they end up in a set.
 */
const beings =
  'guy bloke lad lass fella gentleman kid man woman boy girl child baby person stranger friend brother sister mother father mum mom dad uncle aunt cousin grandmother grandfather grandma grandpa granny grandad wife husband son daughter boss teacher doctor nurse guard soldier captain king queen prince princess knight witch wizard monster dragon ghost demon devil angel god goblin troll vampire werewolf zombie robot alien thief thug villain hero policeman policewoman officer waiter neighbour neighbor lawyer priest dog cat horse bird fish wolf bear lion tiger mouse rat snake spider frog goat cow pig sheep chicken duck goose raven crow fox rabbit squirrel monkey elephant bee bug butterfly pony donkey kitten coach captain neighbour referee keeper goalkeeper driver conductor pianist baron countess duke duchess lord lady courtier musician singer dancer painter porter clerk student pilot sailor pirate butler maid chef judge mayor president ambassador patient corpse customer visitor guest soldier bishop monk nun gardener mechanic farmer fisherman postman milkman barber tailor hen ghosts crowd puppy parrot owl shark whale octopus unicorn dinosaur';

/**
 * Each piece but the last must end with a space, or its last word would fuse with the first word
 * of the next piece and both would be lost.
 */
const things =
  'sword knife gun pistol rifle axe bow arrow dagger spear hammer bat grenade bomb cannon crossbow club whip blade shield stick ' +
  'bread apple orange banana lemon cake pie pizza burger sandwich soup cheese egg meat steak rice pasta noodle salad biscuit cookie bun bap loaf croissant chocolate candy sweet potato tomato carrot onion honey butter jam sugar salt food meal lunch dinner breakfast supper snack coffee tea beer wine water milk juice whisky whiskey vodka rum lemonade cola soda drink ' +
  'phone camera laptop computer radio television tv book letter note paper map pen pencil notebook newspaper photo photograph picture painting postcard ticket passport envelope parcel package box bag sack suitcase basket bucket bottle glass cup mug plate bowl spoon fork pot pan kettle tin jar lamp lantern candle torch match lighter key lock chain rope string needle thread ring necklace crown coin money wallet purse watch clock umbrella hat cap coat jacket shirt dress skirt scarf glove boot shoe sock apron mask wig ball toy doll kite balloon guitar piano violin drum flute trumpet banjo harmonica poem song story joke ' +
  'door window wall floor ceiling roof room kitchen bathroom bedroom cellar attic stair staircase ladder lift elevator table chair desk bench stool bed sofa couch shelf cupboard drawer wardrobe mirror curtain carpet rug pillow blanket oven stove fridge sink bath toilet tap lightbulb switch button lever handle bell gate fence chimney fireplace counter bar till balcony corridor hall basement ' +
  'house home office school shop bakery pub hospital hotel castle palace tower church temple prison station bridge road street path square garden park forest wood tree branch leaf flower rose grass bush hill mountain cave rock stone river lake sea ocean beach island sky sun moon star cloud rain snow ice wind fire smoke mud sand dust boat ship ferry car bus train taxi truck bike bicycle motorbike plane helicopter rocket spaceship cart carriage sledge wheel engine oar anchor sail net trap cage hole well grave statue sign flag ' +
  'hand arm leg foot head face nose ear eye mouth hair beard tooth finger knee shoulder heart tail wing horn ' +
  'weather war love life death world future past truth music politics football religion money happiness god magic silence noise secret plan name question answer promise bet deal speech lie wish dream idea job film movie game homework cold ' +
  'clipboard form badge contract bill receipt list diary recipe potion spell wand staff orb gem diamond ruby gold silver treasure chest skull bone feather egg tape marker scroll seed shovel spade saw drill screwdriver wrench nail crowbar broom mop towel soap brush comb perfume medicine pill bandage cigarette pipe cigar skateboard scooter trombone kazoo accordion';

const animate = new Set(beings.split(' '));
/**
 * Living beings are nouns too, so a word added to the beings needs no second entry among the
 * things.
 */
const known = new Set([...things.split(' '), ...animate]);

const nounsWithoutArticle = new Set(
  'bread toast cheese meat steak rice pasta salad chocolate candy honey butter jam sugar salt food lunch dinner breakfast supper coffee tea beer wine water milk juice whisky whiskey vodka rum lemonade cola soda money gold silver paper tape soap cotton wool gum flour oil petrol ink glue grass hay straw pepper spinach string medicine treasure football music weather war love life death happiness religion magic snow ice fire smoke mud sand dust pizza cake soup'.split(
    ' ',
  ),
);

export const isNoun = (word: string) => known.has(word);
export const isMassNoun = (noun: string) => nounsWithoutArticle.has(noun);
/**
 * Allows a plain plural, unlike the exact lookup in the sets: "dogs" is an animal here, but
 * neither isNoun nor isLivingBeing knows it. The pattern is also independent of the list of
 * beings, so a new animal has to be added to both.
 */
const animals =
  /^(?:dog|cat|horse|bird|fish|wolf|bear|lion|tiger|mouse|rat|snake|spider|frog|goat|cow|pig|sheep|chicken|duck|goose|geese|raven|crow|fox|rabbit|squirrel|monkey|elephant|bee|bug|butterfly|pony|donkey|kitten|hen|puppy|parrot|owl|shark|whale|octopus|swan|moth|beetle)s?$/;

export const isAnimal = (noun: string) => animals.test(noun);

export const isLivingBeing = (noun: string) => animate.has(noun);

interface Thing {
  noun: string;
  /** The thing as the narration names it: "the lamp", "your phone". */
  thing: string;
  /** As the player wrote it: "a lamp". */
  said: string;
}

/** Nouns that only complete a verb and are no things: "I take a step" has no object. */
const hollow = new Set(
  'step look breath seat nap bite sip break rest moment glance way part time turn side minute second bit lot kind sort thing nearest word'.split(
    ' ',
  ),
);

/**
 * Possessives and pointing words count as articles here, because they announce a noun just as
 * well. "his", "her" and "their" are left out, since a thing of theirs must not be taken for "the"
 * thing.
 */
const articles = new Set('a an the my our this that some your one another'.split(' '));
const wordsAfterNounPhrase =
  /^(?:and|or|but|with|to|from|in|on|at|into|onto|out|over|under|off|of|for|before|behind|until|till|while|so|then|as|by|near|next|through|across|around|round|about|against|between|is|was|has|that|which|who|i|you|he|she|they|we|it|because|when|if|again|instead|please|too|there|here|now|back|away|down|up|him|her|them|me)$/;

/**
 * Returns the first thing named in a sentence, if it is reliable: an article or "my", adjectives, and a noun from the
 * list or from the story.
 */
export function findFirstMentionedThing(
  words: readonly string[],
  isOfStory: (word: string) => boolean = () => false,
): Thing | undefined {
  const isNoun = (word: string) => !hollow.has(word) && (known.has(word) || isOfStory(word));
  for (let at = 0; at < words.length; at++) {
    const article = articles.has(words[at]!) ? words[at]! : undefined;
    if (!article && !nounsWithoutArticle.has(words[at]!)) continue;
    // Index of the last noun found so far. It stays equal to "at" until a later noun turns up.
    let last = at;
    // After an article the search starts at the next word, but a mass noun may itself be the noun
    // sought.
    const from = article ? at + 1 : at;
    // Looks at four words at most and keeps the last noun of an unbroken row. In "a small brass
    // lamp" the unknown words "small" and "brass" are passed over before "lamp" is found. In
    // "bread knife" the second noun replaces the first, so the thing is a knife.
    for (let next = from; next < words.length && next < from + 4 && !wordsAfterNounPhrase.test(words[next]!); next++)
      if (isNoun(words[next]!)) last = next;
      // In "My dog died last week" the phrase ends with "dog".
      else if (last > at || isNoun(words[at]!)) break;
    // An article without a noun in reach, as in "the way to", only ends this attempt. The outer
    // loop goes on with the next word.
    if (article && last === at) continue;
    // Things of other owners are left out: "my mother's face" is not "your face".
    if (words.slice(at, last).some(word => word.endsWith("'s"))) continue;
    const noun = words[last]!;
    // Undefined when the phrase opens the sentence, and then nothing can speak against it.
    const before = words[at - 1];
    // Only things with an article or "my" count: "her hand" and "Ilse's lamp" are not "the hand" and "the lamp", and
    // "two coins" is a plural.
    if (!article && before && /^(?:his|her|their|its|\w+'s?|two|three|four|five|ten|many|all|few)$/.test(before))
      continue;
    const own = article === 'my' || article === 'our';
    // Adjectives are dropped, and the player's "my" is turned round for the narration: "my old
    // phone" gives "your phone". Other articles, "your" among them, give "the".
    const thing = `${own ? 'your' : 'the'} ${noun}`;
    const isNew = article && /^(?:an?|one|another)$/.test(article);
    // Keeps the difference between new and known things: "some bread" stays "some bread", while
    // "this lamp" becomes "the lamp". Without an article the bare noun is returned, so "water" has
    // the thing "the water" and is said as "water".
    const asSaid = isNew ? addIndefiniteArticle(noun) : article === 'some' ? `some ${noun}` : thing;
    return { noun, thing, said: article ? asSaid : noun };
  }
  return undefined;
}
