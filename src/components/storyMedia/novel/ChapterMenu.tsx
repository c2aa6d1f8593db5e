/*
 * Lists the chapters of a visual novel in a dialog over the current screen, marks the playing and
 * the completed ones, and offers sharing. It holds no state of its own: a press reports the
 * chapter's index, and the parent decides what plays and when the menu disappears. The parent
 * mounts it only while it is open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { useEscapeKey } from '@/components/kit/keyboard/useEscapeKey';
import { Backdrop } from '@/components/kit/modal/Backdrop';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { shareVisualNovel } from '@/services/message/media/visualNovel';
import type { VisualNovelBook } from '@/types/visualNovel';

interface Props {
  /**
   * Only needed for sharing, together with the book.
   */
  id: string;
  book: VisualNovelBook;
  /**
   * Indexes count from 0 like those of the list; the order is irrelevant because they are only
   * searched.
   */
  completed: readonly number[];
  /** Index of the chapter that plays; null if none does. */
  current: number | null;
  /**
   * Receives the index, not the displayed number: the row labelled 2 reports 1. The menu doesn't
   * call onClose after a selection, so the receiver has to close it, as play does in
   * NovelTitleOrPlayback.
   */
  onSelect: (chapter: number) => void;
  /**
   * Called from three places: the Escape key, a press on the backdrop and the close button.
   */
  onClose: () => void;
}

export function ChapterMenu({ id, book, completed, current, onSelect, onClose }: Props) {
  const { t } = useTranslation();
  // Can be enabled permanently because the component exists only while the menu is open;
  // unmounting it ends the key handling.
  useEscapeKey(true, onClose);
  // The backdrop and the box are siblings, with the box drawn later and therefore on top. A press
  // inside the box doesn't count as a press on the backdrop and leaves the menu open. A book
  // without a chapter list gives an empty menu.
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Backdrop onPress={onClose} style={[StyleSheet.absoluteFill, styles.veil]} />
      <ModalFocusTrap label={t('visualNovel.chapters')} style={styles.box}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('visualNovel.chapters')}
          </Text>
          <IconButton
            icon="share-social-outline"
            label={t('visualNovel.shareVisualNovel')}
            onPress={() => shareVisualNovel(id, book)}
            size={21}
          />
          <IconButton icon="close" label={t('common.close')} onPress={onClose} size={23} />
        </View>
        <ScrollView>
          {(book.visualNovels ?? []).map(({ _id }, index) => (
            <PressableElement
              key={_id}
              onPress={() => onSelect(index)}
              accessibilityState={{ selected: index === current }}
              style={[styles.row, index === current && styles.current]}
            >
              <Text style={styles.chapter}>{`${t('visualNovel.chapter')} ${index + 1}`}</Text>
              {index === current && <Text style={styles.playing}>{t('visualNovel.playing')}</Text>}
              {completed.includes(index) && (
                <Ionicons aria-hidden name="checkmark-circle" size={20} color={palette.green[475]} />
              )}
            </PressableElement>
          ))}
        </ScrollView>
      </ModalFocusTrap>
    </View>
  );
}

/**
 * The layer's zIndex lifts the menu above its siblings. The box grows with its rows up to 70% of
 * the height; after that the rows scroll, while the header stays in place because it lies outside
 * the scroll view. The flexible title and chapter labels push the icons and marks to the right
 * edge.
 */
const styles = StyleSheet.create({
  layer: { zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: palette.blackAlpha[60], cursor: 'auto' },
  box: {
    width: '85%',
    maxWidth: 380,
    maxHeight: '70%',
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[900],
  },
  header: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 20, paddingRight: 8 },
  title: { ...TEXT_SIZES[18], flex: 1, color: palette.white, fontWeight: 'bold' },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  current: { backgroundColor: palette.whiteAlpha[8] },
  chapter: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
  playing: { ...TEXT_SIZES[13], color: palette.pink[250], fontWeight: '600' },
});
