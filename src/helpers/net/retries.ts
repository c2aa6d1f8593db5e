import { api } from './api';
import { type ApiClient, asApiError } from './apiTypes';
import { isNoResponse } from './networkError';

/** For what does no harm when it is done twice: asks again where nobody can say what became of the first time. */
export const retryIfNoResponse = <Answer>(ask: () => Promise<Answer>) =>
  ask().catch(error => {
    if (!isNoResponse(error)) throw error;
    return ask();
  });

/** Deletes a record. One that is gone already, because an answer was lost or by another tab, is no failure. */
export async function deleteIfExists<Answer>(path: string, server: Pick<ApiClient, 'delete'> = api) {
  try {
    return (await retryIfNoResponse(() => server.delete<Answer>(path))).data;
  } catch (error) {
    if (asApiError(error).status === 404) return undefined;
    throw error;
  }
}

/** What may have been made although no answer came. */
const unsure = new Set<string>();

/** Makes something called `name`. Where the answer was lost it is looked for, so that another try makes no second one. */
export async function createOnce<Made>(
  name: string,
  make: () => Promise<Made>,
  find: () => Promise<Made | undefined>,
): Promise<Made> {
  if (unsure.has(name)) {
    const made = await find();
    unsure.delete(name);
    if (made) return made;
  }
  try {
    return await make();
  } catch (error) {
    if (!isNoResponse(error)) throw error;
    unsure.add(name);
    const made = await find().catch(() => undefined);
    if (!made) throw error;
    unsure.delete(name);
    return made;
  }
}
