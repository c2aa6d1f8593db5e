import { type ReactNode, type RefObject, useRef } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { forgetProblem } from '@/services/ask';
import { FormContext } from './formContext';

export interface FormProps {
  onSubmit: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Fields that are sent together: the return key leads from one to the next and sends from the last. */
export function Form({ onSubmit, children, style }: FormProps) {
  const fields = useRef<RefObject<TextInput | null>[]>([]);
  const submit = () => {
    forgetProblem();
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
