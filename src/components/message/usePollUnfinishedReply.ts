/*
 * Starts a poll while a choice is marked as streaming but the store has no stream running, and
 * passes the changes to the chat context.
 */
import { useEffect } from 'react';
import { useChat } from '@/components/chat/ChatContext';
import { useAppSelector } from '@/redux/store';
import { pollIncompleteMessage } from '@/services/message/telling/unfinished';
import type { Message, MessageChoice } from '@/types/message';

/** Polls the server for a reply that is being written without a stream to this device. */
export function usePollUnfinishedReply(message: Message, { _id: choiceId, streaming, createdAt }: MessageChoice) {
  const { updateChoice } = useChat();
  const isUnfinished = useAppSelector(({ chat }) => Boolean(choiceId && streaming) && !chat.streaming);
  useEffect(() => {
    if (!isUnfinished) return;
    // The return value serves as the effect's cleanup. The dates aren't dependencies, so a new
    // date alone doesn't start the poll again.
    return pollIncompleteMessage({
      choiceId,
      createdAt: createdAt ?? message.createdAt,
      onChange: change => updateChoice(message._id, choiceId, change),
    });
  }, [updateChoice, message._id, choiceId, isUnfinished]);
}
