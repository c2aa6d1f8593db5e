/*
 * Arranges the character, check-in and credits cards in one of three ways, depending on the layout
 * and the window width. Without a user the character card is left out and the other two take its
 * room.
 */
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CreditsInfo } from '@/components/wallet/CreditsInfo';
import { DailyCheckin } from '@/components/wallet/DailyCheckin';
import { useAppSelector } from '@/redux/store';
import { DefaultCharacter } from './DefaultCharacter';

const THREE_COLUMNS_FROM = 1440;

export function PersonaCheckInAndCreditCards() {
  const { isDesktopLayout, isWideLayout, windowWidth } = useLayoutContext();
  const hasUser = useAppSelector(state => state.auth.user !== null);
  // A desktop layout of 1440 gets one row; at 1439 it falls to two rows, with the character above
  // the other cards. Windows that are neither desktop nor wide get a single stack.
  const isOneRow = isDesktopLayout && windowWidth >= THREE_COLUMNS_FROM;
  const isTwoRows = !isOneRow && (isDesktopLayout || isWideLayout);
  return (
    <View style={isOneRow ? styles.row : styles.stack}>
      {hasUser && (
        <View style={isOneRow && styles.cell}>
          <DefaultCharacter stretch={isOneRow} isWide={isTwoRows} />
        </View>
      )}
      <View style={isTwoRows ? styles.row : isOneRow ? styles.both : styles.stack}>
        <View style={(isOneRow || isTwoRows) && styles.cell}>
          <DailyCheckin columns={isTwoRows ? 4 : undefined} />
        </View>
        <View style={(isOneRow || isTwoRows) && styles.cell}>
          <CreditsInfo />
        </View>
      </View>
    </View>
  );
}

/**
 * `both` holds two cards, so it takes two shares of the row against one for the character.
 */
const styles = StyleSheet.create({
  stack: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  cell: { flex: 1 },
  both: { flex: 2, flexDirection: 'row', gap: 16 },
});
