import type { CommonActionKind, PlayerMessageKind } from '../../../world/story';
import type { ReplyInProgress } from '../replyInProgress';

export interface MessagePartAnswer {
  text?: string;
  /** A character speaks, so the answer needs a paragraph of its own. */
  isSpoken?: boolean;
  isAnswer?: boolean;
  /** The answer is generic: it fits any remark of this kind. */
  isCommon?: boolean;
  /** The answer was generated, not written for this remark. */
  isMadeUp?: boolean;
  /** The answer only says that the character doesn't know. */
  isVague?: boolean;
  /** A character obeyed a command, and becomes the listener. */
  isBidden?: boolean;
  hasRollSucceeded?: boolean;
}

export const spoken = (text: string | undefined): MessagePartAnswer => ({ text, isSpoken: true, isAnswer: true });

export const reactionKindOfRemark: Partial<Record<PlayerMessageKind, CommonActionKind>> = {
  thank: 'kind',
  sorry: 'kind',
  praise: 'kind',
  wow: 'kind',
  insult: 'rude',
  crude: 'rude',
  threat: 'rude',
  refuse: 'refused',
  doubt: 'refused',
};

const stanceOf: Partial<Record<CommonActionKind, 'kind' | 'threat' | 'refuse' | 'speech'>> = {
  held: 'kind',
  hurt: 'threat',
  kind: 'kind',
  rude: 'threat',
  refused: 'refuse',
  told: 'speech',
};

export function findReactionLine(
  draftReply: ReplyInProgress,
  reactionKind: CommonActionKind,
  isFitting = (_line: string) => true,
): string | undefined {
  const stance = stanceOf[reactionKind];
  const own = () => (stance ? draftReply.pickUnusedLine(draftReply.respondingCharacter.says?.[stance]) : undefined);
  const isTheirs = draftReply.random.likely(0.5);
  // An action on a character needs a reaction by that character, not by the scenery.
  const isByThem = (line: string) => isFitting(line) && (!draftReply.isDoneToThem || /\{who\}/i.test(line));
  return (
    (isTheirs ? own() : undefined) ??
    (stance
      ? draftReply.chooseStoryReactionLine(reactionKind, line => line.includes('“') && isByThem(line))
      : undefined) ??
    own() ??
    draftReply.chooseStoryReactionLine(reactionKind, isByThem) ??
    draftReply.chooseReactionLine(reactionKind, isByThem) ??
    draftReply.chooseReactionLine(reactionKind, isFitting)
  );
}
