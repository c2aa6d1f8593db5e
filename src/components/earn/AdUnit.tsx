interface AdUnitProps {
  type: 'banner';
  size: 'BANNER' | 'MEDIUM_RECTANGLE';
}

/** One ad, in editions that show any. There is no service yet that would send one. */
export function AdUnit(_props: AdUnitProps) {
  return null;
}
