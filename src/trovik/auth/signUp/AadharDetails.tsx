import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';
import {useEffect, useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';
import {track} from '../../../shared/track';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {underLoader} from '../../core/overlays/underLoader';
import {useAppState} from '../../core/state/store';
import {MyButtonPaper} from '../../core/widgets/MyButtonPaper';
import {EventConst} from '../../texts/EventConst';
import {type CustomerDetail, fetchCustomerDetails} from './customerRequests';
import {showStep} from './roads';

function toDay(date?: string | null) {
  if (!date) return '';
  const day = parseISO(date);
  return isValid(day) ? format(day, 'dd/MM/yyyy') : date.replaceAll('-', '/');
}

const mask = (number: string) => number.slice(0, 8).replace(/\d/g, 'X') + number.slice(8);

/** Shows the agent the identity that the Aadhaar check returned. */
export function AadharDetails() {
  const number = useAppState('aadharNum');
  const [detail, setDetail] = useState<CustomerDetail>();

  useEffect(() => {
    underLoader(fetchCustomerDetails).then(data => setDetail(data?.customerDetail));
  }, []);

  const onVerify = () => {
    track(EventConst.TrovikOnboarding_Pg4AadhaarDetails_Verify);
    track(EventConst.TrovikOnboarding_Pg4UploadProfile_Screen);
    showStep('SCREEN-4');
  };

  return (
    <>
      <View style={styles.details}>
        {detail?.photo ? (
          <Image source={{uri: `data:image/png;base64,${detail.photo}`}} style={styles.photo} />
        ) : (
          <Picture name="DefaultUserProfile" size={100} style={styles.picture} />
        )}
        <View style={styles.row}>
          <Detail label="Full name" value={detail?.custFullName} />
          <Detail label="Care of" value={detail?.careOf} />
        </View>
        <View style={styles.row}>
          <Detail label="Date of birth" value={toDay(detail?.custDob)} />
          <Detail
            label="Gender"
            value={detail && (detail.gender?.toLowerCase() === 'm' ? 'Male' : 'Female')}
          />
        </View>
        <View style={styles.row}>
          <Detail label="Your aadhaar number" value={mask(number)} />
        </View>
        <View style={styles.row}>
          <Detail
            label="Full address"
            value={[detail?.permAddr1, detail?.permAddr2].filter(Boolean).join(' ')}
          />
        </View>
      </View>
      <MyButtonPaper title="Verify" onPress={onVerify} />
    </>
  );
}

const Detail = ({label, value}: {label: string; value?: string | null}) => (
  <View style={styles.detail}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  details: {flexGrow: 1, gap: 8, paddingTop: 8},
  photo: {width: 150, height: 150, borderRadius: 75, alignSelf: 'center'},
  picture: {alignSelf: 'center'},
  row: {flexDirection: 'row', gap: 16},
  detail: {flex: 1},
  label: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.black},
  value: {
    minHeight: 24,
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 18,
    lineHeight: 24,
    color: COLORS.black,
  },
});
