import { StyleSheet, View } from 'react-native';
import { Ink } from './Ink';

/** Placeholder for the quick actions until the reply's last words have appeared. */
export const StillTelling = () => (
  <View aria-hidden style={styles.row}>
    <Ink />
  </View>
);

const styles = StyleSheet.create({ row: { height: 44, alignItems: 'center', justifyContent: 'center' } });
