/*
 * Shows the media of one folder, for browsing or for picking items for another screen. The item
 * list and the selection are shared by the header buttons, the grid and the selection bar;
 * deletions and moves end in one function that closes the selection and drops the ids from the
 * list. Picked items are first stored in state and then handed back by an effect, so that the
 * leave warning is already off when the screen closes. Signed-out users get a sign-in prompt
 * instead.
 */
import { Stack } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { IconButton } from '@/components/kit/IconButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { getEditorRouteToReturnTo } from '@/helpers/story/editorRoutes';
import { useAppSelector } from '@/redux/store';
import { FolderSelectionBar } from './FolderSelectionBar';
import { GalleryItems } from './GalleryItems';
import type { GalleryItem } from './galleryItemList';
import { deleteMedia } from './galleryRequests';
import { GalleryBackButton, HeaderButtons } from './HeaderButtons';
import { MediaUploadSheet } from './upload/MediaUploadSheet';
import { useFolderName } from './useFolderName';
import { useGalleryItems } from './useGalleryItems';
import { useGallerySelection } from './useGallerySelection';
import { useMediaPicker } from './useMediaPicker';

interface Props {
  mediaType: 'image' | 'video';
}

export function GalleryDetailScreen(props: Props) {
  const { t } = useTranslation();
  const { _galleryId } = useRouteParams<{ _galleryId: string }>();
  // Stays false until sign-in has settled, so the prompt doesn't flash up for a user who is still
  // being loaded.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInPrompt text={t('creation.loginToView')} />;
  // The key remounts the folder when the route names another one, so the selection, upload sheet
  // and picked items start afresh.
  return <Folder key={_galleryId} {...props} galleryId={_galleryId} />;
}

function Folder({ mediaType, galleryId }: Props & { galleryId: string }) {
  const { t } = useTranslation();
  const picker = useMediaPicker();
  const editor = getEditorRouteToReturnTo(useRouteParams());
  const shelf = useGalleryItems({ mediaType, galleryId });
  const selection = useGallerySelection(shelf, picker);
  const [isUploading, setUploading] = useState(false);
  const name = useFolderName(galleryId);

  // The items that the user has picked and confirmed. Setting them switches off the warning about leaving; only after
  // that may the screen close.
  const [given, give] = useState<GalleryItem[] | null>(null);
  // Warns only while picking, with at least one item picked and nothing confirmed yet.
  useConfirmUnsavedLeave(picker !== null && !given && selection.picked.size > 0, {
    message: t('gallery.leaveWithSelectionConfirm'),
  });
  // Reads the latest picker without making it a dependency of the effect, so a new picker object
  // can't hand the same items back again.
  const handBack = useEffectEvent((items: GalleryItem[]) => picker?.handBack(items));
  useEffect(() => {
    // Null on the first render, when nothing has been confirmed.
    if (given) handBack(given);
  }, [given]);

  // Shared by the viewer's deletion and by the selection bar's delete and move. Returns true so
  // that it can end the onDelete chain, which yields false if the request failed.
  function take(ids: readonly string[]) {
    selection.end();
    shelf.drop(ids);
    return true;
  }
  // While picking, the rules decide whether several items can be chosen; otherwise the user
  // switches selecting on.
  const isSelecting = picker ? picker.rules.isMany : selection.isOn;
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          title: name,
          headerLeft: () => <GalleryBackButton fallback={editor} />,
          headerRight: () => (
            <HeaderButtons>
              {isSelecting && (
                <IconButton
                  icon="checkmark-done"
                  label={t('gallery.selectAll')}
                  isOn={selection.hasAll}
                  onPress={selection.toggleAll}
                />
              )}
              {!picker && !selection.isOn && (
                <IconButton
                  icon="cloud-upload-outline"
                  label={t('gallery.upload.uploadToGallery')}
                  onPress={() => setUploading(true)}
                />
              )}
              {!picker && (
                <IconButton
                  icon={selection.isOn ? 'close' : 'checkmark-circle-outline'}
                  label={t(selection.isOn ? 'common.close' : 'common.select')}
                  onPress={() => (selection.isOn ? selection.end() : selection.start())}
                />
              )}
            </HeaderButtons>
          ),
        }}
      />
      <GalleryItems
        shelf={shelf}
        selection={selection}
        mediaType={mediaType}
        picker={picker}
        onUpload={() => setUploading(true)}
        onPicked={give}
        onDelete={async gone => (await deleteMedia(gone)) && take(gone)}
        onSaved={saved => {
          // An item saved into another folder leaves this list, and one without a folder id is
          // updated in place. With 'a' open, 'b' drops the item, while 'a' or undefined changes
          // it.
          const folderId = saved.gallery?._id ?? saved._galleryId;
          if (folderId && folderId !== galleryId) shelf.drop([saved._id]);
          else shelf.change(saved._id, saved);
        }}
        bar={
          selection.isOn && (
            <FolderSelectionBar mediaType={mediaType} galleryId={galleryId} ids={selection.ids} onGone={take} />
          )
        }
      />
      {isUploading && (
        <MediaUploadSheet
          mediaType={mediaType}
          galleryId={galleryId}
          onUploadComplete={() => void shelf.refresh()}
          onClose={() => setUploading(false)}
        />
      )}
    </BodyContainer>
  );
}
