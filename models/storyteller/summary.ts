import type { Message } from '@/types/message';
import { taleOf } from '../../world/tales';
import { withoutSpeech } from '../language/quotes';
import { firstSentence, sentencesOf } from '../language/sentences';
import { createMemory } from './memory';
import { castOf } from './names';
import { inPerson } from './person';
import type { Summary, SummaryAsk } from './teller';
import { type Turn, textOf } from './turn';
import { wordsFor } from './words';
import { writtenTale } from './written';

/** A short retelling in whole sentences that name who they speak of, under a title. */
export function summarise(turn: Turn, { of, messages, detail = 'balanced' }: SummaryAsk): Summary {
  const told = messages.filter(({ role }) => role === 'assistant').filter(message => textOf(message).trim());
  const max = of === 'recap' ? 8 : SENTENCES[detail];
  // Of each chapter an arc keeps a sentence or more; where that is too much, not of each.
  const ofEach = detail === 'detailed' ? 3 : 1;
  const facts =
    of === 'arc'
      ? [...new Set(told.flatMap(message => sentencesOf(textOf(message)).slice(0, ofEach)))]
      : retold(turn, told);
  const summary = (of === 'arc' && detail !== 'concise' ? facts : spread(facts, max)).filter(Boolean).join(' ');
  return { title: titleOf(turn, summary), summary };
}

const SENTENCES = { concise: 3, balanced: 6, detailed: 14 } as const;

/** As many as fit, from the beginning to the end. */
const spread = (facts: string[], max: number) => {
  const step = Math.max(1, (facts.length - 1) / (max - 1));
  return facts.length <= max ? facts : Array.from({ length: max }, (_, i) => facts[Math.round(i * step)]!);
};

/** What has happened: by the story's own account of its scenes, else by what its replies tell of somebody. */
function retold(turn: Turn, told: Message[]): string[] {
  const { storylineId, storyline, settings, player } = turn;
  const names = [...castOf(turn), player.name].filter(Boolean);
  const tale = taleOf(storylineId)?.tale ?? writtenTale(storyline).tale;
  const words = wordsFor(storyline.languageCode);
  const scenes = tale.acts.flat();
  const ways = scenes.flatMap(({ ask = [] }) => ask);
  const facts = told.flatMap(message => {
    const { told: isTold } = createMemory([message], player.name);
    return [
      message === turn.messages[0] ? tale.recap : undefined,
      ...ways.filter(({ so }) => isTold(so)).map(way => chosen(words.decided, way.do)),
      ...scenes.filter(({ text }) => isTold(text)).map(({ recap, text }) => recap ?? gist(text, names)),
      ...tale.endings
        .filter(({ text }) => isTold(text))
        .map(({ title }) => words.ended.replace('{title}', () => title)),
    ].filter(fact => fact !== undefined);
  });
  // The account of an opening alone is none of what has happened since.
  const isOnlyOpening = facts.length === 1 && facts[0] === tale.recap && told.length > 1;
  if (facts.length && !isOnlyOpening)
    return facts.map(fact =>
      inPerson(
        fact.replaceAll('{{user}}', () => player.name),
        settings.perspective,
        player.name,
      ),
    );
  const gists = told.flatMap(message => gist(textOf(message), names) ?? []);
  if (gists.length) return gists;
  const text = told.map(textOf).join('\n');
  const met = names.filter(name => text.includes(name));
  if (met.length) return [words.talked.replace('{names}', () => met.join(', '))];
  // Nobody is named: then what the passages begin with.
  const begun = told.flatMap(message => sentencesOf(textOf(message)).find(isWhole) ?? []);
  return begun.length ? [...new Set(begun)] : [sentencesOf(text)[0] ?? ''];
}

/** Long enough to tell something, and told rather than said. */
const isWhole = (sentence: string) => sentence.length > 24 && !/["“”„«»「」]/.test(sentence);

/** "Ask him what he wants." becomes "You decided to ask him what he wants." */
function chosen(decided: string, way: string): string {
  const first = firstSentence(way);
  return decided.replace('{way}', () => (decided.startsWith('You') ? first[0]!.toLowerCase() + first.slice(1) : first));
}

/** Whoever has not read what comes before does not know who these are. */
const unclear =
  /^(?:he|she|it|they|this|that|these|those|his|her|its|their|there|then|and|but|or|so|nobody|somebody|something|er|sie|es|das|dann|und|aber|él|ella|eso|entonces|y|pero)\b/i;

/** The sentence of a passage that tells most of somebody by name: told, not spoken, neither very short nor very long. */
function gist(text: string, names: readonly string[]): string | undefined {
  const worth = ({ length }: string) => (length > 220 ? 0 : Math.min(length, 140));
  return sentencesOf(withoutSpeech(text, '"'))
    .filter(
      sentence => !/["—]/.test(sentence) && !unclear.test(sentence) && names.some(name => sentence.includes(name)),
    )
    .sort((a, b) => worth(b) - worth(a))[0];
}

/** Whoever is spoken of most; without anybody, the first words. */
function titleOf(turn: Turn, summary: string): string {
  const counts = castOf(turn)
    .map(name => ({ name, count: summary.split(name).length - 1 }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count);
  const named = counts.slice(0, 2).map(({ name }) => name[0]!.toUpperCase() + name.slice(1));
  return named.join(' & ') || summary.split(' ').slice(0, 5).join(' ') || '…';
}
