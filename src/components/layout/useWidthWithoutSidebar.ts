/*
 * Gives the width left for a screen's content: on desktop layouts the window minus the sidebar in
 * its present state, elsewhere the whole window. The component renders again when the sidebar is
 * collapsed or expanded.
 */
import { SIDEBAR_COLLAPSED_WIDTH, SIDEBAR_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';
import { useLayoutContext } from './LayoutProvider';

export function useWidthWithoutSidebar() {
  const { windowWidth, isDesktopLayout } = useLayoutContext();
  const isCollapsed = useAppSelector(state => state.setting.sidebarCollapsed);
  return isDesktopLayout ? windowWidth - (isCollapsed ? SIDEBAR_COLLAPSED_WIDTH : SIDEBAR_WIDTH) : windowWidth;
}
