import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/ask';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { goBack } from '@/services/goBack';
import { acceptDisclaimer, hasAcceptedDisclaimer } from './disclaimer';
import type { Wall } from './partners';

/**
 * Who may see a partner's wall: whoever has agreed to its disclaimer on this device, and has a full account. Nothing is
 * read before that; everybody else is shown the way to an account, and back.
 */
export function useWallAccess(wall: Wall) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled);
  const [isAccepted, setAccepted] = useState<boolean | null>(null);
  const [isReopened, setReopened] = useState(false);
  useEffect(() => {
    void hasAcceptedDisclaimer(wall).then(setAccepted);
  }, [wall]);

  const isMember = user !== null && !user.isAnonymous;
  const turnAway = useEffectEvent(() => {
    showMessage(t(`${wall}.registeredOnly`), 'warning');
    requireFullAccount();
    goBack();
  });
  const isTurnedAway = isAccepted === true && isKnown && !isMember;
  useEffect(() => {
    if (isTurnedAway) turnAway();
  }, [isTurnedAway]);

  return {
    /** The player who may go on; undefined until that is decided. */
    playerId: isAccepted && isMember ? user._id : undefined,
    disclaimer: {
      wall,
      visible: isAccepted === false || isReopened,
      onAccept() {
        void acceptDisclaimer(wall);
        setAccepted(true);
        setReopened(false);
      },
      onClose: () => (isReopened ? setReopened(false) : goBack()),
    },
    openDisclaimer: () => setReopened(true),
  };
}
