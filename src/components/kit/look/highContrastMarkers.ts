/**
 * The high-contrast mode of Windows removes backgrounds, so `public/index.html` gives these elements system colours.
 */
export const highContrastFillProps: object = { dataSet: { filling: true } };
export const highContrastKnobProps: object = { dataSet: { knob: true } };
export const highContrastButtonProps: object = { dataSet: { face: true } };
