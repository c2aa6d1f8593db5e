import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { palette } from '@/constants/palette';

interface Props extends Pick<ActivityIndicatorProps, 'size' | 'color' | 'style' | 'animating' | 'hidesWhenStopped'> {
  /** Announces the loading state to screen readers. Set it if no other text does. */
  alone?: boolean;
}

export function Spinner({ alone, color = palette.white, size = 'small', ...rest }: Props) {
  const { t } = useTranslation();
  const spoken = alone ? { 'aria-label': t('common.loading') } : { 'aria-hidden': true };
  // A touch that starts on a spinner would end without an event when the spinner disappears.
  return <ActivityIndicator pointerEvents="none" {...rest} {...spoken} color={color} size={size} />;
}
