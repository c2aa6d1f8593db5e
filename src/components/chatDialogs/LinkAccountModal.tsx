import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { PlainDialog } from './PlainDialog';

interface Props {
  visible: boolean;
  onBindAccount: () => void;
  onClose: () => void;
}

/** Asks a guest to link an account. */
export function LinkAccountModal({ visible, onBindAccount, onClose }: Props) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <PlainDialog title={t('linkAccountModal.title')} text={t('linkAccountModal.description')} onClose={onClose}>
      <PillButton label={t('linkAccountModal.linkEmail')} onPress={onBindAccount} />
    </PlainDialog>
  );
}
