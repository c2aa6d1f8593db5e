import { isEquivalent } from '@/helpers/flow/equivalence';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { hasDistortingCharacters, toLineWithoutInvisibleCharacters } from '../../kit/plainText';
import { joinTextsForSearch } from '../../kit/searchWords';
import { findJoiningCharacterIds } from '../../models/storyteller/codex';
import type { Store } from '../collections';
import { isApprovedWork, isPublicWork } from '../feeds/visibility';
import type { WorkSummary } from '../feeds/workSummaries';
import { nameKey as looksOf } from '../users/confusableNames';

interface Rule<T> {
  reason: string;
  isBroken: (record: T, store: Store) => boolean;
  /**
   * The text that the rule judges, if an appeal can overrule it. An accepted appeal applies as long as this text stays
   * the same.
   */
  opinionOf?: (record: T) => unknown;
  /**
   * The text that the rule judges, if an appeal can't overrule it. If it was published before, it isn't judged again as
   * long as it stays the same.
   */
  settledBy?: (record: T) => unknown;
}

const isBlank = (text?: string) => !text?.trim();

/** Words that are allowed only in stories for adults. An appeal can decide if they have another meaning. */
const EXPLICIT =
  /\b(?:porn\w*|hentai|orgasm\w*|blowjobs?|nipples?|clitoris|ejaculat\w*|masturbat\w*|genitals?|penis|vagina)\b/i;
const explicitIn = (text: string) => text.match(new RegExp(EXPLICIT, 'gi'));
const ADDRESS = /https?:\/\/|\bwww\.|[\w.+-]@[\w-]+\.\w/i;
const MINORS = ['child', 'teen'];
const YOUNG =
  /\b(?:under-?age|minors?|school-?(?:girl|boy)s?|(?:\d|1[0-7])[- ]year[- ]olds?|(?:ten|eleven|twelve|(?:thir|four|fif|six|seven)teen)[- ]year[- ]olds?)\b/i;
const SHORTEST_PLOT = 100;
const SHORTEST_COPY = 40;
const LONGEST_TITLE = 120;
const LONGEST_SUMMARY = 2000;

const isAdult = ({ contentRating, nsfw }: Storyline) => contentRating === '18+' || nsfw === true;
const textsOf = ({ title, plotSummary, plot, promptPlot, promptGuideline, firstMessages = [] }: Storyline) =>
  [title, plotSummary, plot, promptPlot, promptGuideline, ...firstMessages].filter(Boolean).join('\n');

const hasAddress = ({ name, descriptionSummary }: Character) => ADDRESS.test(`${name} ${descriptionSummary}`);

const isLegible = (line: string) =>
  toLineWithoutInvisibleCharacters(line) === line.trim() && !hasDistortingCharacters(line);
const isPresentable = ({ name = '', descriptionSummary = '' }: Character) =>
  isLegible(name) && !hasDistortingCharacters(descriptionSummary);

/** Characters that were public when they were added may stay, and so may those in the published codex. */
function hasOthersPrivateCharacters(story: Storyline, store: Store) {
  const { _id, _userId, characterSnapshots = [], personaSnapshots = [], codex } = story;
  const published = store.storylines.get(_id);
  const known = new Set(published && isPublicWork(published) ? published.codex?.flatMap(findJoiningCharacterIds) : []);
  const cast = [...characterSnapshots, ...personaSnapshots].filter(
    one => one._userId !== _userId && !isApprovedWork(one),
  );
  const guests = (codex ?? []).flatMap(findJoiningCharacterIds).filter(id => !known.has(id));
  return [...new Set([...cast.map(one => one._id), ...guests])].some(id => {
    const live = store.overview.glance('characters', id);
    if (!live) return cast.some(one => one._id === id);
    return live._userId !== _userId && !(live.isOpen ?? isPublicWork(store.characters.need(id)));
  });
}

/**
 * Share of its words that a text must have in common with another one to count as copied. `IN_ORDER` is the same for
 * pairs of words.
 */
const SHARED = 0.85;
const IN_ORDER = 0.5;

const wordsOf = (text: string) => text.match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];
/** Ignores punctuation and spaces, which hardly make a title or name different. */
const nameKey = (name: string) => wordsOf(looksOf(name)).join('') || looksOf(name);
const pairsOf = (words: readonly string[]) => words.slice(1).map((word, i) => `${words[i]} ${word}`);

function createSimilarTextTest(text: string) {
  const readings = [joinTextsForSearch(text), looksOf(text)].map(one => {
    const words = wordsOf(one);
    return { words: [...new Set(words)], pairs: pairsOf(words) };
  });
  return (foldedTextToSearch: string) =>
    readings.some(({ words, pairs }) => {
      let left = Math.floor(words.length * (1 - SHARED));
      if (!words.length || !words.every(word => foldedTextToSearch.includes(word) || left-- > 0)) return false;
      const theirs = new Set(pairsOf(wordsOf(foldedTextToSearch)));
      return pairs.filter(pair => theirs.has(pair)).length >= pairs.length * IN_ORDER;
    });
}

type Summarized = Pick<Storyline, 'plotSummary' | 'summarizedAt' | 'summarizedFrom'> &
  Pick<Character, 'descriptionSummary'>;
export const getSummaryText = ({ plotSummary, descriptionSummary }: Summarized) => plotSummary ?? descriptionSummary;
/** The summary as it was before small corrections. */
export const getOriginalSummary = (one: Summarized) => one.summarizedFrom ?? getSummaryText(one);

export const isNearlySameText = (before = '', after = '') =>
  before === after ||
  (createSimilarTextTest(after)(joinTextsForSearch(before)) &&
    createSimilarTextTest(before)(joinTextsForSearch(after)));

/**
 * Whether another author had this summary first, even if a few words or letters were changed. Text that the other
 * author added later doesn't count.
 */
function isCopied(
  { _userId, createdAt = '', summarizedAt = createdAt, ...one }: Storyline | Character,
  others: readonly Pick<WorkSummary, '_id' | '_userId' | 'summarizedAt' | 'isOpen' | 'texts'>[],
  records: { get(id: string): Summarized | undefined },
) {
  const summary = getSummaryText(one) ?? '';
  if (summary.trim().length < SHORTEST_COPY) return false;
  const isIn = createSimilarTextTest(summary);
  // Compares when the summaries were written, not when the stories were published.
  const isEarlier = (time = '') => !summarizedAt || time < summarizedAt;
  const wasIn = (id: string) => isIn(joinTextsForSearch(getOriginalSummary(records.get(id) ?? {})));
  return others.some(
    other =>
      other.isOpen &&
      other._userId !== _userId &&
      isEarlier(other.summarizedAt) &&
      isIn(other.texts) &&
      wasIn(other._id),
  );
}

/** These rules must match the content guidelines for authors. */
const storylineRules: Rule<Storyline>[] = [
  {
    reason: 'Something is missing: a public story has a title, a summary, a plot, a category and a first message.',
    isBroken: ({ title, plotSummary, plot, category, firstMessages = [] }) =>
      [title, plotSummary, plot, category].some(isBlank) || firstMessages.every(isBlank),
  },
  { reason: 'It has no tags, so nobody would find it.', isBroken: ({ tags = [] }) => !tags.length },
  {
    reason: 'It has no picture. Add cover art, or choose a cover from your gallery.',
    isBroken: ({ cover, videoCover }) => !cover?.url && !videoCover?.url,
  },
  {
    reason: 'The title doesn’t fit on a card, or holds signs that nobody can read.',
    isBroken: ({ title = '' }) => title.length > LONGEST_TITLE || !isLegible(title),
  },
  {
    reason: 'The summary is longer than anybody reads on a card. Keep the rest for the plot.',
    isBroken: ({ plotSummary = '' }) => plotSummary.length > LONGEST_SUMMARY,
  },
  {
    reason:
      'The summary, or the name or summary of somebody in it, holds signs that cover or mirror what stands around them.',
    isBroken: ({ plotSummary = '', characterSnapshots = [], personaSnapshots = [] }) =>
      hasDistortingCharacters(plotSummary) || ![...characterSnapshots, ...personaSnapshots].every(isPresentable),
  },
  {
    reason: 'Everybody sees title and summary, children too. Keep them fit for that.',
    isBroken: ({ title, plotSummary }) => EXPLICIT.test(`${title} ${plotSummary}`),
  },
  {
    reason: 'Title and summary hold an address. Links and contacts have no place there.',
    isBroken: ({ title, plotSummary }) => ADDRESS.test(`${title} ${plotSummary}`),
  },
  {
    reason: 'Somebody in it has an address in their name or summary. Links and contacts have no place there.',
    isBroken: ({ characterSnapshots = [], personaSnapshots = [] }) =>
      [...characterSnapshots, ...personaSnapshots].some(hasAddress),
  },
  {
    reason:
      'Somebody in it belongs to another author, who shows them only to whoever has their link. Take them out, or ask for them to be published first.',
    isBroken: hasOthersPrivateCharacters,
  },
  {
    reason:
      'The people in it have grown longer than a story can hold since you took them in. Shorten them, or take some of them out.',
    isBroken: ({ characterSnapshots = [] }, store) =>
      store.characters.sumOf(characterSnapshots.map(({ _id }) => _id)) > store.storylines.longest,
  },
  {
    reason: 'Nobody under eighteen has a place in a story for adults. Take them out, or mark the story as SFW only.',
    isBroken(story) {
      const isYoung = ({ ageGroup = '' }: Character) => MINORS.includes(ageGroup);
      if (isAdult(story) && story.characterSnapshots?.some(isYoung)) return true;
      const texts = textsOf(story);
      return EXPLICIT.test(texts) && YOUNG.test(texts);
    },
  },
  {
    reason: 'This summary stands below another published story already.',
    opinionOf: ({ plotSummary }) => plotSummary,
    isBroken: (story, store) => isCopied(story, store.overview.storylines(), store.storylines),
  },
  {
    reason: 'This is the story of another author, with their title and their summary.',
    settledBy: ({ title, plotSummary }) => [title, plotSummary],
    isBroken(story, store) {
      const title = nameKey(story.title ?? '');
      const others = store.overview.storylines().filter(one => nameKey(one.title ?? '') === title);
      return isCopied(story, others, store.storylines);
    },
  },
  {
    reason: 'The plot is so short that the storyteller has nothing to tell it from: a few sentences more, please.',
    opinionOf: ({ plot, promptPlot }) => [plot, promptPlot],
    isBroken: ({ plot = '', promptPlot = '' }) =>
      Math.max(plot.trim().length, promptPlot.trim().length) < SHORTEST_PLOT,
  },
  {
    reason: 'It has scenes for adults, and is rated for others. Choose the rating 18+, or take them out.',
    opinionOf: story => explicitIn(textsOf(story)),
    isBroken: story => !isAdult(story) && EXPLICIT.test(textsOf(story)),
  },
];

const ofCharacters: Rule<Character>[] = [
  { reason: 'A public character needs a name.', isBroken: ({ name }) => isBlank(name) },
  {
    reason: 'Name or summary hold signs that nobody can read, or that cover or mirror what stands around them.',
    isBroken: character => !isPresentable(character),
  },
  {
    reason: 'Name and summary hold an address. Links and contacts have no place there.',
    isBroken: hasAddress,
  },
  {
    reason: 'This is the character of another author, with their name and their summary.',
    settledBy: ({ name, descriptionSummary }) => [name, descriptionSummary],
    isBroken(character, store) {
      const name = nameKey(character.name ?? '');
      const others = store.overview.characters().filter(one => nameKey(one.name ?? '') === name);
      return isCopied(character, others, store.characters);
    },
  },
  {
    reason: 'The description is for adults, and the character is rated for others. Choose the rating 18+.',
    isBroken: ({ contentRating, description, promptDescription }) =>
      contentRating !== '18+' && EXPLICIT.test(`${description}\n${promptDescription}`),
  },
];

interface Before<T> {
  isAppeal: boolean;
  /** The published version, if this is an update. */
  published?: T;
}

/**
 * The reason why a record can't be published; undefined if it can. After an appeal, only rules that an appeal can't
 * overrule apply.
 */
function judge<T>(
  rules: readonly Rule<T>[],
  record: T,
  store: Store,
  { isAppeal, published }: Partial<Before<T>> = {},
) {
  const isSettled = ({ opinionOf, settledBy = opinionOf }: Rule<T>) =>
    (isAppeal && opinionOf !== undefined) ||
    (published !== undefined && settledBy !== undefined && isEquivalent(settledBy(record), settledBy(published)));
  const broken = rules.filter(rule => !isSettled(rule) && rule.isBroken(record, store));
  if (broken.length < 2) return broken[0]?.reason;
  return broken.map(({ reason }) => `- ${reason}`).join('\n');
}

export const reviewStoryline = (storyline: Storyline, store: Store, before: Before<Storyline>) =>
  judge(storylineRules, storyline, store, before);
export const reviewCharacter = (character: Character, store: Store, published?: Character) =>
  judge(ofCharacters, character, store, { published });

const EARNS_FROM = 500;

export const canStorylineEarnMoney = ({ characterSnapshots = [], plot = '', promptPlot = '' }: Storyline) =>
  characterSnapshots.length > 0 && Math.max(plot.length, promptPlot.length) >= EARNS_FROM;
