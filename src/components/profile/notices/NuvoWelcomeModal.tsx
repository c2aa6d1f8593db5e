/*
 * Asks the server, once the question is due, whether the user has anything to import, and then
 * offers to follow everyone, open the import page or leave it for later. The status drives the
 * dialog, and as long as it is not null a flag in the store tells other notices to wait. Answering
 * clears the status and saves a seen mark in the profile.
 */
import welcoming from '@assets/vesk/renvi/renvi_excitement.webp';
import { type Href, router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { TRANSLATION_OPTIONS_WITH_EDITION_NAMES } from '@/config/sisterEditionTexts';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNothingToImportError } from '@/helpers/net/nothingToImport';
import { setNuvoWelcomeVisible } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { isSisterAccountQuestionDue } from '@/services/auth/oneTimeNotices';
import { showMessage } from '@/services/dialogs';
import { changeProfile } from '@/services/profile/changeProfile';
import type { SisterImport } from '@/types/sisterImport';
import { NoticeCard } from './NoticeCard';

/** Offers once to import the user's content from the sister edition. */
export function NuvoWelcomeModal() {
  const userId = useAppSelector(state => state.auth.user?._id);
  const isDue = useAppSelector(isSisterAccountQuestionDue);
  // The key gives another user a fresh Welcome, so the status and the request of the previous
  // account are not carried over.
  return isDue && <Welcome key={userId} />;
}

/**
 * A failed save is swallowed, so it neither delays closing nor ends as an unhandled rejection.
 */
const markSeen = () => void changeProfile({ sisterWelcomeSeen: true }).catch(() => {});

function Welcome() {
  const { t: translate } = useTranslation();
  const dispatch = useAppDispatch();
  const username = useAppSelector(state => state.auth.user?.username);
  /** Undefined while loading; null if there is nothing to import or the user has answered. */
  const [status, setStatus] = useState<SisterImport | null>();
  const [isBusy, setBusy] = useState(false);

  useEffect(() => {
    const call = new AbortController();
    api.get<SisterImport | null>('sister-import', { signal: call.signal }).then(
      ({ data }) => {
        // An answer that comes after unmounting is dropped, so it can't mark the notice as seen
        // for whoever is signed in by then.
        if (call.signal.aborted) return;
        setStatus(data?.eligible ? data : null);
        if (data?.eligible) return;
        // Only a definite no is saved. An answer of eligible false and available true, without
        // that reason, hides the dialog but leaves the mark unset.
        if (data?.reason === 'NO_MATCHING_ACCOUNT' || data?.available === false) markSeen();
      },
      // After a failed request the dialog is not shown until the next start.
      () => !call.signal.aborted && setStatus(null),
    );
    return () => call.abort();
  }, []);

  // Also true while loading, because later notices would otherwise open below this one.
  const isOpen = status !== null;
  // Without the cleanup, unmounting during the request would leave the flag set and keep other
  // notices waiting.
  useEffect(() => {
    dispatch(setNuvoWelcomeVisible(isOpen));
    return () => void dispatch(setNuvoWelcomeVisible(false));
  }, [isOpen, dispatch]);
  if (!status) return null;

  const t = (key: string, values = {}) => translate(key, { ...TRANSLATION_OPTIONS_WITH_EDITION_NAMES, ...values });
  const { summary = {}, sisterUsername } = status;
  const { following = 0, stories = 0, characters = 0, chats = 0, likes = 0, saves = 0 } = summary;
  // Follows are not counted here because they have their own line and button. With 12 follows and
  // nothing else, the text is the empty variant followed by the follow line.
  const hasContent = stories + characters + chats + likes + saves > 0;

  const close = () => {
    setStatus(null);
    markSeen();
  };
  const followAll = async () => {
    setBusy(true);
    try {
      await api.post('sister-import/items', { kind: 'follows', all: true });
      showMessage(t('nuvoWelcome.started'));
      close();
    } catch (error) {
      // With nothing to follow, another try is pointless, so the notice closes; after other errors
      // it stays open.
      if (isNothingToImportError(error)) {
        showMessage(t('nuvoWelcome.nothing'), 'info');
        close();
      } else showMessage(userErrorMessage(error), 'error');
    }
    // Reached after success and failure alike, so the button works again if the notice is still
    // open.
    setBusy(false);
  };
  return (
    <NoticeCard
      picture={welcoming}
      title={t('nuvoWelcome.title', { username })}
      paragraphs={[
        sisterUsername ? t('nuvoWelcome.introWithHandle', { handle: `@${sisterUsername}` }) : t('nuvoWelcome.intro'),
        [
          t(hasContent ? 'nuvoWelcome.content' : 'nuvoWelcome.contentEmpty'),
          following > 0 && t('nuvoWelcome.followLine', { count: following }),
        ]
          .filter(Boolean)
          .join(' '),
      ]}
    >
      {following > 0 && (
        <PillButton label={t('nuvoWelcome.followAll', { count: following })} busy={isBusy} onPress={followAll} />
      )}
      <PillButton
        quiet={following > 0}
        label={t('nuvoWelcome.openPage')}
        onPress={() => {
          // Closed first, so that the notice does not cover the page being opened.
          close();
          router.push('/account/importFromNuvo' as Href);
        }}
      />
      <PillButton quiet label={t('nuvoWelcome.later')} onPress={close} />
    </NoticeCard>
  );
}
