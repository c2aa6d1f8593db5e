/*
 * Shows signed-in users the storylines or characters they have created, with a card for creating
 * another. Two thin screens pick the kind, and that kind selects pictures, texts, query and the
 * notification to listen for. The outer component decides between the sign-in prompt and a search
 * provider; the inner one must sit inside that provider, because it loads and reloads through it.
 * Loading starts on focus once a user is known, and repeats on return or after a matching
 * notification.
 */
import characterPicture from '@assets/CharacterCreation.png';
import storylinePicture from '@assets/StorylineCreation.png';
import { type Href, useIsFocused, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { listContentTypeTabs } from '@/components/feed/search/contentTypeTabs';
import { SearchControls } from '@/components/feed/search/SearchControls';
import { SearchGrid } from '@/components/feed/search/SearchGrid';
import { SearchProvider, useSearch } from '@/components/feed/search/SearchProvider';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { gradients } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { openOwnContentMenu } from '@/services/storyline/ownContentMenu';
import type { Notification } from '@/types/notification';
import { CreateCard } from '../CreateCard';

const KINDS = {
  storyline: {
    picture: storylinePicture,
    colors: gradients.blueToLavender,
    word: 'creation.types.storyline',
    create: 'creation.createStorylineButton',
    placeHolder: 'explore.searchPlaceholder',
    /** Name of the event after which the cards are updated. */
    news: 'storyline-edit',
  },
  character: {
    picture: characterPicture,
    colors: gradients.peachToRose,
    word: 'creation.types.character',
    create: 'creation.createCharacterButton',
    placeHolder: 'explore.characterSearchPlaceholder',
    news: 'character-edit',
  },
} as const;
/**
 * Doubles as the content type sent in the query and as the stem of the edit route, so a new key in
 * KINDS affects both.
 */
type Kind = keyof typeof KINDS;

/** Always sorts by creation date, so that returning to the page shows the newest first. */
const ownQuery = (type: Kind) => ({ type, sortType: 'createdAt', nsfw: true, period: undefined });

export const MyStorylinesScreen = () => <OwnContent type="storyline" />;
export const MyCharactersScreen = () => <OwnContent type="character" />;

function OwnContent({ type }: { type: Kind }) {
  const { t } = useTranslation();
  const { user, signInSettled } = useAppSelector(({ auth }) => auth);
  // Until sign-in has settled, the page is laid out without a user and loads nothing; the prompt
  // appears only once it is certain that nobody is signed in.
  if (signInSettled && !user) return <SignInPrompt text={t('creation.loginToView')} />;
  // The user id as key remounts the provider when the account changes, so search state held in it
  // is not carried over to the next user.
  return (
    <SearchProvider
      key={user?._id}
      includeUrlParams={false}
      enableTargetAudience={false}
      initialSearchQuery={{ ...ownQuery(type), sortOrder: 'desc' }}
    >
      <ScrollProvider>
        <Own type={type} isReady={Boolean(user)} />
      </ScrollProvider>
    </SearchProvider>
  );
}

function Own({ type, isReady }: { type: Kind; isReady: boolean }) {
  const { t } = useTranslation();
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { loadSearch, reloadSearch } = useSearch();
  const { picture, colors, word, placeHolder, news } = KINDS[type];
  const restart = () => reloadSearch(ownQuery(type), 'own', false);

  const isFocused = useIsFocused();
  // Yields a timestamp only while the latest notification's category begins with this kind's event
  // name, otherwise null. A new timestamp makes the effect below run again; other notifications
  // leave it at null.
  const newest = useAppSelector(({ app: { notifications } }) =>
    (notifications.notificationData as Notification | null)?.category?.startsWith(news)
      ? notifications.lastUpdated
      : null,
  );
  // Set when the first load starts, not when it ends. A ref is enough, as nothing on screen
  // depends on it.
  const hasLoaded = useRef(false);
  // The first arrival loads, later ones reload. As an effect event it sees the current type and
  // search functions without making them dependencies, which would otherwise trigger loads on
  // unrelated renders.
  const arrive = useEffectEvent(() => {
    if (hasLoaded.current) void restart();
    else void loadSearch(ownQuery(type), 'own');
    hasLoaded.current = true;
  });
  // News that comes in while the page is out of focus loads nothing at once; regaining focus
  // reloads anyway.
  useEffect(() => {
    if (isFocused && isReady) arrive();
  }, [isFocused, isReady, newest]);

  // Characters can be started only if the full-account check passes; storylines skip it. The
  // plural route is made by adding an s: 'character' leads to /characters/new/edit.
  const create = () => {
    if (type === 'character' && !requireFullAccount()) return;
    router.push(`/${type}s/new/edit` as Href);
  };
  return (
    <BodyContainer avoidKeyboard={false}>
      <SearchGrid
        header={side => (
          <>
            <View style={[styles.create, { marginHorizontal: side + 4 }]}>
              <CreateCard
                isAlone
                picture={picture}
                title={t(word)}
                label={t(KINDS[type].create)}
                colors={colors}
                onPress={create}
              />
            </View>
            <SearchControls
              placeHolder={t(placeHolder)}
              kinds={listContentTypeTabs(t).filter(({ value }) => value === type)}
              side={side}
            />
          </>
        )}
        top={12}
        bottom={80 + insets.bottom}
        cards="creation"
        refresh={restart}
        onPress={item => void openOwnContentMenu({ item, type, reload: restart })}
      />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  create: { marginBottom: 8 },
});
