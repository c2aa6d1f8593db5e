type Watch = (node: unknown, changed: (isInView: boolean) => void) => () => void;

const seen: Watch = (_node, changed) => {
  changed(true);
  return () => {};
};

// On phones, lists render only items near the visible area, so every rendered item counts as visible.
export const watchInView = seen;
export const watchMostlyInView = seen;
export const watchNearlyInView = seen;
