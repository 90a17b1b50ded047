import {Choice} from '@/shared/ui/Choice';
import {Row} from '@/shared/ui/layout';
import {SelectField} from '@/shared/ui/SelectField';
import {Txt} from '@/shared/ui/Txt';
import {MER_DEV_ENV, MER_QA_ENV, MER_UAT_ENV} from '@/trovik/core/environment';
import type {TestEnvironment} from '@/trovik/core/state/areas/session';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

const trovikEnivronmentDropdownValues: {label: string; value: TestEnvironment}[] = [
  {label: text.EV1_LABEL, value: text.EV1_VALUE},
  {label: text.EV2_LABEL, value: text.EV2_VALUE},
  {label: text.EV4_LABEL, value: text.EV4_VALUE},
  {label: text.EV5_LABEL, value: text.EV5_VALUE},
  {label: text.UAT_LABEL, value: text.UAT_VALUE},
];

const merchantEnvironments = [
  {label: 'QA', value: MER_QA_ENV},
  {label: 'DEV', value: MER_DEV_ENV},
  {label: 'UAT', value: MER_UAT_ENV},
];

const CAPTION = 'Select Environemnt: ';

/** Only in test builds: lets the user choose the test services. */
export function EnvironmentPickers() {
  const environment = useAppState('getEnvType');
  const merchantEnvironment = useAppState('getRadioType');
  return (
    <>
      <SelectField
        label={CAPTION}
        options={trovikEnivronmentDropdownValues}
        value={environment}
        onChange={value => dispatch.getEnvType(value)}
      />
      <Txt size={12} tone="muted">
        {CAPTION}
      </Txt>
      <Row wrap gap={24} accessibilityRole="radiogroup">
        {merchantEnvironments.map(({label, value}) => (
          <Choice
            key={value}
            kind="radio"
            label={label}
            checked={value === merchantEnvironment}
            onPress={() => dispatch.getRadioType(value)}
          >
            <Txt tone={value === merchantEnvironment ? 'link' : 'muted'}>{label}</Txt>
          </Choice>
        ))}
      </Row>
    </>
  );
}
