import {format} from 'date-fns/format';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {readTime} from '@/shared/readTime';
import {track} from '@/shared/track';
import {Column, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {useAppState} from '@/trovik/core/state/store';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {EventConst} from '@/trovik/texts/EventConst';
import {type CustomerDetail, fetchCustomerDetails} from './customerRequests';
import {showStep} from './wizardFlows';

function toDay(date?: string | null) {
  const day = readTime(date);
  return Number.isNaN(day) ? date : format(day, 'dd/MM/yyyy');
}

const mask = (number: string) => number.slice(0, 8).replace(/\d/g, 'X') + number.slice(8);

/** Shows agents their personal data, as the Aadhaar check has returned it. */
export function AadharDetails() {
  const number = useAppState('aadharNum');
  const life = useLifetime();
  const [detail, setDetail] = useState<CustomerDetail>();

  useOnFirstShow(async () =>
    setDetail((await underLoader(() => fetchCustomerDetails(life)))?.customerDetail),
  );

  const onVerify = () => {
    track(EventConst.TrovikOnboarding_Pg4AadhaarDetails_Verify);
    track(EventConst.TrovikOnboarding_Pg4UploadProfile_Screen);
    showStep('SCREEN-4');
  };

  return (
    <>
      <Column style={styles.details}>
        <Column align="center">
          <Portrait photo={detail?.photo} size={detail?.photo ? 150 : 100} />
        </Column>
        <Row gap={16} align="flex-start">
          <Entry label="Full name" value={detail?.custFullName} />
          <Entry label="Care of" value={detail?.careOf} />
        </Row>
        <Row gap={16} align="flex-start">
          <Entry label="Date of birth" value={toDay(detail?.custDob)} />
          <Entry
            label="Gender"
            value={detail && (detail.gender?.toLowerCase() === 'm' ? 'Male' : 'Female')}
          />
        </Row>
        <Row>
          <Entry label="Your aadhaar number" value={mask(number)} />
        </Row>
        <Row>
          <Entry
            label="Full address"
            value={[detail?.permAddr1, detail?.permAddr2].filter(Boolean).join(' ')}
          />
        </Row>
      </Column>
      <MyButtonPaper title="Verify" onPress={onVerify} />
    </>
  );
}

const Entry = ({label, value}: {label: string; value?: string | null}) => (
  <Column fill gap={0}>
    <Txt>{label}</Txt>
    <Txt size={18} weight="semiBold" style={styles.value}>
      {value}
    </Txt>
  </Column>
);

const styles = StyleSheet.create({details: {flexGrow: 1}, value: {minHeight: 25}});
