/*
 * Fetches up to ten random background URLs for a visual novel, giving an empty list on failure.
 */
import type { ApiClient } from '@/helpers/net/apiTypes';

export async function loadNovelBackgrounds(client: Pick<ApiClient, 'get'>, historyId: string): Promise<string[]> {
  try {
    const { data } = await client.get<{ data?: { url?: string }[] } | undefined>(
      `visual-novel/${historyId}/random/backgrounds`,
      { params: { limit: 10 } },
    );
    // Entries without a URL become an empty array, which flatMap removes.
    return (data?.data ?? []).flatMap(({ url }) => url ?? []);
  } catch (error) {
    console.error('Failed to fetch backgrounds:', error);
    return [];
  }
}
