import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { SignInScene } from '@/components/kit/SignInScene';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { REFERRAL_DEFAULT_FILTERS } from '@/constants/referral';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Referral } from '@/types/referral';
import { FriendFilters } from './FriendFilters';
import { FriendRow } from './FriendRow';

/** Everybody who came with the reader's code. */
export function ReferralListScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const [filters, setFilters] = useState(REFERRAL_DEFAULT_FILTERS);
  const [isFiltering, setFiltering] = useState(false);
  const list = usePagedList<Referral>({
    key: `${userId} ${JSON.stringify(filters)}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      const { sortBy, order, status } = filters;
      const params = { page, limit: PAGE_SIZE_MD, sortBy, order, status };
      const { referrals = [], pagination } = (await api.get('users/referral/list', { params, signal })).data ?? {};
      return { items: referrals, next: page < (pagination?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  if (isSignedOut) return <SignInScene text={t('referral.messages.loginRequired')} />;

  const columns = isWideLayout ? 2 : 1;
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerRight: () => (
            <IconButton
              icon="filter"
              label={t('referral.filter')}
              onPress={() => setFiltering(true)}
              style={styles.filter}
            />
          ),
        }}
      />
      <PagedList
        key={columns}
        list={list}
        numColumns={columns}
        renderItem={({ item, index }) => (
          <View style={[styles.cell, isWideLayout && styles.half]}>
            <FriendRow friend={item} index={index} withEarnings />
          </View>
        )}
        waiting={<Spinner alone size="large" />}
        empty={t('referral.noReferralsFound')}
        contentContainerStyle={styles.list}
      />
      {isFiltering && <FriendFilters filters={filters} onApply={setFilters} onClose={() => setFiltering(false)} />}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  filter: { marginRight: 8 },
  list: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingBottom: 60 },
  cell: {
    width: '100%',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
  },
  half: { width: '50%' },
});
