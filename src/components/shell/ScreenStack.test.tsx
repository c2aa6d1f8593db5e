/*
 * Runs `ScreenStack` in a test router to check where its back buttons lead, how pages pile up and
 * which titles appear. The pages are stubs that print their path, so the routes and headers come
 * from `SCREENS` and the stack itself.
 */
import '@/config/i18n';
import { router, usePathname } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { SCREENS } from '@/constants/screens';
import { ScreenStack } from './ScreenStack';

const Page = () => <Text>{usePathname()}</Text>;

/**
 * Registers a stub for each entry of `SCREENS`. The group `(tabs)` needs a page of its own to
 * answer `/`, hence `(tabs)/index`.
 */
function open(initialUrl: string) {
  const pages = SCREENS.map(({ name }) => [name === '(tabs)' ? '(tabs)/index' : name, Page]);
  return renderRouter({ _layout: ScreenStack, ...Object.fromEntries(pages) }, { initialUrl });
}

// Opened by a link, a page has nothing below it, so the button has to use its fallback, with the
// id 7 carried over from the address.
test.each([
  ['/account/setting', '/'],
  ['/storylines/7/codex', '/storylines/7/edit'],
  ['/storylines/7/functions', '/storylines/7/edit'],
])('the back button of %s leads to %s when the page was opened by a link', (from, to) => {
  const page = open(from);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(page.getPathname()).toBe(to);
});

test('the back button of a sub-editor leads to the previous page if there is one', () => {
  const page = open('/');
  act(() => router.push('/storylines/7/codex'));
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);
  expect(page.getPathname()).toBe('/');
});

// Navigating twice must leave two gallery pages, so that one step back still ends on the gallery
// and not on `/`.
test('opens a new video gallery page each time, even from the video gallery', () => {
  const page = open('/');
  for (let i = 0; i < 2; i++) act(() => router.navigate('/creation/video-gallery'));
  act(() => router.back());
  expect(page.getPathname()).toBe('/creation/video-gallery');
});

// The stub prints the path in lower case and the text match is exact, so `Blog` can only come from
// the header.
test.each(['/blog', '/blog/2026/spring'])('%s opens the blog', address => {
  open(address);
  expect(screen.getByText('Blog')).toBeTruthy();
});

test('the import page shows the name of the other edition', () => {
  open('/account/importFromNuvo');
  expect(screen.getByText(/VELMORA NUVO/)).toBeTruthy();
});
