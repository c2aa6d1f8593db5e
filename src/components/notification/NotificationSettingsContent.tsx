/*
 * Lists the notification switches in titled groups, used both on a page and in a modal. The
 * sections come from the constant NOTIFICATION_SECTIONS, while useNotificationPreferences supplies
 * the current values and the change function. A switch holds no value itself: it reports the new
 * one with its group and key, and shows whatever the preferences then say.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SettingGroup, SettingRow } from '@/components/kit/form/SettingRow';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isNotificationEnabled, NOTIFICATION_SECTIONS } from './notificationPreferences';
import { PushDisabledWarning } from './PushDisabledWarning';
import { useNotificationPreferences } from './useNotificationPreferences';

/**
 * The title is off by default, for parents that already show one.
 */
export function NotificationSettingsContent({ showTitle = false }: { showTitle?: boolean }) {
  const { t } = useTranslation();
  const { preferences, hasWebPush, isLoading, error, retry, busy, change } = useNotificationPreferences();
  // Loading and errors return early, so no switch is shown with a value that hasn't been loaded.
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        <Spinner size="large" />
      </View>
    );
  }
  if (error) return <LoadErrorMessage error={error} retry={retry} />;
  // The "devices" group appears on the web, or elsewhere when hasWebPush is set; the other groups
  // are always listed. The busy list holds switch keys, so a pending change marks its own row and
  // leaves the rest usable.
  return (
    <View style={styles.page}>
      {showTitle && (
        <Text accessibilityRole="header" style={styles.title}>
          {t('profile.notificationSettings')}
        </Text>
      )}
      <View style={styles.intro}>
        <Ionicons aria-hidden name="information-circle-outline" size={18} color={palette.blueGray[200]} />
        <Text style={styles.quiet}>{t('profile.notificationSettingsDescription')}</Text>
      </View>
      <PushDisabledWarning />
      {NOTIFICATION_SECTIONS.filter(({ group }) => group !== 'devices' || hasWebPush || IS_WEB).map(
        ({ group, title, hint, switches }) => (
          <View key={group}>
            <SettingGroup title={t(title)}>
              {switches.map(({ key, label, icon }) => (
                <SettingRow
                  key={key}
                  icon={icon}
                  label={t(label)}
                  value={isNotificationEnabled(preferences, group, key)}
                  isLoading={busy.includes(key)}
                  onValueChange={value => change(group, key, value)}
                />
              ))}
            </SettingGroup>
            {hint && <Text style={[styles.quiet, styles.hint]}>{t(hint)}</Text>}
          </View>
        ),
      )}
    </View>
  );
}

/**
 * The hint's side margin adds to the page's padding: 16 + 16 puts it 32 from the edge.
 */
const styles = StyleSheet.create({
  waiting: { alignItems: 'center', padding: 64 },
  page: { gap: 22, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 48 },
  title: { ...TEXT_SIZES[20], color: palette.white, fontFamily: 'Poppins-Medium' },
  intro: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  quiet: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.blueGray[200] },
  hint: { marginTop: 8, marginHorizontal: 16 },
});
