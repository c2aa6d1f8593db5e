const { prototype } = HTMLTextAreaElement;
const defaultValue = Object.getOwnPropertyDescriptor(prototype, 'defaultValue')!;

// React writes a text area's `defaultValue` at every key, which splits the browser's undo history into single
// characters. This setter skips the write when the field already shows the text.
Object.defineProperty(prototype, 'defaultValue', {
  ...defaultValue,
  set(this: HTMLTextAreaElement, text: string) {
    if (text !== this.value) defaultValue.set!.call(this, text);
  },
});
