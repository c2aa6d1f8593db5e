import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FormField } from '@/components/kit/form/FormField';

type Props = Omit<ComponentProps<typeof FormField>, 'eye'> & {
  /** Whether the password is visible, for several fields with a shared state; by default each field has its own. */
  shown?: boolean;
  onShownChange?: (shown: boolean) => void;
};

export function PasswordField({ kind = 'newPassword', shown, onShownChange, ...rest }: Props) {
  const { t } = useTranslation();
  const [own, setOwn] = useState(false);
  const open = shown ?? own;
  const eye = {
    open,
    label: `${t(open ? 'resetPassword.hidePassword' : 'resetPassword.showPassword')}: ${rest.label}`,
    onPress: () => (onShownChange ?? setOwn)(!open),
  };
  return <FormField {...rest} kind={kind} eye={eye} />;
}
