/*
 * Provides the controls and texts around the hero: buttons that open the gallery or the loadout, a
 * description of the selected entry, and a picker for appearances. Which panel is open is not
 * stored here; it is derived from isGalleryVisible and galleryMode in the page state, and the
 * buttons change it through updateState. The picker likewise only reports the chosen entry and
 * gets the selection back as an id. One panel can be open at a time, since both share the same two
 * state fields.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import type { DetailKind, DetailPageState, HeroGalleryEntry } from '@/types/detailPage';
import type { MediaEntry } from '@/types/media';

/**
 * The counts decide which buttons appear: a count of 0 removes its button. hiddenCount only adds a
 * second figure to the gallery button, so it is not shown when galleryCount is 0.
 */
interface TogglesProps {
  galleryCount: number;
  loadoutCount: number;
  hiddenCount?: number;
  state: DetailPageState;
  updateState: (change: Partial<DetailPageState>) => void;
}

export function MediaPanelToggles({ galleryCount, loadoutCount, hiddenCount = 0, state, updateState }: TogglesProps) {
  const { t } = useTranslation();
  const open = getOpenMediaPanel(state);
  // Pressing the open panel's button closes it but leaves galleryMode as it was. Pressing the
  // other button switches directly: with 'media' open, the loadout button sets galleryMode to
  // 'loadout' and the gallery stays visible.
  const toggle = (panel: 'media' | 'loadout') => () =>
    updateState(open === panel ? { isGalleryVisible: false } : { isGalleryVisible: true, galleryMode: panel });
  // With 12 entries and 3 hidden ones this is the text "12, 3"; with none hidden it is just the
  // number 12.
  const figures = hiddenCount > 0 ? `${galleryCount}, ${hiddenCount}` : galleryCount;
  const match =
    hiddenCount > 0
      ? `${t('common.images')}: ${figures} ${t('characters.hiddenMedia')}`
      : `${figures} ${t('common.images')}`;
  // This label carries the counts for screen readers, which is why the icons and figures inside
  // the gallery button are aria-hidden. Without that they could be announced twice.
  const galleryLabel =
    open === 'media' ? `${t('common.hideGallery')}, ${figures}` : `${t('common.showGallery')}, ${match}`;
  return (
    <View style={styles.toggles}>
      {loadoutCount > 0 && (
        <Toggle
          isOpen={open === 'loadout'}
          label={`${t(open === 'loadout' ? 'loadout.hide' : 'loadout.show')}, ${loadoutCount}`}
          onPress={toggle('loadout')}
        >
          <MaterialCommunityIcons name="hanger" size={17} color={palette.white} />
          <Text style={styles.count}>{loadoutCount}</Text>
        </Toggle>
      )}
      {galleryCount > 0 && (
        <Toggle isOpen={open === 'media'} label={galleryLabel} onPress={toggle('media')}>
          <MaterialIcons aria-hidden name="collections" size={17} color={palette.white} />
          <Text aria-hidden style={styles.count}>
            {galleryCount}
          </Text>
          {hiddenCount > 0 && (
            <>
              <Ionicons aria-hidden name="eye-off" size={15} color={palette.whiteAlpha[70]} />
              <Text aria-hidden style={styles.count}>
                {hiddenCount}
              </Text>
            </>
          )}
        </Toggle>
      )}
    </View>
  );
}

/**
 * Gives null when the gallery is closed, whatever mode was used last. An open gallery without a
 * mode counts as 'media', so callers need to compare only with 'media', 'loadout' and null.
 */
export const getOpenMediaPanel = ({ isGalleryVisible, galleryMode = 'media' }: DetailPageState) =>
  isGalleryVisible ? galleryMode : null;

const Toggle = (props: { isOpen: boolean; label: string; onPress: () => void; children: ReactNode }) => (
  <PressableElement
    label={props.label}
    accessibilityState={{ expanded: props.isOpen }}
    hitSlop={6}
    onPress={props.onPress}
    style={[styles.toggle, props.isOpen && styles.openToggle]}
  >
    {props.children}
  </PressableElement>
);

/**
 * Accepts a missing entry: both the kind line and the words are then empty, and nothing is
 * rendered instead of an empty box.
 */
export function MediaDescription({ entry, kind }: { entry?: HeroGalleryEntry | null; kind: DetailKind }) {
  const { t } = useTranslation();
  const { compositionType = '', type } = entry ?? {};
  // Maps composition types to translation keys. A foreground picture has its own name on
  // storylines, and a type that is not listed here gives no label.
  const kinds: Record<string, string> = {
    background: 'media.background',
    illustration: 'media.illustration',
    foreground: kind === 'storyline' ? 'media.coverArt' : 'media.foreground',
  };
  // flatMap drops the keys that do not apply, so the separator never stands alone. An illustration
  // of type video gives two labels joined by a dot; a plain picture of unknown composition gives
  // an empty list.
  const line = [kinds[compositionType], type === 'video' && 'media.videoLabel'].flatMap(key => (key ? t(key) : []));
  const words = getLocalisedField(entry, 'description');
  if (!line.length && !words) return null;
  return (
    <View style={styles.description}>
      {line.length > 0 && <Text style={styles.kind}>{line.join(' · ')}</Text>}
      {Boolean(words) && <Text style={styles.words}>{words}</Text>}
    </View>
  );
}

/**
 * defaultId marks the entry with the star, selectedId the one with the coloured border; they are
 * independent and may be the same entry.
 */
interface LoadoutProps {
  entries: readonly MediaEntry[];
  defaultId?: string;
  selectedId?: string;
  onSelect: (entry: MediaEntry) => void;
}

/**
 * Without a defaultId the first entry gets the star. An empty list is accepted too, as the
 * optional access then leaves defaultId undefined.
 */
export function AppearancePicker({ entries, defaultId = entries[0]?._id, selectedId, onSelect }: LoadoutProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.loadout}>
      <View style={styles.hint}>
        <MaterialCommunityIcons name="hanger" size={15} color={palette.whiteAlpha[70]} />
        <Text style={[styles.words, styles.hintText]}>{t('loadout.publicHint')}</Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.outfits}>
        {entries.map(entry => {
          // Serves as both the caption and the accessible label; an entry without a description
          // gets a general label instead. The caption is cut at three lines until its entry is
          // selected, then shown in full.
          const words = getLocalisedField(entry, 'description');
          return (
            <PressableElement
              key={entry._id}
              label={words || t('loadout.appearance')}
              accessibilityState={{ selected: entry._id === selectedId }}
              onPress={() => onSelect(entry)}
              style={styles.outfit}
            >
              <View style={[styles.thumbnail, entry._id === selectedId && styles.selected]}>
                <Picture source={entry.url} contentFit="cover" style={StyleSheet.absoluteFill} />
                {entry._id === defaultId && (
                  <View style={styles.star}>
                    <Ionicons name="star" size={12} color={palette.white} />
                  </View>
                )}
              </View>
              <Text numberOfLines={entry._id === selectedId ? undefined : 3} style={styles.words}>
                {words}
              </Text>
            </PressableElement>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Thumbnails have a transparent border of the same width as the selected one, so selecting an
 * entry changes a colour and does not shift the layout.
 */
const styles = StyleSheet.create({
  toggles: { flexDirection: 'row', gap: 6 },
  toggle: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 11,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.blackAlpha[40],
  },
  openToggle: { borderColor: palette.blue[100], backgroundColor: palette.brandBlueAlpha[50] },
  count: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  description: {
    gap: 4,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  kind: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  words: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  loadout: { gap: 10, marginBottom: 12 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hintText: { flex: 1 },
  outfits: { gap: 10 },
  outfit: { width: 110, gap: 6 },
  thumbnail: {
    width: 110,
    aspectRatio: 9 / 16,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: palette.transparent,
    backgroundColor: palette.navy[425],
  },
  selected: { borderColor: palette.blue[100] },
  star: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.goldenrod,
  },
});
