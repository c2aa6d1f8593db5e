/*
 * Puts the quoted speech of loud characters into capitals in finished steps; without a loud
 * character the steps come back as a plain copy.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { ReplyStep } from '../replyInProgress';
import type { CompiledCharacter } from './compiledCharacter';

/** Adapts generic lines to characters who speak in capitals. */
export function applyCapitalSpeech(steps: readonly ReplyStep[], people: readonly CompiledCharacter[]): ReplyStep[] {
  const loud = people.filter(({ voice }) => voice.isLoud);
  if (!loud.length) return [...steps];
  const names = loud
    .map(({ short }) => short)
    .map(escapeRegExp)
    .join('|');
  // Takes the quote before “says Odo” and the one right after “says Odo. ”.
  const theirs = new RegExp(`“[^”]*”(?= says (?:${names})\\b)|(?<= says (?:${names})\\. )“[^”]*”`, 'g');
  return steps.map(step => ('say' in step ? { say: step.say.replace(theirs, said => said.toUpperCase()) } : step));
}
