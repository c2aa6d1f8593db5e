import type { InstallMethod } from './installPrompt';

/** A native application is already installed. */
export const useInstallApp = (): { mode: InstallMethod; promptInstall: () => Promise<void> } => ({
  mode: null,
  promptInstall: async () => {},
});
