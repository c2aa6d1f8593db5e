/*
 * Offers the turn actions above or beside the composer as a horizontally scrolling toolbar. Which
 * buttons appear depends on whether the player is writing, whether there is text, and what the
 * chat context allows. Opening and closing the field goes through the parent's setWriting, while
 * the other buttons call the composer's send with an action name and either the text or null.
 * Action ids also link the buttons to their highlight, their colour and the tutorial, which
 * scrolls the row to reveal its current step.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { createFadedRowEndsStyle } from '@/components/kit/look/createFadedRowEndsStyle';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
import { palette } from '@/constants/palette';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { useAppSelector } from '@/redux/store';
import { Button } from './Button';
import type { ComposerControls } from './useComposer';

interface Props {
  composer: ComposerControls;
  isWriting: boolean;
  setWriting: (isWriting: boolean) => void;
}

interface Action {
  /** Name of the action. The tutorial uses it to find the button. */
  id: string;
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  /**
   * Left out for an action shown as an icon alone, which then needs an accessibilityLabel to have
   * a spoken name.
   */
  label?: string;
  accessibilityLabel?: string;
  onPress: () => void;
}

export function QuickActions({ composer, isWriting, setWriting }: Props) {
  const { t } = useTranslation();
  const { text, send, cursor, context } = composer;
  // Text left over in a closed composer does not count. With 'hello' and isWriting false, the row
  // offers a plain continue that sends null, so hidden text is not sent unnoticed.
  const hasText = isWriting && text !== '';
  // Missing chat info or settings give false, which hides the button that depends on it.
  const usesNewPrompt = useAppSelector(({ chat }) => chat.chatInfo?.settings?.promptVersion === 2);
  const row = useTutorialScroll();
  // A width of 469 is tight, 470 is not.
  const isTight = useLayoutContext().windowWidth < MIN_WIDTH_FOR_FULL_BUTTONS_PX;
  // These three labels together determine a single font size, so all the buttons shrink alike
  // instead of each fitting its own text.
  const usualLabels = t('chatInput.continue') + t('chatInput.retry') + t('chatInput.erase');
  const tightText = isTight && { fontSize: fontSizeToFitLine(usualLabels, 23, 14) };

  // The field may not be mounted until setWriting has taken effect, so focusing waits 100 ms. If
  // it is still absent then, the optional call does nothing.
  const openField = () => {
    setWriting(true);
    setTimeout(() => cursor.field.current?.focus(), 100);
  };
  // Governs both retry and erase: either flag in the context removes the two together.
  const canGoBack = !context.lastMessageFlagged && !context.honorMode;
  // Open and close share the first slot, so the toggle stays in place when isWriting changes.
  const field: Action = isWriting
    ? {
        id: 'closeComposer',
        icon: 'close',
        accessibilityLabel: t('chatInput.closeTakeTurn'),
        onPress: () => setWriting(false),
      }
    : { id: 'takeTurn', icon: 'pencil', label: t('chatInput.takeATurn'), onPress: openField };

  // Exactly one id is highlighted: takeTurn while the field is closed, improvise once there is
  // text, and continue while the open field is empty.
  const highlightedAction = !isWriting ? 'takeTurn' : hasText ? 'improvise' : 'continue';

  // Array order is display order, and false entries are skipped when rendering. Writing 'hello'
  // after an assistant message, with the new prompt and going back allowed, gives closeComposer,
  // improvise, retry, ooc, erase. With the field closed, the same chat gives takeTurn, continue,
  // retry, erase.
  const actions: (Action | false)[] = [
    field,
    hasText
      ? {
          id: 'improvise',
          icon: 'auto-fix',
          label: t('chatInput.guidedContinue'),
          onPress: () => send(text, 'improvise'),
        }
      : { id: 'continue', icon: 'play', label: t('chatInput.continue'), onPress: () => send(null, 'continue') },
    canGoBack &&
      context.lastMessageRole === 'assistant' && {
        id: 'retry',
        icon: 'refresh',
        label: t(hasText ? 'chatInput.retryWithInstructions' : 'chatInput.retry'),
        // Passes the text as instructions only when the label says so; both depend on hasText and
        // must change together.
        onPress: () => send(hasText ? text : null, 'retry'),
      },
    hasText &&
      usesNewPrompt && {
        id: 'ooc',
        icon: 'account-voice',
        label: t('chatInput.ooc'),
        onPress: () => send(text, 'ooc'),
      },
    canGoBack && {
      id: 'erase',
      icon: 'delete-outline',
      label: t('chatInput.erase'),
      // Sends null even while text is typed, because erasing does not use it.
      onPress: () => send(null, 'erase'),
    },
  ];
  return (
    <ScrollView
      ref={row}
      role="toolbar"
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={styles.ends}
      contentContainerStyle={[styles.row, isTight && styles.tightRow, isWriting && styles.beginsNarrow]}
    >
      {actions.map(
        action =>
          action && (
            <TutorialTarget key={action.id} id={action.id} borderRadius={22} inset={0}>
              <Button
                accessibilityLabel={action.accessibilityLabel}
                icon={
                  <MaterialCommunityIcons
                    name={action.icon}
                    size={isTight ? 15 : 17}
                    color={ACTIONS_CONTINUING_STORY.includes(action.id) ? palette.white : palette.whiteAlpha[75]}
                  />
                }
                onPress={action.onPress}
                style={[
                  styles.other,
                  isTight && action.label && styles.tight,
                  action.id === highlightedAction && styles.first,
                  action.id === 'takeTurn' && styles.takeTurn,
                ]}
                textStyle={[tightText, !ACTIONS_CONTINUING_STORY.includes(action.id) && styles.otherText]}
              >
                {action.label}
              </Button>
            </TutorialTarget>
          ),
      )}
    </ScrollView>
  );
}

const MIN_WIDTH_FOR_FULL_BUTTONS_PX = 470;

/**
 * Ids listed here get a white icon and full-strength text; the others are dimmed. They must match
 * the ids given in QuickActions.
 */
const ACTIONS_CONTINUING_STORY = ['takeTurn', 'continue', 'improvise'];

/**
 * Returns the ref that QuickActions attaches to its ScrollView. The effect runs when the step
 * changes: retry and erase sit towards the end of the row, continue and closeComposer near its
 * start. Other steps, or no active tutorial, leave the scroll position as it is.
 */
function useTutorialScroll() {
  const row = useRef<ScrollView>(null);
  const step = useAppSelector(({ tutorial }) => tutorial.active && CHAT_TUTORIAL_STEPS[tutorial.stepIndex]?.id);
  useEffect(() => {
    if (step === 'retry' || step === 'erase') row.current?.scrollToEnd({ animated: true });
    else if (step === 'continue' || step === 'closeComposer') row.current?.scrollTo({ x: 0, animated: true });
  }, [step]);
  return row;
}

/**
 * Later styles win: a highlighted takeTurn keeps the blue border of first but gets its own grey
 * background. While writing, beginsNarrow sets the left padding to 11 for normal and tight rows
 * alike.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 15 },
  tightRow: { gap: 5, paddingHorizontal: 10 },
  tight: { gap: 4, paddingHorizontal: 9 },
  ends: createFadedRowEndsStyle(10),
  beginsNarrow: { paddingLeft: 11 },
  other: { borderColor: palette.whiteAlpha[12], backgroundColor: palette.transparent },
  otherText: { color: palette.whiteAlpha[75], fontWeight: '500' },
  first: { borderColor: palette.blueAlpha[50], backgroundColor: palette.blueAlpha[10] },
  takeTurn: { backgroundColor: palette.gray[550] },
});
