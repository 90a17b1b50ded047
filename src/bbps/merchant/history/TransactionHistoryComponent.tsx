import ReceiptText from 'lucide-react-native/icons/receipt-text';
import {FlatList, StyleSheet} from 'react-native';
import {useOpening} from '@/bbps/common/shell/OpeningContext';
import {Colors} from '@/bbps/common/shell/tokens';
import {Empty} from '@/shared/ui/Empty';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {Constants} from '../Constants';
import {CustomCard} from './CustomCard';
import {CustomHeader} from './CustomHeader';
import {OtpModalComponent} from './OtpModalComponent';
import {useHistory} from './useHistory';

/** The merchant's bill payments of a range of days, with their refunds and receipts. */
export function TransactionHistoryComponent() {
  const {close} = useOpening();
  const {payments, isLoading, loadMore, refresh, header, cardActions, otpModal} = useHistory();
  return (
    <>
      <CustomHeader {...header} title={Constants.transactionHistory} goBack={close} />
      <ProgressHUD loading={isLoading}>
        <Screen fixed contentStyle={styles.page}>
          <FlatList
            // The first rows get a new list. One that was empty doesn't report its end if they all fit on the screen.
            key={String(payments.length > 0)}
            data={payments}
            // New pages come on top. With its position as key, a card would then show another payment's details.
            keyExtractor={({paymentReqId}, place) => paymentReqId || `place ${place}`}
            renderItem={({item}) => <CustomCard {...cardActions} payment={item} />}
            ListEmptyComponent={isLoading ? null : EmptyState}
            windowSize={5}
            onEndReachedThreshold={0.2}
            onEndReached={loadMore}
            refreshing={false}
            onRefresh={refresh}
            contentContainerStyle={styles.list}
          />
        </Screen>
      </ProgressHUD>
      {otpModal && <OtpModalComponent {...otpModal} />}
    </>
  );
}

const EmptyState = () => (
  <Empty
    text={Constants.emptyText}
    picture={<ReceiptText size={64} strokeWidth={1} color={Colors.COLOR_9F9F9F} />}
  >
    <Txt tone="muted" align="center">
      {Constants.checkTransactionText}
    </Txt>
  </Empty>
);

const styles = StyleSheet.create({
  // The list has the margin, not the page: otherwise the cards' shadows would be cut off.
  page: {paddingHorizontal: 0, paddingVertical: 0},
  list: {flexGrow: 1, gap: 12, padding: GUTTER},
});
