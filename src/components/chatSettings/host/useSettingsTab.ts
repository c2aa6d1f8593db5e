/*
 * Holds which settings tab is open and lets three outside sources change it besides the user: the
 * route's tab parameter, a settings focus in the store, and the chat tutorial. Each has its own
 * effect, and requested names that aren't in SETTINGS_TABS fall back to 'main'.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
import { isSettingsFocusFresh, setSettingsFocus } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { SettingsTabKey } from '@/types/settingsTabs';

export const SETTINGS_TABS = [
  { key: 'main', title: 'chatSettings.tabs.main' },
  { key: 'history', title: 'chatSettings.tabs.history' },
  { key: 'playMode', title: 'chatSettings.tabs.immersion' },
  { key: 'gallery', title: 'chatSettings.tabs.gallery' },
  { key: 'ui', title: 'chatSettings.tabs.uiux' },
] as const satisfies readonly { key: SettingsTabKey; title: string }[];

const known = (tab: string | undefined): SettingsTabKey => SETTINGS_TABS.find(({ key }) => key === tab)?.key ?? 'main';

export function useSettingsTab() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<{ tab?: string }>();
  const focus = useAppSelector(({ app }) => app.settingsFocus);
  const [tab, setTab] = useState(() => known(params.tab));

  useEffect(() => {
    if (!params.tab) return;
    setTab(known(params.tab));
    // The parameter is used up once read, so a later link to the same tab changes it again and
    // triggers this effect. Clearing it runs the effect once more, which then stops at the check
    // above.
    router.setParams({ tab: undefined });
  }, [params.tab]);

  useEffect(() => {
    // A focus that is no longer fresh is ignored, so an old request can't pull the user to another
    // tab.
    if (!focus?.tab || !isSettingsFocusFresh(focus)) return;
    setTab(known(focus.tab));
    // A link can request a tab, or a section within a tab. If it requested only a tab, the request is complete now;
    // otherwise the tab scrolls to the section and completes it.
    if (!focus.section) dispatch(setSettingsFocus(null));
  }, [focus, dispatch]);

  const step = useAppSelector(({ tutorial }) => (tutorial.active ? CHAT_TUTORIAL_STEPS[tutorial.stepIndex] : null));
  // Runs when the step changes, not on every render, so the user can still switch tabs during a
  // step.
  useEffect(() => {
    if (step?.screen === 'settings' && step.targets) setTab('main');
  }, [step]);

  return [tab, setTab] as const;
}
