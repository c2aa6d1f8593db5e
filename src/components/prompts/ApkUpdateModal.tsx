/*
 * Looks for a newer APK release once after mounting and offers its download in a notice.
 * `ApkUpdateCheck` holds the found release, and `ApkUpdateModal` draws it or nothing. A required
 * release leaves out the ways of putting it off.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking, StyleSheet, Text } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { type ApkUpdateInfo, checkApkRelease, dismissApkRelease, formatApkSize } from '@/services/updates/apkRelease';
import { AppNoticeSheet } from './AppNoticeSheet';

export function ApkUpdateCheck() {
  const [update, setUpdate] = useState<ApkUpdateInfo | null>(null);
  // `void` discards the promise, because React would take a returned value for a cleanup function.
  useEffect(() => void checkApkRelease().then(setUpdate), []);
  const putOff = () => {
    // The release is passed on before the state is cleared. Closing does not wait for
    // `dismissApkRelease` to finish.
    if (update) void dismissApkRelease(update.release);
    setUpdate(null);
  };
  return <ApkUpdateModal update={update} onDismiss={putOff} />;
}

export function ApkUpdateModal({ update, onDismiss }: { update: ApkUpdateInfo | null; onDismiss: () => void }) {
  const { t } = useTranslation();
  if (!update) return null;
  const { required, release } = update;
  const { name, apk } = SITE;
  const size = formatApkSize(release.size);
  // If the direct file address cannot be opened, the download page is tried when the site has one.
  // The last `catch` also covers a failure of that page. The notice stays open in either case.
  const download = () =>
    Linking.openURL(release.url)
      .catch(() => apk && Linking.openURL(apk.page))
      .catch(() => {});
  return (
    <AppNoticeSheet
      visible
      hideHeader={required}
      dismissDisabled={required}
      onClose={onDismiss}
      maxWidth={320}
      icon="download-outline"
      title={t('update.apk.title')}
      message={
        required ? t('update.apk.required', { name }) : t('update.apk.message', { name, version: release.version })
      }
    >
      {size && <Text style={styles.size}>{t('update.apk.size', { size })}</Text>}
      <PillButton label={t('update.apk.download')} onPress={download} />
      {!required && <PillButton quiet label={t('update.apk.later')} onPress={onDismiss} />}
    </AppNoticeSheet>
  );
}

const styles = StyleSheet.create({
  size: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], textAlign: 'center' },
});
