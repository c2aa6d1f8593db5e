import { PAGE_SIZE_MD } from '@/constants/lists';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import type { GiftAllocation } from '@/types/redemption';

type Server = Pick<ApiClient, 'get' | 'post'>;

const plain = (code = '') => code.trim().toUpperCase();

/** What the reader has received for this code, if they have. */
export async function ownGift(server: Pick<Server, 'get'>, code: string) {
  const { data } = await server.get('auth/gifts', { params: { page: 1, pageSize: PAGE_SIZE_MD } });
  return data?.data?.find(({ giftTicket }) => plain(giftTicket?.redeemCode) === plain(code));
}

/**
 * Redeems a code, or rejects with the reason. Whoever has won by it before is told so, and not that somebody has; one
 * whose answer was lost is looked for.
 */
export async function redeemCode(
  server: Server,
  code: string,
): Promise<{ allocation: GiftAllocation; isNew: boolean } | null> {
  try {
    const answer = await server.post('gifts/pick', { redeemCode: code });
    const { status } = answer as { status?: string };
    return status === 'success' ? { allocation: answer.data.allocation, isNew: true } : null;
  } catch (error) {
    const allocation = await ownGift(server, code).catch(() => undefined);
    if (!allocation) throw error;
    return { allocation, isNew: !isRefusedByServer(error) };
  }
}
