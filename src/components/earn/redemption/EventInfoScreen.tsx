/*
 * Shows the current gift event as a page of its own, with posters, name and details. Sign-in state
 * and window width are settled first: a page that is being left renders nothing, and a visitor
 * gets a sign-in prompt. After that the event's value selects the content, where an object is
 * shown, null means that no event is active, and undefined means an error or a request still
 * running. On iOS a disclaimer naming the event follows in each of these states.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { IS_IOS } from '@/constants/platform';
import { useAppSelector } from '@/redux/store';
import type { GiftEvent } from '@/types/redemption';
import { GiftEventDetails } from './GiftEventDetails';
import { GiftEventPosters } from './GiftEventPosters';
import { formatGiftEventDates } from './giftRules';
import { useGiftEvent } from './useGiftEvent';
import { useLeavePageOnWideWindow } from './useLeavePageOnWideWindow';

/** The event page for narrow windows; wide windows show it beside the form. */
export function EventInfoScreen() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Waits until sign-in has settled. Before that a missing user may still appear, so the page
  // shows the spinner instead of flashing the sign-in prompt.
  const isVisitor = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const isLeaving = useLeavePageOnWideWindow();
  // Passing undefined while leaving keeps the user's event from being requested for a page about
  // to disappear.
  const { event, error, reload } = useGiftEvent(isLeaving ? undefined : userId);
  // The early returns come after the hooks, since React requires the same hooks to run in the same
  // order on each render.
  if (isLeaving) return null;
  if (isVisitor) return <SignInPrompt text={t('redemption.loginDescription')} />;
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={styles.page}>
        {event ? (
          <>
            <GiftEventPosters event={event} />
            <StyledText size="heading">{event.eventName}</StyledText>
            <GiftEventDetails event={event} />
          </>
        ) : event === null ? (
          <EmptyListMessage icon={['community', 'gift-off-outline']} text={t('redemption.noActiveEvent.body')} />
        ) : error ? (
          <LoadErrorMessage error={error} retry={reload} />
        ) : (
          <Spinner alone size="large" />
        )}
        {IS_IOS && (
          <StyledText size="small">{t('redemption.giftTerms.disclaimer', { eventInfo: nameOf(event) })}</StyledText>
        )}
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Joins name, location and dates for the disclaimer and drops empty parts, so an event without a
 * location gives "name, dates" with no doubled comma. The general wording covers loading, errors
 * and the absence of an event.
 */
const nameOf = (event: GiftEvent | null | undefined) =>
  event ? [event.eventName, event.location, formatGiftEventDates(event)].filter(Boolean).join(', ') : 'the event';

const styles = StyleSheet.create({ page: { gap: 18, padding: 16, paddingBottom: 40 } });
