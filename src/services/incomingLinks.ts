/*
 * Reads the query of links that open the app. Following a link may open the sign-in dialog, store
 * and report a referral code, report campaign data and remember the attribution. A referral code
 * can arrive before there is an account, so it waits in storage until submitPendingReferral is
 * called with a profile. Storage is the only connection between these two steps, which lets the
 * code survive a restart.
 */
import type { ApiClient } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import type { AuthModalMode } from '@/redux/appSlice';
import type { UserProfile } from '@/types/user';

const PENDING_REFERRAL = 'pendingReferralCode';
const CLICK_IDS = ['gclid', 'fbclid', 'rdt_cid', 'twclid', 'ttclid'] as const;
const CAMPAIGN_FIELDS = {
  utmSource: 'utm_source',
  utmMedium: 'utm_medium',
  utmCampaign: 'utm_campaign',
  utmTerm: 'utm_term',
  utmContent: 'utm_content',
} as const;
/**
 * A stored code is dropped once the account is older than this.
 */
const REFERRAL_HOURS = 24;

type LinkQuery = Record<string, string>;

interface Options {
  api: Pick<ApiClient, 'get' | 'post'>;
  storage: {
    getItem: (key: string) => Promise<string | null>;
    setItem: (key: string, value: string) => Promise<void>;
    removeItem: (key: string) => Promise<void>;
  };
  /** The platform's own referral code, for which no user gets a reward. */
  ignoredReferralCode?: string;
  openAuth: (request: { mode: AuthModalMode; email?: string }) => unknown;
  rememberAttribution: (query: LinkQuery) => Promise<unknown>;
  /** Called when the account has accepted a referral code, because its balance may have changed. */
  onReferred: () => unknown;
}

export function createIncomingLinkHandler({
  api,
  storage,
  ignoredReferralCode,
  openAuth,
  rememberAttribution,
  onReferred,
}: Options) {
  // Lasts as long as the handler and limits only the attribution; referral and campaign reports
  // are attempted each time a link is followed.
  const followed = new Set<string>();

  const captureReferral = async ({ referralCode }: LinkQuery) => {
    if (!referralCode || referralCode === ignoredReferralCode) return;
    try {
      // The stored code doubles as the mark that it was reported: the same code is skipped until
      // it is removed or replaced by another.
      if ((await storage.getItem(PENDING_REFERRAL)) === referralCode) return;
      // Stored before the request, so that a failed report does not lose the code.
      await storage.setItem(PENDING_REFERRAL, referralCode);
    } catch (error) {
      console.error('Error storing referral code:', error);
      return;
    }
    console.log('Referral code captured:', referralCode);
    await api
      .post('/auth/track-referral', { referralCode })
      .catch(error => console.error('Error tracking referral code in backend:', error));
  };

  const reportCampaign = async (query: LinkQuery) => {
    // A source, medium, term or content without a campaign name or click id is not reported.
    if (!query.utm_campaign && !CLICK_IDS.some(id => query[id])) return;
    const campaign = Object.entries(CAMPAIGN_FIELDS).map(([field, parameter]) => [field, query[parameter]]);
    const clicks = CLICK_IDS.map(id => [id, query[id]]);
    await api.post('/auth/track-utm', Object.fromEntries([...campaign, ...clicks])).catch(() => {});
  };

  const submitPendingReferral = async ({ createdAt }: Pick<UserProfile, 'createdAt'>) => {
    try {
      // A missing or invalid creation time counts as 0 hours, so the code is kept and not taken
      // for expired.
      if (hoursSince(createdAt) > REFERRAL_HOURS) return await storage.removeItem(PENDING_REFERRAL);
      const referralCode = await storage.getItem(PENDING_REFERRAL);
      if (!referralCode) return;
      const { data } = await api.get<{ canAddReferral?: boolean }>('/users/referral/status');
      // The code stays in storage, because the account may be able to use it at a later call.
      if (!data?.canAddReferral) return;
      try {
        await api.post('/users/referral', { referralCode });
        console.log('Referral code auto-submitted successfully');
        onReferred();
      } catch (error) {
        console.error('Error auto-submitting referral code:', error);
        // The server has not checked the code yet, so it is sent again at the next start.
        if (!isRefusedByServer(error)) return;
      }
      // Reached after success and after a refusal, since sending a refused code again would not
      // change the answer.
      await storage.removeItem(PENDING_REFERRAL);
    } catch (error) {
      console.error('Error checking/submitting pending referral code:', error);
    }
  };

  return {
    submitPendingReferral,
    async follow(link: string | null) {
      if (!link) return;
      const query = queryOf(link);
      const { authMode: mode, email } = query;
      // The mode comes from the link, so only the two known values may open the dialog.
      if (mode === 'register' || mode === 'login') openAuth({ mode, email });

      const isNew = !followed.has(link);
      // Marked before anything is awaited, so that the same link arriving again meanwhile is
      // already known.
      followed.add(link);
      // The three run side by side. For a known link the last entry is just false, which
      // Promise.all accepts.
      await Promise.all([captureReferral(query), reportCampaign(query), isNew && rememberAttribution(query)]);
    },
  };
}

function queryOf(link: string): LinkQuery {
  const [, query = ''] = /^[^?#]*\?([^#]*)/.exec(link) ?? [];
  return Object.fromEntries(new URLSearchParams(query));
}

/** Hours since a time; 0 if the time is invalid. */
const hoursSince = (time?: string) => (Date.now() - (Date.parse(time ?? '') || Date.now())) / 3_600_000;
