import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentType, useEffect, useState } from 'react';
import { FullWindowLayer } from '@/components/layout/Portal';
import { i18n, loadAllTexts } from '@/config/i18n';
import { SITE } from '@/config/platform';
import type { LayerName } from '@/constants/layers';
import { IS_WEB } from '@/constants/platform';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { closeAgent } from '@/redux/agentSlice';
import {
  hideAuthModal,
  hideBindAccountModal,
  hideForgotPasswordModal,
  hideInstallGuide,
  setModal,
} from '@/redux/appSlice';
import { type RootState, useAppDispatch, useAppSelector } from '@/redux/store';
import { closeTipModal } from '@/redux/tipsSlice';
import {
  getReasonToAcceptTerms,
  isImportNoticePending,
  isPushPromptDue,
  isSisterAccountQuestionDue,
} from '@/services/auth/oneTimeNotices';
import { humanCheck, requiredAgeCheck, showSecondFactorDialog } from '@/services/auth/requiredChecks';
import { showMessage } from '@/services/dialogs';
import { offerReloadForNewVersion } from '@/services/updates/newBuild';
import { AppErrorBoundary } from './start/AppErrorBoundary';

export interface GlobalOverlay {
  layer: LayerName;
  /**
   * Layers without this function are loaded after sign-in, which is too late if one of the first requests needs the
   * layer.
   */
  when?: (state: RootState) => boolean;
  /** The layer is also needed without a connection, so it is loaded right after the first screen. */
  worksOffline?: boolean;
  /** New visitors see this layer first, so its texts are part of the first download. */
  isFirst?: boolean;
  load: () => Promise<ComponentType>;
  /** Called if the layer's code can't be loaded, so that requests don't wait for it forever. */
  onFailure?: () => void;
  /** Action that resets the flag, so that the next press opens the layer again. */
  close?: () => UnknownAction;
}

const speaking = () => import('@/components/layers/speaking');

/** The code of a layer is loaded when its flag is first set, and then stays loaded. */
const GLOBAL_LAYERS: readonly GlobalOverlay[] = [
  {
    layer: 'banner',
    when: ({ app }) => app.notifications.visible,
    load: async () => (await import('@/components/notification/NotificationModal')).NotificationModal,
    // Nothing to do: notifications that could not be shown are still in the list of notifications.
    onFailure: () => {},
  },
  {
    layer: 'playerBar',
    when: ({ player }) => player.playerVisible,
    load: async () => (await import('@/components/player/GlobalMusicPlayer')).GlobalMusicPlayer,
    // Nothing to do: the music plays without the layer, and loading is tried again.
    onFailure: () => {},
  },
  {
    layer: 'playerBar',
    when: state => isAfterStart(state) && !state.setting.musicBallDisabled,
    isFirst: true,
    load: async () => (await import('@/components/player/IdleMusicButton')).IdleMusicButton,
    // Nothing to do: the profile page also has a link to the music.
    onFailure: () => {},
  },
  {
    layer: 'sheet',
    when: ({ tips }) => tips.tipModalOpen,
    load: async () => (await import('@/components/wallet/gifts/TipSelectionModal')).TipSelectionModal,
    close: closeTipModal,
  },
  {
    layer: 'selection',
    when: ({ app }) => app.selection !== null,
    worksOffline: true,
    load: async () => (await speaking()).SelectionModal,
  },
  {
    layer: 'balance',
    when: ({ app: { modal } }) => !!modal && modal.name === 'balance-info',
    load: async () => (await import('@/components/kit/credit/BalanceInfoModal')).BalanceInfoModal,
    close: () => setModal(null),
  },
  {
    layer: 'confirmation',
    when: ({ app }) => app.confirmation !== null,
    worksOffline: true,
    load: async () => (await speaking()).ConfirmationModal,
  },
  {
    layer: 'loading',
    when: ({ app }) => app.loading !== false,
    load: async () => (await import('@/components/layers/LoadingModal')).LoadingModal,
    // Nothing to do: the screen below explains the situation itself.
    onFailure: () => {},
  },
  {
    layer: 'assistant',
    when: ({ agent }) => agent.open,
    load: async () => (await import('@/components/assistant/RenviAgentPanel')).RenviAgentPanel,
    close: closeAgent,
  },
  {
    layer: 'message',
    when: ({ app }) => app.toast !== null,
    worksOffline: true,
    load: async () => (await speaking()).ToastModal,
  },
  {
    layer: 'message',
    when: ({ app }) => app.snackbar.visible,
    worksOffline: true,
    load: async () => (await speaking()).GlobalSnackbar,
  },
  {
    layer: 'auth',
    when: ({ app }) => app.authModalVisible,
    load: async () => (await import('@/components/auth/AuthenticationModal')).AuthenticationModal,
    close: hideAuthModal,
  },
  {
    layer: 'auth',
    when: ({ app }) => app.forgotPasswordModalVisible,
    load: async () => (await import('@/components/auth/ForgotPasswordModal')).ForgotPasswordModal,
    close: hideForgotPasswordModal,
  },
  {
    layer: 'auth',
    when: ({ app }) => app.bindAccountModalVisible,
    load: async () => (await import('@/components/auth/link/BindAccountModal')).GlobalBindAccountModal,
    close: hideBindAccountModal,
  },
  {
    layer: 'auth',
    when: ({ app }) => app.demands.secondFactor,
    load: async () => (await import('@/components/auth/twoFactor/SessionMfaGate')).SessionMfaGate,
    onFailure: () => showSecondFactorDialog(false),
  },
  {
    layer: 'notice',
    when: state => state.app.pushPromptVisible || (!IS_WEB && isPushPromptDue(state)),
    load: async () => (await import('@/components/prompts/PushPermissionModal')).PushPermissionModal,
    // Nothing to do: the settings contain the same options.
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: ({ app }) => app.installGuideVisible,
    load: async () => (await import('@/components/prompts/InstallGuideModal')).InstallGuideModal,
    close: hideInstallGuide,
  },
  {
    layer: 'gate',
    when: ({ setting }) => !setting.agreedTerms,
    isFirst: true,
    load: async () => (await import('@/components/prompts/TermsModal')).TermsModal,
  },
  {
    layer: 'gate',
    when: state => getReasonToAcceptTerms(state) !== null,
    isFirst: true,
    load: async () => (await import('@/components/prompts/TermsUpdateModal')).TermsUpdateModal,
  },
  {
    layer: 'gate',
    when: ({ app }) => app.demands.humanCheck,
    load: async () => (await import('@/components/auth/checks/HumanCheckModal')).HumanCheckModal,
    onFailure: () => humanCheck.end(false),
  },
  {
    layer: 'gate',
    when: ({ app }) => app.demands.ageCheck,
    load: async () => (await import('@/components/auth/checks/AgeVerificationModal')).AgeVerificationModal,
    onFailure: () => requiredAgeCheck.end(false),
  },
  {
    layer: 'gate',
    when: () => SITE.adultsOnly,
    load: async () => (await import('@/components/prompts/AdultGateModal')).AdultGateModal,
  },
  {
    layer: 'notice',
    when: isImportNoticePending,
    load: async () => (await import('@/components/profile/notices/ClaimedProfileModal')).ClaimedProfileModal,
    // Nothing to do: the message is shown at the next start.
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: isSisterAccountQuestionDue,
    load: async () => (await import('@/components/profile/notices/NuvoWelcomeModal')).NuvoWelcomeModal,
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: ({ app }) => app.updateInProgress,
    load: async () => (await import('@/components/prompts/UpdateModal')).UpdateModal,
    // Nothing to do: the update continues without a message.
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: state => !IS_WEB && isAfterStart(state),
    load: async () => (await import('@/components/prompts/ApkUpdateModal')).ApkUpdateCheck,
    onFailure: () => {},
  },
  {
    layer: 'lock',
    when: () => !IS_WEB,
    load: async () => (await import('@/components/auth/checks/BiometricLockOverlay')).BiometricLockOverlay,
  },
];

export function GlobalOverlays({ layers = GLOBAL_LAYERS }: { layers?: readonly GlobalOverlay[] }) {
  return layers.map((layer, i) => <LazyLayer key={i} {...layer} />);
}

function LazyLayer({
  layer,
  when = isAfterStart,
  worksOffline = false,
  isFirst = worksOffline,
  load,
  onFailure = tellOfFailure,
  close,
}: GlobalOverlay) {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(state => when(state) || (worksOffline && isAfterStart(state)));
  const [Content, setContent] = useState<ComponentType | null>(null);
  useEffect(() => {
    if (!isWanted || Content) return;
    return loadUntilSuccess(() => Promise.all([load(), isFirst || loadAllTexts()]), {
      onHere: ([component]) => setContent(() => component),
      onFailure: error => {
        console.error(`The layer "${layer}" could not be loaded:`, error);
        onFailure();
      },
      onReplaced: () => {
        if (onFailure !== tellOfFailure) onFailure();
        void offerReloadForNewVersion().then(() => close && dispatch(close()));
      },
    });
  }, [isWanted, Content, layer, load, isFirst, onFailure, close, dispatch]);

  if (!Content) return null;
  return (
    <FullWindowLayer layer={layer}>
      <AppErrorBoundary>
        <Content />
      </AppErrorBoundary>
    </FullWindowLayer>
  );
}

/** Without a connection, a press that opens a layer must at least show an error. */
const tellOfFailure = () => showMessage(i18n.t('common.noConnection'), 'error');

const isAfterStart = ({ auth }: RootState) => auth.signInSettled || auth.authError !== null;
