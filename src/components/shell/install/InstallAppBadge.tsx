/*
 * Offers to install the site as an app, in the sidebar or as a larger card. `useInstallApp` says
 * whether and how installing is possible, and the settings state says whether the user has closed
 * the badge; it is drawn only if both allow it. Pressing the row starts `promptInstall`, and
 * pressing the cross stores the dismissal, which removes the badge on the next render.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setInstallBadgeDismissed } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { NavigationButton } from '../NavigationButton';
import { useInstallApp } from './useInstallApp';

interface Props {
  /**
   * Selects the colours, text sizes and icon size; the structure is the same for both.
   */
  variant?: 'sidebar' | 'card';
  /**
   * Leaves only the icon, without the cross, so a collapsed badge can't be dismissed.
   */
  collapsed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Once the user has closed the badge, it isn't shown again on this device. */
export function InstallAppBadge({ variant = 'sidebar', collapsed = false, style }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const dismissed = useAppSelector(state => state.setting.installBadgeDismissed);
  const { mode, promptInstall } = useInstallApp();
  // Must stay below the hooks, because React needs them to be called in the same order on each
  // render.
  if (!mode || dismissed) return null;

  const look = looks[variant];
  const caption = t('download.installCaption', { name: SITE.name });
  // The `ios` mode has a title of its own; any other mode shares the general one.
  const title = t(mode === 'ios' ? 'download.installIosTitle' : 'download.installTitle');
  // The cross is placed beside the main button and not inside it, so that closing the badge
  // doesn't also start the installation. The main button's label holds both texts and therefore
  // still names it when they are hidden.
  return (
    <View style={style}>
      <NavigationButton
        label={`${caption} ${title}`}
        onPress={promptInstall}
        style={[styles.row, look.row, collapsed && styles.collapsed]}
      >
        <Ionicons name="download-outline" size={variant === 'card' ? 26 : 20} color={palette.white} />
        {!collapsed && (
          <View style={styles.texts}>
            <Text numberOfLines={1} style={look.caption}>
              {caption}
            </Text>
            <Text numberOfLines={1} style={look.title}>
              {title}
            </Text>
          </View>
        )}
      </NavigationButton>
      {!collapsed && (
        <PressableElement
          label={t('download.installDismiss')}
          hitSlop={8}
          onPress={() => dispatch(setInstallBadgeDismissed(true))}
          style={styles.close}
        >
          <Ionicons name="close" size={14} color={palette.whiteAlpha[50]} />
        </PressableElement>
      )}
    </View>
  );
}

/**
 * Both variants must define `row`, `caption` and `title`, since the component reads these from
 * whichever one it picks.
 */
const looks = {
  sidebar: StyleSheet.create({
    row: { borderRadius: 10, backgroundColor: palette.whiteAlpha[6], borderColor: palette.whiteAlpha[10] },
    caption: { color: palette.whiteAlpha[50], fontSize: 9 },
    title: { ...TEXT_SIZES[12], color: palette.white, fontWeight: '600' },
  }),
  card: StyleSheet.create({
    row: {
      padding: 16,
      borderRadius: 16,
      backgroundColor: palette.deepNavyAlpha[75],
      borderColor: palette.brandBlueAlpha[35],
    },
    caption: { color: palette.tintedWhiteAlpha[70], fontSize: 10 },
    title: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
  }),
};

/**
 * The cross takes 26 px at the right edge, a 14 px icon with 6 px of padding on both sides. The
 * row's 12 px of padding and the 14 px beside the texts add up to the same 26, so long texts end
 * before it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, gap: 10, paddingHorizontal: 12, paddingVertical: 8, borderWidth: 1 },
  collapsed: { justifyContent: 'center', paddingHorizontal: 0 },
  texts: { flexShrink: 1, paddingRight: 14 },
  close: { position: 'absolute', top: 0, right: 0, padding: 6 },
});
