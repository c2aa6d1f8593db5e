import { createObservable } from '@/helpers/flow/observable';
import { holdsMade } from '@/helpers/story/madeMedia';
import type { MessageChoice } from '@/types/message';
import type { ChatSession } from '../chatSession';

interface Change {
  chatId: string;
  mediaId: string;
  make: (choice: MessageChoice) => MessageChoice;
}

/** The id of the chat in which the last picture, video or song was finished or has failed. */
export const lastDrawn = createObservable<string | null>(null);

const latest = createObservable<Change | null>(null);

/** Tells the open chat that media of a reply were changed or deleted on another screen. */
export const tellMadeMedia = (change: Change) => latest.set(change);

/** Updates the chat when its pictures are changed elsewhere. Returns a function that stops this. */
export const followMadeMedia = ({ chatId, messages }: ChatSession) =>
  latest.subscribe(() => {
    const change = latest.get();
    if (change?.chatId !== chatId) return;
    for (const { _id, choices } of messages.get()) {
      for (const choice of choices) {
        if (choice._id && holdsMade(choice, change.mediaId)) messages.updateChoice(_id, choice._id, change.make);
      }
    }
  });
