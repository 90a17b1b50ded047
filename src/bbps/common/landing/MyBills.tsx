import {Empty} from '@/shared/ui/Empty';
import {Heading} from '@/shared/ui/Txt';
import {BillPage} from '../shell/BillPage';
import type {Status} from '../shell/useStatus';
import {BillCard} from './BillCard';
import type {MyBillItem} from './billCardTexts';
import {CarouselComponent} from './CarouselComponent';
import type {Tiles} from './CarouselItemComponent';
import type {CategoryResponse} from './categories';

/** So far no service provides `bills`. */
export interface MyBillsParams {
  categoryResponseList?: CategoryResponse;
  bills?: MyBillItem[];
}

/** What each edition gives the list. */
export interface MyBillsEdition {
  status: Status;
  tiles: Tiles;
  /** Shown above the bills, if there are any. */
  heading?: string;
  takesBookings: boolean;
  buttonPressed: (bill: MyBillItem) => void;
}

/** The body of the landing: the categories, and under them the saved bills. */
export function MyBills({categoryResponseList, bills = [], ...edition}: MyBillsParams & MyBillsEdition) {
  const {status, tiles, heading, takesBookings, buttonPressed} = edition;
  const isBare = !status.isLoading && !categoryResponseList?.categories?.length && bills.length === 0;
  return (
    <BillPage status={status}>
      {isBare && <Empty text="Nothing to show" />}
      {categoryResponseList && <CarouselComponent {...tiles} categoryResponseList={categoryResponseList} />}
      {!!heading && bills.length > 0 && <Heading weight="bold">{heading}</Heading>}
      {bills.map(bill => (
        <BillCard
          key={`${bill.subCategory} ${bill.displayRef}`}
          bill={bill}
          takesBookings={takesBookings}
          onPress={() => buttonPressed(bill)}
        />
      ))}
    </BillPage>
  );
}
