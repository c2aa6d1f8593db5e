/*
 * Shows the writing animation centred in a row of fixed height, hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { WritingAnimation } from './WritingAnimation';

export const ReplyInProgressPlaceholder = () => (
  <View aria-hidden style={styles.row}>
    <WritingAnimation />
  </View>
);

const styles = StyleSheet.create({ row: { height: 44, alignItems: 'center', justifyContent: 'center' } });
