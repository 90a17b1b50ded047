import {Choice} from '@/shared/ui/Choice';
import {Row} from '@/shared/ui/layout';
import {SelectField} from '@/shared/ui/SelectField';
import {Txt} from '@/shared/ui/Txt';
import {MER_DEV_ENV, MER_QA_ENV, MER_UAT_ENV} from '@/trovik/core/environment';
import {trovikEnivronmentDropdownValues} from '@/trovik/core/requests/endpoints';
import {dispatch, useAppState} from '@/trovik/core/state/store';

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
