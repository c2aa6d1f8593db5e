/*
 * Chooses one scene from the state of the request, the search and the session, in that order: a
 * failure first, then a search without hits, then a session that ended elsewhere, and last an
 * empty chat list. The first match returns, so the order of the checks decides what a user sees
 * when several apply.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import welcoming from '@assets/vesk/renvi/renvi_joy.webp';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { FailedScene } from '@/components/kit/FailedScene';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

interface Props {
  isSearch: boolean;
  /** Why the chats did not come: there may be some. */
  error: unknown;
  retry: () => void;
}

/** In place of the chats where there are none to show, with the way on. */
export function NoChats({ isSearch, error, retry }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const isEndedElsewhere = useAppSelector(state => state.auth.isEndedElsewhere);
  const isLarge = useLayoutContext().isWideLayout;
  const logIn = () => dispatch(showAuthModal());
  // A failure must win over the scenes below, because they would claim there are no chats when the
  // request has not told.
  if (error) return <FailedScene error={error} retry={retry} />;
  if (isSearch) return <EmptyScene isLarge={isLarge} picture={curious} text={t('activityScreen.noSearchResults')} />;
  // Logging in is the one way on here: an invitation to explore would suggest that the account has
  // no chats.
  if (isEndedElsewhere) {
    return (
      <EmptyScene isLarge={isLarge} picture={curious} text={t('activityScreen.signedOut')}>
        <PillButton label={t('common.login')} onPress={logIn} style={styles.button} />
      </EmptyScene>
    );
  }
  // Exploring is offered to everyone, while the login button is added for those without a user in
  // the store. On a wide layout the two stand side by side.
  return (
    <EmptyScene isLarge={isLarge} picture={welcoming} text={t('activityScreen.emptyText')}>
      <View style={[styles.ways, isLarge && styles.beside]}>
        <PillButton label={t('characters.exploreButton')} onPress={() => router.navigate('/')} style={styles.button} />
        {!isSignedIn && <PillButton quiet label={t('common.login')} onPress={logIn} style={styles.button} />}
      </View>
    </EmptyScene>
  );
}

const styles = StyleSheet.create({
  ways: { gap: 16 },
  beside: { flexDirection: 'row' },
  button: { minWidth: 220 },
});
