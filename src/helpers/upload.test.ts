/*
 * Tests which images are converted before an upload, which width they are scaled to, and how a
 * batch of uploads is run. The batch tests replace the real transfer with promises that they
 * settle by hand. setUp records which files were started and cancelled, and a test ends a transfer
 * through the entry under its file name. That entry exists only once the batch has started the
 * file, so the tests await settle before they use it.
 */
import { imageKindToNormalize, scaledWidth } from './images';
import { processBatch } from './uploadBatch';
import type { UploadFile } from './uploadFile';

jest.mock('expo-image-manipulator', () => ({ SaveFormat: {} }));
jest.mock('./normalizeImage', () => ({ normalizeImageForUpload: async (file: UploadFile) => file }));

// A full MIME type wins over the file name, so the PNG named a.jpg is left alone. The bare type
// "image" says too little, so the extension in the address decides, whatever its case or query.
it.each<[UploadFile, string | undefined]>([
  [{ mimeType: 'image/HEIF' }, 'heic'],
  [{ mimeType: 'image/png', fileName: 'a.jpg' }, undefined],
  [{ type: 'image/jpg' }, 'jpeg'],
  [{ type: 'image', uri: 'file:///a/IMG.HEIC?x=1' }, 'heic'],
  [{ name: 'b.JPEG' }, 'jpeg'],
  [{ mimeType: 'video/mp4', name: 'c.mp4' }, undefined],
])('knows what to write anew: %j', (file, kind) => {
  expect(imageKindToNormalize(file)).toBe(kind);
});

it.each([
  [4000, 3000, 2000],
  [1500, 2100, 2000],
  [2000, 2000, undefined],
  [1000, 9000, undefined],
  [undefined, undefined, undefined],
  [0, 3000, undefined],
])('scales %s by %s to the width %s', (width, height, expected) => {
  expect(scaledWidth({ width, height })).toBe(expected);
});

/** A batch whose transfers end when the test says so. */
function setUp() {
  const started: string[] = [];
  const cancelled: string[] = [];
  const transfers: Record<string, { tell(percentage: number): void; finish(url?: string): void; fail(): void }> = {};
  const upload = processBatch(async (file, onProgress) => {
    const name = file.fileName!;
    started.push(name);
    const promise = new Promise<string>((resolve, reject) => {
      transfers[name] = {
        tell: percentage => onProgress({ loaded: 0, total: 0, percentage }),
        finish: (url = `https://media/${name}`) => resolve(url),
        fail: () => reject(new Error(`${name} failed`)),
      };
    }).then(url => ({ tempPath: `temp/${name}`, uniqueId: name, url, success: true as const }));
    return { promise, cancel: () => cancelled.push(name) };
  });
  // The timer fires only after the queued promise callbacks have run, so the batch has had its
  // chance to react to the last event.
  const settle = () => new Promise(resolve => setTimeout(resolve));
  return { upload, started, cancelled, transfers, settle };
}

const files = (...names: string[]) =>
  names.map(fileName => ({ uri: `file:///${fileName}`, mimeType: 'video/mp4', fileName }));

it('keeps a few files under way, tells their progress and gives the results in order', async () => {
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
  // The failure of b frees one of the two places. The third file came without a name, so it gets
  // one from its index.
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
  // Half of one file out of three: 0.5 / 3 = 1/6.
  expect(overall[0]).toBeCloseTo(1 / 6);
  // This equals (1 + 0.5 + 0) / 3: a is complete, b keeps the half it had reached, and file_2 adds
  // nothing.
  expect(overall.at(-1)).toBe(0.5);
});

it('gives up at the first failure: what is under way is cancelled and nothing else begins', async () => {
  const { upload, started, cancelled, transfers, settle } = setUp();
  const failed: number[] = [];
  const batch = upload(files('a', 'b', 'c'), null, 'videos', {
    concurrent: 2,
    onFileError: index => failed.push(index),
  });
  await settle();
  transfers.b!.fail();
  await expect(batch).rejects.toThrow('b failed');
  // A transfer that fails after the batch was rejected is still reported to onFileError, hence the
  // 0 after the 1 below.
  transfers.a!.fail();
  await settle();
  expect([started, cancelled, failed]).toEqual([
    ['a', 'b'],
    ['a', 'b'],
    [1, 0],
  ]);
});

it('has nothing to do for no files', async () => {
  const onProgress = jest.fn();
  expect(await setUp().upload([], onProgress, 'gallery')).toMatchObject({ success: true, results: [] });
  expect(onProgress).not.toHaveBeenCalled();
});
