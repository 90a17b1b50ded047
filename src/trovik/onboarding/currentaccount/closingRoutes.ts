// From the review to the opened account.
import type {Routes} from '../../core/navigation/routeTypes';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    ReviewScreen: FromScreen;
    TncPage: undefined;
    SubscriptionCharges: undefined;
    ChargesScreen: undefined;
    PaymentScreen: undefined;
    SuccessStatus: undefined;
    ChargesFailureScreen: undefined;
    AccountStatusScreen: FromScreen;
    SuccessScreen: undefined;
  }
}

export const closingRoutes = {
  ReviewScreen: {header: 'feature', title: 'Review Application'},
  TncPage: {header: 'feature', title: 'Customer Declarations'},
  SubscriptionCharges: {header: 'titleOnly', title: 'Subscription Charges'},
  ChargesScreen: {header: 'titleOnly', title: 'Onboarding Charges'},
  PaymentScreen: {header: 'titleOnly', title: 'Payment Status'},
  SuccessStatus: {header: 'titleOnly', title: 'Payment Status'},
  ChargesFailureScreen: {header: 'titleOnly', title: 'Payment Status'},
  AccountStatusScreen: {header: 'titleOnly', title: 'Account Status'},
  SuccessScreen: {header: 'titleOnly', title: 'Account Status'},
} satisfies Routes;
