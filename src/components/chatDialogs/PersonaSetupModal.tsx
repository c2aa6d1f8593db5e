import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CustomizeTextInput } from '@/components/kit/CustomizeTextInput';
import { PillButton } from '@/components/kit/PillButton';
import { api, asApiError } from '@/helpers/api';
import { systemAlert } from '@/helpers/systemAlert';
import type { ChatInfo } from '@/types/chat';
import { PlainDialog } from './PlainDialog';
import { useNamedModal } from './useNamedModal';

/** Who the player will be. The chat cannot begin without it. */
export function PersonaSetupModal() {
  const modal = useNamedModal('persona-setup');
  return modal && <PersonaSetup chat={modal.data as ChatInfo} onClose={result => modal.onClose?.(result)} />;
}

function PersonaSetup({ chat, onClose }: { chat: ChatInfo; onClose: (result: 'start' | 'cancel') => void }) {
  const { t } = useTranslation();
  const [name, setName] = useState('');
  const start = () =>
    api.post(`chats/${chat._id}/start`, { personaName: name.trim() }).then(
      () => onClose('start'),
      error => systemAlert(asApiError(error).message ?? ''),
    );
  return (
    <PlainDialog title={t('personaSetup.title')} onClose={() => onClose('cancel')}>
      <CustomizeTextInput accessibilityLabel={t('personaSetup.title')} onChangeText={setName} />
      <PillButton label={t('common.confirm')} disabled={!name.trim()} onPress={start} />
    </PlainDialog>
  );
}
