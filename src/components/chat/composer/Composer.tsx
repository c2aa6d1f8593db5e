import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';

/** Where the player writes: the foot of the message list, there while the newest messages are. */
export function Composer() {
  const { t } = useTranslation();
  const { sendMessage, stopStream } = useChat();
  const streaming = useAppSelector(state => state.chat.streaming);
  const [text, setText] = useState('');

  const send = async () => {
    setText('');
    const isSent = await sendMessage(text, 'normal');
    if (!isSent) setText(written => written || text);
  };

  return (
    <View style={styles.bar}>
      {streaming ? (
        <PillButton label={t('chatInput.stopGenerating')} onPress={() => stopStream()} />
      ) : (
        <>
          <TextInput
            multiline
            accessibilityLabel={t('chatInput.inputAccessibilityLabel')}
            value={text}
            onChangeText={setText}
            style={styles.field}
          />
          <PillButton label={t('chatInput.sendMessage')} disabled={!text.trim()} onPress={send} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, padding: 16, backgroundColor: palette.blackAlpha[80] },
  field: {
    minHeight: 44,
    maxHeight: 250,
    padding: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    color: palette.white,
    fontSize: 18,
  },
});
