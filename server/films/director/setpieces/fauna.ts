import type { Named } from '../../../language/grammar/told';
import type { Hour } from '../../sets/set';
import { alive, besides, castOf, type Reader } from './reading';

/**
 * What animals are wished for again and again, by whom it is about and what it is about: strangers put that in any order and any
 * grammar, so its words only have to be there.
 */

interface Scenery {
  pose: string;
  /** Whose picture it is, by what they are, if it isn't anybody's: a cat in clothes is a cat. */
  who?: RegExp;
  /** All of this is told. */
  tells: readonly RegExp[];
  /** … and then it is about something else. */
  unless?: RegExp;
  /** Who else has a part in it, and what with. */
  to?: RegExp;
  what?: RegExp;
  /** All that one sees them do there, and whatever is drawn there by itself. */
  does: RegExp;
  has: RegExp;
  place: string;
  hour?: Hour;
}

const kindOf = ({ noun }: Named) => noun.replace(/folk$/, '');
const isAny = (words: RegExp) => (one: Named) => words.test(kindOf(one)) || words.test(one.name);

const reader =
  ({ pose, who, tells, unless, to, what, does, has, place, hour }: Scenery): Reader =>
  reading => {
    const { told, text } = reading;
    if (!tells.every(words => words.test(text)) || unless?.test(text)) return undefined;
    const idsFor = (words: RegExp | undefined) =>
      words
        ? castOf(
            reading,
            told.named.filter(isAny(words)).map(({ id }) => id),
          )
        : [];
    const everybody = who ? [] : alive(reading);
    const by = who ? idsFor(who) : everybody.slice(0, 1);
    if (!by.length) return undefined;
    const others = (who ? idsFor(to) : everybody).filter(id => !by.includes(id));
    const [tool] = idsFor(what).filter(id => !by.includes(id) && !others.includes(id));
    const seen = told.named.filter(one => isAny(has)(one) || (what && isAny(what)(one)));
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

const BEASTS =
  /^(?:cat|kitten|tomcat|dog|puppy|corgi|pug|beagle|dachshund|terrier|poodle|spaniel|labrador|fox|wolf|bear|panda|raccoon|rabbit|bunny|hare|mouse|rat|lion|tiger|koala|pig|goat|cow|monkey|frog|toad|owl|duck|goose|raven|crow|penguin|otter|squirrel|hedgehog|hamster|sloth|turtle|tortoise|dinosaur|tyrannosaurus|crocodile|shark|octopus|horse|pony|donkey|giraffe|hippo|badger|sheep|lamb|pigeon|parrot|chicken|elephant|capybara|seal|deer|swan|seagull|llama|zebra)$/;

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

export const fauna: readonly Reader[] = sceneries.map(reader);
