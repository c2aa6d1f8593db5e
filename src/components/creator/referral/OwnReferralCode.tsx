/*
 * Provides two panels of the referral page: one shows the user's own code with buttons to copy and
 * share it, the other lists the benefits and leads to the guide and the leaderboard. The code
 * comes from the parent and may still be undefined, in which case both buttons do nothing.
 * Outcomes are reported by short messages, while a failed share is only logged. The panels share
 * one style sheet, which keeps their button rows alike.
 */
import hug from '@assets/vesk/chibiRenviHugPobbin.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { REFERRAL_BENEFIT_KEYS } from '@/constants/referral';
import { TEXT_SIZES } from '@/constants/textSizes';
import { shareText } from '@/helpers/device/share/share';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { showMessage } from '@/services/dialogs';
import { GradientPanel } from '../GradientPanel';

/**
 * Appended directly to the documentation address, so that address has to end with a slash.
 */
const GUIDE = 'books/your-guide-to-velmora-nuvo/page/referral-system';
/**
 * Spread into both code buttons, so a change of colour or height reaches the two together.
 */
const LOOK = { rim: gradients.softPinkFadeToBlue, fill: gradients.darkBlueToBrightBlue, height: 44 };

interface Props {
  style?: StyleProp<ViewStyle>;
}

/**
 * Without a code the panel still takes its place and shows a row of X characters. That text is for
 * display only: copying and sharing test the code itself.
 */
export function OwnReferralCode({ code, style }: Props & { code: string | undefined }) {
  const { t } = useTranslation();
  async function share() {
    if (!code) return;
    const text = `${t('referral.share.title')} ${t('referral.share.message', { code })}`;
    // The catch turns a failure into undefined, so the line below stays quiet and the promise,
    // which the button does not await, cannot reject unhandled.
    const how = await shareText(text).catch(error => console.error('Error sharing the referral code:', error));
    // Confirmation is needed only when the text ended up on the clipboard; any other result passes
    // without a message.
    if (how === 'copied') showMessage(t('referral.messages.referralCodeCopied'));
  }
  // Hidden from screen readers, because the button's label already says what it does.
  const icon = (name: 'copy-outline' | 'share-social-outline') => (
    <Ionicons aria-hidden name={name} size={18} color={palette.white} />
  );
  return (
    <GradientPanel title={t('referral.myReferralCode')} style={style}>
      <Text selectable style={styles.code}>
        {code ?? 'XXXXXXXX'}
      </Text>
      <View style={styles.buttons}>
        <PillButton
          {...LOOK}
          label={t('referral.copy')}
          icon={icon('copy-outline')}
          onPress={() => code && void copyTextAndShowResult(code, t('referral.messages.referralCodeCopied'))}
          style={styles.button}
        />
        <PillButton
          {...LOOK}
          label={t('referral.shareButton')}
          icon={icon('share-social-outline')}
          onPress={() => void share()}
          style={styles.button}
        />
      </View>
    </GradientPanel>
  );
}

/**
 * One bullet is made for each benefit key, looked up under 'referral.', so a new key needs a
 * translation of that name. The leaderboard button passes its tab and period in the route's query,
 * whereas the guide opens as an external page.
 */
export function ReferralBenefits({ style }: Props) {
  const { t } = useTranslation();
  return (
    <GradientPanel style={style}>
      <View style={styles.benefits}>
        <Picture source={hug} contentFit="contain" style={styles.lumari} />
        <View style={styles.words}>
          <StyledText size="title" accessibilityRole="header">
            {t('referral.benefitsTitle')}
          </StyledText>
          {REFERRAL_BENEFIT_KEYS.map(key => (
            <StyledText key={key}>{`• ${t(`referral.${key}`)}`}</StyledText>
          ))}
        </View>
      </View>
      <View style={styles.buttons}>
        <PillButton
          quiet
          height={44}
          label={t('referral.learnMore')}
          icon={<Ionicons aria-hidden name="book-outline" size={18} color={palette.white} />}
          onPress={() => void openExternalPage(SITE.docsUrl + GUIDE)}
          style={styles.button}
        />
        <PillButton
          quiet
          height={44}
          label={t('referral.leaderboard')}
          icon={<Ionicons aria-hidden name="trophy" size={18} color={palette.gold[500]} />}
          onPress={() => router.push('/creation/leaderboard?tab=referral&type=monthly')}
          style={styles.button}
        />
      </View>
    </GradientPanel>
  );
}

/**
 * The automatic top margin of the buttons takes up spare height, so they sit at the bottom when a
 * panel is stretched to match its neighbour.
 */
const styles = StyleSheet.create({
  code: {
    ...TEXT_SIZES[24],
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.blueAlpha[30],
    color: palette.white,
    backgroundColor: palette.blackAlpha[20],
    fontFamily: 'Poppins-Bold',
    letterSpacing: 4,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto' },
  button: { flex: 1 },
  benefits: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  lumari: { width: 80, height: 110 },
  words: { flex: 1, gap: 6 },
});
