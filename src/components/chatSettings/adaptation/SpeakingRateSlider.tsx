/*
 * Wraps the general slider for speech rates from 0.5 to 1.5.
 */
import { useTranslation } from 'react-i18next';
import { Slider } from '@/components/kit/form/Slider';

interface Props {
  value: number | undefined;
  onValueChange: (rate: number) => void;
  label?: string;
}

/**
 * An unset rate shows as "1.0x" without being stored. One decimal also hides rounding noise:
 * 0.7999999 reads "0.8x".
 */
export function SpeakingRateSlider({ value = 1, onValueChange, label }: Props) {
  const { t } = useTranslation();
  return (
    <Slider
      title={label ?? t('chatSettings.playMode.speakingRate')}
      value={value}
      min={0.5}
      max={1.5}
      step={0.1}
      textOf={rate => `${rate.toFixed(1)}x`}
      onChange={onValueChange}
    />
  );
}
