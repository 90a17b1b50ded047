// What the outcome screen says for each way in which the opening can end.
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';

export type AccountOutcome =
  'success' | 'SBA_FAILURE' | 'WALLET_FAILURE' | 'CA_SBA_FAILURE' | 'CA_WALLET_FAILURE' | 'CA_FAILURE';

interface ApplicantData {
  mobileNumber: string;
  isValidMerchant: boolean;
  caChargingFlag: boolean;
  caChargingBeforeAuaFlag: boolean;
}

const text = (id: string) => errorPrismicValue(Cont.successScreenError, id);

export function outcomeTexts(
  status: AccountOutcome | null,
  {mobileNumber, isValidMerchant, caChargingFlag, caChargingBeforeAuaFlag}: ApplicantData,
): {title: string; lines: string[]} {
  const oneLine = (title: string, usual: string, withRefund: string) => ({
    title: text(title),
    lines: [text(caChargingFlag && caChargingBeforeAuaFlag ? withRefund : usual)],
  });
  const notCreated = (...oldAccount: string[]) => ({
    title: text(Cont.CAOpening_Failed_title),
    lines: [
      Cont.account_failuremsg1,
      ...oldAccount,
      Cont.account_failuremsg3,
      ...(caChargingBeforeAuaFlag ? [Cont.finalRefundMsg] : []),
    ].map(text),
  });

  switch (status) {
    case Cont.success:
      return {
        title: Cont.SUCCESS_CONGRATES_MSG,
        lines: [
          Cont.SUCCEESS_MSG_1.replace(Cont.mobileNumber, mobileNumber),
          text(isValidMerchant ? Cont.SUCCEESS_MSG_MER : Cont.SUCCEESS_MSG_NOT_MER),
        ],
      };
    case Cont.SBA_FAILURE:
      return oneLine(Cont.sba_Failuretitle, Cont.sba_Failuremsg, Cont.sba_Failuremsg_refund);
    case Cont.WALLET_FAILURE:
      return oneLine(Cont.wallet_Failuretitle, Cont.wallet_Failuremsg, Cont.wallet_Failuremsg_refund);
    case Cont.CA_SBA_FAILURE:
      return notCreated(Cont.account_failure_sbamsg2);
    case Cont.CA_WALLET_FAILURE:
      return notCreated(Cont.account_failure_walletmsg2);
    case Cont.CA_FAILURE:
      return notCreated();
    default:
      return oneLine(
        Cont.CAOpening_Failed_title,
        Cont.CA_Opening_FailedMsg,
        Cont.CA_Opening_FailedMsg_refund,
      );
  }
}
