import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/redux/store';
import { CustomMarkdown } from './CustomMarkdown';
import { Flow } from './Flow';

jest.mock('@/helpers/api', () => ({ api: {} }));
jest.mock('./Flow', () => ({ Flow: jest.fn(() => null) }));

const draw = (text: string, props?: Partial<ComponentProps<typeof CustomMarkdown>>) => (
  <Provider store={store}>
    <CustomMarkdown autoWrapDialogue applyTextColors style={{ marginTop: 4 }} {...props}>
      {text}
    </CustomMarkdown>
  </Provider>
);

it('draws only the newest paragraph of a growing text', () => {
  const text = 'One.\n\nTwo.\n\n- a\n- b\n\nThree "is" *here*, and so on';
  const { rerender } = render(draw(text.slice(0, 30)));
  for (let length = 31; length <= text.length; length++) {
    jest.mocked(Flow).mockClear();
    rerender(draw(text.slice(0, length)));
    expect(jest.mocked(Flow).mock.calls.length).toBeLessThan(2);
  }
});

it('draws nothing again when only the place in the narration moves on', () => {
  const { rerender } = render(
    draw('One.\n\nTwo.', { trackPlayerState: { state: 'playing', currentChunkText: 'Two.' } }),
  );
  jest.mocked(Flow).mockClear();
  rerender(draw('One.\n\nTwo.', { trackPlayerState: { state: 'paused', currentChunkText: 'Two.' } }));
  expect(Flow).not.toHaveBeenCalled();
});
