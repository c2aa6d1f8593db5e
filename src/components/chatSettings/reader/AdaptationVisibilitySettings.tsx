/*
 * Renders one switch for each automatic generation mode. The device's settings store the hidden
 * modes rather than the visible ones, so a switch is on when its mode is absent from that list,
 * and a newly added mode shows up without any change to stored data.
 */
import { useTranslation } from 'react-i18next';
import { AutoGenerationIcon } from '@/components/chat/AutoGenerationIcon';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { AUTO_GEN_OPTIONS } from '@/constants/autoGenModes';
import { palette } from '@/constants/palette';
import { setAutoGenModeDisabled } from '@/redux/settingSlice';
import { store, useAppSelector } from '@/redux/store';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { AutoGenMode } from '@/types/chatSettings';

export function AdaptationVisibilitySettings() {
  const { t } = useTranslation();
  const hidden = useAppSelector(({ setting }) => setting.chat.disabledAutoGenModes);
  return (
    <Card
      title={t('chatSettings.immersion.inputOptionsTitle')}
      description={t('chatSettings.immersion.inputOptionsDescription')}
    >
      {AUTO_GEN_OPTIONS.map(option => {
        const { mode, labelKey } = option;
        const isOn = !hidden.includes(mode);
        return (
          <EditSwitch
            key={mode}
            icon={<AutoGenerationIcon option={option} size={22} color={isOn ? palette.blue[50] : palette.gray[400]} />}
            title={t(labelKey)}
            value={isOn}
            onValueChange={next => switchMode(mode, next)}
          />
        );
      })}
    </Card>
  );
}

/**
 * Shows or hides a mode on this device. A hidden mode is also switched off in the open chat, where it would cost
 * credits.
 */
function switchMode(mode: AutoGenMode, isOn: boolean) {
  store.dispatch(setAutoGenModeDisabled({ mode, disabled: !isOn }));
  const chat = store.getState().chat.chatInfo;
  const modes = chat?.settings?.autoGenModes ?? [];
  // Showing a mode again does not switch it back on in the chat. There is also nothing to save
  // without an open chat, or if the chat does not use the mode.
  if (isOn || !chat || !modes.includes(mode)) return;
  // Sends the whole remaining list: hiding 'a' in a chat with ['a', 'b'] saves ['b'].
  void changeChatSettings(chat._id, { autoGenModes: modes.filter(one => one !== mode) }, { immediate: true });
}
