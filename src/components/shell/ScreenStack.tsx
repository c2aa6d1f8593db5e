import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { OVER_THE_PAGE, SCREENS } from '@/constants/screens';
import { type Asker, askingEditor, editorOf } from '@/helpers/story/editorPlaces';
import { pressedCard } from '@/services/detail/pressed';
import { AwaitedScreen } from './awaitedScreen';
import { CardOutline } from './CardOutline';
import { HeaderBack } from './HeaderBack';
import { ScreenOutline } from './ScreenOutline';
import { ScreenPlace } from './ScreenPlace';
import { stackOptions } from './stackOptions';
import { withTexts } from './start/WithTexts';

/** Placeholder of a screen whose code is still loading. */
function outlineOf({ name, params }: { name: string; params?: object }) {
  if (name === 'music/index') return <ScreenOutline name="music" />;
  const { _storylineId, _characterId }: Edited = params ?? {};
  const card = DETAILS.includes(name) ? pressedCard(_characterId ?? _storylineId) : null;
  return card && <CardOutline card={card} />;
}

const DETAILS = ['storylines/[_storylineId]/index', 'characters/[_characterId]/index'];

const inTexts = withTexts('(tabs)');
// Tabs have their own layout.
const screenLayout = (
  screen: Parameters<typeof inTexts>[0] & { options: { title?: string; headerShown?: boolean } },
) =>
  screen.route.name === '(tabs)' ? (
    inTexts(screen)
  ) : (
    <AwaitedScreen value={outlineOf(screen.route)}>
      <ScreenPlace title={screen.options.title} hasHeader={screen.options.headerShown !== false}>
        {inTexts(screen)}
      </ScreenPlace>
    </AwaitedScreen>
  );

let instances = 0;
const newInstance = () => String(instances++);

interface Edited {
  _storylineId?: string;
  _characterId?: string;
}

const editorBelow = ({ _storylineId = 'new', _characterId }: Edited = {}) =>
  _characterId ? editorOf('character', _characterId) : editorOf('storyline', _storylineId);

/** The navigation stack with all screens outside the tab bar. */
export function ScreenStack() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  return (
    <Stack screenOptions={stackOptions} screenLayout={screenLayout}>
      {SCREENS.map(({ name, title, titleOptions, isSheet, newEachTime, backToEditor, ...options }) => (
        <Stack.Screen
          key={name}
          name={name}
          dangerouslySingular={newEachTime && newInstance}
          options={({ route }: { route: { params?: Edited & Asker } }) => {
            const editor = backToEditor ? editorBelow(route.params) : askingEditor(route.params);
            return {
              ...options,
              ...(isSheet && isWideLayout && OVER_THE_PAGE),
              title: t(title, titleOptions),
              ...(editor && { headerLeft: () => <HeaderBack fallback={editor} /> }),
            };
          }}
        />
      ))}
      <Stack.Screen name="+not-found" options={{ headerShown: false }} />
    </Stack>
  );
}
