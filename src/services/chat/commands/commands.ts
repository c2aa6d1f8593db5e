/*
 * Turns typed slash text into entries of the command table. Names and aliases share one map, which
 * exact lookup and parsing use, while suggestions scan the table by prefix. Parsing does not look
 * at availability, so a caller that wants to run a parsed command must check that itself.
 */
import type { MessageType } from '@/types/message';
import { CHAT_COMMANDS, type ChatCommand, type ChatCommandContext } from './commandTable';

export interface ParsedCommand {
  name: string;
  args: string;
  command: ChatCommand | null;
}

const namesOf = ({ name, aliases = [] }: ChatCommand) => [name, ...aliases];
/**
 * Lookup lowers the typed name, so names and aliases in the table must be lower case to be found.
 * If two commands share a name, the later one in the table wins.
 */
const byName = new Map(CHAT_COMMANDS.flatMap(command => namesOf(command).map(name => [name, command] as const)));

export const RESERVED_COMMAND_NAMES: readonly string[] = [
  ...byName.keys(),
  ...['remember', 'forget', 'codex', 'image', 'char', 'persona', 'gm'],
];

export const findCommand = (name = '') => byName.get(name.toLowerCase()) ?? null;

/** A slash that is not followed by a letter is normal text. */
export const looksLikeCommand = (text = '') => /^\/[a-z]/i.test(text);
/** Two slashes at the start mean a message that begins with a slash. */
export const isEscapedSlash = (text = '') => text.startsWith('//');

export function parseCommand(text = ''): ParsedCommand | null {
  // "/Roll 2d6" gives the name "roll" and the arguments "2d6". The s flag lets arguments run over
  // several lines.
  const [, name, args = ''] = /^\/([a-z][a-z\d-]*)(?:\s+(.*))?$/is.exec(text.trim()) ?? [];
  return name ? { name: name.toLowerCase(), args, command: findCommand(name) } : null;
}

export const isCommandAvailable = ({ available }: ChatCommand, context: ChatCommandContext = {}) =>
  !available || Boolean(available(context));

export function suggestCommands(text = '', context?: ChatCommandContext): ChatCommand[] {
  // A lone "/" gives an empty prefix, which matches every available command. A space after the
  // name gives undefined and so no suggestions.
  const prefix = /^\/([a-z\d-]*)$/i.exec(text)?.[1]?.toLowerCase();
  if (prefix === undefined) return [];
  return CHAT_COMMANDS.filter(
    command => isCommandAvailable(command, context) && namesOf(command).some(name => name.startsWith(prefix)),
  );
}

export function matchChoice({ choices }: ChatCommand, args = ''): string | null {
  if (!choices) return args;
  const wanted = args.trim().toLowerCase();
  return choices.find(choice => choice.toLowerCase() === wanted) ?? null;
}

export function resolveSendType(command: ChatCommand, args = ''): MessageType | undefined {
  if (command.kind !== 'send') return undefined;
  return (args && command.sendTypeWithArgs) || command.sendType;
}

export type SummaryCommandArguments =
  | { sub: 'build'; instruction: string }
  | { sub: 'list' }
  | { sub: 'view'; number: number | null }
  | { sub: 'regen'; number: number | null; instruction: string };

export function parseSummaryArgs(text = ''): SummaryCommandArguments {
  const line = text.trim();
  if (/^list$/i.test(line)) return { sub: 'list' };
  const view = /^(?:view|show|open)(?:\s+(\d+))?$/i.exec(line);
  if (view) return { sub: 'view', number: view[1] ? Number(view[1]) : null };
  const regen = /^(?:regen|regenerate|redo)\s+(\d+)(?:\s+(.*))?$/is.exec(line);
  if (regen) return { sub: 'regen', number: Number(regen[1]), instruction: regen[2] ?? '' };
  // Reached when no number follows the word. "redo the end" gives a null number, and "the end" is
  // not kept.
  if (/^(?:regen|regenerate|redo)\b/i.test(line)) return { sub: 'regen', number: null, instruction: '' };
  return { sub: 'build', instruction: line };
}
