/*
 * Shows a modal for a request that stopped for lack of credits or at the daily limit, with buttons
 * that lead to ways out. The outer component picks the request from the Redux state and the inner
 * one draws it. Which amounts and buttons appear is decided by balanceInfo, from the request's
 * data, the user and the edition; the code here only translates and lays out the result.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { SITE } from '@/config/platform';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { ModalRequest } from '@/types/requests';
import { AnimatedModal } from '../modal/AnimatedModal';
import { PillButton } from '../PillButton';
import { type BalanceShortfall, balanceInfo } from './balanceInfo';

/**
 * Mounts the content only while the store's current modal is this one, so the hooks of BalanceInfo
 * don't run for other modals.
 */
export function BalanceInfoModal() {
  const modal = useAppSelector(state => state.app.modal);
  return modal && modal.name === 'balance-info' ? <BalanceInfo modal={modal} /> : null;
}

/** Explains that a request failed because the user has too few credits, and offers solutions. */
export function BalanceInfo({ modal }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  // The data is cast without a check. balanceInfo accepts undefined data, and shows no requirement
  // if the estimated cost is not a positive number.
  const info = balanceInfo({ data: modal.data as BalanceShortfall | undefined, chatId: modal._chatId }, user, SITE);
  // The currency name is translated first, because the title, the description and the requirement
  // line insert it into their own texts.
  const type = t(info.isPaid ? 'balanceInfo.arcane' : 'balanceInfo.mana');
  // The daily limit takes precedence over a shortage: title and description change, and
  // balanceInfo then returns no requirement and offers neither topping up nor earning.
  const title = info.limitHit ? t('balanceInfo.dailyLimitTitle') : t('balanceInfo.title', { type });

  // Whether the modal is open is not stored here, so closing depends on the onClose of the request
  // and does nothing without one.
  const close = () => modal.onClose?.();
  // Returns a handler instead of navigating at once, because it is called during rendering. The
  // route is pushed before the modal closes.
  const leaveFor = (route: Href) => () => {
    router.push(route);
    close();
  };
  return (
    <AnimatedModal modal={modal} label={title} style={styles.area}>
      <LinearGradient colors={gradients.salmonToBlue} style={styles.frame}>
        <ScrollView bounces={false} style={styles.card} contentContainerStyle={styles.content}>
          <Picture
            source={CREDIT_CURRENCY_ICONS[info.isPaid ? 'paid' : 'free']}
            accessibilityLabel=""
            contentFit="contain"
            style={styles.coin}
          />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>
            {info.limitHit ? t('balanceInfo.dailyLimitDescription') : t('balanceInfo.description', { type })}
          </Text>
          {info.requirement && (
            <Text style={styles.requirement}>{t('balanceInfo.requiredLine', { ...info.requirement, type })}</Text>
          )}
          <View style={styles.buttons}>
            {info.offersTopUp && (
              <PillButton label={`💰 ${t('balanceInfo.topUpArcane')}`} onPress={leaveFor('/store')} />
            )}
            {info.modelSwitch && (
              <PillButton label={`🔄 ${t(info.modelSwitch.label)}`} onPress={leaveFor(info.modelSwitch.route)} />
            )}
            {info.offersEarning && (
              <PillButton label={`⚡ ${t('balanceInfo.earnFreeMana')}`} onPress={leaveFor('/earn-mana')} />
            )}
            <PillButton quiet label={t('common.close')} onPress={close} />
          </View>
        </ScrollView>
      </LinearGradient>
    </AnimatedModal>
  );
}

/**
 * The card's radius is the frame's 20 less its padding of 2, so the gradient shows as an even
 * border around the corners. The frame may shrink and the card doesn't grow, so a short text gives
 * a small card and a long one scrolls.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  frame: {
    width: 320,
    maxWidth: '100%',
    flexShrink: 1,
    padding: 2,
    borderRadius: 20,
    boxShadow: `0 0 48px ${palette.brandBlueAlpha[50]}`,
  },
  card: { flexGrow: 0, borderRadius: 20 - 2, backgroundColor: palette.navy[750] },
  content: { alignItems: 'center', padding: 20 },
  coin: { width: 64, height: 64, marginBottom: 12 },
  title: { ...TEXT_SIZES[20], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  text: { ...TEXT_STYLES.text, marginTop: 8, textAlign: 'center' },
  requirement: { ...TEXT_SIZES[13], marginTop: 10, color: palette.orange[300], textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 10, marginTop: 20 },
});
