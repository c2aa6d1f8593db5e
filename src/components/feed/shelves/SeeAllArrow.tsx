/*
 * The arrow button at the end of a shelf's header. The icon has no text, so `label` names the
 * button, and `hitSlop` widens the touch area from 50 to 60 pixels on the left.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';

export const SeeAllArrow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <PressableElement label={label} onPress={onPress} hitSlop={{ left: 10 }} style={styles.arrow}>
    <Ionicons name="caret-forward" size={20} color={palette.white} />
  </PressableElement>
);

const styles = StyleSheet.create({
  arrow: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
