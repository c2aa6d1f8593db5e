/*
 * Shows the offers and the user's progress as two lists under one header with tabs. Choosing an
 * offer opens its details, continuing from there leads to a risk warning, and confirming that
 * records the offer as begun and opens its link. Both lists wait for a player id from
 * `useOfferWallAccess`, are refreshed together when rewards may have changed, and are matched with
 * each other by `offerID`.
 */
import { Redirect, Stack } from 'expo-router';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { SITE } from '@/config/platform';
import { api } from '@/helpers/net/api';
import { openLink } from '@/services/openLink';
import type { Offer, OfferProgress } from '@/types/earn';
import { useOnPossibleRewardChange } from '../useOnPossibleRewardChange';
import { EarnDisclaimerModal } from './EarnDisclaimerModal';
import { EarnRiskModal } from './EarnRiskModal';
import { OfferDetailModal } from './OfferDetailModal';
import { OfferRow } from './OfferRow';
import { OfferSupportCard } from './OfferSupportCard';
import { OfferWallList } from './OfferWallList';
import { createStartedOffer, type DeviceFilter, filterAndSortOffers, OFFER_SORTS, type OfferSort } from './offerRules';
import { PartnerDisclaimerButton } from './PartnerDisclaimerButton';
import { ProgressRow } from './ProgressRow';
import { SortButton } from './SortButton';
import { useOfferWallAccess } from './useOfferWallAccess';

/** Phones can't open a sheet while another one is closing. */
const SHEET_GAP_MS = 80;
/**
 * Serves both kinds of item, so an offer and its progress can be compared directly.
 */
const idOf = ({ offerID }: Offer | OfferProgress) => offerID;

/**
 * The check is made outside `Offers` so that none of its hooks run, and nothing is requested, on a
 * site without offers.
 */
export const OffersScreen = () => (SITE.earn?.offers ? <Offers /> : <Redirect href="/" />);

function Offers() {
  const { t } = useTranslation();
  const { playerId, disclaimer, openDisclaimer } = useOfferWallAccess('offers');
  // While the id is undefined the list keys read "undefined", which does no harm because the lists
  // are disabled then.
  const enabled = playerId !== undefined;
  const offers = usePagedList<Offer>({
    key: `${playerId}`,
    enabled,
    idOf,
    // The first argument is ignored, and an answer without `offers` counts as an empty list.
    load: async (_, signal) => ({ items: (await api.get('torox/offers', { signal })).data?.offers ?? [] }),
  });
  const progress = usePagedList<OfferProgress>({
    key: `${playerId}`,
    enabled,
    idOf,
    load: async (_, signal) => ({ items: (await api.get('torox/progress', { signal })).data?.progress ?? [] }),
  });
  // The two refreshes run side by side, and neither is waited for.
  useOnPossibleRewardChange(() => {
    if (!enabled) return;
    void offers.refresh();
    void progress.refresh();
  });

  // Tab, device and order are held here rather than in the lists, so the filter and the order
  // survive a change of tab.
  const [tab, setTab] = useState<'offers' | 'progress'>('offers');
  const [device, setDevice] = useState<DeviceFilter>('android');
  const [sort, setSort] = useState<OfferSort>('recommended');
  // Filters and sorts what is already loaded, without a new request.
  const shown = useMemo(() => filterAndSortOffers(offers.items, device, sort), [offers.items, device, sort]);

  const [selected, setSelected] = useState<Offer | null>(null);
  const [risked, setRisked] = useState<Offer | null>(null);
  const gap = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen during the gap cancels the warning that is still due.
  useEffect(() => () => clearTimeout(gap.current), []);
  // Closes the details and opens the warning 80 ms later. The timer keeps the offer in its
  // closure, as `selected` has been cleared by the time it fires. Clearing an earlier timer leaves
  // at most one pending.
  const askAboutRisk = (offer: Offer) => {
    setSelected(null);
    clearTimeout(gap.current);
    gap.current = setTimeout(() => setRisked(offer), SHEET_GAP_MS);
  };
  // Adds the offer to the progress list at once, without waiting for the server. One that is
  // already listed is not added again, as that would give two rows the same key and raise the
  // count in the tab title. Without a link, only the warning closes.
  const start = (offer: Offer) => {
    setRisked(null);
    if (!offer.link) return;
    progress.setItems(known =>
      known.some(one => idOf(one) === idOf(offer)) ? known : [createStartedOffer(offer), ...known],
    );
    openLink(offer.link);
  };

  const progressOf = (offer: Offer) => progress.items.find(one => idOf(one) === idOf(offer));
  // Searches all loaded offers rather than `shown`, so a begun offer is found even when the device
  // filter hides it.
  const offerOf = (begun: OfferProgress) => offers.items.find(one => idOf(one) === idOf(begun));
  // Details need the full offer. If it is no longer among the loaded ones, the link stored with
  // the progress opens directly, and without a link the press does nothing.
  const openBegun = (begun: OfferProgress) => {
    const offer = offerOf(begun);
    if (offer) setSelected(offer);
    else if (begun.link) openLink(begun.link);
  };
  // Zero is left out of the tab title, while 3 adds " (3)".
  const count = progress.items.length;
  const devices: [DeviceFilter, string][] = [
    ['all', t('offers.catAll')],
    ['ios', 'iOS'],
    ['android', 'Android'],
    ['desktop', t('offers.devDesktop')],
  ];
  // Both lists get this header, but the device filter appears only above the offers and the
  // support card only above the progress.
  const header = (
    <>
      <PartnerDisclaimerButton wall="offers" onPress={openDisclaimer} />
      <TabTitles
        tabs={[
          { key: 'offers', title: t('offers.catOffers') },
          { key: 'progress', title: t('offers.tabInProgress') + (count ? ` (${count})` : '') },
        ]}
        value={tab}
        onChange={setTab}
        width={150}
      />
      {tab === 'offers' ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View role="radiogroup" aria-label={t('offers.filters')} style={styles.chips}>
            {devices.map(([key, text]) => (
              <OptionButton
                key={key}
                text={text}
                accessibilityRole="radio"
                accessibilityState={{ checked: key === device }}
                isChosen={key === device}
                onPress={() => setDevice(key)}
              />
            ))}
          </View>
        </ScrollView>
      ) : (
        <OfferSupportCard />
      )}
    </>
  );
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          // The order affects only the offers, so the button is hidden on the other tab.
          headerRight: () => tab === 'offers' && <SortButton options={OFFER_SORTS} value={sort} onSelect={setSort} />,
        }}
      />
      {tab === 'offers' ? (
        <OfferWallList
          name="offers"
          list={offers}
          items={shown}
          idOf={idOf}
          header={header}
          waiting={6}
          empty={{ icon: ['community', 'gamepad-variant-outline'], text: t('offers.empty') }}
          renderRow={offer => <OfferRow offer={offer} onPress={() => setSelected(offer)} />}
        />
      ) : (
        <OfferWallList
          name="progress"
          list={progress}
          idOf={idOf}
          header={header}
          waiting={3}
          empty={{ icon: ['community', 'progress-clock'], text: t('offers.progressEmpty') }}
          renderRow={begun => <ProgressRow progress={begun} offer={offerOf(begun)} onPress={() => openBegun(begun)} />}
        />
      )}
      {selected && (
        <OfferDetailModal
          offer={selected}
          progress={progressOf(selected)}
          onClose={() => setSelected(null)}
          onStart={() => askAboutRisk(selected)}
        />
      )}
      <EarnRiskModal
        wall="offers"
        visible={risked !== null}
        onClose={() => setRisked(null)}
        onConfirm={() => risked && start(risked)}
      />
      <EarnDisclaimerModal {...disclaimer} />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', gap: 8 } });
