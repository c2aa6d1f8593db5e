import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import type { useChatList } from './useChatList';

/** Below the chats: more are on their way, or did not come. */
export function ChatsFooter({ list }: { list: ReturnType<typeof useChatList> }) {
  const { t } = useTranslation();
  if (list.loading === 'more') {
    return (
      <View role="status" style={styles.footer}>
        <ActivityIndicator aria-hidden size="small" color={palette.white} />
        <Text style={styles.text}>{t('activityScreen.loadingMore')}</Text>
      </View>
    );
  }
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
