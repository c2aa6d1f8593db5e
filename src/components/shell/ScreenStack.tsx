/*
 * Builds the app's main stack from the list in `SCREENS`. Each screen is wrapped in its
 * translations loader and, apart from `(tabs)`, in a `ScreenContainer` with a placeholder chosen
 * from the route. The options add a translated title and, where a page to return to is known, a
 * back button that also works when the page was opened directly by a link.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SCREENS, TRANSPARENT_SCREEN_OPTIONS } from '@/constants/screens';
import {
  type EditorPageParams,
  getEditorRoute,
  getEditorRouteToReturnTo,
  getPageBehindStorylinePartEditor,
} from '@/helpers/story/editorRoutes';
import { getPressedCard } from '@/services/detail/pressedCard';
import { HeaderBackButton } from './HeaderBackButton';
import { MainScreenPlaceholder } from './MainScreenPlaceholder';
import { ScreenContainer } from './ScreenContainer';
import { ScreenPlaceholderContext } from './ScreenPlaceholderContext';
import { StoryPagePlaceholder } from './StoryPagePlaceholder';
import { stackOptions } from './stackOptions';
import { wrapScreenInTranslationsLoader } from './start/TranslationsLoader';

/**
 * Picks the outline by route: the music page has its own, and a detail page shows the card pressed
 * to open it. With `{ _characterId: '5' }` the card of character 5 is looked up. Opened without a
 * pressed card, a detail page gets no outline.
 */
function createScreenPlaceholder({ name, params }: { name: string; params?: object }) {
  if (name === 'music/index') return <MainScreenPlaceholder name="music" />;
  const { _storylineId, _characterId }: Edited = params ?? {};
  const card = DETAILS.includes(name) ? getPressedCard(_characterId ?? _storylineId) : null;
  return card && <StoryPagePlaceholder card={card} />;
}

const DETAILS = ['storylines/[_storylineId]/index', 'characters/[_characterId]/index'];

const inTexts = wrapScreenInTranslationsLoader('(tabs)');
/**
 * `(tabs)` gets the loader alone, so the container and its `main` region do not enclose the whole
 * tab navigator. For other screens a missing `headerShown` counts as shown, which is the stack's
 * default.
 */
const screenLayout = (
  screen: Parameters<typeof inTexts>[0] & { options: { title?: string; headerShown?: boolean } },
) =>
  screen.route.name === '(tabs)' ? (
    inTexts(screen)
  ) : (
    <ScreenPlaceholderContext value={createScreenPlaceholder(screen.route)}>
      <ScreenContainer title={screen.options.title} hasHeader={screen.options.headerShown !== false}>
        {inTexts(screen)}
      </ScreenContainer>
    </ScreenPlaceholderContext>
  );

let instances = 0;
/**
 * Returns a new id at each call ('0', '1', '2'), so the stack finds no existing page to reuse and
 * opens another one.
 */
const newInstance = () => String(instances++);

interface Edited {
  _storylineId?: string;
  _characterId?: string;
  from?: string;
}

/**
 * A part of a character leads back to the character's editor; otherwise the storyline decides,
 * with `new` standing for one that has no id yet. `/storylines/7/codex` leads to
 * `/storylines/7/edit`.
 */
const editorBelow = ({ _storylineId = 'new', _characterId, from }: Edited = {}) =>
  _characterId ? getEditorRoute('character', _characterId) : getPageBehindStorylinePartEditor(_storylineId, from);

export function ScreenStack() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  return (
    <Stack screenOptions={stackOptions} screenLayout={screenLayout}>
      {SCREENS.map(({ name, title, titleOptions, isSheet, newEachTime, backToEditor, above, ...options }) => (
        <Stack.Screen
          key={name}
          name={name}
          dangerouslySingular={newEachTime && newInstance}
          options={({ route }: { route: { params?: Edited & EditorPageParams } }) => {
            // Sub-editors return to the editor they belong to. Other pages prefer the editor named
            // in their params, then the fixed `above` of their entry. If neither exists, no
            // `headerLeft` is set here.
            const fallback = backToEditor
              ? editorBelow(route.params)
              : (getEditorRouteToReturnTo(route.params) ?? above);
            // Later entries win: on wide layouts a sheet's transparent options replace those from
            // its entry.
            return {
              ...options,
              ...(isSheet && isWideLayout && TRANSPARENT_SCREEN_OPTIONS),
              title: t(title, titleOptions),
              ...(fallback && { headerLeft: () => <HeaderBackButton fallback={fallback} /> }),
            };
          }}
        />
      ))}
      <Stack.Screen name="+not-found" options={{ headerShown: false }} />
    </Stack>
  );
}
