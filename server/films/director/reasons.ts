import { START } from './rules';

/** What only says why somebody does what one is to see: "gets fired from his office job, carries a box out". Nobody films that. */

const PLACE =
  '(?:office|bank|bakery|school|museum|factory|shop|restaurant|circus|kitchen|supermarket|library|castle|zoo)';
const OWN = '(?:his|her|its|their|the|an?)';
const REASON = [
  `(?:(?:just|finally|has|have|had|been|is|was|were|are|gets?|got|getting) ){1,3}(?:fired|sacked|laid off|evicted|dumped|divorced|promoted|expelled|dismissed|kicked out|engaged)(?! (?:up|at|out of|from (?:an? |the )?(?:\\p{L}{3,9} )?(?:cannon|catapult|gun|rocket))\\b)`,
  `(?:(?:just|finally|has|have|had) ){0,2}(?:quits?|lost|loses|left) ${OWN} (?:\\p{L}{3,9} )?(?:job|wife|husband)`,
  `(?:(?:just|finally|has|have|had) ){0,2}(?:got|gets|passed|passes) ${OWN} (?:new |first |final )?(?:(?:driving|driver['’]?s) )?(?:licen[cs]e|exams?|test|degree|job|promotion)`,
  '(?:has |have |had )?(?:overslept|oversleeps)',
  '(?:has |have )?had an? (?:very |really )?(?:long|bad|hard|terrible|awful|horrible) (?:day|week|night|shift)',
  '(?:is|are|was) (?:too |so |very |running )?(?:lazy|late)',
].join('|');
/** "And carries", "so he carries": the same does it. */
const DOES = '(?=(?!(?:his|its|this|hers|theirs|is|was|has)\\b)\\p{L}{2,12}(?:s|ing)\\b)';
const WHERE = `(?: (?:from|at|by|in|for|of|on|to|after) [^.,;!?]{2,36}?)?`;

const FIRST = new RegExp(
  `${START}((?:[\\p{L}'’-]{1,14} ){1,5}?)((?:${REASON})${WHERE})(?:,? (?:and|so|but)(?: then| now)?|[,.;])(?: now| then)? (?:(?:s?he|it|they) )?${DOES}`,
  'giu',
);
const WHO = new RegExp(`,? (?:who|that) ((?:${REASON})${WHERE}),? ${DOES}`, 'giu');
const AT = new RegExp(`\\b(${PLACE})\\b`, 'i');

export function withoutReasons(wish: string): string {
  const places: string[] = [];
  const left = wish
    .replace(FIRST, (_, who: string, why: string) => {
      places.push(AT.exec(why)?.[1] ?? '');
      return who;
    })
    .replace(WHO, () => ' ');
  const place = places.find(one => one);
  // Where they were is where one sees it.
  return place && !AT.test(left) ? `In the ${place.toLowerCase()}. ${left}` : left;
}
