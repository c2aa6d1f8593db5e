/*
 * Shows the system settings in one or two columns and acts on three route parameters: a sign-in
 * token, a request to open the notification settings and a request to scroll here. Each has its
 * own effect, so it works on the first render and also when the URL changes while the page stays
 * mounted. The rows come from `useSettingRows`, which is handed the callbacks that open the
 * dialogs.
 */
import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SettingGroup } from '@/components/kit/form/SettingRow';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NotificationSettingsModal } from '@/components/notification/NotificationSettingsModal';
import { AppStoreBadges } from '@/components/shell/install/AppStoreBadges';
import { InstallAppBadge } from '@/components/shell/install/InstallAppBadge';
import { SITE } from '@/config/platform';
import { IS_WEB } from '@/constants/platform';
import { signInByLink } from '@/services/auth/signInByLink';
import { useSettingRows } from './useSettingRows';

interface Props {
  onLanguagePress: () => void;
  isTwoColumn: boolean;
  /** Scrolls to the settings. */
  onFocus: () => void;
}

export function SystemSettings({ onLanguagePress, isTwoColumn, onFocus }: Props) {
  const { t } = useTranslation();
  const router = useRouter();
  const { isDesktopLayout } = useLayoutContext();
  const { token, focusSettings, openNotificationSettings } = useRouteParams<Record<string, string>>();
  // Starts open if the parameter is present on the first render; the effect below covers a link
  // that arrives later.
  const [isNotifying, setNotifying] = useState(Boolean(openNotificationSettings));
  const rows = useSettingRows({
    onLanguagePress,
    onNotificationsPress: () => setNotifying(true),
    returnsToApp: Boolean(focusSettings),
  });

  const enter = useEffectEvent((link: string) => {
    // The token is removed from the URL at once, so that it isn't used twice.
    router.setParams({ token: undefined });
    void signInByLink(link);
  });
  // Removing the token runs this once more with `token` undefined, which the check ignores.
  useEffect(() => {
    if (token) enter(token);
  }, [token]);

  useEffect(() => {
    if (openNotificationSettings) setNotifying(true);
  }, [openNotificationSettings]);

  // `ProfileScreen` passes a new `onFocus` on each render. As an effect event it isn't a
  // dependency, so those renders don't scroll the page again.
  const focus = useEffectEvent(onFocus);
  useEffect(() => {
    if (focusSettings) focus();
  }, [focusSettings]);

  // Each even index starts a pair: five rows give [0, 1], [2, 3] and [4, undefined]. The empty
  // half keeps the last row at half width.
  const pairs = rows.flatMap((row, i) => (i % 2 ? [] : [[row, rows[i + 1]]]));
  return (
    <>
      {IS_WEB &&
        !isDesktopLayout &&
        (SITE.appDownloads ? <AppStoreBadges collapsed={false} /> : <InstallAppBadge variant="card" />)}
      <SettingGroup title={t('profile.systemSettings')}>
        {isTwoColumn
          ? pairs.map((pair, i) => (
              <View key={i} style={styles.pair}>
                <View style={styles.half}>{pair[0]}</View>
                <View style={styles.half}>{pair[1]}</View>
              </View>
            ))
          : rows}
      </SettingGroup>
      <NotificationSettingsModal
        visible={isNotifying}
        onClose={() => {
          setNotifying(false);
          // The parameter is removed from the URL, so that the same link can open the settings again.
          router.setParams({ openNotificationSettings: undefined });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 24 },
  half: { flex: 1 },
});
