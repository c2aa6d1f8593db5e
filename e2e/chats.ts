import type { Locator, Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { ChatInfo } from '../src/types/chat';
import type { ChatSettings } from '../src/types/chatSettings';
import type { Message } from '../src/types/message';
import { createSampleId } from '../world/ids';
import { expect } from './fixtures';
import { playUndisturbed, signIn } from './people';

export async function openChat(page: Page, server: TestServer, { story = 'ferrywoman', messages = 0 } = {}) {
  const { token } = await signIn(page, server, 'reader');
  await playUndisturbed(page);
  const request = async <T>(path: string, body?: object): Promise<T> =>
    (await server.call(path, { body, token })).body.data;
  const { _id } = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', story) });
  await request(`chats/${_id}/start`, { personaName: 'Mira' });
  if (messages) await server.call('/control/story', { body: { chatId: _id, messages } });
  await page.goto(`/chats/${_id}`);
  const field = page.getByRole('textbox', { name: 'Message' });
  await expect(field).toBeVisible();
  const getSavedMessages = async () =>
    (await request<{ data: Message[] }>(`chats/${_id}/messages?page=1&pageSize=50`)).data.toReversed();
  return {
    chatId: _id,
    token,
    field,
    saved: getSavedMessages,
    set: (settings: ChatSettings) => server.call(`chats/${_id}`, { method: 'PUT', body: { settings }, token }),
    /** Replaces the text of the story's opening, which images and videos are generated from. */
    async retell(content: string) {
      const [{ _id: messageId, choices } = { _id: '', choices: [] }] = await getSavedMessages();
      const path = `chats/${_id}/messages/${messageId}/choices/${choices[0]?._id}`;
      await server.call(path, { method: 'PUT', body: { content }, token });
    },
    settings: async () => (await request<ChatInfo>(`chats/${_id}`)).settings,
    story: async () =>
      (await getSavedMessages()).map(
        ({ role, choices }) => `${role}${choices.every(({ content }) => content) ? choices.length : '?'}`,
      ),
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

/** Scrolling the chat settings folds their banner, which moves the control, so an immediate click could miss it. */
export async function scrollSettingsAndClick(control: Locator) {
  await control.scrollIntoViewIfNeeded();
  await expect(control.page().getByRole('button', { name: 'Follow' })).toBeHidden();
  await control.click();
}

/** Lets the next matching calls fail, wait or lose their connection. */
export const fault = (server: TestServer, path: string, what: object) =>
  server.call('/control/faults', { body: { path, ...what } });

export const mend = (server: TestServer) => server.call('/control/faults', { method: 'DELETE' });

/** The number of failures is unlimited, because an open chat also sends regular requests. */
export async function whileFailing(server: TestServer, path: string, what: object, work: () => Promise<unknown>) {
  await fault(server, path, { times: 1000, ...what });
  await work();
  await mend(server);
}

/** The first time, stopping needs a confirmation, because a stopped reply also costs credits. */
export async function stop(page: Page, isFirst = false) {
  await page.getByRole('button', { name: 'Stop generating' }).click();
  if (isFirst) await page.getByRole('button', { name: 'Stop', exact: true }).click();
}
