/*
 * Decides whether the user may use a wall by combining the stored disclaimer answer with the
 * sign-in state. Until that answer has been read it is null, and no player id is given. Once it is
 * accepted and the sign-in has settled, members get their id and others are sent away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { acceptDisclaimer, hasAcceptedDisclaimer } from './disclaimer';
import type { OfferWall } from './offerWallPartners';

/**
 * Access to a partner's page requires a full account and the accepted disclaimer. No data is loaded before; guests are
 * sent to the sign-up.
 */
export function useOfferWallAccess(wall: OfferWall) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled);
  const [isAccepted, setAccepted] = useState<boolean | null>(null);
  const [isReopened, setReopened] = useState(false);
  useEffect(() => {
    void hasAcceptedDisclaimer(wall).then(setAccepted);
  }, [wall]);

  const isMember = user !== null && !user.isAnonymous;
  // As an effect event it can use the current `t` and `wall` without being a dependency, so a
  // change of either doesn't repeat the message and the navigation.
  const turnAway = useEffectEvent(() => {
    showMessage(t(`${wall}.registeredOnly`), 'warning');
    requireFullAccount();
    goBack();
  });
  // Waiting for isKnown matters: before the sign-in settles, a member whose user is still null
  // would be turned away.
  const isTurnedAway = isAccepted === true && isKnown && !isMember;
  useEffect(() => {
    if (isTurnedAway) turnAway();
  }, [isTurnedAway]);

  return {
    playerId: isAccepted && isMember ? user._id : undefined,
    disclaimer: {
      wall,
      visible: isAccepted === false || isReopened,
      // Doesn't wait for the storage. If writing fails, the user still gets in now and is asked
      // again the next time the answer is read.
      onAccept() {
        void acceptDisclaimer(wall);
        setAccepted(true);
        setReopened(false);
      },
      // Closing a reopened disclaimer just hides it, whereas closing the first one leaves the
      // screen because nothing has been accepted.
      onClose: () => (isReopened ? setReopened(false) : goBack()),
    },
    openDisclaimer: () => setReopened(true),
  };
}
