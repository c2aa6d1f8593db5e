import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { StyledText } from '@/components/kit/StyledText';

const CHAT = '65a1c0ffee00000000000001';

export function Template() {
  const router = useRouter();
  return (
    <View>
      <Press accessibilityRole="link" onPress={() => router.push(`/chats/${CHAT}`)} style={styles.link}>
        <StyledText style={styles.words}>{'TODO  123'}</StyledText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  words: { color: 'white', fontSize: 30, lineHeight: 40 },
});
