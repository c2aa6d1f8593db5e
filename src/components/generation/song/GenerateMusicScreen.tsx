/*
 * Draws the song studio and carries a song from the form to its finished versions. Loaded lists
 * fill the form, whose choices live in one state object while the four texts are kept as persisted
 * drafts. Generating checks the input, uploads a picked cover, builds the request and hands it to
 * the job service; the jobs then come back through the studio hook as runs. The runs are split
 * into versions, and selecting one puts its settings back into the form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FolderPickerField } from '@/components/gallery/FolderPickerField';
import { getCreditTypesForModel } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { CoverField } from '@/components/music/editor/CoverField';
import { GenresField } from '@/components/music/editor/GenresField';
import {
  canModelSing,
  MAX_SONG_NOTE_CHARACTERS,
  MAX_SONG_PROMPT_CHARACTERS,
  MAX_SONG_TITLE_CHARACTERS,
  MIN_SONG_PROMPT_CHARACTERS,
  songPriceInCredits,
} from '@/helpers/media/songRules';
import { userErrorMessage } from '@/helpers/net/errorText';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { dismissJob, startJob } from '@/services/generation/generationJobs';
import { uploadMusicCoverAndGetUrl } from '@/services/music/musicCovers';
import type { Gallery } from '@/types/media';
import { ModelField } from '../ModelField';
import { StudioActions } from '../StudioActions';
import { StudioLayout } from '../StudioLayout';
import { StudioLoader } from '../StudioLoader';
import { RecentSounds } from '../sound/RecentSounds';
import { SoundResult } from '../sound/SoundResult';
import { useStudioJobs } from '../useStudioJobs';
import { LyricsField } from './LyricsField';
import {
  buildSongRequest,
  createInitialSongForm,
  findSongFormProblem,
  getStoredSongSettings,
  isInstrumentalSong,
  restoreSongForm,
  type SongForm,
  type SongTexts,
} from './songForm';
import { convertSongVersionToSound, listSongVersions } from './songVersions';
import { type SongStudioData, useSongStudioData } from './useSongStudioData';

/**
 * The key remounts the form when the user changes, so that no state of one user is carried over to
 * the next.
 */
export function GenerateMusicScreen() {
  const lists = useSongStudioData();
  return <StudioLoader {...lists}>{value => <Filled key={lists.userId} lists={value} />}</StudioLoader>;
}

function Filled({ lists }: { lists: SongStudioData }) {
  const { t } = useTranslation();
  const { job, runs, shown, show } = useStudioJobs('music');
  // Starts with the loaded folders and grows when the user creates one, so a new folder can be
  // selected without loading the lists again.
  const [galleries, setGalleries] = useState(lists.galleries);
  const offered = { models: lists.models, galleries };
  const memory = getStoredSongSettings(job);
  // The initializer runs on the first render only; later changes of the job do not overwrite what
  // the user has selected.
  const [form, setForm] = useState<SongForm>(() => restoreSongForm(memory, createInitialSongForm(lists), lists));
  // Merges into the latest state, so that quick changes of different fields do not undo each
  // other.
  const change = (choice: Partial<SongForm>) => setForm(now => ({ ...now, ...choice }));
  const title = usePersistedText('song_title', memory.songTitle);
  const prompt = usePersistedText('song_prompt', memory.prompt);
  const lyrics = usePersistedText('song_lyrics', memory.ownLyrics);
  const note = usePersistedText('song_note', memory.pickerNote);
  // The drafts are handled together when a job starts, when the form is reset and when it is
  // checked for being empty.
  const typed = [title, prompt, lyrics, note];
  const texts: SongTexts = { title: title.text, prompt: prompt.text, lyrics: lyrics.text, note: note.text };

  // True from the press until the job is handed over, including the cover upload; it does not last
  // until the song is finished.
  const [isSending, setSending] = useState(false);
  // Set by the lyrics field while lyrics are being written; a song cannot be started during that
  // time.
  const [isWriting, setWriting] = useState(false);
  /** Selected version of the song; null until the user selects one. */
  const [chosen, choose] = useState<string | null>(null);
  // An effect event can read the current lists and translation without being a dependency, so the
  // effect below runs on mount and not again when the language changes.
  const tellOnce = useEffectEvent(() => {
    if (!lists.models.length) showMessage(t('music.error.loadModels'), 'error');
  });
  useEffect(() => tellOnce(), []);

  /** Uploads the cover before the song is paid for. It stays on the server for a retry. */
  async function withSentCover() {
    const { cover } = form;
    // No cover, a cover chosen by its address and one that was already uploaded have no file, so
    // the form can be sent as it is.
    if (!cover?.file) return form;
    const { tempPath, url } = await uploadMusicCoverAndGetUrl(cover.file);
    // The new cover has no file. If a later step fails, the next attempt therefore finds nothing
    // to upload and reuses the path.
    const sent = { ...form, cover: { tempPath, shown: url } };
    // The user may have picked another cover during the upload. The state is only updated if it
    // still holds the uploaded one; the request itself uses the returned form in either case.
    setForm(now => (now.cover === cover ? { ...now, cover: sent.cover } : now));
    return sent;
  }
  async function make() {
    // Nothing is uploaded or started before the form passes this check, which yields one
    // translation key or null.
    const problem = findSongFormProblem(form, texts);
    if (problem) return showMessage(t(problem, { min: MIN_SONG_PROMPT_CHARACTERS }), 'error');
    setSending(true);
    try {
      // The upload has to finish first, because the request needs the cover's path on the server.
      // If it fails, the catch shows the error and no job is started.
      const { body, about } = buildSongRequest(await withSentCover(), texts);
      // A version selected earlier would take precedence over the new job in the result area.
      choose(null);
      // Not awaited: the form is released as soon as the job is handed over, and progress arrives
      // through the callback.
      void startJob('music', {
        body,
        about,
        onNews({ type, additional }) {
          // The job stores the texts from now on, so the drafts are deleted.
          if (type === 'start') for (const text of typed) text.forget();
          if (type === 'complete' && !additional) showMessage(t('music.success.generated'));
        },
      });
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Reached after success and after a caught error, so the form does not stay locked.
    setSending(false);
  }
  async function reset() {
    if (!(await askConfirmation({ message: t('music.confirmReset'), confirmText: t('common.reset') }))) return;
    for (const text of typed) text.setText('');
    // Uses the current folders, including those created on this screen, not just the ones loaded
    // at the start.
    const { model, gallery } = createInitialSongForm(offered);
    change({ model, gallery, isInstrumental: false, cover: null });
    showMessage(t('music.success.reset'));
  }

  // One job can yield several versions, and each of them gets its own tile.
  const tiles = runs.flatMap(({ job }) => listSongVersions(job));
  // The user's selection comes first, then the first version of the shown job. With two versions
  // and nothing chosen, the first one is active; without a shown job, none is.
  const active = tiles.find(({ id }) => id === chosen) ?? tiles.find(tile => tile.job.id === shown?.job.id);
  // Makes an earlier version active and fills the form with what its job was made from, so that
  // the user can continue from there.
  function goBackTo(tile: (typeof tiles)[number]) {
    const memory = getStoredSongSettings(tile.job);
    show(tile.job.id);
    choose(tile.id);
    // Texts that the job did not store become empty; otherwise the form would mix them with those
    // of the song shown before.
    title.setText(memory.songTitle ?? '');
    prompt.setText(memory.prompt ?? '');
    lyrics.setText(memory.ownLyrics ?? '');
    // Restores the settings of the selected song, but keeps the form's current cover and folder.
    setForm(now => ({ ...restoreSongForm(memory, now, offered), cover: now.cover, gallery: now.gallery }));
  }
  // Both selections must be cleared. A remaining version id would keep its tile active for as long
  // as its job is among the runs.
  function close() {
    if (shown) dismissJob(shown.job.id);
    choose(null);
    show(null);
  }

  const { model, cover } = form;
  // Undefined while nothing is active, or if the song's model is no longer offered.
  const modelName = lists.models.find(({ _id }) => _id === active?.job.modelId)?.name;
  // Looks only at the cover and the texts, ignoring spaces. If they are empty, no reset is
  // offered, even if a model or genres are selected.
  const isEmpty = !cover && !typed.some(({ text }) => text.trim());
  return (
    <StudioLayout
      isBusy={isSending || job?.progress === 'starting'}
      result={
        <SoundResult
          kind="song"
          sound={
            active && convertSongVersionToSound(active, { instrumental: t('music.instrumental'), model: modelName })
          }
          isMaking={active?.status === 'making'}
          message={active?.take.previewUrl ? t('music.previewReady') : active?.job.message}
          previewUrl={active?.take.previewUrl}
          onClose={close}
        >
          <RecentSounds runs={tiles} activeId={active?.id} onSelect={goBackTo} />
        </SoundResult>
      }
      form={
        <>
          <Card>
            <ModelField
              label={t('music.selectModel')}
              description={t('music.modelTooltip')}
              required
              models={lists.models}
              model={model}
              priceOf={songPriceInCredits}
              rateOf={one => ({ price: songPriceInCredits(one), note: t('music.perTrack') })}
              onSelect={chosen => change({ model: chosen })}
              disabled={isSending}
            />
            <CoverField
              picture={cover?.shown}
              tooltip={t(model?.supportsImageReference ? 'music.coverDescWithRef' : 'music.coverDesc')}
              onPick={file => change({ cover: { shown: file.uri ?? '', file } })}
              onChoose={url => change({ cover: url ? { shown: url, url } : null })}
            />
            <EditInput
              title={t('music.songTitle')}
              tooltip={t('music.songTitleDesc')}
              required
              value={title.text}
              onChangeText={title.setText}
              inputProps={{
                maxLength: MAX_SONG_TITLE_CHARACTERS,
                editable: !isSending,
                placeholder: t('music.songTitlePlaceholder'),
              }}
            />
            <GenresField genres={form.genres} onChange={genres => change({ genres })} disabled={isSending} />
          </Card>
          <Card>
            <EditInput
              title={t('music.musicPromptLabel')}
              tooltip={t('music.promptDesc')}
              required
              value={prompt.text}
              onChangeText={prompt.setText}
              minHeight={120}
              inputProps={{
                multiline: true,
                maxLength: MAX_SONG_PROMPT_CHARACTERS,
                editable: !isSending,
                placeholder: t('music.promptPlaceholder'),
              }}
              alwaysShowLength
            />
            {model?.supportsInstrumental && (
              <EditSwitch
                title={t('music.instrumental')}
                tooltip={t('music.instrumentalDesc')}
                value={isInstrumentalSong(form)}
                onValueChange={isInstrumental => change({ isInstrumental })}
                // Models without a voice only support instrumental songs.
                disabled={isSending || !canModelSing(model)}
              />
            )}
            {canModelSing(model) && !isInstrumentalSong(form) && (
              <LyricsField
                lyrics={lyrics.text}
                onChange={lyrics.setText}
                prompt={prompt.text}
                title={title.text}
                onTitle={title.setText}
                isOptional={model?.lyricsOptional === true}
                rates={lists.rates}
                disabled={isSending}
                onBusy={setWriting}
              />
            )}
          </Card>
          <Card>
            <EditInput
              title={t('music.pickerNoteLabel')}
              tooltip={t('music.pickerNoteDesc')}
              value={note.text}
              onChangeText={note.setText}
              inputProps={{
                multiline: true,
                maxLength: MAX_SONG_NOTE_CHARACTERS,
                editable: !isSending,
                placeholder: t('music.pickerNotePlaceholder'),
              }}
            />
            <FolderPickerField
              mediaType="music"
              label={t('music.album')}
              fallback={t('music.defaultAlbum')}
              galleries={galleries}
              gallery={form.gallery}
              onSelect={gallery => change({ gallery })}
              onCreate={(gallery: Gallery) => setGalleries(now => [...now, gallery])}
              disabled={isSending}
            />
          </Card>
        </>
      }
      actions={
        <StudioActions
          label={t('music.generate')}
          busyLabel={t('music.progress.generating')}
          icon="musical-notes-outline"
          busy={isSending}
          disabled={isWriting}
          price={model ? { credits: songPriceInCredits(model), coins: getCreditTypesForModel(model) } : undefined}
          onPress={make}
          onReset={isEmpty ? undefined : reset}
        />
      }
    />
  );
}
