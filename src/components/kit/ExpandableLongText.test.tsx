/*
 * Checks ExpandableLongText by reporting heights to it by hand, since no real layout takes place
 * in the test renderer.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ExpandableLongText } from './ExpandableLongText';

const lay = (height: number) =>
  fireEvent(screen.getByText('words').parent!, 'layout', { nativeEvent: { layout: { height } } });

test('collapses only long text, and lets the user expand and collapse it', () => {
  render(
    <ExpandableLongText>
      <Text>words</Text>
    </ExpandableLongText>,
  );
  // Above the collapsed height of 252 but within the spare 44 (limit 296), so no link may appear.
  lay(290);
  expect(screen.queryByText('common.showMore')).toBeNull();
  lay(1000);
  fireEvent.press(screen.getByText('common.showMore'));
  fireEvent.press(screen.getByText('common.showLess'));
  expect(screen.getByText('common.showMore')).toBeTruthy();
});
