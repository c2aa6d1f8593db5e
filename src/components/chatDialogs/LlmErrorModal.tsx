/*
 * Shows a failed model reply with its original error and offers three ways on: the same model from
 * another provider, a different model, or closing the card to try again. The switch is saved on
 * the server first, then the chat is fetched again into the store.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PillButton } from '@/components/kit/PillButton';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { api, asApiError, globalApi } from '@/helpers/net/api';
import { setChatInfo } from '@/redux/chatSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { ModalRequest } from '@/types/requests';
import { AssistantAdviceCard } from './AssistantAdviceCard';
import { findSameModelFromOtherProvider } from './findSameModelFromOtherProvider';
import { openModelPicker } from './openModelPicker';

/**
 * The inner component mounts only with a request, so its hooks load nothing while no error is
 * shown.
 */
export function LlmErrorModal() {
  const modal = useOpenModalRequest('llm-error');
  return modal && <LlmError modal={modal} />;
}

function LlmError({ modal }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  const { other, isSwitching, switchProvider } = useProviderSwitch(modal);
  // Also serves the "try again" button: nothing is sent again here, so a retry is up to whoever
  // opened the request.
  const close = () => modal.onClose?.();
  return (
    <AssistantAdviceCard
      emotion="embarrassment"
      title={t('llmError.title')}
      description={t('llmError.description')}
      detail={modal.errorMessage as string | undefined}
      onClose={close}
    >
      <PillButton
        label={t('llmError.switchProvider')}
        quiet={!other}
        disabled={!other}
        busy={isSwitching}
        labelStyle={!other && styles.off}
        onPress={switchProvider}
      />
      <PillButton quiet label={t('llmError.changeModel')} onPress={() => openModelPicker(modal)} />
      <PillButton quiet={Boolean(other)} label={t('llmError.tryAgain')} onPress={close} />
    </AssistantAdviceCard>
  );
}

function useProviderSwitch({ _chatId, onClose }: ModalRequest) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const model = useAppSelector(({ chat }) => chat.chatInfo?.llm);
  const [isSwitching, setSwitching] = useState(false);
  // The key joins chat and model, so changing either gets its own record. Without a model group
  // there is nothing to compare and no request is made; until the models arrive the list is empty.
  const { value: models = [] } = useServerRecord({
    key: `${_chatId} ${model?._id}`,
    load: async signal => (await globalApi.get<LlmModel[] | undefined>('llms', { signal })).data ?? [],
    enabled: Boolean(model?.modelGroup && _chatId),
  });
  // While this is null the switch button is disabled and quiet, and "try again" becomes the
  // prominent one.
  const other = model?.modelGroup ? findSameModelFromOtherProvider(model, models) : null;

  async function switchProvider() {
    if (!other) return;
    setSwitching(true);
    try {
      await api.put(`chats/${_chatId}`, { _llmId: other._id });
      // Must follow the update, or the store would receive the chat with its old model.
      dispatch(setChatInfo((await api.get<ChatInfo>(`chats/${_chatId}`)).data));
      showMessage(t('llmError.providerSwitched', { provider: (other.apiProvider ?? '').toUpperCase() }));
      onClose?.();
    } catch (error) {
      showMessage(asApiError(error).message || t('chat.streamError'), 'error');
    }
    // Reached after success and failure alike, because the catch block doesn't rethrow.
    setSwitching(false);
  }
  return { other, isSwitching, switchProvider };
}

const styles = { off: { color: palette.whiteAlpha[50] } };
