/*
 * Gives the fields inside it a shared submit and moves the focus from one to the next on the
 * return key. Fields register their refs through the context when they mount.
 */
import { type ReactNode, type RefObject, useRef } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { hideErrorMessage } from '@/services/dialogs';
import { FormContext } from './formContext';

export interface FormProps {
  onSubmit: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Form({ onSubmit, children, style }: FormProps) {
  const fields = useRef<RefObject<TextInput | null>[]>([]);
  const submit = () => {
    // Hidden first, so that an error shown by `onSubmit` itself stays visible.
    hideErrorMessage();
    onSubmit();
  };
  return (
    <FormContext
      value={{
        submit,
        join(field) {
          fields.current.push(field);
          return () => {
            fields.current = fields.current.filter(other => other !== field);
          };
        },
        next(field) {
          // The order is that of joining. After the last field, or if the next has no mounted
          // input, the form is submitted.
          const following = fields.current[fields.current.indexOf(field) + 1]?.current;
          if (following) following.focus();
          else submit();
        },
      }}
    >
      <View style={style}>{children}</View>
    </FormContext>
  );
}
