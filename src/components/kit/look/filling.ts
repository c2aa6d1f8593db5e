/**
 * What shows an amount by its length, and what one drags or switches. Where people choose the colours themselves, the
 * browser's page gives them theirs (`public/index.html`).
 */
export const filling: object = { dataSet: { filling: true } };
export const knob: object = { dataSet: { knob: true } };
