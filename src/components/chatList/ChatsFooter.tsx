/*
 * Shows the state of loading further chats: a spinner with a text while they load, a retry button
 * after a failure, and otherwise nothing.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import type { useChatList } from './useChatList';

/** Below the chats: more are on their way, or did not come. */
export function ChatsFooter({ list }: { list: ReturnType<typeof useChatList> }) {
  const { t } = useTranslation();
  // Comes before the error check, so during a retry the spinner replaces the button even if the
  // old error is still set.
  if (list.loading === 'more') {
    return (
      <View role="status" style={styles.footer}>
        <Spinner />
        <Text style={styles.text}>{t('activityScreen.loadingMore')}</Text>
      </View>
    );
  }
  // The button needs an error, at least one loaded chat and more to fetch. A failure with an empty
  // list shows nothing here, and the retry simply asks for the next chats again.
  if (!list.error || !list.items.length || !list.hasMore) return null;
  return (
    <View style={styles.footer}>
      <PillButton quiet label={t('common.retry')} onPress={list.loadMore} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, paddingVertical: 16 },
  text: { color: palette.blueGray[200], fontFamily: 'Roboto-Regular', fontSize: 14 },
});
