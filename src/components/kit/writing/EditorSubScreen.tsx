/*
 * Frames a page opened from an editor, with its fields above and a fixed foot holding the reset
 * and apply buttons. Until `isReady` is true it shows a spinner, or the error with a retry, and
 * neither the fields nor the foot are mounted. The component holds no edited values: the parent
 * keeps them and acts on `onApply` and `onReset`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '@/constants/palette';
import { BodyContainer } from '../BodyContainer';
import { FormScrollViewContext } from '../form/formScroller';
import { LoadErrorMessage } from '../LoadErrorMessage';
import { PillButton } from '../PillButton';
import { Spinner } from '../Spinner';

interface Props {
  /**
   * Takes precedence over `error`: once it is true, an error no longer hides the fields.
   */
  isReady: boolean;
  error?: unknown;
  /**
   * Called by the retry action of the error message.
   */
  reload: () => void;
  /** Maximum width in pixels of the content. */
  width?: number;
  /**
   * The reset button exists only if this is given; `resetLabel` has no effect without it.
   */
  onReset?: () => void;
  resetLabel?: string;
  onApply: () => void;
  canApply?: boolean;
  /**
   * For content that scrolls by itself, such as a long list. It gets a plain view that fills the
   * height, without the surrounding scroll view and without `FormScrollViewContext`.
   */
  hasOwnScroll?: boolean;
  /**
   * A function, so that the content is built only once `isReady` is true and may rely on loaded
   * data.
   */
  children: () => ReactNode;
}

/** Changes are copied to the story only when the user presses "Apply". */
export function EditorSubScreen({
  isReady,
  error,
  reload,
  width = 900,
  onReset,
  resetLabel,
  onApply,
  canApply = true,
  hasOwnScroll,
  children,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Shared by the content and the foot so that the buttons stay aligned with the fields on wide
  // screens.
  const column = { maxWidth: width };
  // Handed down through `FormScrollViewContext`, which gives nested form fields access to the
  // scroll view that contains them.
  const scroller = useRef<ScrollView>(null);
  return (
    <BodyContainer>
      {isReady ? (
        <>
          {hasOwnScroll ? (
            <View style={[styles.column, column, styles.fill]}>{children()}</View>
          ) : (
            <ScrollView
              ref={scroller}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.column, column, styles.fields]}
            >
              <FormScrollViewContext value={scroller}>{children()}</FormScrollViewContext>
            </ScrollView>
          )}
          <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
            <View style={[styles.column, column, styles.buttons]}>
              {onReset && (
                <PillButton
                  quiet
                  label={resetLabel ?? t('mediaPickerPrompt.reset')}
                  icon={<Ionicons name="refresh" size={18} color={palette.white} />}
                  onPress={onReset}
                />
              )}
              <PillButton
                label={t('mediaPickerPrompt.apply')}
                disabled={!canApply}
                onPress={onApply}
                style={styles.apply}
              />
            </View>
          </View>
        </>
      ) : (
        <View style={styles.waiting}>
          {error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />}
        </View>
      )}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  fill: { flex: 1 },
  column: { width: '100%', alignSelf: 'center', paddingHorizontal: 16 },
  fields: { gap: 20, paddingTop: 20, paddingBottom: 32 },
  foot: { paddingTop: 12, borderTopWidth: 1, borderColor: palette.whiteAlpha[10] },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  apply: { flexGrow: 1 },
});
