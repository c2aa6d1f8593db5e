/*
 * Centres a picture, the caller's text and a login button in a `BodyContainer`. A press only
 * dispatches `showAuthModal()` to the redux store, so the component neither renders the login
 * dialog itself nor needs a callback or navigation from its caller.
 */
import welcoming from '@assets/vesk/renvi/renvi_curiosity.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { BodyContainer } from './BodyContainer';
import { EmptyListMessage } from './EmptyListMessage';
import { PillButton } from './PillButton';

export function SignInPrompt({ text }: { text: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <BodyContainer>
      <View style={styles.nobody}>
        <EmptyListMessage picture={welcoming} text={text}>
          <PillButton label={t('common.login')} onPress={() => dispatch(showAuthModal())} style={styles.button} />
        </EmptyListMessage>
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  nobody: { flex: 1, justifyContent: 'center' },
  button: { minWidth: 220 },
});
