// The lists that a distributor chooses from, and the declarations.
import {documentTypes} from './distributorDocuments';

/**
 * Numbers the values from 1, as strings: in the language list Hindi is {value: 'Hindi', option:
 * '2'}. A value put in the middle changes the option of all that follow, so add new ones at the
 * end.
 */
const entries = (...values: string[]) => values.map((value, index) => ({value, option: String(index + 1)}));

/**
 * The keys are the names by which a list is asked for, so eduction has to stay as it is spelt. The
 * documents bring their own codes, because a stored document is matched by type and not by number.
 * A name that isn't here gives undefined.
 */
export const staticLists: Record<string, object[]> = {
  business: entries(
    'Telecom distribution',
    'Consumer goods distribution',
    'Financial services',
    'Retail trade',
  ),
  language: entries('English', 'Hindi', 'Bengali', 'Gujarati', 'Kannada', 'Marathi', 'Tamil', 'Telugu'),
  eduction: entries('Below class 10', 'Class 10', 'Class 12', 'Graduate', 'Post graduate'),
  payment: entries('NEFT', 'RTGS', 'IMPS', 'UPI'),
  turnover: entries('Up to ₹10 lakh', '₹10 lakh to ₹20 lakh', '₹20 lakh to ₹1 crore', 'More than ₹1 crore'),
  source_income: entries('Business', 'Salary', 'Agriculture', 'Rent', 'Investments'),
  security: entries('Mobility', 'Non-Mobility', 'Waiver', 'Bank guarantee'),
  upload_documents: documentTypes,
  relationship: entries('Spouse', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister'),
};

/**
 * A row has no id yet; consentGroups adds it from the row's position.
 */
const box = (consentDescription: string) => ({consentType: 'checkbox', consentDescription});
const question = (consentDescription: string) => ({consentType: 'radioBtn', consentDescription});

/**
 * A key becomes the type of its group and the start of its rows' ids, so the order of the rows
 * counts too. "Agree with all the above" must stay the last of its group for its words to be true.
 */
const groups = {
  POI_POA_WITHOUT_GST: [
    box('I allow the bank to verify my PAN.'),
    box(
      'My turnover is below the limit for GST registration, and I will give a letter from my chartered accountant.',
    ),
  ],
  POI_POA_WITH_GST: [box('I allow the bank to verify my PAN and my GST number.')],
  DISTT_AADHAAR_KUA: [
    question('Are you a resident of India?'),
    box('I consent to the use of my Aadhaar number and fingerprint for e-KYC.'),
    box('मैं ई-केवाईसी के लिए अपने आधार नंबर और फिंगरप्रिंट के उपयोग की सहमति देता/देती हूँ।'),
  ],
  FATCA_CRS: [
    question('Are you a tax resident of any country other than India?'),
    question('Are you a citizen of another country, or were you born in one?'),
  ],
  FATCA_CUSTOMER_DECLARATION: [
    box('What I have declared is true, and I will tell the bank of any change within 30 days.'),
    question('Are you a politically exposed person?'),
  ],
  DISTT_AUTHENTICATION: [
    box('I accept the terms of the distributor agreement.'),
    box('मैं आधार प्रमाणीकरण के लिए अपने फिंगरप्रिंट के उपयोग की सहमति देता/देती हूँ।'),
    box('Agree with all the above'),
  ],
  DISTT_DUE_DILIGENCE: [
    box('I have seen the originals of all documents.'),
    question('Have you met the distributor at the office?'),
    question('Is the distributor of good standing in the area?'),
  ],
  DISTT_TROVIK_AUA: [
    box('I confirm that the distributor has applied in my presence.'),
    box('I consent to the use of my fingerprint for Aadhaar authentication.'),
  ],
};

/**
 * The same two field names are used on both levels. The outer consentType is the group's code, the
 * inner one the kind of control. FATCA_CRS becomes a group with the rows FATCA_CRS-1 and
 * FATCA_CRS-2, both of type radioBtn.
 */
export const consentGroups = Object.entries(groups).map(([code, rows]) => ({
  consentType: code,
  consentDescription: rows.map((row, index) => ({consentId: `${code}-${index + 1}`, ...row})),
}));
