/*
 * Draws the full-screen terms dialog, with one tab for the terms of service and one for the
 * privacy policy, a checkbox and two buttons. It holds only the chosen tab, the pages opened so
 * far and the tick; whether it is mounted, and what agreeing or declining does, is up to the
 * parent through the callbacks. A press on agree without the tick leads to an alert instead of the
 * callback. Narrow layouts get a sheet at the bottom, desktop layouts a centred dialog.
 */
import logo from '@assets/vesk/CaldewynLogoIcon.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DocumentPageContent } from '@/components/document/DocumentContent';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { showPlatformAlert } from '@/components/layers/showPlatformAlert';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE_NAME } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  /** "update" asks signed-in users to accept new terms, or to sign out. */
  mode?: 'launch' | 'update';
  /**
   * Shown in bold between the logo and the tabs; left out, it takes no space.
   */
  notice?: string;
  /**
   * Runs only when the box is ticked. Without it, a press on the ticked form has no effect.
   */
  onAgree?: () => void;
  /**
   * Used in "update" mode alone; in "launch" mode declining shows an alert even if this is passed.
   */
  onDecline?: () => void;
}

/**
 * The labels are translation keys, and pageId picks the document to load. `as const` keeps the
 * keys as literals, from which the type of the tab state below is derived, so a new entry here
 * widens that type by itself.
 */
const TABS = [
  { key: 'terms', label: 'termsModal.termsOfService', pageId: 3 },
  { key: 'privacy', label: 'termsModal.privacyPolicy', pageId: 4 },
] as const;

export function Terms({ mode = 'launch', notice, onAgree, onDecline }: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { windowHeight, isDesktopLayout } = useLayoutContext();
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('terms');
  // Keys of the pages that have been mounted. It starts with the terms, so the privacy page is
  // first rendered when its tab is pressed. Keys are added and not removed: an opened page is
  // merely hidden with display 'none', which preserves its scroll position.
  const [opened, setOpened] = useState<readonly string[]>(['terms']);
  // Lives in this component, so each new mount starts unticked and the user has to tick again.
  const [isTicked, setTicked] = useState(false);
  // The handler is empty on purpose: a back press that reaches it neither accepts nor declines.
  useAndroidHardwareBack(true, () => {});

  const insist = (message: string) => showPlatformAlert(t('termsModal.requiredTitle'), t(message));
  // Declining has an effect only if the mode is "update" and a handler exists. In all other cases
  // the user is told that acceptance is required and the dialog stays.
  const decline = () => (mode === 'update' && onDecline ? onDecline() : insist('termsModal.requiredMessage'));
  // The button is not disabled while the box is empty, so this check is what keeps onAgree from
  // running without a tick.
  const agree = () => (isTicked ? onAgree?.() : insist('termsModal.checkboxRequired'));
  return (
    <View
      style={[
        styles.layer,
        isDesktopLayout
          ? [styles.dialogLayer, { paddingVertical: Math.max(0, (windowHeight - DIALOG_HEIGHT_PX) / 2) }]
          : [
              styles.sheetLayer,
              {
                paddingTop:
                  insets.top + Math.max(0, Math.min(0.6 * windowHeight, windowHeight - MIN_READING_HEIGHT_PX)),
              },
            ],
      ]}
    >
      <ModalFocusTrap
        label={t('termsModal.termsOfService')}
        style={[styles.sheet, isDesktopLayout && styles.dialog, { paddingBottom: insets.bottom + 16 }]}
      >
        <Picture source={logo} alt={SITE_NAME} contentFit="contain" style={styles.logo} />
        {notice && <Text style={styles.notice}>{notice}</Text>}
        <View role="tablist" style={styles.tabs}>
          {TABS.map(({ key, label }) => (
            <PressableElement
              key={key}
              accessibilityRole="tab"
              label={`${t(label)} tab`}
              accessibilityState={{ selected: key === tab }}
              onPress={() => {
                setTab(key);
                // Coming back to an opened tab leaves the list unchanged. The order of pressing
                // does not matter either, since the pages are rendered in the order of TABS.
                if (!opened.includes(key)) setOpened([...opened, key]);
              }}
              style={styles.tab}
            >
              {key === tab && (
                <LinearGradient
                  colors={gradients.darkBlueToIndigo}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 0 }}
                  style={StyleSheet.absoluteFill}
                />
              )}
              <Text style={[styles.tabText, key === tab && styles.bold]}>{t(label)}</Text>
            </PressableElement>
          ))}
        </View>
        {/* A page that was read stays as it was left. */}
        <View style={styles.text}>
          {TABS.filter(({ key }) => opened.includes(key)).map(({ key, pageId }) => (
            <ScrollView
              key={key}
              tabIndex={key === tab ? 0 : undefined}
              style={[styles.page, key !== tab && styles.hidden]}
              contentContainerStyle={styles.textContent}
            >
              <DocumentPageContent pageId={pageId} />
            </ScrollView>
          ))}
        </View>
        <PressableElement
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isTicked }}
          label={t('termsModal.agreeCheckbox')}
          onPress={() => setTicked(!isTicked)}
          style={styles.agreement}
        >
          <Ionicons
            aria-hidden
            name={isTicked ? 'checkbox' : 'square-outline'}
            size={26}
            color={isTicked ? palette.green[475] : palette.red[175]}
          />
          <Text style={styles.agreementText}>{t('termsModal.agreeCheckbox')}</Text>
        </PressableElement>
        <View style={styles.buttons}>
          <PillButton
            quiet
            rim={NOTHING}
            fill={NOTHING}
            label={t('termsModal.decline')}
            onPress={decline}
            style={styles.decline}
          />
          {/* It answers at any time, and shines when all is done that it asks for. */}
          <PillButton
            quiet={!isTicked}
            rim={isTicked ? gradients.softPinkFadeToBlue : gradients.salmonToBlue}
            label={t('termsModal.iAgree')}
            onPress={agree}
            style={[styles.agree, !isTicked && styles.waiting]}
          />
        </View>
      </ModalFocusTrap>
    </View>
  );
}

/**
 * Two transparent stops, given to the decline button as rim and fill. Like the constants below, it
 * may stand after the component because it is read only when rendering.
 */
const NOTHING = [palette.transparent, palette.transparent] as const;

/**
 * Height the sheet keeps on narrow layouts before the gap above it may grow, not counting the top
 * inset. A window of 800 gives min(480, 240), a gap of 240; one of 1500 gives min(900, 940), so
 * 900, as the 60 percent limit takes over above 1400. At 500 the difference is negative and the
 * outer max makes it 0.
 */
const MIN_READING_HEIGHT_PX = 560;
/**
 * The space left over is halved into padding above and below: a window of 900 gives (900 - 660) /
 * 2 = 120 on each side. Windows lower than 660 get no padding, and the dialog shrinks to fit.
 */
const DIALOG_HEIGHT_PX = 660;

/**
 * The 36 px in `page` and `textContent` belong together: the mask fades the bottom 36 px of the
 * page, and the equal padding lets the last line scroll clear of the fade. The buttons share their
 * row 1 to 2, so 300 px without the gap become 100 for declining and 200 for agreeing.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
  sheetLayer: gradientStyle('to bottom', `${palette.navy[950]}00 15%`, `${palette.navy[950]}A0 45%`, palette.navy[950]),
  dialogLayer: { backgroundColor: palette.blackAlpha[60] },
  sheet: {
    flex: 1,
    width: '100%',
    maxWidth: 540,
    alignSelf: 'center',
    gap: 14,
    paddingTop: 16,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.navy[750],
    boxShadow: `0 -12px 48px ${palette.blackAlpha[60]}`,
  },
  dialog: { borderRadius: 20, boxShadow: `0 24px 80px ${palette.blackAlpha[60]}` },
  logo: { height: 50, alignSelf: 'stretch' },
  notice: { ...TEXT_SIZES[15], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  tabs: { flexDirection: 'row', padding: 4, borderRadius: 99, backgroundColor: palette.whiteAlpha[8] },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderRadius: 99,
  },
  tabText: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Roboto-Regular' },
  bold: { fontFamily: 'Roboto-Bold' },
  text: {
    flex: 1,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[4],
  },
  page: { flex: 1, ...webStyle({ maskImage: 'linear-gradient(to top, transparent, black 36px)' }) },
  textContent: { padding: 16, paddingBottom: 36 },
  hidden: { display: 'none' },
  agreement: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[6],
  },
  agreementText: { ...TEXT_SIZES[14], flex: 1, color: palette.white },
  buttons: { flexDirection: 'row', gap: 12 },
  decline: { flex: 1 },
  agree: { flex: 2 },
  waiting: { opacity: 0.55 },
});
