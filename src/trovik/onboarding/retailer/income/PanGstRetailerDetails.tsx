import {View} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Screen} from '@/shared/ui/Screen';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {type Form, useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ListPicker} from '../ListPicker';
import {AcknowledgementFields} from './AcknowledgementFields';
import {type Income, type SlabName, withPanToggled, withSlab} from './incomeForm';
import {PanFields} from './PanFields';
import {useIncome} from './useIncome';

/** The retailer's income, and the tax documents that it requires. */
export function PanGstRetailerDetails({route}: ScreenProps<'PanGstRetailerDetails'>) {
  const {form, slabs, panMandatory, proceed} = useIncome(route.params.isPanMandatory);
  const chosen = {agricultural: useValue(form, 'agricultural'), other: useValue(form, 'other')};
  const hasPan = useValue(form, 'hasPan');
  const hasAppliedPan = useValue(form, 'hasAppliedPan');

  const picker = (name: SlabName, label: string) => (
    <ListPicker
      label={label}
      entries={slabs}
      textOf={slab => slab.incomeSlabDesc}
      chosen={chosen[name]}
      onChoose={slab => form.fill(withSlab(form.values(), name, slab, panMandatory))}
    />
  );

  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      {picker('agricultural', text.AGR_INCOME_LABLE)}
      {picker('other', text.OTHER_INCOME_LABLE)}
      {!panMandatory && <DocumentChoices form={form} />}
      {hasPan && <PanFields form={form} />}
      {hasAppliedPan && <AcknowledgementFields form={form} />}
    </Screen>
  );
}

function DocumentChoices({form}: {form: Form<Income>}) {
  const hasPan = useValue(form, 'hasPan');
  const hasAppliedPan = useValue(form, 'hasAppliedPan');
  const isForm60 = useValue(form, 'isForm60');
  const showForm60 = useValue(form, 'showForm60');
  return (
    <View>
      <Choice
        label={text.I_HAVE_PAN_LABLE}
        checked={hasPan}
        onPress={() => form.edit(withPanToggled(form.values()))}
      />
      {!hasPan && (
        <Choice
          label={text.I_HAVE_APPLIED_PAN_LABLE}
          checked={hasAppliedPan}
          onPress={() => form.fill({hasAppliedPan: !hasAppliedPan})}
        />
      )}
      {showForm60 && (
        <Choice
          label={text.I_CONSENT_FORM_60_LABLE}
          checked={isForm60}
          onPress={() => form.fill({isForm60: !isForm60})}
        />
      )}
    </View>
  );
}
