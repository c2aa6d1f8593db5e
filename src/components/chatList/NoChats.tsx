import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import welcoming from '@assets/vesk/renvi/renvi_joy.webp';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/webStyle';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

interface Props {
  isSearch: boolean;
  /** The chats could not be loaded: there may be some. */
  hasFailed: boolean;
  retry: () => void;
}

/** In place of the chats where there are none to show, with the way on. */
export function NoChats({ isSearch, hasFailed, retry }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  if (hasFailed) {
    return (
      <Scene picture={embarrassed} text={t('common.somethingWentWrong')}>
        <PillButton label={t('common.retry')} onPress={retry} style={styles.button} />
      </Scene>
    );
  }
  if (isSearch) return <Scene picture={curious} text={t('activityScreen.noSearchResults')} />;
  return (
    <Scene picture={welcoming} text={t('activityScreen.emptyText')}>
      <PillButton label={t('characters.exploreButton')} onPress={() => router.navigate('/')} style={styles.button} />
      {!isSignedIn && (
        <PillButton quiet label={t('common.login')} onPress={() => dispatch(showAuthModal())} style={styles.button} />
      )}
    </Scene>
  );
}

interface SceneProps {
  picture: number;
  text: string;
  children?: React.ReactNode;
}

const Scene = ({ picture, text, children }: SceneProps) => (
  <View style={styles.scene}>
    <Picture source={picture} contentFit="contain" style={styles.picture} />
    <Text role="status" style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  scene: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  picture: { width: 180, height: 180 },
  text: {
    maxWidth: 320,
    color: palette.blueGray[200],
    fontFamily: 'Poppins-Regular',
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
  button: { minWidth: 220 },
});
