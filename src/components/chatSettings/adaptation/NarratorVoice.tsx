/*
 * Shows the narrator's voice from the context as a card that can be pressed to replace it, with a
 * button to remove it, or a single button to choose one when none is set.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { VoiceCard } from '@/components/voices/VoiceCard';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import type { AdaptationSectionProps } from './adaptationSettingsContext';

export function NarratorVoice({
  desk: context,
  isOptional = false,
}: AdaptationSectionProps & { isOptional?: boolean }) {
  const { t } = useTranslation();
  const { narrator, lists, settings } = context;
  const { models } = lists.speech;
  // The card takes the model's position in the full speech list, so the index must come from this
  // same array. Without a chosen model it is 0.
  const model = findChosenAdaptationModel(models, 'speech', settings);
  if (!narrator.voice) {
    // An optional narrator gets a quiet button and a softer text; otherwise the label asks the
    // user to select one.
    const label = t(`chatSettings.playMode.${isOptional ? 'narratorVoiceOptional' : 'pleaseSelectNarrator'}`);
    return <PillButton quiet={isOptional} label={label} onPress={narrator.choose} />;
  }
  return (
    <View style={styles.voice}>
      <VoiceCard
        item={narrator.voice}
        hideDescription
        hidePrice={model?.apiProvider === 'byteplus'}
        ttsModelIndex={model ? models.indexOf(model) : 0}
        onPress={narrator.choose}
      />
      <PillButton quiet height={44} label={t('chatSettings.playMode.removeNarratorVoice')} onPress={narrator.remove} />
    </View>
  );
}

const styles = StyleSheet.create({ voice: { gap: 10 } });
