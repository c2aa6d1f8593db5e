/*
 * Puts the shop screen together: hero, counter, header, checkout window and thank-you dialog. The
 * hero and the counter are built once as elements and then placed side by side on desktop, or one
 * above the other in a single scroll view elsewhere. `useCreditStore` supplies the products and
 * the count of thanked purchases, which changes the hero and opens the dialog. The checkout window
 * follows a store outside React, so it appears whenever that store holds a checkout.
 */
import wall from '@assets/vesk/renvi_shop_ui/wall.webp';
import { LinearGradient } from 'expo-linear-gradient';
import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { BalancePills } from '@/components/kit/credit/BalancePills';
import { IconButton } from '@/components/kit/IconButton';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { ScrolledHeaderBackground, useIsScrolledPast } from '@/components/kit/look/ScrolledHeaderBackground';
import { Picture } from '@/components/kit/Picture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { goBack } from '@/services/goBack';
import { reloadProfile } from '@/services/profile/profile';
import { creditPurchases } from '@/services/wallet/creditPurchases';
import { CheckoutWindow } from './CheckoutWindow';
import { StoreHero } from './StoreHero';
import { StoreShelfPlankPicture } from './StoreProductShelves';
import { StoreProducts } from './StoreProducts';
import { isStoreNightTime } from './storePictures';
import { ThankYouDialog } from './ThankYouDialog';
import { useCompletePaymentOnReturn } from './useCompletePaymentOnReturn';
import { useCreditStore } from './useCreditStore';

export function StoreScreen() {
  const { isDesktopLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  // `Math.random` is passed as the initializer, so React keeps the first number for as long as the
  // screen is mounted. The hero and the thank-you dialog share it, each applying it to its own
  // list of pictures.
  const [art] = useState(Math.random);
  const store = useCreditStore();
  useCompletePaymentOnReturn(store.userId);
  // Turns both outcomes into a boolean, so a failed reload reaches the hook as `false` and not as
  // a rejected promise. Only the single-column layout attaches `pull` to a scroll view.
  const { isRefreshing, pull } = usePullToRefresh(() =>
    reloadProfile(api).then(
      () => true,
      () => false,
    ),
  );
  // The third argument is the snapshot React uses for server rendering and hydration; here it is
  // the same getter.
  const checkout = useSyncExternalStore(
    creditPurchases.checkout.subscribe,
    creditPurchases.checkout.get,
    creditPurchases.checkout.get,
  );
  // The `thanked` count up to which the user has closed the dialog. After one purchase 1 > 0 opens
  // it, and closing sets this to 1. A second purchase makes it 2 > 1, so the dialog opens again.
  const [answered, setAnswered] = useState(0);
  // Drives the header background in the single-column layout, where the hero scrolls away beneath
  // the header. The desktop scroll view doesn't report to it.
  const { isPast, onScroll } = useIsScrolledPast(200);

  const hero = (
    <StoreHero art={art} isThanked={store.thanked > 0} style={isDesktopLayout ? styles.beside : styles.above} />
  );
  // The wall, shade and light come before the goods so that they are painted behind them. The
  // first plank is added only in the single-column layout, where the counter follows directly
  // below the hero.
  const counter = (
    <View style={styles.area}>
      <Picture source={wall} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <LinearGradient
        colors={[
          isStoreNightTime(new Date().getHours()) ? palette.blueAlpha[20] : palette.goldAmberAlpha[20],
          palette.transparent,
        ]}
        style={styles.light}
      />
      {!isDesktopLayout && <StoreShelfPlankPicture />}
      <View style={[styles.goods, { paddingBottom: 32 + bottom }]}>
        <StoreProducts {...store} />
      </View>
    </View>
  );
  // The header comes after the scroll view because later siblings are painted on top. On desktop
  // it sits inside the left column, so its absolute position spans the hero and not the goods. The
  // dialog's key is the purchase count, so a further purchase mounts a new dialog with a new
  // random text.
  return (
    <BodyContainer>
      {isDesktopLayout ? (
        <View style={styles.columns}>
          <View style={styles.left}>
            {hero}
            <StoreHeader />
          </View>
          <ScrollView style={styles.right} contentContainerStyle={styles.page}>
            {counter}
          </ScrollView>
        </View>
      ) : (
        <ScrollView
          refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} top={60} />}
          scrollEventThrottle={32}
          onScroll={onScroll}
          contentContainerStyle={styles.page}
        >
          {hero}
          {counter}
        </ScrollView>
      )}
      {!isDesktopLayout && <ScrolledHeaderBackground isShown={isPast} />}
      {!isDesktopLayout && <StoreHeader />}
      {checkout && <CheckoutWindow checkout={checkout} />}
      {store.thanked > answered && (
        <ThankYouDialog key={store.thanked} art={art} onClose={() => setAnswered(store.thanked)} />
      )}
    </BodyContainer>
  );
}

/**
 * Positioned absolutely, so it takes no space in the layout and its parent decides the width it
 * covers. The top inset is added to keep it below the status bar: an inset of 47 puts it at 57.
 */
function StoreHeader() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top: top + 10 }]}>
      <IconButton icon="chevron-back" label={t('common.back')} onPress={() => goBack('/explore')} style={styles.back} />
      <View style={styles.pills}>
        <BalancePills freeMarginRight={6} paidMarginRight={0} disabled />
      </View>
    </View>
  );
}

/**
 * `light` ignores presses because it is only decoration. `header` uses `box-none`, so its buttons
 * work while presses in the gap between them reach the content underneath.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  left: { flex: 1.5 },
  beside: { flex: 1 },
  right: { flex: 1, minWidth: 380 },
  above: { width: '100%', aspectRatio: 1.5 },
  page: { flexGrow: 1 },
  area: { flexGrow: 1 },
  shade: { backgroundColor: palette.blackAlpha[30] },
  light: { position: 'absolute', top: 0, width: '100%', height: 260, pointerEvents: 'none' },
  goods: { width: '100%', maxWidth: 700, alignSelf: 'center', paddingHorizontal: 16, paddingTop: 16 },
  header: {
    position: 'absolute',
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  back: { backgroundColor: palette.darkNavyAlpha[80] },
  pills: { flexDirection: 'row' },
});
