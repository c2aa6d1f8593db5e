/*
 * Shows the page from which users create stories and characters, reach their creator tools and see
 * their earnings. The signed-in user in the store drives it: the counts there decide whether the
 * page treats somebody as new, with fewer shortcuts and an invitation, or as a creator with the
 * full list. Presses take one of three ways: straight to a page, through a check for a signed-in
 * user, or through a check for a full account that remembers the wanted page. One `dialog` state
 * serves the three modals at the end.
 */
import characterPicture from '@assets/CharacterCreation.png';
import bulb from '@assets/CreationBulb.png';
import storylinePicture from '@assets/StorylineCreation.png';
import { type Href, router, useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DocumentModal } from '@/components/document/DocumentModal';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ScrollProvider, useScrollEmitter } from '@/components/layout/ScrollProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { MainHeader } from '@/components/shell/MainHeader';
import { HEADER_CONTENT_HEIGHT } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { isBalanceKnown } from '@/redux/authSlice';
import { store, useAppSelector } from '@/redux/store';
import { openSignInDialog, requireFullAccount } from '@/services/auth/fullAccount';
import { canLoadUserProfile } from '@/services/auth/signedInUser';
import { refreshProfile } from '@/services/profile/profile';
import { CreateCard } from './CreateCard';
import { CreatorNoticeCards } from './CreatorNoticeCards';
import { computeShortcutIconLayout } from './computeShortcutIconLayout';
import { EarningsArea } from './earnings/EarningsArea';
import { FirstStoryInvitation } from './FirstStoryInvitation';
import { GameMasterInfoModal } from './GameMasterInfoModal';
import { ShortcutTile } from './ShortcutTile';
import { CREATOR_SHORTCUTS, type CreatorShortcut } from './shortcuts';
import { UniversesAnnouncementModal } from './UniversesAnnouncementModal';

/**
 * The order matters, since the invitation for new users opens the first entry. `name` also
 * completes the translation key of the card's title.
 */
const BEGINNINGS = [
  {
    name: 'storyline',
    picture: storylinePicture,
    colors: [palette.blue[250], palette.blue[25]],
    path: '/storylines/new/edit',
  },
  {
    name: 'character',
    picture: characterPicture,
    colors: [palette.pink[200], palette.blue[25]],
    path: '/characters/new/edit',
  },
] as const;

/**
 * New users see this many tiles until they ask for more. They are taken from the front of
 * CREATOR_SHORTCUTS, so the order of that list decides which ones.
 */
const NEW_USER_SHORTCUT_COUNT = 4;

/**
 * The provider stands outside CreatorCentre because useScrollEmitter is called inside it.
 */
export const CreatorCentreScreen = () => (
  <ScrollProvider>
    <CreatorCentre />
  </ScrollProvider>
);

function CreatorCentre() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const end = usePageBottomPadding();
  const { isWideLayout, isDesktopLayout, windowWidth } = useLayoutContext();
  const { section } = useRouteParams<{ section?: string }>();
  const emitScroll = useScrollEmitter();
  const user = useAppSelector(({ auth }) => auth.user);
  // While this is false, tiles with a count show a dash, so that nobody takes a number that has
  // not been loaded for a real 0.
  const isKnown = useAppSelector(isBalanceKnown);
  const page = useRef<ScrollView>(null);
  // Holds the name of the open dialog, or undefined for none. Each modal compares it with its own
  // name, so two of them cannot be open together.
  const [dialog, setDialog] = useState<CreatorShortcut['dialog'] | CreatorShortcut['about']>();
  // The counts on the tiles come from the profile, so it is loaded again on a return to this
  // screen, when something may have been created or deleted meanwhile.
  const recount = () => refreshProfile(api);
  useOnReturnToScreen(recount);
  const [refreshCount, setRefreshCount] = useState(0);
  // The count goes up before the profile is awaited, so EarningsArea learns of the refresh without
  // waiting for that request.
  const { isRefreshing, pull } = usePullToRefresh(async () => {
    setRefreshCount(count => count + 1);
    await recount();
    return true;
  });

  // For pages that need a user, though an anonymous one is enough here. The user is read from the
  // store after the wait, because the `user` of this render may be out of date by then.
  async function asReader(path: string) {
    if (!(await canLoadUserProfile())) return;
    if (store.getState().auth.user) router.push(path as Href);
    else void openSignInDialog();
  }
  // A shortcut without a screen opens its dialog. One with a screen is pushed directly if it is
  // for everybody, and otherwise goes through `asReader`.
  function follow({ screen, dialog, isForEverybody }: CreatorShortcut) {
    if (!screen) setDialog(dialog);
    else if (isForEverybody) router.push(`/${screen}` as Href);
    else void asReader(`/${screen}`);
  }
  // Anonymous users do not count as members, so a wanted page keeps waiting until there is a full
  // account.
  const isMember = useAppSelector(({ auth }) => auth.user !== null && !auth.user.isAnonymous);
  const isFocused = useIsFocused();
  /** Page that a visitor wanted to open; it opens after they have signed up. */
  const [wanted, want] = useState<Href | null>(null);
  // Opens the wanted page once the visitor is a member and this screen has the focus. The wish is
  // then cleared, or a later return to the screen would push the page again. Losing the focus
  // clears it too, so somebody who went elsewhere is not pulled to a page they had left behind.
  useEffect(() => {
    if (wanted && isMember && isFocused) router.push(wanted);
    if (isMember || !isFocused) want(null);
  }, [wanted, isMember, isFocused]);
  // When requireFullAccount answers false, the path is kept in `wanted` and the effect above opens
  // it after sign-up.
  function begin({ path }: (typeof BEGINNINGS)[number]) {
    if (requireFullAccount()) router.push(path);
    else want(path);
  }
  // Makes a layout handler for a named section. With `?section=earnings` in the address the
  // handler for "earnings" scrolls the page, and the one for "getVerified" returns at once.
  const scrollToSectionFromUrl =
    (name: string) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (section !== name || layout.y <= 0) return;
      // The page may be gone after these 300 ms, hence the optional call on its ref.
      setTimeout(() => page.current?.scrollTo({ y: layout.y, animated: true }), 300);
    };

  // These values serve the narrow layout: 3 columns give each tile a width of 33.3%. A wide layout
  // has four tiles in a row, at 25% each, and passes no height.
  const { numColumns, iconHeight } = computeShortcutIconLayout(windowWidth, 10);
  // One count above 0 is enough. Shortcuts without a count have no say, and without a user the
  // result is false.
  const hasMade = CREATOR_SHORTCUTS.some(({ count }) => count && Number(user?.[count] ?? 0) > 0);
  const [isOpen, setOpen] = useState(false);
  // `isOpen` matters just for new users. Once something has been made the full list is shown, and
  // the link that toggles it is gone.
  const shown = hasMade || isOpen ? CREATOR_SHORTCUTS : CREATOR_SHORTCUTS.slice(0, NEW_USER_SHORTCUT_COUNT);
  return (
    <BodyContainer avoidKeyboard={false}>
      <MainHeader />
      <ScrollView
        ref={page}
        onScroll={emitScroll}
        scrollEventThrottle={32}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} top={100} />}
        contentContainerStyle={[
          styles.page,
          isWideLayout && styles.widePage,
          { paddingTop: isDesktopLayout ? 15 : HEADER_CONTENT_HEIGHT + top, paddingBottom: end },
        ]}
      >
        <View style={styles.title}>
          <Picture source={bulb} style={styles.bulb} />
          <LinearGradientText
            accessibilityRole="header"
            text={t('creation.title')}
            fontSize={18}
            fontFamily="Poppins-Bold"
            colors={gradients.blueToSalmon}
          />
        </View>
        {!hasMade && !isWideLayout && (
          <StyledText style={styles.invitation}>{t('creation.card.storylineDescription')}</StyledText>
        )}
        <View style={styles.beginnings}>
          {BEGINNINGS.map(one => (
            <CreateCard
              key={one.name}
              picture={one.picture}
              colors={one.colors}
              title={t(`creation.buttons.${one.name}`)}
              onPress={() => begin(one)}
            />
          ))}
        </View>
        <View style={styles.shortcuts}>
          {shown.map(one => (
            <View key={one.name} style={[styles.shortcut, { width: `${100 / (isWideLayout ? 4 : numColumns)}%` }]}>
              <ShortcutTile
                shortcut={one}
                count={one.count ? (isKnown ? Number(user?.[one.count] ?? 0) : '–') : null}
                height={isWideLayout ? undefined : iconHeight}
                onPress={() => follow(one)}
                onAbout={one.about && (() => setDialog(one.about))}
              />
            </View>
          ))}
        </View>
        {!hasMade && (
          <TextLink label={t(isOpen ? 'common.showLess' : 'common.showMore')} onPress={() => setOpen(!isOpen)} />
        )}
        {!hasMade && isWideLayout && <FirstStoryInvitation onPress={() => begin(BEGINNINGS[0])} />}
        <CreatorNoticeCards onVerifiedLayout={scrollToSectionFromUrl('getVerified')} />
        <View onLayout={scrollToSectionFromUrl('earnings')}>
          <EarningsArea key={user?._id} isExpected={hasMade || section === 'earnings'} refreshCount={refreshCount} />
        </View>
      </ScrollView>
      <UniversesAnnouncementModal visible={dialog === 'universes'} onClose={() => setDialog(undefined)} />
      <GameMasterInfoModal visible={dialog === 'gameMaster'} onClose={() => setDialog(undefined)} />
      <DocumentModal visible={dialog === 'guidelines'} onClose={() => setDialog(undefined)} docKey="guideline" />
    </BodyContainer>
  );
}

/**
 * Each shortcut has a padding of 4 on both sides, and the row's margin of -4 takes it back at the
 * edges, so the outer tiles line up with the other content.
 */
const styles = StyleSheet.create({
  page: { gap: 14, paddingHorizontal: 12 },
  widePage: { flexGrow: 1, width: '100%', maxWidth: 1060, alignSelf: 'center', gap: 18, paddingHorizontal: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  bulb: { width: 28, height: 28 },
  invitation: { marginHorizontal: 8 },
  beginnings: { flexDirection: 'row', gap: 10 },
  shortcuts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginHorizontal: -4 },
  shortcut: { paddingHorizontal: 4 },
});
