import { BodyContainer } from '@/components/kit/BodyContainer';
import { CreatorSettingsContent } from './CreatorSettingsContent';
import { OwnPanel } from './OwnPanel';

/** What somebody decides as a creator, on a page of its own. */
export const CreatorSettings = () => (
  <OwnPanel panel="creatorSettings">
    <BodyContainer>
      <CreatorSettingsContent />
    </BodyContainer>
  </OwnPanel>
);
