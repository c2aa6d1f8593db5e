/*
 * Collapsible section with a slider for each voice control. The values belong to the parent: a
 * slider reports its change through onChange, and the new value comes back in controls. Only
 * whether the section is open is kept here, and while it is closed a short description takes the
 * place of the sliders.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/components/kit/form/Slider';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { StyledText } from '@/components/kit/StyledText';
import { VOICE_CONTROL_RANGES } from '@/helpers/media/audioGenerationRules';
import { type AudioGenerationForm, VOICE_CONTROL_NAMES } from './audioGenerationForm';

interface Props {
  controls: AudioGenerationForm['controls'];
  /**
   * Receives the complete set of controls, with one value replaced, so the parent can store it as
   * it is.
   */
  onChange: (controls: AudioGenerationForm['controls']) => void;
  disabled: boolean;
}

/**
 * disabled locks the sliders only; the section can still be opened to look at the values.
 */
export function AdvancedSpeechSettings({ controls, onChange, disabled }: Props) {
  const { t } = useTranslation();
  // Starts closed, and is closed again after a remount.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.area}>
      <CollapsibleSectionHeader
        label={`${t('audioGen.advancedSettings')}, ${t('common.optional')}`}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <StyledText size="label">{t('audioGen.advancedSettings')}</StyledText>
        <StyledText size="small">{t('common.optional')}</StyledText>
      </CollapsibleSectionHeader>
      {isOpen ? (
        VOICE_CONTROL_NAMES.map(name => (
          <Slider
            key={name}
            title={t(`audioGen.${name}`)}
            {...VOICE_CONTROL_RANGES[name]}
            step={1}
            value={controls[name]}
            onChange={value => onChange({ ...controls, [name]: value })}
            disabled={disabled}
          />
        ))
      ) : (
        <StyledText size="note">{t('audioGen.audioControlsDesc')}</StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: 6 } });
