/** How people write who are in a hurry, or at home in another language: "his eyes is blue", "its full of socks". */

const SLIPS: readonly (readonly [RegExp, string])[] = [
  [/\b(eyes|ears|wings|horns|teeth|hands|feet|legs|claws|antlers) (?:is|was)\b/gi, '$1 are'],
  [
    /(?<=^|[.,;!?] |\b(?:and|but|because|cause|then|when|that|where) )its (?=(?:an?|the|full|just|only|not|so|really|very|all|empty|my|his|her|been|on fire|raining|snowing)\b)/gi,
    "it's ",
  ],
  // Who writes so of one who was told of means them.
  [
    /(?<=\b(?:he|she|it) )(go|come|see|open|find|take|run|look|fall|start|want|walk|fly|jump|eat|drink|make|say|give|get|put|sit|stand)(?= (?:inside|into|in|out|up|down|to|the|an?|his|her|and|away|on|off|through|over|very|all)\b)/gi,
    '$1s',
  ],
  [/\b(?:goes|gos)\b/gi, 'goes'],
  // By what one knows them, and what they are called.
  [/\broman soldier(s?)\b/gi, 'roman legionary$1'],
];

export const withoutSlips = (wish: string) => SLIPS.reduce((told, [slip, meant]) => told.replace(slip, meant), wish);
