/*
 * Covers the app with a loader while the store's `loading` is set. The value `true` leaves the
 * text to the loader, and an object brings its own message. The request to disable backdrop
 * dismissal is there because the work, not the user, ends the loading.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';

export function LoadingModal() {
  const { t } = useTranslation();
  const loading = useAppSelector(state => state.app.loading);
  // Hides the overlay while a guest is asked to create an account, because it would cover that sheet.
  const isGuestAsked = useAppSelector(state => state.app.bindAccountModalVisible);
  // An object is truthy even when its message is empty, so `{ message: '' }` still shows the
  // overlay.
  if (!loading || isGuestAsked) return null;
  // `true` and an object draw the same elements, so a new message doesn't mount the loader again.
  return (
    <AnimatedModal disableBackdropDismiss label={t('loadingModal.loading')} style={styles.area}>
      <View role="alert" aria-live="polite" style={styles.box}>
        <PobbinLoader size={100} message={loading === true ? undefined : loading.message} />
      </View>
    </AnimatedModal>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 150,
    minHeight: 150,
    padding: 16,
    borderRadius: 20,
    backgroundColor: palette.blackAlpha[50],
    backdropFilter: 'blur(12px)',
  } as ViewStyle,
});
