/*
 * Checks which contact categories remain, and in what order their channels come, for four mixes of
 * community links and email address. Each category is flattened to one string: its key, then its
 * main channels, then its secondary ones.
 */
import { listContactCategories } from './contactChannels';

jest.mock('@/config/i18n', () => ({}));

/**
 * Returns the key itself, so the cases depend on no translations.
 */
const t = ((key: string) => key) as never;
const shown = (edition: Parameters<typeof listContactCategories>[1]) =>
  listContactCategories(t, edition).map(({ key, channels, secondaryChannels }) =>
    [key, ...[...channels, ...secondaryChannels].map(channel => channel.key)].join(' '),
  );

test.each([
  [false, 'a@b', ['questions email', 'technical email', 'feedback email', 'payment email']],
  [
    true,
    'a@b',
    ['questions discord reddit', 'technical discord reddit email', 'feedback discord reddit', 'payment email'],
  ],
  [true, '', ['questions discord reddit', 'technical discord reddit', 'feedback discord reddit']],
  [false, undefined, []],
])('with community links: %s and email address %j, the contact categories are %j', (socials, email, categories) => {
  expect(shown({ socials, email })).toEqual(categories);
});
