import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import type {CorrAddressBody} from '@/trovik/core/state/areas/currentAccountDetails';
import {FormDetail} from '@/trovik/onboarding/common/form/FormField';
import {type Form, useValue} from '@/trovik/onboarding/common/form/form';
import {TextField} from '../common/details/fields';
import {ShortDetails} from '../common/details/ShortDetails';
import {Cont} from '../common/tables/Cont';

interface Props {
  form: Form<CorrAddressBody>;
  onEdit?: () => void;
}

/** The address below its first line. The agent can type only the landmark and the district. */
export function PlaceFields({form, onEdit}: Props) {
  const line2 = useValue(form, 'line2');
  const city = useValue(form, 'city');
  const state = useValue(form, 'state');
  const edit = (fields: Partial<CorrAddressBody>) => {
    form.correct(fields);
    onEdit?.();
  };
  return (
    <>
      <Txt numberOfLines={1}>{line2}</Txt>
      <TextField
        form={form}
        name="line3"
        label={Cont.CORR_LANDMARK}
        required
        maxLength={50}
        onChange={line3 => edit({line3})}
      />
      <Row gap={16} align="flex-start">
        <Column fill style={styles.besideField}>
          <FormDetail form={form} name="zip" label={Cont.PIN_CODE} />
        </Column>
        <Column fill>
          <TextField
            form={form}
            name="district"
            label={Cont.DISTRICT}
            onChange={district => edit({district})}
          />
        </Column>
      </Row>
      <ShortDetails details={{[Cont.CITY]: city, [Cont.STATE]: state}} />
    </>
  );
}

// Puts the PIN code's label at the same height as the label of the field beside it.
const styles = StyleSheet.create({besideField: {paddingTop: 6}});
