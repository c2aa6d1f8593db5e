/*
 * Pure helpers that read and change a chat's message list without touching the records passed in.
 * Changes to a choice go through its message, and changes to a message go through the list, with
 * new copies made along the way.
 */
import type { Message, MessageChoice } from '@/types/message';
import type { CharacterStates } from '@/types/snapshots';

/** The loaded messages of a chat, newest first. The list and its records are immutable. */
export type MessageList = readonly Message[];
export type ChangeOrUpdater<T> = Partial<T> | ((current: T) => Partial<T>);

/** Ids can be strings or objects that convert to strings. */
export const isSameId = (a: unknown, b: unknown) => a != null && b != null && String(a) === String(b);

const applied = <T extends object>(record: T, change: ChangeOrUpdater<T>): T => ({
  ...record,
  ...(typeof change === 'function' ? change(record) : change),
});

/**
 * An unknown id returns the same list object, so comparing by identity shows that nothing changed.
 */
export const updateMessageInList = (
  list: MessageList,
  messageId: string,
  change: ChangeOrUpdater<Message>,
): MessageList =>
  list.some(({ _id }) => isSameId(_id, messageId))
    ? list.map(message => (isSameId(message._id, messageId) ? applied(message, change) : message))
    : list;

export const updateChoiceInList = (
  list: MessageList,
  messageId: string,
  choiceId: string,
  change: ChangeOrUpdater<MessageChoice>,
): MessageList =>
  updateMessageInList(list, messageId, ({ choices }) => ({
    choices: choices.map(choice => (isSameId(choice._id, choiceId) ? applied(choice, change) : choice)),
  }));

/**
 * An index outside the choices falls back to the first one.
 */
export const selectedChoice = (message?: Message | null): MessageChoice | undefined =>
  message?.choices?.[message.choiceIndex ?? 0] ?? message?.choices?.[0];

export const newestSelectedChoiceId = (list: MessageList): string | null => selectedChoice(list[0])?._id ?? null;

/**
 * Leaves out choiceIndex, so selecting another reply doesn't count as a change of the story.
 */
export const createStoryContentKey = (list: MessageList) =>
  JSON.stringify(list.map(({ _id, choices }) => [_id, choices.map(({ content }) => content)]));

export function findNewestCharacterSheets(list: MessageList): { state: CharacterStates; choiceId?: string } {
  for (const message of list) {
    const choice = selectedChoice(message);
    if (choice?.characterState && Object.keys(choice.characterState).length) {
      return { state: choice.characterState, choiceId: choice._id };
    }
  }
  return { state: {} };
}

/** Bookmarks are stored as the creation times of their messages. */
export const isMessageSaved = (message: Pick<Message, 'createdAt'>, savedTimestamps?: readonly string[]) => {
  // A missing or invalid date gives NaN, which equals nothing, so such a message is not saved.
  const time = Date.parse(message.createdAt ?? '');
  return Boolean(savedTimestamps?.some(saved => Date.parse(saved) === time));
};

export const addReplyToMessage = (message: Message, reply: MessageChoice): Partial<Message> => {
  // A known reply is replaced in place, a new one is appended, and either becomes selected: adding
  // c to [a, b] selects index 2, adding b again selects 1.
  const at = message.choices.findIndex(({ _id }) => isSameId(_id, reply._id));
  const choiceIndex = at < 0 ? message.choices.length : at;
  return { choices: Object.assign([...message.choices], { [choiceIndex]: reply }), choiceIndex };
};
