/*
 * Offers ready-made first messages as buttons and sends the tapped text unchanged through
 * sendMessageToAssistant. The list gives way as soon as the conversation starts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { sendMessageToAssistant } from '@/services/agent/assistantConversation';
import type { AgentSession } from '@/types/agent';

interface Props {
  suggestions: readonly string[] | undefined;
  session: AgentSession;
}

/**
 * Suggestions may be undefined, which is treated as an empty list. Each text also serves as its
 * React key, so the texts within one list must differ.
 */
export function AgentSuggestions({ suggestions = [], session }: Props) {
  // Messages from the assistant alone, such as a greeting, do not count as a beginning; a user
  // message or a running stream does.
  const hasBegun = session.streaming || session.messages.some(({ role }) => role === 'user');
  if (hasBegun || !suggestions.length) return null;
  return (
    <View style={styles.list}>
      {suggestions.map(text => (
        <PressableElement key={text} onPress={() => sendMessageToAssistant(text)} style={styles.suggestion}>
          <Text numberOfLines={2} style={styles.text}>
            {text}
          </Text>
        </PressableElement>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 14, paddingBottom: 4 },
  suggestion: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  text: { ...TEXT_SIZES[14], color: palette.white },
});
