import '@/config/i18n';
import { router, usePathname } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { SCREENS } from '@/constants/screens';
import { ScreenStack } from './ScreenStack';

const Page = () => <Text>{usePathname()}</Text>;

function open(initialUrl: string) {
  const pages = SCREENS.map(({ name }) => [name === '(tabs)' ? '(tabs)/index' : name, Page]);
  return renderRouter({ _layout: ScreenStack, ...Object.fromEntries(pages) }, { initialUrl });
}

test.each([
  ['/account/setting', '/'],
  ['/storylines/7/codex', '/storylines/7/edit'],
  ['/storylines/7/functions', '/storylines/7/edit'],
])('opened by a link, %s leads back to %s', (from, to) => {
  const page = open(from);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(page.getPathname()).toBe(to);
});

test('with a page below it, a sub-editor leads back to that page', () => {
  const page = open('/');
  act(() => router.push('/storylines/7/codex'));
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);
  expect(page.getPathname()).toBe('/');
});

test('the video gallery opens anew each time, also from itself', () => {
  const page = open('/');
  for (let i = 0; i < 2; i++) act(() => router.navigate('/creation/video-gallery'));
  act(() => router.back());
  expect(page.getPathname()).toBe('/creation/video-gallery');
});

test.each(['/blog', '/blog/2026/spring'])('%s opens the blog', address => {
  open(address);
  expect(screen.getByText('Blog')).toBeTruthy();
});

test('the page about the sister edition calls it by its own name', () => {
  open('/account/importFromNuvo');
  expect(screen.getByText(/VELMORA NUVO/)).toBeTruthy();
});
