/*
 * Turns a free-text wish into a title, a chorus hook, fact sentences, names, an age and pronouns.
 * subjectOf takes the parts that readWish found, gives names typed small their capitals, lets a
 * singer speak for one of a couple, and has tellingOf read the parts by their grammar. tellingOf
 * tries sentence shapes in a fixed order, down to a bare name, and proposes titles with the best
 * first. subjectOf then settles on one hook and gathers the facts. Nothing is kept between calls;
 * the word lists and patterns are only read.
 */
import { saidToYou } from './details';
import { isKnown } from './topics';
import { readWish } from './wish';

/** Who is meant by "he": as songs speak of them. */
export interface Pronouns {
  /**
   * The keys are roles, not values: for a plural subject `he` holds "they", `him` "them" and `his`
   * "their", so a line can be filled in without asking who is meant.
   */
  he: string;
  him: string;
  his: string;
}

/** What a song is to be about, as far as its description says. */
export interface Subject {
  /** What it is called, and how that is sung. */
  title: string;
  /**
   * The title is this same text with a title's capitals, so the two can't drift apart.
   */
  hook: string;
  /** Lines that say it in the words of whoever asked: "My daughter Mia lost her first tooth". */
  facts: string[];
  /** "the lighthouse keeper", as it stands within a line. */
  it?: string;
  /** "missing the last bus home" */
  doing?: string;
  /** For whom it is: "Nora". */
  name?: string;
  /** How old they become. */
  age?: string;
  /** "Julia and Tom" */
  pair?: string;
  /** "thirty", where something has lasted for so many years. */
  years?: string;
  /**
   * Where the first part is a deed, "missing the last bus home", these are "I", "me" and "my",
   * since the singer does it.
   */
  pronouns: Pronouns;
  /** Whatever else it is about, that nothing is said of: "the moon", "a sleepy bear". */
  others: string[];
  /** All that is told, without any music, and what kind of song it is beside that. */
  about: string;
  kind: string;
}

/**
 * The patterns kept at this level have no g flag. With one, test and exec would remember a
 * position and give different answers for the same text on a later call.
 */
const DETERMINERS =
  /^(?:an?|the|my|your|our|his|her|their|its|two|three|four|five|six|seven|ten|some|these|those|every|all|both|many)$/i;
/**
 * Words that end like a deed and aren't one. Without "morning" here, "Monday morning" would be
 * read as Monday doing something.
 */
const NO_DEED =
  /^(?:morning|evening|wedding|king|ring|spring|string|thing|nothing|something|everything|anything|ceiling|building|wing|feeling|darling|sibling|during|amazing|boring)$/i;
/**
 * Here the first word belongs to the thing: "parking ticket" is a name, while "parking the car" is
 * a deed. It is matched against the text from the -ing word onwards, so that word has to come
 * first.
 */
const COMPOUND =
  /^(?:parking|shopping|washing|dining|living|sleeping|shooting|flying|falling|driving|chewing|vending) (?:tickets?|lots?|malls?|lists?|machines?|rooms?|bags?|stars?|saucers?|leaves|licen[cs]es?|gum|fines?)\b/i;
/**
 * An -ing word right after one of these is taken as part of a name, as in "old fishing boat". The
 * endings catch adjectives that aren't listed, such as "famous" or "sleepless".
 */
const ADJECTIVE =
  /^(?:old|new|big|small|red|blue|green|black|white|little|tiny|last|first|broken|wooden|golden|frozen|best|bad|good|great|giant|huge|magic|lost|\p{L}+(?:ful|ous|less|ish|ive|ly|ble))$/iu;
/**
 * At least two letters must stand before "ing", so "sing" and "bring" are treated differently: the
 * first is too short, the second is ruled out by the list.
 */
const isDeed = (word = '') => /^\p{L}{2,}ing$/iu.test(word) && !NO_DEED.test(word);

const HELPING =
  "is are was were has have had can can't cannot could couldn't will won't would wouldn't should must may might does did do don't doesn't didn't isn't aren't wasn't weren't hasn't haven't never always keeps kept still just finally nearly almost";
const DOING =
  'ask bake bark become begin believe bite blow break bring build burn buy call carry catch change chase clean climb collect come complain cook count crash cry dance destroy die dig dream drink drive drop eat escape explode fail fall feel fight find fly follow forget give go grow guard hate have help hide hunt jump keep kick kill kiss know laugh leave lie like listen live look lose love make marry meet miss move need open paint play pretend propose pull push rain read refuse remember retire return ride rob run save say scare search see sell send shout sing sit sleep smell smile snore speak spend stand stare steal stop swim take talk teach tell think throw travel try turn visit wait wake walk want watch wear win wish work write yell';
const PAST =
  'ate became began bit blew broke brought built bought came caught chose cut drank drove fell felt fought found flew forgot gave got grew hid hurt kept knew lost made met ran read rode said sang sat saw sold sent slept spent spoke stole stood swam taught thought threw told took went wept won wore woke wrote left';
/**
 * Forms that can be the verb of a sentence as they stand. The s and ed forms are built from the
 * plain verbs: "carry" gives "carries" and "carried", "watch" gives "watches" and "watched",
 * "bake" gives "bakes" and "baked". Irregular pasts have to be listed in PAST.
 */
const finite = new Set([
  ...HELPING.split(' '),
  ...PAST.split(' '),
  ...DOING.split(' ').flatMap(verb => {
    const stem = verb.replace(/e$/, '');
    const ies = /[^aeiou]y$/.test(verb) ? verb.slice(0, -1) : '';
    return ies
      ? [`${ies}ies`, `${ies}ied`]
      : [/(?:[sxz]|ch|sh|go)$/.test(verb) ? `${verb}es` : `${verb}s`, `${stem}ed`];
  }),
]);
/**
 * Plain forms are kept apart because many are nouns too, like "dream" or "call". tellingOf takes
 * them for verbs only after a plural or after two joined names.
 */
const bases = new Set(DOING.split(' '));
const PRONOUN = /^(?:I|we|you|they|he|she|it|everyone|everybody|nobody|somebody|someone)$/i;

const SHE =
  /\b(?:she|her|daughters?|mothers?|mum|mom|mama|sisters?|wife|grandma|grandmother|granny|nana|girl|woman|queen|witch|lady|aunt|auntie|girlfriend|landlady|bride|princess|niece|mermaid|goddess|waitress)\b/i;
const HE =
  /\b(?:he|his|him|sons?|fathers?|dad|papa|daddy|brothers?|husband|grandpa|grandfather|grandad|boy|man|king|knight|uncle|boyfriend|landlord|boss|neighbou?r|ex|prince|cowboy|nephew|captain|pirate|wizard|fisherman|sailor|dragon|dog|cat|goat|parrot|bear|rooster|groom|giraffe|ant|lion|tiger|monkey|crocodile|camel|kangaroo|koala|panda|penguin|elephant|donkey|horse|pig|fox|wolf|owl|crow|shark|whale|octopus|crab|snail|worm|frog|rabbit|squirrel|hedgehog|raccoon|hamster|mouse|robot|ghost|skeleton|monster|giant|snowman|vampire|satellite)\b/i;
/**
 * Asked before SHE and HE, which know some plurals as well: "my sisters" would otherwise become
 * "she".
 */
const THEY =
  /\b(?:two|three|four|five|people|children|kids|friends|sisters|brothers|twins|parents|grandparents|we|our)\b/i;

function pronounsOf(subject: string, about: string): Pronouns {
  const read = (text: string) => (SHE.test(text) ? 'she' : HE.test(text) ? 'he' : null);
  const they = { he: 'they', him: 'them', his: 'their' };
  const it = { he: 'it', him: 'it', his: 'its' };
  if (/^(?:I|I'm|we)\b/.test(subject))
    return /^we/i.test(subject) ? { he: 'we', him: 'us', his: 'our' } : { he: 'I', him: 'me', his: 'my' };
  if (THEY.test(subject)) return they;
  // The first pronoun in the whole text outranks the noun: a dragon alone is "he", but with "she
  // sleeps all day" told of it, it is "she". An empty match reads as null and leaves the choice to
  // the subject.
  const own = about.match(/\b(?:he|she|his|her|him)\b/i)?.[0] ?? '';
  const sex = read(own) ?? read(subject);
  // With neither a pronoun nor a known noun, "who" still shows that a person is meant. "The
  // lighthouse keeper" becomes "he"; "the painters" becomes "they", because the word after the
  // article ends in s. Without "who" it is a thing.
  return sex === 'she'
    ? { he: 'she', him: 'her', his: 'her' }
    : sex === 'he'
      ? { he: 'he', him: 'him', his: 'his' }
      : /\bwho\b/.test(about)
        ? // One person is no "they" in a song.
          /^(?:the|an?) (?!\S+s\b)/i.test(subject)
          ? { he: 'he', him: 'him', his: 'his' }
          : they
        : it;
}

const wordsOf = (text: string) => text.split(' ').filter(Boolean);
const isOne = (name: string) => /^an?\b/i.test(name);
/**
 * A final s counts as a plural unless s, an apostrophe, i or u comes before it, which keeps out
 * "glass", "Mia's", "Paris" and "bus".
 */
const isMany = (name: string) =>
  /^(?:two|three|four|five|six|seven|ten|some|these|those|all|both|many)\b/i.test(name) ||
  (/[^s'iu]s$/i.test(name) && !/\b(?:an?|is)\b/i.test(name));
const definite = (name: string) => name.replace(/^an? /i, 'the ');
const CAPITAL = /^(?:I|I'\w+|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)days?|Christmas|Halloween)$/;
/** As it stands within a line: names keep their capitals. */
export const lowered = (text: string, names = '') => {
  const [first = ''] = wordsOf(text);
  // `names` may be a list parted by spaces or commas, and the possessive counts too: with "Nora"
  // given, "Nora's garden" keeps its capital. A determiner is never taken for a name.
  const isName =
    CAPITAL.test(first) ||
    (!DETERMINERS.test(first) && names.split(/[ ,]+/).some(name => name === first || `${name}'s` === first));
  return isName ? text : text.charAt(0).toLowerCase() + text.slice(1);
};

/** What was written with a capital keeps it, but for the small words that began it. */
const inLine = (text: string) =>
  DETERMINERS.test(wordsOf(text)[0] ?? '') || isDeed(wordsOf(text)[0]) ? lowered(text) : text;

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const JOINT =
  /^(?:in|on|at|under|without|with|near|by|inside|behind|from|for|after|before|across|through|over|to|of|since|when|while|because|again|until|and|but)$/i;
/** Without where, when and with whom. */
function shortOf(text: string, least = 2) {
  const words = wordsOf(text);
  // Cuts at the first joint that has at least `least` words before it and something after it.
  // "Missing the last bus home in the rain" becomes "Missing the last bus home". "Of" and "to"
  // don't cut, as what follows them usually completes the name.
  const at = words.findIndex(
    (word, i) => i >= least && i < words.length - 1 && JOINT.test(word) && !/^(?:of|to)$/.test(word),
  );
  return at < 0 ? text : words.slice(0, at).join(' ');
}

/** As much of it as a title can hold, without where, when and with whom. */
function fittedTo(text: string) {
  let fitted = text;
  while (!isTitle(fitted)) {
    const shorter = wordsOf(fitted);
    // Cuts from the end, unlike shortOf, so as much as possible is kept. "Leo finds an old map in
    // the attic under a broken clock" has twelve words; cutting at "under" leaves eight, which
    // fits. Each round is shorter than the last, so the loop ends.
    const at = shorter.findLastIndex((word, i) => i > 1 && JOINT.test(word));
    // With no joint left to cut at, the whole text comes back, still too long. Callers offer it as
    // a title anyway, and subjectOf passes over what doesn't fit.
    if (at < 0) return text;
    fitted = shorter.slice(0, at).join(' ');
  }
  return fitted;
}
const isTitle = (text: string) => wordsOf(text).length <= WORDS_OF_TITLE && text.length <= LETTERS_OF_TITLE;

/**
 * What tellingOf makes of one part. subjectOf gathers facts and titles from many of these, but
 * takes `it` and `doing` from the first alone.
 */
interface Telling {
  /** "the man", "my daughter Mia" */
  it?: string;
  facts: string[];
  doing?: string;
  /** Whether the facts are only a name for something, and nothing is said of it. */
  isBare?: boolean;
  /** What could stand above the song, the best first. */
  titles: string[];
}

/** "Loving you" is what nobody says of themselves. */
const STATES = new Map(
  Object.entries({
    loving: 'I love',
    hating: 'I hate',
    wanting: 'I want',
    needing: 'I need',
    knowing: 'I know',
    having: "I've got",
    being: "I'm",
    missing: "I'm missing",
  }),
);

/** "Turns 30 and loves cheese" says two things. */
function eachOf(said: string) {
  const words = wordsOf(said);
  // An "and" divides only where a verb or a subject pronoun follows, so "salt and pepper" stays
  // whole. There is one cut at most: a further "and" stays in the second piece.
  const at = words.findIndex(
    (word, i) =>
      i > 0 &&
      (word === 'and' || word === 'but') &&
      (finite.has(words[i + 1]?.toLowerCase() ?? '') || /^(?:I|we|he|she|they)$/.test(words[i + 1] ?? '')),
  );
  return at < 0 ? [said] : [words.slice(0, at).join(' '), words.slice(at + 1).join(' ')];
}

const WHEN = /^the (?:night|day|time|morning|evening|summer|year|moment) (?=(?:I|my|we|our|you|he|she|they)\b)/i;

/** Reads one thing that is told. */
function tellingOf(text: string): Telling {
  // The opening is set aside and the rest read as its own sentence. "The night we met" gives the
  // fact "we met" and puts "The night we met" before the other titles.
  const when = WHEN.exec(text)?.[0];
  if (when) {
    const told = tellingOf(text.slice(when.length));
    return { ...told, titles: [`${capital(when)}${eachOf(text.slice(when.length))[0]}`, ...told.titles] };
  }
  const words = wordsOf(text);
  const lower = words.map(word => word.toLowerCase());
  const from = (i: number) => words.slice(i).join(' ');
  const till = (i: number) => words.slice(0, i).join(' ');
  const isLeft = /^(?:never|always|still|finally|not)$/i.test(words[0]!) && isDeed(words[1]);
  if (isLeft) return { doing: inLine(text), facts: [`I'm ${lowered(text)}`], titles: [text] };
  if (isDeed(words[0]) && !COMPOUND.test(text)) {
    const doing = inLine(text).replace(/\byour\b/g, 'my');
    const [first = '', ...rest] = wordsOf(doing);
    const isMissed = first === 'missing' && /^(?:you|him|her|my|home|someone)\b/.test(rest.join(' '));
    const fact = /^growing up\b/.test(doing)
      ? doing.replace('growing', 'I was growing')
      : `${isMissed ? 'I miss' : (STATES.get(first) ?? `I'm ${first}`)} ${rest.join(' ')}`.trim();
    return {
      doing,
      facts: eachOf(fact),
      titles: [doing, shortOf(doing)].map(one => capital(one.replace(/^being /, ''))),
    };
  }
  // A relative word at the very start introduces nobody, so it must come later, and something has
  // to follow it.
  const who = lower.findIndex((word, i) => i > 0 && /^(?:who|whose|which|that|where)$/.test(word));
  if (who > 0 && words[who + 1]) {
    const name = till(who);
    const said = from(who + 1);
    const it = inLine(definite(name));
    const whole = `${definite(name)} ${from(who)}`;
    if (lower[who] === 'whose') {
      // Splits what is owned from what it does: "a girl whose shadow ran away" gives the title
      // "The shadow that ran away". The search starts two words after "whose", so that the thing
      // has a name; with no verb found, the whole text is used.
      const verb = lower.findIndex((word, i) => i > who + 1 && finite.has(word));
      const thing = verb > 0 ? `The ${words.slice(who + 1, verb).join(' ')} that ${from(verb)}` : whole;
      return {
        it,
        facts: [isOne(name) ? `There's ${inLine(name)} whose ${said}` : `${name}, whose ${said}`],
        titles: [thing, definite(name)],
      };
    }
    // "The song that we danced to" says nothing of itself.
    if (PRONOUN.test(words[who + 1]!) || DETERMINERS.test(words[who + 1]!))
      return {
        it: inLine(definite(name)),
        facts: isOne(name) ? [`There's ${inLine(text)}`] : [],
        titles: [whole, definite(name)],
      };
    const [first = '', ...more] = eachOf(said);
    // "My daughter Mia who lost her first tooth" gives "first tooth" here and "Mia" as the person
    // below, and so the title "Mia's first tooth". It matches only if what is owned ends the
    // sentence within three words.
    const own = /^(?:lost|got|found|broke|built|made|has|took|won|wrote) (?:her|his|their) ((?:\S+ ?){1,3})$/.exec(
      said,
    )?.[1];
    // Two people joined by "and" have no single name; the last one alone would be given what both
    // did.
    const person = / and /.test(name) ? undefined : /(?:(?:Mrs?|Ms|Miss|Dr) )?\p{Lu}\p{Ll}+$/u.exec(name)?.[0];
    const away = /\b((?:across|beyond|under|over|through|behind|beneath|between|against|in love with) .+)$/.exec(
      said,
    )?.[1];
    const plain = /^(?:is|are|was|were) (.+)$/.exec(said)?.[1];
    // "A robot who is afraid of water" becomes "There's a robot who's afraid of water". What isn't
    // "a" or "an" drops the "who" and becomes a plain sentence: "my daughter Mia lost her first
    // tooth".
    const start = isOne(name)
      ? `There's ${inLine(name)} ${lower[who]} ${first}`.replace(/ (who|that) is /, " $1's ")
      : `${name} ${first}`;
    // The order of the titles matters: subjectOf takes the first that fits. Those with a person's
    // name lead, and the bare name closes the list as the last resort.
    return {
      it,
      facts: [start, ...more.map(one => `${person ?? definite(name)} ${one}`)],
      titles: [
        ...(own && person ? [`${person}'s ${own}`] : []),
        ...(person && !/^(?:is|was|has)\b/.test(first) ? [`${person} ${first}`, fittedTo(`${person} ${first}`)] : []),
        ...(/^(?:my|our)\b/i.test(name) ? [fittedTo(`${name} ${first}`)] : []),
        whole,
        ...(plain && !person ? [plain] : []),
        ...(away ? [away] : []),
        ...(isOne(name) ? [] : [`${name} ${shortOf(first)}`]),
        ...(/ (?:of|about) /.test(first) ? [`${definite(name)} who ${first.split(/ (?:of|about) /)[0]}`] : []),
        ...(isOne(name) ? [`${definite(name)} who ${shortOf(first, 1)}`] : []),
        definite(name),
      ],
    };
  }
  // "A dog waiting" does it; "an old fishing boat" and "my wife's cooking" don't.
  const deed = lower.findIndex(
    (word, i) =>
      i > 0 &&
      isDeed(word) &&
      !DETERMINERS.test(lower[i - 1]!) &&
      !ADJECTIVE.test(lower[i - 1]!) &&
      !/'s /.test(till(i + 1)) &&
      !COMPOUND.test(from(i)),
  );
  // After a pronoun the next word is taken as the verb. Otherwise it must be a finite form that
  // follows no determiner and no word like "before" or "when". "Left" needs a fitting word after
  // it, so "one cookie left" has no verb. Plain forms count in "cats sleep" or "Mia and Tom
  // dance".
  const verb =
    PRONOUN.test(words[0]!) || /^I'(?:m|ve|ll|d)$/.test(words[0]!)
      ? 1
      : lower.findIndex(
          (word, i) =>
            (i > (DETERMINERS.test(lower[0]!) ? 1 : 0) &&
              finite.has(word) &&
              !DETERMINERS.test(lower[i - 1]!) &&
              !lower.slice(0, i).some(one => /^(?:before|after|when|until|while|because|since)$/.test(one)) &&
              !(word === 'left' && !/^(?:me|us|him|her|the|my|for|home|town|without)$/.test(lower[i + 1] ?? ''))) ||
            (bases.has(word) && (i === 1 ? /[^s]s$/.test(lower[0]!) : i > 2 && lower.slice(0, i - 1).includes('and'))),
        );
  // Whichever comes first decides: in "my dog keeps barking" the verb "keeps" wins over the deed.
  // The length check is for a pronoun on its own, where index 1 lies past the end.
  if (verb > 0 && verb < words.length && (deed < 0 || verb < deed)) {
    const name = till(verb);
    // The comparison makes the better title: "my cat is smarter than me" offers "smarter than me"
    // first.
    const better =
      /\b(?:is|are|was) ((?:better|bigger|older|louder|smarter|worse|more \S+|faster|stronger) than .+)$/.exec(
        text,
      )?.[1];
    // The second half gets its subject back unless it brings a pronoun: "Mia turns 7 and loves
    // cheese" gives "Mia turns 7" and "Mia loves cheese".
    return {
      it: inLine(definite(name)),
      facts: eachOf(text).map((one, i) => (i && !PRONOUN.test(wordsOf(one)[0]!) ? `${name} ${one}` : one)),
      titles: [...(better ? [better] : []), text, ...(PRONOUN.test(name) ? [from(verb)] : [name])],
    };
  }
  if (deed > 0) {
    const name = till(deed);
    // Puts in the verb that was left out: "two frogs singing" becomes "two frogs are singing",
    // while "a dog waiting" becomes "There's a dog waiting".
    const fact = isOne(name)
      ? `There's ${inLine(text)}`
      : `${name} ${isMany(name) || / and /.test(name) ? 'are' : 'is'} ${from(deed)}`;
    return { it: inLine(definite(name)), facts: [fact], titles: [definite(text), from(deed), definite(name)] };
  }
  // "Monday morning and cold coffee" is a line already.
  if (lower.includes('and')) {
    // Both articles change together: "a storm and a boat" is titled "the storm and the boat", with
    // "the storm" as the shorter choice.
    const all = definite(text).replace(/ and an? /g, ' and the ');
    return {
      isBare: true,
      facts: [isOne(text) ? `There's ${inLine(text)}` : text],
      titles: [all, all.split(' and ')[0]!],
    };
  }
  const short = shortOf(text);
  // "My brother Leo before his match": it is his, and soon.
  const [, whose, own] = /^(.+?) (?:before|for|at|on|after) ((?:his|her|their) .+)$/i.exec(text) ?? [];
  if (whose && own && /\p{Lu}\p{Ll}+$/u.test(whose))
    return { it: inLine(definite(whose)), facts: [`${whose} has ${own}`], titles: [definite(whose)] };
  // Nothing was said of it, so it is marked bare and subjectOf can drop it beside parts that tell
  // more. "A cat in the rain" still makes a line, "There's a cat in the rain"; "a cat" alone stays
  // as it is.
  return {
    it: inLine(definite(short)),
    isBare: true,
    facts: [isOne(text) && short !== text && !/'s /.test(text) ? `There's ${inLine(text)}` : text],
    titles: [definite(text), definite(short)],
  };
}

const SMALL = /^(?:a|an|the|of|in|on|at|to|for|and|or|by)$/;
/**
 * Eight words and 44 characters; isTitle asks for both. It may stand above this line because
 * nothing calls it while the module loads.
 */
const [WORDS_OF_TITLE, LETTERS_OF_TITLE] = [8, 44];

/** A text as a title is written. */
export const titleOf = (text: string) =>
  wordsOf(text)
    .map((word, i, all) =>
      (i && SMALL.test(word)) || (/^\d+$/.test(all[i - 1] ?? '') && word.length < 3)
        ? word
        : word.charAt(0).toUpperCase() + word.slice(1),
    )
    .join(' ');

const RELATIONS =
  'daughter son wife husband sister brother friend mother father mum mom dad grandma grandpa granny grandmother grandfather uncle aunt baby dog cat horse puppy kitten rabbit hamster parrot boyfriend girlfriend nephew niece teacher boss neighbour neighbor little girl boy';
/**
 * A word of three to twelve small letters after a relation may be a name, but only at the end or
 * before "who", "whose", "turns" or "is": "my daughter mia turns 7".
 */
const TYPED_SMALL = new RegExp(
  `\\b(?:my|our|her|his|for|to) (?:${RELATIONS.replaceAll(' ', '|')}) (\\p{Ll}{3,12})(?= (?:who|whose|turns|is)\\b|$)`,
  'u',
);
const NO_NAME =
  /^(?:I|I'm|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)days?|Christmas|Halloween|January|February|March|April|June|July|August|September|October|November|December)$/;
const RELATIVE = /\b(?:mum|mom|dad|grandma|grandpa|granny|nana|papa|mama|daddy)\b/i;
const PAIR =
  /\b((?:Grandma |Grandpa |Aunt |Uncle )?\p{Lu}\p{Ll}+) and (?:(?:her|his|their) \p{Ll}+ )?((?:Grandma |Grandpa |Aunt |Uncle )?\p{Lu}\p{Ll}+)\b/u;

/** Names that were typed without a capital get theirs. */
function withNames(text: string) {
  const small = TYPED_SMALL.exec(text)?.[1];
  // The pattern also catches ordinary words, so verbs, common endings and a few listed words are
  // refused. Otherwise "our dog barks" would gain somebody called Barks.
  if (
    !small ||
    finite.has(small) ||
    bases.has(small) ||
    /(?:ing|ed|ly|s)$/.test(small) ||
    /^(?:and|who|from|with|alone|song|home|love|day|voice|party|away)$/.test(small)
  )
    return text;
  return text
    .split(' ')
    .map(word => (word === small ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join(' ');
}

/** After these, a capital is a place's, or a make's. */
const NO_NAME_AFTER =
  /^(?:in|to|from|at|near|of|through|across|over|an?|the|old|new|and|beyond|around|visit|visiting)$/i;

/** Somebody's name: "for Nora", "my daughter Mia". */
function nameIn(text: string) {
  const words = wordsOf(text);
  // A capital at the very start proves little, as any sentence has one. There it counts only if
  // the word stands alone or is followed by one like "who", "and" or "turns".
  const isName = (word: string, i: number) =>
    /^\p{Lu}\p{Ll}[\p{L}'-]*$/u.test(word) &&
    !NO_NAME.test(word) &&
    !RELATIVE.test(word) &&
    (i ? !NO_NAME_AFTER.test(words[i - 1]!) : !words[1] || /^(?:who|whose|and|is|turns|has)$/.test(words[1]));
  const at = words.findIndex(isName);
  if (at < 0) return undefined;
  // A form of address takes the next word with it, so "my teacher Mr Fox" gives "Mr Fox".
  // Otherwise the possessive goes: "Mia's" gives "Mia".
  return /^(?:Mrs?|Ms|Dr|Miss)$/.test(words[at]!) ? words.slice(at, at + 2).join(' ') : words[at]!.replace(/'s$/, '');
}

const OCCASION = /^(?:the |my |our )?(?:break-?up|heartbreak|love|divorce|separation|friendship)$/i;
const ABOUT_TWO = /\b(?:break-?up|heart ?br\w+|love|ballad|divorce|wedding|ex)\b/i;
const MALE = /\b(?:male|man'?s?|deep) (?:voice|vocals?|singer)\b/i;

/** Who sings of two sings of themselves: "she still has his hoodie" is "I still have your hoodie". */
function asSung(part: string, description: string) {
  const [, who = '', said = ''] = /^(she|he) (.+)$/i.exec(part) ?? [];
  const isHer = who.toLowerCase() === 'she';
  const other = isHer ? /\b(?:his|him|he)\b/i : /\b(?:her|she)\b/i;
  // The part stays as it was unless the wish is about a couple and the part speaks of the other
  // one too; "she dances alone" has nobody to be "you".
  if (!who || !ABOUT_TWO.test(description) || !other.test(said)) return part;
  // The singer is taken to be the woman unless a male voice is asked for. With one, "she still has
  // his hoodie" turns round and becomes "you still have my hoodie".
  const isMine = isHer !== MALE.test(description);
  const [mine, yours] = isMine ? ['my', 'your'] : ['your', 'my'];
  const theirs = isHer ? /\bhis\b/gi : /\bher(?= \p{L})/giu;
  const whom = isHer ? /\bhim\b/gi : /\bher\b/gi;
  const own = isHer ? /\bher(?= \p{L})/giu : /\bhis\b/gi;
  // The marks hold the places until saidToYou has run, so it can't touch the pronouns put in
  // afterwards. The possessive goes before the object because "her" serves as both, and a word
  // after it is what tells them apart.
  const marked = said.replace(own, '⟦own⟧').replace(theirs, '⟦theirs⟧').replace(whom, '⟦whom⟧');
  return `${isMine ? 'I' : 'you'} ${saidToYou(marked)}`
    .replace(/\bI are\b/, "I'm")
    .replaceAll('⟦own⟧', () => mine)
    .replaceAll('⟦theirs⟧', () => yours)
    .replaceAll('⟦whom⟧', isMine ? 'you' : 'me');
}

/** Finds what there is to sing about in what somebody wants. `elsewhere` is sung of where they name nothing. */
export function subjectOf(description: string, elsewhere = ''): Subject {
  const wish = readWish(description);
  const isLullaby = /\blullab(?:y|ies)\b/i.test(description);
  const kind = `${wish.kind}${isLullaby ? ' lullaby' : ''}`.trim();
  // "Lost umbrella song" says what it is about, and "groovy song" doesn't.
  const meant = isKnown(wish.kind) && !/^\p{L}+$/u.test(wish.kind) ? wish.kind : elsewhere;
  // Capitals are restored before asSung and before names are looked for, since nameIn sees only
  // capitalised words.
  const told = (wish.told.length ? wish.told : [meant])
    .filter(Boolean)
    .map(withNames)
    .map(part => asSung(part, description));
  const about = told.join(' . ');
  // Later parts of a single word are dropped, though they remain in `about`. From here on an index
  // into `tellings` belongs to `parts`, not to `told`.
  const parts = told.filter(text => wordsOf(text).length > 1 || text === told[0]);
  const tellings = parts.map(tellingOf);
  const [first] = tellings;
  // A name in the fallback text is nobody the wish speaks of, so it isn't used.
  const name = wish.told.length ? told.map(nameIn).find(Boolean) : undefined;
  const pair = PAIR.exec(told.join(' . '))?.slice(1).join(' and ');
  const isBirthday = /\bbirthday\b|\bturn(?:s|ing) \d/i.test(`${about} ${kind}`);
  const relative = RELATIVE.exec(about)?.[0];
  const sleeper = /^(?:an?|the) (?:baby|little|small|tiny|sleepy) (\p{Ll}+)\b/u.exec(told[0] ?? '')?.[1];
  // A lullaby always has somebody to call: the pair, else the name, else "little bear" for "a
  // sleepy bear", else "little one".
  const called = (isLullaby && pair) || (name ?? (isLullaby ? `little ${sleeper ?? 'one'}` : undefined));
  // "A breakup" says less than what is left of it.
  const telling = tellings.filter(({ it, isBare }) => !(isBare && OCCASION.test(it ?? '')));
  const titles = (telling.length ? telling : tellings).flatMap(one => one.titles);
  // Titles that break off after a state, like "Leo is afraid", are passed over. If none fits, the
  // first four words of the best one serve; with no titles at all this is empty.
  const best =
    titles.find(one => isTitle(one) && !/\b(?:is|was|are) (?:afraid|scared|allergic|in love|tired)$/i.test(one)) ??
    wordsOf(titles[0] ?? '')
      .slice(0, 4)
      .join(' ');
  // Things that run or grow are excluded, so "my phone died" isn't treated as mourning.
  const isSad =
    !/\b(?:phone|car|battery|laptop|computer|plants?|engine)\b/i.test(first?.it ?? '') &&
    /\b(?:died|dead|passed away|funeral)\b/i.test(about);
  // The first match wins, so a proposal outranks a birthday and a birthday a lullaby. "My daughter
  // Mia turns 7" gives "Happy Birthday, Mia"; "my dad turns 60", with no name, gives "Happy
  // Birthday, Dad".
  const sung = /\bpropos(?:e|al|ing)\b/i.test(`${about} ${kind}`)
    ? `Marry me, ${name ?? 'my love'}`
    : isBirthday
      ? `Happy Birthday, ${name ?? (relative ? titleOf(relative.toLowerCase()) : 'My Dear')}`
      : isLullaby && wish.told.length
        ? `Sleep, ${called}`
        : pair && (first?.it === pair || /\b(?:wedding|anniversary|married)\b/i.test(`${about} ${kind}`))
          ? pair
          : (isSad && first?.it) || (name && titles.every(one => one.endsWith(name)) ? name : best);
  // "He cheated on me" is sung to his face.
  const toMe = /^(?:he|she) (.*\bme\b.*)$/i.exec(sung)?.[1];
  const hook = toMe ? `You ${saidToYou(toMe)}` : sung;
  // Among the facts, a part that only tells a name is dropped, and so is a bare one if it ends in
  // the name or another part says more. After the first part, "she loves cheese" becomes "Mia
  // loves cheese", but "he hurt me" keeps its pronoun.
  return {
    title: titleOf(hook),
    hook,
    facts: tellings.flatMap(({ facts, isBare }, i) =>
      // Whoever has a name is called by it.
      /^(?:her|his|their|the) name(?:['’]s| is)\b/i.test(parts[i]!)
        ? []
        : isBare &&
            ((name && !/ and /.test(parts[i]!) && parts[i]!.endsWith(name)) ||
              tellings.some(one => !one.isBare && one.facts.length))
          ? []
          : // "He starts school" is said of somebody who has a name.
            facts.map(fact =>
              i && (name ?? relative)
                ? fact.replace(/^(?:he|she) (?!\S+ me\b)/i, () => `${name ?? capital(relative!)} `)
                : fact,
            ),
    ),
    it: first?.it,
    doing: first?.doing,
    name: called,
    pair,
    age:
      /\b(?:turns?|turning|becomes?|is) (\d{1,3})\b/.exec(about)?.[1] ??
      /\b(\d{1,3})(?:st|nd|rd|th) b/.exec(about)?.[1],
    years: /\b(\d{1,2}|two|three|five|ten|fifteen|twenty|thirty|forty|fifty|sixty) years\b(?! old)/i.exec(about)?.[1],
    pronouns: pronounsOf(first?.doing ? 'I' : (first?.it ?? ''), about),
    others: tellings.flatMap(({ isBare }, i) =>
      isBare && !(name && parts[i]!.includes(name))
        ? parts[i]!.split(/,? and |, /).filter(one => /^(?:an?|the|my|her|his|two|three|four|five|some) /i.test(one))
        : [],
    ),
    about,
    kind,
  };
}
