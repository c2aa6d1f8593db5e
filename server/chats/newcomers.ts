import type { MediaEntry } from '@/types/media';
import type { Message, MessageChoice } from '@/types/message';
import type { StoryCharacter } from '../../src/types/snapshots';
import { idOf } from '../../world/ids';
import type { Store } from '../collections';
import { isTold, selectedChoice } from './records';
import type { Branch } from './types';

/**
 * Whoever a reply has brought into the story stays in the playthrough's record, marked with that reply: they are there as
 * long as the story goes on from it, and gone after another try, in a branch from before, or when it is deleted.
 */
interface Newcomer extends StoryCharacter {
  _messageId?: string;
  _messageChoiceId?: string;
  /** One of the story's own people, who had not appeared before. */
  isCast?: boolean;
  media?: MediaEntry[];
}

export function keepNewcomers(store: Store, { _id }: Branch, message: Message, choice: MessageChoice) {
  const { newStoryCharacters = [], joinedCastCharacters = [] } = choice;
  const origin = { _messageId: message._id, _messageChoiceId: choice._id };
  const added: Newcomer[] = [
    ...newStoryCharacters.map(one => ({ ...withPicture(one), ...origin })),
    ...joinedCastCharacters.map(one => ({ ...one, ...origin, isCast: true })),
  ];
  if (!added.length) return;
  store.branches.change(_id, ({ play }) => {
    const known = (play.storyCharacters ?? []).filter((one: Newcomer) => one._messageChoiceId !== choice._id);
    return { play: { ...play, storyCharacters: [...known, ...added] } };
  });
}

/** Their face is a picture like any other: it can be changed, described and taken away. */
function withPicture(one: Newcomer): Newcomer {
  const { url } = one.cover ?? {};
  if (!url || one.media?.length) return one;
  const _id = idOf('media', `${one._id}/face`);
  return { ...one, cover: { ...one.cover, _id, url }, media: [{ _id, url, compositionType: 'foreground' }] };
}

const all = ({ play }: Branch): Newcomer[] => play.storyCharacters ?? [];

/** Whoever is in the story now, beside its first cast. */
export const newcomersNow = (store: Store, branch: Branch) =>
  all(branch).filter(
    ({ _messageId, _messageChoiceId }) =>
      !_messageId || !_messageChoiceId || isTold(store, branch, _messageId, _messageChoiceId),
  );

/** Whoever had joined by the end of these messages. */
export const newcomersBy = (branch: Branch, messages: readonly Message[]) => {
  const told = new Set(messages.map(message => selectedChoice(message)?._id));
  return all(branch).filter(({ _messageChoiceId }) => !_messageChoiceId || told.has(_messageChoiceId));
};
