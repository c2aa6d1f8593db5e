import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { palette } from '@/constants/palette';

/** Shows the account to the authenticator app on a phone beside this browser. */
export function SetupAddress({ address }: { address: string }) {
  const { t } = useTranslation();
  return (
    <View role="img" aria-label={t('twoFactor.scanQr')} style={styles.paper}>
      <QRCode value={address} size={168} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Cameras need the white around it.
  paper: { alignSelf: 'center', padding: 14, borderRadius: 16, backgroundColor: palette.white },
});
