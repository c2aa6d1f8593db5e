/*
 * Finds a person introduced by role and capitalised name, so "my old friend Wren" gives the name
 * "Wren" and the description "The player’s old friend.", and returns undefined otherwise.
 */
import { normalizeMessageText } from '../../language/normalizeMessageText';

const COMPANY =
  'friend|brother|sister|cousin|uncle|aunt|mother|father|neighbour|neighbor|teacher|captain|doctor|guide|stranger|girl|boy|man|woman';
const company = new RegExp(
  `\\b((?:my|an?|the)(?: [a-z]+)? (?:${COMPANY}))(?:,? (?:called|named))?,? (\\p{Lu}\\p{Ll}+)`,
  'u',
);

export function findNewCharacter(typedText: string): { name: string; description: string } | undefined {
  const found = company.exec(normalizeMessageText(typedText));
  return found ? { name: found[2]!, description: `${found[1]!.replace(/^my/, 'The player’s')}.` } : undefined;
}
