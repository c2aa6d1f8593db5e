/*
 * Shows the loading layer while a task runs; errors are shown to the user rather than thrown, so
 * callers must check the returned boolean.
 */
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showRequestError } from './requestErrors';

export async function runWithLoadingLayer(
  work: () => Promise<unknown>,
  circumstances?: Parameters<typeof showRequestError>[1],
) {
  store.dispatch(setLoading(true));
  try {
    await work();
    return true;
  } catch (error) {
    showRequestError(error, circumstances);
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}
