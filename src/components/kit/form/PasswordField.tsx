import { type ComponentProps, useState } from 'react';
import { FormField } from '@/components/kit/form/FormField';

type Props = Omit<ComponentProps<typeof FormField>, 'eye'> & {
  /** What the eye shows and hides, for a screen reader. */
  what?: string;
  /** Says whether the text shows, for fields that follow each other; otherwise the field keeps that itself. */
  shown?: boolean;
  onShownChange?: (shown: boolean) => void;
};

/** A password, with an eye to read it over. */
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
