/*
 * Turns a sentence about a changing land into two descriptions of the same place, one before the
 * change and one after. changeOf cleans the sentence and hands it to changeIn, which takes the
 * first row of a table whose words match, cuts these and other hints of time and weather out, and
 * puts the row's two phrases behind the place that is left. changeOf then drops the pair if
 * anybody acts or appears in it. orbOf cleans the sentence in the same way and reads the same
 * table, so both must keep the same steps before the lookup.
 */
import { read } from '../drawing/reading';
import { seenIn, withoutCamera } from './moves';
import type { Orb } from './sun';
import { doingIn } from './telling';

/** A land on which the light, the weather or the season changes: what it was like before, and what it is like then. */

interface Change {
  /**
   * Both finds the change and is cut out of the sentence, so it has to cover the whole phrase, or
   * its remains end up in the place. Without a "g" flag, as test() would otherwise remember its
   * position from one call to the next.
   */
  words: RegExp;
  /**
   * Put straight behind the place, so it starts with a preposition. "autumn" or "winter" in it
   * also changes the tree, see seasoned.
   */
  before: string;
  /**
   * Follows the same form as before; "winter" here, in a row that is hourless, also makes changeIn
   * refuse a sentence set at night.
   */
  after: string;
  /** It happens by day as well as by night. */
  isHourless?: boolean;
  /** What is seen to rise or set. */
  orb?: Orb;
}

/**
 * Each word brings its own space and may be repeated or absent, so "is slowly setting" passes as
 * well as "sets".
 */
const soon = '(?:(?:slowly|suddenly|quickly|finally|begins? to|starts? to|is|are) )*';
/**
 * After the deed up to 14 letters or spaces may follow before a stop: punctuation, one of the
 * listed words or the end. The stop is only looked at, not taken: "The sun rises over the
 * mountains" loses "The sun rises" and keeps " over the mountains". With a longer tail, as in "the
 * sun sets fire to the old barn", nothing matches.
 */
const of = (who: string, does: string) =>
  new RegExp(
    `\\b(?:${who}) ${soon}(?:${does})\\b[\\w ]{0,14}?(?=[,.;]| over | in | on | behind | above | across | at | and | while | as |$)`,
    'i',
  );

/**
 * Stands apart from the table because areLampsLit asks for the same words.
 */
const LAMPS = of(
  '(?:all )?(?:the )?(?:city |street |christmas |village )?(?:lights|lamps|windows)',
  'turn(?:ing)? on|com(?:e|ing) on|go(?:ing)? on|light(?:ing)? up|(?:are )?lit',
);
/**
 * Takes the text as it comes, without the cleaning that changeOf and orbOf do first.
 */
export const areLampsLit = (text: string) => LAMPS.test(text);
/** "Sunrise over the ocean" */
const DAWNS: readonly [RegExp, string][] = [
  [/^(?:an? |the )?(?:[\w-]+ ){0,2}sunrise (?=(?:over|on|in|at|above|behind) )/i, 'the sun rises '],
  [/^(?:an? |the )?(?:[\w-]+ ){0,2}sunset (?=(?:over|on|in|at|above|behind) )/i, 'the sun sets '],
  [/^(?:an? |the )?(?:[\w-]+ ){0,2}moonrise (?=(?:over|on|in|at|above|behind) )/i, 'the moon rises '],
];
/**
 * Trimmed first, since the patterns only match at the very start. "Sunrise over the ocean" becomes
 * "the sun rises over the ocean", which the table can then find.
 */
const inDeeds = (text: string) => DAWNS.reduce((told, [from, to]) => told.replace(from, () => to), text.trim());

/** Where it only falls, it does so from the beginning. */
const BEGINS = {
  rain: /\b(?:(?:the |heavy |soft )?rain|it) (?:slowly |suddenly )?(?:begins?|starts?)(?: (?:to )?(?:rain|fall|pour)(?:ing)?)?\b/i,
  snow: /\b(?:(?:the )?(?:first |heavy |soft )?snow(?:flakes)?|it) (?:slowly |suddenly )?(?:(?:begins?|starts?)(?: (?:to )?(?:snow|fall)(?:ing)?)?|covers|covering)\b/i,
};

/**
 * The order counts, as the first match wins. "The sun sets and the stars appear over the lake"
 * must meet the row that asks for stars, moon or night before the plain sunset, or it would end at
 * sunset and never reach the night.
 */
const CHANGES: readonly Change[] = [
  {
    words: of('(?:the )?sky', 'turns? (?:red|orange|pink|golden|purple)'),
    before: 'on a sunny day',
    after: 'at sunset',
  },
  { words: of('(?:the )?sky', 'turns? (?:dark|black)|darkens'), before: 'on a sunny day', after: 'on a stormy day' },
  {
    words: of(
      '(?:the )?sun|dawn|morning|daylight|day',
      'ris(?:es?|ing)|com(?:es?|ing) up|breaks?|breaking|comes|arrives|appears',
    ),
    before: 'at night',
    after: 'at sunrise',
    orb: { name: 'sun', isSetting: false },
  },
  {
    words:
      /\b(?:the )?sun (?:slowly )?(?:sets?|setting|goes down|disappears)\b(?=.*\b(?:stars?|moon|night)\b)[\w ]{0,14}?(?=[,.;]| over | in | on | behind | above | at | and |$)/i,
    before: 'at sunset',
    after: 'at night',
  },
  {
    words: of('(?:the )?sun', 'sets?|setting|goes down|going down|sinks|disappears'),
    before: 'on a sunny afternoon',
    after: 'at sunset',
    orb: { name: 'sun', isSetting: true },
  },
  {
    words: of('(?:the )?moon', 'ris(?:es?|ing)|comes up|appears'),
    before: 'at sunset',
    after: 'at night',
    orb: { name: 'moon', isSetting: false },
  },
  {
    words: of('night|darkness|evening|dusk', 'falls?|falling|comes|descends|settles'),
    before: 'at sunset',
    after: 'at night',
  },
  {
    words: LAMPS,
    before: 'at sunset',
    after: 'at night',
  },
  {
    words: of(
      '(?:an? |the )?(?:[\\w-]+ )?(?:thunder)?storms?',
      'rolls? in|rolling in|gathers?|approach(?:es|ing)?|comes|coming|begins|hits|breaks|builds?',
    ),
    before: 'on a sunny day',
    after: 'on a grey stormy day with lightning and rain',
  },
  {
    words: of(
      '(?:dark |storm )?clouds',
      'roll(?:ing)? in|gather(?:ing)?|com(?:e|ing)|build(?:ing)? up|cover(?:ing)? the sky',
    ),
    before: 'on a sunny day',
    after: 'on a stormy day',
  },
  {
    words: of('(?:the )?(?:storm|rain|clouds?|sky)', 'clears?|clearing|stops?|passes|parts?|parting|ends'),
    before: 'in the rain',
    after: 'on a sunny day',
  },
  {
    words: of('(?:the )?(?:four )?(?:seasons?|years?|time)', 'chang(?:es?|ing)|pass(?:es|ing)?|go(?:es)? by|turns?'),
    before: 'on a sunny summer day',
    after: 'in snowy winter',
    isHourless: true,
  },
  {
    words: BEGINS.rain,
    before: 'on a cloudy day',
    after: 'on a grey rainy day',
    isHourless: true,
  },
  {
    words: BEGINS.snow,
    before: 'on a grey day',
    after: 'in snowy winter',
    isHourless: true,
  },
  {
    words: of('(?:the )?snow|(?:the )?ice', 'melts?|melting|disappears'),
    before: 'in snowy winter',
    after: 'on a sunny spring day',
  },
  {
    words: of('(?:the |thick )?(?:fog|mist)', 'rolls? in|rolling in|creeps?|creeping|comes|drifts in|covers|gathers'),
    before: 'in the evening',
    after: 'in thick fog',
    isHourless: true,
  },
  {
    words: of('(?:the )?(?:fog|mist)', 'lifts?|lifting|clears?|clearing|disappears'),
    before: 'in thick fog',
    after: 'on a sunny day',
  },
  {
    words: /\bleaves [^.;]{0,60}\b(?:until|till)\b[^.;]{0,60}\bbare\b(?!.{0,200}\bwinter\b)/i,
    before: 'in autumn',
    after: 'in snowy winter',
  },
  {
    words: /\b(?:from )?summer (?:turns |changes )?(?:in)?to (?:autumn|fall)\b|\bautumn comes\b/i,
    before: 'in summer',
    after: 'in autumn with falling leaves',
  },
  {
    words: /\b(?:from )?(?:autumn|fall|summer) (?:turns |changes )?(?:in)?to winter\b|\b(?:the )?winter comes\b/i,
    before: 'in autumn',
    after: 'in snowy winter',
  },
  {
    words: /\b(?:from )?winter (?:turns |changes )?(?:in)?to spring\b|\bspring comes\b/i,
    before: 'in snowy winter',
    after: 'in spring with blossoms',
  },
  { words: /\b(?:from )?day (?:turns |changes )?(?:in)?to night\b/i, before: 'on a sunny day', after: 'at night' },
  { words: /\b(?:from )?night (?:turns |changes )?(?:in)?to day\b/i, before: 'at night', after: 'on a sunny day' },
];

/** Trees show the season as much as the ground does. */
const LEAFY =
  /\b(?:the )?leaves (?:slowly )?(?:fall(?:ing)?|drop(?:ping)?)(?: (?:off|from|down from) (?:the|an?) (?:[\w-]+ )?trees?)?(?:,? (?:until|till) [^,.;]*)?/i;

/** What can be seen then anyway. */
const ANYWAY = /,? ?\b(?:and )?(?:the )?(?:first )?stars? (?:appear|come out|twinkle|shine)s?\b/gi;
/** How it is there already is said by both pictures themselves. */
const STATE =
  /,? ?\b(?:at|on|in|during) (?:an? |the )?(?:[\w-]+ )?(?:night|sunset|sunrise|dawn|dusk|evening|morning|afternoon|midnight|winter|rain|storm|fog|mist)\b|,? ?\b(?:with |and )?(?:bright )?lightning(?: strikes| flashes)?(?: in the distance)?\b|\b(?:snowy|rainy|stormy|foggy|misty|sunny) (?=\p{L})/giu;

/**
 * Matches a whole word or mark, and is used only at both ends: an "in" between two other words
 * stays.
 */
const LOOSE = /^(?:and|while|as|over|on|in|behind|above|across|at|outside|of|where|when|[.,;]+)$/i;
/** Without the words that led to what is no longer there. */
function trimmed(text: string) {
  // Splits before punctuation too, so that a comma at the end is a word of its own and can be
  // dropped.
  const words = text.split(/\s+|(?=[.,;])/).filter(Boolean);
  // This is -1 when nothing but loose words is left, or no words at all.
  const from = words.findIndex(word => !LOOSE.test(word));
  return from < 0 ? '' : words.slice(from, words.findLastIndex(word => !LOOSE.test(word)) + 1).join(' ');
}

/**
 * Only the first tree is changed, and only with the listed adjectives: for winter "the old tree on
 * a hill" becomes "a bare tree on a hill", while "an oak tree" stays.
 */
const seasoned = (where: string, when: string) =>
  /autumn|winter/.test(when)
    ? where.replace(/\b(?:an?|the) (?:(?:big|old|lonely|lone|huge|single|green) )*tree\b/i, () =>
        /autumn/.test(when) ? 'an autumn tree' : 'a bare tree',
      )
    : where;

/** The place before and after, in words that can be drawn; nothing where the land stays as it is. */
export function changeIn(text: string): readonly [string, string] | undefined {
  // What falls outside is seen through a window, by whoever is in.
  if (/\boutside\b/i.test(text)) return undefined;
  // Searches the untouched text, before any of the replacements below.
  const found = CHANGES.find(({ words }) => words.test(text));
  if (!found) return undefined;
  // At night snow is white already, and only falls.
  if (found.isHourless && /winter/.test(found.after) && /\b(?:night|midnight)\b/i.test(text)) return undefined;
  // It can rain by night as well.
  const hour = found.isHourless ? (/\bat (?:night|dawn|dusk|sunset|sunrise)\b/i.exec(text)?.[0] ?? '') : '';
  // The leaves go first: "Leaves fall from a tree until it is bare" matches its row as a whole,
  // and cutting that first would take the tree away too. The state goes as well, or the place
  // would still say "at night" beside a phrase for another hour.
  const place = trimmed(
    text
      .replace(LEAFY, 'a tree ')
      .replace(found.words, ' ')
      .replace(STATE, ' ')
      .replace(ANYWAY, ' ')
      .replace(/\b(?:the )?lights of /i, '')
      .replace(/\b(?:time-?lapse|day|hours?)(?: of)?\b/gi, ' '),
  );
  // "A storm rolls in" names no place, so nothing is left of it and the meadow steps in.
  const where = place || 'a wide meadow with hills';
  // An hour replaces the first phrase but is added to the second: "Fog rolls in over a lake at
  // dawn" gives "a lake at dawn" and "a lake in thick fog at dawn". Without an hour, trim takes
  // off the space at the end.
  return [
    `${seasoned(where, found.before)} ${hour || found.before}`,
    `${seasoned(where, found.after)} ${found.after} ${hour}`.trim(),
  ];
}

/** The same for a wish in which nobody does anything besides. */
export function changeOf(text: string) {
  // inDeeds comes last, because a sunrise is only found at the start of what the other two leave.
  const plain = inDeeds(seenIn(withoutCamera(text)));
  const change = changeIn(plain);
  // The first picture is asked, not the sentence, so the rising sun itself does not count as
  // somebody's deed. "A man walks home as the sun sets" keeps its man in the place and is refused.
  return change && !doingIn(change[0]).acts.length && !read(change[0]).people.length ? change : undefined;
}

/** What rises or sets over such a land. */
export const orbOf = (text: string): Orb | undefined => {
  const plain = inDeeds(seenIn(withoutCamera(text)));
  // Only the first matching row counts, so a sunset followed by stars has no orb. The refusals of
  // changeIn and changeOf are not repeated here: an orb alone does not mean that there is a
  // change.
  return CHANGES.find(({ words }) => words.test(plain))?.orb;
};
