import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { palette } from '@/constants/palette';

interface Props extends Pick<ActivityIndicatorProps, 'size' | 'color' | 'style' | 'animating' | 'hidesWhenStopped'> {
  /** Nothing else says that something is on its way, so it says so itself to those who listen. */
  alone?: boolean;
}

/** Something is on its way. */
export function Spinner({ alone, color = palette.white, size = 'small', ...rest }: Props) {
  const { t } = useTranslation();
  const spoken = alone ? { 'aria-label': t('common.loading') } : { 'aria-hidden': true };
  return <ActivityIndicator {...rest} {...spoken} color={color} size={size} />;
}
