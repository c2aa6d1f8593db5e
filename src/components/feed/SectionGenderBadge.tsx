/*
 * Draws one icon for each gender that getEffectiveGenders derives from the audience filter in the
 * store, and nothing if there are none, so callers need no check of their own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GENDER_CHIP_CONFIG } from '@/constants/looks';
import { getEffectiveGenders } from '@/helpers/flow/audience';
import { useAppSelector } from '@/redux/store';

/** Shows that the list is filtered by the user's target audience. */
export function SectionGenderBadge({ size = 18, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  const genders = getEffectiveGenders(useAppSelector(state => state.setting.targetAudienceFilter));
  if (!genders.length) return null;
  return (
    <View style={[styles.row, style]}>
      {genders.map(gender => {
        // Every gender in the list needs an entry here, because destructuring undefined throws.
        const { icon, fill } = GENDER_CHIP_CONFIG[gender];
        return <Ionicons key={gender} name={icon} size={size} color={fill} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2, marginLeft: 6 } });
