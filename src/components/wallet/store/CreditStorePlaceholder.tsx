/*
 * Draws a sample store shelf with three credit packs above a plank, using fixed balances instead
 * of loaded products.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { veskGradients, veskShopSpotlight } from '@/constants/walletColours';
import { StoreShelfPlankPicture } from './StoreProductShelves';
import { getCreditPackPicture } from './storePictures';

/**
 * Chooses the pictures through the same lookup as the real cards. The numbers also serve as React
 * keys, so they must differ from one another.
 */
const SAMPLE_PACK_BALANCES = [10, 30, 100];

export const CreditStorePlaceholder = () => (
  <View>
    <LinearGradient colors={veskGradients.shopCubby} style={styles.window}>
      {SAMPLE_PACK_BALANCES.map(balance => (
        <View key={balance} style={[styles.pack, veskShopSpotlight as object]}>
          <Picture source={getCreditPackPicture(balance)} contentFit="contain" style={StyleSheet.absoluteFill} />
        </View>
      ))}
    </LinearGradient>
    <StoreShelfPlankPicture />
  </View>
);

/**
 * The pictures are absolutely positioned and add no height, so the square aspect ratio is what
 * gives each pack its size.
 */
const styles = StyleSheet.create({
  window: { flexDirection: 'row', marginHorizontal: 8, paddingHorizontal: 12, paddingTop: 10, borderRadius: 16 },
  pack: { flex: 1, aspectRatio: 1 },
});
