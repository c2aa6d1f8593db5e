import { LEGENDS } from '../drawing/legends';
import { isKnownWord } from '../drawing/reading/naming';
import { withRelatives } from '../drawing/wording';
import { retold } from '../language/filled';
import { inEnglish } from './abroad';
import { withoutAsides } from './asides';
import { christened } from './christened';
import { plainlyDone } from './circumstances';
import { isStirred, withStirred } from './cover';
import { dramatised } from './drama';
import { asFeats } from './feats';
import { asSeen } from './gestures';
import { typed } from './hasty';
import { indoors } from './indoors';
import { withMedium } from './medium';
import { withMood } from './mood';
import { withNearing } from './nearing';
import { withoutOrders } from './orders';
import { reworded } from './rewording';
import { asSaid } from './sayings';
import { withSelfMoving } from './selfMoving';
import { asSlight } from './slight';
import { spelled } from './spelled';
import { inFull } from './spoken';
import { withStates } from './states';
import { withStoryfolk } from './storyfolk';
import { withoutThoughts } from './thoughts';
import { titleIn } from './titles';
import { asUsed } from './usages';
import { withWritings } from './written';

/** What a wish says of the film as such, and not of what is in it. */

const KIND =
  'loop|trailer|teaser|clip|reel|film|movie|video|animation|intro|outro|footage|gif|cinemagraph|wallpaper|scene|shot|moment|sequence|montage|short|story|b-roll|pov|slow motion|slow-?mo|time-?lapse|hyper-?lapse|commercial|ad';
const QUALITY =
  'short|quick|little|small|seamless|perfect|endless|infinite|looping|looped|cinematic|epic|official|dramatic|cozy|cosy|cute|funny|animated|film|movie|video|game|music|book|opening|final|closing|title|establishing|live|action|horror|fantasy|sci-fi|romantic|emotional|aesthetic|realistic|hd|4k|drone|new|nice|cool|beautiful|\\d+ ?-?(?:s|secs?|seconds?)(?: long)?';
/** "Trailer moment:", "seamless loop for my story cover," and nothing else before what happens. */
const LABEL = new RegExp(
  `^\\s*(?:please )?(?:(?:make|create|generate|show|film|i want|i need)(?: me)? )?(?:(?:an?|the|my|some) )?(?:(?:${QUALITY}) ){0,4}(?:${KIND})(?: (?:${KIND}))?(?: (?:for|in) (?:my|the|an?|our|his|her) (?:[\\w'’-]{1,20} ?){1,4}?)?(?:\\s?[:,–—]| -(?= )| (?:(?:about|where|in which|with|showing)(?= (?:an?|the|my|two|some|three) )|of(?= )))\\s*`,
  'i',
);
/** "For my cover: ", "epic: " */
const PURPOSE =
  /^\s*(?:(?:for|as) (?:my|the|an?|our) [\w '’-]{2,30}|epic|dramatic|cinematic|action|horror|romance|fantasy)\s?:\s*/i;
/** "A heist: a gloved hand …": what that is called is no place and nobody. */
const HEADING = /^\W{0,3}(?:an?|the|my) (?:[\p{L}-]{2,14} )?([\p{L}-]{3,14}): (?=\p{L})/iu;

/** "From the shore": whoever looks on stands there. */
const POINT =
  /(?<!tracking),? ?\b(?:pov|point of view|viewed|seen|filmed|shot)\b (?:shot )?from (?!above|behind|below)(?:the |an? )?[^,.;]{2,30}/gi;

/** "You walk through a corridor": nobody is seen there, and the camera goes. */
const OWN_WAY =
  /(^|[.;,:] ?|\b(?:and|then|as) )(?:you|we)(?:['’]re| are)? (?:slowly |quickly )?(?:walk|fly|mov|glid|travel|driv|float)(?:ing|e)? (?=(?:through|over|along|across|down) )/gi;

/** "While it pours": nobody does that but the weather. */
const POURS = /(?:,| while| as| and)? it(?:'s| is)? (?:pour|rain)(?:s|ing)\b(?: down| heavily| hard)?/gi;
const SNOWS = /(?:,| while| as| and)? it(?:'s| is)? snow(?:s|ing)\b(?: heavily| hard)?/gi;

/** "The snow goes past outside" */
const PASSES =
  /(?:,| while| as| and)? (?:the )?(snow|rain|fog|mist) (?:is |keeps )?(?:go|fly|flie|rush|rac|drift|blow|whirl|swirl|com|pour|glid)(?:e?s|ing)? (?:past|by|down|around|along)\b(?: outside| the windows?)?/gi;

/** Whoever speaks of an outside is inside. */
const OUTSIDE = / in the (rain|snow) outside\b(?! (?:an?|the|his|her|their|of)\b)/gi;

/** Five shots hold less, and everybody waits while a wish is read. */
const [MOST_LETTERS, MOST_MARKS] = [1000, 40];

/** As much of a wish as a film of some seconds can show. */
export function asFilmed(wish: string) {
  const marks = wish.slice(0, MOST_LETTERS).matchAll(/[.!?…。！？\n"“”]/g);
  const last = [...marks][MOST_MARKS - 1];
  return wish.slice(0, last ? last.index + 1 : MOST_LETTERS);
}

/** The rest of it, in words for whoever has written it. */
export function unreadIn(wish: string) {
  const read = asFilmed(wish);
  const last = read.trim().split(/\s+/).slice(-4).join(' ').slice(-40);
  return wish.slice(read.length).trim() ? [`all that comes after “${last}”`] : [];
}

/** In what it is to be made, and all else that it says. */
export const mediumIn = (wish: string) => withMedium(inFull(inEnglish(titleIn(wish).told)));

const saidIn = (wish: string) => withoutThoughts(withStirred(spelled(mediumIn(wish).told)));

/** What it says of somebody that no picture shows. */
export const thoughtsIn = (wish: string) => saidIn(wish).thoughts;

/** What happens in it, in English, as it was typed. */
export function happeningIn(wish: string) {
  const said = withStates(withoutAsides(saidIn(wish).told));
  const told = withMood(typed(dramatised(withStoryfolk(withoutOrders(said))))).told.replace(PURPOSE, '');
  return (
    told
      .replace(LABEL, '')
      .replace(HEADING, (all, word: string) => (isKnownWord(word.toLowerCase()) ? all : ''))
      .replace(/^\s*pov (?!from\b|of\b|shot\b)/i, '')
      .replace(PURPOSE, '')
      .replace(POINT, '')
      .trim() || told
  );
}

/** "Cinderella" is somebody whom the artist can draw. */
const byTheirLooks = (wish: string) => retold(wish, KNOWN);

/** Who somebody is and what they wear: what they have besides would do and be something by itself. */
const briefly = (look: string) =>
  look
    .replace(/ (?:holding|smoking|with) .{1,60}?(?=$| in an? | and an? (?:little|young) )/g, '')
    .replace(/ and an? (?!little|young)[\w -]{1,40}$/, '');
const KNOWN = LEGENDS.map(([names, look]): [RegExp, string] => [names, briefly(look)]);

/** The same in the words of this reader. */
export const plainly = (wish: string) =>
  reworded(
    withRelatives(
      christened(
        byTheirLooks(
          withSelfMoving(
            withWritings(
              asSeen(indoors(plainlyDone(asFeats(asSlight(asSaid(withNearing(asUsed(happeningIn(wish))))))))),
            ),
          ),
        ),
      )
        // Who they are was never said.
        .replace(/^\W{0,3}they (?=\p{L}{3})/iu, 'a man and a woman ')
        .replace(OWN_WAY, '$1fly ')
        .replace(POURS, ' in the rain')
        .replace(SNOWS, ' in the snow')
        .replace(PASSES, ' in the $1')
        .replace(OUTSIDE, ', $1 falls outside'),
    ),
  );

/** "A seamless loop": it ends as it begins. */
export const isLooping = (wish: string) =>
  isStirred(wish) ||
  /\b(?:seamless(?:ly)?|perfect(?:ly)?|endless|infinite) loop\w*|^\s*(?:an? )?(?:\w+ )?loop\b|, (?:an? )?loop(?:ing|ed)?\b/i.test(
    inEnglish(wish),
  );
