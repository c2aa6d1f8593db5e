import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { paymentWindow } from '@/helpers/wallet/paymentWindow';
import { payments } from '@/services/wallet/payments';

/** Ends the payment that a gateway has sent people back from, and looks at whatever else they have begun. */
export function usePaymentReturn(userId: string | undefined) {
  const { orderId, status, provider } = useRouteParams<{
    orderId?: string;
    status?: string;
    provider?: string;
  }>();
  const comeBack = useEffectEvent(async (userId: string) => {
    if (orderId) {
      await paymentWindow.handOver();
      router.setParams({ orderId: undefined, status: undefined, provider: undefined });
      await payments.returned({ orderId, status: status ?? null, provider: provider ?? null });
    }
    await payments.resume(userId);
  });
  useEffect(() => {
    if (userId) void comeBack(userId);
  }, [userId]);
}
