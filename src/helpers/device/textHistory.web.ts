const { prototype } = HTMLTextAreaElement;
const defaultValue = Object.getOwnPropertyDescriptor(prototype, 'defaultValue')!;

// React writes what is typed into a text area's markup at every key. That splits the browser's undo history into single
// letters; what the field shows already needs no writing.
Object.defineProperty(prototype, 'defaultValue', {
  ...defaultValue,
  set(this: HTMLTextAreaElement, text: string) {
    if (text !== this.value) defaultValue.set!.call(this, text);
  },
});
