import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, type ImageProps } from 'expo-image';
import { Provider } from 'react-redux';
import { setLowDataMode } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { CustomMarkdown } from './CustomMarkdown';

jest.mock('@/helpers/net/api', () => ({ api: {} }));
jest.mock('expo-image', () => ({ Image: jest.fn(() => null) }));

function show(text: string) {
  jest.mocked(Image).mockClear();
  render(
    <Provider store={store}>
      <CustomMarkdown>{text}</CustomMarkdown>
    </Provider>,
  );
}
/** The properties of the picture that was drawn last. */
const picture = () => jest.mocked(Image).mock.lastCall?.[0] as unknown as Required<ImageProps> | undefined;
const load = (width: number, height: number) =>
  act(() => picture()!.onLoad({ source: { width, height } } as Parameters<ImageProps['onLoad'] & object>[0]));
const frame = () => {
  const [, width, ratio] = /"width":([^,]+),"aspectRatio":([\d.]+)/.exec(JSON.stringify(screen.toJSON())) ?? [];
  return width && [JSON.parse(width), Number(ratio)];
};

it('stands as a square until its shape is known, and remembers it', () => {
  show('![](https://m/a.png)');
  const [width] = frame()!;
  expect(frame()).toEqual([width, 1]);
  load(800, 400);
  expect(frame()).toEqual([width, 2]);
  show('Again ![](https://m/a.png)');
  expect(frame()).toEqual([width, 2]);
});

it.each([
  ['<img src="https://m/b.png" width="200" height="100">', [200, 2]],
  ['<img src="https://m/c.png" style="max-width:150px; width: 300px">', [150, 1]],
  ['<img src="https://m/d.png">', ['100%', 1]],
])('has the size that its author gave it: %s', (text, size) => {
  show(text);
  expect(frame()).toEqual(size);
});

it('leaves when it can not be loaded, and is not asked for again', () => {
  show('![](https://m/lost.png)');
  act(() => picture()!.onError({ error: '404' }));
  expect(frame()).toBeUndefined();
  show('Elsewhere <img src="https://m/lost.png">');
  expect(picture()).toBeUndefined();
});

it('moves only when asked to where data is dear', () => {
  store.dispatch(setLowDataMode(true));
  show('![a cat](https://m/cat.GIF?1)');
  expect(picture()!.autoplay).toBe(false);
  fireEvent.press(screen.getByText('▶ GIF'));
  expect(picture()!.autoplay).toBe(true);
  expect(screen.queryByText('▶ GIF')).toBeNull();
});
