/*
 * Offers the actions that affect a whole chat: starting anew, resetting its settings and deleting
 * it, plus a separate button that updates an outdated story. Resetting is confirmed in a dialog
 * and then done here through the settings service, while restarting and deleting are left to the
 * parent's callbacks. The export entry appears only where SITE.plus is set and does no more than
 * open a modal.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { askConfirmation } from '@/services/dialogs';
import { resetChatSettings } from '@/services/settings/chatSettings';
import type { ChatInfo } from '@/types/chat';
import { DeleteChatModal } from '../DeleteChatModal';
import type { MainSettingProps } from './mainSettingProps';
import { VelmoraNuvoPlusModal } from './VelmoraNuvoPlusModal';

type Props = Pick<MainSettingProps, 'onRestartChat' | 'onDeleteChat' | 'onSettingsUpdate'> & { chatInfo: ChatInfo };

export function ChatActionButtons({ chatInfo, onRestartChat, onDeleteChat }: Props) {
  const { t } = useTranslation();
  const [isDeleting, setDeleting] = useState(false);
  // Waits for the answer first, so declining leaves the settings as they are.
  const reset = async () => {
    if (await askConfirmation({ message: t('chatSettings.main.resetSettingsConfirm') })) {
      await resetChatSettings(chatInfo._id);
    }
  };
  return (
    <View style={styles.buttons}>
      <Action icon="refresh" label={t('chatSettings.main.startNewChat')} onPress={() => onRestartChat?.()} />
      <Action icon="settings-outline" label={t('chatSettings.main.resetSettings')} onPress={reset} />
      {SITE.plus && <ExportEntry />}
      <Action
        icon="trash-outline"
        color={palette.red[275]}
        label={t('chatSettings.main.deleteThisChat')}
        onPress={() => setDeleting(true)}
      />
      <DeleteChatModal
        visible={isDeleting}
        onClose={() => setDeleting(false)}
        title={t('chatSettings.main.deleteThisChatTitle')}
        description={t('chatSettings.main.deleteThisChatConfirm')}
        confirmText={t('chatSettings.main.yesDelete')}
        onConfirm={() => {
          // The modal's visibility is kept in this component, so it has to be closed here; the
          // parent's callback does the deleting. If no callback was passed, confirming just closes
          // the modal.
          setDeleting(false);
          onDeleteChat?.();
        }}
      />
    </View>
  );
}

/** Chats can't be exported yet, so this only shows an announcement. */
function ExportEntry() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Action
        icon="download-outline"
        color={palette.whiteAlpha[60]}
        label={`${t('chatSettings.main.exportChat')} · ${t('creation.comingSoon')}`}
        onPress={() => setOpen(true)}
      />
      <VelmoraNuvoPlusModal visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

interface ActionProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  /**
   * Colours both the label and the icon; white when left out.
   */
  color?: string;
  onPress: () => void;
}

const Action = ({ icon, label, color = palette.white, onPress }: ActionProps) => (
  <PillButton
    quiet
    label={label}
    labelStyle={{ color }}
    icon={<Ionicons name={icon} size={18} color={color} />}
    onPress={onPress}
  />
);

export function UpdateStoryVersionButton({ chatInfo }: { chatInfo: ChatInfo | null }) {
  const { t } = useTranslation();
  // A null chat also ends here, because its updateStatus reads as undefined. Past this line
  // chatInfo is known to be set, so update can read its _id without another check.
  if (chatInfo?.updateStatus !== 'outdated') return null;
  // Nothing is updated here: this opens the chat's screen and passes the request on as a route
  // parameter, which is text, hence 'true' and not a boolean.
  const update = () =>
    router.navigate({ pathname: '/chats/[_chatId]', params: { _chatId: chatInfo._id, update: 'true' } });
  return (
    <PillButton
      label={t('chatSettings.main.updateToLatest')}
      icon={<Ionicons name="refresh" size={18} color={palette.white} />}
      onPress={update}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10, marginTop: 8 },
});
