import { createContext, type RefObject, use } from 'react';
import type { TextInput } from 'react-native';

interface FormHandle {
  submit: () => void;
  /** On phones: registers a field, so that the return key can move to the next one. Browsers don't need this. */
  join?: (field: RefObject<TextInput | null>) => () => void;
  next?: (field: RefObject<TextInput | null>) => void;
}

export const FormContext = createContext<FormHandle>({ submit: () => {} });

export const useEnclosingForm = () => use(FormContext);
