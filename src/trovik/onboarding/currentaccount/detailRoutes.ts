// From the e-KYC to the review.
import type {Routes} from '../../core/navigation/routeTypes';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    BasicDetails: FromScreen;
    BusinessDocument: undefined;
    CorrAddressDetails: undefined;
    BusinessDetails: undefined;
    NomineeDetails: undefined;
    EditBasicDetails: undefined;
    EditCorrAddressDetails: undefined;
    EditBusinessDeatils: undefined;
  }
}

export const detailRoutes = {
  BasicDetails: {header: 'feature', title: 'Profile Details'},
  BusinessDocument: {header: 'feature', title: 'Document Details'},
  CorrAddressDetails: {header: 'titleOnly', title: 'Correspondence Address'},
  BusinessDetails: {header: 'feature', title: 'Business Details'},
  NomineeDetails: {header: 'feature', title: 'Nomination Details'},
  EditBasicDetails: {header: 'feature', title: 'Edit Profile Details'},
  EditCorrAddressDetails: {header: 'feature', title: 'Edit Correspondance Address'},
  EditBusinessDeatils: {header: 'feature', title: 'Edit Business Deatils'},
} satisfies Routes;
