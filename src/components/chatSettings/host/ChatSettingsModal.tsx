/*
 * Shows the settings of one chat as tabs under a folding banner, either beside the chat or in a
 * sheet of its own. The chat is read from the store, loaded first where needed, and given to the
 * tabs as shared props. Their edits return through onSettingsUpdate to the settings service, and
 * larger steps such as restarting or changing history go through the actions object. Two hooks at
 * the end load the chat and apply a model named in the address.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { ChatHistories } from '@/components/chatList/histories/ChatHistories';
import { UnsavedChangesCounterContext } from '@/components/kit/form/UnsavedChangesCounterContext';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { PillButton } from '@/components/kit/PillButton';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { ChatTutorialOverlay } from '@/components/tutorial/ChatTutorialOverlay';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { goBack } from '@/services/goBack';
import { refreshProfile } from '@/services/profile/profile';
import { changeChatSettings, flushChatSettings, replaceChatSettings } from '@/services/settings/chatSettings';
import { createChatSettingsActions } from '@/services/settings/chatSettingsActions';
import { removeNullSettings } from '@/services/settings/mergeSettings';
import type { OnSettingsUpdate, SettingsTabKey } from '@/types/settingsTabs';
import { AdaptationSettingsTab } from '../adaptation/AdaptationSettingsTab';
import { GalleryTab } from '../gallery/GalleryTab';
import { MainSetting } from '../main/MainSetting';
import { UITab } from '../reader/UITab';
import { BannerScrollProvider, useCollapsingBanner } from '../useCollapsingBanner';
import { useReloadOnChatUpdate } from '../useReloadOnChatUpdate';
import { BANNER_COLLAPSIBLE_HEIGHT, SettingsBanner } from './SettingsBanner';
import { SettingsSheet } from './SettingsSheet';
import { useConfirmBranchSwitch } from './useConfirmBranchSwitch';
import { useSettingsModels } from './useSettingsModels';
import { SETTINGS_TABS, useSettingsTab } from './useSettingsTab';

interface Props {
  /** Defaults to the chat in the URL. */
  _chatId?: string;
  /** Shown beside the chat instead of as a screen of its own. */
  inline?: boolean;
  onInlineClose?: () => void;
}

export function ChatSettingsModal({ _chatId, inline = false, onInlineClose }: Props) {
  const params = useRouteParams<{ _chatId: string }>();
  const chatId = _chatId ?? params._chatId;
  // The key remounts everything when the chat changes, so actions and state made for one chat
  // can't act on another.
  const settings = <ChatSettings key={chatId} chatId={chatId} inline={inline} onInlineClose={onInlineClose} />;
  return inline ? settings : <SettingsSheet onClose={() => goBack(`/chats/${chatId}`)}>{settings}</SettingsSheet>;
}

type OwnProps = Omit<Props, '_chatId' | 'inline'> & { chatId: string; inline: boolean };

function ChatSettings({ chatId, inline, onInlineClose }: OwnProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The initialiser runs once per mount, which keeps refreshChat and updateChat the same between
  // renders. The hooks below have them as dependencies and would otherwise run their effects again
  // after each render.
  const [actions] = useState(() => createChatSettingsActions({ chatId, inline, close: onInlineClose }));
  const [tab, setTab] = useSettingsTab();
  const models = useSettingsModels();
  const banner = useCollapsingBanner(BANNER_COLLAPSIBLE_HEIGHT);
  // The store may hold another chat, which counts as not loaded, so its settings can't appear or
  // be edited under this chatId.
  const chatInfo = useAppSelector(({ chat }) => (chat.chatInfo?._id === chatId ? chat.chatInfo : null));
  // Waits until sign-in has settled; before that, a missing user doesn't yet mean signed out.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const { error, reload } = useLoadedChat(actions, inline);
  useModelFromAddress(actions);
  const { hold, givenUp, leaveBranch } = useConfirmBranchSwitch();
  // The effect consists of its cleanup alone, which runs on unmount. React doesn't wait for the
  // promise, and void keeps it from being returned.
  useEffect(() => () => void flushChatSettings(chatId), [chatId]);

  // The two paths take different flags: replace passes on save but not immediate, and a plain
  // change passes on immediate but not save.
  const onSettingsUpdate: OnSettingsUpdate = (patch, immediate = false, replace = false, save = true) =>
    replace ? replaceChatSettings(chatId, patch, { save }) : changeChatSettings(chatId, patch, { immediate });

  // An inline panel without onInlineClose falls back to navigation, like the full screen.
  const close = () => (inline && onInlineClose ? onInlineClose() : goBack(`/chats/${chatId}`));

  // Must come before the loader: without a user useLoadedChat requests nothing, so the loader
  // would never end.
  if (isSignedOut) return <SignedOutChat />;
  if (!chatInfo) {
    return (
      <View style={[styles.screen, styles.loading]}>
        {error ? (
          <>
            <LoadErrorMessage error={error} retry={reload} />
            <PillButton quiet label={t('common.back')} onPress={close} style={styles.back} />
          </>
        ) : (
          <PobbinLoader />
        )}
      </View>
    );
  }
  const shared = { chatInfo, settings: removeNullSettings(chatInfo.settings), onSettingsUpdate };
  // Functions rather than elements, so that a page is built only when TabPages asks for it.
  const pages: Record<SettingsTabKey, () => React.ReactNode> = {
    // A new givenUp value remounts the page and so drops its local state. Restart and delete go
    // ahead only if leaveBranch resolves to something truthy.
    main: () => (
      <MainSetting
        key={givenUp}
        {...shared}
        {...models}
        prevPath={`/chats/${chatId}`}
        onRestartChat={async () => (await leaveBranch()) && actions.restartChat()}
        onDeleteChat={async () => (await leaveBranch({ isGone: true })) && actions.deleteChat()}
        onGoToMessage={actions.goToMessage}
      />
    ),
    history: () => (
      <ChatHistories
        {...shared}
        onLeaveBranch={leaveBranch}
        onChangeHistory={actions.changeHistory}
        onDeleteChatHistory={actions.refreshChat}
        onDeleteLastHistory={actions.leaveDeletedChat}
      />
    ),
    playMode: () => (
      <AdaptationSettingsTab
        {...shared}
        allImageGenModels={models.allImageGenModels}
        onUpdateChat={actions.updateChat}
        onBindAccount={() => dispatch(showBindAccountModal())}
      />
    ),
    gallery: () => <GalleryTab chatInfo={chatInfo} />,
    ui: () => <UITab />,
  };
  return (
    <View style={styles.screen}>
      <UnsavedChangesCounterContext value={hold}>
        <SettingsBanner
          chatInfo={chatInfo}
          inline={inline}
          isAway={banner.isAway}
          onBringBack={banner.bringBack}
          onClose={close}
        />
        <BannerScrollProvider value={banner.onScroll}>
          <TabPages
            tabs={SETTINGS_TABS.map(({ key, title }) => ({ key, title: t(title) }))}
            value={tab}
            onChange={setTab}
            render={key => pages[key]()}
          />
        </BannerScrollProvider>
      </UnsavedChangesCounterContext>
      {/* It has led away from the story, and ends there. */}
      <ChatTutorialOverlay screen="settings" onFinish={inline ? undefined : close} />
    </View>
  );
}

type Actions = ReturnType<typeof createChatSettingsActions>;

/**
 * Loads the chat when the screen gains focus and returns the last error with a way to try again.
 */
function useLoadedChat({ refreshChat }: Actions, inline: boolean) {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [error, setError] = useState<unknown>(null);
  const reload = useCallback(() => {
    setError(null);
    // refreshChat's resolved value becomes the error, so a falsy one means success.
    void refreshChat().then(setError);
  }, [refreshChat]);
  // The inner useCallback is required: useFocusEffect runs its effect again whenever it gets a new
  // function, which would mean requests on each render.
  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) return;
      void refreshProfile(api);
      // The inline panel doesn't request the chat; it relies on the one in the store.
      if (!inline) reload();
    }, [isSignedIn, inline, reload]),
  );
  // The full screen ignores these updates here and refreshes the profile on focus instead.
  useReloadOnChatUpdate(() => inline && void refreshProfile(api));
  return { error, reload };
}

function useModelFromAddress({ updateChat }: Actions) {
  const router = useRouter();
  const { _llmId, enableDm } = useRouteParams<{ _llmId?: string; enableDm?: string }>();
  useEffect(() => {
    if (!_llmId) return;
    // Clearing the parameters makes the next run of the effect stop at the check above, so the
    // model isn't applied again over a later choice by the user.
    router.setParams({ _llmId: undefined, enableDm: undefined });
    // Address values are text, so only the exact word 'true' turns the setting on. For _llmId 'x'
    // with enableDm 'true' the patch is { _llmId: 'x', settings: { dmEnabled: true } }; otherwise
    // the spread of false adds nothing.
    void updateChat({ _llmId, ...(enableDm === 'true' && { settings: { dmEnabled: true } }) });
  }, [_llmId, enableDm, updateChat, router]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.navy[975] },
  loading: { alignItems: 'center', justifyContent: 'center' },
  back: { minWidth: 220 },
});
