/*
 * Builds the list of actions for a generated picture, together with the dialogs that some of them
 * open. Two pieces of state hold the picture being viewed and the one being reported; the actions
 * set them and `dialogs` renders from them. The caller therefore has to render `dialogs`, or
 * viewing and reporting show nothing. Navigation and handing a picture back rely on the purpose
 * values passed in with the options.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StoredMediaViewer } from '@/components/gallery/viewer/MediaViewerModal';
import { createMediaFileName } from '@/components/gallery/viewer/mediaDetails';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { saveFile } from '@/helpers/device/share/share';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import type { GeneratedPicture, PictureAction } from './PictureResults';
import type { useGenerationPurpose } from './useGenerationPurpose';

interface Options extends ReturnType<typeof useGenerationPurpose> {
  /** Details of the pictures, shown in the viewer. */
  about: Partial<MediaRecord>;
  /** Called when a reported picture was removed. */
  onGone: (picture: GeneratedPicture) => void;
  /** Whether the background of a picture can be removed. */
  canCutOut?: boolean;
  /** The next studio replaces this page instead of opening above it. */
  replaces?: boolean;
}

export function useGeneratedPictureActions({
  purpose,
  handBack,
  params,
  about,
  onGone,
  canCutOut = true,
  replaces = false,
}: Options) {
  const { t } = useTranslation();
  const [viewed, view] = useState<GeneratedPicture | null>(null);
  const [reported, report] = useState<GeneratedPicture | null>(null);
  // The picture's own id, address and type come after `about`, so shared details can never replace
  // them.
  const recordOf = ({ mediaId, url }: GeneratedPicture): MediaRecord => ({
    ...about,
    _id: mediaId,
    url,
    type: 'image',
  });

  // The file name is derived from the full record, so the details in `about` are available for it.
  // A failure is logged and shown, not thrown to the button.
  async function download(picture: GeneratedPicture) {
    showMessage(t('common.downloading'), 'info');
    try {
      await saveFile(picture.url, createMediaFileName(recordOf(picture)));
      showMessage(t('common.downloadComplete'));
    } catch (error) {
      console.error('Download error:', error);
      showMessage(t('common.downloadFailed'), 'error');
    }
  }
  // Runs from the report dialog. `onGone` is called only after the server has accepted the
  // deletion; if the request fails, the picture stays in the caller's list and the viewer stays as
  // it was.
  async function remove(picture: GeneratedPicture) {
    try {
      await api.post('media/delete', { mediaIds: [picture.mediaId] });
      onGone(picture);
      view(null);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
  }

  function actionsOf(picture: GeneratedPicture): PictureAction[] {
    const { mediaId, isCutOut } = picture;
    // Returns a press handler, so nothing navigates while the list is being built. `params`
    // carries the purpose along, which lets the next studio still know what the picture is for.
    const open = (pathname: string, go: (href: Href) => void) => () =>
      go({ pathname, params: { mediaId, ...params } } as Href);
    // Falls back to the type when the name is empty. Without a purpose this is null, and the
    // button below uses the general label for selecting.
    const useFor = purpose && t('imageGeneration.success.useForCharacter', { name: purpose.name || purpose.type });
    return [
      ...(handBack
        ? [
            {
              icon: 'checkmark-circle-outline' as const,
              label: useFor ?? t('common.select'),
              // `handBack` takes an array of records, even for a single picture.
              onPress: () => handBack([recordOf(picture)]),
            },
          ]
        : []),
      { icon: 'eye-outline', label: t('imageGeneration.success.viewImage'), onPress: () => view(picture) },
      { icon: 'download-outline', label: t('common.download'), onPress: () => download(picture) },
      {
        icon: 'create-outline',
        label: t('common.edit'),
        onPress: open('/creation/edit-image', replaces ? router.replace : router.push),
      },
      ...(canCutOut && !isCutOut
        ? [
            {
              icon: 'cut-outline' as const,
              label: t('imageGeneration.success.removeBackground'),
              onPress: open('/creation/remove-background', router.push),
            },
          ]
        : []),
      { icon: 'flag-outline', label: t('dropdownMenu.report'), onPress: () => report(picture) },
    ];
  }

  // The viewer is mounted only while a picture is viewed, whereas the report dialog stays mounted
  // and is switched by `visible`.
  const dialogs = (
    <>
      {viewed && <StoredMediaViewer item={recordOf(viewed)} canEditInfo isReportable onClose={() => view(null)} />}
      <AiContentReportModal
        visible={reported !== null}
        mediaId={reported?.mediaId}
        onRemove={() => (reported ? remove(reported) : undefined)}
        onClose={() => report(null)}
      />
    </>
  );
  // `view` is returned too, so that a caller can open the viewer without going through an action.
  return { actionsOf, dialogs, view };
}
