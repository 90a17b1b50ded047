import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Column, Row} from '@/shared/ui/layout';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {formatDateTime} from '@/trovik/onboarding/common/dates';
import {type Form, useValue} from '@/trovik/onboarding/common/form/form';
import {showGender} from '@/trovik/onboarding/common/summary/showGender';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {Profile} from './profileForm';

/** The identity that the Aadhaar check returned. */
export function Identity({form}: {form: Form<Profile>}) {
  const photo = useValue(form, 'photo');
  const name = useValue(form, 'name');
  const dateOfBirth = useValue(form, 'dateOfBirth');
  const gender = useValue(form, 'gender');
  const legalEntity = useValue(form, 'legalEntity');
  const address = useValue(form, 'permanentAddress');
  return (
    <Column gap={12}>
      <Row justify="center">
        <Portrait photo={photo} size={88} />
      </Row>
      <Row align="flex-start">
        <Detail label={text.FULL_NAME} value={name} style={styles.half} />
        <Detail
          label={text.DATE_OF_BIRTH}
          value={dateOfBirth && formatDateTime(dateOfBirth, 'DD/MM/YYYY')}
          style={styles.half}
        />
      </Row>
      <Row align="flex-start">
        <Detail label={text.GENDER} value={gender && showGender(gender)} style={styles.half} />
        <Detail label={text.LEGAL_ENTITY} value={legalEntity} style={styles.half} />
      </Row>
      <Detail label={text.PERMANENT_ADDRESS} value={address} />
    </Column>
  );
}

const styles = StyleSheet.create({half: {flex: 1}});
