/*
 * Shows the signed-in user's own and saved playlists and saved albums, below a field for creating
 * a new playlist. Signed-out visitors get a sign-in prompt instead. The library is loaded as one
 * record and loaded again when the user returns to the screen. The text in the field is kept as a
 * draft until a playlist has been created from it, and then the new playlist's page opens.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { CustomizeTextInput } from '@/components/kit/form/CustomizeTextInput';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Spinner } from '@/components/kit/Spinner';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { TEXT_STYLES } from '@/constants/textSizes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { createMusicCollection } from '@/services/music/newCollection';
import { createUnsentTextStorage } from '@/services/unsentText';
import type { MusicPlaylist } from '@/types/music';
import { getRecordId } from './hub/HomeShelves';
import { loadPlaylists } from './playlist/loadPlaylists';
import { PlaylistCard } from './playlist/PlaylistCard';

/**
 * Limits the text as typed, before spaces at its ends are removed.
 */
const LONGEST_NAME = 120;
/**
 * Each of the two lists is requested once with this size; no further pages are loaded.
 */
const MAX_COUNT = 100;

export const MusicLibraryPage = () => (
  <BodyContainer avoidKeyboard={false}>
    <MusicLibraryScreen />
  </BodyContainer>
);

export function MusicLibraryScreen() {
  const { t } = useTranslation();
  // Waits until sign-in has settled, so a user whose session is still being restored does not see
  // the prompt. Until then `Library` is mounted, but without a user id it requests nothing and
  // shows the spinner.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return isSignedOut ? <SignInPrompt text={t('creation.loginToView')} /> : <Library />;
}

function Library() {
  const { t } = useTranslation();
  const end = usePageBottomPadding();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Keyed by user, so another account gets its own record rather than the previous one's lists.
  const { value, error, reload } = useServerRecord({
    key: userId ?? '',
    enabled: Boolean(userId),
    // Both lists have to succeed; if one fails, the load fails and neither is shown.
    async load(signal) {
      const [own, saved] = await Promise.all([
        loadPlaylists('music/playlists/my', { type: 'playlist', pageSize: MAX_COUNT }, signal),
        loadPlaylists('music/playlists/saved', { pageSize: MAX_COUNT }, signal),
      ]);
      return { own, saved };
    },
  });
  // Picks up changes made on other screens, such as a playlist just created or renamed.
  useOnReturnToScreen(() => void reload());

  // Undefined until loaded, which is what brings up the spinner or the error. Saved entries are
  // split by type, and whatever is not an album counts as a playlist, so nothing saved is left
  // out.
  const groups = value && [
    ['music.library.myPlaylists', value.own] as const,
    ['music.library.savedPlaylists', value.saved.filter(({ type }) => type !== 'album')] as const,
    ['music.library.savedAlbums', value.saved.filter(({ type }) => type === 'album')] as const,
  ];
  // With `handled`, the add button reacts to the first tap while the keyboard is open; by default
  // that tap would only close the keyboard. The empty message needs all three groups to be empty;
  // a single empty group just disappears with its title.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.page, { paddingBottom: end }]}>
      <NewPlaylist />
      {!groups && (error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />)}
      {groups?.map(
        ([titleKey, list]) =>
          list.length > 0 && (
            <View key={titleKey} style={styles.group}>
              <Text accessibilityRole="header" style={styles.title}>
                {t(titleKey)}
              </Text>
              <View style={styles.grid}>
                {list.map(item => (
                  <PlaylistCard key={getRecordId(item)} item={item} onPress={open} />
                ))}
              </View>
            </View>
          ),
      )}
      {groups?.every(([, list]) => !list.length) && (
        <EmptyListMessage isLarge={isWideLayout} picture={curious} text={t('music.library.noPlaylists')} />
      )}
    </ScrollView>
  );
}

/**
 * Kept outside the component, so every card gets the same function on each render.
 */
const open = ({ _id }: MusicPlaylist) => router.push(`/music/playlist/${_id}`);

const typed = createUnsentTextStorage('new playlist', true);

function NewPlaylist() {
  const { t } = useTranslation();
  // Follows every keystroke, while `field` changes only when the input has to be replaced. Typing
  // therefore never changes the input's `value` prop.
  const [name, setName] = useState('');
  /** Initial text of the field; a new `turn` clears it. */
  const [field, setField] = useState({ turn: 0, start: '' });
  const [isCreating, setIsCreating] = useState(false);
  // With only spaces typed this is empty, which disables the button and stops `create`.
  const title = name.trim();
  // Drafts are stored per user, who is known only after the page has loaded.
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Runs again when the user changes, since the draft belongs to the user.
  useEffect(() => {
    if (!userId) return;
    void typed.get().then(start => {
      // Without a draft the input keeps its first state and is not remounted.
      if (!start) return;
      setName(start);
      // `turn` is the input's key, so going from 0 to 1 remounts it with the draft as its text.
      // `name` is set as well, because a remount does not call `onChangeText`.
      setField({ turn: 1, start });
    });
  }, [userId]);
  async function create() {
    // The disabled button does not cover the keyboard's submit key, which calls this function too.
    // The busy check keeps a second press from creating the playlist twice.
    if (!title || isCreating) return;
    setIsCreating(true);
    try {
      // Sends the trimmed name, so `  Road ` is created as `Road`.
      const made = await createMusicCollection({ type: 'playlist', title });
      // Reached only after success. When creating fails, the draft and the typed text both stay
      // for another try.
      typed.forget();
      setName('');
      // Clearing `name` alone would leave the old text visible; a new key, say 2 after 1, replaces
      // the input with an empty one.
      setField({ turn: field.turn + 1, start: '' });
      // Without an id in the answer the user stays here with an empty field.
      if (made?._id) router.push(`/music/playlist/${made._id}?edit=1`);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Runs after success and failure alike, because the catch above does not throw again.
    setIsCreating(false);
  }
  const label = t('music.playlist.newPlaylistPlaceholder');
  return (
    <View style={styles.create}>
      <CustomizeTextInput
        key={field.turn}
        value={field.start}
        onChangeText={text => {
          setName(text);
          // Saves the raw text, spaces included, so a restored draft looks as it was typed.
          typed.keep(text);
        }}
        onSubmitEditing={create}
        maxLength={LONGEST_NAME}
        placeholder={label}
        accessibilityLabel={label}
        returnKeyType="done"
        style={styles.field}
      />
      <IconButton icon="add" label={t('common.create')} onPress={create} disabled={!title} isBusy={isCreating} isOn />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 26, paddingTop: 12, paddingHorizontal: 16 },
  group: { gap: 12 },
  title: TEXT_STYLES.title,
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  create: { width: '100%', maxWidth: 560, alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1, minWidth: 0, borderRadius: 99 },
});
