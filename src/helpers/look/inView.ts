type Watch = (node: unknown, changed: (isInView: boolean) => void) => () => void;

const seen: Watch = (_node, changed) => {
  changed(true);
  return () => {};
};

// On the phone a list draws only what is near; whatever is drawn counts as seen.
export const watchInView = seen;
export const watchMostlyInView = seen;
export const watchNearView = seen;
