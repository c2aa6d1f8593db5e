/**
 * Marks elements whose meaning depends on their background colour: progress bars, sliders, switches and buttons. In the
 * high-contrast mode of Windows, which removes backgrounds, `public/index.html` gives them system colours.
 */
export const highContrastFillProps: object = { dataSet: { filling: true } };
export const highContrastKnobProps: object = { dataSet: { knob: true } };
export const highContrastButtonProps: object = { dataSet: { face: true } };
