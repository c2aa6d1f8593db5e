/*
 * Loads the creator's page state once, above the choice of layout, so switching between desktop
 * and phone layouts keeps the lists and the follow state.
 */
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DesktopProfile } from './DesktopProfile';
import { PhoneProfile } from './PhoneProfile';
import { useCreatorPage } from './useCreatorPage';

export function UserProfileScreen() {
  const { isDesktopLayout } = useLayoutContext();
  const page = useCreatorPage();
  return (
    <BodyContainer>{isDesktopLayout ? <DesktopProfile page={page} /> : <PhoneProfile page={page} />}</BodyContainer>
  );
}
