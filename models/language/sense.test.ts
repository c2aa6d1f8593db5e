import { likeness, senseOf } from './sense';

it('understands sentences also where its engine starts slowly', async () => {
  const start = WebAssembly.instantiate;
  const slow = jest.spyOn(WebAssembly, 'instantiate').mockImplementation((async (...all: Parameters<typeof start>) => {
    await new Promise(goOn => setTimeout(goOn, 1500));
    return start(...all);
  }) as typeof start);
  const [dog, puppy, tax] = await senseOf(['The dog barks.', 'A puppy is barking.', 'I pay my taxes.']);
  expect(slow).toHaveBeenCalled();
  expect(likeness(dog!, puppy!)).toBeGreaterThan(likeness(dog!, tax!));
  slow.mockRestore();
});
