/*
 * Puts the narrow profile into one scrolling grid, with the creator and the tabs as its header, so
 * they scroll together with the cards. The more button stores its position, which opens the
 * dropdown menu; the choice made there goes to the page object or opens the report dialog. Tabs
 * and counts call showType, and the grid follows the type the page then holds. Until there is a
 * user, a spinner or an error stands in for the profile header, with the tabs still below it.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DropdownMenu } from '@/components/detail/actions/DropdownMenu';
import type { DetailMenuOption } from '@/components/detail/actions/detailMenuOptions';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { Spinner } from '@/components/kit/Spinner';
import { CREATOR_TAB, type CreatorTab } from '@/constants/content';
import { CREATOR_TAB_GRADIENT_COLORS, CREATOR_TAB_ICONS } from '@/constants/creatorTabs';
import { palette } from '@/constants/palette';
import { goBack } from '@/services/goBack';
import type { PublicUser } from '@/types/common';
import { ProfileHeader } from '../ProfileHeader';
import { CreatorWorkGrid } from './CreatorWorkGrid';
import type { CreatorPage } from './useCreatorPage';

/**
 * The menu entries offered here. The handler below treats whatever is neither share nor report as
 * block, so a new entry needs its own branch there.
 */
const OFFERED = ['share', 'report', 'block'] as const;

export function PhoneProfile({ page }: { page: CreatorPage }) {
  const { creatorId, user, isOwnProfile, showType } = page;
  // The position of the button that opened the menu; null means the menu is closed, so no separate
  // flag is needed.
  const [menu, setMenu] = useState<MenuButtonRect | null>(null);
  const [isReporting, setReporting] = useState(false);
  // The block entry works both ways, depending on the user's present state. Unblocking starts at
  // once, while blocking first waits for a yes from askToBlock.
  const choose = async (key: DetailMenuOption) => {
    if (key === 'share') void page.share();
    else if (key === 'report') setReporting(true);
    else if (user?.blocked) void page.unblock();
    else if (await page.askToBlock()) void page.block();
  };
  // The menu is opened only from ProfileHeader, which is rendered only with a user, so the cast of
  // user holds when the menu opens.
  return (
    <>
      <CreatorWorkGrid
        page={page}
        header={
          <View style={styles.head}>
            {user ? (
              <ProfileHeader
                profileUser={user}
                isOwnProfile={isOwnProfile}
                showBackButton
                isCreatorPage
                onFollowToggle={page.follow}
                onMorePress={setMenu}
                onFollowerPress={() => router.push(`/account/followersList?creatorId=${creatorId}` as Href)}
                onStorylinePress={() => showType(CREATOR_TAB.STORYLINE)}
                onCharacterPress={() => showType(CREATOR_TAB.CHARACTER)}
              />
            ) : (
              <ProfileLoadingOrError page={page} />
            )}
            <View role="tablist" style={styles.tabs}>
              {Object.values(CREATOR_TAB).map(type => (
                <Tab key={type} type={type} page={page} />
              ))}
            </View>
          </View>
        }
      />
      <DropdownMenu
        visible={menu !== null}
        onClose={() => setMenu(null)}
        onSelect={choose}
        data={{ _userId: creatorId, user: user as PublicUser }}
        position={menu}
        offered={OFFERED}
      />
      <ReportModal visible={isReporting} onClose={() => setReporting(false)} creatorId={creatorId} />
    </>
  );
}

/**
 * Stands in for ProfileHeader while there is no user. It brings its own back button, because the
 * one in ProfileHeader is missing then.
 */
function ProfileLoadingOrError({ page: { error, reload } }: { page: CreatorPage }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The top inset is added by hand to keep the button clear of the status bar: an inset of 47
  // gives a padding of 59.
  return (
    <View style={[styles.nobody, { paddingTop: top + 12 }]}>
      <IconButton icon="chevron-back" label={t('common.back')} onPress={() => goBack('/explore')} style={styles.back} />
      <View style={styles.middle}>{error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone />}</View>
    </View>
  );
}

/**
 * Here type is the tab's own and shown is the one the page displays; the tab is selected when they
 * match.
 */
function Tab({ type, page: { user, type: shown, showType } }: { type: CreatorTab; page: CreatorPage }) {
  const { t } = useTranslation();
  const isShown = type === shown;
  // The name of the count field is built from the type, so character reads characterCount. A count
  // of 12 puts (12) after the tab's name, and a user not yet loaded gives (0).
  const label = `${t(`profile.tabs.${type}`)} (${user?.[`${type}Count`] ?? 0})`;
  // The pressable already carries the label, so the gradient text is hidden to keep screen readers
  // from reading it twice.
  return (
    <PressableElement
      label={label}
      accessibilityRole="tab"
      accessibilityState={{ selected: isShown }}
      onPress={() => showType(type)}
      style={[styles.tab, isShown && { borderBottomColor: CREATOR_TAB_GRADIENT_COLORS[type][0] }]}
    >
      <Picture source={CREATOR_TAB_ICONS[type]} contentFit="contain" style={styles.icon} />
      <LinearGradientText
        aria-hidden
        text={label}
        numberOfLines={1}
        fontSize={14}
        direction="vertical"
        colors={CREATOR_TAB_GRADIENT_COLORS[type]}
      />
    </PressableElement>
  );
}

/**
 * Each tab has a transparent bottom border of the same width, so selecting one changes only its
 * colour and nothing moves. The middle part takes the height left below the back button, which
 * centres the spinner or the error there.
 */
const styles = StyleSheet.create({
  head: { paddingBottom: 12 },
  nobody: { minHeight: 280, paddingHorizontal: 12 },
  back: { backgroundColor: palette.blackAlpha[40] },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  tab: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomWidth: 3,
    borderBottomColor: palette.transparent,
  },
  icon: { width: 18, height: 18 },
});
