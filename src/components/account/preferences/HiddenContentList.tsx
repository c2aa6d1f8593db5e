/*
 * Lists what is hidden in one section, filtered by the search term, and lets the user bring
 * entries back one at a time. Entries are worked out from the settings slice on each render, so a
 * dispatched removal makes its row vanish without any local bookkeeping. Local state holds nothing
 * but the number of rows to show. The videos section also offers a pill that clears the whole
 * watched list after a confirmation.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCategoryTheme } from '@/components/feed/categoryTheme';
import { ActionPill } from '@/components/kit/ActionPill';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import {
  clearAllWatchedHeroVideos,
  removeHiddenCategory,
  removeHiddenStoryline,
  removeHiddenTag,
  unmarkHeroVideoWatched,
} from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { type HiddenContentItem, type HiddenContentSection, searchHiddenContent } from './hiddenContent';
import { PreferenceIconTile, PreferenceRow } from './PreferenceRow';
import { PREFERENCE_SECTIONS } from './preferenceSections';
import { EmptyPreferenceList, ShowMoreFooter } from './ShowMoreFooter';

/**
 * Rows shown at first and added by each press of the footer button. With 23 entries the list shows
 * 10, then 20, then 23, and at a limit of 30 the button is gone.
 */
const STEP = 10;

/**
 * Maps a section to the action that takes an id out of its list. A new hidden-content section
 * needs an entry here, or the dispatch in the row's handler has nothing to call.
 */
const REMOVE = {
  storylines: removeHiddenStoryline,
  categories: removeHiddenCategory,
  tags: removeHiddenTag,
  videos: unmarkHeroVideoWatched,
};

export function HiddenContentList({ section, term }: { section: HiddenContentSection; term: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const setting = useAppSelector(state => state.setting);
  const [limit, setLimit] = useState(STEP);
  // Filtering comes before the cut to the limit, so a search reaches entries beyond the rows
  // currently shown, and the footer's total counts matches.
  const entries = searchHiddenContent(section, setting, t, term);

  const isVideos = section === 'videos';
  const showAgain = async () => {
    if (!(await askConfirmation({ message: t('hiddenContent.unwatchAllConfirm') }))) return;
    // Clears all watched videos, not just those matching the search; the pill's visibility
    // likewise depends on the stored list rather than on the filtered entries.
    dispatch(clearAllWatchedHeroVideos());
    showMessage(t('hiddenContent.allUnwatched'));
  };
  return (
    <View>
      {isVideos && setting.watchedHeroVideos.length > 0 && (
        <View style={styles.all}>
          <ActionPill label={t('hiddenContent.unwatchAll')} icon={['ion', 'eye-outline']} onPress={showAgain} />
        </View>
      )}
      {entries.slice(0, limit).map(entry => (
        <PreferenceRow
          key={entry.id}
          picture={<EntryPicture section={section} entry={entry} />}
          label={entry.label}
          action={t('hiddenContent.unhide')}
          icon={['ion', 'eye-outline']}
          onPress={() => {
            // The raw id is sent, not the label, which may be a translation or carry a leading #.
            dispatch(REMOVE[section](entry.id));
            showMessage(t(isVideos ? 'hiddenContent.unwatched' : 'hiddenContent.removed'));
          }}
        />
      ))}
      {!entries.length && (
        <EmptyPreferenceList term={term}>
          {section === 'storylines' ? <HideHint /> : t(emptyOf(section))}
        </EmptyPreferenceList>
      )}
      <ShowMoreFooter
        shown={Math.min(limit, entries.length)}
        total={entries.length}
        onMore={entries.length > limit ? () => setLimit(limit + STEP) : null}
      />
    </View>
  );
}

/**
 * Translation key of the section's empty text. Storylines do not pass through here, as they show
 * HideHint instead.
 */
const emptyOf = (section: HiddenContentSection) => PREFERENCE_SECTIONS.find(({ key }) => key === section)?.empty ?? '';

/**
 * The icon sits inside the sentence, between two translated halves, and the template strings
 * supply the spaces around it.
 */
function HideHint() {
  const { t } = useTranslation();
  return (
    <Text>
      {`${t('hiddenContent.emptyStorylinesHintPre')} `}
      <MaterialIcons name="more-vert" size={17} color={palette.white} style={styles.dots} />
      {` ${t('hiddenContent.emptyStorylinesHintPost')}`}
    </Text>
  );
}

function EntryPicture({
  section,
  entry: { id, coverUrl },
}: {
  section: HiddenContentSection;
  entry: HiddenContentItem;
}) {
  if (section === 'categories' || section === 'tags') {
    // A category's id is its key, which selects its theme; tags share one icon and colour.
    const { icon, color } = section === 'tags' ? TAG : getCategoryTheme(id);
    return (
      <View style={[styles.disc, { backgroundColor: color }]}>
        <MaterialCommunityIcons aria-hidden name={icon} size={18} color={palette.white} />
      </View>
    );
  }
  const isVideo = section === 'videos';
  // Reached by storylines and videos, whose cover comes from a stored snapshot and may be missing;
  // the tile then takes the cover's place.
  if (!coverUrl) return <PreferenceIconTile icon={['ion', isVideo ? 'play' : 'book-outline']} />;
  return (
    <View style={styles.cover}>
      <Picture source={coverUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
      {isVideo && <Ionicons aria-hidden name="play-circle" size={22} color={palette.white} />}
    </View>
  );
}

const TAG = { icon: 'tag', color: palette.blue[475] } as const;

const styles = StyleSheet.create({
  all: { alignItems: 'flex-end' },
  dots: { backgroundColor: palette.whiteAlpha[12] },
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 99 },
  cover: { width: 40, height: 54, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 8 },
});
