/** "Then close-up of the captain": a picture of its own, right before whoever that is. */

const CLOSE_UP =
  /(?:[.;,]|\b(?:and|then|ending (?:with|on)|ends (?:with|on)|cut to|followed by)\b|\s){0,6}\b(?:an? |the )?(?:slow |final |extreme |last ){0,2}close[- ]?up(?: shot)? (?:of|on|to) ([^.;,]{2,80}?)(?=$|[.;,]| (?:and then|then|before|while) )[.;,]?/gi;
/** What belongs to somebody is seen with them. */
const PART = /^(?:his|her|its|their|the|both)(?: [\p{L}-]{2,12}){0,2}? (?:face|eyes?|smile|lips|expression|tears?)\b/iu;
const OWNED = /^(.{2,40}?)['’]s? (?:[\p{L}-]{2,12} )?(?:face|eyes?|smile|lips|expression)\b/iu;

export interface Near {
  text: string;
  isClose?: boolean;
}

/** A wish in the pictures that it asks for, where one of them is to be seen from near by, and others aren't. */
export function nearIn(prompt: string): Near[] {
  const parts: Near[] = [];
  let last = 0;
  for (const { 0: whole, 1: what = '', index } of prompt.matchAll(CLOSE_UP)) {
    parts.push({ text: prompt.slice(last, index).trim() });
    parts.push({ text: what.replace(OWNED, '$1').trim(), isClose: true });
    last = index + whole.length;
  }
  parts.push({
    text: prompt
      .slice(last)
      .replace(/^[\s,.;]*(?:and |then )*/i, '')
      .trim(),
  });
  const told = parts.filter(({ text }) => text);
  if (told.length < 2) return [{ text: prompt }];
  // "His eyes": of whoever is told of in the other pictures.
  return told.map(one => (one.isClose && PART.test(one.text) ? { ...one, text: ownerIn(one.text, told) } : one));
}

function ownerIn(text: string, all: readonly Near[]) {
  const others = all.filter(({ isClose }) => !isClose).map(one => one.text);
  const [, who] = others.flatMap(one => WHO.exec(one) ?? []);
  return who && !/^(?:he|she|they|it)$/i.test(who) ? who : /^her\b/i.test(text) ? 'a woman' : 'a man';
}

const WHO = /^\W{0,3}((?:(?:an?|the|my|his|her) )?(?:[\p{L}-]{1,20} ){0,3}?[\p{L}-]{2,20})(?= \p{L}{2,}(?:s|ing)\b)/iu;
