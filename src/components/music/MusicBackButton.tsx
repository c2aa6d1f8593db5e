/*
 * Draws the button that leaves a music page, as a cross or as a back arrow depending on the route.
 */
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { palette } from '@/constants/palette';
import { goBack } from '@/services/goBack';

interface Props {
  /**
   * Handed to `goBack` as the place to fall back on.
   */
  fallback?: Href;
  /**
   * Lays the button over the page, 8 pixels below the safe area.
   */
  floats?: boolean;
}

export function MusicBackButton({ fallback = '/explore', floats }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Changes only icon and label; pressing does the same in both cases.
  const isFromPlayer = useRouteParams().from === 'bubble';
  return (
    <IconButton
      icon={isFromPlayer ? 'close' : 'chevron-back'}
      label={t(isFromPlayer ? 'common.close' : 'common.back')}
      onPress={() => goBack(fallback)}
      style={floats && [styles.floating, { top: top + 8 }]}
    />
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 12, backgroundColor: palette.blackAlpha[50] },
});
