/*
 * Puts the creator settings in the panel page, which on a desktop layout may redirect to the
 * profile.
 */
import { BodyContainer } from '@/components/kit/BodyContainer';
import { CreatorSettingsContent } from './CreatorSettingsContent';
import { ProfilePanelPage } from './ProfilePanelPage';

export const CreatorSettings = () => (
  <ProfilePanelPage panel="creatorSettings">
    <BodyContainer>
      <CreatorSettingsContent />
    </BodyContainer>
  </ProfilePanelPage>
);
