/*
 * Runs real reducer actions through the chat slice and checks which foreground picture the
 * resulting state offers. The sequences follow a reply from its stream to its place as the latest
 * message.
 */
import chat, * as actions from '@/redux/chatSlice';
import type { Message } from '@/types/message';
import { findLastReplyPicture } from './chatArt';

const told = (_id: string, picture: string): Message => ({
  _id,
  role: 'assistant',
  choices: [
    { _id: `${_id}-reply`, mediaSnapshots: [{ _id: picture, url: picture, compositionType: 'foreground' as const }] },
  ],
});

test('the image of a new character appears only after the reader has reached the text about it', () => {
  // Starts from a finished reply showing `master`, then applies the given actions in order.
  const after = (...done: Parameters<typeof chat>[1][]) =>
    findLastReplyPicture(
      done.reduce(chat, chat(undefined, actions.setLatestMessage(told('before', 'master')))),
      'foreground',
    )?.url;
  const comes = [
    actions.setStreaming(true),
    actions.setPicturesWaitingForText({ choiceId: 'now-reply', at: 40 }),
    actions.setStreamingMessage(told('now', 'prince')),
  ];
  // Local streaming starts before the network stream ends, so the picture stays held back while
  // the message moves to `latestMessage`.
  const ends = [
    actions.setLocalStreaming(true),
    actions.setStreaming(false),
    actions.setStreamingMessage(null),
    actions.setLatestMessage(told('now', 'prince')),
  ];
  expect(after()).toBe('master');
  // undefined: the reply has no art, so the current art stays.
  expect(after(...comes)).toBeUndefined();
  expect(after(...comes, actions.setPicturesWaitingForText(null))).toBe('prince');
  expect(after(...comes, ...ends)).toBeUndefined();
  expect(after(...comes, ...ends, actions.setLocalStreaming(false))).toBe('prince');
});
