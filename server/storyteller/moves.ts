import type { Moves, Role } from '../world/story';
import { speakerOf } from './madeUp';
import { calledName, namesOf } from './names';
import type { Page } from './page';
import { allMeanings, isFaint, meaningIn, type Part } from './reading';

interface Phrase {
  words: string[];
  isDenied: boolean;
}

interface Entry {
  phrases: Phrase[];
  text: string;
}

const read = new WeakMap<Moves, Entry[]>();

function entriesOf(moves: Moves): Entry[] {
  const known = read.get(moves);
  if (known) return known;
  const entries = Object.entries(moves).map(([keys, text]) => ({
    text,
    phrases: keys.split('|').map(key => {
      const { words, isDenied } = meaningIn(key);
      return { words: [...words], isDenied };
    }),
  }));
  read.set(moves, entries);
  return entries;
}

/** What was done once, or is only thought of, is not done now. */
const elsewhere =
  /\b(?:yesterday|ago|last (?:night|week|year)|once|used to|when i was|years?|someday|tomorrow)\b|^(?:i|we) (?:would|could|should|might)\b/;

const weightOf = (words: Iterable<string>) => [...words].reduce((sum, word) => sum + (isFaint(word) ? 0.4 : 1), 0);

/** As much of what was written has to be in a phrase: less where the phrase says more. */
const leastFor = (count: number) => (count > 2 ? 0.4 : count > 1 ? 0.5 : 0.75);

/** "Have my jacket" gives it, and so does "have some tea". */
const giving = /^(?:here )?(?:(?:mate|love|sir|dear) )?(?:you )?(?:can )?(?:have (?:my|some|a|an)|take my)\b/;
/** How people talk, and none of what they do. */
const fillers = new Set(
  'mate sir madam love dear darling pal bro dude babe hon yourself myself right now here okay just lol haha quickly slowly gently carefully really little bit again then'.split(
    ' ',
  ),
);

type Named = Pick<Role, 'name' | 'alias'>;

/** The lines that go with what was done or said, the best first. `people` are there, `meant` is whoever "him" is. */
export function movesFor(moves: Moves = {}, text: string, people: readonly Named[], meant?: Named, isRefused = false) {
  const callings = (role: Named) => [...namesOf(role), ...(role.alias?.split('|') ?? [])];
  const signs = ` ${text.replace(/[^\p{L}\p{N}']+/gu, ' ')} `;
  const isOfSomebody = /\b(?:him|her|his|them|their|he|she|they|it|its|you|your)\b/.test(text);
  const named = people.filter(one => callings(one).some(name => signs.includes(` ${name.toLowerCase()} `)));
  const names = [...named, ...(isOfSomebody && meant ? [meant] : [])].flatMap(callings);
  const { words, isDenied } = meaningIn(text);
  const said = new Set([...words].filter(word => !fillers.has(word)));
  const heard = allMeanings(`${text} ${names.join(' ')}${giving.test(text) ? ' give' : ''}`);
  const all = weightOf(said);
  const worthOf = ({ words, isDenied: isAgainst }: Phrase) => {
    if (isAgainst !== (isDenied || isRefused) || !words.length || !words.every(word => heard.has(word))) return 0;
    const own = words.filter(word => said.has(word));
    const share = all ? weightOf(own) / all : 0;
    return share >= leastFor(words.length) ? weightOf(words) + share : 0;
  };
  return entriesOf(moves)
    .map(({ phrases, text }) => ({ text, worth: Math.max(...phrases.map(worthOf)) }))
    .filter(({ worth }) => worth > 0)
    .sort((a, b) => b.worth - a.worth);
}

/** What the story tells of just this, done or said just here: the whole of it, and each once. */
export function moveWritten(page: Page, { text, isRefused, isSupposed }: Part): string | undefined {
  const { scene, telling, here, who, about, called, isDoneToThem } = page;
  if (isSupposed || elsewhere.test(text)) return undefined;
  const meant = isDoneToThem || called ? who : (about ?? who);
  const isHere = (line: string) =>
    speakerOf(page, line) !== null &&
    telling.roles.every(role => here.some(({ name }) => name === role.name) || !line.includes(calledName(role)));
  return [scene ? scene.moves : telling.tale.opening, telling.tale.moves]
    .flatMap((moves, i) =>
      movesFor(moves, text, here, meant, isRefused).map(({ text, worth }) => ({ text, worth: worth - i / 4 })),
    )
    .filter(({ text }) => !page.isTold(text) && isHere(text))
    .sort((a, b) => b.worth - a.worth)[0]?.text;
}
