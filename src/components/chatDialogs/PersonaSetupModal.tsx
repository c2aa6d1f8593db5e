/*
 * The dialog in which a player picks and checks a persona before a new chat starts. One setup
 * state from a hook feeds the backdrop, the header, the details, the picker row and the start
 * button, so they all show the same persona. The window's size chooses between three arrangements:
 * picture beside the text, everything stacked over the picture, or details and buttons side by
 * side in a low landscape window. The dialog is left by starting the chat or by giving up, and
 * both ways belong to the setup state.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardDismissArea } from '@/components/kit/keyboard/KeyboardDismissArea';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { START_BUTTON_COLOURS } from '@/components/storyline/StoryStartDialogs';
import { DEFAULT_PLAYER_NAME } from '@/constants/defaultPlayerName';
import { TABLET_BREAKPOINT } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import type { ChatInfo } from '@/types/chat';
import type { ModalRequest } from '@/types/requests';
import { BlurredSceneBackground, PersonaBackdrop } from './persona/PersonaBackdrop';
import { PersonaDetails } from './persona/PersonaDetails';
import { PersonaPickerRow } from './persona/PersonaPickerRow';
import { getCharacterIntroduction } from './persona/personaRules';
import { StoryRoleIntroduction } from './persona/StoryRoleIntroduction';
import { useChatStoryline } from './persona/useChatStoryline';
import { type PersonaSetupState, usePersonaSetup } from './persona/usePersonaSetup';

export function PersonaSetupModal() {
  const modal = useOpenModalRequest('persona-setup');
  return modal && <PersonaSetup modal={modal} />;
}

/**
 * The wide arrangement needs the desktop layout and at least this window width. The two heights
 * below are exclusive limits: a window 680 high is not low yet, one of 679 is.
 */
const WIDE_FROM = 900;
const MAX_HEIGHT_FOR_NAME_FIRST_PX = 680;
const MAX_HEIGHT_FOR_SIDE_BY_SIDE_PX = 480;

function PersonaSetup({ modal }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  const { isDesktopLayout, windowWidth, windowHeight } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const setup = usePersonaSetup(modal);
  // Closing the dialog must delete the new chat, or a chat without messages would stay in the list.
  useAndroidHardwareBack(!setup.isStarting, setup.giveUp);
  // The request's data is the chat itself, so whoever opens this dialog must pass the chat's info.
  const story = useChatStoryline(modal.data as ChatInfo);
  const isWide = isDesktopLayout && windowWidth >= WIDE_FROM;
  const isLow = windowHeight < MAX_HEIGHT_FOR_NAME_FIRST_PX;
  // Three conditions must hold. A window of 800 by 400 is sideways, one of 390 by 844 is too tall,
  // and one of 400 by 450 is low enough but not wider than high, so it stays stacked.
  const isSideways = !isWide && windowHeight < MAX_HEIGHT_FOR_SIDE_BY_SIDE_PX && windowWidth > windowHeight;
  // As long as the name is the default one, the start button shows the plain label instead of
  // addressing the player by name.
  const isNamed = setup.calledName !== DEFAULT_PLAYER_NAME;
  const isTablet = windowWidth >= TABLET_BREAKPOINT;
  // Loading counts as introduced, so the compact story introduction is used until it is known
  // whether the persona has a text of its own.
  const isIntroduced = setup.isLoading || getCharacterIntroduction(setup.persona) !== '';

  const backdrop = <PersonaBackdrop persona={setup.persona} story={story} isWide={isWide} />;
  // Built once and placed at one of two spots below: inside the scrolling column in the wide
  // arrangement, outside it otherwise. While loading the start button is disabled, and while
  // starting it shows that it is busy.
  const foot = (
    <View style={[styles.foot, isSideways ? [styles.equal, styles.beyond] : !isWide && styles.narrow]}>
      <PersonaPickerRow setup={setup} isWide={isWide} />
      <PillButton
        height={54}
        rim={gradients.salmonToBlue}
        fill={START_BUTTON_COLOURS}
        label={isNamed ? t('personaSetup.startAs', { name: setup.calledName }) : t('storylines.startButton')}
        disabled={setup.isLoading}
        busy={setup.isStarting}
        onPress={setup.start}
        labelStyle={styles.startLabel}
      />
    </View>
  );
  // The picture pane takes three quarters of the height but at most half the width: 1400 by 800
  // gives 600, and 1000 by 900 gives 500 instead of 675. Outside the wide arrangement the foot
  // disappears while the keyboard is open, which leaves the room to the field being edited. Taps
  // are still handled then, so a button in the scroll view works without closing the keyboard
  // first. The size is chosen in order, so a tablet width in a window that isn't low wins over the
  // 'aside' form.
  return (
    <ModalFocusTrap label={t('personaSetup.title')} style={[styles.dialog, isWide && styles.beside]}>
      {isWide && <BlurredSceneBackground story={story} />}
      {isWide ? (
        <View style={[styles.pane, { width: Math.min(0.75 * windowHeight, windowWidth / 2) }]}>{backdrop}</View>
      ) : (
        backdrop
      )}
      <View style={[styles.column, { paddingBottom: keyboard || Math.max(bottom, 16) }]}>
        <Header setup={setup} />
        <View style={[styles.body, isSideways && styles.sideways]}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={isSideways && styles.equal}
            contentContainerStyle={[styles.middle, isWide ? styles.middleWide : styles.narrow]}
          >
            <KeyboardDismissArea>
              <StoryRoleIntroduction
                // In a low window the story's title would cover the persona's face.
                story={isLow && isIntroduced && !isWide ? undefined : story}
                isShort={!isWide && (isLow || isIntroduced)}
                size={isTablet && !isLow ? 'large' : isIntroduced && !isWide ? 'aside' : isLow ? 'small' : 'usual'}
              />
              <PersonaDetails setup={setup} isWide={isWide} />
            </KeyboardDismissArea>
            {isWide && foot}
          </ScrollView>
          {!keyboard && !isWide && foot}
        </View>
      </View>
    </ModalFocusTrap>
  );
}

/**
 * Both buttons are locked and dimmed during the start, as the chat must be neither given up nor
 * given another persona halfway.
 */
function Header({ setup: { isStarting, giveUp, openPicker } }: { setup: PersonaSetupState }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const button = [styles.round, isStarting && styles.dim];
  // The header adds the top inset itself, because the dialog covers the whole screen, including
  // the area under the status bar.
  return (
    <View style={[styles.header, { paddingTop: top + 8 }]}>
      <PressableElement label={t('common.cancel')} disabled={isStarting} onPress={giveUp} style={button}>
        <Ionicons name="close" size={24} color={palette.white} />
      </PressableElement>
      <View style={styles.pill}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {t('personaSetup.title')}
        </Text>
      </View>
      <PressableElement
        label={t('personaSetup.switchPersona')}
        disabled={isStarting}
        onPress={openPicker}
        style={button}
      >
        <Ionicons name="people-outline" size={22} color={palette.white} />
      </PressableElement>
    </View>
  );
}

/**
 * A basis of 0 in 'equal' makes the details and the foot share the row evenly, whatever their
 * content, and the minimum width of 0 lets long text shrink on the web. The two masks of 'pane'
 * are intersected, so the picture fades out at its right and its lower edge: it is opaque up to
 * 72% of the width and 82% of the height.
 */
const styles = StyleSheet.create({
  dialog: { ...StyleSheet.absoluteFill, backgroundColor: '#100822', pointerEvents: 'auto' },
  beside: { flexDirection: 'row' },
  column: { flex: 1, gap: 16 },
  body: { flex: 1, gap: 16 },
  sideways: { flexDirection: 'row', alignItems: 'flex-end' },
  equal: { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 0 },
  beyond: { paddingRight: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
  },
  round: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[40],
  },
  place: { width: 44 },
  dim: { opacity: 0.4 },
  pill: {
    flexShrink: 1,
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[40],
  },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
  pane: webStyle({
    maskImage: 'linear-gradient(to right, black 72%, transparent), linear-gradient(to bottom, black 82%, transparent)',
    maskComposite: 'intersect',
  }),
  middle: { flexGrow: 1, justifyContent: 'flex-end' },
  middleWide: {
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 540,
    gap: 28,
    paddingHorizontal: 20,
  },
  foot: { gap: 16 },
  startLabel: { ...TEXT_SIZES[18], fontFamily: 'Poppins-Medium', fontWeight: '500' },
  narrow: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 20 },
});
