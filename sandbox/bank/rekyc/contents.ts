// The lists that a retailer's re-KYC or shop update chooses from, and the declarations.

export const natureOfBusinesses = [
  'Mobile and recharge shop',
  'Grocery store',
  'Chemist',
  'Stationery',
  'Other',
].map((natureOfBusiness, index) => ({natureOfBusinessId: String(index + 1), natureOfBusiness}));

/**
 * The id is the place in the list counted from 1, as text, so 'More than 5 years' is '3'.
 * Inserting or reordering an entry gives new ids to those after it, so add new ones at the end.
 */
export const tenureOfShops = ['Less than 1 year', '1 to 5 years', 'More than 5 years'].map(
  (tentureOfBusiness, index) => ({tenureId: String(index + 1), tentureOfBusiness}),
);

/**
 * Each key becomes a group's code, and each row's place becomes its id: the Hindi row is
 * RETAILER_AUA-2. That id leaves out the prefix, so a re-KYC and a shop update share the same ids,
 * and moving a row renumbers it. The first item of a row says how it is answered and becomes the
 * row's own consentType, next to the group's consentType, which holds the code.
 */
const groups: Record<string, [kind: 'checkbox' | 'radioBtn', text: string][]> = {
  FATCA_CRS: [
    ['radioBtn', 'Are you a tax resident of any country other than India?'],
    ['radioBtn', 'Are you a citizen of any country other than India?'],
  ],
  FATCA_CUSTOMER_DECLARATION: [
    ['checkbox', 'What I have stated is true, and I will tell the bank within 30 days if it changes.'],
  ],
  RETAILER_AUA: [
    ['checkbox', 'I consent to the use of my Aadhaar number and fingerprint to authenticate me.'],
    ['checkbox', 'मैं प्रमाणीकरण के लिए अपने आधार नंबर और फिंगरप्रिंट के उपयोग की सहमति देता/देती हूँ।'],
    ['checkbox', 'Agree with all the above'],
  ],
  DUE_DILIGENCE: [
    ['radioBtn', 'Have you met the retailer in person at the shop?'],
    ['radioBtn', 'Is the shop a permanent building that is open for business?'],
  ],
  TROVIK_AUA: [['checkbox', 'I have seen the retailer and the shop, and took the photos myself.']],
};

/** A shop update has the same groups, under codes that begin with `prefix`. */
export const consentsFor = (prefix: string) =>
  Object.entries(groups).map(([code, rows]) => ({
    consentType: prefix + code,
    consentDescription: rows.map(([consentType, consentDescription], index) => ({
      consentId: `${code}-${index + 1}`,
      consentType,
      consentDescription,
    })),
  }));
