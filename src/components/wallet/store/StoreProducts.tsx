/*
 * Fills the shop counter and leads from a picked product to the start of its payment. Signed-out
 * users get a login prompt in place of the goods; others see the shelves, a load error or a
 * spinner, depending on what `packs` holds. Shelves and custom top-up share one `pick` callback,
 * which stores the product in `chosen` and so opens the payment dialog. Choosing a method there
 * clears `chosen` and hands both product and method to `startPayment`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { PaymentMethodsAndExchangeRate } from '@/helpers/wallet/paymentMethods';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog, requireFullAccount } from '@/services/auth/fullAccount';
import type { Product } from '@/types/wallet';
import { CreditStorePlaceholder } from './CreditStorePlaceholder';
import { CreditTypesNote } from './CreditTypesNote';
import { CustomTopup } from './CustomTopup';
import { PaidTierAnnouncementCard } from './PaidTierAnnouncementCard';
import { PaymentMethodDialog } from './PaymentMethodDialog';
import { StoreProductShelves } from './StoreProductShelves';
import { startPayment } from './startPayment';
import type { useCreditStore } from './useCreditStore';

/**
 * Stands in while `terms` is undefined. It has no options and no custom top-up, so the shelves can
 * already be shown while the top-up form stays hidden.
 */
const NO_TERMS: PaymentMethodsAndExchangeRate = { options: [], usdMyrRate: null, customTopup: null };

export function StoreProducts({ userId, packs, terms = NO_TERMS }: ReturnType<typeof useCreditStore>) {
  const { t } = useTranslation();
  // Doubles as the open state of the payment dialog: null keeps it closed.
  const [chosen, setChosen] = useState<Product | null>(null);
  // When `requireFullAccount` returns nothing, the product isn't stored and the dialog stays
  // closed.
  const pick = (product: Product) => requireFullAccount() && setChosen(product);
  const products = packs.value;
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  // Waits until sign-in has settled. Without that check, a user whose session is still being
  // restored would briefly see the login prompt; until then they get the same view as a signed-in
  // user.
  if (!userId && isSettled) {
    return (
      <View style={styles.counter}>
        <CreditTypesNote />
        <CreditStorePlaceholder />
        <View style={styles.nobody}>
          <View style={styles.lock}>
            <Ionicons name="lock-closed" size={22} color={palette.white} />
          </View>
          <StyledText accessibilityRole="header" size="title">
            {t('store.loginRequired')}
          </StyledText>
          <Text style={styles.text}>{t('store.loginToPurchase')}</Text>
          <PillButton label={t('common.login')} onPress={() => void openSignInDialog()} style={styles.login} />
        </View>
      </View>
    );
  }
  // Products take precedence over an error, so if `packs` holds both, the shelves stay and the
  // error isn't shown. The custom top-up also needs at least one payment option, because its
  // purchase goes through the same dialog.
  return (
    <View style={styles.counter}>
      <CreditTypesNote />
      {products ? (
        <StoreProductShelves products={products} onPick={pick} />
      ) : packs.error ? (
        <LoadErrorMessage error={packs.error} retry={packs.reload} />
      ) : (
        <View style={styles.nobody}>
          <Spinner />
          <Text role="status" style={styles.text}>
            {t('store.loadingProducts')}
          </Text>
        </View>
      )}
      {products && terms.customTopup && terms.options.length > 0 && (
        <CustomTopup terms={terms.customTopup} products={products} onBuy={pick} />
      )}
      {products && SITE.plus && <PaidTierAnnouncementCard />}
      <PaymentMethodDialog
        product={chosen}
        terms={terms}
        onClose={() => setChosen(null)}
        onChoose={method => {
          // Closes the dialog before the payment starts. `chosen` on the next line still holds the
          // product, because the state update doesn't change the constant captured by this render.
          setChosen(null);
          // Called within the press and without waiting for anything first, as `startPayment`
          // requires in order to open its window.
          if (chosen) void startPayment(chosen, method);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { gap: 18 },
  nobody: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  lock: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blue[475],
  },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textAlign: 'center' },
  login: { minWidth: 220, marginTop: 8 },
});
