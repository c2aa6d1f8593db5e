/*
 * Shows a chat's search page with two tabs, one to search its messages and one for the saved ones.
 * Chat and optional first query come from the route, and each tab learns through `isShown` whether
 * it is the visible one. Both tabs report a chosen message to the same handler, which jumps to it
 * in the chat.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { PressableElement } from '@/components/kit/PressableElement';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { goToMessage } from '@/services/chat/messages/goToMessage';
import { goBack } from '@/services/goBack';
import type { MessageSearchResult } from './MessageSearchResultList';
import { SavedMessages } from './SavedMessages';
import { SearchMessages } from './SearchMessages';

type Tab = 'search' | 'saved';

export function SearchPage() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isWideLayout, windowWidth } = useLayoutContext();
  const { _chatId: chatId, q = '' } = useRouteParams<{ _chatId: string; q?: string }>();
  const [tab, setTab] = useState<Tab>('search');

  // Until sign-in has settled, a missing user doesn't count as signed out, so the sign-in prompt
  // doesn't flash up at the start. The early return must stay below the hooks, because React needs
  // the same hooks in each render.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignedOutChat />;

  // The hit carries its page and its index in that page, so the jump can load the right page
  // directly and then scroll to the message by its id.
  const choose = ({ _id, messagesPage, indexInPage }: MessageSearchResult) => {
    Keyboard.dismiss();
    goToMessage(chatId, { jumpToPage: messagesPage, scrollToMessageId: _id, indexInPage });
  };
  // Centres the content on wide layouts. A window 200 wider than the maximum gets 100 on each
  // side; a narrower one gets 0, as `Math.max` rules out negative padding.
  const side = isWideLayout ? Math.max(0, (windowWidth - DESKTOP_CONTENT_MAX_WIDTH) / 2) : 0;
  return (
    <View style={[styles.page, { paddingTop: top, paddingHorizontal: side }]}>
      <TabPages<Tab>
        tabs={[
          { key: 'search', title: t('search.tabSearch') },
          { key: 'saved', title: t('search.tabSaved') },
        ]}
        value={tab}
        onChange={setTab}
        before={
          <PressableElement label={t('common.close')} onPress={() => goBack(`/chats/${chatId}`)} style={styles.close}>
            <Ionicons name="close" size={24} color={palette.white} />
          </PressableElement>
        }
        render={key =>
          key === 'search' ? (
            <SearchMessages chatId={chatId} startsWith={String(q)} isShown={tab === 'search'} onChoose={choose} />
          ) : (
            <SavedMessages chatId={chatId} isShown={tab === 'saved'} onChoose={choose} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.navy[975] },
  close: { width: 48, height: 46, alignItems: 'center', justifyContent: 'center' },
});
