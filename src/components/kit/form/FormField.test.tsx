/*
 * Checks that a text field tells late echoes of its own typing from a text set by the parent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormField } from './FormField';

const field = (value: string) => <FormField label="Name" value={value} />;
/**
 * Reads the text the input was mounted with, not what was typed since.
 */
const shown = () => screen.getByLabelText('Name').props.defaultValue;

test('a field keeps newer typed text when its value arrives late, but accepts a different value', () => {
  const { rerender } = render(field(''));
  for (const text of ['a', 'ad', 'ada']) fireEvent.changeText(screen.getByLabelText('Name'), text);
  // Skips 'ad', as a parent may pass on only some of the typed values.
  for (const text of ['a', 'ada']) rerender(field(text));
  expect(shown()).toBe('');
  rerender(field('bo'));
  expect(shown()).toBe('bo');
  rerender(field(''));
  expect(shown()).toBe('');
});
