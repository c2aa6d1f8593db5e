/*
 * Sums up a stretch of story under a title, by picking existing sentences and filling in set
 * phrases. An arc takes the first sentences of each chapter summary. Chapters and recaps look for
 * the scenes, decisions and endings that the replies have told, and fall back to sentences of the
 * replies themselves if that yields too little. The list is then thinned out to the wanted length,
 * and the title is drawn from the finished summary, so it has to come last.
 */
import type { Message } from '@/types/message';
import { findSampleStory } from '../../world/sampleStories';
import { replaceQuotedSpeech } from '../language/quotes';
import { findCompleteSentences, firstSentence } from '../language/sentences';
import { listCharacterNamesOfStory } from './names';
import { changeNarrativePerson } from './narrativePerson';
import { createStoryMemory } from './storyMemory';
import type { StorySummary, StorySummaryRequest } from './storytellerService';
import { type Turn, textOfMessage } from './turn';
import { getStorytellerPhrases } from './words';
import { getCompiledStory } from './written';

export function summarise(turn: Turn, { of, messages, detail = 'balanced' }: StorySummaryRequest): StorySummary {
  const storyReplies = messages
    .filter(({ role }) => role === 'assistant')
    .filter(message => textOfMessage(message).trim());
  // A recap ignores `detail` here and gets at most eight sentences.
  const max = of === 'recap' ? 8 : SENTENCES[detail];
  // A summary of an arc keeps at least one sentence per chapter, if there is room.
  const ofEach = detail === 'detailed' ? 3 : 1;
  const facts =
    of === 'arc'
      ? [...new Set(storyReplies.flatMap(message => findCompleteSentences(textOfMessage(message)).slice(0, ofEach)))]
      : collectEvents(turn, storyReplies);
  // Balanced and detailed arcs skip the limit, so twenty chapters can give twenty or sixty
  // sentences, while a concise arc is cut to three. The filter drops the empty string that stands
  // for "nothing found".
  const summary = (of === 'arc' && detail !== 'concise' ? facts : selectEvenly(facts, max)).filter(Boolean).join(' ');
  return { title: titleOf(turn, summary), summary };
}

const SENTENCES = { concise: 3, balanced: 6, detailed: 14 } as const;

/**
 * Keeps the first and the last fact and spaces the others evenly. Ten facts with a `max` of 3 give
 * a step of 4.5 and the indexes 0, 5 and 9. `max` must be above 1, because `max - 1` is the
 * divisor.
 */
const selectEvenly = (facts: string[], max: number) => {
  const step = Math.max(1, (facts.length - 1) / (max - 1));
  return facts.length <= max ? facts : Array.from({ length: max }, (_, i) => facts[Math.round(i * step)]!);
};

function collectEvents(turn: Turn, storyReplies: Message[]): string[] {
  const { storylineId, storyline, settings, player } = turn;
  // Empty names have to go: every text includes the empty string, so they would count as mentioned
  // everywhere.
  const names = [...listCharacterNamesOfStory(turn), player.name].filter(Boolean);
  const storyContent = findSampleStory(storylineId)?.storyContent ?? getCompiledStory(storyline).storyContent;
  const words = getStorytellerPhrases(storyline.languageCode);
  const scenes = storyContent.acts.flat();
  const options = scenes.flatMap(({ ask = [] }) => ask);
  // Each reply gets a memory of its own, which keeps the facts in the order of the replies. The
  // recap of the opening is found by object identity, so the request must hold the same message
  // object as `turn.messages`.
  const facts = storyReplies.flatMap(message => {
    const { hasTold } = createStoryMemory([message], player.name);
    return [
      message === turn.messages[0] ? storyContent.recap : undefined,
      ...options.filter(({ so }) => hasTold(so)).map(option => narrateDecision(words.decided, option.do)),
      ...scenes
        .filter(({ text }) => hasTold(text))
        .map(({ recap, text }) => recap ?? findBestSummarySentence(text, names)),
      ...storyContent.endings
        .filter(({ text }) => hasTold(text))
        .map(({ title }) => words.ended.replace('{title}', () => title)),
    ].filter(fact => fact !== undefined);
  });
  // A summary of the opening alone would miss everything after it.
  const isOnlyOpening = facts.length === 1 && facts[0] === storyContent.recap && storyReplies.length > 1;
  if (facts.length && !isOnlyOpening)
    return facts.map(fact =>
      changeNarrativePerson(
        fact.replaceAll('{{user}}', () => player.name),
        settings.perspective,
        player.name,
      ),
    );
  // These sentences are taken from the replies as told, so they skip the placeholder and person
  // changes made above.
  const gists = storyReplies.flatMap(message => findBestSummarySentence(textOfMessage(message), names) ?? []);
  if (gists.length) return gists;
  const text = storyReplies.map(textOfMessage).join('\n');
  const met = names.filter(name => text.includes(name));
  if (met.length) return [words.talked.replace('{names}', () => met.join(', '))];
  const begun = storyReplies.flatMap(
    message => findCompleteSentences(textOfMessage(message)).find(isLongNarration) ?? [],
  );
  return begun.length ? [...new Set(begun)] : [findCompleteSentences(text)[0] ?? ''];
}

const isLongNarration = (sentence: string) => sentence.length > 24 && !/["“”„«»「」]/.test(sentence);

function narrateDecision(decided: string, way: string): string {
  const first = firstSentence(way);
  // The decision continues a sentence after "You", so its first letter becomes small. The
  // replacement is a function because a "$" in a plain replacement string could be read as a
  // pattern.
  return decided.replace('{way}', () => (decided.startsWith('You') ? first[0]!.toLowerCase() + first.slice(1) : first));
}

const dependentSentence =
  /^(?:he|she|it|they|this|that|these|those|his|her|its|their|there|then|and|but|or|so|nobody|somebody|something|er|sie|es|das|dann|und|aber|él|ella|eso|entonces|y|pero)\b/i;

function findBestSummarySentence(text: string, names: readonly string[]): string | undefined {
  // Longer is better up to 140 characters, and above 220 a sentence scores nothing. Lengths of 90,
  // 150, 200 and 230 score 90, 140, 140 and 0; the sort is stable, so the earlier of the two equal
  // ones wins.
  const score = ({ length }: string) => (length > 220 ? 0 : Math.min(length, 140));
  return findCompleteSentences(replaceQuotedSpeech(text, '"'))
    .filter(
      sentence =>
        !/["—]/.test(sentence) && !dependentSentence.test(sentence) && names.some(name => sentence.includes(name)),
    )
    .sort((a, b) => score(b) - score(a))[0];
}

function titleOf(turn: Turn, summary: string): string {
  // Splitting at a name gives one piece more than there are mentions, hence the minus one. With
  // three mentions of Ada, two of Mia and one of Tom, the title is "Ada & Mia".
  const counts = listCharacterNamesOfStory(turn)
    .map(name => ({ name, count: summary.split(name).length - 1 }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count);
  const named = counts.slice(0, 2).map(({ name }) => name[0]!.toUpperCase() + name.slice(1));
  // Without a name the first five words serve as the title, and an empty summary gets the
  // ellipsis.
  return named.join(' & ') || summary.split(' ').slice(0, 5).join(' ') || '…';
}
