/*
 * Translates and colours the status of a gift. The text is also available as a hook, which GiftRow
 * uses for its label.
 */
import { useTranslation } from 'react-i18next';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { GiftAllocation } from '@/types/redemption';

/**
 * Only a literal true counts as redeemed; a missing or null value reads as pending.
 */
const nameOf = ({ redeemed }: GiftAllocation) =>
  redeemed === true ? 'redemption.status.redeemed' : 'redemption.status.pending';

export function useGiftStatus(allocation: GiftAllocation) {
  const { t } = useTranslation();
  return t(nameOf(allocation));
}

export const GiftStatus = ({ allocation }: { allocation: GiftAllocation }) => (
  <StyledText size="note" style={{ color: allocation.redeemed === true ? palette.green[300] : palette.gold[550] }}>
    {useGiftStatus(allocation)}
  </StyledText>
);
