/*
 * Chooses which notices a creator sees and fills them in. Site settings switch each notice on or
 * off, and two of them also depend on the user: the benefits go to somebody without a storyline,
 * the verification to somebody not yet verified. The publishing notice stands by itself, while the
 * others share a row on a wide layout and a column on a narrow one. Their buttons lead to outside
 * pages, to the leaderboard or to sharing an invitation.
 */
import hug from '@assets/vesk/chibiRenviHugPobbin.png';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import env from '@/config/env';
import { SITE, SITE_NAME, siteLink } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { shareText } from '@/helpers/device/share/share';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Glyph } from '@/types/glyph';
import { CreatorNoticeCard, CreatorNoticeRow } from './CreatorNoticeCard';

/**
 * Appended directly to `SITE.docsUrl` with no slash between them, so that address has to end with
 * one.
 */
const EARNINGS_DOCUMENTATION_PATH = 'books/your-guide-to-velmora-nuvo/page/creator-earnings-system';
/**
 * Shared by the pill buttons of both cards, so that they keep the same colours and height.
 */
const LOOK = { rim: gradients.softPinkFadeToBlue, fill: gradients.darkBlueToBrightBlue, height: 44 };

/**
 * `onVerifiedLayout` hears of the verification card's position on narrow layouts. On wide ones the
 * handler is not attached, and the parent gets no call.
 */
export function CreatorNoticeCards({ onVerifiedLayout }: { onVerifiedLayout: (event: LayoutChangeEvent) => void }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { isWideLayout } = useLayoutContext();
  // Options for the publishing texts: the site's name is filled in, and the empty list makes
  // i18next run no post-processors on them, even if some are set for all translations.
  const notice = { name: SITE_NAME, postProcess: [] };
  // A missing user and a count of 0 both pass as new, so visitors who are not signed in see the
  // benefits as well.
  const isNew = SITE.creatorBenefits && !user?.storylineCount;
  // Visitors without an account count as unverified too, and their invitation link then goes out
  // without a referral code.
  const isUnverified = SITE.creatorVerification && !user?.verifiedCreator;
  // On a wide layout each card takes an equal share of the row. On a narrow one this is false,
  // which adds no style.
  const style = isWideLayout && styles.part;
  // The row is left out when none of its three cards applies, since an empty view would still take
  // up a gap in the page's column.
  return (
    <>
      {!SITE.storylinePublishing && (
        <CreatorNoticeCard
          picture={<Lumari />}
          title={t('creation.publishingNotOpenTitle', notice)}
          text={t('creation.publishingNotOpen', notice)}
        />
      )}
      {(SITE.contests || isNew || isUnverified) && (
        <View style={isWideLayout ? styles.row : styles.column}>
          {SITE.contests && (
            <CreatorNoticeCard
              picture={<Sign glyph={['community', 'trophy']} />}
              title={t('creation.cupContestTitle')}
              tag="NEW"
              text={t('creation.cupContestDescription')}
              style={style}
            >
              <CreatorNoticeRow glyph={['community', 'cash-multiple']} text={t('creation.cupContestPrize')} />
              <CreatorNoticeRow glyph={['community', 'calendar-clock']} text={t('creation.cupContestDeadline')} />
              {env.forms.contest && (
                <CreatorNoticeRow
                  glyph={['community', 'arrow-right-circle']}
                  text={t('creation.cupContestJoin')}
                  address={env.forms.contest}
                />
              )}
            </CreatorNoticeCard>
          )}
          {isNew && (
            <CreatorNoticeCard
              picture={<Lumari />}
              title={t('creation.creatorBenefitsTitle')}
              text={t('creation.creatorBenefit')}
              style={style}
            >
              <View style={styles.buttons}>
                <PillButton
                  {...LOOK}
                  label={t('creation.learnMore')}
                  onPress={() => void openExternalPage(SITE.docsUrl + EARNINGS_DOCUMENTATION_PATH)}
                />
                <IconButton
                  icon="trophy"
                  label={t('creation.buttons.leaderboard')}
                  color={palette.gold[500]}
                  onPress={() => router.push('/creation/leaderboard?tab=storyline&type=monthly')}
                />
              </View>
            </CreatorNoticeCard>
          )}
          {isUnverified && (
            <View onLayout={isWideLayout ? undefined : onVerifiedLayout} style={style}>
              <CreatorNoticeCard
                picture={<Sign glyph={['community', 'check-decagram']} />}
                title={t('creation.getVerifiedTitle')}
                text={t('creation.getVerifiedDescription')}
                style={styles.grow}
              >
                <CreatorNoticeRow glyph={['community', 'gift']} text={t('creation.getVerifiedReward')} />
                <CreatorNoticeRow glyph={['community', 'message-text']} text={t('creation.getVerifiedRequirement')} />
                {env.forms.verification && (
                  <CreatorNoticeRow
                    glyph={['community', 'arrow-right-circle']}
                    text={t('creation.getVerifiedApply')}
                    address={env.forms.verification}
                  />
                )}
                <CreatorNoticeRow glyph={['community', 'account-plus']} text={t('creation.getVerifiedInvite')} />
                <View style={styles.buttons}>
                  <PillButton
                    {...LOOK}
                    label={t('creation.share')}
                    onPress={() => invite(user?.referral?.referralCode)}
                  />
                </View>
              </CreatorNoticeCard>
            </View>
          )}
        </View>
      )}
    </>
  );

  // Shares a link that leads back to the verification section, whose name has to match the one
  // CreatorCentre compares with its route. The code is encoded so that it cannot break the query:
  // "A&1" becomes `&referralCode=A%261`. Without a code that part is left out.
  async function invite(code: string | undefined) {
    const link = siteLink(`/creation?section=getVerified${code ? `&referralCode=${encodeURIComponent(code)}` : ''}`);
    // A share that fails gives null and ends quietly. The message appears just for "copied", where
    // the user would otherwise see no sign that anything happened.
    const how = await shareText(`${t('creation.getVerifiedShareMessage')}\n\n${link}`).catch(() => null);
    if (how === 'copied') showMessage(t('common.linkCopied'));
  }
}

/**
 * Its fixed size of 90 by 120 keeps the text beside it in place while the picture loads.
 */
const Lumari = () => <Picture source={hug} contentFit="contain" style={styles.lumari} />;

/**
 * Hidden from screen readers, because the icon is decoration and the card's title already says
 * what it is about.
 */
const Sign = ({ glyph }: { glyph: Glyph }) => (
  <View aria-hidden style={styles.sign}>
    <GlyphIcon glyph={glyph} size={34} color={palette.gold[500]} />
  </View>
);

/**
 * `grow` is for the verification card, which sits in an extra view: `part` sizes that view in the
 * row, and `grow` makes the card fill its height, so it ends level with its neighbours.
 */
const styles = StyleSheet.create({
  column: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'stretch', gap: 14 },
  part: { flex: 1 },
  grow: { flexGrow: 1 },
  lumari: { width: 90, height: 120 },
  sign: { alignSelf: 'flex-start', width: 40, alignItems: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 4 },
});
