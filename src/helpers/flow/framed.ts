/** For a text field that leaves it to what is around it to show the focus; only the browser has a mark of its own. */
export const framed: object = { dataSet: { framed: true } };
