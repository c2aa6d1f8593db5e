/*
 * Lays out the signed-in user's own profile as one scrolling column of header, guest warning,
 * cards and system settings, with two dialogs next to it. The screen keeps only which dialog is
 * open; the user comes from the store, and the header reads it there as well because it gets no
 * `profileUser`. Children reach back through callbacks that open a dialog or scroll the page.
 */
import { type Href, router } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BindAccountModal } from '@/components/auth/link/BindAccountModal';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';
import { changeInterfaceLanguage } from '@/services/language';
import { GuestWarning } from './GuestWarning';
import { LanguageSettingsModal } from './LanguageSettingsModal';
import { PersonaCheckInAndCreditCards } from './PersonaCheckInAndCreditCards';
import { ProfileHeader } from './ProfileHeader';
import { SystemSettings } from './SystemSettings';
import { useReloadOwnProfile } from './useReloadOwnProfile';

export function ProfileScreen() {
  const end = usePageBottomPadding();
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  // Selecting only the id and the guest flag keeps this component from rendering again through
  // these selectors when other fields of the user change.
  const userId = useAppSelector(state => state.auth.user?._id);
  const isGuest = useAppSelector(state => Boolean(state.auth.user?.isAnonymous));
  const { i18n } = useTranslation();
  const [isBinding, setBinding] = useState(false);
  const [isChoosingLanguage, setChoosingLanguage] = useState(false);
  const { isRefreshing, refresh } = useReloadOwnProfile();
  // Lets the system settings scroll themselves into view. They are the last content, so scrolling
  // to the end is enough; a section added below them would break that.
  const page = useRef<ScrollView>(null);

  const creator = `/creator/${userId}`;
  // On desktop the list is a panel of the creator page, elsewhere it has a route of its own.
  const followers = isDesktopLayout ? `${creator}?panel=followers` : '/account/followersList';
  // Called during render, so it returns a handler instead of navigating. Without a user id it
  // returns null, which leaves the counts unpressable and keeps the `/creator/undefined` built
  // above from being opened.
  const leadTo = (href: string) => (userId ? () => router.push(href as Href) : null);
  return (
    <BodyContainer>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={isWideLayout}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={refresh} top={100} />}
        contentContainerStyle={{ paddingBottom: end }}
      >
        <ProfileHeader
          onFollowerPress={leadTo(followers)}
          onStorylinePress={leadTo(creator)}
          onCharacterPress={leadTo(`${creator}?tab=character`)}
        />
        <View style={styles.body}>
          {isGuest && <GuestWarning onBind={() => setBinding(true)} />}
          <PersonaCheckInAndCreditCards />
          <SystemSettings
            isTwoColumn={isWideLayout}
            onLanguagePress={() => setChoosingLanguage(true)}
            onFocus={() => page.current?.scrollToEnd({ animated: false })}
          />
        </View>
      </ScrollView>
      <LanguageSettingsModal
        visible={isChoosingLanguage}
        onClose={() => setChoosingLanguage(false)}
        languages={SUPPORTED_LANGUAGES}
        currentLanguage={i18n.language}
        onSelectLanguage={changeInterfaceLanguage}
      />
      <BindAccountModal visible={isBinding} onClose={() => setBinding(false)} />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  body: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 8,
  },
});
