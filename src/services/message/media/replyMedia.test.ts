/*
 * Table tests and one list test call the pure helpers with minimal snapshots and choices and
 * compare what they return. Nothing is mocked: the builders fill in an _id, and the current time
 * is passed as an argument.
 */
import type { MediaSnapshot, MessageChoice } from '@/types/message';
import { getAspectRatioOfPicture, listLightNovelPictures, listMediaDisplayModes } from './replyMedia';

const media = (more: Partial<MediaSnapshot>): MediaSnapshot => ({ _id: 'm', ...more });
const choice = (more: Partial<MessageChoice>): MessageChoice => ({ _id: 'c', ...more });

// '9:0' fits the ratio pattern but has a zero height, so it falls back to 16 / 9 just like text
// that doesn't fit.
test.each([
  [{ width: 600, height: 900 }, 2 / 3],
  [{ aspectRatio: ' 9 : 16 ' }, 9 / 16],
  [{ aspectRatio: '9:0' }, 16 / 9],
  [{ aspectRatio: 'wide' }, 16 / 9],
  [{}, 16 / 9],
])('a picture with %j has the aspect ratio %d', (size, ratio) =>
  expect(getAspectRatioOfPicture(media(size))).toBeCloseTo(ratio),
);

// The second row has a full picture without a url, which makes no mode available.
test.each<[Partial<MessageChoice>, string[], string]>([
  [{}, [], 'manga'],
  [{ mediaSnapshots: [media({ compositionType: 'full' })] }, [], 'manga'],
  [
    {
      mediaSnapshots: [
        media({ compositionType: 'full', url: 'a' }),
        media({ compositionType: 'background', url: 'b' }),
      ],
      videoScenes: [{ _id: 'v', status: 'completed' }],
    },
    ['default', 'lightnovel', 'video'],
    'video',
  ],
])('a reply with %j offers the display modes %j', (reply, modes, usual) =>
  expect(listMediaDisplayModes(choice(reply))).toEqual({ modes, usual }),
);

test('a pending picture is listed until it expires, unless this device is waiting for it', () => {
  // at(0) lies before the 1000 passed as the current time, so 'late' has expired. 'done' has the
  // same expiry but also a url, so it isn't pending.
  const at = (ms: number) => new Date(ms).toISOString();
  const pictures = [
    media({ _id: 'done', mediaType: 'light-novel', url: 'a', generationExpiry: at(0) }),
    media({ _id: 'late', mediaType: 'light-novel', streaming: true, generationExpiry: at(0) }),
    media({ _id: 'coming', mediaType: 'light-novel', streaming: true }),
    media({ _id: 'other', url: 'b' }),
  ];
  const ids = (isDrawing: boolean) =>
    listLightNovelPictures(choice({ mediaSnapshots: pictures }), isDrawing, 1000).map(({ _id }) => _id);
  expect(ids(false)).toEqual(['done', 'coming']);
  expect(ids(true)).toEqual(['done']);
});
