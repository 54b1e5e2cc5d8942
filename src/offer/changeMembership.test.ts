import { changeMembership } from './changeMembership';

test('changes of one membership wait for each other, those of others do not', async () => {
  const begun: string[] = [];
  let fail = () => {};
  const first = changeMembership('M1', () => {
    begun.push('first');
    return new Promise((_resolve, reject) => (fail = () => reject(new Error('declined'))));
  });
  const second = changeMembership('M1', async () => begun.push('second'));
  await changeMembership('M2', async () => begun.push('another'));
  expect(begun).toEqual(['first', 'another']);

  fail();
  await expect(first).rejects.toThrow('declined');
  await second;
  expect(begun).toEqual(['first', 'another', 'second']);
});
