import type { MediaEntry } from '@/types/media';
import type { Message, MessageChoice } from '@/types/message';
import type { StoryCharacter } from '../../src/types/snapshots';
import { createSampleId } from '../../world/ids';
import type { Store } from '../collections';
import { isSelectedReply, selectedChoice } from './records';
import type { Branch } from './types';

/**
 * A character whom a reply has added to the story. It is stored with that reply's id and disappears when another
 * version is selected, in a branch from an earlier message, or when the reply is deleted.
 */
interface Newcomer extends StoryCharacter {
  _messageId?: string;
  _messageChoiceId?: string;
  /** A character of the story's cast who appears for the first time. */
  isCast?: boolean;
  media?: MediaEntry[];
}

export function saveAddedCharacters(store: Store, { _id }: Branch, message: Message, choice: MessageChoice) {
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

/** Adds the portrait to the character's images, so that it can be edited and deleted like any other. */
function withPicture(one: Newcomer): Newcomer {
  const { url } = one.cover ?? {};
  if (!url || one.media?.length) return one;
  const _id = createSampleId('media', `${one._id}/face`);
  return { ...one, cover: { ...one.cover, _id, url }, media: [{ _id, url, compositionType: 'foreground' }] };
}

const all = ({ play }: Branch): Newcomer[] => play.storyCharacters ?? [];

export const listCurrentAddedCharacters = (store: Store, branch: Branch) =>
  all(branch).filter(
    ({ _messageId, _messageChoiceId }) =>
      !_messageId || !_messageChoiceId || isSelectedReply(store, branch, _messageId, _messageChoiceId),
  );

export const listCharactersAddedInMessages = (branch: Branch, messages: readonly Message[]) => {
  const told = new Set(messages.map(message => selectedChoice(message)?._id));
  return all(branch).filter(({ _messageChoiceId }) => !_messageChoiceId || told.has(_messageChoiceId));
};
