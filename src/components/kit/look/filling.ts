/**
 * What shows an amount by its length, what one drags or switches, and the face of a button. Where people choose the
 * colours themselves, the browser's page gives them theirs (`public/index.html`).
 */
export const filling: object = { dataSet: { filling: true } };
export const knob: object = { dataSet: { knob: true } };
export const face: object = { dataSet: { face: true } };
