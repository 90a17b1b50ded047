import {asText} from '@/shared/asSent';
import {track} from '@/shared/track';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocation} from '@/trovik/core/phone/positions';
import {listOf} from '@/trovik/core/requests/replies';
import {getUpdatedDeviceId} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {postPanConsent} from '@/trovik/onboarding/common/application/applicationRequests';
import {toIsoDate} from '@/trovik/onboarding/common/dates';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {currentApplication} from '../application';
import {getCircleQuietly, getStaticData, post, postToCustomer, stepBody} from '../retailerRequests';
import type {Income, IncomeSlab} from './incomeForm';
import type {DocType} from './judgeIncome';

export interface SlabReply {
  incomeSlab?: IncomeSlab[] | null;
}

export async function getIncomeSlabs(signal: AbortSignal) {
  const data = await getStaticData<SlabReply>(
    ['languages', 'natureOfBusinesses', 'incomeSlabDetails'],
    '*/*',
    signal,
  );
  return data && {slabs: listOf(data.incomeSlab)};
}

interface DocumentFields {
  docNumber: string;
  [field: string]: string;
}

/**
 * `saved`: a document's fields when it is saved itself. `listed`: its fields in the list that is saved with the income.
 * The service expects the two different spellings of Form 60.
 */
const documentKinds: Record<DocType, (income: Income) => {saved: DocumentFields; listed: DocumentFields}> = {
  PAN: ({pan, panName, dateOfBirth, fatherName}) => ({
    saved: {docNumber: pan, fullName: panName, dateOfBirth: toIsoDate(dateOfBirth), fatherName},
    listed: {docNumber: pan},
  }),
  GSTN: ({gstin}) => ({
    saved: {docNumber: gstin.toUpperCase()},
    listed: {docNumber: gstin},
  }),
  'FORM-60': () => {
    const {mobileNo} = currentApplication();
    return {saved: {docNumber: `${mobileNo}Form-60`}, listed: {docNumber: `${mobileNo} FORM-60`}};
  },
  'PAN-ACK': ({ackNumber, ackDate}) => {
    const fields = {docNumber: ackNumber, docDateIssue: toIsoDate(ackDate)};
    return {saved: fields, listed: fields};
  },
};

/**
 * The state of the shop, which goes with the GST number. A resumed application hasn't passed the location step, so it
 * is found by the position. If there is none, the text is empty, and the user isn't told.
 */
async function findState({latitude, longitude}: GeoPosition, signal: AbortSignal): Promise<string> {
  const {circleState} = store.getState();
  if (circleState) return circleState;
  const {pin} = await getAddress(latitude, longitude);
  const found = pin ? await getCircleQuietly(String(pin), signal) : undefined;
  return asText(found?.value?.state);
}

async function saveDocument(docType: DocType, income: Income, signal: AbortSignal): Promise<boolean> {
  if (docType === 'PAN' && !(await postPanConsent('RET', signal))) return false;
  track(EventConst.RKYC_RET_DETAILS_SELECT_AGRI_INCOME);
  track(EventConst.RKYC_RET_DETAILS_SELECT_OTHER_INCOME);
  const position = await refreshLocation(signal);
  if (!position) return false;
  const appType = MessageConst.APP_TYPE_VALUE;
  return !!(await post('RET_UPLOAD_ADHAR_CARD_DOC', {
    headers: {
      deviceId: getUpdatedDeviceId(),
      browserType: 'Web-Kit-Flow',
      processorInfo: 'Dual Core',
      appType,
    },
    body: {
      docType,
      ...documentKinds[docType](income).saved,
      ...(docType === 'GSTN' && {onboardingState: await findState(position, signal)}),
      metaRequestDTO: {appType, applicationId: currentApplication().appId},
      ...stepBody(),
    },
    signal,
  }));
}

/** Saves one document after the other. The first failure ends it. */
export async function saveDocuments(
  documents: DocType[],
  income: Income,
  signal: AbortSignal,
): Promise<boolean> {
  for (const docType of documents) {
    if (!(await saveDocument(docType, income, signal))) return false;
  }
  return true;
}

export const saveIncome = (documents: DocType[], income: Income, signal: AbortSignal) =>
  postToCustomer('/income', {
    body: {
      isPanProvided: String(!!income.pan),
      isForm60Provided: String(income.isForm60),
      isPanAckProvided: String(income.hasAppliedPan),
      isGstProvided: String(!!income.gstin),
      agricultureIncomeCode: income.agricultural?.incomeSlabId,
      otherIncomeCode: income.other?.incomeSlabId,
      appId: currentApplication().appId,
      documentDetails: documents.map(docType => ({docType, ...documentKinds[docType](income).listed})),
    },
    signal,
  });
