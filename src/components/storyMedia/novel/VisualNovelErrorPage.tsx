/*
 * Fills the screen with an error message and a button that leads to the start page. The props come
 * in two forms: a finished text, or a caught error together with a way to retry.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { asApiError } from '@/helpers/net/apiTypes';

type Props = { text: string } | { error: unknown; retry: () => void };

export function VisualNovelErrorPage(props: Props) {
  const { t } = useTranslation();
  // A given text is shown as it is. An error is first converted to an API error, and a translated
  // general message replaces an empty one.
  const text = 'text' in props ? props.text : asApiError(props.error).message || t('visualNovelPage.notLoaded');
  // The retry button appears only for the form with an error. Closing uses dismissTo, which leaves
  // the screens above '/' instead of going back by just one.
  return (
    <View style={styles.page}>
      <Text role="alert" style={styles.text}>
        {text}
      </Text>
      {'retry' in props && <PillButton quiet label={t('common.retry')} onPress={props.retry} style={styles.button} />}
      <PillButton
        label={t('visualNovelPage.close')}
        onPress={() => router.dismissTo('/')}
        fill={ORANGE}
        style={styles.button}
      />
    </View>
  );
}

const ORANGE = ['#A8490A', '#C2570C'] as const;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: palette.black,
  },
  text: { ...TEXT_SIZES[18], maxWidth: 420, marginBottom: 8, color: palette.white, textAlign: 'center' },
  button: { minWidth: 200 },
});
