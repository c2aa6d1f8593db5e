import type { Page } from './page';
import type { Reading } from './reading';

/** What ends a thing, and what brings it back. */
const ending =
  /^(?:burn|smash|break|tear|rip|shred|crush|eat|swallow|drink|throw|sink|drown|bury|melt|destroy|post|sell|pour|lose|bin)$/;
const returning = /^(?:take|pick|fetch|find|get|catch|mend|fix|buy)$/;

type Thing = NonNullable<Reading['clause']>['object'];

/** Whether these words stand in a text one after another, with no other word before them than one that describes. */
const names = (text: string, head: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}’-]+/u)
    .includes(head);

/**
 * What the player has done to things is read from what the story has told of it, "You burn the letter.": a branch, an edit
 * or a deleted reply changes it as it changes what the player reads.
 */
export function isGone({ memory }: Page, thing: Thing): boolean {
  if (!thing || !isOne(thing)) return false;
  let isLost = false;
  for (const [, verb = '', rest = ''] of memory.all.matchAll(/(?:^|[.\n] ?)You (\p{L}+) ([^.”\n]{2,80})\./gu)) {
    if (!names(rest, thing.head)) continue;
    if (ending.test(verb)) isLost = true;
    else if (returning.test(verb)) isLost = false;
  }
  return isLost;
}

/** "The letter", "my coat": one that there is, and no other. */
const isOne = ({ said, isSomebody }: NonNullable<Thing>) =>
  !isSomebody && /^(?:the|your|his|her|their|\{who\}’s) /.test(said);

/** Whether the story still has a use for a thing: nobody can burn what a later choice is about. */
export function isNeeded({ telling: { tale }, memory, follows = '' }: Page, thing: Thing): boolean {
  if (!thing || !isOne(thing)) return false;
  const scenes = tale.acts.flat();
  const ahead = scenes.flatMap(({ text, ask = [] }) => {
    const isOver = memory.told(text) && ask.some(({ so }) => memory.told(so));
    return isOver ? [] : ask.map(way => way.do);
  });
  const ends = memory.told(scenes.at(-1)?.text ?? '') ? [] : [scenes.at(-1)?.text ?? ''];
  // What comes in the same breath has it, too.
  return [...ahead, ...ends, follows].some(text => names(text, thing.head));
}
