/*
 * Shows the blocked users held by the object passed in, with a button on each row to unblock that
 * person. The first load replaces everything with a spinner, and a failure with nothing loaded
 * gives an error scene with a retry. Otherwise come the rows, a message if there are none, and a
 * footer that asks for more.
 */
import noPicture from '@assets/ProfileBlueWhite.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FailedScene } from '@/components/kit/FailedScene';
import { Picture } from '@/components/kit/Picture';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { ListEnd, NothingHere } from './ListEnd';
import { PreferenceRow } from './PreferenceRow';
import type { BlockedUsers } from './useBlockedUsers';

/** People whose work and words stay away. */
export function BlockedList({ blocked }: { blocked: BlockedUsers }) {
  const { t } = useTranslation();
  // The default applies when total is undefined, so the footer then counts the loaded rows.
  const { items, total = items.length, loading, error, hasMore, text } = blocked;
  if (loading === 'first') return <Spinner alone style={styles.waiting} />;
  // An error that comes while rows are present does not replace them; the list stays usable.
  if (error && !items.length) return <FailedScene error={error} retry={blocked.retry} />;
  // Math.max keeps the footer from showing more rows than its total: 12 loaded rows with a
  // reported total of 10 give 12 of 12.
  return (
    <View>
      {items.map(user => (
        <PreferenceRow
          key={user._id}
          picture={
            <View style={styles.portrait}>
              <Picture
                source={user.cover?.url ?? noPicture}
                contentFit={user.cover?.url ? 'cover' : 'contain'}
                style={user.cover?.url ? styles.whole : styles.sign}
              />
            </View>
          }
          label={user.username}
          action={t('blockedlist.unblock')}
          icon={['ion', 'lock-open-outline']}
          onPress={() => blocked.unblock(user)}
        />
      ))}
      {!items.length && <NothingHere term={text}>{t('blockedlist.empty')}</NothingHere>}
      <ListEnd
        shown={items.length}
        total={Math.max(total, items.length)}
        onMore={hasMore ? blocked.loadMore : null}
        isBusy={loading === 'more'}
      />
    </View>
  );
}

/**
 * A cover fills the 44-point circle, while the substitute picture is drawn at 22 points in its
 * middle.
 */
const styles = StyleSheet.create({
  waiting: { paddingVertical: 48 },
  portrait: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 22,
    backgroundColor: palette.navy[650],
  },
  whole: { width: 44, height: 44 },
  sign: { width: 22, height: 22 },
});
