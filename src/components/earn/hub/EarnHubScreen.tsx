/*
 * Shows the signed-in balance and a grid of earning cards, limited to the ways that the site
 * configuration switches on. The status hooks supply server data, the screen turns it into card
 * properties on each render, and one loop draws the simple cards in a fixed order. The referral
 * and creator cards are drawn separately because they carry leaderboards. Visitors see the cards
 * too, but a press opens the sign-in dialog instead of running the card's action. Counts, reward
 * amounts and time texts come from the helpers in earnHubRules.
 */
import assistantPicture from '@assets/vesk/renvi/renvi_excitement.webp';
import glad from '@assets/vesk/renvi/renvi_joy.webp';
import { Redirect, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE } from '@/config/platform';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { HELP_DISCORD_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';
import { minimizeBalance } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { openAssistantWebsite } from '@/services/assistantSite';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { openLink } from '@/services/openLink';
import type { CheckInStatus } from '@/types/wallet';
import { CreditKindsNotice } from './CreditKindsNotice';
import { EarnCard, type EarnCardProps } from './EarnCard';
import { formatAdStatus, formatBadgeCount, getCheckInReward, listTopThreeEarners } from './earnHubRules';
import { FeaturedCard } from './FeaturedCard';
import { useEarnHubStatus, useTopEarners } from './useEarnHubStatus';

/**
 * Keys of the site's earn configuration. The card table and the order list use the same keys, so a
 * misspelled way fails type checking.
 */
type Way = keyof NonNullable<typeof SITE.earn>;

export function EarnHubScreen() {
  // A site without an earn configuration has no hub, so the route redirects to the start page.
  // Keeping this check outside EarnHub means that none of its hooks run, and no status is
  // requested, in that case.
  return SITE.earn ? <EarnHub ways={SITE.earn} /> : <Redirect href="/" />;
}

/**
 * Receives the configuration as a non-null prop. A way that is missing from it is treated like one
 * set to false: its card is not drawn.
 */
function EarnHub({ ways }: { ways: Partial<Record<Way, boolean>> }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const { ads, surveys, assistant, offers, checkin } = useEarnHubStatus();
  // Both boards are requested without regard to sign-in, so visitors see them as well. The result
  // is undefined while loading, which FeaturedCard shows as placeholder rows, so it is checked
  // before the top three are taken.
  const referrers = useTopEarners('referral', 'monthly', ways.referral);
  const creators = useTopEarners('total', 'monthly', ways.creator);
  // Tracks the opening of the assistant's website, so that its card shows as loading while that is
  // under way.
  const visit = useFormSubmission();

  // Wraps a card action into a press handler that runs it for a signed-in user and opens the
  // sign-in dialog for a visitor. The void drops the returned promise, so progress has to reach a
  // card through its loading property.
  const asMember = (act: () => unknown) => () => void (user ? act() : openSignInDialog());
  // Badge for ways that can be done once at a time: "1" while open, nothing for visitors or when
  // it is done.
  const one = (isOpen: boolean) => (user && isOpen ? '1' : undefined);
  // Stays undefined until the surveys have loaded. The comparisons with 0 below therefore disable
  // the card only for a known empty list, not for one that is still loading or failed.
  const surveyCount = surveys.value?.available;
  const isClaimed = Boolean(assistant.value?.claimed);
  // An empty object stands in for a missing status, so the card reads as not yet checked in and
  // getCheckInReward falls back to the reward of day 1.
  const today: Partial<CheckInStatus> = checkin.status ?? {};

  // Built anew on each render from the current statuses. An undefined entry hides its card, as
  // happens to the Discord card once the user has a discordId. The check-in card counts as loading
  // for a signed-in user until a status arrives or is reported missing, and its badge waits for
  // the same moment.
  const cards: Partial<Record<Way, EarnCardProps>> = {
    discord: user?.discordId
      ? undefined
      : {
          icon: ['community', 'robot-happy-outline'],
          title: t('earnHub.discord'),
          subtitle: t('earnHub.discordSubtitle'),
          badge: one(true),
          reward: 5,
          onPress: () => openLink(HELP_DISCORD_URL),
        },
    ads: {
      icon: ['community', 'television-play'],
      title: t('earnHub.ads'),
      subtitle: formatAdStatus(ads.value ?? {}, t),
      badge: formatBadgeCount(ads.value?.remainingAds),
      reward: 0.2,
      disabled: ads.value?.canWatchAd === false,
      loading: ads.isWaiting,
      onPress: () => router.push('/earn-mana-ads'),
    },
    surveys: {
      icon: ['community', 'clipboard-text-outline'],
      title: t('earnHub.surveys'),
      subtitle: surveys.value?.closed
        ? t('earnHub.comingSoon')
        : t(surveyCount === 0 ? 'earnHub.surveysNone' : 'earnHub.surveysSubtitle'),
      badge: formatBadgeCount(surveyCount),
      reward: '5–100',
      disabled: surveyCount === 0,
      loading: surveys.isWaiting,
      onPress: () => router.push('/surveys'),
    },
    renvi: {
      image: assistantPicture,
      title: t('earnHub.renvi'),
      subtitle: t(isClaimed ? 'earnHub.renviClaimed' : 'earnHub.renviSubtitle'),
      badge: one(!assistant.isWaiting && !isClaimed),
      reward: assistant.value?.rewardMana || 5,
      disabled: isClaimed,
      loading: visit.isSending || assistant.isWaiting,
      // Sent through the submission hook so that isSending covers the whole call. The username is
      // optional only for the type's sake: asMember lets this run for signed-in users alone.
      onPress: () => visit.send(() => openAssistantWebsite(user?.username)),
    },
    checkin: {
      icon: ['community', 'calendar-check'],
      title: t('earnHub.checkin'),
      subtitle: t(today.hasCheckedInToday ? 'earnHub.checkinDone' : 'earnHub.checkinSubtitle'),
      badge: one((checkin.status !== null || checkin.isMissing) && !today.hasCheckedInToday),
      reward: getCheckInReward(today),
      disabled: today.hasCheckedInToday,
      loading: checkin.isClaiming || (user !== null && !checkin.status && !checkin.isMissing),
      onPress: checkin.claim,
    },
    offers: {
      icon: ['community', 'gamepad-variant-outline'],
      title: t('earnHub.offers'),
      subtitle: t(offers.value?.closed ? 'earnHub.comingSoon' : 'earnHub.offersSubtitle'),
      badge: formatBadgeCount(offers.value?.count),
      reward: '1–10k',
      disabled: offers.value?.closed,
      onPress: () => router.push('/offers'),
    },
  };
  // Display order of the simple cards. A way has to be listed here as well as in the card table to
  // appear; referral and creator are left out because they follow the loop as featured cards.
  const ORDER = ['discord', 'ads', 'surveys', 'renvi', 'checkin', 'offers'] as const;
  // False on narrow layouts, which React Native ignores in a style array, so the cells keep their
  // full width there.
  const cell = isDesktopLayout && styles.half;
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: 32 + bottom }]}>
        <CreditKindsNotice />
        {user && (
          <View style={[styles.balance, isWideLayout && styles.wideBalance]}>
            {isWideLayout && <Picture source={glad} contentFit="contain" style={styles.guide} />}
            <Picture source={CREDIT_CURRENCY_ICONS.free} style={isWideLayout ? styles.largeCoin : styles.coin} />
            <StyledText style={[styles.amount, isWideLayout && styles.largeAmount]}>
              {minimizeBalance(user.availableFreeBalance)}
            </StyledText>
            <StyledText size="label" style={styles.unit}>
              {t('earnHub.balanceLabel')}
            </StyledText>
          </View>
        )}
        <View style={styles.cards}>
          {ORDER.map(way => {
            // Needs both the switch in the configuration and an entry in the table. Otherwise the
            // value is false or undefined, and React renders nothing for it.
            const card = ways[way] && cards[way];
            return (
              card && (
                <View key={way} style={[styles.cell, cell]}>
                  <EarnCard {...card} isLarge={isWideLayout} onPress={asMember(card.onPress)} />
                </View>
              )
            );
          })}
          {ways.referral && (
            <View style={[styles.cell, cell]}>
              <FeaturedCard
                icon={['community', 'account-multiple-plus']}
                title={t('earnHub.referral')}
                badge={t('earnHub.bestWay')}
                pitch={t('earnHub.referralPitch')}
                boardTitle={t('earnHub.topReferrers')}
                entries={referrers && listTopThreeEarners(referrers, true)}
                onPress={asMember(() => router.push('/referral'))}
              />
            </View>
          )}
          {ways.creator && (
            <View style={[styles.cell, cell]}>
              <FeaturedCard
                icon={['community', 'palette-outline']}
                title={t('earnHub.creator')}
                pitch={t('earnHub.creatorPitch')}
                boardTitle={t('earnHub.topCreators')}
                entries={creators && listTopThreeEarners(creators, false)}
                onPress={asMember(() => router.push('/creation'))}
              />
            </View>
          )}
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Must fit beside two half cells, which together take 97% of the row. At the full page width the
 * row is 980 − 2 × 16 = 948 wide, leaving about 28 for this gap of 16; below roughly 534 the
 * second cell would wrap.
 */
const GAP = 16;

/**
 * The half cells also grow, which uses up the width left over in a pair and stretches a single
 * last card across its row.
 */
const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 980, alignSelf: 'center', gap: 20, padding: 16 },
  balance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, paddingVertical: 4 },
  coin: { width: 40, height: 40 },
  amount: { ...TEXT_SIZES[36], color: palette.white, fontFamily: 'Poppins-Bold' },
  wideBalance: {
    gap: 16,
    paddingVertical: 20,
    borderRadius: 20,
    ...radialGradientStyle('closest-side at 50% 50%', palette.indigoLightAlpha[20], palette.indigoLightAlpha[0]),
  },
  guide: { width: 220, height: 220 },
  largeCoin: { width: 88, height: 88 },
  largeAmount: TEXT_SIZES[40],
  unit: { color: palette.whiteAlpha[70] },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  cell: { width: '100%' },
  half: { width: '48.5%', flexGrow: 1 },
});
