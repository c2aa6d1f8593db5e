import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChat } from '@/components/chat/ChatContext';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';

/** The bar over the top of the message list. */
export function ChatHeader() {
  const { top } = useSafeAreaInsets();
  const { handleBack, openSettings } = useChat();
  const title = useAppSelector(({ chat }) => chat.chatInfo?.storylineSnapshot?.title);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Press label="Go back" onPress={handleBack} style={styles.button}>
        <Ionicons name="chevron-back" size={22} color={palette.white} />
      </Press>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Press label="Chat settings" onPress={() => openSettings()} style={styles.button}>
        <Ionicons name="settings" size={20} color={palette.white} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: palette.blackAlpha[80],
  },
  button: { width: 44, height: 55, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, color: palette.white, fontSize: 14, fontWeight: 'bold' },
});
