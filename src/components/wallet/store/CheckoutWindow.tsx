/*
 * Shows a checkout page in a full-screen web view and watches where it navigates. Reaching the
 * return address reports the outcome to `creditPurchases`, and closing the window reports that the
 * user left. The window does not hide itself: it has no visible state of its own and stays for as
 * long as its parent renders it.
 */
import { useTranslation } from 'react-i18next';
import { Modal, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import WebView from 'react-native-webview';
import { IconButton } from '@/components/kit/IconButton';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import { parseCheckoutReturn } from '@/helpers/wallet/checkout';
import { openLink } from '@/services/openLink';
import type { CheckoutInProgress } from '@/services/wallet/createCreditPurchases';
import { creditPurchases } from '@/services/wallet/creditPurchases';

export function CheckoutWindow({ checkout }: { checkout: CheckoutInProgress }) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Shared by the close button and the system's request to close, such as Android's back button,
  // so both end the checkout in the same way.
  const leave = () => void creditPurchases.left();

  // Decides for each navigation whether the web view may load it.
  function mayLoad({ url }: { url: string }) {
    // Must come before the check for web addresses, since a return address that starts with https
    // would pass that check and load as a page.
    const back = parseCheckoutReturn(url, checkout.returnUrl);
    if (back) {
      void creditPurchases.returned(back);
      return false;
    }
    // The test ignores case and covers both http and https.
    if (/^https?:/i.test(url)) return true;
    // Opens the application of a bank or wallet.
    openLink(url);
    // The address has been handed to the system, so the web view stays on its current page.
    return false;
  }
  // The whitelist admits every origin because the web view opens addresses outside it by itself,
  // without asking `mayLoad`. With multiple windows off, links meant for a new window open in this
  // same view on Android, where they can still be followed.
  return (
    <Modal animationType="slide" onRequestClose={leave}>
      <View style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {checkout.label}
          </Text>
          <IconButton icon="close" label={t('common.close')} onPress={leave} />
        </View>
        <WebView
          source={{ uri: checkout.checkoutUrl }}
          originWhitelist={['*']}
          setSupportMultipleWindows={false}
          sharedCookiesEnabled
          thirdPartyCookiesEnabled
          startInLoadingState
          renderLoading={() => (
            <View style={styles.loading}>
              <Spinner />
            </View>
          )}
          onShouldStartLoadWithRequest={mayLoad}
          style={styles.page}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: palette.navy[750] },
  header: { flexDirection: 'row', alignItems: 'center', height: 52, paddingLeft: 16, paddingRight: 4 },
  title: { ...TEXT_STYLES.title, flex: 1 },
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
