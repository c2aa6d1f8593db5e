/*
 * Answers the device tests from browser APIs, and throws for volume, which has no reading here.
 * Values a browser lacks become null, undefined or 'unknown' rather than errors.
 */
import { formatBrowserName } from '@/helpers/device/browserName';
import { getDeviceType } from '@/helpers/look/layout';
import type { DeviceInfoReader } from './deviceInfoReader.types';

/** Not all browsers support these properties. */
interface Telling {
  connection?: { type?: string; effectiveType?: string; saveData?: boolean };
  /** Approximate, in GB. */
  deviceMemory?: number;
}

const notHere = () => {
  throw new Error('not available on web');
};

export const deviceInfoReader: DeviceInfoReader = {
  // Rejects before the volume test gets to watchVolume, so no listener is attached.
  volume: async () => notHere(),
  watchVolume: notHere,
  async network() {
    // With only an effectiveType of '4g' given, type and generation both become '4g'.
    const { type, effectiveType } = (navigator as Telling).connection ?? {};
    return { type: type ?? effectiveType ?? 'unknown', isConnected: navigator.onLine, generation: effectiveType };
  },
  async layout() {
    const type = getDeviceType();
    return {
      name: type.charAt(0).toUpperCase() + type.slice(1),
      model: formatBrowserName(navigator.userAgent) || null,
    };
  },
  async memory() {
    const { deviceMemory } = navigator as Telling;
    const { memory } = performance as { memory?: { usedJSHeapSize: number } };
    // A deviceMemory of 8 gives 8 × 1024³ = 8,589,934,592 bytes.
    return { total: deviceMemory ? deviceMemory * 1024 ** 3 : null, used: memory?.usedJSHeapSize ?? null };
  },
};
