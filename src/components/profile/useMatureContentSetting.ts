/*
 * Switches mature content on or off through the services and reports whether a change is running.
 * The shown value comes from the store, not from local state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SITE_URL } from '@/config/platform';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { askConfirmation } from '@/services/dialogs';
import { disableMatureContent, enableMatureContent } from '@/services/feeds/matureContent';

export function useMatureContentSetting(returnsToApp: boolean) {
  const { t } = useTranslation();
  const isOn = useAppSelector(state => state.setting.nsfw);
  const [isBusy, setBusy] = useState(false);

  const toggle = async () => {
    // A second press during a change is ignored. A full account is required for turning the
    // setting on, while turning it off skips that check.
    if (isBusy || (!isOn && !requireFullAccount())) return;
    setBusy(true);
    const hasChanged = await (isOn ? disableMatureContent() : enableMatureContent());
    setBusy(false);
    if (!hasChanged || !isOn || !returnsToApp) return;
    const wantsBack = await askConfirmation({ message: t('systemSettings.returnToApp') });
    if (wantsBack) void openExternalPage(`${SITE_URL}/profile`);
  };
  return { isOn, isBusy, toggle };
}
