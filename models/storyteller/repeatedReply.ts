/*
 * Compares a reply with its alternatives paragraph by paragraph and throws a 409 error if less
 * than half of its text is new.
 */
import { ApiError } from '../../kit/errors';
import type { ReplyPart } from './replyInProgress';
import { isSuicidalMessage } from './suicideHelp';
import { type Turn, textOfMessage } from './turn';

const isListOfChoices = (paragraph: string) => /^1\. /.test(paragraph);

/** Players pay for an alternative reply, so one that mostly repeats the others is refused. */
export function refuseRepeatedReply(steps: readonly ReplyPart[], { others = [], messages }: Turn) {
  if (!others.length || isSuicidalMessage(textOfMessage(messages.at(-1)))) return;
  const known = others.join('\n\n');
  const replyText = steps.map(step => ('say' in step ? step.say : '')).join('');
  const paragraphs = replyText.split('\n\n').filter(text => text && !isListOfChoices(text));
  const length = (texts: readonly string[]) => texts.join('').length;
  // Of 500 characters, at least 250 must stand in paragraphs that no other reply contains. Without
  // paragraphs both sides are 0 and this holds, so that case is checked separately below.
  const isMostlyNew = 2 * length(paragraphs.filter(text => !known.includes(text))) >= length(paragraphs);
  if (!paragraphs.length || !isMostlyNew)
    throw new ApiError(
      409,
      'There is no other version of this reply. You were not charged. Write something else, or continue.',
    );
}
