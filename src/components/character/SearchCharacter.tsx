/*
 * Searches characters in three tabs: the user's own, saved and public ones. It also serves as a
 * picker when another screen expects a character back or when the route names a story role. Tab,
 * adult-content setting and sign-in state form the query, which goes through the surrounding
 * SearchProvider; the grid reports presses to choose. Outside picking, a press opens the character
 * at once; while picking, a dialog asks what to do first.
 */
import { type Href, Stack, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CategoryTabItem } from '@/components/feed/search/ExploreCategoryTabs';
import { SearchControls } from '@/components/feed/search/SearchControls';
import { SearchGrid } from '@/components/feed/search/SearchGrid';
import { SearchProvider, useSearch } from '@/components/feed/search/SearchProvider';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { gradients } from '@/constants/palette';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { isStoryCharacterRole } from '@/helpers/story/editorRoutes';
import { useAppSelector } from '@/redux/store';
import { askSelection } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { addExistingCharacterToStoryline } from '@/services/storyline/linkCharacter';
import type { Character } from '@/types/character';
import type { FeedItem } from '@/types/feed';

const FIRST_QUERY = { type: 'character', sortType: 'createdAt', sortOrder: 'desc' };
const TABS = ['own', 'saved', 'public'] as const;
/**
 * Derived from TABS, so the list and the type can't drift apart.
 */
type Tab = (typeof TABS)[number];

/**
 * The saved flag in the query selects the endpoint, so switching to or from the saved tab changes
 * the address that is queried and not just a filter.
 */
const pathOf = ({ saved }: QueryParams) => (saved ? 'users/characters/saved' : 'search');

export const SearchCharacter = () => (
  <ScrollProvider>
    <SearchProvider endpoint={pathOf} includeUrlParams={false} initialSearchQuery={FIRST_QUERY}>
      <Found />
    </SearchProvider>
  </ScrollProvider>
);

/**
 * Kept apart from SearchCharacter because useSearch has to run below the SearchProvider rendered
 * there.
 */
function Found() {
  const { t } = useTranslation();
  const router = useRouter();
  const { bottom } = useSafeAreaInsets();
  const params = useRouteParams<{ tab?: string; searchType?: string }>();
  const handBack = useReturnSelectionToOpener<Character>();
  // The route is read once, on mount. A missing or unknown tab name falls back to the user's own
  // characters.
  const [tab, setTab] = useState<Tab>(() => TABS.find(one => one === params.tab) ?? 'own');
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  // Three states: undefined while sign-in is still being settled, null for a guest, and the id of
  // a signed-in user.
  const reader = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const { loadSearch, reloadSearch } = useSearch();

  // Outside the saved tab the flag is undefined, not false. The saved tab also uses the public
  // mode below.
  const query = { nsfw, saved: tab === 'saved' || undefined };
  const mode = tab === 'own' ? 'own' : 'public';
  const hasLoaded = useRef(false);
  // An effect event sees the query and mode of the latest render without being a dependency of the
  // effect. So the effect reacts to the tab and the reader, while a changed nsfw setting is picked
  // up by the next load.
  const load = useEffectEvent(() => {
    if (hasLoaded.current) void reloadSearch(query, mode, false);
    else void loadSearch(query, mode);
    // Set when the first request starts, not when it ends, so a quick tab change already takes the
    // reload path.
    hasLoaded.current = true;
  });
  // Waits until it is known who is reading, which avoids a first search made as a guest and
  // repeated after sign-in. Signing in or out later runs it again.
  useEffect(() => {
    if (tab && reader !== undefined) load();
  }, [tab, reader]);

  // Characters may have been added or changed on another page.
  useOnReturnToScreen(() => void reloadSearch(query, mode, false));

  // A searchType that is not a story character role is ignored.
  const part = isStoryCharacterRole(params.searchType) ? params.searchType : null;
  const isAsked = handBack !== null || part !== null;
  const open = (path: string) => router.push(path as Href);

  // Both requests can apply at once: the character is linked to the storyline for its role and
  // also handed to the opener. Linking is not awaited, so the screen may be left before it
  // finishes. Without an opener the screen goes back itself.
  function take(character: FeedItem) {
    if (part) void addExistingCharacterToStoryline(character._id, part);
    if (handBack) handBack(character as Character);
    else goBack();
  }
  // While picking, the own tab offers select, view and edit; the saved and public tabs offer just
  // the first two. A result matching none of these keys changes nothing.
  async function choose(character: FeedItem) {
    const page = `/characters/${character._id}`;
    if (!isAsked) return open(page);
    const canEdit = tab === 'own';
    const keys = ['select', 'view', ...(canEdit ? (['edit'] as const) : [])] as const;
    const key = await askSelection({
      title: character.name,
      options: keys.map(key => ({ key, title: t(`selection.${key}`) })),
    });
    if (key === 'select') take(character);
    if (key === 'view') open(page);
    if (key === 'edit') open(`${page}/edit`);
  }

  const kinds: CategoryTabItem[] = [
    { value: 'own', title: t('category.mine'), icon: ['ion', 'person-outline'], gradient: gradients.peachToRose },
    {
      value: 'saved',
      title: t('category.saved'),
      icon: ['ion', 'bookmark-outline'],
      gradient: gradients.amberToDeepOrange,
    },
    {
      value: 'public',
      title: t('category.public'),
      icon: ['ion', 'earth-outline'],
      gradient: gradients.blueToLavender,
    },
  ];
  // State switches the list right away, and the route parameter records the tab so that a later
  // mount can start from it.
  const switchTab = (value: string) => {
    setTab(value as Tab);
    router.setParams({ tab: value });
  };
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerRight: () => (
            <IconButton icon="add" label={t('title.createCharacter')} onPress={() => open('/characters/new/edit')} />
          ),
        }}
      />
      <SearchGrid
        header={side => (
          <SearchControls
            placeHolder={t('explore.characterSearchPlaceholder')}
            kinds={kinds}
            kind={tab}
            onKind={switchTab}
            side={side}
          />
        )}
        top={10}
        bottom={80 + bottom}
        refresh={() => reloadSearch(query, mode)}
        onPress={item => void choose(item)}
      />
    </BodyContainer>
  );
}
