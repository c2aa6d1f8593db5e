import { selectionAsync } from 'expo-haptics';

/** The lightest touch; a device that cannot give one stays still. */
export const selectHaptic = () => void selectionAsync().catch(() => {});
