/*
 * Scans a gift code with the camera and hands it back to the page that opened the scanner. The
 * camera is a prop that supplies the permission hook and the preview, and each text it reports
 * goes through read, which accepts only the first. Meanwhile the screen checks whether there is an
 * event at all, and leaves if there is none. The ref isRead is shared by both paths, so that they
 * don't both close the page.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { REDEMPTION_QR_SCAN_BUTTON_MAX_WIDTH, REDEMPTION_QR_SCAN_FRAME_SIZE } from '@/constants/measures';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { askConfirmation } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { parseScannedCode } from '../redemption/giftRules';
import { manualCodeEntry, type QrCamera } from './qrCamera';

const leave = () => goBack('/redemption-centre');

export function QrScannerScreen({ camera = manualCodeEntry }: { camera?: QrCamera }) {
  const { t } = useTranslation();
  const { isGranted, ask } = camera.usePermission();
  const handBack = useReturnSelectionToOpener<string>();
  // A ref changes at once, so it also stops a second report that comes before the next render. The
  // state isFound exists only to change the text on the screen.
  const isRead = useRef(false);
  const [isFound, setFound] = useState(false);

  useEffect(() => {
    // Undefined means that the permission isn't known yet. After a refusal it's false, and asking
    // again is left to the button.
    if (isGranted === undefined) ask();
  }, [isGranted]);
  useEffect(() => {
    const look = async () => {
      const answer = await api.get('gifts/active-event').catch(() => null);
      // A failed request doesn't close the scanner, since it doesn't prove that there is no event.
      if (!answer || answer.data?.data || isRead.current) return;
      const message = t('redemption.noActiveEvent.body');
      await askConfirmation({ message, confirmText: t('common.back'), hideCancelButton: true });
      // A code may have been read while the dialog was open. The page is then already closing, and
      // leaving again could go back one page too many.
      if (!isRead.current) leave();
    };
    void look();
  }, []);

  function read(text: string) {
    // The camera reports the same code many times.
    if (isRead.current) return;
    // Set before handing back, so that further reports of the same code are ignored.
    isRead.current = true;
    setFound(true);
    // Without an opener waiting for the code there's nothing to hand it to, so the page just
    // closes.
    if (handBack) handBack(parseScannedCode(text));
    else leave();
  }
  // There are three states: a spinner until the permission is known, the camera once it's granted,
  // and a button to ask again if it was refused.
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={styles.page}>
        {isGranted === undefined ? (
          <Spinner alone size="large" />
        ) : isGranted ? (
          <>
            <StyledText size="heading">{t('qrScanner.scanTitle')}</StyledText>
            <StyledText style={styles.middle}>{t('qrScanner.scanSubtitle')}</StyledText>
            <View style={styles.frame}>
              {CORNERS.map((corner, i) => (
                <View key={i} style={[styles.corner, corner]} />
              ))}
              <camera.Preview onCode={read} />
            </View>
            <View role="status" style={styles.state}>
              <GlyphIcon glyph={['community', 'qrcode-scan']} size={20} color={palette.white} />
              <StyledText size="label">{t(isFound ? 'qrScanner.scanning' : 'qrScanner.scanButton')}</StyledText>
            </View>
          </>
        ) : (
          <EmptyListMessage icon={['community', 'camera-off']} text={t('qrScanner.cameraPermission')}>
            <PillButton label={t('qrScanner.grantPermission')} onPress={ask} />
          </EmptyListMessage>
        )}
      </ScrollView>
    </BodyContainer>
  );
}

const LINE = 4;
const RADIUS = 16;
/**
 * Each entry pins a small square to one corner of the frame and draws only its two outer edges,
 * which together look like a viewfinder.
 */
const CORNERS = [
  { top: 0, left: 0, borderTopWidth: LINE, borderLeftWidth: LINE, borderTopLeftRadius: RADIUS },
  { top: 0, right: 0, borderTopWidth: LINE, borderRightWidth: LINE, borderTopRightRadius: RADIUS },
  { bottom: 0, left: 0, borderBottomWidth: LINE, borderLeftWidth: LINE, borderBottomLeftRadius: RADIUS },
  { bottom: 0, right: 0, borderBottomWidth: LINE, borderRightWidth: LINE, borderBottomRightRadius: RADIUS },
];

/**
 * The corners are positioned absolutely, so they take no room from the preview, and they let
 * touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  middle: { textAlign: 'center' },
  frame: {
    width: REDEMPTION_QR_SCAN_FRAME_SIZE,
    height: REDEMPTION_QR_SCAN_FRAME_SIZE,
    justifyContent: 'center',
    marginVertical: 8,
    padding: 16,
  },
  corner: { position: 'absolute', width: 40, height: 40, borderColor: palette.white, pointerEvents: 'none' },
  state: {
    width: '100%',
    maxWidth: REDEMPTION_QR_SCAN_BUTTON_MAX_WIDTH,
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
