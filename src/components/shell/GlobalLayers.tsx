import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentType, useEffect, useState } from 'react';
import { Floating } from '@/components/layout/Portal';
import { i18n, loadAllTexts } from '@/config/i18n';
import { SITE } from '@/config/platform';
import type { Layer } from '@/constants/layers';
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
import { showMessage } from '@/services/ask';
import { ageCheck, humanCheck, showSessionGate } from '@/services/auth/demands';
import { isClaimPending, isPushPromptDue, isWelcomeDue, newTermsFor } from '@/services/auth/oneTimeNotices';
import { offerNewBuild } from '@/services/updates/newBuild';
import { AppErrorBoundary } from './start/AppErrorBoundary';

export interface GlobalLayer {
  /** Its height in the order of everything that floats. */
  layer: Layer;
  /**
   * First true when the layer is needed; without it the layer comes once sign-in is settled. That is too late for what
   * the first requests may already wait for: their handlers belong to the root hooks, and raise a flag for the layer.
   */
  when?: (state: RootState) => boolean;
  /** It has something to say or to ask without a connection too: it follows the first screen at once. */
  worksOffline?: boolean;
  /** A new visitor meets it before anything else: its words come with the first load, as do those of what works offline. */
  isFirst?: boolean;
  load: () => Promise<ComponentType>;
  /** Its code could not be fetched: what waits for the layer must not wait for ever. */
  onFailure?: () => void;
  /** Takes back the press that asked for it, so that the next one counts. */
  close?: () => UnknownAction;
}

const speaking = () => import('@/components/layers/speaking');

/** What can show above every screen. A layer's code is fetched when its flag first asks for it, and stays. */
const GLOBAL_LAYERS: readonly GlobalLayer[] = [
  {
    layer: 'banner',
    when: ({ app }) => app.notifications.visible,
    load: async () => (await import('@/components/notification/NotificationModal')).NotificationModal,
    // The list keeps what could not be shown.
    onFailure: () => {},
  },
  {
    layer: 'playerBar',
    when: ({ player }) => player.playerVisible,
    load: async () => (await import('@/components/player/GlobalMusicPlayer')).GlobalMusicPlayer,
    // The music is heard without it, and it is tried again.
    onFailure: () => {},
  },
  {
    layer: 'playerBar',
    when: state => isAfterStart(state) && !state.setting.musicBallDisabled,
    isFirst: true,
    load: async () => (await import('@/components/player/IdleMusicBall')).IdleMusicBall,
    // The profile leads to the music as well.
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
    // Whatever it covers speaks for itself.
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
    onFailure: () => showSessionGate(false),
  },
  {
    layer: 'notice',
    when: state => state.app.pushPromptVisible || (!IS_WEB && isPushPromptDue(state)),
    load: async () => (await import('@/components/prompts/PushPermissionModal')).PushPermissionModal,
    // The settings offer the same.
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
    when: state => newTermsFor(state) !== null,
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
    onFailure: () => ageCheck.end(false),
  },
  {
    layer: 'gate',
    when: () => SITE.adultsOnly,
    load: async () => (await import('@/components/prompts/AdultGateModal')).AdultGateModal,
  },
  {
    layer: 'notice',
    when: isClaimPending,
    load: async () => (await import('@/components/profile/notices/ClaimedProfileModal')).ClaimedProfileModal,
    // Another start tells it.
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: isWelcomeDue,
    load: async () => (await import('@/components/profile/notices/NuvoWelcomeModal')).NuvoWelcomeModal,
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: ({ app }) => app.updateInProgress,
    load: async () => (await import('@/components/prompts/UpdateModal')).UpdateModal,
    // The update goes on without a word.
    onFailure: () => {},
  },
  {
    layer: 'notice',
    when: state => !IS_WEB && isAfterStart(state),
    load: async () => (await import('@/components/prompts/ApkUpdateModal')).ApkUpdates,
    onFailure: () => {},
  },
  {
    layer: 'lock',
    when: () => !IS_WEB,
    load: async () => (await import('@/components/auth/checks/BiometricLockOverlay')).BiometricLockOverlay,
  },
];

export function GlobalLayers({ layers = GLOBAL_LAYERS }: { layers?: readonly GlobalLayer[] }) {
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
}: GlobalLayer) {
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
        void offerNewBuild().then(() => close && dispatch(close()));
      },
    });
  }, [isWanted, Content, layer, load, isFirst, onFailure, close, dispatch]);

  if (!Content) return null;
  return (
    <Floating layer={layer}>
      <AppErrorBoundary>
        <Content />
      </AppErrorBoundary>
    </Floating>
  );
}

/** Without a connection the press that asked for the layer must not seem to do nothing. */
const tellOfFailure = () => showMessage(i18n.t('common.noConnection'), 'error');

const isAfterStart = ({ auth }: RootState) => auth.signInSettled || auth.authError !== null;
