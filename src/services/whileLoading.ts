import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { tellRefusal } from './refusals';

/** Works behind the loading layer, and tells why it failed. Answers whether it worked. */
export async function whileLoading(work: () => Promise<unknown>, circumstances?: Parameters<typeof tellRefusal>[1]) {
  store.dispatch(setLoading(true));
  try {
    await work();
    return true;
  } catch (error) {
    tellRefusal(error, circumstances);
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}
