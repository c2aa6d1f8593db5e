/*
 * Checks the path of typed text from suggestions and completion to a parsed command with its
 * arguments. The real command table is used, so adding or renaming a command can change the
 * expected counts and lists. Most cases share one context, a chat whose last message is a reply,
 * and pass another one where availability or confirmation matters.
 */
import { findCommand, parseSummaryArgs, RESERVED_COMMAND_NAMES, resolveSendType, suggestCommands } from './commands';
import { CHAT_COMMANDS, type ChatCommandContext } from './commandTable';
import { autoComplete, parseChatSubmission } from './submission';

/**
 * In this context every command of the table is available.
 */
const told: ChatCommandContext = { hasMessages: true, lastMessageRole: 'assistant' };
const names = (text: string, context?: ChatCommandContext) => suggestCommands(text, context).map(({ name }) => name);

test('every command name and alias is unique', () => {
  const all = CHAT_COMMANDS.flatMap(({ name, aliases = [] }) => [name, ...aliases]);
  // The table has 56 names and aliases, so the reserved names include others as well.
  expect(new Set(RESERVED_COMMAND_NAMES).size).toBe(63);
  expect(new Set(all).size).toBe(all.length);
  // An exact name wins over a shared beginning: `scene` is an alias of `cut`, while `scene-video`
  // belongs to `video`.
  expect([findCommand('scene')?.name, findCommand('SCENE-video')?.name, findCommand('map')]).toEqual([
    'cut',
    'video',
    null,
  ]);
});

test('partial command names suggest only commands that are available now', () => {
  expect(names('/co', told)).toEqual(['continue', 'manga', 'settings', 'help']);
  // This is the whole table, so the number changes with each added command.
  expect(names('/', told)).toHaveLength(28);
  // Suggestions need the slash as the first character and end once a space follows the name.
  expect([names('/co x', told), names('hello', told), names(' /co', told)]).toEqual([[], [], []]);
  const always = ['continue', 'improvise', 'ooc', 'steer', 'skip', 'cut', 'end', 'roll', 'model', 'pov', 'length'];
  expect(names('/')).toEqual([...always, 'settings', 'help']);
  expect(names('/', { ...told, honorMode: true })).not.toEqual(expect.arrayContaining(['retry', 'undo', 'branch']));
  expect(names('/', { ...told, lastMessageFlagged: true })).not.toEqual(expect.arrayContaining(['retry', 'undo']));
});

/**
 * Flattens a result into one line. Only undefined parts are dropped; empty arguments stay, so
 * `/CONTINUE` gives `run | continue | ` with nothing after the last bar.
 */
function outcome(text: string, context = told) {
  const { act, ...rest } = parseChatSubmission(text, context);
  const { command, args, content, name } = rest as Partial<Record<string, never>> & { command?: { name: string } };
  return [act, command?.name ?? name, content ?? args].filter(part => part !== undefined).join(' | ');
}

/**
 * A slash starts a command only as the first character and before a letter: `/1d20` and `/ hello`
 * are sent as text. A double slash sends the text with one slash.
 */
const SENT: [text: string, outcome: string, context?: ChatCommandContext][] = [
  ['  ', 'nothing'],
  ['I open the door. ', 'send | I open the door. '],
  ['//', 'send | /'],
  ['//roll the carpet', 'send | /roll the carpet'],
  [' /roll', 'send |  /roll'],
  ['/ hello', 'send | / hello'],
  ['/1d20', 'send | /1d20'],
  ['/con', 'complete | continue'],
  ['/roll2d6', 'unknown | roll2d6'],
  ['/roll, 2d6', 'unknown | '],
  ['/CONTINUE', 'run | continue | '],
  ['/continue go\nnorth ', 'run | continue | go\nnorth'],
  ['/Roll  2d6 ', 'run | roll | 2d6'],
  ['/undo all of it', 'run | undo | all of it'],
  ['/steer', 'needs-arguments | steer'],
  ['/pov', 'needs-arguments | pov'],
  ['/pov 2ND', 'run | pov | 2nd'],
  ['/pov fourth', 'invalid-choice | pov'],
  ['/settings', 'run | settings | '],
  ['/retry', 'unknown | retry', { hasMessages: true, lastMessageRole: 'user' }],
  ['/recap', 'unknown | recap', {}],
  ['/end', 'run | end | '],
  ['/end in tears', 'ask-and-run | end | in tears', { ...told, honorMode: true }],
];
test('submitted text is parsed as a message, a command or an invalid command', () => {
  for (const [text, expected, context] of SENT) expect([text, outcome(text, context)]).toEqual([text, expected]);
});

test('space completes a partial command name that has only one match', () => {
  // Completion needs a space that was just typed after a partial name. `/s` has several matches,
  // `/recap` is already complete, and going from `/imp x` to `/imp ` deletes text.
  const cases = [
    ['/imp ', '/imp', '/improvise '],
    ['/s ', '/s', null],
    ['/recap ', '/recap', null],
    ['/imp ', '/imp x', null],
    ['/RECAP ', '/RECAP', null],
  ] as const;
  for (const [text, before, expected] of cases) expect(autoComplete(text, before, told)).toBe(expected);
});

test('command arguments can change the type of the message', () => {
  const sent = (name: string, args: string) => resolveSendType(findCommand(name)!, args);
  expect([sent('continue', ''), sent('continue', 'north'), sent('undo', 'all')]).toEqual([
    'continue',
    'steer',
    'erase',
  ]);
});

// Text that doesn't fit a subcommand as a whole becomes the instruction for `build`, as with `view
// 3 extra`. Numbers may have leading zeros, so `007` gives 7, and line breaks inside an
// instruction are kept.
test.each([
  ['', { sub: 'build', instruction: '' }],
  ['List', { sub: 'list' }],
  ['view 0', { sub: 'view', number: 0 }],
  ['show', { sub: 'view', number: null }],
  ['view 3 extra', { sub: 'build', instruction: 'view 3 extra' }],
  ['regen 007  shorter\nplease ', { sub: 'regen', number: 7, instruction: 'shorter\nplease' }],
  ['regen 3x', { sub: 'regen', number: null, instruction: '' }],
  ['redo: x', { sub: 'regen', number: null, instruction: '' }],
  ['regenerate5', { sub: 'build', instruction: 'regenerate5' }],
])('arguments of the summary command are parsed: %j', (text, expected) =>
  expect(parseSummaryArgs(text)).toEqual(expected),
);
