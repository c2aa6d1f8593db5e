/*
 * Turns a table of animal and office scenes into readers, one for each row, by way of a single
 * function. A row says by patterns what the text must and must not contain, who plays which part,
 * and which verbs and things belong to the picture. The function tests the text first, then deals
 * out the parts in order: the main figures, the others, the tool, and last whatever is merely
 * drawn. Each step leaves out the ids taken before it, so the order matters. A new scene needs a
 * new row and no new code.
 */
import type { Named } from '../../../language/grammar/told';
import type { Hour } from '../../sets/set';
import { alive, besides, castOf, type Reader } from './reading';

/**
 * What animals are wished for again and again, by whom it is about and what it is about: strangers put that in any order and any
 * grammar, so its words only have to be there.
 */

interface Scenery {
  /**
   * Doesn't have to be unique: two rows share 'lecturing', one for anybody who gives a talk, the
   * other for animals in a meeting.
   */
  pose: string;
  /** Whose picture it is, by what they are, if it isn't anybody's: a cat in clothes is a cat. */
  who?: RegExp;
  /** All of this is told. */
  tells: readonly RegExp[];
  /** … and then it is about something else. */
  unless?: RegExp;
  /** Who else has a part in it, and what with. */
  to?: RegExp;
  /**
   * Gives a single tool, the first match that has no part yet. Further matches aren't lost, as
   * they are drawn with the things in has.
   */
  what?: RegExp;
  /** All that one sees them do there, and whatever is drawn there by itself. */
  does: RegExp;
  /**
   * Tested against a whole noun or name because the rows anchor it, unlike tells and unless, which
   * search the running text.
   */
  has: RegExp;
  /** Each of them is drawn there, and alike. */
  areKin?: boolean;
  place: string;
  /**
   * Without it the result has an undefined hour, as for the elephant in the lift.
   */
  hour?: Hour;
}

/**
 * "Catfolk" becomes "cat" here and so matches the same rows as a cat does.
 */
const kindOf = ({ noun }: Named) => noun.replace(/folk$/, '');
/**
 * Either the noun or the name may match. The patterns are created once and used for each reading,
 * so they must not have the g flag: test would then remember its last position and miss matches on
 * the next call.
 */
const isAny = (words: RegExp) => (one: Named) => words.test(kindOf(one)) || words.test(one.name);

/**
 * The outer call takes a row when the table is mapped, the inner one runs for each reading.
 * Nothing is written to the row, so a reader can be called any number of times.
 */
const reader =
  ({ pose, who, tells, unless, to, what, does, has, areKin, place, hour }: Scenery): Reader =>
  reading => {
    const { told, text } = reading;
    // All of tells have to match, in any order, while a single match of unless is enough to
    // decline. This comes before the cast is looked up, so a row that isn't meant costs just a few
    // searches.
    if (!tells.every(words => words.test(text)) || unless?.test(text)) return undefined;
    // A row may leave out to or what; that gives an empty list and not a match with everything.
    const idsFor = (words: RegExp | undefined) =>
      words
        ? castOf(
            reading,
            told.named.filter(isAny(words)).map(({ id }) => id),
          )
        : [];
    // There are two ways to cast. With who, all that match it are main figures and the others come
    // from to. Without it, the first living one is the main figure and the remaining ones are the
    // others: for a cat who gives a lecture to a dog, the cat is by and the dog is to, whatever
    // they are.
    const everybody = who ? [] : alive(reading);
    const by = who ? idsFor(who) : everybody.slice(0, 1);
    if (!by.length) return undefined;
    const others = (who ? idsFor(to) : everybody).filter(id => !by.includes(id));
    const [tool] = idsFor(what).filter(id => !by.includes(id) && !others.includes(id));
    // The tool and the kin are added to what is shown, even if has doesn't name them. A row with
    // areKin must also have who, since the exclamation mark merely silences the type check and a
    // missing pattern would fail at the first word.
    const seen = told.named.filter(
      one => isAny(has)(one) || (what && isAny(what)(one)) || (areKin && isAny(who!)(one)),
    );
    // Take a raccoon that pushes a shopping cart with a donut, all three being in the cast: the
    // raccoon is by, the donut is what, and the cart, found by has, is drawn. The donut is in seen
    // too and would be drawn a second time without the filter. The lists in by and to are cut to
    // five after that filter's ids are settled, so a sixth figure doesn't move into drawn.
    return {
      pose,
      by: by.slice(0, 5),
      to: others.slice(0, 5),
      what: tool,
      drawn: castOf(
        reading,
        seen.map(({ id }) => id),
      ).filter(id => !by.includes(id) && !others.includes(id) && id !== tool),
      shows: seen.map(({ id }) => id),
      events: besides(reading, [], does),
      place,
      hour,
      isFixed: true,
      isAlone: true,
      isWhole: true,
    };
  };

/**
 * Shared by several rows, so a beast added here can play in all of them. A row with a narrower
 * cast, such as the race or the elephants, has its own list.
 */
const BEASTS =
  /^(?:cat|kitten|tomcat|dog|puppy|corgi|pug|beagle|dachshund|terrier|poodle|spaniel|labrador|fox|wolf|bear|panda|raccoon|rabbit|bunny|hare|mouse|rat|lion|tiger|koala|pig|goat|cow|monkey|frog|toad|owl|duck|goose|raven|crow|penguin|otter|squirrel|hedgehog|hamster|sloth|turtle|tortoise|dinosaur|tyrannosaurus|crocodile|shark|octopus|horse|pony|donkey|giraffe|hippo|badger|sheep|lamb|pigeon|parrot|chicken|elephant|capybara|seal|deer|swan|seagull|llama|zebra)$/;

/**
 * The words in tells are often ambiguous, and unless settles it: "lift" is also a verb, so "a bear
 * tries to lift weights" passes the first test of the elevator row and is stopped by the second.
 * Three rows have no who and take any living figure: the first lecture, the juggler and the one in
 * tears at work. The juggler's what is turned round and accepts everything but clothes and
 * furniture of the office, because anything can be juggled.
 */
const sceneries: readonly Scenery[] = [
  {
    pose: 'hoovering',
    who: BEASTS,
    tells: [/\bappliances?\b/],
    unless: /\b(?:fights?|fighting|attacks?|broken|repair\w*)\b/,
    does: /^(?:sit|ride|go|be|stand|glide|drive|chase|look|wear|spin|stay|hide|sleep|run|follow|pass|travel|hunt)$/,
    has: /^(?:appliance|king|queen|crown|throne|kitchen|floor|living room|room|costume|.* costume|house)$/,
    to: BEASTS,
    place: 'living room',
    hour: 'day',
  },
  {
    pose: 'derby',
    who: /^(?:snail|slug|turtle|tortoise|hare|rabbit|bunny|sloth|caterpillar|hedgehog|duck|hamster|mouse|penguin|frog|crab|worm|pig|piglet|dachshund|chicken|hen|goose|guinea pig)$/,
    tells: [/\brac(?:e|es|ing|ed)\b/],
    unless: /\b(?:cars?|karts?|motor\w*|boats?|horses?|drives?|driving|robots?|racecar|skateboards?|bikes?)\b/,
    to: /^(?:frog|owl|referee|judge|umpire|toad|mole|worm|snail)$/,
    does: /^(?:race|eat|stop|nibble|win|go|run|cheer|clap|scream|finish|cross|beat|fight|fall|sleep|lose|be|strap|have|overtake|look|watch|reach|wave|come|crawl|shout|fire|explode|ignite)$/,
    has: /^(?:race|salad|lettuce|.* race|crowd|photo finish|finish|finish line|line|rocket|shell|referee|audience|fan|everybody|everyone|flag|track|stadium|confetti|medal|photo|spectator)$/,
    place: 'park',
    hour: 'day',
  },
  {
    pose: 'rescued',
    who: /^(?:.*elephant|mammoth|calf)$/,
    tells: [/\bmud\w*\b|\bswamp\b/, /\b(?:help\w*|pull\w*|rescu\w*|sav\w*|lift\w*|climb\w*|stuck|slip\w*|push\w*)\b/],
    to: /^(?:mother|mama|mum|mom|baby|calf|man|.* mother)$/,
    does: /^(?:help|pull|rescue|save|lift|climb|climb out|slip|push|get|be|fall|come|slide|play|stick|hug|love|laugh)$/,
    has: /^(?:mud|trunk|swamp|mother|mama|mum|mom|baby|calf|man|bank|hole|nose|.* mother)$/,
    areKin: true,
    place: 'savannah',
    hour: 'day',
  },
  {
    pose: 'waterhole',
    who: /^(?:.*elephant|mammoth)$/,
    tells: [
      /\b(?:spray\w*|squirt\w*|splash\w*|shower\w*|bath\w*|water ?hole|rain)\b/,
      /\b(?:baby|calf|mother|mama|mum|mom|little|daughter|son)\b/,
    ],
    unless: /\b(?:car|people|tourist|boat|umbrella)\b/,
    to: /^(?:mother|mama|mum|mom|baby|calf)$/,
    does: /^(?:spray|squirt|splash|shower|bathe|take|have|make|be|play|rain|laugh|drink|stand|sit|love|wash)$/,
    has: /^(?:water|waterhole|water hole|bathtub|bath|rain|trunk|nose|mother|mama|mum|mom|baby|calf|river|lake|sunset)$/,
    areKin: true,
    place: 'lake',
    hour: 'dusk',
  },
  {
    pose: 'overloaded',
    who: /^(?:.*elephant|mammoth|hippo|rhino|whale|dinosaur|tyrannosaurus|bear|polar bear|giraffe|horse|cow|bull|moose|gorilla|walrus)$/,
    tells: [/\b(?:elevators?|lift)\b/],
    unless: /\blifts? (?:up|him|her|it|them|weights?|an?)\b|\bski lift\b/,
    does: /^(?:get|be|squeeze|ride|go|enter|come|walk|press|push|stand|wait|look|break|fall|fit|try|take|step)$/,
    has: /^(?:lift|elevator|wall|everybody|everyone|people|button|door|office|floor)$/,
    place: 'lift',
  },
  {
    pose: 'carting',
    who: BEASTS,
    tells: [/\b(?:shopping )?(?:carts?|trolleys?)\b/, /\b(?:push\w*|steal\w*|stol\w*|run\w*|rid\w*|escap\w*|full)\b/],
    what: /^(?:donut|doughnut|cookie|banana|cake|cheese|sausage|fish|apple|pizza|bread|toilet paper|carrot|bone|biscuit|croissant|chocolate|nut|acorn|egg|honey|fries|sweet|candy)$/,
    does: /^(?:push|steal|run|leave|escape|go|come|be|fill|flee|walk|chase|roll|shop|buy)$/,
    has: /^(?:shopping cart|cart|trolley|shopping trolley|supermarket|shop|store|door|alarm|car park)$/,
    place: 'street',
    hour: 'day',
  },
  {
    pose: 'scooped',
    who: /^(?:seagull|gull|crow|raven|pigeon|bird|parrot|pelican|duck|goose|eagle|magpie|dog|puppy|cat|fox|monkey|raccoon)$/,
    tells: [
      /\bice ?creams?\b|\bscoop\b/,
      /\b(?:fall\w*|fell|drop\w*|slip\w*|hits?|catch\w*|steal\w*|snatch\w*|gets|grab\w*|takes?)\b/,
    ],
    unless: /\b(?:eats? an|sells?|shop|truck|van)\b/,
    does: /^(?:fall|drop|slip|get|catch|steal|snatch|grab|take|hit|land|eat|fly|cry|hold|swoop|come|look|scream|be)$/,
    has: /^(?:ice cream|ice|icecream|cone|floor|ground|scoop|beach|hand)$/,
    to: /^(?:boy|girl|man|woman|child|kid|tourist|daughter|son|lady|brother|sister)$/,
    place: 'beach',
    hour: 'day',
  },
  {
    pose: 'strolling',
    who: BEASTS,
    tells: [
      /\b(?:umbrellas?|raincoats?|wellies|wellingtons?|rubber boots|suitcases?|backpacks?)\b/,
      /\b(?:walk\w*|run\w*|stroll\w*|cross\w*|goes|going|says?|saying|wav\w*|goodbye|leav\w*|rain\w*|puddles?|travel\w*|autumn|forest|with)\b/,
    ],
    unless: /\b(?:jump\w*|train|station|airport|plane|bus|shares?|sharing|late|briefcase|steal\w*|wind|city|office)\b/,
    what: /^(?:suitcase|backpack|bag)$/,
    does: /^(?:walk|run|stroll|cross|go|say|wave|leave|rain|travel|be|wear|hold|carry|step|wade|splash|smile|come)$/,
    has: /^(?:umbrella|raincoat|boot|wellie|wellington|wellington boot|rubber boot|puddle|rain|leaf|leaves|goodbye|end|school year video|forest|coat|hat|video|school|year|autumn|path|wood|scarf|old|class)$/,
    place: 'forest',
    hour: 'day',
  },
  {
    pose: 'noses',
    who: BEASTS,
    tells: [
      /\bnos(?:e|es)\b|\bnuzzl\w*/,
      /\btouch\w*|\brub\w*|\bbump\w*|\bboop\w*|\bkiss\w*|\bnuzzl\w*|\bnose to nose\b|\bpress\w*/,
    ],
    unless: /\b(?:window|glass|mirror|rain|trunk|glow\w*|red nose|man|woman|girl|boy)\b/,
    does: /^(?:meet|touch|rub|bump|boop|kiss|nuzzle|come|approach|stand|be|look|greet|press|put|find|walk|sniff|close|snow|love)$/,
    has: /^(?:nose|one|snow|ice|snowflake|moon|heart|other|each other)$/,
    place: 'frozen lake',
    hour: 'dusk',
  },
  {
    pose: 'coated',
    who: BEASTS,
    tells: [
      /\btrench ?coats?\b|\b(?:in|inside|under|wearing|sharing) (?:a|one|the same) (?:\w+ )?(?:long |big )?coat\b/,
      /\b(?:two|three|four|\d|several|some) \w+/,
    ],
    does: /^(?:try|get|sneak|enter|go|come|wear|be|look|pretend|want|buy|stand|stop|ask|check|suspect|walk|stare|stack|share|hide|pay|see|watch|sit|order|notice)$/,
    has: /^(?:trench ?coat|coat|nightclub|club|cinema|movie|film|theater|theatre|ticket|door|hat|night|shoulder|bar|bank|school|adult|human|person|man|id|entrance)$/,
    to: /^(?:bouncer|doorman|guard|cashier|usher|policeman|bartender|waiter|ticket seller|security)$/,
    place: 'street',
    hour: 'night',
  },
  {
    pose: 'lecturing',
    tells: [
      /\b(?:giv\w*|hold\w*|does|doing|present\w*|teach\w*|read\w*)\b/,
      /\b(?:presentations?|powerpoint|slides|lectures?|lessons?|weather forecast|weather report|forecast|the weather)\b/,
    ],
    unless: /\b(?:reading|piano|dancing|swimming|driving|ski\w*|knit\w*) lessons?\b|\bkiss\w*\b/,
    does: /^(?:give|hold|do|present|teach|read|explain|speak|talk|sleep|be|listen|go down|go|fall|snore|clap|cheer|look|point|wear|yawn|show|stand|laugh)$/,
    has: /^(?:presentation|powerpoint|slide|lecture|lesson|forecast|weather forecast|weather report|weather|report|chart|graph|suit|tie|meeting|office|everybody|everyone|colleague|class|boardroom|team|screen|clown|baby|potato)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'lecturing',
    who: BEASTS,
    tells: [/\bmeetings?\b/, /\b(?:asleep|sleep\w*|bor(?:ed|ing)|snor\w*|yawn\w*|suit|boss|talk\w*)\b/],
    unless: /\b(?:two|three|four|five|lily ?pads?|\w+s having)\b/,
    does: /^(?:have|hold|be|sleep|fall|snore|yawn|talk|speak|explain|listen|nod|wear|sit|lead|run)$/,
    has: /^(?:meeting|suit|tie|everybody|everyone|colleague|office|boss|team|chart)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'juggler',
    tells: [/\bjuggl\w*/],
    unless:
      /\b(?:two|three|four|five) (?:clowns|people|men|women|friends|jugglers)\b|\beach other\b|\bunicycle|\btightrope|\bhorse\b/,
    what: /^(?!(?:suit|tie|costume|circus|office|desk)$)/,
    does: /^(?:juggle|be|wear|ring|stand|smile|laugh|try|sweat|throw|catch|look|drop)$/,
    has: /^(?:suit|tie|clown|desk|office|air|hand|call)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'overwrought',
    tells: [
      /\b(?:cry\w*|cries|sob\w*|weep\w*|tantrum|tears)\b/,
      /\b(?:desk|printer|copier|computer|office|at work|laptop|deadline|spreadsheet|excel)\b/,
    ],
    unless: /\b(?:letter|photo\w*|hug\w*|comfort\w*|rain|window|phone)\b/,
    does: /^(?:cry|sob|weep|jam|break|sit|be|have|throw|scream|shout|wear|drum|hit|print|stop|work|refuse)$/,
    has: /^(?:desk|printer|copier|computer|office|laptop|deadline|spreadsheet|suit|tie|tantrum|tear|paper|fist|baby|work)$/,
    place: 'office',
    hour: 'day',
  },
];

/**
 * Keeps the order of the table, one reader for each row.
 */
export const fauna: readonly Reader[] = sceneries.map(reader);
