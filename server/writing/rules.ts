/*
 * Decides if a story or a character can be published, and tells the author why not. Each rule is a
 * reason with a test, and `judge` runs the list for the record, skips rules that an appeal or the
 * published version has settled, and joins the reasons of the broken ones. The rules against
 * copying go through the store's overview first and load another author's full record only when
 * the cheaper tests match. Their word comparison also serves to decide whether an edited summary
 * still counts as the same text.
 */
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

/**
 * A rule with neither `opinionOf` nor `settledBy` is judged every time, even after an appeal or
 * for unchanged text.
 */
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
/**
 * Makes a global copy of the pattern to get all matches instead of the first. `EXPLICIT` itself
 * must stay without the g flag, because `test` on a global pattern remembers its position and
 * could miss a match in the next text.
 */
const explicitIn = (text: string) => text.match(new RegExp(EXPLICIT, 'gi'));
const ADDRESS = /https?:\/\/|\bwww\.|[\w.+-]@[\w-]+\.\w/i;
const MINORS = ['child', 'teen'];
/**
 * Digits match from 0 to 17: "17-year-old" matches, but "18-year-old" doesn't, and neither does
 * "27-year-old", because there is no word boundary before the 7.
 */
const YOUNG =
  /\b(?:under-?age|minors?|school-?(?:girl|boy)s?|(?:\d|1[0-7])[- ]year[- ]olds?|(?:ten|eleven|twelve|(?:thir|four|fif|six|seven)teen)[- ]year[- ]olds?)\b/i;
const SHORTEST_PLOT = 100;
const SHORTEST_COPY = 40;
const LONGEST_TITLE = 120;
const LONGEST_SUMMARY = 2000;

const isAdult = ({ contentRating, nsfw }: Storyline) => contentRating === '18+' || nsfw === true;
/**
 * Missing fields are dropped before joining. The line break keeps a number at the end of one field
 * from forming an age with the start of the next, because `YOUNG` accepts only a space or hyphen
 * there.
 */
const textsOf = ({ title, plotSummary, plot, promptPlot, promptGuideline, firstMessages = [] }: Storyline) =>
  [title, plotSummary, plot, promptPlot, promptGuideline, ...firstMessages].filter(Boolean).join('\n');

const hasAddress = ({ name, descriptionSummary }: Character) => ADDRESS.test(`${name} ${descriptionSummary}`);

/**
 * Cleaning the line must change nothing except outer spaces; otherwise something invisible was in
 * it.
 */
const isLegible = (line: string) =>
  toLineWithoutInvisibleCharacters(line) === line.trim() && !hasDistortingCharacters(line);
/**
 * The name gets the stricter test; the summary is checked only for distorting characters.
 */
const isPresentable = ({ name = '', descriptionSummary = '' }: Character) =>
  isLegible(name) && !hasDistortingCharacters(descriptionSummary);

/** Characters that were public when they were added may stay, and so may those in the published codex. */
function hasOthersPrivateCharacters(story: Storyline, store: Store) {
  const { _id, _userId, characterSnapshots = [], personaSnapshots = [], codex } = story;
  const published = store.storylines.get(_id);
  // Without a public version the set is empty, so every character that joins in the codex is
  // checked.
  const known = new Set(published && isPublicWork(published) ? published.codex?.flatMap(findJoiningCharacterIds) : []);
  // Snapshots of the author's own characters and approved ones drop out here; the rest are
  // compared with the live records below.
  const cast = [...characterSnapshots, ...personaSnapshots].filter(
    one => one._userId !== _userId && !isApprovedWork(one),
  );
  const guests = (codex ?? []).flatMap(findJoiningCharacterIds).filter(id => !known.has(id));
  return [...new Set([...cast.map(one => one._id), ...guests])].some(id => {
    const live = store.overview.glance('characters', id);
    // A character that no longer exists counts only if its snapshot is in the cast. A mere mention
    // in the codex doesn't block the story.
    if (!live) return cast.some(one => one._id === id);
    // A character of another author may have been published since the snapshot was taken, so its
    // current state decides. The full record is loaded only if the overview doesn't know whether
    // it is open.
    return live._userId !== _userId && !(live.isOpen ?? isPublicWork(store.characters.need(id)));
  });
}

/**
 * Share of its words that a text must have in common with another one to count as copied. `IN_ORDER` is the same for
 * pairs of words.
 */
const SHARED = 0.85;
const IN_ORDER = 0.5;

/**
 * Combining marks (`\p{M}`) belong to the word; without them, words in scripts with separate vowel
 * signs would fall apart.
 */
const wordsOf = (text: string) => text.match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];
/** Ignores punctuation and spaces, which hardly make a title or name different. */
const nameKey = (name: string) => wordsOf(looksOf(name)).join('') || looksOf(name);
/**
 * The words "a b c" give "a b" and "b c". The slice shifts the index by one, so `words[i]` is the
 * word before `word`. A single word gives no pairs.
 */
const pairsOf = (words: readonly string[]) => words.slice(1).map((word, i) => `${words[i]} ${word}`);

/**
 * Prepares the text once, so that the returned test can run over many others. There are two
 * readings, one folded for search and one by the looks of the letters, and a match in either is
 * enough.
 */
function createSimilarTextTest(text: string) {
  const readings = [joinTextsForSearch(text), looksOf(text)].map(one => {
    const words = wordsOf(one);
    return { words: [...new Set(words)], pairs: pairsOf(words) };
  });
  return (foldedTextToSearch: string) =>
    readings.some(({ words, pairs }) => {
      // The number of different words that may be missing, rounded down: 20 words allow 3, 10
      // allow 1, and up to 6 allow none.
      let left = Math.floor(words.length * (1 - SHARED));
      // Each missing word uses up one of the allowance. A text without words must fail here,
      // because `every` is true for an empty list. Words are found as parts of longer ones too,
      // such as "art" in "party".
      if (!words.length || !words.every(word => foldedTextToSearch.includes(word) || left-- > 0)) return false;
      const theirs = new Set(pairsOf(wordsOf(foldedTextToSearch)));
      // Shared words alone could be a coincidence of topic, so their order counts too: 10 words
      // make 9 pairs, of which at least 5 must occur in the other text.
      return pairs.filter(pair => theirs.has(pair)).length >= pairs.length * IN_ORDER;
    });
}

type Summarized = Pick<Storyline, 'plotSummary' | 'summarizedAt' | 'summarizedFrom'> &
  Pick<Character, 'descriptionSummary'>;
/**
 * Stories have a `plotSummary` and characters a `descriptionSummary`, so one function serves both.
 * An empty `plotSummary` still counts as the summary, because only null or undefined falls
 * through.
 */
export const getSummaryText = ({ plotSummary, descriptionSummary }: Summarized) => plotSummary ?? descriptionSummary;
/** The summary as it was before small corrections. */
export const getOriginalSummary = (one: Summarized) => one.summarizedFrom ?? getSummaryText(one);

/**
 * Tests both directions, because a short text inside a much longer one would pass in one of them.
 * Two missing texts are equal, but a missing text never resembles one with words.
 */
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
  // Summaries under 40 characters, including missing ones, never count as copied.
  if (summary.trim().length < SHORTEST_COPY) return false;
  const isIn = createSimilarTextTest(summary);
  // Compares when the summaries were written, not when the stories were published.
  const isEarlier = (time = '') => !summarizedAt || time < summarizedAt;
  // The other author's original summary must match too. Otherwise, someone could be blamed for
  // copying words that the other story got through later corrections.
  const wasIn = (id: string) => isIn(joinTextsForSearch(getOriginalSummary(records.get(id) ?? {})));
  // An entry without a date counts as earlier, but one with exactly the same time doesn't. `wasIn`
  // stays last, because it loads a record.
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
    reason: 'A public story needs a title, a summary, a plot, a category and a first message.',
    // One first message with text is enough. A missing list breaks the rule, because `every` is
    // true for an empty one.
    isBroken: ({ title, plotSummary, plot, category, firstMessages = [] }) =>
      [title, plotSummary, plot, category].some(isBlank) || firstMessages.every(isBlank),
  },
  { reason: 'The story has no tags. Add some, so that others can find it.', isBroken: ({ tags = [] }) => !tags.length },
  {
    reason: 'The story has no cover. Add cover art, or choose a cover from your gallery.',
    isBroken: ({ cover, videoCover }) => !cover?.url && !videoCover?.url,
  },
  {
    reason: 'The title is too long, or it contains unreadable characters.',
    isBroken: ({ title = '' }) => title.length > LONGEST_TITLE || !isLegible(title),
  },
  {
    reason: 'The summary is too long. Move the details to the plot.',
    isBroken: ({ plotSummary = '' }) => plotSummary.length > LONGEST_SUMMARY,
  },
  {
    reason: 'The summary, or the name or summary of a character, contains symbols that distort the text around them.',
    isBroken: ({ plotSummary = '', characterSnapshots = [], personaSnapshots = [] }) =>
      hasDistortingCharacters(plotSummary) || ![...characterSnapshots, ...personaSnapshots].every(isPresentable),
  },
  {
    reason: 'The title and the summary must be suitable for all ages.',
    // Applies to stories rated 18+ as well, and no appeal can overrule it.
    isBroken: ({ title, plotSummary }) => EXPLICIT.test(`${title} ${plotSummary}`),
  },
  {
    reason: 'The title and the summary can’t contain links or contact details.',
    isBroken: ({ title, plotSummary }) => ADDRESS.test(`${title} ${plotSummary}`),
  },
  {
    reason: 'The names and summaries of characters can’t contain links or contact details.',
    isBroken: ({ characterSnapshots = [], personaSnapshots = [] }) =>
      [...characterSnapshots, ...personaSnapshots].some(hasAddress),
  },
  {
    reason:
      'One of the characters belongs to another author and is not public. Remove the character, or ask the author to publish it first.',
    isBroken: hasOthersPrivateCharacters,
  },
  {
    reason:
      'The descriptions of the characters have become too long for a story. Shorten them, or remove some characters.',
    isBroken: ({ characterSnapshots = [] }, store) =>
      store.characters.sumOf(characterSnapshots.map(({ _id }) => _id)) > store.storylines.longest,
  },
  {
    reason: 'A story for adults can’t have characters under 18. Remove them, or mark the story as SFW only.',
    // An adult story fails if a character is marked as a child or teen. Whatever the rating, a
    // story also fails if its texts contain both an explicit word and a mention of a minor.
    isBroken(story) {
      const isYoung = ({ ageGroup = '' }: Character) => MINORS.includes(ageGroup);
      if (isAdult(story) && story.characterSnapshots?.some(isYoung)) return true;
      const texts = textsOf(story);
      return EXPLICIT.test(texts) && YOUNG.test(texts);
    },
  },
  {
    reason: 'Another published story already has this summary.',
    // After an accepted appeal, updates that leave the summary alone aren't compared again.
    opinionOf: ({ plotSummary }) => plotSummary,
    isBroken: (story, store) => isCopied(story, store.overview.storylines(), store.storylines),
  },
  {
    reason: 'The title and the summary are copied from another author’s story.',
    settledBy: ({ title, plotSummary }) => [title, plotSummary],
    // Narrower than the rule before, because the titles must match too. An appeal can overrule
    // that one but not this one, so a copy of both title and summary stays blocked.
    isBroken(story, store) {
      const title = nameKey(story.title ?? '');
      const others = store.overview.storylines().filter(one => nameKey(one.title ?? '') === title);
      return isCopied(story, others, store.storylines);
    },
  },
  {
    reason: 'The plot is too short for the storyteller. Please add a few sentences.',
    opinionOf: ({ plot, promptPlot }) => [plot, promptPlot],
    // One of the two texts has to reach 100 characters; 40 in `plot` and 120 in `promptPlot` are
    // enough.
    isBroken: ({ plot = '', promptPlot = '' }) =>
      Math.max(plot.trim().length, promptPlot.trim().length) < SHORTEST_PLOT,
  },
  {
    reason: 'The story has scenes for adults. Choose the rating 18+, or remove them.',
    // Only the explicit words found are compared, not the whole text. Other edits keep an accepted
    // appeal valid, while one more such word brings the rule back.
    opinionOf: story => explicitIn(textsOf(story)),
    isBroken: story => !isAdult(story) && EXPLICIT.test(textsOf(story)),
  },
];

const ofCharacters: Rule<Character>[] = [
  { reason: 'A public character needs a name.', isBroken: ({ name }) => isBlank(name) },
  {
    reason: 'The name or the summary contains symbols that are unreadable or distort the text around them.',
    isBroken: character => !isPresentable(character),
  },
  {
    reason: 'The name and the summary can’t contain links or contact details.',
    isBroken: hasAddress,
  },
  {
    reason: 'The name and the summary are copied from another author’s character.',
    settledBy: ({ name, descriptionSummary }) => [name, descriptionSummary],
    // Only characters with an equivalent name are candidates, so a similar summary under a
    // different name passes.
    isBroken(character, store) {
      const name = nameKey(character.name ?? '');
      const others = store.overview.characters().filter(one => nameKey(one.name ?? '') === name);
      return isCopied(character, others, store.characters);
    },
  },
  {
    reason: 'The description is for adults. Choose the rating 18+.',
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
  // An appeal skips rules that have an `opinionOf` altogether. Without an appeal, a rule is
  // settled if its text equals that of the published version; `settledBy` falls back to
  // `opinionOf` for this.
  const isSettled = ({ opinionOf, settledBy = opinionOf }: Rule<T>) =>
    (isAppeal && opinionOf !== undefined) ||
    (published !== undefined && settledBy !== undefined && isEquivalent(settledBy(record), settledBy(published)));
  const broken = rules.filter(rule => !isSettled(rule) && rule.isBroken(record, store));
  // One broken rule gives its plain reason and none gives undefined; two or more become a list
  // with a line for each.
  if (broken.length < 2) return broken[0]?.reason;
  return broken.map(({ reason }) => `- ${reason}`).join('\n');
}

export const reviewStoryline = (storyline: Storyline, store: Store, before: Before<Storyline>) =>
  judge(storylineRules, storyline, store, before);
export const reviewCharacter = (character: Character, store: Store, published?: Character) =>
  judge(ofCharacters, character, store, { published });

const EARNS_FROM = 500;

/**
 * The longer of the two texts counts, not their sum: 300 and 600 characters pass, 300 and 400
 * don't.
 */
export const canStorylineEarnMoney = ({ characterSnapshots = [], plot = '', promptPlot = '' }: Storyline) =>
  characterSnapshots.length > 0 && Math.max(plot.length, promptPlot.length) >= EARNS_FROM;
