import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { ChatInfo } from '../src/types/chat';
import type { ChatSettings } from '../src/types/chatSettings';
import type { Message } from '../src/types/message';
import { idOf } from '../world/ids';
import { expect } from './fixtures';
import { playUndisturbed, signIn } from './people';

/** Somebody with a chat of their own, open on the screen. */
export async function openChat(page: Page, server: TestServer, { story = 'ferrywoman', messages = 0 } = {}) {
  const { token } = await signIn(page, server, 'reader');
  await playUndisturbed(page);
  const ask = async <T>(path: string, body?: object): Promise<T> =>
    (await server.call(path, { body, token })).body.data;
  const { _id } = await ask<ChatInfo>('chats', { _storylineId: idOf('storyline', story) });
  await ask(`chats/${_id}/start`, { personaName: 'Mira' });
  if (messages) await server.call('/control/story', { body: { chatId: _id, messages } });
  await page.goto(`/chats/${_id}`);
  const field = page.getByRole('textbox', { name: 'Message' });
  await expect(field).toBeVisible();
  /** What the server has, oldest first. */
  const saved = async () =>
    (await ask<{ data: Message[] }>(`chats/${_id}/messages?page=1&pageSize=50`)).data.toReversed();
  return {
    chatId: _id,
    token,
    field,
    saved,
    set: (settings: ChatSettings) => server.call(`chats/${_id}`, { method: 'PUT', body: { settings }, token }),
    /** Puts other words in the place of the story's opening, for what is drawn and filmed of it. */
    async retell(content: string) {
      const [{ _id: messageId, choices } = { _id: '', choices: [] }] = await saved();
      const road = `chats/${_id}/messages/${messageId}/choices/${choices[0]?._id}`;
      await server.call(road, { method: 'PUT', body: { content }, token });
    },
    settings: async () => (await ask<ChatInfo>(`chats/${_id}`)).settings,
    /** The same in short: who speaks, and in how many versions. */
    story: async () =>
      (await saved()).map(
        ({ role, choices }) => `${role}${choices.every(({ content }) => content) ? choices.length : '?'}`,
      ),
    /** Looks at a throw, and goes back to the story. */
    async leaveDice() {
      const dice = page.getByRole('button', { name: 'Go on', exact: true });
      await expect(dice).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(dice).toBeHidden();
    },
    async say(text: string) {
      await field.fill(text);
      await page.getByRole('button', { name: 'Send message' }).click();
    },
  };
}

/** Has the next such calls fail, wait or break off. */
export const fault = (server: TestServer, path: string, what: object) =>
  server.call('/control/faults', { body: { path, ...what } });

/** All is well again. */
export const mend = (server: TestServer) => server.call('/control/faults', { method: 'DELETE' });

/**
 * Has such calls fail until `work` is done, however many there are: beside what a test waits for, an open chat tells the
 * server now and then that somebody is there.
 */
export async function whileFailing(server: TestServer, path: string, what: object, work: () => Promise<unknown>) {
  await fault(server, path, { times: 1000, ...what });
  await work();
  await mend(server);
}

/** The first time, a stop has to be meant: a stopped reply costs as well. */
export async function stop(page: Page, isFirst = false) {
  await page.getByRole('button', { name: 'Stop generating' }).click();
  if (isFirst) await page.getByRole('button', { name: 'Stop', exact: true }).click();
}
