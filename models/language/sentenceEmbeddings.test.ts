import { embeddingSimilarity, embedSentences } from './sentenceEmbeddings';

it('sentence embeddings work even if the WebAssembly engine starts slowly', async () => {
  const start = WebAssembly.instantiate;
  const slow = jest.spyOn(WebAssembly, 'instantiate').mockImplementation((async (...all: Parameters<typeof start>) => {
    await new Promise(goOn => setTimeout(goOn, 1500));
    return start(...all);
  }) as typeof start);
  const [dog, puppy, tax] = await embedSentences(['The dog barks.', 'A puppy is barking.', 'I pay my taxes.']);
  expect(slow).toHaveBeenCalled();
  expect(embeddingSimilarity(dog!, puppy!)).toBeGreaterThan(embeddingSimilarity(dog!, tax!));
  slow.mockRestore();
});
