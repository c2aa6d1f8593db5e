/*
 * Checks how `CustomTabs` pairs panes with tabs when children are empty, the chosen index is out
 * of range or only one pane exists.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CustomTabs } from './CustomTabs';

/**
 * One tab per letter: "ac" gives the tabs a and c.
 */
const tabs = (labels: string) => labels.split('').map(label => ({ label }));
const pane = (text: string) => <Text>{`Pane ${text}`}</Text>;
/**
 * `getByText` throws unless exactly one element matches, so each call also proves that a single
 * pane is mounted.
 */
const shown = () => screen.getByText(/^Pane/).props.children;

it('matches panes to tabs when a pane is missing, and falls back to the first tab', () => {
  // The start index 5 is beyond the tabs, and the `false` child must not take up a place.
  const page = (labels: string, hasLast = true) => (
    <CustomTabs tabs={tabs(labels)} initialTab={5}>
      {pane('a')}
      {false}
      {hasLast && pane('c')}
    </CustomTabs>
  );
  const { rerender } = render(page('ac'));
  expect(shown()).toBe('Pane a');
  fireEvent.press(screen.getByRole('tab', { name: 'c' }));
  expect(shown()).toBe('Pane c');
  // Removes the selected tab together with its pane, so the selection has to fall back to a.
  rerender(page('a', false));
  expect(shown()).toBe('Pane a');
  expect(screen.getByRole('tab', { name: 'a', selected: true })).toBeTruthy();
});

it('shows a single pane under every tab', () => {
  render(<CustomTabs tabs={tabs('ab')}>{pane('x')}</CustomTabs>);
  fireEvent.press(screen.getByRole('tab', { name: 'b' }));
  expect(shown()).toBe('Pane x');
});
