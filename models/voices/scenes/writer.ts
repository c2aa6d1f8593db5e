import { upperFirst } from '../../language/pronouns';
import { createChance } from '../../storyteller/chance';
import { anything, anyway, meanwhile, scenes, subjects } from './lines';
import { type Form, readWish, type ScriptWish } from './wish';

/** Forms in which people speak of what is theirs. */
const OWN = new Set<Form>(['chat', 'quarrel', 'love', 'parting', 'apology', 'alone', 'message']);
const FEW_TURNS = 5;
const LONGEST = 2000;

/**
 * Writes what people say to each other, after a few words about them: the chosen voices are its speakers, and whoever else
 * it takes is described. Another `take` is another script.
 */
export function writeScript(instruction: string, voices: number, take: string): string {
  const wish = readWish(instruction, voices);
  const chance = createChance(instruction, take);
  const names = namesOf(wish, voices);
  const { canFill, fill } = filling(wish);
  const remarks = shuffled(remarksOn(wish, instruction).filter(canFill), chance);
  // The same way through all turns, so that answers fit what was said.
  const way = chance.below(6);
  const turns = scenes[wish.form].flatMap(ways => {
    if (ways[0] === '*') return remarks.splice(0, wish.isLong ? 2 : 1).map(fill);
    const possible = ways.filter(canFill);
    const close = possible.filter(line => line.includes('{'));
    const fitting = close.length ? close : possible;
    return fitting.length ? fill(fitting[way % fitting.length]!) : [];
  });
  const kept = wish.isShort ? [...turns.slice(0, FEW_TURNS - 1), ...turns.slice(-1)] : turns;
  // What has to be said is said before the end.
  kept.splice(-1, 0, ...wish.lines.filter(line => !kept.some(turn => turn.includes(line))));
  const told = wish.place ? `[${upperFirst(wish.place)}.]\n` : '';
  return kept
    .reduce((script, turn, i) => {
      const next = `${script}${names[i % names.length]}: ${turn}\n`;
      return next.length > LONGEST ? script : next;
    }, told)
    .trim();
}

const ORDER = ['First', 'Second', 'Third'];

function namesOf({ people }: ScriptWish, voices: number): string[] {
  const others = ['Woman', 'Man', 'Old woman'];
  return people.map((about, i) => {
    if (i < voices) return `@Audio${i + 1}`;
    if (!about) return others[i % others.length]!;
    const same = people.filter(one => one === about).length > 1;
    return same ? `${ORDER[i]} ${about}` : upperFirst(about);
  });
}

/** What stands in the gaps of a line, as far as there is something for them. */
function filling({ form, people, topic, doing, place, name }: ScriptWish) {
  const ours = people.length > 1 ? 'our' : 'my';
  const own = OWN.has(form) ? topic.replace(/\b(?:their|his|her)\b(?= \w)/g, () => ours) : topic;
  const gaps = new Map(Object.entries({ topic: own, doing, place, name }));
  // "Why he left" can be talked about, and little else.
  const isQuestion = /^(?:how|why|what|who|whether|when|where|which|if)\b/i.test(topic);
  return {
    canFill: (line: string) =>
      !(isQuestion && /(?<!about )\{topic\}/.test(line)) &&
      [...line.matchAll(/\{(\w+)\}/g)].every(([, gap = '']) => gaps.get(gap)),
    fill: (line: string) =>
      line.replace(/\{(\w+)\}/g, (_, gap: string) => {
        const words = gaps.get(gap)!;
        // "A dragon" is the dragon from then on, or has a name.
        if (gap === 'topic') gaps.set(gap, name || words.replace(/^an? /i, 'the '));
        return words;
      }),
  };
}

/** What there is to say about it: of the thing itself first. */
function remarksOn({ form, topic, doing }: ScriptWish, instruction: string): string[] {
  const told = (topic || instruction).toLowerCase();
  // Of a film, what happens in it.
  const about = form === 'trailer' ? told.replace(/\b(?:films?|movies?|series|shows?)\b/g, ' ') : told;
  const known = subjects.find(([words]) => words.test(about))?.[1] ?? [];
  return known.length ? [...known] : [...(topic ? anything : doing ? meanwhile : anyway)];
}

const shuffled = <T>(list: readonly T[], chance: ReturnType<typeof createChance>) =>
  list
    .map(one => ({ one, at: chance.below(1000) }))
    .sort((a, b) => a.at - b.at)
    .map(({ one }) => one);
