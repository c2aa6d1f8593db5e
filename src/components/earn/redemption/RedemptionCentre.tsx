/*
 * The main page for redeeming codes, which brings together the form, the current event and the
 * user's gifts. RedemptionCentre decides by the sign-in state whether to show Centre, the prompt
 * for visitors or a spinner. Centre loads the event and the gifts and lays them out in two columns
 * on wide windows, or as one list with links to separate pages on narrow ones. A redeemed code
 * flows back through onGift, which refreshes the list, and a pressed row sets opened, which feeds
 * the modal.
 */
import giftPicture from '@assets/redemption-gift.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PagedList } from '@/components/kit/lists/PagedList';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { PAGE_SIZE_MD, REDEMPTION_GIFT_PAGE_SIZE } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { REDEMPTION_DATE_FORMAT } from '@/constants/referral';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import type { GiftAllocation } from '@/types/redemption';
import { GiftDetailModal } from './GiftDetailModal';
import { GiftEventDetails } from './GiftEventDetails';
import { GiftEventPosters } from './GiftEventPosters';
import { GiftRow, GiftRowSkeletons } from './GiftRow';
import { RedeemForm } from './RedeemForm';
import { useGiftEvent } from './useGiftEvent';
import { getGiftListKey, useOwnGiftList } from './useOwnGiftList';

export function RedemptionCentre() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Having no user isn't enough: until sign-in has settled, the spinner is shown instead of the
  // prompt.
  const isVisitor = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return (
    <BodyContainer>{userId ? <Centre userId={userId} /> : isVisitor ? <Visitor /> : <Spinner alone />}</BodyContainer>
  );
}

/**
 * There's no navigation after signing in: once the store has a user, RedemptionCentre renders
 * Centre in place of this.
 */
function Visitor() {
  const { t } = useTranslation();
  return (
    <View style={styles.visitor}>
      <StyledText size="heading">{t('redemption.loginToRedeem')}</StyledText>
      <EmptyListMessage picture={giftPicture} text={t('redemption.loginDescription')}>
        <PillButton label={t('redemption.loginToContinue')} onPress={openSignInDialog} style={styles.wide} />
      </EmptyListMessage>
    </View>
  );
}

/**
 * Rendered only with a user id, so the event and the gifts are requested as soon as it mounts.
 */
function Centre({ userId }: { userId: string }) {
  const { t } = useTranslation();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const { event, error, reload } = useGiftEvent(userId);
  // A wide window has a column for the full list, which loads further pages. A narrow one gets a
  // single short page, and the rest is on the gift list page. The page size is part of the list's
  // key, so a resize across the limit switches to the other list.
  const gifts = useOwnGiftList({
    userId,
    pageSize: isWide ? PAGE_SIZE_MD : REDEMPTION_GIFT_PAGE_SIZE,
    isShort: !isWide,
  });
  // The gift in the modal, or null while it's closed. It's kept here, above both layouts, so that
  // a resize doesn't close the modal.
  const [opened, setOpened] = useState<GiftAllocation | null>(null);

  // Built once and placed in either layout. The refresh isn't awaited, so the form needn't wait
  // for the list.
  const form = <RedeemForm event={event} onGift={() => void gifts.refresh()} isSmall={isWide} />;
  // The filter drops a missing event name, so the title doesn't end in a loose dash.
  const name = [t('title.eventInfo'), event?.eventName].filter(Boolean).join(' - ');
  // A failed request offers a retry rather than claiming that there is no event. While loading,
  // event is undefined, the comparison gives false and React renders nothing.
  const noEvent = error ? (
    <ListLoadError error={error} retry={reload} />
  ) : (
    event === null && <StyledText style={styles.notice}>{t('redemption.noActiveEvent.body')}</StyledText>
  );
  // The props that both layouts share, so that rows, placeholders and the empty text can't drift
  // apart.
  const list = {
    list: gifts,
    keyExtractor: getGiftListKey,
    // Without hasButton, a row with a ticket is pressable as a whole.
    renderItem: ({ item }: { item: GiftAllocation }) => (
      <GiftRow allocation={item} dateFormat={REDEMPTION_DATE_FORMAT} onOpen={setOpened} />
    ),
    waiting: <GiftRowSkeletons count={REDEMPTION_GIFT_PAGE_SIZE} />,
    empty: t('redemption.noGiftsYet'),
  };
  // On a wide window each column scrolls by itself. On a narrow one the form and links are the
  // header of the list, so everything scrolls together without a list nested in a scroll view.
  return (
    <>
      {isWide ? (
        <View style={styles.columns}>
          <ScrollView style={styles.half} contentContainerStyle={styles.page}>
            {form}
            {noEvent}
            {event && (
              <>
                <StyledText size="title">{name}</StyledText>
                <View style={isDesktopLayout && styles.beside}>
                  <View style={isDesktopLayout ? styles.posters : styles.above}>
                    <GiftEventPosters event={event} />
                  </View>
                  <View style={isDesktopLayout && styles.facts}>
                    <GiftEventDetails event={event} />
                  </View>
                </View>
              </>
            )}
          </ScrollView>
          <View style={[styles.half, styles.right]}>
            <StyledText size="title">{t('redemption.myGiftList')}</StyledText>
            <PagedList {...list} contentContainerStyle={styles.gifts} />
          </View>
        </View>
      ) : (
        <PagedList
          {...list}
          contentContainerStyle={styles.narrow}
          ListHeaderComponent={
            <View style={styles.head}>
              {form}
              {noEvent}
              {event && <LinkRow text={name} href="/redemption-centre/event-info" />}
              <LinkRow text={t('redemption.title')} href="/redemption-centre/gift-list" />
            </View>
          }
        />
      )}
      <GiftDetailModal allocation={opened} onClose={() => setOpened(null)} />
    </>
  );
}

/**
 * Leads from the narrow layout to the pages for what a wide window shows in its columns. The text
 * is cut to one line, since the name of an event can be long.
 */
const LinkRow = ({ text, href }: { text: string; href: string }) => (
  <PressableElement href={href} style={styles.link}>
    <StyledText size="label" numberOfLines={1} style={styles.linkText}>
      {text}
    </StyledText>
    <Ionicons aria-hidden name="chevron-forward" size={20} color={palette.whiteAlpha[60]} />
  </PressableElement>
);

/**
 * The two halves share the width equally up to the maximum. The fixed posters width applies only
 * to the desktop layout, where the facts take the remaining space beside them; otherwise the
 * posters stand above the facts.
 */
const styles = StyleSheet.create({
  visitor: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  wide: { minWidth: 220 },
  columns: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center' },
  half: { flex: 1 },
  page: { gap: 20, padding: 24 },
  right: { gap: 8, paddingTop: 24, paddingHorizontal: 24, borderLeftWidth: 1, borderLeftColor: palette.whiteAlpha[12] },
  gifts: { paddingBottom: 32 },
  beside: { flexDirection: 'row', alignItems: 'flex-end', gap: 20 },
  posters: { width: 160 },
  above: { marginBottom: 16 },
  facts: { flex: 1 },
  narrow: { padding: 16, paddingBottom: 40 },
  head: { gap: 14, marginBottom: 8 },
  notice: { padding: 14, borderRadius: 12, borderWidth: 1, borderColor: palette.whiteAlpha[12], textAlign: 'center' },
  link: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.blueAlpha[20],
    backgroundColor: palette.navy[650],
  },
  linkText: { flex: 1 },
});
