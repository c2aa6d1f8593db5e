/*
 * Gathers the data behind the credit store: the packs, the top-up terms and the number of
 * purchases thanked for since the store was opened. Packs and terms load once there is a user ID,
 * but guests get no terms. A change in the number of thanked purchases reloads the packs, and the
 * profile is refreshed whenever the screen gains focus.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { useServerRecord } from '@/components/kit/useServerRecord';
import envConfig from '@/config/env';
import { api, globalApi } from '@/helpers/net/api';
import { fetchRevenueMonsterOptions } from '@/helpers/wallet/paymentMethods';
import { getRevenueMonsterPrice } from '@/helpers/wallet/topup';
import { useAppSelector } from '@/redux/store';
import { refreshProfile } from '@/services/profile/profile';
import { creditPurchases } from '@/services/wallet/creditPurchases';
import type { Product } from '@/types/wallet';

export function useCreditStore() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  const packs = useServerRecord({
    key: userId ?? '',
    enabled: Boolean(userId),
    // Packs that have no price with this payment method are left out.
    load: async signal => {
      const { data } = await globalApi.get<Product[]>('products', { params: { type: 'default' }, signal });
      return data.filter(product => getRevenueMonsterPrice(product) !== null);
    },
  });
  const { value: terms } = useServerRecord({
    key: userId ?? '',
    enabled: Boolean(userId) && !isGuest && envConfig.revenueMonsterEnabled,
    load: () => fetchRevenueMonsterOptions(globalApi, t),
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && userId) void refreshProfile(api);
  }, [isFocused, userId]);

  const all = useSyncExternalStore(
    creditPurchases.thanked.subscribe,
    creditPurchases.thanked.get,
    creditPurchases.thanked.get,
  );
  // The state keeps the count of the first render, so earlier purchases are ignored: with 3 then
  // and 4 now, `thanked` is 1.
  const [before] = useState(all);
  const thanked = all - before;
  const readAgain = useEffectEvent(packs.reload);
  useEffect(() => {
    // After a purchase the products are loaded again, because some of them can be bought only once.
    if (thanked) void readAgain();
  }, [thanked]);

  return { userId, packs, terms, thanked };
}
