import { type ComponentProps, useState } from 'react';
import { FormField } from '@/components/kit/form/FormField';

type Props = Omit<ComponentProps<typeof FormField>, 'eye'> & {
  /** Name of the hidden text, used in the label for screen readers. */
  what?: string;
  /** Whether the password is visible, for several fields with a shared state; by default each field has its own. */
  shown?: boolean;
  onShownChange?: (shown: boolean) => void;
};

export function PasswordField({ what = 'password', kind = 'newPassword', shown, onShownChange, ...rest }: Props) {
  const [own, setOwn] = useState(false);
  const open = shown ?? own;
  const eye = {
    open,
    label: `${open ? 'Hide' : 'Show'} ${what}`,
    onPress: () => (onShownChange ?? setOwn)(!open),
  };
  return <FormField {...rest} kind={kind} eye={eye} />;
}
