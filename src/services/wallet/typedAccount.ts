import { windowStorage } from '@/helpers/device/window/windowStorage';

const KEY = 'typed_payout_account';

interface Typed {
  userId: string;
  form: Record<string, string>;
}

/**
 * What somebody has typed of a new payout account. It outlives a reload and a way back, in this tab alone, and is gone as
 * soon as the account is saved or its writer signs out.
 */
export const typedAccount = {
  async get(userId: string) {
    const typed = JSON.parse((await windowStorage.get(KEY)) ?? 'null') as Typed | null;
    return typed?.userId === userId ? typed.form : null;
  },
  keep: (userId: string, form: Typed['form']) => windowStorage.set(KEY, JSON.stringify({ userId, form })),
  forget: () => windowStorage.remove(KEY),
};
