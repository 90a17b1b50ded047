/*
 * Shows the outlet held in the shared outlet section in one of two layouts and begins a visit from
 * the footer button. A record with account status MER is drawn as a merchant profile with a grid
 * of labelled values; any other gets name, address and distance. The same distinction picks the
 * tap event for the check-in gate, which also receives the outlet's number and a way to take the
 * address.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Detail} from '@/shared/ui/Detail';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {createAddressHolder} from '@/trovik/common/visit/addressHolder';
import {CheckInGate} from '@/trovik/common/visit/gates';
import type {MerchantProfile, OutletRecord} from '@/trovik/core/state/areas/outlets';
import {useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';

/** The outlet that was opened last, and the button that begins a visit there. */
export function MyOutletsDetails() {
  const {outletDetails} = useAppState('outletSection');
  // Passing the function itself makes React create the holder once per mounted screen, so refresh
  // and take belong to the same holder over all renders.
  const [address] = useState(createAddressHolder);
  useOnFirstShow(address.refresh);

  // Undefined for any other status and for a record without data, so this one value decides both
  // the layout and the event.
  const merchant = outletDetails.data?.accountDetails?.status === 'MER' ? outletDetails.data : undefined;
  // take is handed over uncalled, so the address is read by the gate and not at the press itself.
  const checkIn = () =>
    CheckInGate({
      tapEvent: merchant ? EventConst.TVK_MERCHANT_PROFILE_OUTLET_CHECKIN : EventConst.TVK_RET_OUTLET_CHECKIN,
      newAddress: address.take,
      outletNo: outletDetails.outletNumber ?? '',
    });

  return (
    <Screen ground="card" footer={<MyButtonPaper title="Check In" onPress={checkIn} />}>
      {merchant ? <Merchant profile={merchant} /> : <Outlet outlet={outletDetails} />}
      <Divider />
    </Screen>
  );
}

/**
 * Missing address lines are dropped before the join: 'Gate 5' and 'Delhi' give 'Gate 5 Delhi', and
 * a lone line gets no stray space.
 */
const Outlet = ({outlet: {outletName, address, distance}}: {outlet: OutletRecord}) => (
  <Row gap={12} align="flex-start">
    <Column fill gap={4}>
      <Heading size={18}>{outletName}</Heading>
      <Txt tone="muted">{[address?.addressLine1, address?.addressLine2].filter(Boolean).join(' ')}</Txt>
    </Column>
    <Detail label="Distance" value={distance} align="right" style={styles.distance} />
  </Row>
);

/**
 * A missing flag reads No, just like false.
 */
const yesOrNo = (eligible?: boolean) => (eligible === true ? 'Yes' : 'No');

function Merchant({profile}: {profile: MerchantProfile}) {
  // Parts of the profile can be null, as settlementDetails may be, so the reads below use ?. and
  // leave such values undefined.
  const {individualDetails: person, accountDetails: account, settlementDetails: settlement} = profile;
  // The keys are the visible labels and the React keys at once, and their order is the order on
  // screen.
  const values = {
    'Merchant Name': person?.name,
    Category: account?.category,
    'Merchant mobile no.': person?.mobileNo,
    'Settlement Account': settlement?.accountNo,
    'onBoarded with': person?.onboardingType,
    'Settlement Bank': settlement?.ifsc,
    'Account Status': account?.status,
    Circle: person?.circle,
    'Available Balance': person?.availableBalance,
    'onBoarded since': account?.activationDate,
    'Eligible-For Re-KYC': yesOrNo(person?.eligibleForRekyc),
    'Eligible-For Upgrade': yesOrNo(person?.eligibleForUpgrade),
  };
  return (
    <>
      <Heading size={18}>{person?.shopName}</Heading>
      <Divider />
      <Row wrap gap={12} align="flex-start">
        {Object.entries(values).map(([label, value]) => (
          <Detail key={label} label={label} value={value} style={styles.half} />
        ))}
      </Row>
    </>
  );
}

/**
 * Twice 47% leaves 6% of the row for the gap of 12 between two details.
 */
const styles = StyleSheet.create({distance: {maxWidth: '35%'}, half: {width: '47%'}});
