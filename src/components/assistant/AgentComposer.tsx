/*
 * The input row of the assistant chat, with a send button that becomes a stop button while a reply
 * streams. Typed text is kept in local state and in a store for the given surface, so an unsent
 * draft can be restored. Sending does not empty the field; that happens when the parent reports
 * streaming, which also locks the field.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInput, View } from 'react-native';
import { GrowingTextInput } from '@/components/kit/form/GrowingTextInput';
import { IconButton } from '@/components/kit/IconButton';
import {
  createEnterKeyHandler,
  dismissOnScreenKeyboard,
  keepFieldFocusProps,
  refocusTextField,
} from '@/components/kit/keyboard/textFieldKeyboard';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  sendMessageToAssistant,
  stopAssistantReply,
  unansweredMessageStorage,
} from '@/services/agent/assistantConversation';

export function AgentComposer({ surface, streaming }: { surface: string; streaming: boolean }) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const words = unansweredMessageStorage(surface);
  useEffect(() => {
    // Reading the draft takes time, so text typed meanwhile wins: with "Hi" in the field, a stored
    // "Hello" is ignored. The effect depends on the surface alone, so the end of a reply does not
    // bring a draft back.
    if (!streaming) void words.get().then(stored => setText(now => now || stored || ''));
  }, [surface]);
  // Clears with setText rather than type, so that the stored copy is not overwritten with an empty
  // string. When streaming ends, and also on a first render without streaming, the field gets the
  // focus.
  useEffect(() => {
    if (streaming) setText('');
    else refocusTextField(field.current);
  }, [streaming]);

  // Each change goes to both places, so the stored draft keeps up with the field.
  function type(typed: string) {
    setText(typed);
    words.keep(typed);
  }
  function send() {
    // The keyboard closes only if the message was accepted; otherwise the text and the keyboard
    // stay for another try.
    if (sendMessageToAssistant(text)) dismissOnScreenKeyboard();
  }
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <GrowingTextInput
          ref={field}
          value={text}
          onChangeText={type}
          onKeyPress={createEnterKeyHandler(send)}
          editable={!streaming}
          minHeight={44}
          maxHeight={120}
          placeholder={t('agent.placeholder')}
          accessibilityLabel={t('agent.placeholder')}
          placeholderTextColor={palette.whiteAlpha[60]}
          selectionColor={palette.pink[250]}
          style={styles.field}
        />
      </View>
      <View {...keepFieldFocusProps}>
        {streaming ? (
          <IconButton icon="stop" label={t('common.stop')} onPress={stopAssistantReply} style={styles.button} />
        ) : (
          <IconButton
            icon="arrow-up"
            label={t('common.send')}
            onPress={send}
            disabled={!text.trim()}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 12 },
  box: {
    flex: 1,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  field: {
    ...TEXT_SIZES[16],
    paddingHorizontal: 16,
    paddingTop: 11,
    paddingBottom: 9,
    color: palette.white,
    textAlignVertical: 'top',
  },
  button: { backgroundColor: palette.brandBlueAlpha[100] },
});
