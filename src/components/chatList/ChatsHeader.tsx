/*
 * Draws what stands above the list of chats: the page title, four shortcut buttons, and a search
 * field with a button for the recycle bin beside it. The shortcuts come from one constant table
 * that supplies their labels, pictures, colours and routes. The search text belongs to the parent
 * and returns to it on each change, so the header itself keeps no state.
 */
import activityIcon from '@assets/activityIcon.png';
import commentsButton from '@assets/commentsButton.png';
import followingButton from '@assets/followingButton.png';
import likedButton from '@assets/likedButton.png';
import savedButton from '@assets/savedButton.png';
import { router } from 'expo-router';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { IconButton } from '@/components/kit/IconButton';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { gradients, palette } from '@/constants/palette';
import { fontSizeToFitEach } from '@/helpers/look/fontSizeToFit';
import { ActivityButton } from './ActivityButton';

/**
 * The name serves as the React key and as the last part of the translation key, so "saved" needs
 * activityScreen.buttons.saved. Routes have no leading slash, as the press handler adds it. The
 * const assertion keeps names and routes as literal types instead of plain strings.
 */
const SHORTCUTS = [
  { name: 'saved', picture: savedButton, colors: gradients.goldToWhite, route: 'chats/saved' },
  { name: 'likes', picture: likedButton, colors: gradients.salmonToWhite, route: 'chats/likes' },
  { name: 'comments', picture: commentsButton, colors: gradients.skyBlueToWhite, route: 'chats/comments' },
  { name: 'following', picture: followingButton, colors: gradients.purpleToWhite, route: 'chats/followings' },
] as const;

interface Props {
  isWide: boolean;
  /**
   * What the field displays. The parent has to feed the typed text back through it, or the field
   * won't follow the typing.
   */
  searched: string;
  onSearch: (text: string) => void;
}

/**
 * Memoised, so renders of the screen that leave all three props the same skip the header. That
 * works only as long as onSearch keeps its identity; an inline function from the parent would
 * defeat it.
 */
export const ChatsHeader = memo(function ChatsHeader({ isWide, searched, onSearch }: Props) {
  const { t } = useTranslation();
  // Translated before the buttons are drawn because the font size depends on all the titles
  // together. The order matches the table, so the title at a given position belongs to the
  // shortcut there, and the non-null assertion below holds.
  const titles = SHORTCUTS.map(({ name }) => t(`activityScreen.buttons.${name}`));
  // Gives one size shared by all four buttons, so a long translation affects the whole row rather
  // than leaving one button with smaller text than its neighbours. Wide and narrow layouts pass
  // different numbers.
  const fontSize = isWide ? fontSizeToFitEach(titles, 10, 15) : fontSizeToFitEach(titles, 9, 13);
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Picture source={activityIcon} style={styles.icon} />
        <LinearGradientText
          accessibilityRole="header"
          text={t('activityScreen.title')}
          fontSize={16}
          fontFamily="Poppins-Bold"
          segments={5}
          colors={gradients.blueToSalmon}
        />
      </View>
      <View style={[styles.shortcuts, isWide && styles.loose]}>
        {SHORTCUTS.map(({ name, picture, colors, route }, at) => (
          <ActivityButton
            key={name}
            title={titles[at]!}
            fontSize={fontSize}
            imageLink={picture}
            gradientColors={colors}
            isDesktop={isWide}
            onPress={() => router.push(`/${route}`)}
          />
        ))}
      </View>
      <View style={styles.search}>
        <SearchField
          label={t('activityScreen.searchPlaceholder')}
          value={searched}
          onChangeText={onSearch}
          style={styles.field}
        />
        <IconButton
          icon="trash-outline"
          label={t('recycleBin.title')}
          onPress={() => router.push('/chats/trash')}
          size={20}
          style={styles.bin}
        />
      </View>
    </View>
  );
});

/**
 * On narrow screens the shortcuts are spread over the full width; the loose style packs them to
 * the left with a wider gap. The search field takes the width that the bin button leaves.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 10 },
  icon: { width: 25, height: 25 },
  shortcuts: { flexDirection: 'row', justifyContent: 'space-between', gap: 6, marginBottom: 14 },
  loose: { justifyContent: 'flex-start', gap: 16 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  bin: { borderWidth: 1, borderColor: palette.whiteAlpha[12], backgroundColor: palette.whiteAlpha[6] },
});
