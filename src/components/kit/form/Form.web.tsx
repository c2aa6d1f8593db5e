import { useRef } from 'react';
import { View } from 'react-native';
import { hideErrorMessage } from '@/services/dialogs';
import type { FormProps } from './Form';
import { FormContext } from './formContext';

/** A real `<form>`, so that the return key submits it and the browser can fill in and save passwords. */
export function Form({ onSubmit, children, style }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  return (
    <FormContext value={{ submit: () => form.current?.requestSubmit() }}>
      <form
        ref={form}
        noValidate
        onSubmit={event => {
          event.preventDefault();
          hideErrorMessage();
          onSubmit();
        }}
        style={{ display: 'contents' }}
      >
        <View style={style}>{children}</View>
        {/* Browsers submit a form with the return key only if it has a submit button. */}
        <input type="submit" hidden />
      </form>
    </FormContext>
  );
}
