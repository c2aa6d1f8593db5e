import { drawnAs } from '../drawing/reading';

/** Which of the people of a wish somebody is: the artist draws them in the order in which they are told of. */

interface Mention {
  word: string;
  at: number;
  first: number;
  count: number;
  isShe?: boolean;
}

const COUNTS = new Map(Object.entries({ two: 2, both: 2, couple: 2, pair: 2, three: 3, four: 4 }));
export const SHE =
  /^(?:woman|girl|queen|princess|witch|wife|mother|mum|mom|grandma|grandmother|girlfriend|daughter|sister|bride|lady|waitress|nurse|ballerina|fairy|mermaid|aunt|actress|priestess)s?$/;
export const HE =
  /^(?:man|boy|king|prince|wizard|husband|father|dad|grandpa|grandfather|boyfriend|son|brother|groom|waiter|uncle|monk|cowboy|policeman|fisherman)s?$/;

/** Answers who a word or "he", "she", "one" means at a place in the text; nobody where all of them are meant. */
export function ordinalsIn(text: string) {
  const mentions: Mention[] = [];
  const words = [...text.matchAll(/\p{L}+(?:['’-]\p{L}+)*/gu)].map(({ 0: word, index }) => ({
    word: word.toLowerCase(),
    at: index,
  }));
  let total = 0;
  for (const [i, { word, at }] of words.entries()) {
    // "Police officer" is one of them.
    if (drawnAs(word) !== 'person' || (words[i + 1] && drawnAs(words[i + 1]!.word) === 'person')) continue;
    const before = words.slice(Math.max(0, i - 3), i).map(one => one.word);
    const known = mentions.find(one => one.word === word);
    if (
      known &&
      /^(?:the|his|her|their)$/.test(before.findLast(one => /^(?:an?|the|his|her|their|another)$/.test(one)) ?? 'a')
    ) {
      mentions.push({ ...known, at });
      continue;
    }
    const count = before.flatMap(one => COUNTS.get(one) ?? []).at(-1) ?? COUNTS.get(word) ?? 1;
    mentions.push({
      word,
      at,
      first: total,
      count,
      ...((SHE.test(word) || HE.test(word)) && { isShe: SHE.test(word) }),
    });
    total += count;
  }
  return {
    total,
    isIn: (who: string) => (who.match(/\p{L}+/gu) ?? []).some(word => drawnAs(word) === 'person'),
    of(head: string, at: number): number | undefined {
      if (total < 2) return undefined;
      const before = mentions.filter(one => one.at <= at);
      // "Two boxers fight, one falls": the other one stays.
      if (head === 'one')
        return before.findLast(one => one.count > 1)?.first === undefined
          ? undefined
          : before.findLast(one => one.count > 1)!.first + 1;
      const found = /^(?:he|she)$/.test(head)
        ? before.findLast(one => one.count === 1 && (one.isShe === undefined || one.isShe === (head === 'she')))
        : before.findLast(one => one.word === head);
      // Of a couple she is one.
      if (!found && /^(?:he|she)$/.test(head)) return before.findLast(one => one.count === 2)?.first;
      return found?.count === 1 ? found.first : undefined;
    },
  };
}
