/*
 * Offers ways to add a picture: a grid of actions supplied by the caller and a row of recently
 * added images loaded from the server. The request supplies both the row and the total count that
 * an action may put in its subtitle. The actions don't depend on it, so they can be used while it
 * is loading and after it has failed. Choices are only reported through callbacks; nothing here
 * calls `onClose` after one, so the caller decides when to hide the dialog.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import type { MediaRecord } from '@/types/media';
import { Picture } from '../../Picture';
import { PressableElement } from '../../PressableElement';
import { ReusableModal } from '../../ReusableModal';
import { Skeleton } from '../../Skeleton';
import { StyledText } from '../../StyledText';
import { useServerRecord } from '../../useServerRecord';

interface AddMediaAction {
  key: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  /**
   * The function form receives the total number of images on the server, which is 0 until the
   * request succeeds, so its text must also make sense for 0.
   */
  subtitle: string | ((count: number) => string);
  onPress: () => void;
  /**
   * Changes only the colours; the order of the actions is that of the array.
   */
  primary?: boolean;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  title?: string;
  /** Name of the place where the picture will be used. */
  targetLabel?: string;
  actions: readonly AddMediaAction[];
  onSelectRecent: (picture: MediaRecord) => void;
  /**
   * The "view all" link is shown only if this is given.
   */
  onViewAll?: () => void;
}

/**
 * All fields are optional, so an incomplete reply ends up as an empty row and a count of 0.
 */
interface Recent {
  media?: MediaRecord[];
  pagination?: { totalCount?: number };
}

/**
 * Sets the page size of the request as well as the number of placeholders, so the row keeps its
 * shape when the pictures arrive. The 24% width in the styles is chosen to suit four; change them
 * together.
 */
const SHOWN = 4;

/**
 * Mounts the content only while visible, so the hook that loads the images doesn't run for a
 * closed dialog, and local state doesn't carry over from one opening to the next.
 */
export const AddMediaModal = ({ visible, ...props }: Props) => (visible ? <AddMedia {...props} /> : null);

function AddMedia({ onClose, title, targetLabel, actions, onSelectRecent, onViewAll }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const { value, isLoading, error } = useServerRecord({
    key: 'recent',
    // Passes the signal on, so the request can be aborted when its result is no longer wanted.
    load: async signal =>
      (await api.get<Recent>('/media', { params: { limit: SHOWN, page: 1, type: 'image' }, signal })).data,
  });
  // A failure is only logged. The user sees the same text as for an empty list, and the actions
  // above stay usable. The effect keeps the message from being repeated on each render.
  useEffect(() => {
    if (error) console.error('Failed to load recent images:', error);
  }, [error]);
  // Images without a URL can't be shown, so the row may hold fewer than were loaded. If one of
  // four has none, three appear while `count` still reports the server's total.
  const recent = (value?.media ?? []).filter(({ url }) => url);
  // The total across all pages, not the length of the row: it can be 57 while four pictures are
  // shown.
  const count = value?.pagination?.totalCount ?? 0;
  return (
    <ReusableModal visible autoHeight title={title || t('media.addMediaTitle')} onClose={onClose} maxWidth={560}>
      <View style={styles.body}>
        {targetLabel !== undefined && (
          <View style={styles.target}>
            <StyledText size="note">{t('media.addingTo')}</StyledText>
            <Text style={styles.chip}>{targetLabel}</Text>
          </View>
        )}
        <View style={styles.actions}>
          {actions.map(({ key, icon, title, subtitle, onPress, primary }) => {
            // Worked out on each render, so a subtitle with a number is updated once the count
            // arrives.
            const words = typeof subtitle === 'function' ? subtitle(count) : subtitle;
            return (
              <PressableElement key={key} onPress={onPress} style={[styles.action, primary && styles.primary]}>
                <View style={[styles.icon, primary && styles.primaryIcon]}>
                  <Ionicons aria-hidden name={icon} size={20} color={palette.white} />
                </View>
                <StyledText size="label">{title}</StyledText>
                <StyledText numberOfLines={2} size="note">
                  {words}
                </StyledText>
              </PressableElement>
            );
          })}
        </View>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('media.recentImages')}
          </Text>
          {onViewAll && (
            <PressableElement onPress={onViewAll} style={styles.all}>
              <Text style={styles.allText}>{t('media.viewAll')}</Text>
            </PressableElement>
          )}
        </View>
        {isLoading || recent.length ? (
          <View style={styles.row}>
            {isLoading
              ? Array.from({ length: SHOWN }, (_, i) => <Skeleton key={i} style={styles.picture} />)
              : recent.map((picture, i) => (
                  <PressableElement
                    key={picture._id}
                    label={picture.description || `${t('media.recentImages')} ${i + 1}`}
                    onPress={() => onSelectRecent(picture)}
                    style={styles.picture}
                  >
                    <Picture
                      source={{ uri: picture.thumbnailUrl ?? picture.url }}
                      contentFit="cover"
                      contentPosition="top"
                      style={StyleSheet.absoluteFill}
                    />
                  </PressableElement>
                ))}
          </View>
        ) : (
          <Text style={styles.none}>{t('media.noRecentImages')}</Text>
        )}
      </View>
    </ReusableModal>
  );
}

/**
 * Actions start at 45% of the width, so two fit in a row and a third wraps; growing then fills the
 * row, and a last odd one spans it. Recent pictures share their row equally but stop at 24%, so
 * one or two of them stay small squares and don't stretch.
 */
const styles = StyleSheet.create({
  body: { gap: 14, padding: 16, paddingBottom: 24 },
  target: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chip: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: palette.blueAlpha[20],
    color: palette.white,
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  action: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: 4,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
  primary: { borderColor: palette.blue[100], backgroundColor: palette.brandBlueAlpha[20] },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 4,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[10],
  },
  primaryIcon: { backgroundColor: palette.brandBlueAlpha[50] },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
  all: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  allText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  row: { flexDirection: 'row', gap: 8 },
  picture: { flex: 1, maxWidth: '24%', aspectRatio: 1, overflow: 'hidden', borderRadius: 12 },
  none: { ...TEXT_SIZES[14], paddingVertical: 12, color: palette.blueGray[200], textAlign: 'center' },
});
