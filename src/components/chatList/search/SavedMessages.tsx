/*
 * Loads the saved messages of one chat page by page and shows them in the result list. Being shown
 * again triggers a new request if nothing is loaded yet, and the empty area tells loading, failure
 * and a lack of saved messages apart.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { PAGE_SIZE_SM } from '@/constants/lists';
import { api } from '@/helpers/net/api';
import { EmptySearchMessage } from './EmptySearchMessage';
import { type MessageSearchResult, MessageSearchResultList } from './MessageSearchResultList';

interface Props {
  chatId: string;
  isShown: boolean;
  onChoose: (hit: MessageSearchResult) => void;
}

interface SavedPage {
  data?: MessageSearchResult[];
  page?: number;
  totalPages?: number;
}

export function SavedMessages({ chatId, isShown, onChoose }: Props) {
  const { t } = useTranslation();
  const list = usePagedList<MessageSearchResult>({
    key: chatId,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE_SM, messagesPageSize: PAGE_SIZE_SM };
      const { data } = await api.get<SavedPage>(`chats/${chatId}/messages/saved`, { params, signal });
      // The defaults make an answer without paging data end the list, as 0 < 0 is false. Page 1 of
      // 3 leads to page 2, and page 3 of 3 to none.
      const { data: items = [], page: now = 0, totalPages = 0 } = data;
      return { items, next: now < totalPages ? page + 1 : undefined };
    },
  });
  // An empty list is loaded again each time it is shown, because messages may have been saved meanwhile.
  const lookAgain = useEffectEvent(() => {
    // A request under way is left alone, and rows already loaded are kept.
    if (!list.items.length && !list.loading) void list.refresh();
  });
  // Runs when `isShown` changes and not when the list does. The effect event still sees the latest
  // list; as a dependency, the list could set off one refresh after another while it stays empty.
  useEffect(() => {
    if (isShown) lookAgain();
  }, [isShown]);
  // Loading is tested before the error, so a retry shows the loader, and the hint about saving
  // appears only after both are ruled out.
  return (
    <MessageSearchResultList
      list={list}
      onChoose={onChoose}
      empty={
        list.loading ? (
          <PobbinLoader message={t('search.loadingSaved')} />
        ) : list.error ? (
          <LoadErrorMessage error={list.error} retry={list.retry} />
        ) : (
          <EmptySearchMessage
            icon="bookmark-outline"
            title={t('search.noSavedMessages')}
            text={t('search.saveMessagesHint')}
          />
        )
      }
    />
  );
}
