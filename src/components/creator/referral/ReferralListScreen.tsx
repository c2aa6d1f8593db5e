/*
 * Lists the user's referred friends page by page, with earnings, and lets the user filter them.
 * Applied filters live here and feed both the request and the list's key, so applying new ones
 * leads to a different list. The sheet only hands filters back.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ListScreen } from '@/components/kit/lists/ListScreen';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Spinner } from '@/components/kit/Spinner';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { REFERRAL_DEFAULT_FILTERS } from '@/constants/referral';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Referral } from '@/types/referral';
import { FriendRow } from './FriendRow';
import { ReferralFilterSheet } from './ReferralFilterSheet';

export function ReferralListScreen() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [filters, setFilters] = useState(REFERRAL_DEFAULT_FILTERS);
  const [isFiltering, setFiltering] = useState(false);
  // The key names whose list this is and how it is filtered; user or filter changes alter it, so
  // pages of different queries are not mixed. Without a user the list is disabled.
  const list = usePagedList<Referral>({
    key: `${userId} ${JSON.stringify(filters)}`,
    enabled: userId !== undefined,
    // The first call may come without a page and then asks for page 1.
    async load(page = 1, signal) {
      const { sortBy, order, status } = filters;
      const params = { page, limit: PAGE_SIZE_MD, sortBy, order, status };
      const { referrals = [], pagination } = (await api.get('users/referral/list', { params, signal })).data ?? {};
      // Page 2 of 3 gives next 3, page 3 of 3 gives undefined, which ends the list. Without
      // pagination data one page is assumed.
      return { items: referrals, next: page < (pagination?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  // The sheet is mounted only while filtering, so each opening starts from the filters in force.
  return (
    <ListScreen
      list={list}
      signInText={t('referral.messages.loginRequired')}
      filterLabel={t('referral.filter')}
      filterSign="filter"
      onFilter={() => setFiltering(true)}
      renderRow={(friend, index) => <FriendRow friend={friend} index={index} withEarnings />}
      rowStyle={styles.row}
      waiting={<Spinner alone size="large" />}
      empty={t('referral.noReferralsFound')}
    >
      {isFiltering && (
        <ReferralFilterSheet filters={filters} onApply={setFilters} onClose={() => setFiltering(false)} />
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.whiteAlpha[12] },
});
