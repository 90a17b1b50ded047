import {listOf} from '../../../core/requests/replies';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import type {SentDocument} from '../../common/documents/sendPhotos';
import type {Saved} from '../../common/form/form';
import {fetchData, fetchSaved, isAccepted} from '../../common/service/runRequest';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {currentApplication, customerHeader} from '../application';
import type {Deposit} from './depositForm';

export type DepositLists = Record<'security' | 'payment', OptionRow[]>;

export async function getSecurityData(life: AbortSignal): Promise<DepositLists | undefined> {
  const data = await fetchData<{staticData: Partial<DepositLists> | null}>({
    endpoint: 'getSecurityData',
    headers: customerHeader(),
    onRefusal: 'silence',
    life,
  });
  return data && {security: listOf(data.staticData?.security), payment: listOf(data.staticData?.payment)};
}

export const getSecurityDepositData = (life: AbortSignal) =>
  fetchSaved<Saved<Deposit>>({
    endpoint: 'getSecurityDepositData',
    id: currentApplication().appId,
    headers: customerHeader(),
    onNoReply: '',
    life,
  });

/** Registers the uploaded proof. */
export const submitSecurityDetails = ({fileRequestId, fileName}: SentDocument) =>
  isAccepted({
    endpoint: 'saveDocStore',
    headers: customerHeader(),
    body: {
      appId: currentApplication().appId,
      docType: OnboardingConst.SECURITY_DEPOSIT,
      fileRequestId,
      fileName,
    },
    encrypted: true,
  });

/** Also the fields that the security type hides are sent. */
export const saveSecurityDetails = ({
  amount,
  senderName,
  txnId,
  paymentMode,
  securityType,
  waiverReason,
}: Deposit) =>
  isAccepted({
    endpoint: 'saveSecurityDetails',
    headers: customerHeader(),
    body: {
      appId: currentApplication().appId,
      amount,
      senderName,
      txnId,
      paymentMode,
      securityType,
      waiverReason,
    },
    encrypted: true,
  });
