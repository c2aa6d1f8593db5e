/*
 * Lays the products out two to a shelf, with a plank picture under each pair, and passes the
 * pressed product to `onPick`.
 */
import plank from '@assets/vesk/renvi_shop_ui/plank.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import type { Product } from '@/types/wallet';
import { ArcaneCard } from './ArcaneCard';

export const StoreShelfPlankPicture = () => <Picture source={plank} contentFit="fill" style={styles.plank} />;

export function StoreProductShelves({
  products,
  onPick,
}: {
  products: readonly Product[];
  onPick: (product: Product) => void;
}) {
  const { t } = useTranslation();
  // The filter only counts the shelves, one for each even index, and the slices then take the
  // products. Five products keep indexes 0, 2 and 4, which gives slices 0–2, 2–4 and 4–6, the last
  // with a single card.
  const boards = products.filter((_, i) => i % 2 === 0).map((_, i) => products.slice(2 * i, 2 * i + 2));
  // Each slice starts at an existing index, so `pair[0]` is present. An empty list gives no
  // shelves.
  return boards.map(pair => (
    <View key={pair[0]!._id}>
      <View style={styles.pair}>
        {pair.map(product => (
          <ArcaneCard key={product._id} item={product} t={t} onPress={() => onPick(product)} />
        ))}
      </View>
      <StoreShelfPlankPicture />
    </View>
  ));
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'center', gap: 14, paddingHorizontal: 8 },
  plank: { width: '100%', height: 26 },
});
