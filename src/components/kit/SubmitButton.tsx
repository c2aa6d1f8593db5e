import type { ComponentProps } from 'react';
import { useForm } from './form/formContext';
import { PillButton } from './PillButton';

export function SubmitButton(props: Omit<ComponentProps<typeof PillButton>, 'onPress'>) {
  const { submit } = useForm();
  return <PillButton {...props} onPress={submit} />;
}
