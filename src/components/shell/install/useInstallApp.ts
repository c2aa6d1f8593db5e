import type { InstallMode } from './installPrompt';

/** An application from a package has nothing left to install. */
export const useInstallApp = (): { mode: InstallMode; promptInstall: () => Promise<void> } => ({
  mode: null,
  promptInstall: async () => {},
});
