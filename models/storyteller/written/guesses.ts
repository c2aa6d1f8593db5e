import { createChance } from '../chance';
import type { Page } from '../page';
import { isNoun } from '../reading';
import { answers, deeds, linesOf, remarks, settled } from '../words/smallTalk';

/** Returns a reaction to an action that the author has not foreseen. */
export function reactionTo(page: Page): string | undefined {
  const { part, reading, who, isTold } = page;
  const done = part?.text ?? reading.text;
  const lines = who.isSilent ? undefined : deeds.find(([words]) => words.test(done))?.[1];
  return lines?.split('|').find(text => !isTold(text));
}

/** Repeats the subject of "Do you like football?": “Football? Not really.” */
const named = /^(?:do|don't) you (?:like|love|enjoy|want|fancy|play) (?:the |an? |some )?(\p{L}+(?: \p{L}+)?)$/u;

/** Returns a non-committal answer, each only once. */
export function guessFor(page: Page): string | undefined {
  const { part, reading, who } = page;
  if (who.isSilent) return undefined;
  const asked = (part?.text ?? reading.text)
    .replace(
      /^(?:so|and|but|well|then|ok|okay|wait|no|yes|oh|tell me|i ask (?:\S+ ){1,3}?(?=(?:who|what|where|when|why|how|if)\b)),? /,
      '',
    )
    .replace(/(?<![?!. ])[?!. ]+$/, '');
  const thing = named.exec(asked)?.[1];
  const echo = thing && isNoun(thing.split(' ').at(-1)!) ? `${thing[0]!.toUpperCase()}${thing.slice(1)}? ` : '';
  return fresh(
    answers.filter(([words]) => words.test(asked)).map(([, lines]) => lines),
    page,
    asked,
    echo,
  );
}

/** Returns a generic reply that fits the kind of remark. */
export function remarkOn(page: Page): string | undefined {
  const { part, reading, who, memory } = page;
  if (who.isSilent) return undefined;
  const said = (part?.text ?? reading.text)
    .replace(/^(?:so|and|but|well|then|ok|okay|oh|hey),? /, '')
    .replace(/(?<![?!. ])[?!. ]+$/, '');
  const isAnswer = /\?”[^“”]*$/.test(memory.newest.slice(-160));
  const [, word] = /^(yes|yeah|yep|sure|of course|no|nope|never)\b/.exec(said) ?? [];
  const own = isAnswer && word ? [settled[/^n/.test(word) ? 'no' : 'yes']] : [];
  return fresh([...own, ...remarks.filter(([words]) => words.test(said)).map(([, lines]) => lines)], page, said);
}

/** Returns the first unused line; the order depends on the remark. */
function fresh(rows: readonly string[], { turn, who, isTold }: Page, about: string, echo = ''): string | undefined {
  const chance = createChance(turn.storylineId, who.name, about);
  for (const row of rows) {
    const lines = linesOf(row.replace(/(?<=^|\|)/g, () => echo));
    const from = chance.below(lines.length);
    const line = [...lines.slice(from), ...lines.slice(0, from)].find(text => !isTold(text));
    if (line) return line;
  }
  return undefined;
}
