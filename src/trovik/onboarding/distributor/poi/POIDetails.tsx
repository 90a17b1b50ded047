import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Star, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {ConsentList} from '@/trovik/onboarding/common/consents/ConsentList';
import {FormDate, FormDropdown, FormField, FormFields} from '@/trovik/onboarding/common/form/FormField';
import {useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {Note} from '@/trovik/onboarding/common/widgets/Note';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {DistPoiPoaModal} from '../verification/DistPoiPoaModal';
import {AlertDistModal} from '../verification/ProgressModals';
import {panFields} from './poiForm';
import {usePoiDetails} from './usePoiDetails';

/** The proof of identity: PAN, turnover and GST number. */
export function POIDetails() {
  const step = usePoiDetails();
  const {form, pinCode, verification} = step;
  const foundPin = useValue(form, 'pinCode');
  const hasTurnover = !!useValue(form, 'turnover');
  return (
    <Screen ground="cards" footer={<AppButton title={text.PROCEED} onPress={step.proceed} />}>
      <Card>
        <Row>
          <Column fill gap={0}>
            <Txt size={12} tone="muted">
              {text.SHOP_LOCATION_PIN_CODE}
              <Star />
            </Txt>
            <Txt size={16} weight="medium">
              {foundPin || '-'}
            </Txt>
          </Column>
          <Link title={text.RETRY} icon={<Picture name="retry" size={16} />} onPress={pinCode.retry} />
        </Row>
        <Heading size={14}>{text.FILL_DETAILS_AS_PER_PAN}</Heading>
        <FormFields form={form} fields={panFields} />
        <FormDate
          form={form}
          name="dateOfBirth"
          label={text.DATE_OF_BIRTH}
          pattern={text.DATE_FORMAT_SLASH}
          required
          keepsError
        />
        <Note title={text.NOTE} text={text.NOTE_PAN} />
      </Card>

      <Card>
        <FormDropdown
          form={form}
          name="turnover"
          label={text.ANNUAL_TURNOVER}
          required
          options={pinCode.turnovers}
          onChoose={step.chooseTurnover}
        />
        <FormField
          form={form}
          name="gstNumber"
          label={text.GST_NUMBER}
          required={step.needsGst}
          maxLength={50}
          autoCapitalize="characters"
          onEdit={step.onGstNumberEdit}
        />
        <Note title={text.NOTE} text={text.NOTE_GST} />
        {hasTurnover && <ConsentList consents={step.consents} group={step.group} />}
      </Card>

      {verification.pending && <AlertDistModal checks={verification.pending} isGSTGiven={step.isGSTGiven} />}
      {verification.question && <DistPoiPoaModal {...verification.question} />}
    </Screen>
  );
}
