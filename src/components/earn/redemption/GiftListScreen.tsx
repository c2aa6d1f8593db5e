/*
 * Shows the user's own gifts as a paged list and opens a tapped gift in a modal. The page closes
 * itself if the window is wide, asks visitors to sign in, and otherwise hands the list from
 * useOwnGiftList to PagedList.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PagedList } from '@/components/kit/lists/PagedList';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { PAGE_SIZE_MD, SKELETON_COUNT } from '@/constants/lists';
import { REDEMPTION_LIST_DATE_FORMAT } from '@/constants/referral';
import { useAppSelector } from '@/redux/store';
import type { GiftAllocation } from '@/types/redemption';
import { GiftDetailModal } from './GiftDetailModal';
import { GiftRow, GiftRowSkeletons } from './GiftRow';
import { useLeavePageOnWideWindow } from './useLeavePageOnWideWindow';
import { getGiftListKey, useOwnGiftList } from './useOwnGiftList';

/** The gift list for narrow windows; wide windows show it beside the form. */
export function GiftListScreen() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Without the signInSettled check, a user whose sign-in is still being restored would briefly
  // see the prompt for visitors.
  const isVisitor = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const isLeaving = useLeavePageOnWideWindow();
  // An undefined userId disables the list, so a page that is closing doesn't request gifts that it
  // won't show.
  const gifts = useOwnGiftList({ userId: isLeaving ? undefined : userId, pageSize: PAGE_SIZE_MD });
  const [opened, setOpened] = useState<GiftAllocation | null>(null);
  // The early returns must stay below the hooks, since React needs the same hooks in the same
  // order on each render.
  if (isLeaving) return null;
  if (isVisitor) return <SignInPrompt text={t('redemption.loginDescription')} />;
  return (
    <BodyContainer>
      <PagedList
        list={gifts}
        keyExtractor={getGiftListKey}
        renderItem={({ item }) => (
          <GiftRow allocation={item} dateFormat={REDEMPTION_LIST_DATE_FORMAT} onOpen={setOpened} hasButton />
        )}
        waiting={<GiftRowSkeletons count={SKELETON_COUNT} />}
        empty={t('redemption.noGifts')}
        contentContainerStyle={styles.page}
      />
      <GiftDetailModal allocation={opened} onClose={() => setOpened(null)} />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 16, paddingBottom: 40 } });
