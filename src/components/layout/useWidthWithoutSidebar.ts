import { SIDEBAR_COLLAPSED_WIDTH, SIDEBAR_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';
import { useLayoutContext } from './LayoutProvider';

/** Width in pixels of a main screen: the window without the sidebar. */
export function useWidthWithoutSidebar() {
  const { windowWidth, isDesktopLayout } = useLayoutContext();
  const isCollapsed = useAppSelector(state => state.setting.sidebarCollapsed);
  return isDesktopLayout ? windowWidth - (isCollapsed ? SIDEBAR_COLLAPSED_WIDTH : SIDEBAR_WIDTH) : windowWidth;
}
