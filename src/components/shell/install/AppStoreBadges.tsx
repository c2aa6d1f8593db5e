/*
 * Shows a download button for each app store, with an icon and, unless collapsed, two lines of
 * text. The links come from the environment's configuration and the texts from the translations,
 * both looked up by the store's name.
 */
import apple from '@assets/appleDownload.png';
import google from '@assets/googleDownload.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import envConfig from '@/config/env';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import { NavigationButton } from '../NavigationButton';

/**
 * The names are also keys: `google` selects `envConfig.download.google` and the texts
 * `download.googleTitle` and `download.googleDescription`. `as const` keeps them as literal types
 * for these lookups, and the array's order is the order on screen.
 */
const STORES = [
  { name: 'google', image: google },
  { name: 'apple', image: apple },
] as const;

export function AppStoreBadges({ collapsed }: { collapsed: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.badges}>
      {STORES.map(({ name, image }) => {
        // Without a link the badge is still drawn but disabled, and the check in `onPress` also
        // narrows the type for `openLink`.
        const link = envConfig.download[name];
        // Both texts go into the button's label as well, so it keeps its name when collapsed.
        const caption = t(`download.${name}Title`);
        const title = t(`download.${name}Description`);
        return (
          <NavigationButton
            key={name}
            label={`${caption} ${title}`}
            disabled={!link}
            onPress={() => link && openLink(link)}
            style={[styles.badge, collapsed && styles.collapsed]}
          >
            <Picture source={image} tintColor={palette.white} contentFit="contain" style={styles.image} />
            {!collapsed && (
              <View>
                <Text style={styles.caption}>{caption}</Text>
                <Text style={styles.title}>{title}</Text>
              </View>
            )}
          </NavigationButton>
        );
      })}
    </View>
  );
}

/**
 * `collapsed` follows `badge` in the style list and overrides its horizontal padding, which
 * centres the icon.
 */
const styles = StyleSheet.create({
  badges: { gap: 8 },
  badge: { minHeight: 44, gap: 10, paddingHorizontal: 12, backgroundColor: palette.whiteAlpha[6] },
  collapsed: { justifyContent: 'center', paddingHorizontal: 0 },
  image: { width: 20, height: 20 },
  caption: { ...TEXT_SIZES[10], color: palette.whiteAlpha[60] },
  title: { ...TEXT_SIZES[13], color: palette.white, fontWeight: '600' },
});
