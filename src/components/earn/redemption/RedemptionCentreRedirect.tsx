import { type Href, Redirect } from 'expo-router';
import { useRouteParams } from '@/components/kit/useRouteParams';

/** Redirects the old URL, used by printed cards, to the page for gift codes. */
export function RedemptionCentreRedirect() {
  const { code, redeem } = useRouteParams<{ code?: string; redeem?: string }>();
  const wanted = code || redeem;
  return <Redirect href={(wanted ? `/redeem?code=${encodeURIComponent(wanted)}` : '/redeem') as Href} />;
}
