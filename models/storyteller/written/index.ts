import { createHash } from 'node:crypto';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import type { SampleCharacter, StoryContent, StoryReactions, StoryScene } from '../../../world/story';
import { withArticle } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import { applyCodexChanges } from '../codex';
import { narrationNameOf } from '../names';
import { findPhraseMeaning, isLivingBeing } from '../reading';
import { capitalsToNormalSpelling, compileCharacter } from './compileCharacter';
import { type CompiledCharacter, isDeadOrMissing } from './compiledCharacter';
import type { CompiledStory } from './compiledStory';
import { findFinalCountdown } from './countdownStats';
import { createScenesOfDialogue, parseDialoguePlot } from './dialoguePlot';
import { readDiceRules, readStatRules } from './diceRules';
import { FactIndex } from './facts';
import { createFinalScene } from './finalScene';
import { isPeopleHeading } from './headings';
import { addMinorCharacters, findMinorCharacters } from './minorCharacters';
import { petNamesIn } from './namedThings';
import { compileNonEnglishStory, isFullyParsedLanguage } from './nonEnglishStory';
import { createAuthorNote } from './notes';
import { createPlayerToYouConverter } from './playerInPlot';
import { completeSentence, type PlotStatement, readPlot } from './plot';
import { guessCulpritPattern, type PlotOption } from './plotOptions';
import { createScenesOfPlot } from './scenes';
import { hintsBeforeSecret } from './secretTelling';
import { restoreNameCapitals } from './spelling';
import { isSecretCondition, mainWordsOf } from './statementKinds';
import { hasVerb, labelToSentence, type Statement, splitAuthorText } from './statements';
import { findStatLimitEndings } from './stats';
import { createSuccessOptions } from './successOptions';
import { collectTellableFacts } from './tellableFacts';
import { addSpeaker, toCharactersOwnWords } from './voice';

/** Whether the sentence is the outcome of an ending option. */
const isOutcome = ({ outcome }: PlotOption, text: string) =>
  outcome.some(one => text.toLowerCase().endsWith(one.toLowerCase()));

/** Default reactions to statements. */
const heard: Partial<StoryReactions> = {
  told: ['{Who} nods.', '{Who} thinks about that.', '“Hm,” says {who}.', '{Who} looks at you, and away again.'],
};

/** Replies in stories without other characters. */
const silence: SampleCharacter = {
  key: 'silence',
  name: 'The silence',
  isSilent: true,
  summary: '',
  about: '',
  does: ['Nobody answers.', 'It stays quiet.', 'Your own voice sounds strange here.', 'There is only you.'],
  knows: {},
};

/** Adds a silent role to each scene, because every scene needs a character who reacts. */
function aloneIn(tale: StoryContent, nobody = silence): StoryContent {
  const withSilence = (scene: StoryScene) => ({ ...scene, others: [...(scene.others ?? []), nobody] });
  return { ...tale, moments: {} as StoryReactions, others: [nobody], acts: tale.acts.map(act => act.map(withSilence)) };
}

const refusals = [
  'I’d rather not talk about that.',
  'Ask me something else.',
  'No. And tomorrow it will be no as well.',
  'Why do you want to know that?',
  'You’d have to know me better for that.',
  'There are things that one keeps.',
  'Who sent you to ask me that?',
  'I’ve forgotten. I’ve taken great care to.',
];

/** Adds the lines that a character says before telling a secret: the author's own, else generic hints and refusals. */
function keepSecrets(person: CompiledCharacter, place: number) {
  const { secrets, voice, evasions, short } = person;
  for (const [i, secret] of secrets.entries()) {
    const refusal = refusals[(place + i + secret.about.length) % refusals.length]!;
    const hints = hintsBeforeSecret(secret, person, place + i);
    secret.hints = evasions[i] ? [evasions[i], ...hints.slice(-1)] : hints;
    secret.refusal = addSpeaker(voice.isFormal ? refusal.replace('I’d', 'I would') : refusal, short);
  }
}

/** Whether the author wants secrets to be discovered by playing instead of asking. */
const isSecretive = ({ secretMode, promptGuideline = '', reminder = '' }: StorylineSnapshot) =>
  secretMode === true ||
  splitSentencesKeepingMarkup(`${promptGuideline}\n${reminder}`).some(text =>
    /\b(?:never|don[’']t|do not) (?:tell|reveal|say|give away)\b|\bkeep\b.{1,60}\b(?:hidden|secret)\b/i.test(text),
  );

/** Size of the cache of compiled tales. */
const MAX_KEPT = 200;
const kept = new Map<string, CompiledStory>();

/** Returns all texts that the tale is compiled from. */
const textsOf = ({ characterSnapshots = [], ...story }: StorylineSnapshot) => [
  story.languageCode,
  story.promptPlot || story.plot || story.plotSummary,
  story.firstMessages,
  story.statSchema,
  story.toolSettings,
  story.functionsPrompt,
  isSecretive(story),
  story.codex?.map(({ title, category, hidden, assets }) => [title, category, hidden, assets]),
  characterSnapshots.map(({ _id, name, descriptionSummary, description, promptDescription, exampleDialogue }) => [
    _id,
    name,
    descriptionSummary,
    description,
    promptDescription,
    exampleDialogue,
  ]),
];

/**
 * Returns the tale of a user's story: scenes, characters and endings, made from the author's texts. Cached until the
 * texts change.
 */
export function getCompiledStory(storyline: StorylineSnapshot): CompiledStory {
  const key = createHash('sha256')
    .update(JSON.stringify(textsOf(storyline)))
    .digest('base64');
  const known = kept.get(key);
  const written = known ?? compile(storyline);
  // Moves the entry to the end, so that the oldest one is deleted first.
  kept.delete(key);
  kept.set(key, written);
  if (kept.size > MAX_KEPT) kept.delete(kept.keys().next().value!);
  return written;
}

/** Permanent facts about a character: "Jonah plays bass and is in love". */
const saysWho =
  /^\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)? (?:is (?!looking|waiting|coming|standing|going)|has (?:had|been|an?|the|no)\b|plays|works|wants|loves|hates|owns|runs|keeps|lives|needs|knows|owes|can’t|never)\b/u;

/** A character's wishes belong to their description, wherever they are written. */
const wishes = /^\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)? (?:wants|loves|hates|fears|owes|misses|dreams)\b/u;

/** Adds the plot's sentences about a character to their description. */
function withNotes(cast: readonly Cast[], plot: string): Cast[] {
  let last: string | undefined;
  const all = splitAuthorText(plot).map(one => {
    const text = completeSentence(one.text);
    const named = cast.find(({ name = '' }) => text.includes(narrationNameOf({ name })));
    if (named) last = narrationNameOf({ name: named.name ?? '' });
    // In "He won’t admit it unless …" the pronoun means the character mentioned last.
    return { ...one, text: isSecretCondition(text) && last ? text.replace(/^(?:He|She|They)\b/, () => last!) : text };
  });
  // The first paragraph of a plot introduces the characters.
  const about = all.filter(
    ({ label = '', block, text }) =>
      isPeopleHeading(label) ||
      cast.some(one => isLabel(one, label)) ||
      (block === all[0]?.block && saysWho.test(text)) ||
      wishes.test(text) ||
      isSecretCondition(text),
  );
  return cast.map(one => {
    const { name = '' } = one;
    const short = narrationNameOf({ name });
    const isTheirs = (text: string) => text.startsWith(name) || text.startsWith(short);
    const blocks = new Set(about.flatMap(({ text, block }) => (isTheirs(text) ? block : [])));
    const own = about.flatMap(({ text, label = '', block }) => {
      if (isLabel(one, label)) return labelToSentence(short, text);
      const goesOn = /^(?:He|She|They|It|His|Her|Their)\b/.test(text) && blocks.has(block);
      return isTheirs(text) || goesOn ? text : [];
    });
    const described = one.promptDescription || one.description || one.descriptionSummary || '';
    // "Vera, smuggler, knows the way out" contains two facts.
    const told = own.map(text =>
      text.replace(
        /^(\p{Lu}\p{L}+\.?(?: \p{Lu}\p{L}+){0,2}), (?:an? |the )?(\p{Ll}[\p{Ll} ]{2,30}), (\p{Ll}+s .+)$/u,
        (_, who, job, does) => `${who} is ${withArticle(job)}. ${who} ${does}`,
      ),
    );
    return own.length
      ? { ...one, description: undefined, promptDescription: [described, told.join('\n')].join('\n\n') }
      : one;
  });
}

type Cast = NonNullable<StorylineSnapshot['characterSnapshots']>[number];

const isLabel = ({ name = '' }: Cast, label: string) =>
  label !== '' && [name.toLowerCase(), narrationNameOf({ name }).toLowerCase()].includes(label);

function compile(typed: StorylineSnapshot): CompiledStory {
  const storyline = restoreNameCapitals(typed);
  if (!isFullyParsedLanguage(storyline.languageCode)) {
    const { tale, roles, silence: own } = compileNonEnglishStory(storyline);
    const nobody = { ...silence, ...own };
    return {
      tale: roles.length ? tale : aloneIn(tale, nobody),
      roles: roles.length ? roles : [nobody],
      people: [],
      directions: [],
      notes: [],
      events: [],
      stowed: [],
      strangers: [],
      proofs: [],
      petNames: new Map(),
      stages: [],
      outcomes: [],
      facts: new FactIndex([]),
    };
  }
  const written = storyline.promptPlot || storyline.plot || storyline.plotSummary || '';
  const all = (storyline.characterSnapshots ?? []).map(one => ({
    ...one,
    name: capitalsToNormalSpelling(one.name ?? '') || undefined,
  }));
  const speeches = parseDialoguePlot(written, all);
  const cast = speeches ? all : withNotes(all, written);
  const names = cast.map(({ name = '' }) => name);
  const address = createPlayerToYouConverter([], false);
  const told = splitAuthorText(written).map(({ text }) => text);
  const people = cast.map(one => {
    const isTheirs = (text: string) => text.startsWith(`${narrationNameOf({ name: one.name ?? '' })} `);
    return compileCharacter(one, address, names, told.filter(isTheirs).join(' '));
  });
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  const plot = readPlot(
    written.replaceAll('{{char}}', () => people[0]?.short ?? ''),
    opening,
    people,
  );
  const script = speeches && createScenesOfDialogue(speeches, people, opening);
  if (script) Object.assign(plot, { beats: [], ways: script.ways, finale: script.finale, directions: [] });
  // The culprit is not revealed before the player's accusation.
  const isGuessed = plot.ways.some(way => guessCulpritPattern.test(way.do));
  const named = people.filter(({ meant }) =>
    plot.ways.some(way => guessCulpritPattern.test(way.do) && meant.names.some(name => way.do.includes(name))),
  );
  const guilty = named.filter(one => isGuilty(one, plot.statements));
  const culprits = guilty.length ? guilty : named;
  const present = whoIsThere(people, opening);
  const staged = createScenesOfPlot(
    plot.beats,
    people,
    storyline,
    isGuessed,
    culprits,
    present,
    plot.stages.length * 2,
  );
  const { truths, found, clues, account } = staged;
  // The culprit doesn't confess unasked, and secrets in the author's own section must be earned.
  const confessions = staged.confessions.filter(
    ({ text }) =>
      !people.some(
        person =>
          (culprits.includes(person) || person.areSecretsApart) && person.secrets.some(({ told }) => told === text),
      ),
  );
  /** If the author forbids telling a secret, no character reveals it unasked. */
  const isShut = isSecretive(storyline);
  const shown = storyline.secretMode ? [storyline.plotSummary, storyline.plot, opening].join('\n') : written;
  const isUnseen = (text: string) => told.includes(text) && !shown.includes(text);
  const isKept = isShut || plot.beats.some(({ kind, label = '' }) => kind === 'truth' && label.endsWith('(secret)'));
  const scenes = (script ? script.scenes : staged.scenes).map(scene =>
    isShut && scene.recap && !shown.includes(scene.recap) ? { ...scene, isHidden: true as const } : scene,
  );
  const strangers = script
    ? []
    : findMinorCharacters(
        [...plot.beats, ...plot.stages].map(({ text }) => text),
        names,
      );
  const clock = findFinalCountdown(storyline.statSchema ?? []);
  // Replaces "mother" by her name if the author demands that the player uses it.
  for (const { name, kin } of strangers)
    for (const { keys } of people)
      for (const key of keys)
        if (kin && key.isName && key.topics.includes(kin)) key.topics = [name.split(' ').at(-1)!.toLowerCase()];
  const end = createFinalScene({
    ...plot,
    finale: plot.finale || clock?.told || '',
    people,
    after: isGuessed ? (account.length ? account : truths.map(({ text }) => text)) : [],
    hidden: truths.flatMap(({ text }) => (text.startsWith('“') ? [] : text)),
  });
  const results = createSuccessOptions([
    ...(storyline.codex ?? []).flatMap(page =>
      page.hidden
        ? []
        : applyCodexChanges([page]).flatMap(({ content, title }) =>
            splitAuthorText(content, false).map(({ text }) => ({ text, about: title })),
          ),
    ),
    ...plot.statements
      .filter(one => !plot.ends.has(one) && !plot.ahead.has(one) && !plot.ways.some(way => isOutcome(way, one.text)))
      .map(({ text }) => ({ text })),
  ]);
  const notes = [
    ...plot.beats.flatMap(({ kind, text, label = '' }) =>
      kind === 'known' &&
      (hasVerb(text) || text.split(' ').length > WORDY) &&
      !/\byou\b/i.test(text) &&
      !people.some(({ meant }) => meant.names.some(name => text.includes(name) && !text.includes(`${name}’s`)))
        ? // A heading such as "THE PLAN" is no part of the text.
          { ...createAuthorNote(text, names), topics: [...mainWordsOf(text, names), ...mainWordsOf(label)] }
        : [],
    ),
    ...(isGuessed ? [] : found).flatMap(text =>
      // Actions of characters aren't things that can be found.
      /^(?:He|She|They)\b/.test(text) || names.some(name => text.startsWith(`${name.split(' ')[0]} `))
        ? []
        : createAuthorNote(text, names, true),
    ),
  ];
  addMinorCharacters([...scenes, ...truths, ...confessions, end.scene], strangers);
  const others = scenes.flatMap(scene => scene.others ?? []);
  if (others.length) end.scene.others ??= others;
  if (isGuessed)
    for (const person of people)
      person.secrets = person.secrets.filter(({ told }) => !truths.some(one => one.text === told));
  for (const [i, person] of people.entries()) {
    person.isGuilty = culprits.includes(person);
    if (person.isGuilty)
      person.worries = plot.beats.flatMap(({ kind, text }) =>
        kind === 'truth' && text.includes(person.short) ? mainWordsOf(text, names) : [],
      );
    else person.reasons = reasonsOf(person, plot.beats, names);
    keepSecrets(person, i);
    // Dead characters don't speak.
    if (isDeadOrMissing(person)) person.role.isSilent = true;
  }
  const acts = [
    ...(clues.length ? [clues] : []),
    ...inReach(scenes),
    ...inReach([...(isGuessed || isKept ? [] : truths), ...confessions]),
    [end.scene],
  ];
  const asTold = (text: string) =>
    splitAuthorText(text)
      .map(one => address(one.text))
      .join(' ');
  const tale: StoryContent = {
    air: [],
    moments: heard as StoryReactions,
    pace: 2,
    acts,
    always: [...scenes.flatMap(({ ask = [] }) => ask.filter(way => way.isWhole)), ...end.always, ...results],
    endings: [
      ...end.endings,
      ...findStatLimitEndings(plot.directions, storyline.statSchema ?? []).map(({ ending }) => ending),
    ],
    // The summary for new players must not contain secrets.
    recap: storyline.plotSummary
      ? asTold(storyline.plotSummary)
      : storyline.secretMode
        ? asTold(splitAuthorText(storyline.plot ?? '')[0]?.text ?? '') || undefined
        : plot.premise,
    with: present,
  };
  return {
    tale: people.length ? tale : aloneIn(tale),
    roles: people.length ? people.map(({ role }) => role) : [silence],
    people,
    directions: [...plot.directions, ...readStatRules(storyline)],
    stages: script ? [] : plot.stages,
    deadline: plot.deadline,
    dice: readDiceRules(storyline),
    outcomes: end.outcomes,
    facts: new FactIndex(
      collectTellableFacts(plot, people, storyline)
        .map(fact =>
          isShut && (fact.isHidden || isStowed(fact.text, names) || isUnseen(fact.text))
            ? { ...fact, isHidden: true, isKept: true }
            : fact,
        )
        .filter(({ isHidden }) => !isHidden || !isGuessed),
    ),
    notes,
    strangers,
    petNames: petNamesIn(
      [written, ...all.flatMap(one => [one.description, one.promptDescription])].filter(Boolean).join('\n'),
      names,
    ),
    stowed: people.flatMap(({ secrets, name }) =>
      secrets.flatMap(({ about }) =>
        splitSentencesKeepingMarkup(about).flatMap(text =>
          isStowed(text, names) ? createAuthorNote(text, [name], true) : [],
        ),
      ),
    ),
    proofs:
      isGuessed && clues.length ? [...clues.map(({ text }) => text), ...people.flatMap(({ knowing }) => knowing)] : [],
    events: plot.beats.flatMap(({ kind, text }) =>
      kind === 'happens' && !/\b(?:you|then|now|suddenly|finally)\b/i.test(text) && hasVerb(text)
        ? { ...createAuthorNote(text, []), isLasting: lasting.test(text) }
        : [],
    ),
  };
}

/** Whether the texts name this character as the culprit: "The poisoner is Odo", "He is the thief". */
function isGuilty({ meant, secrets }: CompiledCharacter, all: readonly Statement[]): boolean {
  const culprit = meant.names.map(escapeRegExp).join('|');
  const guilt =
    '(?:killer|murderer|poisoner|thief|culprit|traitor|spy|liar|saboteur|arsonist|kidnapper|blackmailer|forger|one who did it)';
  return (
    secrets.some(({ about }) =>
      new RegExp(`\\b(?:is|was) the (?:\\p{L}+ )?${guilt}\\b|\\bdid it\\b`, 'u').test(about),
    ) ||
    all.some(({ text }) =>
      new RegExp(
        `\\b${guilt} (?:is|was) [^.]{0,40}(?:${culprit})\\b|(?:${culprit}) (?:is|was) the (?:\\p{L}+ )?${guilt}\\b|(?:${culprit}) did it\\b|(?:^|[.] )(?:${culprit}) (?:has )?(?:killed|murdered|poisoned|stole|stolen|pushed|took|hid)\\b`,
        'u',
      ).test(text),
    )
  );
}

/** Whether the sentence tells where a thing is: "The telephone is in the trunk of her car". */
const isStowed = (text: string, names: readonly string[]) =>
  (/^(?:In|On|Under|Behind|Inside|Beneath) (?:the|her|his|their|an?) [^,;]*\bthere (?:is|are)\b/.test(text) ||
    /^(?!(?:He|She|They|It|You|I|Nobody|Somebody)\b)[^,;:]{3,40}\b(?:is|are|lies?|hangs?|stands?|sits?|hidden)\b[^,;]*\b(?:in|on|under|behind|inside|beneath) (?:the|her|his|their|an?)\b/.test(
      text,
    )) &&
  !names.some(name => text.startsWith(name.split(' ')[0]!));

/**
 * Maximum number of reasons per character; a plot in one paragraph would otherwise assign all of it to all characters.
 */
const MAX_REASONS = 40;

/**
 * Returns what the plot says about a character in one paragraph: "Winnie also got at that flask. He’d given her scones
 * a two."
 */
function reasonsOf(
  { meant, voice, short, name }: CompiledCharacter,
  beats: readonly PlotStatement[],
  names: readonly string[],
): string[] {
  const isTheirs = (text: string) => meant.names.some(one => text.startsWith(`${one} `));
  const blocks = new Set(beats.flatMap(({ kind, block, text }) => (kind === 'truth' && isTheirs(text) ? block : [])));
  const near = beats.filter(
    ({ block, text }) => blocks.has(block) && !isTheirs(text) && hasVerb(text) && !/^(?:If|Now|So)\b/.test(text),
  );
  return near.slice(0, MAX_REASONS).flatMap(({ text }) => {
    const own = toCharactersOwnWords(
      text,
      meant,
      voice,
      names.filter(one => one !== name),
    );
    return own && /\b(?:I|my|me)\b/.test(own) ? addSpeaker(own, short) : [];
  });
}

/** Minimum length, in words, of a line without a verb. Shorter ones are only names. */
const WORDY = 7;

/** Whether something can be seen again later. */
const lasting = /\b(?:is|are|has|have|hangs?|stands?|lies|been|keeps?|again and again)\b/;

const FEW = 3;

/**
 * Returns the characters who are active in the opening, else the first one. Sandwiches "from Eunice" don't make her
 * present.
 */
function whoIsThere(people: readonly CompiledCharacter[], opening: string): string[] {
  const named = people.filter(
    person =>
      !isDeadOrMissing(person) &&
      [...person.meant.names, ...surnameOf(person, people)].some(name =>
        new RegExp(
          `(?<!\\b(?:from|of|about|for|called|named|by) (?:\\p{L}+ )?)(?<!\\p{L})${escapeRegExp(name)}(?!\\p{L})`,
          'u',
        ).test(opening),
      ),
  );
  const described = people.filter(one => !named.includes(one) && !isDeadOrMissing(one) && isDescribed(one, opening));
  const there = [...named, ...described];
  const present = people.filter(one => !isDeadOrMissing(one));
  // If the opening mentions only unnamed people ("A woman in black looks up"), the characters with these descriptions
  // are present.
  const beings = new Set((opening.toLowerCase().match(/\p{Ll}+/gu) ?? []).filter(isLivingBeing));
  const byAlias = present.filter(({ role }) => role.alias !== undefined && beings.has(role.alias));
  if (!named.length && byAlias.length && beings.size < present.length) return byAlias.map(({ role }) => role.key);
  const isFew = !named.length && present.length <= FEW && /[“"]/.test(opening);
  return (isFew ? present : there.length ? there : present.slice(0, 1)).map(({ role }) => role.key);
}

/** Whether the opening describes the character without a name: "A girl sits on the edge, rolling a skateboard". */
const isDescribed = ({ role }: CompiledCharacter, opening: string) => {
  const known = findPhraseMeaning(`${role.summary} ${role.about}`).words;
  return [
    ...opening.matchAll(
      /(?:^|[.!?”] |\n)(An? (?:\p{L}+ ){0,3}?(?:girl|boy|man|woman|child|lady|guy|dog|cat|goat|dragon|robot|stranger)\b[^.!?]*)/gu,
    ),
  ].some(([, told = '']) => [...findPhraseMeaning(told).words].filter(word => known.has(word)).length > 1);
};

/** A surname identifies a character if only one has it. */
const surnameOf = ({ name }: CompiledCharacter, people: readonly CompiledCharacter[]): string[] => {
  const last = name.split(' ').at(-1)!;
  return last !== name && people.filter(one => one.name.endsWith(` ${last}`)).length === 1 ? [last] : [];
};

/** Number of scenes available at the same time; the player's message decides which comes first. */
const OPEN = 3;
/** Sentences that continue the previous scene. */
const goesOn = /^(?:It|He|She|They|His|Her|Their|Its|Then|This|That|But|And|So|Later|Finally|At last|Suddenly)\b/;

function inReach(scenes: readonly StoryScene[]): StoryScene[][] {
  const acts: StoryScene[][] = [];
  for (const [i, scene] of scenes.entries()) {
    const act = acts.at(-1);
    const isNext = !scene.on || goesOn.test(scene.text) || scenes[i - 1]?.ask || scene.ask;
    if (act && act.length < OPEN && !isNext) act.push(scene);
    else acts.push([scene]);
  }
  return acts;
}
