import { type Href, Redirect } from 'expo-router';
import { useRouteParams } from '@/components/kit/useRouteParams';

/** The address that cards and older links carry: it leads to the page for gift codes, with the code if there is one. */
export function RedemptionCentreRedirect() {
  const { code, redeem } = useRouteParams<{ code?: string; redeem?: string }>();
  const wanted = code || redeem;
  return <Redirect href={(wanted ? `/redeem?code=${encodeURIComponent(wanted)}` : '/redeem') as Href} />;
}
