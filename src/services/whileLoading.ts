import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showRefusal } from './refusals';

/** Works behind the loading layer, and tells why it failed. Answers whether it worked. */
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
