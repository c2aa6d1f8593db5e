/*
 * Lays out the form for a song, with a bar for saving below the scrolling fields. Values are read
 * from the draft and changes go straight back into it, except for the cover, which the parent
 * handles because it may be a file. What can be edited depends on the server's version of the
 * track: an uploaded song allows changes to its lyrics and instrumental switch, a generated one
 * only shows them. The folders are loaded here, and a newly created one is added to the loaded
 * list without another request.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FolderPickerField } from '@/components/gallery/FolderPickerField';
import { Card } from '@/components/kit/form/Card';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { SelectorField } from '@/components/kit/form/SelectorField';
import type { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { PillButton } from '@/components/kit/PillButton';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import type { UploadFile } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import type { Gallery } from '@/types/media';
import type { MusicTrack } from '@/types/music';
import { CoverField } from './CoverField';
import { GenresField } from './GenresField';
import { isUploadedTrack } from './trackForm';

interface Props {
  /** The version saved on the server. */
  track: MusicTrack;
  /**
   * Owned by the parent, which also saves and discards it. `field` supplies an input with its
   * props for one form value, and `change` sets values directly.
   */
  draft: ReturnType<typeof useRecordDraft<'track'>>;
  /**
   * The cover to display, which may be the local address of a file not yet uploaded and so can
   * differ from the form's imageUrl.
   */
  imageUrl?: string | null;
  /**
   * Shown for generated songs only; a dash takes its place if the name is not known.
   */
  model?: string;
  onCover: (file: UploadFile) => void;
  onPicture: (url: string) => void;
  /**
   * Goes above the fields in a narrow layout. The parent passes false in a wide one, where the
   * preview has a pane of its own.
   */
  preview: ReactNode;
  isBusy: boolean;
  onSave: () => void;
  onDelete: () => void;
  style: StyleProp<ViewStyle>;
}

/**
 * The callbacks are gathered in `on`, so `on.onSave` is the onSave of the props.
 */
export function TrackFields({ track, draft, imageUrl, model, preview, isBusy, style, ...on }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { record: form, field, change } = draft;
  const { genres = [] } = form;
  // This is about how the song came about, not about whose it is. It is judged by the server's
  // track, so nothing typed in the form can unlock the fields.
  const isOwn = isUploadedTrack(track);
  // For an uploaded song the form decides, so the lyrics input disappears as soon as the
  // instrumental switch is turned on. A generated song cannot change here, so the saved track
  // decides, and the input also stays away if there are no lyrics to show.
  const hasLyrics = isOwn ? !form.isInstrumental : Boolean(track.lyrics) && !track.isInstrumental;
  const folders = useServerRecord({
    key: '',
    load: async signal =>
      (await api.get<Gallery[]>('galleries', { params: { mediaType: 'music' }, signal })).data ?? [],
  });
  // Empty while the folders are loading and also if that fails; the form can be used in both
  // cases.
  const galleries = folders.value ?? [];
  // Looks first for the folder in the form, then for the default one. With folders A (default) and
  // B, a form that names B gives B, and one that names an id not in the list gives A. This only
  // affects what is shown: the form's _galleryId changes when the user selects a folder.
  const folder =
    galleries.find(({ _id }) => _id === form._galleryId) ?? galleries.find(({ isDefault }) => isDefault) ?? null;

  // Taps are handled while the keyboard is open, so a button reacts to the first press. The
  // instrumental switch is left out if the server's track does not say whether it is instrumental.
  // The lyrics of a generated song are shown but not editable, and the limit of 3500 characters
  // applies to uploaded songs only. The bar is outside the ScrollView, so saving stays within
  // reach at any scroll position, and the safe area's bottom inset is added to its padding.
  return (
    <View style={style}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {preview}
        <Card>
          <CoverField picture={imageUrl} onPick={on.onCover} onChoose={on.onPicture} />
          <EditInput
            title={t('music.songTitle')}
            tooltip={t('music.songTitleDesc')}
            required
            {...field('songTitle')}
            inputProps={{ maxLength: 200, placeholder: t('music.songTitlePlaceholder') }}
          />
          <EditInput
            title={t('music.descriptionLabel')}
            tooltip={t('music.descriptionEditDesc')}
            {...field('description')}
            inputProps={{ multiline: true, maxLength: 2000, placeholder: t('music.descriptionPlaceholder') }}
          />
          <GenresField genres={genres} onChange={chosen => change({ genres: chosen })} />
        </Card>
        <Card>
          {!isOwn && (
            <SelectorField
              disabled
              showCaret={false}
              label={t('music.selectModel')}
              description={t('music.modelTooltip')}
              value={model ?? '—'}
            />
          )}
          {track.isInstrumental !== undefined && (
            <EditSwitch
              title={t('music.instrumental')}
              tooltip={t(isOwn ? 'music.instrumentalUploadDesc' : 'music.instrumentalDesc')}
              disabled={!isOwn}
              {...field('isInstrumental')}
            />
          )}
          {hasLyrics && (
            <EditInput
              title={t('music.lyrics')}
              tooltip={t('music.lyricsDesc')}
              {...field('lyrics')}
              minHeight={180}
              inputProps={{
                multiline: true,
                editable: isOwn,
                maxLength: isOwn ? 3500 : undefined,
                placeholder: t('music.lyricsPlaceholder'),
              }}
            />
          )}
          <EditSwitch title={t('music.explicitLabel')} tooltip={t('music.explicitDesc')} {...field('explicit')} />
        </Card>
        <Card>
          <EditInput
            title={t('music.pickerNoteLabel')}
            tooltip={t('music.pickerNoteDesc')}
            {...field('pickerNote')}
            inputProps={{ multiline: true, maxLength: 300, placeholder: t('music.pickerNotePlaceholder') }}
          />
          <FolderPickerField
            mediaType="music"
            label={t('music.album')}
            fallback={t('music.defaultAlbum')}
            galleries={galleries}
            gallery={folder}
            onSelect={({ _id }) => change({ _galleryId: _id })}
            onCreate={created => folders.setValue([...galleries, created])}
          />
        </Card>
        <PillButton
          quiet
          label={t('music.deleteTrack')}
          icon={<Ionicons aria-hidden name="trash" size={18} color={palette.red[300]} />}
          onPress={on.onDelete}
          labelStyle={styles.delete}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
        <PillButton
          label={t(isBusy ? 'voiceEdit.saving' : 'voiceEdit.save')}
          busy={isBusy}
          onPress={on.onSave}
          style={styles.save}
        />
      </View>
    </View>
  );
}

/**
 * The fields and the save button share the same maximum width and centring, so their columns line
 * up on a wide window.
 */
const styles = StyleSheet.create({
  fields: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', gap: 16, padding: 14, paddingBottom: 32 },
  delete: { color: palette.red[300] },
  bar: {
    paddingTop: 12,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[650],
  },
  save: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
});
