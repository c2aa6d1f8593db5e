import { upperFirst } from '../../language/pronouns';
import { createSeededRandom } from '../../storyteller/seededRandom';
import {
  scenes,
  scriptLinesByTopic,
  scriptLinesDuringActivity,
  scriptLinesForAnyTopic,
  scriptLinesWithoutTopic,
} from './scriptLines';
import { parseScriptRequest, type ScriptKind, type ScriptRequest } from './scriptRequest';

const FORMS_ABOUT_OWN_LIFE = new Set<ScriptKind>(['chat', 'quarrel', 'love', 'parting', 'apology', 'alone', 'message']);
const FEW_TURNS = 5;
const MAX_LENGTH = 2000;

/**
 * Writes a dialogue from a short prompt. `voices` is the number of voices that the user has selected; further speakers
 * are described. Each `take` gives another script.
 */
export function writeScript(instruction: string, voices: number, take: string): string {
  const wish = parseScriptRequest(instruction, voices);
  const chance = createSeededRandom(instruction, take);
  const names = namesOf(wish, voices);
  const { canFill, fill } = createPlaceholderFillers(wish);
  const remarks = shuffled(findLinesAboutTopic(wish, instruction).filter(canFill), chance);
  // Number of the variant that all turns use, so that replies fit each other.
  const way = chance.below(6);
  const turns = scenes[wish.form].flatMap(ways => {
    if (ways[0] === '*') return remarks.splice(0, wish.isLong ? 2 : 1).map(fill);
    const possible = ways.filter(canFill);
    const close = possible.filter(line => line.includes('{'));
    const fitting = close.length ? close : possible;
    return fitting.length ? fill(fitting[way % fitting.length]!) : [];
  });
  const kept = wish.isShort ? [...turns.slice(0, FEW_TURNS - 1), ...turns.slice(-1)] : turns;
  kept.splice(-1, 0, ...wish.lines.filter(line => !kept.some(turn => turn.includes(line))));
  const text = wish.place ? `[${upperFirst(wish.place)}.]\n` : '';
  return kept
    .reduce((script, turn, i) => {
      const next = `${script}${names[i % names.length]}: ${turn}\n`;
      return next.length > MAX_LENGTH ? script : next;
    }, text)
    .trim();
}

const ORDER = ['First', 'Second', 'Third'];

function namesOf({ people }: ScriptRequest, voices: number): string[] {
  const others = ['Woman', 'Man', 'Old woman'];
  return people.map((about, i) => {
    if (i < voices) return `@Audio${i + 1}`;
    if (!about) return others[i % others.length]!;
    const same = people.filter(one => one === about).length > 1;
    return same ? `${ORDER[i]} ${about}` : upperFirst(about);
  });
}

function createPlaceholderFillers({ form, people, topic, doing, place, name }: ScriptRequest) {
  const ours = people.length > 1 ? 'our' : 'my';
  const own = FORMS_ABOUT_OWN_LIFE.has(form) ? topic.replace(/\b(?:their|his|her)\b(?= \w)/g, () => ours) : topic;
  const gaps = new Map(Object.entries({ topic: own, doing, place, name }));
  // Whether the topic is a clause such as "why he left", which can only stand after "about".
  const isQuestion = /^(?:how|why|what|who|whether|when|where|which|if)\b/i.test(topic);
  return {
    canFill: (line: string) =>
      !(isQuestion && /(?<!about )\{topic\}/.test(line)) &&
      [...line.matchAll(/\{(\w+)\}/g)].every(([, gap = '']) => gaps.get(gap)),
    fill: (line: string) =>
      line.replace(/\{(\w+)\}/g, (_, gap: string) => {
        const words = gaps.get(gap)!;
        // After its first mention, "a dragon" is called "the dragon", or by its name.
        if (gap === 'topic') gaps.set(gap, name || words.replace(/^an? /i, 'the '));
        return words;
      }),
  };
}

function findLinesAboutTopic({ form, topic, doing }: ScriptRequest, instruction: string): string[] {
  const text = (topic || instruction).toLowerCase();
  // A trailer is about the plot and not about films, so words such as "film" are ignored.
  const about = form === 'trailer' ? text.replace(/\b(?:films?|movies?|series|shows?)\b/g, ' ') : text;
  const known = scriptLinesByTopic.find(([words]) => words.test(about))?.[1] ?? [];
  return known.length
    ? [...known]
    : [...(topic ? scriptLinesForAnyTopic : doing ? scriptLinesDuringActivity : scriptLinesWithoutTopic)];
}

const shuffled = <T>(list: readonly T[], chance: ReturnType<typeof createSeededRandom>) =>
  list
    .map(one => ({ one, at: chance.below(1000) }))
    .sort((a, b) => a.at - b.at)
    .map(({ one }) => one);
