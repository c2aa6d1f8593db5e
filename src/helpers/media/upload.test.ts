/*
 * Tests the batch uploader with uploads that the test finishes or fails by hand, so that their
 * order is fixed, and the upload to a signed URL with a mocked file class. The batch tests look at
 * which uploads start, which are cancelled and what is reported; after each step they wait for
 * pending promises before they check.
 */
import { uploadToGCS } from './upload';
import { createBatchUploader } from './uploadBatch';
import type { UploadFile } from './uploadFile';

/**
 * The mocked upload returns this same object each time, so a test changes the server's reply by
 * changing its fields.
 */
const mockReply = { status: 200, body: '' };
jest.mock('expo-file-system', () => ({
  File: class {
    upload = async () => mockReply;
  },
}));
jest.mock('../net/api', () => ({}));
jest.mock('./images', () => ({}));
jest.mock('./normalizeImage', () => ({ normalizeImageForUpload: async (file: UploadFile) => file }));

/**
 * Each call builds a separate uploader with its own records, so the tests share no state.
 */
function setUp() {
  const started: string[] = [];
  const cancelled: string[] = [];
  const transfers: Record<string, { tell(percentage: number): void; finish(url?: string): void; fail(): void }> = {};
  const upload = createBatchUploader(async (file, onProgress) => {
    const name = file.fileName!;
    started.push(name);
    const promise = new Promise<string>((resolve, reject) => {
      transfers[name] = {
        tell: percentage => onProgress({ loaded: 0, total: 0, percentage }),
        finish: (url = `https://media/${name}`) => resolve(url),
        fail: () => reject(new Error(`${name} failed`)),
      };
    }).then(url => ({ tempPath: `temp/${name}`, uniqueId: name, url, success: true as const }));
    // Cancelling is only recorded and does not reject the promise; a test must call `fail` itself,
    // as a real aborted upload would.
    return { promise, cancel: () => cancelled.push(name) };
  });
  // A timer fires after all promise steps that are already queued.
  const settle = () => new Promise(resolve => setTimeout(resolve));
  return { upload, started, cancelled, transfers, settle };
}

const files = (...names: string[]) =>
  names.map(fileName => ({ uri: `file:///${fileName}`, mimeType: 'video/mp4', fileName }));

it('limits concurrent uploads, reports progress and returns the results in order', async () => {
  const { upload, started, transfers, settle } = setUp();
  const overall: number[] = [];
  const batch = upload([...files('a', 'b'), { uri: 'blob:1' }], progress => overall.push(progress.overall), 'videos', {
    concurrent: 2,
    continueOnError: true,
  });
  await settle();
  expect(started).toEqual(['a', 'b']);
  transfers.b!.tell(50);
  transfers.b!.fail();
  await settle();
  // The failure of b frees a slot for the third file, which has no name and is therefore called by
  // its index.
  expect(started).toEqual(['a', 'b', 'file_2']);
  transfers.file_2!.finish('blob:1');
  transfers.a!.finish();
  expect(await batch).toMatchObject({
    success: false,
    summary: { total: 3, succeeded: 1, failed: 2 },
    results: [
      { success: true, tempPath: 'temp/a', index: 0, file: { name: 'a', size: 0, type: 'video/mp4' } },
      { success: false, error: 'b failed', index: 1 },
      {
        success: false,
        error: 'Upload failed - invalid URL returned: blob:1',
        file: { name: 'file_2', type: 'unknown' },
      },
    ],
  });
  // One file of three at 50 percent: 50 / 3 / 100 = 1/6.
  expect(overall[0]).toBeCloseTo(1 / 6);
  // A failed file keeps its last percentage: (100 + 50 + 0) / 3 / 100 = 0.5.
  expect(overall.at(-1)).toBe(0.5);
});

it('stops at the first failure: cancels running uploads and starts no others', async () => {
  const { upload, started, cancelled, transfers, settle } = setUp();
  const failed: number[] = [];
  const batch = upload(files('a', 'b', 'c'), null, 'videos', {
    concurrent: 2,
    onFileError: index => failed.push(index),
  });
  await settle();
  transfers.b!.fail();
  await expect(batch).rejects.toThrow('b failed');
  transfers.a!.fail();
  await settle();
  // The failure of b cancels both registered uploads. When a then fails too, its error is
  // reported, but nothing is cancelled a second time.
  expect([started, cancelled, failed]).toEqual([
    ['a', 'b'],
    ['a', 'b'],
    [1, 0],
  ]);
});

// No worker runs for an empty list, so the division by the number of files never happens.
it('succeeds without progress events for an empty list of files', async () => {
  const onProgress = jest.fn();
  expect(await setUp().upload([], onProgress, 'gallery')).toMatchObject({ success: true, results: [] });
  expect(onProgress).not.toHaveBeenCalled();
});

it('returns the URL of an uploaded file without its signature, or rejects with the server’s reason', async () => {
  const file = { uri: 'file:///a.mp4', type: 'video/mp4' };
  const send = () => uploadToGCS(file, 'https://media/a.mp4?signature=secret').upload;
  expect(await send()).toEqual({ success: true, status: 200, url: 'https://media/a.mp4' });
  Object.assign(mockReply, { status: 403, body: 'expired' });
  await expect(send()).rejects.toThrow('Upload failed with status 403: expired');
});
