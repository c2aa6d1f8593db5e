import { Platform } from 'react-native';

export const MONOSPACE = Platform.select({ ios: 'Menlo', android: 'monospace', default: 'ui-monospace, monospace' });
