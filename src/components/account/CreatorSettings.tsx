import { BodyContainer } from '@/components/kit/BodyContainer';
import { CreatorSettingsContent } from './CreatorSettingsContent';
import { OwnPanel } from './OwnPanel';

export const CreatorSettings = () => (
  <OwnPanel panel="creatorSettings">
    <BodyContainer>
      <CreatorSettingsContent />
    </BodyContainer>
  </OwnPanel>
);
