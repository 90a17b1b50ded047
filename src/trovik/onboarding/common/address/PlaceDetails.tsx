import {StyleSheet} from 'react-native';
import {Detail} from '../../../../shared/ui/Detail';
import {Row} from '../../../../shared/ui/layout';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {type Form, useValue} from '../form/form';

interface Props<Values> {
  form: Form<Values>;
  /** The forms spell it differently. */
  pin: keyof Values;
}

/** What a lookup has found, and the user can't change. */
export function PlaceDetails<Values extends {city: string; state: string}>({form, pin}: Props<Values>) {
  const pinCode = String(useValue(form, pin));
  const city = useValue(form, 'city');
  const state = useValue(form, 'state');
  return (
    <>
      <Row align="flex-start">
        <Detail label={text.OFFICE_PIN_CODE} value={pinCode || '-'} style={styles.half} />
        <Detail label={text.CITY} value={city || '-'} style={styles.half} />
      </Row>
      <Detail label={text.STATE} value={state || '-'} />
    </>
  );
}

const styles = StyleSheet.create({half: {flex: 1}});
