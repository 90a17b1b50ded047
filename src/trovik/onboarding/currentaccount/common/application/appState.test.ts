import {
  businessEmailOf,
  type CaAppDocument,
  firmNameOf,
  nearestBusinessAddress,
  shopNatures,
} from './appState';

type Km = number | string | undefined;

const gst = (km: Km, emailId = '', addressLine = 'GST road'): CaAppDocument => ({
  docType: 'GST',
  docStatus: '4080',
  docAuxiliaryInfo: {
    PAN_TO_GST_DETAILS: {
      distanceFromOnbLocInKms: km,
      result: {
        gstnRecords: [{emailId}],
        gstnDetailed: [{tradeNameOfBusiness: 'GST firm', principalPlaceSplitAddress: {addressLine}}],
      },
    },
  },
});

const udyam = (
  km: Km,
  address: object = {flatDoorBlockNo: '7', roadStreetLane: 'Mill lane'},
): CaAppDocument => ({
  docType: 'UDYAM',
  docStatus: '4080',
  docAuxiliaryInfo: {
    UDYAM_REGISTRATION_DETAILS: {
      distanceFromOnbLocInKms: km,
      result: {officialAddressOfEnterprise: address, generalInfo: {nameOfEnterprise: 'UDYAM firm'}},
    },
  },
});

const snec = (km: Km): CaAppDocument => ({
  docType: 'SNEC',
  docStatus: '4080',
  docAuxiliaryInfo: {
    SNEC_FETCH: {distanceFromOnbLocInKms: km, result: {splitAddress: {addressLine: 'SNEC road'}}},
  },
});

const first = (document: CaAppDocument) => ({...document, busDocRef: '1'});

test.each<[string, CaAppDocument[], string]>([
  [
    'if two are equally near, UDYAM comes before SNEC',
    [snec(1.2), gst(4.5), udyam('1.2 km')],
    '7, , , , Mill lane',
  ],
  ['a distance of 0 counts', [gst(1), snec('0')], 'SNEC road'],
  ['a document without a distance does not count', [gst('n/a'), udyam(undefined), snec(9)], 'SNEC road'],
  [
    'a status that is a number is not verified',
    [{...gst(1), docStatus: 4080 as never}, snec(9)],
    'SNEC road',
  ],
  ['a later document replaces one of its type', [gst(1), gst(5, '', 'Far road'), snec(3)], 'SNEC road'],
  ['the nearest has no address', [udyam(1, {}), gst(2)], ''],
  ['no documents', [], ''],
])('the business address: %s', (_, documents, address) => {
  expect(nearestBusinessAddress({documents})).toBe(address);
});

test.each<[string, CaAppDocument[], string]>([
  [
    'the last one that is marked as the first document',
    [first(gst(1)), first(udyam(1)), gst(1)],
    'UDYAM firm',
  ],
  ['the fetched data counts, not the type', [{...first(gst(1)), docType: 'UDYAM'}], 'GST firm'],
  ['none if that document has no name', [first(gst(1)), first(snec(1))], ''],
])('the firm name: %s', (_, documents, name) => {
  expect(firmNameOf({documents})).toBe(name);
});

test.each<[string, CaAppDocument[], string]>([
  [
    'the first of GST',
    [udyam(1, {email: 'u1'}), gst(1), gst(1, 'g1'), gst(1, 'g2'), udyam(1, {email: 'u2'})],
    'g1',
  ],
  [
    'the last of UDYAM if GST has none',
    [udyam(1, {email: 'u1'}), udyam(1, {email: 'u2'}), udyam(1), gst(1)],
    'u2',
  ],
])('the e-mail: %s', (_, documents, email) => {
  expect(businessEmailOf({documents})).toBe(email);
});

test.each([
  [true, true, ['grocery']],
  [true, false, ['tailor', 'cloth']],
  [false, true, []],
])(
  'natures of business, photos passed: %s, shop verified: %s',
  (shopValidationStatus, isVerified, natures) => {
    const categories = {0: {nob: 'tailor'}, 1: {nob: 'cloth'}};
    const customerDetail = {
      calculatedNOBs: [{nob: 'grocery'}],
      shopVerificationResponses: [
        {shopValidationStatus: false},
        {shopValidationStatus, shopAuxiliaryInfo: {SHOP_FETCH_DETAILS: {result: {categories}}}},
      ],
    };
    expect(shopNatures({customer: {customerDetail}}, isVerified)).toEqual(natures);
  },
);
