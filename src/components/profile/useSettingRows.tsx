/*
 * Builds the list of rows for the settings page from one table of descriptions. The hooks above
 * the table supply live values and actions, and each entry adds its icon, label and condition. At
 * the end, entries whose condition is false are dropped, and the rest become `SettingRow`
 * elements, with `page` turned into a press that opens that route. Dialogs that belong to the page
 * itself are opened through the callbacks in `Options`.
 */
import assistantPicture from '@assets/vesk/renvi/renvi_excitement.webp';
import { type Href, router } from 'expo-router';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionGenderBadge } from '@/components/feed/SectionGenderBadge';
import { SettingRow } from '@/components/kit/form/SettingRow';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { Picture } from '@/components/kit/Picture';
import { IS_VESK, SITE, SITE_URL } from '@/config/platform';
import { TRANSLATION_OPTIONS_WITH_EDITION_NAMES } from '@/config/sisterEditionTexts';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { IS_IOS, IS_WEB } from '@/constants/platform';
import { table } from '@/constants/table';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { showPushPrompt } from '@/redux/appSlice';
import { setLowDataMode } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { openAssistantWebsite } from '@/services/assistantSite';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { push } from '@/services/pushRegistration';
import { findLanguageName } from './findLanguageName';
import { useCheckForUpdates } from './useCheckForUpdates';
import { useHiddenContentCount } from './useHiddenContentCount';
import { useLogOut } from './useLogOut';
import { useMatureContentSetting } from './useMatureContentSetting';

interface Options {
  onLanguagePress: () => void;
  onNotificationsPress: () => void;
  /** The user came from the mobile application and returns there afterwards. */
  returnsToApp: boolean;
}

/**
 * The two added fields are used by the table alone and are taken out before the remaining props
 * reach `SettingRow`.
 */
type Row = ComponentProps<typeof SettingRow> & {
  /**
   * A missing condition means that the row is shown.
   */
  when?: boolean;
  /**
   * A route without its leading slash. An `onPress` in the same entry takes its place.
   */
  page?: string;
};

/**
 * Returns a handler instead of opening the page at once, so it can be called while the table is
 * being built.
 */
const outside = (address: string) => () => void openExternalPage(address);

export function useSettingRows({ onLanguagePress, onNotificationsPress, returnsToApp }: Options) {
  const { t, i18n } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(state => state.auth.user);
  const lowDataMode = useAppSelector(state => state.setting.lowDataMode);
  // These hooks run whether or not their row is shown, since hooks may not depend on a condition.
  const mature = useMatureContentSetting(returnsToApp);
  // A count of 0 becomes `undefined` in the table, so the row shows no number instead of a zero.
  const hidden = useHiddenContentCount();
  const updates = useCheckForUpdates();
  const logOut = useLogOut();
  // Tracks the opening of the assistant website, so its row can show a loading state meanwhile.
  const visit = useFormSubmission();

  // True for guests as well, who have a user record with `isAnonymous` set. Rows that need a full
  // account have to check that too, as `sisterImport` does.
  const isSignedIn = user !== null;
  // Rebuilt on each render, so labels follow the language and values follow the store. Spreads
  // inside an entry pick between variants: `aboutUs` prefers the page in the app and otherwise
  // opens the website.
  const rows: Record<string, Row> = table({
    moreFeatures: {
      when: IS_IOS,
      icon: ['community', 'shield-lock'],
      label: t('profile.moreFeatures'),
      onPress: outside(`${SITE_URL}/profile?focusSettings=true`),
    },
    lowData: {
      icon: ['ion', 'leaf'],
      label: t('profile.lowDataMode'),
      value: lowDataMode,
      onValueChange: isOn => dispatch(setLowDataMode(isOn)),
    },
    nsfw: {
      when: !IS_IOS && isSignedIn,
      icon: ['community', 'shield-lock'],
      label: t('profile.nsfwContent'),
      value: mature.isOn,
      isLoading: mature.isBusy,
      onValueChange: mature.toggle,
    },
    notifications: {
      when: isSignedIn,
      icon: ['ion', 'notifications'],
      label: t('profile.notificationSettings'),
      onPress: async () => {
        // A failed query becomes null and is treated like any state other than 'askable': the
        // notification settings open, so the press still has an effect.
        const state = await push.getState().catch(() => null);
        if (state === 'askable') dispatch(showPushPrompt());
        else onNotificationsPress();
      },
    },
    referral: {
      page: 'referral/index',
      icon: ['ion', 'person-add'],
      label: t('profile.referral'),
      ...(!isSignedIn && { onPress: openSignInDialog }),
    },
    music: {
      when: isSignedIn && SITE.music,
      page: 'music/index',
      icon: ['ion', 'musical-notes-outline'],
      label: t('common.music'),
    },
    sisterImport: {
      when: isSignedIn && !user.isAnonymous && SITE.importFromSister,
      page: 'account/importFromNuvo',
      icon: ['ion', 'cloud-download-outline'],
      label: t('sisterImport.title', TRANSLATION_OPTIONS_WITH_EDITION_NAMES),
    },
    renvi: {
      when: SITE.renvi,
      image: <Picture source={assistantPicture} contentFit="contain" style={FACE} />,
      label: t('profile.talkToRenvi'),
      isLoading: visit.isSending,
      // The username is needed for the website, so without a user the sign-in dialog opens
      // instead.
      onPress: () => (user ? visit.send(() => openAssistantWebsite(user.username)) : openSignInDialog()),
      trailing: 'open-outline',
    },
    redeemGiftCode: {
      when: IS_WEB && SITE.gifts,
      page: 'redeem',
      icon: ['community', 'gift-outline'],
      label: t('profile.redeemGiftCode'),
    },
    defaultChatSettings: {
      when: isSignedIn,
      page: 'default-chat-settings/index',
      icon: ['ion', 'chatbubble-ellipses-outline'],
      label: t('profile.defaultChatSettings'),
    },
    contentPreferences: {
      when: isSignedIn,
      page: 'account/contentPreferences',
      icon: ['ion', 'options-outline'],
      label: t('profile.contentPreferences'),
      accessory: <SectionGenderBadge />,
      value: hidden ? String(hidden) : undefined,
    },
    language: {
      icon: ['ion', 'language'],
      label: t('profile.languageSettings'),
      value: findLanguageName(i18n.language, SUPPORTED_LANGUAGES),
      onPress: onLanguagePress,
    },
    tnc: { page: 'documents', icon: ['ion', 'document-text-outline'], label: t('profile.tnc') },
    help: { page: 'help', icon: ['community', 'message-question'], label: t('profile.helpCenter') },
    guides: {
      // The local server has no documentation. `docsUrl` is then the URL of the site itself, and the row is hidden.
      when: SITE.docsUrl !== `${SITE_URL}/`,
      icon: ['ion', 'book'],
      label: t('profile.guides'),
      onPress: outside(SITE.docsUrl),
      trailing: 'open-outline',
    },
    roadmap: {
      when: SITE.roadmap,
      page: 'roadmap',
      icon: ['ion', 'rocket-outline'],
      label: t('profile.roadmap'),
    },
    aboutUs: {
      when: SITE.aboutUs || IS_VESK,
      ...(SITE.aboutUs
        ? { page: 'aboutUs/index' }
        : { onPress: outside(`${SITE_URL}/about`), trailing: 'open-outline' as const }),
      icon: ['ion', 'information-circle'],
      label: t('profile.aboutUs'),
    },
    updates: {
      when: !IS_WEB,
      icon: ['community', 'cloud-download'],
      label: t('profile.checkForUpdates'),
      isLoading: updates.isBusy,
      onPress: updates.check,
    },
    logout: {
      when: isSignedIn,
      icon: ['ion', 'log-out'],
      label: t('profile.logoutAccount'),
      destructive: true,
      onPress: logOut,
    },
  });
  // The order of the spreads matters: the press made from `page` comes first, so an entry's own
  // `onPress` overrides it. For a signed-out reader, `referral` therefore opens the sign-in
  // dialog; for a signed-in one it has no `onPress` and goes to `/referral`. `flatMap` with an
  // empty array removes a hidden row without leaving a gap.
  return Object.entries(rows).flatMap(([key, { when = true, page, ...row }]) =>
    when ? [<SettingRow key={key} {...(page && { onPress: () => router.push(addressOf(page)) })} {...row} />] : [],
  );
}

const FACE = { width: 22, height: 30 };

/**
 * Cuts `/index` only at the end, because it names the file and is not part of the address:
 * 'music/index' gives '/music', while 'account/contentPreferences' just gains the slash.
 */
const addressOf = (page: string) => `/${page.replace(/\/index$/, '')}` as Href;
