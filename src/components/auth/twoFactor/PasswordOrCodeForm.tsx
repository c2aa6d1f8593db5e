/*
 * A one-field form for a password or a code, with the input component chosen by the caller. It
 * keeps the text until onSubmit resolves, then empties the field for another try.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import type { FormField } from '@/components/kit/form/FormField';
import { SubmitButton } from '@/components/kit/SubmitButton';

type FieldProps = ComponentProps<typeof FormField>;

interface Props extends Omit<FieldProps, 'value' | 'onChangeText' | 'editable' | 'style'> {
  Field: (props: FieldProps) => React.ReactNode;
  submitLabel: string;
  busy: boolean;
  onSubmit: (text: string) => Promise<void>;
}

export function PasswordOrCodeForm({ Field, submitLabel, busy, onSubmit, ...field }: Props) {
  const [text, setText] = useState('');
  const [attempt, setAttempt] = useState(0);
  // Trimming only decides whether the text is blank; onSubmit gets it as typed, spaces included.
  const isEmpty = !text.trim();

  const submit = async () => {
    if (busy || isEmpty) return;
    await onSubmit(text);
    setText('');
    // attempt is the field's key, so going from 0 to 1 mounts a new input and autoFocus takes
    // effect again.
    setAttempt(attempt + 1);
  };
  return (
    <Form onSubmit={submit} style={styles.form}>
      <Field {...field} key={attempt} autoFocus value={text} onChangeText={setText} editable={!busy} />
      <SubmitButton label={submitLabel} busy={busy} disabled={isEmpty} />
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
});
