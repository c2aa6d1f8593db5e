/*
 * Turns a plot written as script rows into scenes, the options of a closing decision and a finale
 * text. The parser first decides whether the text is dialogue at all, then folds rows into
 * speeches that remember the player's line before them. The scene builder walks those speeches in
 * order, and only the last can become the decision. It also writes into the characters it is
 * given, because answers to the player's questions are stored in their knowledge.
 */
import type { SampleCharacter, StoryScene } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import { isLivingBeing } from '../reading';
import type { CompiledCharacter } from './compiledCharacter';
import { decisionIn, type PlotOption } from './plotOptions';
import { mainWordsOf } from './statementKinds';
import { toTypographicQuotes } from './statements';
import { addSpeaker } from './voice';

const isPlayer = /^(?:you|player|the player|user|\{\{user\}\}|me|reader)$/i;
/**
 * A label has at most 29 characters, so a long sentence that happens to contain a colon isn't read
 * as a speaker.
 */
const line = /^\s*(?:[-•*]\s*)?([\p{L}{][\p{L}{} .’'-]{0,28}):\s*(\S.*)$/u;

interface Speech {
  by: string;
  said: string;
  /** The player's line before it. */
  to?: string;
}

/** Returns the speeches of a plot that is written as dialogue: "Jo: Is this seat taken?" */
export function parseDialoguePlot(written: string, cast: readonly { name?: string }[]): Speech[] | undefined {
  const rows = written.split('\n').filter(row => row.trim());
  const lines = rows.flatMap(row => {
    const [, by = '', said = ''] = line.exec(row) ?? [];
    return by ? { by: by.trim(), said: toTypographicQuotes(said.trim()) } : [];
  });
  const speakers = new Set(lines.map(({ by }) => by.toLowerCase()));
  const isSpeaking = lines.filter(
    ({ by }) =>
      isPlayer.test(by) ||
      cast.some(({ name = '' }) =>
        [name, narrationNameOf({ name })].some(one => one.toLowerCase() === by.toLowerCase()),
      ),
  );
  // All four conditions must fail for the text to count as dialogue. With 10 rows of which 8 have
  // labels, at least 4 of the 8 must belong to the player or the cast, and at most 4 different
  // labels may occur.
  if (
    lines.length < 4 ||
    lines.length < rows.length * 0.7 ||
    isSpeaking.length < lines.length / 2 ||
    speakers.size > lines.length / 2
  )
    return undefined;
  const speeches: Speech[] = [];
  let to: string | undefined;
  for (const [i, { by, said }] of lines.entries()) {
    // Player rows never become speeches. A second player row in succession replaces the first, and
    // one at the very end is dropped.
    if (isPlayer.test(by)) {
      to = said;
      continue;
    }
    const last = speeches.at(-1);
    // The final decision stays separate.
    const isDecision = i === lines.length - 1 && / or /.test(said);
    // Rows of one speaker are merged only while no player row stands between them, since a new
    // player line needs its own scene.
    if (last?.by === by && to === undefined && !isDecision) last.said += ` ${said}`;
    else speeches.push({ by, said, to });
    to = undefined;
  }
  return speeches;
}

/** Creates the scenes and endings of a plot that consists of dialogue. */
export function createScenesOfDialogue(
  speeches: readonly Speech[],
  people: readonly CompiledCharacter[],
  opening: string,
) {
  const scenes: StoryScene[] = [];
  const ways: PlotOption[] = [];
  let finale = '';
  for (const [i, { by, said, to }] of speeches.entries()) {
    const person = people.find(({ name, short }) => [name, short].some(one => one.toLowerCase() === by.toLowerCase()));
    // "Driver" is a job, not a name.
    const name =
      person?.short ?? (isLivingBeing(by.toLowerCase()) ? `the ${by.toLowerCase()}` : narrationNameOf({ name: by }));
    // "Take the road or stay. Choose." is passed on as "You can take the road or stay."
    const decision =
      i === speeches.length - 1
        ? decisionIn(`You can ${lowered(said.replace(/ (?:Choose|Decide|Your choice)\.?$/, ''))}`)
        : undefined;
    if (decision) {
      ways.push(...decision.ways.map(way => ({ ...way, do: towards(way.do, name) })));
      finale = addSpeaker(said.replace(/ (?:Choose|Decide|Your choice)\.?$/, ''), name);
      continue;
    }
    // A speech that the opening already contains would be told twice. The cut loses its last
    // punctuation mark so that a different mark in the opening doesn't prevent the match.
    if (opening.includes(said.slice(0, 30).replace(/[.?!,]$/, ''))) continue;
    const text = addSpeaker(said, name);
    // The pronoun in "What’s in it?" refers to the previous line.
    const before = /\b(?:it|that|he|she|him|her|they|them)\b/i.test(to ?? '') ? (speeches[i - 1]?.said ?? '') : '';
    const keys = [
      ...mainWordsOf(`${to ?? ''} ${before}`),
      ...(to?.endsWith('?') ? [to.toLowerCase().replace(/[?.!,]/g, '')] : []),
    ].join('|');
    // Without keys from the player's side, the scene reacts to the main words of the speech
    // itself.
    scenes.push({
      text,
      recap: text,
      on: keys || mainWordsOf(said).join('|'),
      ...(!person && { others: [{ name: upperFirst(name) }] }),
    });
    if (person && to?.endsWith('?')) answers(person.role, keys, text);
  }
  return { scenes, ways, finale };
}

const answers = ({ knows }: SampleCharacter, keys: string, text: string) => {
  // A later answer with the same keys replaces the earlier one.
  if (keys) knows[keys] = text;
};
const lowered = (text: string) => text.replace(/^\p{Lu}/u, letter => letter.toLowerCase());

/** "Come with me" becomes "Go with her". */
const towards = (does: string, name: string) =>
  does
    .replace(/^Come\b/, 'Go')
    .replace(/\bme\b/g, () => name)
    .replace(/\bmy\b/g, () => `${name}’s`);
