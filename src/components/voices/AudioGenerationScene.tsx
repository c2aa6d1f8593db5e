/*
 * Shows running jobs and finished audio generations in one grid and carries out the menu actions
 * of the finished ones. The cards share one player, which is told to leave when the screen loses
 * focus and to close when its sound drops out of the list. Deleting and renaming go to the server
 * first and change the local list only after that succeeded. Renaming takes two steps: the menu
 * stores the chosen recording in state, which opens the dialog, and the dialog then calls `save`.
 * Reusing a recording hands its settings to the generation page as route parameters.
 */
import { router, useFocusEffect } from 'expo-router';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { PagedList } from '@/components/kit/lists/PagedList';
import { MenuButton } from '@/components/kit/menu/MenuButton';
import { PillButton } from '@/components/kit/PillButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_BREAKPOINT, TABLET_BREAKPOINT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { downloadAudioFile } from '@/helpers/media/audioFile';
import { getDefaultAudioTitle } from '@/helpers/media/audioGenerationRules';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { GenerationJob } from '@/types/generation';
import type { AudioGeneration } from '@/types/voice';
import { AudioGenerationCard, AudioGenerationProgressCard } from './AudioGenerationCard';
import { RenameAudioGeneration } from './RenameAudioGeneration';
import { useAudioGenerationPlayer } from './useAudioGenerationPlayer';
import type { OwnAudioGenerations } from './useOwnAudioGenerations';
import { VOICES_MAX_WIDTH } from './VoiceListTab';

interface Props {
  list: OwnAudioGenerations;
  header: ReactElement;
  /** If set, a press picks the recording for another screen. */
  onPick?: (audioGeneration: AudioGeneration) => void;
}

export function AudioGenerationScene({ list, header, onPick }: Props) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  // The wider breakpoint is tested first, because a desktop width also passes the tablet test. The
  // count is the key of the list as well, so crossing a breakpoint mounts a new list. Three
  // columns give each cell a width of 100 / 3 percent.
  const columns = windowWidth >= DESKTOP_BREAKPOINT ? 3 : windowWidth >= TABLET_BREAKPOINT ? 2 : 1;
  // One player serves all cards, so its single `openId` lets only one card be open at a time.
  const player = useAudioGenerationPlayer();
  // Sounds stop when the user leaves the page.
  useFocusEffect(useCallback(() => player.leave, [player.leave]));
  // If the playing sound is no longer listed, no button could stop it.
  const isOrphan = player.state.isPlaying && !list.items.some(({ _id }) => _id === player.state.loaded);
  // Runs as an effect because closing changes the player, which must not happen during a render.
  // It covers a deletion as well as a search or refresh that no longer returns the playing item.
  useEffect(() => {
    if (isOrphan) player.close();
  }, [isOrphan, player.close]);
  // The recording being renamed; `null` keeps the dialog unmounted. Each opening therefore starts
  // with the current title.
  const [renamed, rename] = useState<AudioGeneration | null>(null);

  // Does nothing unless the user confirms. An untitled recording appears in the question under the
  // fallback name.
  async function remove({ _id, title }: AudioGeneration) {
    const name = title || t('audioGen.untitled');
    if (!(await askConfirmation({ message: t('audioGen.confirm.delete', { name }), confirmText: t('common.delete') })))
      return;
    // A falsy result leaves the row in place and skips the success message.
    const isGone = await runWithLoadingLayer(() => deleteRecordIfExists(`audio-generations/${_id}`));
    if (!isGone) return;
    // Removes the row at once, then refreshes without waiting for the answer. The updater function
    // works on the latest items, which may have changed while the request ran.
    list.setItems(audioGenerations => audioGenerations.filter(one => one._id !== _id));
    void list.refresh();
    showMessage(t('audioGen.success.deleted'));
  }
  async function download({ media, title }: AudioGeneration) {
    if (!media?.url) return showMessage(t('audioGen.downloadNoFile'), 'error');
    // A failed download becomes a message here, because the menu discards the promise and no
    // caller could handle the error.
    await downloadAudioFile(media.url, title).catch(error =>
      showMessage(userErrorMessage(error) || t('audioGen.downloadError'), 'error'),
    );
  }
  // Errors are not caught here: a rejected request skips the list update and the message, and
  // passes to the dialog, which then doesn't close.
  async function save(audioGeneration: AudioGeneration, title: string) {
    await api.patch(`audio-generations/${audioGeneration._id}`, { title });
    list.setItems(audioGenerations =>
      audioGenerations.map(one => (one._id === audioGeneration._id ? { ...one, title } : one)),
    );
    showMessage(t('audioGen.success.renamed'));
  }
  // Built per row, so every entry acts on its own recording. Cards on a picking screen don't get
  // this menu.
  const menuOf = (audioGeneration: AudioGeneration) => (
    <MenuButton
      name={audioGeneration.title || t('audioGen.untitled')}
      entries={[
        {
          value: () => openStudioWithSameSettings(audioGeneration),
          translationKey: 'audioGen.menu.reuse',
          icon: 'refresh',
        },
        {
          value: () => void download(audioGeneration),
          translationKey: 'audioGen.menu.download',
          icon: 'download-outline',
        },
        { value: () => rename(audioGeneration), translationKey: 'audioGen.menu.rename', icon: 'pencil' },
        {
          // `void` marks the promise as deliberately not awaited.
          value: () => void remove(audioGeneration),
          translationKey: 'audioGen.menu.delete',
          icon: 'trash',
          color: palette.pink[250],
        },
      ]}
    />
  );
  // Jobs come first, so new work appears at the top. The list tells the two kinds apart by the
  // `slot` property, both for the key and for the card, so an audio generation must never have a
  // property of that name.
  const rows: (AudioGeneration | GenerationJob)[] = [...list.inMaking, ...list.items];
  return (
    <>
      <PagedList
        key={columns}
        numColumns={columns}
        list={{ ...list, items: rows }}
        keyExtractor={item => ('slot' in item ? item.id : item._id)}
        renderItem={({ item }) => (
          <View style={[styles.cell, { width: `${100 / columns}%` }]}>
            {'slot' in item ? (
              <AudioGenerationProgressCard job={item} />
            ) : (
              <AudioGenerationCard
                recital={item}
                player={player}
                onPick={onPick}
                menu={onPick ? undefined : menuOf(item)}
              />
            )}
          </View>
        )}
        ListHeaderComponent={header}
        ListHeaderComponentStyle={styles.header}
        waiting={
          <View style={styles.waiting}>
            {Array.from({ length: 5 }, (_, i) => (
              <Skeleton key={i} width="100%" height={96} borderRadius={16} />
            ))}
          </View>
        }
        empty={
          <EmptyListMessage icon={['community', 'microphone-off']} text={t('audioGen.empty.title')}>
            <StyledText size="note">{t('audioGen.empty.subtitle')}</StyledText>
            <PillButton
              label={t('audioGen.empty.cta')}
              onPress={() => router.push('/voices/generate')}
              style={styles.way}
            />
          </EmptyListMessage>
        }
        contentContainerStyle={styles.list}
      />
      {renamed && (
        <RenameAudioGeneration
          title={renamed.title}
          onSave={title => save(renamed, title)}
          onClose={() => rename(null)}
        />
      )}
    </>
  );
}

/**
 * The ids default to an empty string, so each route parameter is a string even if the recording
 * lacks the value.
 */
function openStudioWithSameSettings({
  _ttsVoiceId = '',
  _ttsVoiceIds,
  _ttsModelId = '',
  ...audioGeneration
}: AudioGeneration) {
  const { prompt: script = '', voiceName, title = '' } = audioGeneration;
  // Several voices become one comma-separated parameter: `['a', 'b']` gives `a,b`. An empty or
  // missing array falls back to the single voice id.
  const voices = _ttsVoiceIds?.length ? _ttsVoiceIds.join() : _ttsVoiceId;
  // A title that was derived from the script is not reused, because it doesn't fit another script.
  const isNamed = title !== getDefaultAudioTitle('', { name: voiceName?.split(', ')[0] }, script);
  // With the voice name `A, B`, the default title is rebuilt from `A` and the script. A title
  // equal to it is sent as an empty string; any other title is passed on.
  const params = { _ttsVoiceId: voices, _ttsModelId, script, title: isNamed ? title : '' };
  router.push({ pathname: '/voices/generate', params });
}

/**
 * The horizontal padding of a cell lies inside its percentage width, so it makes the gap between
 * columns while the widths still add up to 100 percent.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: VOICES_MAX_WIDTH,
    alignSelf: 'center',
    padding: 12,
    paddingBottom: 80,
  },
  header: { paddingBottom: 14 },
  cell: { paddingHorizontal: 4, paddingBottom: 10 },
  waiting: { gap: 10 },
  way: { minWidth: 200 },
});
