/** In what a film is made, as a wish says it ("watercolour style", "found footage of"): nothing of that is in the picture by itself. */

export type Medium = 'film' | 'tape' | 'pixels' | 'paint' | 'pencil' | 'print' | 'puppets' | 'anime';

/** These name nothing else. */
const PLAIN: readonly (readonly [Medium, string])[] = [
  [
    'tape',
    'vhs(?: tapes?)?|camcorder|home videos?|found footage|cctv|(?:security|surveillance) cam(?:era)?s?|webcam|dash ?cam',
  ],
  ['pixels', 'pixel(?:ated| art)?|(?:8|16)[- ]?bit|retro (?:video ?)?game'],
  ['paint', 'water ?colou?rs?|gouache|impressionis(?:t|m|tic)|oil[- ]painted|van gogh|monet'],
  ['pencil', 'pencil[- ](?:sketch|drawing|drawn)|charcoal|crayons?|line art|hand[- ]drawn|scribbled'],
  ['print', 'pop art|comic[- ]?book|graphic novel'],
  ['puppets', 'stop[- ]?motion|clay ?mation|plasticine|lego'],
];
/** So may something be called that is there: "a girl at an easel with an oil painting". */
const OTHER: readonly (readonly [Medium, string])[] = [
  ['paint', '(?:oil |acrylic |old |classic(?:al)? |renaissance )?painting|fairy ?tale book|(?:story|picture) ?book'],
  ['pencil', "(?:pencil |ink |child(?:[’']s)? )?(?:sketch|drawing|doodle)|pencil"],
  ['print', 'comics?'],
  ['puppets', 'clay|felt|toys?'],
  ['film', 'old (?:photo(?:graph)?|postcard)'],
];
const KIND =
  'styled?|look|effect|filter|animat(?:ion|ed)|art|films?|movies?|videos?|footage|drawings?|paintings?|pictures?|illustrations?|aesthetic|graphics|recording';
const HOW = '(?:(?:an?|the|some|old|classic|cute|soft|beautiful|grainy|shaky|real|simple) ){0,3}';
const SINCE = "(?: from (?:the )?(?:19|20)?\\d0[’']?s)?";
const END = '(?=$|[.,;!]| (?:and|with|where) )';

const MEDIA = [...PLAIN, ...OTHER].map(([medium, names], i) => {
  const isPlain = i < PLAIN.length;
  const named = `(?:${names})(?: (?:${KIND})){0,2}${SINCE}`;
  const styled = `(?:${names}) (?:${KIND})(?: (?:${KIND}))?`;
  return {
    medium,
    said: [
      // "Found footage of a man"
      new RegExp(`^\\W{0,3}(?:in )?${HOW}${isPlain ? named : styled}(?: of|[:,]| showing| where)(?= )`, 'iu'),
      // "A fox, in the style of an oil painting", "like a comic"
      new RegExp(
        `,? (?:(?:but |and |all |done |made |drawn |painted )?(?:like(?: it['’]?s)?(?: in| from)?|in(?: the style of)?|as(?: if it was)?|from|out of)) ${HOW}${isPlain ? named : `(?:${names})(?: (?:${KIND}))?`}${END}`,
        'iu',
      ),
      // "A fox, watercolour"
      new RegExp(`[,;.–-]{1,2} ${HOW}${isPlain ? named : styled}${END}`, 'iu'),
      new RegExp(` ${styled}${END}`, 'iu'),
      ...(isPlain ? [new RegExp(`(?<=^|^an? | (?:an?|the|two|three) )(?:${names}) (?=\\p{L}{3})`, 'iu')] : []),
    ],
  };
});

const FILM =
  /\b(?:silent|old|vintage|black[- ]and[- ]white|b&w|super ?8|(?:8|16|35) ?mm|grainy|noir|sepia|19[1-5]0s)\b/i;
const ANIME = /\b(?:anime|manga|ghibli|shonen|shojo)\b/i;
const IS_FILM =
  /\b(?:films?|movies?|footage|photos?|photographs?|cinema|reel|black[- ]and[- ]white|b&w|super ?8|(?:8|16|35) ?mm|sepia|noir)\b/i;

/** A wish without that. */
export function withMedium(wish: string): { told: string; medium?: Medium } {
  for (const { medium, said } of MEDIA)
    for (const words of said) {
      const told = wish.replace(words, '').trim();
      if (told !== wish.trim() && /\p{L}{3}/u.test(told)) return { told, medium };
    }
  if (ANIME.test(wish)) return { told: wish, medium: 'anime' };
  return FILM.test(wish) && IS_FILM.test(wish) ? { told: wish, medium: 'film' } : { told: wish };
}
