/*
 * Tests how paid media are created: credit is reserved and a record stored, the given function
 * makes the file, and then the user is charged or refunded. Each case calls `begin` for a store of
 * its own with one user, and compares the record, the credit and the notices afterwards. The
 * foreground mode is run for four kinds of media; the cases below cover the background mode,
 * replacement and deletion during the work.
 */
import { imageModels, musicModels, speechModels, videoModels } from '../../world/generators';
import { openStore } from '../collections';
import { createLiveDocumentStore } from '../documents/documents';
import { createNoticeForReader } from '../notifications/notify';
import { createUserNameFields } from '../users/names';
import { createPaidMedia, createPaidMediaInBackground } from './paidMedia';

/**
 * The user has 1 free and 1 paid credit, 2 in all. The request is reduced to the one flag that
 * says whether the client's connection is gone.
 */
function begin({ isGone = false } = {}) {
  const store = openStore(null);
  const user = store.users.add({ uid: 'u', ...createUserNameFields('ada'), freeBalance: 1, paidBalance: 1 });
  const request = { raw: { socket: { destroyed: isGone } } };
  const call = { store, documents: createLiveDocumentStore(store), user, request } as unknown as Parameters<
    typeof createPaidMedia
  >[0];
  // Frames and events go into one list, so their order can be checked.
  const told: object[] = [];
  const out = {
    frame: (data: object) => void told.push(data),
    event: (name: string, data: object) => void told.push({ event: name, ...data }),
  };
  // Returns the balance and the reserved part, each as the sum of free and paid. It reads the user
  // from the store again, because the balance changes during a case.
  const credit = () => {
    const { freeBalance, paidBalance, reservedFreeBalance = 0, reservedPaidBalance = 0 } = store.users.need(user._id);
    return [Number(freeBalance) + Number(paidBalance), Number(reservedFreeBalance) + Number(reservedPaidBalance)];
  };
  const notices = () =>
    store.notifications
      .all()
      .map(notice => createNoticeForReader(store, notice, 'en'))
      .map(({ category, title, data }) => [category, title, data?.link]);
  return { store, call, told, out, credit, notices };
}

const broken = (word: string) => `This ${word} could not be created. You were not charged.`;
/**
 * A function, so that the rejected promise arises only when the work is started.
 */
const noInk = () => Promise.reject(new Error('no ink'));

describe.each([
  ['picture', 'image', imageModels[0]!, 'imageGenUsageSnapshot', 'image-generation', '/creation/gallery'],
  ['film', 'video', videoModels[0]!, 'videoGenUsageSnapshot', 'video-generation', '/creation/video-gallery'],
  ['song', 'song', musicModels[0]!, 'musicGenUsageSnapshot', 'music-generation', '/creation/music-gallery'],
  ['speech', 'speech', speechModels[0]!, 'ttsUsageSnapshot', 'voice-generation', '/voices'],
] as const)('paid media (%s)', (kind, word, model, snapshot, category, page) => {
  const order = { kind, model, amount: 0.25, purposeType: 'test', source: { prompt: 'the sea' } };

  it('creates a record at once, streams its progress, and charges when it is complete', async () => {
    const { store, call, told, out, credit, notices } = begin();
    const keep = () => ({ trackId: 't' });
    const { media, kept } = await createPaidMedia(
      call,
      { ...order, keep },
      async ({ media, show }) => {
        expect(store.media.need(media._id)).toMatchObject({ streaming: true, status: 'generating' });
        // The price is only reserved during the work: the balance is still 2.
        expect(credit()).toEqual([2, 0.25]);
        show('media://draft');
        expect(store.media.need(media._id)).toMatchObject({ streaming: true, url: 'media://draft' });
        return { url: 'media://done', duration: 3 };
      },
      out,
    );
    // Pictures are reported as frames with the name in `type`, the other kinds as named events.
    const name = kind === 'picture' ? 'type' : 'event';
    expect(told).toEqual([
      { [name]: 'start', mediaId: media._id },
      { [name]: 'progress', draftUrl: 'media://draft' },
      { [name]: 'complete', mediaId: media._id, url: 'media://done', trackId: 't' },
    ]);
    // What `keep` returns comes back to the caller and is also merged into the `complete` event.
    expect(kept).toEqual({ trackId: 't' });
    expect(store.media.need(media._id)).toMatchObject({
      url: 'media://done',
      duration: 3,
      streaming: false,
      status: 'completed',
      [snapshot]: { prompt: 'the sea', model: { name: model.name }, totalCost: 0.25 },
    });
    // 2 − 0.25 = 1.75, and nothing stays reserved. There is no notice, because the client is still
    // connected.
    expect([credit(), notices()]).toEqual([[1.75, 0], []]);
  });

  it('stores the error and refunds the user if the generation fails', async () => {
    const { store, call, credit, notices } = begin();
    await expect(createPaidMedia(call, order, noInk)).rejects.toThrow('no ink');
    // The failed record stays. Its message is the general one for users, while the caller gets the
    // actual error.
    expect(store.media.all()).toMatchObject([{ streaming: false, failed: true, error: broken(word) }]);
    expect([credit(), notices()]).toEqual([[2, 0], []]);
  });

  it('notifies the user if the client has disconnected', async () => {
    const { call, notices } = begin({ isGone: true });
    const { media } = await createPaidMedia(call, order, async () => ({ url: 'media://done' }));
    expect(notices()).toEqual([[category, `Your ${word} is ready`, `${page}?openMediaId=${media._id}`]]);
  });
});

const video = { kind: 'film', amount: 0.25, purposeType: 'test' } as const;

it('answers at once in the background mode, and notifies the user of success or failure', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { store, call, notices, credit } = begin();
  // There is no `await`: both calls return their records while the work is still to be done.
  const [made, lost] = [
    createPaidMediaInBackground(call, video, async () => ({ url: 'media://done' })),
    createPaidMediaInBackground(call, video, noInk),
  ];
  expect([made, lost].map(({ streaming }) => streaming)).toEqual([true, true]);
  // Lets the pending promise callbacks run, after which both jobs have ended.
  await new Promise(setImmediate);
  expect([made, lost].map(({ _id }) => store.media.need(_id).status)).toEqual(['completed', 'failed']);
  // Sets, because the order of the two notices doesn't matter.
  expect(new Set(notices().map(([, title]) => title))).toEqual(
    new Set(['Your video is ready', 'Your video could not be created']),
  );
  // Two jobs reserved 0.25 each, but only the successful one is charged.
  expect(credit()).toEqual([1.75, 0]);
  // No caller waits for the background work, so its one failure goes to the log.
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

it('stores nothing for users who can’t pay', () => {
  const { store, call } = begin();
  // The error is thrown at once and not through a promise, hence the wrapping function. The price
  // of 7 exceeds the credit of 2.
  expect(() =>
    createPaidMediaInBackground(call, { ...video, amount: 7 }, async () => ({ url: 'media://done' })),
  ).toThrow('credit');
  expect(store.media.size).toBe(0);
});

it('keeps the old file if replacing it fails', async () => {
  const { store, call } = begin();
  const replaces = store.media.add({ type: 'image', url: 'media://old', description: 'The sea.' });
  const order = { kind: 'picture', amount: 0.25, purposeType: 'test', replaces } as const;
  await expect(createPaidMedia(call, order, noInk)).rejects.toThrow('no ink');
  // After a failure the replaced record is exactly as before. Success keeps its `_id` and
  // description and changes the address.
  expect(store.media.all()).toEqual([replaces]);
  await createPaidMedia(call, order, async () => ({ url: 'media://new' }));
  expect(store.media.all()).toMatchObject([{ _id: replaces._id, url: 'media://new', description: 'The sea.' }]);
});

// `left` is the balance afterwards: 2 − 0.1 = 1.9 if the user has had a preview, otherwise the
// full 2.
it.each([
  ['preview', 1.9],
  ['progress', 2],
])('charges for a song that is deleted after a "%s" event only if there was a preview', async (event, left) => {
  const { store, call, out, credit } = begin();
  const order = { kind: 'song', model: musicModels[0]!, amount: 0.1, purposeType: 'music-generation' } as const;
  const making = createPaidMedia(
    call,
    order,
    async ({ media, tell }) => {
      tell(event);
      // Deletes the record while the song is being made, so the call ends with a 404 although a
      // file is returned.
      store.media.remove(media._id);
      return { url: 'media://uploads/tracks/a.mp3' };
    },
    out,
  );
  await expect(making).rejects.toMatchObject({ status: 404 });
  expect(credit()).toEqual([left, 0]);
});
