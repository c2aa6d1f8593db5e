import { createObservable } from '@/helpers/flow/observable';
import { holdsMade } from '@/helpers/story/madeMedia';
import type { MessageChoice } from '@/types/message';
import type { ChatSession } from '../chatSession';

interface Change {
  chatId: string;
  mediaId: string;
  make: (choice: MessageChoice) => MessageChoice;
}

/** The chat in which a reply has just been drawn, filmed or set to music, or in which that has failed. */
export const lastDrawn = createObservable<string | null>(null);

const latest = createObservable<Change | null>(null);

/** Something that a reply was turned into has been changed or deleted elsewhere: the open chat shows it so too. */
export const tellMadeMedia = (change: Change) => latest.set(change);

/** Has a chat follow what becomes of its pictures. The function returned ends it. */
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
