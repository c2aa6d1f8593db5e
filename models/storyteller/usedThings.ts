import type { ParsedMessage } from './reading';
import type { ReplyInProgress } from './replyInProgress';

/** Verbs that destroy a thing or give it away, and verbs that bring it back. */
const ending =
  /^(?:burn|smash|break|tear|rip|shred|crush|eat|swallow|drink|throw|sink|drown|bury|melt|destroy|post|sell|pour|lose|bin)$/;
const returning = /^(?:take|pick|fetch|find|get|catch|mend|fix|buy)$/;

type Thing = NonNullable<ParsedMessage['clause']>['object'];

/** Whether the text contains this noun as a whole word. */
const names = (text: string, head: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}’-]+/u)
    .includes(head);

/**
 * Whether the player has used up a thing. This is read from the story's text ("You burn the letter."), so that
 * branches, edits and deleted replies are respected.
 */
export function isThingUsedUp({ memory }: ReplyInProgress, thing: Thing): boolean {
  if (!thing || !isOne(thing)) return false;
  let isLost = false;
  for (const [, verb = '', rest = ''] of memory.all.matchAll(/(?:^|[.\n] ?)You (\p{L}+) ([^.”\n]{2,80})\./gu)) {
    if (!names(rest, thing.head)) continue;
    if (ending.test(verb)) isLost = true;
    else if (returning.test(verb)) isLost = false;
  }
  return isLost;
}

/** Whether the phrase means one particular thing: "the letter", "my coat". */
const isOne = ({ said, isSomebody }: NonNullable<Thing>) =>
  !isSomebody && /^(?:the|your|his|her|their|\{who\}’s) /.test(said);

/** Whether later scenes or choices still need the thing, so that it can't be destroyed. */
export function isThingNeededLater(
  { telling: { tale }, memory, follows = '' }: ReplyInProgress,
  thing: Thing,
): boolean {
  if (!thing || !isOne(thing)) return false;
  const scenes = tale.acts.flat();
  const ahead = scenes.flatMap(({ text, ask = [] }) => {
    const isOver = memory.told(text) && ask.some(({ so }) => memory.told(so));
    return isOver ? [] : ask.map(way => way.do);
  });
  const ends = memory.told(scenes.at(-1)?.text ?? '') ? [] : [scenes.at(-1)?.text ?? ''];
  // Text that follows in the same reply may need it too.
  return [...ahead, ...ends, follows].some(text => names(text, thing.head));
}
