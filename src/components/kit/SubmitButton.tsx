/*
 * A `PillButton` that calls the enclosing form's `submit`; `onPress` follows the spread, so props
 * can't replace it.
 */
import type { ComponentProps } from 'react';
import { useEnclosingForm } from './form/formContext';
import { PillButton } from './PillButton';

export function SubmitButton(props: Omit<ComponentProps<typeof PillButton>, 'onPress'>) {
  const { submit } = useEnclosingForm();
  return <PillButton {...props} onPress={submit} />;
}
