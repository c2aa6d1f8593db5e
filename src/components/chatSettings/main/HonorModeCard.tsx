/*
 * Shows a switch for honor mode and saves a change through onSettingsUpdate. honorModeChangeable
 * decides from the chat and its latest message whether the switch can still be used, and a note
 * below it gives the reason when the creator requires the mode or it is locked.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { honorModeChangeable } from '@/helpers/story/honorMode';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { SettingsTabProps } from '@/types/settingsTabs';

type Props = Pick<SettingsTabProps, 'settings' | 'onSettingsUpdate'> & { chatInfo: ChatInfo };

/** Whether players can only move forward in the story; can't be changed after the first turn. */
export function HonorModeCard({ chatInfo, settings, onSettingsUpdate }: Props) {
  const { t } = useTranslation();
  // Read from the store so that the card renders again, and the check below is repeated, when the
  // latest message changes.
  const latest = useAppSelector(({ chat }) => chat.latestMessage);
  const isRequired = chatInfo.storylineSnapshot?.honorMode === 'required';
  // The creator's requirement wins over the player's setting, so a stored false still shows as on.
  // A missing setting counts as off.
  const isOn = isRequired || settings.honorMode === true;
  // If the mode is both required and locked, the note names the requirement.
  const isOpen = honorModeChangeable(chatInfo, latest);
  return (
    <Card>
      <EditSwitch
        icon={<Ionicons name="shield" size={22} color={isOn ? palette.goldenrod : palette.gray[400]} />}
        title={t('chatSettings.honor.title')}
        tooltip={t('chatSettings.honor.desc')}
        value={isOn}
        disabled={!isOpen}
        onValueChange={honorMode => void onSettingsUpdate({ honorMode }, true)}
      />
      {(isRequired || !isOpen) && (
        <Text style={styles.note}>{t(`chatSettings.honor.${isRequired ? 'requiredByCreator' : 'locked'}`)}</Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ note: { ...TEXT_SIZES[13], color: palette.goldenrod } });
