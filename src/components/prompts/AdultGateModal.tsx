/*
 * Covers the app with an age question on sites marked `adultsOnly` until the user confirms. The
 * answer is kept on the device and read back at the next start. `AdultGateModal` holds the state
 * and decides whether `Gate` is drawn; `Gate` draws the cover and gets its confirm action only
 * once the stored answer is known to be missing. Other sites begin as confirmed, so nothing is
 * drawn there.
 */
import logo from '@assets/vesk/CaldewynLogoIcon.png';
import icon from '@assets/vesk/icon.png';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { SITE, SITE_NAME } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

const KEY = '@adult_confirmed';

export function AdultGateModal() {
  // Null means that the stored answer is still being read, false that the question must be asked,
  // and true that the gate is open.
  const [isConfirmed, setConfirmed] = useState<boolean | null>(SITE.adultsOnly ? null : true);
  useEffect(() => {
    // Without this return, a site that needs no question would read an absent answer and close the
    // gate.
    if (!SITE.adultsOnly) return;
    // Nothing but the exact text '1' counts as confirmed. A missing entry gives null and a failed
    // read goes to the second handler; both lead to the question.
    AsyncStorage.getItem(KEY).then(
      value => setConfirmed(value === '1'),
      () => setConfirmed(false),
    );
  }, []);
  const confirm = () => {
    // The gate opens before saving begins, so slow or failing storage cannot hold the user back.
    setConfirmed(true);
    // If saving fails, the question appears again at the next start.
    AsyncStorage.setItem(KEY, '1').catch(() => {});
  };
  // Null and false both draw the gate, so the content is never uncovered while the answer is being
  // read. The strict comparison withholds the button during that time, which keeps the question
  // from being answered too early.
  return !isConfirmed && <Gate onConfirm={isConfirmed === false ? confirm : undefined} />;
}

/** Without `onConfirm`, there is no button, and the question only covers the content below. */
function Gate({ onConfirm }: { onConfirm?: () => void }) {
  const { t } = useTranslation();
  // The handler is empty on purpose: going back must not count as an answer.
  useAndroidHardwareBack(true, () => {});
  return (
    <View style={styles.ground}>
      <Picture source={{ uri: '/splash-bg.jpg' }} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <ModalFocusTrap label={t('adultGate.title', { site: SITE_NAME })} style={styles.place}>
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          <Picture source={icon} style={styles.icon} />
          <Picture source={logo} alt={SITE_NAME} contentFit="contain" style={styles.logo} />
          <Text style={styles.badge}>18+</Text>
          <Text accessibilityRole="header" style={styles.title}>
            {t('adultGate.title', { site: SITE_NAME })}
          </Text>
          <Text style={styles.text}>{t('adultGate.message')}</Text>
          {onConfirm && (
            <View style={styles.buttons}>
              <PillButton label={t('adultGate.enter')} onPress={onConfirm} />
              {/* Refusing changes nothing: the gate stays closed. */}
              <PillButton quiet label={t('adultGate.leave')} />
            </View>
          )}
        </ScrollView>
      </ModalFocusTrap>
    </View>
  );
}

/**
 * `ground` is opaque, so the content stays hidden even before the picture has loaded, and `veil`
 * darkens the picture above it. `flexGrow: 0` stops the scroll view from filling the height, so a
 * short card stays as tall as its content and a long one scrolls.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: palette.navy[950] },
  veil: { backgroundColor: palette.navy[950], opacity: 0.6 },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 24 },
  card: {
    width: '100%',
    maxWidth: 460,
    flexGrow: 0,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[750],
  },
  content: { alignItems: 'center', gap: 14, padding: 24 },
  icon: { width: 84, height: 84, borderRadius: 20 },
  logo: { width: 264, maxWidth: '100%', height: 88 },
  badge: {
    ...TEXT_SIZES[16],
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.red[275],
    color: palette.white,
    fontFamily: 'Poppins-Bold',
  },
  title: { ...TEXT_STYLES.heading, textAlign: 'center' },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[85], textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 10, marginTop: 6 },
});
