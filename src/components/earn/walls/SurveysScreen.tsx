/*
 * Shows the list of surveys once useOfferWallAccess supplies a player id, which is what enables
 * loading. Pressing a row doesn't open the survey: it stores it in `risked`, which shows the risk
 * dialog, and confirming there opens the link. Sorting is applied to the loaded items on render,
 * so changing it needs no new request from this screen.
 */
import { Redirect, Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { api } from '@/helpers/net/api';
import { openLink } from '@/services/openLink';
import type { Survey } from '@/types/earn';
import { useOnPossibleRewardChange } from '../useOnPossibleRewardChange';
import { EarnDisclaimerModal } from './EarnDisclaimerModal';
import { EarnRiskModal } from './EarnRiskModal';
import { OfferWallList } from './OfferWallList';
import { PartnerDisclaimerButton } from './PartnerDisclaimerButton';
import { SortButton } from './SortButton';
import { SurveyRow } from './SurveyRow';
import { SURVEY_SORTS, type SurveySort, sortSurveys } from './surveyRules';
import { useOfferWallAccess } from './useOfferWallAccess';

const idOf = ({ id }: Survey) => id;

/**
 * The check sits outside Surveys so that its hooks, and the request they lead to, don't run on a
 * site without surveys.
 */
export const SurveysScreen = () => (SITE.earn?.surveys ? <Surveys /> : <Redirect href="/" />);

function Surveys() {
  const { t } = useTranslation();
  const { playerId, disclaimer, openDisclaimer } = useOfferWallAccess('surveys');
  const enabled = playerId !== undefined;
  // Without a player the key is the text "undefined", but the list is then disabled too.
  const surveys = usePagedList<Survey>({
    key: `${playerId}`,
    enabled,
    idOf,
    // The first argument is ignored, so each call makes the same request. The total is the
    // server's own count and can differ from the number of items; a response without data gives an
    // empty list and 0.
    async load(_, signal) {
      const { data } = await api.get('cpx/surveys', { signal });
      return { items: data?.surveys ?? [], total: data?.available ?? 0 };
    },
  });
  // The guard is needed because refresh is called directly here, and a possible reward change can
  // also come before access is granted.
  useOnPossibleRewardChange(() => {
    if (!enabled) return;
    void surveys.refresh();
  });
  const [sort, setSort] = useState<SurveySort>('recommended');
  const [risked, setRisked] = useState<Survey | null>(null);
  // setRisked(null) only schedules a render, so `risked` still holds the chosen survey on the next
  // line. A survey without a link just closes the dialog.
  const start = () => {
    setRisked(null);
    if (risked?.href) openLink(risked.href);
  };
  return (
    <BodyContainer>
      <Stack.Screen
        options={{ headerRight: () => <SortButton options={SURVEY_SORTS} value={sort} onSelect={setSort} /> }}
      />
      <OfferWallList
        name="surveys"
        list={surveys}
        items={sortSurveys(surveys.items, sort)}
        idOf={idOf}
        header={
          <>
            <PartnerDisclaimerButton wall="surveys" onPress={openDisclaimer} />
            {Boolean(surveys.total) && <StyledText>{t('surveys.matched', { count: surveys.total })}</StyledText>}
          </>
        }
        waiting={6}
        empty={{ icon: ['community', 'clipboard-text-outline'], text: t('surveys.empty') }}
        renderRow={survey => <SurveyRow survey={survey} onPress={() => setRisked(survey)} />}
      />
      <EarnRiskModal wall="surveys" visible={risked !== null} onClose={() => setRisked(null)} onConfirm={start} />
      <EarnDisclaimerModal {...disclaimer} />
    </BodyContainer>
  );
}
