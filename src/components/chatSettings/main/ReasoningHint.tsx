/*
 * Offers a button that turns reasoning on, and renders nothing unless the chat's model can reason,
 * lets the user toggle it and has it switched off.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MainSectionProps } from './mainSettingProps';

/** Recommends reasoning, because models that reason use their tools more reliably. */
export function ReasoningHint({ model, settings, defaultsMode, onSettingsUpdate }: MainSectionProps) {
  const { t } = useTranslation();
  // Defaults, free models and chats that already reason get no hint. Saving reasoning as true
  // makes this condition hold, so the hint disappears by itself once the settings update.
  if (defaultsMode || settings.reasoning || model?.free) return null;
  // A model that reasons without being toggleable is left out too, since the button would have
  // nothing to switch.
  if (!model?.reasoningModel || !model.reasoningOptions?.toggleable) return null;
  return (
    <View style={styles.hint}>
      <Text style={styles.text}>{t('chatSettings.functions.reasoningRecommendation')}</Text>
      <PillButton
        quiet
        height={40}
        label={t('chatSettings.functions.turnOnReasoning')}
        onPress={() => void onSettingsUpdate({ reasoning: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { gap: 12, padding: 14, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
});
