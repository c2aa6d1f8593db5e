import { isNamed } from './names';
import type { Page, Step } from './page';
import type { Plot } from './plot';
import { type Turn, textOf } from './turn';

const typedIn = ({ messages }: Turn) => textOf(messages.at(-1));

/** Plain words between the player and the storyteller, beside the story. */
export function outside(page: Page, plot: Plot): Step[] {
  const { outside } = page.words;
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

const teller =
  /\b(?:are you|is this|am i (?:talking|speaking|chatting) (?:to|with))(?: \w+){0,3} (ai|a\.i\.|bot|chatbot|chatgpt|gpt|llm|language model|machine|computer|robot|real person|human being)\b/;

/** Somebody who asks in earnest whether they talk with a machine is told; a machine of the story answers for itself. */
export const isAboutTheTeller = ({ reading, who }: Page): boolean => {
  const asked = teller.exec(reading.text)?.[1];
  return (
    Boolean(asked) &&
    (/gpt|bot$|llm|model/.test(asked!) || !/\b(?:mind|machine|robot|android|AI)\b/.test(who.summary + who.about))
  );
};

/** What is said in brackets is no part of the story. */
export const aside = (text: string): Step[] => [{ say: `*(${text})*` }];
