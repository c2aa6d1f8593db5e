import {
  isCommandAvailable,
  isEscapedSlash,
  looksLikeCommand,
  matchChoice,
  parseCommand,
  suggestCommands,
} from './commands';
import type { ChatCommand, CommandContext } from './commandTable';

/** What becomes of a text that the player sends off. Only the last three leave the field. */
export type Submission =
  | { act: 'nothing' }
  /** Half a name: the field gets the whole one. */
  | { act: 'complete'; command: ChatCommand }
  | { act: 'unknown'; name: string }
  | { act: 'needs-arguments'; command: ChatCommand }
  | { act: 'invalid-choice'; command: ChatCommand; choices: readonly string[] }
  | { act: 'send'; content: string }
  | { act: 'run'; command: ChatCommand; args: string }
  | { act: 'ask-and-run'; command: ChatCommand; args: string };

export function readSubmission(text: string, context: CommandContext): Submission {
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

/** The field's text once a command has been chosen for it. */
export const commandStart = ({ name }: ChatCommand) => `/${name} `;

/** A blank after a name that can only become one command makes it that command. */
export function autoComplete(text: string, before: string, context: CommandContext): string | null {
  const typed = /^(\/[a-z\d-]+) $/i.exec(text)?.[1];
  if (!typed || /\s/.test(before)) return null;
  const [only, ...others] = suggestCommands(typed, context);
  return only && !others.length && `/${only.name}` !== typed.toLowerCase() ? commandStart(only) : null;
}
