// Consents and error texts of the steps between the e-KYC and the review.
import {type Contents, generalFailures, question, tickBox} from './contentParts';

const closure = (consentId: string, what: string) =>
  tickBox(consentId, `I agree that my ${what} is closed.`, `The ${what} must be closed first.`);

/**
 * A single record that stands in three groups below: for a sole proprietor, for an individual and
 * the general one. A new wording here reaches all three, and so would a change made to the object
 * at run time. If one group needs its own text, give it its own `tickBox` call. For an individual
 * a second consent follows it, to an account in their own name.
 */
const shopAddress = tickBox(
  'Shop address consent',
  'The bank may write to me at the address of my shop.',
  'Please confirm the address.',
);

/**
 * `allContents` merges these groups with those of the other steps by key, so a group key must not
 * be used in another file too. Passing an error text to `tickBox` makes a consent mandatory;
 * "Foreign trade" passes none and gets `isMandatory: 'NO'`. The basic details add one message of
 * their own to `generalFailures`, while the last two error groups are that very object, so an edit
 * there shows in each. `<Document name>` is sent literally, as nothing here fills it in. A number
 * within an error id, as in `docStateFail_4083`, is part of the key.
 */
export const detailContents: Contents = {
  consents: {
    'ca_consents_new.basic_details_screen': [
      tickBox('Profile consent', 'These details are mine and correct.', 'Please confirm your details.'),
      closure(
        'Merchant consent to close merchant profile due to mismatch KYC details or name between Current Account application & existing merchant profile',
        'merchant profile',
      ),
      closure('Wallet closure consent', 'wallet'),
      closure('SBA closure consent', 'savings account'),
      closure('SBA and Reward closure consent', 'rewards account'),
      closure('DORI closure consent', 'sweep account'),
    ],
    'ca_consents_new.business_document': [
      tickBox(
        'Document consent',
        'The bank may verify my business documents.',
        'Please allow the verification.',
      ),
      tickBox(
        'I am the sole proprietor responsible for the business whose documents have been submitted',
        'I am the sole proprietor of this business.',
        'Please confirm that the business is yours.',
      ),
    ],
    'ca_consents_new.business_document_individual': [
      tickBox(
        'Own name consent',
        'I want the account in my own name.',
        'Please confirm the kind of account.',
      ),
    ],
    'ca_consents_new.corr_details_soleprop': [shopAddress],
    'ca_consents_new.corr_details_individual': [
      shopAddress,
      tickBox(
        'individual consent',
        'I agree to an account in my own name instead.',
        'Please agree to an account in your own name.',
      ),
    ],
    'ca_consents_new.corr_details': [shopAddress],
    'ca_consents_new.business_details': [
      tickBox(
        'Business consent',
        'What I have told of my business is true.',
        'Please confirm the details of your business.',
      ),
      question('Foreign trade', 'Does the business trade abroad?'),
    ],
    'ca_consents_new.nominee': [
      tickBox(
        'No nomination',
        'I have understood the benefits of a nomination and do not wish to nominate.',
        '',
      ),
    ],
  },
  errors: {
    'ca_error_messages_new.basic_details': {
      ...generalFailures,
      PROFILE_DETAILS_VALIDATION_ERR:
        "The customer's Aadhaar or PAN details are incomplete. Please have them updated.",
    },
    'ca_error_messages_new.business_document': {
      panAadhaarLinkageMsg: "A sole proprietor's PAN must be linked to the Aadhaar number.",
      noIndividualJourney: "An account in an individual's name is not offered here.",
      noSolepropJourney: "A sole proprietor's account is not offered here.",
      SolePropDocumentErr: 'Please have both documents verified.',
      MisMatchDropDownErr: 'Please say why the address differs.',
      docDefaultExhaust: 'The document could not be checked. Please try again.',
      docTechnicalFail_4081: 'The <Document name> register is out of reach.',
      docVerificationFail: 'This <Document name> number could not be verified.',
      docStateFail_4083: 'This <Document name> is not active.',
      docCertificateFail_4084: 'This <Document name> certificate has expired.',
      docVerificationExhaust: "The tries are used up. Please open the account in the individual's name.",
      docPinMatchFail: "The document's PIN code is not that of the shop.",
      docNameMatchFail: 'The names on the documents differ.',
      udyamNameMatchFail: "The UDYAM registration is not in the customer's name.",
      docLegalNameMatchFail: "The legal name on the document is not the customer's.",
      docAddMatchFail: "The document's address is not that of the shop.",
      docMisMatchExhaust: 'The documents do not match. The account cannot be opened.',
    },
    'ca_error_messages_new.corr_address_details': {
      TECHNICAL_ERROR: 'The photos could not be checked. Please take them again.',
      shopNameIsNotFetched: "The shop's name could not be read.",
      ifShopLivelinessImage1: 'Please photograph the front of the shop itself, not a picture of it.',
      ifShopLivelinessImage2: 'Please photograph the inside of the shop itself, not a picture of it.',
      ifShopTypeIsNotPermanent: 'The shop must be a permanent one.',
      ifInterImageNobMatch: 'The two photos show different kinds of shop.',
      ifShopIsNotVisibleOrDetected: 'No shop can be seen.',
      ShopkeeperNotDetected: 'The owner must be in the photo.',
      ifImage1NeedsToBeShopFront: 'The first photo must show the front.',
      ifImage2NeedsToBeShopInside: 'The second photo must show the inside.',
      image2IsShopInsideUploage: 'Please take the inside photo again.',
      ShopNameNotVisible: "The shop's board must be in the photo.",
      NobRejection: 'This kind of business is not served.',
      shopNameMismatch: 'The name on the board is not that on the documents.',
      nOBMismatch: 'The photos show another kind of business than the documents.',
      shopClosed: 'The shop is closed in the photos. Please take them while it is open.',
    },
    'ca_error_messages_new.business_details': generalFailures,
    'ca_error_messages_new.nominee': generalFailures,
  },
};
