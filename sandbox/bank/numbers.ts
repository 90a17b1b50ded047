// The mobile numbers that play the bank's cases, by what is special about the person. The tables of each kind of person
// tell what the bank answers them.

/** Who signs in. */
export const AGENTS = {
  teamLead: '9000000001',
  ofRetailersAndMerchants: '9000000002',
  atMetroStations: '9000000003',
  ofMerchants: '9000000004',
  serviceExecutive: '9000000005',
  hubHead: '9000000006',
  distributor: '9000000009',
  withNewDevice: '9000000011',
  boundToOtherDevice: '9000000012',
  withNewSimCard: '9000000013',
  withExpiredPassword: '9000000014',
  notSignedUp: '9000000015',
  withOldApp: '9000000016',
  blocked: '9000000017',
  withExpiredSession: '9000000018',
  withoutService: '9000000019',
  withOtherSimCard: '9000000020',
  signingUpWithoutAadhaar: '9000000021',
  notAdmitted: '9000000022',
  withUsedAadhaar: '9000000023',
  onBlacklist: '9000000024',
  withEndlessChecks: '9000000025',
};

/** Agents who aren't field sales executives (FSE) yet. */
export const PROMOTERS = {
  becomingFse: '9000000031',
  awayFromOffice: '9000000032',
  duplicate: '9000000033',
  withoutApplication: '9000000034',
  undecided: '9000000035',
  withNamelessOffice: '9000000036',
  refusedOnceAtEachStep: '9000000037',
  failingOnceAtTheEnd: '9000000038',
  beforeLastStep: '9000000039',
  alreadyFse: '9000000040',
  refusedAsDistributor: '9000000041',
};

/** Members of a lead's team, by the names that the app shows. `staff.ts` has the others. */
export const MEMBERS = {
  meera: '9000000201',
  pooja: '9000000203',
  rahul: '9000000205',
  amit: '9000000230',
};

/** Who is onboarded as a retailer. */
export const RETAILERS = {
  new: '9200000001',
  withoutCharge: '9200000002',
  withUsedNumber: '9200000003',
  withRefusedDistributor: '9200000004',
  onBlacklist: '9200000005',
  createdAtSecondAttempt: '9200000006',
  withUndecidedFinger: '9200000007',
  atAadhaar: '9200000011',
  atIncome: '9200000012',
  atProfile: '9200000013',
  atShop: '9200000014',
  atSummary: '9200000015',
  atAgentsAuthentication: '9200000016',
  withoutWorkedOutCharge: '9200000017',
  failingAuthenticationsOnce: '9200000018',
  withUndecidedAuthentications: '9200000019',
  withBlacklistedPan: '9200000021',
  withInvalidPan: '9200000022',
  withUnlinkedPan: '9200000023',
  withInactiveGst: '9200000024',
  withDifferingNames: '9200000025',
  withUsedPan: '9200000026',
  withEndlessPanChecks: '9200000027',
  withPhotosRejectedOnce: '9200000031',
  withPhotosCheckedByHand: '9200000032',
  cancelledForPhotos: '9200000033',
  withPhotosNeverChecked: '9200000034',
};

/** Who is onboarded as a distributor, or renews the KYC as one. */
export const DISTRIBUTORS = {
  new: '9000000201',
  inRekyc: '9000000202',
  atProfile: '9000000203',
  withRejectedOfficePhotos: '9000000204',
  withFailedPan: '9000000205',
  withFailedGst: '9000000206',
  askedAboutPan: '9000000207',
  refusedForGst: '9000000208',
  withPendingPan: '9000000209',
  withFailedAadhaar: '9000000210',
  askedAboutAadhaar: '9000000211',
  afterOffice: '9000000212',
  inRekycAfterOffice: '9000000213',
  withRejectedDocuments: '9000000214',
  refusedOnceAtEachStep: '9000000215',
  atFatca: '9000000216',
};

/** Retailers who renew their KYC or their shop's address. */
export const RENEWALS = {
  atTheShop: '9000000701',
  awayFromTheShop: '9000000702',
  withRejectedPhotos: '9000000703',
  withoutPinCode: '9000000704',
  atDeclarations: '9000000705',
  finished: '9000000706',
  expiringAfterShop: '9000000707',
};

/** Whose application is looked up. */
export const LOOKED_UP = {
  withStages: '9000000708',
  rejected: '9000000713',
};

/** Who applies for a current account. */
export const APPLICANTS = {
  new: '9000000401',
  resumed: '9000000402',
  withoutMerchantProfile: '9000000403',
  inactive: '9000000404',
  withCurrentAccount: '9000000405',
  withSavingsAccountInTheWay: '9000000406',
  withFastag: '9000000407',
  withoutKindOfAccount: '9000000408',
  withoutSession: '9000000409',
  withRefusedConsents: '9000000410',
  withRefusedPromoter: '9000000411',
  withSlowPanCheck: '9000000412',
  askedForName: '9000000413',
  askedForBirthDate: '9000000414',
  askedForNameAndBirthDate: '9000000415',
  withFailedPan: '9000000416',
  underAge: '9000000417',
  over75: '9000000418',
  withUnlinkedPan: '9000000419',
  blockedByPan: '9000000420',
  blockedByAadhaar: '9000000421',
  withoutVaultNumber: '9000000422',
  withOtherFinger: '9000000423',
  suspicious: '9000000424',
  turnedDownAfterEkyc: '9000000425',
  refundedAfterFourTries: '9000000426',
  outOfTimeAtEkyc: '9000000427',
  whoseAgentExpires: '9000000428',

  individual: '9000000501',
  withGst: '9000000502',
  withTwoDocuments: '9000000503',
  withLapsedGst: '9000000504',
  withSavingsAccount: '9000000505',
  withWallet: '9000000506',
  withSweepAndFastag: '9000000507',
  withBalance: '9000000508',
  withOtherMerchantName: '9000000509',
  withSlowBackgroundChecks: '9000000510',
  withEndlessBackgroundChecks: '9000000511',
  alreadyCustomer: '9000000512',
  withoutPinCode: '9000000513',
  withShopPhotosRefusedOnce: '9000000514',
  passingAsIndividual: '9000000515',
  withShopPhotosAlwaysRefused: '9000000516',

  payingFeeFirst: '9000000670',
  payingFeeFirstAtOnce: '9000000671',
  payingFeeLast: '9000000680',
  payingFeeAsSessionEnds: '9000000686',
  withoutFee: '9000000690',
  refusedByCreditCheck: '9000000691',
  withUnusableDetails: '9000000692',
  withoutCreditCheck: '9000000693',
  refundedAfterRefusal: '9000000694',
  withOpenSavingsAccount: '9000000695',
  withOpenWallet: '9000000696',
  withClosedSavingsAccount: '9000000697',
  withClosedWallet: '9000000698',
  withEndlessOpening: '9000000699',
};

/** Shops and stations that agents visit. Any other number is an outlet too. */
export const OUTLETS = {
  retailer: '9000000101',
  retailerAndMerchant: '9000000102',
  distributor: '9000000104',
  none: '9000000000',
};
