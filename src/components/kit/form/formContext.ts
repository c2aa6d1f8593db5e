import { createContext, type RefObject, use } from 'react';
import type { TextInput } from 'react-native';

interface FormHandle {
  submit: () => void;
  /** On phones: lets a field know where its return key leads. The browser goes its own way. */
  join?: (field: RefObject<TextInput | null>) => () => void;
  next?: (field: RefObject<TextInput | null>) => void;
}

export const FormContext = createContext<FormHandle>({ submit: () => {} });

export const useForm = () => use(FormContext);
