/*
 * Searches the messages of one chat and lists the hits page by page. What the user types stays in
 * a ref; submitting copies it into the `asked` state, and that change gives the paged list a new
 * key and so a new search. While no words are asked for, a prompt takes the place of the results,
 * with a button that jumps to the chat's first page of messages. A chosen hit goes out through
 * `onChoose`, so navigation to it is left to the parent.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { PAGE_SIZE_MD, PAGE_SIZE_SM } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { goToMessage } from '@/services/chat/messages/goToMessage';
import { showMessage } from '@/services/dialogs';
import { EmptySearchMessage } from './EmptySearchMessage';
import { type MessageSearchResult, MessageSearchResultList } from './MessageSearchResultList';

interface Props {
  chatId: string;
  startsWith: string;
  isShown: boolean;
  onChoose: (hit: MessageSearchResult) => void;
}

/** The field gets the focus after the screen's opening animation. */
const REST_MS = 100;

export function SearchMessages({ chatId, startsWith, isShown, onChoose }: Props) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  // A ref and not state, because typing alone must neither render nor search. `submit` reads the
  // text from here at the moment of the press.
  const text = useRef(startsWith);
  /** The last search. `times` counts the searches, so that the same text can be searched again. */
  const [asked, setAsked] = useState({ words: startsWith.trim(), times: 0 });
  // Fixed at the first render, as the setter isn't taken. A screen opened with a query therefore
  // doesn't focus the field, not even after the user has cleared that query.
  const [hadWords] = useState(asked.words !== '');

  // Submitting "cat" twice changes the key from "<chatId> 1 cat" to "<chatId> 2 cat", so the
  // second submit counts as a new search although the words are equal.
  const list = usePagedList<MessageSearchResult>({
    key: `${chatId} ${asked.times} ${asked.words}`,
    enabled: asked.words !== '',
    // The first page may be asked for without a number, hence the default of 1.
    async load(page = 1, signal) {
      const params = { q: asked.words, page, pageSize: PAGE_SIZE_MD, messagesPageSize: PAGE_SIZE_SM };
      const { data } = await api.get<{ data?: MessageSearchResult[]; hasNext?: boolean }>(
        `chats/${chatId}/messages/search`,
        {
          params,
          signal,
        },
      );
      // An undefined `next` ends the list. After page 2 with `hasNext` set, the next page is 3.
      return { items: data.data ?? [], next: data.hasNext ? page + 1 : undefined };
    },
  });

  // The cleanup stops a focus that is still pending when the tab is hidden or the screen closes
  // within the delay.
  useEffect(() => {
    if (!isShown || hadWords) return;
    const timer = setTimeout(() => field.current?.focus(), REST_MS);
    return () => clearTimeout(timer);
  }, [isShown, hadWords]);

  // Counts from the previous state, so that quick calls in a row each get their own number. Words
  // of spaces alone trim to an empty string, which disables the list and brings the prompt back.
  const search = (words: string) => setAsked(({ times }) => ({ words: words.trim(), times: times + 1 }));
  const submit = () => {
    Keyboard.dismiss();
    search(text.current);
  };
  // Only the first page blocks the button and shows the loader; loading further pages leaves both
  // alone. Without words nothing is being searched, whatever the list reports.
  const isSearching = asked.words !== '' && list.loading === 'first';
  return (
    <>
      <View style={styles.bar}>
        <SearchField
          ref={field}
          label={t('search.placeholder')}
          value={startsWith}
          onChangeText={typed => {
            text.current = typed;
            // Emptying the field ends the search at once, without a submit. Other edits leave the
            // old results in place until the next submit.
            if (!typed) search('');
          }}
          onSubmit={submit}
          style={styles.field}
        />
        <PressableElement label={t('search.tabSearch')} disabled={isSearching} onPress={submit} style={styles.go}>
          {isSearching ? <Spinner /> : <Ionicons name="arrow-forward" size={20} color={palette.white} />}
        </PressableElement>
      </View>
      {asked.words === '' ? (
        <View style={styles.start}>
          <EmptySearchMessage icon="search" title={t('search.startTyping')}>
            <ToFirst chatId={chatId} />
          </EmptySearchMessage>
        </View>
      ) : (
        <MessageSearchResultList
          list={list}
          onChoose={onChoose}
          empty={
            isSearching ? (
              <PobbinLoader message={t('search.searching')} />
            ) : list.error ? (
              <LoadErrorMessage error={list.error} retry={list.retry} />
            ) : (
              <EmptySearchMessage
                icon="document-text-outline"
                title={t('search.noResults')}
                text={t('search.tryDifferentKeywords')}
              />
            )
          }
        />
      )}
    </>
  );
}

function ToFirst({ chatId }: { chatId: string }) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  // The server names the page to jump to, since the client can't know it from the search. A
  // failure ends in a message and isn't thrown on, so the line after the `catch` frees the button
  // in both cases.
  const go = async () => {
    setBusy(true);
    try {
      const { data } = await api.get<{ firstPage: number }>(`chats/${chatId}/messages/first`);
      goToMessage(chatId, { jumpToPage: data.firstPage, scrollToFirst: true });
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    setBusy(false);
  };
  return (
    <PillButton
      quiet
      busy={isBusy}
      label={t('search.goToFirst')}
      icon={<Ionicons name="play-skip-back" size={16} color={palette.white} />}
      onPress={go}
      style={styles.first}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  field: { flex: 1 },
  go: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blue[375],
  },
  start: { flex: 1, justifyContent: 'center', padding: 24 },
  first: { marginTop: 10, paddingHorizontal: 4 },
});
