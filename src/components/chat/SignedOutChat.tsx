/*
 * Fills the chat's place with a picture, a text and two buttons, for logging in or going back.
 * Logging in only opens the auth modal through the store; this page does not watch for the result,
 * so whatever renders it must replace it afterwards.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { goBack } from '@/services/goBack';

export function SignedOutChat({ text }: { text?: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.page}>
      <EmptyListMessage picture={curious} text={text ?? t('chat.signInFirst')}>
        <PillButton label={t('common.login')} onPress={() => dispatch(showAuthModal())} style={styles.button} />
        <PillButton quiet label={t('common.back')} onPress={() => goBack('/')} style={styles.button} />
      </EmptyListMessage>
    </View>
  );
}

/**
 * The shared minimum width makes both buttons equally wide as long as their labels are short.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: palette.navy[900] },
  button: { minWidth: 220 },
});
