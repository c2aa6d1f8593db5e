import { isNamed } from './names';
import type { Page, Step } from './page';
import type { Plot } from './plot';
import { type Turn, textOf } from './turn';

const typedIn = ({ messages }: Turn) => textOf(messages.at(-1));

/** Plain words between the player and the storyteller, beside the story. */
export function outside(page: Page, plot: Plot): Step[] {
  const { outside } = page.telling.words;
  const text = typedIn(page.turn);
  const pending = plot.pending();
  const role = page.telling.roles.find(role => isNamed(role, page.reading));
  if (/\b(?:short|shorter|brief|less text|corto|kurz)/i.test(text)) return aside(outside.shorter);
  if (/\b(?:longer|more detail|describe more)/i.test(text)) return aside(outside.longer);
  if (role && /\b(?:who|what|wer|quién|quien)\b/i.test(text))
    return aside(`${outside.who} ${role.name}. ${role.summary}`);
  if (!/\?|help|what can|how do/i.test(text)) return aside(outside.noted);
  if (!pending) return aside(outside.nothing);
  const ways = plot.waysOf(pending).map((option, i) => `${i + 1}. ${page.fill(option.do)}`);
  return [{ say: `*(${outside.options})*\n\n${ways.join('\n')}` }];
}

/** What is said in brackets is no part of the story. */
export const aside = (text: string): Step[] => [{ say: `*(${text})*` }];
