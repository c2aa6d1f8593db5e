/*
 * Decides whether to offer a newer Android package by comparing the installed build number with a
 * manifest from the site, and remembers which version the user dismissed. A required update
 * ignores that dismissal; an optional one is withheld while the stored version equals the
 * published one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { nativeBuildVersion } from 'expo-application';
import { SITE } from '@/config/platform';

interface ApkRelease {
  versionCode: number | string;
  /** Version code below which the application must be updated. */
  minVersionCode?: number | string;
  url: string;
  /** Size in bytes. */
  size?: number;
  version?: string;
}

export interface ApkUpdateInfo {
  required: boolean;
  available: boolean;
  release: ApkRelease;
}

const DISMISSED = 'apkUpdateDismissed';

export function installedVersionCode() {
  const version = Number(nativeBuildVersion);
  // Without a usable number, 0 makes every positive version code count as newer.
  return Number.isFinite(version) ? version : 0;
}

export async function checkApkRelease(): Promise<ApkUpdateInfo | null> {
  if (!SITE.apk) return null;
  try {
    // The time in the URL keeps a cached manifest from being reused.
    const answer = await fetch(`${SITE.apk.manifestUrl}?t=${Date.now()}`, { headers: { 'cache-control': 'no-cache' } });
    if (!answer.ok) return null;
    const release = (await answer.json()).android as ApkRelease | undefined;
    if (!release?.versionCode || !release.url) return null;
    const installed = installedVersionCode();
    const required = installed < Number(release.minVersionCode ?? 0);
    // A code such as 'next' becomes NaN, and a comparison with NaN is false.
    const available = installed < Number(release.versionCode);
    if (!required && !available) return null;
    if (!required && Number(await AsyncStorage.getItem(DISMISSED)) === Number(release.versionCode)) return null;
    return { required, available, release };
  } catch {
    return null;
  }
}

export const dismissApkRelease = ({ versionCode }: ApkRelease) =>
  AsyncStorage.setItem(DISMISSED, String(versionCode)).catch(() => {});

export function formatApkSize(bytes?: number) {
  const megabytes = Number(bytes) / 1048576;
  return megabytes > 0 && Number.isFinite(megabytes) ? `${Math.round(megabytes)} MB` : null;
}
