/*
 * Draws one checkbox chip for each audience option, side by side, and keeps no state of its own.
 * The selection comes from the settings slice, passes through selectedAudiencesOrAll and decides
 * which chips are on. Pressing a chip dispatches a toggle for its key, and the resulting store
 * update renders the chips again with the new selection.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { EXPLORE_GENDER_OPTIONS } from '@/constants/explore';
import { GENDER_CHIP_CONFIG } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { selectedAudiencesOrAll } from '@/helpers/flow/audience';
import { toggleTargetAudienceFilter } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

/** No selection means all audiences. */
export function AudienceGenderSelector() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The empty array stands in for a setting that is null or undefined, so the helper gets a list
  // in that case too. The chips mirror the helper's result rather than the raw setting, so what is
  // drawn as checked can differ from what the store holds.
  const chosen = selectedAudiencesOrAll(useAppSelector(state => state.setting.targetAudienceFilter) ?? []);
  return (
    <View style={styles.body}>
      <Text style={styles.title}>{t('contentPreferences.audienceTitle')}</Text>
      <Text style={styles.text}>{t('contentPreferences.audienceDesc')}</Text>
      <View style={styles.chips}>
        {EXPLORE_GENDER_OPTIONS.map(({ key, icon, labelKey }) => {
          const isOn = chosen.includes(key);
          // The option key indexes the colour table, so an option added to EXPLORE_GENDER_OPTIONS
          // needs an entry there as well; destructuring a missing one would throw during render.
          const { fillColors, borderColors } = GENDER_CHIP_CONFIG[key];
          const label = t(labelKey);
          return (
            <PressableElement
              key={key}
              label={label}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isOn }}
              onPress={() => dispatch(toggleTargetAudienceFilter(key))}
              style={styles.chip}
            >
              <LinearGradient colors={isOn ? borderColors : PLAIN.rim} style={styles.rim}>
                <LinearGradient colors={isOn ? fillColors : PLAIN.fill} style={styles.fill}>
                  <Ionicons aria-hidden name={icon} size={18} color={isOn ? palette.white : palette.blueGray[200]} />
                  <Text numberOfLines={1} style={[styles.label, isOn && styles.on]}>
                    {label}
                  </Text>
                </LinearGradient>
              </LinearGradient>
            </PressableElement>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Colours of an unchecked chip. Each gradient gets the same colour twice, which yields a flat
 * surface while both states keep the same nested layout.
 */
const PLAIN = {
  rim: [palette.whiteAlpha[12], palette.whiteAlpha[12]],
  fill: [palette.navy[650], palette.navy[650]],
} as const;

/**
 * The 1.5 padding of the rim is what shows as the chip's border, because the fill covers the rest
 * of the outer gradient.
 */
const styles = StyleSheet.create({
  body: { gap: 8 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80] },
  chips: { flexDirection: 'row', gap: 10, marginTop: 6 },
  chip: { flex: 1 },
  rim: { padding: 1.5, borderRadius: 16 },
  fill: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, borderRadius: 12 },
  label: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  on: { color: palette.white, fontFamily: 'Roboto-Medium' },
});
