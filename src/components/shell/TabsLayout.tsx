/*
 * Wraps the tab navigator in the refresh provider and hides the navigator's own headers.
 */
import { Tabs } from 'expo-router';
import { RefreshProvider } from './RefreshProvider';

export function TabsLayout() {
  return (
    <RefreshProvider>
      <Tabs screenOptions={{ headerShown: false }} />
    </RefreshProvider>
  );
}
