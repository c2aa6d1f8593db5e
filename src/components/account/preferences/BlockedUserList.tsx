/*
 * Lists blocked users from state owned by the caller, so unblocking, retrying and loading further
 * rows are all calls back into the blocked object. Control falls through three cases in order:
 * first load, failure with no rows, then the list with its empty message and footer.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Spinner } from '@/components/kit/Spinner';
import { PreferenceRow } from './PreferenceRow';
import { EmptyPreferenceList, ShowMoreFooter } from './ShowMoreFooter';
import type { BlockedUsers } from './useBlockedUsers';

export function BlockedUserList({ blocked }: { blocked: BlockedUsers }) {
  const { t } = useTranslation();
  // A total that is undefined falls back to the number of rows loaded so far.
  const { items, total = items.length, loading, error, hasMore, text } = blocked;
  if (loading === 'first') return <Spinner alone style={styles.waiting} />;
  // Checking for rows as well as the error keeps loaded people on screen when a later request
  // fails.
  if (error && !items.length) return <LoadErrorMessage error={error} retry={blocked.retry} />;
  // The footer's total is never below the number of rows, and a null onMore removes its button
  // once hasMore is false.
  return (
    <View>
      {items.map(user => (
        <PreferenceRow
          key={user._id}
          picture={<Avatar cover={user.cover} size={44} />}
          label={user.username}
          action={t('blockedlist.unblock')}
          icon={['ion', 'lock-open-outline']}
          onPress={() => blocked.unblock(user)}
        />
      ))}
      {!items.length && <EmptyPreferenceList term={text}>{t('blockedlist.empty')}</EmptyPreferenceList>}
      <ShowMoreFooter
        shown={items.length}
        total={Math.max(total, items.length)}
        onMore={hasMore ? blocked.loadMore : null}
        isBusy={loading === 'more'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { paddingVertical: 48 },
});
