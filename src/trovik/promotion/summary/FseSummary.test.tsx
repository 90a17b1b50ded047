import {ok, type Replies, refuse} from '../../../../sandbox/bank/reply';
import {filledIn} from '../../../../sandbox/roots/scenes/promotion';
import {openScreen} from '../../../../sandbox/testing/openScreen';
import {restingOn, standing} from '../../../../sandbox/testing/promotion';
import {sentTo} from '../../../../sandbox/testing/requests';
import {pass, press, pressTwice, rest, settle} from '../../../../sandbox/testing/user';
import {initiateAPICall} from '../../core/requests/initiateAPICall';
import {MessageConst} from '../../texts/MessageConst';

jest.useFakeTimers();

const CREATE = '/fse/customer/create';

async function openReview(replies?: Replies) {
  const bank = await openScreen('FseSummary', {...filledIn, replies});
  await settle();
  await press('Proceed');
  await rest(1100);
  return bank;
}

test('one customer is created, also behind another request, and the authentication opens', async () => {
  const bank = await openReview({'/slow': {...ok(), delay: 3000}});
  await press('Take Me Back');
  await press('Proceed');
  await rest(1100);
  void initiateAPICall({url: 'https://services.example/slow', payload: {}});
  await pressTwice('I Have Reviewed');
  await rest(5000);
  expect(standing()).toEqual(restingOn('FseAuthentication', 'PRM_FSE'));
  const [{headers, body}, ...more] = sentTo(bank, CREATE);
  expect(more).toEqual([]);
  expect(headers).toMatchObject({apptype: 'PRM_FSE', latitude: expect.stringMatching(/^\d+\.\d{6}$/)});
  expect(body).toEqual({
    appId: 'FSE-2041',
    mobileNumber: filledIn.mobileNo,
    careOf: 'Suresh Verma',
    languageId: '002',
    communicationAddressLine1: 'Shop 7, Janpath Market',
    communicationAddressLine2: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India',
    landmark: 'Post office',
    district: 'Central Delhi',
    pincode: '110001',
    city: 'New Delhi',
    state: 'Delhi',
  });
});

test.each<[Replies, string, number]>([
  [{[CREATE]: refuse('No customer')}, 'No customer', 0],
  [{'/state/phone': refuse('No state')}, 'No state', 1],
  [{'/state/phone': ok({appState: '7007.5'})}, MessageConst.SERVER_CONNECTION_FAILURE, 20],
])('a failure stays on the summary, from where it can be sent again %#', async (replies, message, reads) => {
  const bank = await openReview(replies);
  await press('I Have Reviewed');
  await pass(40_000);
  expect(standing()).toEqual(restingOn('FseSummary', 'PRM_FSE', message));
  expect(sentTo(bank, '/state/phone')).toHaveLength(reads);
  await press('Ok');
  await press('Proceed');
  await press('I Have Reviewed');
  await settle();
  expect(sentTo(bank, CREATE)).toHaveLength(2);
});
