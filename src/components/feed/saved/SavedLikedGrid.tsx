/*
 * Shows the works a user has saved or liked, or a sign-in prompt once sign-in has settled without
 * a user. The outer component sets up a search list whose requests go to a saved-content path and
 * carry a liked or saved flag. The inner component sits inside that provider, because it needs the
 * list's load functions, and starts a load whenever the screen gains focus with a known user.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PillButton } from '@/components/kit/PillButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import { listContentTypeTabs } from '../search/contentTypeTabs';
import { SearchControls } from '../search/SearchControls';
import { SearchGrid } from '../search/SearchGrid';
import { SearchProvider, useSearch } from '../search/SearchProvider';

interface Props {
  tabType: 'like' | 'save';
}

const FIRST_QUERY = { type: 'storyline', sortType: 'createdAt', sortOrder: 'desc' };
const PAGE_SIZE = 12;

/**
 * The path follows the requested type, so another type tab also means another endpoint:
 * "character" gives users/characters/saved, and a missing or different type gives
 * users/storylines/saved.
 */
const pathOf = ({ type }: QueryParams) => `users/${type === 'character' ? 'characters' : 'storylines'}/saved`;

export function SavedLikedGrid({ tabType }: Props) {
  const { t } = useTranslation();
  const reader = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // While sign-in is still unsettled the grid is rendered without loading, so the prompt does not
  // flash up for a user who turns out to be signed in.
  if (!reader && isSettled) return <SignInPrompt text={t('savedLiked.signIn')} />;
  return (
    <SearchProvider
      // The key loads a new list when another user signs in.
      key={reader}
      endpoint={pathOf}
      includeUrlParams={false}
      enableTargetAudience={false}
      extraParams={tabType === 'like' ? { liked: true } : { saved: true }}
      initialSearchQuery={FIRST_QUERY}
    >
      <ScrollProvider>
        <Kept tabType={tabType} isReady={reader !== undefined} />
      </ScrollProvider>
    </SearchProvider>
  );
}

function Kept({ tabType, isReady }: Props & { isReady: boolean }) {
  const { t } = useTranslation();
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { loadSearch, reloadSearch } = useSearch();
  const restart = () => reloadSearch({ pageSize: PAGE_SIZE }, 'public');

  // The user may have removed a story from the list on the story's page, so the list is reloaded after returning.
  const isFocused = useIsFocused();
  // A ref, because changing it needs no new render. It starts at false again when the provider's
  // key changes, so another user's list begins with a first load.
  const hasLoaded = useRef(false);
  // As an effect event this sees the current load functions without making them dependencies,
  // which would start a load whenever their identity changed.
  const arrive = useEffectEvent(() => {
    if (hasLoaded.current) void reloadSearch(null, null, false);
    else void loadSearch({ pageSize: PAGE_SIZE }, 'public');
    // Set as soon as the first request starts, without waiting for its result, so the next return
    // to the screen takes the reload branch.
    hasLoaded.current = true;
  });
  useEffect(() => {
    if (isFocused && isReady) arrive();
  }, [isFocused, isReady]);

  const placeHolder = t(tabType === 'like' ? 'savedLiked.searchLikedPlaceholder' : 'savedLiked.searchSavedPlaceholder');
  return (
    <BodyContainer avoidKeyboard={false}>
      <SearchGrid
        header={side => (
          <SearchControls
            placeHolder={placeHolder}
            kinds={listContentTypeTabs(t)}
            side={side}
            wayOn={
              <PillButton
                label={t('characters.exploreButton')}
                onPress={() => router.navigate('/explore')}
                style={styles.wayOn}
              />
            }
          />
        )}
        top={12}
        bottom={120 + insets.bottom}
        refresh={restart}
      />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ wayOn: { width: 220 } });
