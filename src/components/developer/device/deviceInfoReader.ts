/*
 * Reads volume, device kind and memory through native libraries for the device tests.
 */
import { DeviceType, getDeviceTypeAsync, modelName, totalMemory } from 'expo-device';
import { VolumeManager } from 'react-native-volume-manager';
import type { DeviceInfoReader } from './deviceInfoReader.types';

/**
 * Kinds left out, such as DeviceType.UNKNOWN, come out of layout as 'Unknown'.
 */
const NAMES: Partial<Record<DeviceType, string>> = {
  [DeviceType.PHONE]: 'Phone',
  [DeviceType.TABLET]: 'Tablet',
  [DeviceType.DESKTOP]: 'Desktop',
  [DeviceType.TV]: 'TV',
};

export const deviceInfoReader: DeviceInfoReader = {
  volume: async () => (await VolumeManager.getVolume()).volume,
  watchVolume(changed) {
    const changes = VolumeManager.addVolumeListener(({ volume }) => changed(volume));
    return () => changes.remove();
  },
  // Throws at once instead of rejecting; the async network test turns that into a rejection, which
  // runAll records as a failure.
  network() {
    throw new Error('not part of this application');
  },
  layout: async () => ({ name: NAMES[await getDeviceTypeAsync()] ?? 'Unknown', model: modelName }),
  memory: async () => ({ total: totalMemory, used: null }),
};
