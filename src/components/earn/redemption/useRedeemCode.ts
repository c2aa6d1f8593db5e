/*
 * Connects redeemCode to the interface: the busy state, error messages, the callback for the gift
 * and the text that announces it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { showMessage } from '@/services/dialogs';
import { refreshProfile } from '@/services/profile/profile';
import type { GiftAllocation } from '@/types/redemption';
import { getGiftName } from './giftRules';
import { redeemCode } from './redeemCode';

export function useRedeemCode(onGift: (allocation: GiftAllocation, isNew: boolean) => void) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  async function redeem(code: string) {
    // Ignores a second submission while the first is under way.
    if (isBusy) return false;
    setBusy(true);
    try {
      const redeemed = await redeemCode(api, code);
      if (!redeemed) return false;
      onGift(redeemed.allocation, redeemed.isNew);
      // Not awaited, so the form is free again without waiting for the profile.
      void refreshProfile(api);
      return true;
    } catch (error) {
      // The server's own message is preferred, as it can say what is wrong with the code.
      showMessage(asApiError(error).message || t('redemption.messages.errorGeneral'), 'error');
      return false;
    } finally {
      setBusy(false);
    }
  }
  return { isBusy, redeem };
}

/**
 * Kept apart from useRedeemCode, so that each caller decides how to announce a gift. One that the
 * user already had gets an informative message instead of a success.
 */
export function useShowGiftMessage() {
  const { t } = useTranslation();
  return ({ gift }: GiftAllocation, isNew: boolean) => {
    const name = getGiftName(gift);
    if (isNew) showMessage(t('redemption.messages.successPrefix') + name);
    else showMessage(t('redemption.messages.alreadyYours', { gift: name }), 'info');
  };
}
