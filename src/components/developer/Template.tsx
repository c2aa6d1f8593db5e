/*
 * Renders a single left-aligned link that opens one fixed chat.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';

/**
 * Becomes the last segment of the route that the link pushes, /chats/ followed by this identifier.
 */
const CHAT = '65a1c0ffee00000000000001';

export function Template() {
  const router = useRouter();
  return (
    <View>
      <PressableElement accessibilityRole="link" onPress={() => router.push(`/chats/${CHAT}`)} style={styles.link}>
        <StyledText style={styles.words}>{'TODO  123'}</StyledText>
      </PressableElement>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  words: { color: 'white', fontSize: 30, lineHeight: 40 },
});
