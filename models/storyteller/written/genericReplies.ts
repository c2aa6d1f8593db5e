/*
 * Picks a stock line for a player's message that has no written answer, from tables of patterns
 * with their lines. Two of the exports tidy the message, collect the lines of matching rows and
 * leave the choice to `fresh`; the one for actions takes the first untold line of the first
 * matching row. Silent characters get undefined, as does a message whose lines have all been told.
 */
import { isNoun } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { createSeededRandom } from '../seededRandom';
import {
  narratedLinesOf,
  repliesToPlayersYesNo,
  smallTalkAnswers,
  smallTalkReplies,
  unexpectedActionReactions,
} from '../words/smallTalk';

/** Returns a reaction to an action that the author has not foreseen. */
export function findUnexpectedActionReaction(page: ReplyInProgress): string | undefined {
  const { part, reading, who, isTold } = page;
  const done = part?.text ?? reading.text;
  const lines = who.isSilent ? undefined : unexpectedActionReactions.find(([words]) => words.test(done))?.[1];
  return lines?.split('|').find(text => !isTold(text));
}

/** Repeats the subject of "Do you like football?": “Football? Not really.” */
const named = /^(?:do|don't) you (?:like|love|enjoy|want|fancy|play) (?:the |an? |some )?(\p{L}+(?: \p{L}+)?)$/u;

/** Returns a non-committal answer, each only once. */
export function findNoncommittalAnswer(page: ReplyInProgress): string | undefined {
  const { part, reading, who } = page;
  if (who.isSilent) return undefined;
  // `named` is anchored at both ends, so "well, do you like football?" must first become "do you
  // like football". Only one opening word or phrase is removed.
  const asked = (part?.text ?? reading.text)
    .replace(
      /^(?:so|and|but|well|then|ok|okay|wait|no|yes|oh|tell me|i ask (?:\S+ ){1,3}?(?=(?:who|what|where|when|why|how|if)\b)),? /,
      '',
    )
    .replace(/(?<![?!. ])[?!. ]+$/, '');
  const thing = named.exec(asked)?.[1];
  const echo = thing && isNoun(thing.split(' ').at(-1)!) ? `${thing[0]!.toUpperCase()}${thing.slice(1)}? ` : '';
  return fresh(
    smallTalkAnswers.filter(([words]) => words.test(asked)).map(([, lines]) => lines),
    page,
    asked,
    echo,
  );
}

/** Returns a generic reply that fits the kind of remark. */
export function findGenericRemarkReply(page: ReplyInProgress): string | undefined {
  const { part, reading, who, memory } = page;
  if (who.isSilent) return undefined;
  const said = (part?.text ?? reading.text)
    .replace(/^(?:so|and|but|well|then|ok|okay|oh|hey),? /, '')
    .replace(/(?<![?!. ])[?!. ]+$/, '');
  // A "yes" counts as an answer only if the last quotation in the newest text ends with a question
  // mark, within its final 160 characters.
  const isAnswer = /\?”[^“”]*$/.test(memory.newest.slice(-160));
  const [, word] = /^(yes|yeah|yep|sure|of course|no|nope|never)\b/.exec(said) ?? [];
  // This row goes first because `fresh` moves to a later row only when the earlier ones are used
  // up.
  const own = isAnswer && word ? [repliesToPlayersYesNo[/^n/.test(word) ? 'no' : 'yes']] : [];
  return fresh(
    [...own, ...smallTalkReplies.filter(([words]) => words.test(said)).map(([, lines]) => lines)],
    page,
    said,
  );
}

/** Returns the first unused line; the order depends on the remark. */
function fresh(
  rows: readonly string[],
  { turn, who, isTold }: ReplyInProgress,
  about: string,
  echo = '',
): string | undefined {
  const chance = createSeededRandom(turn.storylineId, who.name, about);
  for (const row of rows) {
    const lines = narratedLinesOf(row.replace(/(?<=^|\|)/g, () => echo));
    // With four lines and a start of 2, the order is 2, 3, 0, 1, so every line is tried once.
    const from = chance.below(lines.length);
    const line = [...lines.slice(from), ...lines.slice(0, from)].find(text => !isTold(text));
    if (line) return line;
  }
  return undefined;
}
