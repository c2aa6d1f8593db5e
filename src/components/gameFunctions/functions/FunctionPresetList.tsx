/*
 * Lists the ready-made function presets in a collapsible guide and hands the chosen one to the
 * parent. A press asks for confirmation, then loads the presets and calls onApply; nothing is
 * stored here.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { CollapsibleGuide } from '@/components/kit/writing/CollapsibleGuide';
import { palette } from '@/constants/palette';
import { askConfirmation } from '@/services/dialogs';
import type { FunctionPreset } from './presets/functionPreset';

/**
 * Filled into the attribution line below the list through its url parameter.
 */
const LICENCE = 'https://creativecommons.org/licenses/by/4.0/legalcode';

/**
 * Each key is both the stem of the translation keys and the name of the preset in the presets
 * module. For presetDnd the texts are presetDnd, presetDndDesc and presetDndConfirm, so a new row
 * needs all three and a preset of the same name. The const assertion keeps the keys as literal
 * types for these lookups.
 */
const PRESETS = [
  { key: 'presetDndLite', icon: 'dice-d20-outline', colour: palette.green[350] },
  { key: 'presetDnd', icon: 'dice-d20-outline', colour: palette.pink[250] },
  { key: 'presetDating', icon: 'heart-outline', colour: palette.pink[250] },
  { key: 'presetSurvival', icon: 'campfire', colour: palette.gold[600] },
] as const;

export function FunctionPresetList({ onApply }: { onApply: (preset: FunctionPreset) => void }) {
  const { t } = useTranslation();
  // Asks first, so a refusal ends here with nothing loaded or changed.
  async function apply(key: (typeof PRESETS)[number]['key']) {
    if (!(await askConfirmation({ message: t(`storylineFunctions.${key}Confirm`) }))) return;
    // Imported on demand, so the presets are not needed until one is confirmed. Later presses
    // reuse the loaded module.
    const { presets } = await import('./presets');
    onApply(presets[key]);
  }
  return (
    <CollapsibleGuide title={t('storylineFunctions.presetsSection')}>
      {PRESETS.map(({ key, icon, colour }) => (
        <PressableElement key={key} onPress={() => void apply(key)} style={styles.preset}>
          <MaterialCommunityIcons aria-hidden name={icon} size={28} color={colour} />
          <View style={styles.words}>
            <StyledText size="label">
              {t(`storylineFunctions.${key}`)}
              <StyledText size="small">{`  ${t('storylineFunctions.presetExample')}`}</StyledText>
            </StyledText>
            <StyledText size="note">{t(`storylineFunctions.${key}Desc`)}</StyledText>
          </View>
          <MaterialCommunityIcons aria-hidden name="download-outline" size={20} color={palette.whiteAlpha[60]} />
        </PressableElement>
      ))}
      <StyledText size="small">{t('storylineFunctions.presetSrdAttribution', { url: LICENCE })}</StyledText>
    </CollapsibleGuide>
  );
}

const styles = StyleSheet.create({
  preset: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  words: { flex: 1, gap: 4 },
});
