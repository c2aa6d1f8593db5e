/*
 * Tests the default chat settings with the real Redux store and settings writer; the network and
 * the error display are mocked. A PUT lands in `mockPuts` and stays open until the test calls
 * `answer` or `refuse`, so the state can be checked before, during and after a save. GET requests
 * return `mockStored`, the settings as the server has them. The store and the writer live on
 * between tests, and `beforeEach` clears only the mocked server.
 */
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { DefaultChatSettings, UserProfile } from '@/types/user';
import {
  changeDefaultChatSettings,
  changeDefaultNarratorVoice,
  flushDefaultChatSettings,
  resetDefaultChatSettings,
  seedSettings,
} from './defaultChatSettings';

interface Put {
  body: DefaultChatSettings | null;
  answer: (defaults?: DefaultChatSettings) => Promise<void>;
  refuse: () => Promise<void>;
}
/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockPuts: Put[] = [];
let mockStored: DefaultChatSettings | undefined;
/**
 * `setImmediate` fires after the queued promise callbacks, so the code under test has moved on to
 * its next wait by then.
 */
const mockSettle = () => new Promise<void>(resolve => setImmediate(resolve));

jest.mock('@/services/requestErrors', () => ({ showRequestError: () => {} }));
jest.mock('@/helpers/net/api', () => ({
  api: {
    get: async () => ({ data: { _id: 'ada', defaultChatSettings: mockStored } }),
    put: (_path: string, { defaultChatSettings: body }: { defaultChatSettings: DefaultChatSettings | null }) =>
      new Promise((resolve, reject) => {
        const then = async (run: () => void) => {
          run();
          await mockSettle();
        };
        mockPuts.push({
          body,
          answer: defaultChatSettings => then(() => resolve({ data: { _id: 'ada', defaultChatSettings } })),
          refuse: () => then(() => reject({ status: 400, message: 'No' })),
        });
      }),
  },
}));

const signIn = (_id: string, defaultChatSettings?: DefaultChatSettings) =>
  store.dispatch(setCurrentUser({ _id, defaultChatSettings } as UserProfile));
const defaults = () => store.getState().auth.user?.defaultChatSettings;
const sent = async () => {
  // Not awaited, because the flush ends only once the PUT is answered, and the test does that
  // later.
  void flushDefaultChatSettings();
  await mockSettle();
  return mockPuts.at(-1)!;
};

beforeEach(() => {
  mockPuts.length = 0;
  mockStored = undefined;
});

it('adds stored settings to the defaults, ignoring empty values', () => {
  for (const nothing of [undefined, null, {}]) expect(seedSettings(nothing)).toEqual(BASE_DEFAULT_SETTINGS);
  // Changing one result must not change the shared defaults, so the next call still has to return
  // an empty list.
  seedSettings().enabledTools!.push('dice');
  expect(seedSettings().enabledTools).toEqual([]);
  // The undefined temperature falls back to the default. Null is kept as a value, so the
  // comparison also relies on the default `reasoningEffort` being null.
  const stored = { reasoningEffort: null, temperature: undefined, enabledTools: ['dice'], userPrompt: 'Be kind.' };
  expect(seedSettings(stored)).toEqual({ ...BASE_DEFAULT_SETTINGS, enabledTools: ['dice'], userPrompt: 'Be kind.' });
});

it('sends all settings merged with another tab’s changes, but other fields only if changed', async () => {
  signIn('ada', { _llmId: 'm', settings: { perspective: '1st' } });
  // The store doesn't know about the dice tool yet. The save has to combine it with the local
  // change, giving '1st', 'high' and ['dice'] in one body, while the unchanged `_llmId` is left
  // out.
  mockStored = { settings: { perspective: '1st', enabledTools: ['dice'] } };
  void changeDefaultChatSettings({ settings: { temperature: 'high' } });
  const settings = { ...BASE_DEFAULT_SETTINGS, perspective: '1st', temperature: 'high' };
  expect(defaults()).toEqual({ _llmId: 'm', settings });
  const put = await sent();
  expect(put.body).toEqual({ settings: { ...settings, enabledTools: ['dice'] } });
  await put.answer({ _llmId: 'm', settings: put.body?.settings });

  const isSaved = changeDefaultChatSettings({ overrideCreatorSettings: true });
  const next = await sent();
  expect(next.body).toEqual({ overrideCreatorSettings: true });
  // Status 400 is a response, so it counts as a refusal and the change is undone instead of
  // retried.
  await next.refuse();
  expect(await isSaved).toBe(false);
  expect(defaults()?.overrideCreatorSettings).toBeUndefined();
});

it('shows a new narrator voice at once, and the previous one if the server rejects it', async () => {
  signIn('ada');
  const isSaved = changeDefaultNarratorVoice({ _id: 'v', name: 'Vera' });
  expect(store.getState().auth.user?.defaultNarratorVoice?.name).toBe('Vera');
  const put = await sent();
  expect(put.body).toEqual({ _narratorTTSVoiceId: 'v' });
  await put.refuse();
  expect(await isSaved).toBe(false);
  expect(store.getState().auth.user?.defaultNarratorVoice).toBeNull();
});

it('resets the settings after a running save, and sends later changes after the reset', async () => {
  signIn('ada');
  void changeDefaultChatSettings({ settings: { temperature: 'high' } });
  const running = await sent();
  const isReset = resetDefaultChatSettings();
  // The reset shows at once, although its request still has to wait for the running save.
  expect(seedSettings(defaults()?.settings).temperature).toBe('medium');
  await mockSettle();
  expect(mockPuts).toHaveLength(1);
  await running.answer({ settings: running.body?.settings });
  expect(mockPuts.at(-1)?.body).toBeNull();
  void changeDefaultChatSettings({ settings: { temperature: 'low' } });
  void flushDefaultChatSettings();
  await mockSettle();
  // The new change is held back while the reset is unanswered; otherwise the reset could erase it
  // on the server.
  expect(mockPuts).toHaveLength(2);
  await mockPuts[1]!.answer();
  expect(await isReset).toBe(true);
  expect(mockPuts.at(-1)?.body?.settings).toEqual({ ...BASE_DEFAULT_SETTINGS, temperature: 'low' });
  await mockPuts.at(-1)!.answer({ settings: mockPuts.at(-1)!.body?.settings });
  expect(defaults()?.settings?.temperature).toBe('low');
});

it('doesn’t apply unsaved settings to the next user', async () => {
  signIn('ada');
  void changeDefaultChatSettings({ settings: { temperature: 'high' } });
  // The sign-in drops the change made for ada. Neither that nor the flush below may put 'high'
  // into bea's profile.
  signIn('bea', { settings: { temperature: 'low' } });
  await sent();
  expect(defaults()).toEqual({ settings: { temperature: 'low' } });
});
