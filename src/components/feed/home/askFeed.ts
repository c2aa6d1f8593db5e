import { globalApi } from '@/helpers/api';
import { isCanceled, type Params } from '@/helpers/apiTypes';

/** Asks for one part of the home page. What fails is noted for developers only: the page does without that part. */
export async function askFeed<T>(path: string, params: Params, signal: AbortSignal, failure: string): Promise<T> {
  try {
    return (await globalApi.get<T>(path, { params, signal })).data;
  } catch (error) {
    if (!isCanceled(error)) console.error(failure, error);
    throw error;
  }
}
