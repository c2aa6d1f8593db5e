import { windowStorage } from '@/helpers/device/window/windowStorage';

const KEY = 'typed_payout_account';

interface Typed {
  userId: string;
  form: Record<string, string>;
}

/** The form survives a reload in this tab only, and is deleted when the account is saved or the user signs out. */
export const payoutAccountDraft = {
  async get(userId: string) {
    const typed = JSON.parse((await windowStorage.get(KEY)) ?? 'null') as Typed | null;
    return typed?.userId === userId ? typed.form : null;
  },
  keep: (userId: string, form: Typed['form']) => windowStorage.set(KEY, JSON.stringify({ userId, form })),
  forget: () => windowStorage.remove(KEY),
};
