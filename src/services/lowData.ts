import { setLowDataMode, setLowDataModeAutoSet, setLowDataModeAutoSetVersion } from '@/redux/settingSlice';
import type { AppDispatch, RootState } from '@/redux/store';

const RULE_VERSION = 2;

type Settings = Pick<RootState['setting'], 'lowDataModeAutoSet' | 'lowDataModeAutoSetVersion'>;

const askDevice = async () => (await import('@/helpers/device/deviceMemory')).isLowMemoryDevice();

/**
 * Runs once per installation and version of this rule. It only resets what an earlier version has set, never the user's
 * own choice.
 */
export async function enableLowDataModeIfNeeded(
  settings: Settings,
  dispatch: AppDispatch,
  isLowMemoryDevice = askDevice,
) {
  if (settings.lowDataModeAutoSetVersion >= RULE_VERSION) return;
  const low = await isLowMemoryDevice();
  if (low !== settings.lowDataModeAutoSet) dispatch(setLowDataMode(low));
  dispatch(setLowDataModeAutoSet(true));
  dispatch(setLowDataModeAutoSetVersion(RULE_VERSION));
}
