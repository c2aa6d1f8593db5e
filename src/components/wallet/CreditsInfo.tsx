/*
 * Shows the wallet card: free and paid balances side by side, a credit transfer button, a row of
 * shortcuts and a dialog about negative balances. The user comes from the Redux store, and both
 * balance sections share one callback that opens the dialog. Parts of the card depend on
 * configuration: the earn shortcut needs `SITE.earn`, the help button needs a help page address,
 * and the crystal picture is left out when `IS_VESK` is set.
 */
import crystals from '@assets/ArcaneMana.png';
import earn from '@assets/ProfileGem.png';
import history from '@assets/ProfilePurchaseUsage.png';
import shop from '@assets/ProfileStore.png';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useOpenCreditStore } from '@/components/kit/credit/useOpenCreditStore';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { IS_VESK, SITE } from '@/config/platform';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { openLink } from '@/services/openLink';
import { CreditSection } from './CreditSection';
import { NegativeBalanceDialog } from './NegativeBalanceDialog';
import { SisterCreditTransferButton } from './transfer/SisterCreditTransferButton';
import { WalletCard } from './WalletCard';

export function CreditsInfo() {
  const { t } = useTranslation();
  // May be absent when nobody is signed in, so the balances below are read with `?.` and can reach
  // the sections as undefined.
  const user = useAppSelector(state => state.auth.user);
  const openStore = useOpenCreditStore();
  // One flag is enough for both sections, since the dialog isn't told which balance was pressed.
  const [isExplained, setExplained] = useState(false);
  const explain = () => setExplained(true);
  // Returns a handler instead of navigating, so that a button can bind its page during render.
  // With a user, `openHistory('reservation')` leads to `/history/reservation` on press; without
  // one, the press opens the sign-in dialog.
  const openHistory = (name: 'reservation' | 'transaction') => () =>
    user ? router.push(`/history/${name}`) : void openSignInDialog();
  return (
    <WalletCard>
      {HELP_PAGE_URLS.credits && (
        <IconButton
          icon="help-circle-outline"
          label={t('a11y.learnAboutCredits')}
          onPress={() => openLink(HELP_PAGE_URLS.credits!)}
          style={styles.help}
        />
      )}
      <View style={styles.row}>
        <CreditSection credit="free" balance={user?.availableFreeBalance} onNegativePress={explain} />
        <CreditSection credit="paid" balance={user?.availablePaidBalance} onNegativePress={explain} />
        {!IS_VESK && <Picture source={crystals} contentFit="contain" style={styles.crystals} />}
      </View>
      {/* Half a card is too narrow for its words. */}
      <SisterCreditTransferButton />
      <View style={styles.actions}>
        {SITE.earn && (
          <ActionButton
            label={t('profile.earnFreeMana')}
            icon={<Sign of={earn} />}
            onPress={() => router.push('/earn-mana')}
          />
        )}
        <ActionButton label={t('profile.velmoraStore')} icon={<Sign of={shop} />} onPress={openStore} />
        <ActionButton
          label={t('profile.creditRefund')}
          icon={<MaterialCommunityIcons aria-hidden name="credit-card-refund-outline" size={25} color={REFUND} />}
          onPress={openHistory('reservation')}
        />
        <ActionButton
          label={t('profile.creditHistory')}
          icon={<Sign of={history} />}
          onPress={openHistory('transaction')}
        />
      </View>
      <NegativeBalanceDialog visible={isExplained} onClose={() => setExplained(false)} />
    </WalletCard>
  );
}

/**
 * Can stand below the component that reads it, because the component body runs only after the
 * whole module has been evaluated.
 */
const REFUND = palette.purple[300];

/**
 * `of` is a number because React Native represents a bundled image as a numeric asset id.
 */
const Sign = ({ of }: { of: number }) => <Picture source={of} contentFit="contain" style={styles.sign} />;

/**
 * The label is both the visible text and the accessible name, so an icon passed in needs no
 * description of its own.
 */
function ActionButton({ label, icon, onPress }: { label: string; icon: ReactNode; onPress: () => void }) {
  const { isDesktopLayout } = useLayoutContext();
  return (
    <PressableElement label={label} onPress={onPress} style={[styles.action, isDesktopLayout && styles.low]}>
      {icon}
      <Text style={styles.label}>{label}</Text>
    </PressableElement>
  );
}

/**
 * `crystals` is centred over the gap between the two sections: `left: '50%'` places its left edge
 * in the middle, and the margin of -15 moves it back by half of its width of 30. It ignores
 * pointer events so that presses reach the sections beneath. `flex: 1` on `action` shares the row
 * equally, whether three or four buttons are shown.
 */
const styles = StyleSheet.create({
  help: { position: 'absolute', top: 2, right: 2, zIndex: 1 },
  row: { flexDirection: 'row', flexGrow: 1, gap: 10 },
  crystals: {
    position: 'absolute',
    top: '10%',
    left: '50%',
    width: 30,
    height: '80%',
    marginLeft: -15,
    pointerEvents: 'none',
  },
  actions: { flexDirection: 'row', gap: 6 },
  action: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 4,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  low: { minHeight: 56 },
  sign: { width: 25, height: 25 },
  label: { ...TEXT_SIZES[12], color: palette.white, textAlign: 'center' },
});
