/*
 * Redeems a code and, if the request fails, looks among the user's gifts to find out whether the
 * gift arrived anyway.
 */
import { PAGE_SIZE_MD } from '@/constants/lists';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import type { GiftAllocation } from '@/types/redemption';

type Server = Pick<ApiClient, 'get' | 'post'>;

/**
 * Makes codes comparable: "tide-1 " becomes "TIDE-1".
 */
const plain = (code = '') => code.trim().toUpperCase();

export async function findOwnGiftByCode(server: Pick<Server, 'get'>, code: string) {
  const { data } = await server.get('auth/gifts', { params: { page: 1, pageSize: PAGE_SIZE_MD } });
  return data?.data?.find(({ giftTicket }) => plain(giftTicket?.redeemCode) === plain(code));
}

/** If the user has already redeemed the code, or the response was lost, the result is the existing gift. */
export async function redeemCode(
  server: Server,
  code: string,
): Promise<{ allocation: GiftAllocation; isNew: boolean } | null> {
  try {
    const answer = await server.post('gifts/pick', { redeemCode: code });
    const { status } = answer as { status?: string };
    return status === 'success' ? { allocation: answer.data.allocation, isNew: true } : null;
  } catch (error) {
    // An error in this lookup is swallowed, so that the caller gets the original error, which says
    // why redeeming failed.
    const allocation = await findOwnGiftByCode(server, code).catch(() => undefined);
    if (!allocation) throw error;
    // A refusal means that the gift was there before this request; with a lost response, this
    // request is taken to have brought it.
    return { allocation, isNew: !isRefusedByServer(error) };
  }
}
