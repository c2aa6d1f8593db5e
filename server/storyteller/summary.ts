import type { Summary, SummaryAsk } from './teller';
import { textOf } from './turn';

const clean = (text: string) =>
  text
    .replace(/^\d+\.\s.*$/gm, '')
    .replace(/[*_#>]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

const sentences = (text: string) =>
  clean(text)
    .match(/[^.!?。！？]+[.!?。！？]+["”’»」]*/g)
    ?.map(sentence => sentence.trim()) ?? [];

/** The sentence of a passage in which most happens: told, not spoken, neither very short nor very long. */
function gist(text: string): string | undefined {
  const worth = (sentence: string) =>
    Math.min(sentence.length, 140) / 140 -
    (/["“„«「]/.test(sentence) ? 0.6 : 0) -
    (sentence.length > 220 ? 0.5 : 0) +
    (/\p{Lu}\p{Ll}+/u.test(sentence.slice(3)) ? 0.3 : 0);
  return sentences(text).sort((a, b) => worth(b) - worth(a))[0];
}

/** A short retelling of a run of messages, in the story's own sentences, with a title from what is named most. */
export function summarise({ of, messages }: SummaryAsk): Summary {
  const most = of === 'arc' ? messages.length : of === 'recap' ? 8 : 6;
  const told = messages
    .filter(({ role }) => role === 'assistant')
    .map(textOf)
    .filter(Boolean);
  const step = Math.max(1, told.length / most);
  const picked = Array.from({ length: Math.min(most, told.length) }, (_, i) =>
    gist(told[Math.floor(i * step)]!),
  ).filter(sentence => sentence !== undefined);
  const names = new Map<string, number>();
  for (const [name] of clean(told.join(' ')).matchAll(/(?<=[\p{Ll},;] )\p{Lu}\p{Ll}{2,}(?: \p{Lu}\p{Ll}{2,})?/gu))
    names.set(name, (names.get(name) ?? 0) + 1);
  const [first, second] = [...names].sort((a, b) => b[1] - a[1]).map(([name]) => name);
  const title = [first, second].filter(Boolean).join(' & ') || picked[0]?.split(' ').slice(0, 5).join(' ') || '…';
  return { title, summary: picked.join(' ') };
}
