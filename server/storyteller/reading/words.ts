/** Words that carry no meaning of their own. */
const common = new Set(
  'the and you your with for from that this what who where when why how are was will would could should have has had not but about into out over then them they him her his its just like want some any can all there here does did one been more than very him she our we us it is am be do to of in on at as so if or an a i my me no yes came come only let'.split(
    ' ',
  ),
);

/** Words that mean the same to whoever writes them. */
const senses = new Map<string, number>();
for (const [sense, words] of [
  'afraid scared frightened terrified fear',
  'police cops constable officer',
  'money cash coins pay wages price',
  'job work profession',
  'mother mum mom mama',
  'father dad papa',
  'child kid children kids',
  'boat ship ferry',
  'weapon gun pistol sword knife',
  'kill murder slay',
  'dead death die died dying',
  'love crush romance',
  'husband wife married marriage wedding',
  'food eat hungry meal dinner lunch supper breakfast',
  'past history childhood',
  'letter letters note notes',
  'look watch examine inspect search check study',
  'take grab pick snatch fetch collect steal',
  'give offer pass',
  'hit punch kick strike slap attack fight',
  'run flee escape',
  'help assist save rescue',
  'hug embrace cuddle hold',
  'start begin',
  'stop halt quit',
  'stone rock',
  'beautiful pretty lovely gorgeous',
  'dark darkness shadow',
  'road street path',
  'secret secrets hiding hidden',
  'truth honest true',
  'laugh smile grin',
  'open unlock',
  'throw toss fling',
  'stay remain',
  'leave depart',
].entries())
  for (const word of words.split(' ')) senses.set(word, sense);

/** The words that carry a message's meaning, in lower case. */
export function wordsOf(text: string): Set<string> {
  const found = text.toLowerCase().match(/[\p{L}\p{N}']{3,}/gu) ?? [];
  return new Set(found.map(word => word.replace(/'s$/, '')).filter(word => !common.has(word)));
}

/** "love" and "loves", "lamp" and "lamps", "scared" and "afraid". */
export function isAkin(one: string, other: string): boolean {
  const [long, short] = one.length >= other.length ? [one, other] : [other, one];
  if (long === short || (short.length >= 4 && long.startsWith(short) && long.length - short.length <= 3)) return true;
  const sense = senses.get(one);
  return sense !== undefined && sense === senses.get(other);
}

/** How many entries of a list such as "lamp|who are you" a message calls for: words by their beginnings, phrases whole. */
export function callsFor(keys: string | undefined, words: Set<string>, text = ''): number {
  let hits = 0;
  const said = text.toLowerCase();
  for (const key of keys?.toLowerCase().replaceAll('’', "'").split('|') ?? []) {
    // Some languages write no spaces between words.
    if (key.includes(' ') || /[\u3040-\u9fff]/.test(key)) {
      if (said.includes(key)) hits += 2;
      continue;
    }
    if (key.length < 3 && said.split(/[^\p{L}]+/u).includes(key)) hits++;
    for (const word of words) if (isAkin(word, key)) hits++;
  }
  return hits;
}
