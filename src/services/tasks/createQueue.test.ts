import { createQueue } from './createQueue';

test('changes run one after the other, whatever becomes of those before', async () => {
  const steps: string[] = [];
  const inTurn = createQueue();
  const change = (name: string, failure?: Error) => () =>
    Promise.resolve(steps.push(`${name} begins`)).then(() => {
      steps.push(`${name} ends`);
      if (failure) {
        throw failure;
      }
      return name;
    });
  const failure = new Error('refused');
  const outcomes = await Promise.allSettled([
    inTurn(change('first', failure)),
    inTurn(change('second')),
  ]);
  expect(steps).toEqual(['first begins', 'first ends', 'second begins', 'second ends']);
  expect(outcomes).toEqual([
    { status: 'rejected', reason: failure },
    { status: 'fulfilled', value: 'second' },
  ]);
});
