/*
 * Switches a text between its original and its translation, without any state of its own: the
 * result of `useTranslatedText` decides what is shown.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from './PressableElement';
import { Spinner } from './Spinner';
import type { useTranslatedText } from './useTranslatedText';

/**
 * Taken from the hook's return type, so a change there shows up here as a type error.
 */
type Props = Pick<ReturnType<typeof useTranslatedText>, 'isShown' | 'isBusy' | 'toggle'>;

/**
 * While busy, the button is disabled, so `toggle` can't be called again. The spinner then replaces
 * the label and has to be `alone` to be announced.
 */
export function TranslateButton({ isShown, isBusy, toggle }: Props) {
  const { t } = useTranslation();
  return (
    <PressableElement disabled={isBusy} onPress={toggle} accessibilityState={{ busy: isBusy }} style={styles.button}>
      {isBusy ? (
        <Spinner alone />
      ) : (
        <Text style={styles.text}>{t(isShown ? 'comments.showOriginal' : 'comments.translate')}</Text>
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 90, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  text: { ...TEXT_SIZES[14], color: palette.blue[100] },
});
