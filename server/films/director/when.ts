/*
 * Reads the hour, the weather and the moods out of the plain text of a wish, and renames places to
 * suit an era. Hours, weathers and era names are tables of patterns in which the first row that
 * fits wins, so the order of rows is part of their meaning. Nothing is kept between calls, and
 * wheresIn puts the answers together into a Place.
 */
import type { Era } from '../people/eras';
import type { Hour, Weather } from '../sets/set';

/** The hour, the weather and the mood that a whole wish tells of, and what places are called at other times. */

const HOURS: readonly (readonly [RegExp, Hour])[] = [
  [/\b(?:dawn|sunrise|daybreak|first light|early morning|four in the morning|sun comes? up)\b/i, 'dawn'],
  [/\b(?:dusk|sunset|twilight|evening|golden hour|blue hour|nightfall|orange sky|sun sets|sun goes down)\b/i, 'dusk'],
  [
    /\b(?:night|nights|midnight|moon|moonlight|moonlit|stars|starry|fireflies|\d ?am|streetlamps?|neon|lamplight|nightclub|lanterns|searchlights?|campfire|haunted)\b/i,
    'night',
  ],
  [/\b(?:day|noon|midday|afternoon|morning|sunny|sunlight|sunshine)\b/i, 'day'],
];
/**
 * The sand and snow rows have to come before the storm row, whose pattern also fits "sandstorm"
 * and "snowstorm".
 */
const WEATHERS: readonly (readonly [RegExp, Weather])[] = [
  // No rain falls in these.
  [/\b(?:sand ?storms?|dust ?storms?)\b/i, 'wind'],
  [/\b(?:snow ?storms?|blizzards?)\b/i, 'snow'],
  [/\b(?:\w*storm\w*|thunder|lightning|hurricane|huge waves)\b/i, 'storm'],
  [/\b(?:rain(?!bow)\w*|it (?:is )?pours?|pouring(?=$|[,.]| down| rain)|drizzle|downpour|soaked)\b/i, 'rain'],
  [/\b(?:snow(?!man|board)\w*|blizzard|frosty)\b/i, 'snow'],
  [/\b(?:fog\w*|mist|misty|haze)\b/i, 'fog'],
  [/\b(?:wind|windy|breeze|gusts?)\b/i, 'wind'],
];
/**
 * The patterns in these tables must not have the g flag, or test would remember where it stopped
 * and miss words in the next text.
 */
const first = <T>(table: readonly (readonly [RegExp, T])[], text: string) =>
  table.find(([words]) => words.test(text))?.[1];
/**
 * "Early morning" fits both dawn and day, and is dawn because that row is first.
 */
export const hourIn = (text: string): Hour | undefined => first(HOURS, text);
export const weatherIn = (text: string): Weather | undefined => first(WEATHERS, text);

/** What these are called at that time. */
const TIMES: Readonly<Record<Era, readonly (readonly [RegExp, string])[]>> = {
  modern: [],
  western: [
    [/\b(?:street|town|village|city)$/, 'western town'],
    [/\b(?:bar|tavern)$/, 'saloon'],
  ],
  medieval: [
    [/\b(?:street|town|city)$/, 'medieval town'],
    [/^(?:living )?room$/, 'castle hall'],
    [/\bbar$/, 'tavern'],
  ],
  baroque: [[/\b(?:street|town|city)$/, 'old town']],
  victorian: [[/\b(?:street|town|city)$/, 'victorian street']],
  wartime: [[/\b(?:street|city)$/, 'old town']],
  ancient: [
    [/\b(?:street|town|city)$/, 'ancient city'],
    [/\bpool$/, 'ancient temple'],
  ],
  eastern: [[/\b(?:street|town|village)$/, 'japanese village']],
  future: [[/\b(?:street|town|city)$/, 'cyberpunk city']],
};
/**
 * The patterns look at the end of the name: in medieval times "living room" becomes 'castle hall',
 * while "town square" stays as it is.
 */
export const inTime = (place: string, era: Era) => TIMES[era].find(([told]) => told.test(place))?.[1] ?? place;

/** What a whole wish says of how its places are. */
const MOODS =
  /\b(?:(?:alarm|emergency|warning) lights?|red alert|haunted|spooky|creepy|eerie|horror|zombies?|witch\w*|cursed|burning|blazing|lava|demon\w*|kiss\w*|romantic|in love|wedding|abandoned|ruined|neon|cyberpunk|medieval|victorian|gaslit|1\d\d0s?)\b/gi;

/** A candle that burns sets nothing on fire. */
const LIT =
  /\b(?:candles?|lamps?|lanterns?|torch(?:es)?|fire|fireplace|campfire|logs?|stove|cigarettes?|incense|match(?:es)?)(?: is| are)? burning\b|\bburning (?:candles?|lamps?|lanterns?|torch(?:es)?|logs?|incense|match(?:es)?)\b/gi;
/**
 * The harmless flames are cut out first, so "a burning lamp in a haunted house" gives only
 * 'haunted'. Words come back as they were written, repeats included.
 */
export const moodsIn = (text: string): readonly string[] => text.replace(LIT, '').match(MOODS) ?? [];
