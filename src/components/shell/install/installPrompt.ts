export type InstallMode = 'prompt' | 'ios' | null;

/** The browser's own offer to install the page. It can be shown once. */
export interface InstallPrompt {
  prompt: () => Promise<unknown>;
  userChoice: Promise<{ outcome: string }>;
}

declare global {
  interface Window {
    /** Kept by the host page, as the browser may make its offer before any script of the application runs. */
    __installPrompt?: InstallPrompt | null;
  }
}

type Browser = Pick<Navigator, 'userAgent' | 'platform' | 'maxTouchPoints'>;

/** An iPad in desktop mode calls itself a Macintosh, but no Macintosh has a touch screen. */
const isIosBrowser = ({ userAgent, platform, maxTouchPoints }: Browser) =>
  /iPhone|iPad|iPod/.test(userAgent) || (platform === 'MacIntel' && maxTouchPoints > 1);

export function installMode(installed: boolean, prompt: InstallPrompt | null, browser: Browser): InstallMode {
  if (installed) return null;
  if (prompt) return 'prompt';
  return isIosBrowser(browser) ? 'ios' : null;
}

/** Shows the browser's offer and tells whether it was accepted. */
export async function askToInstall(prompt: InstallPrompt) {
  await prompt.prompt();
  const choice = await prompt.userChoice.catch(() => null);
  return choice?.outcome === 'accepted';
}
