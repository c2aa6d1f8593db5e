import { StyleSheet, View } from 'react-native';
import { Ink } from './Ink';

/** Keeps the place of the quick actions while the last words of a reply appear: nobody goes on from half a sentence. */
export const StillTelling = () => (
  <View aria-hidden style={styles.row}>
    <Ink />
  </View>
);

const styles = StyleSheet.create({ row: { height: 44, alignItems: 'center', justifyContent: 'center' } });
