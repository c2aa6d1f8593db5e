/*
 * Lays out the wide profile as a column with the creator and the menu, and beside it the panel
 * chosen there. Both sides work on the same page object: the column changes page.panel, and this
 * side renders what it names. The work grid stays mounted behind the other panels, while those are
 * created when chosen and dropped when left.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AccountSettingsContent } from '@/components/account/AccountSettingsContent';
import { CreatorSettingsContent } from '@/components/account/CreatorSettingsContent';
import { ReportPanel } from '@/components/kit/report/ReportPanel';
import { PROFILE_PANEL } from '@/constants/content';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { showMessage } from '@/services/dialogs';
import { FollowersPanel } from '../followers/FollowersPanel';
import { BlockPanel } from './BlockPanel';
import { CreatorWorkGrid } from './CreatorWorkGrid';
import { ProfileColumn } from './ProfileColumn';
import { ShareProfilePanel } from './ShareProfilePanel';
import type { CreatorPage } from './useCreatorPage';

export function DesktopProfile({ page }: { page: CreatorPage }) {
  const { t } = useTranslation();
  const isWork = page.panel === PROFILE_PANEL.CONTENT;
  return (
    <View style={styles.page}>
      <ProfileColumn page={page} />
      <View style={styles.panel}>
        {/* The cards stay where they were while something else is looked at. */}
        <View style={isWork ? styles.work : styles.away}>
          <CreatorWorkGrid
            page={page}
            header={
              <Text accessibilityRole="header" style={styles.title}>
                {t(`profile.tabs.${page.type}`)}
              </Text>
            }
          />
        </View>
        {!isWork && <Panel page={page} />}
      </View>
    </View>
  );
}

/**
 * Turns the chosen panel into its content. CONTENT has no case because DesktopProfile does not
 * render this component for it.
 */
function Panel({ page }: { page: CreatorPage }) {
  const { creatorId, user } = page;
  switch (page.panel) {
    case PROFILE_PANEL.FOLLOWERS:
      return <FollowersPanel creatorId={creatorId} showTitle refreshKey={page.followChanges} />;
    // A panel can be open before the user has loaded, hence the empty username as a fallback.
    case PROFILE_PANEL.SHARE:
      return <ShareProfilePanel username={user?.username ?? ''} link={page.link} onShare={page.share} />;
    case PROFILE_PANEL.ACCOUNT_SETTINGS:
      return <AccountSettingsContent showTitle action={page.action} deepLinkEmail={page.email} />;
    case PROFILE_PANEL.CREATOR_SETTINGS:
      return <CreatorSettingsContent showTitle />;
    case PROFILE_PANEL.REPORT:
      return (
        <View style={styles.form}>
          <ReportPanel
            creatorId={creatorId}
            showTitle
            onSuccess={message => {
              // Going back to the works also removes the form. After an error the panel stays as
              // it is, so the user can try again.
              showMessage(message);
              page.showPanel(PROFILE_PANEL.CONTENT);
            }}
            onError={message => showMessage(message, 'error')}
          />
        </View>
      );
    // BlockPanel itself is the confirmation, so page.block is called directly, without the
    // page.askToBlock that the phone layout uses first.
    case PROFILE_PANEL.BLOCK:
      return <BlockPanel username={user?.username ?? ''} onConfirm={page.block} />;
    default:
      return null;
  }
}

/**
 * Hiding with display none takes the grid out of the layout but keeps it mounted, so the other
 * panel gets the whole area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  panel: { flex: 1 },
  work: { flex: 1 },
  away: { display: 'none' },
  title: { ...TEXT_SIZES[22], padding: 16, color: palette.white, fontFamily: 'Poppins-Bold' },
  form: { width: '100%', maxWidth: 640, alignSelf: 'center' },
});
