/*
 * Renders a foldable group of sliders, one per name in `RECITAL_CONTROL_NAMES`, and holds no state
 * except whether the group is open. The values belong to the parent: a moved slider hands a
 * complete new controls object to `onChange`, and the parent has to pass it back in `controls`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/components/kit/form/Slider';
import { FoldHeader } from '@/components/kit/look/FoldHeader';
import { StyledText } from '@/components/kit/StyledText';
import { RECITAL_CONTROLS } from '@/helpers/media/recitalRules';
import { RECITAL_CONTROL_NAMES, type RecitalForm } from './recitalForm';

interface Props {
  controls: RecitalForm['controls'];
  /**
   * Receives all the controls, with the moved one replaced in a copy. Moving speechRate from 0 to
   * 10 while pitchRate is -3 yields speechRate 10 and leaves pitchRate at -3.
   */
  onChange: (controls: RecitalForm['controls']) => void;
  disabled: boolean;
}

/** How fast, how loud and how high everybody speaks. Few people need it, so it is folded away. */
export function RecitalControls({ controls, onChange, disabled }: Props) {
  const { t } = useTranslation();
  // Folding removes the sliders but loses no value, because the values live in the parent's form.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.area}>
      <FoldHeader
        label={`${t('audioGen.advancedSettings')}, ${t('common.optional')}`}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <StyledText size="label">{t('audioGen.advancedSettings')}</StyledText>
        <StyledText size="small">{t('common.optional')}</StyledText>
      </FoldHeader>
      {isOpen ? (
        RECITAL_CONTROL_NAMES.map(name => (
          <Slider
            key={name}
            title={t(`audioGen.${name}`)}
            {...RECITAL_CONTROLS[name]}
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
