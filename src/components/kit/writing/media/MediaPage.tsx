/*
 * Shows the media gallery of a character or storyline draft, with one tab for each media group.
 * `Gate` gets the draft for the id in the route and hands its record to `Media`, which keeps the
 * tab, the crop and the last opened entry as state. Tapping a tile, adding an entry and the
 * `index` parameter all end in `open`, which shows a dialog in wide layouts and pushes a page in
 * narrow ones. The entries themselves are always read from the draft's record, so edits made in
 * the detail show up here.
 */
import { Stack, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { filterMediaByGroup, groupOfMedia, MEDIA_TABS, type MediaTab } from '@/helpers/media/mediaEntries';
import { type EditableRecordKind, getEditorRoute } from '@/helpers/story/editorRoutes';
import { getLocalisedField } from '@/helpers/text/localised';
import type { DraftWithMediaKey, RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaEntry } from '@/types/media';
import { BodyContainer } from '../../BodyContainer';
import { IconButton } from '../../IconButton';
import { TabPages } from '../../tabs/TabPages';
import { useRouteParams } from '../../useRouteParams';
import { RecordEditorLoader } from '../RecordEditorLoader';
import { useEditorSubScreenDraft } from '../useEditorSubScreenDraft';
import { AddMediaModal } from './AddMediaModal';
import type { PictureCrop } from './crops';
import { getMediaTabTitleKey } from './getMediaTabTitleKey';
import { MediaDetailDialog } from './MediaDetailDialog';
import { IllustrationGrid, PictureGrid } from './PictureGrid';
import { useAddMedia } from './useAddMedia';

interface Params {
  _characterId?: string;
  _storylineId?: string;
  tab?: string;
  /** Opens the picture at this position. */
  index?: string;
  /** Opens the dialog for adding a picture; if it is the id of a stored picture, adds that one. */
  addImage?: string;
  /**
   * When present, the dialog for adding stays closed at first, even with `addImage` set.
   */
  mediaId?: string;
}

/**
 * A character id wins if both ids are given. The `key` remounts everything below for another
 * record, so no tab or opened entry carries over.
 */
export function MediaPage() {
  const { _characterId, _storylineId = '' } = useRouteParams<Params>();
  return _characterId ? (
    <Gate key={_characterId} kind="character" id={_characterId} />
  ) : (
    <Gate key={_storylineId} kind="storyline" id={_storylineId} />
  );
}

/**
 * The loader receives a function rather than an element, so it decides when `Media` is built. That
 * matters because `Media` reads the `index` parameter against the list just once, on mount.
 */
function Gate({ kind, id }: { kind: EditableRecordKind; id: string }) {
  const edited = useEditorSubScreenDraft(kind, id);
  const { draft } = edited;
  return (
    <RecordEditorLoader texts={`${kind}Edit`} edited={edited} home={getEditorRoute(kind, id)}>
      {() => <Media kind={kind} id={id} place={draft.place} record={draft.record} />}
    </RecordEditorLoader>
  );
}

interface MediaProps {
  kind: EditableRecordKind;
  id: string;
  place: DraftWithMediaKey;
  record: RecordWithMedia;
}

function Media({ kind, id, place, record }: MediaProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const { media = [] } = record;
  const params = useRouteParams<Params>();
  // The parameter is only read on the first render; an unknown or missing tab becomes
  // 'foreground'.
  const [tab, setTab] = useState<MediaTab>(() => MEDIA_TABS.find(one => one === params.tab) ?? 'foreground');
  // Shared by the tabs, and passed on as the first crop of the detail view.
  const [crop, setCrop] = useState<PictureCrop>('chat');
  const [isAdding, setAdding] = useState(Boolean(params.addImage) && !params.mediaId);
  // Id of the last opened picture, because its position in the list can change.
  const [shownId, setShownId] = useState<string | null>(null);
  // Separate from `shownId`: closing the dialog keeps the id, and in narrow layouts the id is set
  // while this stays false.
  const [isOpen, setOpen] = useState(false);

  const title = getMediaTabTitleKey(kind, tab);
  // Without a name, the page header falls back to the general media title, and the dialog for
  // adding leaves out the " - " part.
  const name = getLocalisedField(record, kind === 'storyline' ? 'title' : 'name') ?? '';

  // The id is remembered in both layouts, so the tab can follow the entry even while it is edited
  // on the pushed page.
  function open({ _id }: MediaEntry) {
    setShownId(_id);
    if (isWide) setOpen(true);
    else router.push({ pathname: '/creation/media-item', params: { type: kind, recordId: id, entryId: _id, crop } });
  }
  const { actions, takeRecent, viewAll } = useAddMedia({
    kind,
    place,
    name,
    group: tab,
    // A new entry opens for editing at once, behind it the tab of the group it landed in.
    onAdded: entry => {
      showGroupOf(entry);
      open(entry);
    },
  });
  // 'appearance' has no tab, so for such an entry the current tab stays.
  function showGroupOf(entry: MediaEntry) {
    const group = groupOfMedia(entry);
    if (group !== 'appearance') setTab(group);
  }
  // Becomes undefined once the entry is deleted, which also takes the dialog off the screen.
  const shown = media.find(({ _id }) => _id === shownId);
  const shownGroup = shown && groupOfMedia(shown);
  // Follows the entry when its group changes, for example from foreground to background in the
  // detail view. It depends on the group alone, so editing the description doesn't pull the user
  // back to that tab.
  useEffect(() => {
    if (shown) showGroupOf(shown);
  }, [shownGroup]);

  // Runs once, so later changes to the list don't reopen anything. The index counts in the whole
  // media list, not in a tab; text that is no number or a position past the end finds no entry and
  // opens nothing.
  useEffect(() => {
    const entry = params.index === undefined ? undefined : media[Number(params.index)];
    if (entry) open(entry);
  }, []);

  // Wraps an action so that the dialog for adding closes before it starts. The result is
  // discarded, so a promise from the action is not awaited.
  const closing = (go: () => unknown) => () => {
    setAdding(false);
    void go();
  };
  const add = () => setAdding(true);
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          title: !name
            ? t('category.media')
            : kind === 'storyline'
              ? t('media.storylineGallery', { title: name })
              : t('media.characterGallery', { name }),
          headerRight: () => <IconButton icon="add" label={t('media.addMediaTitle')} onPress={add} />,
        }}
      />
      <TabPages
        tabs={MEDIA_TABS.map(key => ({ key, title: t(getMediaTabTitleKey(kind, key)) }))}
        value={tab}
        onChange={setTab}
        render={group => {
          const shared = { entries: filterMediaByGroup(media, group), onPress: open, onAdd: add };
          if (group === 'illustration') return <IllustrationGrid {...shared} />;
          // Cover art has one fixed ratio. Leaving out `onCrop` makes the grid show that ratio as
          // text instead of buttons.
          const isCover = kind === 'storyline' && group === 'foreground';
          return <PictureGrid {...shared} crop={isCover ? 'cover' : crop} onCrop={isCover ? undefined : setCrop} />;
        }}
      />
      <AddMediaModal
        visible={isAdding}
        onClose={() => setAdding(false)}
        title={[t('media.addMediaTitle'), name].filter(Boolean).join(' - ')}
        targetLabel={t(title)}
        actions={actions.map(action => ({ ...action, onPress: closing(action.onPress) }))}
        onSelectRecent={picture => closing(() => takeRecent(picture))()}
        onViewAll={closing(viewAll)}
      />
      {isOpen && shown && (
        <MediaDetailDialog
          label={t(getMediaTabTitleKey(kind, tab))}
          kind={kind}
          place={place}
          entryId={shown._id}
          crop={crop}
          onClose={() => setOpen(false)}
        />
      )}
    </BodyContainer>
  );
}
