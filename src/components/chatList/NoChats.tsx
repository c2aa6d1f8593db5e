import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import welcoming from '@assets/vesk/renvi/renvi_joy.webp';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { PillButton } from '@/components/kit/PillButton';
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
      <EmptyScene picture={embarrassed} text={t('common.somethingWentWrong')}>
        <PillButton label={t('common.retry')} onPress={retry} style={styles.button} />
      </EmptyScene>
    );
  }
  if (isSearch) return <EmptyScene picture={curious} text={t('activityScreen.noSearchResults')} />;
  return (
    <EmptyScene picture={welcoming} text={t('activityScreen.emptyText')}>
      <PillButton label={t('characters.exploreButton')} onPress={() => router.navigate('/')} style={styles.button} />
      {!isSignedIn && (
        <PillButton quiet label={t('common.login')} onPress={() => dispatch(showAuthModal())} style={styles.button} />
      )}
    </EmptyScene>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 220 } });
