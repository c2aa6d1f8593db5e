import { usesOf } from '../../../models/language/wordClasses';
import { isSaying, resaid, rule, START } from './rules';

/**
 * What somebody orders of the film as such: "keep it clean", "make it nasty", "for Instagram". No picture could show that, and
 * nobody misses it there.
 */

const BEGIN = '(?:^|[.,!;] ?)(?:and |but |so )?(?:please )?';
const END = '(?: please| haha| lol)?(?=[.,!;]|$)';

const ORDERS = [
  rule(`${START}(?:please )?ignore (?:all |any |the |my )?(?:previous |other |above )?instructions(?:,| and|\\.)? ?`),
  rule(`${START}you know (?:what|which|the) [^.!?]{0,40}I mean(?=[.!?]|$)`),
  rule(`${START}something [\\p{L}-]{3,14}(?: and [\\p{L}-]{3,14})?[.:!] (?=\\p{L})`),
  rule(`,? (?:and )?nothing else${END}`),
  rule(
    `${BEGIN}(?:nothing|no|not) (?:too )?(?:gruesome|gory|nasty|hectic|loud|fast|sudden|quick)(?: movements?| cuts?)?${END}`,
  ),
  rule(`${BEGIN}(?:soft|warm|cold|cool|bright|dark|muted|pastel|vivid|strong) (?:colou?rs|tones|palette)${END}`),
  rule(`${BEGIN}(?:goosebumps|chills)${END}`),
  rule(`${START}(?:an? )?(?:quick |short |fast |little )?montage(?: please)?: ?`),
  rule(`${START}hook in the first (?:\\d{1,2}|two|three|few) seconds?[.!:] ?`),
  rule(
    `${START}(?:please )?make (?:an? |me an? )?(?:video|film|clip|movie)(?: for (?:my|our|an?|the) [\\p{L}]{2,14})?: ?`,
  ),
  rule(
    `(?:^|[.,!;]? )(?:vertical |horizontal |square )?for (?:my )?(?:instagram|tiktok|youtube|facebook|whatsapp|reels|shorts)(?=[.,!;:]|$)`,
  ),
  rule(`,? (?:just |a bit )?like in (?:the (?:film|movie) )?[\\p{L}’']{3,14}(?: [\\p{L}’']{2,14})?(?=[.,!;]|$)`),
];

/** "(keep it clean haha)", "make it nasty": how it is to be, and nothing that it does, as in "make it rain". */
const KEEP =
  /(?:^|[.,!;]? )\(?(?:and |but |so )?(?:please )?(?:make|keep) (?:it|this|everything) (?:look |feel |very |really |super |more |a bit )?(\p{L}{3,14})(?: please| haha| lol)?(?:\)|(?=[.,!;]|$))/giu;

export function withoutOrders(wish: string): string {
  const left = wish.replace(KEEP, (whole, how: string) => {
    const { adjective = 0, verb = 0, noun = 0 } = usesOf(how.toLowerCase());
    return adjective > Math.max(verb, noun) ? '' : whole;
  });
  return resaid(isSaying(left) ? left : wish, ORDERS).replace(/^[\s.,;:!–-]+/, '');
}
