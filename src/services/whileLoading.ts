import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showRefusal } from './refusals';

/** Shows the loading layer during the work, and an error if it fails. Resolves to whether it succeeded. */
export async function whileLoading(work: () => Promise<unknown>, circumstances?: Parameters<typeof showRefusal>[1]) {
  store.dispatch(setLoading(true));
  try {
    await work();
    return true;
  } catch (error) {
    showRefusal(error, circumstances);
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}
