/*
 * Shows tab pages in a TabView under a row of TabTitles, where the parent owns the chosen key and
 * pages are rendered lazily.
 */
import { TabView } from 'react-native-tab-view';
import { MAX_WIDTH, SCREEN_WIDTH } from '@/constants/window';
import type { TabPagesProps } from './TabPages.types';
import { TabTitles } from './TabTitles';

export function TabPages<Key extends string>({
  tabs,
  value,
  onChange,
  before,
  titleWidth,
  widest,
  render,
}: TabPagesProps<Key>) {
  // A value that isn't among the tabs gives -1, which becomes the first page.
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === value),
  );
  return (
    <TabView
      lazy
      animationEnabled={false}
      initialLayout={{ width: Math.min(SCREEN_WIDTH, MAX_WIDTH) }}
      navigationState={{ index, routes: [...tabs] }}
      onIndexChange={next => onChange(tabs[next]!.key)}
      renderTabBar={() => (
        <TabTitles tabs={tabs} value={value} onChange={onChange} before={before} width={titleWidth} widest={widest} />
      )}
      renderScene={({ route }) => render(route.key)}
    />
  );
}
