/*
 * Works out how this browser can install the site and carries the installation out. The offer is
 * held both in window.__installPrompt, which outlives the component, and in React state, which
 * redraws it. Window events bring the state up to date, the mode follows from it, and
 * promptInstall acts on that mode.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IS_VESK, SITE } from '@/config/platform';
import { showInstallGuide, showSnackbar } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { chooseInstallMethod, type InstallPrompt, showInstallPrompt } from './installPrompt';

const runsInstalled = () =>
  window.matchMedia('(display-mode: standalone)').matches ||
  ('standalone' in navigator && navigator.standalone === true);

export function useInstallApp() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [prompt, setPrompt] = useState<InstallPrompt | null>(() => window.__installPrompt ?? null);
  const [installed, setInstalled] = useState(runsInstalled);

  const hold = (offer: InstallPrompt | null) => {
    window.__installPrompt = offer;
    setPrompt(offer);
  };

  useEffect(() => {
    if (!IS_VESK) return;
    const ready = () => setPrompt(window.__installPrompt ?? null);
    const done = () => {
      hold(null);
      setInstalled(true);
    };
    // An offer stored between the first render and this effect was announced before the listener
    // existed, so it is read once here.
    ready();
    window.addEventListener('installpromptready', ready);
    window.addEventListener('appinstalled', done);
    return () => {
      window.removeEventListener('installpromptready', ready);
      window.removeEventListener('appinstalled', done);
    };
  }, []);

  const mode = IS_VESK ? chooseInstallMethod(installed, prompt, navigator) : null;

  const promptInstall = async () => {
    if (mode === 'ios') {
      dispatch(showInstallGuide());
      return;
    }
    if (!prompt) return;
    // The offer is used up even when showing it fails, so both copies are cleared and the mode
    // stops being 'prompt'.
    const accepted = await showInstallPrompt(prompt).finally(() => hold(null));
    if (accepted)
      dispatch(showSnackbar({ message: t('profile.installApp.installed', { name: SITE.name }), severity: 'success' }));
  };

  return { mode, promptInstall };
}
