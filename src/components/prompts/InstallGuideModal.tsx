/*
 * Shows a numbered, illustrated guide to putting the site on the home screen, for as long as
 * installGuideVisible is set in the app slice. Each step pairs a translated sentence with a small
 * drawing from browserMocks, and one loop lays the pairs out in order. The closing gesture of the
 * sheet and the button at its end both dispatch the same action, so the store alone decides
 * whether the guide is open.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { hideInstallGuide } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { AppNoticeSheet } from './AppNoticeSheet';
import { AddToHomeRowMock, MenuRowsMock, MoreButtonMock, ViewMoreMock } from './browserMocks';

export function InstallGuideModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(state => state.app.installGuideVisible);
  const { name } = SITE;
  const close = () => dispatch(hideInstallGuide());
  // Order matters, because the printed number is the index plus one: the first pair gets 1 and the
  // fourth gets 4. The sentence is also the React key of its row, so no two steps may have the
  // same text in any language.
  const steps = [
    [t('installGuide.step1'), <MoreButtonMock key="more" />],
    [t('installGuide.step2'), <MenuRowsMock key="menu" label={t('installGuide.share')} />],
    [t('installGuide.step3'), <ViewMoreMock key="view" label={t('installGuide.viewMore')} />],
    [t('installGuide.step4', { name }), <AddToHomeRowMock key="add" label={t('installGuide.addToHomeScreen')} />],
  ] as const;
  return (
    <AppNoticeSheet
      hideHeader
      visible={isVisible}
      onClose={close}
      maxWidth={380}
      icon="phone-portrait-outline"
      title={t('installGuide.title', { name })}
      message={t('installGuide.message')}
    >
      {steps.map(([text, picture], i) => (
        <View key={text} style={styles.step}>
          <Text style={styles.number}>{i + 1}</Text>
          <View style={styles.column}>
            <Text style={styles.text}>{text}</Text>
            <View aria-hidden style={styles.picture}>
              {picture}
            </View>
          </View>
        </View>
      ))}
      <PillButton label={t('installGuide.done')} onPress={close} />
    </AppNoticeSheet>
  );
}

/**
 * The number sits in a 26 px circle whose 1 px border leaves 24 px inside, hence the lineHeight of
 * 24 that centres the digit.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  number: {
    ...TEXT_SIZES[13],
    width: 26,
    height: 26,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.blue[100],
    color: palette.white,
    lineHeight: 24,
    textAlign: 'center',
  },
  column: { flex: 1, gap: 8 },
  text: { ...TEXT_SIZES[15], minHeight: 26, color: palette.white, paddingTop: 2 },
  picture: { padding: 10, borderRadius: 12, backgroundColor: '#ECECF1' },
});
