/*
 * Shows the page where a signed-in user edits the settings that serve as defaults for chats. The
 * outer component chooses between the editor, a signed-out message and a loader, and the editor
 * reads its values from the user profile in the store. Edits do not stay in local state: they go
 * to the default settings service, whose saving state is subscribed to for the status text. Only
 * the open tab is kept here.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { PillButton } from '@/components/kit/PillButton';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TEXT_STYLES } from '@/constants/textSizes';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { refreshProfile } from '@/services/profile/profile';
import {
  changeDefaultChatSettings,
  changeDefaultNarratorVoice,
  flushDefaultChatSettings,
  getDefaultSettingsSavingState,
  resetDefaultChatSettings,
  seedSettings,
} from '@/services/settings/defaultChatSettings';
import { removeNullSettings } from '@/services/settings/mergeSettings';
import type { OnSettingsUpdate, SettingsTabKey } from '@/types/settingsTabs';
import type { UserProfile } from '@/types/user';
import { AdaptationSettingsTab } from '../adaptation/AdaptationSettingsTab';
import { useSettingsModels } from '../host/useSettingsModels';
import { SETTINGS_TABS } from '../host/useSettingsTab';
import { MainSetting } from '../main/MainSetting';
import { UITab } from '../reader/UITab';

/**
 * Picks tabs but does not order them: the order comes from SETTINGS_TABS. A key added here also
 * needs an entry in pages below, or its tab opens with nothing in it.
 */
const SHOWN: readonly SettingsTabKey[] = ['main', 'playMode', 'ui'];

export function DefaultChatSettings() {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // The key remounts the editor when another account signs in, so the tab goes back to 'main' and
  // the mount effect runs again for the new user.
  if (user) return <Defaults key={user._id} user={user} />;
  // Checked after user, and only once sign-in has settled. Without this order a user whose session
  // is still being restored would see the signed-out message instead of the loader.
  if (isSettled) return <SignedOutChat text={t('defaultChatSettings.description')} />;
  return (
    <BodyContainer>
      <View style={styles.loading}>
        <PobbinLoader />
      </View>
    </BodyContainer>
  );
}

function Defaults({ user }: { user: UserProfile }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isDesktopLayout } = useLayoutContext();
  const models = useSettingsModels();
  const [tab, setTab] = useState<SettingsTabKey>('main');
  const saving = getDefaultSettingsSavingState();
  const isSaving = useSyncExternalStore(saving.subscribe, saving.get, saving.get);
  const defaults = user.defaultChatSettings;
  // Derived again on each render, so it follows the profile in the store. A user without saved
  // defaults passes undefined to seedSettings, and nulls are removed only after seeding.
  const settings = removeNullSettings(seedSettings(defaults?.settings));

  // The empty dependency list ties this to mounting and unmounting: the profile is refreshed once
  // on entry, and leaving the page flushes the settings service, so edits sent without immediate
  // are not left waiting.
  useEffect(() => {
    void refreshProfile(api);
    return () => void flushDefaultChatSettings();
  }, []);

  // Wraps the patch in settings, because the service takes other fields beside it: the override
  // switch below sends overrideCreatorSettings at the top level, and always with immediate set.
  const onSettingsUpdate: OnSettingsUpdate = (patch, immediate = false) =>
    changeDefaultChatSettings({ settings: patch }, { immediate });
  const reset = async () => {
    if (await askConfirmation({ message: t('defaultChatSettings.resetConfirm') })) await resetDefaultChatSettings();
  };

  // No chat is open on this page, hence the null chatInfo. The main and playMode tabs get these
  // same props; the ui tab takes none of them.
  const shared = { chatInfo: null, settings, onSettingsUpdate, defaultsMode: true };
  // The pages are functions, so a tab's elements are created only when TabPages calls render with
  // its key.
  const pages: Partial<Record<SettingsTabKey, () => React.ReactNode>> = {
    main: () => (
      <MainSetting
        {...shared}
        allLlms={models.allLlms}
        prevPath="/default-chat-settings"
        defaultLlmId={defaults?._llmId ?? null}
      />
    ),
    // With no chat to update, onUpdateChat does nothing but still returns a promise. The narrator
    // voice is read from the user itself, not from settings, and has its own service call.
    playMode: () => (
      <AdaptationSettingsTab
        {...shared}
        onUpdateChat={async () => {}}
        onBindAccount={() => dispatch(showBindAccountModal())}
        defaultNarratorVoice={user.defaultNarratorVoice}
        onUpdateDefaultNarratorVoice={voice => void changeDefaultNarratorVoice(voice)}
      />
    ),
    ui: () => <UITab />,
  };
  const tabs = SETTINGS_TABS.filter(({ key }) => SHOWN.includes(key)).map(({ key, title }) => ({
    key,
    title: t(title),
  }));
  return (
    <BodyContainer avoidKeyboard={false}>
      <View style={[styles.column, { maxWidth: isDesktopLayout ? 1040 : MAX_WIDTH }]}>
        <View style={styles.head}>
          <View style={styles.line}>
            <Text aria-live="polite" style={styles.description}>
              {[t('defaultChatSettings.description'), isSaving && t('chatSettings.saving')].filter(Boolean).join(' ')}
            </Text>
            <PillButton quiet height={40} label={t('defaultChatSettings.reset')} onPress={reset} />
          </View>
          <Card>
            <EditSwitch
              title={t('defaultChatSettings.overrideCreator')}
              tooltip={t('defaultChatSettings.overrideCreatorDescription')}
              value={defaults?.overrideCreatorSettings}
              onValueChange={overrideCreatorSettings =>
                void changeDefaultChatSettings({ overrideCreatorSettings }, { immediate: true })
              }
            />
          </Card>
        </View>
        <TabPages beside={isDesktopLayout} tabs={tabs} value={tab} onChange={setTab} render={key => pages[key]?.()} />
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, width: '100%', alignSelf: 'center' },
  head: { gap: 12, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  description: { ...TEXT_STYLES.text, flex: 1 },
});
