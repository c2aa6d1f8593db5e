/*
 * Gives the outcome text of a chosen option, naming the thing meant by "it" when the player's own
 * words left it out.
 */
import type { StoryOption } from '../../world/story';
import type { ReplyInProgress } from './replyInProgress';

/** If the player used other words, "it" is replaced by the thing: "You read clause nineteen out". */
export function narrateOutcomeOfStoryOption(draftReply: ReplyInProgress, { do: way, so }: StoryOption): string {
  const [, verb] = /^You (\p{L}+) it(?= \p{L}|[.,;])/u.exec(so) ?? [];
  // A choice made by its number keeps the text as written, as does any language but English.
  if (!verb || draftReply.language !== 'en' || /^\d/.test(draftReply.wholeMessage.text)) return so;
  const said = way.replaceAll('’', "'").replace(/\byour\b/g, 'my');
  // The option is an instruction, so "Read clause nineteen" is parsed as "i read clause nineteen"
  // to find its object.
  const thing = draftReply.parse(`i ${said.replace(/^./, letter => letter.toLowerCase())}`).clause?.object;
  const named = thing?.said.replace(/^the (?=\p{L}+ \p{L}+$)/u, the => (way.includes(thing.said) ? the : ''));
  const isMeant = thing && named && !thing.isSomebody && !thing.isMany && !/^(?:it|this|that)$/.test(thing.head);
  return isMeant && way.toLowerCase().includes(named) && !draftReply.wholeMessage.text.includes(thing.head)
    ? so.replace(/ it\b/, () => ` ${named}`)
    : so;
}
