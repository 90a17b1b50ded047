import {act, screen, within} from '@testing-library/react-native';
import {SvgAst} from 'react-native-svg';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {outletConfiguration} from '~sandbox/bank/market/configurations';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {isAnnounced} from '~sandbox/testing/drawn';
import {callsOf, openedLinks} from '~sandbox/testing/hostCalls';
import {hasControl, lastBody, openMap} from '~sandbox/testing/marketView';
import {openScreen} from '~sandbox/testing/openScreen';
import {inTurn, lost} from '~sandbox/testing/replies';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, pressBack, pressTwice, settle, tap} from '~sandbox/testing/user';

beforeEach(() => void jest.useFakeTimers());

const location = {lat: 28.62, lon: 77.21};
const merchant = {natlId: '9100000001', name: 'A merchant', shopName: 'A shop', location};
const other = (outletName: string) => ({outletNatlId: OUTLETS.retailer, outletName, location});

/** One outlet of each type, so that none is hidden in a cluster. */
const few: Replies = {
  '/merchants/map': ok({actors: [merchant]}),
  '/retailer/map': ({body}) =>
    ok({actors: [other(body.targetActorType === 'RET' ? 'A retailer' : 'A distributor')]}),
};
const svg: Reply = {type: 'image/svg+xml', body: '<svg viewBox="0 0 1 1"><path d="M0 0"/></svg>'};
const late = (reply: Reply, delay = 5000): Reply => ({...reply, delay});
const drawn = () => ['A merchant', 'A retailer', 'A distributor'].filter(hasControl);
const sessionId = expect.stringMatching(/^RET\w{12}$/);

describe('the start', () => {
  test('searches with the defaults in a box of the first radius, and closes the popup for good', async () => {
    const bank = await openMap(['5 km']);
    const [{headers, body}] = sentTo(bank, '/merchants/map');
    expect(sentTo(bank, '/merchants/config')[0].headers).toMatchObject({
      targetactortype: 'MER',
      villagefilter: 'None',
    });
    expect(body).toEqual({
      pageNumber: 1,
      topLeft: {lat: expect.closeTo(28.6203, 3), lon: expect.closeTo(77.2018, 3)},
      bottomRight: {lat: expect.closeTo(28.6075, 3), lon: expect.closeTo(77.2162, 3)},
      location: {lat: 28.6139, lon: 77.209},
      feSessionId: sessionId,
      radius: 5000,
      requesterActorType: 'PROM',
      targetActorType: 'MER',
      channel: 'PAPP',
      filters: null,
      villageSelection: 'None',
      marketViewMode: 'LIST',
      marketViewVillageFilters: null,
    });
    expect(headers.fesessionid).not.toBe(body.feSessionId);
    expect(store.getState()).toMatchObject({
      fetchMarketViewBottomSheet: false,
      showMarketViewConfigPopup: false,
      toggleLoader: false,
    });
  });

  test('requires an outlet type or villages', async () => {
    const bank = await openMap(['No outlets']);
    expect(isAnnounced(screen.getByText('Please select at least one outlet type or village'))).toBe(true);
    await tap('P1/P2 Villages', 'APPLY');
    expect(
      sentTo(bank, '/config').map(({headers}) => [headers.targetactortype, headers.villagefilter]),
    ).toEqual([
      ['RET', undefined],
      ['None', 'P1P2'],
    ]);
  });

  test('opens although one of the choices has no text', async () => {
    const villages = [{code: 'None'}, {code: 'ALL', description: 'All Villages'}];
    await openMap(['All Villages'], {replies: {'/marketView/config': ok({radiusDropDown: {}, villages})}});
    expect(inFront()).toEqual({route: 'MapWithOutlets'});
  });

  test.each([
    ['a distributor', 'DST', true, AGENTS.distributor],
    ['an agent of merchants', 'MER', false, AGENTS.ofMerchants],
  ])('%s asks as %s; has a village list: %s', async (_, targetactortype, seesVillages, mobileNo) => {
    const bank = await openMap([], {mobileNo});
    expect(sentTo(bank, '/marketView/config')[0].headers).toMatchObject({targetactortype});
    expect(hasControl('VILLAGE LIST')).toBe(seesVillages);
  });

  test('returns to the home after a failure, and the next visit starts again', async () => {
    const replies: Replies = {'/marketView/config': refuse('Try later')};
    await openScreen('MapWithOutlets', {replies, state: {showMarketViewConfigPopup: false}});
    await settle();
    expect(inFront()).toEqual({route: 'Dashboard', popup: 'Try later'});
    delete replies['/marketView/config'];
    await tap('Ok', 'Market View');
    screen.getByText('Radius');
  });

  test.each([
    ['the choices', ok({radiusDropDown: {'1 km': 1000}})],
    ['a refusal', refuse('No')],
  ])('opens nothing if %s came after the map was left', async (_, reply) => {
    await openScreen('MapWithOutlets', {replies: {'/marketView/config': late(reply)}});
    await settle();
    act(() => openRoute('MyProfile'));
    await pass(6000);
    expect(inFront()).toEqual({route: 'MyProfile'});
    expect(store.getState().fetchMarketViewBottomSheet).toBe(false);
  });
});

describe('only what is chosen is drawn', () => {
  const toRetailers = [/^Select Outlet/, 'Retailers'];

  test.each<[what: string, replies: Replies, merchantMaps: number]>([
    ['configuration', {'/merchants/config': late(ok(outletConfiguration('MER')))}, 0],
    ['refused configuration', {'/merchants/config': late(refuse('No'))}, 0],
    ['map', {'/merchants/map': late(ok({actors: [merchant]}))}, 1],
    ['refused map', {'/merchants/map': late(refuse('No'))}, 1],
  ])('a late %s of the merchants changes nothing', async (_, replies, merchantMaps) => {
    const bank = await openMap([], {replies: {...few, ...replies}});
    await tap(...toRetailers);
    await pass(6000);
    expect({...inFront(), drawn: drawn()}).toEqual({route: 'MapWithOutlets', drawn: ['A retailer']});
    expect(sentTo(bank, '/merchants/map')).toHaveLength(merchantMaps);
  });

  test('a late position starts no request', async () => {
    const bank = await openScreen('MapWithOutlets', {replies: few});
    answer(
      'device.position',
      () => new Promise(resolve => setTimeout(resolve, 5000, {latitude: 28.6, longitude: 77.2})),
    );
    await tap('APPLY');
    forget();
    await tap(...toRetailers);
    await pass(6000);
    expect([drawn(), sentTo(bank, '/merchants/config')]).toEqual([['A retailer'], []]);
  });

  test("an older load doesn't switch off the loader of a newer one, but still renews the token", async () => {
    const replies = {'/merchants/map': late(ok({}, {token: 'renewed'}), 2000), '/retailer/map': late(ok({}))};
    await openMap([], {replies});
    await tap(...toRetailers);
    await pass(3000);
    expect([isLoaderOn(), getJwtToken()]).toEqual([true, 'renewed']);
  });

  test('another outlet type removes markers and filter rows at once, and closes the sheet', async () => {
    await openMap([], {replies: {...few, '/retailer/config': refuse('No')}});
    await tap('A merchant');
    screen.getByText('shop details');
    await tap(...toRetailers, 'Ok', 'Filter');
    expect({
      drawn: drawn(),
      sheet: screen.queryByText('shop details'),
      filters: screen.queryAllByRole('checkbox'),
    }).toEqual({drawn: [], sheet: null, filters: []});
  });

  test.each([
    ['Merchants', 'A merchant', '/actors/v2/merchant', ok({merchantProfile: [{Category: ['Grocery']}]})],
    ['Retailers', 'A retailer', '/retailer/details', ok({shopName: 'A retailer'})],
  ])('late details of %s open nothing', async (type, marker, path, reply) => {
    await openMap([type], {replies: {...few, [path]: late(reply)}});
    await tap(marker, /^Select Outlet/, 'Distributors');
    await pass(6000);
    expect({...inFront(), sheet: screen.queryByText('shop details')}).toEqual({
      route: 'MapWithOutlets',
      sheet: null,
    });
  });

  const fails = () => {
    throw Object.assign(new Error(), {code: 3});
  };

  test.each<[what: string, operation: string | undefined, replies: Replies, message: string]>([
    ['no position', 'device.position', {}, 'Location request timed out'],
    ['a refused configuration', undefined, {'/merchants/config': refuse('No')}, 'No'],
    ['a refused map', undefined, {'/merchants/map': refuse('No')}, 'No'],
    ['a failing encryptor', 'kestrova.gcmEncrypt', {}, 'Technical error, please try again later.'],
  ])('after %s the next try works', async (_, operation, failing, message) => {
    const replies = {...few, ...failing};
    const bank = await openScreen('MapWithOutlets', {replies});
    if (operation) answer(operation, fails);
    await tap('APPLY');
    expect({...inFront(), drawn: drawn()}).toEqual({route: 'MapWithOutlets', popup: message, drawn: []});
    forget();
    delete replies['/merchants/config'];
    Object.assign(replies, few);
    await tap('Ok', 'Filter');
    await pressTwice('APPLY');
    await settle();
    expect(drawn()).toEqual(['A merchant']);
    expect(sentTo(bank, '/merchants/map').filter(({body}) => body.topLeft)).toHaveLength(
      failing['/merchants/map'] ? 2 : 1,
    );
  });
});

describe('markers', () => {
  test('are drawn only at valid positions, and a cluster opens when it is pressed', async () => {
    const actors = [
      {...merchant, location: {lat: '28.62', lon: '77.21'}},
      {natlId: '2', name: 'Next door', location: {lat: 28.62, lon: 77.212}},
      {natlId: '3', name: 'Far', location: {lat: 28.6, lon: 77.19}},
      {natlId: '4', name: 'Nowhere', location: {lat: 'n/a', lon: null}},
    ];
    await openMap([], {replies: {'/merchants/map': ok({actors})}});
    const names = ['A merchant', 'Next door', 'Far', 'Nowhere'];
    expect(names.filter(hasControl)).toEqual(['Far']);
    await tap('Group of 2');
    expect(names.filter(hasControl)).toEqual(['A merchant', 'Next door']);
  });

  test('are the same after a visit to another screen, during which there is no map in memory', async () => {
    const actors = [
      other('A retailer'),
      {outletNatlId: '2', outletName: 'Next door', location: {lat: 28.62, lon: 77.212}},
      {outletNatlId: '3', outletName: 'Far', location: {lat: 28.6, lon: 77.19}},
    ];
    await openMap(['Retailers'], {replies: {'/retailer/map': ok({actors})}});
    await tap('Group of 2', 'A retailer');
    expect(shownRoute()).toBe('RetailerProfileDetails');
    expect(screen.queryByLabelText('My position', {includeHiddenElements: true})).not.toBeOnTheScreen();
    await pressBack();
    expect(['A retailer', 'Next door', 'Far'].filter(hasControl)).toEqual(['A retailer', 'Next door']);
  });

  test('wait for their picture, which is loaded once', async () => {
    const outletImageIcon = 'https://assets.vantor.example/slow.svg';
    const actors = [
      {...other('A retailer'), outletImageIcon},
      {outletNatlId: '2', outletImageIcon, location: {lat: 28.6, lon: 77.2}},
    ];
    const replies = {'/retailer/map': ok({actors}), '/slow.svg': late({status: 404, body: ''})};
    const bank = await openMap(['Retailers'], {replies});
    expect(drawn()).toEqual([]);
    await pass(6000);
    expect([drawn(), sentTo(bank, '/slow.svg').length]).toEqual([['A retailer'], 1]);
  });

  test('whose picture was lost ask for it again when they are drawn anew, at the earliest after ten seconds', async () => {
    const actors = [{...other('A retailer'), outletImageIcon: 'https://assets.vantor.example/lost-once.svg'}];
    const replies = {'/retailer/map': ok({actors}), '/lost-once.svg': inTurn(lost, late(svg))};
    const bank = await openMap(['Retailers'], {replies});
    const marker = () => screen.getByRole('button', {name: 'A retailer'});
    const asked = () => sentTo(bank, '/lost-once.svg').length;
    await tap('Filter', 'APPLY');
    await pass(15_000);
    expect(asked()).toBe(1);
    await tap('Filter', 'APPLY');
    const bare = marker();
    expect(asked()).toBe(2);
    await pass(6000);
    // The phone copies a marker's picture only once, so the marker must be a new one.
    expect(bare).not.toBeOnTheScreen();
    within(marker()).UNSAFE_getByType(SvgAst);
  });
});

describe('an outlet', () => {
  test('that is a merchant has a sheet with call, directions and use cases', async () => {
    const actors = [{...merchant, shopAddress: 'nullJanpath', lastTxnDate: '14-Oct-2026'}];
    const bank = await openMap([], {replies: {'/merchants/map': ok({actors})}});
    await pass(1000);
    await tap('A merchant');
    await pass(1000);
    expect(callsOf('device.readOut')).toEqual([['Market View'], ['A shop']]);
    await tap('Call A shop', 'Directions to A shop', 'check now');
    for (const text of ['A shop', 'Janpath', 'Not Active Since', 'Overdue']) screen.getByText(text);
    expect(openedLinks()).toEqual([`tel:${merchant.natlId}`, 'geo:0,0?q=28.62,77.21(28.62,77.21)']);
    expect(lastBody(bank, '/merchant-usecase')).toMatchObject({useCase: 'SOUND_BOX'});
    expect(screen.getAllByText('check now')).toHaveLength(1);
  });

  test('that is a distributor shows three of its details', async () => {
    await openMap(['Distributors'], {replies: few});
    await tap('A distributor');
    expect(['Outlet Type', 'Circle', 'Rekyc Status'].filter(text => screen.queryByText(text))).toEqual([
      'Outlet Type',
      'Rekyc Status',
    ]);
  });

  test('that is a retailer opens its profile', async () => {
    await openMap(['Retailers'], {replies: few});
    await tap('A retailer');
    expect(shownRoute()).toBe('RetailerProfileDetails');
  });
});

describe('villages', () => {
  test("the nearest opens by itself and from the agent's marker; any other has no tag", async () => {
    await openMap(['No outlets', 'All Villages']);
    screen.getByText('Nearest Village');
    await pass(1000);
    await tap('Close', 'किशनगढ़ 2');
    screen.getByText('COVERED');
    expect(screen.queryByText('Nearest Village')).toBeNull();
    await pass(1000);
    await tap('Close');
    await pass(1000);
    expect(callsOf('device.readOut')).toEqual([['Rampur 1'], ['किशनगढ़ 2'], ['Market View']]);
    await tap('My position');
    screen.getByText('Nearest Village');
  });

  test.each([
    ['a village opens a card', {lgdVillageCode: '1'}, true],
    ['a village without details opens none', undefined, false],
  ])('%s', async (_, details, hasCard) => {
    await openMap(['All Villages'], {replies: {'/village/detail': ok(details)}});
    expect([!!screen.queryByText('UNCOVERED'), isLoaderOn()]).toEqual([hasCard, false]);
  });

  test('one that opens after the map was left is read out only once the map is back', async () => {
    const config = ok(outletConfiguration('MER'));
    await openMap(['All Villages'], {replies: {'/merchants/config': late(config, 300)}});
    await tap('My Activities');
    await pass(3000);
    expect(callsOf('device.readOut')).toEqual([['My Activities']]);
    await tap('Back', 'Market View');
    await pass(3000);
    expect(callsOf('device.readOut')).toEqual([['My Activities'], ['Rampur 1']]);
  });

  test("if there are none, the agent's marker says so", async () => {
    await openMap(['All Villages', '1 km']);
    await tap('My position');
    expect(popup()?.message2).toBe('No villages in the selected radius.');
  });
});

describe('the filters', () => {
  const badge = () => within(screen.getByRole('button', {name: 'Filter'})).queryByText(/\d/)?.props.children;

  test('are counted and sent; CANCEL removes the ticks, but keeps radius and coverage', async () => {
    const bank = await openMap(['All Villages'], {replies: few});
    await tap('Filter', 'Inactive', 'Active', 'APPLY');
    expect([badge(), lastBody(bank, '/map').filters]).toEqual(['02', ['ACTIVE', 'INACTIVE']]);
    await tap('Filter', '5 km', 'Covered', 'CANCEL');
    expect([badge(), sentTo(bank, '/map').length]).toEqual([undefined, 2]);
    await tap('Filter', 'APPLY');
    expect(lastBody(bank, '/map')).toMatchObject({
      filters: null,
      radius: 5000,
      marketViewVillageFilters: 'COVERED',
    });
  });

  const month = (label: string) => ({label: 'CURRENT MONTH', options: [{label}]});
  const [active, inactive, bucket] = [
    'CURRENT MONTH: Active',
    'CURRENT MONTH: Inactive',
    'TRANSACTIONS: 1 to 10',
  ];
  const usual = 'Cash withdrawal';

  test.each<[presses: string[], payload: object | null, warns: boolean]>([
    [['USER PLAN: Gold'], {name: usual, sections: [{label: 'USER PLAN', options: [{label: 'Gold'}]}]}, true],
    [
      [active, bucket],
      {
        name: usual,
        sections: [month('Active')],
        currentMonthActiveSubFilters: {label: 'TRANSACTIONS', buckets: [{label: '1 to 10'}]},
      },
      false,
    ],
    [[active, bucket, inactive], {name: usual, sections: [month('Inactive')]}, false],
    [[active, 'Money transfer', usual], {name: usual, sections: []}, true],
    [
      ['Seva Kendra', 'Branded', active, active],
      {name: 'Seva Kendra', sections: [], label: ['Branded']},
      true,
    ],
    [[usual], null, false],
  ])('the KPI after %j', async (presses, payload, warns) => {
    const bank = await openMap(['Retailers'], {replies: few});
    await tap('Filter', ...presses);
    expect(screen.queryAllByText(/^Choose an option/).map(isAnnounced)).toEqual(warns ? [true] : []);
    await tap('APPLY');
    expect(lastBody(bank, '/map').kpiFilters).toEqual(payload);
  });

  test('the legend shows the error picture in all rows once one has failed, until it is opened later', async () => {
    const config = outletConfiguration('MER');
    const Retailers = {lost: {description: 'Lost', imageUrl: 'https://assets.vantor.example/lost.svg'}};
    const informationPopupFilters = {...config.informationPopupFilters, Retailers};
    const replies = {
      ...few,
      '/merchants/config': ok({...config, informationPopupFilters}),
      '/lost.svg': inTurn(lost, svg),
    };
    await openMap([], {replies});
    await tap('Legend');
    expect(screen.getAllByLabelText('No picture')).toHaveLength(4);
    await tap('Close');
    await pass(10_000);
    await tap('Legend');
    expect(screen.queryAllByLabelText('No picture')).toEqual([]);
  });
});
