// The last steps of an opening: review, declarations, fee and the account's outcome.
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {AccountStatusScreen} from './account/AccountStatusScreen';
import type {AccountOutcome} from './account/accountOutcomes';
import {SuccessScreen} from './account/SuccessScreen';
import {TncPage} from './declarations/TncPage';
import {ChargesFailureScreen} from './fee/ChargesFailureScreen';
import {ChargesScreen} from './fee/ChargesScreen';
import {PaymentScreen} from './fee/PaymentScreen';
import {SuccessStatus} from './fee/SuccessStatus';
import {SubscriptionCharges} from './plans/SubscriptionCharges';
import {ReviewScreen} from './review/ReviewScreen';

/**
 * Merges these parameters into the shared `RouteParameters`, from which `ScreenProps` gets the
 * type of `route.params`. The path must lead to the same module as the aliased import above, or
 * the entries would not reach it.
 */
declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    ReviewScreen: FromScreen;
    TncPage: FromScreen;
    /**
     * Opened without any parameters.
     */
    SubscriptionCharges: undefined;
    ChargesScreen: FromScreen;
    /** `thresholdFlag`: the customer's turnover is above the threshold. */
    PaymentScreen: {fromScreen?: string; thresholdFlag: boolean};
    SuccessStatus: FromScreen;
    /**
     * `useCharges` passes one of three values: no reply came, the tries brought no code, or the
     * bank gives no further code.
     */
    ChargesFailureScreen: {fromScreen?: string; status: string};
    AccountStatusScreen: FromScreen;
    /** `status` is null after a failure that the bank hasn't explained. */
    SuccessScreen: {fromScreen?: string; status: AccountOutcome | null};
  }
}

/**
 * `satisfies` checks the entries against `Routes` but keeps their exact keys and literal types,
 * which an annotation would widen. Each `screen` is a function, so its component is read only when
 * the function is called, not while this table is built.
 */
export const lastStepRoutes = {
  ReviewScreen: {header: 'feature', title: 'Review Application', screen: () => ReviewScreen},
  TncPage: {header: 'feature', title: 'Customer Declarations', screen: () => TncPage},
  SubscriptionCharges: {
    header: 'titleOnly',
    title: 'Subscription Charges',
    // A new screen needs an entry both here and in `RouteParameters` above.
    screen: () => SubscriptionCharges,
  },
  ChargesScreen: {header: 'titleOnly', title: 'Onboarding Charges', screen: () => ChargesScreen},
  PaymentScreen: {header: 'titleOnly', title: 'Payment Status', screen: () => PaymentScreen},
  SuccessStatus: {header: 'titleOnly', title: 'Payment Status', screen: () => SuccessStatus},
  ChargesFailureScreen: {header: 'titleOnly', title: 'Payment Status', screen: () => ChargesFailureScreen},
  AccountStatusScreen: {header: 'titleOnly', title: 'Account Status', screen: () => AccountStatusScreen},
  SuccessScreen: {header: 'titleOnly', title: 'Account Status', screen: () => SuccessScreen},
} satisfies Routes;
