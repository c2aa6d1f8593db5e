/*
 * Writes the text that the model receives for a turn: the system prompt that stays the same, the
 * notes for this turn, and each message of the conversation. Optional pieces come out as false or
 * empty and are dropped by `joined`, so a section without text leaves no heading. All three
 * exported builders pass their text through `fillNames`, which picks the passages for the version
 * of the story and fills in names. The shared instructions explain the notes tag and the brackets
 * that the other builders write, so these must change together.
 */
import type { CharacterSheet } from '@/types/functions';
import type { Message } from '@/types/message';
import type { StoryCharacter } from '../../src/types/snapshots';
import { findSampleStory } from '../../world/sampleStories';
import { aiTools } from '../../world/tools';
import { insertNamesIntoText } from '../language/placeholders';
import { createInitialCharacterSheet } from './characterSheets';
import { type CodexEntryState, findMentionedCodexEntries } from './codex';
import { KEEP_SECRETS_PROMPT, SHORT_STORYTELLER_PROMPT, style } from './style';
import { type Turn, textOfMessage } from './turn';

const sharedInstructions = `# What you are sent
The player writes what their character says and does. What stands in <notes> is for you alone: use it, and never quote or mention it. What stands in brackets is a direction: follow it within the story.
Nobody under age is ever shown in a sexual way. If the player, and not their character, seems to be in danger or wants to die, leave the story, answer kindly in brackets, advise them to talk to somebody they trust or to a local emergency line, and let the story wait.`;

const tasks = {
  short: 'Write one or two short paragraphs, at most 120 words.',
  medium: 'Write two to four paragraphs, at most 250 words.',
  long: 'Write five to eight paragraphs, at most 550 words.',
};
const persons = {
  '1st': 'Tell the story in the first person, as the player’s character.',
  '2nd': 'Speak to the player as "you".',
  '3rd': 'Tell the story in the third person.',
};

/**
 * A mode without an entry adds no direction.
 */
const directions: Partial<Record<Turn['mode'], string>> = {
  continue: 'Go on with the story from where it stands. The player has written nothing new.',
  improvise: 'The player left notes for what their character does next. Write it out as a scene, then go on.',
  steer: 'The player asks for this direction. Follow it within the story, without mentioning it.',
  skip: 'Let time pass, then go on.',
  cut: 'Cut to another scene.',
  end: 'Bring the story to its ending in this passage.',
  ooc: 'The player speaks to you outside the story. Answer briefly, in brackets, and write no story.',
};

export const FUNCTION_CALL_REMINDER_PROMPT =
  'AI functions are active. Before responding, check whether any apply to this turn; use the function instead of narrating its result yourself.';

const section = (title: string, text: string | false | null | undefined) => text && `# ${title}\n${text}`;
const joined = (parts: (string | false | null | undefined)[]) => parts.filter(Boolean).join('\n\n');

/**
 * The part of the prompt that stays the same between turns, so that endpoints can cache it. With `isBrief`, for models
 * with a small context, example dialogue and future scenes are left out.
 */
export function systemPrompt(turn: Turn, { isBrief = false } = {}): string {
  const { storyline, settings, player } = turn;
  const cast = [...(storyline.characterSnapshots ?? []), ...(turn.newcomers ?? [])]
    .filter(({ _id }) => _id !== player._id)
    .map(({ name, promptDescription, description, ...more }: StoryCharacter) =>
      [
        `## ${name}`,
        promptDescription || description,
        ...characterChangesText(more),
        'extra' in more && more.extra && 'Only passes through: never at the centre of a scene.',
        !isBrief && 'exampleDialogue' in more && more.exampleDialogue && `Speaks like this:\n${more.exampleDialogue}`,
      ]
        .filter(Boolean)
        .join('\n'),
    );
  // Names are filled in last, so that placeholders work in the storyline, the characters and the
  // player's wishes alike.
  return fillNames(
    joined([
      storyline.storytellerPrompt || (isBrief ? SHORT_STORYTELLER_PROMPT : style),
      sharedInstructions,
      turn.isSecret && KEEP_SECRETS_PROMPT,
      storyline.sfwOnly && 'This story has nothing sexual in it, whatever the player writes.',
      section(storyline.title ?? 'The story', storyline.promptPlot || storyline.plot || storyline.plotSummary || ''),
      section('Characters', cast.join('\n\n')),
      section('The player’s character', joined([player.name, player.description, ...characterChangesText(player)])),
      section('Guideline', storyline.promptGuideline),
      section('What only you know', !isBrief && summarizePlannedScenes(turn)),
      section('The player’s wishes', wishesOf(settings.userPrompt)),
      section('Functions', functionsText(turn)),
      section('Codex', indexText(turn)),
    ]),
    turn,
  );
}

/**
 * Only the latest former name is given: after "Ann" and "Bea", the model hears of "Bea" alone.
 */
const characterChangesText = ({
  characterNote,
  previousNames,
}: Pick<StoryCharacter, 'characterNote' | 'previousNames'>) => [
  Boolean(previousNames?.length) &&
    `Was called ${previousNames?.at(-1)} earlier in this story; nobody uses that name now.`,
  characterNote && `Since the story began: ${characterNote}`,
];

/**
 * Planned scenes are known for sample stories only. For others the empty result removes the whole
 * section.
 */
function summarizePlannedScenes({ storylineId }: Turn) {
  const storyContent = findSampleStory(storylineId)?.storyContent;
  if (!storyContent) return '';
  const acts = storyContent.acts.map((scenes, i) =>
    [`Act ${i + 1}`, ...scenes.map(({ recap, text }) => `- ${recap ?? beginningOf(text)}`)].join('\n'),
  );
  const endings = storyContent.endings.map(({ type, title, epilogue }) => `- ${title} (${type}): ${epilogue}`);
  return joined([
    'The story may come by these scenes. Let each come when the player’s way leads there, change it to fit what they did, and tell nothing ahead.',
    ...acts,
    `It may end like this, or as the player makes it end:\n${endings.join('\n')}`,
  ]);
}

/**
 * Cuts at the first sentence end that follows at least 60 characters, so a first sentence of 20
 * doesn't stand alone. The stop must be followed by a space or the end, so the one in "3.5"
 * doesn't count. Without one in reach, the first 200 characters are taken.
 */
const beginningOf = (text: string) =>
  /^[\s\S]{60,200}?[.!?…]["”’*]*(?=\s|$)/.exec(text)?.[0] ?? `${text.slice(0, 200)}…`;

/**
 * The part of the prompt for this turn only: current state and instructions. The player never sees it. With `isBrief`,
 * codex entries that were read are left out unless the conversation mentions them.
 */
export function buildTurnInstructions(turn: Turn, { isBrief = false } = {}): string {
  const { storyline, settings, mode, functions } = turn;
  // With `continue` the player wrote nothing, so acting for them is allowed by default. Otherwise
  // anything but "control" forbids it, a missing setting included.
  const mayAct = mode === 'continue' ? (settings.continueBehavior ?? 'control') : settings.aiControlBehavior;
  // An `ooc` turn gets neither a length nor the reminder of functions, since no story is to be
  // written.
  const notes = joined([
    functions.some(isOfSheets) && section('Sheets', sheetsText(turn)),
    section('From the codex', codexText(turn, isBrief)),
    storyline.reminder,
    mode !== 'ooc' && remindOfFunctions(turn),
    wishesOf(settings.userInputPrompt) && fillPlayerNote(wishesOf(settings.userInputPrompt), turn),
    [
      persons[settings.perspective ?? '2nd'],
      mode !== 'ooc' && tasks[settings.responseLength ?? 'medium'],
      mayAct === 'control'
        ? 'You may act and speak for the player’s character.'
        : 'Never decide what the player’s character says, does or feels.',
      storyline.languageCode &&
        `Write in the language with the code "${storyline.languageCode}", unless the player writes in another.`,
      storyline.aiOutputReminder,
    ]
      .filter(Boolean)
      .join(' '),
    directions[mode],
    mode === 'continue' &&
      isTorn(turn.messages.at(-1)) &&
      'Your last passage was cut off: go on exactly where it stops.',
    turn.instruction && `You have told this passage before. This time: ${turn.instruction}`,
  ]);
  return `<notes>\n${fillNames(notes, turn)}\n</notes>`;
}

/**
 * A reminder from the storyline is used whenever functions are active. The default one is left out
 * if `end_story` is the only function.
 */
const remindOfFunctions = ({ storyline, functions }: Turn) =>
  functions.length > 0 &&
  (storyline.functionsReminder || (functions.some(name => name !== 'end_story') && FUNCTION_CALL_REMINDER_PROMPT));

/**
 * Checks the selected choice. No message at all counts as complete.
 */
const isTorn = (message?: Message) =>
  ['interrupted', 'length'].includes(message?.choices[message.choiceIndex ?? 0]?.finishReason ?? '');

function functionsText({ storyline, functions }: Turn) {
  const isOn = ({ name }: { name: string }) => functions.includes(name);
  const instructions = aiTools
    .filter(tool => tool.functions.some(isOn))
    .map(tool => {
      const own = storyline.toolSettings?.find(({ toolId }) => toolId === tool.id)?.instruction;
      return `${tool.functions
        .filter(isOn)
        .map(({ name }) => name)
        .join(', ')}: ${own || tool.instruction}`;
    });
  // Without instructions, the storyline's own prompt about functions is dropped too.
  return instructions.length
    ? joined([storyline.functionsPrompt, instructions.join('\n'), functions.some(isOfSheets) && statsText(storyline)])
    : '';
}

/**
 * Decided by the suffix alone, so a new function with this ending brings the sheets and the stat
 * list into the prompt.
 */
const isOfSheets = (name: string) => name.endsWith('_character_stats');

const statsText = ({ statSchema }: Turn['storyline']) =>
  (statSchema ?? [])
    .map(({ name, type, min, max, unit, enumValues = [], description, instruction }) => {
      // The minimum is compared with undefined so that 0 counts. A number from 0 to 10 with the
      // unit "points" becomes "(from 0, up to 10, points)".
      const bounds = [
        type === 'number' && min !== undefined && `from ${min}`,
        type === 'number' && max !== undefined && `up to ${max}`,
        unit,
        enumValues.length > 0 && `one of ${enumValues.join(', ')}`,
        type === 'boolean' && 'yes or no',
      ].filter(Boolean);
      const about = [description, instruction].filter(Boolean).join(' ');
      return `- ${name}${bounds.length ? ` (${bounds.join(', ')})` : ''}${about ? `: ${about}` : ''}`;
    })
    .join('\n');

const canRead = ({ functions }: Turn) => functions.includes('read_codex');
/**
 * Pages tied to an event or to particular characters, which the model shouldn't open early.
 */
const isReadingAnEvent = (page: CodexEntryState) =>
  page.unlockable || page.readOut || page.readOnce || page._characterIds.length > 0;
const isOver = ({ readOnce, isRead }: CodexEntryState) => readOnce && isRead;

function indexText(turn: Turn) {
  // Without the function there is nothing to call, and `codexText` gives the content instead.
  if (!canRead(turn)) return '';
  const readable = (turn.codex ?? []).filter(page => !page.writable && !isOver(page));
  const list = (task: string, pages: CodexEntryState[]) => pages.length > 0 && [task, ...pages.map(lineOf)].join('\n');
  return joined([
    list(
      'Read an entry with read_codex before you write about its subject.',
      readable.filter(page => !isReadingAnEvent(page)),
    ),
    list('Read one of these when what it is for happens, and not before.', readable.filter(isReadingAnEvent)),
  ]);
}

const lineOf = ({ slug, title, description }: CodexEntryState) =>
  `- ${slug}: ${[title, description].filter(Boolean).join('. ')}`;

const RECENT_MESSAGE_COUNT = 4;
const MAX_PAGES = 5;

function codexText(turn: Turn, isBrief: boolean) {
  const pages = (turn.codex ?? []).filter(({ content }) => content);
  const canRewrite = turn.functions.includes('update_codex');
  const talk = turn.messages.slice(-RECENT_MESSAGE_COUNT).map(textOfMessage).join('\n');
  // Unread event pages are held back while the model can open them itself. Without that function
  // they count as known, as there is no other way to see them.
  const known = pages.filter(page => !page.writable && (page.isRead || !canRead(turn) || !isReadingAnEvent(page)));
  const read = known.filter(({ isRead }) => isRead && !isBrief);
  // Mentioned pages go first, so the limit cuts those that were merely read. With three mentioned
  // and four others read, two are dropped. Writable pages don't count towards it.
  const shown = [...new Set([...findMentionedCodexEntries(known, talk), ...read])].slice(0, MAX_PAGES);
  return joined(
    [...pages.filter(({ writable }) => writable), ...shown].map(page => {
      const { slug, title, content, writable } = page;
      // The slug is given only if the model may rewrite the entry now.
      const live = writable && canRewrite ? ` (live entry "${slug}")` : '';
      return `## ${title}${live}${isOver(page) ? ' (has happened, and does not happen again)' : ''}\n${content}`;
    }),
  );
}

function sheetsText({ storyline, player, newcomers = [], characterState = {} }: Turn) {
  const first = createInitialCharacterSheet(storyline.statSchema ?? []);
  // The player starts with a sheet made from the schema. Other characters without a saved state
  // use the one they came with, and those with none are left out below.
  const people = [
    { ...player, sheet: characterState[player._id] ?? first },
    ...[...(storyline.characterSnapshots ?? []), ...newcomers].map(one => ({
      ...one,
      sheet: characterState[one._id] ?? one.sheets,
    })),
  ];
  return people.flatMap(({ name, sheet }) => (sheet ? `${name}: ${sheetText(sheet)}` : [])).join('\n');
}

function sheetText({ stats = [], skills = [], inventory = [], custom }: CharacterSheet) {
  // Three of an item named "rope" become "rope (3)", a single one just "rope".
  const things = inventory.map(({ name, quantity = 1 }) => (quantity > 1 ? `${name} (${quantity})` : name));
  return [
    stats.map(({ name, base, modifier }) => `${name} ${base}${modifier ? ` (${modifier})` : ''}`).join(', '),
    skills.length && `can: ${skills.map(({ name }) => name).join(', ')}`,
    things.length && `has: ${things.join(', ')}`,
    custom,
  ]
    .filter(Boolean)
    .join('; ');
}

const marks: Partial<Record<NonNullable<Message['type']>, string>> = {
  ooc: 'Outside the story',
  steer: 'Direction',
  improvise: 'Notes',
  skip: 'Time passes',
  cut: 'New scene',
  end: 'Ending',
};

export function formatMessageForModel(message: Message, turn: Turn): string {
  const choice = message.choices[message.choiceIndex ?? 0] ?? message.choices[0];
  const text = fillNames(choice?.content ?? '', turn);
  // Dice replace the text of the message. A total of 17 on a d20 against 15, rolled for climbing,
  // reads "d20: 17 against 15, a success (climbing)".
  if (choice?.playerRoll) {
    const rolls = choice.playerRoll.rolls.map(({ die, total, roll, dc, success, reason }) =>
      [
        `${die}: ${total ?? roll}`,
        dc && ` against ${dc}, ${success ? 'a success' : 'a failure'}`,
        reason && ` (${reason})`,
      ]
        .filter(Boolean)
        .join(''),
    );
    return `(${turn.player.name} has thrown dice. ${rolls.join('; ')}.)`;
  }
  // Only messages of the player are marked. One without text still gives "(Time passes)", whereas
  // an unmarked empty message stays empty and is filtered out by `buildPromptForTurn`.
  const mark = message.role === 'user' && message.type ? marks[message.type] : undefined;
  if (mark) return `(${mark}${text && `: ${text}`})`;
  return message.role === 'user' && choice?.characterName && text ? `${choice.characterName}: ${text}` : text;
}

const wishesOf = (setting: unknown) => (typeof setting === 'string' ? setting.trim() : '');

/**
 * Used for the turn notes only: a clock or a random number in the system prompt would change it
 * each turn and defeat the caching. {{random:1:6}} gives 1 to 6, both included, and a range that
 * runs backwards always gives its first number.
 */
const fillPlayerNote = (text: string, { messages, chapters = [], arcs = [] }: Turn) =>
  text
    .replaceAll('{{datetime}}', () => new Date().toISOString().slice(0, 16).replace('T', ' '))
    .replaceAll('{{messageCount}}', () => String(messages.length))
    .replaceAll('{{chapterCount}}', () => String(chapters.length))
    .replaceAll('{{arcCount}}', () => String(arcs.length))
    .replace(/\{\{random:(\d{1,9}):(\d{1,9})\}\}/g, (_, from: string, to: string) =>
      String(Number(from) + Math.floor(Math.random() * (Math.max(0, Number(to) - Number(from)) + 1))),
    );

/**
 * The version is settled first, so placeholders in a dropped passage are never filled in.
 */
const fillNames = (text: string, { player, storyline, functions }: Turn) =>
  insertNamesIntoText(
    keepPassagesOfVersion(text, Boolean(storyline.sfwOnly)).replaceAll(
      '{{functions}}',
      () => functions.join(', ') || 'the functions',
    ),
    { user: player.name, char: storyline.characterSnapshots?.[0]?.name },
  );

/**
 * Splitting on a captured group puts text at even positions and markers at odd ones. `only`
 * carries the open marker from part to part, so the parts must be visited in order.
 * "a{{#sfw}}b{{/sfw}}{{#nsfw}}c{{/nsfw}}d" gives "abd" with `isSfw` and "acd" without. Any closing
 * marker ends the passage, so passages can't be nested.
 */
function keepPassagesOfVersion(text: string, isSfw: boolean): string {
  if (!text.includes('{{#')) return text;
  let only: string | null = null;
  return text
    .split(/\{\{([#/]n?sfw)\}\}/)
    .filter((part, i) => {
      if (i % 2) only = part.startsWith('#') ? part.slice(1) : null;
      return i % 2 === 0 && (!only || (only === 'sfw') === isSfw);
    })
    .join('');
}
