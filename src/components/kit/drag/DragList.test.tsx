/*
 * Tests dragging by calling a row's responder handlers directly and moving a fake clock, then
 * checks which moves the list reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { ScrollView, Text } from 'react-native';
import { DragList } from './DragList';

// Texts come back as their keys, so a handle's label is the key followed by the row's name.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const ROW = 60;
const songs = ['a', 'b', 'c', 'd'].map(_id => ({ _id }));
const onMove = jest.fn();

/**
 * Builds an event for a single finger at height y and time at, with the touch history that React
 * Native's responder system normally supplies.
 */
const finger = (y: number, at: number) => ({
  nativeEvent: { touches: [{}], pageY: y },
  touchHistory: {
    touchBank: [
      {
        touchActive: true,
        startTimeStamp: 1,
        startPageX: 0,
        startPageY: 0,
        currentPageX: 0,
        currentPageY: y,
        currentTimeStamp: at,
        previousPageX: 0,
        previousPageY: 0,
        previousTimeStamp: 0,
      },
    ],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: at,
  },
});

beforeEach(() => {
  // Has to come before rendering, so that the timers of the rows are fake ones too.
  jest.useFakeTimers();
  onMove.mockClear();
  render(
    <DragList items={songs} rowHeight={ROW} nameOf={({ _id }) => _id} onMove={onMove}>
      {({ _id }) => <Text>{`song ${_id}`}</Text>}
    </DragList>,
  );
  // Nothing is laid out in tests, so the list's height would stay 0. The 600 pixels have space for
  // all four rows of 60.
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { height: 600 } } });
});

/**
 * The finger rests for restMs, moves by way pixels, stays there for a second and lets go.
 */
function touch(name: string, restMs: number, way: number) {
  // The text ignores touches, so they have to be sent to the row around it.
  let row = screen.getByText(`song ${name}`);
  while (!row.props.onResponderGrant) row = row.parent!;
  act(() => row.props.onResponderGrant(finger(0, 1)));
  act(() => jest.advanceTimersByTime(restMs));
  act(() => row.props.onResponderMove(finger(way, 1000)));
  act(() => jest.advanceTimersByTime(1000));
  act(() => row.props.onResponderRelease(finger(way, 3000)));
}

// The row's body needs a rest of 250 ms here: 300 is enough, 100 is not. Two row heights take row
// 0 to position 2. The second touch must leave the number of calls at 1.
test('a long press on a row starts dragging it, and a short touch does not', () => {
  touch('a', 300, 2 * ROW);
  expect(onMove.mock.calls).toEqual([[0, 2]]);
  touch('a', 100, 2 * ROW);
  expect(onMove).toHaveBeenCalledTimes(1);
});

// A decrement on the first row would lead to position -1, where there is no item, so only the
// increment is reported.
test('moves a row by accessibility actions, but not beyond the start of the list', () => {
  const handle = screen.getByLabelText(/: a$/);
  fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onMove.mock.calls).toEqual([[0, 1]]);
});
