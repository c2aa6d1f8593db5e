/*
 * Puts quoted speech in story steps into capitals where the quotation stands directly before or
 * after “says” and the short name of a loud person.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Step } from '../page';
import type { Person } from './person';

/** Adapts generic lines to characters who speak in capitals. */
export function inVoices(steps: readonly Step[], people: readonly Person[]): Step[] {
  const loud = people.filter(({ voice }) => voice.isLoud);
  // An empty list of names would make the pattern below match other speakers too.
  if (!loud.length) return [...steps];
  const names = loud
    .map(({ short }) => short)
    .map(escapeRegExp)
    .join('|');
  const theirs = new RegExp(`“[^”]*”(?= says (?:${names})\\b)|(?<= says (?:${names})\\. )“[^”]*”`, 'g');
  return steps.map(step => ('say' in step ? { say: step.say.replace(theirs, said => said.toUpperCase()) } : step));
}
