import { StyleSheet, View } from 'react-native';
import { WritingAnimation } from './WritingAnimation';

/** Placeholder for the quick actions until the reply's last words have appeared. */
export const ReplyInProgressPlaceholder = () => (
  <View aria-hidden style={styles.row}>
    <WritingAnimation />
  </View>
);

const styles = StyleSheet.create({ row: { height: 44, alignItems: 'center', justifyContent: 'center' } });
