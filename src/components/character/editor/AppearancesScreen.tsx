/*
 * Lets the user browse, add and edit the appearances of a character draft. Control passes through
 * three layers: the screen reads the id from the route, Gate obtains the draft and puts the loader
 * in front, and Loadout renders the editor. Loadout stores just the chosen id and derives the
 * shown appearance from the draft on each render, so additions and deletions need no extra
 * syncing. The panel and the grid receive the same derived choice, side by side on wide screens
 * and stacked on narrow ones.
 */
import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { AddMediaModal } from '@/components/kit/writing/media/AddMediaModal';
import { useAddMedia } from '@/components/kit/writing/media/useAddMedia';
import { RecordEditorLoader } from '@/components/kit/writing/RecordEditorLoader';
import { useEditorSubScreenDraft } from '@/components/kit/writing/useEditorSubScreenDraft';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { LOADOUT_EXAMPLE_URL } from '@/constants/links';
import { filterMediaByGroup } from '@/helpers/media/mediaEntries';
import { getEditorRoute } from '@/helpers/story/editorRoutes';
import { showMessage } from '@/services/dialogs';
import { AppearanceAndInventoryTabs } from './AppearanceAndInventoryTabs';
import { AppearancePanel } from './AppearancePanel';
import { CharacterAppearanceGrid, COVER_APPEARANCE_KEY } from './CharacterAppearanceGrid';
import type { CharacterDraft } from './characterDraft';

/**
 * A route without an id edits the character called new. The key remounts everything below when the
 * id changes, so a choice or an open dialog does not carry over to another character.
 */
export function AppearancesScreen() {
  const { _characterId = 'new' } = useRouteParams<{ _characterId?: string }>();
  return <Gate key={_characterId} id={_characterId} />;
}

/**
 * The content is passed as a function, so the Loadout element is not created until the loader
 * calls it.
 */
function Gate({ id }: { id: string }) {
  const edited = useEditorSubScreenDraft('character', id);
  return (
    <RecordEditorLoader texts="characterEdit" edited={edited} home={getEditorRoute('character', id)}>
      {() => <Loadout draft={edited.draft} />}
    </RecordEditorLoader>
  );
}

function Loadout({ draft }: { draft: CharacterDraft }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const { place, record } = draft;
  const { media = [], cover, _defaultAppearanceMediaId: defaultId, name = '' } = record;
  // May hold an id that no longer exists, for instance after a deletion. It isn't cleaned up,
  // because the lines below treat an unknown id like no choice.
  const [chosenId, setChosenId] = useState<string | null>(null);
  const [isAdding, setAdding] = useState(false);
  const [isExplained, setExplained] = useState(false);

  const looks = filterMediaByGroup(media, 'appearance');
  // The cover counts as an appearance just while no default has been set.
  const hasCover = Boolean(cover?.url) && !defaultId;
  // The cover is shown when picked, and also when the chosen id matches no appearance. So it is
  // the starting view, and the one returned to after deleting the chosen appearance while no
  // default is set.
  const isCover = hasCover && (chosenId === COVER_APPEARANCE_KEY || !looks.some(({ _id }) => _id === chosenId));
  // Order of preference: the chosen one, the default, then the first. With appearances a, b and c
  // and default b, the screen starts on b; choosing c shows c, and deleting c leads back to b. An
  // empty list gives undefined, and the panel then has no settings card.
  const shown = isCover
    ? undefined
    : (looks.find(({ _id }) => _id === chosenId) ?? looks.find(({ _id }) => _id === defaultId) ?? looks[0]);

  const { actions, takeRecent, viewAll } = useAddMedia({
    kind: 'character',
    place,
    name,
    group: 'appearance',
    // The new appearance becomes the chosen one, so the panel shows it straight away for editing.
    onAdded({ _id }) {
      setChosenId(_id);
      showMessage(t('loadout.appearanceAdded'));
    },
  });
  // Wraps an action in a handler that closes the add dialog before starting it. The result is
  // dropped, so asynchronous actions aren't awaited. For a recent picture the handler is built and
  // called on the spot, as the picture is known only then.
  const closing = (go: () => unknown) => () => {
    setAdding(false);
    void go();
  };

  // Leaves 40 below the content plus the device's bottom inset: with an inset of 34 the padding is
  // 74.
  const room = { paddingBottom: 40 + bottom };
  const panel = (
    <>
      <StyledText size="note">{t('loadout.optionalNote')}</StyledText>
      <AppearancePanel
        place={place}
        look={shown}
        coverUrl={cover?.url}
        isCover={isCover}
        isDefault={shown !== undefined && shown._id === defaultId}
      />
    </>
  );
  // The grid gets the cover just when it can be chosen, whereas the panel above always gets its
  // address as a fallback picture. The highlighted tile follows what is really shown, not the raw
  // chosenId.
  const grid = (
    <CharacterAppearanceGrid
      looks={looks}
      coverUrl={hasCover ? cover?.url : undefined}
      defaultId={defaultId}
      chosenId={isCover ? COVER_APPEARANCE_KEY : shown?._id}
      onChoose={setChosenId}
      onAdd={() => setAdding(true)}
    />
  );
  // Wide layouts use two scroll views, so the preview stays in place while the grid scrolls. The
  // narrow layout puts both in one.
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          title: t('title.loadout'),
          headerRight: () => (
            <IconButton icon="information-circle-outline" label={t('common.info')} onPress={() => setExplained(true)} />
          ),
        }}
      />
      <AppearanceAndInventoryTabs isWide={isWide} />
      {isWide ? (
        <View style={styles.panes}>
          <ScrollView style={styles.side} contentContainerStyle={[styles.column, room]}>
            {panel}
          </ScrollView>
          <ScrollView style={styles.main} contentContainerStyle={[styles.column, room]}>
            {grid}
          </ScrollView>
        </View>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.column, styles.only, room]}>
          {panel}
          {grid}
        </ScrollView>
      )}
      <AddMediaModal
        visible={isAdding}
        onClose={() => setAdding(false)}
        title={[t('media.addMediaTitle'), name].filter(Boolean).join(' - ')}
        actions={actions.map(action => ({ ...action, onPress: closing(action.onPress) }))}
        onSelectRecent={picture => closing(() => takeRecent(picture))()}
        onViewAll={closing(viewAll)}
      />
      <ReusableModal
        visible={isExplained}
        autoHeight
        maxWidth={560}
        title={t('media.appearanceBannerTitle')}
        onClose={() => setExplained(false)}
      >
        <View style={styles.about}>
          <StyledText>{t('media.appearanceBannerDescription')}</StyledText>
          {LOADOUT_EXAMPLE_URL !== undefined && (
            <>
              <StyledText size="label">{t('loadout.example')}</StyledText>
              <Picture source={LOADOUT_EXAMPLE_URL} contentFit="contain" style={styles.example} />
            </>
          )}
        </View>
      </ReusableModal>
    </BodyContainer>
  );
}

/**
 * A ScrollView grows by default, so side sets flexGrow to 0 to stay 340 wide and leave the
 * remaining space to main.
 */
const styles = StyleSheet.create({
  panes: {
    flex: 1,
    width: '100%',
    maxWidth: 1080,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 24,
    paddingHorizontal: 16,
  },
  side: { width: 340, flexGrow: 0 },
  main: { flex: 1 },
  column: { gap: 20, paddingTop: 16 },
  only: { width: '100%', maxWidth: 552, alignSelf: 'center', paddingHorizontal: 16 },
  about: { gap: 12, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 28 },
  example: { height: 320, aspectRatio: 9 / 16, alignSelf: 'center' },
});
