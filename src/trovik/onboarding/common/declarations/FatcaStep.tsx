import {useState} from 'react';
import {Choice} from '@/shared/ui/Choice';
import {Column, Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading} from '@/shared/ui/Txt';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ConsentList} from '../consents/ConsentList';
import {formatDateTime} from '../dates';
import {AppButton} from '../widgets/AppButton';
import {LabelledLine} from '../widgets/LabelledLine';
import {type FatcaFlow, useFatca} from './useFatca';

/** The applicant's tax and customer declarations. Name, date and place are shown only, never sent. */
export function FatcaStep(flow: FatcaFlow) {
  const {consents, proceed, name, place, agreesToSign, setAgreesToSign} = useFatca(flow);
  const [today] = useState(() => formatDateTime(new Date(), 'DD/MM/YYYY'));
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <Heading>{text.TITLE_FATCA_CRS_DECLARATION}</Heading>
      <Divider />
      <ConsentList consents={consents} group={flow.groups.crs} />
      <Heading>{text.TITLE_CUSTOMER_DECLARATION}</Heading>
      <Divider />
      <ConsentList consents={consents} group={flow.groups.customer} />
      <Column gap={4}>
        <LabelledLine label={text.APPLICANT_SIGNATORY_NAME} value={name} />
        <LabelledLine label={text.DATE} value={today} />
        <LabelledLine label={text.PLACE} value={place} />
      </Column>
      {flow.asksToSign && (
        <Choice
          label={text.consent_i_agree}
          checked={agreesToSign}
          onPress={() => setAgreesToSign(agrees => !agrees)}
        />
      )}
    </Screen>
  );
}
