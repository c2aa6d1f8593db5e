/*
 * Lists voices page by page, either those of the signed-in user or the public ones, with the
 * filters and the voices still being generated above them. The search term and filters come from
 * the parent and go into the query, and filter changes travel back up to it. A refresh runs when
 * the user returns to the screen or when the number of unfinished voice jobs falls. Depending on
 * the props, pressing a card hands the voice to another screen, opens its editor or does nothing.
 * In the user's own list a card also has a menu for editing and deleting.
 */
import { router } from 'expo-router';
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/kit/lists/PagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { updateUserCounts } from '@/redux/authSlice';
import { selectGenerationJobsOfKind } from '@/redux/imageSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation, askSelection, showMessage } from '@/services/dialogs';
import { isJobWaitingForChoice, isRunning } from '@/services/generation/createGenerationJobs';
import type { GenerationJob } from '@/types/generation';
import type { UserProfile } from '@/types/user';
import type { TtsVoice } from '@/types/voice';
import { useVoices, type VoiceFilterValues } from './useVoices';
import { VoiceCard } from './VoiceCard';
import { VoiceFilters } from './VoiceFilters';

interface Props {
  /**
   * Limits the query to the user's own voices, and also turns on the card menu, the unfinished
   * jobs and the recount on refresh.
   */
  isOwn: boolean;
  term: string;
  wish: VoiceFilterValues;
  onWish: (wish: VoiceFilterValues) => void;
  header: ReactElement;
  /** Picks a voice for another screen. */
  onPick?: (voice: TtsVoice) => void;
  /** The other screen needs generated speech, so voices can only be played here. */
  isForRecitals: boolean;
  /**
   * Tells the parent to count the user's voices again, since the number is kept outside this list.
   */
  onCountChanged: () => void;
}

export const VOICES_MAX_WIDTH = 1120;
/**
 * Without an id the path becomes /voices/new/edit. That is what happens for a job whose voice has
 * not been saved yet; an id of 'abc' gives /voices/abc/edit.
 */
const editorOf = (id: unknown) => router.push(`/voices/${id ?? 'new'}/edit`);

export function VoiceListTab({
  isOwn,
  term,
  wish,
  onWish,
  header,
  onPick,
  isForRecitals: isForAudioGenerations,
  onCountChanged,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // The owner is left undefined for the public list, so the same hook serves both lists.
  const list = useVoices({ ...wish, term, ownerId: isOwn ? userId : undefined });
  // Used both on return to the screen and when a job ends. The public list skips the recount
  // because its content says nothing about the user's own number.
  const refresh = () => {
    void list.refresh();
    if (isOwn) onCountChanged();
  };
  useOnReturnToScreen(refresh);
  const inMaking = useVoicesInMaking(refresh);

  async function openMenu({ _id, name }: TtsVoice) {
    const options = [
      { key: 'edit', title: t('voice.menu.edit') },
      { key: 'delete', title: t('voice.menu.delete'), destructive: true },
    ];
    const choice = await askSelection({ title: name, options });
    if (choice === 'edit') return editorOf(_id);
    // Covers a closed dialog as well as any other answer, so nothing below runs unless 'delete'
    // was chosen.
    if (choice !== 'delete') return;
    if (!(await askConfirmation({ message: t('voice.confirmDelete', { name }), confirmText: t('common.delete') })))
      return;
    // The server goes first. The card is removed and the counts are updated after it has agreed,
    // so a failed request leaves the list as it was and shows a message.
    try {
      const { data } = await api.delete<{ userCounts?: Partial<UserProfile> } | undefined>(`tts/voices/id/${_id}`);
      // Takes the one voice out of the loaded items, so the pages need not be fetched again. The
      // updater form works on the items present at that moment, not on those from when the menu
      // was opened.
      list.setItems(items => items.filter(voice => voice._id !== _id));
      onCountChanged();
      // The response may carry no counts, in which case the stored user stays unchanged.
      if (data?.userCounts) dispatch(updateUserCounts(data.userCounts));
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
  }
  // The order matters: when a voice is being picked, even the user's own voice is handed back
  // instead of opened for editing. Otherwise a press opens the editor for own voices, unless the
  // other screen wants generated speech. Undefined means the card has no press action.
  function pressOf(voice: TtsVoice) {
    if (onPick) return () => onPick(voice);
    return !isForAudioGenerations && voice._userId === userId ? () => editorOf(voice._id) : undefined;
  }

  // Also used as the key of the list, so switching between 1 and 2 columns mounts a fresh list.
  // React Native's FlatList does not allow numColumns to change while it is mounted.
  const columns = isWideLayout ? 2 : 1;
  const isSearch = term !== '';
  // The menu is absent during a search, even in the user's own list. The empty text is blank when
  // own voices are in the making, because their cards already stand in the header and "none
  // created" would contradict them. A search without results takes precedence over that.
  return (
    <PagedList
      key={columns}
      numColumns={columns}
      list={list}
      columnWrapperStyle={columns > 1 ? styles.line : undefined}
      renderItem={({ item }) => (
        <View style={[styles.cell, columns > 1 && styles.half]}>
          <VoiceCard
            item={item}
            hidePrice
            onPress={pressOf(item)}
            onMenuPress={isOwn && !isSearch ? () => openMenu(item) : undefined}
          />
        </View>
      )}
      ListHeaderComponent={
        <View style={styles.head}>
          {onPick && <StyledText size="note">{t('voice.pickHint')}</StyledText>}
          {header}
          <VoiceFilters wish={wish} onChange={onWish} total={list.total} />
          {isOwn && inMaking.map(job => <VoiceInMaking key={job.id} job={job} />)}
        </View>
      }
      waiting={
        <View style={styles.waiting}>
          {Array.from({ length: 6 }, (_, i) => (
            <Skeleton key={i} width={columns > 1 ? '45%' : '100%'} height={100} borderRadius={16} style={styles.grow} />
          ))}
        </View>
      }
      empty={
        isSearch
          ? t('voice.search.noResults', { query: term })
          : isOwn && inMaking.length
            ? ''
            : t(isOwn ? 'voice.empty.noVoicesCreated' : 'voice.empty.noVoicesAvailable')
      }
      contentContainerStyle={[styles.list, { maxWidth: isWideLayout ? VOICES_MAX_WIDTH : MAX_WIDTH }]}
    />
  );
}

/**
 * Returns the voice jobs that are running or waiting for the user to choose a result, and calls
 * back when their number drops. A job that moves from running to waiting stays in the count, so it
 * triggers nothing.
 */
function useVoicesInMaking(onMade: () => void) {
  const image = useAppSelector(state => state.image);
  const jobs = selectGenerationJobsOfKind(image, 'currentCreatingVoice').filter(
    job => isRunning(job) || isJobWaitingForChoice(job),
  );
  // Starts at the present count, so the first effect run sees no drop and does not refresh
  // needlessly.
  const before = useRef(jobs.length);
  // The callback is a new function on each render. Wrapping it lets the effect call the latest one
  // without listing it as a dependency.
  const made = useEffectEvent(onMade);
  useEffect(() => {
    // Compared before the stored count is overwritten. Going from 2 jobs to 1 calls back; going
    // from 1 to 2 just stores the 2.
    const isDone = jobs.length < before.current;
    before.current = jobs.length;
    if (isDone) made();
  }, [jobs.length]);
  return jobs;
}

function VoiceInMaking({ job }: { job: GenerationJob }) {
  const { t } = useTranslation();
  // The job also carries fields of the voice. Two ids are in play: the card is identified by the
  // job's id, while the editor is opened with the voice's _id, which may be missing.
  const { _id, name, imageUrl, gender, message } = job as GenerationJob & TtsVoice;
  const isReady = isJobWaitingForChoice(job);
  return (
    <VoiceCard
      item={{ _id: job.id, name: name || t('voiceEdit.untitledVoice'), imageUrl, gender }}
      hidePrice
      isGenerating={!isReady}
      generatingMessage={isReady ? t('voice.tapToSelectVoice') : message}
      onPress={isReady ? () => editorOf(_id) : undefined}
    />
  );
}

/**
 * Cells grow to fill their line, so the 50% limit keeps a single last voice in two-column mode
 * from stretching across the full width.
 */
const styles = StyleSheet.create({
  list: { width: '100%', alignSelf: 'center', padding: 12, paddingBottom: 48 },
  head: { gap: 12, paddingBottom: 14 },
  line: { gap: 12 },
  cell: { flex: 1, marginBottom: 12 },
  half: { maxWidth: '50%' },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  grow: { flexGrow: 1 },
});
