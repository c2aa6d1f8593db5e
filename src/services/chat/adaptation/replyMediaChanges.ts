/*
 * Passes an edit or removal of one medium to the subscribed sessions. A publisher puts the change
 * into a shared observable, and the session with the same chat id applies `make` to each choice
 * that holds the medium.
 */
import { createObservable } from '@/helpers/flow/observable';
import { hasMediaInReply } from '@/helpers/story/mediaOfReply';
import type { MessageChoice } from '@/types/message';
import type { ChatSession } from '../chatSession';

interface Change {
  chatId: string;
  mediaId: string;
  make: (choice: MessageChoice) => MessageChoice;
}

export const idOfLastChatWithFinishedMedia = createObservable<string | null>(null);

const latest = createObservable<Change | null>(null);

export const publishReplyMediaChange = (change: Change) => latest.set(change);

export const subscribeToReplyMediaChanges = ({ chatId, messages }: ChatSession) =>
  latest.subscribe(() => {
    const change = latest.get();
    if (change?.chatId !== chatId) return;
    for (const { _id, choices } of messages.get()) {
      for (const choice of choices) {
        // `updateChoice` finds a choice by its id, so choices without one are skipped.
        if (choice._id && hasMediaInReply(choice, change.mediaId)) messages.updateChoice(_id, choice._id, change.make);
      }
    }
  });
