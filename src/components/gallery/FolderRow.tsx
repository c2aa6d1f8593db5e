/*
 * Draws a folder as a row of the gallery and supplies the parts that other folder views share.
 * `FolderNameAndDetails` draws the icon, the name and the default badge, and `FolderRow` adds the
 * description, the facts and a menu as its surroundings. The name comes from
 * `getFolderDisplayName` throughout, so that rows, menus and pickers call a folder the same.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { MenuButton } from '@/components/kit/menu/MenuButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { timeAgo } from '@/helpers/text/dates';
import type { Gallery } from '@/types/media';

interface Props {
  gallery: Gallery;
  onPress: () => void;
  /** Edits the folder; missing while the user picks media. */
  onEdit?: () => void;
  /**
   * Reachable only through the menu, which needs `onEdit`, so passing this alone shows nothing.
   */
  onDelete?: () => void;
}

/**
 * The menu stands beside the pressable part and not within it, so that pressing the menu doesn't
 * open the folder. For the default folder the delete entry gets no action, even if `onDelete` is
 * given.
 */
export function FolderRow({ gallery, onPress, onEdit, onDelete }: Props) {
  const { t } = useTranslation();
  // A folder without a count is shown as having 0 items.
  const { description, updatedAt, mediaCount = 0, isDefault } = gallery;
  // Joins the number of items and the time of the last change with a dot. Filtering out empty
  // parts keeps the dot from standing alone when there is no time to show.
  const facts = [t('gallery.itemsCount', { count: mediaCount }), timeAgo(updatedAt)].filter(Boolean).join(' · ');
  return (
    <View style={styles.row}>
      <PressableElement onPress={onPress} style={styles.folder}>
        <FolderNameAndDetails gallery={gallery}>
          {Boolean(description) && <StyledText numberOfLines={2}>{description}</StyledText>}
          <Text style={styles.facts}>{facts}</Text>
        </FolderNameAndDetails>
      </PressableElement>
      {onEdit && (
        <MenuButton
          name={getFolderDisplayName(gallery)}
          entries={[
            { value: onEdit, translationKey: 'gallery.editAlbum', icon: 'pencil' },
            {
              value: isDefault ? undefined : onDelete,
              translationKey: 'gallery.deleteAlbum',
              icon: 'trash',
              color: palette.pink[250],
            },
          ]}
        />
      )}
    </View>
  );
}

/**
 * An empty display name also falls back to `name`, which `??` would not do.
 */
export const getFolderDisplayName = ({ displayName, name }: Pick<Gallery, 'displayName' | 'name'>) =>
  displayName || name;

/**
 * Returns the icon and the words side by side without a container, so the parent has to lay out
 * its children in a row and set the gap between them. The children appear under the name, in the
 * same column.
 */
export function FolderNameAndDetails({ gallery, children }: { gallery: Gallery; children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.sign}>
        <Ionicons aria-hidden name="folder" size={22} color={palette.blue[100]} />
      </View>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text numberOfLines={2} style={styles.name}>
            {getFolderDisplayName(gallery)}
          </Text>
          {gallery.isDefault && <Text style={styles.badge}>{t('gallery.default')}</Text>}
        </View>
        {children}
      </View>
    </>
  );
}

/**
 * `minWidth: 0` on the folder and its words lets them become narrower than their text, so that a
 * long name wraps or is cut off instead of pushing the menu out of the row. `flexShrink` on the
 * name leaves room for the badge in the same way.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[6],
  },
  folder: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  sign: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blueAlpha[15],
  },
  words: { flex: 1, minWidth: 0, gap: 3 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  badge: {
    ...TEXT_SIZES[12],
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.blueAlpha[20],
    color: palette.white,
  },
  facts: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
});
