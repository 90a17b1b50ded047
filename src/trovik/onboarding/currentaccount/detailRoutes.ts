// The steps between the e-KYC and the review, and their edits.
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {CorrAddressDetails} from './address/CorrAddressDetails';
import {EditCorrAddressDetails} from './address/EditCorrAddressDetails';
import {BusinessDeatils} from './business/BusinessDeatils';
import {EditBusinessDeatils} from './business/EditBusinessDeatils';
import {BusinessDocument} from './businessDocuments/BusinessDocument';
import {NomineeDetails} from './nominee/NomineeDetails';
import {BasicDetails} from './profile/BasicDetails';
import {EditBasicDetails} from './profile/EditBasicDetails';

/**
 * Merges these names into the shared RouteParameters interface, so that the parameters are
 * declared beside the routes. A route with `undefined` takes none. This list and the keys of
 * `detailRoutes` are written separately and have to be changed together.
 */
declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    BasicDetails: FromScreen;
    BusinessDocument: FromScreen;
    CorrAddressDetails: undefined;
    /**
     * The key is spelled differently from its component BusinessDeatils, while the edit route has
     * the component's spelling in its key.
     */
    BusinessDetails: FromScreen;
    NomineeDetails: FromScreen;
    EditBasicDetails: undefined;
    EditCorrAddressDetails: undefined;
    EditBusinessDeatils: undefined;
  }
}

/**
 * `screen` returns the component instead of holding it, so the import is read when the function is
 * called, not when this table is built. `satisfies` checks the entries against Routes but keeps
 * their exact keys in the type.
 */
export const detailRoutes = {
  BasicDetails: {header: 'feature', title: 'Profile Details', screen: () => BasicDetails},
  BusinessDocument: {header: 'feature', title: 'Document Details', screen: () => BusinessDocument},
  CorrAddressDetails: {
    header: 'titleOnly',
    title: 'Correspondence Address',
    screen: () => CorrAddressDetails,
  },
  BusinessDetails: {header: 'feature', title: 'Business Details', screen: () => BusinessDeatils},
  NomineeDetails: {header: 'feature', title: 'Nomination Details', screen: () => NomineeDetails},
  EditBasicDetails: {header: 'feature', title: 'Edit Profile Details', screen: () => EditBasicDetails},
  EditCorrAddressDetails: {
    header: 'feature',
    title: 'Edit Correspondance Address',
    screen: () => EditCorrAddressDetails,
  },
  EditBusinessDeatils: {header: 'feature', title: 'Edit Business Deatils', screen: () => EditBusinessDeatils},
} satisfies Routes;
