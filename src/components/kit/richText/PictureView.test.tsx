/*
 * Renders Markdown with a mocked `Image`, whose latest props reveal what would be loaded and let
 * the tests trigger `onLoad` and `onError` by hand. The frame size is read from the rendered tree.
 * Ratios, failures and permissions are remembered by address between renders, so a new test needs
 * addresses of its own.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, type ImageProps } from 'expo-image';
import { Provider } from 'react-redux';
import { MEDIA_URL } from '@/config/platform';
import { setLowDataMode } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { CustomMarkdown } from './CustomMarkdown';

jest.mock('@/helpers/net/api', () => ({ api: {} }));
jest.mock('expo-image', () => ({ Image: jest.fn(() => null) }));

const M = MEDIA_URL;

/**
 * Clearing the calls first lets `picture()` return undefined when the new text loads no image.
 */
function show(text: string) {
  jest.mocked(Image).mockClear();
  render(
    <Provider store={store}>
      <CustomMarkdown>{text}</CustomMarkdown>
    </Provider>,
  );
}
const picture = () => jest.mocked(Image).mock.lastCall?.[0] as unknown as Required<ImageProps> | undefined;
/**
 * Reports the size of a loaded file; `act` applies the resulting state change before the test goes
 * on.
 */
const load = (width: number, height: number) =>
  act(() => picture()!.onLoad({ source: { width, height } } as Parameters<ImageProps['onLoad'] & object>[0]));
const frame = () => {
  // Relies on `width` standing directly before `aspectRatio` in the frame's style. Without a frame
  // there is no match, and the result is undefined.
  const [, width, ratio] = /"width":([^,]+),"aspectRatio":([\d.]+)/.exec(JSON.stringify(screen.toJSON())) ?? [];
  return width && [JSON.parse(width), Number(ratio)];
};

// 800 by 400 gives a ratio of 2, which the second text must use at once, without another load
// event.
it('shows a square frame until the aspect ratio is known, and caches the ratio', () => {
  show(`![](${M}/a.png)`);
  const [width] = frame()!;
  expect(frame()).toEqual([width, 1]);
  load(800, 400);
  expect(frame()).toEqual([width, 2]);
  show(`Again ![](${M}/a.png)`);
  expect(frame()).toEqual([width, 2]);
});

// The width of 300px is capped by `max-width` at 150, and a picture without a size takes the full
// width.
it.each([
  [`<img src="${M}/b.png" width="200" height="100">`, [200, 2]],
  [`<img src="${M}/c.png" style="max-width:150px; width: 300px">`, [150, 1]],
  [`<img src="${M}/d.png">`, ['100%', 1]],
])('applies the picture size given in the HTML: %s', (text, size) => {
  show(text);
  expect(frame()).toEqual(size);
});

// The second text uses HTML instead of Markdown, so the failure must be remembered by address and
// not by notation.
it('removes a picture that cannot be loaded, and does not request it again', () => {
  show(`![](${M}/lost.png)`);
  act(() => picture()!.onError({ error: '404' }));
  expect(frame()).toBeUndefined();
  show(`Elsewhere <img src="${M}/lost.png">`);
  expect(picture()).toBeUndefined();
});

// The address also checks that GIFs are recognised in capitals and with a query.
it('plays a GIF only on request in low data mode', () => {
  store.dispatch(setLowDataMode(true));
  show(`![a cat](${M}/cat.GIF?1)`);
  expect(picture()!.autoplay).toBe(false);
  fireEvent.press(screen.getByText('▶ GIF'));
  expect(picture()!.autoplay).toBe(true);
  expect(screen.queryByText('▶ GIF')).toBeNull();
});

// Some addresses merely resemble our own: one continues the text of `MEDIA_URL`, one leaves its
// folder through `..`, and one puts a user name before the host. The label omits that user name,
// and shows the media type for a data URL.
it.each([
  ['![a map](https://stranger.example/a.png)', 'a map · stranger.example'],
  [`<img src="${M}.stranger.example/a.png">`, `${M.replace('http://', '').replace('/media', '')}`],
  [`![](${M}/../pay/1)`, `${M.replace('http://', '').replace('/media', '')}`],
  [`<div><img src="${M.replace('://', '://a@')}/a.gif"></div>`, M.replace('http://', '').replace('/media', '')],
  [
    '<video src="https://stranger.example/a.mp4" poster="https://other.example/b.png"></video>',
    'stranger.example · other.example',
  ],
  ['![](data:image/png;base64,AAAA)', 'image/png'],
])('loads external media only on request: %s', (text, label) => {
  show(text);
  expect(picture()).toBeUndefined();
  fireEvent.press(screen.getByLabelText(label));
  expect(picture()).toBeDefined();
  // Rendered anew, the same text shows its media directly, because the permission outlasts the
  // component.
  show(text);
  expect(screen.queryByLabelText(label)).toBeNull();
});
