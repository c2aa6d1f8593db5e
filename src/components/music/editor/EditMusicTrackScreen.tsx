/*
 * Lets a signed-in user edit a song that is not public. The screen loads the track named in the
 * route and hands it to Editor, which keeps the edits in a record draft and a newly picked cover
 * file beside it. Saving fetches the track again, merges the edits with that version, sends the
 * result and then moves the song to another folder if necessary. Saving and deleting both finish
 * by setting isDone, after which an effect leaves the screen.
 */
import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SoundResult } from '@/components/generation/sound/SoundResult';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Spinner } from '@/components/kit/Spinner';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import type { UploadFile } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { uploadMusicCover } from '@/services/music/musicCovers';
import { deleteTrack, mediaIdOfTrack, starTrack } from '@/services/music/ownTracks';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { MusicTrack, TrackForm } from '@/types/music';
import { EmptyMusicList } from '../EmptyMusicList';
import { TrackFields } from './TrackFields';
import { createTrackForm, createTrackRequestBody, findMissingTrackField } from './trackForm';

const leave = () => goBack('/creation/music-gallery');

/**
 * Translation keys for the field names that the merge may have to mention. The title is not
 * listed, because save falls back to its label for any name not found here.
 */
const FIELDS: Readonly<Record<string, string>> = table({
  description: 'music.descriptionLabel',
  genres: 'music.genresLabel',
  explicit: 'music.explicitLabel',
  pickerNote: 'music.pickerNoteLabel',
  isInstrumental: 'music.instrumental',
  lyrics: 'music.lyrics',
  imageUrl: 'music.cover',
  _galleryId: 'music.album',
});

export function EditMusicTrackScreen() {
  const { t } = useTranslation();
  const { _musicId: id } = useRouteParams<{ _musicId: string }>();
  const { user, signInSettled } = useAppSelector(({ auth }) => auth);
  // The user's id is part of the key, so a change of account counts as a different record. Without
  // a user nothing is loaded.
  const { value, error, reload, setValue } = useServerRecord({
    key: `${id} ${user?._id}`,
    enabled: Boolean(user),
    load: async signal => (await api.get<MusicTrack>(`music/tracks/${id}`, { signal })).data,
  });
  const isPublished = value?.visibility === 'public';
  // A public track cannot be edited here: the user is told so and taken back. Until the screen has
  // closed, the spinner stands in place of the editor, so no draft is opened for the track.
  useEffect(() => {
    if (!isPublished) return;
    showMessage(t('music.publishedTrackLocked'), 'info');
    leave();
  }, [isPublished, t]);

  // Waits until the sign-in state is settled; otherwise a user whose session is still being
  // restored would briefly see the prompt.
  if (signInSettled && !user) return <SignInPrompt text={t('creation.loginToView')} />;
  return (
    <BodyContainer>
      {value && !isPublished ? (
        <Editor key={id} track={value} onChange={setValue} />
      ) : (
        <View style={styles.waiting}>
          {error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />}
        </View>
      )}
    </BodyContainer>
  );
}

/**
 * Mounted with the track id as its key, so another id starts with fresh state. `track` is the
 * server's version, and onChange replaces it in the screen's record without touching the draft.
 */
function Editor({ track, onChange }: { track: MusicTrack; onChange: (track: MusicTrack) => void }) {
  const { t } = useTranslation();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const { _id, media } = track;
  const draft = useRecordDraft('track', _id);
  const { record: form } = draft;
  // The picked file is not part of the draft; it is uploaded during saving.
  const [cover, setCover] = useState<UploadFile | null>(null);
  const [isBusy, setBusy] = useState(false);
  const [isStarring, setStarring] = useState(false);
  const [isDone, setDone] = useState(false);
  const starred = Boolean(media?.starred);

  // Keeps the track as it was on mounting. Starring replaces `track`, and if the effect followed
  // that, the draft would be opened again in the middle of editing.
  const [opened] = useState(track);
  useEffect(() => draft.open(createTrackForm(opened)), [opened]);
  // A picked cover has to be checked separately, since the draft does not know of it. isDone turns
  // the question off after saving or deleting.
  useConfirmUnsavedLeave(!isDone && (draft.isDirty || cover !== null), { onLeave: draft.discard });
  // The screen can only close after the next render, which switches off the question about unsaved changes.
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);

  // Checks the form before any request, so a missing title or genre costs no network call. On
  // success isBusy stays true until the screen closes, which keeps the button busy; when the merge
  // gives no result or a request fails, it is reset and the user can go on editing.
  async function save() {
    const missing = findMissingTrackField(form);
    if (missing) return showMessage(t(missing), 'error');
    setBusy(true);
    try {
      const { data: now } = await api.get<MusicTrack>(`music/tracks/${_id}`);
      // The three sides of the merge: what the draft started from, what the server has now and
      // what the form holds. If only the description differs between `before` and `theirs`, that
      // change came from elsewhere, while a difference between `before` and `mine` is the user's
      // own.
      const versions = { before: draft.saved, theirs: createTrackForm(now) as Partial<TrackForm>, mine: form };
      const merged = await mergeFormWithServerVersion(versions, {
        nameOf: name => t(FIELDS[name] ?? 'music.songTitle'),
      });
      // Without a merged form nothing is sent, and the draft remains as it is.
      if (!merged) return setBusy(false);
      await draft.save(async () => {
        // The cover is uploaded only now, after the merge, so a save that stops earlier leaves no
        // upload behind. The body is built against `now`, not against the track that was loaded
        // when the screen opened.
        const body = createTrackRequestBody(merged, now, cover ? await uploadMusicCover(cover) : undefined);
        const { data } = await api.patch<MusicTrack>(`music/tracks/${_id}`, body);
        // The folder is not changed by the patch but by a request of its own, which takes the id
        // of the media, not that of the track. Comparing with `now` skips it if the song is
        // already in that folder.
        const { _galleryId } = merged;
        if (_galleryId && _galleryId !== now.media?._galleryId)
          await api.put('media', { _id: _galleryId, mediaIds: [mediaIdOfTrack(track)] });
        return data;
      });
      showMessage(t('music.success.updated'));
      setDone(true);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
      setBusy(false);
    }
  }
  async function remove() {
    // A falsy result means that the track was not deleted, so the editor stays open with its
    // draft.
    if (!(await deleteTrack(track))) return;
    draft.discard();
    setDone(true);
  }
  // Shows the new state at once and takes it back if the request fails: from false it shows true,
  // then false again on failure. The parameter of `show` hides the outer `starred`, which keeps
  // the value from before the press. The button is rendered only if the track has media, which is
  // what the assertion relies on.
  async function star() {
    const show = (starred: boolean) => onChange({ ...track, media: { ...media!, starred } });
    setStarring(true);
    show(!starred);
    if (!(await starTrack(track, !starred))) show(starred);
    setStarring(false);
  }

  // The effect above opens the draft after the first render, so until then the form may be empty
  // or belong to another track. This return has to stay below all hooks.
  if (form._id !== _id) return null;
  // A picked file is shown from its local address before it has been uploaded.
  const imageUrl = cover?.uri ?? form.imageUrl;
  const model = media?.musicGenUsageSnapshot?.musicGenModelSnapshot?.name;
  const { songTitle: title, description, lyrics, isInstrumental } = form;
  // Title, description, cover and lyrics come from the form, so the preview follows the typing. If
  // there is no sound, a wide layout shows a notice in its pane, while a narrow one shows nothing.
  const preview = media?.url ? (
    <SoundResult
      kind="song"
      isMaking={false}
      sound={{
        url: media.url,
        title,
        description,
        coverUrl: imageUrl,
        subtitle: isInstrumental ? t('music.instrumental') : model,
        lyrics: isInstrumental ? undefined : lyrics,
        durationSeconds: Number(media.duration) || undefined,
      }}
    />
  ) : (
    isWide && <EmptyMusicList text={t('music.noPreview')} />
  );
  return (
    <View style={[styles.page, isWide && styles.wide]}>
      <Stack.Screen
        options={{
          headerRight: () =>
            media && (
              <IconButton
                icon={starred ? 'star' : 'star-outline'}
                label={t(`mediaViewer.${starred ? 'unstar' : 'star'}`)}
                color={starred ? palette.goldenrod : palette.white}
                disabled={isStarring}
                onPress={star}
              />
            ),
        }}
      />
      <TrackFields
        track={track}
        draft={draft}
        imageUrl={imageUrl}
        model={model}
        onCover={file => {
          // File and picture URL exclude each other. Picking a file sets the URL back to the
          // server's value, which undoes an earlier choice or removal; choosing or removing a
          // picture drops the file, which would otherwise still win in `imageUrl` and be uploaded
          // on saving.
          setCover(file);
          draft.change({ imageUrl: track.imageUrl ?? '' });
        }}
        onPicture={url => {
          setCover(null);
          draft.change({ imageUrl: url });
        }}
        preview={!isWide && preview}
        isBusy={isBusy}
        onSave={save}
        onDelete={remove}
        style={isWide ? styles.side : styles.only}
      />
      {isWide && <View style={styles.pane}>{preview}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  page: { flex: 1, width: '100%', alignSelf: 'center' },
  wide: { maxWidth: DESKTOP_CONTENT_MAX_WIDTH, flexDirection: 'row' },
  only: { flex: 1 },
  side: { width: 460, borderRightWidth: 1, borderRightColor: palette.whiteAlpha[10] },
  pane: { flex: 1, minWidth: 0, padding: 16 },
});
