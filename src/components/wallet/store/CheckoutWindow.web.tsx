/*
 * Stands in for the checkout on the web, where the payment page is open in a window of its own.
 * The dialog only explains this and offers two actions on that window: bring it to the front or
 * close it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { paymentWindow } from '@/helpers/wallet/paymentWindow';
import type { CheckoutInProgress } from '@/services/wallet/createCreditPurchases';

/**
 * Only the label of the checkout is used here; both buttons work through the shared
 * `paymentWindow`. Leaving is possible through the second button alone, as dismissal is disabled
 * and `onClose` does nothing.
 */
export function CheckoutWindow({ checkout }: { checkout: CheckoutInProgress }) {
  const { t } = useTranslation();
  return (
    // An accidental press outside the dialog must not cancel the payment.
    <ReusableModal visible dismissDisabled onClose={() => {}} title={checkout.label} autoHeight maxWidth={420}>
      <View style={styles.body}>
        <Text style={styles.text}>{t('store.checkoutOpen')}</Text>
        <PillButton label={t('store.checkoutShow')} onPress={paymentWindow.focus} />
        <PillButton quiet label={t('store.checkoutLeave')} onPress={paymentWindow.close} />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 20, paddingTop: 4 },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90] },
});
