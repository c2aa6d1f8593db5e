/*
 * Decides whether a device counts as short of memory, from the system's own flag or its total RAM,
 * and logs the result.
 */
import { deviceYearClass, hasPlatformFeatureAsync, totalMemory } from 'expo-device';
import { LOW_RAM_DEVICE_BYTES } from '@/constants/media';

export async function isLowMemoryDevice() {
  // A failed query counts as not flagged, leaving the decision to the RAM size.
  const flagged = await hasPlatformFeatureAsync('android.hardware.ram.low').catch(() => false);
  const low = flagged || (totalMemory !== null && totalMemory <= LOW_RAM_DEVICE_BYTES);
  // 3221225472 bytes are shown as "3.00 GB RAM".
  const memory = totalMemory === null ? 'RAM unknown' : `${(totalMemory / 1024 ** 3).toFixed(2)} GB RAM`;
  console.log('Device tier:', memory, `yearClass ${deviceYearClass}`, low ? '→ low data mode' : '→ ok');
  return low;
}
