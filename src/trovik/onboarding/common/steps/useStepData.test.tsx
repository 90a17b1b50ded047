import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {DISTRIBUTORS, RENEWALS, RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {openRetailerStep} from '~sandbox/testing/openRetailerStep';
import {openRenewalStep} from '~sandbox/testing/renewals';
import {badGateway, inTurn} from '~sandbox/testing/replies';
import {inFront, popup} from '~sandbox/testing/shown';
import {press, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';
import type {StepRoute} from './steps';

jest.useFakeTimers();

type Open = (route: StepRoute, replies: Replies) => ReturnType<typeof openDistributorStep>;

const distributor: Open = (route, replies) =>
  openDistributorStep(route, {distributor: DISTRIBUTORS.withRejectedDocuments, replies});
const renewal: Open = (route, replies) => openRenewalStep(route, replies);
const retailer: Open = (route, replies) => openRetailerStep(route, RETAILERS.atProfile, {replies});

const business = ok({language: [{language: 'Hindi'}], natureOfBusiness: [{}], tentureOfBusiness: [{}]});
const withoutTenures = ok({natureOfBusinesses: [{natureOfBusinessId: '3', natureOfBusiness: 'Chemist'}]});

/**
 * The field `typed` is filled in before the missing reply comes. With that reply the text `shows` appears, and the
 * entry of `offers` can be chosen.
 */
type Arrival = {typed?: string; shows?: string; offers?: [field: string, entry: string]};

test.each<[StepRoute, lacks: string, Open, Arrival, first?: Replies[string]]>([
  [
    'distributorNomineeDetails',
    '/get/static',
    distributor,
    {typed: 'Name', offers: ['Relationship', 'Brother']},
  ],
  ['distributorNomineeDetails', '/get/nominee', distributor, {typed: 'Name', shows: 'Model Town Road'}],
  [
    'DistributorOfficeLocation',
    '/get/dist-office',
    distributor,
    {typed: 'Landmark', shows: 'Agarwal Telecom'},
  ],
  [
    'SettlementAccountDetails',
    '/get/settlement/account',
    distributor,
    {typed: 'Account Name', shows: 'NRMV0001201'},
  ],
  [
    'SecurityDeposit',
    '/get/static',
    distributor,
    {typed: 'Sender name', offers: ['Security type', 'Waiver']},
  ],
  ['SecurityDeposit', '/get/security', distributor, {typed: 'Sender name', shows: 'UTR260305114477'}],
  ['DocumentUpload', '/doc-store/appId/{appId}', distributor, {shows: 'TL-2019-4471'}],
  [
    'RetailerRekycShopDetail',
    '/getstatic-contents',
    renewal,
    {typed: 'Shop name', offers: ['Nature of business', 'Chemist']},
  ],
  [
    'RetailerRekycShopDetail',
    'GET /rekyc2/shop-details',
    renewal,
    {typed: 'Shop name', shows: 'Janpath Road'},
  ],
  [
    'ShopEditAddressDetails',
    '/getstatic-contents',
    renewal,
    {typed: 'Shop name', offers: ['Tenure of shop', '1 to 5 years']},
    withoutTenures,
  ],
  [
    'DistributerProfile',
    '/getStaticData',
    retailer,
    {offers: ['Language', 'Hindi']},
    inTurn(ok({}), business),
  ],
])(
  '%s without a reply to %s: "Proceed" only asks again',
  async (route, path, open, arrival, first = badGateway) => {
    const {typed, shows, offers = []} = arrival;
    const replies = {[path]: first};
    const sent = await open(route, replies);
    await rest();
    if (popup()) await press('Ok');
    if (typed) await type(typed, 'Typed');
    delete replies[path];
    await pressTwice('Proceed');
    await rest();
    expect(inFront()).toEqual({route});
    if (typed) expect(screen.getByLabelText(typed).props.value).toBe('Typed');
    if (shows) screen.getByDisplayValue(shows);
    await pressEach(...offers);
    expect(sent().filter(({path: asked}) => /save|update|captureAddress/.test(asked))).toEqual([]);
  },
);

test.each<[StepRoute, path: string, Replies[string], Open, next: StepRoute]>([
  ['distributorNomineeDetails', '/get/static', refuse('No.'), distributor, 'DistributorOfficeLocation'],
  ['profileDetails', '/get/static', ok({staticData: {}}), distributor, 'distributorNomineeDetails'],
  ['SecurityDeposit', '/get/static', ok({staticData: {}}), distributor, 'DocumentUpload'],
  ['DistributerProfileSummary', '/getStaticData', ok({}), retailer, 'RetailerAuthentication'],
])(
  '%s continues without a list if nothing has to be chosen from it',
  async (route, path, reply, open, next) => {
    await open(route, {[path]: reply});
    if (popup()) await press('Ok');
    await press('Proceed');
    await rest();
    expect(inFront()).toEqual({route: next});
  },
);

test('a step that was left while it loaded reads again when it is shown again', async () => {
  const READ = '/get/settlement/account';
  const late = {...ok({settlementAccountData: {accountName: 'Late'}}), delay: 3000};
  const replies: Replies = {[READ]: late};
  const sent = await distributor('SettlementAccountDetails', replies);
  const go = (route: StepRoute) => act(() => openRoute(route, {fromScreen: 'distributorOnb'}));
  go('SecurityDeposit');
  await rest();
  delete replies[READ];
  go('SettlementAccountDetails');
  await rest(3000);
  expect({
    ...inFront(),
    accountName: screen.getByLabelText('Account Name').props.value,
    reads: sent(READ).length,
  }).toEqual({
    route: 'SettlementAccountDetails',
    accountName: 'Agarwal Telecom Distributors',
    reads: 2,
  });
});

test("a refusal for lack of a connection doesn't count as the bank's", async () => {
  answer('InternetConnectionModule.isConnected', false);
  await distributor('SettlementAccountDetails', {});
  forget();
  await pressEach('Ok', 'Proceed');
  await rest();
  screen.getByDisplayValue('NRMV0001201');
});

const DISTRIBUTOR = `/state/appId/DST${DISTRIBUTORS.withRejectedDocuments}`;
const RENEWAL = `/dashboard/RKY${RENEWALS.atTheShop}`;
const refused = refuse('No.');

test.each<
  [StepRoute, string, path: string, Open, button: RegExp, first: Reply, next: StepRoute, reads: number]
>([
  ['distributorOnb', 'lost', DISTRIBUTOR, distributor, /^Start App/, badGateway, 'distributorOnb', 2],
  ['distributorOnb', 'refused', DISTRIBUTOR, distributor, /^Start App/, refused, 'POIDetails', 1],
  ['distributorOnb', 'empty', DISTRIBUTOR, distributor, /^Start App/, ok({}), 'POIDetails', 1],
  ['RetailerRekycDashboard', 'lost', RENEWAL, renewal, /^Resume/, badGateway, 'RetailerRekycDashboard', 2],
  ['RetailerRekycDashboard', 'refused', RENEWAL, renewal, /^Resume/, refused, 'RetailerRekycShopDetail', 1],
  ['RetailerRekycDashboard', 'empty', RENEWAL, renewal, /^Resume/, ok({}), 'RetailerRekycShopDetail', 1],
])(
  '%s: only the bank itself lets the main button begin without the step states, which are %s',
  async (...[route, , path, open, button, first, next, reads]) => {
    const replies: Replies = {[path]: first};
    const sent = await open(route, replies);
    await press('Ok');
    delete replies[path];
    await pressTwice(button);
    await rest();
    expect({...inFront(), reads: sent(path).length}).toEqual({route: next, reads});
  },
);

test.each<[StepRoute, path: string, Open, step: StepRoute]>([
  ['distributorOnb', DISTRIBUTOR, distributor, 'SecurityDeposit'],
  ['RetailerRekycDashboard', RENEWAL, renewal, 'RetailerRekycShopDetail'],
])(
  '%s: if the states are lost on the return from a step, the main button reads them before it opens one',
  async (route, path, open, step) => {
    const replies: Replies = {};
    const sent = await open(route, replies);
    await press(/^Resume/);
    await rest();
    replies[path] = badGateway;
    act(() => openRoute(route, {fromScreen: step}));
    await press('Ok');
    delete replies[path];
    await pressTwice(/^Resume/);
    await rest();
    expect({...inFront(), reads: sent(path).length}).toEqual({route, reads: 3});
    await press(/^Resume/);
    await rest();
    expect(inFront()).toEqual({route: step});
  },
);
