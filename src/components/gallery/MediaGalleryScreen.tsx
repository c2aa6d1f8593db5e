/*
 * Shows the user's media gallery with one tab for all items and one for folders, for browsing or
 * for picking items. Both lists are held here whichever tab is open, so their totals can stand in
 * the tab labels and a change to one can reload the other. Search and filters go only to the list
 * of the open tab. Changing tabs ends the selection and clears the search, asking first if picked
 * items would be lost. Items deleted, saved or uploaded here update both lists, so that they stay
 * in step.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { StyledText } from '@/components/kit/StyledText';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getEditorRouteToReturnTo } from '@/helpers/story/editorRoutes';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { CreationShortcuts } from './CreationShortcuts';
import { GalleryItems } from './GalleryItems';
import { GALLERY_MAX_WIDTH, GalleryToolbar } from './GalleryToolbar';
import { deleteMedia, deleteSelectedMedia } from './galleryRequests';
import { GalleryBackButton, HeaderButtons } from './HeaderButtons';
import { SelectionBar } from './SelectionBar';
import { MediaUploadSheet } from './upload/MediaUploadSheet';
import { useFolders } from './useFolders';
import { useFolderTab } from './useFolderTab';
import { useGalleryItems } from './useGalleryItems';
import { useGallerySearch } from './useGallerySearch';
import { useGallerySelection } from './useGallerySelection';
import { useMediaPicker } from './useMediaPicker';

interface Props {
  mediaType: 'image' | 'video';
}

/**
 * Keeps the gallery's hooks in a component of their own, so they don't run while the sign-in
 * prompt is shown.
 */
export function MediaGalleryScreen(props: Props) {
  const { t } = useTranslation();
  // False until sign-in has settled, so a user who is still being loaded sees the gallery and not
  // the prompt.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return isSignedOut ? <SignInPrompt text={t('creation.loginToView')} /> : <OwnGallery {...props} />;
}

type Tab = 'all' | 'album';

function OwnGallery({ mediaType }: Props) {
  const { t } = useTranslation();
  const picker = useMediaPicker();
  const editor = getEditorRouteToReturnTo(useRouteParams());
  const [tab, setTab] = useState<Tab>('all');
  const [isUploading, setUploading] = useState(false);
  const isAlbum = tab === 'album';
  // The last argument follows the tab, so the search field and its filters belong to the list that
  // is open.
  const { term, query, clear, field, bar, dialogs } = useGallerySearch(mediaType, isAlbum ? 'album' : 'media');

  // The search key is added only for a non-empty term, since spreading a falsy value adds nothing.
  const wanted = { ...query, ...(term && { search: term }) };
  // Kept apart from the user's filters, so it applies to the media list on both tabs and survives
  // clearing the search.
  const onlyLoops = picker?.rules.onlyLoops && { isLoop: 'loop' };
  // With the term 'cat' on the media tab, this list gets search: 'cat' and the folders get {}; on
  // the folder tab the folders get the term and this list goes without it.
  const shelf = useGalleryItems({ mediaType, filters: { ...(!isAlbum && wanted), ...onlyLoops } });
  const folders = useFolders(mediaType, isAlbum ? wanted : {});
  const selection = useGallerySelection(shelf, picker);
  // Deleting a folder can affect the media list too, so that list is reloaded.
  const tools = useFolderTab({ mediaType, folders, picker, onDeleted: () => void shelf.refresh() });

  async function changeTab(next: Tab) {
    if (next === tab) return;
    const question = { message: t('gallery.switchTabClearSelection'), confirmText: t('common.confirm') };
    // Asks only when a pick would be lost. Refusing leaves the tab, selection and search as they
    // were; outside picking, the selection ends without a question.
    if (picker && selection.picked.size && !(await askConfirmation(question))) return;
    selection.end();
    setTab(next);
    clear();
  }
  // isAsked chooses the request: true for the selection bar, false for the viewer. If it fails,
  // the selection and the list stay as they are, and false tells the caller.
  async function remove(ids: readonly string[], isAsked: boolean) {
    if (!(await (isAsked ? deleteSelectedMedia(ids) : deleteMedia(ids)))) return false;
    selection.end();
    shelf.drop(ids);
    // Deleted items may have belonged to folders, so these are reloaded, without making the caller
    // wait.
    void folders.refresh();
    return true;
  }

  // Used on both tabs: the grid takes it as a prop, the folder page as an argument. Creation
  // shortcuts are left out while picking.
  const header = (
    <GalleryToolbar ways={!picker && <CreationShortcuts mediaType={mediaType} />} search={field}>
      {picker?.purpose.forVideoCover === 'true' && (
        <PillButton
          label={t('media.generateVideoCover')}
          icon={<Ionicons aria-hidden name="color-wand-outline" size={18} color={palette.white} />}
          onPress={() => router.push({ pathname: '/creation/generate-loop-cover', params: picker.purpose })}
        />
      )}
      {picker?.rules.onlyLoops && (
        <View style={styles.note}>
          <Ionicons aria-hidden name="infinite" size={18} color={palette.blue[100]} />
          <Text style={styles.noteText}>{t('media.loopOnlyNote')}</Text>
        </View>
      )}
      {bar}
    </GalleryToolbar>
  );
  const tabs = [
    { key: 'all' as const, title: addTotalToLabel(t('gallery.tabs.all'), shelf.total) },
    { key: 'album' as const, title: addTotalToLabel(t('gallery.tabs.album'), folders.total) },
  ];
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerLeft: () => <GalleryBackButton fallback={editor} />,
          // Upload is hidden while picking or ordering folders. On the media tab, picking several
          // items brings a button for selecting all, and ordinary browsing a switch for selecting;
          // the folder tab adds its own buttons.
          headerRight: () => (
            <HeaderButtons>
              {!picker && !tools.isOrdering && (
                <IconButton
                  icon="cloud-upload-outline"
                  label={t('gallery.upload.uploadToGallery')}
                  onPress={() => setUploading(true)}
                />
              )}
              {!isAlbum && picker?.rules.isMany && (
                <IconButton
                  icon="checkmark-done"
                  label={t('gallery.selectAll')}
                  isOn={selection.hasAll}
                  onPress={selection.toggleAll}
                />
              )}
              {!isAlbum && !picker && (
                <IconButton
                  icon="checkmark-circle-outline"
                  label={t('common.select')}
                  isOn={selection.isOn}
                  onPress={() => (selection.isOn ? selection.end() : selection.start())}
                />
              )}
              {isAlbum && tools.buttons}
            </HeaderButtons>
          ),
        }}
      />
      <TabPages
        tabs={tabs}
        widest={GALLERY_MAX_WIDTH}
        value={tab}
        onChange={changeTab}
        render={key =>
          key === 'all' ? (
            <GalleryItems
              shelf={shelf}
              selection={selection}
              mediaType={mediaType}
              picker={picker}
              onPicked={items => picker?.handBack(items)}
              onDelete={ids => remove(ids, false)}
              onSaved={saved => {
                // Unlike in a folder's own screen, the item stays listed when its folder changes,
                // as this list isn't tied to a folder. The folders are reloaded to reflect the
                // change.
                shelf.change(saved._id, saved);
                void folders.refresh();
              }}
              header={header}
              onUpload={() => setUploading(true)}
              bar={
                selection.isOn && (
                  <SelectionBar
                    start={{ icon: 'close', label: t('common.close'), onPress: selection.end }}
                    end={{ icon: 'checkmark-done', label: t('gallery.selectAll'), onPress: selection.toggleAll }}
                  >
                    <DeleteButton count={selection.picked.size} onPress={() => remove(selection.ids, true)} />
                  </SelectionBar>
                )
              }
            />
          ) : (
            tools.page(header)
          )
        }
      />
      {dialogs}
      {isUploading && (
        <MediaUploadSheet
          mediaType={mediaType}
          allowGallerySelect
          onUploadComplete={() => {
            // The sheet lets the user choose a folder for the upload, so both lists may have
            // grown.
            void shelf.refresh();
            void folders.refresh();
          }}
          onClose={() => setUploading(false)}
        />
      )}
      {tools.dialog}
    </BodyContainer>
  );
}

/**
 * Null and undefined leave the label bare, while 0 is shown: 'Albums' stays as it is without a
 * total and becomes 'Albums (0)' with an empty list.
 */
const addTotalToLabel = (words: string, total?: number | null) => (total == null ? words : `${words} (${total})`);

/**
 * With nothing selected the button is disabled and greyed and shows no number; with 3 items its
 * text ends in (3).
 */
function DeleteButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PressableElement disabled={!count} onPress={onPress} style={[styles.delete, !count && styles.off]}>
      <Ionicons aria-hidden name="trash" size={19} color={palette.white} />
      <StyledText size="label">
        {t('gallery.deleteSelected')}
        {count > 0 && ` (${count})`}
      </StyledText>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 12, backgroundColor: palette.blueAlpha[15] },
  noteText: { ...TEXT_SIZES[14], flex: 1, color: palette.white },
  delete: {
    alignSelf: 'stretch',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 99,
    backgroundColor: palette.deepRedAlpha[100],
  },
  off: { backgroundColor: palette.whiteAlpha[12], opacity: 0.6 },
});
