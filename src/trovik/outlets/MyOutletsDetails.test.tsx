/*
 * Drives the details screen through the app's navigation with sandbox replies. Each case puts a
 * record into the outlet section, opens the route, waits for the expected texts and presses Check
 * In; the outlet number that arrives at the CheckIn route is then compared.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import type {OutletRecord} from '@/trovik/core/state/areas/outlets';
import {OUTLETS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {changeOutletSection} from './outletSection';

/**
 * Has no outletNumber, so the screen sends '' and both merchant rows expect an empty outletNo.
 */
const merchant = (status: string): OutletRecord => ({
  data: {
    individualDetails: {shopName: 'Gupta Sweets', eligibleForRekyc: true},
    accountDetails: {status},
    settlementDetails: null,
  },
});

// CLOSED is not MER, so the second row gets the plain outlet layout, recognised by its Distance
// label.
test.each<[string, OutletRecord, string[], string]>([
  ['a merchant', merchant('MER'), ['Gupta Sweets', 'Eligible-For Re-KYC', 'Yes', 'No'], ''],
  ['a closed merchant', merchant('CLOSED'), ['Distance'], ''],
  [
    'any other outlet',
    {
      outletNumber: OUTLETS.distributor,
      outletName: 'Rajiv Chowk',
      address: {addressLine1: 'Gate 5', addressLine2: 'Delhi'},
    },
    ['Rajiv Chowk', 'Gate 5 Delhi', 'Distance'],
    OUTLETS.distributor,
  ],
])('shows %s and leads to the check-in there', async (_, outletDetails, texts, outletNo) => {
  await openScreen('MyOutlets', {replies: {'/users/attendanceview': ok({attendance: [{attendanceId: 1}]})}});
  await screen.findByText('Sharma General Store');
  // The record must be in the state before the route opens, because the screen reads it from there
  // and not from route params.
  act(() => {
    changeOutletSection({outletDetails});
    openRoute('MyOutletsDetails');
  });
  for (const text of texts) await screen.findByText(text);
  fireEvent.press(screen.getByRole('button', {name: 'Check In'}));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'CheckIn', params: {outletNo}}),
  );
});
