/*
 * Turns the author's texts into a playable story: acts, endings, roles and searchable facts, kept
 * in memory under a hash of those texts. On a miss the snapshot gets its name capitals back and
 * then takes one of two paths. Languages that aren't fully parsed get a reduced story with empty
 * fact indexes; the others have characters and plot parsed first, since the acts, the secrecy of
 * facts and the closing choice are all derived from them. Stories without characters receive a
 * silent role, so scenes have somebody to react.
 */
import { createHash } from 'node:crypto';
import { LRUCache } from 'lru-cache';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import type { SampleCharacter, StoryContent, StoryReactionsToCommonActions } from '../../../world/story';
import { isCharacterInPassage } from '../names';
import { isNarratedInPastTense } from '../narrativePerson';
import { type ParsedStoryCharacter, parseStoryCharacter } from './characters';
import { factsOfCodex } from './codexReader';
import { findStoryEndingCountdown } from './countdownStats';
import { collectStatRules, type DiceRules, parseDiceRules } from './diceRules';
import { FactIndex } from './facts';
import { compileNonEnglishStory, isFullyParsedLanguage } from './nonEnglishStory';
import { type ParsedStoryPlot, parseStoryPlot } from './plot';
import { restoreNameCapitals } from './restoreNameCapitals';
import { calculateSharedWordRatio } from './statementKinds';
import { splitAuthorText, splitTextIntoSentences } from './statements';
import { findStatLimitEndings } from './stats';

export interface CompiledStory {
  storyContent: StoryContent;
  roles: SampleCharacter[];
  /**
   * Empty for other languages and for stories without characters, whereas `roles` then still holds
   * at least the silent one.
   */
  people: ParsedStoryCharacter[];
  /** Missing for stories in other languages. */
  plot?: ParsedStoryPlot;
  facts: FactIndex;
  opening: FactIndex;
  /** The author's rules for stats. */
  directions: string[];
  dice?: DiceRules;
  /** The opening is told in the past tense. */
  isPast?: boolean;
}

/** Replies in stories without other characters: "Nobody answers." */
const silence: SampleCharacter = {
  key: 'silence',
  name: 'The silence',
  isSilent: true,
  summary: '',
  about: '',
  does: ['Nobody answers.', 'It stays quiet.', 'Your own voice sounds strange here.', 'There is only you.'],
  knows: {},
};

const MAX_CACHED_SENTENCES = 50_000;
const compiledStories = new LRUCache<string, CompiledStory>({
  maxSize: MAX_CACHED_SENTENCES,
  // Weighs a story by its content: 3 acts, 40 facts and 16 opening statements count as 60, so
  // about 833 such stories fit. The 1 keeps the size positive, as the cache requires, even for an
  // empty story.
  sizeCalculation: ({ storyContent, facts, opening }) =>
    1 + storyContent.acts.length + facts.all.length + opening.all.length,
});

/**
 * Whatever `compile` reads from the snapshot has to be listed here, or an edit to it would keep
 * returning the old story. Positions are fixed, because `JSON.stringify` writes a missing entry of
 * an array as null.
 */
const textsOf = ({ characterSnapshots = [], ...story }: StorylineSnapshot) => [
  story.languageCode,
  story.secretMode,
  story.title,
  story.promptPlot,
  story.plot,
  story.plotSummary,
  story.firstMessages,
  story.statSchema,
  story.toolSettings,
  story.functionsPrompt,
  story.codex,
  characterSnapshots.map(({ _id, name, descriptionSummary, description, promptDescription, exampleDialogue }) => [
    _id,
    name,
    descriptionSummary,
    description,
    promptDescription,
    exampleDialogue,
  ]),
];

/** The result is cached until the author's texts change. */
export function getCompiledStory(storyline: StorylineSnapshot): CompiledStory {
  const key = createHash('sha256')
    .update(JSON.stringify(textsOf(storyline)))
    .digest('base64');
  // Callers with the same texts share one object, so changing a returned story would change it for
  // all of them.
  const known = compiledStories.get(key);
  if (known) return known;
  const story = compile(storyline);
  compiledStories.set(key, story);
  return story;
}

const MIN_SHARE_OF_KNOWN_WORDS = 0.6;

const MIN_WORDS_ABOUT_SETTING = 6;

/** Scenes need a character who reacts. */
const withSilence = (storyContent: StoryContent, nobody: SampleCharacter): StoryContent => ({
  ...storyContent,
  others: [nobody],
  acts: storyContent.acts.map(act => act.map(scene => ({ ...scene, others: [...(scene.others ?? []), nobody] }))),
});

function compile(typed: StorylineSnapshot): CompiledStory {
  const storyline = restoreNameCapitals(typed);
  const dice = parseDiceRules(storyline);
  const rules = collectStatRules(storyline);
  if (!isFullyParsedLanguage(storyline.languageCode)) {
    const { storyContent, roles, silence: own } = compileNonEnglishStory(storyline);
    const nobody = { ...silence, ...own };
    return {
      storyContent: roles.length ? storyContent : withSilence(storyContent, nobody),
      roles: roles.length ? roles : [nobody],
      people: [],
      directions: rules,
      facts: new FactIndex([]),
      opening: new FactIndex([]),
    };
  }
  const people = (storyline.characterSnapshots ?? []).map(parseStoryCharacter);
  const written = storyline.promptPlot || storyline.plot || storyline.plotSummary || '';
  for (const { role } of people) {
    // Players may also call a character by what the author writes beside the name: "The vicar, Reverend Oakes".
    const name = escapeRegExp(role.name);
    // "The vicar, Reverend Oakes" fills `before`; "Reverend Oakes, the vicar." fills `after`,
    // which needs a comma or full stop behind it.
    const [, before, after] =
      new RegExp(`\\bthe (\\p{Ll}+), ${name}\\b|\\b${name}, (?:the|an?) (\\p{Ll}+)(?=[,.])`, 'iu').exec(written) ?? [];
    // Adds to an alias that is already there: "doctor" and "vicar" become "doctor|vicar".
    if (before ?? after) role.alias = [role.alias, before ?? after].filter(Boolean).join('|');
  }
  const plot = parseStoryPlot(
    written.replaceAll('{{char}}', () => people[0]?.short ?? ''),
    storyline.title ?? '',
  );
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  // In secret mode everything is secret that the story's page doesn't tell.
  const shown = [storyline.plot, storyline.plotSummary, opening].join('\n');
  // `||=` only adds secrecy and never lifts it. The comparison is literal, so a statement that the
  // page words differently stays hidden. This has to run before `open` and the fact index read
  // `isHidden`.
  if (storyline.secretMode) for (const one of plot.known) one.isHidden ||= !shown.includes(one.text);
  // What shares 60% or more of its words with the opening is left out, as players have just read
  // it.
  const open = plot.known.filter(
    ({ text, isHidden, isOfPlace }) =>
      !isHidden && !isOfPlace && calculateSharedWordRatio(text, opening) < MIN_SHARE_OF_KNOWN_WORDS,
  );
  const present = people.filter(({ role }) => isCharacterInPassage(role, opening));
  // If the opening names a character, players no longer mean them by "the man" or "the woman".
  for (const { role, short } of present)
    if (opening.includes(short) && /^(?:(?:young )?man|woman)$/.test(role.alias ?? '')) delete role.alias;
  const clock = findStoryEndingCountdown(storyline.statSchema ?? []);
  // A single option is no choice, so the closing act needs at least two, and something that leads
  // up to it: a finale, a countdown or events.
  const end =
    plot.options.length > 1 && (plot.finale || clock || plot.events.length)
      ? [{ text: plot.finale || clock?.narration || 'It is up to you now.', ask: plot.options }]
      : [];
  const directions = [...plot.rules, ...rules];
  const lines = present.flatMap(({ lines }) => lines.map(({ narration }) => narration));
  const setting = open.flatMap(({ text }) =>
    text.split(' ').length < MIN_WORDS_ABOUT_SETTING || /^You (?:are|have|play|live|work)\b/.test(text) ? [] : text,
  );
  // Alternates the two lists: lines A, B and setting x give A, x, B and a gap. The gaps are
  // dropped below, where these texts stand in for events if the plot has none.
  const lulls = Array.from({ length: Math.max(lines.length, setting.length) }, (_, i) => [lines[i], setting[i]]).flat();
  const events = plot.events.length ? plot.events : lulls.flatMap(text => text ?? []);
  // The closing act comes last because `heardAs` looks for the waiting choice in the last act. The
  // plot's endings come before those of the stats because options refer to endings by index, which
  // anything put in front would shift.
  const storyContent: StoryContent = {
    air: [],
    stock: { closing: ['Nobody hurries you.', 'It is quiet for a while.', 'A little time passes.'] },
    moments: {} as StoryReactionsToCommonActions,
    acts: [...events.map(text => [{ text }]), ...(end.length ? [end] : [])],
    always: plot.options,
    endings: [
      ...plot.endings,
      ...findStatLimitEndings(directions, storyline.statSchema ?? []).map(({ ending }) => ending),
    ],
    recap:
      storyline.plotSummary || (storyline.secretMode ? splitTextIntoSentences(storyline.plot ?? '')[0] : open[0]?.text),
    with: (present.length ? present : people.slice(0, 1)).map(({ role }) => role.key),
  };
  // The prefixes keep block 3 of the plot, "plot-3", apart from a block 3 of another source. The
  // opening has its own index and isn't mixed into `facts`.
  return {
    storyContent: people.length ? storyContent : withSilence(storyContent, silence),
    roles: people.length ? people.map(({ role }) => role) : [silence],
    people,
    plot,
    facts: new FactIndex([
      ...plot.known.map(({ text, block, isHidden }) => ({ text, block: `plot-${block}`, isHidden })),
      ...people.flatMap(({ facts }) => facts),
      ...factsOfCodex(storyline.codex ?? []),
    ]),
    opening: new FactIndex(splitAuthorText(opening).map(({ text, block }) => ({ text, block: `opening-${block}` }))),
    directions,
    dice,
    isPast: isNarratedInPastTense(opening),
  };
}
