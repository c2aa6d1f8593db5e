import { useRef } from 'react';
import { View } from 'react-native';
import { forgetProblem } from '@/services/ask';
import type { FormProps } from './Form';
import { FormContext } from './formContext';

/** A form that the browser knows as one: it sends with the return key, fills in and remembers passwords. */
export function Form({ onSubmit, children, style }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  return (
    <FormContext value={{ submit: () => form.current?.requestSubmit() }}>
      <form
        ref={form}
        noValidate
        onSubmit={event => {
          event.preventDefault();
          forgetProblem();
          onSubmit();
        }}
        style={{ display: 'contents' }}
      >
        <View style={style}>{children}</View>
        {/* Without a button of this kind the return key sends nothing. */}
        <input type="submit" hidden />
      </form>
    </FormContext>
  );
}
