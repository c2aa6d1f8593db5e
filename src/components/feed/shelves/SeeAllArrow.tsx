import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

export const SeeAllArrow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Press label={label} onPress={onPress} hitSlop={{ left: 10 }} style={styles.arrow}>
    <Ionicons name="caret-forward" size={20} color={palette.white} />
  </Press>
);

const styles = StyleSheet.create({
  arrow: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
