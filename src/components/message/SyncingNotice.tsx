import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import type { Message, MessageChoice } from '@/types/message';

/** A reply that is still unfinished after this long has stopped growing. */
const LONGEST_MS = 120_000;

/** Tells that a reply goes on being written where this device does not see it. */
export function SyncingNotice({ message, choice }: { message: Message; choice: MessageChoice | undefined }) {
  if (!choice?.streaming || choice.finishReason === 'stop') return null;
  const createdAt = choice.createdAt ?? message.createdAt;
  return !(createdAt && Date.now() - Date.parse(createdAt) >= LONGEST_MS) && <Notice />;
}

function Notice() {
  const { t } = useTranslation();
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  if (isStreaming) return null;
  return (
    <View style={styles.line}>
      <Spinner color={palette.whiteAlpha[60]} />
      <Text style={styles.text}>{t('chat.syncingMessage')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingTop: 10 },
  text: { color: palette.whiteAlpha[60], fontSize: 13 },
});
