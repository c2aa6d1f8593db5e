/*
 * Shows a syncing line for a reply that is marked as streaming while this device streams nothing
 * itself. Finished and older replies get none.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { Message, MessageChoice } from '@/types/message';

/**
 * Two minutes, counted from the creation of the choice or, failing that, of the message.
 */
const INTERRUPTED_AFTER_MS = 120_000;

/** Tells the user that this reply is still being written on the server or another device. */
export function ReplyInProgressElsewhereNotice({
  message,
  choice,
}: {
  message: Message;
  choice: MessageChoice | undefined;
}) {
  if (!choice?.streaming || choice.finishReason === 'stop') return null;
  const createdAt = choice.createdAt ?? message.createdAt;
  // A missing or unreadable date keeps the notice, as NaN fails the comparison. The age is checked
  // on render only; no timer hides the line.
  return !(createdAt && Date.now() - Date.parse(createdAt) >= INTERRUPTED_AFTER_MS) && <Notice />;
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
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
});
