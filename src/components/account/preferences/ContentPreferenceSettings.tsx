/*
 * Builds the settings section of the content preferences: audience chips, a button that opens the
 * dialog for hidden categories and tags, a reset of seen stories, and a block that clears hidden
 * content. The store decides whether that last block appears, while two local flags track the open
 * dialog and a running reset. Both resets are asynchronous, and clearing waits for the user's
 * confirmation before it touches the store.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { clearAllHidden, clearAllWatchedHeroVideos } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { resetSeenStories } from '@/services/feeds/resetSeenStories';
import type { Glyph } from '@/types/glyph';
import { AudienceGenderSelector } from './AudienceGenderSelector';
import { ManageHiddenTagsModal } from './ManageHiddenTagsModal';

export function ContentPreferenceSettings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The four lengths are added up and compared with zero inside the selector, so the component
  // receives a boolean. Going from 3 hidden tags to 2 leaves it true and causes no render here;
  // removing the last entry of the four lists makes it false, and the block disappears.
  const hidesAnything = useAppSelector(
    ({ setting }) =>
      setting.hiddenStorylineIds.length +
        setting.hiddenTags.length +
        setting.hiddenCategories.length +
        setting.watchedHeroVideos.length >
      0,
  );
  const [isChoosing, setChoosing] = useState(false);
  // Disables the reset pill and changes its label, so the reset cannot be started a second time
  // from here while it runs.
  const [isResetting, setResetting] = useState(false);

  const resetSeen = async () => {
    // The busy flag is raised through the callback rather than before the call, so the pill does
    // not read as resetting until resetSeenStories reports agreement.
    await resetSeenStories({ onAgreed: () => setResetting(true) });
    // Runs after the awaited call whether or not onAgreed was called; if it was not, the flag is
    // already false and nothing changes.
    setResetting(false);
  };
  const showAll = async () => {
    // Declining ends here, before either dispatch, so the store keeps its lists and no message
    // appears.
    if (!(await askConfirmation({ message: t('hiddenContent.clearAllConfirm') }))) return;
    dispatch(clearAllHidden());
    // Watched hero videos have an action of their own and count towards hidesAnything, so both
    // dispatches belong to clearing everything.
    dispatch(clearAllWatchedHeroVideos());
    showMessage(t('hiddenContent.cleared'));
  };
  return (
    <View style={styles.body}>
      <AudienceGenderSelector />
      <PressableElement onPress={() => setChoosing(true)} style={styles.button}>
        <Ionicons aria-hidden name="options-outline" size={20} color={palette.white} />
        <Text style={styles.buttonText}>{t('contentPreferences.manageCatTags')}</Text>
        <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
      </PressableElement>
      <Block
        icon={['ion', 'compass-outline']}
        title={t('contentPreferences.discovery')}
        text={t('contentPreferences.resetSeenDesc')}
      >
        <ActionPill
          icon={['ion', 'refresh']}
          label={t(isResetting ? 'contentPreferences.resetting' : 'contentPreferences.resetSeen')}
          disabled={isResetting}
          onPress={resetSeen}
        />
      </Block>
      {hidesAnything && (
        <Block
          icon={['ion', 'eye-off-outline']}
          title={t('contentPreferences.hiddenContent')}
          text={t('hiddenContent.subtitle')}
        >
          <ActionPill icon={['ion', 'eye-outline']} label={t('hiddenContent.clearAll')} onPress={showAll} />
        </Block>
      )}
      <ManageHiddenTagsModal visible={isChoosing} onClose={() => setChoosing(false)} />
    </View>
  );
}

/**
 * Framed section with an icon and title on one line, a text below and its action underneath. The
 * row style around the children keeps a pill at its own width instead of stretching it across the
 * block.
 */
const Block = ({
  icon,
  title,
  text,
  children,
}: {
  icon: Glyph;
  title: string;
  text: string;
  children: React.ReactNode;
}) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <GlyphIcon glyph={icon} size={20} color={palette.blue[100]} />
      <Text style={styles.title}>{title}</Text>
    </View>
    <StyledText>{text}</StyledText>
    <View style={styles.action}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 16 },
  button: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  buttonText: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
  block: {
    gap: 8,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[4],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  action: { flexDirection: 'row' },
});
