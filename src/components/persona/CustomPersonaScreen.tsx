/*
 * Lets a signed-in user write the persona for one chat and start the story with it. The form, the
 * loaded story and the actions come from useChatPersona; each field reads its value from that form
 * and reports a partial change back. The assistant hook receives the same persona object and
 * returns which fields to light up and when to preview them. The page is composed from four
 * blocks, which are placed in one or two columns depending on the window width and on whether the
 * assistant's panel is open.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AskRenviButton } from '@/components/assistant/AskRenviButton';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EditInput } from '@/components/kit/form/EditInput';
import { IconButton } from '@/components/kit/IconButton';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PillButton } from '@/components/kit/PillButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { PERSONA_MAX_CHARACTERS } from '@/services/persona/personaForm';
import { PersonaPortrait } from './PersonaPortrait';
import { PersonaSheetEditor } from './PersonaSheetEditor';
import { StoryOverviewCard } from './StoryOverviewCard';
import { useChatPersona } from './useChatPersona';
import { PERSONA_ASSISTANT_SURFACE_ID, usePersonaAssistant } from './usePersonaAssistant';

/**
 * Compared with the whole window first, and then with what remains beside the assistant's panel.
 */
const WIDE_FROM = 900;
const ASSISTANT_PANEL_WIDTH_PX = 400;

export function CustomPersonaScreen() {
  const { t } = useTranslation();
  const { _chatId } = useRouteParams<{ _chatId: string }>();
  // Waits for signInSettled, so a user whose session is still being restored does not see the
  // sign-in prompt flash by.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInPrompt text={t('customPersona.loginRequired')} />;
  // The key remounts the page when the chat changes, so state held by the page and its hooks does
  // not carry over from one chat to another.
  return <PersonaPage key={_chatId} chatId={_chatId} />;
}

/**
 * Holds the form state above the layout branches, so what has been typed survives when a resize
 * moves the fields to another place in the tree.
 */
function PersonaPage({ chatId }: { chatId: string }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isDesktopLayout, windowWidth } = useLayoutContext();
  const isWide = isDesktopLayout && windowWidth >= WIDE_FROM;
  const persona = useChatPersona(chatId);
  const { form, change, story, world, schema, isStarting } = persona;
  // Locks the text inputs while the start request runs.
  const editable = !isStarting;
  const { open, isHere, flash, previewSignal } = usePersonaAssistant(chatId, persona, isWide);
  // Uses a single column while the assistant's panel leaves too little space for two.
  const isNarrowed = isWide && isHere && windowWidth - ASSISTANT_PANEL_WIDTH_PX < WIDE_FROM;
  // At a width of 1200 the open panel leaves 800, under 900, so the columns collapse into one. At
  // 1300 it leaves exactly 900 and both columns stay.
  const hasColumns = isWide && !isNarrowed;

  // Portrait, name and summary. The portrait is limited in width only in a single column, since
  // the left column is already narrow. The summary is cut to its maximum in the change handler as
  // well as by maxLength, so the form holds no longer text whatever the input reports.
  const who = (
    <>
      <PersonaPortrait
        cover={form.cover}
        name={form.name}
        isLit={Boolean(flash.cover)}
        onChange={cover => change({ cover })}
        style={!hasColumns && styles.portrait}
      />
      <EditInput
        title={t('customPersona.name')}
        required
        isLit={flash.name}
        value={form.name}
        onChangeText={name => change({ name })}
        inputProps={{ editable, maxLength: PERSONA_MAX_CHARACTERS.name, placeholder: t('customPersona.namePh') }}
      />
      <EditInput
        title={t('customPersona.summary')}
        tooltip={t('customPersona.summaryTip')}
        isLit={flash.summary}
        value={form.summary}
        onChangeText={summary => change({ summary: summary.slice(0, PERSONA_MAX_CHARACTERS.summary) })}
        inputProps={{
          editable,
          multiline: true,
          maxLength: PERSONA_MAX_CHARACTERS.summary,
          placeholder: t('customPersona.summaryPh'),
        }}
        minHeight={72}
      />
    </>
  );
  const invitation = (
    <AskRenviButton
      surface={PERSONA_ASSISTANT_SURFACE_ID}
      title={t('customPersona.renviTitle')}
      description={t('customPersona.renviDesc')}
      onPress={open}
    />
  );
  // Stays empty until both the story and its world have loaded, because the card needs the two
  // together.
  const about = story && world && <StoryOverviewCard story={story} world={world} name={form.name} />;
  // The long fields and the start button. The sheet editor appears only when the story defines
  // stats, so without a schema its inventory, skills and notes are absent too. The button's label
  // uses the trimmed name, and a name of spaces only falls back to the word for "you".
  const details = (
    <>
      <EditInput
        title={t('customPersona.description')}
        tooltip={t('customPersona.descriptionTip')}
        isLit={flash.description}
        previewSignal={previewSignal.description}
        value={form.description}
        onChangeText={description => change({ description })}
        inputProps={{ editable, multiline: true, placeholder: t('customPersona.descriptionPh') }}
        minHeight={hasColumns ? 200 : 140}
        showTokenCount
        previewable
        userTagHelper
      />
      {schema.length > 0 && (
        <PersonaSheetEditor
          statSchema={schema}
          sheets={form.sheets}
          onChange={sheets => change({ sheets })}
          disabled={isStarting}
          highlight={flash.sheets}
        />
      )}
      <EditInput
        title={t('customPersona.scenario')}
        tooltip={`${t('customPersona.scenarioTip')} ${t('customPersona.scenarioOptional')}`}
        isLit={flash.scenario}
        previewSignal={previewSignal.scenario}
        value={form.scenario}
        onChangeText={scenario => change({ scenario })}
        inputProps={{ editable, multiline: true, placeholder: t('customPersona.scenarioPh') }}
        minHeight={hasColumns ? 160 : 120}
        showTokenCount
        previewable
        userTagHelper
      />
      <PillButton
        height={54}
        label={t('customPersona.start', { name: form.name.trim() || t('customPersona.you') })}
        disabled={!persona.canStart}
        busy={isStarting}
        onPress={persona.start}
      />
    </>
  );
  // Branches on isWide rather than hasColumns. Opening the panel then changes only styles and
  // keeps the inputs mounted, whereas crossing the wide limit rebuilds them in another order. The
  // right padding keeps the content clear of the panel. A load error appears above the fields
  // without replacing them.
  return (
    <BodyContainer style={isWide && isHere && { paddingRight: ASSISTANT_PANEL_WIDTH_PX }}>
      <Header title={world?.title} onBack={persona.leave} onAsk={open} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, hasColumns && styles.wide, { paddingBottom: 32 + bottom }]}
      >
        {persona.error !== null && <ListLoadError error={persona.error} retry={persona.reload} />}
        {isWide ? (
          <View style={hasColumns ? styles.columns : styles.fields}>
            <View style={[styles.fields, hasColumns && styles.left]}>
              {who}
              {invitation}
              {about}
            </View>
            <View style={[styles.fields, hasColumns && styles.right]}>{details}</View>
          </View>
        ) : (
          <View style={styles.fields}>
            {invitation}
            {about}
            {who}
            {details}
          </View>
        )}
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Pads itself by the top safe-area inset plus 6, and keeps both lines of text to one row each so
 * that a long story title cannot make the bar grow. The second line is left out until the title is
 * known.
 */
function Header({ title, onBack, onAsk }: { title?: string; onBack: () => void; onAsk: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 6 }]}>
      <IconButton icon="chevron-back" label={t('common.back')} onPress={onBack} />
      <View style={styles.words}>
        <StyledText accessibilityRole="header" aria-level={1} numberOfLines={1} size="title">
          {t('customPersona.title')}
        </StyledText>
        {Boolean(title) && (
          <StyledText numberOfLines={1} size="note">
            {t('customPersona.forStory', { title })}
          </StyledText>
        )}
      </View>
      <AskRenviButton compact surface={PERSONA_ASSISTANT_SURFACE_ID} onPress={onAsk} />
    </View>
  );
}

/**
 * With columns at their widest, 1180 less 56 of padding, 320 for the left and a gap of 32 leaves
 * 772 for the right. The right column's zero minWidth lets it shrink below the width of its
 * content.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingBottom: 6,
    borderBottomWidth: 1,
    borderColor: palette.whiteAlpha[8],
  },
  words: { flex: 1 },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingHorizontal: 16, paddingTop: 18 },
  wide: { maxWidth: 1180, paddingHorizontal: 28, paddingTop: 24 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 32 },
  fields: { gap: 22 },
  left: { width: 320 },
  right: { flex: 1, minWidth: 0 },
  portrait: { width: '66%', maxWidth: 280, alignSelf: 'center' },
});
