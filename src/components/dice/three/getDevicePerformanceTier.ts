import { Platform } from 'react-native';

/** Weak devices (televisions, watches) draw dice with fewer lights and textures. */
export function getDevicePerformanceTier(): 'low' | 'medium' {
  const { uiMode, screenWidth } = Platform.constants as { uiMode?: string | number; screenWidth?: number };
  if (uiMode == null || (typeof uiMode === 'number' && uiMode < 2)) return 'low';
  return screenWidth !== undefined && screenWidth < 1080 ? 'low' : 'medium';
}
