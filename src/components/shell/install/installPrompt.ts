export type InstallMethod = 'prompt' | 'ios' | null;

/** The browser's `beforeinstallprompt` event. Its prompt can be shown only once. */
export interface InstallPrompt {
  prompt: () => Promise<unknown>;
  userChoice: Promise<{ outcome: string }>;
}

declare global {
  interface Window {
    /** Stored by the HTML page, because the event may occur before the application's scripts run. */
    __installPrompt?: InstallPrompt | null;
  }
}

type Browser = Pick<Navigator, 'userAgent' | 'platform' | 'maxTouchPoints'>;

/** An iPad in desktop mode identifies itself as a Macintosh, but no Macintosh has a touch screen. */
const isIosBrowser = ({ userAgent, platform, maxTouchPoints }: Browser) =>
  /iPhone|iPad|iPod/.test(userAgent) || (platform === 'MacIntel' && maxTouchPoints > 1);

export function chooseInstallMethod(installed: boolean, prompt: InstallPrompt | null, browser: Browser): InstallMethod {
  if (installed) return null;
  if (prompt) return 'prompt';
  return isIosBrowser(browser) ? 'ios' : null;
}

export async function showInstallPrompt(prompt: InstallPrompt) {
  await prompt.prompt();
  const choice = await prompt.userChoice.catch(() => null);
  return choice?.outcome === 'accepted';
}
