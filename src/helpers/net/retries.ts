import { api } from './api';
import { type ApiClient, asApiError } from './apiTypes';
import { isNoResponseError } from './networkError';

/** Only for requests that may safely run twice. */
export const retryIfNoResponse = <Answer>(ask: () => Promise<Answer>) =>
  ask().catch(error => {
    if (!isNoResponseError(error)) throw error;
    return ask();
  });

/** The record may already have been deleted by another tab, or by a request whose response was lost. */
export async function deleteRecordIfExists<Answer>(path: string, server: Pick<ApiClient, 'delete'> = api) {
  try {
    return (await retryIfNoResponse(() => server.delete<Answer>(path))).data;
  } catch (error) {
    if (asApiError(error).status === 404) return undefined;
    throw error;
  }
}

const possiblyCreatedNames = new Set<string>();

/**
 * Creates a record with a unique `name`. If the response was lost, the next call looks for the record first, so that it
 * isn't created twice.
 */
export async function createRecordOnce<Made>(
  name: string,
  make: () => Promise<Made>,
  find: () => Promise<Made | undefined>,
): Promise<Made> {
  if (possiblyCreatedNames.has(name)) {
    const made = await find();
    possiblyCreatedNames.delete(name);
    if (made) return made;
  }
  try {
    return await make();
  } catch (error) {
    if (!isNoResponseError(error)) throw error;
    possiblyCreatedNames.add(name);
    const made = await find().catch(() => undefined);
    if (!made) throw error;
    possiblyCreatedNames.delete(name);
    return made;
  }
}
