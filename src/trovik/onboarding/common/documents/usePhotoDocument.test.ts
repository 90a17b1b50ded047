import {act, renderHook} from '@testing-library/react-native';
import {RETAILERS} from '~sandbox/bank/numbers';
import {answer, calls} from '~sandbox/host/answers';
import {resetTrovik} from '~sandbox/roots/trovik';
import {answerNext} from '~sandbox/testing/network';
import {isLoaderOn, popup} from '~sandbox/testing/shown';
import {uploadShopDocumentFile} from './uploadRequests';
import {usePhotoDocument} from './usePhotoDocument';

beforeEach(resetTrovik);

const reply = {fileRequestId: 'F1', shopPhotoResponseModel: {}};

/** The path of each photo is the name of its list. */
async function photograph(taken: ('outside' | 'inside')[], removalClears?: boolean) {
  const sent = answerNext({meta: {status: 0}, data: reply});
  const {result} = renderHook(() =>
    usePhotoDocument({
      lists: {
        outside: {fewest: 1, most: 1, tooMany: 'One outside.'},
        inside: {fewest: 1, most: 2, tooMany: 'Two inside.'},
      },
      tooFew: 'Both sides.',
      customerId: RETAILERS.atShop,
      fileNameMiddle: '_SHOP_',
      upload: file => uploadShopDocumentFile(file, 'A&1', 'false'),
      removalClears,
    }),
  );
  for (const list of taken) {
    answer('device.camera', {uri: list});
    await act(() => result.current.take(list));
  }
  await act(() => result.current.upload());
  return {result, sent};
}

test.each<[Parameters<typeof photograph>[0], string | undefined, string[]]>([
  [['inside', 'inside'], 'Both sides.', []],
  [['inside', 'outside'], undefined, ['["outside","inside"]']],
  [['outside', 'outside', 'inside'], 'One outside.', ['["outside","inside"]']],
])('each list has its own limits and its place in the PDF: %j', async (taken, told, pdfs) => {
  await photograph(taken);
  const converted = calls.filter(({name}) => name.endsWith('convertPicturesToPdf')).map(({args}) => args[0]);
  expect([popup()?.message2, converted]).toEqual([told, pdfs]);
});

test.each([false, true])("a shop's upload needs no registration; a removal clears it: %s", async clears => {
  const {result, sent} = await photograph(['outside', 'inside'], clears);
  expect(sent).toMatchObject([
    {
      url: expect.stringContaining(
        '/v2/files?appType=RET&actorType=RET&appId=A%261&manualVerification=false',
      ),
      headers: {appType: 'RET', actorType: 'RET'},
    },
  ]);
  expect(result.current.sent).toMatchObject({fileRequestId: 'F1', reply});
  act(() => result.current.remove('inside', 'inside'));
  expect(!result.current.sent).toBe(clears);
});

test.each([
  [true, undefined],
  [false, 'F2'],
])('a removal during an upload voids it if removals clear uploads: %s', async (clears, kept) => {
  const {result} = await photograph(['outside', 'inside'], clears);
  answerNext({meta: {status: 0}, data: {fileRequestId: 'F2'}});
  await act(async () => {
    const sending = result.current.upload();
    result.current.remove('inside', 'inside');
    await sending;
  });
  expect([result.current.sent?.fileRequestId, isLoaderOn()]).toEqual([kept, false]);
});
