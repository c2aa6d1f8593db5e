import type { InstallMethod } from './installPrompt';

/** The mobile application can't install the web application. */
export const useInstallApp = (): { mode: InstallMethod; promptInstall: () => Promise<void> } => ({
  mode: null,
  promptInstall: async () => {},
});
