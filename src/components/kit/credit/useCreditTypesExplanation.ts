/*
 * Decides whether to show the note about credit types: until it is dismissed, and only in an
 * account's first seven days.
 */
import { setCurrencyNoteDismissed } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

const NEW_FOR_MS = 7 * 24 * 3600_000;

export function useCreditTypesExplanation() {
  const dispatch = useAppDispatch();
  const isDismissed = useAppSelector(({ setting }) => setting.currencyNoteDismissed);
  const createdAt = useAppSelector(({ auth }) => auth.user?.createdAt);
  // The note also shows if the creation date is missing or unreadable, since a comparison with NaN
  // is false.
  return {
    isShown: !isDismissed && !(createdAt && Date.now() - Date.parse(createdAt) >= NEW_FOR_MS),
    dismiss: () => dispatch(setCurrencyNoteDismissed(true)),
  };
}
