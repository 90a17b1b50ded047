import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {CheckInGate} from '../common/visit/gates';
import {createHeldAddress} from '../common/visit/heldAddress';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import type {MerchantProfile, OutletRecord} from '../core/state/areas/outlets';
import {useAppState} from '../core/state/store';
import {CardContainer} from '../core/widgets/CardContainer';
import {Detail} from '../core/widgets/Detail';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';
import {EventConst} from '../texts/EventConst';

/** The outlet that was opened last, and the way into a visit there. */
export function MyOutletsDetails() {
  const {outletDetails} = useAppState('outletSection');
  const [address] = useState(createHeldAddress);
  useEffect(() => void address.refresh(), [address]);

  const merchant = outletDetails.data?.accountDetails?.status === 'MER' ? outletDetails.data : undefined;
  const checkIn = () =>
    CheckInGate({
      tapEvent: merchant ? EventConst.TVK_MERCHANT_PROFILE_OUTLET_CHECKIN : EventConst.TVK_RET_OUTLET_CHECKIN,
      newAddress: address.take,
      outletNo: outletDetails.outletNumber ?? '',
    });

  return (
    <CardContainer>
      <ScrollView>
        {merchant ? <Merchant profile={merchant} /> : <Outlet outlet={outletDetails} />}
      </ScrollView>
      <MyButtonPaper title="Check In" onPress={checkIn} />
    </CardContainer>
  );
}

const Outlet = ({outlet: {outletName, address, distance}}: {outlet: OutletRecord}) => (
  <View style={styles.row}>
    <View style={styles.outlet}>
      <Text accessibilityRole="header" style={styles.heading}>
        {outletName}
      </Text>
      <Text style={styles.address}>
        {[address?.addressLine1, address?.addressLine2].filter(Boolean).join(' ')}
      </Text>
    </View>
    <Detail label="Distance" value={distance} style={styles.distance} />
  </View>
);

const yesOrNo = (eligible?: boolean) => (eligible === true ? 'Yes' : 'No');

function Merchant({profile}: {profile: MerchantProfile}) {
  const {individualDetails: person, accountDetails: account, settlementDetails: settlement} = profile;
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
      <Text accessibilityRole="header" style={styles.heading}>
        {person?.shopName}
      </Text>
      <View style={[styles.row, styles.values]}>
        {Object.entries(values).map(([label, value]) => (
          <Detail key={label} label={label} value={value} style={styles.half} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: COLORS.color_D3D3D3,
  },
  outlet: {flex: 1, gap: 6},
  distance: {alignItems: 'flex-end', maxWidth: '35%'},
  heading: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 18, color: COLORS.color_292C31},
  address: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, lineHeight: 20, color: COLORS.color_696B6F},
  values: {
    flexWrap: 'wrap',
    gap: 0,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
  },
  half: {width: '50%', paddingRight: 8, paddingBottom: 14},
});
