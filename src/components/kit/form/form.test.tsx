/*
 * Checks the form fields as a user meets them: when errors appear, how a form clears its fields,
 * how typed numbers are cleaned and limited, and which text survives a late re-render. `Form` and
 * `Limit` are small parents that hold the state, while `type` and `leave` play the user's part.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import { EditInput } from './EditInput';
import { FormField } from './FormField';
import { NumberInput } from './NumberInput';
import { cleanTypedNumber } from './numbers';
import { useFormFields } from './useFormFields';

// Lets `leave` run the delayed work after a blur without real waiting.
jest.useFakeTimers();

type Names = { first: string; last: string };
/**
 * An empty first name fails both of the first two checks, so their order matters for which message
 * comes first.
 */
const CHECKS: readonly FormFieldCheck<Names>[] = [
  ['first', form => !form.first, 'No first name'],
  ['first', form => form.first.length < 3, 'First name too short'],
  ['last', form => !form.last, 'No last name'],
];

/**
 * The two EditInputs stand in for buttons: typing anything into "Send" runs the checks on the
 * whole form, and into "Clear" empties both values.
 */
function Form() {
  const form = useFormFields<Names>({ first: '', last: '' }, CHECKS);
  return (
    <>
      <FormField {...form.field('first')} label="First" />
      <FormField {...form.field('last')} label="Last" />
      <EditInput title="Send" value="" onChangeText={() => form.passes(form.values, CHECKS)} />
      <EditInput title="Clear" value="" onChangeText={() => form.set({ first: '', last: '' })} />
    </>
  );
}
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The clock moves inside `act` so that resulting state updates are applied before the next
 * expectation.
 */
const leave = (label: string) => {
  fireEvent(screen.getByLabelText(label), 'blur');
  act(() => jest.advanceTimersByTime(300));
};

test('a field shows its error when it loses focus, and all fields do when the form is submitted', () => {
  render(<Form />);
  // Leaving a field that is still empty and untouched must not show an error.
  leave('First');
  expect(screen.queryByRole('alert')).toBeNull();
  type('First', 'Al');
  leave('First');
  expect(screen.getAllByRole('alert').map(alert => alert.props.children)).toEqual(['First name too short']);
  // "A" is still too short, but typing hides the message until the next blur or submit.
  type('First', 'A');
  expect(screen.queryByRole('alert')).toBeNull();
  // Submitting also shows the message of a field that was never visited. `getByRole` fails on
  // several matches, so just one of the two messages may be an alert.
  type('Send', 'x');
  expect(screen.getByText('No last name')).toBeVisible();
  expect(screen.getByRole('alert')).toHaveTextContent('First name too short');
});

test('a field becomes empty when the form clears it', () => {
  render(<Form />);
  type('First', 'Ada');
  type('Clear', 'x');
  expect(screen.getByLabelText('First').props.defaultValue).toBe('');
});

function Limit({ tell }: { tell: (value: number | null) => void }) {
  const [value, setValue] = useState<number | null>(500);
  const change = (next: number | null) => {
    setValue(next);
    tell(next);
  };
  return <NumberInput title="Limit" value={value} onChange={change} min={100} max={2000} />;
}

test('reports a number only within its range, and limits it to the range when the field loses focus', () => {
  const tell = jest.fn();
  render(<Limit tell={tell} />);
  // From 500, the empty text reports null. 7 and 70 lie below 100 and 7000 above 2000, so of the
  // rest only 700 is reported. Leaving the field then limits 7000 to 2000.
  for (const typed of ['', '7', '70', '700', '7000']) type('Limit', typed);
  expect(tell.mock.calls).toEqual([[null], [700]]);
  leave('Limit');
  expect(tell).toHaveBeenLastCalledWith(2000);
  expect(screen.getByLabelText('Limit').props.value).toBe('2000');
});

test.each([
  ['1,250.7 credits', { decimals: 0 }, '1250'],
  ['1,25', { decimals: 2 }, '1.25'],
  ['-12', { min: -99 }, '-12'],
  ['-12', {}, '12'],
  ['0.12345', { decimals: 2 }, '0.12'],
])('cleans up the typed number %s', (typed, range, text) => expect(cleanTypedNumber(typed, range)).toBe(text));

/** In a sheet, the parent returns the typed text as `value` with a delay. The field must keep its newer text. */
test('a field does not reset when the parent passes back the typed text late', () => {
  const field = (value: string) => <FormField label="Secret" value={value} />;
  const { rerender } = render(field(''));
  type('Secret', 'abc');
  rerender(field(''));
  rerender(field('abc'));
  // "abc" is what the user typed, so its late return must not be taken as a new text from the
  // parent.
  expect(screen.getByLabelText('Secret').props.defaultValue).toBe('');
  rerender(field(''));
  // "x" was never typed here, so the field has to take it over.
  rerender(field('x'));
  expect(screen.getByLabelText('Secret').props.defaultValue).toBe('x');
});
