/*
 * Draws the setup address as a QR code, so that a phone can scan it from the browser's screen.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { palette } from '@/constants/palette';

export function AuthenticatorSetupLink({ address }: { address: string }) {
  const { t } = useTranslation();
  // The role and label present the drawing to screen readers as one named image.
  return (
    <View role="img" aria-label={t('twoFactor.scanQr')} style={styles.paper}>
      <QRCode value={address} size={168} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Scanners need a white border around a QR code.
  paper: { alignSelf: 'center', padding: 14, borderRadius: 16, backgroundColor: palette.white },
});
