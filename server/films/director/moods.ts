/*
 * Turns a short wish that only names a mood, a day or a season into the sentence of a picture, and
 * hands other wishes on. The wish first loses its vagueness, then a player of an instrument
 * becomes a musician playing it. Only if it is short enough after that is it stripped of filler
 * and compared with the rows. The first row that fits all of it gives the picture; if none does,
 * the wish comes back with its filler still in it.
 */
import { withoutVagueness } from './vague';

/**
 * "Monday morning", "freedom", "something scary": a word or two that name no picture, and of which everybody has one. Here is what
 * most people see then, as they would have told it.
 */

// biome-ignore format: a row for each, so that two who add one don't meet
const MOODS: readonly (readonly [string, string])[] = [
  // Days and hours.
  ['(?:(?:every|another|typical|my|ugh|just) )?monday(?: morning)?s?(?: again)?', 'in the morning a tired man lies in bed, an alarm clock rings'],
  ['(?:friday|saturday) (?:night|evening)|party(?: time| night)?|weekend', 'friends dance at a party at night'],
  ['(?:lazy |slow )?(?:sunday|saturday)(?: morning| afternoon)?|morning coffee|good morning', 'a cup of coffee on the windowsill, morning sun'],
  ['(?:good )?night|sleep tight|sweet dreams|bedtime', 'a full moon over a quiet village at night'],
  ['rainy (?:day|night|afternoon|evening|sunday|mood)|rain', 'rain on a window and a cup of tea'],
  ['(?:first|last) day of (?:school|summer|winter|spring|autumn)', 'children run out of a school and cheer'],
  ['(?:last day of |end of )?work|(?:long|bad|hard) day(?: at work)?|burnout|deadline|stress', 'a tired man falls asleep at his desk'],
  // Days of the year.
  ['(?:merry )?christmas(?: morning| eve| time| day)?|xmas', 'two children open a big present in the living room, a christmas tree behind them'],
  ['(?:happy )?new year(?:s|\'s)?(?: eve)?', 'fireworks over a city at night'],
  ['(?:happy )?halloween(?: night)?|spooky(?: season)?|something (?:spooky|scary|creepy)|horror|nightmare', 'a haunted house at night, lightning'],
  ['(?:happy )?birthday', 'a girl blows out the candles on her birthday cake'],
  ['valentine(?:s|\'s)?(?: day)?|love|in love|romance|true love|first love|soulmates', 'a couple kisses on the beach at sunset'],
  // Seasons and weather.
  ['summer(?: day| vibes| time| holidays?| vacation| feeling)?|vacation|holidays?', 'sunset at the beach'],
  ['winter(?: day| wonderland| evening| night)?|first snow|snow(?:y day)?', 'snow falling on a quiet village'],
  ['autumn(?: day| vibes| mood)?|fall(?: vibes)?', 'the last leaf falls from the tree'],
  ['spring(?: time)?|springtime', 'a field of wildflowers in spring'],
  ['seasons|time passes|time passing|a year', 'four seasons of one tree'],
  ['(?:big |huge |epic )?(?:storm|thunder ?storm|thunder|lightning)', 'lightning over a stormy sea'],
  ['(?:cloudy day|clouds|wind|windy day)', 'clouds passing over green hills'],
  ['(?:fire|camp ?fire|flames)', 'a campfire under the stars'],
  ['(?:the )?end of the world|apocalypse|armageddon|doomsday', 'a giant tsunami hits a city'],
  // What people feel.
  ['freedom|free|wanderlust|adventure', 'a woman stands on top of a mountain with her arms spread wide'],
  ['lonel(?:y|iness)|alone|solitude|sad(?:ness)?|heart ?break|heartbroken|depression|melanchol(?:y|ic)', 'a man sits alone on a bench in the rain'],
  ['happ(?:y|iness)|joy|fun', 'children jump into a puddle and laugh'],
  ['hope|resilience|new beginnings?|a new beginning|life', 'a flower grows through the snow'],
  ['peace(?:ful)?|calm|silence|quiet|serenity|zen|relax(?:ing)?|tranquil(?:ity)?|mindfulness', 'fog rolling over a lake at dawn'],
  ['coz(?:y|iness)|cos(?:y|iness)|hygge|comfort|home|home sweet home', 'a cozy cabin in the snow with lights on in the evening'],
  ['dreams?|day ?dream(?:ing)?|fantasy|magic(?:al)?|wonder|imagination', 'a castle in the clouds'],
  ['growth|patience', 'a seed grows into a huge tree'],
  ['time|time is running out', 'an hourglass running out'],
  ['friendship|best friends?|friends', 'two friends hug and laugh'],
  ['nostalgia|memories|childhood', 'an empty carousel turning at dusk'],
  ['betrayal|revenge|danger|war', 'two knights fight with swords at sunset'],
  // Whoever leaves it to us.
  ['(?:surprise me|anything|whatever|something|something (?:nice|beautiful|pretty|amazing|cool|magical|epic)|idk|i don\'?t know|test|hello|hi)', 'northern lights over a frozen lake'],
  ['something (?:funny|silly|random|stupid|weird|cute)|funny|make me (?:laugh|smile)', 'a cat knocks a glass off a table'],
  ['something (?:sad|emotional|romantic)', 'a man sits alone on a bench in the rain'],
];
/**
 * The group around the words makes both anchors hold for each alternative of a row. Without it,
 * the "rain" at the end of its row would fit "train" as well. There is no g flag, because `test`
 * would then remember from one call to the next where it stopped.
 */
const known = MOODS.map(([words, picture]) => [new RegExp(`^(?:${words})$`, 'i'), picture] as const);

/**
 * Both ends are cut in one replace. The first half may match nothing at the start, so without the
 * g flag the marks at the end would stay. A filler word goes only with a space after it, which
 * keeps "something" whole though "some" is in the list. "Just a storm!" becomes "storm", and that
 * gets lightning over a stormy sea.
 */
const AROUND =
  /^(?:(?:please|just|the|a|an|pure|simply|only|make|show|show me|give me|film|video|some|my)\s+)*|[\s.!?…]+$/gi;
/** A longer wish names its picture itself. */
const LONGEST = 40;

/** "A violin player on a roof": that is what they do there. */
const PLAYER =
  /\b(an?|the|one|old|young|blind|lonely) (violin|guitar|piano|cello|flute|trumpet|saxophone|accordion|harp|banjo|drum|harmonica) player(?! (?:plays?|playing|who|is|with)\b)/i;

export function inPictures(given: string): string {
  // Only the first player that fits is rewritten, and not one followed by "plays" or "who", where
  // it is told already what they do. "A violin player on a roof" becomes "A musician playing the
  // violin on a roof".
  const wish = withoutVagueness(given).replace(
    PLAYER,
    (_, one: string, what: string) => `${one} musician playing the ${what}`,
  );
  // Measured after the rewriting, and a wish of exactly 40 characters is still looked up. The
  // musician on the roof has 39, so the rows are tried, but none fits.
  if (wish.length > LONGEST) return wish;
  const plain = wish.trim().replace(AROUND, '');
  // Rows are tried from the top, so the upper one wins where two would fit. `plain` serves only
  // for the comparison.
  return known.find(([words]) => words.test(plain))?.[1] ?? wish;
}
