/*
 * Finishes a payment when somebody lands on a route that carries an order, then resumes that
 * user's other purchases. Nothing happens until there is a user ID.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { paymentWindow } from '@/helpers/wallet/paymentWindow';
import { creditPurchases } from '@/services/wallet/creditPurchases';

export function useCompletePaymentOnReturn(userId: string | undefined) {
  const { orderId, status, provider } = useRouteParams<{
    orderId?: string;
    status?: string;
    provider?: string;
  }>();
  const comeBack = useEffectEvent(async (userId: string) => {
    if (orderId) {
      await paymentWindow.handOver();
      // The parameters are cleared before the order is reported, so a later run of the effect
      // finds no order to report twice.
      router.setParams({ orderId: undefined, status: undefined, provider: undefined });
      await creditPurchases.returned({ orderId, status: status ?? null, provider: provider ?? null });
    }
    await creditPurchases.resume(userId);
  });
  useEffect(() => {
    if (userId) void comeBack(userId);
  }, [userId]);
}
