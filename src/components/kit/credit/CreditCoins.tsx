/*
 * Draws one or two credit icons that overlap; an empty list draws nothing, and entries after the
 * second are ignored.
 */
import { StyleSheet, View } from 'react-native';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { Picture } from '../Picture';

export function CreditCoins({ coins, size = 16 }: { coins: readonly ('free' | 'paid')[]; size?: number }) {
  if (!coins.length) return null;
  const [first, second] = coins;
  return (
    <View style={styles.row}>
      <Picture source={CREDIT_CURRENCY_ICONS[first!]} style={[styles.front, { width: size, height: size }]} />
      {second && (
        <Picture
          source={CREDIT_CURRENCY_ICONS[second]}
          style={{ width: size, height: size, marginLeft: -size * 0.4 }}
        />
      )}
    </View>
  );
}

/**
 * At size 16 the second icon slides 6.4 pixels under the first, which needs the zIndex because it
 * is drawn earlier.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  front: { zIndex: 1 },
});
