import {
  isCommandAvailable,
  isEscapedSlash,
  looksLikeCommand,
  matchChoice,
  parseCommand,
  suggestCommands,
} from './commands';
import type { ChatCommand, ChatCommandContext } from './commandTable';

/** What happens when the player submits a text. Only the last three kinds clear the input field. */
export type ChatSubmission =
  | { act: 'nothing' }
  /** The typed command name was incomplete, so the input field gets the full name. */
  | { act: 'complete'; command: ChatCommand }
  | { act: 'unknown'; name: string }
  | { act: 'needs-arguments'; command: ChatCommand }
  | { act: 'invalid-choice'; command: ChatCommand; choices: readonly string[] }
  | { act: 'send'; content: string }
  | { act: 'run'; command: ChatCommand; args: string }
  | { act: 'ask-and-run'; command: ChatCommand; args: string };

export function parseChatSubmission(text: string, context: ChatCommandContext): ChatSubmission {
  if (!text.trim()) return { act: 'nothing' };
  if (isEscapedSlash(text)) return { act: 'send', content: text.slice(1) };
  if (!looksLikeCommand(text)) return { act: 'send', content: text };

  const { name = '', args = '', command = null } = parseCommand(text) ?? {};
  const [suggested] = suggestCommands(text, context);
  if (!command && suggested) return { act: 'complete', command: suggested };
  if (!command || !isCommandAvailable(command, context)) return { act: 'unknown', name };
  if (command.args === 'required' && !args) return { act: 'needs-arguments', command };
  const choice = args && matchChoice(command, args);
  if (choice === null) return { act: 'invalid-choice', command, choices: command.choices ?? [] };
  return { act: command.confirm?.(context) ? 'ask-and-run' : 'run', command, args: choice };
}

export const formatCommandInput = ({ name }: ChatCommand) => `/${name} `;

/** Completes a command such as "/chap " to "/chapter " if only one command matches. */
export function autoComplete(text: string, before: string, context: ChatCommandContext): string | null {
  const typed = /^(\/[a-z\d-]+) $/i.exec(text)?.[1];
  if (!typed || /\s/.test(before)) return null;
  const [only, ...others] = suggestCommands(typed, context);
  return only && !others.length && `/${only.name}` !== typed.toLowerCase() ? formatCommandInput(only) : null;
}
