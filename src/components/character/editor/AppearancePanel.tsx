/*
 * Previews one appearance of a character and edits it in the draft. The parent decides what is
 * shown: a media entry brings the settings card, the cover brings an explanatory card, and with no
 * picture at all a placeholder appears. Edits are written straight to the draft identified by
 * place, and the new values come back through props, so no copy is held here. There is no separate
 * save step in this panel.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { EditInput } from '@/components/kit/form/EditInput';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { updateMediaEntry } from '@/helpers/media/mediaEntries';
import type { DraftKey } from '@/redux/editSlice';
import { askConfirmation } from '@/services/dialogs';
import { changeDraft } from '@/services/recordDrafts';
import { changeDraftMedia } from '@/services/writing/draftMedia';
import type { MediaEntry } from '@/types/media';

/**
 * AppearancesScreen leaves look undefined whenever isCover is true, so the cover card and the
 * settings card don't appear together. coverUrl may be given in either case, as it is also the
 * fallback picture.
 */
interface Props {
  place: DraftKey<'character'>;
  look?: MediaEntry;
  coverUrl?: string;
  isCover: boolean;
  isDefault: boolean;
}

export function AppearancePanel({ place, look, coverUrl, isCover, isDefault }: Props) {
  const { t } = useTranslation();
  const { isWideLayout, isDesktopLayout, windowHeight } = useLayoutContext();
  // The height follows the window up to a cap, and the frame derives its width from it at 9:16.
  // With a window height of 800 this gives 496 on wide layouts, so a width of 279, and 400 on
  // narrow ones. At 1000 both caps apply: 560 and 480.
  const height =
    isWideLayout || isDesktopLayout ? Math.min(0.62 * windowHeight, 560) : Math.min(0.5 * windowHeight, 480);
  // A stored address wins over the local file of a picked image, and the cover comes last. An
  // entry with neither of the first two therefore shows the cover picture.
  const url = look?.url ?? look?.asset?.uri ?? coverUrl;
  return (
    <View style={styles.panel}>
      <View style={[styles.frame, { height }]}>
        {url ? (
          <Picture source={url} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.empty}>
            <GlyphIcon glyph={['community', 'hanger']} size={40} color={palette.blue[100]} />
            <StyledText style={styles.centred}>{t('loadout.noAppearanceYet')}</StyledText>
          </View>
        )}
        {look?.hidden && (
          <View style={styles.hidden}>
            <Ionicons aria-hidden name="eye-off" size={18} color={palette.white} />
          </View>
        )}
      </View>
      {isCover && (
        <View style={styles.card}>
          <View style={styles.line}>
            <StyledText size="label">{t('loadout.coverLabel')}</StyledText>
            <StyledText size="label" style={styles.fixed}>
              {t('loadout.defaultSet')}
            </StyledText>
          </View>
          <StyledText size="note">{t('loadout.coverNoteNoDefault')}</StyledText>
        </View>
      )}
      {look && <Settings place={place} look={look} isDefault={isDefault} />}
    </View>
  );
}

/**
 * Edits a single entry, found by its _id in the draft's media list. Other groups in that list are
 * left as they are.
 */
function Settings({ place, look, isDefault }: { place: Props['place']; look: MediaEntry; isDefault: boolean }) {
  const { t } = useTranslation();
  const { _id, hidden, description } = look;
  // The change is expressed as a function of the media list, not computed from the list seen at
  // render, and touches just the fields passed in. The visibility button and the description input
  // both go through it.
  const change = (changes: Partial<MediaEntry>) =>
    changeDraftMedia(place, media => updateMediaEntry(media, _id, changes));
  // The old default is always taken out first and put back with this id when switching on. With
  // default a, switching on b leaves b; switching b off leaves a record without the field, not one
  // holding undefined. Since one field holds the id, a character can't have two defaults.
  const makeDefault = (isOn: boolean) =>
    changeDraft(place, ({ _defaultAppearanceMediaId: _before, ...record }) =>
      isOn ? { ...record, _defaultAppearanceMediaId: _id } : record,
    );
  // Nothing changes until the question is confirmed; any falsy answer leaves the draft untouched.
  async function remove() {
    const message = t('loadout.deleteAppearanceMessage');
    if (!(await askConfirmation({ message, confirmText: t('common.delete') }))) return;
    changeDraftMedia(place, media => media.filter(one => one._id !== _id));
    // The default must go along with its entry. A leftover id would point at nothing, and
    // AppearancesScreen, which offers the cover just while no default is set, would keep the cover
    // hidden.
    if (isDefault) makeDefault(false);
  }
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <ActionPill
          icon={['ion', isDefault ? 'star' : 'star-outline']}
          iconColor={isDefault ? palette.goldenrod : palette.white}
          label={t(isDefault ? 'loadout.defaultSet' : 'loadout.setAsDefault')}
          onPress={() => makeDefault(!isDefault)}
        />
        <ActionPill
          icon={['ion', hidden ? 'eye-off' : 'eye-outline']}
          label={t(hidden ? 'loadout.hiddenLabel' : 'loadout.visibleLabel')}
          onPress={() => change({ hidden: !hidden })}
        />
        <IconButton
          icon="trash-outline"
          color={palette.red[275]}
          label={t('common.delete')}
          onPress={() => void remove()}
          style={styles.delete}
        />
      </View>
      <EditInput
        title={t('loadout.appearanceDescription')}
        value={description}
        onChangeText={description => change({ description })}
        inputProps={{ multiline: true, placeholder: t('loadout.appearanceDescriptionPlaceholder') }}
        minHeight={72}
      />
    </View>
  );
}

/**
 * The frame clips the absolutely filled picture to its rounded corners and anchors the hidden
 * marker. In the button row the automatic left margin pushes delete to the far end, away from the
 * two toggles.
 */
const styles = StyleSheet.create({
  panel: { gap: 14 },
  frame: {
    alignSelf: 'center',
    aspectRatio: 9 / 16,
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  centred: { textAlign: 'center' },
  hidden: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  card: { gap: 14, padding: 14, borderRadius: 16, backgroundColor: palette.whiteAlpha[6] },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  fixed: { color: palette.goldenrod },
  delete: { marginLeft: 'auto' },
});
