/*
 * Lists finished recordings below the jobs that are still running, and handles reuse, download,
 * renaming and deletion. Data comes in through `list`, whose items are edited locally after the
 * server has accepted a change, so the grid needn't wait for a reload. A single player is passed
 * to every finished card, and its state is checked against the list on each render to catch a
 * sound that has lost its card. With `onPick` the cards have no menu, so these actions are out of
 * reach.
 */
import { router, useFocusEffect } from 'expo-router';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { PagedList } from '@/components/kit/lists/PagedList';
import { MenuButton } from '@/components/kit/menu/MenuButton';
import { PillButton } from '@/components/kit/PillButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_BREAKPOINT, TABLET_BREAKPOINT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { downloadAudioFile } from '@/helpers/media/audioFile';
import { recitalTitle } from '@/helpers/media/recitalRules';
import { api } from '@/helpers/net/api';
import { errorText } from '@/helpers/net/errorText';
import { deleteIfExists } from '@/helpers/net/retries';
import { askConfirmation, showMessage } from '@/services/ask';
import { whileLoading } from '@/services/whileLoading';
import type { GenerationJob } from '@/types/generation';
import type { AudioGeneration } from '@/types/voice';
import { RecitalCard, RecitalInMaking } from './RecitalCard';
import { RenameRecital } from './RenameRecital';
import type { OwnRecitals } from './useOwnRecitals';
import { useRecitalPlayer } from './useRecitalPlayer';
import { WIDEST } from './VoiceScene';

interface Props {
  list: OwnRecitals;
  header: ReactElement;
  /** A press takes the sound for another screen. */
  onPick?: (recital: AudioGeneration) => void;
}

/** What somebody has had spoken: to be heard, used again, saved, named and deleted. */
export function RecitalScene({ list, header, onPick }: Props) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  // A width equal to a breakpoint already gets the larger count. The list is keyed by this number
  // and is therefore mounted afresh when it changes, for example from 2 columns of 50 percent to 1
  // of 100 percent.
  const columns = windowWidth >= DESKTOP_BREAKPOINT ? 3 : windowWidth >= TABLET_BREAKPOINT ? 2 : 1;
  // Shared by all cards, which is how starting one sound can affect the card that was open before.
  const player = useRecitalPlayer();
  // Sounds are only tried here: they end when the page is left.
  useFocusEffect(useCallback(() => player.leave, [player.leave]));
  // A sound that is deleted or searched away has no button left to stop it.
  const isOrphan = player.state.isPlaying && !list.items.some(({ _id }) => _id === player.state.loaded);
  // Closing has to wait for the effect, since a render must not change the player. Only a playing
  // sound counts as an orphan, so a paused one is left as it is.
  useEffect(() => {
    if (isOrphan) player.close();
  }, [isOrphan, player.close]);
  // Serves as both the dialog's switch and its subject: a recording opens the dialog for that
  // recording, `null` removes it.
  const [renamed, rename] = useState<AudioGeneration | null>(null);

  // The steps depend on each other: confirm, delete on the server, then update the list. Stopping
  // at either of the first two leaves the list untouched.
  async function remove({ _id, title }: AudioGeneration) {
    const name = title || t('audioGen.untitled');
    if (!(await askConfirmation({ message: t('audioGen.confirm.delete', { name }), confirmText: t('common.delete') })))
      return;
    // The loading wrapper passes on the result of the deletion, and only a truthy one counts as
    // deleted.
    const isGone = await whileLoading(() => deleteIfExists(`audio-generations/${_id}`));
    if (!isGone) return;
    // The row disappears before the refresh has answered. The refresh is not awaited, so the
    // success message doesn't wait for it either.
    list.setItems(recitals => recitals.filter(one => one._id !== _id));
    void list.refresh();
    showMessage(t('audioGen.success.deleted'));
  }
  async function download({ media, title }: AudioGeneration) {
    // A recording without a file ends here with an error message, and no download is tried.
    if (!media?.url) return showMessage(t('audioGen.downloadNoFile'), 'error');
    // Prefers the text found for the error and falls back to a general one if that is empty.
    // Catching it here matters because the menu ignores the returned promise.
    await downloadAudioFile(media.url, title).catch(error =>
      showMessage(errorText(error) || t('audioGen.downloadError'), 'error'),
    );
  }
  // The request comes first, so a rejected one leaves the old title in the list. The error goes on
  // to the dialog that called this.
  async function save(recital: AudioGeneration, title: string) {
    await api.patch(`audio-generations/${recital._id}`, { title });
    // Copies the changed recording instead of altering it, so React sees a new object. The other
    // entries keep their identity.
    list.setItems(recitals => recitals.map(one => (one._id === recital._id ? { ...one, title } : one)));
    showMessage(t('audioGen.success.renamed'));
  }
  // The name falls back to the untitled text, so the menu button is never given an empty name.
  const menuOf = (recital: AudioGeneration) => (
    <MenuButton
      name={recital.title || t('audioGen.untitled')}
      entries={[
        { value: () => reuse(recital), translationKey: 'audioGen.menu.reuse', icon: 'refresh' },
        { value: () => void download(recital), translationKey: 'audioGen.menu.download', icon: 'download-outline' },
        { value: () => rename(recital), translationKey: 'audioGen.menu.rename', icon: 'pencil' },
        {
          value: () => void remove(recital),
          translationKey: 'audioGen.menu.delete',
          icon: 'trash',
          color: palette.pink[250],
        },
      ]}
    />
  );
  // Puts both kinds into one array, so they share the grid and its columns. `'slot' in item`
  // separates them again: jobs are keyed by `id`, recordings by `_id`.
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
              <RecitalInMaking job={item} />
            ) : (
              <RecitalCard recital={item} player={player} onPick={onPick} menu={onPick ? undefined : menuOf(item)} />
            )}
          </View>
        )}
        ListHeaderComponent={header}
        ListHeaderComponentStyle={styles.header}
        waiting={
          <View style={styles.waiting}>
            {Array.from({ length: 5 }, (_, i) => (
              <Skeleton key={i} width="100%" height={96} borderRadius={18} />
            ))}
          </View>
        }
        empty={
          <EmptyScene icon={['community', 'microphone-off']} text={t('audioGen.empty.title')}>
            <StyledText size="note">{t('audioGen.empty.subtitle')}</StyledText>
            <PillButton
              label={t('audioGen.empty.cta')}
              onPress={() => router.push('/voices/generate')}
              style={styles.way}
            />
          </EmptyScene>
        }
        contentContainerStyle={styles.list}
      />
      {renamed && (
        <RenameRecital title={renamed.title} onSave={title => save(renamed, title)} onClose={() => rename(null)} />
      )}
    </>
  );
}

/** Opens the form with everything that this was made from. */
function reuse({ _ttsVoiceId = '', _ttsVoiceIds, _ttsModelId = '', ...recital }: AudioGeneration) {
  // Missing values become empty strings, which keeps the title comparison below and the route
  // parameters free of `undefined`.
  const { prompt: script = '', voiceName, title = '' } = recital;
  // The list of voices has priority and is joined with commas, so `['a', 'b', 'c']` becomes
  // `a,b,c`. The single id is used only if the list is missing or empty.
  const voices = _ttsVoiceIds?.length ? _ttsVoiceIds.join() : _ttsVoiceId;
  // A title that was made from the script does not fit another one.
  const isNamed = title !== recitalTitle('', { name: voiceName?.split(', ')[0] }, script);
  // The automatic title is recomputed from the first voice name and the old script. If the stored
  // title matches it, the form receives an empty title; a title that differs is kept.
  const params = { _ttsVoiceId: voices, _ttsModelId, script, title: isNamed ? title : '' };
  router.push({ pathname: '/voices/generate', params });
}

/**
 * The list is centred and stops growing at `WIDEST`. Cells take a percentage of that width, with
 * their padding inside it, so a row of columns fills it exactly.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: WIDEST,
    alignSelf: 'center',
    padding: 12,
    paddingBottom: 80,
  },
  header: { paddingBottom: 14 },
  cell: { paddingHorizontal: 4, paddingBottom: 10 },
  waiting: { gap: 10 },
  way: { minWidth: 200 },
});
