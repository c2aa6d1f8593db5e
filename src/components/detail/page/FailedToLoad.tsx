/*
 * Shows a full page for a failed load: a picture, a title, a message and a retry button in the
 * centre, with a back button in the top left corner. Both actions come from the caller, and
 * nothing is remembered here between attempts. The message is the caller's error text if there is
 * one, otherwise a translated default.
 */
import portrait from '@assets/vesk/renvi/renvi_surprise.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

interface Props {
  /**
   * Null, undefined and an empty text all lead to the default message, because the fallback uses
   * || and not ??.
   */
  searchError?: string | null;
  /** Loads the page again as if it were opened for the first time. */
  fetchData: (isFirst: true) => void;
  onBackPress: () => void;
}

/**
 * Retry wraps fetchData in a function so that it receives true and not the press event. The back
 * button follows the centred content and is positioned absolutely, so it does not push that
 * content off centre. It keeps 10 below the safe area: an inset of 47 puts it at 57.
 */
export function FailedToLoad({ searchError, fetchData, onBackPress }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const { top } = useSafeAreaInsets();
  const size = isDesktopLayout ? 300 : 150;
  return (
    <BodyContainer avoidKeyboard={false}>
      <View style={styles.page}>
        <Picture source={portrait} contentFit="contain" style={{ width: size, height: size }} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('error.failedToLoadStory')}
        </Text>
        <Text style={styles.message}>{searchError || t('error.defaultErrorMessage')}</Text>
        <PillButton
          label={t('common.retry')}
          icon={<Ionicons name="refresh-outline" size={18} color={palette.white} />}
          rim={gradients.pinkFadeToBlue}
          rimLocations={gradients.pinkFadeToBlueLocations}
          onPress={() => fetchData(true)}
          style={styles.retry}
          labelStyle={styles.retryLabel}
        />
      </View>
      <PressableElement label={t('common.back')} onPress={onBackPress} style={[styles.back, { top: top + 10 }]}>
        <Ionicons name="arrow-back" size={24} color={palette.white} />
      </PressableElement>
    </BodyContainer>
  );
}

/**
 * The page style needs flex 1 to fill the container; without it the content would have no spare
 * height to be centred in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { ...TEXT_STYLES.heading, marginTop: 16, textAlign: 'center' },
  message: {
    ...TEXT_SIZES[14],
    marginTop: 8,
    marginBottom: 24,
    paddingHorizontal: 32,
    color: palette.whiteAlpha[60],
    textAlign: 'center',
  },
  retry: { minWidth: 160 },
  retryLabel: { ...TEXT_SIZES[14], fontWeight: '600' },
  back: {
    position: 'absolute',
    left: 16,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[10],
  },
});
