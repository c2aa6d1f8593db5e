/*
 * Explains why the list of chats is empty and offers a way on. The causes are tested in a fixed
 * order: a failed load, a search without results, a session ended elsewhere, and last a user who
 * simply has no chats. That last case has two layouts, a plain message on narrow screens and a
 * panel with a large picture on wide ones, which share the same buttons.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import welcoming from '@assets/vesk/renvi/renvi_joy.webp';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { exploreLinkBackground } from '@/components/kit/look/exploreLinkBackground';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

interface Props {
  /**
   * Expected to be true only for real search text: the screen trims it first, so a field with
   * nothing but spaces counts as no search.
   */
  isSearch: boolean;
  /** Set if the chats could not be loaded. The list is then empty, although the user may have chats. */
  error: unknown;
  /**
   * Passed on to the error message alone; the other cases offer no retry.
   */
  retry: () => void;
}

/**
 * All hooks run before the first return, since React needs them in the same order on each render.
 * A new case belongs below them.
 */
export function EmptyChatListMessage({ isSearch, error, retry }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const isEndedElsewhere = useAppSelector(state => state.auth.isEndedElsewhere);
  const isLarge = useLayoutContext().isWideLayout;
  const logIn = () => dispatch(showAuthModal());
  // Goes first because a failure during a search would otherwise be reported as no results.
  if (error) return <LoadErrorMessage error={error} retry={retry} />;
  if (isSearch)
    return <EmptyListMessage isLarge={isLarge} picture={curious} text={t('activityScreen.noSearchResults')} />;
  // Comes before the welcome, so someone whose session has ended is told so and offered the login,
  // not greeted as if they had no chats.
  if (isEndedElsewhere) {
    return (
      <EmptyListMessage isLarge={isLarge} picture={curious} text={t('activityScreen.signedOut')}>
        <PillButton label={t('common.login')} onPress={logIn} style={styles.button} />
      </EmptyListMessage>
    );
  }
  // Built once for both layouts. The way to explore is there for everybody; the login is added for
  // users who are not signed in, as the quieter second button. The buttons stand side by side on
  // wide screens and are stacked otherwise.
  const ways = (
    <View style={[styles.ways, isLarge && styles.beside]}>
      <PillButton label={t('characters.exploreButton')} onPress={() => router.navigate('/')} style={styles.button} />
      {!isSignedIn && <PillButton quiet label={t('common.login')} onPress={logIn} style={styles.button} />}
    </View>
  );
  if (!isLarge) {
    return (
      <EmptyListMessage picture={welcoming} text={t('activityScreen.emptyText')}>
        {ways}
      </EmptyListMessage>
    );
  }
  // The wide panel is laid out here, not by the shared message component, so it has to give its
  // text the status role itself.
  return (
    <View style={styles.welcome}>
      <Picture source={welcoming} contentFit="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text role="status" style={styles.text}>
          {t('activityScreen.emptyText')}
        </Text>
        {ways}
      </View>
    </View>
  );
}

/**
 * The words may shrink and the picture has a fixed size, so in a tight panel the text wraps rather
 * than squeezing the picture. The maximum of 380 keeps the lines short when there is plenty of
 * room.
 */
const styles = StyleSheet.create({
  welcome: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 40,
    marginHorizontal: 8,
    marginBottom: 12,
    padding: 24,
    borderRadius: 20,
    ...exploreLinkBackground,
  },
  picture: { width: 230, height: 230 },
  words: { flexShrink: 1, alignItems: 'flex-start', gap: 22 },
  text: {
    ...TEXT_SIZES[22],
    maxWidth: 380,
    color: palette.white,
    fontFamily: 'Poppins-Medium',
    ...webStyle({ textWrap: 'balance' }),
  },
  ways: { gap: 16 },
  beside: { flexDirection: 'row' },
  button: { minWidth: 220 },
});
