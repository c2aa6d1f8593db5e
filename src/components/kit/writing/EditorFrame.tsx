/*
 * Lays out a full-page editor: a header with cancel, title, help and save, a tab bar, the
 * scrolling fields of the chosen tab and the dialog that follows a save. The parent owns the
 * chosen tab and the draft; this component only reports presses through `onTab`, `onCancel` and
 * `onSave`. The scroll view is keyed by the tab, so a tab change mounts it anew, which starts the
 * fields at the top and discards local state inside `children`. Anything that must outlive a tab
 * change therefore has to be kept above this component.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Stack } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { openLink } from '@/services/openLink';
import { ActionPill } from '../ActionPill';
import { BodyContainer } from '../BodyContainer';
import { IconButton } from '../IconButton';
import { PressableElement } from '../PressableElement';
import { CustomMarkdown } from '../richText/CustomMarkdown';
import { StyledText } from '../StyledText';
import { EDITOR_TABS_WIDTH, type EditorTab, EditorTabs } from './EditorTabs';
import { SaveProgressDialog } from './SaveProgressDialog';

interface Props<Key extends string> {
  /** Prefix of the editor's translation keys. */
  texts: 'characterEdit' | 'storylineEdit';
  title: string;
  /**
   * The help button is left out if `url` is missing or empty.
   */
  help: { url?: string; label: string };
  tabs: readonly EditorTab<Key>[];
  tab: Key;
  onTab: (key: Key) => void;
  /**
   * Called by the header's cancel button. The swipe-back gesture is disabled, so it can't leave
   * the page without passing through this callback.
   */
  onCancel: () => void;
  onSave: () => void;
  /**
   * Markdown text shown in an alert above the fields on every tab; an empty string shows nothing.
   */
  rejection?: string;
  children: ReactNode;
}

/**
 * True if either layout flag is set. `EditorFrame` uses it to choose the column's width, so fields
 * that call it to place a preview agree with the room they get.
 */
export function useIsPreviewBesideField() {
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  return isDesktopLayout || isWideLayout;
}

export function EditorFrame<Key extends string>({
  texts,
  title,
  help,
  tabs,
  tab,
  onTab,
  onCancel,
  onSave,
  rejection,
  children,
}: Props<Key>) {
  const { t } = useTranslation();
  // Kept in a variable because the header uses the text twice, once to compute the font size and
  // once as the label.
  const cancel = t(`${texts}.cancel`);
  const { bottom } = useSafeAreaInsets();
  const { windowWidth } = useLayoutContext();
  // Width of the header's right-hand buttons, known only after their first layout. Until then it
  // is 0 and the title may take the full window width.
  const [buttonsWidth, setButtonsWidth] = useState(0);
  // The column's padding lies inside its maximum width, so both margins are added: 720 + 2 * 16 =
  // 752 leaves 720 for the fields, the same as the tab bar above them.
  const maxWidth = useIsPreviewBesideField() ? EDITOR_TABS_WIDTH + 2 * MARGIN : MAX_WIDTH;
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          title,
          headerTitleAlign: 'center',
          // A centred title needs equal room on both sides, so the buttons' width is subtracted
          // twice. In a 400 px window with 110 px of buttons, 180 px remain for the title, which
          // may wrap to two lines.
          headerTitle: () => (
            <StyledText
              accessibilityRole="header"
              numberOfLines={2}
              style={[
                styles.title,
                { maxWidth: windowWidth - 2 * buttonsWidth, fontSize: fontSizeToFitLine(title, 18, 18) },
              ]}
            >
              {title}
            </StyledText>
          ),
          headerBackButtonDisplayMode: 'default',
          gestureEnabled: false,
          headerLeft: () => (
            <PressableElement onPress={onCancel} style={styles.cancel}>
              <StyledText size="label" style={[styles.cancelText, { fontSize: fontSizeToFitLine(cancel, 8, 15) }]}>
                {cancel}
              </StyledText>
            </PressableElement>
          ),
          // Measured on each layout, so the title's room is corrected when the help button appears
          // or the save label changes length.
          headerRight: () => (
            <View onLayout={event => setButtonsWidth(event.nativeEvent.layout.width)} style={styles.buttons}>
              {Boolean(help.url) && (
                <IconButton icon="help-circle-outline" label={help.label} onPress={() => openLink(help.url!)} />
              )}
              <ActionPill icon={['ion', 'save-outline']} label={t(`${texts}.save`)} onPress={onSave} />
            </View>
          ),
        }}
      />
      <EditorTabs tabs={tabs} value={tab} onChange={onTab} />
      <ScrollView
        key={tab}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, { maxWidth, paddingBottom: 40 + bottom }]}
      >
        {Boolean(rejection) && (
          <View role="alert" style={styles.rejection}>
            <Ionicons aria-hidden name="alert-circle-outline" size={22} color={palette.red[275]} />
            <View style={styles.reason}>
              <StyledText size="label">{t(`${texts}.rejectedReason`)}</StyledText>
              <CustomMarkdown simple fontSize={14}>
                {rejection}
              </CustomMarkdown>
            </View>
          </View>
        )}
        {children}
      </ScrollView>
      <SaveProgressDialog question={t(`${texts}.cancelUploadConfirm`)} />
    </BodyContainer>
  );
}

/**
 * Used for the column's padding and for its maximum width; a different value in one place would
 * put the fields out of line with the tabs.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  cancel: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', lineHeight: 22, textAlign: 'center' },
  cancelText: { color: palette.red[275] },
  buttons: { flexDirection: 'row', paddingRight: 10 },
  column: { width: '100%', alignSelf: 'center', gap: 24, paddingHorizontal: MARGIN, paddingTop: 20 },
  rejection: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.red[275],
    backgroundColor: palette.redAlpha[10],
  },
  reason: { flex: 1, gap: 4 },
});
