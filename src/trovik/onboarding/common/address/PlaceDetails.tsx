import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type Form, useValue} from '../form/form';

interface Props<Values> {
  form: Form<Values>;
  /** The field that holds the PIN code: its name differs from form to form. */
  pin: keyof Values;
  /** Looks the PIN code up again. Missing: there is no "Retry" link. */
  onRetry?: () => void;
}

/** The PIN code, city and state that a lookup has found. The user can't change them. */
export function PlaceDetails<Values extends {city: string; state: string}>({
  form,
  pin,
  onRetry,
}: Props<Values>) {
  const pinCode = String(useValue(form, pin));
  const city = useValue(form, 'city');
  const state = useValue(form, 'state');
  return (
    <>
      <Row align="flex-start">
        <Row wrap gap={12} align="flex-start" style={styles.half}>
          <Detail label={text.OFFICE_PIN_CODE} value={pinCode || '-'} />
          {onRetry && <Link title={text.RETRY} icon={<Picture name="retry" size={16} />} onPress={onRetry} />}
        </Row>
        <Detail label={text.CITY} value={city || '-'} style={styles.half} />
      </Row>
      <Detail label={text.STATE} value={state || '-'} />
    </>
  );
}

const styles = StyleSheet.create({half: {flex: 1}});
