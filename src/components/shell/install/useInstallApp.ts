import type { InstallMode } from './installPrompt';

/** A native application is already installed. */
export const useInstallApp = (): { mode: InstallMode; promptInstall: () => Promise<void> } => ({
  mode: null,
  promptInstall: async () => {},
});
