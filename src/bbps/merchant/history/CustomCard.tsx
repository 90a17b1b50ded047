import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Colors} from '@/bbps/common/shell/tokens';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {Card} from '@/shared/ui/Card';
import {Detail} from '@/shared/ui/Detail';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {useScaleFont} from '@/shared/ui/scaling';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';
import {
  dayText,
  type HistoryTransaction,
  type HistoryTransactionDetails,
  statusOf,
  type TransactionStatus,
  timeText,
} from './transactions';

interface Props {
  payment: HistoryTransaction;
  getCustomersData: (payment: HistoryTransaction) => Promise<HistoryTransactionDetails | undefined>;
  refund: (payment: HistoryTransaction, needsNoOtp: boolean) => void;
  resendBillReceipt: (payment: HistoryTransaction) => void;
}

/** One payment. Its details are loaded whenever the card is opened. */
export function CustomCard({payment, getCustomersData, refund, resendBillReceipt}: Props) {
  const [details, setDetails] = useState<HistoryTransactionDetails>();
  const [refundFlag, setRefundFlag] = useState(false);
  const scaleFont = useScaleFont();
  // On a small phone or with large text the status moves to the next line: beside it an amount would be broken.
  const share = {flexGrow: 1, flexBasis: scaleFont(80)};
  const status = statusOf(payment);

  const showFullCard = useSingleRun(async () => {
    const loaded = await getCustomersData(payment);
    if (loaded?.refundFlag) setRefundFlag(true);
    setDetails(loaded);
  });

  if (!details) {
    return (
      <Card onPress={showFullCard}>
        <Txt weight="bold" numberOfLines={1}>
          {payment.additionalDetails?.billerName}
        </Txt>
        <Row wrap align="flex-start">
          <Detail label={Constants.caNumberText} value={payment.additionalDetails?.caNumber} style={share} />
          <Detail label={Constants.amountPaidText} value={amountOf(payment)} style={share} />
          {/* As wide as its text: a status is one long word. The least width keeps the cards' columns in line. */}
          <Column gap={0} style={{minWidth: scaleFont(104)}}>
            <Status status={status} />
          </Column>
        </Row>
      </Card>
    );
  }

  return (
    <Card>
      <Touch aria-expanded onPress={() => setDetails(undefined)} style={styles.details}>
        <Txt weight="bold">{payment.additionalDetails?.billerName}</Txt>
        <Details payment={payment} details={details} status={status} />
      </Touch>
      <Row justify="space-between">
        {status === 'initiate_refund' ? (
          <Touch
            accessibilityRole="link"
            accessibilityLabel={`${Constants.transactionStatusText} ${status}`}
            onPress={() => refund(payment, refundFlag)}
          >
            <Status status={status} isLink />
          </Touch>
        ) : (
          <Column gap={0}>
            <Status status={status} />
          </Column>
        )}
        {status === Constants.success && (
          <Link
            title={Constants.resendReceipt}
            color={Colors.COLOR_0377CC}
            onPress={() => resendBillReceipt(payment)}
          />
        )}
      </Row>
    </Card>
  );
}

const amountOf = ({totalAmount}: HistoryTransaction) =>
  (totalAmount ?? '') === '' ? '' : `₹ ${totalAmount}`;

const statusColors: Partial<Record<TransactionStatus, string>> = {
  initiate_refund: Colors.COLOR_0377CC,
  refund_failed: Colors.VANTOR_RED,
};

const Status = ({status, isLink}: {status: TransactionStatus; isLink?: boolean}) => (
  <>
    <Txt size={12} tone="muted">
      {Constants.transactionStatusText}
    </Txt>
    <Txt weight="bold" color={statusColors[status] ?? Colors.COLOR_588F64} style={isLink && styles.link}>
      {status}
    </Txt>
  </>
);

interface DetailsProps {
  payment: HistoryTransaction;
  details: HistoryTransactionDetails;
  status: TransactionStatus;
}

function Details({payment, details, status}: DetailsProps) {
  const debit = payment.debitDetails?.[0];
  return (
    <Row align="flex-start">
      <Column style={styles.left}>
        <Detail label={Constants.transactionIdText} value={debit?.transactionId} />
        <Detail label={Constants.caNumberText} value={payment.additionalDetails?.caNumber} />
        <Detail label={Constants.amountPaidText} value={amountOf(payment)} />
      </Column>
      <Column style={styles.right}>
        <Detail label={Constants.bbpsTransactionIdText} value={details.bbpsTxnId} />
        <Detail label={Constants.customerMobText} value={payment.customerDetail?.custMsisdn} />
        {(status === 'initiate_refund' || status === 'refund_failed') && (
          <Detail label={Constants.refundExpiryDateText} value={dayText(details.refundExpiryDate)} />
        )}
        <Detail label={Constants.txnDate} value={timeText(debit?.transactionTime)} />
        {!!details.paymentMode && <Detail label={Constants.paymentMode} value={details.paymentMode} />}
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create({
  details: {gap: 8},
  left: {flex: 45},
  right: {flex: 55},
  link: {textDecorationLine: 'underline'},
});
